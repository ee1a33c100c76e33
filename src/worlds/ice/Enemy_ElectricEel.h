#pragma once

// An eel that discharges on the legs that say `fire`: a star of beams grows around it, flickers, and fades on the next
// leg without.

#include "Enemy_Basic.h"

class Enemy_ElectricEel : public Enemy_Basic {
public:
    // Before the other legs of a row: how long the beams are this time.
    static constexpr Leg beams(float share) { return stunt(0, {share}); }

    Enemy_ElectricEel(SpriteBatch& batch, int z);

    void die() override;
    void tick(float dt) override;
    void resetEntity() override;

protected:
    void insertStunt(const Leg& leg) override;
    void playLeg(int index) override;
    void updateSpriteRect(float dt) override;
    void addEnemyCollisionRect() override;

private:
    enum class Glow { off, growing, full, fading };

    void setBeamScaleX(float scale);
    void setGlow(Glow next);
    void updateBeams(float dt);

    std::shared_ptr<Sprite> star; // of all beams
    Glow glow = Glow::off;
    float glowClock = 0, flickerClock = 0;
};
