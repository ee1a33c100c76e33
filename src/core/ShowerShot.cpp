#include "ShowerShot.h"

bool ShowerShot::fire(Vec2 start, _showerShotType type) {
    const auto entity = target.lock();
    if (!entity)
        return false;
    for (int i = 0; i < numberOfUnits(); ++i) {
        StraightShotUnit& unit = getShotUnit(i);
        if (unit.isFired())
            continue;
        // A burst that finds all units free goes straight at the target and beside it by turns.
        if (type == _showerShotType::full || (type == _showerShotType::semi && i % 2 == 1))
            unit.drunkFire(start, entity->getCollisionPosition(), errorRadius);
        else
            unit.fire(start, entity->getCollisionPosition());
        justFired();
        return true;
    }
    return false;
}
