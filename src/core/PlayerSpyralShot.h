#pragma once

// The ship's fourth weapon: a cannon on the hull that turns while it fires and sends shots out along its two to four
// arms. Once the fire stops, it turns back.

#include "PlayerWeapon.h"
#include "StraightShot.h"

class PlayerSpyralShot : public LauncherOf<StraightShotUnit, PlayerWeapon> {
public:
    explicit PlayerSpyralShot(SpriteBatch& batch);

    const std::shared_ptr<Sprite>& getCannonSprite() const { return cannon; } // the ship carries it
    void activateCannonRotation();
    void deactivateCannonRotation();
    bool cannonIsTurning() const { return movement == Movement::turning; }

    bool fire(Vec2 start) override;
    void tick(float dt) override;

private:
    enum class Movement { still, turning, turningBack };

    int ways() const { return getLevel() + 1; }
    void levelChanged() override;
    void turnOnce();

    std::shared_ptr<Sprite> cannon;
    Movement movement = Movement::still;
};
