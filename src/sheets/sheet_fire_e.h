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
    {"planetRing", 0, planetRing[0], Kind::paint},
    {"planetRing", 1, planetRing[1], Kind::paint},
    {"planetRing", 2, planetRing[2], Kind::paint},
    {"planetRing", 3, planetRing[3], Kind::paint},
    {"fireSkyExit", 0, fireSkyExit, Kind::paint},
    {"ringRockSmall", 0, ringRockSmall[0], Kind::paint},
    {"ringRockSmall", 1, ringRockSmall[1], Kind::paint},
    {"ringRockBig", 0, ringRockBig[0], Kind::paint},
    {"ringRockBig", 1, ringRockBig[1], Kind::paint},
    {"ringRockBig", 2, ringRockBig[2], Kind::paint},
    {"ringCannon", 0, ringCannon[0], Kind::paint},
    {"ringCannon", 1, ringCannon[1], Kind::paint},
    {"ringCannonFlash", 0, ringCannonFlash[0], Kind::paint},
    {"ringCannonFlash", 1, ringCannonFlash[1], Kind::paint},
    {"ringCannonLaser", 0, ringCannonLaser[0], Kind::paint},
    {"ringCannonLaser", 1, ringCannonLaser[1], Kind::paint},
    {"laserBarrierBeam", 0, laserBarrierBeam[0], Kind::paint},
    {"laserBarrierBeam", 1, laserBarrierBeam[1], Kind::paint},
    {"laserBarrierBeam", 2, laserBarrierBeam[2], Kind::paint},
    {"laserBarrierBeam", 3, laserBarrierBeam[3], Kind::paint},
    {"laserBarrierCannon", 0, laserBarrierCannon[0], Kind::paint},
    {"laserBarrierCannon", 1, laserBarrierCannon[1], Kind::paint},
    {"laserBarrierCannon", 2, laserBarrierCannon[2], Kind::paint},
    {"laserBarrierCannon", 3, laserBarrierCannon[3], Kind::paint},
    {"fireBossCore", 0, fireBossCore[0], Kind::paint},
    {"fireBossCore", 1, fireBossCore[1], Kind::paint},
    {"fireBossCore", 2, fireBossCore[2], Kind::paint},
    {"fireBossShell", 0, fireBossShell[0], Kind::paint},
    {"fireBossShell", 1, fireBossShell[1], Kind::paint},
    {"fireBossShell", 2, fireBossShell[2], Kind::paint},
    {"fireBossNozzle", 0, fireBossNozzle[0], Kind::paint},
    {"fireBossNozzle", 1, fireBossNozzle[1], Kind::paint},
    {"fireBossNozzle", 2, fireBossNozzle[2], Kind::paint},
    {"fireBossLauncher", 0, fireBossLauncher[0], Kind::paint},
    {"fireBossLauncher", 1, fireBossLauncher[1], Kind::paint},
    {"fireBossFireball", 0, fireBossFireball[0], Kind::paint},
    {"fireBossFireball", 1, fireBossFireball[1], Kind::paint},
    {"fireBossFireball", 2, fireBossFireball[2], Kind::paint},
    {"fireBossLaunchFlash", 0, fireBossLaunchFlash[0], Kind::paint},
    {"fireBossLaunchFlash", 1, fireBossLaunchFlash[1], Kind::paint},
    {"fireBossLaunchFlash", 2, fireBossLaunchFlash[2], Kind::paint},
    {"fireBossLaunchFlash", 3, fireBossLaunchFlash[3], Kind::paint},
    {"fireBossLaunchFlash", 4, fireBossLaunchFlash[4], Kind::paint},
    {"fireBossLaunchFlash", 5, fireBossLaunchFlash[5], Kind::paint},
    {"fireBossCoreShot", 0, fireBossCoreShot[0], Kind::paint},
    {"fireBossCoreShot", 1, fireBossCoreShot[1], Kind::paint},
    {"fireBossFlame", 0, fireBossFlame[0], Kind::paint},
    {"fireBossFlame", 1, fireBossFlame[1], Kind::paint},
};

}
