#pragma once

// The beginners' dunes, where WastelandMiniboss2 is the last enemy.

#include "EmptySection.h"

class WastelandC_Beginner_Dunes : public EmptyLastSection {
public:
    WastelandC_Beginner_Dunes();
};
