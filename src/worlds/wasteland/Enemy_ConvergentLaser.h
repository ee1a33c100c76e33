#pragma once

// A gun platform that drifts in from the right at the ship's height. Its cross-hair sweeps to and fro in front of it;
// once that touches the ship, two beams converge there. At a ship behind its back it fires volleys.

#include "Enemy.h"
#include "MultipleShot.h"
#include "WastelandBeam.h"

#include <array>

class Enemy_ConvergentLaser : public Enemy {
public:
    Enemy_ConvergentLaser(SpriteBatch& batch, int z);

    void spawn() override;
    void die() override;
    void tick(float dt) override;
    void resetEntity() override;

protected:
    void tickActive(float dt) override;
    void updateSpriteRect(float dt) override;
    void addEnemyCollisionRect() override;
    void playDeath() override;
    bool isDone() const override { return rearShots.noShotsOnscreen(); }

private:
    enum class Stage { cruising, charging, firing, firingBack };
    struct Arm {
        std::shared_ptr<Sprite> emitter, ray, flare;
    };

    Arm addArm(bool upper);
    void begin(Stage next);
    void sweep();
    void seek(Vec2 ship);
    void fireBack(Vec2 ship);
    void converge();

    std::array<Arm, 2> arms; // the upper one first
    std::shared_ptr<Sprite> crosshair;
    WastelandBeam beam;
    MultipleShot rearShots;
    ActionRun climb;
    Stage stage = Stage::cruising;
    float stageClock = 0;
};
