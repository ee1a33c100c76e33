#pragma once

// The enemies of the Water world, painted in these parts.

#include "Painter.h"
#include "Water.h"
#include "sheet_waterenemies.h"

void paintFliers(SpriteSheet& sheet);    // hunter, diving bell, wasp and dividing cell
void paintRiver(SpriteSheet& sheet);     // geyser, falling rock, dragonfly and its brood
void paintJetski(SpriteSheet& sheet);    // the robot that comes as a jet-ski
void paintJellyfish(SpriteSheet& sheet); // WaterBoss and all it throws

// An insect's wing of glass, half transparent.
void paintWing(Canvas& canvas, Vec2 root, Vec2 tip, float width);
