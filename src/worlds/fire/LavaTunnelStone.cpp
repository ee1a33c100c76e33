#include "LavaTunnelStone.h"

#include "sheet_fire_bc2d2_enemies.h"

#include <algorithm>

namespace {

using namespace sheets::fire_bc2d2_enemies;

constexpr float frameSeconds = 0.2f, coolingSeconds = 2;
constexpr float noLava = -100000;

}

LavaTunnelStone::LavaTunnelStone(SpriteBatch& batch, int z) : Enemy_Basic(batch, z), lavaTop(noLava) {
    for (const Rect& frame : lavaTunnelStone)
        insertAnimationFrame(frame);
    undoStretch();
    setFrameTime(frameSeconds);
    setSpeed(1);
    endless = true;
    isLockable(false);
}

void LavaTunnelStone::tick(float dt) {
    Enemy_Basic::tick(dt);
    updateIncandescence(dt);
    if (getState() == entitystates::active && !isOnscreen())
        die();
}

void LavaTunnelStone::updateIncandescence(float dt) {
    glow = std::max(glow - dt, 0.0f);
    if (position().y < lavaTop - entSize().height / 2)
        glow = coolingSeconds;
    const auto cool = std::uint8_t(20 + 235 * (1 - glow / coolingSeconds));
    setColor({255, cool, cool});
}
