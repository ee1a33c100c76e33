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
    {"asteroidLarge", asteroidLarge},
    {"asteroidMedium", asteroidMedium},
    {"asteroidSmall", asteroidSmall},
    {"saucerLarge", saucerLarge},
    {"saucerSmall", saucerSmall},
    {"saucerLargeShot", saucerLargeShot},
    {"saucerSmallShot", saucerSmallShot},
    {"invader0", invader0},
    {"invader1", invader1},
    {"invader2", invader2},
    {"invader3", invader3},
    {"invaderBurst", invaderBurst},
    {"invaderShot", invaderShot},
    {"diver0", diver0},
    {"diver1", diver1},
    {"diver2", diver2},
    {"diver3", diver3},
    {"diver0Burst", diver0Burst},
    {"diver1Burst", diver1Burst},
    {"diver2Burst", diver2Burst},
    {"diver3Burst", diver3Burst},
    {"diverShot", diverShot},
    {"flyCore", flyCore},
    {"flyMissile", flyMissile},
    {"flySwirl", flySwirl},
    {"flyShieldCell", flyShieldCell},
};

}
