#pragma once

// What TheMaster throws. His hands and he himself own these weapons, tell them from where to fire, and tick them in
// every tick. Places to fire from are world positions, unless they say otherwise.

#include "StraightShot.h"

// One thing that flies 400 px: a finger shot, the wave, a planet.
class TheMaster_Projectile : public CollidableArea {
public:
    TheMaster_Projectile(std::shared_ptr<Sprite> sprite, float speed,
                         collidableareatypes type = collidableareatypes::enemyShot);

    void fire(Vec2 world, Vec2 way = {-1, 0}); // the bigger it is, the faster
    virtual void tick(float dt);
    void die();

protected:
    virtual void updateFrame() {}

    std::shared_ptr<Sprite> sprite;
    float clock = 0; // since it was fired

private:
    float speed;
    collidableareatypes type;
    ActionRun flight;
};

class TheMaster_FingerShot : public TheMaster_Projectile {
public:
    TheMaster_FingerShot(std::shared_ptr<Sprite> sprite, float scale);
    bool canFire() const;
    void resetTimer() { reload = 0; }
    void tick(float dt) override;

private:
    void updateFrame() override;
    float reload = 0;
};

// The wave of both hands opens as it leaves them.
class TheMaster_Hadouken : public TheMaster_Projectile {
public:
    explicit TheMaster_Hadouken(std::shared_ptr<Sprite> sprite);
    void fire(Vec2 world);

private:
    void updateFrame() override;
};

// Solid: it stops the player's shots.
class TheMaster_ThrownPlanet : public TheMaster_Projectile {
public:
    TheMaster_ThrownPlanet(std::shared_ptr<Sprite> sprite, float scale);
    void setPlanetType(int type); // 0 to 3
};

// A ball of light grows at the muzzle, then a beam shoots out of it as far as the left edge, and goes after it.
class TheMaster_VacuumBlast : public CollidableArea {
public:
    TheMaster_VacuumBlast(Sprite& parent, float scale);

    void fire(Vec2 world);
    bool ready() const { return stage == Stage::ready; }
    void tick(float dt);
    void hide();

private:
    enum class Stage { ready, charging, beam, retracting };

    std::shared_ptr<Sprite> beam, ball;
    ActionRun ballChange, beamChange;
    Stage stage = Stage::ready;
    float scale, beamSeconds = 0, frameClock = 0;
    int frame = 0;
};

// A launcher that sweeps a quarter circle, from straight left down (1) or up (-1) and back.
class TheMaster_PalmShots : public StraightShot {
public:
    TheMaster_PalmShots(SpriteBatch& batch, int z, float scale, int side);

    void resetShots();
    void fire(Vec2 world);

private:
    SpriteBatch& batch;
    int side;
    float angle = 0, way = 1; // away from straight left
};

// One of five that stand at the left edge.
class TheMaster_EnergySphere : public CollidableArea {
public:
    TheMaster_EnergySphere(SpriteBatch& batch, int z, Vec2 place);

    void show();
    void hide();
    void tick(float dt);

private:
    std::shared_ptr<Sprite> sprite;
    float clock = 0;
};

// Comes out of the screen, huge, and falls into the black hole. It can only be touched as it passes the ship's depth.
class TheMaster_SuckedPlanet : public BasicShotUnit {
public:
    using BasicShotUnit::BasicShotUnit;
    void fire(Vec2 from, Vec2 to);
    using BasicShotUnit::tick;
    void tick(float dt, Vec2 centre) override;

private:
    float age = 0;
};

class TheMaster_SuckPlanetsShot : public LauncherOf<TheMaster_SuckedPlanet> {
public:
    TheMaster_SuckPlanetsShot(SpriteBatch& batch, int z);
    void checkAndFire(Vec2 target); // in the batch; as often as it may

private:
    int sector = 0;
};
