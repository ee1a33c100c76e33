#pragma once

// The pieces of "water_b1b2.png".

#include "Sheet.h"

namespace sheets::water_b1b2 {

inline constexpr Rect cloudHorizon = {1, 0, 480, 20};
inline constexpr Rect cloudStripe[] = {{1, 21, 510, 30}, {1, 52, 510, 40}, {1, 93, 510, 50}, {1, 144, 510, 60}};
inline constexpr Rect wastelandMoon = {1, 206, 50, 50};
inline constexpr Rect wastelandMoonCleared = {54, 206, 50, 50};
inline constexpr Rect iceMoon = {107, 206, 50, 50};
inline constexpr Rect iceMoonCleared = {160, 206, 50, 50};
inline constexpr Rect fireMoon = {414, 320, 40, 40};
inline constexpr Rect fireMoonCleared = {455, 320, 40, 40};
inline constexpr Rect planetDisc = {1, 1541, 150, 150};
inline constexpr Rect planetUpper = {1, 1541, 150, 90};
inline constexpr Rect planetLower = {1, 1601, 150, 90};
inline constexpr Rect cloudHole = {213, 206, 50, 50};
inline constexpr Rect meteorTrail[] = {{266, 206, 25, 25}, {294, 206, 25, 25}, {322, 206, 25, 25},
                                       {266, 231, 25, 25}, {294, 231, 25, 25}, {322, 231, 25, 25}};
inline constexpr Rect meteor[] = {{350, 206, 25, 50}, {378, 206, 25, 50}, {406, 206, 25, 50}};
inline constexpr Rect sky = {434, 206, 77, 50};
inline constexpr Rect seaStripe[] = {
    {513, 0, 510, 3},    {513, 4, 510, 5},    {513, 10, 510, 8},   {513, 19, 510, 9},
    {513, 29, 510, 12},  {513, 42, 510, 14},  {513, 57, 510, 17},  {513, 75, 510, 18},
    {513, 94, 510, 21},  {513, 116, 510, 23}, {513, 140, 510, 26}, {513, 167, 510, 27},
    {513, 195, 510, 30}, {513, 226, 510, 32}, {513, 259, 510, 35}, {513, 295, 510, 36}};
inline constexpr Rect sunPath = {1, 321, 120, 176};
inline constexpr Rect hazeBand = {513, 332, 480, 100};
inline constexpr Rect tsunamiWave[] = {
    {1, 513, 1022, 256}, {1, 770, 1022, 256}, {1, 1027, 1022, 256}, {1, 1284, 1022, 256}};
inline constexpr Rect fallingBattleship[] = {
    {244, 321, 32, 66}, {279, 321, 32, 66}, {244, 388, 32, 66}, {279, 388, 32, 66}};
inline constexpr Rect impactSplash[] = {{414, 361, 48, 36}, {463, 361, 48, 36}, {414, 398, 48, 50},
                                        {463, 398, 48, 50}, {414, 449, 48, 32}, {463, 449, 48, 32}};
inline constexpr Rect pressureLine = {314, 422, 98, 10};

inline constexpr Piece all[] = {
    {"cloudHorizon", cloudHorizon},
    {"cloudStripe", cloudStripe},
    {"wastelandMoon", wastelandMoon},
    {"wastelandMoonCleared", wastelandMoonCleared},
    {"iceMoon", iceMoon},
    {"iceMoonCleared", iceMoonCleared},
    {"fireMoon", fireMoon},
    {"fireMoonCleared", fireMoonCleared},
    {"planetDisc", planetDisc},
    {"planetUpper", planetUpper},
    {"planetLower", planetLower},
    {"cloudHole", cloudHole},
    {"meteorTrail", meteorTrail},
    {"meteor", meteor},
    {"sky", sky},
    {"seaStripe", seaStripe},
    {"sunPath", sunPath},
    {"hazeBand", hazeBand},
    {"tsunamiWave", tsunamiWave},
    {"fallingBattleship", fallingBattleship},
    {"impactSplash", impactSplash},
    {"pressureLine", pressureLine},
};

}
