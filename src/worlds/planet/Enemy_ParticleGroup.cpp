/*
 * Six fragments, children of one group sprite, close in on the place where the target was at
 * spawn(), and those not shot down return as projectiles. tickActive() ticks the fragments first
 * and then decides: once all are done it calls melt(), the core's growth ends in split(), and
 * after the burst it waits for the last fragment before die(). Fragments move in the group's own
 * coordinates, so turning the group bends their paths. The number of survivors sets the size of
 * the core and the speed of everything after it.
 */
#include "Enemy_ParticleGroup.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "Steps.h"
#include "Unstretched.h"
#include "sheet_planetenemies.h"

#include <algorithm>

namespace {

using namespace sheets::planetenemies;

constexpr int numberOfFragments = 6;
constexpr ByDifficulty<int> fragmentHealth = {2, 2, 5, 5};
constexpr Reward fragmentReward{10, true};
constexpr float radius = 480, approachPace = 0.7f; // seconds for 100 px, here and below

constexpr float growSeconds = 1, coreFrameSeconds = 0.1f;
constexpr float coreTurn = -1800; // while it melts together, in these seconds for a full group and for nobody
constexpr float fastestTurn = 1, slowestTurn = 6;

constexpr float burstWay = 720, fastestBurst = 0.6f, slowestBurst = 1;
constexpr float curveSeconds = 5; // a full turn of the paths
constexpr float hitShare = 0.75f; // of a projectile's picture

}

Enemy_ParticleGroup_Fragment::Enemy_ParticleGroup_Fragment(Sprite& group, float angle)
    : PlanetPiece(group.addSprite(swarmParticle[0]), fragmentHealth.now(), fragmentReward),
      angle(angle) {
    // The ratio of x scale to y scale that keeps the picture's shape. Both turnInto methods set
    // the scale anew and must multiply it in.
    widthShare = unstretched();
}

void Enemy_ParticleGroup_Fragment::turnIntoPiece() {
    begin();
    isProjectile = false;
    setCollisionSize(swarmParticle[0].size());
    sprite->setScale(widthShare, 1);
    sprite->setRotation(0);
    sprite->setPosition(unitVector(angle) * radius);
    // 480 units at 0.7 s per 100 make 3.36 s to the group's centre.
    flight = sprite->run(action::moveTo(radius / 100 * approachPace, {}));
}

void Enemy_ParticleGroup_Fragment::turnIntoProjectile(float direction, float scale, float pace) {
    appear();
    isProjectile = true;
    setCollisionSize(swarmProjectile[0].size() * (scale * hitShare));
    sprite->setScale(scale * widthShare, scale);
    // Cancels the turn that the group has at this moment. The action below then turns against the
    // group at the same rate.
    sprite->setRotation(-sprite->parent()->rotation());
    sprite->run(action::repeatForever(action::rotateBy(curveSeconds, -360))); // stays upright
    // Six survivors give scale 2 and pace 1, so the 720 units take 3.6 s; three give 1.5 and 0.8,
    // so 3.84 s.
    flight = sprite->run(action::moveTo(burstWay / scale / 100 * pace, unitVector(direction) * burstWay));
}

void Enemy_ParticleGroup_Fragment::tick(float dt) {
    if (actionIsDone())
        return;
    if (flight.done())
        return disappear();
    updateLooks(dt, isProjectile ? std::span<const Rect>(swarmProjectile) : swarmParticle);
    setCollisionCenter(getCollisionPosition(*sprite));
    addImpactArea(collidableareatypes::destructibleShot);
}

Enemy_ParticleGroup::Enemy_ParticleGroup(SpriteBatch& batch, int z) : Enemy(batch, z) {
    for (int i = 0; i < numberOfFragments; i++)
        fragments.push_back(
            std::make_unique<Enemy_ParticleGroup_Fragment>(*sprite, 360.0f / numberOfFragments * float(i)));
    core = sprite->addSprite(swarmCore[0]);
    core->setVisible(false);
    isLockable(false);
}

void Enemy_ParticleGroup::spawn() {
    Enemy::spawn();
    phase = Phase::gathering;
    sprite->setRotation(0);
    // The place is taken only once, so the group doesn't follow a ship that moves on. Without a
    // target it stays where it is.
    if (entTarget())
        sprite->setPosition(sprite->parent()->toLocal(entTarget()->entSprite()->worldPosition()));
    for (const auto& fragment : fragments)
        fragment->turnIntoPiece();
}

void Enemy_ParticleGroup::tickActive(float dt) {
    for (const auto& fragment : fragments)
        fragment->tick(dt);
    if (phase == Phase::growing) {
        if (stepIsOver(frameClock, dt, coreFrameSeconds))
            core->setTextureRect(swarmCore[std::size_t(++frameIndex) % std::size(swarmCore)]);
        setCollisionSize(core->scaledSize());
        setCollisionCenter(getCollisionPosition());
        addImpactArea(collidableareatypes::enemyShot);
        if (growth.done())
            split();
    } else if (std::ranges::all_of(fragments, [](const auto& fragment) { return fragment->actionIsDone(); })) {
        const auto survivors =
            std::ranges::count_if(fragments, [](const auto& fragment) { return !fragment->isShotDown(); });
        // The second test asks isGone() and not actionIsDone(): a fragment just shot down is done
        // already, but the group has to stay until it has gone.
        if (phase == Phase::gathering && survivors > 0)
            melt(int(survivors));
        else if (std::ranges::all_of(fragments, [](const auto& fragment) { return fragment->isGone(); }))
            die();
    }
}

void Enemy_ParticleGroup::melt(int survivors) {
    const float share = float(survivors) / numberOfFragments;
    phase = Phase::growing;
    coreScale = 1 + share;
    core->setScale(0);
    core->setVisible(true);
    growth = core->run(action::scaleTo(growSeconds, coreScale));
    // Six survivors make the five turns in 1 s, just as long as the growth. Three would need 3.5
    // s, but split() stops them when the core is full.
    sprite->run(action::rotateBy(slowestTurn + (fastestTurn - slowestTurn) * share, coreTurn));
    SoundControl::getInstance()->playSound(soundfxtypes::planetpgroupgrow);
}

void Enemy_ParticleGroup::split() {
    phase = Phase::burst;
    core->setVisible(false);
    sprite->stopAllActions();
    sprite->run(action::repeatForever(action::rotateBy(curveSeconds, 360)));
    std::vector<Enemy_ParticleGroup_Fragment*> survivors;
    for (const auto& fragment : fragments)
        if (!fragment->isShotDown())
            survivors.push_back(fragment.get());
    // At least 1: melt() needs a survivor, and while the core grows the fragments are done and add
    // no impact area.
    const auto count = float(survivors.size());
    const float pace = fastestBurst + (slowestBurst - fastestBurst) * count / numberOfFragments;
    for (std::size_t i = 0; i < survivors.size(); i++)
        survivors[i]->turnIntoProjectile(float(i) * 360 / count, coreScale, pace);
    SoundControl::getInstance()->stopSound(soundfxtypes::planetpgroupgrow);
    SoundControl::getInstance()->playSound(soundfxtypes::planetpgroupsplit);
}
