#pragma once

// A tank on the ground. It drives to and fro, keeps its cannon on the ship, and every few seconds stops for a beam that
// grows across the screen and throws it back. When its time is over it drives on, out of the screen.

#include "Enemy.h"
#include "WastelandBeam.h"

class Enemy_BlastTank : public Enemy {
public:
    // All that its wave has: how near it is, as its scale, and for how long it stays. It looks to the middle of the
    // screen.
    static constexpr Leg patrol(float scale, float seconds) { return stunt(0, {scale, seconds}); }

    Enemy_BlastTank(SpriteBatch& batch, int z);

    void insertLeg(const Leg& leg) override;
    void setColor(Color color) override { colorWithParts(*sprite, color); }
    void spawn() override;
    void die() override;
    void resetEntity() override;

protected:
    void tickActive(float dt) override;
    void updateSpriteRect(float dt) override;
    void addEnemyCollisionRect() override;
    void playDeath() override;

private:
    enum class Stage { waiting, charging, firing, cooling, leaving };

    void begin(Stage next);
    void drive(float x);
    void recoil();
    void aim();

    std::shared_ptr<Sprite> hull, cannon, barrel, spark, muzzle, ray, tip;
    WastelandBeam beam;
    ActionRun journey;
    Stage stage = Stage::waiting;
    float stageClock = 0, aimClock = 0, untilItLeaves = 0;
    bool facesRight = false;
};
