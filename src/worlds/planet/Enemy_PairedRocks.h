#pragma once

// Eight rocks that wait at both edges of the screen, one pair above the other, and rush at each other, pair by pair. A
// pair that meets bursts into fragments. If one of them was shot down, the other one crosses the screen.

#include "Enemy.h"
#include "MultipleShot.h"
#include "PlanetPiece.h"

#include <array>

class Enemy_PairedRocks_Piece : public PlanetPiece {
public:
    Enemy_PairedRocks_Piece(SpriteBatch& batch, int z, int row, bool fromLeft); // rows count from the top
    int getNextZ() const { return fragments.getNextZ(); }

    void spawn(float fragmentAngle); // to its place at the edge
    void fire();                     // off, if it still waits there
    bool pieceIsWaiting() const { return state == State::waiting; }
    bool pieceIsDone() const { return isGone() && fragments.noShotsOnscreen(); }
    void tick(float dt);

    hitstyle harmlessFriendlyFire() override; // it has met the other one

private:
    enum class State { entering, waiting, crossing, bursting };

    void burst();

    MultipleShot fragments;
    float y;
    bool fromLeft;
    State state = State::entering;
    ActionRun flight;
};

class Enemy_PairedRocks : public Enemy {
public:
    // All that its wave has: in which of 24 orders the pairs rush off (24 is any), the seconds until the first one does
    // and between two of them, and where the fragments fly, in degrees, from the rocks on the left and on the right.
    static constexpr Leg launch(int order, float firstDelay, float interval, float leftAngle, float rightAngle) {
        return stunt(0, {float(order), firstDelay, interval, leftAngle, rightAngle});
    }

    Enemy_PairedRocks(SpriteBatch& batch, int z);

    void insertLeg(const Leg& leg) override;
    void spawn() override;

protected:
    void tickActive(float dt) override;

private:
    static constexpr int pairs = 4;

    std::vector<std::unique_ptr<Enemy_PairedRocks_Piece>> left, right; // from the top
    std::array<int, pairs> order{};
    float firstDelay = 0, interval = 0, leftAngle = 0, rightAngle = 0;
    float untilNext = 0;
    int launched = 0;
};
