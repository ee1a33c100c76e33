#pragma once

// What the master of the Wasteland throws that no other shot does.

#include "BasicEntity.h"
#include "StraightShot.h"

// The crescent that its scythe throws, which grows on its way.
class WastelandBoss_SlashBlast : public StraightShotUnit {
public:
    using StraightShotUnit::StraightShotUnit;

    void fire(Vec2 start);
    using StraightShotUnit::tick;
    void tick(float dt, Vec2 centre) override;
};

// The spinning blade of its second form. It flies towards the ship, and then homes on whoever threw it.
class WastelandBoss_Boomerang : public BasicShotUnit {
public:
    using BasicShotUnit::BasicShotUnit;

    void fire(const BasicEntity& thrower, const BasicEntity& target);
    using BasicShotUnit::tick;
    void tick(float dt, Vec2 centre) override;

private:
    void flyBack();

    const BasicEntity* thrower = nullptr; // has it in its hands
};
