/*
 * Drives the queen's bodies: the core, the swirl it flies as, the missile and the shield's cells.
 * The moving parts are small state machines: a method starts an action on the sprite, and later
 * ticks ask the kept run whether it is done. Core and flying swirl do not know each other, so
 * their owner has to pass the turn: prepareShot(), then fire() and enemyFired() once readyToFire()
 * holds, then hide() and reappearAfterShot() once returned() holds. A tick that finds a part in
 * play ends by placing its collision area, after the state has changed.
 */
#include "EnemyYars_Parts.h"

#include "ByDifficulty.h"
#include "EffectsControl.h"
#include "PlayerShip.h"
#include "Random.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_prestage.h"

#include <algorithm>
#include <cmath>

namespace {

using namespace sheets::prestage;

constexpr ByDifficulty<float> chargeSeconds = {1, 1, 0.75f, 0.5f};
// A time for a distance, so a smaller number is faster: 0.3 gives about 333 px a second, 0.2 gives
// 500.
constexpr ByDifficulty<float> swirlSpeed = {0.3f, 0.3f, 0.3f, 0.2f}; // seconds for 100 px
constexpr ByDifficulty<int> coreHealth = {40, 40, 50, 70};
struct MissileTuning {
    float speed, rest; // seconds for 100 px, and between two rushes
};
constexpr ByDifficulty<MissileTuning> missileTuning = {{0.3f, 0.5f}, {0.3f, 0.5f}, {0.25f, 0.5f}, {0.25f, 0.4f}};

constexpr float transformSeconds = 0.8f, coreFadeSeconds = 1.5f, secondsPerSpin = 0.3f;
constexpr float missileStart = 80, shiftSeconds = 0.1f;

// Columns of the shield that are filled in a row; the others leave room for the core.
int cellsInRow(int row) {
    struct Layout {
        int firstThin, lastThin, thin;
    };
    constexpr ByDifficulty<Layout> layouts = {{3, 8, 5}, {3, 8, 5}, {3, 8, 6}, {4, 7, 6}};
    const Layout& layout = layouts.now();
    // With {3, 8, 5} six of the twelve rows have 5 cells instead of 9, which leaves 108 - 24 = 84
    // cells.
    return row >= layout.firstThin && row <= layout.lastThin ? layout.thin : EnemyYars_Enemy_Shield::columns;
}

// A tick of 1/60 s turns the sprite by 20 degrees. The core has a member of the same name and must
// therefore write ::spin.
void spin(Sprite& sprite, float dt) {
    sprite.setRotation(sprite.rotation() + dt / secondsPerSpin * 360);
}

}

// The parameter is not called sprite here, because after the move the body needs that name to mean
// the member.
EnemyYars_CollidableArea::EnemyYars_CollidableArea(std::shared_ptr<Sprite> picture) : sprite(std::move(picture)) {
    sprite->setVisible(false);
    setCollisionSize(sprite->contentSize());
}

EnemyYars_CollidableArea::~EnemyYars_CollidableArea() {
    sprite->removeFromParent();
}

// The centre follows the sprite even while the body cannot be hit; only the area depends on that.
void EnemyYars_CollidableArea::addCollisionRect() {
    setCollisionCenter(getCollisionPosition());
    if (isValidForImpact())
        addImpactArea(collidableareatypes::enemy);
}

// Moves on by one frame at most in a call, so a long tick slows the loop but skips no picture.
int FrameLoop::advance(float dt) {
    if (stepIsOver(clock, dt, seconds))
        frame = (frame + 1) % frames;
    return frame;
}

// ---- The core

EnemyYars_Enemy::EnemyYars_Enemy(Sprite& parent, int z)
    : EnemyYars_CollidableArea(parent.addSprite(flyCore[0], z)),
      swirl(sprite->addSprite(flySwirl[0])) {
    // The swirl is a child of the core's sprite and is placed in its coordinates, hence half the
    // picture's size for the middle.
    swirl->setPosition(flyCore[0].width / 2, flyCore[0].height / 2);
    swirl->setVisible(false);
    isValidForImpact(true);
    setHealth(coreHealth.now());
}

void EnemyYars_Enemy::prepareShot() {
    swirl->setScale(0);
    swirl->setVisible(true);
    timer = 0;
    state = State::charging;
    SoundControl::getInstance()->playSound(soundfxtypes::yarsprepare);
}

// The timer starts again when the shrinking is done, so the wait adds to it: 0.8 + 1 s at first,
// 0.8 + 0.5 s at the last difficulty.
bool EnemyYars_Enemy::readyToFire() const {
    return state == State::charged && timer > chargeSeconds.now();
}

void EnemyYars_Enemy::enemyFired() {
    sprite->setVisible(false);
    swirl->setVisible(false);
    state = State::away;
    SoundControl::getInstance()->playSound(soundfxtypes::yarsattack);
}

// Sets the smallest size before showing anything, or the core would flash up at the scale it had
// before. The rotation lets the hanging swirl go on from the angle the caller gives.
void EnemyYars_Enemy::reappearAfterShot(float rotation) {
    shrink(0.99f);
    swirl->setRotation(rotation);
    sprite->setVisible(true);
    swirl->setVisible(true);
    timer = 0;
    state = State::comingBack;
}

