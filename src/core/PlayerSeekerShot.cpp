#include "PlayerSeekerShot.h"

#include "CollisionControl.h"
#include "sheet_main.h"

namespace {

constexpr int numberOfGroups = PlayerWeapon::highestLevel, unitsPerGroup = 5, firstZ = 141;

// By level: where each group of shots sets out.
constexpr Vec2 courses[][numberOfGroups] = {{{1, 0}}, {{1, 0.4f}, {1, -0.4f}}, {{1, 0.5f}, {1, 0}, {1, -0.5f}}};

}

PlayerSeekerShot::PlayerSeekerShot(SpriteBatch& batch) {
    config(batch, sheets::main::shotSeeker, numberOfGroups * unitsPerGroup, firstZ);
    undoStretch();
    insertShotAnimationFrame({}); // they flicker
    setShotFrameTime(0.01f);
    setLevel(1);
}

void PlayerSeekerShot::levelChanged() {
    applyStats({{0.15f, 0.02f, 1}, {0.15f, 0.02f, 1}, {0.15f, 0.02f, 1}});
}

bool PlayerSeekerShot::fire(Vec2 start) {
    for (int group = 0; group < getLevel(); ++group)
        if (SeekerShotUnit* unit = freeUnit(group * unitsPerGroup, unitsPerGroup))
            unit->fire(start, start + courses[getLevel() - 1][group]);
    justFired();
    return true;
}

void PlayerSeekerShot::tick(float dt) {
    const int active = getLevel() * unitsPerGroup;
    for (int i = 0; i < active; ++i) {
        SeekerShotUnit& unit = getShotUnit(i);
        if (unit.isFired() && !unit.hasTarget())
            if (const auto target = CollisionControl::getInstance()->bestLockableTarget().lock())
                unit.setLockedTarget(target.get());
    }
    tickUnits(dt, active);
}
