#pragma once

// A round glow that heats or cools what comes near. Only a quarter of it is painted: four of them, mirrored, lie around
// the middle of a holder, whose scale is the glow's. It flickers between two pictures.

#include "Sprite.h"

#include <array>
#include <span>

class RoundGlow {
public:
    // The painted quarter is the upper left one.
    RoundGlow(Sprite& holder, std::span<const Rect, 2> quarterFrames, std::uint8_t opacity = 255);

    void tick(float dt);

private:
    std::span<const Rect, 2> frames;
    std::array<std::shared_ptr<Sprite>, 4> quarters;
    float clock = 0;
    std::size_t frame = 0;
};
