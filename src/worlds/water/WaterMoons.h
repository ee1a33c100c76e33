#pragma once

// The moons in the evening sky over the sea and the clouds: other worlds, which fade in and drift to the left.

#include "Sprite.h"

#include <array>

class WaterMoons {
public:
    static constexpr std::uint8_t opacity = 200; // in the end
    static constexpr float fadeSeconds = 2;

    // In a layer in which the play field begins at that y; at z 1, 3 and 4.
    WaterMoons(SpriteBatch& sky, float top);

    void appear();
    void drift(float seconds); // so long the first one takes to cross the screen
    void rise(float seconds, float way);
    void disappear(float seconds);

private:
    std::array<std::shared_ptr<Sprite>, 3> sprites;
};
