/*
 * Flies an arrow along one axis from edge to edge and lets it spread its darts on the way.
 * insertLeg() has to come before spawn(), because it works out the start, the whole way and the
 * directions that the flight and the darts use. tickActive() then watches for the split point,
 * after which isEmpty changes the picture and makes hits ineffective, while the collision area
 * stays.
 */
#include "Enemy_SplittingArrow.h"

#include "SoundControl.h"
#include "Steps.h"
#include "Unstretched.h"
#include "sheet_planetenemies.h"

namespace {

using namespace sheets::planetenemies;

constexpr int fullHealth = 5, numberOfDarts = 3;
constexpr float pace = 1, dartPace = 0.5f; // seconds for 100 px
constexpr float dartAngle = 35;
constexpr float fadeSeconds = 0.4f;

// Where it begins and ends on each axis, just out of sight.
constexpr float left = -16.5f, right = 495.5f, top = -23.5f, bottom = -336.5f;

}

Enemy_SplittingArrow::Enemy_SplittingArrow(SpriteBatch& batch, int z) : Enemy(batch, z) {
    for (const Rect& frame : splitArrow)
        insertAnimationFrame(frame);
    widthShare = unstretched();
    nextZ = darts.config(batch, splitArrowDart[0], numberOfDarts, 1, nextZ);
    darts.insertShotAnimationFrame(splitArrowDart[1]);
    darts.insertShotAnimationFrame(splitArrowDart[2]);
    darts.setShotSpeed(dartPace);
    darts.setSeparationAngle(dartAngle);
    darts.setShotDieOnHit(false);
    setHealth(fullHealth);
    setReward(rewards::enemy);
}

void Enemy_SplittingArrow::insertLeg(const Leg& leg) {
    const auto edge = directions(int(leg.values[0]));
    splitPoint = {leg.values[1], leg.values[2]};
    const bool upright = edge == directions::up || edge == directions::down;
    if (upright) {
        way = {0, edge == directions::up ? bottom - top : top - bottom};
        setPosition({splitPoint.x, edge == directions::up ? top : bottom});
    } else {
        way = {edge == directions::left ? right - left : left - right, 0};
        setPosition({edge == directions::left ? left : right, splitPoint.y});
    }
    const Size picture = splitArrow[0].size();
    // The collision box doesn't turn with the sprite, so an upright arrow swaps width and height.
    setCollisionSize(upright ? Size{picture.height, picture.width} : picture);
    sprite->setRotation(-angleOf(way));
    // The scale applies before the rotation: in an upright arrow the picture's y axis lies across
    // the screen, and the correction for the width belongs there.
    sprite->setScale(upright ? 1 : widthShare, upright ? widthShare : 1); // keeps its shape
    darts.updateWayDirections(angleOf(way));
    darts.turnAlongWays();
}

void Enemy_SplittingArrow::spawn() {
    Enemy::spawn();
    isEmpty = false;
    // From the side it is 512 units and 5.12 s, from above or below 313 units and 3.13 s.
    flight = sprite->run(action::moveBy(way.length() / 100 * pace, way));
}

void Enemy_SplittingArrow::tick(float dt) {
    Enemy::tick(dt);
    darts.tick(dt);
}

void Enemy_SplittingArrow::tickActive(float dt) {
    const Vec2 beyond = position() - splitPoint;
    // Positive once the arrow is past the point, whatever its direction. From the right, way.x is
    // -512; with the point at 300 and the arrow at 299, the product is -1 * -512 = 512.
    if (!isEmpty && beyond.x * way.x + beyond.y * way.y > 0) {
        isEmpty = true;
        darts.fire(position());
        sprite->setTextureRect(splitArrowEmpty);
        SoundControl::getInstance()->playSound(soundfxtypes::planetsparrowdis);
    }
    if (flight.done())
        return die();
    // The animation would put the full arrow back over the empty picture.
    if (!isEmpty)
        updateSpriteRect(dt);
    addEnemyCollisionRect();
}

hitstyle Enemy_SplittingArrow::isHit(int power) {
    return isEmpty ? hitstyle::ineffective : Enemy::isHit(power);
}

void Enemy_SplittingArrow::playDeath() {
    dyingTimer = fadeSeconds;
    // Ends the flight, so that it fades where it was hit.
    sprite->stopAllActions();
    Enemy::playDeath();
}
