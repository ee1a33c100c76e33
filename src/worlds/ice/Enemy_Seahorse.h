#pragma once

// A seahorse that opens its snout, pushes out a tube with a growing bubble at its end, fires three shots from there and
// pulls the tube back in. It does so on every leg that says `fire`, or stands still for it. Its rows of a wave script
// begin with how far the tube goes:
//
//     {38, seahorse1, 0, {530, -480}, {reach(150), move(-150, 0), attack, move(-450, 0)}},

#include "Enemy_Basic.h"
#include "MultipleShot.h"

class Enemy_Seahorse : public Enemy_Basic {
public:
    static constexpr Leg reach(float way) { return stunt(0, {way}); }
    static constexpr Leg attack = pause(3.3f).fire();

    Enemy_Seahorse(SpriteBatch& batch, int z);

    void setStartPosition(Vec2 position) override;
    void setColor(Color color) override { colorWithParts(*sprite, color); }
    void tick(float dt) override;
    void resetEntity() override;

protected:
    void insertStunt(const Leg& leg) override { tubeReach = leg.values[0]; }
    void playLeg(int index) override;
    void tickActive(float dt) override;
    void addEnemyCollisionRect() override;
    bool isDone() const override { return shots.noShotsOnscreen(); }

private:
    Vec2 onBody(Vec2 place) const;
    void updateAttack();
    void fire();

    std::shared_ptr<Sprite> upperJaw, lowerJaw, tube, bubble, glint;
    MultipleShot shots;
    float tubeReach = 0;
    float attackClock = 0;
    bool fired = true;
};
