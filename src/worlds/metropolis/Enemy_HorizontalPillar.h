#pragma once

// A steel crossbeam of the tunnel that rushes by. A sign warns of it; nothing stops it. Its one leg says at which
// height:
//
//     {24.292f, crossbeam1, 0, {}, {high}},

#include "Enemy.h"

class Enemy_HorizontalPillar : public Enemy {
public:
    static constexpr Leg high = stunt(0, {-60}), low = stunt(0, {-95});

    Enemy_HorizontalPillar(SpriteBatch& batch, int z);

    void insertLeg(const Leg& leg) override;
    void spawn() override;
    void resetEntity() override;
    hitstyle isHit(int) override { return hitstyle::nothing; }

protected:
    void tickActive(float) override { addEnemyCollisionRect(); }
    void addEnemyCollisionRect() override;

private:
    void passArm(); // from in front of the post to behind it

    std::shared_ptr<Sprite> arm;
};
