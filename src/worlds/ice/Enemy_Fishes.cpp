#include "Enemy_Fishes.h"

#include "ByDifficulty.h"
#include "Random.h"
#include "sheet_icecommon.h"

namespace {

using namespace sheets::icecommon;

static_assert(std::size(fish) == Enemy_Fishes::kinds);

constexpr ByDifficulty<float> pace = {1.5f, 0.75f, 0.75f, 0.75f}; // seconds for 100 px
constexpr int fullHealth = 2;
constexpr Size body{24, 24};

}

Enemy_Fishes::Enemy_Fishes(SpriteBatch& batch, int z, int kind) : Enemy_Basic(batch, z) {
    undoStretch();
    applyType(kind);
    setFrameTime(0.2f);
    setSpeed(pace.now());
    setHealth(fullHealth);
    setReward({10, true, effecttypes::explosion});
}

void Enemy_Fishes::applyType(int kind) {
    frames.clear();
    for (const Rect& frame : fish[kind])
        insertAnimationFrame(frame);
    setDeadFrame(fishDead[kind]);
    setBodySize(body);
}

void Enemy_Fishes::takeAnyKind(Enemy& fish) {
    dynamic_cast<Enemy_Fishes&>(fish).applyType(int(randomBelow(kinds)));
}
