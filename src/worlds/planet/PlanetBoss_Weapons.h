#pragma once

// What the guardian of the planet's core fights with. None of it can be shot down. Places to fire from count in its
// batch, places to aim at in the play field.

#include "MultipleShot.h"

#include <array>

// A big ball straight ahead and a small one at the ship.
class PlanetBoss_FireBall {
public:
    PlanetBoss_FireBall(SpriteBatch& batch, int z);

    bool canFire() const { return big.canFire() && small.canFire(); }
    void fire(Vec2 mouth, Vec2 target);
    void tick(float dt);
    int getNextZ() const { return small.getNextZ(); }

private:
    StraightShot big, small;
};

// Fans of five and of four shots in turn, which fill each other's gaps.
class PlanetBoss_MultipleShot {
public:
    PlanetBoss_MultipleShot(SpriteBatch& batch, int z);

    bool canFire() const;
    void fire(Vec2 mouth, bool toTheRight);
    void tick(float dt);
    int getNextZ() const { return fans.back().getNextZ(); }

private:
    std::array<MultipleShot, 4> fans;
    std::size_t next = 0;
};

// Two balls at once, one up and one down, which shrink on their way.
class PlanetBoss_EnergyBall : public LauncherOf<StraightShotUnit> {
public:
    PlanetBoss_EnergyBall(SpriteBatch& batch, int z);

    bool fire(Vec2 start); // false when all are in flight
    void tick(float dt) override;

private:
    std::shared_ptr<Sprite> flash;
    float flashClock = 0;
    std::size_t flashFrame = 0;
};

// A mine lies still for a while and then bursts in eight directions.
class PlanetBoss_OneEnergyMine : public BasicShotUnit {
public:
    PlanetBoss_OneEnergyMine(SpriteBatch& batch, int z);

    void fire(Vec2 place);
    void tickBurst(float dt) { shots.tick(dt); }
    int getNextZ() const { return shots.getNextZ(); }

private:
    MultipleShot shots;

    void burst();
};

// Four of them. When they all lie there, the oldest is taken up again.
class PlanetBoss_EnergyMine : public BasicShot {
public:
    PlanetBoss_EnergyMine(SpriteBatch& batch, int z);

    void fire(Vec2 place);
    void tick(float dt) override;

private:
    std::vector<std::shared_ptr<PlanetBoss_OneEnergyMine>> mines;
    std::size_t next = 0;
};

// Beams of light out of its chest, like the spokes of a wheel: first they flicker, then they turn, then they fade.
class PlanetBoss_LightBlast : public CollidableArea {
public:
    PlanetBoss_LightBlast(SpriteBatch& batch, int z);

    void turnOn(Vec2 origin, bool clockwise, float seconds, bool isLong);
    void turnOff();
    bool isOff() const { return state == State::off; }
    bool isRotating() const { return state == State::rotating; }
    void tick(float dt);

private:
    enum class State { off, charging, rotating, fading };

    std::shared_ptr<Sprite> wheel;
    std::vector<std::shared_ptr<Sprite>> beams;
    Action rotation;
    State state = State::off;
    float length = 0; // share of the picture's
    float clock = 0, flickerClock = 0;
    int flicker = 0;

    void enter(State next);
    void show(float scale);
    void applyCollision();
};
