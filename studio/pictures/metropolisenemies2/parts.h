#pragma once

// The two bosses of Metropolis, painted in these parts.

#include "Painter.h"
#include "Train.h"
#include "sheet_metropolisenemies2.h"

void paintGunship(SpriteSheet& sheet); // and the power station that it falls on
void paintRobot(SpriteSheet& sheet);
void paintWeapons(SpriteSheet& sheet); // what the robot fights with, and who flies out of it
