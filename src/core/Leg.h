#pragma once

// One leg of an enemy's path, as a wave script writes it: a straight move, a curve, a pause or a stunt that only one
// kind of enemy knows. A leg is plain data; Enemy_Basic::insertLeg turns it into flight, and each kind of enemy takes
// from it what it understands:
//
//     move(-560, 0)    curve(0, 360).bulge(-60).fire()    pause(2)    move(-200, -80).pace(1, 0.5f)

#include "Geometry.h"

#include <array>

enum class Spin { none, clockwise, counterclockwise };

struct Leg {
    enum class Kind {
        move,
        curve,
        pause,
        stunt,
        turnOut,  // inserted by turning enemies: on for a little in the old direction
        turnBack, // and back
    };

    Kind kind = Kind::pause;
    Vec2 delta{};           // from where the leg begins, y upward
    Vec2 paceFactors{1, 1}; // on the enemy's pace: 2 takes twice as long, 0 leaves that axis out of the duration
    float bulgeWidth = 0;   // how far a curve swings out, its sign says to which side
    float seconds = 0;      // of a pause
    bool fires = false;     // the enemy may shoot (or use whatever it has) during this leg
    bool turns = false;     // a curve shows the turn-around pictures, a move does when it reverses the direction
    Spin spin = Spin::none; // of enemies that rotate
    float spinFactor = 1;   // on the time of a full turn
    int stunt = 0;          // which of the enemy's own stunts, and what it needs to know
    std::array<float, 6> values{};

    template <class Value>
    constexpr Leg with(Value Leg::*member, Value value) const {
        Leg changed = *this;
        changed.*member = value;
        return changed;
    }
    constexpr Leg bulge(float width) const { return with(&Leg::bulgeWidth, width); }
    constexpr Leg pace(float both) const { return with(&Leg::paceFactors, {both, both}); }
    constexpr Leg pace(float x, float y) const { return with(&Leg::paceFactors, {x, y}); }
    constexpr Leg fire(bool on = true) const { return with(&Leg::fires, on); }
    constexpr Leg turn(bool on = true) const { return with(&Leg::turns, on); }
    constexpr Leg clockwise(float factor = 1) const {
        return with(&Leg::spinFactor, factor).with(&Leg::spin, Spin::clockwise);
    }
    constexpr Leg counterclockwise(float factor = 1) const {
        return with(&Leg::spinFactor, factor).with(&Leg::spin, Spin::counterclockwise);
    }

    // Half the way along a curve, as its duration counts it: from one end to the top of the bulge, by axis.
    Vec2 halfCurve() const { return {std::hypot(delta.x / 2, bulgeWidth), std::hypot(delta.y / 2, bulgeWidth)}; }
};

constexpr Leg move(float x, float y) {
    return {.kind = Leg::Kind::move, .delta = {x, y}};
}
constexpr Leg curve(float x, float y) {
    return {.kind = Leg::Kind::curve, .delta = {x, y}};
}
constexpr Leg pause(float seconds) {
    return {.kind = Leg::Kind::pause, .seconds = seconds};
}
constexpr Leg stunt(int which, std::array<float, 6> values = {}) {
    return {.kind = Leg::Kind::stunt, .stunt = which, .values = values};
}
