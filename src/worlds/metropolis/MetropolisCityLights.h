#pragma once

// What both last sections of the Metropolis are made of: the skylines of a city at night, on the far and the near shore
// of a bay, which rise once the ship is over them.

#include "LastSection.h"
#include "ScrollingStripe.h"

#include <array>

class MetropolisCityLights : public LastSection {
public:
    MetropolisCityLights();

    void activate() override;

protected:
    static constexpr int skylineCount = 6;
    static constexpr float moonSeconds[] = {96, 57.6f}; // for one way across the screen

    static float baySeconds(); // the same, for what lies between the shores
    void riseUp(float seconds);

    std::shared_ptr<SpriteBatch> scenery;
    std::shared_ptr<Sprite> stars;
    std::array<std::shared_ptr<Sprite>, 2> moons;
    std::shared_ptr<Sprite> farShore, nearShore;                         // hold what stands there
    std::array<std::shared_ptr<ScrollingStripe>, skylineCount> skylines; // the farthest first
};
