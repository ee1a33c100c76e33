#pragma once

// A jet of fire from a crack in the rock of the caves: it waits, shoots out, burns for a while and sinks back, again
// and again. Nothing can destroy it.

#include "Enemy.h"

class FireCaveGeyser : public Enemy {
public:
    FireCaveGeyser(SpriteBatch& batch, int z);

    // Its direction in degrees, counter-clockwise from the right.
    void config(float angle, float spoutSeconds, float waitSeconds);

    void die() override;
    hitstyle isHit(int) override { return hitstyle::nothing; }

protected:
    void tickActive(float dt) override;
    void addEnemyCollisionRect() override;

private:
    enum class Stage { waiting, growing, spouting, shrinking };

    void begin(Stage next);
    void showFrame(int frame);
    void step();

    Stage stage = Stage::waiting;
    float spoutSeconds = 0, waitSeconds = 0, stageClock = 0;
};
