#pragma once

// A launcher that fires a fan: one straight shot along each of its ways at once, spread evenly around a base angle.
// Angles are degrees, counter-clockwise from the right.

#include "StraightShot.h"

class MultipleShot : public LauncherOf<StraightShotUnit> {
public:
    // Makes the units, once; returns the next free z. The ways lie 180 / ways degrees apart unless told otherwise.
    int config(SpriteBatch& batch, Rect picture, int ways, int unitsPerWay, int z);
    void setSeparationAngle(float degrees) { separation = degrees; } // counts from the next updateWayDirections on
    void updateWayDirections(float baseAngle);
    void turnAlongWays(); // pictures that point to the right: they show where each shot flies, and touch as they look

    StraightShotUnit& getShotUnit(int way, int unit) const { return LauncherOf::getShotUnit(way * unitsPerWay + unit); }
    bool fire(Vec2 start); // false when no unit is free in every way at once

private:
    int nextShot() const;

    float separation = 0;
    int ways = 0, unitsPerWay = 0;
};
