#include "FakePlayerShip.h"

#include "PlayerShip.h"
#include "Random.h"
#include "sheet_space.h"

namespace {

constexpr int climbing = 0, level = 2, diving = 4; // pictures, one tilt to the next
constexpr float tiltSeconds = 0.2f, secondsPer100 = 1.2f;
constexpr Vec2 entryStart{-37, 170}, entryEnd{120, 170};

directions headingOf(Vec2 way) {
    const bool down = way.y < 0;
    if (way.x < 0)
        return down ? directions::downLeft : directions::upLeft;
    if (way.x > 0)
        return down ? directions::downRight : directions::upRight;
    return down ? directions::down : directions::up;
}

}

FakePlayerShip::FakePlayerShip(const std::shared_ptr<Texture>& texture)
    : Sprite(texture, sheets::space::frontEndShip[level]),
      tilt(level) {
    setVisible(false);
}

void FakePlayerShip::enter() {
    setPosition(entryStart);
    moveTo(entryEnd);
    setVisible(true);
    state = State::entering;
}

void FakePlayerShip::beginRandomMovement() {
    const float x = float(randomBelow(396) + 42), y = float(randomBelow(268) + 26);
    moveTo({x, y});
    state = State::flying;
}

void FakePlayerShip::moveTo(Vec2 point) {
    const Vec2 way = point - position();
    stopAllActions();
    flight = run(action::moveTo(way.length() / 100 * secondsPer100, point));
    heading = headingOf(way);
}

void FakePlayerShip::tick(float dt) {
    if (state == State::idle)
        return;
    updateTilt(dt);
    switch (state) {
    case State::entering:
        if (flight.done())
            beginRandomMovement();
        break;
    case State::flying:
        if (flight.done()) {
            heading = directions::none;
            restSeconds = randomBelow(3) != 0 ? float(randomBelow(1000) + 500) / 1000 : 0;
            restTimer = 0;
            state = State::resting;
        }
        break;
    case State::resting:
        restTimer += dt;
        if (restTimer > restSeconds)
            beginRandomMovement();
        break;
    case State::idle:
        break;
    }
}

void FakePlayerShip::updateTilt(float dt) {
    tiltTimer += dt;
    if (int(tiltTimer / tiltSeconds) == tiltStep)
        return;
    tiltStep = int(tiltTimer / tiltSeconds);
    int wanted = level;
    if (heading == directions::up || heading == directions::upRight || heading == directions::upLeft)
        wanted = climbing;
    else if (heading != directions::none)
        wanted = diving;
    if (tilt != wanted) {
        tilt += tilt < wanted ? 1 : -1;
        setTextureRect(sheets::space::frontEndShip[tilt]);
    }
}

void FakePlayerShip::swapRealShipAndFakeShip() {
    Sprite& real = *PlayerShip::getInstance()->entSprite();
    const auto place = [](Sprite& comer, const Sprite& goer) {
        comer.setPosition(comer.parent()->toLocal(goer.worldPosition()));
        comer.setVisible(true);
    };
    if (visible()) {
        place(real, *this);
        state = State::idle;
        setVisible(false);
    } else {
        place(*this, real);
        real.setVisible(false);
    }
}
