#include "PlayerRearShot.h"

#include "sheet_main.h"

#include <numbers>

namespace {

constexpr int numberOfGroups = PlayerWeapon::highestLevel, unitsPerGroup = 5, firstZ = 111;

// By level: where each group of shots flies.
constexpr Vec2 courses[][numberOfGroups] = {{{-1, 0}}, {{-1, -0.4f}, {-1, 0}}, {{-1, 0.3f}, {-1, -0.3f}, {-1, 0}}};

}

PlayerRearShot::PlayerRearShot(SpriteBatch& batch) {
    config(batch, sheets::main::shotRear, numberOfGroups * unitsPerGroup, firstZ);
    undoStretch();
    setLevel(1);
}

void PlayerRearShot::levelChanged() {
    applyStats({{0.15f, 0.1f, 2}, {0.15f, 0.08f, 2}, {0.1f, 0.08f, 2}});
    slant = 1;
}

bool PlayerRearShot::fire(Vec2 start) {
    for (int group = 0; group < getLevel(); ++group) {
        StraightShotUnit* unit = freeUnit(group * unitsPerGroup, unitsPerGroup);
        if (!unit)
            continue;
        Vec2 direction = courses[getLevel() - 1][group];
        direction.y *= slant;
        unit->shotSprite()->setRotation(std::asin(direction.y) * 180 / std::numbers::pi_v<float>);
        unit->setNormalizedDirection(direction);
        unit->fire(start);
    }
    if (getLevel() == 2)
        slant = -slant;
    justFired();
    return true;
}

void PlayerRearShot::tick(float dt) {
    tickUnits(dt, getLevel() * unitsPerGroup);
}
