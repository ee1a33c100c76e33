#pragma once

// The pieces of "fire_e.png".

#include "Sheet.h"

namespace sheets::fire_e {

inline constexpr Rect planetRing[] = {{2, 2, 140, 47}, {145, 2, 140, 47}, {2, 52, 140, 47}, {145, 52, 140, 47}};
inline constexpr Rect fireSkyExit = {347, 109, 48, 28};
inline constexpr Rect ringRockSmall[] = {{339, 139, 57, 57}, {339, 197, 57, 57}};
inline constexpr Rect ringRockBig[] = {{397, 31, 115, 75}, {397, 106, 115, 75}, {397, 181, 115, 75}};
inline constexpr Rect ringCannon[] = {{392, 0, 48, 30}, {440, 0, 48, 30}};
inline constexpr Rect ringCannonFlash[] = {{345, 82, 25, 25}, {371, 82, 25, 25}};
inline constexpr Rect ringCannonLaser[] = {{490, 0, 20, 8}, {490, 9, 20, 8}};
inline constexpr Rect laserBarrierBeam[] = {{309, 82, 20, 4}, {309, 87, 20, 4}, {309, 92, 20, 4}, {309, 97, 20, 4}};
inline constexpr Rect laserBarrierCannon[] = {{330, 0, 30, 40}, {330, 41, 30, 40}, {361, 0, 30, 40}, {361, 41, 30, 40}};
inline constexpr Rect fireBossCore[] = {{37, 178, 40, 75}, {78, 178, 40, 75}, {119, 178, 40, 75}};
inline constexpr Rect fireBossShell[] = {{37, 102, 150, 75}, {188, 102, 150, 75}, {188, 178, 150, 75}};
inline constexpr Rect fireBossNozzle[] = {{288, 0, 20, 30}, {288, 31, 20, 30}, {288, 62, 20, 30}};
inline constexpr Rect fireBossLauncher[] = {{309, 0, 20, 20}, {309, 21, 20, 20}};
inline constexpr Rect fireBossFireball[] = {{160, 178, 20, 24}, {160, 203, 20, 24}, {160, 228, 20, 24}};
inline constexpr Rect fireBossLaunchFlash[] = {{1, 174, 35, 12}, {1, 187, 35, 12}, {1, 200, 35, 12},
                                               {1, 213, 35, 12}, {1, 226, 35, 12}, {1, 239, 35, 12}};
inline constexpr Rect fireBossCoreShot[] = {{309, 42, 16, 16}, {309, 59, 16, 16}};
inline constexpr Rect fireBossFlame[] = {{1, 102, 35, 35}, {1, 138, 35, 35}};

inline constexpr Piece all[] = {
    {"planetRing", planetRing},
    {"fireSkyExit", fireSkyExit},
    {"ringRockSmall", ringRockSmall},
    {"ringRockBig", ringRockBig},
    {"ringCannon", ringCannon},
    {"ringCannonFlash", ringCannonFlash},
    {"ringCannonLaser", ringCannonLaser},
    {"laserBarrierBeam", laserBarrierBeam},
    {"laserBarrierCannon", laserBarrierCannon},
    {"fireBossCore", fireBossCore},
    {"fireBossShell", fireBossShell},
    {"fireBossNozzle", fireBossNozzle},
    {"fireBossLauncher", fireBossLauncher},
    {"fireBossFireball", fireBossFireball},
    {"fireBossLaunchFlash", fireBossLaunchFlash},
    {"fireBossCoreShot", fireBossCoreShot},
    {"fireBossFlame", fireBossFlame},
};

}
