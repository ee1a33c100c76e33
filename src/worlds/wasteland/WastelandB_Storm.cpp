#include "WastelandB_Storm.h"

#include "ByDifficulty.h"
#include "EffectsControl.h"
#include "Enemy_BlastTank.h"
#include "Enemy_ConvergentLaser.h"
#include "Enemy_HeatSeekerMissile.h"
#include "Enemy_Horseshoe.h"
#include "Enemy_RotatingSaw.h"
#include "Enemy_WastelandShip.h"
#include "PlayerShip.h"
#include "Random.h"
#include "SoundControl.h"
#include "Steps.h"
#include "TileMap.h"
#include "outline_mountaintop.h"
#include "sheet_wasteland_bc1.h"

#include <algorithm>
#include <cmath>

namespace {

using namespace sheets::wasteland_bc1;
using namespace outlines::mountaintop;

// BEGINNER never comes here.
constexpr ByDifficulty<float> mountainTime = {0, 35, 44, 44.5f};
struct Cast {
    int horseshoes, saws;
};
constexpr ByDifficulty<Cast> castByDifficulty = {{0, 0}, {3, 6}, {5, 8}, {5, 6}};
constexpr int ships = 3, tanks = 2;

constexpr auto& patrol = Enemy_BlastTank::patrol;
constexpr auto& phaze = Enemy_WastelandShip::phaze;
constexpr auto& seek = Enemy_HeatSeekerMissile::seek;

void quickShots(Enemy& ship) {
    dynamic_cast<Enemy_WastelandShip&>(ship).resetShots(0.4f, 0.75f);
}

// clang-format off
enum Name {
    carrier, horseshoe1, horseshoe2, horseshoe3, horseshoe4, horseshoe5,
    saw1, saw2, saw3, saw4, saw5, saw6, saw7, saw8, ship1, ship2, ship3, convergentLaser, heatSeeker, tank1, tank2,
};

constexpr Wave easy[] = {
    {2.5f, ship1, 0, {520, -160}, {move(-580, 0).fire()}},
    {4.5f, ship2, 0, {520, -210}, {move(-580, 0).fire()}},
    {2.5f, ship3, 0, {520, -260}, {move(-580, 0).fire()}},
    {7.5f, saw1, 0, {-20, -140}, {move(520, 0)}},
    {8.3f, saw2, 0, {-20, -140}, {move(520, 0)}},
    {7.5f, saw3, 0, {500, -220}, {move(-520, 0)}},
    {8.3f, saw4, 0, {500, -220}, {move(-520, 0)}},
    {7.5f, saw5, 0, {-20, -300}, {move(520, 0)}},
    {8.3f, saw6, 0, {-20, -300}, {move(520, 0)}},
    {11.5f, heatSeeker, 0, {-100, -200}, {seek(3)}},
    {13, ship1, 1, {450, -60}, {move(-250, -340)}},
    {14.5f, ship2, 1, {450, -60}, {move(-125, -170), move(-125, -170).fire()}},
    {16, ship3, 1, {450, -60}, {move(-250, -340)}},
    {18, horseshoe1, 0, {350, -390}, {curve(0, 340).bulge(60).fire()}},
    {20, horseshoe2, 0, {300, -390}, {curve(0, 340).bulge(60).fire()}},
    {22, horseshoe3, 0, {350, -390}, {curve(0, 340).bulge(60).fire()}},
    {24, convergentLaser, 0, {520, -180}, {}},
    {24.5f, heatSeeker, 1, {-100, -220}, {seek(3)}},
    {30.5f, horseshoe1, 1, {40, -390}, {curve(0, 340).bulge(50)}},
    {33.5f, horseshoe2, 1, {440, -390}, {curve(-1, 340).bulge(50)}},
    {36.5f, horseshoe3, 1, {40, -390}, {curve(0, 340).bulge(50)}},
    {39.5f, horseshoe1, 2, {40, -390}, {curve(0, 340).bulge(50).fire()}},
    {43.5f, tank1, 0, {-40, -224}, {patrol(0.9f, 7)}},
    {48.5f, tank2, 0, {520, -254}, {patrol(1, 7)}},
    {53.5f, tank1, 1, {-40, -224}, {patrol(0.9f, 7)}},
    {58.5f, tank2, 1, {520, -254}, {patrol(1, 7)}},
    {63.5f, carrier, 0, {500, -70}, {move(-520, 0)}},
};

constexpr Wave normal[] = {
    {2.5f, saw1, 0, {-20, -120}, {curve(350, -280).bulge(60)}},
    {3.1f, saw2, 0, {-20, -120}, {curve(350, -280).bulge(60)}},
    {3.7f, saw3, 0, {-20, -120}, {curve(350, -280).bulge(60)}},
    {4.3f, saw4, 0, {-20, -120}, {curve(350, -280).bulge(60)}},
    {6, saw5, 0, {440, -380}, {curve(-300, 340).bulge(-60)}},
    {6.6f, saw6, 0, {440, -380}, {curve(-300, 340).bulge(-60)}},
    {7.2f, saw7, 0, {440, -380}, {curve(-300, 340).bulge(-60)}},
    {7.8f, saw8, 0, {440, -380}, {curve(-300, 340).bulge(-60)}},
    {10, horseshoe1, 0, {-20, -130}, {move(100, 0), move(420, 0).fire()}},
    {11.5f, horseshoe2, 0, {-20, -220}, {move(100, 0), move(420, 0).fire()}},
    {13, horseshoe3, 0, {-20, -310}, {move(100, 0), move(420, 0).fire()}},
    {14.5f, horseshoe4, 0, {500, -175}, {move(-100, 0), move(-420, 0).fire()}},
    {16, horseshoe5, 0, {500, -265}, {move(-100, 0), move(-420, 0).fire()}},
    {17.5f, ship1, 0, {-40, -120}, {curve(350, -100).bulge(60).turn(), curve(-370, -100).bulge(-60)}},
    {19.5f, ship2, 0, {-40, -120}, {curve(350, -100).bulge(60).turn(), curve(-370, -100).bulge(-60).fire()}},
    {21.5f, ship3, 0, {-40, -120}, {curve(350, -100).bulge(60).turn(), curve(-370, -100).bulge(-60).fire()}},
    {23, heatSeeker, 0, {-100, -220}, {seek(2.5f)}},
    {23.8f, saw1, 1, {340, -390}, {curve(-1, 340).bulge(80)}},
    {24.4f, saw2, 1, {340, -390}, {curve(-1, 340).bulge(80)}},
    {25, saw3, 1, {340, -390}, {curve(-1, 340).bulge(80)}},
    {25.6f, saw4, 1, {340, -390}, {curve(-1, 340).bulge(80)}},
    {26.2f, saw5, 1, {340, -390}, {curve(-1, 340).bulge(80)}},
    {26.8f, saw6, 1, {340, -390}, {curve(-1, 340).bulge(80)}},
    {27.8f, convergentLaser, 0, {520, -180}, {}},
    {32.3f, horseshoe1, 1, {400, -50}, {curve(-100, -100).bulge(50).pace(1.5f), pause(1.5f), move(-100, 0),
    move(-220, 0).fire()}},
    {32.3f, horseshoe2, 1, {510, -190}, {move(-160, 0).pace(1.5f), pause(1.5f), move(-100, 0), move(-270, 0).fire()}},
    {32.3f, horseshoe3, 1, {510, -250}, {move(-160, 0).pace(1.5f), pause(1.5f), move(-100, 0), move(-270, 0).fire()}},
    {32.3f, horseshoe4, 1, {400, -390}, {curve(-100, 100).bulge(-50).pace(1.5f), pause(1.5f), move(-100, 0),
    move(-220, 0).fire()}},
    {37.3f, carrier, 0, {500, -80}, {move(-520, 0)}},
    {40.3f, ship1, 1, {520, -320}, {curve(-350, 100).bulge(60).turn(), curve(185, 25).bulge(-20).pace(1.75f),
    phaze(0.5f, 350, -220), move(-200, 50), move(-200, 50).fire()}},
    {41.8f, ship2, 1, {520, -320}, {curve(-350, 100).bulge(60).turn(), curve(185, 75).bulge(-20).pace(1.75f),
    phaze(0.5f, 400, -180), move(-200, -70), move(-200, -70).fire()}},
    {53.3f, tank1, 0, {-40, -224}, {patrol(0.9f, 7)}},
    {58.3f, tank2, 0, {520, -254}, {patrol(1, 7)}},
    {63.3f, tank1, 1, {-40, -224}, {patrol(0.9f, 7)}},
    {68.3f, tank2, 1, {520, -254}, {patrol(1, 7)}},
};

constexpr Wave hard[] = {
    {2.5f, horseshoe1, 0, {300, -60}, {move(0, -20), curve(120, -110).bulge(-50).fire(), move(80, 0).fire()}},
    {2.5f, horseshoe2, 0, {300, -380}, {move(0, 20), curve(120, 110).bulge(-50).fire(), move(80, 0).fire()}},
    {4.5f, horseshoe3, 0, {-20, -100}, {move(104, -19), move(416, -76).fire()}},
    {4.5f, horseshoe4, 0, {-20, -340}, {move(104, 19), move(416, 76).fire()}},
    {5.5f, horseshoe5, 0, {510, -220}, {move(-208, 0).pace(0.5f, 1), move(-312, 0).pace(0.5f, 1).fire()}},
    {8, saw1, 0, {430, -50}, {move(-150, -250), move(-150, 190).fire(), move(-150, -250)}},
    {8.5f, saw2, 0, {430, -50}, {move(-150, -250), move(-150, 190), move(-150, -250).fire()}},
    {9, saw3, 0, {430, -50}, {move(-150, -250).fire(), move(-150, 190), move(-150, -250)}},
    {9.5f, saw4, 0, {430, -50}, {move(-150, -250), move(-150, 190).fire(), move(-150, -250)}},
    {10, saw5, 0, {430, -50}, {move(-150, -250), move(-150, 190), move(-150, -250).fire()}},
    {10.5f, saw6, 0, {430, -50}, {move(-150, -250).fire(), move(-150, 190), move(-150, -250)}},
    {14, ship1, 0, {-40, -120}, {curve(350, -60).bulge(60).turn(), curve(-370, -60).bulge(-60).fire()}},
    {15.5f, ship2, 0, {-40, -280}, {curve(370, 60).bulge(60).turn(), curve(-390, 60).bulge(-60).fire()}},
    {19, ship3, 0, {-40, -180}, {move(350, 60), phaze(1, 450, -120), move(-440, -250).pace(0.6f).fire()}, quickShots},
    {22, horseshoe1, 1, {520, -30}, {move(-540, 0).pace(0), move(0, -90).pace(0), curve(400, -20).bulge(10),
    move(-420, 0).fire()}},
    {23, horseshoe2, 1, {520, -30}, {move(-540, 0).pace(0), move(0, -160).pace(0), curve(400, 5).bulge(10),
    move(-420, 0).fire()}},
    {23, horseshoe3, 1, {520, -410}, {move(-540, 0).pace(0), move(0, 160).pace(0), curve(400, -5).bulge(10),
    move(-420, 0).fire()}},
    {22, horseshoe4, 1, {520, -410}, {move(-540, 0).pace(0), move(0, 70).pace(0), curve(400, 40).bulge(10),
    move(-420, 0).fire()}},
    {24, heatSeeker, 0, {-100, -220}, {seek(2.5f)}},
    {27, convergentLaser, 0, {520, -180}, {}},
    {32, saw1, 1, {430, -50}, {move(-45, -102), move(-105, -238).fire()}},
    {33.5f, saw2, 1, {509, -200}, {move(-162, -9), move(-378, -21).fire()}},
    {35, saw3, 1, {200, -390}, {move(-60, 102), move(-140, 238).fire()}},
    {36.5f, saw4, 1, {-30, -330}, {move(162, 30), move(378, 70).fire()}},
    {38, saw5, 1, {50, -50}, {move(90, -102), move(210, -238).fire()}},
    {39.5f, saw6, 1, {509, -210}, {move(-162, -24), move(-378, -56).fire()}},
    {41, saw1, 2, {300, -390}, {move(-60, -102), move(-140, -238).fire()}},
    {42.5f, saw2, 2, {-30, -260}, {move(162, 36), move(378, 84).fire()}},
    {37, heatSeeker, 1, {-100, -220}, {seek(2.5f)}},
    {44, carrier, 0, {500, -240}, {move(-520, 0).pace(0.8f, 1)}},
    {46.5f, horseshoe1, 2, {510, -390}, {move(-540, 0).pace(0), move(0, 200).pace(0),
    curve(300, 140).bulge(50).pace(0.75f).fire()}},
    {47.5f, horseshoe2, 2, {510, -390}, {move(-540, 0).pace(0), move(0, 210).pace(0),
    curve(350, 130).bulge(50).pace(0.75f).fire()}},
    {48.5f, horseshoe3, 2, {510, -390}, {move(-540, 0).pace(0), move(0, 220).pace(0),
    curve(400, 120).bulge(50).pace(0.75f).fire()}},
    {54, tank1, 0, {-40, -224}, {patrol(0.9f, 7)}},
    {59, tank2, 0, {520, -254}, {patrol(1, 7)}},
    {64, tank1, 1, {-40, -224}, {patrol(0.9f, 7)}},
    {69, tank2, 1, {520, -254}, {patrol(1, 7)}},
};
// clang-format on

constexpr ByDifficulty<std::span<const Wave>> waves = {{}, easy, normal, hard};

constexpr float enterSeconds = 2;
constexpr Vec2 stormPosition{0, 34.4f}; // its layers begin so far above the screen

constexpr Color darkSky{100, 100, 100}, lightning{123, 88, 236};
constexpr float flashSeconds = 0.75f, flashPause = 3.75f;
constexpr std::uint32_t flashOdds = 15, ruinOdds = 10; // one in so many ticks
constexpr int raindrops = 5;                           // a tick, before the ship and behind it
constexpr float clearingSeconds = 4.25f;

// The mountain passes at that pace, and comes lower on its way.
constexpr float mountainWidth = columns * tile, passSeconds = 42;
constexpr Vec2 mountainStart{480, 260}, approach{-450, 0}, descent{-200, -100};
constexpr float forkTime = 35;
constexpr float seaIsHidden = -23 * tile; // by the mountain, from there on
constexpr PathChoice::Arrow downwards{{300, 50}, 270}, onwards{{450, 150}, 0};
constexpr float sinkingDepth = 220, rise = 420;
constexpr float shelterSeconds = 1; // below the mountain's body: long enough to see what falls out from behind it

constexpr Rect solid[] = {{5 * tile, 8 * tile, 145 * tile, -2 * tile},
                          {9 * tile, 6 * tile, 141 * tile, -2 * tile},
                          {10 * tile, 3.5f * tile, 140 * tile, -3 * tile}};

// The ground rusts in steps when the ship goes down through it.
constexpr int groundRow = 3, rustSteps = 3, rustBlock = 4;
constexpr float rustSeconds = 0.08f, explosionSeconds = 0.3f;

float secondsFor(Vec2 way) {
    return way.length() / mountainWidth * passSeconds;
}

}

