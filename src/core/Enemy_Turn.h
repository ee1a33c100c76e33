#pragma once

// Path enemies that show how they fly: the picture tilts with every climb and descent, one picture for 30 px, and turns
// around when the path does. Enemy_Turn turns where a leg says `turn`; Enemy_TurnSimpleShot turns on its own whenever
// it would otherwise fly backwards. Both can shoot when they are given shots.

#include "Enemy_SimpleShot.h"

// What the picture does during a leg.
enum class moveanimstates {
    none,
    rising,
    level,
    descending,
    turnOut,      // flies on a little in the old direction while it begins to turn
    turnBack,     // mirrored, comes back while it ends the turn
    turningCurve, // turns all along a curve
};

class Enemy_Turn : public Enemy_SimpleShot {
public:
    using Enemy_SimpleShot::Enemy_SimpleShot;

    // The tilts in order from nose up to nose down; the level one among them is the default.
    void insertAnimationFrame(Rect frame) override { insertAnimationFrame(frame, false); }
    void insertAnimationFrame(Rect frame, bool isDefault);
    void insertTurnAnimationFrame(Rect frame); // at most four

    void resetEntity() override;

protected:
    // How the two kinds differ.
    virtual float overshoot(const Leg& leg) const; // px that it flies on before it turns for this leg, 0 for no turn
    virtual float climb(const Leg& leg) const;     // px that the picture tilts for
    virtual float flownLength(const Leg& leg) const;

    void insertMove(const Leg& leg) override;
    void insertCurve(const Leg& leg) override;
    void playLeg(int index) override;
    void updateSpriteRect(float dt) override;

    moveanimstates animState = moveanimstates::none;
    Vec2 previousDelta; // of the last leg inserted that went anywhere

private:
    void insertTurn(float distance);
    void rememberLeg(const Leg& leg);
    void spreadTurnFrames(float seconds);
    moveanimstates animationOf(const Leg& leg) const;
    int tiltFrame(const Leg& leg) const;

    std::vector<Rect> turnFrames;
    float previousPace = 0; // seconds for 100 px
    float turnFrameTime = 0.1f;
    int targetFrame = 0;
};

class Enemy_TurnSimpleShot : public Enemy_Turn {
public:
    using Enemy_Turn::Enemy_Turn;

protected:
    float overshoot(const Leg& leg) const override;
    float climb(const Leg& leg) const override { return leg.delta.y; }
    float flownLength(const Leg& leg) const override;
};
