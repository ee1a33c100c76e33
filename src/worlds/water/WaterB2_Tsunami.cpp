#include "WaterB2_Tsunami.h"

#include "ByDifficulty.h"
#include "Enemy_Meiosis.h"
#include "Enemy_WaterHunter.h"
#include "Enemy_WaterShip.h"
#include "Enemy_WavingWasp.h"
#include "Engine.h"
#include "Random.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_water_b1b2.h"

namespace {

using namespace sheets::water_b1b2;

struct Timing {
    float calm, wave, exit;
};
// BEGINNER never comes here.
constexpr ByDifficulty<Timing> timing = {{}, {20, 14, 3.5f}, {26, 18, 4}, {26, 19, 2.5f}};

// What falls into the sea behind its second row.
constexpr int wreckZ = 1, splashZ = 17, waveZ = 19, lineZ = 20;
constexpr Vec2 wreckStart{150, 33}, impact{200, -110};
constexpr float wreckLean = -20, wreckSeconds = 5, untilImpact = 4.5f;
constexpr float burnSeconds = 0.12f, smokeSeconds = 0.09f;
constexpr float smokeScale = 0.7f;
constexpr Vec2 smokeRoot{16, 71}, smokeLink{12.5f, 25};
constexpr float splashHeight = 3, splashSpread = 0.25f, splashSeconds = 0.1f;

// The wave soon grows broad on the horizon, then it towers up and comes nearer and nearer, into the shade of its crest.
constexpr float waveTop = -103, waveFrameSeconds = 0.1f;
constexpr float sunsetSeconds = 1.5f; // until it hides the sun
constexpr Size smallWave{50, 5}, fullWave{1200, 330};
constexpr Vec2 waveWay{39.5f, -184};
constexpr Color waveShade{190, 205, 225};
constexpr float broadening = 1.5f, towering = 1.5f, nearing = 3; // rates of easing

// Then it breaks: its crest falls down from the top of the screen, and for a moment water veils all that flies.
constexpr float fallSeconds = 1.1f, fallStretch = 3, fallRate = 2;
constexpr float floodSeconds = 0.5f, ebbSeconds = 1.2f;
constexpr std::uint8_t floodOpacity = 90;

constexpr float linesBegin = 0.3f; // of the wave's way
constexpr int lineOdds = 3;
constexpr float lineDistance = 100, lineWay = 480, lineSeconds = 0.48f;
constexpr float shortLine = 0.1f, longLine = 1.02f, thinLine = 0.8f;
constexpr std::uint8_t faintLine = 10, brightLine = 180;
constexpr int shaking = 8, lastShaking = 12; // px

struct Cast {
    int cells, hunters, ships, wasps;
};
constexpr ByDifficulty<Cast> castByDifficulty = {{}, {3, 3, 2, 2}, {4, 4, 3, 3}, {5, 4, 3, 3}};
enum Name {
    carrier,
    cell1,
    cell2,
    cell3,
    cell4,
    cell5,
    hunter1,
    hunter2,
    hunter3,
    hunter4,
    ship1,
    ship2,
    ship3,
    wasp1,
    wasp2,
    wasp3
};

constexpr auto& height = Enemy_WavingWasp::height;
constexpr auto& drift = Enemy_Meiosis::drift;
constexpr auto& divide = Enemy_Meiosis::divide;

// The hunters' shots from this wave on: hundredths of a second for 100 px, and between two.
template <int pace, int interval>
void shots(Enemy& hunter) {
    dynamic_cast<Enemy_WaterHunter&>(hunter).resetShots(pace / 100.0f, interval / 100.0f);
}

// clang-format off
constexpr Wave easy[] = {
    {2.5f, hunter1, 0, {300, 20}, {curve(-100, -225).bulge(-50).pace(1.5f), curve(20, 0).bulge(0).pace(10),
         move(-300, 0).fire()}},
    {3.5f, hunter2, 0, {340, 20}, {curve(-100, -150).bulge(-50).pace(1.5f), curve(20, 0).bulge(0).pace(10),
         move(-300, 0).fire()}},
    {4.5f, hunter3, 0, {380, 20}, {curve(-100, -75).bulge(-50).pace(1.5f), curve(20, 0).bulge(0).pace(10),
         move(-350, 0).fire()}},
    {6.5f, ship1, 0, {200, 20}, {curve(350, -250).bulge(-80).pace(1.5f)}, faceLeft},
    {8.5f, ship2, 0, {250, 20}, {curve(300, -200).bulge(-80).pace(1.5f).fire()}},
    {9, wasp1, 0, {-20, -160}, {height(80)}},
    {13, hunter1, 1, {510, -30}, {move(-300, 0).pace(2), move(-100, 60).pace(2)}},
    {15, hunter2, 1, {150, -300}, {curve(60, 240).bulge(40).pace(3), move(-250, 0).pace(2)}},
    {18, cell1, 0, {400, 20}, {drift(-0.33f, -1), divide(1, -1, 0), divide(1.5f, 1, -1)}},
    {21, carrier, 0, {500, -90}, {move(-520, 0)}},
    {24, wasp1, 1, {500, -140}, {height(100)}},
    {26.5f, wasp2, 0, {500, -140}, {height(120)}},
    {29, hunter1, 2, {500, -200}, {move(-80, 0).pace(2), move(-200, 280).pace(2)}},
    {30.5f, hunter2, 2, {500, -220}, {move(-250, 0).pace(2), move(-200, 280).pace(2)}},
    {32, hunter3, 1, {500, -180}, {move(-200, 0).pace(2), move(-200, 280).pace(2)}},
    {35, cell1, 1, {100, -300}, {drift(0.33f, 1), divide(1, 1, 0.33f), divide(1, -1, 0)}},
};

constexpr Wave normal[] = {
    {1.5f, ship1, 0, {450, -300}, {curve(-200, 340).bulge(30)}},
    {3, ship2, 0, {400, -300}, {curve(-200, 340).bulge(30).fire()}},
    {4.5f, ship3, 0, {350, -300}, {curve(-200, 340).bulge(30).fire()}},
    {6.5f, hunter1, 0, {510, -120}, {move(-200, 40), curve(-350, 140).bulge(20).fire()}},
    {6, hunter2, 0, {510, -170}, {move(-200, 30), curve(-350, 20).bulge(10).fire()}},
    {6.5f, hunter3, 0, {510, -220}, {move(-200, 20), curve(-350, -20).bulge(10).fire()}},
    {11, wasp1, 0, {500, -110}, {height(100)}},
    {12, carrier, 0, {80, 0}, {move(100, -280), move(350, 0)}},
    {13, wasp2, 0, {500, -110}, {height(140)}},
    {15, wasp3, 0, {500, -110}, {height(120)}},
    {18, hunter1, 1, {510, -100}, {move(-100, 0).pace(1.5f), move(-100, 80).pace(1.5f),
         curve(-350, 20).bulge(20).pace(0.75f).fire()}},
    {18, hunter2, 1, {510, -125}, {move(-100, 0).pace(1.5f), move(-100, 25).pace(1.5f),
         curve(-350, 10).bulge(10).pace(0.75f).fire()}},
    {18, hunter3, 1, {510, -155}, {move(-100, 0).pace(1.5f), move(-100, -25).pace(1.5f),
         curve(-350, -10).bulge(10).pace(0.75f).fire()}},
    {18, hunter4, 0, {510, -180}, {move(-100, 0).pace(1.5f), move(-100, -80).pace(1.5f),
         curve(-350, -30).bulge(20).pace(0.75f).fire()}},
    {22.5f, ship1, 1, {30, -300}, {curve(200, 340).bulge(30).fire()}},
    {24, ship2, 1, {80, -300}, {curve(200, 340).bulge(30).fire()}},
    {25.5f, ship3, 1, {130, -300}, {curve(200, 340).bulge(30).fire()}},
    {27.5f, hunter1, 2, {510, -20}, {curve(-100, -30).bulge(20), curve(-450, 35).bulge(20).fire()}},
    {27.5f, hunter2, 2, {510, -80}, {curve(-100, -20).bulge(20), curve(-450, -30).bulge(20).fire()}},
    {27.5f, hunter3, 2, {510, -200}, {curve(-100, 20).bulge(20), curve(-450, 30).bulge(20).fire()}},
    {27.5f, hunter4, 1, {510, -260}, {curve(-100, 30).bulge(20), curve(-450, -35).bulge(20).fire()}},
    {31.5f, cell1, 0, {300, -300}, {drift(0.33f, 1), divide(1.25f, -1, 0), divide(1.5f, 0.33f, -0.33f),
         divide(1, -1, 0)}},
    {34, ship1, 2, {-30, -60}, {curve(450, 90).bulge(30).fire()}},
    {36, ship2, 2, {510, -140}, {curve(-540, 100).bulge(30).fire()}},
    {37, ship3, 2, {510, -140}, {curve(-540, -100).bulge(30).fire()}},
    {39, hunter1, 3, {100, 20}, {curve(450, -150).bulge(-60).fire()}},
    {41, hunter2, 3, {100, 20}, {curve(450, -200).bulge(-60).fire()}},
    {43, hunter3, 3, {100, 20}, {curve(450, -250).bulge(-60).fire()}},
    {45, hunter4, 2, {100, 20}, {curve(450, -300).bulge(-60).fire()}},
};

constexpr Wave hard[] = {
    {1.5f, ship1, 0, {450, -300}, {curve(-200, 340).bulge(30)}},
    {2.7f, hunter1, 0, {510, -50}, {move(-150, 0).pace(0.5f, 1), move(-390, 0).pace(0.5f, 1).fire()}},
    {3, ship2, 0, {400, -300}, {curve(-200, 340).bulge(30).fire()}},
    {3.7f, hunter2, 0, {510, -150}, {move(-150, 0).pace(0.5f, 1), move(-390, 0).pace(0.5f, 1).fire()}},
    {4.3f, hunter3, 0, {510, -80}, {move(-100, 0).pace(0.5f, 1), move(-440, 0).pace(0.5f, 1).fire()}},
    {4.8f, ship3, 0, {230, -310}, {curve(-200, 340).bulge(30).fire()}},
    {5, hunter4, 0, {510, -220}, {move(-100, 0).pace(0.5f, 1), move(-440, 0).pace(0.5f, 1).fire()}},
    {6.5f, wasp1, 0, {500, -140}, {height(200)}},
    {8, wasp2, 0, {500, -140}, {height(200)}},
    {9.5f, wasp3, 0, {500, -140}, {height(200)}},
    {11, cell1, 0, {150, -300}, {drift(0, 1.2f), divide(1, 1, 0), divide(1.25f, -0.33f, -0.5f),
         divide(0.75f, -1, 0), divide(1, 0.33f, 0.5f)}},
    {13.5f, hunter1, 1, {30, 20}, {move(380, -180).pace(0.75f).fire(), move(100, 0).pace(0.5f, 1)}},
    {14.3f, hunter2, 1, {30, 20}, {move(380, -180).pace(0.75f).fire(), move(100, 0).pace(0.5f, 1)}},
    {15.9f, hunter3, 1, {510, -40}, {move(-100, 0).pace(0.75f, 1), move(-340, -200).pace(0.75f).fire(),
         move(-100, 0).pace(0.5f, 1)}},
    {16.7f, hunter4, 1, {510, -40}, {move(-100, 0).pace(0.75f, 1), move(-340, -200).pace(0.75f).fire(),
         move(-100, 0).pace(0.5f, 1)}},
    {17, wasp1, 1, {500, -140}, {height(200)}},
    {17.75f, wasp2, 1, {500, -140}, {height(200)}},
    {18.5f, wasp3, 1, {500, -140}, {height(200)}},
    {22, hunter1, 2, {510, -100}, {move(-100, 0).pace(1.5f), move(-100, 80).pace(0.75f).fire(),
         curve(-350, 20).bulge(20).pace(0.5f).fire()}, shots<27, 81>},
    {22, hunter2, 2, {510, -125}, {move(-100, 0).pace(1.5f), move(-100, 25).pace(0.75f).fire(),
         curve(-350, 10).bulge(10).pace(0.5f).fire()}, shots<27, 81>},
    {22, hunter3, 2, {510, -155}, {move(-100, 0).pace(1.5f), move(-100, -25).pace(0.75f).fire(),
         curve(-350, -10).bulge(10).pace(0.5f).fire()}, shots<27, 81>},
    {22, hunter4, 2, {510, -180}, {move(-100, 0).pace(1.5f), move(-100, -80).pace(0.75f).fire(),
         curve(-350, -30).bulge(20).pace(0.5f).fire()}, shots<27, 81>},
    {24.5f, ship1, 1, {510, -60}, {curve(-450, 90).bulge(30).fire()}},
    {26.5f, ship2, 1, {510, -140}, {curve(-540, 100).bulge(30).fire()}},
    {27.5f, ship3, 1, {-30, -140}, {curve(540, -100).bulge(30).fire()}},
    {31, carrier, 0, {500, -100}, {move(-520, 0)}},
    {35.5f, cell1, 1, {330, 20}, {drift(-0.33f, -1.2f), divide(1.2f, -1, 0), divide(1.25f, 0.33f, 0.5f),
         divide(0.75f, 1, 0), divide(1, -0.33f, -0.5f)}},
    {37.5f, hunter1, 3, {510, -120}, {move(-540, 0).pace(0.75f).fire()}, shots<30, 90>},
    {39, hunter2, 3, {-30, -250}, {move(540, 0).pace(0.75f).fire()}, shots<30, 90>},
    {40.5f, hunter3, 3, {-30, -60}, {move(540, 0).pace(0.75f).fire()}, shots<30, 90>},
    {42, hunter4, 3, {510, -150}, {move(-540, 0).pace(0.75f).fire()}, shots<30, 90>},
    {42.5f, ship1, 2, {40, -310}, {curve(1, 340).bulge(30).pace(1.5f).fire()}},
    {43.8f, ship2, 2, {450, 30}, {curve(-1, -340).bulge(30).pace(1.5f).fire()}},
    {46, ship3, 2, {350, -310}, {move(-75, 170), move(-75, 170).fire()}},
};
// clang-format on

constexpr ByDifficulty<std::span<const Wave>> scripts = {{}, easy, normal, hard};

}

