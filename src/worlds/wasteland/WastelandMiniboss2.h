#pragma once

// The crawler that bursts out of the ground, down in the mountain and at the end of the beginners' dunes. It bobs up
// and down while its arms charge and fire, eight times; then it rushes to and fro across the screen. Shot down, it
// spins away; in the mountain it is then blown to pieces.

#include "Enemy_Basic.h"
#include "WastelandMiniboss2_Parts.h"

class WastelandMiniboss2 : public Enemy_Basic {
public:
    WastelandMiniboss2(SpriteBatch& batch, int z);

    void spawn() override;
    void die() override;
    void tick(float dt) override;
    hitstyle isHit(int power) override;
    void setColor(Color color) override;

    bool isReadyToBlow() const; // it has been spinning for long enough
    void blow();

protected:
    void tickActive(float dt) override;
    void updateTrajectory() override;
    void updateSpriteRect(float dt) override;
    void addEnemyCollisionRect() override;
    void playDeath() override;
    bool isDone() const override;

private:
    enum class Stage { rising, screeching, attacking, rushing };

    struct Puff {
        std::shared_ptr<Sprite> sprite;
        Vec2 place, way; // from where it comes out of the ground
    };

    void enter();
    void begin(Stage next);
    void moveAntennas(WastelandMiniboss2_Antenna::Motion motion);
    void updateCharges(float dt);

    std::shared_ptr<Sprite> body; // all of it; it turns when it dies
    std::shared_ptr<Sprite> shell, wing, eye;
    std::vector<std::unique_ptr<WastelandMiniboss2_Arm>> arms;
    std::vector<std::unique_ptr<WastelandMiniboss2_Antenna>> antennas;
    std::vector<Puff> dust;

    Stage stage = Stage::rising;
    float chargeClock = 0;
    int charges = 0, rushes = 0; // of this round
    int wingStep = 0;
    ActionRun deathSpin;
    bool blown = false;
};
