/*
 * Runs the hills from a timed table for the current difficulty up to a miniboss, a melting floor
 * and a fork with two exits. The constructor lays the water hidden under the floor, initEnemies
 * fills the cast, and updateSection then walks through the phases one at a time, driven first by
 * the miniboss's state, then by phaseTime and last by path. Both exits move the whole section away
 * and set exitSeconds to match before exit() is called. initEnemies must have run before the first
 * updateSection, which uses miniboss without a test.
 */
#include "IceA_Hills.h"

#include "BossFight.h"
#include "ByDifficulty.h"
#include "Enemy_3WayShot.h"
#include "Enemy_ArticulatedGuns.h"
#include "Enemy_IceScrew.h"
#include "Enemy_IceShip.h"
#include "Enemy_IceSword.h"
#include "IceMiniboss.h"
#include "Random.h"
#include "sheet_ice_a.h"

namespace {

using namespace sheets::ice_a;

constexpr float enterSeconds = 3.5f, riseSeconds = 3.5f;
constexpr ByDifficulty<float> hillsSeconds = {27, 27, 30, 30}, minibossTime = {54, 54, 56, 56};

struct Cast {
    int screws, guns;
};
// The scripts name only enemies that are enlisted: easy stops at screw3, normal uses screw4 but no
// guns, and hard alone has rows for guns1 and guns2. Change a count here together with the tables.
constexpr ByDifficulty<Cast> castByDifficulty = {{3, 0}, {3, 0}, {4, 0}, {4, 2}};

// clang-format off
enum Name {
    // The names of a kind stand in one run, since enlistSeveral gets just the first of them and a
    // count; four ships from ship1 take the names up to ship4.
    carrier, ship1, ship2, ship3, ship4, sword1, sword2, screw1, screw2, screw3, screw4, shooter1, shooter2, guns1, guns2,
};
// clang-format on

constexpr auto& firstShotWave = Enemy_3WayShot::firstShotWave;
// References to static members of the enemy classes, so that the rows can use them without the
// class name. The tables are constexpr, so whatever is called in them has to be constexpr too.
constexpr auto& secondShotWave = Enemy_3WayShot::secondShotWave;
constexpr auto& aim = Enemy_ArticulatedGuns::aim;
constexpr auto& behaviorChange = Enemy_ArticulatedGuns::behaviorChange;
constexpr auto& randomMove = Enemy_ArticulatedGuns::randomMove;

// clang-format off
constexpr Wave easy[] = {
    {2.5f, screw1, 0, {500, -50}, {move(-520, 0).fire()}},
    {3.5f, screw2, 0, {500, -140}, {move(-520, 0).fire()}},
    {4.5f, screw3, 0, {500, -230}, {move(-520, 0).fire()}},
    {6, ship1, 0, {300, -300}, {curve(-10, 320).bulge(60).pace(1.25f).fire()}},
    {8, ship2, 0, {300, -300}, {curve(-10, 200).bulge(-30).pace(1.25f), move(-320, 0).fire()}},
    {9, ship3, 0, {200, -300}, {move(120, 200), curve(10, 100).bulge(-60).pace(1.25f)}},
    {11, sword1, 0, {500, -80}, {move(-350, 0).clockwise(1), move(100, -75).counterclockwise(0.5f),
         move(-350, 0).clockwise(1)}},
    {13, screw1, 1, {-20, -230}, {move(520, 0)}},
    {17, screw2, 1, {-20, -50}, {move(520, 0)}},
    {19, sword2, 0, {500, -200}, {move(-350, 0).pace(0.75f).clockwise(1),
         move(100, 75).pace(0.75f).counterclockwise(0.5f), move(-350, 0).pace(0.75f).clockwise(1)}},
    {24, ship1, 1, {-20, -230}, {move(300, 0), curve(0, 180).bulge(60).fire().turn(), move(-300, 0)}},
    {25, ship2, 1, {-20, -80}, {move(200, 0), curve(0, -120).bulge(60).fire().turn(), move(-200, 0).fire()}},
    {23.5f, carrier, 0, {400, -30}, {curve(0, -300).bulge(-50).pace(1.5f)}},
    {30, ship4, 0, {250, -300}, {move(-200, 320)}},
    {30.5f, ship3, 1, {300, -300}, {move(-200, 320).fire()}},
    {31, ship1, 2, {350, -300}, {move(-200, 320)}},
    {31.5f, ship2, 2, {400, -300}, {move(-200, 320).fire()}},
    {34, shooter1, 0, {510, -90}, {firstShotWave(400, 3, 0.5f, 0), secondShotWave(100, 3, 0.2f)}},
    {38, ship1, 3, {250, 20}, {curve(50, -80).bulge(50), pause(0.5f), move(-330, 0).pace(0.5f, 1)}},
    {39, ship2, 3, {275, 20}, {curve(25, -140).bulge(100), pause(0.5f), move(-330, 0).pace(0.5f, 1)}},
    {40, ship3, 2, {250, 20}, {curve(0, -200).bulge(150).fire(), pause(0.5f), move(-330, 0).pace(0.5f, 1)}},
    {43, shooter1, 1, {510, -90}, {firstShotWave(350, 3, 0.5f, 0)}},
    {46, shooter2, 0, {-30, -190}, {firstShotWave(130, 3, 0.5f, 0)}},
    {48, sword1, 1, {-20, -200}, {move(350, 0).pace(0.5f).clockwise(1), curve(0, 120).bulge(80).pace(0.3f).clockwise(1),
         move(-400, 0).pace(0.5f).clockwise(1)}},
};

// ship1 and ship2 jump from wave 1 to 3 here, ship3 and ship4 from 0 to 2. The numbers between
// belong to parting and crossing below, of which initEnemies picks one version each, so
// renumbering here means renumbering there.
constexpr Wave normal[] = {
    {2.5f, ship1, 0, {350, -300}, {curve(50, 320).bulge(30).pace(1.25f)}},
    {4, ship2, 0, {250, -300}, {curve(50, 320).bulge(30).pace(1.25f).fire()}},
    {5.5f, ship3, 0, {230, 20}, {curve(-50, -320).bulge(30).pace(1.25f)}},
    {7, ship4, 0, {130, 20}, {curve(-50, -320).bulge(30).pace(1.25f).fire()}},
    {9, ship1, 1, {500, -125}, {move(-320, 0), move(-200, 0).fire()}},
    {9, ship2, 1, {500, -155}, {move(-320, 0).fire(), move(-200, 0)}},
    {15, sword1, 0, {500, -140}, {move(-200, 0).clockwise(1), curve(-100, 210).bulge(40).clockwise(0.5f)}},
    {18, sword2, 0, {-20, -140}, {move(200, 0).counterclockwise(1), curve(100, -210).bulge(40).counterclockwise(0.5f)}},
    {22.5f, screw1, 0, {500, -40}, {move(-150, 0), move(-370, 0).fire()}},
    {22.5f, screw2, 0, {500, -180}, {move(-250, 0), move(-270, 0).fire()}},
    {24, screw3, 0, {500, -100}, {move(-150, 0), move(-370, 0).fire()}},
    {24, screw4, 0, {500, -240}, {move(-250, 0), move(-270, 0).fire()}},
    {27.5f, screw1, 1, {-20, -40}, {move(150, 0), move(370, 0).fire()}},
    {27.5f, screw2, 1, {-20, -180}, {move(250, 0), move(270, 0).fire()}},
    {29, screw3, 1, {-20, -100}, {move(150, 0), move(370, 0).fire()}},
    {29, screw4, 1, {-20, -240}, {move(250, 0), move(270, 0).fire()}},
    {31.5f, ship1, 3, {400, -300}, {curve(-300, 320).bulge(30).fire()}},
    {32.5f, ship2, 3, {400, -300}, {curve(-300, 320).bulge(30)}},
    {33.5f, ship3, 2, {400, -300}, {curve(-300, 320).bulge(30).fire()}},
    {34.5f, ship4, 2, {400, -300}, {curve(-300, 320).bulge(30)}},
    {36, sword1, 1, {-20, -200}, {move(250, 0).clockwise(1), curve(200, 280).bulge(40).clockwise(0.5f)}},
    {39, sword2, 1, {-20, -80}, {move(250, 0).counterclockwise(1), curve(250, -280).bulge(40).counterclockwise(0.5f)}},
    {44, shooter1, 0, {510, -90}, {firstShotWave(350, 3, 0.5f, 0)}},
    {48, shooter2, 0, {510, -190}, {firstShotWave(400, 3, 0.2f, 1), secondShotWave(200, 3, 0.2f)}},
    {47, ship1, 4, {-20, -30}, {move(300, 0).pace(0.8f, 1), curve(200, 50).bulge(50).fire()}},
    {50, carrier, 0, {500, -100}, {move(-520, 0)}},
};

// The rows are not strictly in order of time: screw4 at 24.5 s stands after screw3 at 25.5 s.
// Within one enemy the wave numbers do follow the times, as screw4 has wave 0 at 24.5 s and wave 1
// at 47 s.
constexpr Wave hard[] = {
    {2.5f, screw1, 0, {500, -50}, {move(-100, 0), move(-420, 0).fire()}},
    {3.5f, screw2, 0, {500, -140}, {move(-100, 0), move(-420, 0).fire()}},
    {4, ship1, 0, {250, -300}, {move(-10, 40).pace(1.25f), curve(40, 280).bulge(30).pace(1.25f).fire()}},
    {4.5f, screw3, 0, {500, -230}, {move(-100, 0), move(-420, 0).fire()}},
    {5.5f, ship2, 0, {350, -300}, {move(-10, 40).pace(1.25f), curve(40, 280).bulge(30).pace(1.25f)}},
    {7, ship3, 0, {150, 20}, {move(10, -40).pace(1.25f), curve(-40, -280).bulge(-30).pace(1.25f)}},
    {8.5f, ship4, 0, {100, 20}, {move(10, -40).pace(1.25f), curve(-40, -280).bulge(-30).pace(1.25f).fire()}},
    {9.5f, sword1, 0, {500, -140}, {move(-200, 0).clockwise(1), curve(-100, 210).bulge(40).clockwise(0.5f)}},
    {12.5f, sword2, 0, {-20, -140}, {move(200, 0).counterclockwise(1),
         curve(100, -210).bulge(40).counterclockwise(0.5f)}},
    {16.5f, shooter1, 0, {510, -90}, {firstShotWave(350, 3, 0.5f, 0), secondShotWave(150, 3, 0.2f)}},
    {20.5f, shooter2, 0, {510, -190}, {firstShotWave(400, 3, 0.2f, 1)}},
    {24.5f, screw1, 1, {500, -30}, {move(-120, 0).pace(2, 1), move(-400, 0).pace(2, 1).fire()}},
    {25.5f, screw2, 1, {500, -90}, {move(-120, 0).pace(2, 1), move(-400, 0).pace(2, 1).fire()}},
    {25.5f, screw3, 1, {500, -190}, {move(-120, 0).pace(2, 1), move(-400, 0).pace(2, 1).fire()}},
    {24.5f, screw4, 0, {500, -250}, {move(-120, 0).pace(2, 1), move(-400, 0).pace(2, 1).fire()}},
    {27, ship1, 1, {-30, -60}, {move(140, 0).pace(0.5f, 1), move(400, 0).pace(0.5f, 1).fire()}},
    {28, ship2, 1, {510, -140}, {move(-140, 0).pace(0.5f, 1), move(-400, 0).pace(0.5f, 1)}},
    {29, ship3, 1, {-30, -220}, {move(140, 0).pace(0.5f, 1), move(400, 0).pace(0.5f, 1).fire()}},
    {31.5f, ship4, 1, {360, -290}, {curve(-100, 310).bulge(30).fire()}},
    {34.5f, guns1, 0, {300, 80}, {aim(0, 0, 40, -40, true, false), behaviorChange(0, true, false),
         aim(2, 2, 90, -90, false, true), randomMove(4, 20, true, false, true), move(0, -220), pause(2),
         move(-400, 0).pace(1.25f)}},
    {38.5f, guns2, 0, {630, -140}, {aim(0, 0, 50, -50, true, false), behaviorChange(1, true, true),
         aim(3, 3, 90, -90, false, true), move(-100, 0).pace(0), move(-580, 0).pace(1.5f)}},
    {47, screw1, 2, {-20, -90}, {move(120, 0).pace(2, 1), move(400, 0).pace(2, 1).fire()}},
    {48, screw2, 2, {-20, -30}, {move(120, 0).pace(2, 1), move(400, 0).pace(2, 1).fire()}},
    {48, screw3, 2, {-20, -250}, {move(120, 0).pace(2, 1), move(400, 0).pace(2, 1).fire()}},
    {47, screw4, 1, {-20, -190}, {move(120, 0).pace(2, 1), move(400, 0).pace(2, 1).fire()}},
    {49.5f, ship1, 2, {510, -60}, {move(-140, 0).pace(0.5f, 1), move(-400, 0).pace(0.5f, 1).fire()}},
    {49.5f, ship2, 2, {510, -140}, {move(-140, 0).pace(0.5f, 1), move(-400, 0).pace(0.5f, 1)}},
    {49.5f, ship3, 2, {510, -220}, {move(-140, 0).pace(0.5f, 1), move(-400, 0).pace(0.5f, 1).fire()}},
    {52, ship4, 2, {50, 10}, {curve(380, -300).bulge(-30).fire()}},
    {54, carrier, 0, {500, -100}, {move(-520, 0)}},
};

// Two pairs on NORMAL, of which one or the other ship shoots.
constexpr Wave crossing[][2] = {
    {{12, ship3, 1, {500, -95}, {move(-300, 30), move(-20, 0), move(320, 50).fire()}},
     {12, ship4, 1, {500, -185}, {move(-300, -30), move(-20, 0), move(320, -50)}}},
    {{12, ship3, 1, {500, -95}, {move(-300, 30), move(-20, 0), move(320, 50)}},
     {12, ship4, 1, {500, -185}, {move(-300, -30), move(-20, 0), move(320, -50).fire()}}},
};
// Both versions fly the same paths at 26 s and differ only in which ship's second leg fires. On
// NORMAL this lies between ship1's wave 1 at 9 s and its wave 3 at 31.5 s, so a new time has to
// stay inside that gap.
constexpr Wave parting[][2] = {
    {{26, ship1, 2, {500, -110}, {move(-150, 0), curve(-200, 170).bulge(50).fire()}},
     {26, ship2, 2, {500, -170}, {move(-150, 0), curve(-200, -170).bulge(50)}}},
    {{26, ship1, 2, {500, -110}, {move(-150, 0), curve(-200, 170).bulge(50)}},
     {26, ship2, 2, {500, -170}, {move(-150, 0), curve(-200, -170).bulge(50).fire()}}},
};
// clang-format on

// BEGINNER never comes here.
constexpr ByDifficulty<std::span<const Wave>> waves = {{}, easy, normal, hard};

// The water under the floor: one band with drifting ice and seven of ripples, each faster than the one behind it.
constexpr int bands = 8, waterZ = 34;
// The bands take 0.7 s, 0.65 s and so on down to 0.35 s. quickening times the highest band number
// has to stay below waterSeconds, or the last duration would reach zero.
constexpr float waterSeconds = 0.7f, quickening = 0.05f;
constexpr float meltSeconds = 1.05f, floorSeconds = 3;
constexpr std::uint8_t thinIce = 50;

constexpr PathChoice::Arrow downwards{{300, 50}, 270}, onwards{{450, 150}, 0};

// Into the water the hills rise out of sight, over the volcanoes they end.
constexpr ByDifficulty<float> sinkingSeconds = {5, 5, 4, 4};
constexpr float screenWidth = 480, screenHeight = 320, lastSeconds = 0.5f;
constexpr float wallHeight = 270, cliffPlace = 479, shoreScale = 1.5f, shorePlace = 460;
constexpr int cliffZ = 40, shoreZ = 39;

}