WaterB2_Tsunami::WaterB2_Tsunami() : WaterSea(0) {
    addWreck();
    addWave();
    exitSeconds = timing.now().exit;
}

void WaterB2_Tsunami::initEnemies() {
    const Cast& cast = castByDifficulty.now();
    script = scripts.now();
    enlistCarrier(carrier, _typeItem::powerUp);
    enlistChain<Enemy_Meiosis>(cast.cells, cell1, *enemies);
    enlistSeveral<Enemy_WaterHunter>(cast.hunters, hunter1, *enemies);
    enlistSeveral<Enemy_WaterShip>(cast.ships, ship1, *enemies);
    enlistSeveral<Enemy_WavingWasp>(cast.wasps, wasp1, *enemies);
}

void WaterB2_Tsunami::deactivate() {
    WaterSea::deactivate();
    SoundControl::getInstance()->stopSound(soundfxtypes::watertsunami);
}

void WaterB2_Tsunami::addWreck() {
    wreck = sea->addSprite(fallingBattleship[0], wreckZ);
    wreck->setAnchor({0.5f, 0});
    wreck->setVisible(false);
    for (std::size_t i = 0; i < smoke.size(); i++) {
        Sprite& below = i == 0 ? *wreck : *smoke[i - 1];
        const auto grey = std::uint8_t(200 - 20 * i);
        smoke[i] = below.addSprite(meteorTrail[0]);
        smoke[i]->setPosition(i == 0 ? smokeRoot : smokeLink);
        smoke[i]->setScale(smokeScale);
        smoke[i]->setColor({grey, grey, grey});
    }
    for (int side = 0; side < 2; side++) {
        splash[side] = sea->addSprite(impactSplash[0], splashZ);
        splash[side]->setAnchor({side == 0 ? 1.0f : 0.0f, 0});
        splash[side]->setFlipX(side == 1);
        splash[side]->setPosition(impact);
        splash[side]->setScaleY(splashHeight);
        splash[side]->setVisible(false);
    }
}

