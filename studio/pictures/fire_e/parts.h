#pragma once

// The flight through the ring, painted in these parts.

#include "Painter.h"
#include "sheet_fire_e.h"

void paintRing(SpriteSheet& sheet);   // the ring in the distance, its rocks, the last of the sky
void paintGuards(SpriteSheet& sheet); // cannons and laser barriers on the rocks
void paintBoss(SpriteSheet& sheet);   // the spinning machine that waits behind it
