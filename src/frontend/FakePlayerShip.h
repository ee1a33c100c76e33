#pragma once

// The ship that flies about behind the menus: it comes in from the left, wanders from point to point and rests now and
// then. When a world is loaded or left, it and the player's real ship take each other's place.

#include "GameTypes.h"
#include "Sprite.h"

class FakePlayerShip : public Sprite {
public:
    explicit FakePlayerShip(const std::shared_ptr<Texture>& texture); // of the space sheet

    void enter();
    bool hasEntered() const { return state == State::flying || state == State::resting; }
    void beginRandomMovement();
    void swapRealShipAndFakeShip();
    void tick(float dt);

private:
    enum class State { idle, entering, flying, resting };

    State state = State::idle;
    ActionRun flight;
    directions heading = directions::none;
    float tiltTimer = 0, restSeconds = 0, restTimer = 0;
    int tiltStep = 0, tilt;

    void moveTo(Vec2 point);
    void updateTilt(float dt);
};
