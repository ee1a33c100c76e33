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
inline constexpr Rect iceTorrent[] = {{512, 0, 300, 180}, {512, 181, 300, 140}, {512, 322, 200, 96}};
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
    {"iceShip", iceShip},
    {"iceShipTurn", iceShipTurn},
    {"iceShipShot", iceShipShot},
    {"iceScrew", iceScrew},
    {"iceScrewFlash", iceScrewFlash},
    {"iceScrewShot", iceScrewShot},
    {"iceSword", iceSword},
    {"iceSwordBlade", iceSwordBlade},
    {"iceSwordCore", iceSwordCore},
    {"iceSpike", iceSpike},
    {"iceSpikeBurst", iceSpikeBurst},
    {"iceTorrent", iceTorrent},
    {"armGunBase", armGunBase},
    {"armGunUpper", armGunUpper},
    {"armGunFore", armGunFore},
    {"armGunBeam", armGunBeam},
    {"cryoCannon", cryoCannon},
    {"cryoCannonShot", cryoCannonShot},
    {"eel", eel},
    {"eelCharged", eelCharged},
    {"eelBeam", eelBeam},
    {"fish", fish},
    {"fishDead", fishDead},
    {"seahorse", seahorse},
    {"seahorseJawUpper", seahorseJawUpper},
    {"seahorseJawLower", seahorseJawLower},
    {"seahorseTube", seahorseTube},
    {"seahorseBubble", seahorseBubble},
    {"seahorseShot", seahorseShot},
    {"threeWayShip", threeWayShip},
    {"threeWayShot", threeWayShot},
};

}
