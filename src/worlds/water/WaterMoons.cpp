#include "WaterMoons.h"

#include "Moon.h"
#include "sheet_water_b1b2.h"

namespace {

using namespace sheets::water_b1b2;

struct DriftingMoon {
    Moon moon;
    Vec2 place;
    int z;
    float way, slowness;
};
constexpr DriftingMoon moons[] = {
    {{_typeStage::fire, fireMoon, fireMoonCleared}, {210, -70}, 1, -120, 2},
    {{_typeStage::wasteland, wastelandMoon, wastelandMoonCleared}, {120, -40}, 3, -480, 1},
    {{_typeStage::ice, iceMoon, iceMoonCleared}, {450, -45}, 4, -240, 2}};

}

WaterMoons::WaterMoons(SpriteBatch& sky, float top) {
    for (std::size_t i = 0; i < sprites.size(); i++) {
        sprites[i] = moons[i].moon.addTo(sky, moons[i].place + Vec2{0, top}, moons[i].z);
        sprites[i]->setOpacity(0);
    }
}

void WaterMoons::appear() {
    for (auto& sprite : sprites)
        sprite->run(action::fadeTo(fadeSeconds, opacity));
}

void WaterMoons::drift(float seconds) {
    for (std::size_t i = 0; i < sprites.size(); i++)
        sprites[i]->run(action::moveBy(seconds * moons[i].slowness, {moons[i].way, 0}));
}

void WaterMoons::rise(float seconds, float way) {
    for (auto& sprite : sprites)
        sprite->run(action::moveBy(seconds, {0, way}));
}

void WaterMoons::disappear(float seconds) {
    for (auto& sprite : sprites)
        sprite->run(action::fadeOut(seconds));
}
