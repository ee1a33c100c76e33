#pragma once

// The pieces of "opening.png".

#include "Sheet.h"

namespace sheets::opening {

inline constexpr Rect blackBar = {909, 285, 40, 25};
inline constexpr Rect spaceGround = {909, 311, 40, 25};
inline constexpr Rect flash[] = {{909, 337, 40, 25}, {909, 363, 40, 25}};
inline constexpr Rect starSmall = {959, 99, 1, 1};
inline constexpr Rect starBig = {955, 99, 3, 3};
inline constexpr Rect scenePicture[] = {{},
                                        {1, 1, 400, 250},
                                        {402, 1, 400, 250},
                                        {1, 252, 400, 250},
                                        {402, 252, 400, 250},
                                        {1, 503, 400, 250},
                                        {402, 503, 400, 250},
                                        {1, 754, 400, 250}};
inline constexpr Rect commandShip = {803, 1, 100, 85};
inline constexpr Rect figure[] = {
    {}, {402, 754, 238, 248}, {641, 754, 261, 248}, {803, 603, 158, 150}, {803, 87, 151, 197}, {803, 285, 105, 169}};
inline constexpr Rect shipHull = {904, 53, 72, 33};
inline constexpr Rect shipHatch = {955, 87, 19, 11};
inline constexpr Rect shipFlame[] = {{904, 38, 26, 14}, {931, 31, 44, 21}};
inline constexpr Rect fontOpening = {1011, 1, 12, 687};

inline constexpr Piece all[] = {
    {"blackBar", blackBar},       {"spaceGround", spaceGround}, {"flash", flash},
    {"starSmall", starSmall},     {"starBig", starBig},         {"scenePicture", scenePicture},
    {"commandShip", commandShip}, {"figure", figure},           {"shipHull", shipHull},
    {"shipHatch", shipHatch},     {"shipFlame", shipFlame},     {"fontOpening", fontOpening},
};

}
