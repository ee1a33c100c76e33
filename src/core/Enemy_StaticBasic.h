#pragma once

// An enemy that is fixed to the scenery and scrolls with it: drills, pillars, turrets. It attacks only while it lies
// within one of its attack intervals on the screen, and it is gone, without a score, once it has left the screen; its
// section spawns it when it comes into view.

#include "Enemy.h"

class Enemy_StaticBasic : public Enemy {
public:
    // A stretch of the play field along one axis.
    struct AttackInterval {
        enum class Axis { x, y } axis;
        float start, length;
    };
    static constexpr AttackInterval acrossTheScreen{AttackInterval::Axis::x, 10, 430};
    static constexpr AttackInterval upTheScreen{AttackInterval::Axis::y, 10, 250};

    using Enemy::Enemy;

    // At most three, for each wave anew.
    void insertAttackInterval(AttackInterval interval);

    void resetEntity() override;

protected:
    virtual void updateEnemy() { checkInterval(); } // what it does in every tick of its life
    virtual void updateSpriteRectAction() {}        // its next picture is due
    virtual void attack() {}                        // after both
    void checkInterval();
    bool isOnInterval(const AttackInterval& interval) const;

    void tickActive(float dt) override;
    void playDeath() override;
    void updateSpriteRect(float dt) override;

    bool attacking = false;

private:
    std::vector<AttackInterval> intervals;
    int currentInterval = -1;
};