void WaterB2_Tsunami::addWave() {
    wave = sea->addSprite(tsunamiWave[0], waveZ);
    wave->setAnchor({0.5f, 0});
    wave->setPosition(impact.x, waveTop);
    wave->setScale(smallWave.width / tsunamiWave[0].width, smallWave.height / tsunamiWave[0].height);
    wave->setVisible(false);
    for (PressureLine& line : pressureLines) {
        line.sprite = sea->addSprite(pressureLine, lineZ);
        line.sprite->setAnchor({0, 0.5f});
        line.sprite->setVisible(false);
    }
}

void WaterB2_Tsunami::updateSection(float dt) {
    const Timing& times = timing.now();
    switch (phase) {
    case arriving:
        if (phaseTime >= enterSeconds) {
            showSky(times.calm + times.wave + times.exit + 6);
            phase = calm;
        }
        break;
    case calm:
        if (phaseTime >= times.calm) {
            dropWreck();
            phase = wreckFalling;
        }
        break;
    case wreckFalling:
        burn(dt);
        if (phaseTime >= untilImpact) {
            hitTheSea();
            phase = waveRolling;
        }
        break;
    case waveRolling:
        burn(dt);
        splashOut(dt);
        rollWave(dt);
        surge(dt);
        if (phaseTime > linesBegin * times.wave)
            pressOn(phaseTime / times.wave);
        if (!splash[0]->visible())
            shakeSea(shaking);
        if (phaseTime >= times.wave - times.exit) {
            wreck->setVisible(false);
            breakOverShip();
            exit();
            phase = leaving;
        }
        break;
    case leaving:
        rollWave(dt);
        surge(dt);
        pressOn(1);
        shakeSea(lastShaking);
        break;
    }
}

