#pragma once

// What the cannons of IceMiniboss fire, before and after it has sunk.

#include "MultipleShot.h"
#include "ShowerShot.h"
#include "Sprite.h"

#include <array>
#include <span>

class CollidableArea;

struct LauncherPace {
    float shotPace, interval; // seconds for 100 px, and between two shots
};

// Five shots at once, over half a circle.
class IceMiniboss_FiveWayShot : public MultipleShot {
public:
    int config(SpriteBatch& batch, int z, const LauncherPace& pace); // returns the next free z

    void fire(Vec2 start); // as soon as it can
};

// Aimed shots, every other one a little beside the ship.
class IceMiniboss_StraightShots : public ShowerShot {
public:
    int config(SpriteBatch& batch, int z, std::span<const Rect> pictures, const LauncherPace& pace);

    void fire(Vec2 start);
};

// Three bolts that shoot out to the left, up and to the right, and shrink back. They belong to the hull.
class IceMiniboss_TripleLightning {
public:
    IceMiniboss_TripleLightning(Sprite& hull, int z);

    void turnOn(Vec2 muzzle);
    void turnOff();
    void tick(float dt);
    void addImpactAreas(CollidableArea& owner) const;

private:
    struct Bolt {
        std::shared_ptr<Sprite> sprite;
        float reach, length;
    };

    std::array<Bolt, 3> bolts;
    float frameClock = 0;
    bool on = false;
};
