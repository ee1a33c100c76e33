#pragma once

// The one ship that the player flies through the whole game, in the main batch. The flow passes it the controller's
// commands in every tick and then ticks it; sections, enemies and hazards pull it, heat it and cool it, and the
// collision registry tells it what it touched. Places are in the main batch, counted from the top left corner of the
// screen, unless they say otherwise.

#include "BasicEntity.h"
#include "PlayerRearShot.h"
#include "PlayerSeekerShot.h"
#include "PlayerSpyralShot.h"
#include "PlayerStraightShot.h"

#include <algorithm>
#include <array>

class PlayerShip : public BasicEntity {
public:
    using WeaponLevels = std::array<int, numberOfWeapons>; // by playerweapontypes

    explicit PlayerShip(SpriteBatch& mainBatch);
    ~PlayerShip() override;
    static PlayerShip* getInstance();

    void reset(); // as it begins a game or a continue; the weapons keep their levels
    void tick(float dt) override;

    // Control. The ship never leaves the play field by this.
    void setInput(directions direction, Vec2 intensity, bool fire, bool boost);
    void setControllable(bool control) { controllable = control; }
    bool isControllable() const { return controllable; }
    void flipHorizontals() { flippedX = !flippedX; } // left is right
    void flipVerticals() { flippedY = !flippedY; }
    void setForcedAnimDir(directions direction) { forcedAnimation = direction; } // it tilts that way; none: as it flies
    void goToPosition(Vec2 place, float seconds); // by itself, out of the player's control

    // Weapons.
    void setCurrentWeapon(playerweapontypes weapon);
    void resetWeapons();
    void powerUpAllWeapons();
    void killAllShots();
    WeaponLevels getWeaponLevels() const;
    bool isFiring() const { return firing; }

    // Forces, in units of the stick's full push. They last one tick: whoever pulls, pulls anew in every tick.
    void addPullForce(Vec2 force) { pull += force; }
    void addAttractor(Vec2 point, float strength); // a point of the play field

    // Each one heats or cools it for one tick. At -1 it freezes, at 1 it burns.
    void addHeatSources(int number) { heatSources += number; }
    void addColdSources(int number) { coldSources += number; }
    float getShipTemperature() const { return temperature; }

    bool isBoosting() const { return boost != Boost::ready; } // or still recharging
    float getShipBoost() const;                               // the gauge, 0 to 1

    // Death and return.
    hitstyle isHit(int code) override; // see shiphit
    void dieWithStyle(_typeDeath style);
    void keepSafe(float seconds) { safety = std::max(safety, seconds); } // nothing kills it so long
    void setCurrentRespawnStyle(_typeRespawn style) { respawnStyle = style; }
    void respawn();
    bool isRespawning() const { return respawnPhase != Respawn::none; }
    void checkResetSlide(); // after the collisions of a tick: without a wall the slide ends

    // The glow of the fall through an atmosphere.
    void setReentry(bool on);
    bool isReentrying() const { return reentry != Reentry::none; }
    bool isReentryHeatingUp() const { return reentry == Reentry::heatingUp; }

private:
    enum class Boost { ready, boosting, ended, recharging };
    enum class Slide { none, underWall, overWall };
    enum class Respawn { none, flyingIn, blinking };
    enum class Reentry { none, heatingUp, closing };
    struct Course { // how it flies until something changes; 0 on an axis on which it rests
        Vec2 velocity, destination;
        bool operator==(const Course&) const = default;
    };

    PlayerWeapon& weapon() { return *weapons[static_cast<int>(currentWeapon)]; }
    void openFire();
    void ceaseFire();

    void applyDir(directions direction, Vec2 intensity);
    void fly(Vec2 push);
    void stopFlying();
    void boostOn();
    void boostOff();

    void tickActive(float dt);
    void tickDeath(float dt);
    void updateRespawn(float dt);
    void updateBoost(float dt);
    void updateSlideSparks(float dt);
    void updateTemperature(float dt);
    void updateTilt(float dt);
    void updateReentry(float dt);

    void startSlide(Slide side);
    void endSlide();
    void pickPowerUp();
    void pickExtraShip();
    void recover(); // in level flight, unharmed and at rest

    PlayerStraightShot straightShot;
    PlayerRearShot rearShot;
    PlayerSeekerShot seekerShot;
    PlayerSpyralShot spiralShot;
    std::array<PlayerWeapon*, numberOfWeapons> weapons{&straightShot, &rearShot, &seekerShot, &spiralShot};
    std::shared_ptr<Sprite> glow, flame, sparks;

    playerweapontypes currentWeapon = playerweapontypes::straight;
    directions inputDirection = directions::none, forcedAnimation = directions::none;
    _typeDeath deathStyle = _typeDeath::destroyed;
    _typeRespawn respawnStyle = _typeRespawn::fromLeft;
    Boost boost = Boost::ready;
    Slide slide = Slide::none;
    Respawn respawnPhase = Respawn::none;
    Reentry reentry = Reentry::none;
    bool firing = false, controllable = true, flippedX = false, flippedY = false;

    Vec2 pull; // of this tick
    Course course;
    ActionRun flyIn;
    float slideY = 0;
    float temperature = 0, safety = 0;
    int heatSources = 0, coldSources = 0; // of this tick
    float animationClock = 0, boostClock = 0, respawnClock = 0, reentryClock = 0, sparksClock = 0;
    int animationStep = 0, tiltFrame = 0;
};
