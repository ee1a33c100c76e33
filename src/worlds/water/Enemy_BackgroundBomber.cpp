#include "Enemy_BackgroundBomber.h"

#include "ByDifficulty.h"
#include "EffectsControl.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_water_a.h"

#include <cmath>

namespace {

using namespace sheets::water_a;

// Its pace (seconds for 100 px), how long its bombs come nearer, and how long they fade.
struct Tuning {
    float pace, zoomSeconds, fadeSeconds;
};
constexpr ByDifficulty<Tuning> tuning = {{5.5f, 1.2f, 0.2f}, {4.5f, 1.5f, 0.3f}, {5.5f, 1.2f, 0.2f}, {5.5f, 1, 0.2f}};

constexpr Vec2 exhaustPlace{158, 7};
constexpr float frameSeconds = 0.07f;

constexpr float crossPace = 0.5f, aimSeconds = 0.3f; // until it looks again where the ship is
constexpr float firstAim = 400, lastAim = 20;        // the bomber's x between which it attacks
constexpr float middle = 240, crossLeaves = -100;
constexpr float onTarget = 20; // px between the middles
constexpr Size blast{40, 40};
constexpr float blastLead = 0.1f; // it begins and ends so long before its time

constexpr int bombsAtOnce = 6;
constexpr float smallBomb = 0.1f, largeBomb = 2;
constexpr Vec2 bays[] = {{-15, -23}, {14, -23}, {41, -23}};

}

Enemy_BackgroundBomber::Enemy_BackgroundBomber(SpriteBatch& batch, int z) : Enemy(batch, z) {
    undoStretch();
    insertAnimationFrame(bgBomber);
    exhaust = sprite->addSprite(bgBomberExhaust[0]);
    exhaust->setAnchor({0, 0});
    exhaust->setPosition(exhaustPlace);
    nextZ = bombs.config(batch, bgBomberBomb[0], bombsAtOnce, nextZ);
    for (const int frame : {1, 2})
        bombs.insertShotAnimationFrame(bgBomberBomb[frame]);
    bombs.setShotFrameTime(frameSeconds);
    bombs.setShotDieOnHit(false);
    bombs.setFinalScale(largeBomb * widthShare, largeBomb);
    // They are seen for as long as the place under the cross is deadly.
    const auto& [pace, zoomSeconds, fadeSeconds] = tuning.now();
    bombs.setZoomDuration((zoomSeconds + fadeSeconds) / (1 - smallBomb), fadeSeconds);
    cross = batch.addSprite(bgBomberCross[0], nextZ++);
    cross->setVisible(false);
    isLockable(false);
}

void Enemy_BackgroundBomber::resetEntity() {
    Enemy::resetEntity();
    cross->stopAllActions();
    cross->setVisible(false);
}

void Enemy_BackgroundBomber::spawn() {
    Enemy::spawn();
    const float way = position().x + sprite->scaledSize().width;
    flight = sprite->run(action::moveBy(way / 100 * tuning.now().pace, {-way, 0}));
    crossHome = position().y;
    cross->setPosition(position());
    cross->setVisible(true);
    begin(Phase::approaching);
}

void Enemy_BackgroundBomber::tick(float dt) {
    Enemy::tick(dt);
    bombs.tick(dt);
}

void Enemy_BackgroundBomber::begin(Phase next) {
    phase = next;
    phaseClock = 0;
    haveBurst = false;
    cross->setTextureRect(bgBomberCross[0]);
}

void Enemy_BackgroundBomber::tickActive(float dt) {
    phaseClock += dt;
    exhaustClock += dt;
    exhaust->setTextureRect(bgBomberExhaust[wholeSteps(exhaustClock, frameSeconds) % int(std::size(bgBomberExhaust))]);
    switch (phase) {
    case Phase::approaching:
        if (position().x < firstAim) {
            steerCross({middle - cross->position().x, 0});
            begin(Phase::centring);
        }
        break;
    case Phase::centring:
        if (crossFlight.done())
            aim();
        break;
    case Phase::chasing:
        chase();
        break;
    case Phase::bombing:
        bomb();
        break;
    case Phase::leaving:
        if (flight.done()) {
            cross->setVisible(false);
            die();
        }
        break;
    }
}

void Enemy_BackgroundBomber::steerCross(Vec2 way) {
    cross->stopAllActions();
    crossFlight = cross->run(action::moveBy(way.length() / 100 * crossPace, way));
}

// At where the ship is now.
void Enemy_BackgroundBomber::aim() {
    begin(Phase::chasing);
    if (entTarget())
        steerCross(entTarget()->getCollisionPosition() - getCollisionPosition(*cross));
}

void Enemy_BackgroundBomber::chase() {
    if (position().x < lastAim) {
        steerCross(Vec2{crossLeaves, crossHome} - cross->position());
        begin(Phase::leaving);
    } else if (entTarget() && isOver(entTarget()->getCollisionPosition())) {
        throwBombs(entTarget()->getCollisionPosition());
        begin(Phase::bombing);
    } else if (phaseClock > aimSeconds) {
        aim();
    }
}

bool Enemy_BackgroundBomber::isOver(Vec2 target) const {
    const Vec2 way = target - getCollisionPosition(*cross);
    return std::abs(way.x) <= onTarget && std::abs(way.y) <= onTarget;
}

void Enemy_BackgroundBomber::throwBombs(Vec2 target) {
    for (const Vec2 bay : bays)
        bombs.fire(position() + bay, target, smallBomb);
    SoundControl::getInstance()->playSound(soundfxtypes::waterbackbombershot);
}

void Enemy_BackgroundBomber::bomb() {
    const auto& [pace, zoomSeconds, fadeSeconds] = tuning.now();
    const float end = zoomSeconds + fadeSeconds;
    cross->setTextureRect(bgBomberCross[wholeSteps(phaseClock, frameSeconds) % 2]);
    if (phaseClock > end) {
        aim();
    } else if (phaseClock > zoomSeconds - blastLead && phaseClock < end - blastLead) {
        if (!haveBurst)
            EffectsControl::getInstance()->addEffect(cross->worldPosition(), effecttypes::bigExplosion);
        haveBurst = true;
        addImpactBox(getCollisionPosition(*cross), blast, collidableareatypes::enemyShot);
        addImpactBox(getCollisionPosition(*cross), blast, collidableareatypes::harmfulToEnemies);
    }
}
