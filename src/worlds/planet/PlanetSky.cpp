#include "PlanetSky.h"

#include "Engine.h"
#include "Moon.h"
#include "sheet_planet_ab.h"

namespace {

using namespace sheets::planet_ab;

constexpr Vec2 skyScale{1.5f, 4};
constexpr std::uint8_t moonlight = 200;
constexpr float drift = 480; // off the screen from anywhere on it

constexpr struct {
    Vec2 place;
    float secondsPer100;
} moonTable[] = {{{300, -90}, 10}, {{200, -110}, 8}, {{400, -200}, 7}, {{550, -130}, 6}, {{500, -240}, 5}};

}

PlanetSky::PlanetSky() {
    const float height = Engine::get().visibleSize().height;
    auto batch = std::make_shared<SpriteBatch>("planet_ab.png");
    batch->texture()->setNearest(true);
    batch->setPosition(0, height);
    addChild(batch);
    sky = batch->addSprite(planetSky);
    sky->setAnchor({0, 1});
    sky->setPosition(0, -40);
    sky->setScale(skyScale.x, skyScale.y);
    for (const auto& look : moonTable) {
        const int i = int(moons.size());
        moons.push_back(Moon{_typeStage::none, moon[i]}.addTo(*batch, look.place, 1 + i));
        moons.back()->setVisible(false);
    }
    setPosition(0, -height);
    setVisible(false);
}

void PlanetSky::rise(float seconds) {
    setVisible(true);
    run(action::moveTo(seconds, {0, 0}));
}

void PlanetSky::moonsAppear(float seconds) {
    for (std::size_t i = 0; i < moons.size(); i++) {
        Sprite& moon = *moons[i];
        moon.setOpacity(0);
        moon.setVisible(true);
        moon.run(action::fadeTo(seconds, moonlight));
        const float way = moonTable[i].place.x + drift;
        moon.run(action::moveBy(way / 100 * moonTable[i].secondsPer100, {-way, 0}));
    }
}

void PlanetSky::setColor(Color color) {
    Node::setColor(color);
    sky->setColor(color);
}
