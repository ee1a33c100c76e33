#include "WaterSea.h"

#include "Moon.h"
#include "sheet_water_b1b2.h"

namespace {

using namespace sheets::water_b1b2;

constexpr Vec2 planetPlace{288, 0};
constexpr int planetZ = 2, hazeZ = 5;
constexpr std::uint8_t hazeOpacity = 200;

constexpr float horizon = -100;
constexpr float farSeconds = 13, paceStep = 0.8f;

// The crests of a row stand before the row behind it.
float depthOf(int row) {
    return std::floor(seaStripe[row].height * 2 / 3);
}

// The sky in the water and the sun's path lie still behind all rows but the first, and are seen where these have gaps.
constexpr int mirrorZ = 2;
constexpr float mirrorHeight = 220, sunX = 68;
constexpr Color mirrorShade{72, 138, 186};

}

WaterSea::WaterSea(float top)
    : sky(addBatch("water_b1b2.png", 1)),
      sea(addBatch("water_b1b2.png", 2)),
      enemies(addBatch("waterenemies.png", 3)),
      top(top),
      moons(*sky, top) {
    riseFromBelow(enterSeconds, restPosition - Vec2{0, top});
    auto air = sky->addSprite(sheets::water_b1b2::sky);
    air->setAnchor({0, 1});
    air->setPosition(0, top);
    air->setScale(480 / sheets::water_b1b2::sky.width, 2);
    planet = Moon{_typeStage::none, planetLower}.addTo(*sky, planetPlace + Vec2{0, top}, planetZ);
    planet->setAnchor({0.5f, 1});
    planet->setOpacity(0);
    auto haze = sky->addSprite(hazeBand, hazeZ);
    haze->setAnchor({0, 1});
    haze->setPosition(0, top);
    haze->setOpacity(hazeOpacity);
    addWaves();
}

void WaterSea::addWaves() {
    float seconds = farSeconds, y = top + horizon;
    auto mirror = sea->addSprite(sheets::water_b1b2::sky, mirrorZ);
    mirror->setAnchor({0, 1});
    mirror->setPosition(0, y - depthOf(0));
    mirror->setScale(480 / sheets::water_b1b2::sky.width, mirrorHeight / sheets::water_b1b2::sky.height);
    mirror->setFlipY(true);
    mirror->setColor(mirrorShade);
    sunlight = sea->addSprite(sunPath, mirrorZ);
    sunlight->setAnchor({0.5f, 1});
    sunlight->setPosition(sunX, y);
    for (int row = 0; row < int(std::size(seaStripe)); row++) {
        y -= depthOf(row);
        const Vec2 topLeft{0, y + seaStripe[row].height};
        waves.push_back(ScrollingStripe::add(*sea, seaStripe[row], topLeft, seconds, row == 0 ? 0 : row + 1));
        seconds *= paceStep;
    }
}

void WaterSea::showSky(float crossingSeconds) {
    moons.appear();
    moons.drift(crossingSeconds);
    planet->run(action::fadeTo(WaterMoons::fadeSeconds, WaterMoons::opacity));
}
