#pragma once

// The guardian of the core, painted in these parts. It is modelled once, with joints; every frame is a pose of it.

#include "Painter.h"
#include "Planet.h"
#include "sheet_thecore.h"

void paintGuardian(SpriteSheet& sheet); // unfolding, standing, charging, blasting, turning about
void paintBall(SpriteSheet& sheet);     // rolled up, and its shield
void paintWeapons(SpriteSheet& sheet);

// It looks to the left (-x); z is its left side. Bones are directions, their lengths belong to the guardian.
struct Limb {
    Vec3 upper, lower, end{};
};
struct GuardianPose {
    Vec3 spine{-0.1f, 1, 0}, gaze{-1, -0.1f, 0};
    Limb arm[2], leg[2]; // near (z > 0) and far
    Vec2 tail;           // degrees: where it leaves the hips, how much each joint bends
    float blaze = 0;     // 1: the chest stands open
};
Model guardian(const GuardianPose& pose);

// Rolled up: plates that overlap like the blades of an iris; `turn` in degrees, `open` lifts them off (0 to 1).
Model guardianBall(float turn, float open = 0);
