#include "FrontDome.h"

#include "EffectsControl.h"
#include "GameControl.h"
#include "SoundControl.h"
#include "sheet_fire_c1.h"

namespace {

using namespace sheets::fire_c1;

constexpr int strength = 5;
constexpr float secondsPer100 = 0.625f;
constexpr float crackedEdge = 15; // so far the ship may touch the cracked front
constexpr Color hitColor{255, 255, 0};
constexpr Vec2 boostSign{-100, 160}; // beside the front, and above the bottom of the screen
constexpr float boostSignSeconds = 0.4f;

}

FrontDome::FrontDome(SpriteBatch& batch, int z) : nextZ(z + 2) {
    body = batch.addSprite(domeBody, z);
    sprite = batch.addSprite(domeGlass[0], z + 1);
    for (auto& part : {body, sprite}) {
        part->setAnchor({0, 1});
        part->setScale(2);
    }
    sprite->setScaleX(1);
    setHealth(strength);
    setSpeed(secondsPer100);
}

void FrontDome::setPosition(Vec2 topLeft) {
    sprite->setPosition(topLeft);
    body->setPosition(topLeft.x + entSize().width, topLeft.y);
}

void FrontDome::spawn() {
    BasicEntity::spawn();
    const float way = position().x + entSize().width;
    const Action sweep = action::moveBy(way / 100 * speed, {-way, 0});
    crossing = sprite->run(sweep);
    body->run(sweep);
}

hitstyle FrontDome::isHit(int power) {
    if (glass == Glass::broken)
        return hitstyle::nothing;
    if (power == -1) { // the ship, whatever becomes of it
        SoundControl::getInstance()->playSound(soundfxtypes::glassbreak);
        die();
        return hitstyle::nothing;
    }
    health -= power;
    if (health < 1) {
        if (glass == Glass::cracked)
            return hitstyle::ineffective;
        crack();
    } else {
        sprite->setColor(hitColor);
        body->setColor(hitColor);
    }
    return hitstyle::effective;
}

void FrontDome::crack() {
    glass = Glass::cracked;
    sprite->setTextureRect(domeGlass[1]);
    SoundControl::getInstance()->playSound(soundfxtypes::glasscrack);
    const Vec2 sign{(position().x + boostSign.x) * GameControl::getInstance()->scaleXFactor(), boostSign.y};
    EffectsControl::getInstance()->addEffect(sign, {boostSignSeconds, 0}, effecttypes::indicatorBoost);
}

void FrontDome::die() {
    BasicEntity::die();
    glass = Glass::broken;
    sprite->setTextureRect(domeGlass[2]); // the wall behind it stands, until the ship is inside
}

void FrontDome::tick(float) {
    sprite->setColor(colors::white);
    body->setColor(colors::white);
    if (state == entitystates::spawned)
        state = entitystates::active;
    else if (state == entitystates::active)
        addGlassArea();
    if (crossing.done()) {
        isValidForImpact(false);
        sprite->setVisible(false);
        ++timesDead;
        state = entitystates::idle;
    }
}

void FrontDome::addGlassArea() {
    const bool cracked = glass == Glass::cracked;
    const float edge = cracked ? crackedEdge : 0;
    const Size size{entSize().width - edge, entSize().height};
    const Vec2 topLeft = getCollisionPosition();
    setCollisionSize(size);
    setCollisionCenter({topLeft.x + edge + size.width / 2, topLeft.y - size.height / 2});
    addImpactArea(cracked ? collidableareatypes::boostableObstacle : collidableareatypes::lethalObstacle);
}
