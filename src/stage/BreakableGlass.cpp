#include "BreakableGlass.h"

#include "EffectsControl.h"
#include "GameControl.h"
#include "SoundControl.h"

namespace {

constexpr Vec2 shootSign{379, 160};
constexpr float shootSignSeconds = 0.3f, shootSignInterval = 0.5f, boostSignSeconds = 0.4f;
constexpr int shootSigns = 3;

void showSign(effecttypes sign, float x, float seconds, float delay) {
    EffectsControl::getInstance()->addEffect({x * GameControl::getInstance()->scaleXFactor(), shootSign.y},
                                             {seconds, 0}, sign, delay);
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
    for (int i = 0; i < shootSigns; i++)
        showSign(effecttypes::indicatorShoot, shootSign.x, shootSignSeconds, shootSignInterval * float(i));
}

void BreakableGlass::tellToBoost(float x) {
    showSign(effecttypes::indicatorBoost, x, boostSignSeconds, 0);
}
