#pragma once

// The opening's sheet is painted in these parts, one source each.

#include "Painter.h"
#include "sheet_opening.h"

void paintBridge(SpriteSheet& sheet);  // the bridge, its people and their screens
void paintEnemy(SpriteSheet& sheet);   // the hall of the one who plays with worlds
void paintLaunch(SpriteSheet& sheet);  // the launch deck and the ship on its ramp
void paintFigures(SpriteSheet& sheet); // those who step in front of the pictures
