#pragma once

// A globe that nothing destroys: it swells and pulsates while it flies its path, and every shot makes it smaller. The
// beam of a tank lights it up.

#include "Enemy_Basic.h"

class Enemy_PulsatingGlobe : public Enemy_Basic {
public:
    Enemy_PulsatingGlobe(SpriteBatch& batch, int z);

    void spawn() override;
    void resetEntity() override;
    hitstyle isHit(int power) override;
    hitstyle harmlessFriendlyFire() override;

protected:
    void tickActive(float dt) override;
    void updateSpriteRect(float dt) override;

private:
    void updateSizeChange(float dt);

    std::shared_ptr<Sprite> glow;
    float size = 0, pulseClock = 0, glowTime = 0;
};
