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
    {"masterLeftSleeve", 0, masterLeftSleeve, Kind::paint},
    {"masterLeftCuff", 0, masterLeftCuff, Kind::paint},
    {"masterLeftWrist", 0, masterLeftWrist[0], Kind::paint},
    {"masterLeftWrist", 1, masterLeftWrist[1], Kind::paint},
    {"masterLeftWrist", 2, masterLeftWrist[2], Kind::paint},
    {"masterLeftWrist", 3, masterLeftWrist[3], Kind::paint},
    {"masterLeftWrist", 4, masterLeftWrist[4], Kind::paint},
    {"masterLeftWrist", 5, masterLeftWrist[5], Kind::paint},
    {"masterLeftWrist", 6, masterLeftWrist[6], Kind::paint},
    {"masterLeftWrist", 7, masterLeftWrist[7], Kind::paint},
    {"masterLeftWrist", 8, masterLeftWrist[8], Kind::paint},
    {"masterLeftHand", 0, masterLeftHand[0], Kind::paint},
    {"masterLeftHand", 1, masterLeftHand[1], Kind::paint},
    {"masterLeftHand", 2, masterLeftHand[2], Kind::paint},
    {"masterLeftHand", 3, masterLeftHand[3], Kind::paint},
    {"masterLeftHand", 4, masterLeftHand[4], Kind::paint},
    {"masterLeftHand", 5, masterLeftHand[5], Kind::paint},
    {"masterLeftHand", 6, masterLeftHand[6], Kind::paint},
    {"masterLeftHand", 7, masterLeftHand[7], Kind::paint},
    {"masterLeftHand", 8, masterLeftHand[8], Kind::paint},
    {"masterLeftHand", 9, masterLeftHand[9], Kind::paint},
    {"masterLeftHand", 10, masterLeftHand[10], Kind::paint},
    {"masterLeftHand", 11, masterLeftHand[11], Kind::paint},
    {"masterLeftHand", 12, masterLeftHand[12], Kind::paint},
    {"masterLeftHand", 13, masterLeftHand[13], Kind::paint},
    {"masterLeftHand", 14, masterLeftHand[14], Kind::paint},
    {"masterLeftHand", 15, masterLeftHand[15], Kind::paint},
    {"masterLeftHand", 16, masterLeftHand[16], Kind::paint},
    {"masterLeftHand", 17, masterLeftHand[17], Kind::paint},
    {"masterLeftHand", 18, masterLeftHand[18], Kind::paint},
    {"masterLeftHand", 19, masterLeftHand[19], Kind::paint},
    {"masterLeftHand", 20, masterLeftHand[20], Kind::paint},
    {"masterLeftHand", 21, masterLeftHand[21], Kind::paint},
    {"masterLeftHand", 22, masterLeftHand[22], Kind::paint},
    {"masterLeftHand", 23, masterLeftHand[23], Kind::paint},
    {"masterLeftHand", 24, masterLeftHand[24], Kind::paint},
    {"masterLeftHand", 25, masterLeftHand[25], Kind::paint},
    {"masterLeftHand", 26, masterLeftHand[26], Kind::paint},
    {"masterLeftHand", 27, masterLeftHand[27], Kind::paint},
    {"masterLeftHand", 28, masterLeftHand[28], Kind::paint},
    {"masterLeftHand", 30, masterLeftHand[30], Kind::paint},
    {"masterLeftVacuum", 0, masterLeftVacuum, Kind::paint},
    {"masterRightSleeve", 0, masterRightSleeve, Kind::paint},
    {"masterRightCuff", 0, masterRightCuff, Kind::paint},
    {"masterRightWrist", 0, masterRightWrist[0], Kind::paint},
    {"masterRightWrist", 1, masterRightWrist[1], Kind::paint},
    {"masterRightWrist", 2, masterRightWrist[2], Kind::paint},
    {"masterRightWrist", 3, masterRightWrist[3], Kind::paint},
    {"masterRightWrist", 4, masterRightWrist[4], Kind::paint},
    {"masterRightWrist", 5, masterRightWrist[5], Kind::paint},
    {"masterRightWrist", 6, masterRightWrist[6], Kind::paint},
    {"masterRightWrist", 7, masterRightWrist[7], Kind::paint},
    {"masterRightWrist", 8, masterRightWrist[8], Kind::paint},
    {"masterRightHand", 0, masterRightHand[0], Kind::paint},
    {"masterRightHand", 1, masterRightHand[1], Kind::paint},
    {"masterRightHand", 2, masterRightHand[2], Kind::paint},
    {"masterRightHand", 3, masterRightHand[3], Kind::paint},
    {"masterRightHand", 4, masterRightHand[4], Kind::paint},
    {"masterRightHand", 5, masterRightHand[5], Kind::paint},
    {"masterRightHand", 6, masterRightHand[6], Kind::paint},
    {"masterRightHand", 7, masterRightHand[7], Kind::paint},
    {"masterRightHand", 8, masterRightHand[8], Kind::paint},
    {"masterRightHand", 9, masterRightHand[9], Kind::paint},
    {"masterRightHand", 10, masterRightHand[10], Kind::paint},
    {"masterRightHand", 11, masterRightHand[11], Kind::paint},
    {"masterRightHand", 12, masterRightHand[12], Kind::paint},
    {"masterRightHand", 13, masterRightHand[13], Kind::paint},
    {"masterRightHand", 14, masterRightHand[14], Kind::paint},
    {"masterRightHand", 15, masterRightHand[15], Kind::paint},
    {"masterRightHand", 16, masterRightHand[16], Kind::paint},
    {"masterRightHand", 17, masterRightHand[17], Kind::paint},
    {"masterRightHand", 18, masterRightHand[18], Kind::paint},
    {"masterRightHand", 19, masterRightHand[19], Kind::paint},
    {"masterRightHand", 20, masterRightHand[20], Kind::paint},
    {"masterRightHand", 21, masterRightHand[21], Kind::paint},
    {"masterRightHand", 22, masterRightHand[22], Kind::paint},
    {"masterRightHand", 23, masterRightHand[23], Kind::paint},
    {"masterRightHand", 24, masterRightHand[24], Kind::paint},
    {"masterRightHand", 25, masterRightHand[25], Kind::paint},
    {"masterRightHand", 26, masterRightHand[26], Kind::paint},
    {"masterRightHand", 27, masterRightHand[27], Kind::paint},
    {"masterRightHand", 28, masterRightHand[28], Kind::paint},
    {"masterRightHand", 30, masterRightHand[30], Kind::paint},
    {"masterRightVacuum", 0, masterRightVacuum, Kind::paint},
    {"vacuumDebris", 0, vacuumDebris, Kind::paint},
    {"suckedPlanet", 0, suckedPlanet[0], Kind::paint},
    {"suckedPlanet", 1, suckedPlanet[1], Kind::paint},
    {"suckedPlanet", 2, suckedPlanet[2], Kind::paint},
    {"suckedPlanet", 3, suckedPlanet[3], Kind::paint},
    {"suckedPlanet", 4, suckedPlanet[4], Kind::paint},
    {"suckedPlanet", 5, suckedPlanet[5], Kind::paint},
    {"thrownPlanet", 0, thrownPlanet[0], Kind::paint},
    {"thrownPlanet", 1, thrownPlanet[1], Kind::paint},
    {"thrownPlanet", 2, thrownPlanet[2], Kind::paint},
    {"thrownPlanet", 3, thrownPlanet[3], Kind::paint},
    {"energyWave", 0, energyWave[0], Kind::paint},
    {"energyWave", 1, energyWave[1], Kind::paint},
    {"fingerShot", 0, fingerShot[0], Kind::paint},
    {"fingerShot", 1, fingerShot[1], Kind::paint},
    {"fingerShot", 2, fingerShot[2], Kind::paint},
    {"fingerShot", 3, fingerShot[3], Kind::paint},
    {"palmShot", 0, palmShot[0], Kind::paint},
    {"palmShot", 1, palmShot[1], Kind::paint},
    {"suctionBall", 0, suctionBall[0], Kind::paint},
    {"suctionBall", 1, suctionBall[1], Kind::paint},
    {"suctionBeam", 0, suctionBeam[0], Kind::paint},
    {"suctionBeam", 1, suctionBeam[1], Kind::paint},
    {"blackHole", 0, blackHole[0], Kind::paint},
    {"blackHole", 1, blackHole[1], Kind::paint},
    {"blackHole", 2, blackHole[2], Kind::paint},
    {"blackHole", 3, blackHole[3], Kind::paint},
    {"energySphere", 0, energySphere[0], Kind::paint},
    {"energySphere", 1, energySphere[1], Kind::paint},
    {"energySphere", 2, energySphere[2], Kind::paint},
    {"energySphere", 3, energySphere[3], Kind::paint},
    {"gridLine", 0, gridLine, Kind::paint},
};

}
