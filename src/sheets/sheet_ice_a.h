#pragma once

// The pieces of "ice_a.png".

#include "Sheet.h"

namespace sheets::ice_a {

inline constexpr Rect iceHillsSky = {1, 1, 510, 28};
inline constexpr Rect iceHillStripe1 = {0, 31, 512, 12};
inline constexpr Rect iceHillStripe2 = {0, 44, 512, 16};
inline constexpr Rect iceHillStripe3 = {0, 61, 512, 19};
inline constexpr Rect iceHillStripe4 = {0, 81, 512, 25};
inline constexpr Rect iceHillStripe5 = {0, 107, 512, 31};
inline constexpr Rect iceHillStripe6 = {0, 139, 512, 49};
inline constexpr Rect iceLowerWall = {1, 190, 510, 135};
inline constexpr Rect iceFloor1 = {0, 328, 512, 25};
inline constexpr Rect iceFloor2 = {0, 353, 512, 25};
inline constexpr Rect iceFloor3 = {0, 378, 512, 25};
inline constexpr Rect iceUnderfloorTop = {1, 406, 510, 25};
inline constexpr Rect iceUnderfloorBand = {1, 434, 510, 10};
inline constexpr Rect iceWallEnd = {0, 446, 90, 65};
inline constexpr Rect iceShore = {92, 447, 300, 50};
inline constexpr Rect moonSmall = {458, 446, 15, 15};
inline constexpr Rect moonFire = {394, 446, 31, 31};
inline constexpr Rect moonFireDone = {394, 478, 31, 31};
inline constexpr Rect moonWater = {426, 446, 31, 31};
inline constexpr Rect moonWaterDone = {426, 478, 31, 31};

inline constexpr Piece all[] = {
    {"iceHillsSky", 0, iceHillsSky, Kind::paint},
    {"iceHillStripe1", 0, iceHillStripe1, Kind::paint},
    {"iceHillStripe2", 0, iceHillStripe2, Kind::paint},
    {"iceHillStripe3", 0, iceHillStripe3, Kind::paint},
    {"iceHillStripe4", 0, iceHillStripe4, Kind::paint},
    {"iceHillStripe5", 0, iceHillStripe5, Kind::paint},
    {"iceHillStripe6", 0, iceHillStripe6, Kind::paint},
    {"iceLowerWall", 0, iceLowerWall, Kind::paint},
    {"iceFloor1", 0, iceFloor1, Kind::paint},
    {"iceFloor2", 0, iceFloor2, Kind::paint},
    {"iceFloor3", 0, iceFloor3, Kind::paint},
    {"iceUnderfloorTop", 0, iceUnderfloorTop, Kind::paint},
    {"iceUnderfloorBand", 0, iceUnderfloorBand, Kind::paint},
    {"iceWallEnd", 0, iceWallEnd, Kind::paint},
    {"iceShore", 0, iceShore, Kind::paint},
    {"moonSmall", 0, moonSmall, Kind::paint},
    {"moonFire", 0, moonFire, Kind::paint},
    {"moonFireDone", 0, moonFireDone, Kind::paint},
    {"moonWater", 0, moonWater, Kind::paint},
    {"moonWaterDone", 0, moonWaterDone, Kind::paint},
};

}
