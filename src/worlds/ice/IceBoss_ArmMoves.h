#pragma once

// How the arms of IceBoss move: poses, and sequences of them. The hand's place counts from the shoulder, so far
// outwards and up, and in both arms of a pair alike.

#include "Geometry.h"

#include <span>

struct IceBoss_ArmPose {
    static constexpr float keep = 1000; // as it is

    float out = keep, up = keep;
    float tilt = keep; // degrees by which the claws point up; level, they point inwards
    float open = keep; // the claws: 0 closed, 1 a right angle each
};

struct IceBoss_ArmStep {
    enum class Cue { none, stings, clashes, clacks, isGrown };

    IceBoss_ArmPose pose{};
    float pace = 1;    // seconds for 100 px, or else for half a turn
    float seconds = 0; // or exactly so many
    float size = 1;    // of the whole arm when it is there
    float pause = 0;
    Cue cue = Cue::none;
};
using IceBoss_ArmMotion = std::span<const IceBoss_ArmStep>;

// Up and down between two poses. It reaches out first, to where it begins to rise or to sink.
struct IceBoss_ArmSweep {
    IceBoss_ArmPose beforeRising, beforeSinking, top, bottom;
    float upPace, downPace;
    float firstPace = 0; // of its first way, if that is another
};

struct IceBoss_ArmKind {
    int links;
    Vec2 shoulder; // of the right one, from the boss's middle
    int z, handZ;  // of the right one; the left one lies above it
    IceBoss_ArmStep start;
    IceBoss_ArmSweep toGrab;
    IceBoss_ArmMotion aim, grab, regrow;
};

namespace iceboss {
extern const IceBoss_ArmKind frontArms, rearArms;
extern const IceBoss_ArmSweep toSting, toShoot;
extern const IceBoss_ArmMotion unfold, sting, holdPaddle, fold, shrink;
}
