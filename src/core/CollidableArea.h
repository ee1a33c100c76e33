#pragma once

// Everything that can touch something else: the ship, enemies, shots, items, walls. Whoever is alive registers its
// area with CollisionControl in every tick and is told there what it touched. Lengths are in the 480 wide play field,
// whatever the window's shape.

#include "GameTypes.h"
#include "Geometry.h"
#include "Guarded.h"

#include <memory>

class Node;

// The play field is 480 wide and reaches up to the status bar. Does a box around that centre touch it?
constexpr bool touchesPlayField(Vec2 centre, Size size) {
    return centre.x + size.width / 2 > 0 && centre.x - size.width / 2 < 479 && centre.y + size.height / 2 > 0
           && centre.y - size.height / 2 < 280;
}

class CollidableArea : public Guarded {
public:
    CollidableArea() = default;
    virtual ~CollidableArea() = default;
    CollidableArea(const CollidableArea&) = delete;
    CollidableArea& operator=(const CollidableArea&) = delete;

    bool isValidForImpact() const { return valid; }
    void isValidForImpact(bool takesPart) { valid = takesPart; }

    // Homing shots choose among the lockable ones and share them out by the number of locks.
    bool isLockable() const { return lockable; }
    void isLockable(bool mayBeTarget) { lockable = mayBeTarget; }
    int lockCount() const { return locks; }
    void lockTarget() { ++locks; }
    void unlockTarget() { locks = locks > 0 ? locks - 1 : 0; }
    void resetLocks() { locks = 0; }

    // A flood stays where it is: no lost ship comes back into it, as it may into the way of enemies and shots.
    bool isFlood() const { return flood; }
    void isFlood(bool stays) { flood = stays; }

    // The origin is the area's centre, or a line's start.
    void setCollisionCenter(Vec2 centre) { area.x = centre.x, area.y = centre.y; }
    void setCollisionLineOrigin(Vec2 start) { setCollisionCenter(start); }
    void setCollisionSize(Size size) { area.width = size.width, area.height = size.height; }
    Rect getCollisionRect() const { return area; }
    Vec2 getCollisionCenter() const { return area.origin(); }
    static Vec2 getCollisionPosition(const Node& node); // where the node's anchor lies in the play field
    static Vec2 toPlayField(Vec2 worldPosition);

    // Registers the rectangle around the centre for this tick, as wide as the picture on every screen.
    void addImpactArea(collidableareatypes type);
    // Or other parts of it, of any number: a rectangle around a point of the play field, and a line between two.
    void addImpactBox(Vec2 centre, Size size, collidableareatypes type);
    void addImpactBox(const Node& sprite, Rect part, collidableareatypes type); // counts from its lower left corner
    void addImpactLine(Vec2 start, Vec2 end, collidableareatypes type);
    // Limbs, blades and beams: a box that turns with its sprite, all of the picture or a part that counts from its
    // lower left corner. It is made of lines: the two long sides, and more between them where the ship would fit in.
    void addTurningBox(const Node& sprite, collidableareatypes type);
    void addTurningBox(const Node& sprite, Rect part, collidableareatypes type);

    // What contacts do. `isHit` and its like take the other's power and say how the hit ended; `hit` hears how the hit
    // ended that this area dealt.
    virtual void hit(hitstyle) {}
    virtual hitstyle isHit(int /*power*/) { return hitstyle::nothing; }
    virtual hitstyle weakPointIsHit(int /*power*/) { return hitstyle::nothing; }
    virtual hitstyle harmlessFriendlyFire() { return hitstyle::nothing; }
    virtual hitstyle harmfulFriendlyFire(int power) { return isHit(power); }

    void setPower(int damage) { power = damage; }
    int getPower() const { return power; }
    virtual void setHealth(int points) { health = points; }
    virtual int getHealth() const { return health; }

protected:
    int health = 1;
    float widthShare = 1; // of its size, for a picture that keeps its shape where the play field is stretched

private:
    Rect area;
    int power = 1, locks = 0;
    bool valid = false, lockable = false, flood = false;
};

// Solid scenery: every shot bounces off it.
class CollidableWall : public CollidableArea {
public:
    hitstyle isHit(int) override { return hitstyle::ineffective; }
};
