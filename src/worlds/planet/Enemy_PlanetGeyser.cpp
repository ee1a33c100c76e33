/*
 * Runs a vent through a fixed circle of phases, each with its own length in seconds. tickActive()
 * advances the phase clock, and begin() sets all clocks and frames back at each change. Spitting
 * fires fans through spit(); from growing to shrinking the jet, a child of the vent's sprite, is
 * stretched, held and drawn in again. What can touch the ship is built anew each tick from the
 * foot, with the sign of up telling whether it stands or hangs.
 */
#include "Enemy_PlanetGeyser.h"

#include "SoundControl.h"
#include "Steps.h"
#include "sheet_planetenemies.h"

#include <algorithm>

namespace {

using namespace sheets::planetenemies;

constexpr Enemy_PlanetGeyser::Rhythm usualSeconds = {0.6f, 1.5f, 0.6f, 0.3f, 0.8f, 0.2f};
constexpr float frameSeconds = 0.1f;

// It squats, rises and spits, stretched.
constexpr int resting = 0, stretched = 2;
constexpr int spitFrames[] = {1, resting, stretched};

constexpr int ways = 4, fans = 3;
constexpr float separation = 40, shotPace = 0.8f, interval = 0.3f;
constexpr float mouth = 42.5f, jetFoot = 31.5f; // above its own foot

constexpr float mostSecondsUnseen = 3;

}

Enemy_PlanetGeyser::Enemy_PlanetGeyser(SpriteBatch& batch, int z) : Enemy(batch, z) {
    insertAnimationFrame(geyserVent[resting]);
    sprite->setAnchor({0.5f, 0});
    jet = sprite->addSprite(geyserJet[0]);
    jet->setAnchor({0.5f, 0});
    jet->setPosition(geyserVent[resting].width / 2, jetFoot);
    jet->setVisible(false);

    nextZ = shots.config(batch, geyserShot[0], ways, fans, nextZ);
    shots.insertShotAnimationFrame(geyserShot[1]);
    shots.setShotFrameTime(frameSeconds);
    shots.setShotSpeed(shotPace);
    shots.setInterval(interval);
    shots.setSeparationAngle(separation);
    shots.undoStretch();

    // Until this call all the seconds are zero. With factors of 1 a vent keeps the usual rhythm
    // unless its owner sets another.
    configDurationsProp({1, 1, 1, 1, 1, 1});
    turnUpsideDown(false);
    isLockable(false);
}

void Enemy_PlanetGeyser::configDurationsProp(const Rhythm& factors) {
    std::ranges::transform(factors, usualSeconds, seconds.begin(), std::multiplies{});
}

void Enemy_PlanetGeyser::turnUpsideDown(bool hangs) {
    // The jet is a child and turns with the sprite. Shots and impact boxes don't, so they need up:
    // the middle way points to 90 degrees or to -90.
    up = hangs ? -1.0f : 1.0f;
    sprite->setRotation(hangs ? 180 : 0);
    shots.updateWayDirections(up * 90);
}

void Enemy_PlanetGeyser::die() {
    // It can die in the middle of a jet, when the shrinking phase that stops the sound is never
    // reached.
    SoundControl::getInstance()->stopSound(soundfxtypes::planetlightgeyserjet);
    jet->setVisible(false);
    Enemy::die();
}

void Enemy_PlanetGeyser::tick(float dt) {
    Enemy::tick(dt);
    // isDone() waits until no shot is on the screen, so the shots have to move on whatever the
    // vent itself does.
    shots.tick(dt);
}

void Enemy_PlanetGeyser::begin(Phase next) {
    phase = next;
    phaseClock = frameClock = 0;
    frameIndex = 0;
}

void Enemy_PlanetGeyser::tickActive(float dt) {
    phaseClock += dt;
    const bool over = phaseClock > seconds[phase];
    const float share = std::min(phaseClock / seconds[phase], 1.0f);
    switch (phase) {
    case waiting:
        if (over)
            begin(spitting);
        break;
    case spitting:
        spit(dt);
        break;
    case pausing:
        if (over) {
            sprite->setTextureRect(geyserVent[stretched]);
            // At zero before it is shown, or it would stand there at its last length for a moment.
            jet->setScaleY(0);
            jet->setVisible(true);
            SoundControl::getInstance()->playSound(soundfxtypes::planetlightgeyserjet, false, true);
            begin(growing);
        }
        break;
    case growing:
        updateJet(dt);
        jet->setScaleY(share);
        if (over)
            begin(blowing);
        break;
    case blowing:
        updateJet(dt);
        if (over)
            begin(shrinking);
        break;
    case shrinking:
        updateJet(dt);
        jet->setScaleY(1 - share);
        if (over) {
            sprite->setTextureRect(geyserVent[resting]);
            jet->setVisible(false);
            SoundControl::getInstance()->stopSound(soundfxtypes::planetlightgeyserjet);
            begin(waiting);
        }
        break;
    }
    addEnemyCollisionRect();
    // Counts only the time out of sight, and all of it together.
    if (!isOnscreen() && (secondsUnseen += dt) > mostSecondsUnseen)
        die();
}

void Enemy_PlanetGeyser::spit(float dt) {
    if (frameIndex < int(std::size(spitFrames))) {
        if (!stepIsOver(frameClock, dt, frameSeconds))
            return;
        sprite->setTextureRect(geyserVent[spitFrames[frameIndex++]]);
        // The fan leaves with the last of the three pictures, 0.3 s after the first step began.
        if (frameIndex == int(std::size(spitFrames)) && shots.fire(position() + Vec2{0, up * mouth}))
            SoundControl::getInstance()->playSound(soundfxtypes::planetlightgeysershot);
    } else if (shots.canFire()) {
        sprite->setTextureRect(geyserVent[resting]);
        frameIndex = 0;
        frameClock = 0;
        // Looked at only between two fans, so a fan is never cut short: one begun at 1.4 s of 1.5
        // is still spat before the pause.
        if (phaseClock > seconds[spitting])
            begin(pausing);
    }
}

void Enemy_PlanetGeyser::updateJet(float dt) {
    if (stepIsOver(frameClock, dt, frameSeconds))
        jet->setTextureRect(geyserJet[++frameIndex % int(std::size(geyserJet))]);
}

void Enemy_PlanetGeyser::addEnemyCollisionRect() {
    const Vec2 foot = getCollisionPosition();
    // The light's box grows with the drawn jet: at half its scale, it reaches half as far from
    // jetFoot.
    const Size body = sprite->textureRect().size(), light{geyserJet[0].width, geyserJet[0].height * jet->scaleY()};
    setCollisionCenter(foot);
    addImpactBox(foot + Vec2{0, up * body.height / 2}, body, collidableareatypes::enemy);
    if (jet->visible())
        addImpactBox(foot + Vec2{0, up * (jetFoot + light.height / 2)}, light, collidableareatypes::enemyShot);
}