WastelandB_Storm::WastelandB_Storm() : walls(tile) {
    riseFromBelow(enterSeconds, stormPosition);
    scenery = addBatch("wasteland_bc1.png", 0);
    machines = addBatch("wastelandenemies.png", 2);
    enemies = addBatch("wastelandenemies2.png", 3);

    const auto addSky = [&](const Rect& picture, float top, float scaleY) {
        auto sky = scenery->addSprite(picture);
        sky->setAnchor({0, 1});
        sky->setPosition(0, top);
        sky->setScale(480 / picture.width, scaleY);
        return sky;
    };
    stormySky = addSky(stormSky, 140, 1.3f);
    stormySky->setColor(darkSky);
    clearSky = addSky(desertSkyAfterStorm, -55.4f, 1);
    clearSky->setOpacity(0);

    for (int i = 0; i < int(seas.size()); i++) {
        Sea& sea = seas[i];
        const auto grey = std::uint8_t(60 + 65 * i);
        const float bottom = -274.4f - 27 * float(i);
        sea.band = ScrollingStripe::add(*scenery, stormSea[0], {0, bottom}, 3 * std::pow(0.9f, float(i)), 2 * i);
        sea.band->setAnchor({0, 0});
        sea.band->setColor({grey, grey, grey});
        if (i == int(ruins.size()))
            break;
        Sprite& ruin = *(ruins[i].sprite = scenery->addSprite({}, 2 * i + 1));
        ruin.setAnchor({0, 0});
        ruin.setScale(0.8f + 0.1f * float(i));
        ruin.setColor({grey, grey, grey});
    }

    mountain = std::make_shared<TileMap>("mountaintop2.tmx");
    mountainInFront = std::make_shared<TileMap>("mountaintop2.tmx");
    for (const auto& map : {mountain, mountainInFront}) {
        map->setAnchor({0, 1});
        map->setVisible(false);
        map->layer("Rust")->setVisible(false);
    }
    mountain->setPosition(mountainStart);
    addChild(mountain, 1);
    walls.addSurface(ground, {.depth = 25, .slippery = true, .slideDepth = 25});
    walls.addBlocks(solid);
}

