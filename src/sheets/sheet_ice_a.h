#pragma once

// The pieces of "ice_a.png".

#include "Sheet.h"

namespace sheets::ice_a {

inline constexpr Rect iceHillsSky = {1, 1, 510, 28};
inline constexpr Rect iceHillStripe[] = {{0, 512, 1024, 68}, {0, 580, 1024, 72}, {0, 652, 1024, 88},
                                         {0, 740, 1024, 60}, {0, 800, 1024, 76}, {0, 876, 1024, 78}};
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
