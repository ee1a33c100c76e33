#pragma once

// The inside of the glass dome, painted in these parts.

#include "Painter.h"
#include "sheet_fire_d1.h"

void paintFloor(SpriteSheet& sheet);      // its plates and the rim, whole and burnt
void paintBackOfDome(SpriteSheet& sheet); // the glass wall, its reflection, its crack and its shards
void paintAttackers(SpriteSheet& sheet);  // suicide craft and flying debris
