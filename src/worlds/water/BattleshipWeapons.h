#pragma once

// The guns of the battleship. Battleship's tables say what stands where; each gun sleeps until its side is armed and it
// comes into view. One that is shot stays as a wreck, which still stops shots and kills whoever touches it.

#include "Enemy.h"
#include "MultipleShot.h"

#include <array>

// What stands on the hull:
//
//     cannon(121, -148, 180).barrels(2)    thruster(449, -147).wreck(2).ready()
struct BattleshipGun {
    enum class Kind { cannon, thruster, laser, blaster, attractor };

    Kind kind;
    Vec2 place;        // in px of the hull, from its upper left corner, y up
    float degrees = 0; // counter-clockwise; at 180 it hangs under the keel
    int numberOfBarrels = 1, wreckPicture = 0;
    bool mirroredWreck = false, isUpsideDown = false, isReady = false;
    float sweepDegrees = 30;              // of a laser, to either side
    float shotPace = 0, shotInterval = 0; // of a cannon unlike the others

    template <class Value>
    constexpr BattleshipGun with(Value BattleshipGun::*member, Value value) const {
        BattleshipGun changed = *this;
        changed.*member = value;
        return changed;
    }
    constexpr BattleshipGun barrels(int number) const { return with(&BattleshipGun::numberOfBarrels, number); }
    constexpr BattleshipGun wreck(int picture) const { return with(&BattleshipGun::wreckPicture, picture); }
    constexpr BattleshipGun mirror() const { return with(&BattleshipGun::mirroredWreck, true); }
    constexpr BattleshipGun upsideDown() const { return with(&BattleshipGun::isUpsideDown, true); }
    constexpr BattleshipGun ready() const { return with(&BattleshipGun::isReady, true); } // shoots as soon as it wakes
    constexpr BattleshipGun sweep(float degrees) const { return with(&BattleshipGun::sweepDegrees, degrees); }
    constexpr BattleshipGun shots(float pace, float interval) const {
        return with(&BattleshipGun::shotPace, pace).with(&BattleshipGun::shotInterval, interval);
    }
};

constexpr BattleshipGun cannon(float x, float y, float degrees = 0) {
    return {.kind = BattleshipGun::Kind::cannon, .place = {x, y}, .degrees = degrees};
}
constexpr BattleshipGun thruster(float x, float y) {
    return {.kind = BattleshipGun::Kind::thruster, .place = {x, y}};
}
constexpr BattleshipGun laser(float x, float y, float degrees = 0) {
    return {.kind = BattleshipGun::Kind::laser, .place = {x, y}, .degrees = degrees};
}
constexpr BattleshipGun blaster(float x, float y) {
    return {.kind = BattleshipGun::Kind::blaster, .place = {x, y}};
}
constexpr BattleshipGun attractor(float x, float y, float degrees = 0) {
    return {.kind = BattleshipGun::Kind::attractor, .place = {x, y}, .degrees = degrees};
}

class BattleshipWeapon : public Enemy {
public:
    // Its shots fly in the batch; itself it hangs on the hull, which moves it.
    static std::unique_ptr<BattleshipWeapon> create(SpriteBatch& batch, int z, Sprite& hull, const BattleshipGun& gun);

    void arm() { armed = true; }
    void disarm(); // it rests; what is in view stays solid until it has left the screen

    Size entSize() const override;
    void tick(float dt) override;
    hitstyle isHit(int power) override;

protected:
    BattleshipWeapon(SpriteBatch& batch, int z, Sprite& hull, const BattleshipGun& gun);

    virtual void wakeUp() {}
    virtual void rest() {} // whatever it does, ends
    virtual void tickShots(float /*dt*/) {}
    void playDeath() override;

    SpriteBatch& shotBatch;
    Size wreckSize; // where it is smaller than the gun
    bool startsReady;

private:
    bool armed = false, awake = false, wreckIsMirrored;
};

// Turns its barrels towards the ship, in steps of 30 degrees.
class BattleshipCannon : public BattleshipWeapon {
public:
    BattleshipCannon(SpriteBatch& batch, int z, Sprite& hull, const BattleshipGun& gun);

    void setColor(Color color) override;

protected:
    void tickActive(float dt) override;
    void tickShots(float dt) override { fan.tick(dt); }
    void playDeath() override;

private:
    MultipleShot fan;
};

// Blows a flame downwards, every other moment. Only its box can be hurt.
class BattleshipThruster : public BattleshipWeapon {
public:
    BattleshipThruster(SpriteBatch& batch, int z, Sprite& hull, const BattleshipGun& gun);

    hitstyle isHit(int) override { return hitstyle::nothing; } // the flame
    hitstyle weakPointIsHit(int power) override { return BattleshipWeapon::isHit(power); }

protected:
    void tickActive(float dt) override;
    void wakeUp() override;
    void rest() override;
    void addEnemyCollisionRect() override;

private:
    void setFlame(bool burns);

    std::shared_ptr<Sprite> flame;
    float clock = 0;
};

// Sweeps to and fro all the time; its beam cuts the ship and whatever else flies there.
class BattleshipLaser : public BattleshipWeapon {
public:
    BattleshipLaser(SpriteBatch& batch, int z, Sprite& hull, const BattleshipGun& gun);

protected:
    void tickActive(float dt) override;
    void wakeUp() override;
    void rest() override;
    void addEnemyCollisionRect() override;

private:
    enum class Phase { idle, charging, firing };

    void begin(Phase next);

    std::shared_ptr<Sprite> pivot, orb, beam;
    Phase phase = Phase::idle;
    float clock = 0, flickerClock = 0;
    int flickerStep = 0;
};

// Charges, then shoots a bolt to the right, which doesn't reach far.
class BattleshipBlaster : public BattleshipWeapon {
public:
    BattleshipBlaster(SpriteBatch& batch, int z, Sprite& hull, const BattleshipGun& gun);

protected:
    void tickActive(float dt) override;
    void tickShots(float dt) override { bolt.tick(dt); }
    void rest() override;
    void addEnemyCollisionRect() override;

private:
    std::shared_ptr<Sprite> glow;
    StraightShot bolt;
    float clock = 0;
};

// A magnet that pulls the ship in.
class BattleshipAttractor : public BattleshipWeapon {
public:
    BattleshipAttractor(SpriteBatch& batch, int z, Sprite& hull, const BattleshipGun& gun);

protected:
    void tickActive(float dt) override;
    void wakeUp() override;
    void rest() override;

private:
    std::array<std::shared_ptr<Sprite>, 2> rings;
};
