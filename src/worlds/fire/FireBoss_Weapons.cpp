#include "FireBoss_Weapons.h"

#include "ByDifficulty.h"
#include "Steps.h"
#include "Unstretched.h"
#include "sheet_fire_e.h"

#include <algorithm>

namespace {

using namespace sheets::fire_e;

// Seconds between two fireballs of a launcher, and their pace (seconds for 100 px).
struct Tuning {
    float interval, speed;
};
constexpr ByDifficulty<Tuning> fireballs = {{1.4f, 0.7f}, {1.4f, 0.7f}, {1, 0.6f}, {0.8f, 0.6f}};
constexpr int ballsAtOnce = 4;
constexpr float muzzleDistance = 95; // from the middle of the boss
constexpr float waveWay = 40, waveSeconds = 0.8f, waveFrameSeconds = 0.08f;
constexpr int waveFade = 42; // of the opacity, at each frame

constexpr int coreShotWays = 3, coreShotVolleys = 3;

constexpr int flamePieces = 10;
constexpr float pieceSeconds = 0.08f, flickerSeconds = 0.1f;
constexpr float bendPace = 10; // degrees per second

constexpr float flameScale(int piece) {
    return 0.2f + 0.1f * float(piece);
}

}

FireBoss_Fireball::FireBoss_Fireball(SpriteBatch& batch, int z, float angle) : angle(angle) {
    config(batch, fireBossFireball[0], ballsAtOnce, z);
    insertShotAnimationFrame(fireBossFireball[1]);
    insertShotAnimationFrame(fireBossFireball[2]);
    setShotFrameTime(0.15f);
    setShotSpeed(fireballs.now().speed);
    setInterval(fireballs.now().interval);
    shockWave = batch.addSprite(fireBossLaunchFlash[0], nextZ++);
    shockWave->setVisible(false);
}

void FireBoss_Fireball::fireFrom(Vec2 middle, float bossRotation) {
    const float upright = bossRotation + angle;
    const Vec2 way = unitVector(90 - upright);
    // The boss keeps its shape on a wide screen, where the play field is stretched.
    const Vec2 muzzle = middle + Vec2{unstretched(way.x), way.y} * muzzleDistance;
    StraightShotUnit& ball = *freeUnit();
    ball.shotSprite()->setRotation(upright);
    ball.setNormalizedDirection(way);
    ball.fire(muzzle);
    justFired();

    waveFrame = 0;
    waveClock = 0;
    shockWave->stopAllActions();
    shockWave->setTextureRect(fireBossLaunchFlash[0]);
    shockWave->setPosition(muzzle);
    shockWave->setRotation(upright);
    shockWave->setOpacity(255);
    shockWave->setVisible(true);
    shockWave->run(action::moveBy(waveSeconds, way * waveWay));
}

void FireBoss_Fireball::tick(float dt) {
    StraightShot::tick(dt);
    if (shockWave->visible())
        updateLaunchEffectFrame(dt);
}

void FireBoss_Fireball::updateLaunchEffectFrame(float dt) {
    if (!stepIsOver(waveClock, dt, waveFrameSeconds))
        return;
    if (++waveFrame == int(std::size(fireBossLaunchFlash))) {
        shockWave->setVisible(false);
        return;
    }
    shockWave->setTextureRect(fireBossLaunchFlash[waveFrame]);
    shockWave->setOpacity(std::uint8_t(255 - waveFade * waveFrame));
}

FireBoss_CoreShot::FireBoss_CoreShot(SpriteBatch& batch, int z) {
    config(batch, fireBossCoreShot[0], coreShotWays, coreShotVolleys, z);
    insertShotAnimationFrame(fireBossCoreShot[1]);
    setShotFrameTime(0.2f);
    setSeparationAngle(15);
    setShotSpeed(0.8f);
    setInterval(3);
    undoStretch();
}

FireBoss_Flamethrower::FireBoss_Flamethrower(Sprite& nozzle) {
    Sprite* stem = &nozzle;
    for (int i = 0; i < flamePieces; ++i) {
        auto piece = stem->addSprite(fireBossFlame[i % 2]);
        const Size size = stem->contentSize();
        if (i == 0)
            piece->setPosition(size.width / 2, size.height); // out of the opening
        else
            piece->setPosition(size.width, size.height / 2);
        piece->setScale(i == 0 ? flameScale(0) : flameScale(i) / flameScale(i - 1));
        piece->setVisible(false);
        stem = piece.get();
        pieces.push_back(std::move(piece));
    }
    pieces.front()->setRotation(-90); // the pictures flow to the right
}

void FireBoss_Flamethrower::turnOn() {
    if (visiblePieces == flamePieces)
        return;
    state = State::growing;
    isValidForImpact(true);
}

void FireBoss_Flamethrower::turnOff() {
    if (visiblePieces > 0)
        state = State::shrinking;
}

void FireBoss_Flamethrower::tick(float dt) {
    if (stepIsOver(pieceClock, dt, pieceSeconds))
        updatePieces(dt);
    if (stepIsOver(frameClock, dt, flickerSeconds)) {
        flicker = 1 - flicker;
        for (int i = 0; i < visiblePieces; ++i)
            pieces[i]->setTextureRect(fireBossFlame[(i + flicker) % 2]);
    }
    applyCollision();
}

void FireBoss_Flamethrower::updatePieces(float dt) {
    switch (state) {
    case State::growing:
        pieces[visiblePieces]->setVisible(true);
        if (++visiblePieces == flamePieces)
            state = State::burning;
        break;
    case State::burning:
        bend += std::clamp(targetBend - bend, -bendPace * dt, bendPace * dt);
        for (int i = 1; i < flamePieces; ++i)
            pieces[i]->setRotation(bend);
        break;
    case State::shrinking:
        pieces[--visiblePieces]->setVisible(false);
        if (visiblePieces == 0) {
            state = State::off;
            isValidForImpact(false);
        }
        break;
    case State::off:
        break;
    }
}

// The first one is still in the nozzle.
void FireBoss_Flamethrower::applyCollision() {
    for (int i = 1; i < visiblePieces; ++i) {
        const float side = fireBossFlame[0].width * flameScale(i);
        addImpactBox(getCollisionPosition(*pieces[i]), {side, side}, collidableareatypes::enemy);
    }
}
