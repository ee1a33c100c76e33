#pragma once

// A small fish of one of six kinds. It swims straight, mostly in a shoal.

#include "Enemy_Basic.h"
#include "Wave.h"

#include <array>

class Enemy_Fishes : public Enemy_Basic {
public:
    static constexpr int kinds = 6;

    Enemy_Fishes(SpriteBatch& batch, int z, int kind);

    void applyType(int kind); // from 0
    static void takeAnyKind(Enemy& fish);
};

// A shoal, as rows of a wave script: so many fishes, whose names follow one another and which all swim the same way. A
// rule tells when and where the i-th one begins.
struct FishStart {
    float time;
    Vec2 place;
};
template <int count, class Rule>
constexpr std::array<Wave, count> shoal(int firstFish, int wave, std::initializer_list<Leg> way, Rule rule) {
    std::array<Wave, count> rows;
    for (int i = 0; i < count; i++) {
        const FishStart start = rule(i);
        rows[i] = {start.time, firstFish + i, wave, start.place, way, Enemy_Fishes::takeAnyKind};
    }
    return rows;
}
