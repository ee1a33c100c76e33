#pragma once

// The ship's first weapon: strong single shots straight ahead.

#include "PlayerWeapon.h"
#include "StraightShot.h"

class PlayerStraightShot : public LauncherOf<StraightShotUnit, PlayerWeapon> {
public:
    explicit PlayerStraightShot(SpriteBatch& batch);

    bool fire(Vec2 start) override;

private:
    void levelChanged() override;
};
