#pragma once

// The ship's third weapon: homing shots that share out the targets on the screen among them, in as many directions as
// its level.

#include "PlayerWeapon.h"
#include "SeekerShot.h"

class PlayerSeekerShot : public LauncherOf<SeekerShotUnit, PlayerWeapon> {
public:
    explicit PlayerSeekerShot(SpriteBatch& batch);

    bool fire(Vec2 start) override;
    void tick(float dt) override;

private:
    void levelChanged() override;
};
