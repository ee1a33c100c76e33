#pragma once

// A spinning path enemy with up to five blades. Unseen, they reach outward from the core's rim, kill the ship that
// touches them and swallow its shots; when the core is shot down they fly off in all directions. The enemy is free for
// its next wave when the last blade is gone.

#include "Enemy_Basic.h"

// One blade. It is a line in the collisions, and anything that hits it is spent without an effect.
class Enemy_RotateAndSplit_Piece : public CollidableArea {
public:
    explicit Enemy_RotateAndSplit_Piece(std::shared_ptr<Sprite> sprite);

    const std::shared_ptr<Sprite>& getSprite() const { return sprite; }
    void launch(Vec2 from, Vec2 direction, float pace); // flies 500 px, at so many seconds for 100
    void die();

private:
    std::shared_ptr<Sprite> sprite;
};

class Enemy_RotateAndSplit : public Enemy_Basic {
public:
    using Enemy_Basic::Enemy_Basic;

    // The blades' speeds in seconds for 100 px by axis: together they make the pace, whatever the direction.
    void initPieces(Rect frame, int count, Vec2 speeds);
    void setCoreContentSize(Size size) { coreSize = size; }                 // its width puts the blades on the rim
    void setRotationDuration(float seconds) { rotationDuration = seconds; } // of a full turn
    float getRotationDuration() const { return rotationDuration; }
    void setInititalRotation(float degrees); // of every wave
    void setScale(float x, float y);         // of core and blades
    bool noPiecesOnscreen() const;

    void setVisible(bool visible) override; // the blades are only seen in flight
    void die() override;
    void tick(float dt) override;
    void resetEntity() override;

protected:
    void addEnemyCollisionRect() override;
    void playLeg(int index) override;
    void playDeath() override;
    bool isDone() const override { return noPiecesOnscreen(); }

private:
    float pieceAngle(int index) const;
    Vec2 pieceDirection(int index) const;
    float rimRadius() const { return coreSize.width * sprite->scaleX() / 2; }
    void addPieceAreas();

    std::vector<std::unique_ptr<Enemy_RotateAndSplit_Piece>> pieces;
    Size coreSize;
    float piecePace = 0, rotationDuration = 1, initialRotation = 0;
    bool split = false;
};
