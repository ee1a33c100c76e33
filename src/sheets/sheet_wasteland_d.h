#pragma once

// The pieces of "wasteland_d.png".

#include "Sheet.h"

namespace sheets::wasteland_d {

inline constexpr Rect duneBack = {1, 1, 510, 200};
inline constexpr Rect duneLayer1 = {1, 1, 510, 100};
inline constexpr Rect duneLayer2 = {1, 204, 510, 100};
inline constexpr Rect duneLayer3 = {1, 307, 510, 78};
inline constexpr Rect duneSky = {1, 388, 15, 64};
inline constexpr Rect duneHaze[] = {{18, 388, 493, 8}, {18, 396, 493, 8}, {18, 404, 493, 8}, {18, 412, 493, 8},
                                    {18, 420, 493, 8}, {18, 428, 493, 8}, {18, 436, 493, 8}, {18, 444, 493, 8}};
inline constexpr Rect duneSkyBody = {0, 454, 81, 58};
inline constexpr Rect duneMetropolisPlanet[] = {{82, 454, 35, 35}, {118, 454, 35, 35}};
inline constexpr Rect duneIcePlanet[] = {{154, 454, 30, 30}, {185, 454, 30, 30}};

inline constexpr Piece all[] = {
    {"duneBack", 0, duneBack, Kind::paint},
    {"duneLayer1", 0, duneLayer1, Kind::window},
    {"duneLayer2", 0, duneLayer2, Kind::paint},
    {"duneLayer3", 0, duneLayer3, Kind::paint},
    {"duneSky", 0, duneSky, Kind::paint},
    {"duneHaze", 0, duneHaze[0], Kind::paint},
    {"duneHaze", 1, duneHaze[1], Kind::paint},
    {"duneHaze", 2, duneHaze[2], Kind::paint},
    {"duneHaze", 3, duneHaze[3], Kind::paint},
    {"duneHaze", 4, duneHaze[4], Kind::paint},
    {"duneHaze", 5, duneHaze[5], Kind::paint},
    {"duneHaze", 6, duneHaze[6], Kind::paint},
    {"duneHaze", 7, duneHaze[7], Kind::paint},
    {"duneSkyBody", 0, duneSkyBody, Kind::paint},
    {"duneMetropolisPlanet", 0, duneMetropolisPlanet[0], Kind::paint},
    {"duneMetropolisPlanet", 1, duneMetropolisPlanet[1], Kind::paint},
    {"duneIcePlanet", 0, duneIcePlanet[0], Kind::paint},
    {"duneIcePlanet", 1, duneIcePlanet[1], Kind::paint},
};

}
