#pragma once

// Down through the hollow mountain, to its ground and WastelandMiniboss2.

#include "EmptySection.h"

class WastelandC2_Mountain : public EmptySection {
public:
    WastelandC2_Mountain();
};
