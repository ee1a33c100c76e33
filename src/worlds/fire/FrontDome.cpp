#include "FrontDome.h"

#include "sheet_fire_c1.h"

namespace {

using namespace sheets::fire_c1;

constexpr int strength = 5;
constexpr float secondsPer100 = 0.625f;
constexpr float crackedEdge = 15; // so far the ship may touch the cracked front
constexpr Color hitColor{255, 255, 0};
constexpr float boostSign = -100; // beside the front

using Glass = BreakableGlass::State;

}

FrontDome::FrontDome(SpriteBatch& batch, int z) : glass(strength), nextZ(z + 2) {
    body = batch.addSprite(domeBody, z);
    sprite = batch.addSprite(domeGlass[0], z + 1);
    for (auto& part : {body, sprite}) {
        part->setAnchor({0, 1});
        part->setScale(2);
    }
    sprite->setScaleX(1);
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
    const Glass before = glass.getState();
    const hitstyle style = glass.isHit(power);
    if (glass.getState() != before) {
        showDamage();
    } else if (style == hitstyle::effective) {
        sprite->setColor(hitColor);
        body->setColor(hitColor);
    }
    return style;
}

void FrontDome::showDamage() {
    sprite->setTextureRect(domeGlass[int(glass.getState())]);
    if (glass.getState() == Glass::cracked)
        BreakableGlass::tellToBoost(position().x + boostSign);
    else
        die(); // the wall behind it stands, until the ship is inside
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
    const float edge = glass.getState() == Glass::cracked ? crackedEdge : 0;
    const Size size{entSize().width - edge, entSize().height};
    const Vec2 topLeft = getCollisionPosition();
    setCollisionSize(size);
    setCollisionCenter({topLeft.x + edge + size.width / 2, topLeft.y - size.height / 2});
    addImpactArea(glass.getAreaType());
}
