#include "WaterA_Battleship.h"

#include "Battleship.h"
#include "BossFight.h"
#include "ByDifficulty.h"
#include "EffectsControl.h"
#include "Enemy_WaterHunter.h"
#include "Enemy_WaterShip.h"
#include "PlayerShip.h"
#include "SoundControl.h"
#include "sheet_water_a.h"

namespace {

using namespace sheets::water_a;

constexpr float enterSeconds = 3;
constexpr float seaTop = 0, horizonTop = -145;
constexpr float seaWidth = 120, seaHeight = 3, horizonScale = 1.5f;

constexpr Vec2 farAway{500, -80};
constexpr float farScale = 0.55f, growSeconds = 6;

constexpr float fallSeconds = 4; // twice
constexpr Vec2 fallenWay{-240, -93.333f};
constexpr float fallenScale = 0.5f, lostScale = 0.3f, lostTurn = 20;
constexpr PathChoice::Arrow downwards{{200, 50}, 270}, onwards{{450, 130}, 300};
constexpr float shortestChoice = 3.5f;

constexpr float risenWay = 471, sweptWay = 280;
constexpr float upToTheClouds = 2.355f, downToTheSea = 2.826f, sweepSeconds = 1.68f;
constexpr float shelterSeconds = EffectsControl::explosionSeconds + 1; // then it takes a moment to look around

enum Name { carrier, hunter1, hunter2, hunter3, hunter4, ship1, ship2, ship3 };
constexpr ByDifficulty<int> hunters = {0, 3, 4, 4};
constexpr int ships = 3;

// A place on the hull, in its own px, as those see it who start there.
constexpr Vec2 deck(float x, float y) {
    return {2 * x, -2 * y};
}

// clang-format off
constexpr Wave easy[] = {
    {0.5f, ship1, 0, {510, -30}, {move(-540, 0).pace(0.8f)}},
    {2.5f, ship2, 0, {510, -100}, {move(-540, 0)}},
    {2.5f, ship3, 0, {-30, -200}, {move(250, 0), curve(40, 0).bulge(0).fire().turn(), curve(250, 0).bulge(0).fire()}},
    {7.5f, hunter1, 0, {510, -50}, {move(-200, 0).pace(1.5f), curve(-340, 100).bulge(50).pace(1.5f).fire()}},
    {9.5f, hunter2, 0, {510, -140}, {move(-540, 0).pace(1.5f).fire()}},
    {7.5f, hunter3, 0, {510, -230}, {move(-200, 0).pace(1.5f), curve(-340, -100).bulge(50).pace(1.5f).fire()}},
    {16, hunter1, 1, {-30, -50}, {move(200, 0).pace(1.5f), curve(340, 100).bulge(50).pace(1.5f).fire()}},
    {14, hunter2, 1, {-30, -140}, {move(540, 0).pace(1.5f).fire()}},
    {16, hunter3, 1, {-30, -230}, {move(200, 0).pace(1.5f), curve(340, -100).bulge(50).pace(1.5f).fire()}},
    {18.5f, carrier, 0, {500, -160}, {move(-520, 0)}},
    {30, hunter1, 2, {510, -230}, {move(-540, 0)}},
    {47, hunter1, 3, {510, -160}, {move(-540, -20).pace(1.5f)}},
    {47, hunter2, 2, {510, -240}, {move(-540, 20).pace(1.5f)}},
    {67, hunter1, 4, {-30, -230}, {move(540, 0)}},
    {79, hunter1, 5, {510, -140}, {curve(-300, 200).bulge(50)}},
    {80.5f, hunter2, 3, {510, -140}, {curve(-300, 200).bulge(50)}},
    {82, hunter3, 2, {510, -140}, {curve(-300, 200).bulge(50)}},
    {92, hunter1, 6, {-30, -50}, {move(540, 0)}},
    {94, hunter2, 4, {-30, -70}, {move(540, 0)}},
    {110, hunter1, 7, {510, -60}, {move(-540, 0)}},
    {117, carrier, 1, {510, -80}, {move(-540, 0)}, carryExtraShip},
    {136, hunter1, 9, {510, -40}, {curve(-540, 60).bulge(50).pace(0.8f)}},
    {137.5f, hunter2, 6, {510, -60}, {curve(-540, 60).bulge(50).pace(0.8f)}},
    {136, hunter3, 4, {510, -80}, {curve(-540, 60).bulge(50).pace(0.8f)}},
};
constexpr Wave easyLaunches[] = {
    {127, hunter1, 8, deck(184, 46), {curve(-20, 100).bulge(30), move(520, 80)}},
    {128.5f, hunter2, 5, deck(184, 46), {curve(-20, 100).bulge(30), move(520, 80).fire()}},
    {130, hunter3, 3, deck(184, 46), {curve(-20, 100).bulge(30), move(520, 80).fire()}},
};

constexpr Wave normal[] = {
    {1.5f, hunter1, 0, {400, -330}, {curve(-30, 380).bulge(50).pace(1.2f)}},
    {2.5f, hunter2, 0, {420, -330}, {curve(-40, 380).bulge(50).pace(1.2f).fire()}},
    {3.5f, hunter3, 0, {380, -330}, {curve(-30, 380).bulge(50).pace(1.2f)}},
    {4.5f, hunter4, 0, {440, -330}, {curve(-40, 380).bulge(50).pace(1.2f).fire()}},
    {7, ship1, 0, {350, 30}, {curve(-100, -120).bulge(50), move(-280, 0).pace(1.5f).fire()}},
    {7, ship2, 0, {350, -310}, {curve(-100, 120).bulge(50), move(-280, 0).pace(1.5f).fire()}},
    {9.5f, ship3, 0, {510, -140}, {move(-200, 0).pace(1.5f).fire(), curve(-150, 180).bulge(30).fire()}},
    {11, hunter1, 1, {510, -50}, {curve(-540, -150).bulge(50).pace(1.1f).fire()}},
    {13, hunter2, 1, {510, -230}, {curve(-540, 150).bulge(50).pace(1.1f).fire()}},
    {15, hunter3, 1, {510, -50}, {curve(-540, -200).bulge(50).pace(1.1f).fire()}},
    {17, hunter4, 1, {510, -230}, {curve(-540, 200).bulge(50).pace(1.1f).fire()}},
    {20, carrier, 0, {500, -160}, {move(-520, 0).pace(1.25f)}},
    {31, hunter1, 2, {510, -230}, {move(-540, 0)}},
    {32.5f, hunter2, 2, {510, -210}, {move(-540, 0).fire()}},
    {34, hunter3, 2, {510, -230}, {move(-540, 0).fire()}},
    {35.5f, hunter4, 2, {510, -210}, {move(-540, 0)}},
    {87, ship1, 1, {510, -140}, {curve(-300, 200).bulge(50)}},
    {88.5f, ship2, 1, {510, -140}, {curve(-300, 200).bulge(50).fire()}},
    {90, ship3, 1, {510, -140}, {curve(-300, 200).bulge(50)}},
    {97, hunter1, 4, {-30, -50}, {move(300, 0).pace(0.75f, 1), curve(100, 80).bulge(40).pace(0.75f).fire()}},
    {107, hunter2, 4, {40, 30}, {move(100, -80).pace(0.75f, 1), move(100, 0).pace(0.75f, 1),
         move(300, 0).pace(0.75f, 1).fire()}},
    {131, hunter4, 3, {510, -30}, {move(-300, 0).pace(0.75f), curve(-240, -175).bulge(40).pace(0.75f)}},
    {134, carrier, 1, {50, 0}, {curve(0, -350).bulge(50)}, carryExtraShip},
};
constexpr Wave normalLaunches[] = {
    {59, hunter1, 3, deck(727, 123), {move(-40, -70).pace(0.75f), curve(-150, -180).bulge(40).fire()}},
    {60.2f, hunter2, 3, deck(727, 123), {move(-40, -70).pace(0.75f), curve(-150, -180).bulge(40).fire()}},
    {61.4f, hunter3, 3, deck(727, 123), {move(-40, -70).pace(0.75f), curve(-150, -180).bulge(40).fire()}},
    {126, hunter1, 5, deck(184, 46), {move(-20, 150).pace(0.75f), curve(-100, 200).bulge(40)}, faceRight},
    {127, hunter2, 5, deck(184, 46), {move(-20, 150).pace(0.75f), curve(-100, 200).bulge(40).fire()}, faceRight},
    {128, hunter3, 4, deck(184, 46), {move(-20, 150).pace(0.75f), curve(-100, 200).bulge(40).fire()}, faceRight},
};

constexpr Wave hard[] = {
    {1.5f, hunter1, 0, {400, -330}, {curve(-30, 380).bulge(50).pace(1.2f)}},
    {2.5f, hunter2, 0, {420, -330}, {curve(-40, 380).bulge(50).pace(1.2f).fire()}},
    {3.5f, hunter3, 0, {380, -330}, {curve(-30, 380).bulge(50).pace(1.2f)}},
    {4.5f, hunter4, 0, {440, -330}, {curve(-40, 380).bulge(50).pace(1.2f).fire()}},
    {7.1f, ship1, 0, {350, 30}, {curve(-100, -120).bulge(50), move(-280, 0).pace(1.5f).fire()}},
    {8.35f, ship2, 0, {430, -310}, {curve(-150, 120).bulge(50), move(-280, 0).pace(1.5f).fire()}},
    {9.6f, ship3, 0, {510, -140}, {move(-200, 0).pace(1.5f).fire(), curve(-140, 150).bulge(30).fire()}},
    {11.6f, hunter1, 1, {-30, -50}, {move(140, 0), curve(400, -180).bulge(50).fire()}},
    {12.6f, hunter2, 1, {-30, -230}, {move(140, 0), curve(400, 180).bulge(50).fire()}},
    {14.6f, hunter3, 1, {-30, -50}, {move(140, 0), curve(400, -230).bulge(50).fire()}},
    {15.6f, hunter4, 1, {-30, -230}, {move(140, 0), curve(400, 230).bulge(50).fire()}},
    {18.6f, carrier, 0, {500, -160}, {move(-520, 0).pace(1.25f)}},
    {29, hunter1, 2, {510, -230}, {move(-540, 0)}},
    {30.5f, hunter2, 2, {510, -210}, {move(-540, 0).fire()}},
    {83, ship1, 1, {510, -140}, {curve(-300, 200).bulge(50)}},
    {84.5f, ship2, 1, {510, -140}, {curve(-300, 200).bulge(50).fire()}},
    {86, ship3, 1, {510, -140}, {curve(-300, 200).bulge(50)}},
    {95, hunter1, 4, {-30, -50}, {move(300, 0).pace(0.75f, 1), curve(100, 80).bulge(40).pace(0.75f).fire()}},
    {105, hunter2, 4, {40, 30}, {move(100, -80).pace(0.75f, 1), move(100, 0).pace(0.75f, 1),
         move(300, 0).pace(0.75f, 1).fire()}},
    {119, hunter4, 3, {510, -30}, {move(-300, 0).pace(0.75f), curve(-240, -175).bulge(40).pace(0.75f)}},
    {120, carrier, 1, {50, 0}, {curve(0, -350).bulge(50)}, carryExtraShip},
};
constexpr Wave hardLaunches[] = {
    {57, hunter1, 3, deck(727, 123), {move(40, -200).pace(0.3f), pause(0.5f), curve(-200, -200).bulge(40).fire()}},
    {57.2f, hunter2, 3, deck(727, 123), {move(40, -150).pace(0.3f), pause(0.5f), curve(-200, -200).bulge(40).fire()}},
    {57.4f, hunter3, 2, deck(727, 123), {move(40, -100).pace(0.3f), pause(0.5f), curve(-200, -200).bulge(40).fire()}},
    {57.6f, hunter4, 2, deck(727, 123), {move(40, -50).pace(0.3f), pause(0.5f), curve(-200, -200).bulge(40).fire()}},
    {114, hunter1, 5, deck(184, 46), {move(-20, 150).pace(0.75f), curve(-100, 200).bulge(40)}, faceRight},
    {115, hunter2, 5, deck(184, 46), {move(-20, 150).pace(0.75f), curve(-100, 200).bulge(40).fire()}, faceRight},
    {116, hunter3, 3, deck(184, 46), {move(-20, 150).pace(0.75f), curve(-100, 200).bulge(40).fire()}, faceRight},
};
// clang-format on

struct Waves {
    std::span<const Wave> flying, launched;
};
constexpr ByDifficulty<Waves> waves = {{}, {easy, easyLaunches}, {normal, normalLaunches}, {hard, hardLaunches}};

}

