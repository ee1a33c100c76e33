#pragma once

// The fighter of the Wasteland: tilts with its course, turns where it reverses, and aims at the ship. It can shift out
// of phase: it fades, two shivering images are left that nothing hits, and at the end of the leg it stands elsewhere.

#include "Enemy_Turn.h"

#include <array>

class Enemy_WastelandShip : public Enemy_TurnSimpleShot {
public:
    // Behind a leg: so many seconds into that leg it shifts, and the next one begins at that place, looking left or
    // right.
    static constexpr Leg phaze(float time, float x, float y) { return stunt(0, {time, x, y}); }
    static constexpr Leg phazeRight(float time, float x, float y) { return stunt(0, {time, x, y, 1}); }

    Enemy_WastelandShip(SpriteBatch& batch, int z);

    void spawn() override;
    void tick(float dt) override;
    void resetEntity() override;

protected:
    void insertStunt(const Leg& leg) override;
    void updateTrajectory() override;
    void playLeg(int index) override;
    bool fire(Vec2 from) override;
    void tickActive(float dt) override;
    void updateSpriteRect(float dt) override;
    void addEnemyCollisionRect() override;
    void playDeath() override;

private:
    struct Phaze {
        int leg; // during which it shifts
        float time;
        Vec2 place;
        bool facesRight;
    };
    struct Afterimage {
        std::shared_ptr<Sprite> sprite;
        ActionRun step;
    };

    void vanish();
    void reappear();
    void shiver();

    std::vector<Phaze> phazes;   // of this wave
    const Phaze* next = nullptr; // of this leg
    std::array<Afterimage, 2> afterimages;
    bool phazing = false;
};
