#pragma once

// What shooting an enemy down brings: points, a place in the count that makes the stage's rank, an explosion. Every
// enemy of every world ends through this; those that derive from Enemy only name their reward.

#include "GameTypes.h"
#include "Geometry.h"

#include <optional>

struct Reward {
    int points = 0;       // before the multipliers of mode and difficulty
    bool counted = false; // is one of the stage's enemies: they count when they appear and when they are shot down
    std::optional<effecttypes> explosion{};

    void spawned() const;
    // Where its picture stands in the world. What another enemy destroyed explodes, and brings the player nothing.
    void shotDown(Vec2 worldPosition, bool byPlayer = true) const;
};

namespace rewards {
inline constexpr Reward none;
inline constexpr Reward enemy{10, true, effecttypes::bigExplosion}; // the common one
}
