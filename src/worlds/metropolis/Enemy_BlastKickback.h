#pragma once

// A flying cannon that comes to its place, blinks for two seconds and fires one beam across the whole screen. The blast
// throws it back; then it leaves. Its row of a wave script says where it fires from and where it leaves to:
//
//     {21.5f, kick1, 0, {-20, 30}, {blastAt(220, -60), leaveTo(400, -310)}},

#include "Enemy_Basic.h"

class Enemy_BlastKickback : public Enemy_Basic {
public:
    static constexpr Leg blastAt(float x, float y) { return stunt(0, {x, y}); }
    static constexpr Leg leaveTo(float x, float y) { return stunt(1, {x, y}); }

    Enemy_BlastKickback(SpriteBatch& batch, int z);

    void resetEntity() override;

protected:
    void insertStunt(const Leg& leg) override;
    void playLeg(int index) override;
    void updateSpriteRect(float dt) override;
    void addEnemyCollisionRect() override;
    void playDeath() override;

private:
    enum Course { approaching, thrownBack, recovering, leaving }; // the legs of its path

    void blast();
    int picture() const;
    bool turnsToLeave() const; // what lies behind it
    void showTurn();

    std::shared_ptr<Sprite> beam;
    Vec2 pathEnd; // of the legs inserted so far
};
