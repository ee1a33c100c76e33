#pragma once

// What else the hull of the battleship carries: the plate that closes its hangar and falls when the fighters come out,
// the fin on the deck, and the windows of the bridge, which crack. Their places are in px of the hull, y up.

#include "CollidableArea.h"
#include "Sprite.h"

// Several explosions one after the other, all over the picture.
void explodeAllOver(const Sprite& picture, effecttypes kind);

class BattleshipTunnelCover : public CollidableWall {
public:
    explicit BattleshipTunnelCover(Sprite& hull);

    void releaseCover();
    void applyCollision();

private:
    std::shared_ptr<Sprite> sprite;
};

class BattleshipTopWing : public CollidableArea {
public:
    explicit BattleshipTopWing(Sprite& hull);

    void applyCollision();
    hitstyle isHit(int power) override;

private:
    std::shared_ptr<Sprite> sprite;
};

class BattleshipCrack : public CollidableArea {
public:
    static constexpr int windows = 5;

    BattleshipCrack(Sprite& hull, int window);

    void applyCollision();
    hitstyle isHit(int power) override;

private:
    std::shared_ptr<Sprite> sprite;
};
