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
    {"metalDepthNear", metalDepthNear},
    {"metalDepthFar", metalDepthFar},
    {"metalSpikesA", metalSpikesA},
    {"metalSpikesB", metalSpikesB},
};

}
