#include "WaterJungle.h"

#include "Random.h"
#include "Steps.h"
#include "sheet_water_c.h"

#include <span>

namespace {

using namespace sheets::water_c;

constexpr float playFieldTop = -40, bottom = -320;
constexpr float playFieldBottom = bottom - playFieldTop; // of the plants, which stand in the foreground
constexpr float wide = 2;                                // cave and jungle are shown at double width

constexpr float jungleSeconds = 4.096f; // for the width of the screen
constexpr float riseSeconds = 5;
constexpr float slidePace = 0.8f, fadeShare = 0.6f; // seconds for 100 px; how soon spray and rainbow have faded
constexpr float overlap = 2;                        // of the hillside behind the last tree

// The mouth of the cave comes first, then its inside, which fills the screen when the mouth has gone.
constexpr float caveStart = 510, mouthWay = 1020, insideWay = 1530;

// Channels are painted for them in the jungle.
struct Waterfall {
    std::span<const Rect> pictures;
    Vec2 top;
};
constexpr Waterfall waterfallTable[] = {
    {waterfallBig, {93, 305}}, {waterfallThin, {305, 303}}, {waterfallShort, {409, 138}}};
constexpr Color waterColor{200, 200, 255};
constexpr float waterfallSeconds = 0.2f;

struct Curtain {
    Vec2 scale;
    std::uint8_t opacity;
};
constexpr Curtain curtainTable[] = {{{1.5f, 0.9f}, 100}, {{1.8f, 0.5f}, 200}};
constexpr float curtainSeconds = 0.1f;

constexpr std::uint8_t faintRainbow = 50, rainbowFlicker = 50;

struct Bird {
    float scale;
    Vec2 place; // in its flock
};
struct Flock {
    float time; // of the phase
    Vec2 from, to;
    float seconds;
    Bird birds[8];
};
constexpr Flock flocksAboveTheTrees[] = {
    {0,
     {96, -109},
     {336, 259},
     3,
     {{1, {100, 50}},
      {0.8f, {75, 50}},
      {0.7f, {50, 50}},
      {0.6f, {25, 50}},
      {0.7f, {80, 35}},
      {0.8f, {60, 25}},
      {0.9f, {40, 15}},
      {0.6f, {50, 35}}}},
    {3.5f,
     {288, -309},
     {48, 59},
     3,
     {{1, {15, 50}},
      {0.8f, {40, 50}},
      {0.7f, {60, 50}},
      {0.6f, {80, 50}},
      {0.7f, {30, 35}},
      {0.8f, {50, 25}},
      {0.9f, {75, 15}},
      {0.6f, {70, 35}}}},
};
constexpr Flock flocksAlongTheRiver[] = {
    {3,
     {498, -179},
     {-175, -151},
     2.5f,
     {{1, {17.5f, 48}},
      {0.8f, {70, 51}},
      {0.7f, {105, 54}},
      {0.6f, {140, 57}},
      {0.7f, {43.75f, 42}},
      {0.8f, {87.5f, 30}},
      {0.9f, {131.25f, 18}},
      {0.6f, {122.5f, 42}}}},
    {11.5f,
     {-150, -207},
     {498, -123},
     2,
     {{0.6f, {15, 40}},
      {0.8f, {60, 42.5f}},
      {0.7f, {90, 45}},
      {1, {127.5f, 47.5f}},
      {0.7f, {37.5f, 35}},
      {0.8f, {75, 25}},
      {0.9f, {112.5f, 15}},
      {0.8f, {105, 35}}}},
};
constexpr float latestStart = 1; // after its time, when another flock is still in the air
constexpr float wingSeconds = 0.1f;
constexpr int wingBeat[] = {0, 1, 2, 3, 2, 1};

constexpr float plantScale = 2, plantPace = 0.15f, plantPause = 0.5f; // the pace in seconds for 100 px
constexpr float lastPlantSeconds = 0.87f;                  // when the jungle has ended, until the last one is past
constexpr std::uint32_t plantChance = 50, plantDepth = 22; // one in so many ticks; px into the ground

}

