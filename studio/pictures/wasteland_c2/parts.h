#pragma once

// The inside of the hollow mountain, painted in these parts.

#include "Painter.h"
#include "Wasteland.h"
#include "sheet_wasteland_c2.h"

void paintWalls(SpriteSheet& sheet); // its rock with the works in it, its floor, and the wall that is broken through
void paintIron(SpriteSheet& sheet);  // girders, and what falls from above
