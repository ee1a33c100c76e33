/*
 * Sways a grid of ships up and down and sends single ships out of it. An attacking ship moves its
 * sprite from the formation to the batch, loops, dives along a curve and then returns below the
 * formation to slide into its old place. Its own tick advances its phase, mostly when the current
 * flight is done. updateAttacks counts the waiting and the attacking ships and picks between
 * ordinary attacks, holding back, and a last stand, in which the formation stops and ships dash
 * until they are shot.
 */
#include "EnemyGalaxian.h"

#include "ByDifficulty.h"
#include "Random.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_prestage.h"

#include <algorithm>
#include <cmath>

namespace {

using namespace sheets::prestage;

// Seconds between two steps and between two attacks, how many may be out at once, and with how many left the last stand
// begins.
struct Tuning {
    float stepInterval, attackInterval;
    int mostAttackers, lastOnes;
};
// The shortest attackInterval, 2 s, is longer than the 1.54 s of the slide-in, so no ship leaves a
// grid that is still coming in.
constexpr ByDifficulty<Tuning> tuning = {{0.1f, 2.5f, 2, 3}, {0.1f, 2.5f, 2, 3}, {0.1f, 2, 2, 4}, {0.08f, 2, 3, 6}};
constexpr ByDifficulty<FormationShip::Tuning> shipTuning = {
    {2, 0.3f, 0.1f}, {2, 0.3f, 0.1f}, {4, 0.25f, 0.6f}, {6, 0.2f, 0.3f}};
// Seconds for 100 px, so a smaller value is faster.
constexpr ByDifficulty<float> diveSpeed = {0.5f, 0.5f, 0.4f, 0.3f};

struct Look {
    std::span<const Rect> frames, burst;
};
constexpr Look looks[] = {{diver0, diver0Burst}, {diver1, diver1Burst}, {diver2, diver2Burst}, {diver3, diver3Burst}};

constexpr float step = 3, middle = -140, returnWay = 240;

}

EnemyGalaxian_Ship::EnemyGalaxian_Ship(Sprite& formation, SpriteBatch& batch, int z, const Look& look,
                                       const Tuning& tuning)
    : FormationShip(formation, batch, z, look, tuning),
      formation(formation) {
    setSpeed(diveSpeed.now());
}

bool EnemyGalaxian_Ship::availableToFire() const {
    return getState() == entitystates::active && (phase == Phase::diving || phase == Phase::dashing) && shots.canFire();
}

void EnemyGalaxian_Ship::leaveFormation() {
    // place is relative to the formation, so it still fits after the grid has swayed on. In the
    // batch the formation's position has to be added, or the ship would jump.
    place = position();
    ownZ = sprite->z();
    const Vec2 here = place + formation.position();
    sprite->removeFromParent(CleanUp::no);
    sprite->setPosition(here);
    batch.addChild(sprite, ownZ);
}

void EnemyGalaxian_Ship::attack(bool fromAbove) {
    leaveFormation();
    sprite->setTextureRect(look.frames[0]);
    side = fromAbove ? 1 : -1;
    // The half turn ends at 180 or -180 degrees, the same attitude, from which the dive goes on
    // turning.
    flight = sprite->run(action::together({action::moveBy(1, {-50, 20 * side}), action::rotateBy(1, 180 * side)}));
    phase = Phase::looping;
}

void EnemyGalaxian_Ship::dive() {
    const auto [x, y] = position();
    // The curve is given relative to the ship. Added to its position, both control points lie at
    // (100, -240) and the end at (-34, -480) if it left upward, or at (100, 100) and (-34, 200) if
    // it left downward. From y = -50, for example, the first fall is -430.
    const float fall = side > 0 ? -y - 480 : 200 - y;
    const Vec2 control{100 - x, (fall - y) / 2};
    const float length = std::hypot(-2 * x - 34, fall - y);
    flight = sprite->run(action::bezierBy(length / 100 * getSpeed(), control, control, {-x - 34, fall}));
    shots.setShotTimeIntervalPercent(-float(randomBelow(101)) / 100);
    SoundControl::getInstance()->playSound(soundfxtypes::galaxianattack);
    phase = Phase::diving;
}

void EnemyGalaxian_Ship::comeBack() {
    sprite->removeFromParent();
    // These are the formation's coordinates, so the ship sways along while it slides and ends
    // exactly on its place. At 0.5 s for 100 px the 240 px take 1.2 s.
    sprite->setPosition(place + Vec2{returnWay, 0});
    sprite->setRotation(0);
    formation.addChild(sprite, ownZ);
    const float seconds = returnWay / 100 * getSpeed();
    flight = sprite->run(action::together({action::moveBy(seconds, {-returnWay, 0}), action::rotateBy(seconds, -360)}));
    phase = Phase::returning;
}

void EnemyGalaxian_Ship::dash() {
    const auto [x, y] = position();
    // Ends at x = -26, 140 px lower for a ship in the upper half and 140 px higher for one in the
    // lower. From (530, -40) the way is (-556, -140), about 573 px, which at half of 0.5 s for 100
    // px takes 1.43 s.
    const Vec2 way{-(x + 26), y > middle ? middle : -middle};
    flight = sprite->run(action::moveBy(way.length() / 100 * getSpeed() * 0.5f, way));
    SoundControl::getInstance()->playSound(soundfxtypes::galaxiankamikaze);
    phase = Phase::dashing;
}

