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
    {"duneBack", duneBack},
    {"duneLayer1", duneLayer1},
    {"duneLayer2", duneLayer2},
    {"duneLayer3", duneLayer3},
    {"duneSky", duneSky},
    {"duneHaze", duneHaze},
    {"duneSkyBody", duneSkyBody},
    {"duneMetropolisPlanet", duneMetropolisPlanet},
    {"duneIcePlanet", duneIcePlanet},
};

}
