#pragma once

// A small volcano on a mountain range that slides past without end: a column of steam rises from it and throws a lump
// out. It erupts on the range and on its copy at once, so that nobody sees where they meet.

#include "Sprite.h"

#include <array>

class IceB1_Cryovolcanoes_Cryovolcano {
public:
    IceB1_Cryovolcanoes_Cryovolcano(Sprite& range, Vec2 place, float rotation, float scale);

    void setLook(Color color, std::uint8_t opacity);

    bool readyToShoot() const { return clock < 0; }
    void shoot() { clock = 0; }
    void tick(float dt);

private:
    struct Crater {
        std::shared_ptr<Sprite> plume, blast;
    };

    std::array<Crater, 2> craters;
    float clock = -1; // seconds since the eruption began
    float sideways;   // how far the lump drifts
};
