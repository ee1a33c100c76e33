#pragma once

// The plainest projectile: it flies 500 px in a straight line, off the screen from anywhere, at a pace of `speed`
// seconds for 100 px. StraightShot is a launcher of such units that share one direction or are aimed at a point.

#include "BasicShot.h"

class StraightShotUnit : public BasicShotUnit {
public:
    using BasicShotUnit::BasicShotUnit;

    // A longer vector flies farther in the same time.
    void setNormalizedDirection(Vec2 unitVector) { direction = unitVector; }
    Vec2 getNormalizedDirection() const { return direction; }

    bool fire(Vec2 start);              // in its direction
    bool fire(Vec2 start, Vec2 target); // false when it stands on the target
    bool drunkFire(Vec2 start, Vec2 target, Vec2 error);

    // The target moved by up to `error` whole pixels, to either side on each axis.
    static Vec2 scattered(Vec2 target, Vec2 error);

private:
    void fly(Vec2 start, Vec2 unitVector);

    Vec2 direction;
};

class StraightShot : public LauncherOf<StraightShotUnit> {
public:
    void setNormalizedDirection(Vec2 unitVector);

    bool fire(Vec2 start);
    bool fire(Vec2 start, Vec2 target);
};
