#include "PlanetF_Core_Wave.h"

#include "sheet_planet_f.h"

#include <cmath>

namespace {

using sheets::planet_f::coreInterior;

constexpr int numberOfLines = int(coreInterior.height);
constexpr float middle = coreInterior.height / 2;
constexpr float amplitude = 90;  // at the upper and lower edge; the heart stands still
constexpr float turnTime = 1.2f; // seconds from one side to the other
constexpr float bends = 300;     // degrees; the nearer to the heart, the closer they lie

}

PlanetF_Core_Wave::PlanetF_Core_Wave(SpriteBatch& batch, int z) {
    auto wave = batch.addSprite({}, z);
    wave->setPosition(240, 0);
    for (int i = 0; i < numberOfLines; ++i) {
        const auto place = float(i);
        const float away = std::abs(place + 0.5f - middle);
        const float reach = amplitude * away / middle;
        auto line = wave->addSprite({coreInterior.x, coreInterior.y + place, coreInterior.width, 1}, i);
        line->setAnchor({0.5f, 1});
        const Vec2 turn = unitVector(bends * std::log(away + 8));
        line->setPosition(reach * (place < middle ? turn.x : turn.y), -place);
        lines.push_back({line, reach});
    }
}

void PlanetF_Core_Wave::tick(float dt) {
    for (Line& line : lines) {
        const float way = 2 * line.reach / turnTime * dt;
        float x = line.sprite->position().x + (line.toTheRight ? way : -way);
        if (std::abs(x) > line.reach) {
            x = std::copysign(2 * line.reach, x) - x;
            line.toTheRight = !line.toTheRight;
        }
        line.sprite->setPosition(x, line.sprite->position().y);
    }
}

void PlanetF_Core_Wave::setWaveOpacity(std::uint8_t opacity) {
    for (Line& line : lines)
        line.sprite->setOpacity(opacity);
}
