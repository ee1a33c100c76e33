#pragma once

// The pieces of "firecommon.png".

#include "Sheet.h"

namespace sheets::firecommon {

inline constexpr Rect fireSky = {1, 336, 48, 28};
inline constexpr Rect firePlanet[] = {
    {1, 513, 480, 280}, {517, 1, 480, 280}, {517, 282, 480, 280}, {517, 563, 480, 280}};
inline constexpr Rect moonIce[] = {{390, 84, 59, 59}, {452, 84, 59, 59}};
inline constexpr Rect moonMetropolis[] = {{411, 197, 31, 31}, {443, 197, 31, 31}};
inline constexpr Rect moonWastelandA[] = {{327, 146, 39, 39}, {369, 146, 39, 39}};
inline constexpr Rect moonWastelandB[] = {{327, 188, 39, 39}, {369, 188, 39, 39}};
inline constexpr Rect moonWater[] = {{410, 146, 49, 49}, {462, 146, 49, 49}};
inline constexpr Rect fireCloud[] = {{244, 0, 145, 46}, {244, 47, 145, 46}, {244, 94, 145, 46}};
inline constexpr Rect fireBird[] = {{0, 393, 80, 69},   {81, 393, 80, 69},  {162, 393, 80, 69}, {243, 393, 80, 69},
                                    {324, 393, 80, 69}, {405, 393, 80, 69}, {405, 323, 80, 69}};
inline constexpr Rect fireBirdBall[] = {{496, 323, 20, 20}, {496, 344, 20, 20}, {496, 365, 20, 20}};
inline constexpr Rect fireShip[] = {{306, 463, 50, 40}, {255, 463, 50, 40}, {204, 463, 50, 40}, {153, 463, 50, 40},
                                    {102, 463, 50, 40}, {51, 463, 50, 40},  {0, 463, 50, 40}};
inline constexpr Rect fireShipTurn[] = {{357, 463, 50, 40}, {408, 463, 50, 40}, {459, 463, 50, 40}};
inline constexpr Rect fireShipShot[] = {{0, 373, 29, 9}, {0, 383, 29, 9}};
inline constexpr Rect heatGlowQuarter[] = {{327, 229, 92, 92}, {420, 229, 92, 92}};
inline constexpr Rect heatCore = {51, 336, 30, 30};
inline constexpr Rect shieldCore = {390, 0, 80, 60};
inline constexpr Rect shieldAimedShot = {390, 61, 50, 10};
inline constexpr Rect shieldPiece[] = {{471, 0, 30, 30}, {471, 30, 30, 30}};
inline constexpr Rect shieldPieceShot[] = {{441, 61, 30, 8}, {441, 70, 30, 8}, {472, 61, 30, 8}};

inline constexpr Piece all[] = {
    {"fireSky", fireSky},
    {"firePlanet", firePlanet},
    {"moonIce", moonIce},
    {"moonMetropolis", moonMetropolis},
    {"moonWastelandA", moonWastelandA},
    {"moonWastelandB", moonWastelandB},
    {"moonWater", moonWater},
    {"fireCloud", fireCloud},
    {"fireBird", fireBird},
    {"fireBirdBall", fireBirdBall},
    {"fireShip", fireShip},
    {"fireShipTurn", fireShipTurn},
    {"fireShipShot", fireShipShot},
    {"heatGlowQuarter", heatGlowQuarter},
    {"heatCore", heatCore},
    {"shieldCore", shieldCore},
    {"shieldAimedShot", shieldAimedShot},
    {"shieldPiece", shieldPiece},
    {"shieldPieceShot", shieldPieceShot},
};

}
