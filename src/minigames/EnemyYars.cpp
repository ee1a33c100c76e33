/*
 * Runs a fight against a core behind a shield, both hung below one empty sprite that sways up and
 * down. The phases lead from fading in through the core's arrival to fighting, and from then on
 * circle through charging, swirling and back to fighting. Swaying and the missile's clock run only
 * while fighting, but the parts are ticked in every phase, so a missile already out flies on. The
 * fight ends as soon as the core's health is 0, whatever the phase, and the shield then fades out.
 */
#include "EnemyYars.h"

#include "ByDifficulty.h"
#include "PlayerShip.h"
#include "Random.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_prestage.h"

#include <algorithm>

namespace {

using namespace sheets::prestage;

// Seconds between two attacks of the swirl, and before the missile starts.
struct Tuning {
    float attackInterval, missileInterval;
};
constexpr ByDifficulty<Tuning> tuning = {{6, 3}, {6, 3}, {5, 2}, {4, 1}};

constexpr float swaySeconds = 0.05f, swayStep = 2;
constexpr float fadeInSeconds = 1.5f, coreComesSeconds = 2, coreWay = 100, fadeOutSeconds = 0.8f;
// highest and lowest keep the shield 10 px inside a play area from 0 to -280. The shield may be at
// most 260 px high, or lowest would exceed highest and std::clamp would have no valid range.
constexpr float edge = 24, middle = -140, highest = -10 - EnemyYars_Enemy_Shield::size.height / 2,
                lowest = -270 + EnemyYars_Enemy_Shield::size.height / 2;

}

EnemyYars::EnemyYars(SpriteBatch& batch, int z) : batch(batch), nextZ(z + 1) {
    sprite = batch.addSprite({}, z);
    shield = std::make_shared<EnemyYars_Enemy_Shield>(*sprite, 0);
    core = std::make_shared<EnemyYars_Enemy>(*sprite, 1);
    // Missile and swirl are put straight into the batch, so they do not sway with the shield and
    // the core.
    missile = std::make_shared<EnemyYars_Missile>(batch.addSprite(flyMissile[0], nextZ++));
    swirl = std::make_shared<EnemyYars_Enemy_Shot>(batch.addSprite(flySwirl[0], nextZ++));
}

EnemyYars::~EnemyYars() {
    sprite->removeFromParent();
}

void EnemyYars::spawn() {
    BasicEntity::spawn();
    setPosition({0, middle});
    shield->getSprite().setPosition(479 - EnemyYars_Enemy_Shield::size.width - edge,
                                    EnemyYars_Enemy_Shield::size.height / 2);
    shield->setOpacity(1);
    shield->setVisible(true);
    // Starts coreWay to the right of its place; the move at the end of the fade-in takes it back
    // by the same distance.
    core->getSprite().setPosition(479 - flyCore[0].width / 2 - edge + coreWay, 0);
    core->getSprite().setVisible(true);
    swaySign = randomBelow(2) ? 1 : -1;
}

void EnemyYars::next(Phase following) {
    phase = following;
    phaseTimer = 0;
}

Vec2 EnemyYars::corePosition() const {
    // The core's own position is relative to the swaying sprite; the sum is in the coordinates of
    // the batch, where missile and swirl fly.
    return core->getSprite().position() + position();
}

void EnemyYars::tick(float dt) {
    switch (getState()) {
    case entitystates::spawned:
        setState(entitystates::active);
        break;
    case entitystates::active:
        updateEnemy(dt);
        break;
    case entitystates::dying:
        fadeTimer += dt;
        // After 0.2 s of 0.8 the opacity is 0.75 * 255, cut to 191. max keeps a late tick from
        // giving a negative value, which a byte cannot hold.
        shield->setOpacity(std::uint8_t(std::max(1 - fadeTimer / fadeOutSeconds, 0.0f) * 255));
        if (fadeTimer >= fadeOutSeconds) {
            shield->setVisible(false);
            setState(entitystates::dead);
        }
        break;
    case entitystates::dead:
        timesDead++;
        setState(entitystates::idle);
        break;
    default:
        break;
    }
}

void EnemyYars::updateEnemy(float dt) {
    phaseTimer += dt;
    switch (phase) {
    case Phase::fadingIn:
        shield->setOpacity(std::uint8_t(std::min(phaseTimer / fadeInSeconds, 1.0f) * 255));
        if (phaseTimer > fadeInSeconds) {
            core->getSprite().run(action::moveBy(coreComesSeconds, {-coreWay, 0}));
            next(Phase::coreComes);
        }
        break;
    case Phase::coreComes:
        if (phaseTimer > coreComesSeconds) {
            core->activate();
            shield->setVulnerable(true);
            next(Phase::fighting);
        }
        break;
    case Phase::fighting:
        updateMovement(dt);
        missileClock += dt;
        // The shot does not reset missileClock, so once the interval has passed the missile starts
        // again whenever it is ready. With {6, 3} that is during the last 3 s of a fighting phase.
        if (missileClock > tuning.now().missileInterval && missile->readyToFire())
            missile->fire(corePosition() - Vec2{20, 0});
        if (phaseTimer > tuning.now().attackInterval) {
            core->prepareShot();
            next(Phase::charging);
        }
        break;
    case Phase::charging:
        if (core->readyToFire()) {
            const Vec2 ship = batch.toLocal(PlayerShip::getInstance()->entSprite()->worldPosition());
            // The swirl takes over the rotation of the core's shot sprite, and the core gets the
            // swirl's rotation back when it returns.
            swirl->fire(corePosition(), ship, core->getShotSprite().rotation());
            core->enemyFired();
            next(Phase::swirling);
        }
        break;
    case Phase::swirling:
        if (swirl->returned()) {
            core->reappearAfterShot(swirl->getSprite().rotation());
            swirl->hide();
            missileClock = 0;
            next(Phase::fighting);
        }
        break;
    }
    shield->tick(dt);
    core->tick(dt);
    swirl->tick(dt);
    missile->tick(dt, *PlayerShip::getInstance());
    // Tests for exactly 0, so the core's health must not go below it. It is also tested before the
    // core is activated, so the core needs its health from the start.
    if (core->getHealth() == 0)
        fall();
}

void EnemyYars::fall() {
    missile->die();
    shield->setVulnerable(false);
    // The core may fall while it is still charging.
    SoundControl::getInstance()->stopSound(soundfxtypes::yarsprepare);
    die();
}

void EnemyYars::updateMovement(float dt) {
    if (!stepIsOver(swayClock, dt, swaySeconds))
        return;
    // Clamping yields the limit itself, so the comparison below is exact and the direction turns
    // in the very step that reaches it.
    const float y = std::clamp(position().y + swaySign * swayStep, lowest, highest);
    setPosition({position().x, y});
    if (y == highest || y == lowest)
        swaySign = -swaySign;
}
