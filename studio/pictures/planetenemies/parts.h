#pragma once

// The enemies of the Planet, painted in these parts.

#include "Painter.h"
#include "Planet.h"
#include "sheet_planetenemies.h"

void paintFormations(SpriteSheet& sheet);   // the ring of particles, the rocks that clash
void paintEmitter(SpriteSheet& sheet);      // the electric emitter and its strike
void paintCaveHazards(SpriteSheet& sheet);  // geyser, cold zone, spark thrower
void paintLivingThings(SpriteSheet& sheet); // floater, splitting arrow
