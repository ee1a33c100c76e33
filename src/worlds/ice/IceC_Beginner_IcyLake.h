#pragma once

// The beginners' frozen lake, where IceMiniboss is the last enemy.

#include "EmptySection.h"

class IceC_Beginner_IcyLake : public EmptyLastSection {
public:
    IceC_Beginner_IcyLake();
};
