#pragma once

// What TheMaster's hands do, written down: an attack is a short table of steps for each hand. A step begins a turn, a
// move and an animation, and goes on to the next when all it waits for is so. Where both hands and the boss have to
// keep in step it waits to be told. Places count from the top left corner of the play field.

#include "Geometry.h"

#include <span>
#include <vector>

class TheMaster_Hand;

inline constexpr float asItIs = 10000; // a place, scale or angle that stays

// Angles in degrees; the paces are seconds for 36 degrees. At 180 an arm reaches straight in from the right.
struct _masterHandRotType {
    float sleeve = asItIs, sleevePace = 0, hand = asItIs, handPace = 0;
};

// Where the wrist goes. A time below 0 is a pace: seconds for 100 px at scale 2.
struct _masterHandMoveType {
    Vec2 place{asItIs, asItIs};
    float scale = asItIs, time = 0;
};

// The grips of a hand and the turns of a wrist, by their numbers in the hand's table of animations.
namespace grips {
inline constexpr int none = -1, unturned = -2;
inline constexpr int idle = 0, open = 1, palmUp = 2, palmDown = 3, unturnUp = 4, unturnDown = 5, clench = 6,
                     unclench = 7, gather = 8, push = 9, pushed = 10, pistol = 11, unpistol = 12, scoop = 13,
                     throwing = 14, thrown = 15, letGo = 16, holdGrid = 17, leaveGrid = 18;
inline constexpr int turnUp = 0, turnDown = 1, turnBackUp = 2, turnBackDown = 3; // wrists
}

enum HandCondition { turned = 1, halfTurned = 2, moved = 4, animated = 8, timed = 16, loaded = 32, told = 64 };

// By these the boss knows how far a hand is.
enum class HandCue {
    none,
    gathered,
    charged,
    pushed,
    spent,
    sweeping,
    fetching,
    raising, // a planet, or the energy spheres
    thrown,
    sucking,
    sucked,
    aiming,
    lettingGo,
    posing,
    clenched,
    unclenched,
    holding,
    pulling,
    beaten,
    trembling,
};

struct HandStep {
    _masterHandRotType turn{};
    _masterHandMoveType move{};
    int hand = grips::none, wrist = grips::none;
    float seconds = 0;
    void (TheMaster_Hand::*begin)() = nullptr;
    void (TheMaster_Hand::*during)() = nullptr; // in every tick
    int until = 0;                              // conditions
    HandCue cue = HandCue::none;
    int back = 0; // so many steps, instead of one forward
};
using HandSteps = std::vector<HandStep>;

// All that differs between the near left arm and the far right one.
struct HandLook {
    std::span<const Rect> hands, wrists;
    Rect sleeve, cuff, vacuum;
    float scale, startY;
    Vec2 rest;
    float restRadius;
    int cup, cupWrist; // how it turns to face the other hand
    Vec2 gather;
    _masterHandRotType gatherTurn, pushTurn;
    float gatherAgain;
    Vec2 push;
    float pistolX;
    Vec2 pickUp;
    float holdY;
    Vec2 vacuumPlace;
    float aimX;
    Vec2 buildGrid, flipSideways;
    float flipSidewaysBy;
    Vec2 flipOver;
    float flipOverBy;
    float beatenY;
    float debrisTurn;

    bool isLeft() const { return scale > 1.8f; }
};
extern const HandLook leftLook, rightLook;

namespace handsteps {

HandSteps rest(const HandLook& look);

HandSteps hadouken(const HandLook& look, bool again = false);
HandSteps push(const HandLook& look, bool upwards);
HandSteps relax(const HandLook& look);

HandSteps fingerShots(const HandLook& look);
HandSteps lowerPistol();

HandSteps planetThrow(const HandLook& look);
HandSteps lowerPlanetHand();

HandSteps fetchVacuum(const HandLook& look);
HandSteps suck(float y);
HandSteps emptyVacuum();
HandSteps aim(const HandLook& look);
HandSteps vacuumShot(float y);

HandSteps palmShots();
HandSteps pose();
HandSteps straighten(); // and rest

HandSteps buildGrid(const HandLook& look);
HandSteps flipSideways(const HandLook& look);
HandSteps flipOver(const HandLook& look);
HandSteps pullGrid();
HandSteps raiseSpheres(const HandLook& look);
HandSteps blackHole();
HandSteps leaveBlackHole(const HandLook& look, Vec2 place);
HandSteps watchBlackHole();

HandSteps beaten(const HandLook& look);

}
