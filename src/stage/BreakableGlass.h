#pragma once

// Glass that bars the way. Whoever touches it dies, until shots have cracked it; then a ship that boosts breaks
// through. Signs tell the player what to do.

#include "GameTypes.h"

class BreakableGlass {
public:
    enum class State { intact, cracked, broken };

    explicit BreakableGlass(int strength) : strength(strength) {}

    State getState() const { return state; }
    collidableareatypes getAreaType() const; // as which its owner registers it
    hitstyle isHit(int power);               // by a shot, or by the ship with -1

    static void tellToShoot();
    static void tellToBoost(float x); // the sign's middle in the play field

private:
    int strength;
    State state = State::intact;
};
