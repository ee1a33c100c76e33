#pragma once

// The beginners' frozen lake, where IceMiniboss is the last enemy.

#include "IceLake.h"

class IceC_Beginner_IcyLake : public IceLake {
public:
    IceC_Beginner_IcyLake();

    void initEnemies() override;
};
