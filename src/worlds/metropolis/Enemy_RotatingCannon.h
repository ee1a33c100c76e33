#pragma once

// A flying platform with a turret. On the legs that say so the turret sweeps up and down ahead of it and fires along
// its barrel; the shots go on through what they hit.

#include "Enemy_SimpleShot.h"

class Enemy_RotatingCannon : public Enemy_SimpleShot {
public:
    Enemy_RotatingCannon(SpriteBatch& batch, int z);

    // The end of its arc at which the turret begins. The high one, where it also rests, points down to the left or up
    // to the right.
    void aim(bool high) { atHighEnd = high; }

    void setColor(Color color) override;
    void spawn() override;
    void tick(float dt) override;
    void resetEntity() override;

protected:
    bool fire(Vec2 from) override;
    void tickActive(float dt) override;
    void updateSpriteRect(float dt) override;
    void addEnemyCollisionRect() override;

private:
    float turretRotation() const; // at the end of the arc that it is at, or swings to
    void swing();

    std::shared_ptr<Sprite> gun;
    ActionRun sweep;
    bool atHighEnd = true, sweeping = false;
    float flashTimer = 0; // so long the barrel is still seen firing
};

// For `prepare` in a row of a wave script.
inline void aimHigh(Enemy& cannon) {
    dynamic_cast<Enemy_RotatingCannon&>(cannon).aim(true);
}
inline void aimLow(Enemy& cannon) {
    dynamic_cast<Enemy_RotatingCannon&>(cannon).aim(false);
}
