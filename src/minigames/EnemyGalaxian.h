#pragma once

// Colourful ships that sway in formation while one after another leaves it, dives at the player and comes back into its
// place. The last few never return: they dash across the screen until they are shot.

#include "EnemyFormation.h"

class EnemyGalaxian_Ship : public FormationShip {
public:
    EnemyGalaxian_Ship(Sprite& formation, SpriteBatch& batch, int z, const Look& look, const Tuning& tuning);

    bool availableToAttack() const { return getState() == entitystates::active && phase == Phase::inFormation; }
    bool isAttacking() const { return getState() == entitystates::active && phase != Phase::inFormation; }
    bool availableToFire() const;
    void attack(bool fromAbove);
    void kamikazeAttack() { phase = Phase::kamikaze; }

protected:
    void updateEnemyAction(float dt) override;

private:
    enum class Phase { inFormation, looping, diving, returning, kamikaze, dashing };

    Sprite& formation;
    Vec2 place; // in the formation
    int ownZ = 0;
    Phase phase = Phase::inFormation;
    ActionRun flight;
    float side = 1; // 1 when it left upward

    void leaveFormation();
    void dive();
    void comeBack();
    void dash();
    void flap(float dt);
};

class EnemyGalaxian : public EnemyFormation {
public:
    EnemyGalaxian(SpriteBatch& batch, int z);

protected:
    void updateMovement(float dt) override;
    void updateAttacks(float dt) override;

private:
    float attackClock = 0;
    bool lastStand = false;

    EnemyGalaxian_Ship& diver(int index) const { return static_cast<EnemyGalaxian_Ship&>(*ships[std::size_t(index)]); }
    void chooseEnemyToAttack();
    void sendKamikaze();
};