IceA_Hills::IceA_Hills() : IceHills({enterSeconds, hillsSeconds.now(), riseSeconds}) {
    float top = floor[0]->position().y;
    for (int i = 0; i < bands; i++) {
        const Rect picture = i == 0 ? iceUnderfloorTop : iceUnderfloorBand;
        water.push_back(
            ScrollingStripe::add(*ground, picture, {0, top}, waterSeconds - quickening * float(i), waterZ - i));
        water.back()->setVisible(false);
        // The next band starts where this picture ends, so the stack has no gaps although the top
        // picture may differ in height from the others.
        top -= picture.height;
    }
}

void IceA_Hills::initEnemies() {
    const Cast& cast = castByDifficulty.now();
    script = waves.now();
    enlistCarrier(carrier, _typeItem::extraShip);
    enlistSeveral<Enemy_IceShip>(4, ship1, *enemies);
    enlistSeveral<Enemy_IceSword>(2, sword1, *enemies);
    enlistSeveral<Enemy_IceScrew>(cast.screws, screw1, *enemies);
    enlistSeveral<Enemy_3WayShot>(2, shooter1, *enemies);
    enlistSeveral<Enemy_ArticulatedGuns>(cast.guns, guns1, *enemies);
    miniboss = &place<IceMiniboss>(*addBatch("icebosses.png", 3));
    miniboss->setStartTime(minibossTime.now());
    // On the other levels both spans stay empty. The draw is made once, here, so each later
    // checkForEnemyReset plays the same two pairs.
    if (GameControl::getInstance()->getDifficultyLevel() == _typeDifficulty::normal)
        pairs = {crossing[randomBelow(2)], parting[randomBelow(2)]};
}

