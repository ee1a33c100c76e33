#pragma once

// A lump of rock that the lava throws out. It grows and brightens as it rises towards the viewer, turns, and bursts
// into fragments at the end of its fall. Only in the last part of the fall can it be hit; shot then, it never bursts.

#include "Enemy.h"
#include "MultipleShot.h"

class Enemy_FragmentingRock : public Enemy {
public:
    // All that its wave has: angles in degrees, counter-clockwise from the right, and how far it rises and falls.
    static constexpr Leg erupt(float fragmentAngle, float launchAngle, float rise, float fall) {
        return stunt(0, {fragmentAngle, launchAngle, rise, fall});
    }

    Enemy_FragmentingRock(SpriteBatch& batch, int z, int fragments);

    void insertLeg(const Leg& leg) override;
    void spawn() override;
    void tick(float dt) override;

protected:
    void tickActive(float dt) override;
    void playDeath() override;

private:
    enum class Stage { rising, slowing, turning, falling, burst };

    void fly(Stage next);
    void burst();
    void updateLooks(float dt);

    std::shared_ptr<Sprite> trail;
    MultipleShot fragments;
    float fragmentAngle = 0, launchAngle = 0, rise = 0, fall = 0;
    ActionRun flight;
    Stage stage = Stage::rising;
    float trailClock = 0; // since it began to grow
};
