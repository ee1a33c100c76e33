#pragma once

// The bosses of the Ice world, painted in these parts.

#include "Ice.h"
#include "sheet_icebosses.h"

void paintMiniboss(SpriteSheet& sheet); // the icebreaker, its cannons and shots, and its wreck
void paintWalker(SpriteSheet& sheet);   // IceBoss, limb by limb
void paintCourt(SpriteSheet& sheet);    // all that it does: electricity, the ball in its court, lasers, chips of ice