WaterJungle::WaterJungle(const Course& course) : course(course) {
    scenery = addBatch("water_c.png", 0);
    enemies = addBatch("waterenemies.png", 1);
    const auto add = [&](Rect picture, int z, Vec2 anchor, Vec2 place) {
        auto sprite = scenery->addSprite(picture, z);
        sprite->setAnchor(anchor);
        sprite->setPosition(place);
        sprite->setVisible(false);
        return sprite;
    };
    const auto addStripe = [&](Rect picture, int z) {
        auto stripe = ScrollingStripe::create(*scenery, picture);
        stripe->setScaleX(wide);
        stripe->setVisible(false);
        stripe->addInParent(*scenery, z);
        return stripe;
    };

    hillside = add(mountainExtremity, 0, {0, 0}, {});
    hillside->setScaleX(wide);
    jungle = addStripe(jungleBackground, 1);
    flock = add({}, 2, {}, {});
    for (auto& bird : birds)
        bird = flock->addSprite(jungleBird[0]);
    rainbow = add(sheets::water_c::rainbow, 3, {0, 0}, {240, bottom});
    for (std::size_t i = 0; i < curtains.size(); i++) {
        curtains[i] = add(waterCurtain[0], 4 + int(i), {0.5f, 0}, {240, bottom - 1});
        curtains[i]->setScale(curtainTable[i].scale.x, curtainTable[i].scale.y);
        curtains[i]->setOpacity(curtainTable[i].opacity);
    }
    cave = addStripe(caveInterior, 6);
    mouth = add(caveMouth, 7, {0, 1}, {});
    mouth->setScaleX(wide);

    for (std::size_t i = 0; i < waterfalls.size(); i++) {
        const Waterfall& waterfall = waterfallTable[i / 2];
        waterfalls[i] = jungle->addSprite(waterfall.pictures[0], 1);
        waterfalls[i]->setAnchor({0.5f, 1});
        waterfalls[i]->setPosition(waterfall.top + Vec2{i % 2 == 0 ? 0 : jungleBackground.width, 0});
        waterfalls[i]->setColor(waterColor);
    }
}

void WaterJungle::initEnemies() {
    const auto front = addFrontBatch("water_c.png");
    for (auto& plant : plants) {
        plant = front->addSprite({});
        plant->setAnchor({0, 0});
        plant->setScale(plantScale);
    }
}

void WaterJungle::goThroughCave() {
    phase = inCave;
    mouth->setPosition(caveStart, playFieldTop);
    mouth->setVisible(true);
    mouth->run(action::moveBy(mouthWay / 100 * course.cavePace, {-mouthWay, 0}));
    cave->setPosition(caveStart + mouthWay / 2, playFieldTop);
    cave->setVisible(true);
    const float width = cave->getSize().width;
    cave->run(action::sequence({action::moveBy(course.mouthSeconds(), {-insideWay, 0}), action::call(*this, [=, this] {
                                    cave->scroll(width / 200 * course.cavePace, ScrollDirection::left);
                                })}));
}

void WaterJungle::leaveCave() {
    phase = leavingCave;
    cave->setScrolling(false);
    mouth->setFlipX(true);
    mouth->setPosition(cave->position() + Vec2{cave->getSize().width, 0});
    mouth->run(action::moveBy(course.mouthSeconds(), {-insideWay, 0}));
    cave->run(action::moveBy(mouthWay / 100 * course.cavePace, {-mouthWay, 0}));
    showJungle();
    showRainbow();
}

void WaterJungle::rise() {
    phase = rising;
    sectionTime = course.untilRiver() - riseSeconds;
    setPosition(0, bottom);
    run(action::moveBy(riseSeconds, {0, -bottom}));
    showJungle();
}

void WaterJungle::showJungle() {
    jungle->setVisible(true);
    jungle->scroll(jungleSeconds, ScrollDirection::left);
    for (const auto& curtain : curtains)
        curtain->setVisible(true);
}

void WaterJungle::reachRiver() {
    phase = river;
    foreground->setVisible(true); // the plants
}

void WaterJungle::showRainbow() {
    rainbow->setVisible(true);
    rainbow->setOpacity(0);
    rainbow->run(action::fadeTo(1, faintRainbow));
}

