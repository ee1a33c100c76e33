#pragma once

// A machine that walks on top of the lava tunnel, jumps, and stops to drill through the ceiling. Out of the last hole
// that it drilled a stream of lava pours down. Its path is that of an enemy with `drill` among the legs.

#include "Enemy_Basic.h"

class LavaTunnelPerfurator : public Enemy_Basic {
public:
    static constexpr Leg drill = stunt(0);

    LavaTunnelPerfurator(SpriteBatch& batch, int z);

    void setLavaFlowHeight(float pixels); // how deep the lava falls
    void setStartPosition(Vec2 position) override;

    void spawn() override;
    hitstyle isHit(int) override { return hitstyle::nothing; }

protected:
    void insertStunt(const Leg& leg) override { path.push_back({leg, {}}); }
    void playLeg(int index) override;
    void tickActive(float dt) override;
    void updateSpriteRect(float dt) override;
    void addEnemyCollisionRect() override;

private:
    enum class Drilling { no, down, up };

    void perfurate();
    void updatePerfuration(float dt);
    int bodyFrame() const;
    Vec2 getPerfuratorSpikeCollisionPosition() const { return getCollisionPosition(*spike); }

    // The entity's own sprite is the lava, the machine is this one.
    std::shared_ptr<Sprite> assembly, body, spike;
    Drilling drilling = Drilling::no;
    float drillClock = 0, flowClock = 0, flowHeight = 0, ceilingY = 0;
    int step = 0; // of the body's animation
    bool flowing = false;
};
