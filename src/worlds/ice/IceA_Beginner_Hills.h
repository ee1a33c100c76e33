#pragma once

// The beginners' frozen hills, without a fork.

#include "EmptySection.h"

class IceA_Beginner_Hills : public EmptySection {
public:
    IceA_Beginner_Hills();

    static float getEnterDuration();
};
