#pragma once

// Clouds are heaps of round puffs; the one that stands out farthest is seen, each is lit from the upper left.

#include "Geometry.h"

#include <vector>

struct Puff {
    Vec2 at;
    float wide, high;
    float front = 0; // stands out farther than its size says
};

class Heap {
public:
    struct Spot {
        float cover = 0; // 0 at the heap's edge, 1 well inside
        float light = 0;
    };

    std::vector<Puff> puffs;
    int period = 0; // the width after which it repeats
    int seed = 0;
    float ragged = 5;

    Spot at(float x, float y) const;
};
