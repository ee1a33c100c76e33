#pragma once

// The sky with its moons, which lies below the first two sections of the Planet. It rises with the clouds, darkens over
// the winds and stays until the red spot has covered it.

#include "Sprite.h"

#include <vector>

class PlanetSky : public Node {
public:
    PlanetSky();

    void rise(float seconds);
    void moonsAppear(float seconds); // and drift away
    void setColor(Color color) override;

private:
    std::shared_ptr<Sprite> sky;
    std::vector<std::shared_ptr<Sprite>> moons;
};
