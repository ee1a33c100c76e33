#pragma once

// A long armoured hull with three bays, the last hurdle of the hills and the boss of the beginners' stage. It slides in
// from the left and patrols at the bottom of the screen; a ship that comes down on it slides along. One bay at a time
// opens, and its cannon rises, blinks in the colour of what it is going to fire, fires, and sinks back: only while it
// fires it can be hurt. The machine is lost with its last cannon.

#include "Enemy_Basic.h"
#include "IceMiniboss_Weapons.h"

class IceMiniboss : public Enemy_Basic {
public:
    IceMiniboss(SpriteBatch& batch, int z); // with its place and its path

    void setEntTarget(BasicEntity* target) override;
    void setColor(Color color) override;
    void spawn() override;
    void tick(float dt) override;
    hitstyle isHit(int) override { return hitstyle::ineffective; }
    hitstyle weakPointIsHit(int power) override;

protected:
    void tickActive(float dt) override;
    void updateSpriteRect(float dt) override;
    void addEnemyCollisionRect() override;

private:
    enum class Step { choosing, opening, rising, charging, firing, sinking, closing, shortCircuit };
    enum class Attack { lightning, fiveWays, straightShots };

    struct Bay {
        std::shared_ptr<Sprite> leftDoor, rightDoor, cannon;
        int health;
    };

    std::shared_ptr<Sprite> addPart(Rect picture, Vec2 place, Vec2 anchor, int z);
    void build(Bay& bay, int index);
    float stepSeconds() const;
    void begin(Step next);
    void slideDoors(float way) const;
    void fire();
    void loseCannon();
    void goDown();
    void addBow();

    std::vector<std::shared_ptr<Sprite>> hull; // all but cannons and bolts
    std::vector<std::shared_ptr<Sprite>> strips;
    std::shared_ptr<Sprite> leftCorner, rightCorner;
    std::array<Bay, 3> bays;
    Bay* bay = nullptr; // whose cannon has its turn

    IceMiniboss_TripleLightning lightning;
    IceMiniboss_FiveWayShot fiveWays;
    IceMiniboss_StraightShots straightShots;
    Step step = Step::choosing;
    Attack attack = Attack::lightning;
    float stepClock = 0;
    ActionRun comingIn;
};
