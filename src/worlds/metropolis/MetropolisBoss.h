#pragma once

// The giant robot that the train becomes, last of the Metropolis. It walks to and fro at the right edge and fights with
// one arm at a time, by turns from afar and from near. Its armour is only weak at the lamps on its hands; when both
// arms are lost the head remains, which shoots, and can be hurt then.

#include "Enemy.h"
#include "MetropolisBoss_LeftArm.h"
#include "MetropolisBoss_RightArm.h"
#include "ShowerShot.h"

class MetropolisBoss : public Enemy {
public:
    MetropolisBoss(SpriteBatch& batch, int z);

    void setBroken(bool broken);    // its face: the windshield that the player broke, or not
    int getHealth() const override; // of arms and head together
    void setEntTarget(BasicEntity* target) override;
    void setColor(Color color) override;

    void spawn() override;
    void tick(float dt) override;
    hitstyle isHit(int) override { return hitstyle::ineffective; }
    hitstyle weakPointIsHit(int power) override { return Enemy::isHit(power); } // the head, when nothing else is left

protected:
    void tickActive(float dt) override;
    void addEnemyCollisionRect() override;
    void playDeath() override;
    bool isDone() const override;

private:
    enum class Phase { arriving, fighting, changingWeapon, losingArm, headOnly };
    enum class Side { onTheWay, afar, near };

    void go(const Action& way, Side goal);
    void walk();
    void attack();
    void chooseAttack();
    void interrupt(MetropolisBoss_Arm& arm, Phase next);
    void pickSkyscraper();
    void fightOn();
    void shootFromHead();
    void nod();
    void look(float degrees, float seconds);

    bool shielded = true; // both arms
    std::shared_ptr<Sprite> body, head;
    std::unique_ptr<MetropolisBoss_RightArm> right;
    std::unique_ptr<MetropolisBoss_LeftArm> left;
    std::array<MetropolisBoss_Arm*, 2> arms;
    ShowerShot headShots;

    Phase phase = Phase::arriving;
    Side side = Side::onTheWay, attackedFrom = Side::onTheWay;
    MetropolisBoss_Arm* busyArm = nullptr; // it attacks, changes its weapon or falls off
};