void WastelandB_Storm::initEnemies() {
    const Cast& cast = castByDifficulty.now();
    script = waves.now();
    enlistCarrier(carrier, _typeItem::powerUp);
    enlistSeveral<Enemy_Horseshoe>(cast.horseshoes, horseshoe1, *enemies);
    enlistSeveral<Enemy_RotatingSaw>(cast.saws, saw1, *enemies);
    enlistSeveral<Enemy_WastelandShip>(ships, ship1, *machines);
    enlist<Enemy_ConvergentLaser>(convergentLaser, *machines);
    enlist<Enemy_HeatSeekerMissile>(heatSeeker, *machines);
    enlistSeveral<Enemy_BlastTank>(tanks, tank1, *machines);
    addToForeground(mountainInFront);
}

void WastelandB_Storm::updateSection(float dt) {
    switch (phase) {
    case atSea:
        if (phaseTime > mountainTime.now()) {
            const float rest = passSeconds - secondsFor(approach) - secondsFor(descent);
            mountain->setVisible(true);
            mountain->run(action::sequence({action::moveBy(secondsFor(approach), approach),
                                            action::moveBy(secondsFor(descent), descent),
                                            action::moveBy(rest, {-mountainWidth - approach.x - descent.x, 0})}));
            phase = overTheMountain;
        }
        break;
    case overTheMountain:
        if (phaseTime > forkTime) {
            showFork(downwards, onwards);
            calmDown();
            phase = choosing;
        }
        break;
    case choosing:
        if (path == intoTheMountain) {
            enterMountain();
            phase = entering;
        } else if (path == toThePyramids) {
            sinkMountain();
            phase = leaving;
        }
        break;
    case entering:
        crumble(dt);
        shelterShip();
        break;
    case leaving:
        if (phaseTime > 1) // the pyramids stand under the same sky
            clearSky->setVisible(false);
        break;
    }
    if (phase <= choosing)
        rain();
    if (phase <= overTheMountain)
        flash(dt);
    if (phase != atSea && phase != entering)
        walls.addImpactAreas(*mountain);
    if (mountain->position().x < seaIsHidden) {
        hideSea();
    } else {
        swell(dt);
        driftRuins();
    }
}

