#pragma once

// The last boss, in open space: two giant arms. He chooses the attacks, keeps the hands in step, and from 40 % of his
// health on stretches a grid over the play field and plays with that too. The last battle owns him, ticks him, and
// waits until he is idle again.

#include "BasicEntity.h"
#include "TheMaster_Grid.h"
#include "TheMaster_Hand.h"

#include <array>

class TheMaster : public BasicEntity {
public:
    TheMaster(SpriteBatch& batch, int z);

    void spawn() override;
    void tick(float dt) override;
    int getHealth() const override; // of both hands
    void setHealth(int points) override;

private:
    enum class Phase { entering, fighting, buildingGrid, falling, trembling, leaving };
    enum class Attack {
        hadouken,
        fingerShots,
        planetThrow,
        vacuum,
        palmShots,
        gridPull,
        blackHole,
        flipSideways,
        flipOver,
        none
    };

    Sprite& addBody(int z);
    bool both(HandCue cue) const { return left.waits(cue) && right.waits(cue); }
    void tellBoth();
    void setInvincible(bool invincible);

    void updateBoss(float dt);
    void updateAction();
    void chooseAttack();
    Attack drawHandAttack();
    Attack drawGridAttack();
    void beginAttack(Attack next);
    void endAttack();

    void hadoukenAttack();
    void planetAttack();
    void vacuumAttack();
    void suckWith(TheMaster_Hand& hand, TheMaster_Hand& other);
    void throwDebris(const TheMaster_Hand& hand);
    void gridPull();
    void raiseSpheres();
    void blackHole();

    void buildGrid();
    void fall();
    void moveBody(float x);

    SpriteBatch& batch;
    Sprite& body;
    TheMaster_Hadouken wave;
    TheMaster_Hand right;
    TheMaster_Grid grid;
    std::shared_ptr<Sprite> debris;
    TheMaster_Hand left;
    TheMaster_SuckPlanetsShot suction;
    std::vector<std::unique_ptr<TheMaster_EnergySphere>> spheres;

    Phase phase = Phase::entering;
    Attack attack = Attack::none, lastHandAttack = Attack::none, handAttackBefore = Attack::none,
           lastGridAttack = Attack::none;
    ActionRun move;
    float timer = 0, duration = 0;
    int startingHealth = 0, sphere = -1, gap = 0;
    bool firstAttack = true, gridStands = false, gridsTurn = false;
};
