#pragma once

// One depth of the storm around the red spot: stripes of cloud that stream sideways while they all rise. Those that
// have left the screen come again from below. While there is a thunderstorm they flash.

#include "ScrollingStripe.h"

#include <span>
#include <vector>

class PlanetC_OneCloudLayer {
public:
    struct Look {
        std::span<const Rect> pictures; // the second one is lit
        int stripes;
        Vec2 scale;
        float streamSeconds, pace; // across the screen, and upwards for 100 px
        std::uint8_t opacity;
        std::uint32_t flashOdds; // one tick in so many
    };

    PlanetC_OneCloudLayer(SpriteBatch& batch, const Look& look, ScrollDirection wind, int z);

    void appear(float seconds);
    void fadeOut(float seconds);
    void hide() { holder->setVisible(false); }
    // A stripe has left when it is wholly above `top`.
    void tick(float dt, float top, bool comesAgain, bool flashes);

private:
    struct Stripe {
        std::shared_ptr<ScrollingStripe> sprite;
        bool flashes = false;
        float clock = 0, flickerClock = 0;
        std::size_t picture = 0;
    };

    void flash(Stripe& stripe, float dt);

    const Look& look;
    std::shared_ptr<Sprite> holder;
    std::vector<Stripe> stripes;
};
