#pragma once

// A trap for a ship that stays where it is: six particles come from all sides to the place where it was. Those that are
// not shot down on their way melt into a core, which grows and bursts into as many projectiles, on curved paths. It
// needs neither start nor legs.

#include "Enemy.h"
#include "PlanetPiece.h"

class Enemy_ParticleGroup_Fragment : public PlanetPiece {
public:
    Enemy_ParticleGroup_Fragment(Sprite& group, float angle); // from where it comes

    void turnIntoPiece(); // on its way to the others
    void turnIntoProjectile(float angle, float scale, float pace);
    bool actionIsDone() const { return isGone() || isShotDown(); }
    void tick(float dt);

private:
    float angle;
    bool isProjectile = false;
    ActionRun flight;
};

class Enemy_ParticleGroup : public Enemy {
public:
    Enemy_ParticleGroup(SpriteBatch& batch, int z);

    void spawn() override;

protected:
    void tickActive(float dt) override;

private:
    enum class Phase { gathering, growing, burst };

    void melt(int survivors);
    void split();

    std::shared_ptr<Sprite> core;
    std::vector<std::unique_ptr<Enemy_ParticleGroup_Fragment>> fragments;
    Phase phase = Phase::gathering;
    float coreScale = 1;
    ActionRun growth;
};
