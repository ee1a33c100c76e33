#pragma once

// The sheet of the warp's mini-games is painted in these parts, one source each.

#include "Painter.h"
#include "sheet_prestage.h"

void paintAsteroids(SpriteSheet& sheet);
void paintSaucers(SpriteSheet& sheet);
void paintInvaders(SpriteSheet& sheet); // they march in ranks
void paintDivers(SpriteSheet& sheet);   // they leave their ranks to dive
void paintFlyQueen(SpriteSheet& sheet); // with her missile, her swirl and her wall
