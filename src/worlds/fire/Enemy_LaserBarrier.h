#pragma once

// A wall of light between two projectors that float in the planet's ring. The beam kills; with one projector shot it
// flickers on, with both it is gone.

#include "Enemy.h"

#include <array>

class Enemy_LaserBarrier_Cannon : public CollidableArea {
public:
    explicit Enemy_LaserBarrier_Cannon(std::shared_ptr<Sprite> sprite);

    hitstyle isHit(int power) override;
    bool destroyed() const { return health < 1; }
    void tick(float dt, Vec2 centre);
    void fadeOut(float seconds) { sprite->run(action::fadeOut(seconds)); }

private:
    std::shared_ptr<Sprite> sprite;
    float burning = 0; // seconds since it was destroyed
};

class Enemy_LaserBarrier : public Enemy {
public:
    Enemy_LaserBarrier(SpriteBatch& ring, int z, float length); // it stands on its lower end

    Size entSize() const override;

protected:
    void tickActive(float dt) override;
    void playDeath() override;

private:
    std::shared_ptr<Sprite> beam;
    Enemy_LaserBarrier_Cannon upper, lower;
    float length, clock = 0;

    std::shared_ptr<Sprite> addProjector(float y, float rotation);
    void flicker(float dt);
};
