#pragma once

// The three engines that push the battleship, and its last defence: now and then some of them flash, then blow their
// jets across the screen. One that is shot burns and sends sparks after the ship. They hang at the stern, on a sprite
// of the hull that their owner moves; he also tells them when to attack. Without them the ship is lost.

#include "Enemy.h"
#include "SeekerShot.h"

#include <array>

class WaterMiniboss_Propulsion : public CollidableArea {
public:
    enum class State { resting, closed, flashing, firing, destroyed };
    struct Place {
        Vec2 position, scale;
    };

    WaterMiniboss_Propulsion(SpriteBatch& batch, int z, Sprite& stern, const Place& place);

    void setPropState(State next);
    State getPropState() const { return state; }
    bool isAlive() const { return state != State::destroyed; }
    void jetTurnOn();
    void jetTurnOff();
    void setSparkTarget(BasicEntity& target) { sparks.setShotTarget(target); }
    void sparkTurnOff();
    int getNextZ() const { return sparks.getNextZ(); }

    void tick(float dt);
    hitstyle isHit(int) override { return hitstyle::ineffective; }
    hitstyle weakPointIsHit(int power) override;

private:
    struct SmallSpark {
        std::shared_ptr<Sprite> sprite;
        ActionRun flight;
    };

    void showPictures();
    void burst();
    void burn(float dt);
    void shootSpark();
    void setColor(Color color);
    void addImpactAreas();

    SpriteBatch& batch;
    std::shared_ptr<Sprite> nozzle, housing, wreck, jet;
    std::array<SmallSpark, 2> smallSparks;
    SeekerShot sparks;
    State state = State::resting;
    float stateClock = 0, jetClock = 0, sparkClock = 0, tintTimer = 0;
    bool jetIsOn = false, sparksAreOn = false;
};

class WaterMiniboss : public Enemy {
public:
    // What those that are left do. The fight begins when they close for the first time; before that nothing hurts them.
    enum class State { closed, flashing, firing };

    WaterMiniboss(SpriteBatch& batch, int z, Sprite& stern);

    void setBossState(State state);
    void turnPropulsionsOn(); // their jets, without an attack
    void turnPropulsionsOff();
    int getNumFunctionalPropulsions() const;
    void sink() { leave(); } // the stern has gone; until then it is dying

    int getHealth() const override; // of all three
    void setEntTarget(BasicEntity* target) override;
    void tick(float dt) override;

protected:
    void tickActive(float dt) override;

private:
    std::array<std::unique_ptr<WaterMiniboss_Propulsion>, 3> propulsions; // from above
};
