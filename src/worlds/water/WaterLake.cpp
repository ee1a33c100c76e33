#include "WaterLake.h"

#include "GameControl.h"
#include "Moon.h"
#include "PlayerShip.h"
#include "Random.h"
#include "Steps.h"
#include "sheet_water_d.h"

namespace {

using namespace sheets::water_d;

// In the sky, the farther planet last. It drifts by three times as slowly.
constexpr Moon planetTable[] = {{_typeStage::ice, lakeIcePlanet, lakeIcePlanetCleared},
                                {_typeStage::metropolis, lakeMetropolisPlanet, lakeMetropolisPlanetCleared}};
constexpr Vec2 planetPlaces[] = {{200, -35}, {460, -22}};
constexpr float skyHeight = 1.6f; // it goes down to the water, behind the hills of the far shore
constexpr float planetWay = -480, farPlanetShare = 3;

// The lake before it rises. Each line of water is faster than the one behind it.
constexpr float shoreTop = -68, shoreSeconds = 5, riseSeconds = 2;
constexpr float firstLine = shoreTop - lakeFarShore.height, lineHeight = 10;
constexpr int lines = std::size(lakeLine);

constexpr float lineSeconds(int line) { // for the width of the screen
    return line == 0 ? 4.5f : 0.9f * lineSeconds(line - 1);
}

enum Depth { shoreZ, linesZ, reflexZ = linesZ + lines, stonesZ, wakeZ = stonesZ + 4 };

constexpr std::uint8_t reflexOpacity = 25;
constexpr float reflexSeconds = 0.15f, reflexFade = 1.5f, endSkySeconds = 1;

constexpr float waterLines[] = {10, 12, 7}; // of the stones, above their lower edge
constexpr std::uint8_t reflectionOpacity = 50;
constexpr float stonePause = 0.5f;
struct Drift {
    float depth, scale, way, seconds; // how far below the first line it stands
};
constexpr Drift drifts[] = {{9, 0.4f, 512, lineSeconds(0) * 512 / 510},
                            {36, 0.8f, 544, lineSeconds(3) * 544 / 510},
                            {110, 1, 560, lineSeconds(11) * 560 / 510},
                            {162, 1.5f, 600, lineSeconds(16) * 510 / 600}}; // these are in a hurry

// The ship whirls the water up from this height on, and lifts a fountain where it touches it. Counted from the top of
// the screen, as the ship's place is.
constexpr float surface = -350, wakeHeight = 100, draught = 20;
constexpr float fountainScale = 1.5f, wakeSeconds = 0.1f;
constexpr int wakePictures = 4; // of each kind

}

WaterLake::WaterLake(const Course& course) : course(course) {
    setPosition(restPosition);
    scenery = addBatch("water_d.png", 0);
    enemies = addBatch("waterenemies.png", 1);

    int z = 0;
    const auto sky = scenery->addSprite(lakeSky, z++);
    sky->setAnchor({0, 1});
    sky->setScaleY(skyHeight);
    for (std::size_t i = 0; i < planets.size(); i++)
        planets[i] = planetTable[i].addTo(*scenery, planetPlaces[i], z++);
    endSky = scenery->addSprite(lakeEndSky, z++);
    endSky->setAnchor({0, 1});
    endSky->setScale(480 / lakeEndSky.width, skyHeight);
    endSky->setOpacity(0);

    lake = scenery->addSprite({}, z++);
    const auto addStripe = [&](Rect picture, float top, float seconds, int depth) {
        auto stripe = ScrollingStripe::create(*scenery, picture);
        stripe->setPosition(0, top);
        stripe->scroll(seconds, ScrollDirection::left);
        stripe->addInParent(*lake, depth);
    };
    addStripe(lakeFarShore, shoreTop, shoreSeconds, shoreZ);
    for (int i = 0; i < lines; i++)
        addStripe(lakeLine[i], firstLine - lineHeight * float(i), lineSeconds(i), linesZ + i);
    reflex = lake->addSprite(lakeReflex, reflexZ);
    reflex->setAnchor({0.5f, 1});
    reflex->setPosition(240, firstLine);
    reflex->setOpacity(reflexOpacity);
    addStones();
    wake = lake->addSprite(lakeWake[0], wakeZ);
    wake->setAnchor({1, 0});
    wake->setVisible(false);
}

