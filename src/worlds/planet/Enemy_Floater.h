#pragma once

// A jellyfish of the sky. It rises out of the clouds as a closed pod, opens and sinks, or it drops in open from above.
// While it floats open, a gust can sweep it away: its section calls the wind.

#include "Enemy.h"

class Enemy_Floater : public Enemy {
public:
    // All that its wave has: where it begins, and as a pod how far it drifts, both up and down, and rises.
    static constexpr Leg rise(float x, float drift, float height) { return stunt(rising, {x, drift, height}); }
    static constexpr Leg drop(float x) { return stunt(floating, {x, 60}); }

    Enemy_Floater(SpriteBatch& batch, int z);

    void insertLeg(const Leg& leg) override;
    void spawn() override;
    void applyWind(directions towards); // left or right

protected:
    void tickActive(float dt) override;
    void playDeath() override;
    void updateSpriteRect(float dt) override;

private:
    enum Motion { rising, floating, blown };
    enum class Body { pod, opening, open };

    void sink();
    void open();
    void rock(float dt);

    Motion motion = rising;
    Body body = Body::pod;
    float drift = 0, height = 0;
    float tilt = 1; // to which side it rocks, or -1
    ActionRun flight;
};