void EnemyGalaxian_Ship::flap(float dt) {
    if (stepIsOver(frameClock, dt, 0.1f))
        animate();
}

void EnemyGalaxian_Ship::updateEnemyAction(float dt) {
    switch (phase) {
    case Phase::inFormation:
        flap(dt);
        break;
    case Phase::looping:
        if (flight.done())
            dive();
        break;
    case Phase::diving:
        // Turns from 180 degrees to 90, or to 270 when side is -1, in step with the flight; min
        // keeps it from turning further.
        sprite->setRotation(180 - side * 90 * std::min(flight.elapsed() / flight.duration(), 1.0f));
        if (flight.done())
            comeBack();
        break;
    case Phase::returning:
        if (flight.done()) {
            sprite->setRotation(0);
            phase = Phase::inFormation;
        }
        break;
    case Phase::kamikaze:
        leaveFormation();
        dash();
        break;
    case Phase::dashing:
        flap(dt);
        if (flight.done()) {
            // Enters again beyond the right side, at a y from 0 to -245. The ship stays in the
            // batch and in this phase, so it dashes over and over.
            setPosition({530, -float(randomBelow(246))});
            dash();
        }
        break;
    }
}

EnemyGalaxian::EnemyGalaxian(SpriteBatch& batch, int z) : EnemyFormation(batch, z) {
    int shipZ = 0;
    for (int i = 0; i < rows * columns; i++) {
        const FormationShip::Look look{looks[i % columns].frames, looks[i % columns].burst, diverShot};
        // diver() casts the ships to EnemyGalaxian_Ship unchecked, so no other kind may be added
        // here.
        addShip(std::make_shared<EnemyGalaxian_Ship>(*sprite, batch, shipZ, look, shipTuning.now()));
        shipZ = ships.back()->getNextZ();
    }
}

void EnemyGalaxian::updateMovement(float dt) {
    if (lastStand)
        return;
    if (!stepIsOver(stepClock, dt, tuning.now().stepInterval))
        return;
    const float before = position().y;
    if (!(heading == directions::up ? stepUp(step) : stepDown(step))) {
        heading = heading == directions::up ? directions::down : directions::up;
        stepClock = tuning.now().stepInterval; // turns at once
    }
    // Compares whole pixels, so a tick in which the formation merely turns is silent.
    if (int(before) != int(position().y))
        SoundControl::getInstance()->playSound(soundfxtypes::galaxianstep);
}

void EnemyGalaxian::updateAttacks(float dt) {
    int waiting = 0, attacking = 0;
    for (int i = 0; i < rows * columns; i++) {
        waiting += diver(i).availableToAttack();
        attacking += diver(i).isAttacking();
    }
    // The ships must have been ticked before: until their first tick none is active, both counts
    // would be 0 and the last stand would begin at once. With lastOnes at 3, three waiting and one
    // out, neither branch is taken and no attack starts. If that ship comes back, four are waiting
    // and attacks go on; if it is shot, the last stand begins.
    const bool fewLeft = waiting <= tuning.now().lastOnes;
    if (!lastStand && fewLeft && attacking == 0) {
        attackClock = 0;
        lastStand = true;
    } else if (lastStand || !fewLeft) {
        if (stepIsOver(attackClock, dt, tuning.now().attackInterval)) {
            if (lastStand)
                sendKamikaze();
            else if (attacking < tuning.now().mostAttackers)
                chooseEnemyToAttack();
        }
    }
    for (int i = 0; i < rows * columns; i++)
        if (diver(i).availableToFire())
            diver(i).fire();
}

// From the side of the formation that has more room, one of the outermost row.
void EnemyGalaxian::chooseEnemyToAttack() {
    // Room below the lowest row that is not gone, against room above the grid. For a full grid at
    // y = -40.5 they are 10 and 40, so the search starts at the top row; at -10.5 it starts at the
    // bottom row.
    const int below = std::abs(int(position().y - height + bottomGap - bottom)),
              above = std::abs(int(position().y - top));
    for (int i = 0; i < rows; i++) {
        const int row = below >= above ? rows - 1 - i : i;
        std::vector<int> ready;
        for (int column = 0; column < columns; column++)
            if (diver(row * columns + column).availableToAttack())
                ready.push_back(row * columns + column);
        if (ready.empty())
            continue;
        EnemyGalaxian_Ship& chosen = diver(ready[randomBelow(std::uint32_t(ready.size()))]);
        // A ship's position is relative to the grid, hence the sum. One in the upper half loops
        // upward and then dives down, one in the lower half does the reverse.
        chosen.attack(chosen.position().y + position().y > middle);
        return;
    }
}

void EnemyGalaxian::sendKamikaze() {
    // Takes the first waiting ship in index order, so upper rows go first. mostAttackers does not
    // limit these.
    for (int i = 0; i < rows * columns; i++)
        if (diver(i).availableToAttack()) {
            diver(i).kamikazeAttack();
            return;
        }
}
