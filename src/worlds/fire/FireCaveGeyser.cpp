#include "FireCaveGeyser.h"

#include "SoundControl.h"
#include "sheet_fire_bc2d2_enemies.h"

namespace {

using namespace sheets::fire_bc2d2_enemies;

constexpr int fullFrame = 5, lastFrame = 7; // the jet flickers between them
constexpr float frameSeconds = 0.05f;
constexpr float blazes[] = {0.4f, 0.8f}, blazeSize = 16; // thick places, as shares of the jet's length

}

FireCaveGeyser::FireCaveGeyser(SpriteBatch& batch, int z) : Enemy(batch, z) {
    for (const Rect& frame : caveGeyser)
        insertAnimationFrame(frame);
    sprite->setAnchor({0, 0.5f});
    setFrameTime(frameSeconds);
    isLockable(false);
}

void FireCaveGeyser::config(float angle, float spout, float wait) {
    sprite->setRotation(-angle);
    spoutSeconds = spout;
    waitSeconds = wait;
}

void FireCaveGeyser::die() {
    SoundControl::getInstance()->stopSound(soundfxtypes::firegeyseron);
    Enemy::die();
}

void FireCaveGeyser::begin(Stage next) {
    stage = next;
    stageClock = 0;
}

void FireCaveGeyser::showFrame(int frame) {
    frameIndex = frame;
    sprite->setTextureRect(frames[frame]);
}

void FireCaveGeyser::tickActive(float dt) {
    stageClock += dt;
    if (stage == Stage::waiting) {
        if (stageClock > waitSeconds) {
            begin(Stage::growing);
            frameClock = 0;
        }
        return;
    }
    // All share one loop, which the first that ends stops.
    if (!SoundControl::getInstance()->soundIsPlaying(soundfxtypes::firegeyseron))
        SoundControl::getInstance()->playSound(soundfxtypes::firegeyseron, false, true);
    frameClock += dt;
    if (frameClock >= frameTime) {
        frameClock = 0;
        step();
    }
    if (stage == Stage::spouting && stageClock > spoutSeconds) {
        showFrame(fullFrame);
        begin(Stage::shrinking);
    }
    if (stage != Stage::waiting)
        addEnemyCollisionRect();
}

void FireCaveGeyser::step() {
    switch (stage) {
    case Stage::growing:
        showFrame(frameIndex + 1);
        if (frameIndex == fullFrame)
            begin(Stage::spouting);
        break;
    case Stage::spouting:
        showFrame(frameIndex == lastFrame ? fullFrame : frameIndex + 1);
        break;
    case Stage::shrinking:
        showFrame(frameIndex - 1);
        if (frameIndex == 0) {
            SoundControl::getInstance()->stopSound(soundfxtypes::firegeyseron);
            if (isOnscreen())
                begin(Stage::waiting);
            else
                die();
        }
        break;
    case Stage::waiting:
        break;
    }
}

void FireCaveGeyser::addEnemyCollisionRect() {
    const Vec2 nozzle = getCollisionPosition();
    const Vec2 jet = unitVector(-sprite->rotation()) * sprite->textureRect().width;
    setCollisionCenter(nozzle);
    addImpactLine(nozzle, nozzle + jet, collidableareatypes::enemy);
    for (const float share : blazes)
        addImpactBox(nozzle + jet * share, {blazeSize, blazeSize}, collidableareatypes::enemy);
}
