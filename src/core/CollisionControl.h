#pragma once

// Who touches whom. The registry lives for one tick: the flow empties it, everything alive adds its area while it
// ticks, then the flow asks for the pairs of roles that matter and both parties of each contact are told. What was
// registered can be read until the next reset.

#include "CollidableArea.h"

#include <array>
#include <memory>
#include <span>
#include <utility>
#include <vector>

// Rectangles hang down from their top left corner (negative height). A line runs from its origin to origin + size.
struct ImpactAreaEntry {
    CollidableArea* owner;
    collidableareatypes type;
    Rect rect;
    impactarea shape;
};

// The pairs of roles that the flow asks for in each tick, in this order.
namespace impactpairs {
using enum collidableareatypes;
using Pair = std::pair<collidableareatypes, collidableareatypes>;
inline constexpr Pair ofShip[] = {{playerShip, slidingWall}, {playerShip, enemy},      {playerShip, destructibleShot},
                                  {playerShip, enemyShot},   {playerShip, background}, {playerShip, weakPointPart},
                                  {playerShip, item}};
inline constexpr Pair untilGameOver[] = {
    {playerShot, background},     {playerShot, slidingWall},      {playerShot, weakPointPart},
    {playerShot, enemy},          {playerShot, destructibleShot}, {playerShot, boostableObstacle},
    {lethalObstacle, playerShip}, {lethalObstacle, playerShot},   {boostableObstacle, playerShip}};
inline constexpr Pair withoutPlayer[] = {
    {enemy, harmfulToEnemies}, {enemy, harmlessToEnemies}, {enemyShot, background}};
}

class CollisionControl {
public:
    CollisionControl();
    ~CollisionControl();
    CollisionControl(const CollisionControl&) = delete;
    CollisionControl& operator=(const CollisionControl&) = delete;
    static CollisionControl* getInstance();

    void reset();
    // The owner must live until the tick is over.
    void addImpactArea(Rect rect, impactarea shape, CollidableArea* owner, collidableareatypes type);
    ImpactAreaEntry& lastImpactArea() { return entries.back(); } // for its registrant, to change it at once
    const std::vector<ImpactAreaEntry>& impactAreas() const { return entries; } // in order of registration

    void checkImpacts(collidableareatypes first, collidableareatypes second);
    void checkImpacts(std::span<const impactpairs::Pair> pairs);
    bool impactBackground(Rect rect) const; // does it touch solid scenery?
    bool impactFlood(Rect rect) const;
    float getSlidingY() const { return slidingY; } // top of the sliding wall that the ship touched, 0 when none

    // The next target for a homing shot: the first that none is after, else the first that fewer are after than some
    // other. None when there is nothing to shoot at.
    std::weak_ptr<CollidableArea> bestLockableTarget() const;

    static bool impactSquareSquare(Rect one, Rect other); // touching edges count
    static bool impactSquareLine(Rect rect, Vec2 start, Vec2 end);

private:
    const std::vector<int>& entriesOf(collidableareatypes type) const;
    void contact(ImpactAreaEntry first, ImpactAreaEntry second);

    std::vector<ImpactAreaEntry> entries;
    mutable std::array<std::vector<int>, numberOfAreaTypes> byType; // indices into the entries, kept when asked for
    mutable std::size_t sorted = 0;                                 // so many entries are in those lists
    float slidingY = 0;
};

// From the play field, counted from the bottom of the screen, into the main batch, counted from its top.
inline float collisionYtoScreenY(float y) {
    return y - 319;
}
