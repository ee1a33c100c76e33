#pragma once

// The pieces of "icecommon.png".

#include "Sheet.h"

namespace sheets::icecommon {

inline constexpr Rect iceShip[] = {
    {280, 0, 69, 49}, {210, 0, 69, 49}, {140, 0, 69, 49}, {70, 0, 69, 49}, {0, 0, 69, 49}};
inline constexpr Rect iceShipTurn[] = {{350, 0, 69, 49}, {420, 0, 69, 49}, {0, 50, 69, 49}};
inline constexpr Rect iceShipShot[] = {{496, 4, 12, 12}, {496, 17, 12, 12}};
inline constexpr Rect iceScrew[] = {{439, 80, 36, 35}, {476, 80, 36, 35}, {439, 116, 36, 35}, {476, 116, 36, 35}};
inline constexpr Rect iceScrewFlash = {492, 50, 19, 19};
inline constexpr Rect iceScrewShot[] = {{471, 50, 20, 9}, {471, 60, 20, 9}};
inline constexpr Rect iceSword = {221, 50, 153, 29};
inline constexpr Rect iceSwordBlade = {376, 50, 65, 29};
inline constexpr Rect iceSwordCore = {443, 50, 25, 25};
inline constexpr Rect iceSpike = {70, 50, 150, 50};
inline constexpr Rect iceSpikeBurst[] = {
    {1, 101, 30, 60}, {32, 101, 30, 60}, {63, 101, 30, 60}, {94, 101, 30, 60}, {125, 101, 30, 60}};
inline constexpr Rect iceTorrent[] = {{256, 80, 180, 90}, {256, 171, 180, 90}};
inline constexpr Rect armGunBase = {217, 101, 40, 60};
inline constexpr Rect armGunUpper = {156, 101, 59, 30};
inline constexpr Rect armGunFore = {156, 132, 60, 23};
inline constexpr Rect armGunBeam[] = {{156, 156, 18, 5}, {175, 156, 18, 5}, {194, 156, 18, 5}};
inline constexpr Rect cryoCannon[] = {{1, 162, 32, 18}, {1, 181, 32, 18}, {1, 200, 32, 18}, {1, 219, 32, 18}};
inline constexpr Rect cryoCannonShot[] = {{1, 238, 20, 8}, {1, 247, 20, 8}};
inline constexpr Rect eel[] = {
    {34, 162, 110, 24}, {34, 187, 110, 24}, {34, 212, 110, 24}, {34, 237, 110, 24}, {34, 262, 110, 24}};
inline constexpr Rect eelCharged[] = {
    {145, 162, 110, 24}, {145, 187, 110, 24}, {145, 212, 110, 24}, {145, 237, 110, 24}, {145, 262, 110, 24}};
inline constexpr Rect eelBeam[] = {{256, 262, 100, 10}, {256, 273, 100, 10}, {256, 284, 100, 10}};
inline constexpr Rect fish[][4] = { // by kind
    {{0, 296, 30, 30}, {31, 296, 30, 30}, {62, 296, 30, 30}, {93, 296, 30, 30}},
    {{0, 327, 30, 30}, {31, 327, 30, 30}, {62, 327, 30, 30}, {93, 327, 30, 30}},
    {{0, 358, 30, 30}, {31, 358, 30, 30}, {62, 358, 30, 30}, {93, 358, 30, 30}},
    {{155, 296, 30, 30}, {186, 296, 30, 30}, {217, 296, 30, 30}, {248, 296, 30, 30}},
    {{155, 327, 30, 30}, {186, 327, 30, 30}, {217, 327, 30, 30}, {248, 327, 30, 30}},
    {{155, 358, 30, 30}, {186, 358, 30, 30}, {217, 358, 30, 30}, {248, 358, 30, 30}}};
inline constexpr Rect fishDead[] = {{124, 296, 30, 30}, {124, 327, 30, 30}, {124, 358, 30, 30},
                                    {279, 296, 30, 30}, {279, 327, 30, 30}, {279, 358, 30, 30}};
inline constexpr Rect seahorse[] = {{310, 296, 40, 80}, {351, 296, 40, 80}};
inline constexpr Rect seahorseJawUpper = {83, 498, 13, 3};
inline constexpr Rect seahorseJawLower = {83, 503, 13, 6};
inline constexpr Rect seahorseTube = {65, 498, 15, 3};
inline constexpr Rect seahorseBubble[] = {
    {65, 466, 17, 17}, {83, 468, 15, 15}, {65, 484, 13, 13}, {79, 486, 11, 11}, {91, 490, 7, 7}};
inline constexpr Rect seahorseShot[] = {{65, 502, 8, 8}, {74, 502, 8, 8}};
inline constexpr Rect threeWayShip[] = {{0, 389, 40, 75},   {41, 389, 40, 75},  {82, 389, 40, 75},  {123, 389, 40, 75},
                                        {164, 389, 40, 75}, {205, 389, 40, 75}, {246, 389, 40, 75}, {287, 389, 40, 75}};
inline constexpr Rect threeWayShot[] = {{0, 465, 30, 30}, {31, 465, 30, 30}};

inline constexpr Piece all[] = {
    {"iceShip", 0, iceShip[0], Kind::paint},
    {"iceShip", 1, iceShip[1], Kind::paint},
    {"iceShip", 2, iceShip[2], Kind::paint},
    {"iceShip", 3, iceShip[3], Kind::paint},
    {"iceShip", 4, iceShip[4], Kind::paint},
    {"iceShipTurn", 0, iceShipTurn[0], Kind::paint},
    {"iceShipTurn", 1, iceShipTurn[1], Kind::paint},
    {"iceShipTurn", 2, iceShipTurn[2], Kind::paint},
    {"iceShipShot", 0, iceShipShot[0], Kind::paint},
    {"iceShipShot", 1, iceShipShot[1], Kind::paint},
    {"iceScrew", 0, iceScrew[0], Kind::paint},
    {"iceScrew", 1, iceScrew[1], Kind::paint},
    {"iceScrew", 2, iceScrew[2], Kind::paint},
    {"iceScrew", 3, iceScrew[3], Kind::paint},
    {"iceScrewFlash", 0, iceScrewFlash, Kind::paint},
    {"iceScrewShot", 0, iceScrewShot[0], Kind::paint},
    {"iceScrewShot", 1, iceScrewShot[1], Kind::paint},
    {"iceSword", 0, iceSword, Kind::paint},
    {"iceSwordBlade", 0, iceSwordBlade, Kind::paint},
    {"iceSwordCore", 0, iceSwordCore, Kind::paint},
    {"iceSpike", 0, iceSpike, Kind::paint},
    {"iceSpikeBurst", 0, iceSpikeBurst[0], Kind::paint},
    {"iceSpikeBurst", 1, iceSpikeBurst[1], Kind::paint},
    {"iceSpikeBurst", 2, iceSpikeBurst[2], Kind::paint},
    {"iceSpikeBurst", 3, iceSpikeBurst[3], Kind::paint},
    {"iceSpikeBurst", 4, iceSpikeBurst[4], Kind::paint},
    {"iceTorrent", 0, iceTorrent[0], Kind::paint},
    {"iceTorrent", 1, iceTorrent[1], Kind::paint},
    {"armGunBase", 0, armGunBase, Kind::paint},
    {"armGunUpper", 0, armGunUpper, Kind::paint},
    {"armGunFore", 0, armGunFore, Kind::paint},
    {"armGunBeam", 0, armGunBeam[0], Kind::paint},
    {"armGunBeam", 1, armGunBeam[1], Kind::paint},
    {"armGunBeam", 2, armGunBeam[2], Kind::paint},
    {"cryoCannon", 0, cryoCannon[0], Kind::paint},
    {"cryoCannon", 1, cryoCannon[1], Kind::paint},
    {"cryoCannon", 2, cryoCannon[2], Kind::paint},
    {"cryoCannon", 3, cryoCannon[3], Kind::paint},
    {"cryoCannonShot", 0, cryoCannonShot[0], Kind::paint},
    {"cryoCannonShot", 1, cryoCannonShot[1], Kind::paint},
    {"eel", 0, eel[0], Kind::paint},
    {"eel", 1, eel[1], Kind::paint},
    {"eel", 2, eel[2], Kind::paint},
    {"eel", 3, eel[3], Kind::paint},
    {"eel", 4, eel[4], Kind::paint},
    {"eelCharged", 0, eelCharged[0], Kind::paint},
    {"eelCharged", 1, eelCharged[1], Kind::paint},
    {"eelCharged", 2, eelCharged[2], Kind::paint},
    {"eelCharged", 3, eelCharged[3], Kind::paint},
    {"eelCharged", 4, eelCharged[4], Kind::paint},
    {"eelBeam", 0, eelBeam[0], Kind::paint},
    {"eelBeam", 1, eelBeam[1], Kind::paint},
    {"eelBeam", 2, eelBeam[2], Kind::paint},
    {"fish", 0, fish[0][0], Kind::paint},
    {"fish", 1, fish[0][1], Kind::paint},
    {"fish", 2, fish[0][2], Kind::paint},
    {"fish", 3, fish[0][3], Kind::paint},
    {"fish", 4, fish[1][0], Kind::paint},
    {"fish", 5, fish[1][1], Kind::paint},
    {"fish", 6, fish[1][2], Kind::paint},
    {"fish", 7, fish[1][3], Kind::paint},
    {"fish", 8, fish[2][0], Kind::paint},
    {"fish", 9, fish[2][1], Kind::paint},
    {"fish", 10, fish[2][2], Kind::paint},
    {"fish", 11, fish[2][3], Kind::paint},
    {"fish", 12, fish[3][0], Kind::paint},
    {"fish", 13, fish[3][1], Kind::paint},
    {"fish", 14, fish[3][2], Kind::paint},
    {"fish", 15, fish[3][3], Kind::paint},
    {"fish", 16, fish[4][0], Kind::paint},
    {"fish", 17, fish[4][1], Kind::paint},
    {"fish", 18, fish[4][2], Kind::paint},
    {"fish", 19, fish[4][3], Kind::paint},
    {"fish", 20, fish[5][0], Kind::paint},
    {"fish", 21, fish[5][1], Kind::paint},
    {"fish", 22, fish[5][2], Kind::paint},
    {"fish", 23, fish[5][3], Kind::paint},
    {"fishDead", 0, fishDead[0], Kind::paint},
    {"fishDead", 1, fishDead[1], Kind::paint},
    {"fishDead", 2, fishDead[2], Kind::paint},
    {"fishDead", 3, fishDead[3], Kind::paint},
    {"fishDead", 4, fishDead[4], Kind::paint},
    {"fishDead", 5, fishDead[5], Kind::paint},
    {"seahorse", 0, seahorse[0], Kind::paint},
    {"seahorse", 1, seahorse[1], Kind::paint},
    {"seahorseJawUpper", 0, seahorseJawUpper, Kind::paint},
    {"seahorseJawLower", 0, seahorseJawLower, Kind::paint},
    {"seahorseTube", 0, seahorseTube, Kind::paint},
    {"seahorseBubble", 0, seahorseBubble[0], Kind::paint},
    {"seahorseBubble", 1, seahorseBubble[1], Kind::paint},
    {"seahorseBubble", 2, seahorseBubble[2], Kind::paint},
    {"seahorseBubble", 3, seahorseBubble[3], Kind::paint},
    {"seahorseBubble", 4, seahorseBubble[4], Kind::paint},
    {"seahorseShot", 0, seahorseShot[0], Kind::paint},
    {"seahorseShot", 1, seahorseShot[1], Kind::paint},
    {"threeWayShip", 0, threeWayShip[0], Kind::paint},
    {"threeWayShip", 1, threeWayShip[1], Kind::paint},
    {"threeWayShip", 2, threeWayShip[2], Kind::paint},
    {"threeWayShip", 3, threeWayShip[3], Kind::paint},
    {"threeWayShip", 4, threeWayShip[4], Kind::paint},
    {"threeWayShip", 5, threeWayShip[5], Kind::paint},
    {"threeWayShip", 6, threeWayShip[6], Kind::paint},
    {"threeWayShip", 7, threeWayShip[7], Kind::paint},
    {"threeWayShot", 0, threeWayShot[0], Kind::paint},
    {"threeWayShot", 1, threeWayShot[1], Kind::paint},
};

}
