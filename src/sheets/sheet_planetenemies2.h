#pragma once

// The pieces of "planetenemies2.png".

#include "Sheet.h"

namespace sheets::planetenemies2 {

inline constexpr Rect lightningBall[] = {{1, 1, 50, 50}, {52, 1, 50, 50}, {103, 1, 50, 50}};
inline constexpr Rect lightningBallSplit[] = {{1, 52, 50, 50}, {52, 52, 50, 50}, {103, 52, 50, 50}};
inline constexpr Rect lightningDart[] = {{1, 103, 50, 10}, {52, 103, 50, 10}, {1, 114, 50, 10}};
inline constexpr Rect electricSphere[] = {{154, 1, 50, 50}, {205, 1, 50, 50}, {154, 52, 50, 50}};
inline constexpr Rect electricSphereShot[] = {{205, 52, 20, 20}, {226, 52, 20, 20}, {205, 73, 20, 20}};

inline constexpr Piece all[] = {
    {"lightningBall", lightningBall},   {"lightningBallSplit", lightningBallSplit}, {"lightningDart", lightningDart},
    {"electricSphere", electricSphere}, {"electricSphereShot", electricSphereShot},
};

}
