#pragma once

// One projectile: a sprite that flies, hits and can be hit. A launcher makes its units once and fires them again and
// again. A free unit is hidden; it is free again when its flight ends or a hit kills it. Places to start from count in
// the sprite's batch, places to aim at in the play field.

#include "CollidableArea.h"
#include "Sprite.h"

#include <vector>

class BasicShotUnit : public CollidableArea {
public:
    explicit BasicShotUnit(std::shared_ptr<Sprite> sprite);
    ~BasicShotUnit() override; // its sprite goes with it, also in flight

    const std::shared_ptr<Sprite>& shotSprite() const { return sprite; }
    Vec2 position() const { return sprite->position(); }
    void setPosition(Vec2 position) { sprite->setPosition(position); }
    using CollidableArea::getCollisionPosition;
    Vec2 getCollisionPosition() const { return getCollisionPosition(*sprite); }
    void undoStretch(); // keeps its shape in the play field, which is stretched to a wide screen

    void addShotFrame(Rect frame);         // at most eight, the sprite's own picture among them
    void removeShotFrames();               // but for the first
    void setNewFirstShotFrame(Rect frame); // shows it
    void setFrameTime(float seconds) { frameTime = seconds; }
    void setFlashColor(Color color) { flashColor = color; } // shown when it survives a hit
    void setSpeed(float value) { speed = value; }           // how many seconds the kind's stretch of flight takes
    float getSpeed() const { return speed; }
    void setHealth(int points) override; // what it has at every start
    bool willDieOnHit() const { return diesOnHit; }
    void willDieOnHit(bool dies) { diesOnHit = dies; } // or flies on through what it hits

    bool isFired() const { return fired; }
    bool isOnscreen() const;
    virtual void die(); // free again

    // Every tick of its flight. Launchers know where in the play field it is and save it from looking.
    void tick(float dt) { tick(dt, getCollisionPosition()); }
    virtual void tick(float dt, Vec2 centre);

    hitstyle isHit(int power) override;
    void hit(hitstyle style) override; // throws the sparks of what it did

protected:
    // Shows it at the start, whole again. The flight has to end in `die` some time.
    void takeOff(Vec2 start, const Action& flight);
    Action thenDie(const Action& flight);

    std::shared_ptr<Sprite> sprite;
    std::vector<Rect> frames;
    float speed = 0;
    float frameTime = 0.1f, frameClock = 0;
    int frameIndex = 0;

private:
    void updateFrame(float dt);

    Color flashColor{166, 166, 166};
    float flashTimer = 0;
    int maximumHealth = 1;
    bool fired = false, diesOnHit = true;
    bool hits = false, hitBefore = false; // in this tick, in the last one
};
