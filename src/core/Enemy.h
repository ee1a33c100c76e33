#pragma once

// What all enemies have in common, whether they fly a path (Enemy_Basic), stand in the scenery (Enemy_StaticBasic) or
// just fall (Enemy_FallingObject): an animated picture in a batch, a body that others touch, a red flash when hit, and
// the life from spawn to a counted death, after which a section may send the same enemy again. A concrete enemy's
// constructor gives it its pictures and numbers; waves never create anything.

#include "BasicEntity.h"
#include "Leg.h"
#include "Reward.h"

#include <vector>

class Enemy : public BasicEntity {
public:
    Enemy(SpriteBatch& batch, int z);
    ~Enemy() override; // its sprite goes with it, also from a batch that lives on

    // What it is, set once; so is `isLockable(false)`, for those that homing shots leave alone. Who changes that in
    // mid-wave has to undo it in `resetEntity`.
    virtual void insertAnimationFrame(Rect frame); // at most ten; the first one shows and is the body's size
    void setFrameTime(float seconds) { frameTime = seconds; }
    void setDeadFrame(Rect frame) { deadFrame = frame; } // shown when it is shot down
    void setBodySize(Size size);                         // of every wave, where the first picture's size won't do
    void setReward(const Reward& value) { reward = value; }
    void undoStretch(float scale = 1); // keeps its shape, and its body too, where the play field is stretched
    int getNextZ() const override { return nextZ; }

    // Its next wave, as the section's script tells it: where it begins, and leg by leg what it does. Those that fly no
    // path only know stunts of their own.
    virtual void setStartPosition(Vec2 position) { setPosition(position); }
    virtual void insertLeg(const Leg&) {}

    void spawn() override;
    void tick(float dt) override;
    void resetEntity() override;
    hitstyle isHit(int power) override;
    hitstyle harmfulFriendlyFire(int power) override; // hurts the same, but the player earns nothing

protected:
    // What the kinds of enemy fill in.
    virtual void tickActive(float dt) = 0;       // one tick of its life
    virtual void playDeath();                    // it was shot down and goes in `dyingTimer` seconds
    virtual bool isDone() const { return true; } // nothing of it flies any more, so that its death may be counted
    virtual void updateSpriteRect(float dt);     // the next picture
    virtual void addEnemyCollisionRect();        // its body, in every tick of its life
    void shotDown();                             // gives the reward; for enemies that end in their own way
    void blowUp(float dt, Size area);            // every tick of a boss's death: explosions all over that area
    static constexpr Color redHot{255, 120, 90}; // what it looks like meanwhile
    void leave();                                // gone from the screen
    SpriteBatch& batch() const;                  // where its shots and parts are drawn too

    std::vector<Rect> frames;
    Rect deadFrame;
    Size bodySize;
    float frameTime = 0.1f, frameClock = 0;
    float dyingTimer = 0;
    int frameIndex = 0, restingFrame = 0; // the one shown now, and the one that a wave begins with
    int nextZ;
    bool showsHits = true; // by a red flash

private:
    Reward reward;
    float explosionClock = 0;
    bool hitByPlayer = true;
};

// A sprite and everything that hangs on it. An enemy made of parts calls this in its setColor, so that a hit is seen.
void colorWithParts(Node& sprite, Color color);