void WaterLake::addStones() {
    for (std::size_t i = 0; i < stones.size(); i++) {
        stones[i] = lake->addSprite(lakeStone[i]);
        stones[i]->setAnchor({0, 0});
        stones[i]->setVisible(false);
        const auto reflection = stones[i]->addSprite(lakeStoneReflection[i]);
        reflection->setAnchor({0, 1});
        reflection->setPosition(0, waterLines[i]);
        reflection->setOpacity(reflectionOpacity);
    }
}

void WaterLake::updateSection(float dt) {
    switch (phase) {
    case waiting:
        if (sectionTime > 0) {
            planets[0]->run(action::moveBy(course.planetSeconds, {planetWay, 0}));
            planets[1]->run(action::moveBy(course.planetSeconds * farPlanetShare, {planetWay, 0}));
            phase = calm;
        }
        break;
    case calm:
        if (sectionTime >= course.stonesTime)
            phase = stony;
        break;
    case stony:
        if (sectionTime >= course.riseTime) {
            lake->run(action::moveBy(riseSeconds, {0, -shoreTop}));
            phase = risen;
        }
        break;
    case risen:
        if (bossIsDying()) {
            endSky->run(action::fadeIn(endSkySeconds));
            reflex->run(action::fadeOut(reflexFade));
            phase = dark;
        }
        break;
    case dark:
        break;
    }
    if (stepIsOver(reflexClock, dt, reflexSeconds))
        updateReflex();
    if (phase >= stony)
        updateStones(dt);
    if (phase >= risen)
        updateWake();
    updateFight(dt);
}

void WaterLake::updateReflex() {
    reflex->setScaleX(1 + float(randomBelow(20)) / 100);
    reflex->setScaleY(1.6f + float(randomBelow(32)) / 100);
    reflex->setFlipX(!reflex->flipX());
}

void WaterLake::updateStones(float dt) {
    for (std::size_t i = 0; i < levels.size(); i++) {
        StoneLevel& level = levels[i];
        if (level.stone) {
            if (level.stone->runningActions() > 0)
                continue;
            level.stone->setVisible(false);
            level = {};
        }
        level.clock += dt;
        if (level.clock <= stonePause)
            continue;
        const std::size_t first = randomBelow(std::uint32_t(stones.size()));
        for (std::size_t k = 0; k < stones.size() && !level.stone; k++)
            if (Sprite& stone = *stones[(first + k) % stones.size()]; !stone.visible())
                level.stone = &stone;
        if (level.stone)
            send(*level.stone, int(i));
    }
}

void WaterLake::send(Sprite& stone, int level) {
    const Drift& drift = drifts[level];
    stone.setScale(drift.scale);
    stone.setPosition(480, firstLine - drift.depth);
    stone.setZ(stonesZ + level);
    stone.setVisible(true);
    stone.run(action::moveBy(drift.seconds, {-drift.way, 0}));
}

void WaterLake::updateWake() {
    const Vec2 ship = playerShip->position();
    const float height = ship.y - playerShip->entSize().height - draught - surface;
    const bool touches = height <= 0;
    const float strength = touches ? fountainScale : 1 - height / wakeHeight;
    wake->setVisible(strength > 0 && !GameControl::getInstance()->gameOver());
    if (!wake->visible())
        return;
    wake->setTextureRect(lakeWake[wholeSteps(sectionTime, wakeSeconds) % wakePictures + (touches ? wakePictures : 0)]);
    wake->setScale(strength);
    wake->setPosition(ship.x, surface);
}
