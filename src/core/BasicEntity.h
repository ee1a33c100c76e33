#pragma once

// An actor with one sprite: the player's ship, every enemy and every boss. The sprite's place is the entity's place.
// Sections schedule, spawn, tick and reuse entities through the calls below.

#include "CollidableArea.h"
#include "Sprite.h"

class BasicEntity : public CollidableArea {
public:
    static constexpr float never = 10000; // start time of what is not scheduled

    const std::shared_ptr<Sprite>& entSprite() const { return sprite; }
    virtual Size entSize() const { return sprite->scaledSize(); }
    Vec2 position() const { return sprite->position(); }
    virtual void setPosition(Vec2 position) { sprite->setPosition(position); }
    Color getColor() const { return sprite->color(); }
    virtual void setColor(Color color) { sprite->setColor(color); }
    virtual void setVisible(bool visible) { sprite->setVisible(visible); }
    using CollidableArea::getCollisionPosition;
    virtual Vec2 getCollisionPosition() const { return getCollisionPosition(*sprite); }
    virtual bool isOnscreen() const; // touches the play field

    void setHealth(int points) override; // the maximum too
    int getMaximumHealth() const { return maximumHealth; }
    void setSpeed(float value) { speed = value; }
    float getSpeed() const { return speed; }
    void setStartTime(float sectionTime) { startTime = sectionTime; }
    float getStartTime() const { return startTime; }
    void setState(entitystates value) { state = value; }
    entitystates getState() const { return state; }
    int getNumTimesDead() const { return timesDead; }

    // Whom it aims at or follows; none once that one is gone. Whoever has parts hands it on to them.
    virtual void setEntTarget(BasicEntity* target);
    BasicEntity* entTarget() const { return target.lock().get(); }

    // Overriding classes call the one of their base first.
    virtual void spawn(); // can be hit from now on
    virtual void die();   // can't be hit any more
    virtual void tick(float /*dt*/) {}
    virtual void resetEntity() { resetLocks(); } // ready for its next wave
    virtual int getNextZ() const { return 0; }   // the next free z in its batch

protected:
    std::shared_ptr<Sprite> sprite;
    float speed = 0; // enemies: seconds for 100 px of their path
    float startTime = never;
    int maximumHealth = 1;
    int timesDead = 0; // counted by whoever ends the death
    entitystates state = entitystates::idle;

private:
    std::weak_ptr<BasicEntity> target;
};
