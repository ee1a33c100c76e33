#pragma once

// Homing shots. A unit flies in steps of 30 px, each taking `speed` seconds; after each step it turns straight towards
// its target, and it lives until a step ends outside the play field. SeekerShot is a launcher whose units all follow
// one entity; the player's homing weapon picks a target for each.

#include "BasicEntity.h"
#include "BasicShot.h"

class SeekerShotUnit : public BasicShotUnit {
public:
    using BasicShotUnit::BasicShotUnit;
    ~SeekerShotUnit() override;

    // The first step goes towards that place of the batch; false when it is the start itself.
    bool fire(Vec2 start, Vec2 towards);
    void die() override;

    // Targets know how many shots are after them: a unit gives its lock back when it dies or takes another target.
    void setLockedTarget(CollidableArea* area);
    CollidableArea* getLockedTarget() const { return target.lock().get(); }
    bool hasTarget() const; // one that can be hit and followed

private:
    Action nextStep();
    void updateTrajectory(); // a step is over

    std::weak_ptr<CollidableArea> target;
    Vec2 step;
};

class SeekerShot : public LauncherOf<SeekerShotUnit> {
public:
    void setNormalizedInitialDirection(Vec2 unitVector) { initialDirection = unitVector; }
    void setShotTarget(BasicEntity& entity) { target = weakTo(entity); }

    bool fire(Vec2 start);
    void tick(float dt) override;

private:
    std::weak_ptr<BasicEntity> target;
    Vec2 initialDirection;
};
