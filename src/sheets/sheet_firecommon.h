#pragma once

// The pieces of "firecommon.png".

#include "Sheet.h"

namespace sheets::firecommon {

inline constexpr Rect fireSky = {1, 336, 48, 28};
inline constexpr Rect firePlanet = {1, 1, 240, 140};
inline constexpr Rect firePlanetHeat[] = {
    {164, 240, 160, 93}, {1, 240, 160, 93}, {164, 144, 160, 93}, {1, 144, 160, 93}};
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
    {"fireSky", 0, fireSky, Kind::paint},
    {"firePlanet", 0, firePlanet, Kind::paint},
    {"firePlanetHeat", 0, firePlanetHeat[0], Kind::paint},
    {"firePlanetHeat", 1, firePlanetHeat[1], Kind::paint},
    {"firePlanetHeat", 2, firePlanetHeat[2], Kind::paint},
    {"firePlanetHeat", 3, firePlanetHeat[3], Kind::paint},
    {"moonIce", 0, moonIce[0], Kind::paint},
    {"moonIce", 1, moonIce[1], Kind::paint},
    {"moonMetropolis", 0, moonMetropolis[0], Kind::paint},
    {"moonMetropolis", 1, moonMetropolis[1], Kind::paint},
    {"moonWastelandA", 0, moonWastelandA[0], Kind::paint},
    {"moonWastelandA", 1, moonWastelandA[1], Kind::paint},
    {"moonWastelandB", 0, moonWastelandB[0], Kind::paint},
    {"moonWastelandB", 1, moonWastelandB[1], Kind::paint},
    {"moonWater", 0, moonWater[0], Kind::paint},
    {"moonWater", 1, moonWater[1], Kind::paint},
    {"fireCloud", 0, fireCloud[0], Kind::paint},
    {"fireCloud", 1, fireCloud[1], Kind::paint},
    {"fireCloud", 2, fireCloud[2], Kind::paint},
    {"fireBird", 0, fireBird[0], Kind::paint},
    {"fireBird", 1, fireBird[1], Kind::paint},
    {"fireBird", 2, fireBird[2], Kind::paint},
    {"fireBird", 3, fireBird[3], Kind::paint},
    {"fireBird", 4, fireBird[4], Kind::paint},
    {"fireBird", 5, fireBird[5], Kind::paint},
    {"fireBird", 6, fireBird[6], Kind::paint},
    {"fireBirdBall", 0, fireBirdBall[0], Kind::paint},
    {"fireBirdBall", 1, fireBirdBall[1], Kind::paint},
    {"fireBirdBall", 2, fireBirdBall[2], Kind::paint},
    {"fireShip", 0, fireShip[0], Kind::paint},
    {"fireShip", 1, fireShip[1], Kind::paint},
    {"fireShip", 2, fireShip[2], Kind::paint},
    {"fireShip", 3, fireShip[3], Kind::paint},
    {"fireShip", 4, fireShip[4], Kind::paint},
    {"fireShip", 5, fireShip[5], Kind::paint},
    {"fireShip", 6, fireShip[6], Kind::paint},
    {"fireShipTurn", 0, fireShipTurn[0], Kind::paint},
    {"fireShipTurn", 1, fireShipTurn[1], Kind::paint},
    {"fireShipTurn", 2, fireShipTurn[2], Kind::paint},
    {"fireShipShot", 0, fireShipShot[0], Kind::paint},
    {"fireShipShot", 1, fireShipShot[1], Kind::paint},
    {"heatGlowQuarter", 0, heatGlowQuarter[0], Kind::paint},
    {"heatGlowQuarter", 1, heatGlowQuarter[1], Kind::paint},
    {"heatCore", 0, heatCore, Kind::paint},
    {"shieldCore", 0, shieldCore, Kind::paint},
    {"shieldAimedShot", 0, shieldAimedShot, Kind::paint},
    {"shieldPiece", 0, shieldPiece[0], Kind::paint},
    {"shieldPiece", 1, shieldPiece[1], Kind::paint},
    {"shieldPieceShot", 0, shieldPieceShot[0], Kind::paint},
    {"shieldPieceShot", 1, shieldPieceShot[1], Kind::paint},
    {"shieldPieceShot", 2, shieldPieceShot[2], Kind::paint},
};

}
