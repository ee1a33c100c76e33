#pragma once

// A path enemy with a few straight shots of its own. It fires on the legs that say so, straight ahead unless a world's
// enemy aims better, and is free for its next wave only when its last shot is gone.

#include "Enemy_Basic.h"

#include <memory>

class StraightShot;
class StraightShotUnit;

class Enemy_SimpleShot : public Enemy_Basic {
public:
    using Enemy_Basic::Enemy_Basic;

    // Its shots, made once; the speed is seconds for 100 px, the interval seconds between two shots.
    void initShots(Rect frame, int count, float shotSpeed, float interval);
    void resetShots(float shotSpeed, float interval); // other values for this wave
    void insertShotAnimationFrame(Rect frame);
    void setShotFrameTime(float seconds);
    void setShotWilDieOnHit(bool dies);
    void setShotPositionDelta(Vec2 delta) { muzzle = delta; } // x counts to the side it faces
    StraightShotUnit& getShotUnit(int index);
    bool noShotsOnscreen() const;

    void tick(float dt) override;
    void resetEntity() override;

protected:
    bool canFire() const;
    virtual bool fire(Vec2 from);  // called with the sprite's position whenever it can fire; false when all shots fly
    bool fire(Vec2 from, Vec2 to); // for those that aim, at a place in the play field

    void tickActive(float dt) override;
    bool isDone() const override { return noShotsOnscreen(); }

private:
    std::shared_ptr<StraightShot> shots; // none until initShots
    Vec2 muzzle;
    float fireInterval = 0.4f;
    float shotClock = 0, lastFire = 0; // seconds of active life
};
