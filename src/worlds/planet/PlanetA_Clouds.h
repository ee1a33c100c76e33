#pragma once

// Down through a sky of moons and big clouds, which begin to flash.

#include "StageSection.h"

#include <array>

class PlanetSky;

class PlanetA_Clouds : public StageSection {
public:
    explicit PlanetA_Clouds(PlanetSky& sky);

    void initEnemies() override;
    void enter() override;

protected:
    void updateSection(float dt) override;

private:
    enum Phase { rising, appearing, darkening, thinning, lastClouds, gone };

    struct Cloud {
        std::shared_ptr<Sprite> sprite;
        int kind = 0;
        bool flashes = false;
        float clock = 0, flickerClock = 0;
        int picture = 0; // 1 is the bright one
    };
    struct Layer {
        std::vector<Cloud> clouds;
        int last = -1, kind = 0; // of the cloud that was sent last
        bool startsRight = false;
        float clock = 0;
    };

    void addFloor();
    void setCloudsOpacity(std::uint8_t opacity);
    void updateClouds(float dt);
    void send(Layer& layer, Cloud& cloud);
    void flash(Cloud& cloud, float dt);
    bool allCloudsDone() const;

    PlanetSky& sky;
    std::shared_ptr<SpriteBatch> scenery, enemies, currents;
    std::shared_ptr<Sprite> floor;
    std::array<Layer, 3> layers; // the farthest first
    int flashingLayers = 0;
};
