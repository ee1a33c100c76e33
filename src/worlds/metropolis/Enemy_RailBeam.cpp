#include "Enemy_RailBeam.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_metropolisenemies.h"

#include <algorithm>

namespace {

using namespace sheets::metropolisenemies;

struct Tuning {
    int health;
    float pace, shotPace, shotInterval; // seconds for 100 px, and between two shots
};
constexpr ByDifficulty<Tuning> tuning = {
    {2, 1.2f, 0.7f, 1.2f}, {8, 1, 0.5f, 0.8f}, {8, 0.8f, 0.5f, 0.8f}, {8, 0.8f, 0.5f, 0.8f}};

constexpr Vec2 rightEnd{499, -80};
constexpr Leg crossing = move(-540, 0).fire();

constexpr float height = 90, ride = 72; // of the beam, and how far the cannon goes up and down on it
constexpr float muzzleDistance = 34;
constexpr float bodyShare = 0.9f; // of the cannon that can be touched

constexpr int beamFrames[] = {0, 1, 2, 1}, shotFrames[] = {1, 2, 1, 0}; // the cannon's last one is at rest
constexpr float beamFrameSeconds = 0.1f, capFrameSeconds = 0.08f, gunFrameSeconds = 0.1f;

}

Enemy_RailBeam::Enemy_RailBeam(SpriteBatch& batch, int z) : Enemy_SimpleShot(batch, z) {
    const auto addPart = [this](Rect picture, float y, Vec2 anchor) {
        auto part = sprite->addSprite(picture);
        part->setPosition(0, y);
        part->setAnchor(anchor);
        return part;
    };
    beam = addPart(railBeam[0], 0, {0.5f, 0.5f});
    beam->setScaleY(height / railBeam[0].height);
    gun = addPart(railCannon[0], 0, {0.5f, 0.5f});
    caps = {addPart(railBeamCap[0], height / 2, {0.5f, 1}), addPart(railBeamCap[0], -height / 2, {0.5f, 0})};
    caps[0]->setFlipY(true);
    undoStretch();

    initShots(railCannonShot[0], 1, tuning.now().shotPace, tuning.now().shotInterval);
    shots.insertShotAnimationFrame(railCannonShot[1]);
    shots.setShotDieOnHit(false);
    shots.undoStretch();
    setShotPositionDelta({muzzleDistance, 0});
    setSpeed(tuning.now().pace);
    setHealth(tuning.now().health);
    setReward({10, true, effecttypes::explosion});
}

void Enemy_RailBeam::setStartPosition(Vec2 position) {
    Enemy_SimpleShot::setStartPosition(position == Vec2{} ? rightEnd : position);
    gun->setFlipX(sprite->flipX());
}

void Enemy_RailBeam::resetEntity() {
    Enemy_SimpleShot::resetEntity();
    gun->stopAllActions();
    gun->setPosition(0, 0);
    gun->setOpacity(255);
    gunClock = 1; // at rest
    for (const auto& part : sprite->children())
        part->setVisible(true);
    setColor(colors::white);
}

void Enemy_RailBeam::insertStunt(const Leg& leg) {
    using namespace action;
    if (path.empty())
        insertLeg(crossing);
    const float seconds = ride / 100 * speed, rising = leg.values[0] * seconds, sinking = leg.values[1] * seconds;
    const Vec2 up{0, ride / 2}, down = -up;
    gun->run(sequence({moveTo(rising / 2, up), repeatForever(sequence({moveTo(sinking, down), moveTo(rising, up)}))}));
}

bool Enemy_RailBeam::fire(Vec2 from) {
    if (!Enemy_SimpleShot::fire(from + gun->position()))
        return false;
    gunClock = 0;
    SoundControl::getInstance()->playSound(soundfxtypes::metrailbeamblast);
    return true;
}

void Enemy_RailBeam::updateSpriteRect(float dt) {
    beamClock += dt;
    beam->setTextureRect(railBeam[beamFrames[wholeSteps(beamClock, beamFrameSeconds) % int(std::size(beamFrames))]]);
    for (const auto& cap : caps)
        cap->setTextureRect(railBeamCap[wholeSteps(beamClock, capFrameSeconds) % int(std::size(railBeamCap))]);
    const int last = int(std::size(shotFrames)) - 1;
    gun->setTextureRect(railCannon[shotFrames[std::min(wholeSteps(gunClock, gunFrameSeconds), last)]]);
    gunClock += dt;
}

void Enemy_RailBeam::addEnemyCollisionRect() {
    addImpactBox(*beam, {0, 0, railBeam[0].width, railBeam[0].height}, collidableareatypes::enemyShot);
    setCollisionSize(railCannon[0].size() * bodyShare);
    setCollisionCenter(CollidableArea::getCollisionPosition(*gun));
    addImpactArea(collidableareatypes::enemy);
}

// Only the cannon is left, and falls.
void Enemy_RailBeam::playDeath() {
    beam->setVisible(false);
    for (const auto& cap : caps)
        cap->setVisible(false);
    sprite->shift(0, gun->position().y);
    gun->stopAllActions();
    gun->setPosition(0, 0);
    gun->run(action::fadeOut(dyingTimer));
    Enemy_SimpleShot::playDeath();
}
