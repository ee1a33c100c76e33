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
inline constexpr Rect planetDisc = {313, 320, 100, 100};
inline constexpr Rect planetUpper = {313, 320, 100, 60};
inline constexpr Rect planetLower = {313, 360, 100, 60};
inline constexpr Rect cloudHole = {213, 206, 50, 50};
inline constexpr Rect meteorTrail[] = {{266, 206, 25, 25}, {294, 206, 25, 25}, {322, 206, 25, 25},
                                       {266, 231, 25, 25}, {294, 231, 25, 25}, {322, 231, 25, 25}};
inline constexpr Rect meteor[] = {{350, 206, 25, 50}, {378, 206, 25, 50}, {406, 206, 25, 50}};
inline constexpr Rect sky = {434, 206, 77, 50};
inline constexpr Rect seaStripe[] = {
    {1, 258, 510, 10}, {1, 269, 510, 10}, {1, 280, 510, 10}, {1, 291, 510, 10}, {1, 302, 510, 10}};
inline constexpr Rect hazeBand = {1, 321, 240, 50};
inline constexpr Rect tsunamiWave = {1, 373, 240, 139};
inline constexpr Rect fallingBattleship[] = {
    {244, 321, 32, 66}, {279, 321, 32, 66}, {244, 388, 32, 66}, {279, 388, 32, 66}};
inline constexpr Rect impactSplash[] = {{414, 361, 48, 36}, {463, 361, 48, 36}, {414, 398, 48, 50},
                                        {463, 398, 48, 50}, {414, 449, 48, 32}, {463, 449, 48, 32}};
inline constexpr Rect pressureLine = {314, 422, 98, 10};

inline constexpr Piece all[] = {
    {"cloudHorizon", 0, cloudHorizon, Kind::paint},
    {"cloudStripe", 0, cloudStripe[0], Kind::paint},
    {"cloudStripe", 1, cloudStripe[1], Kind::paint},
    {"cloudStripe", 2, cloudStripe[2], Kind::paint},
    {"cloudStripe", 3, cloudStripe[3], Kind::paint},
    {"wastelandMoon", 0, wastelandMoon, Kind::paint},
    {"wastelandMoonCleared", 0, wastelandMoonCleared, Kind::paint},
    {"iceMoon", 0, iceMoon, Kind::paint},
    {"iceMoonCleared", 0, iceMoonCleared, Kind::paint},
    {"fireMoon", 0, fireMoon, Kind::paint},
    {"fireMoonCleared", 0, fireMoonCleared, Kind::paint},
    {"planetDisc", 0, planetDisc, Kind::paint},
    {"planetUpper", 0, planetUpper, Kind::window},
    {"planetLower", 0, planetLower, Kind::window},
    {"cloudHole", 0, cloudHole, Kind::paint},
    {"meteorTrail", 0, meteorTrail[0], Kind::paint},
    {"meteorTrail", 1, meteorTrail[1], Kind::paint},
    {"meteorTrail", 2, meteorTrail[2], Kind::paint},
    {"meteorTrail", 3, meteorTrail[3], Kind::paint},
    {"meteorTrail", 4, meteorTrail[4], Kind::paint},
    {"meteorTrail", 5, meteorTrail[5], Kind::paint},
    {"meteor", 0, meteor[0], Kind::paint},
    {"meteor", 1, meteor[1], Kind::paint},
    {"meteor", 2, meteor[2], Kind::paint},
    {"sky", 0, sky, Kind::paint},
    {"seaStripe", 0, seaStripe[0], Kind::paint},
    {"seaStripe", 1, seaStripe[1], Kind::paint},
    {"seaStripe", 2, seaStripe[2], Kind::paint},
    {"seaStripe", 3, seaStripe[3], Kind::paint},
    {"seaStripe", 4, seaStripe[4], Kind::paint},
    {"hazeBand", 0, hazeBand, Kind::paint},
    {"tsunamiWave", 0, tsunamiWave, Kind::paint},
    {"fallingBattleship", 0, fallingBattleship[0], Kind::paint},
    {"fallingBattleship", 1, fallingBattleship[1], Kind::paint},
    {"fallingBattleship", 2, fallingBattleship[2], Kind::paint},
    {"fallingBattleship", 3, fallingBattleship[3], Kind::paint},
    {"impactSplash", 0, impactSplash[0], Kind::paint},
    {"impactSplash", 1, impactSplash[1], Kind::paint},
    {"impactSplash", 2, impactSplash[2], Kind::paint},
    {"impactSplash", 3, impactSplash[3], Kind::paint},
    {"impactSplash", 4, impactSplash[4], Kind::paint},
    {"impactSplash", 5, impactSplash[5], Kind::paint},
    {"pressureLine", 0, pressureLine, Kind::paint},
};

}
