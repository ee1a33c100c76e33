#pragma once

// The sky with its moons, which lies below the first two sections of the Planet. It rises with the clouds, darkens over
// the winds, with a far storm on its horizon and shreds of cloud that race both ways, and stays until the red spot has
// covered it.

#include "ScrollingStripe.h"

#include <vector>

class PlanetSky : public Node {
public:
    PlanetSky();

    void rise(float seconds);
    void moonsAppear(float seconds); // and drift away
    void stormGathers();
    void flash(); // a bolt, and the storm glows from within
    void setColor(Color color) override;

private:
    void addStorm(SpriteBatch& batch, int z);

    std::shared_ptr<Sprite> sky, lightning, storm, stormLight;
    std::vector<std::shared_ptr<Sprite>> moons;
    std::vector<std::shared_ptr<ScrollingStripe>> shreds;
};
