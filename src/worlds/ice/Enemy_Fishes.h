#pragma once

// A small fish of one of six kinds. It swims straight, mostly in a shoal.

#include "Enemy_Basic.h"

class Enemy_Fishes : public Enemy_Basic {
public:
    static constexpr int kinds = 6;

    Enemy_Fishes(SpriteBatch& batch, int z, int kind);

    void applyType(int kind); // from 0
};
