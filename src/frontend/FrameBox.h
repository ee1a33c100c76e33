#pragma once

// A frame of four corners and four edges that may have any size: the world selection shows everything in such boxes.

#include "Sprite.h"

#include <algorithm>
#include <array>

// From a value nearer to another one, by one step at most.
inline float approach(float value, float target, float step) {
    return value + std::clamp(target - value, -step, step);
}

class FrameBox : public Sprite {
public:
    explicit FrameBox(const std::shared_ptr<Texture>& texture); // of the space sheet

    void setBoxSize(Size inner);
    Size getBoxSize() const { return size; }
    // Nearer to a size by so much on each side; true when it is reached.
    bool approachSize(Size target, Size step);

    void setOpacity(std::uint8_t opacity) override;
    void fade(int amount); // less opaque by that

private:
    std::array<std::shared_ptr<Sprite>, 8> pieces; // corners and edges, by the way they face
    Size size;
};
