/*
 * Keeps up a beam between two projectors that take their hits separately. On each active tick the
 * barrier places three collision areas anew from its foot, the beam as an enemy shot and the
 * projectors as enemies. It then reads destroyed() of both to choose the beam's pictures and to
 * decide whether it ends itself.
 */
#include "Enemy_LaserBarrier.h"

#include "EffectsControl.h"
#include "Steps.h"
#include "sheet_fire_e.h"

#include <algorithm>

namespace {

using namespace sheets::fire_e;

constexpr float frameSeconds = 0.1f;
constexpr int steadyBeam[] = {0, 1, 2}, flickeringBeam[] = {0, 3, 1, 3, 2, 3}; // pictures, one after the other
constexpr int burningWreck[] = {2, 1, 2, 2, 3, 1, 3};

constexpr Size projectorBody{36, 24};

template <std::size_t count>
int pictureAt(float clock, const int (&pictures)[count]) {
    // At 0.1 s a picture, a clock of 0.45 s is 4 whole steps, and 4 % 3 = 1 picks the second entry
    // of the steady beam.
    return pictures[std::size_t(wholeSteps(clock, frameSeconds)) % count];
}

}

Enemy_LaserBarrier_Cannon::Enemy_LaserBarrier_Cannon(std::shared_ptr<Sprite> ownSprite) : sprite(std::move(ownSprite)) {
    setCollisionSize(projectorBody);
    isValidForImpact(true);
}

hitstyle Enemy_LaserBarrier_Cannon::isHit(int power) {
    if (destroyed())
        return hitstyle::ineffective;
    health = std::max(health - power, 0);
    if (destroyed())
        EffectsControl::getInstance()->addEffect(sprite->worldPosition(), effecttypes::bigExplosion);
    return hitstyle::effective;
}

void Enemy_LaserBarrier_Cannon::tick(float dt, Vec2 centre) {
    setCollisionCenter(centre);
    // A wreck still registers its area; isHit() then answers ineffective.
    addImpactArea(collidableareatypes::enemy);
    if (destroyed())
        sprite->setTextureRect(laserBarrierCannon[pictureAt(burning += dt, burningWreck)]);
}

Enemy_LaserBarrier::Enemy_LaserBarrier(SpriteBatch& ring, int z, float length)
    : Enemy(ring, z),
      beam(sprite->addSprite(laserBarrierBeam[0])),
      upper(addProjector(length - 1, -90)),
      lower(addProjector(1, 90)),
      length(length) {
    beam->setAnchor({0.5f, 0});
    beam->setScaleY(length / laserBarrierBeam[0].height);
    setBodySize({laserBarrierBeam[0].width, length});
    setReward({10, true});
    isLockable(false);
}

// The anchor is the middle of the left edge, so after the quarter turn each projector reaches
// outwards from its end of the beam. The places 1 and length - 1 let it overlap the beam by a
// pixel.
std::shared_ptr<Sprite> Enemy_LaserBarrier::addProjector(float y, float rotation) {
    auto projector = sprite->addSprite(laserBarrierCannon[0], 1);
    projector->setAnchor({0, 0.5f});
    projector->setPosition(0, y);
    projector->setRotation(rotation);
    return projector;
}

Size Enemy_LaserBarrier::entSize() const {
    // The projectors are turned by a quarter, so the height of their picture is the width on the
    // screen.
    return {laserBarrierCannon[0].height, length};
}

void Enemy_LaserBarrier::tickActive(float dt) {
    const Vec2 foot = getCollisionPosition();
    // The position is the foot, but a collision area is set by its centre.
    setCollisionCenter(foot + Vec2{0, length / 2});
    addImpactArea(collidableareatypes::enemyShot);
    upper.tick(dt, foot + Vec2{0, length + projectorBody.height / 2});
    lower.tick(dt, foot - Vec2{0, projectorBody.height / 2});
    flicker(dt);
    // With both projectors gone it takes a hit as strong as its remaining health; leaving the
    // screen with one still standing goes through die() instead.
    if (upper.destroyed() && lower.destroyed())
        isHit(health);
    else if (!isOnscreen())
        die();
}

void Enemy_LaserBarrier::flicker(float dt) {
    clock += dt;
    const bool whole = !upper.destroyed() && !lower.destroyed();
    beam->setTextureRect(laserBarrierBeam[whole ? pictureAt(clock, steadyBeam) : pictureAt(clock, flickeringBeam)]);
}

void Enemy_LaserBarrier::playDeath() {
    beam->setVisible(false);
    upper.fadeOut(dyingTimer);
    lower.fadeOut(dyingTimer);
}
