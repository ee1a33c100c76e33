#pragma once

// The first form of the Water world's boss. It rises from the lake, rushes at the ship, fires a cross of shots on its
// way back, and then blasts, shoots or dives to stir up the lake. When most of its life is gone it shrinks, and
// WaterBoss puts two others in its place. In the end it comes back to die.

#include "MultipleShot.h"
#include "WaterBoss_Jellyfish.h"
#include "WaterBoss_Weapons.h"

class WaterBoss_MainJellyfish : public WaterBoss_Jellyfish {
public:
    // What flies far away lies in the layer behind it, its weapons in the one before it.
    WaterBoss_MainJellyfish(WaterBoss& boss, Sprite& behind, Sprite& inFront, SpriteBatch& batch, int z);

    void spawn();
    void tick(float dt);
    bool hasShrunk() const { return act == Act::shrunk; }
    void vanish();
    bool isHidden() const { return act == Act::hidden; }
    void comeBackToDie();
    bool isSwelling() const { return act == Act::swelling; }
    bool hasSunk() const { return act == Act::sunk; }
    Size bellSize() const;
    int getNextZ() const { return serialShots.getNextZ(); }

private:
    // In the order of its life.
    enum class Act {
        hidden,
        approaching,
        surfacing,
        crackling,
        toCorner,
        aiming,
        rushing,
        returning,
        drifting,
        pointing,
        blasting,
        spreading,
        shooting,
        leaping,
        plunging,
        submerged,
        emerging,
        gathering,
        shrinking,
        shrunk,
        swelling,
        turningOver,
        sinking,
        sunk
    };

    void begin(Act next);
    Vec2 wayToShip() const;
    ActionRun leap(float height, float pace, Action (*ease)(const Action&));
    void splashUp(float pictureSeconds);

    void updateApproach();
    void goToCorner(Animation animation);
    void aim();
    void rush();
    void endRush();
    void drift();
    void fireCross();
    void chooseAttack();
    void updateSerialShots();
    void throwThings();
    void gather();
    void turnOver();
    void updateWeapons(float dt);

    MultipleShot crossShots;
    LauncherOf<WaterBoss_SerialShot> serialShots;
    WaterBoss_ElectricBlast blast;
    WaterBoss_WaterSplash splash;
    std::vector<std::unique_ptr<WaterBoss_FlyingObject>> thrown; // two at each depth
    std::shared_ptr<Sprite> shadow;                              // before it surfaces

    Act act = Act::hidden;
    ActionRun way, turn;
    Vec2 aimedFrom, aimedAt;
    float clock = 0; // since the act began
    int volleys = 0, serialShotsFired = 0;
    float throwSide = 1;
};
