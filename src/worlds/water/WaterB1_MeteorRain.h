#pragma once

// Clouds gather under the moons, a rain of meteors falls through them, and far behind crosses a bomber.

#include "MeteorShower.h"
#include "StageSection.h"
#include "WaterMoons.h"

class WaterB1_MeteorRain : public StageSection {
public:
    WaterB1_MeteorRain();

    void initEnemies() override;

protected:
    void updateSection(float dt) override;

private:
    enum Phase { waiting, moonlight, gathering, shower, afterTheShower, clearing, rising, leaving };
    using Clouds = std::array<std::shared_ptr<ScrollingStripe>, 4>;

    static Clouds makeClouds(SpriteBatch& sky);
    void gatherClouds();
    void clearClouds();
    void rise();

    std::shared_ptr<SpriteBatch> sky, background, enemies;
    std::shared_ptr<Sprite> air, horizon, planet;
    WaterMoons moons;
    Clouds clouds; // the farthest first
    MeteorShower meteors;
};
