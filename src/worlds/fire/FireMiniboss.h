#pragma once

// The war machine that waits in the middle of the fire cave, and the boss of the beginners' stage. Its armour is too
// thick for any weapon; only the core that it pushes out of its nose while its two guns fire can be hurt. In between it
// spits a long flame that trails its moves. It goes up and down along its path until it falls.

#include "Enemy_Basic.h"

#include <array>

class FireMiniboss : public Enemy_Basic {
public:
    FireMiniboss(SpriteBatch& batch, int z);

    void spawn() override;
    void die() override;
    void tick(float dt) override;
    void setColor(Color color) override; // all of it; red where the core was hit
    hitstyle isHit(int) override { return hitstyle::ineffective; }
    hitstyle weakPointIsHit(int power) override { return Enemy_Basic::isHit(power); }

protected:
    void tickActive(float dt) override;
    void playDeath() override;
    void updateSpriteRect(float dt) override;
    void addEnemyCollisionRect() override;

private:
    enum class Attack { arriving, coreOut, coreIn, nozzleOut, flameGrows, flameBurns, flameShrinks, nozzleIn };

    struct Gun {
        std::shared_ptr<Sprite> cannon, muzzle, fireball;
        Vec2 place;
        ActionRun flight; // of its fireball
    };

    std::shared_ptr<Sprite> addPart(Rect picture, Vec2 place, int z);
    void updateAttack(float dt);
    void begin(Attack next);
    void charge(Gun& gun);
    void launch(Gun& gun);
    void updateFlame();
    void addPartArea(const Sprite& part, collidableareatypes type);

    std::shared_ptr<Sprite> core, nozzle, body;
    std::array<Gun, 2> guns; // the upper one first
    std::array<std::shared_ptr<Sprite>, 8> flame;
    Attack attack = Attack::arriving;
    float attackClock = 0, fireClock = 0;
    int nextGun = 1, flameLength = 0;
};
