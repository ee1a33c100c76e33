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
        const float start = place < middle ? turn.x : turn.y, firstTurn = turnTime * (1 + start) / 2;
        line->setPosition(reach * start, -place);
        line->run(action::repeatForever(
            action::sequence({action::moveTo(firstTurn, {-reach, -place}), action::moveTo(turnTime, {reach, -place}),
                              action::moveTo(turnTime - firstTurn, line->position())})));
        lines.push_back(line);
    }
}

void PlanetF_Core_Wave::setWaveOpacity(std::uint8_t opacity) {
    for (const auto& line : lines)
        line->setOpacity(opacity);
}
