#pragma once

// What all sections of the Fire world share, painted in these parts.

#include "Painter.h"
#include "sheet_firecommon.h"

void paintHeavens(SpriteSheet& sheet);  // sky, planet, moons, clouds
void paintBird(SpriteSheet& sheet);     // the burning bird and its fireballs
void paintFireShip(SpriteSheet& sheet); // the red attack craft
void paintHeat(SpriteSheet& sheet);     // the ball of fire with its glow
void paintShield(SpriteSheet& sheet);   // the war machine inside a ring of plates
