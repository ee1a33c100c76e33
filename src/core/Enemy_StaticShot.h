#pragma once

// A static enemy that fires fans of straight shots while it attacks (Enemy_StaticShot), and the turret that turns its
// fan towards its target, by the nearest of its preset angles, each with a picture of its own (Enemy_StaticCannon).
// Angles are degrees, counter-clockwise from the right.

#include "Enemy_StaticBasic.h"
#include "MultipleShot.h"

class Enemy_StaticShot : public Enemy_StaticBasic {
public:
    using Enemy_StaticBasic::Enemy_StaticBasic;

    // Its fan, made once: so many ways of three shots each, drawn below the enemy itself.
    void initShots(Rect frame, int ways, float shotSpeed, float interval);
    void resetShots(float shotSpeed, float interval);
    void insertFiringPositionAngle(float degrees) { firingAngles.push_back(degrees); } // it fires at the first one

    void spawn() override;
    void tick(float dt) override;
    void resetEntity() override;

protected:
    virtual void updateFiringPosition(); // points the fan
    bool canFire() const { return attacking && fan.canFire(); }
    virtual bool fire() { return fan.fire(position()); }

    void attack() override;
    bool isDone() const override { return fan.noShotsOnscreen(); }

    MultipleShot fan;
    std::vector<float> firingAngles;
    int angleIndex = 0;
};

class Enemy_StaticCannon : public Enemy_StaticShot {
public:
    using Enemy_StaticShot::Enemy_StaticShot;

    void insertCannonAngle(Rect frame, float degrees); // the presets, by rising angle
    void setCannonRotation(float degrees);             // how it is mounted: 180 hangs from the ceiling

protected:
    void updateEnemy() override;
    void updateFiringPosition() override;
    bool fire() override; // from the tip of the barrel

private:
    float fanAngle() const; // of the preset, as mounted
};
