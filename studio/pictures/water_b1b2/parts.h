#pragma once

// The rain of meteors and the tsunami, painted in these parts.

#include "Painter.h"
#include "Water.h"
#include "sheet_water_b1b2.h"

void paintHeavens(SpriteSheet& sheet); // sky, moons and clouds
void paintMeteors(SpriteSheet& sheet);
void paintSea(SpriteSheet& sheet);
void paintWave(SpriteSheet& sheet); // and what sets it off

// From where the sky of the battle ends to the light over the horizon; 0 to 1.
Rgb eveningAt(float down);
