#pragma once

// The space sheet is painted in these parts, one source each.

#include "Painter.h"
#include "sheet_space.h"

void paintDeepSpace(SpriteSheet& sheet);      // warp tunnel, atmosphere, stars, the ship that flies by
void paintSelectionFrame(SpriteSheet& sheet); // frame boxes, name box, go button, snow
void paintGlobes(SpriteSheet& sheet);         // the six worlds, whole and beaten, and their maps
void paintPreviews(SpriteSheet& sheet);       // what the small screens show of every world