void IceA_Hills::checkForEnemyReset() {
    IceHills::checkForEnemyReset();
    for (const auto& pair : pairs)
        playWaves(pair);
}

void IceA_Hills::updateSection(float dt) {
    IceHills::updateSection(dt);
    switch (phase) {
    case atTheWall:
        if (miniboss->getState() == entitystates::active) {
            // Stays on through the fight and the melting, and is taken back when the fork appears.
            setFreezeTime(true);
            phase = fighting;
        }
        break;
    case fighting:
        // Any state but active ends the fight, so it does not matter whether the miniboss was
        // beaten or went in another way.
        if (miniboss->getState() != entitystates::active) {
            meltFloor();
            phase = floorMelts;
        }
        break;
    case floorMelts:
        // The fade takes 1.05 s of these 3, so the strips lie thin over the water for nearly 2 s
        // before they vanish.
        if (phaseTime > floorSeconds) {
            for (const auto& strip : floor)
                strip->setVisible(false);
            // The arrows go in the order of Path, downwards for 1 and onwards for 2; the next
            // phase reads path by those numbers.
            showFork(downwards, onwards);
            setFreezeTime(false);
            phase = choosing;
        }
        break;
    case choosing:
        if (path != 0) {
            // Any path but intoTheWater leads on over the volcanoes. Both functions set
            // exitSeconds, so exit() comes after them.
            path == intoTheWater ? sink() : endHills();
            exit();
            phase = leaving;
        }
        break;
    }
    // Stands outside the switch, so it runs in every phase, before, during and after the fight.
    showLifeOf(*miniboss, dt);
}

