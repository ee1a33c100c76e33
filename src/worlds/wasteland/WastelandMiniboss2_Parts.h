#pragma once

// What hangs on the crawler of the Wasteland: six arms that swing, charge an orb and fire it, as a fan or as a bolt,
// and two antennas, which wriggle like worms, or beat like drums before it rushes.

#include "MultipleShot.h"

#include <array>

class WastelandMiniboss2_Arm : public Guarded {
public:
    // The shots take a few places of the batch, from `shotZ` on.
    WastelandMiniboss2_Arm(Sprite& body, int z, Vec2 shoulder, float scale, SpriteBatch& batch, int shotZ);

    int getNextZ() const { return bolt.getNextZ(); }
    void startSwinging();
    void startCharge(); // it fires by itself when the orb has grown
    void stopCharge();
    bool canShoot() const { return !orb->visible(); }
    bool isInactive() const { return canShoot() && noShotsOnscreen(); }
    bool noShotsOnscreen() const { return fan.noShotsOnscreen() && bolt.noShotsOnscreen(); }
    void dismember(float seconds);
    void tick(float dt);

    void addImpactAreas(CollidableArea& boss) const;

private:
    // Between two bounds, each a little different every time, at so many seconds for a quarter turn.
    struct Swing {
        float low, high;
        std::uint32_t stray;
        float pace;
    };
    void swing(Sprite& limb, Swing range, bool toLow);
    void fire();

    SpriteBatch& batch;
    std::shared_ptr<Sprite> upperArm, forearm, orb;
    MultipleShot fan;
    StraightShot bolt;
    bool firesBolt = false;
    float orbClock = 0;
    int orbFrame = 0;
};

class WastelandMiniboss2_Antenna : public Guarded {
public:
    enum class Motion { none, worm, drum };

    WastelandMiniboss2_Antenna(Sprite& body, int z, Vec2 root, float scale,
                               int side); // 1 or -1: it bends that way first

    void move(Motion next); // once it has straightened
    void dismember(float seconds);

    void addImpactAreas(CollidableArea& boss) const;

private:
    void begin();

    std::array<std::shared_ptr<Sprite>, 13> pieces; // each hangs on the one before; the last one is an eye
    Motion motion = Motion::none;
    int side;
};
