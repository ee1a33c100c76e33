/*
 * Lines up rocks at both edges of the screen and sends them against each other row by row. A piece
 * goes from entering to waiting, then crosses when told to, and bursts into fragments if friendly
 * fire reports a collision. The enemy ticks its pieces, waits until they are in place, and
 * launches one row after another in an order its leg has chosen. It dies when every piece is done.
 */
#include "Enemy_PairedRocks.h"

#include "Random.h"
#include "SoundControl.h"
#include "sheet_planetenemies.h"

namespace {

using namespace sheets::planetenemies;

constexpr Rect rolling[] = {pairRock[0], pairRock[1], pairRock[2], pairRock[1]};
constexpr int fullHealth = 5;

constexpr float pace = 0.3f, fragmentPace = 0.4f; // seconds for 100 px
constexpr float outside = -16, edge = 50, crossingWay = 480, screenWidth = 480;
// The rows lie at -96, -152, -208 and -264.
constexpr float topRow = -96, rowHeight = 56;
constexpr int fragmentsOfOne = 3;

// The rows in the order in which their rocks rush off, from 1 at the top.
constexpr int orders[] = {1234, 1243, 1324, 1342, 1432, 1423, 2134, 2143, 2314, 2341, 2431, 2413,
                          3214, 3241, 3124, 3142, 3412, 3421, 4231, 4213, 4321, 4312, 4132, 4123};

}

Enemy_PairedRocks_Piece::Enemy_PairedRocks_Piece(SpriteBatch& batch, int z, int row, bool fromLeft)
    : PlanetPiece(batch.addSprite(pairRock[0], z), fullHealth, rewards::enemy),
      y(topRow - rowHeight * float(row)),
      fromLeft(fromLeft) {
    setCollisionSize(pairRock[0].size());
    fragments.config(batch, pairRockFragment[0], fragmentsOfOne, 1, z + 1);
    fragments.insertShotAnimationFrame(pairRockFragment[1]);
    fragments.insertShotAnimationFrame(pairRockFragment[2]);
    fragments.setShotSpeed(fragmentPace);
    fragments.setShotDieOnHit(false);
    fragments.undoStretch();
}

void Enemy_PairedRocks_Piece::spawn(float fragmentAngle) {
    begin();
    state = State::entering;
    fragments.updateWayDirections(fragmentAngle);
    // From the left a rock enters at -16 and stops at 50; from the right it enters at 496 and
    // stops at 430. A crossing of 480 then takes either well past the other edge.
    sprite->setPosition(fromLeft ? outside : screenWidth - outside, y);
    sprite->setRotation(float(randomBelow(360)));
    const float way = edge - outside;
    flight = sprite->run(action::moveBy(way / 100 * pace, {fromLeft ? way : -way, 0}));
    // Spins on beside the flight and is not stored in it, so that it never counts for
    // flight.done().
    sprite->run(action::repeatForever(action::rotateBy(1, fromLeft ? 360 : -360)));
}

void Enemy_PairedRocks_Piece::fire() {
    // A rock that is shot down or still on its way in ignores the order, while its partner may
    // cross alone.
    if (state != State::waiting || isShotDown())
        return;
    state = State::crossing;
    flight = sprite->run(action::moveBy(crossingWay / 100 * pace, {fromLeft ? crossingWay : -crossingWay, 0}));
}

// Both of a pair have to hear of it before one of them is gone.
hitstyle Enemy_PairedRocks_Piece::harmlessFriendlyFire() {
    // Only notes the collision; tick() does the bursting.
    state = State::bursting;
    return hitstyle::nothing;
}

void Enemy_PairedRocks_Piece::burst() {
    // Before disappear(), while the rock's place is still there to start from.
    fragments.fire(sprite->position());
    disappear();
    // Both rocks of a pair burst, but the sound is wanted once, so the right one plays it.
    if (!fromLeft)
        SoundControl::getInstance()->playSound(soundfxtypes::planetprockscoll);
}

void Enemy_PairedRocks_Piece::tick(float dt) {
    // Comes before the early return, because the fragments outlive their rock.
    fragments.tick(dt);
    if (isGone() || isShotDown())
        return;
    if (state == State::bursting)
        return burst();
    // A finished crossing means that the rock met nothing, and it goes without fragments. A
    // finished entry makes it wait for fire().
    if (flight.done()) {
        if (state == State::crossing)
            return disappear();
        state = State::waiting;
    }
    updateLooks(dt, rolling);
    setCollisionCenter(getCollisionPosition(*sprite));
    addImpactArea(collidableareatypes::enemy);
    addImpactArea(collidableareatypes::harmlessToEnemies);
}

Enemy_PairedRocks::Enemy_PairedRocks(SpriteBatch& batch, int z) : Enemy(batch, z) {
    for (auto* side : {&left, &right})
        for (int row = 0; row < pairs; row++) {
            side->push_back(std::make_unique<Enemy_PairedRocks_Piece>(batch, nextZ, row, side == &left));
            // Each piece takes some layers for itself and its fragments, and the next one starts
            // above them.
            nextZ = side->back()->getNextZ();
        }
}

void Enemy_PairedRocks::insertLeg(const Leg& leg) {
    auto which = std::size_t(leg.values[0]);
    // One more than the last index stands for a random order.
    if (which == std::size(orders))
        which = randomBelow(std::size(orders));
    int rows = orders[which];
    // Takes the digits from the back and makes rows that count from 0: 1342 becomes 0, 2, 3, 1.
    // There have to be as many digits as pairs.
    for (int i = pairs - 1; i >= 0; i--, rows /= 10)
        order[std::size_t(i)] = rows % 10 - 1;
    firstDelay = leg.values[1];
    interval = leg.values[2];
    leftAngle = leg.values[3];
    rightAngle = leg.values[4];
}

void Enemy_PairedRocks::spawn() {
    Enemy::spawn();
    for (const auto& rock : left)
        rock->spawn(leftAngle);
    for (const auto& rock : right)
        rock->spawn(rightAngle);
    untilNext = firstDelay;
    launched = 0;
}

void Enemy_PairedRocks::tickActive(float dt) {
    bool ready = true, done = true;
    for (const auto* side : {&left, &right})
        for (const auto& rock : *side) {
            rock->tick(dt);
            // A rock shot down while waiting must not hold up the others, so a gone one counts as
            // ready too.
            ready = ready && (rock->pieceIsWaiting() || rock->isGone());
            done = done && rock->pieceIsDone();
        }
    if (done)
        die();
    else if (launched == pairs)
        return;
    else if ((launched > 0 || ready) && (untilNext -= dt) < 0) {
        // The first delay does not begin to run until all rocks are ready; after the first launch
        // only the interval counts, as those that cross no longer wait.
        const auto row = std::size_t(order[std::size_t(launched++)]);
        left[row]->fire();
        right[row]->fire();
        untilNext = interval;
    }
}
