#pragma once

// The ship's second weapon: fast light shots backwards, in as many directions as its level. What a lost level has
// already sent off flies on, but hits nothing any more.

#include "PlayerWeapon.h"
#include "StraightShot.h"

class PlayerRearShot : public LauncherOf<StraightShotUnit, PlayerWeapon> {
public:
    explicit PlayerRearShot(SpriteBatch& batch);

    bool fire(Vec2 start) override;
    void tick(float dt) override;

private:
    void levelChanged() override;

    float slant = 1; // at the second level one of the shots goes down and up by turns
};
