#include "WastelandBoss_Actions.h"

namespace {

using enum WastelandBoss_Robot::Pose;

constexpr bool throwsSparks = true, leansOn = true;

constexpr Leg up(float way, float pace) {
    return move(0, way).pace(0, pace);
}
constexpr Leg down(float way, float pace) {
    return up(-way, pace);
}

// Keyframes: when, how the body leans, how high it is, and the pose.
// clang-format off
constexpr WastelandBoss_Action actions[] = {
    // It comes down and lands crouched, then straightens.
    {{down(54, 1), down(54, 0.95f), down(54, 0.9f), down(54, 0.85f), down(54, 0.75f), pause(4)},
     {{0.1f, 0, 0, stretch}, {0.2f, 0, 0, stretch}, {0.3f, 0, 0, stand}, {0.4f, -71.25f, -35, crouch},
      {0.95f, -71.25f, -35, crouch}, {1, 0, 0, stand}}},

    {{move(-64, 0).pace(2.5f, 0)}, {{0.3f, -51.25f, -40, rush}}, throwsSparks, leansOn},
    {{move(64, 0).pace(2.5f, 0)}, {{0.3f, -51.25f, -40, rush}}, throwsSparks, leansOn},
    {{move(-16, 0).pace(4, 0)}, {{0.9f, 0, 0, stand}}, !throwsSparks, leansOn},
    {{move(16, 0).pace(4, 0)}, {{0.9f, 0, 0, stand}}, !throwsSparks, leansOn},

    // Leaps: a somersault each way, and a longer one in which it whirls about itself.
    {{curve(-150, -1).bulge(100)},
     {{0.2f, -36.25f, 0, roll1}, {0.4f, -126.25f, 0, roll2}, {0.6f, -228.75f, 0, roll3}, {0.8f, -328.75f, 0, roll4},
      {1, -360, 0, stand}}, throwsSparks},
    {{curve(150, -1).bulge(100)},
     {{0.2f, 31.25f, 0, roll4}, {0.4f, 131.25f, 0, roll3}, {0.6f, 233.75f, 0, roll2}, {0.8f, 323.75f, 0, roll1},
      {1, 0, 0, stand}}, throwsSparks},
    {{curve(-200, -1).bulge(150)},
     {{0.1f, -36.25f, 0, roll1}, {0.2f, -126.25f, 0, curl}, {0.8f, -3600, 0, curl}, {1, -10, 0, stand}}},
    {{curve(200, -1).bulge(150)},
     {{0.1f, 31.25f, 0, roll4}, {0.2f, 131.25f, 0, curl}, {0.8f, 3600, 0, curl}, {1, 10, 0, stand}}},

    {{up(54, 1), up(18, 1.3f), up(18, 1.6f), pause(0.1f)}, {{0.6f, 0, 0, roll4}}, throwsSparks},
    {{pause(0.1f), down(18, 1.6f), down(18, 1.3f), down(54, 1)},
     {{0.3f, 0, 0, stretch}, {0.9f, 0, 0, stretch}, {1, 0, 0, stand}}, throwsSparks},
    {{pause(0.1f), down(18, 1.6f), down(18, 1.3f), down(54, 1)},
     {{0.2f, 0, 0, stretch}, {0.4f, 0, 0, swing}, {0.9f, 0, 0, swing}, {1, 0, 0, stand}}},

    // In the air it aims with its free hand.
    {{up(49, 1.3f), up(21, 1.5f), pause(0.4f)},
     {{0.2f, 0, 0, roll4}, {0.6f, 0, 0, roll4}, {0.7f, 0, 0, aim1}, {0.8f, 0, 0, aim2}, {1, 0, 0, aim3}}},
    {{pause(3)}, {}, !throwsSparks, leansOn},
    {{down(14, 1.6f), down(14, 1.3f), down(42, 1)},
     {{0.4f, 0, 0, stretch}, {0.9f, 0, 0, stretch}, {1, 0, 0, stand}}, throwsSparks},

    {{up(32, 1), up(24, 1.2f), up(16, 1.4f), up(8, 1.6f), pause(0.1f), down(8, 1.5f), down(16, 1.3f), down(56, 1),
      pause(0.3f)},
     {{0.1f, 0, 0, roll4}, {0.3f, 0, 0, roll4}, {0.5f, -180, 0, curl}, {0.8f, -180, 0, aim1}, {0.9f, -180, 0, aim2},
      {1, -180, 0, aim3}}},
    {{pause(3)}, {}, !throwsSparks, leansOn},
    {{up(32, 1), up(24, 1.2f), up(16, 1.4f), up(8, 1.6f), down(8, 1.5f), down(16, 1.3f), down(56, 1)},
     {{0.5f, -359, 0, curl}, {0.7f, -360, 0, stretch}, {0.9f, -360, 0, stretch}, {1, -360, 0, stand}}, throwsSparks},

    {{}, {}, !throwsSparks, leansOn}, // its way depends on where it is
    {{up(60, 1.5f), pause(4), move(100, -25).pace(2, 0), pause(1)}, {{0.25f, 0, 0, curl}}},
    {{curve(-160, 1).bulge(-20).pace(1.6f), curve(-160, -1).bulge(-20).pace(1.6f),
      curve(160, 1).bulge(-20).pace(1.6f), curve(160, -1).bulge(-20).pace(1.6f)}, {}},
    {{pause(1), down(320, 6)}, {{0.1f, 0, 0, curl}, {0.2f, 0, 0, curl}, {1, 80, 0, roll2}}},
};
// clang-format on
static_assert(std::size(actions) == std::size_t(Act::fall) + 1);

}

const WastelandBoss_Action& actionOf(Act act) {
    return actions[int(act)];
}