void IceA_Hills::meltFloor() {
    for (const auto& band : water)
        band->setVisible(true);
    // At an opacity of 50 out of 255 about a fifth of the ice is left, and the water shows
    // through.
    for (const auto& strip : floor)
        strip->run(action::fadeTo(meltSeconds, thinIce));
}

void IceA_Hills::sink() {
    const float seconds = sinkingSeconds.now();
    // Moving the section up by one screen height makes the view sink: 320 px in 5 s is 64 px per
    // second, in 4 s it is 80.
    run(action::moveBy(seconds, {0, screenHeight}));
    exitSeconds = seconds + lastSeconds;
}

// The wall breaks off at a cliff, and the water at a shore.
void IceA_Hills::endHills() {
    const auto add = [this](Rect picture, Vec2 place, int z) {
        auto piece = ground->addSprite(picture, z);
        piece->setAnchor({0, 1});
        piece->setPosition(place);
        return piece;
    };
    wall->cutToScreen();
    water[0]->cutToScreen();
    for (int i = 1; i < bands; i++) {
        // The scrolling stripe gives way to a still picture at the same height and depth, which
        // from now on moves only as the ground does. The stripe's y can be reused because both
        // hang from their top edge.
        water[i]->setVisible(false);
        add(iceUnderfloorBand, {0, water[i]->position().y}, waterZ - i);
    }
    auto cliff = add(iceWallEnd, {cliffPlace, wall->position().y}, cliffZ);
    cliff->setAnchor({0, 0}); // it lies on its side
    cliff->setRotation(90);
    // Turned by 90 degrees, the picture's width runs down the screen, so it is scaleX that brings
    // the cliff to a height of 270.
    cliff->setScaleX(wallHeight / iceWallEnd.width);
    add(iceShore, {shorePlace, water[0]->position().y}, shoreZ)->setScale(shoreScale);

    // The scroll duration is taken as the time for one screen width, so the section leaves at the
    // wall's own speed: with a wall 480 wide the way is 750 px and takes 1.5625 durations. The
    // width is read after the cut.
    const float way = wall->getSize().width + wallHeight, seconds = way / screenWidth * wall->getScrollDuration();
    run(action::moveBy(seconds, {-way, 0}));
    exitSeconds = seconds + lastSeconds;
}