void WastelandB_Storm::rain() {
    if (GameControl::getInstance()->gameOver())
        return;
    for (const effectdepth depth : {effectdepth::behindShip, effectdepth::inFrontOfShip})
        for (int i = 0; i < raindrops; i++)
            EffectsControl::getInstance()->addEffect(
                scenery->toWorld({float(randomBelow(720)), float(randomBelow(280))}), {1, 0}, effecttypes::debris, 0,
                depth);
}

void WastelandB_Storm::flash(float dt) {
    lightningClock += dt;
    if (lightningClock < flashPause || randomBelow(flashOdds) != 0)
        return;
    lightningClock = 0;
    stormySky->setColor(lightning);
    stormySky->run(action::tintTo(flashSeconds, darkSky));
    SoundControl::getInstance()->playSound(soundfxtypes::wastethunder);
}

// The nearer, the higher the waves.
void WastelandB_Storm::swell(float dt) {
    for (int i = 0; i < int(seas.size()); i++) {
        Sea& sea = seas[i];
        if (!stepIsOver(sea.clock, dt, 0.14f - 0.03f * float(i)))
            continue;
        sea.step = (sea.step + 1) % 12;
        sea.band->setTextureRect(stormSea[sea.step / 2]);
        sea.band->setScaleY(1 + 0.06f * float(std::min(sea.step, 11 - sea.step)) / float(4 - i));
    }
}

