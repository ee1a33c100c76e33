#pragma once

// The pieces of "prestage.png".

#include "Sheet.h"

namespace sheets::prestage {

inline constexpr Rect asteroidLarge[] = {{1, 1, 80, 80}, {82, 1, 80, 80}, {163, 1, 80, 80}};
inline constexpr Rect asteroidMedium[] = {{1, 82, 60, 60}, {62, 82, 60, 60}, {123, 82, 60, 60}};
inline constexpr Rect asteroidSmall[] = {{1, 143, 45, 45}, {47, 143, 45, 45}, {93, 143, 45, 45}};
inline constexpr Rect saucerLarge = {184, 82, 50, 30};
inline constexpr Rect saucerSmall = {184, 113, 40, 20};
inline constexpr Rect saucerLargeShot = {235, 82, 15, 15};
inline constexpr Rect saucerSmallShot = {235, 98, 15, 5};
inline constexpr Rect invader0[] = {{1, 189, 26, 34}, {28, 189, 26, 34}};
inline constexpr Rect invader1[] = {{1, 224, 26, 34}, {28, 224, 26, 34}};
inline constexpr Rect invader2[] = {{1, 259, 26, 34}, {28, 259, 26, 34}};
inline constexpr Rect invader3[] = {{1, 294, 26, 34}, {28, 294, 26, 34}};
inline constexpr Rect invaderBurst[] = {{109, 189, 26, 34}, {136, 189, 26, 34}, {163, 189, 26, 34}, {190, 189, 26, 34}};
inline constexpr Rect invaderShot = {217, 204, 16, 9};
inline constexpr Rect diver0[] = {{55, 189, 26, 34}, {82, 189, 26, 34}};
inline constexpr Rect diver1[] = {{55, 224, 26, 34}, {82, 224, 26, 34}};
inline constexpr Rect diver2[] = {{55, 259, 26, 34}, {82, 259, 26, 34}};
inline constexpr Rect diver3[] = {{55, 294, 26, 34}, {82, 294, 26, 34}};
inline constexpr Rect diver0Burst[] = {{109, 224, 26, 34}, {109, 259, 26, 34}, {109, 294, 26, 34}, {109, 329, 26, 34}};
inline constexpr Rect diver1Burst[] = {{136, 224, 26, 34}, {136, 259, 26, 34}, {136, 294, 26, 34}, {136, 329, 26, 34}};
inline constexpr Rect diver2Burst[] = {{163, 224, 26, 34}, {163, 259, 26, 34}, {163, 294, 26, 34}, {163, 329, 26, 34}};
inline constexpr Rect diver3Burst[] = {{190, 224, 26, 34}, {190, 259, 26, 34}, {190, 294, 26, 34}, {190, 329, 26, 34}};
inline constexpr Rect diverShot = {217, 214, 16, 9};
inline constexpr Rect flyCore[] = {{1, 364, 40, 60}, {42, 364, 40, 60}};
inline constexpr Rect flyMissile[] = {{83, 364, 32, 16}, {83, 381, 32, 16}, {83, 398, 32, 16}};
inline constexpr Rect flySwirl[] = {{116, 364, 50, 50}, {167, 364, 50, 50}};
inline constexpr Rect flyShieldCell = {218, 364, 18, 18};

inline constexpr Piece all[] = {
    {"asteroidLarge", 0, asteroidLarge[0], Kind::paint},
    {"asteroidLarge", 1, asteroidLarge[1], Kind::paint},
    {"asteroidLarge", 2, asteroidLarge[2], Kind::paint},
    {"asteroidMedium", 0, asteroidMedium[0], Kind::paint},
    {"asteroidMedium", 1, asteroidMedium[1], Kind::paint},
    {"asteroidMedium", 2, asteroidMedium[2], Kind::paint},
    {"asteroidSmall", 0, asteroidSmall[0], Kind::paint},
    {"asteroidSmall", 1, asteroidSmall[1], Kind::paint},
    {"asteroidSmall", 2, asteroidSmall[2], Kind::paint},
    {"saucerLarge", 0, saucerLarge, Kind::paint},
    {"saucerSmall", 0, saucerSmall, Kind::paint},
    {"saucerLargeShot", 0, saucerLargeShot, Kind::paint},
    {"saucerSmallShot", 0, saucerSmallShot, Kind::paint},
    {"invader0", 0, invader0[0], Kind::paint},
    {"invader0", 1, invader0[1], Kind::paint},
    {"invader1", 0, invader1[0], Kind::paint},
    {"invader1", 1, invader1[1], Kind::paint},
    {"invader2", 0, invader2[0], Kind::paint},
    {"invader2", 1, invader2[1], Kind::paint},
    {"invader3", 0, invader3[0], Kind::paint},
    {"invader3", 1, invader3[1], Kind::paint},
    {"invaderBurst", 0, invaderBurst[0], Kind::paint},
    {"invaderBurst", 1, invaderBurst[1], Kind::paint},
    {"invaderBurst", 2, invaderBurst[2], Kind::paint},
    {"invaderBurst", 3, invaderBurst[3], Kind::paint},
    {"invaderShot", 0, invaderShot, Kind::paint},
    {"diver0", 0, diver0[0], Kind::paint},
    {"diver0", 1, diver0[1], Kind::paint},
    {"diver1", 0, diver1[0], Kind::paint},
    {"diver1", 1, diver1[1], Kind::paint},
    {"diver2", 0, diver2[0], Kind::paint},
    {"diver2", 1, diver2[1], Kind::paint},
    {"diver3", 0, diver3[0], Kind::paint},
    {"diver3", 1, diver3[1], Kind::paint},
    {"diver0Burst", 0, diver0Burst[0], Kind::paint},
    {"diver0Burst", 1, diver0Burst[1], Kind::paint},
    {"diver0Burst", 2, diver0Burst[2], Kind::paint},
    {"diver0Burst", 3, diver0Burst[3], Kind::paint},
    {"diver1Burst", 0, diver1Burst[0], Kind::paint},
    {"diver1Burst", 1, diver1Burst[1], Kind::paint},
    {"diver1Burst", 2, diver1Burst[2], Kind::paint},
    {"diver1Burst", 3, diver1Burst[3], Kind::paint},
    {"diver2Burst", 0, diver2Burst[0], Kind::paint},
    {"diver2Burst", 1, diver2Burst[1], Kind::paint},
    {"diver2Burst", 2, diver2Burst[2], Kind::paint},
    {"diver2Burst", 3, diver2Burst[3], Kind::paint},
    {"diver3Burst", 0, diver3Burst[0], Kind::paint},
    {"diver3Burst", 1, diver3Burst[1], Kind::paint},
    {"diver3Burst", 2, diver3Burst[2], Kind::paint},
    {"diver3Burst", 3, diver3Burst[3], Kind::paint},
    {"diverShot", 0, diverShot, Kind::paint},
    {"flyCore", 0, flyCore[0], Kind::paint},
    {"flyCore", 1, flyCore[1], Kind::paint},
    {"flyMissile", 0, flyMissile[0], Kind::paint},
    {"flyMissile", 1, flyMissile[1], Kind::paint},
    {"flyMissile", 2, flyMissile[2], Kind::paint},
    {"flySwirl", 0, flySwirl[0], Kind::paint},
    {"flySwirl", 1, flySwirl[1], Kind::paint},
    {"flyShieldCell", 0, flyShieldCell, Kind::paint},
};

}
