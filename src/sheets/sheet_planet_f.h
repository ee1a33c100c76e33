#pragma once

// The pieces of "planet_f.png".

#include "Sheet.h"

namespace sheets::planet_f {

inline constexpr Rect coreInterior = {0, 0, 660, 280};
inline constexpr Rect coreDebris[][4] = {
    // by size, then by kind
    {{0, 281, 42, 50}, {43, 281, 42, 50}, {86, 281, 42, 50}, {129, 281, 26, 50}},
    {{156, 281, 52, 62}, {209, 281, 52, 62}, {262, 281, 52, 62}, {315, 281, 32, 62}},
    {{348, 281, 62, 74}, {411, 281, 62, 74}, {474, 281, 62, 74}, {537, 281, 38, 74}},
    {{576, 281, 73, 86}, {650, 281, 73, 86}, {724, 281, 73, 86}, {798, 281, 44, 86}},
};

inline constexpr Piece all[] = {
    {"coreInterior", coreInterior},
    {"coreDebris", coreDebris},
};

}
