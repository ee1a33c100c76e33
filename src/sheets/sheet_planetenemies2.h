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
    {"lightningBall", 0, lightningBall[0], Kind::paint},
    {"lightningBall", 1, lightningBall[1], Kind::paint},
    {"lightningBall", 2, lightningBall[2], Kind::paint},
    {"lightningBallSplit", 0, lightningBallSplit[0], Kind::paint},
    {"lightningBallSplit", 1, lightningBallSplit[1], Kind::paint},
    {"lightningBallSplit", 2, lightningBallSplit[2], Kind::paint},
    {"lightningDart", 0, lightningDart[0], Kind::paint},
    {"lightningDart", 1, lightningDart[1], Kind::paint},
    {"lightningDart", 2, lightningDart[2], Kind::paint},
    {"electricSphere", 0, electricSphere[0], Kind::paint},
    {"electricSphere", 1, electricSphere[1], Kind::paint},
    {"electricSphere", 2, electricSphere[2], Kind::paint},
    {"electricSphereShot", 0, electricSphereShot[0], Kind::paint},
    {"electricSphereShot", 1, electricSphereShot[1], Kind::paint},
    {"electricSphereShot", 2, electricSphereShot[2], Kind::paint},
};

}
