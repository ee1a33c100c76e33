#pragma once

// One of TheMaster's two giant arms: sleeve, cuff, wrist and hand hang one on the other and reach in from the right. It
// goes through the steps that the boss gives it, and idles when they are over. The arm is armoured, the hand can be
// hit. It owns the weapons that it holds.

#include "TheMaster_Shots.h"
#include "TheMaster_Steps.h"

class TheMaster_Hand : public CollidableArea {
public:
    // The body carries the arm and all that it throws; palm shots lie in the batch, from z on.
    TheMaster_Hand(const HandLook& look, Sprite& body, SpriteBatch& batch, int z);

    void reachIn(); // straight from its shoulder, and still
    void start(HandSteps newSteps);
    void tell() { nextStep(); }
    void die(); // takes all its weapons with it

    bool rests() const { return resting; }
    bool at(HandCue cue) const { return steps[current].cue == cue; }
    bool waits(HandCue cue) const { return at(cue) && isDone(); } // to be told
    bool isHalfwayThroughPlanetRise() const;

    const HandLook& looks() const { return look; }
    Vec2 place() const; // of its wrist, in the batch
    Vec2 worldPosition() const { return hand->worldPosition(); }
    void setVisible(bool visible);
    void setInvincible(bool value) { invincible = value; }
    int getNextZ() const { return palmUp.getNextZ(); }
    void tick(float dt);

    hitstyle isHit(int) override { return hitstyle::ineffective; }
    hitstyle weakPointIsHit(int power) override;

    // What steps do.
    void updateGunFingers();
    void takePlanet();
    void throwPlanet();
    void showVacuumCleaner();
    void hideVacuumCleaner() { vacuum->setVisible(false); }
    void startVacuum();
    void shootVacuumBlast();
    void resetPalms();
    void shootPalms();
    void pullShip();
    void pushShip();
    void leaveShip();

private:
    // Frames one after the other, the last one stays.
    struct Animation {
        std::span<const int> frames;
        int number = grips::none;
        std::size_t step = 0;
        float clock = 0, frameSeconds = 0;
        bool cyclic = false, ended = true;

        bool play(int newNumber, std::span<const int> newFrames, float seconds, bool repeats);
        bool advance(float dt); // does another frame show?
        int frame() const { return frames[step]; }
    };

    void nextStep();
    void beginStep();
    bool isDone() const;
    void moveHand(const _masterHandMoveType& move);
    void rotateSleeve(float angle, float pace);
    void rotateHand(float angle, float pace);
    void showGrip(int frame);
    void setHandAnimation(int number);
    void setWristAnimation(int number);
    void applyCollision();

    const HandLook& look;
    SpriteBatch& batch;
    std::shared_ptr<Sprite> root, scaled, sleeve;
    std::shared_ptr<Sprite> shoulder; // more sleeve, for wide screens
    std::shared_ptr<Sprite> cuff, wrist, hand, heldPlanet, vacuum;
    TheMaster_FingerShot fingerShot;
    TheMaster_ThrownPlanet thrownPlanet;
    TheMaster_VacuumBlast vacuumBlast;
    TheMaster_PalmShots palmDown, palmUp;

    HandSteps steps;
    std::size_t current = 0;
    float timer = 0;
    ActionRun move, scaling, sleeveTurn, handTurn;
    Animation handAnimation, wristAnimation;
    int grip = 0;
    bool resting = false, invincible = true;
};
