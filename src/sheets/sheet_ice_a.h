#pragma once

// The pieces of "ice_a.png".

#include "Sheet.h"

namespace sheets::ice_a {

inline constexpr Rect iceHillsSky = {1, 1, 510, 28};
inline constexpr Rect iceHillStripe[] = {{0, 31, 512, 12}, {0, 44, 512, 16},  {0, 61, 512, 19},
                                         {0, 81, 512, 25}, {0, 107, 512, 31}, {0, 139, 512, 49}};
inline constexpr Rect iceLowerWall = {1, 190, 510, 135};
inline constexpr Rect iceFloor[] = {{0, 328, 512, 25}, {0, 353, 512, 25}, {0, 378, 512, 25}};
inline constexpr Rect iceUnderfloorTop = {1, 406, 510, 25};
inline constexpr Rect iceUnderfloorBand = {1, 434, 510, 10};
inline constexpr Rect iceWallEnd = {0, 446, 90, 65};
inline constexpr Rect iceShore = {92, 447, 300, 50};
inline constexpr Rect moonSmall = {458, 446, 15, 15};
inline constexpr Rect moonFire[] = {{394, 446, 31, 31}, {394, 478, 31, 31}};
inline constexpr Rect moonWater[] = {{426, 446, 31, 31}, {426, 478, 31, 31}};

inline constexpr Piece all[] = {
    {"iceHillsSky", iceHillsSky},
    {"iceHillStripe", iceHillStripe},
    {"iceLowerWall", iceLowerWall},
    {"iceFloor", iceFloor},
    {"iceUnderfloorTop", iceUnderfloorTop},
    {"iceUnderfloorBand", iceUnderfloorBand},
    {"iceWallEnd", iceWallEnd},
    {"iceShore", iceShore},
    {"moonSmall", moonSmall},
    {"moonFire", moonFire},
    {"moonWater", moonWater},
};

}
