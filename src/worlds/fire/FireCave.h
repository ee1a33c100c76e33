#pragma once

// What both caves of the Fire world share: rock that slides past with everything that lives in it, the halls and the
// glowing depth behind it, and how its item carriers look. Places in a cave count in tiles from its top left corner.

#include "CaveWalls.h"
#include "Enemy_StaticBasic.h"
#include "FireCaveCannon.h"
#include "ScrollingStripe.h"
#include "StageSection.h"

// The stretch of the screen on which something in the cave attacks.
constexpr Enemy_StaticBasic::AttackInterval fromTo(float left, float right) {
    return {Enemy_StaticBasic::AttackInterval::Axis::x, left, right - left};
}

class FireCave : public StageSection {
public:
    FireCave();

protected:
    enum class Backdrop { none, rock, lava };
    void showBackdrop(Backdrop which);

    static constexpr float tile = 32;
    static constexpr Vec2 positionInCave(Vec2 tiles) { return {tile * tiles.x, -tile * tiles.y}; }
    float leftColumn() const { return -cave->position().x / tile; } // at the left edge of the screen

    // A picture of the cave, and the same once more beside it, which gives the edges of the rock a rim.
    void addMap(Node& parent, const std::string& file, Vec2 position, Vec2 rim, int rimZ);

    FireCaveCannon& placeCannon(Vec2 tiles, float rotation, FireCaveCannon::Barrel barrel);
    void placeDrill(Vec2 from, Vec2 to, Enemy_StaticBasic::AttackInterval interval);
    void placePillar(Vec2 tiles, float height, std::initializer_list<Enemy_StaticBasic::AttackInterval> intervals);
    ItemCarrier& makeCaveCarrier(_typeItem item);

    std::shared_ptr<Node> cave;           // what slides
    std::shared_ptr<SpriteBatch> enemies; // in it
    CaveWalls walls;

private:
    std::vector<std::shared_ptr<ScrollingStripe>> farRock; // the farthest, highest one first
    std::shared_ptr<ScrollingStripe> farLava;
    std::vector<std::shared_ptr<ScrollingStripe>> halls; // before it, the farther one first
    Timer drifting{*this, [this](float) { driftHalls(); }};
    Backdrop shown = Backdrop::none;

    void driftHalls();
    std::shared_ptr<ScrollingStripe> addStripe(SpriteBatch& batch, Rect piece, float top, float slowness);
};
