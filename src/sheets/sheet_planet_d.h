#pragma once

// The pieces of "planet_d.png".

#include "Sheet.h"

namespace sheets::planet_d {

inline constexpr Rect metalDepthNear[] = {
    {1, 332, 75, 75}, {77, 332, 75, 75}, {153, 332, 75, 75}, {1, 408, 75, 75}, {77, 408, 75, 75}};
inline constexpr Rect metalDepthFar[] = {
    {202, 450, 61, 61}, {264, 450, 61, 61}, {326, 450, 61, 61}, {388, 450, 61, 61}, {450, 450, 61, 61}};
inline constexpr Rect metalSpikesA[] = {{229, 332, 68, 41}, {298, 332, 68, 43}, {369, 332, 67, 49}, {437, 299, 63, 55}};
inline constexpr Rect metalSpikesB[] = {{229, 376, 70, 42}, {300, 376, 68, 49}, {369, 382, 61, 56}, {437, 355, 57, 65}};

inline constexpr Piece all[] = {
    {"metalDepthNear", 0, metalDepthNear[0], Kind::paint},
    {"metalDepthNear", 1, metalDepthNear[1], Kind::paint},
    {"metalDepthNear", 2, metalDepthNear[2], Kind::paint},
    {"metalDepthNear", 3, metalDepthNear[3], Kind::paint},
    {"metalDepthNear", 4, metalDepthNear[4], Kind::paint},
    {"metalDepthFar", 0, metalDepthFar[0], Kind::paint},
    {"metalDepthFar", 1, metalDepthFar[1], Kind::paint},
    {"metalDepthFar", 2, metalDepthFar[2], Kind::paint},
    {"metalDepthFar", 3, metalDepthFar[3], Kind::paint},
    {"metalDepthFar", 4, metalDepthFar[4], Kind::paint},
    {"metalSpikesA", 0, metalSpikesA[0], Kind::paint},
    {"metalSpikesA", 1, metalSpikesA[1], Kind::paint},
    {"metalSpikesA", 2, metalSpikesA[2], Kind::paint},
    {"metalSpikesA", 3, metalSpikesA[3], Kind::paint},
    {"metalSpikesB", 0, metalSpikesB[0], Kind::paint},
    {"metalSpikesB", 1, metalSpikesB[1], Kind::paint},
    {"metalSpikesB", 2, metalSpikesB[2], Kind::paint},
    {"metalSpikesB", 3, metalSpikesB[3], Kind::paint},
};

}
