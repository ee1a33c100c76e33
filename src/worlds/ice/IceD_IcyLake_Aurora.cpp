#include "IceD_IcyLake_Aurora.h"

#include "sheet_ice_d.h"

#include <algorithm>

namespace {

using namespace sheets::ice_d;

constexpr float sliceWidth = 11, stretch = 1.4f;
constexpr float amplitude = 8, degreesPerSlice = 5, waveSeconds = 2;
constexpr std::uint8_t brightest = 75;
constexpr float fadeSeconds = 2;

}

IceD_IcyLake_Aurora::IceD_IcyLake_Aurora(SpriteBatch& lake, Vec2 place, int z) {
    for (float x = 0; x < lakeAurora.width; x += sliceWidth) {
        auto slice = lake.addSprite({}, z);
        slice->setAnchor({0, 1});
        slice->setScaleY(stretch);
        slice->setPosition(place + Vec2{x, 0});
        slice->setOpacity(0);
        slices.push_back(std::move(slice));
    }
}

void IceD_IcyLake_Aurora::startAnimation() {
    started = true;
    for (auto& slice : slices)
        slice->run(action::fadeTo(fadeSeconds, brightest));
}

void IceD_IcyLake_Aurora::tick(float dt) {
    if (!started)
        return;
    clock += dt;
    for (std::size_t i = 0; i < slices.size(); i++) {
        const float x = sliceWidth * float(i), degrees = degreesPerSlice * float(i) + 360 * clock / waveSeconds;
        const float cut = (1 - unitVector(degrees).x) / 2 * amplitude;
        slices[i]->setTextureRect({lakeAurora.x + x, lakeAurora.y + cut, std::min(sliceWidth, lakeAurora.width - x),
                                   lakeAurora.height - cut});
    }
}
