#include "LavaTunnelPerfurator.h"

#include "SoundControl.h"
#include "Steps.h"
#include "sheet_fire_bc2d2_enemies.h"

#include <algorithm>

namespace {

using namespace sheets::fire_bc2d2_enemies;

constexpr float pace = 0.8f; // seconds for 100 px, also of the falling lava
constexpr float frameSeconds = 0.08f;
constexpr float spikeDepth = 30, spikeSeconds = 0.5f; // down, and as long up again
constexpr float standing = 3, bodyHeight = 10;        // above the ceiling's line

// Its pictures.
constexpr int walkingFrames = 7, leapingFrame = 7, highFrame = 8, bracedFrame = 9, drillingFrames = 2;
constexpr float leapHeight = 5, topHeight = 25;

}

LavaTunnelPerfurator::LavaTunnelPerfurator(SpriteBatch& batch, int z) : Enemy_Basic(batch, z) {
    for (const Rect& frame : lavaStream)
        insertAnimationFrame(frame);
    sprite->setAnchor({0.5f, 1}); // the lava hangs from the hole
    assembly = batch.addSprite({}, nextZ++);
    assembly->setVisible(false);
    spike = assembly->addSprite(lavaDrillerSpike, 0);
    spike->setAnchor({0.5f, 0});
    body = assembly->addSprite(lavaDriller[0], 1);
    body->setPosition(0, bodyHeight);
    setFrameTime(frameSeconds);
    setSpeed(pace);
    isLockable(false);
}

void LavaTunnelPerfurator::setLavaFlowHeight(float pixels) {
    flowHeight = pixels;
    sprite->setScaleY(pixels / lavaStream[0].height);
}

void LavaTunnelPerfurator::setStartPosition(Vec2 position) {
    Enemy_Basic::setStartPosition(position);
    ceilingY = position.y;
    assembly->setPosition(position.x, ceilingY + standing);
}

void LavaTunnelPerfurator::spawn() {
    Enemy_Basic::spawn();
    sprite->setVisible(false);
    assembly->setVisible(true);
}

// The legs move the machine, not the lava.
void LavaTunnelPerfurator::playLeg(int index) {
    moveIndex = index;
    assembly->stopAllActions();
    if (path[index].leg.kind == Leg::Kind::stunt)
        perfurate();
    else
        assembly->run(action::sequence({path[index].action, action::call(*this, [this] { updateTrajectory(); })}));
}

void LavaTunnelPerfurator::perfurate() {
    drilling = Drilling::down;
    drillClock = 0;
    spike->stopAllActions();
    spike->run(action::sequence(
        {action::moveBy(spikeSeconds, {0, -spikeDepth}), action::moveBy(spikeSeconds, {0, spikeDepth})}));
    SoundControl::getInstance()->playSound(soundfxtypes::fireperfperfurat);
}

void LavaTunnelPerfurator::updatePerfuration(float dt) {
    if (drilling == Drilling::no)
        return;
    drillClock += dt;
    if (drilling == Drilling::down && drillClock > spikeSeconds) {
        drilling = Drilling::up;
        flowing = true;
        flowClock = 0;
        sprite->setPosition(assembly->position().x, ceilingY);
        sprite->setVisible(true);
    } else if (drilling == Drilling::up && drillClock > 2 * spikeSeconds) {
        drilling = Drilling::no;
        spike->stopAllActions();
        spike->setPosition(0, 0);
        updateTrajectory();
    }
}

void LavaTunnelPerfurator::tickActive(float dt) {
    updatePerfuration(dt);
    Enemy_Basic::tickActive(dt);
}

int LavaTunnelPerfurator::bodyFrame() const {
    if (drilling == Drilling::down)
        return bracedFrame + 1 + std::min(int(drillClock / frameTime), drillingFrames - 1);
    if (drilling == Drilling::up)
        return bracedFrame;
    const float height = assembly->position().y - ceilingY - standing;
    return height > topHeight ? highFrame : height > leapHeight ? leapingFrame : step % walkingFrames;
}

void LavaTunnelPerfurator::updateSpriteRect(float dt) {
    if (stepIsOver(frameClock, dt, frameTime)) {
        ++step;
        body->setTextureRect(lavaDriller[bodyFrame()]);
    }
    if (!flowing)
        return;
    // More and more of it comes out of the hole, its lower end first.
    flowClock += dt;
    const float share = std::min(flowClock / (flowHeight / 100 * pace), 1.0f);
    Rect frame = frames[std::size_t(step) % frames.size()];
    frame.y += frame.height * (1 - share);
    frame.height *= share;
    sprite->setTextureRect(frame);
}

void LavaTunnelPerfurator::addEnemyCollisionRect() {
    if (flowing) {
        setCollisionSize(entSize());
        setCollisionCenter(getCollisionPosition() - Vec2{0, entSize().height / 2});
        addImpactArea(collidableareatypes::enemyShot);
    }
    if (drilling != Drilling::no) {
        const Size size{lavaDrillerSpike.width, std::abs(spike->position().y) + standing};
        addImpactBox(getPerfuratorSpikeCollisionPosition() + Vec2{0, size.height / 2}, size,
                     collidableareatypes::enemyShot);
    }
}
