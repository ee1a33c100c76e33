#pragma once

// The people of the command ship. A head is about 60 wide and 80 high and looks at the viewer; turn it with a pose.

#include "Model.h"

struct Face {
    const Ramp* skin;
    const Ramp* hair;
    const Ramp* iris;
    const Ramp* lips;
    float jaw = 1;      // width of the chin
    float open = 0;     // mouth: 0 shut to 1 wide open
    float lids = 0.25f; // eyes: 0 torn open, 1 shut
    float brows = 0;    // inner ends: -1 angry, 1 worried
    Vec2 gaze{0, 0};    // where the eyes look: right and up
};
Model face(const Face& look);

Model captainHead(float open, float lids, float brows, bool capOn = true);
Model operatressHead(float open, float lids, float brows);

// Below the heads, down to the hips; an arm hangs at the viewer's right side (mirror it with a pose for the other).
// `grip` turns the hand, whose fingers point right; curl 0 is flat, 1 a pointing forefinger.
Model captainBody();
Model captainArm(Vec3 elbow, Vec3 wrist, float curl, const Pose& grip);
Model operatressBody();
Model operatressArm(Vec3 elbow, Vec3 wrist, float curl, const Pose& grip);