WaterA_Battleship::WaterA_Battleship() {
    riseFromBelow(enterSeconds);
    scenery = addBatch("water_a.png", 0);
    shipBatch = addBatch("water_a.png", 1);
    enemies = addBatch("waterenemies.png", 2);
    auto sea = scenery->addSprite(seaStrip);
    sea->setAnchor({0, 1});
    sea->setPosition(0, seaTop);
    sea->setScale(seaWidth, seaHeight);
    horizon = scenery->addSprite(horizonBandCut);
    horizon->setAnchor({0, 1});
    horizon->setPosition(0, horizonTop);
    horizon->setScale(horizonScale);
}

void WaterA_Battleship::initEnemies() {
    script = waves.now().flying;
    launches = waves.now().launched;
    battleship = &make<Battleship>(*shipBatch);
    battleship->setPosition(farAway);
    battleship->entSprite()->setScale(farScale);
    enlistCarrier(carrier, _typeItem::powerUp);
    enlistSeveral<Enemy_WaterHunter>(hunters.now(), hunter1, *enemies);
    enlistSeveral<Enemy_WaterShip>(ships, ship1, *enemies);
}

void WaterA_Battleship::checkForEnemyReset() {
    playWaves(script);
    playWaves(launches, battleship->position());
}

void WaterA_Battleship::updateSection(float dt) {
    if (showsLife)
        showLifeOf(battleship->getPropulsion(), dt);
    switch (phase) {
    case rising:
        if (phaseTime >= enterSeconds) {
            course = battleshipcourse::toTheFight();
            nextBshipMove();
            phase = fighting;
        }
        break;
    case fighting:
        if (battleship->getPropulsion().getState() == entitystates::dying) {
            fall();
            phase = falling;
        }
        break;
    case falling:
        if (phaseTime >= fallSeconds) {
            battleship->entSprite()->run(action::scaleTo(fallSeconds, lostScale));
            battleship->entSprite()->run(action::rotateBy(fallSeconds, lostTurn));
            showFork(downwards, onwards);
            phase = choosing;
        }
        break;
    case choosing:
        if (path != 0 && phaseTime > shortestChoice) {
            pullAway();
            phase = leaving;
        }
        break;
    case leaving:
        if (phaseTime >= (path == overTheSea ? downToTheSea : upToTheClouds)) {
            explode();
            phase = gone;
        }
        break;
    }
}

