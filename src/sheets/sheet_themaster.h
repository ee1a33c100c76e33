#pragma once

// The pieces of "themaster.png".

#include "Sheet.h"

namespace sheets::themaster {

inline constexpr Rect masterLeftSleeve = {361, 379, 50, 40};
inline constexpr Rect masterLeftCuff = {330, 379, 30, 40};
inline constexpr Rect masterLeftWrist[] = {{0, 420, 30, 30},  {31, 420, 30, 30}, {31, 451, 30, 30},
                                           {31, 482, 30, 30}, {0, 451, 30, 30},  {62, 420, 30, 30},
                                           {62, 451, 30, 30}, {62, 482, 30, 30}, {0, 482, 30, 30}};
inline constexpr Rect masterLeftHand[] = {
    {0, 256, 54, 40},   {55, 256, 54, 40},  {110, 256, 54, 40}, {165, 256, 54, 40}, {220, 256, 54, 40},
    {275, 256, 54, 40}, {330, 256, 54, 40}, {385, 256, 54, 40}, {0, 297, 54, 40},   {55, 297, 54, 40},
    {110, 297, 54, 40}, {165, 297, 54, 40}, {275, 297, 54, 40}, {330, 297, 54, 40}, {385, 297, 54, 40},
    {55, 338, 54, 40},  {110, 338, 54, 40}, {165, 338, 54, 40}, {220, 338, 54, 40}, {275, 338, 54, 40},
    {330, 338, 54, 40}, {385, 338, 54, 40}, {0, 379, 54, 40},   {55, 379, 54, 40},  {110, 379, 54, 40},
    {165, 379, 54, 40}, {220, 379, 54, 40}, {275, 379, 54, 40}, {220, 297, 54, 40}, {},
    {0, 338, 54, 40}};
inline constexpr Rect masterLeftVacuum = {148, 164, 54, 50};
inline constexpr Rect masterRightSleeve = {361, 123, 50, 40};
inline constexpr Rect masterRightCuff = {330, 123, 30, 40};
inline constexpr Rect masterRightWrist[] = {{0, 164, 30, 30},  {31, 164, 30, 30}, {31, 195, 30, 30},
                                            {31, 226, 30, 30}, {0, 195, 30, 30},  {62, 164, 30, 30},
                                            {62, 195, 30, 30}, {62, 226, 30, 30}, {0, 226, 30, 30}};
inline constexpr Rect masterRightHand[] = {
    {0, 0, 54, 40},     {55, 0, 54, 40},    {110, 0, 54, 40},   {165, 0, 54, 40},  {220, 0, 54, 40},
    {275, 0, 54, 40},   {330, 0, 54, 40},   {385, 0, 54, 40},   {0, 41, 54, 40},   {55, 41, 54, 40},
    {110, 41, 54, 40},  {165, 41, 54, 40},  {275, 41, 54, 40},  {330, 41, 54, 40}, {385, 41, 54, 40},
    {138, 215, 54, 40}, {110, 82, 54, 40},  {165, 82, 54, 40},  {220, 82, 54, 40}, {275, 82, 54, 40},
    {330, 82, 54, 40},  {385, 82, 54, 40},  {0, 123, 54, 40},   {55, 123, 54, 40}, {110, 123, 54, 40},
    {165, 123, 54, 40}, {220, 123, 54, 40}, {275, 123, 54, 40}, {220, 41, 54, 40}, {},
    {0, 82, 60, 40}};
inline constexpr Rect masterRightVacuum = {93, 164, 54, 50};
inline constexpr Rect vacuumDebris = {93, 215, 44, 40};
inline constexpr Rect suckedPlanet[] = {{203, 164, 68, 68}, {272, 164, 68, 68}, {341, 164, 68, 68},
                                        {410, 164, 68, 68}, {440, 233, 68, 68}, {440, 302, 68, 68}};
inline constexpr Rect thrownPlanet[] = {{449, 449, 30, 30}, {481, 449, 30, 30}, {449, 481, 30, 30}, {481, 481, 30, 30}};
inline constexpr Rect energyWave[] = {{93, 420, 34, 92}, {128, 420, 34, 92}};
inline constexpr Rect fingerShot[] = {{163, 448, 32, 64}, {196, 448, 64, 64}, {260, 448, 80, 64}, {342, 448, 80, 64}};
inline constexpr Rect palmShot[] = {{163, 420, 13, 13}, {163, 434, 13, 13}};
inline constexpr Rect suctionBall[] = {{423, 462, 24, 24}, {423, 487, 24, 24}};
inline constexpr Rect suctionBeam[] = {{423, 448, 24, 6}, {423, 455, 24, 6}};
inline constexpr Rect blackHole[] = {{440, 0, 22, 22}, {440, 23, 22, 22}, {440, 46, 22, 22}, {440, 69, 22, 22}};
inline constexpr Rect energySphere[] = {{463, 0, 22, 22}, {463, 23, 22, 22}, {463, 46, 22, 22}, {463, 69, 22, 22}};
inline constexpr Rect gridLine = {494, 5, 3, 112};

inline constexpr Piece all[] = {
    {"masterLeftSleeve", masterLeftSleeve},
    {"masterLeftCuff", masterLeftCuff},
    {"masterLeftWrist", masterLeftWrist},
    {"masterLeftHand", masterLeftHand},
    {"masterLeftVacuum", masterLeftVacuum},
    {"masterRightSleeve", masterRightSleeve},
    {"masterRightCuff", masterRightCuff},
    {"masterRightWrist", masterRightWrist},
    {"masterRightHand", masterRightHand},
    {"masterRightVacuum", masterRightVacuum},
    {"vacuumDebris", vacuumDebris},
    {"suckedPlanet", suckedPlanet},
    {"thrownPlanet", thrownPlanet},
    {"energyWave", energyWave},
    {"fingerShot", fingerShot},
    {"palmShot", palmShot},
    {"suctionBall", suctionBall},
    {"suctionBeam", suctionBeam},
    {"blackHole", blackHole},
    {"energySphere", energySphere},
    {"gridLine", gridLine},
};

}
