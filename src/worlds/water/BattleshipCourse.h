#pragma once

// The way of the battleship over and under the ship, as a table of steps that all take two seconds, and what happens on
// it. At its end comes the fight, for which it goes to and fro.

#include <span>

struct BattleshipStep {
    enum Event {
        nothing,
        boosts, // it is heard
        comesNear,
        isThere, // at full size: it can be touched, and its keel is armed
        armsBow,
        opensHangar,
        armsDeck,
        restsKeel,
        makesRoomBehind, // ships that are lost come back from the left again
        awaitsFight,     // its life is shown
        closesEngines,
        picksEngines,
        blows,
    };

    float x, y; // in units of 140 px
    int times = 1;
    Event event = nothing; // when the first of them begins
};

namespace battleshipcourse {

constexpr float stepSeconds = 2, stepLength = 140;

std::span<const BattleshipStep> toTheFight(); // by difficulty
std::span<const BattleshipStep> withdrawal(); // first in the fight, and after each charge
std::span<const BattleshipStep> charge(bool withOneEngine);

}
