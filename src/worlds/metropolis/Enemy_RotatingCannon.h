#pragma once

// A flying platform with a turret. On the legs that say so the turret sweeps up and down ahead of it and fires along
// its barrel; the shots go on through what they hit.

#include "Enemy_SimpleShot.h"

class Enemy_RotatingCannon : public Enemy_SimpleShot {
public:
    Enemy_RotatingCannon(SpriteBatch& batch, int z);

    // For a row of a wave script: the end of its arc at which the turret begins, by the angle. High is where it rests:
    // down to the left, or up to the right.
    static void aimHigh(Enemy& cannon);
    static void aimLow(Enemy& cannon);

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
