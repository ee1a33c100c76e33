#include "IceBoss_ArmMoves.h"

namespace iceboss {

namespace {

using Step = IceBoss_ArmStep;
using enum Step::Cue;
constexpr float keep = IceBoss_ArmPose::keep;

constexpr Step unfoldSteps[] = {{.pose = {50, 0, 0, 0}, .pace = 10}};

// It winds up, thrusts across, and opens its claws before it goes back.
constexpr Step stingSteps[] = {
    {.pose = {.out = 110, .open = 0}, .pace = 3},
    {.pose = {.out = -80, .tilt = 0, .open = 0}, .pace = 0.3f, .cue = stings},
    {.pose = {.out = -60, .tilt = 0, .open = 0.5f}},
    {.pose = {.out = 100, .tilt = 0}},
};
constexpr Step paddleSteps[] = {{.pose = {130, -40, 0, 0}}};
constexpr Step foldSteps[] = {{.pose = {.tilt = 0, .open = 0}, .pace = 0.5f}};
constexpr Step shrinkSteps[] = {{.pose = {0, 0, 0, 0}, .seconds = 1.5f, .size = 0}};

// Both hands of a pair stop, then clash in the middle.
constexpr Step frontAim[] = {{.pose = {.out = 130}, .pace = 0, .pause = 0.25f}};
constexpr Step rearAim[] = {{.pose = {.out = 70}, .pace = 0, .pause = 0.25f}};
constexpr Step frontGrab[] = {
    {.pose = {.out = -35}, .pace = 0.4f}, {.pause = 0.1f, .cue = clashes}, {.pose = {.out = 130}, .pace = 0.5f}};
constexpr Step rearGrab[] = {
    {.pose = {.out = -6}, .pace = 0.4f}, {.pause = 0.1f, .cue = clashes}, {.pose = {.out = 70}, .pace = 0.5f}};

// They shoot up, clack with their new claws, and come down.
constexpr Step frontRegrowth[] = {{.pose = {50, 70, 90, 0.3f}, .seconds = 0.6f, .size = 0.75f},
                                  {.size = 0.75f, .cue = clacks},
                                  {.pose = {90, 40, 0, 0}, .seconds = 2},
                                  {.cue = isGrown}};
constexpr Step rearRegrowth[] = {{.pose = {80, -40, 90, 0.3f}, .seconds = 0.6f, .size = 0.75f},
                                 {.size = 0.75f, .cue = clacks},
                                 {.pose = {50, -20, 0, 0}, .seconds = 2},
                                 {.cue = isGrown}};

}

const IceBoss_ArmKind frontArms{.links = 11,
                                .shoulder = {65, 40},
                                .z = 1,
                                .handZ = 7,
                                .start = {.pose = {50, 25, 45, 0}},
                                .toGrab = {.beforeRising = {130, 0, 0, 0},
                                           .beforeSinking = {130, 0, 0, 0},
                                           .top = {.up = 80},
                                           .bottom = {.up = -160},
                                           .upPace = 0.7f,
                                           .downPace = 0.5f},
                                .aim = frontAim,
                                .grab = frontGrab,
                                .regrow = frontRegrowth};
const IceBoss_ArmKind rearArms{.links = 7,
                               .shoulder = {25, -17},
                               .z = 3,
                               .handZ = 5,
                               .start = {.pose = {0, 0, 90, 0}, .size = 0},
                               .toGrab = {.beforeRising = {70, 0, 0, 0},
                                          .beforeSinking = {70, 0, 0, 0},
                                          .top = {.up = 145},
                                          .bottom = {.up = -90},
                                          .upPace = 0.5f,
                                          .downPace = 0.5f},
                               .aim = rearAim,
                               .grab = rearGrab,
                               .regrow = rearRegrowth};

const IceBoss_ArmSweep toSting{.beforeRising = {100, 0, 0, 0},
                               .beforeSinking = {100, 0, 0, 0},
                               .top = {100, 80, 0, 0},
                               .bottom = {100, -140, 0, 0},
                               .upPace = 1,
                               .downPace = 1};
const IceBoss_ArmSweep toShoot{.beforeRising = {120, -140, 0, 0},
                               .beforeSinking = {120, 70, 0, 0},
                               .top = {120, 70, keep, 0.5f},
                               .bottom = {120, -140, keep, 0.5f},
                               .upPace = 1.2f,
                               .downPace = 1.2f,
                               .firstPace = 0.8f};

const IceBoss_ArmMotion unfold = unfoldSteps, sting = stingSteps, holdPaddle = paddleSteps, fold = foldSteps,
                        shrink = shrinkSteps;

}
