#pragma once

// Crosses the screen at a steady pace while it bobs up and down, and shoots ahead and down. A row of a wave script
// tells where it begins, which also says to which side it flies, and its one leg how high it waves:
//
//     {24, wasp1, 1, {500, -140}, {height(100)}},

#include "Enemy_SimpleShot.h"

class Enemy_WavingWasp : public Enemy_SimpleShot {
public:
    static constexpr Leg height(float pixels) { return stunt(0, {pixels}).fire(); }

    Enemy_WavingWasp(SpriteBatch& batch, int z);

    void resetEntity() override;

protected:
    void insertStunt(const Leg& leg) override;
    void playLeg(int index) override;
    bool fire(Vec2 from) override;
    void updateSpriteRect(float dt) override;
    void playDeath() override;

private:
    std::shared_ptr<Sprite> wing;
    ActionRun waving;
    float wingClock = 0;
    int wingStep = 0;
};