void WastelandB_Storm::driftRuins() {
    for (std::size_t i = 0; i < ruins.size(); i++) {
        Ruin& ruin = ruins[i];
        if (ruin.drift.running() || randomBelow(ruinOdds) != 0)
            continue;
        const Rect& picture = seaRuin[nextRuin];
        nextRuin = (nextRuin + 1) % int(std::size(seaRuin));
        ruin.sprite->setTextureRect(picture);
        ruin.sprite->setFlipX(randomBelow(2) != 0);
        ruin.sprite->setPosition(480, seas[i].band->position().y);
        const Vec2 way{-480 - picture.width * ruin.sprite->scaleX(), 0};
        ruin.drift = ruin.sprite->run(action::moveBy(seas[i].band->getScrollDuration(), way));
    }
}

void WastelandB_Storm::hideSea() {
    for (const Sea& sea : seas) {
        sea.band->setScrolling(false);
        sea.band->setVisible(false);
    }
    for (const Ruin& ruin : ruins)
        ruin.sprite->setVisible(false);
}

void WastelandB_Storm::calmDown() {
    clearSky->run(action::sequence(
        {action::fadeIn(clearingSeconds), action::call(*this, [this] { stormySky->setVisible(false); })}));
}

void WastelandB_Storm::sinkMountain() {
    const float beyondTheScreen = mountain->position().x + mountainWidth - 490;
    const Vec2 way{-beyondTheScreen, -sinkingDepth};
    mountain->stopAllActions();
    mountain->run(action::moveBy(secondsFor(way), way));
    exitSeconds = secondsFor(way) + 1;
    exit();
}

