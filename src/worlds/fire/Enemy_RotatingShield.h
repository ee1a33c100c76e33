#pragma once

// A gunship inside a turning ring of shield pieces. As long as one piece holds, nothing hurts the ship. The pieces
// shoot straight ahead, the ship aims.

#include "Enemy_SimpleShot.h"

#include <vector>

class Enemy_RotatingShield_Piece : public CollidableArea {
public:
    explicit Enemy_RotatingShield_Piece(std::shared_ptr<Sprite> sprite);

    void restore(bool mayBeTarget);
    hitstyle isHit(int power) override;
    Sprite& getPieceSprite() const { return *sprite; }

private:
    std::shared_ptr<Sprite> sprite;
};

class Enemy_RotatingShield : public Enemy_SimpleShot {
public:
    Enemy_RotatingShield(SpriteBatch& batch, int z, int numberOfPieces);

    void setStartPosition(Vec2 position) override;
    void setVisible(bool visible) override;
    void spawn() override;
    void tick(float dt) override;
    void resetEntity() override;
    hitstyle isHit(int power) override;

protected:
    bool fire(Vec2 from) override;
    bool isDone() const override { return Enemy_SimpleShot::isDone() && pieceShots.noShotsOnscreen(); }

private:
    std::shared_ptr<Sprite> pivot, body; // the ring hangs on the pivot
    std::vector<std::shared_ptr<Enemy_RotatingShield_Piece>> pieces;
    StraightShot pieceShots;
    ActionRun shrinking; // once the last piece is broken
    bool shielded = false;

    void placePieces();
    void setFlippedX(bool flip);
    void updateShield(float dt);
    void firePieceShot();
};
