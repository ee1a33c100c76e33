#include "IceHills.h"

#include "Moon.h"
#include "sheet_ice_a.h"

namespace {

using namespace sheets::ice_a;

constexpr float skyHeight = 130, wallScale = 2;
constexpr float hillTop[] = {88, 106, 124, 172, 180, 204}, hillsFoot = 282; // each range stands before the last one
constexpr float farthestHills = 3.5f, hillsQuickening = 0.5f;               // seconds for a screen's width, and from
constexpr float wallSeconds = 0.8f, floorSeconds = 0.7f, quickening = 0.1f; // one strip to the next less

constexpr Moon small{_typeStage::none, moonSmall};
constexpr Moon fire{_typeStage::fire, moonFire[0], moonFire[1]}, water{_typeStage::water, moonWater[0], moonWater[1]};
constexpr Vec2 smallMoonPlace{260, -70}, firePlace{200, -85}, waterPlace{350, -40};
constexpr Vec2 fireDrift{480, 0}, waterDrift{-480, 0};
constexpr float fireSeconds = 96, waterSeconds = 120, appearSeconds = 1;
constexpr std::uint8_t worldsOpacity = 150;

constexpr float hillsWay = 50, groundWay = 345; // so much they go up when the wall comes
constexpr float coveredSeconds = 0.4f;          // until it hides the foot of the hills

enum Depth { groundZ = 38 }; // what derived ones lay under the floor

}

IceHills::IceHills(const Course& course) : course(course) {
    riseFromBelow(course.enter);
    hills = addBatch("ice_a.png", 0);
    ground = addBatch("ice_a.png", 1);
    enemies = addBatch("icecommon.png", 2);

    auto sky = hills->addSprite(iceHillsSky);
    sky->setAnchor({0, 1});
    sky->setScaleY(skyHeight / iceHillsSky.height);
    moons = {small.addTo(*hills, smallMoonPlace, 1), fire.addTo(*hills, firePlace, 2),
             water.addTo(*hills, waterPlace, 3)};
    for (const auto& moon : moons)
        moon->setVisible(false);

    for (int i = 0; i < int(std::size(iceHillStripe)); i++)
        ScrollingStripe::add(*hills, iceHillStripe[i], {0, -hillTop[i]}, farthestHills - hillsQuickening * float(i),
                             4 + i);
    float top = -hillsFoot;
    wall = ScrollingStripe::add(*ground, iceLowerWall, {0, top}, wallSeconds, groundZ);
    wall->setScaleY(wallScale);
    top -= iceLowerWall.height * wallScale;
    for (int i = 0; i < int(floor.size()); i++) {
        floor[i] =
            ScrollingStripe::add(*ground, iceFloor[i], {0, top}, floorSeconds - quickening * float(i), groundZ - 1 - i);
        top -= iceFloor[i].height;
    }
    ground->setVisible(false);
    temperature = -0.1f;
}

void IceHills::updateSection(float) {
    switch (phase) {
    case rising:
        if (phaseTime > course.enter) {
            showMoons();
            phase = overHills;
        }
        break;
    case overHills:
        if (phaseTime > course.hills) {
            raiseWall();
            phase = wallRises;
        }
        break;
    case wallRises:
        if (phaseTime > course.rise) {
            hills->setVisible(false);
            phase = atTheWall;
        }
        break;
    }
}

void IceHills::showMoons() {
    for (const auto& moon : moons) {
        moon->setVisible(true);
        moon->setOpacity(0);
        moon->run(action::fadeTo(appearSeconds, moon == moons[0] ? 255 : worldsOpacity));
    }
    moons[1]->run(action::moveBy(fireSeconds, fireDrift));
    moons[2]->run(action::moveBy(waterSeconds, waterDrift));
}

// The moons stay at their height.
void IceHills::raiseWall() {
    ground->setVisible(true);
    const auto later = [this](float way) {
        return action::sequence(
            {action::delay(coveredSeconds), action::moveBy(course.rise - coveredSeconds, {0, way})});
    };
    ground->run(action::moveBy(course.rise, {0, groundWay}));
    hills->run(later(hillsWay));
    for (const auto& moon : moons)
        moon->run(later(-hillsWay));
}
