#include "ItemCarrier.h"

#include "EffectsControl.h"
#include "GameControl.h"
#include "sheet_main.h"

#include <algorithm>

namespace {

constexpr float pace = 0.8f; // seconds for 100 px
constexpr Size carrierBody{40, 32};
constexpr Color undestructableColor{200, 20, 150};
constexpr int openingPower = 1000; // what opens an undestructable one
constexpr float openingTime = 0.6f;
constexpr float smallestItem = 0.6f; // it grows to its full size while the shell flies apart

// A released item is lost when it is so far outside the screen, on any side.
constexpr Size screen{480, 320};
constexpr float lostDistance = 30;

}

ItemCarrier::ItemCarrier(SpriteBatch& batch, int z, _typeItem item) : Enemy_Basic(batch, z) {
    for (const Rect& frame : sheets::main::itemCarrier)
        insertAnimationFrame(frame);
    setBodySize(carrierBody);
    setSpeed(pace);
    setItem(item);
    for (int i = 0; i < 2; ++i) {
        halves[i] = sprite->addSprite(sheets::main::itemCarrierHalf, i);
        halves[i]->setAnchor({0.5f, i == 0 ? 0.0f : 1.0f});
    }
    halves[1]->setFlipY(true);
    ItemCarrier::resetEntity();
}

void ItemCarrier::setItem(_typeItem item) {
    const bool powerUp = item == _typeItem::powerUp;
    itemFrame = powerUp ? sheets::main::itemPowerUp : sheets::main::itemExtraShip;
    itemPower = powerUp ? shiphit::powerUp : shiphit::extraShip;
}

void ItemCarrier::setAsUndestructable() {
    undestructable = true;
    setColor(undestructableColor);
}

void ItemCarrier::setAlternativeAnimFrame(int index, Rect frame) {
    frames[index] = frame;
    if (index == 0)
        sprite->setTextureRect(frame);
}

void ItemCarrier::setAlternativeHalfFrame(Rect frame) {
    for (const auto& half : halves)
        half->setTextureRect(frame);
}

void ItemCarrier::setColor(Color color) {
    colorWithParts(*sprite, color);
}

void ItemCarrier::resetEntity() {
    Enemy_Basic::resetEntity();
    undoStretch();
    for (const auto& half : halves) {
        half->setColor(colors::white);
        half->setVisible(false);
    }
    lastScroll = {};
    undestructable = false;
    isLockable(true);
}

void ItemCarrier::disable() {
    if (timesDead < 0)
        return;
    endWave();
    timesDead = -1; // no wave begins with that count
}

void ItemCarrier::endWave() {
    sprite->stopAllActions();
    sprite->setVisible(false);
    isValidForImpact(false);
    ++timesDead;
    state = entitystates::idle;
}

bool ItemCarrier::isOpen() const {
    return (state == entitystates::dying || state == entitystates::dead) && getHealth() <= 0;
}

void ItemCarrier::hit(hitstyle) {
    if (isOpen())
        endWave();
}

hitstyle ItemCarrier::isHit(int power) {
    if (state != entitystates::active)
        return hitstyle::nothing;
    if (undestructable) {
        if (power != openingPower)
            return hitstyle::ineffective;
        health = 0;
        open();
        return hitstyle::nothing;
    }
    health -= power;
    if (health > 0)
        setColor(colors::red);
    else
        open();
    return hitstyle::effective;
}

void ItemCarrier::open() {
    EffectsControl::getInstance()->addEffect(sprite->worldPosition(), {}, effecttypes::bigExplosion, 0,
                                             effectdepth::inFrontOfShip);
    die();
    dyingTimer = openingTime;
    isLockable(false);

    // From now on it is the item.
    setPower(itemPower);
    setCollisionSize(itemFrame.size() * 0.8f);
    isValidForImpact(true);
    sprite->stopAllActions();
    sprite->setFlipX(false);
    sprite->setTextureRect(itemFrame);
    setColor(colors::white);

    // The shell flies apart, away from the ship.
    const BasicEntity* ship = entTarget();
    splitDirection = ship && ship->getCollisionPosition().x < getCollisionPosition().x ? 1 : -1;
    for (int i = 0; i < 2; ++i) {
        halves[i]->setPosition(itemFrame.width / 2, itemFrame.height / 2);
        halves[i]->setVisible(true);
        halves[i]->run(action::moveBy(openingTime, {10 * splitDirection, i == 0 ? 30.0f : -30.0f}));
    }
    showOpening(0);
    updateItemMovement();
}

void ItemCarrier::showOpening(float share) {
    const float scale = smallestItem + (1 - smallestItem) * share;
    undoStretch(scale);
    for (int i = 0; i < 2; ++i) {
        halves[i]->setScale(1 / scale); // the shell keeps its size
        halves[i]->setOpacity(static_cast<std::uint8_t>((1 - share) * 255));
        halves[i]->setRotation(50 * share * splitDirection * (i == 0 ? 1 : -1));
    }
}

void ItemCarrier::tick(float dt) {
    switch (state) {
    case entitystates::dying:
        if (!isOpen()) { // it reached the end of its path
            endWave();
            break;
        }
        dyingTimer -= dt;
        showOpening(dyingTimer > 0 ? 1 - dyingTimer / openingTime : 1);
        if (dyingTimer < 0) {
            for (const auto& half : halves)
                half->setVisible(false);
            state = entitystates::dead;
        }
        waitForShip();
        break;
    case entitystates::dead:
        waitForShip();
        break;
    default:
        Enemy_Basic::tick(dt);
    }
}

void ItemCarrier::waitForShip() {
    updateItemMovement();
    if (!isOpen())
        return;
    setCollisionCenter(getCollisionPosition());
    addImpactArea(collidableareatypes::item);
}

// Off with the scenery. A drift that ended before it left the screen begins again: sections wait for their carrier.
void ItemCarrier::updateItemMovement() {
    const Vec2 scroll = GameControl::getInstance()->getStageTimes100PX();
    const bool turned = std::trunc(scroll.x * 100) != std::trunc(lastScroll.x * 100);
    if (turned || !drift.running()) {
        lastScroll = scroll;
        sprite->stopAllActions();
        const float seconds =
            std::max(scroll.x == 0 ? 0 : std::abs(5 / scroll.x), scroll.y == 0 ? 0 : std::abs(5 / scroll.y));
        const float way = scroll.x == 0 ? 0 : std::copysign(580.0f, scroll.x);
        drift = seconds > 0 ? sprite->run(action::moveBy(seconds, {way, 500 * scroll.y})) : ActionRun{};
    }

    const Vec2 place = getCollisionPosition();
    const float halfWidth = entSize().width / 2 + lostDistance, halfHeight = entSize().height / 2 + lostDistance;
    if (place.x + halfWidth < 0 || place.x - halfWidth > screen.width || place.y + halfHeight < 0
        || place.y - halfHeight > screen.height)
        endWave();
}