void WaterA_Battleship::nextBshipMove() {
    if (stepsDone == course.front().times) {
        stepsDone = 0;
        course = course.subspan(1);
        if (course.empty())
            nextCourse();
    }
    const BattleshipStep& step = course.front();
    if (stepsDone++ == 0)
        happens(step.event);
    const Vec2 way = Vec2{step.x, step.y} * battleshipcourse::stepLength;
    battleship->entSprite()->run(action::sequence(
        {action::moveBy(battleshipcourse::stepSeconds, way), action::call(*this, [this] { nextBshipMove(); })}));
}

void WaterA_Battleship::nextCourse() {
    if (!inFight) {
        battleship->deactivateWeaponsBySide(directions::right);
        battleship->deactivateWeaponsBySide(directions::up);
        inFight = true;
        charging = true;
    }
    charging = !charging;
    course = charging ? battleshipcourse::charge(battleship->getPropulsion().getNumFunctionalPropulsions() == 1)
                      : battleshipcourse::withdrawal();
}

void WaterA_Battleship::happens(BattleshipStep::Event event) {
    WaterMiniboss& engines = battleship->getPropulsion();
    switch (event) {
    case BattleshipStep::nothing:
    case BattleshipStep::boosts:
        break;
    case BattleshipStep::comesNear:
        engines.turnPropulsionsOn();
        battleship->entSprite()->run(action::scaleTo(growSeconds, Battleship::fullScale));
        break;
    case BattleshipStep::isThere:
        engines.turnPropulsionsOff();
        battleship->entSprite()->setScale(Battleship::fullScale);
        battleship->setValidForImpact(true);
        battleship->activateWeaponsBySide(directions::down);
        break;
    case BattleshipStep::armsBow:
        battleship->activateWeaponsBySide(directions::right);
        break;
    case BattleshipStep::opensHangar:
        battleship->dropTunnelCover();
        break;
    case BattleshipStep::armsDeck:
        battleship->activateWeaponsBySide(directions::up);
        playerShip->setCurrentRespawnStyle(_typeRespawn::fromRight);
        break;
    case BattleshipStep::restsKeel:
        battleship->deactivateWeaponsBySide(directions::down);
        break;
    case BattleshipStep::makesRoomBehind:
        playerShip->setCurrentRespawnStyle(_typeRespawn::fromLeft);
        break;
    case BattleshipStep::awaitsFight:
        showsLife = true;
        break;
    case BattleshipStep::closesEngines:
        engines.setBossState(WaterMiniboss::State::closed);
        break;
    case BattleshipStep::picksEngines:
        engines.setBossState(WaterMiniboss::State::flashing);
        break;
    case BattleshipStep::blows:
        engines.setBossState(WaterMiniboss::State::firing);
        break;
    }
    if (event == BattleshipStep::boosts || event == BattleshipStep::comesNear || event == BattleshipStep::blows)
        SoundControl::getInstance()->playSound(soundfxtypes::waterbshipboost);
}

void WaterA_Battleship::fall() {
    battleship->setValidForImpact(false);
    battleship->entSprite()->stopAllActions();
    battleship->entSprite()->run(action::moveBy(fallSeconds, fallenWay));
    battleship->entSprite()->run(action::scaleTo(fallSeconds, fallenScale));
}

// The ship turns its nose down, and the sea comes up.
void WaterA_Battleship::pullAway() {
    const float seconds = path == overTheSea ? downToTheSea : upToTheClouds;
    horizon->setTextureRect(horizonBand);
    horizon->run(action::fadeOut(seconds));
    run(action::moveBy(seconds, {0, risenWay}));
}

// What fell has hit the sea.
void WaterA_Battleship::explode() {
    exitSeconds = 1;
    if (path == overTheSea) {
        run(action::moveBy(sweepSeconds, {0, sweptWay}));
        exitSeconds += sweepSeconds;
    }
    battleship->entSprite()->stopAllActions();
    EffectsControl::getInstance()->playFullScreenEffect(fullscreeneffecttypes::explosion);
    SoundControl::getInstance()->playSound(soundfxtypes::wastenukemissblow);
    playerShip->keepSafe(shelterSeconds); // it can't be seen, nor can those who already come through the clouds
    exit();
}
