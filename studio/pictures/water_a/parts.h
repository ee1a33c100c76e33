#pragma once

// The battleship, its guns and engines, and the evening over the sea, painted in these parts.

#include "Battleship.h"
#include "Painter.h"
#include "sheet_water_a.h"

void paintSea(SpriteSheet& sheet);     // sky and horizon
void paintHull(SpriteSheet& sheet);    // and what belongs to it: fin, hangar door, cracked windows
void paintEngines(SpriteSheet& sheet); // with their jets, wrecks and sparks
void paintGuns(SpriteSheet& sheet);    // turrets, thrusters, lasers, blasters, magnets
void paintBomber(SpriteSheet& sheet);  // far behind, and its bombs right in front
