/*
 * Flies a ball along a diagonal to the point where it splits, plays the splitting pictures there
 * and then fires two halves. insertLeg() works out the way backwards from that point and has to
 * come before spawn(), which starts the flight. The halves are ticked apart from the ball, because
 * they fly on after it has died, and isDone() answers for them alone.
 */
#include "Enemy_LightningBolt.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_planetenemies2.h"

namespace {

using namespace sheets::planetenemies2;

constexpr int fullHealth = 5;
constexpr ByDifficulty<float> pace = {0.5f, 0.5f, 0.4f, 0.4f}; // seconds for 100 px
constexpr float halfPace = 0.4f, halfFrameSeconds = 0.08f;
constexpr float approach = 280; // on each axis
constexpr Size body{40, 40};
constexpr float shrinkingSeconds = 0.4f;
constexpr Color burntOut{127, 127, 127};

}

Enemy_LightningBolt::Enemy_LightningBolt(SpriteBatch& batch, int z) : Enemy(batch, z) {
    for (const Rect& frame : lightningBall)
        insertAnimationFrame(frame);
    setBodySize(body);
    nextZ = halves.config(batch, lightningDart[0], 2, 1, nextZ);
    halves.insertShotAnimationFrame(lightningDart[1]);
    halves.insertShotAnimationFrame(lightningDart[2]);
    halves.setShotFrameTime(halfFrameSeconds);
    halves.setShotSpeed(halfPace);
    halves.setShotDieOnHit(false);
    setHealth(fullHealth);
    setReward(rewards::enemy);
    showsHits = false;
}

void Enemy_LightningBolt::insertLeg(const Leg& leg) {
    const auto corner = directions(int(leg.values[0]));
    // The way leads away from the corner. From upLeft to a split at 240, -160 it is 280, -280, so
    // the ball starts at -40, 120 and, at a pace of 0.4, needs about 1.58 seconds.
    const bool toRight = corner == directions::upLeft || corner == directions::downLeft;
    const bool toTop = corner == directions::downLeft || corner == directions::downRight;
    way = {toRight ? approach : -approach, toTop ? approach : -approach};
    undoStretch();
    sprite->setFlipX(toRight);
    sprite->setFlipY(toTop);
    sprite->setPosition(Vec2{leg.values[1], leg.values[2]} - way);
    // The directions have to be set first, as the halves are then turned along them.
    halves.updateWayDirections(angleOf(way));
    halves.turnAlongWays();
}

void Enemy_LightningBolt::spawn() {
    Enemy::spawn();
    flight = sprite->run(action::moveBy(way.length() / 100 * pace.now(), way));
    splitting = heard = false;
}

void Enemy_LightningBolt::tick(float dt) {
    Enemy::tick(dt);
    // Here and not in tickActive(), so that the halves keep moving once the ball is no longer
    // active.
    halves.tick(dt);
}

void Enemy_LightningBolt::tickActive(float dt) {
    // The ball starts out of sight, so the sound waits for the first tick on which it can be seen,
    // and the flag keeps it from starting again.
    if (!heard && isOnscreen()) {
        SoundControl::getInstance()->playSound(soundfxtypes::planetlightboltapp);
        heard = true;
    }
    if (!splitting) {
        updateSpriteRect(dt);
        if (flight.done()) {
            splitting = true;
            // The flying animation shares index and clock, so both start afresh for the split.
            frameIndex = 0;
            frameClock = 0;
            sprite->setTextureRect(lightningBallSplit[0]);
        }
    } else if (stepIsOver(frameClock, dt, frameTime)) {
        // The last picture stays for its full time; then the ball is replaced and adds no impact
        // box on that tick.
        if (++frameIndex == std::ssize(lightningBallSplit))
            return split();
        sprite->setTextureRect(lightningBallSplit[frameIndex]);
    }
    addEnemyCollisionRect();
}

void Enemy_LightningBolt::split() {
    // Fired first, while the ball still stands at the point of the split.
    halves.fire(position());
    die();
    leave();
    SoundControl::getInstance()->stopSound(soundfxtypes::planetlightboltapp);
    SoundControl::getInstance()->playSound(soundfxtypes::planetlightboltspl);
}

void Enemy_LightningBolt::playDeath() {
    // The timer lasts as long as the shrinking, so the ball has dwindled to nothing when it runs
    // out.
    dyingTimer = shrinkingSeconds;
    sprite->stopAllActions();
    sprite->setColor(burntOut);
    sprite->run(action::scaleTo(shrinkingSeconds, 0));
}
