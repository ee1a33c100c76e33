#pragma once

// The beginners' cave of ice.

#include "EmptySection.h"

class IceB_Beginner_IceCave : public EmptySection {
public:
    IceB_Beginner_IceCave();
};
