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
    {"blackBar", 0, blackBar, Kind::paint},
    {"spaceGround", 0, spaceGround, Kind::paint},
    {"flash", 0, flash[0], Kind::paint},
    {"flash", 1, flash[1], Kind::paint},
    {"starSmall", 0, starSmall, Kind::paint},
    {"starBig", 0, starBig, Kind::paint},
    {"scenePicture", 1, scenePicture[1], Kind::paint},
    {"scenePicture", 2, scenePicture[2], Kind::paint},
    {"scenePicture", 3, scenePicture[3], Kind::paint},
    {"scenePicture", 4, scenePicture[4], Kind::paint},
    {"scenePicture", 5, scenePicture[5], Kind::paint},
    {"scenePicture", 6, scenePicture[6], Kind::paint},
    {"scenePicture", 7, scenePicture[7], Kind::paint},
    {"commandShip", 0, commandShip, Kind::paint},
    {"figure", 1, figure[1], Kind::paint},
    {"figure", 2, figure[2], Kind::paint},
    {"figure", 3, figure[3], Kind::paint},
    {"figure", 4, figure[4], Kind::paint},
    {"figure", 5, figure[5], Kind::paint},
    {"shipHull", 0, shipHull, Kind::paint},
    {"shipHatch", 0, shipHatch, Kind::paint},
    {"shipFlame", 0, shipFlame[0], Kind::paint},
    {"shipFlame", 1, shipFlame[1], Kind::paint},
    {"fontOpening", 0, fontOpening, Kind::paint},
};

}
