/*
 * Builds two kinds of saucer on a simple shooting enemy, with pictures, sounds and pace looked up
 * by kind. The sound starts in spawn and stops in die, which a collision with another enemy calls
 * as well. fire sends a shot in a random direction for the large kind and at the target for the
 * small one.
 */
#include "EnemyUFO.h"

#include "ByDifficulty.h"
#include "CollisionControl.h"
#include "Random.h"
#include "SoundControl.h"
#include "sheet_prestage.h"

#include <cmath>

namespace {

using namespace sheets::prestage;

// Seconds between two shots, and for 100 px of its path.
struct Tuning {
    float interval, speed;
};
struct Look {
    Rect picture, shot;
    soundfxtypes sound;
    ByDifficulty<Tuning> tuning;
};
// Indexed by int(kind), so the rows must keep the order of Kind. The small saucer shoots less
// often, 1.5 s against 1 s in the first column, but needs just 0.6 s instead of 0.8 s for 100 px.
constexpr Look looks[] = {
    {saucerLarge, saucerLargeShot, soundfxtypes::ufolarge, {{{1, 0.8f}, {1, 0.8f}, {0.8f, 0.7f}, {0.6f, 0.6f}}}},
    {saucerSmall, saucerSmallShot, soundfxtypes::ufosmall, {{{1.5f, 0.6f}, {1.5f, 0.6f}, {1.2f, 0.5f}, {1, 0.4f}}}},
};
constexpr ByDifficulty<float> shotSpeed = {0.3f, 0.3f, 0.25f, 0.2f};
constexpr int shotsAtOnce = 3, hardness = 2, crushingPower = 1000;

Vec2 anyDirection() {
    // y completes x to a vector of length 1: 0.6 gives 0.8. As x is spread evenly and not the
    // angle, about half the shots, those with x below 0.5, go within 30 degrees of straight up or
    // down.
    const float x = float(randomBelow(101)) / 100, y = std::sqrt(1 - x * x);
    const bool left = randomBelow(2) != 0, down = randomBelow(2) != 0;
    return {left ? -x : x, down ? -y : y};
}

}

EnemyUFO::EnemyUFO(SpriteBatch& batch, int z, Kind kind) : Enemy_SimpleShot(batch, z), kind(kind) {
    const Look& look = looks[int(kind)];
    insertAnimationFrame(look.picture);
    initShots(look.shot, shotsAtOnce, shotSpeed.now(), look.tuning.now().interval);
    setSpeed(look.tuning.now().speed);
    setHealth(hardness);
    setPower(crushingPower);
    setReward({.points = 0, .counted = false, .explosion = effecttypes::silentBigExplosion});
}

void EnemyUFO::spawn() {
    Enemy_SimpleShot::spawn();
    SoundControl::getInstance()->playSound(looks[int(kind)].sound);
}

void EnemyUFO::die() {
    Enemy_SimpleShot::die();
    SoundControl::getInstance()->stopSound(looks[int(kind)].sound);
}

hitstyle EnemyUFO::isHit(int power) {
    Enemy_SimpleShot::isHit(power);
    return hitstyle::silentEffective;
}

bool EnemyUFO::fire(Vec2 from) {
    StraightShotUnit* shot = shots.freeUnit();
    const BasicEntity* target = entTarget();
    // The large saucer holds its fire without a target too, although it does not aim.
    if (!shot || !target)
        return false;
    if (kind == Kind::large) {
        shot->setNormalizedDirection(anyDirection());
        shot->fire(from);
    } else {
        const Vec2 way = target->getCollisionPosition() - getCollisionPosition();
        if (!shot->fire(from, target->getCollisionPosition()))
            return false;
        // An angle of 180 leaves the picture unturned.
        shot->shotSprite()->setRotation(180 - angleOf(way));
    }
    // Reached only when a shot has left, so a refused one does not count as fired.
    shots.justFired();
    return true;
}

hitstyle EnemyUFO::harmlessFriendlyFire() {
    // The area has to be added and checked before the saucer dies, so that the other enemy is
    // struck in this same call.
    addImpactArea(collidableareatypes::harmfulToEnemies);
    CollisionControl::getInstance()->checkImpacts(collidableareatypes::enemy, collidableareatypes::harmfulToEnemies);
    die();
    sprite->stopAllActions();
    sprite->setVisible(false);
    return hitstyle::nothing;
}
