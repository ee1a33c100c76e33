#pragma once

// An enemy that flies a path: the common enemies of the six worlds, most bosses, moving hazards and the item carrier.
// For each wave its section places it and gives it legs; it flies them one after the other and is gone at the end of
// the last one, without a score. Shot down, it drifts on for half a second while it fades.

#include "Enemy.h"

class Enemy_Basic : public Enemy {
public:
    using Enemy::Enemy;

    // In the left half of the screen it faces right.
    void setStartPosition(Vec2 position) override;

    // Appends a leg to this wave's path. Its duration follows from the enemy's speed now.
    void insertLeg(const Leg& leg) override;

    void spawn() override;
    void resetEntity() override;

protected:
    // A leg and how it is flown.
    struct PathLeg {
        Leg leg;
        Action action;
    };

    // What each kind of enemy makes of a leg.
    virtual void insertMove(const Leg& leg);
    virtual void insertCurve(const Leg& leg);
    virtual void insertPause(const Leg& leg);
    virtual void insertStunt(const Leg&) {} // only those who know one

    // Called at the spawn and at the end of each leg: on to the next one. Those that do something of their own on a leg
    // override playLeg.
    virtual void updateTrajectory();
    virtual void playLeg(int index);
    const Leg* currentLeg() const; // none before the first and after the last

    void tickActive(float dt) override;
    void playDeath() override;
    Vec2 legPace() const;   // px per second since the leg began
    void drift(Vec2 delta); // how a wreck ends: off the path, and fading

    std::vector<PathLeg> path;
    int moveIndex = -1;
    Vec2 legStart;        // where the sprite was when the leg began
    float legClock = 0;   // seconds since then
    bool endless = false; // after the last leg the first one follows
};
