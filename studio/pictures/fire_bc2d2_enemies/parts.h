#pragma once

// What lives in the fire caves, painted in these parts.

#include "Painter.h"
#include "sheet_fire_bc2d2_enemies.h"

void paintMiniboss(SpriteSheet& sheet); // the armoured machine with its cannons and its flame
void paintHazards(SpriteSheet& sheet);  // wall cannons, drills, geysers, pillars of fire
void paintTunnel(SpriteSheet& sheet);   // the lava tunnel: stones, drilling machines, streams, the flood
