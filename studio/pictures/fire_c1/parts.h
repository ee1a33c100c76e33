#pragma once

// The lava ocean, painted in these parts.

#include "Painter.h"
#include "sheet_fire_c1.h"

void paintOcean(SpriteSheet& sheet);     // the far shore, the swell, bubbles and drifting crust
void paintLavaBombs(SpriteSheet& sheet); // what the lava throws up
void paintDome(SpriteSheet& sheet);      // the front of the glass dome and its shards
