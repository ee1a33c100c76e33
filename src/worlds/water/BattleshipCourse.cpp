/*
 * Holds the tables that the ship's course is made of and picks among them. The way to the fight
 * depends on the difficulty; withdrawal and charge are the same for everyone, but the charge is
 * slower with one engine. What is handed out are views of constant tables, which stay valid
 * throughout.
 */
#include "BattleshipCourse.h"

#include "ByDifficulty.h"

namespace {

using Step = BattleshipStep;
using enum BattleshipStep::Event;

// The first line means -84 px in two seconds, three times over: -252 px in six seconds. An event
// belongs to the first repetition, so the bow is armed at the start of the 19 steps. This course
// has neither boosts nor a hangar that opens.
constexpr Step easy[] = {
    {-0.6f, 0, 3},
    {-0.5f, 0, 3},
    {0.7f, 0.2f, 1, comesNear},
    {0.8f, 0.3f},
    {0.9f, 0.3f},
    {-0.7f, 0.3f, 1, isThere},
    {-0.8f, 0.3f, 2},
    {-0.8f, 0, 19, armsBow},
    {-0.4f, -0.1f, 1, armsDeck},
    {-0.3f, -0.2f},
    {-0.2f, -0.3f},
    {-0.1f, -0.3f},
    {0, -0.3f},
    {0.1f, -0.3f},
    {0.2f, -0.2f},
    {0.3f, -0.2f},
    {0.4f, -0.1f},
    {0.6f, 0, 27, restsKeel},
    {0.6f, 0.2f, 1, makesRoomBehind},
    {0.5f, 0.2f},
    {0.4f, 0.3f, 2, awaitsFight},
};

constexpr Step normal[] = {
    {-0.4f, 0, 8},
    {0.7f, 0.2f, 1, comesNear},
    {0.8f, 0.3f, 2},
    {-0.7f, 0.5f, 1, isThere},
    {-0.8f, 0.4f},
    {-0.9f, 0.4f},
    {-1, 0, 3, armsBow},
    {-1, -0.2f, 2},
    {2, -0.2f, 1, boosts},
    {-1, -0.1f},
    {-1, 0},
    {-1, 0.1f},
    {-1, 0, 2},
    {-1, 0.2f},
    {2, 0.2f, 1, boosts},
    {-1, 0, 7, opensHangar},
    {-0.9f, -0.2f, 1, armsDeck},
    {-0.7f, -0.2f},
    {-0.6f, -0.1f, 2},
    {2, 0.1f, 1, boosts},
    {-1, -0.2f},
    {0, -0.3f},
    {0, -0.4f},
    {0.5f, -0.3f, 1, restsKeel},
    {0.6f, -0.2f},
    {0.7f, -0.1f},
    {0.7f, 0},
    {1.8f, 0, 1, boosts},
    {0.7f, -0.1f, 7},
    {1.8f, -0.1f, 1, boosts},
    {0.7f, 0, 4},
    {0.7f, 0.1f},
    {0.7f, 0.2f, 2},
    {0.7f, 0.2f, 2, makesRoomBehind},
    {0.7f, 0.3f, 1, awaitsFight},
    {0.7f, 0.4f},
};

// Where a run is split in two, the way stays the same and the event moves: here the hangar opens
// one step, two seconds, later in its run than in the normal course.
constexpr Step hard[] = {
    {-0.6f, 0, 3},
    {-0.5f, 0, 3},
    {0.7f, 0.2f, 1, comesNear},
    {0.8f, 0.3f},
    {0.9f, 0.3f},
    {-0.7f, 0.5f, 1, isThere},
    {-0.8f, 0.4f},
    {-0.9f, 0.4f},
    {-1, 0, 3, armsBow},
    {-1, -0.2f, 2},
    {2, -0.2f, 1, boosts},
    {-1, -0.1f},
    {-1, 0},
    {-1, 0.1f},
    {-1, 0, 2},
    {-1, 0.2f},
    {2, 0.2f, 1, boosts},
    {-1, 0},
    {-1, 0, 6, opensHangar},
    {-0.9f, -0.2f, 1, armsDeck},
    {-0.7f, -0.2f},
    {-0.6f, -0.1f, 2},
    {2, 0.1f, 1, boosts},
    {-1, -0.2f},
    {0, -0.3f},
    {0, -0.4f},
    {0.5f, -0.3f, 1, restsKeel},
    {0.6f, -0.2f},
    {0.9f, -0.1f},
    {0.9f, 0},
    {1.8f, 0, 1, boosts},
    {0.9f, -0.1f, 7},
    {1.8f, -0.1f, 1, boosts},
    {0.9f, 0.1f},
    {0.9f, 0.2f, 2},
    {0.9f, 0.2f, 1, makesRoomBehind},
    {0.8f, 0.2f},
    {0.8f, 0.3f, 1, awaitsFight},
    {0.7f, 0.4f},
};

// BEGINNER never meets it.
constexpr ByDifficulty<std::span<const Step>> courses = {{}, easy, normal, hard};

// Way back and charge must cancel out, or the ship drifts with every round. Back it goes 2 x 42 +
// 2 x 28 = 140 px in eight seconds; forwards 84 + 56 = 140 px in four, or slowly 56 + 2 x 42 = 140
// px in six.
constexpr Step backwards[] = {{-0.3f, 0, 2, closesEngines}, {-0.2f, 0, 2, picksEngines}};
constexpr Step forwards[] = {{0.6f, 0, 1, blows}, {0.4f, 0}};
constexpr Step slowlyForwards[] = {{0.4f, 0, 1, blows}, {0.3f, 0, 2}};

}

std::span<const BattleshipStep> battleshipcourse::toTheFight() {
    return courses.now();
}

std::span<const BattleshipStep> battleshipcourse::withdrawal() {
    return backwards;
}

std::span<const BattleshipStep> battleshipcourse::charge(bool withOneEngine) {
    // One side is made a span by hand, so that the tables may differ in length: two arrays of
    // unlike length would decay to pointers, which make no span.
    return withOneEngine ? std::span<const Step>(slowlyForwards) : forwards;
}