void WaterB2_Tsunami::dropWreck() {
    wreck->setPosition(wreckStart);
    wreck->setRotation(wreckLean);
    wreck->setVisible(true);
    wreck->run(action::moveTo(wreckSeconds, impact));
}

void WaterB2_Tsunami::hitTheSea() {
    smoke[0]->setVisible(false);
    for (auto& half : splash)
        half->setVisible(true);
    wave->setVisible(true);
    const float seconds = timing.now().wave - timing.now().exit; // until the next section comes
    wave->run(action::easeIn(action::moveBy(seconds, waveWay), nearing));
    wave->run(action::easeOut(action::scaleBy(seconds, fullWave.width / smallWave.width, 1), broadening));
    wave->run(action::easeIn(action::scaleBy(seconds, 1, fullWave.height / smallWave.height), towering));
    wave->run(action::easeIn(action::tintTo(seconds, waveShade), nearing));
    sunlight->run(action::fadeOut(sunsetSeconds));
    SoundControl::getInstance()->playSound(soundfxtypes::waterbshipsplash);
}

void WaterB2_Tsunami::burn(float dt) {
    burnClock += dt;
    wreck->setTextureRect(fallingBattleship[wholeSteps(burnClock, burnSeconds) % int(std::size(fallingBattleship))]);
    for (auto& puff : smoke)
        puff->setTextureRect(meteorTrail[wholeSteps(burnClock, smokeSeconds) % 3]);
}

