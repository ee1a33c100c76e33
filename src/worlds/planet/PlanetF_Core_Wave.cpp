#include "PlanetF_Core_Wave.h"

#include "sheet_planet_f.h"

namespace {

using sheets::planet_f::coreInterior;

constexpr int numberOfLines = 140;
constexpr float height = 280, scale = height / coreInterior.height;
constexpr float widening = 480 / coreInterior.height * height / coreInterior.width; // it reaches past both edges
constexpr float amplitude = 148;                                                    // and no farther than that
constexpr float pace = 250;                                                         // px per second
constexpr float bends = 3 * 360;

}

PlanetF_Core_Wave::PlanetF_Core_Wave(SpriteBatch& batch, int z) {
    auto wave = batch.addSprite({}, z);
    wave->setPosition(240, 0);
    constexpr float thickness = coreInterior.height / numberOfLines;
    for (int i = 0; i < numberOfLines; ++i) {
        const auto place = float(i);
        auto line =
            wave->addSprite({coreInterior.x, coreInterior.y + place * thickness, coreInterior.width, thickness}, i);
        line->setAnchor({0.5f, 1});
        line->setScale(widening, scale);
        line->setPosition(amplitude * unitVector(place / numberOfLines * bends).x, -place * height / numberOfLines);
        lines.push_back({line});
    }
}

void PlanetF_Core_Wave::tick(float dt) {
    for (Line& line : lines) {
        float x = line.sprite->position().x + (line.toTheRight ? pace : -pace) * dt;
        if (std::abs(x) > amplitude) {
            x = std::copysign(2 * amplitude, x) - x;
            line.toTheRight = !line.toTheRight;
        }
        line.sprite->setPosition(x, line.sprite->position().y);
    }
}

void PlanetF_Core_Wave::setWaveOpacity(std::uint8_t opacity) {
    for (Line& line : lines)
        line.sprite->setOpacity(opacity);
}
