/*
 * Marches a grid of ships up and down, moving it nearer at the turns, then rushes it to the left
 * edge and back to where its slide-in ended. heading selects the mode: up and down mean marching,
 * left and right rushing. The march's interval is worked out anew from the active ships every
 * tick, while a rush keeps its own short one. One clock paces the shots of the whole formation.
 */
#include "EnemyInvaders.h"

#include "ByDifficulty.h"
#include "Random.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_prestage.h"

#include <algorithm>
#include <cmath>

namespace {

using namespace sheets::prestage;

// How much shorter the step's interval gets each time another share of them is gone, the steps' sizes, and the seconds
// between two shots.
struct Tuning {
    float speedUp, stepX, stepY, fireInterval;
};
constexpr ByDifficulty<Tuning> tuning = {
    {0.6f, 6, 10, 1.5f}, {0.6f, 6, 10, 1.5f}, {0.5f, 6, 10, 1.5f}, {0.2f, 7, 12, 1}};
constexpr ByDifficulty<FormationShip::Tuning> shipTuning = {{4, 0.3f, 0}, {4, 0.3f, 0}, {6, 0.25f, 0}, {8, 0.2f, 0}};

constexpr std::span<const Rect> pictures[] = {invader0, invader1, invader2, invader3}; // by column
constexpr float baseInterval = 1, rushInterval = 0.1f, nearest = 150;

}

EnemyInvaders::EnemyInvaders(SpriteBatch& batch, int z) : EnemyFormation(batch, z), stepInterval(baseInterval) {
    int shipZ = 0;
    for (int i = 0; i < rows * columns; i++) {
        const FormationShip::Look look{pictures[i % columns], invaderBurst, invaderShot};
        addShip(std::make_shared<FormationShip>(*sprite, batch, shipZ, look, shipTuning.now()));
        shipZ = ships.back()->getNextZ();
    }
}

void EnemyInvaders::updateMovement(float dt) {
    if (stepIsOver(stepClock, dt, stepInterval)) {
        const Vec2 before = position();
        if (heading == directions::up || heading == directions::down)
            march();
        else
            rush();
        if (int(before.x) != int(position().x) || int(before.y) != int(position().y))
            SoundControl::getInstance()->playSound(soundfxtypes::invadersstep);
    }
    // Comes after the step, so a march that has just become a rush keeps rushInterval, and a rush
    // that has just ended gets the march's interval back.
    if (heading == directions::up || heading == directions::down)
        stepInterval = marchInterval();
}

void EnemyInvaders::march() {
    const bool up = heading == directions::up;
    const float stepX = tuning.now().stepX, stepY = tuning.now().stepY;
    if (!(up ? stepUp(stepY) : stepDown(stepY))) {
        // From x = 325 in steps of 6, a grid with its front column left comes as near as 151,
        // since 145 would pass the limit. A lost front column allows 36 px more.
        if (position().x - leftGap - stepX > nearest) {
            setPosition(position() - Vec2{stepX, 0});
            heading = up ? directions::down : directions::up;
        } else {
            heading = directions::left;
            // The full clock lets the rush begin in the next tick.
            stepInterval = stepClock = rushInterval;
        }
    }
    for (auto& ship : ships)
        ship->animate();
}

void EnemyInvaders::rush() {
    const float stepX = tuning.now().stepX, home = 479 - width - 20;
    if (heading == directions::left) {
        const float x = std::max(position().x - leftGap - stepX, -leftGap);
        setPosition({x, position().y});
        // std::max returns the limit itself, so the floats can be compared for equality. With the
        // front column gone the limit is -36, which puts the next column at the edge.
        if (x == -leftGap)
            heading = directions::right;
    } else {
        const float x = std::min(position().x + stepX, home);
        setPosition({x, position().y});
        if (x == home)
            heading = directions::up;
    }
}

float EnemyInvaders::marchInterval() const {
    constexpr int all = rows * columns;
    const int left = shipsIn(entitystates::active);
    int power = 4;
    // Of 24 ships, 13 or more give power 0, 9 to 12 give 1, 7 or 8 give 2, 5 or 6 give 3, and
    // fewer give 4. With a speedUp of 0.6 the interval falls from 1 s to 0.6, 0.36, 0.22 and 0.13
    // s.
    for (int share = 5; share >= 2 && left > all / share; share--)
        power = share - 2;
    return baseInterval * std::pow(tuning.now().speedUp, float(power));
}

void EnemyInvaders::updateAttacks(float dt) {
    if (!stepIsOver(fireClock, dt, tuning.now().fireInterval))
        return;
    // The search wraps around: from row 4 the order is 4, 5, 0, 1, 2, 3. Column 0 is the front, so
    // the foremost active ship of a row shoots.
    const int first = int(randomBelow(rows));
    for (int i = 0; i < rows; i++)
        for (int column = 0; column < columns; column++)
            if (FormationShip& shooter = ship((first + i) % rows, column); shooter.getState() == entitystates::active) {
                shooter.fire();
                return;
            }
}
