#pragma once

// The bodies of the captain and the operatress, from the collar down to the hips. The head that belongs to them is
// drawn by hand (Portraits.h); (0, 0) is its middle, and it is about 60 wide.

#include "Model.h"

// An arm hangs at the viewer's right side (mirror it with a pose for the other).
// `grip` turns the hand, whose fingers point right; curl 0 is flat, 1 a pointing forefinger.
Model captainBody();
Model captainArm(Vec3 elbow, Vec3 wrist, float curl, const Pose& grip);
Model operatressBody();
Model operatressArm(Vec3 elbow, Vec3 wrist, float curl, const Pose& grip);