void WaterJungle::exit() {
    jungle->setScrolling(false);
    const float end = jungle->position().x + jungle->getSize().width;
    hillside->setPosition(end - overlap, bottom);
    hillside->setVisible(true);

    // Spray, rainbow and enemies stay where they are on the screen.
    const float way = end + hillside->scaledSize().width;
    exitSeconds = way / 100 * slidePace;
    const Action stay = action::moveBy(exitSeconds, {way, 0});
    for (const auto& veil : {curtains[0], curtains[1], rainbow}) {
        veil->run(stay);
        veil->run(action::fadeOut(fadeShare * exitSeconds));
    }
    enemies->run(stay);
    run(action::moveBy(exitSeconds, {-way, 0}));
    phase = leaving;
    StageSection::exit();
}

bool WaterJungle::hasSlidTo(float x) const {
    return phase == leaving && position().x + hillside->position().x + overlap < x;
}

void WaterJungle::updateSection(float dt) {
    switch (phase) {
    case inCave:
        if (phaseTime >= course.caveSeconds)
            leaveCave();
        break;
    case leavingCave:
        if (phaseTime >= course.mouthSeconds()) {
            mouth->setVisible(false);
            cave->setVisible(false);
            reachRiver();
        }
        break;
    case rising:
        if (phaseTime >= riseSeconds) {
            showRainbow();
            reachRiver();
        }
        break;
    case river:
        updatePlants(dt);
        if (phaseTime >= course.riverSeconds)
            exit();
        break;
    case leaving:
        if (phaseTime > lastPlantSeconds)
            foreground->setVisible(false);
        break;
    }
    updateWater();
    updateBirds();
}

void WaterJungle::updateWater() {
    for (std::size_t i = 0; i < waterfalls.size(); i++) {
        const auto& pictures = waterfallTable[i / 2].pictures;
        waterfalls[i]->setTextureRect(
            pictures[std::size_t(wholeSteps(sectionTime, waterfallSeconds)) % pictures.size()]);
    }
    for (std::size_t i = 0; i < curtains.size(); i++)
        curtains[i]->setTextureRect(
            waterCurtain[(std::size_t(wholeSteps(sectionTime, curtainSeconds)) + i) % std::size(waterCurtain)]);
    if (phase != leaving && rainbow->runningActions() == 0)
        rainbow->setOpacity(std::uint8_t(faintRainbow + randomBelow(rainbowFlicker)));
}

void WaterJungle::updateBirds() {
    if (flock->runningActions() > 0) {
        const int beat = wholeSteps(sectionTime, wingSeconds) % int(std::size(wingBeat));
        for (const auto& bird : birds)
            bird->setTextureRect(jungleBird[wingBeat[beat]]);
        return;
    }
    flock->setVisible(false);
    if (phase == rising || phase == river)
        for (const Flock& next : phase == rising ? flocksAboveTheTrees : flocksAlongTheRiver)
            if (phaseTime > next.time && phaseTime < next.time + latestStart) {
                flock->setVisible(true);
                flock->setPosition(next.from);
                flock->run(action::moveTo(next.seconds, next.to));
                for (std::size_t i = 0; i < birds.size(); i++) {
                    birds[i]->setPosition(next.birds[i].place);
                    birds[i]->setScale(next.birds[i].scale);
                    birds[i]->setFlipX(next.to.x < next.from.x);
                }
            }
}

void WaterJungle::updatePlants(float dt) {
    plantClock += dt;
    if (plantClock <= plantPause || randomBelow(plantChance) != 0)
        return;
    for (const auto& plant : plants)
        if (plant->runningActions() == 0) {
            plant->setTextureRect(foregroundPlant[randomBelow(std::uint32_t(std::size(foregroundPlant)))]);
            plant->setPosition(480, playFieldBottom - float(randomBelow(plantDepth)));
            const float way = 480 + plant->scaledSize().width;
            plant->run(action::moveBy(way / 100 * plantPace, {-way, 0}));
            plantClock = 0;
            return;
        }
}
