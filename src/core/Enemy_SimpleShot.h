#pragma once

// A path enemy with a few straight shots of its own. It fires on the legs that say so, straight ahead unless a world's
// enemy aims better, and is free for its next wave only when its last shot is gone.

#include "Enemy_Basic.h"
#include "StraightShot.h"

class Enemy_SimpleShot : public Enemy_Basic {
public:
    using Enemy_Basic::Enemy_Basic;

    // Its shots, made once; the speed is seconds for 100 px, the interval seconds between two shots.
    void initShots(Rect frame, int count, float shotSpeed, float interval);
    void resetShots(float shotSpeed, float interval);         // other values for this wave
    void setShotPositionDelta(Vec2 delta) { muzzle = delta; } // x counts to the side it faces

    void spawn() override;
    void tick(float dt) override;

protected:
    bool canFire() const;
    // Called with the sprite's position whenever it can fire; false when nothing left because all shots fly.
    virtual bool fire(Vec2 from);
    bool fireAtTarget(Vec2 from); // for those that aim at the ship

    void tickActive(float dt) override;
    bool isDone() const override { return shots.noShotsOnscreen(); }

    StraightShot shots;

private:
    Vec2 muzzle;
};
