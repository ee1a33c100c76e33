/*
 * Runs a short, straight cave without a fork or a miniboss. One linear move carries it across the
 * screen, and updateSection() switches the backdrop and calls exit() by the column at the left
 * edge. The move's end then sets the exit time.
 */
#include "FireB_Beginner_FireCave.h"

#include "GameControl.h"
#include "outline_firecave.h"

namespace {

constexpr float columns = 100;
// The way is 100 * 32 + 490 = 3690 pixels, so the cave stops at 479 - 3690 = -3211 and its right
// end at -11, out of sight.
constexpr Vec2 start{479, 320}, journeyWay{-(columns * 32 + 490), 0}; // from the right edge to beyond the left one
constexpr float secondsPer100 = 0.8f;
constexpr float insideFrom = 5, insideTo = columns - 22, lastSecond = 1;

constexpr CaveWalls::Surface rock{.depth = 15};

constexpr float carrierTime = 20;

}

FireB_Beginner_FireCave::FireB_Beginner_FireCave() {
    addMap(*cave, "firecave_beginner.tmx", {}, {2, -2}, 2);
    walls.addSurface(outlines::firecave_beginner::ceiling, rock);
    walls.addSurface(outlines::firecave_beginner::floor, rock);
    temperature = 0.4f;
}

void FireB_Beginner_FireCave::initEnemies() {
    using enum FireCaveCannon::Barrel;
    placeCannon({1.5f, 1}, 175, single);
    placeCannon({1.5f, 8}, 5, single);
    placeCannon({20.5f, 1.25f}, 180, single);
    placeCannon({31, 7.75f}, 0, single);
    placeDrill({47, 0.5f}, {44, 6.75f}, Enemy_StaticBasic::acrossTheScreen);
    placeDrill({60, 8.5f}, {60, 2.5f}, fromTo(100, 400));
    placePillar({83.5f, 8.6f}, 220, {fromTo(300, 720)});
    placePillar({92.5f, 8.6f}, 220, {fromTo(300, 720)});
    carrier = &makeCaveCarrier(_typeItem::powerUp);
}

// The carrier enters at the right edge of the screen, wherever the cave has come to.
void FireB_Beginner_FireCave::checkForEnemyReset() {
    // With the cave at x = -1500 the start is 2000, which is 500 on the screen and 20 beyond its
    // right edge. The leg is added only when the carrier has been prepared.
    if (prepareEnemy(*carrier, 0, {500 - cave->position().x, -160}, carrierTime))
        carrier->insertLeg(move(-525, 0).pace(1.5f));
}

void FireB_Beginner_FireCave::enter() {
    FireCave::enter();
    cave->setPosition(start);
    // 3690 / 100 * 0.8 gives 29.52 seconds; the minus makes the duration positive.
    journey = cave->run(action::moveBy(-journeyWay.x / 100 * secondsPer100, journeyWay));
    GameControl::getInstance()->setStageTimes100PX({-0.8f, 0});
}

void FireB_Beginner_FireCave::updateSection(float) {
    switch (phase) {
    case arriving:
        if (leftColumn() > insideFrom) {
            showBackdrop(Backdrop::rock);
            phase = inside;
        }
        break;
    case inside:
        if (leftColumn() > insideTo) {
            showBackdrop(Backdrop::none);
            exit();
            phase = leaving;
        }
        break;
    case leaving:
        if (journey.done()) {
            exitTime = lastSecond;
            phase = gone;
        }
        break;
    }
    walls.addImpactAreas(*cave);
}
