#pragma once

// A spinning path enemy with up to five blades. Unseen, they reach outward from the core's rim, kill the ship that
// touches them and swallow its shots; when the core is shot down they fly off in all directions. The enemy is free for
// its next wave when the last blade is gone.

#include "Enemy_Basic.h"

#include <memory>

class Enemy_RotateAndSplit_Piece : public CollidableArea {
public:
    explicit Enemy_RotateAndSplit_Piece(std::shared_ptr<Sprite> sprite);
    ~Enemy_RotateAndSplit_Piece() override;

    const std::shared_ptr<Sprite>& getSprite() const { return sprite; }
    void setSpeed(float secondsFor100Px) { speed = secondsFor100Px; }
    void launch(Vec2 from, Vec2 direction);
    void die();

private:
    std::shared_ptr<Sprite> sprite;
    float speed = 0;
};

class Enemy_RotateAndSplit : public Enemy_Basic {
public:
    using Enemy_Basic::Enemy_Basic;

    void initPieces(Rect frame, int count, float speed);
    void setCoreContentSize(Size size) { coreSize = size; }                 // its width puts the blades on the rim
    void setRotationDuration(float seconds) { rotationDuration = seconds; } // of a full turn
    float getRotationDuration() const { return rotationDuration; }
    void setInititalRotation(float degrees) { sprite->setRotation(degrees); }
    void setScale(float x, float y); // of core and blades
    bool noPiecesOnscreen() const;

    hitstyle isHit(int power) override;
    void setVisible(bool visible) override;
    void spawn() override;
    void die() override;
    void tick(float dt) override;
    void resetEntity() override;

protected:
    void addEnemyCollisionRect() override;
    void playLeg(int index) override;
    void playDeath() override;
    bool isDone() const override { return noPiecesOnscreen(); }

private:
    float pieceAngle(int index) const; // clockwise
    void addEnemyPieceCollisionRect(int index);
    void tickEnemyPieces();

    std::vector<std::unique_ptr<Enemy_RotateAndSplit_Piece>> pieces;
    Size coreSize;
    float rotationDuration = 1;
    bool split = false;
};
