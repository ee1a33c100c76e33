#pragma once

// The beginners' lake. WaterMiniboss, the stern of a battleship, is the last enemy.

#include "EmptySection.h"

class WaterC_Beginner_Lake : public EmptyLastSection {
public:
    WaterC_Beginner_Lake();
};
