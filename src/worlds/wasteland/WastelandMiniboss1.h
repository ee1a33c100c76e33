#pragma once

// The disc that waits behind the pyramids. It grows out of the distance while it throws bombs, then races round the
// edge of the screen, aims at the ship, turns back now and then, or charges and dashes straight across.

#include "Enemy.h"
#include "ShowerShot.h"
#include "ZoomingShot.h"

class WastelandMiniboss1 : public Enemy {
public:
    WastelandMiniboss1(SpriteBatch& batch, int z);

    void spawn() override;
    void tick(float dt) override;
    void setColor(Color color) override;

protected:
    void tickActive(float dt) override;
    void updateSpriteRect(float dt) override;
    void addEnemyCollisionRect() override;
    void playDeath() override;

private:
    enum class Stage { growing, racing, charging, dashing };

    Vec2 placeOf(int waypoint) const;
    void grow(float share);
    void flyOn();
    void turnBack();
    void charge();
    void dash();

    std::shared_ptr<Sprite> disc; // turns, with all that hangs on it
    std::shared_ptr<Sprite> trail, glow, body, spark;
    ShowerShot aimedShots;
    ZoomingShot bombs;
    Stage stage = Stage::growing;
    float stageClock = 0, sparkClock = 0;
    float size = 0;                  // 1 when it has arrived
    int waypoint = 0, direction = 1; // on its round, which it flies to and fro
    int untilDecision = 0;           // waypoints
    int sparkStep = 0;
};
