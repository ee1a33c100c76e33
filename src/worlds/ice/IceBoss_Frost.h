#pragma once

// What IceBoss does to the lake below it: streaks of frost spread over the ice, and chips of it fly up under its feet.

#include "Sprite.h"

#include <array>

class IceBoss_Frost {
public:
    static constexpr int streakCount = 4, chipCount = 6;

    IceBoss_Frost(SpriteBatch& batch, int streakZ, int chipZ); // each takes as many as there are

    void spread();
    void melt();
    void tick(float dt);

private:
    enum class Phase { none, spreading, there };
    struct Chip {
        std::shared_ptr<Sprite> sprite;
        int picture = 0, picturesLeft = 0;
    };
    void updateChip(Chip& chip, Vec2 foot);

    std::array<std::shared_ptr<Sprite>, streakCount> streaks;
    std::array<Chip, chipCount> chips;
    Phase phase = Phase::none;
    float clock = 0;
};
