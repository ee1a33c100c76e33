#pragma once

// Spheres that come in threes. Each flies to a marked place; when all have arrived, they charge and beam to both sides,
// right across the screen, turn by a quarter and beam again, while they drift out of the screen. Some are armoured.

#include "Enemy.h"
#include "WastelandBeam.h"

class Enemy_BeamingSphere : public Enemy {
public:
    // Those that wait for each other. They are sent together, or not at all.
    struct Pack {
        int size = 0, arrivals = 0; // in all waves
    };

    // All that its wave has: its place, and how it beams first.
    enum Beams { across, upright };
    enum Shell { breakable, armoured };
    static constexpr Leg post(float x, float y, Beams first, Shell shell = breakable) {
        return stunt(0, {x, y, float(first), float(shell)});
    }

    Enemy_BeamingSphere(SpriteBatch& batch, int z, const std::shared_ptr<Pack>& pack);

    void insertLeg(const Leg& leg) override;
    void spawn() override;
    void die() override;
    void resetEntity() override;
    hitstyle isHit(int power) override;

protected:
    void tickActive(float dt) override;
    void playDeath() override;

private:
    enum class Stage { flying, waiting, pausing, charging, beaming, resting, turning };

    void arrive();
    void begin(Stage next);
    void showFrame(int frame);

    std::shared_ptr<Pack> pack;
    std::shared_ptr<Sprite> ball, marker;
    WastelandBeam beam;
    ActionRun drift;
    Stage stage = Stage::flying;
    Shell shell = breakable;
    float stageClock = 0;
};
