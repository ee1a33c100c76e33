#pragma once

// The aurora as the ice of the lake mirrors it. It is cut into upright slices whose lower ends rise and fall one after
// the other, so that a wave runs through it.

#include "Sprite.h"

#include <vector>

class IceD_IcyLake_Aurora {
public:
    IceD_IcyLake_Aurora(SpriteBatch& lake, Vec2 place, int z);

    void startAnimation(); // it fades in
    void tick(float dt);

private:
    std::vector<std::shared_ptr<Sprite>> slices;
    bool started = false;
    float clock = 0;
};