void WaterB2_Tsunami::splashOut(float dt) {
    splashClock += dt;
    const int step = wholeSteps(splashClock, splashSeconds);
    for (auto& half : splash) {
        half->setVisible(step < int(std::size(impactSplash)));
        if (half->visible()) {
            half->setTextureRect(impactSplash[step]);
            half->setScaleX(1 + splashSpread * float(step));
        }
    }
}

void WaterB2_Tsunami::rollWave(float dt) {
    waveClock += dt;
    wave->setTextureRect(tsunamiWave[wholeSteps(waveClock, waveFrameSeconds) % int(std::size(tsunamiWave))]);
}

// It takes the ship along, under water, into the cave that comes.
void WaterB2_Tsunami::breakOverShip() {
    wave->stopAllActions();
    const auto flood = addFrontBatch("water_b1b2.png")->addSprite(wave->textureRect());
    flood->setAnchor(wave->anchor());
    flood->setPosition(wave->position());
    flood->setScale(wave->scaleX(), wave->scaleY());
    flood->setColor(wave->color());
    flood->setOpacity(0);
    flood->run(action::sequence({action::fadeTo(floodSeconds, floodOpacity), action::fadeOut(ebbSeconds)}));
    foreground->setVisible(true);
    const Vec2 way{0, wave->position().y * (fallStretch - 1)};
    const Action fall = action::easeIn(
        action::together({action::moveBy(fallSeconds, way), action::scaleBy(fallSeconds, 1, fallStretch)}), fallRate);
    wave->run(fall);
    flood->run(fall);
}

// Air shoots out of it to all sides, farther and brighter as it comes.
void WaterB2_Tsunami::pressOn(float strength) {
    const Vec2 middle = wave->position() + Vec2{0, wave->scaledSize().height / 2};
    for (PressureLine& line : pressureLines) {
        if (line.flight.running() || randomBelow(lineOdds) != 0)
            continue;
        const auto degrees = float(randomBelow(360));
        const Vec2 way = unitVector(degrees), start = middle + way * lineDistance * strength;
        line.sprite->setPosition(start);
        line.sprite->setRotation(-degrees);
        line.sprite->setScale(shortLine, thinLine);
        line.sprite->setOpacity(faintLine);
        line.sprite->setVisible(true);
        line.flight = line.sprite->run(action::sequence(
            {action::together({action::moveBy(lineSeconds, way * lineWay), action::scaleTo(lineSeconds, longLine, 1),
                               action::fadeTo(lineSeconds, std::uint8_t(brightLine * strength))}),
             action::hide()}));
    }
}

void WaterB2_Tsunami::shakeSea(int height) {
    sea->setPosition(0, Engine::get().visibleSize().height + float(randomBelow(std::uint32_t(height))));
}

void WaterB2_Tsunami::surge(float dt) {
    surgeClock -= dt;
    if (surgeClock > 0)
        return;
    surgeClock = 1;
    SoundControl::getInstance()->playSound(soundfxtypes::watertsunami);
}
