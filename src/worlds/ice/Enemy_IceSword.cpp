#include "Enemy_IceSword.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "sheet_icecommon.h"

namespace {

using namespace sheets::icecommon;

// Of the whole sword and of a blade that has broken off, in seconds for 100 px.
struct Pace {
    float sword, blade;
};
constexpr ByDifficulty<Pace> pace = {{2, 0.3f}, {1.5f, 0.3f}, {1.5f, 0.25f}, {1.5f, 0.25f}};

constexpr int fullHealth = 3, blades = 2;
constexpr float secondsPerTurn = 4;
constexpr float upright = 90;

}

Enemy_IceSword::Enemy_IceSword(SpriteBatch& batch, int z) : Enemy_RotateAndSplit(batch, z) {
    insertAnimationFrame(iceSword);
    setDeadFrame(iceSwordCore);
    setBodySize(iceSwordCore.size());
    setCoreContentSize(iceSwordCore.size());
    initPieces(iceSwordBlade, blades, {pace.now().blade, pace.now().blade});
    setInititalRotation(upright);
    setRotationDuration(secondsPerTurn);
    setSpeed(pace.now().sword);
    setHealth(fullHealth);
    setReward({10, true, effecttypes::explosion});
}

void Enemy_IceSword::playDeath() {
    Enemy_RotateAndSplit::playDeath();
    SoundControl::getInstance()->playSound(soundfxtypes::iceswordsplit);
}
