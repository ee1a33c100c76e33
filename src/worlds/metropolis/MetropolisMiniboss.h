#pragma once

// The gunship over the city lights. It flies figures in front of the ship, its nose to the right, and picks its weapon
// by where the ship is: a stream of shots from the rear cannon, a fan from the front one, or homing orbs from its back
// or belly. Shot down, it falls away into the city; for beginners it is the last enemy and falls off the screen.

#include "Enemy_Turn.h"
#include "MultipleShot.h"
#include "SeekerShot.h"
#include "ShowerShot.h"

#include <array>

class MetropolisMiniboss : public Enemy_Turn {
public:
    MetropolisMiniboss(SpriteBatch& batch, int z);

    void setEntTarget(BasicEntity* target) override;
    void setColor(Color color) override;
    void spawn() override;
    void tick(float dt) override;
    hitstyle isHit(int power) override;

protected:
    void tickActive(float dt) override;
    void updateTrajectory() override;
    void updateSpriteRect(float dt) override;
    void addEnemyCollisionRect() override;
    void playDeath() override;
    bool isDone() const override;

private:
    enum Weapon { rearCannon, frontCannon, topLauncher, bellyLauncher, none };

    Weapon chooseWeapon() const;
    void fireWeapon();
    void launchOrb(Vec2 from);
    void aimFrontCannon();
    Vec2 muzzle(Weapon of, Vec2 ahead) const;

    std::array<std::shared_ptr<Sprite>, 4> cannons; // by weapon
    ShowerShot rearShots;
    MultipleShot frontShots;
    SeekerShot orbs;
    Weapon weapon = none;
    float weaponClock = 0;
    int frontAim = 0; // so many steps upward
};