// The more the core shrinks, the more of the swirl is there. The swirl hangs below it and would shrink along.
void EnemyYars_Enemy::shrink(float share) {
    // At a share of 0.75 the core has scale 0.25 and the swirl 3, which together show the swirl at
    // 0.75. A share of 1 would divide by zero, so the callers stop at 0.99.
    sprite->setScale(1 - share);
    swirl->setScale(share / (1 - share));
}

void EnemyYars_Enemy::tick(float dt) {
    timer += dt;
    if (state == State::charging) {
        shrink(std::min(timer / transformSeconds, 0.99f));
        if (timer >= transformSeconds) {
            timer = 0;
            state = State::charged;
        }
    } else if (state == State::comingBack) {
        // The way back runs the share from 0.99 down to 0: after 0.2 s it is 0.75. Shrinking comes
        // before the check of the time, so the last step leaves the core at exactly full size.
        shrink(1 - std::clamp(timer / transformSeconds, 0.01f, 1.0f));
        if (timer >= transformSeconds) {
            swirl->setVisible(false);
            state = State::exposed;
        }
    }
    sprite->setTextureRect(flyCore[wings.advance(dt)]);
    swirl->setTextureRect(flySwirl[spin.advance(dt)]);
    ::spin(*swirl, dt);
    // While the flying swirl stands in for the core, there must be nothing to hit in the core's
    // old place.
    if (state != State::away)
        addCollisionRect();
}

hitstyle EnemyYars_Enemy::isHit(int power) {
    // The state stays exposed after death, so the check for zero health keeps fall() from running
    // twice.
    if (state != State::exposed || health == 0)
        return hitstyle::silentIneffective;
    health = std::max(health - power, 0);
    if (health == 0)
        fall();
    return hitstyle::silentEffective;
}

void EnemyYars_Enemy::fall() {
    isValidForImpact(false);
    sprite->run(action::fadeOut(coreFadeSeconds));
    const Vec2 corner = sprite->toWorld({0, 0});
    // The explosions start 0 to 1.2 s from now, all within the 1.5 s in which the core fades.
    for (int i = 0; i < 5; i++) {
        const float x = float(randomBelow(40)), y = float(randomBelow(60));
        EffectsControl::getInstance()->addEffect(corner + Vec2{x, y}, {}, effecttypes::silentBigExplosion,
                                                 0.3f * float(i));
    }
}

// ---- The swirl

EnemyYars_Enemy_Shot::EnemyYars_Enemy_Shot(std::shared_ptr<Sprite> picture)
    : EnemyYars_CollidableArea(std::move(picture)) {}

void EnemyYars_Enemy_Shot::fire(Vec2 from, Vec2 to, float rotation) {
    start = from;
    sprite->setPosition(from);
    sprite->setRotation(rotation);
    sprite->setVisible(true);
    isValidForImpact(true);
    leg = Leg::out;
    flyTo(to);
}

// The time grows with the distance, which keeps the speed even: 500 px at 0.3 take 1.5 s. The way
// is measured from where the sprite is now, so fire() has to place it first.
void EnemyYars_Enemy_Shot::flyTo(Vec2 point) {
    const Vec2 way = point - sprite->position();
    sprite->stopAllActions();
    flight = sprite->run(action::moveTo(way.length() / 100 * swirlSpeed.now(), point));
}

void EnemyYars_Enemy_Shot::hide() {
    sprite->setVisible(false);
    isValidForImpact(false);
    leg = Leg::none;
}

void EnemyYars_Enemy_Shot::tick(float dt) {
    if (leg == Leg::none)
        return;
    if (flight.done() && leg == Leg::out) {
        leg = Leg::back;
        flyTo(start);
    } else if (flight.done() && leg == Leg::back) {
        // A returned swirl still spins and collides until hide() is called.
        leg = Leg::returned;
    }
    sprite->setTextureRect(flySwirl[frames.advance(dt)]);
    spin(*sprite, dt);
    addCollisionRect();
}

// ---- The missile

EnemyYars_Missile::EnemyYars_Missile(std::shared_ptr<Sprite> picture) : EnemyYars_CollidableArea(std::move(picture)) {
    setCollisionSize({16, 16});
}

// The health is filled up again because the same missile is used for each launch. The first rush
// goes 80 px straight to the left, whatever the target does.
void EnemyYars_Missile::fire(Vec2 from) {
    setHealth(1);
    sprite->stopAllActions();
    sprite->setRotation(-180);
    sprite->setPosition(from);
    sprite->setVisible(true);
    rushTo(from - Vec2{missileStart, 0});
    state = State::launched;
}

void EnemyYars_Missile::rushTo(Vec2 point) {
    const Vec2 way = point - sprite->position();
    movement = sprite->run(action::easeOut(action::moveBy(way.length() / 100 * missileTuning.now().speed, way), 2));
}

