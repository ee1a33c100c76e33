/*
 * Spheres that share a Pack wait for each other by counting arrivals, then go through their stages
 * alone. insertLeg has to come before spawn, which flies to wherever it put the marker. From then
 * on begin() makes every change of stage and tickActive decides when it is due, first by the
 * arrival count and later by stageSeconds. The drift to the left runs beside the stages and ends
 * the sphere when it is over.
 */
#include "Enemy_BeamingSphere.h"

#include "ByDifficulty.h"
#include "Steps.h"
#include "sheet_wastelandenemies.h"

namespace {

using namespace sheets::wastelandenemies;

constexpr ByDifficulty<int> fullHealth = {4, 10, 10, 10};
constexpr ByDifficulty<float> driftPace = {3, 2.5f, 2.5f, 2.5f}; // seconds for 100 px
constexpr float arrivalPace = 0.3f;                              // of that
constexpr float outOfScreen = -50;

// Indexed by Stage, so both must keep the same order. From charging on the stages repeat, in a
// round of 1 + 1 + 0.5 + 0.4 = 2.9 seconds.
constexpr float stageSeconds[] = {0, 0, 0.3f, 1, 1, 0.5f, 0.4f}; // the first two end when everybody is there
constexpr float flickerSeconds = 0.07f, fadeSeconds = 0.4f;

// Its beams reach across the screen from anywhere on it, however wide that is.
constexpr Size beamSize{520, 14};

}

Enemy_BeamingSphere::Enemy_BeamingSphere(SpriteBatch& batch, int z, const std::shared_ptr<Pack>& pack)
    : Enemy(batch, z),
      pack(pack),
      ball(sprite->addSprite(beamingSphere[0])),
      marker(batch.addSprite(targetMarker, nextZ++)),
      beam(soundfxtypes::wastebeamsphere, flickerSeconds) {
    ++pack->size;
    undoStretch();
    marker->setScaleX(sprite->scaleX());
    marker->setVisible(false);
    const Size size = beamingSphere[0].size(), picture = sphereBeam[0].size();
    // The halves inherit the sprite's scale, so it is divided out here to keep the reach at 520.
    const float reach = beamSize.width / sprite->scaleX();
    for (const bool right : {false, true}) {
        auto half = ball->addSprite(sphereBeam[0], right ? 1 : 0);
        // Anchored at its inner end, a pixel inside the ball's edge, so that stretching it moves
        // the outer end alone.
        half->setAnchor({right ? 0.0f : 1.0f, 0.5f});
        half->setPosition(right ? size.width - 1 : 1, size.height / 2);
        half->setScale(reach / picture.width, beamSize.height / picture.height);
        half->setFlipX(!right);
        beam.addPart(half, sphereBeam);
    }
    setBodySize(size);
    setHealth(fullHealth.now());
    setSpeed(driftPace.now());
    setReward(rewards::enemy);
}

void Enemy_BeamingSphere::insertLeg(const Leg& leg) {
    marker->setPosition(leg.values[0], leg.values[1]);
    ball->setRotation(90 * leg.values[2]);
    shell = Shell(int(leg.values[3]));
    showFrame(0);
}

void Enemy_BeamingSphere::resetEntity() {
    Enemy::resetEntity();
    ball->stopAllActions();
    ball->setOpacity(255);
    marker->setVisible(false);
}

void Enemy_BeamingSphere::spawn() {
    Enemy::spawn();
    begin(Stage::flying);
    const Vec2 way = marker->position() - position();
    // At a speed of 2.5, a way of 200 px takes 200 / 100 * 2.5 * 0.3 = 1.5 seconds.
    sprite->run(action::sequence({action::moveBy(way.length() / 100 * getSpeed() * arrivalPace, way),
                                  action::call(*this, [this] { arrive(); })}));
}

void Enemy_BeamingSphere::arrive() {
    ++pack->arrivals;
    begin(Stage::waiting);
    const float way = position().x - outOfScreen;
    drift = sprite->run(action::moveBy(way / 100 * getSpeed(), {-way, 0}));
}

void Enemy_BeamingSphere::begin(Stage next) {
    stage = next;
    stageClock = frameClock = 0;
    marker->setVisible(next == Stage::flying);
    if (next == Stage::beaming) {
        showFrame(1);
        beam.turnOn();
    } else if (next == Stage::resting) {
        showFrame(0);
        beam.turnOff();
    } else if (next == Stage::turning) {
        ball->run(action::rotateBy(stageSeconds[int(next)], 90));
    }
}

void Enemy_BeamingSphere::showFrame(int frame) {
    frameIndex = frame;
    ball->setTextureRect(shell == armoured ? beamingSphereArmoured[frame] : beamingSphere[frame]);
}

void Enemy_BeamingSphere::tickActive(float dt) {
    stageClock += dt;
    if (stage == Stage::flying) {
        if (stepIsOver(frameClock, dt, flickerSeconds))
            marker->setVisible(!marker->visible());
    } else if (stage == Stage::waiting) {
        // Arrivals are not set back between waves, so the goal grows instead: 3 spheres that have
        // died once need 3 * (1 + 1) = 6.
        if (pack->arrivals >= pack->size * (getNumTimesDead() + 1))
            begin(Stage::pausing);
    } else if (stageClock > stageSeconds[int(stage)]) {
        begin(stage == Stage::turning ? Stage::charging : Stage(int(stage) + 1));
    } else if (stage == Stage::charging && stepIsOver(frameClock, dt, flickerSeconds)) {
        showFrame(1 - frameIndex);
    }
    beam.tick(dt);
    addEnemyCollisionRect();
    // Asked while charging only, so a beam or a turn that is under way still comes to its end.
    if (stage == Stage::charging && drift.done())
        die();
}

hitstyle Enemy_BeamingSphere::isHit(int power) {
    // Relies on the order of Stage. Hits do nothing until the pack is complete, otherwise a sphere
    // shot down on its way would leave the others waiting for its arrival.
    return stage <= Stage::waiting || shell == armoured ? hitstyle::ineffective : Enemy::isHit(power);
}

void Enemy_BeamingSphere::die() {
    beam.turnOff();
    Enemy::die();
}

void Enemy_BeamingSphere::playDeath() {
    dyingTimer = fadeSeconds;
    // This ends the drift as well, so the ball fades on the spot.
    sprite->stopAllActions();
    ball->stopAllActions();
    ball->run(action::fadeOut(fadeSeconds));
}
