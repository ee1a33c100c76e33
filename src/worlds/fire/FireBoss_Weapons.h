#pragma once

// What the boss of the Fire world fights with: four launchers of fireballs and two flamethrowers on its shell, and two
// fans of shots from its core.

#include "MultipleShot.h"

// Throws fireballs away from the middle of the boss.
class FireBoss_Fireball : public StraightShot {
public:
    FireBoss_Fireball(SpriteBatch& batch, int z, float angle); // on the boss, clockwise from above

    bool canFire() const override { return StraightShot::canFire() && freeUnit(); }
    void fireFrom(Vec2 middle, float bossRotation);
    void tick(float dt) override;

private:
    std::shared_ptr<Sprite> shockWave; // runs ahead of the ball
    float angle, waveClock = 0;
    int waveFrame = 0;

    void updateLaunchEffectFrame(float dt);
};

class FireBoss_CoreShot : public MultipleShot {
public:
    FireBoss_CoreShot(SpriteBatch& batch, int z);
};

// A chain of ten flames that grows out of its nozzle, bends while the boss spins, and goes out from its far end.
class FireBoss_Flamethrower : public CollidableArea {
public:
    explicit FireBoss_Flamethrower(Sprite& nozzle);

    void turnOn();
    void turnOff();
    void setAngleDelta(float degrees) { targetBend = degrees; } // between one flame and the next
    int numVisiblePieces() const { return visiblePieces; }
    void tick(float dt);

private:
    enum class State { off, growing, burning, shrinking };

    std::vector<std::shared_ptr<Sprite>> pieces; // each hangs on the one before
    State state = State::off;
    int visiblePieces = 0, flicker = 0;
    float bend = 0, targetBend = 0, pieceClock = 0, frameClock = 0;

    void updatePieces(float dt);
    void applyCollision();
};
