#include "FireCaveCannon.h"

#include "ByDifficulty.h"
#include "sheet_fire_bc2d2_enemies.h"

namespace {

using namespace sheets::fire_bc2d2_enemies;

// Pace of the shots (seconds for 100 px) and seconds between them.
struct Tuning {
    float shotSpeed, interval;
};
constexpr ByDifficulty<Tuning> tuning = {{0.9f, 2}, {0.9f, 2.5f}, {0.8f, 2}, {0.8f, 2}};

constexpr float singleAngles[] = {30, 60, 90, 120, 150}, twinAngles[] = {45, 90, 135}, twinSpread = 20;
constexpr int fullHealth = 3;

}

FireCaveCannon::FireCaveCannon(SpriteBatch& batch, int z, Barrel barrel) : Enemy_StaticCannon(batch, z) {
    const bool twin = barrel == Barrel::twin;
    if (twin)
        for (int i = 0; i < 3; i++)
            insertCannonAngle(caveCannonDouble[i], twinAngles[i]);
    else
        for (int i = 0; i < 5; i++)
            insertCannonAngle(caveCannon[i], singleAngles[i]);
    initShots(caveCannonShot[0], twin ? 2 : 1, tuning.now().shotSpeed, tuning.now().interval);
    fan.insertShotAnimationFrame(caveCannonShot[1]);
    if (twin)
        fan.setSeparationAngle(twinSpread);
    insertAttackInterval(acrossTheScreen);
    setHealth(fullHealth);
    setReward({10, true, effecttypes::explosion});
}
