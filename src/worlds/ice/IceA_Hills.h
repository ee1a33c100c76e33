#pragma once

// Frozen hills under the aurora, which rise from below; at last a wall of ice slides up over them and IceMiniboss
// comes. Behind it the road forks: down into the water, or onward over the volcanoes.

#include "EmptySection.h"

class IceA_Hills : public EmptySection {
public:
    enum Path { intoTheWater = 1, overTheVolcanoes = 2 };

    IceA_Hills();

    static float getEnterDuration();
};
