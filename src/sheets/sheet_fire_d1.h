#pragma once

// The pieces of "fire_d1.png".

#include "Sheet.h"

namespace sheets::fire_d1 {

inline constexpr Rect domeFloor[] = {{1, 64, 510, 8},   {1, 73, 510, 23},  {1, 97, 510, 28},
                                     {1, 126, 510, 32}, {1, 159, 510, 41}, {1, 201, 510, 15}};
inline constexpr Rect domeFloorBurnt[] = {{1, 217, 510, 8},  {1, 226, 510, 23}, {1, 250, 510, 28},
                                          {1, 279, 510, 32}, {1, 312, 510, 41}, {1, 354, 510, 15}};
inline constexpr Rect domeWall = {1, 371, 120, 140};
inline constexpr Rect domeReflection = {122, 371, 146, 100};
inline constexpr Rect domeCrack = {270, 371, 240, 14};
inline constexpr Rect domeWallShard[] = {{269, 386, 25, 21}, {295, 386, 25, 21}, {321, 386, 25, 21},
                                         {347, 386, 25, 21}, {373, 386, 25, 21}, {399, 386, 25, 21},
                                         {425, 386, 25, 21}, {451, 386, 25, 21}, {477, 386, 25, 21}};
inline constexpr Rect domeDebris[] = {{269, 408, 47, 47}, {317, 408, 47, 47}, {365, 408, 47, 47}};
inline constexpr Rect kamikaze = {122, 474, 48, 30};
inline constexpr Rect kamikazeWreck[] = {{171, 474, 48, 30}, {220, 474, 48, 30}};

inline constexpr Piece all[] = {
    {"domeFloor", 0, domeFloor[0], Kind::paint},
    {"domeFloor", 1, domeFloor[1], Kind::paint},
    {"domeFloor", 2, domeFloor[2], Kind::paint},
    {"domeFloor", 3, domeFloor[3], Kind::paint},
    {"domeFloor", 4, domeFloor[4], Kind::paint},
    {"domeFloor", 5, domeFloor[5], Kind::paint},
    {"domeFloorBurnt", 0, domeFloorBurnt[0], Kind::paint},
    {"domeFloorBurnt", 1, domeFloorBurnt[1], Kind::paint},
    {"domeFloorBurnt", 2, domeFloorBurnt[2], Kind::paint},
    {"domeFloorBurnt", 3, domeFloorBurnt[3], Kind::paint},
    {"domeFloorBurnt", 4, domeFloorBurnt[4], Kind::paint},
    {"domeFloorBurnt", 5, domeFloorBurnt[5], Kind::paint},
    {"domeWall", 0, domeWall, Kind::paint},
    {"domeReflection", 0, domeReflection, Kind::paint},
    {"domeCrack", 0, domeCrack, Kind::paint},
    {"domeWallShard", 0, domeWallShard[0], Kind::paint},
    {"domeWallShard", 1, domeWallShard[1], Kind::paint},
    {"domeWallShard", 2, domeWallShard[2], Kind::paint},
    {"domeWallShard", 3, domeWallShard[3], Kind::paint},
    {"domeWallShard", 4, domeWallShard[4], Kind::paint},
    {"domeWallShard", 5, domeWallShard[5], Kind::paint},
    {"domeWallShard", 6, domeWallShard[6], Kind::paint},
    {"domeWallShard", 7, domeWallShard[7], Kind::paint},
    {"domeWallShard", 8, domeWallShard[8], Kind::paint},
    {"domeDebris", 0, domeDebris[0], Kind::paint},
    {"domeDebris", 1, domeDebris[1], Kind::paint},
    {"domeDebris", 2, domeDebris[2], Kind::paint},
    {"kamikaze", 0, kamikaze, Kind::paint},
    {"kamikazeWreck", 0, kamikazeWreck[0], Kind::paint},
    {"kamikazeWreck", 1, kamikazeWreck[1], Kind::paint},
};

}
