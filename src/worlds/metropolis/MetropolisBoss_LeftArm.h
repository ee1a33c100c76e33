#pragma once

// The arm before the body of MetropolisBoss. Its gun fires fans and, when the boss stands near, a ball that it charges
// first. Later it has chopsticks, with which it picks at the ship.

#include "MetropolisBoss_Arm.h"
#include "MultipleShot.h"

// Grows at the muzzle, then flies straight ahead.
class MetropolisBoss_ChargeShot : public StraightShotUnit {
public:
    explicit MetropolisBoss_ChargeShot(std::shared_ptr<Sprite> sprite);

    void charge(Vec2 from);
    void cancel(); // unless it was released
    bool isReleased() const { return released; }

    using BasicShotUnit::tick;
    void tick(float dt, Vec2 centre) override;

private:
    void release();

    bool released = false;
};

class MetropolisBoss_LeftArm : public MetropolisBoss_Arm {
public:
    // Its shots, and the gun when it is thrown away, are drawn in the batch, from z upward.
    MetropolisBoss_LeftArm(Sprite& robot, SpriteBatch& batch, int z, bool& shielded);
    int getNextZ() const { return nextZ; }

    // What it does at each side, with the gun and with the chopsticks. Targets are places in the play field.
    void attackFromAfar();
    void attackFromNear(Vec2 target);
    bool isPicking() const { return getStage() == Stage::secondWeapon; }

    void rest() override;
    void tick(float dt) override;
    void addImpactAreas() override;
    bool noShotsOnscreen() const { return shots.noShotsOnscreen() && ball.noShotsOnscreen(); }

protected:
    void begin(Cue cue) override;
    void showHit(bool hit) override;

private:
    struct Motions;

    Vec2 muzzle() const;
    void showFlash();
    void fireGun();
    void pickAt(Vec2 target);
    void turnSticks(float degrees, float seconds);

    std::shared_ptr<Sprite> gun, flash, looseGun;
    std::array<std::shared_ptr<Sprite>, 2> sticks;
    MultipleShot shots;
    LauncherOf<MetropolisBoss_ChargeShot> ball;
    Pose pick;
    float flashClock = 0;
    int volley = 0, nextZ;
};
