#pragma once

// The mutant queen: a core behind a wall of small cells that never stand still, so that the holes shot into it wander.
// Now and then the core turns into a swirl that flies at the player and back; a missile hunts him all the time. Only
// the core can be killed, and only while it shows itself.

#include "EnemyYars_Parts.h"

class EnemyYars : public BasicEntity {
public:
    EnemyYars(SpriteBatch& batch, int z);
    ~EnemyYars() override;

    int getNextZ() const override { return nextZ; }
    int getHealth() const override { return core->getHealth(); }
    void spawn() override;
    void tick(float dt) override;

private:
    enum class Phase { fadingIn, coreComes, fighting, charging, swirling };

    SpriteBatch& batch;
    std::shared_ptr<EnemyYars_Enemy_Shield> shield;
    std::shared_ptr<EnemyYars_Enemy> core;
    std::shared_ptr<EnemyYars_Enemy_Shot> swirl;
    std::shared_ptr<EnemyYars_Missile> missile;
    Phase phase = Phase::fadingIn;
    float phaseTimer = 0, swayClock = 0, missileClock = 0, fadeTimer = 0;
    float swaySign = 1;
    int nextZ;

    void updateEnemy(float dt);
    void updateMovement(float dt);
    Vec2 corePosition() const; // in the batch
    void next(Phase following);
    void fall();
};
