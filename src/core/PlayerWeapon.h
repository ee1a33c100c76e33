#pragma once

// What the ship's four weapons have in common: a launcher in the main batch, made with the ship, with three levels that
// change its pace, its power and the number of directions it fires in. A power-up raises the current weapon by one
// level, a death drops it to the first.

#include "BasicShot.h"

class PlayerWeapon : public BasicShot {
public:
    static constexpr int highestLevel = 3;

    int getLevel() const { return level; }
    void setLevel(int newLevel); // 1 to 3
    void levelUp() { setLevel(level + 1); }
    virtual bool fire(Vec2 start) = 0; // false when nothing left

protected:
    PlayerWeapon() { areaType = collidableareatypes::playerShot; }
    virtual void levelChanged() = 0;

    // One entry for each level: seconds between two volleys, the units' pace and the damage of each.
    struct Stats {
        float interval, speed;
        int power;
    };
    void applyStats(const Stats (&stats)[highestLevel]);

private:
    int level = 0;
};