// All of it rises while it passes on. What lies deeper than the ground moves in front of the ship.
void WastelandB_Storm::enterMountain() {
    const Vec2 way{480 - mountainWidth - mountain->position().x, 0};
    const float seconds = secondsFor(way);
    const auto back = mountain->layer("Layer"), front = mountainInFront->layer("Layer");
    for (int column = 0; column < columns; column++)
        for (int row = 0; row < rows; row++)
            (row < groundRow ? front : back)->removeTile(column, row);
    mountainInFront->setPosition(foreground->toLocal(mountain->worldPosition()));
    mountainInFront->setVisible(true);
    foreground->setVisible(true);
    mountain->stopAllActions();
    mountain->run(action::moveBy(seconds, way));
    mountainInFront->run(action::moveBy(seconds, way + Vec2{0, rise}));
    run(action::moveBy(seconds, {0, rise}));
    exitSeconds = seconds + 1;
    exit();
}

// The mountain's body hides the ship and what falls on it.
void WastelandB_Storm::shelterShip() {
    const float foot = mountainInFront->worldPosition().y - rows * tile;
    if (playerShip->entSprite()->worldPosition().y > foot)
        playerShip->keepSafe(shelterSeconds);
}

void WastelandB_Storm::crumble(float dt) {
    const float groundY = mountain->worldPosition().y - (groundRow - 0.6f) * tile;
    if (rust == 0 && groundY < playerShip->entSprite()->worldPosition().y - 16)
        return;
    if (rust < rustSteps && stepIsOver(rustClock, dt, rustSeconds)) {
        ++rust;
        rustGround();
    }
    if (stepIsOver(explosionClock, dt, explosionSeconds))
        for (int i = 0; i < 2; i++)
            EffectsControl::getInstance()->addEffect(
                {float(randomBelow(480)) - 240, groundY - 10 + float(randomBelow(20))}, effecttypes::bigExplosion);
}

// From the visible columns on, where the picture repeats every second column.
void WastelandB_Storm::rustGround() {
    const auto source = mountain->layer("Rust"), back = mountain->layer("Layer"),
               front = mountainInFront->layer("Layer");
    const int left = rust % 2 * rustBlock, top = rust / 2 * rustBlock;
    for (int column = int(-mountain->position().x / tile); column < columns; column++)
        for (int row = 0; row <= groundRow; row++)
            (row < groundRow ? back : front)->setTile(column, row, source->tileAt(left + 3 - column % 2, top + row));
}
