#include "BreakableGlass.h"

#include "EffectsControl.h"
#include "GameControl.h"
#include "SoundControl.h"

namespace {

constexpr Vec2 shootSign{379, 160};
constexpr float signSeconds = 0.3f, signInterval = 0.5f;
constexpr int signs = 3;

void blink(effecttypes sign, float x) {
    for (int i = 0; i < signs; i++)
        EffectsControl::getInstance()->addEffect({x * GameControl::getInstance()->scaleXFactor(), shootSign.y},
                                                 {signSeconds, 0}, sign, signInterval * float(i));
}

}

collidableareatypes BreakableGlass::getAreaType() const {
    return state == State::cracked ? collidableareatypes::boostableObstacle : collidableareatypes::lethalObstacle;
}

hitstyle BreakableGlass::isHit(int power) {
    if (state == State::broken)
        return hitstyle::nothing;
    if (power < 0) { // whatever becomes of the ship
        state = State::broken;
        SoundControl::getInstance()->playSound(soundfxtypes::glassbreak);
        return hitstyle::nothing;
    }
    if (state == State::cracked)
        return hitstyle::ineffective;
    strength -= power;
    if (strength < 1) {
        state = State::cracked;
        SoundControl::getInstance()->playSound(soundfxtypes::glasscrack);
    }
    return hitstyle::effective;
}

void BreakableGlass::tellToShoot() {
    blink(effecttypes::indicatorShoot, shootSign.x);
}

void BreakableGlass::tellToBoost(float x) {
    blink(effecttypes::indicatorBoost, x);
}
