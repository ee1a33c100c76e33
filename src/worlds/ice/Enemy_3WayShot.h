#pragma once

// Crosses the screen and fires up to three triple shots at a place of its way, flying on or stopping for it. Then it
// leaves, or turns about at a second place and fires backwards. Its rows of a wave script tell where, how many, the
// seconds between them, and how long it stops:
//
//     {34, shooter1, 0, {510, -90}, {firstShotWave(400, 3, 0.5f, 0), secondShotWave(100, 3, 0.2f)}},

#include "Enemy_Basic.h"
#include "StraightShot.h"

#include <span>

// A shot that grows on its way. It flies on through what it hits.
class ThreeWayShotUnit : public StraightShotUnit {
public:
    using StraightShotUnit::StraightShotUnit;

    bool fire(Vec2 start);
    using StraightShotUnit::tick;
    void tick(float dt, Vec2 centre) override;

private:
    void setSize(float share);
};

class Enemy_3WayShot : public Enemy_Basic {
public:
    static constexpr Leg firstShotWave(float x, int count, float interval, float stop) {
        return stunt(firstVolley, {x, float(count), interval, stop});
    }
    static constexpr Leg secondShotWave(float x, int count, float interval) {
        return stunt(secondVolley, {x, float(count), interval});
    }

    Enemy_3WayShot(SpriteBatch& batch, int z);

    void spawn() override;
    void tick(float dt) override;
    void resetEntity() override;

protected:
    void insertStunt(const Leg& leg) override;
    void playLeg(int index) override;
    void tickActive(float dt) override;
    void updateSpriteRect(float dt) override;
    void playDeath() override;
    bool isDone() const override { return shots.noShotsOnscreen(); }

private:
    enum Volley { firstVolley, secondVolley };

    void flyTo(float x);
    void flyOn(float seconds, const Leg& doing);
    void stopAt(float x, float seconds, const Leg& doing);
    void fire();

    LauncherOf<ThreeWayShotUnit> shots;
    float plannedX = 0; // where the path so far ends
    float onward = 0;   // -1 to the left, 1 to the right
    int shotsLeft = 0;  // triple ones, of those that it fires now
    std::span<const int> pictures;
    float pictureSeconds = 0;
};
