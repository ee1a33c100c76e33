#pragma once

// The inside of the planet's core: a shaft that leads to its heart. One picture, cut into thin slices that slide from
// side to side, each in its own time, so that its walls ripple; the nearer to the heart, the less.

#include "Sprite.h"

class PlanetF_Core_Wave {
public:
    PlanetF_Core_Wave(SpriteBatch& batch, int z);

    void setWaveOpacity(std::uint8_t opacity);

private:
    std::vector<std::shared_ptr<Sprite>> lines;
};
