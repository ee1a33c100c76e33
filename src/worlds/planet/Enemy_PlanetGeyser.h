#pragma once

// A vent in the rock of the metallic sea, on the floor or under the ceiling. It spits fans of light, then blows a jet
// of it, and begins anew. Nothing can destroy it.

#include "Enemy.h"
#include "MultipleShot.h"

#include <array>

class Enemy_PlanetGeyser : public Enemy {
public:
    enum Phase { waiting, spitting, pausing, growing, blowing, shrinking };
    using Rhythm = std::array<float, 6>; // by phase

    Enemy_PlanetGeyser(SpriteBatch& batch, int z);

    void configDurationsProp(const Rhythm& factors); // on how long each phase usually takes
    void turnUpsideDown(bool hangs);

    void die() override;
    void tick(float dt) override;
    hitstyle isHit(int) override { return hitstyle::ineffective; }

protected:
    void tickActive(float dt) override;
    void addEnemyCollisionRect() override;
    bool isDone() const override { return shots.noShotsOnscreen(); }

private:
    void begin(Phase next);
    void spit(float dt);
    void updateJet(float dt);

    std::shared_ptr<Sprite> jet;
    MultipleShot shots;
    Rhythm seconds{};
    Phase phase = waiting;
    float phaseClock = 0, secondsUnseen = 0;
    float up = 1; // -1 where it hangs
};
