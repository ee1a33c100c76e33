#pragma once

// The storm at sea and the desert of the pyramids share a sheet, painted in these parts.

#include "Painter.h"
#include "WastelandSky.h"
#include "sheet_wasteland_bc1.h"

void paintStorm(SpriteSheet& sheet);    // sea and dark sky
void paintRuins(SpriteSheet& sheet);    // what stands in that sea
void paintDesert(SpriteSheet& sheet);   // skies, planets and ground
void paintPyramids(SpriteSheet& sheet); // and what floats above it
