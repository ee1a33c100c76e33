#pragma once

// A drifting rock that bursts into two smaller ones when it is shot, down to the smallest, which fade away. The largest
// piece of a family owns all the others and stands for them: it counts as dead once every piece is gone.

#include "BasicEntity.h"

#include <array>

class EnemyAsteroid_Piece : public BasicEntity {
public:
    enum class Kind { large, medium, small };

    EnemyAsteroid_Piece(SpriteBatch& batch, int z, Kind kind, int color);
    ~EnemyAsteroid_Piece() override;

    // At the edges of the screen: the sides at which it bounces off. At the others it comes back on the opposite side.
    struct Walls {
        bool top = false, bottom = false, left = false, right = false;
    };
    void setBordersUp(Walls up) { walls = up; }

    int getNextZ() const override { return nextZ; }
    void tick(float dt) override;
    void resetEntity() override;
    hitstyle isHit(int power) override;
    hitstyle harmlessFriendlyFire() override; // another enemy: it bounces off

protected:
    void launch(float degrees);
    bool isDestroyed() const; // with every piece that came out of it

private:
    Kind kind;
    std::array<std::shared_ptr<EnemyAsteroid_Piece>, 2> children; // none in the smallest
    Walls walls;
    Vec2 direction;
    float heading = 0; // degrees, counter-clockwise from the right
    float parentFactor = 1;
    float dyingTimer = 0, bounceTimer = 0;
    int nextZ;
    bool spinsBack = false;

    void breakUp(bool burst);
    void spawnChild(EnemyAsteroid_Piece& child, float degrees);
    void setParentFactor(float factor);
    void rebound(bool sideways);
    void addEnemyCollisionRect();
    void checkBorders();
    bool checkForRebound();
    void checkForTeleport();
};

class EnemyAsteroid : public EnemyAsteroid_Piece {
public:
    EnemyAsteroid(SpriteBatch& batch, int z, int color);

    void configLaunch(Vec2 position, float degrees);
    void spawn() override;
    void tick(float dt) override;

private:
    Vec2 launchPosition;
    float launchHeading = 0;
};