// The target point is fixed here, before the turn, so a ship that keeps moving is missed. Sprites
// turn against the sense of the angle, hence the minus: with the sprite at -180 and a heading of
// 90 the turn is 90 degrees and takes 0.5 s.
void EnemyYars_Missile::seek(const BasicEntity& target) {
    const Vec2 ship = target.entSprite()->worldPosition();
    targetPoint = sprite->parent()->toLocal(ship);
    const Vec2 way = ship - sprite->worldPosition();
    float heading = angleOf(way);
    if (heading < 0)
        heading += 360;
    const float turn = -heading - sprite->rotation();
    movement = sprite->run(action::rotateBy(2 * std::fabs(turn) / 360, turn));
    state = State::turning;
}

void EnemyYars_Missile::tick(float dt, const BasicEntity& target) {
    switch (state) {
    case State::launched:
        isValidForImpact(true);
        state = State::rushing;
        break;
    case State::rushing:
        if (movement.done()) {
            restTimer = 0;
            state = State::resting;
        }
        break;
    case State::resting:
        restTimer += dt;
        if (restTimer > missileTuning.now().rest)
            seek(target);
        break;
    case State::turning:
        if (movement.done()) {
            rushTo(targetPoint);
            state = State::rushing;
        }
        break;
    // The missile becomes ready only after its collision has been switched off, one tick after
    // die().
    case State::destroyed:
        isValidForImpact(false);
        state = State::ready;
        return;
    case State::ready:
        return;
    }
    // Three pictures played forth and back make the loop of four steps.
    constexpr int order[] = {0, 1, 2, 1};
    sprite->setTextureRect(flyMissile[order[frames.advance(dt)]]);
    addCollisionRect();
}

hitstyle EnemyYars_Missile::isHit(int power) {
    health = std::max(health - power, 0);
    if (health == 0)
        die();
    return hitstyle::silentEffective;
}

void EnemyYars_Missile::die() {
    if (state == State::ready)
        return;
    sprite->stopAllActions();
    sprite->setVisible(false);
    state = State::destroyed;
    EffectsControl::getInstance()->addEffect(sprite->worldPosition(), effecttypes::silentExplosion);
}

// ---- The shield

EnemyYars_Enemy_Shield_Cell::EnemyYars_Enemy_Shield_Cell(std::shared_ptr<Sprite> picture)
    : EnemyYars_CollidableArea(std::move(picture)) {
    isValidForImpact(true);
}

void EnemyYars_Enemy_Shield_Cell::tick() {
    addCollisionRect();
}

hitstyle EnemyYars_Enemy_Shield_Cell::isHit(int power) {
    if (!vulnerable)
        return hitstyle::silentIneffective;
    health = std::max(health - power, 0);
    if (health == 0) {
        // A dead cell stays in the chain, hidden, and keeps moving with it; that is the hole that
        // wanders.
        isValidForImpact(false);
        sprite->setVisible(false);
    }
    return hitstyle::silentEffective;
}

// The cells follow each other in serpentines: the first row to the right, the next one back.
EnemyYars_Enemy_Shield::EnemyYars_Enemy_Shield(Sprite& parent, int z) : holder(parent.addSprite({}, z)) {
    for (int row = 0; row < rows; row++)
        for (int i = 0; i < columns; i++) {
            // Row 2 ends at column 8, and a row 3 with 5 cells starts at column 4, since the
            // places without a cell are skipped and do not count in the chain.
            const int column = row % 2 == 0 ? i : columns - 1 - i;
            if (column >= cellsInRow(row))
                continue;
            auto picture = holder->addSprite(flyShieldCell, column);
            picture->setPosition((float(column) + 0.5f) * cellPitch, -(float(row) + 0.5f) * cellPitch);
            cells.push_back(std::make_shared<EnemyYars_Enemy_Shield_Cell>(std::move(picture)));
        }
}

void EnemyYars_Enemy_Shield::setVulnerable(bool vulnerable) {
    for (auto& cell : cells)
        cell->setVulnerable(vulnerable);
}

void EnemyYars_Enemy_Shield::setVisible(bool visible) {
    for (auto& cell : cells)
        cell->getSprite().setVisible(visible);
}

void EnemyYars_Enemy_Shield::setOpacity(std::uint8_t opacity) {
    for (auto& cell : cells)
        cell->getSprite().setOpacity(opacity);
}

void EnemyYars_Enemy_Shield::tick(float dt) {
    // The areas are placed before the shift, so they belong to the positions the cells had until
    // now.
    for (auto& cell : cells)
        cell->tick();
    if (stepIsOver(clock, dt, shiftSeconds))
        shift();
}

// Each cell takes the place of the one after it, the last one that of the first.
void EnemyYars_Enemy_Shield::shift() {
    // Going forward, each cell reads a neighbour that has not moved yet, so only the first
    // position must be saved. The chain must not be empty. With 84 cells and 0.1 s a step, a full
    // round takes about 8.4 s.
    const Vec2 first = cells.front()->getSprite().position();
    for (std::size_t i = 0; i + 1 < cells.size(); i++)
        cells[i]->getSprite().setPosition(cells[i + 1]->getSprite().position());
    cells.back()->getSprite().setPosition(first);
}
