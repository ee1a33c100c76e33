#pragma once

// A jet-ski on the lake. It rides in, morphs into an armoured robot on its way up, turns round and fires lasers while
// it bobs up and down. Only then it can be hurt. At last it folds into a ball and dashes off.

#include "Enemy.h"
#include "StraightShot.h"

class Enemy_MorphJetski : public Enemy {
public:
    // All that its wave has: how far it rides, where it morphs to, for how long it fires there, and how often.
    static constexpr Leg entry(float rideToX, float targetX, float targetY, float fireSeconds, float shotInterval) {
        return stunt(0, {rideToX, targetX, targetY, fireSeconds, shotInterval});
    }

    Enemy_MorphJetski(SpriteBatch& batch, int z);

    void setStartPosition(Vec2 position) override; // the lower, the larger
    void insertLeg(const Leg& leg) override;
    void spawn() override;
    void tick(float dt) override;
    hitstyle isHit(int power) override;

protected:
    void tickActive(float dt) override;
    void addEnemyCollisionRect() override;
    void playDeath() override;
    bool isDone() const override { return shots.noShotsOnscreen(); }

private:
    enum class Stage { riding, morphing, fighting, folding, blinking, dashing };

    void begin(Stage next);
    void morph();
    void bob(bool down);
    void fire();
    void dash();
    void show(int picture);
    void setShape(float scale, float upright);

    StraightShot shots;
    std::shared_ptr<Sprite> spray, muzzle;
    ActionRun way;
    Vec2 target;
    float rideToX = 0, fireSeconds = 0;
    float startScale = 1, clock = 0; // since the stage began
    float side = 1;                  // to which it shoots and dashes: 1 is right
    bool sinking = false;
    Stage stage = Stage::riding;
};
