#pragma once

// The master of the Fire world: an armoured core between two halves of a shell. It wanders over the screen on arcs,
// spins now and then, and attacks with flames or fireballs while it is closed. In the middle of the screen it opens,
// and only then its core can be hit. It quickens with every quarter of its health that it has lost.

#include "Enemy_Basic.h"
#include "FireBoss_Weapons.h"

#include <array>

class FireBoss : public Enemy_Basic {
public:
    FireBoss(SpriteBatch& batch, int z);

    void spawn() override;
    void tick(float dt) override;
    hitstyle isHit(int) override { return hitstyle::ineffective; } // the armour
    hitstyle weakPointIsHit(int power) override;
    void setColor(Color color) override;

protected:
    void tickActive(float dt) override;
    void updateTrajectory() override;
    void updateSpriteRect(float dt) override;
    void addEnemyCollisionRect() override;
    void playDeath() override;

private:
    enum class Course { flyingIn, assembling, arriving, closed, opening, open, closing };
    enum class Attack { none, flames, fireballs };

    struct Half {
        std::shared_ptr<Sprite> shell, nozzle;
        std::array<std::shared_ptr<Sprite>, 2> launchers;
        std::unique_ptr<FireBoss_Flamethrower> flames;
    };

    std::shared_ptr<Sprite> pivot, core; // everything turns with the pivot
    Half upper, lower;
    std::vector<std::unique_ptr<FireBoss_Fireball>> fireballs;
    std::vector<std::unique_ptr<FireBoss_CoreShot>> coreShots;

    Course course = Course::flyingIn;
    Attack attack = Attack::none;
    Spin spin = Spin::none;
    int level = 0;    // 0 to 3
    int movement = 0; // the arcs that it flies
    float courseTimer = 0, attackTimer = 0, spinTimer, launcherFlash = 0;
    int glow = 0; // picture of the shell while it flames

    Half addHalf(int z, float rotation);
    float offCentre() const { return std::abs(position().x - 240); }
    float quickened() const; // 1, less with every level

    void updateBoss(float dt);
    void moveShells(float seconds, float gap);
    bool shellsRest() const { return upper.shell->runningActions() == 0; }
    void fireCore();

    void chooseAttack();
    void updateAttack(float dt);
    void endAttack();

    void updateRotation(float dt);
    void startSpin();
    void tint(Color color);
};
