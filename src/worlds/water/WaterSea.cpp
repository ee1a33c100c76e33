#include "WaterSea.h"

#include "Moon.h"
#include "sheet_water_b1b2.h"

namespace {

using namespace sheets::water_b1b2;

constexpr Vec2 planetPlace{288, 0};
constexpr float planetScale = 1.5f;
constexpr int planetZ = 2, hazeZ = 5;
constexpr float hazeScale = 2;
constexpr std::uint8_t hazeOpacity = 200;

constexpr int rows = 16;
constexpr float horizon = -100;
constexpr float farScale = 0.2f, scaleStep = 0.15f, farSeconds = 13, paceStep = 0.8f;

// Two rows of each shade, the nearer the deeper.
constexpr Color shadeOf(int row) {
    const int deeper = row / 2;
    return {std::uint8_t(255 - 21 * deeper), std::uint8_t(255 - 18 * deeper), std::uint8_t(255 - 13 * deeper)};
}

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
    planet = Moon{_typeStage::none, planetLower}.addTo(*sky, planetPlace + Vec2{0, top}, planetZ, planetScale);
    planet->setAnchor({0.5f, 1});
    planet->setOpacity(0);
    auto haze = sky->addSprite(hazeBand, hazeZ);
    haze->setAnchor({0, 1});
    haze->setPosition(0, top);
    haze->setScale(hazeScale);
    haze->setOpacity(hazeOpacity);
    addWaves();
}

void WaterSea::addWaves() {
    float scale = farScale, seconds = farSeconds, y = top + horizon;
    for (int row = 0; row < rows; row++) {
        const int pattern = row % int(std::size(seaStripe));
        const bool turned = row / int(std::size(seaStripe)) % 2 == 1;
        const auto wave = ScrollingStripe::add(*sea, seaStripe[pattern], {0, y}, seconds, row == 0 ? 0 : row + 1);
        wave->setScaleY(scale);
        wave->setFlipX(turned);
        wave->setFlipY(turned);
        wave->setColor(shadeOf(row));
        waves.push_back(wave);
        y -= std::floor(scale * seaStripe[pattern].height + 0.001f);
        scale += scaleStep;
        seconds *= paceStep;
    }
}

void WaterSea::showSky(float crossingSeconds) {
    moons.appear();
    moons.drift(crossingSeconds);
    planet->run(action::fadeTo(WaterMoons::fadeSeconds, WaterMoons::opacity));
}
