#pragma once

// A storm at sea, over ruins, until a mountain top slides in. There the road forks: down into the mountain, or
// onward to the pyramids.

#include "EmptySection.h"

class WastelandB_Storm : public EmptySection {
public:
    enum Path { intoTheMountain = 1, toThePyramids = 2 };

    WastelandB_Storm();
};
