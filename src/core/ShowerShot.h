#pragma once

// A launcher that aims at one entity, usually the player's ship, and may scatter its shots around it.

#include "BasicEntity.h"
#include "StraightShot.h"

// Which shots are scattered: none, every other one, or all.
enum class _showerShotType { none, semi, full };

class ShowerShot : public StraightShot {
public:
    void setShotTarget(BasicEntity& entity) { target = weakTo(entity); }
    void setErrorRadius(Vec2 pixels) { errorRadius = pixels; }

    bool fire(Vec2 start) { return fire(start, _showerShotType::semi); }
    bool fire(Vec2 start, _showerShotType type); // false without a target, too

private:
    std::weak_ptr<BasicEntity> target;
    Vec2 errorRadius;
};
