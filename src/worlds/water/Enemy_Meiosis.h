#pragma once

// A spinning cell that drifts in a straight line and divides: it leaves another cell where it is, which drifts its own
// way and may divide again. Whoever makes the cells of a chain gives each one its parent. The first one's row tells all
// about the chain: where the cell drifts, and after how many seconds each division leaves one that drifts elsewhere.
//
//     {18, cell1, 0, {400, 20}, {drift(-0.33f, -1), divide(1, -1, 0), divide(1.5f, 1, -1)}},

#include "Enemy_Basic.h"

class Enemy_Meiosis : public Enemy_Basic {
public:
    static constexpr Leg drift(float x, float y) { return stunt(0, {x, y}); } // the shares of its way along the axes
    static constexpr Leg divide(float after, float x, float y) { return stunt(1, {x, y, after}); }

    Enemy_Meiosis(SpriteBatch& batch, int z, Enemy_Meiosis* parent = nullptr);

    void resetEntity() override;

protected:
    void insertStunt(const Leg& leg) override;
    void tickActive(float dt) override;
    void updateSpriteRect(float dt) override;
    void playDeath() override;

private:
    bool dividesWithin(float seconds) const;
    void divideNow();

    Enemy_Meiosis* child = nullptr;
    std::vector<Leg> divisions; // those still to come, the next one its own
    std::shared_ptr<Sprite> flash;
};
