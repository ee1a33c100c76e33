#include "MultipleShot.h"

int MultipleShot::config(SpriteBatch& batch, Rect picture, int numberOfWays, int unitsInEachWay, int z) {
    ways = numberOfWays;
    unitsPerWay = unitsInEachWay;
    separation = 180.0f / static_cast<float>(ways);
    return LauncherOf::config(batch, picture, ways * unitsPerWay, z);
}

void MultipleShot::updateWayDirections(float baseAngle) {
    const float first = baseAngle + static_cast<float>(ways - 1) / 2 * separation; // the most counter-clockwise one
    for (int way = 0; way < ways; ++way) {
        const Vec2 direction = unitVector(first - static_cast<float>(way) * separation);
        for (int unit = 0; unit < unitsPerWay; ++unit)
            getShotUnit(way, unit).setNormalizedDirection(direction);
    }
}

void MultipleShot::turnAlongWays() {
    for (int i = 0; i < numberOfUnits(); ++i) {
        StraightShotUnit& shot = LauncherOf::getShotUnit(i);
        const Vec2 way = shot.getNormalizedDirection();
        const Size picture = shot.shotSprite()->scaledSize();
        const bool upright = std::abs(way.y) > std::abs(way.x);
        shot.shotSprite()->setRotation(-angleOf(way));
        shot.setCollisionSize(upright ? Size{picture.height, picture.width} : picture);
    }
}

bool MultipleShot::fire(Vec2 start) {
    const int unit = nextShot();
    if (unit < 0)
        return false;
    for (int way = 0; way < ways; ++way)
        getShotUnit(way, unit).fire(start);
    justFired();
    return true;
}

int MultipleShot::nextShot() const {
    for (int unit = 0; unit < unitsPerWay; ++unit) {
        bool free = true;
        for (int way = 0; way < ways; ++way)
            free = free && !getShotUnit(way, unit).isFired();
        if (free)
            return unit;
    }
    return -1;
}
