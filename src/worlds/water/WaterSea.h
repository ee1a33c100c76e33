#pragma once

// The open sea in the evening, which comes up from below as the ship sinks towards it: rows of waves under a hazy sky,
// the nearer the higher, faster and darker. It is the scenery of WaterB2_Tsunami and of WaterA_Beginner_Sea.

#include "ScrollingStripe.h"
#include "StageSection.h"
#include "WaterMoons.h"

class WaterSea : public StageSection {
protected:
    static constexpr float enterSeconds = 1.7f;

    explicit WaterSea(float top); // where the play field begins in its layers

    void showSky(float crossingSeconds); // the moons' and the planet's, and how long the first moon crosses it

    std::shared_ptr<SpriteBatch> sky, sea, enemies;
    std::shared_ptr<Sprite> sunlight; // its path on the water
    std::vector<std::shared_ptr<ScrollingStripe>>
        waves; // the farthest first; there is room behind the second one, at z 1

private:
    void addWaves();

    float top;
    WaterMoons moons;
    std::shared_ptr<Sprite> planet;
};
