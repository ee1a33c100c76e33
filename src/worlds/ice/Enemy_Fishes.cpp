#include "Enemy_Fishes.h"

#include "ByDifficulty.h"
#include "sheet_icecommon.h"

#include <span>

namespace {

using namespace sheets::icecommon;

struct Look {
    std::span<const Rect> swimming;
    Rect dead;
};
constexpr Look looks[Enemy_Fishes::kinds] = {{fish1, fish1Dead}, {fish2, fish2Dead}, {fish3, fish3Dead},
                                             {fish4, fish4Dead}, {fish5, fish5Dead}, {fish6, fish6Dead}};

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
    for (const Rect& frame : looks[kind].swimming)
        insertAnimationFrame(frame);
    setDeadFrame(looks[kind].dead);
    setBodySize(body);
}
