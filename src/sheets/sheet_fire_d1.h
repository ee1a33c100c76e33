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
    {"domeFloor", domeFloor},         {"domeFloorBurnt", domeFloorBurnt},
    {"domeWall", domeWall},           {"domeReflection", domeReflection},
    {"domeCrack", domeCrack},         {"domeWallShard", domeWallShard},
    {"domeDebris", domeDebris},       {"kamikaze", kamikaze},
    {"kamikazeWreck", kamikazeWreck},
};

}
