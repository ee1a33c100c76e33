#pragma once

// The beginners' dunes, where WastelandMiniboss2 is the last enemy.

#include "WastelandDunes.h"

class WastelandC_Beginner_Dunes : public WastelandDunes {
public:
    void initEnemies() override;
    void enter() override;
};
