#pragma once

// A grid of ships that flies as one: it slides in from the right, then moves and attacks as its kind does, and is
// beaten when its last ship is gone. The ships hang below one empty sprite; in the pre-stage batch y counts from the
// top of the play area.

#include "BasicEntity.h"
#include "StraightShot.h"

#include <span>
#include <vector>

class FormationShip : public BasicEntity {
public:
    struct Look {
        std::span<const Rect> frames, burst;
        Rect shot;
    };
    struct Tuning {
        int health;
        float shotSpeed, interval;
    };

    FormationShip(Sprite& formation, SpriteBatch& batch, int z, const Look& look, const Tuning& tuning);
    ~FormationShip() override;

    int getNextZ() const override { return shots.getNextZ(); }
    void setVulnerable(bool value) { vulnerable = value; }
    void animate(); // the other picture
    void fire();

    Vec2 getCollisionPosition() const override; // its middle; the sprite hangs by its top left corner
    hitstyle isHit(int power) override;
    void tick(float dt) override;

protected:
    virtual void updateEnemyAction(float /*dt*/) {}

    SpriteBatch& batch;
    Look look;
    StraightShot shots;
    float frameClock = 0;

private:
    int frame = 0; // while it lives; then the step of its burst
    bool vulnerable = false;

    void updateDyingSpriteRect(float dt);
};

class EnemyFormation : public BasicEntity {
public:
    EnemyFormation(SpriteBatch& batch, int z);
    ~EnemyFormation() override;

    int getNextZ() const override { return nextZ; }
    void spawn() override;
    void tick(float dt) override;

protected:
    static constexpr int rows = 6, columns = 4;
    static constexpr float columnPitch = 36, rowPitch = 39;
    static constexpr float width = columns * columnPitch - 10, height = rows * rowPitch - 5;
    static constexpr float top = 0, bottom = -280, margin = 10;

    virtual void updateMovement(float dt) = 0;
    virtual void updateAttacks(float dt) = 0; // after the ships were ticked, as long as one is left

    void addShip(std::shared_ptr<FormationShip> ship); // row by row
    FormationShip& ship(int row, int column) const { return *ships[std::size_t(row * columns + column)]; }
    int shipsIn(entitystates wanted) const;

    // Steps up or down; false when the living ships are too near the edge.
    bool stepUp(float step);
    bool stepDown(float step);

    std::vector<std::shared_ptr<FormationShip>> ships;
    SpriteBatch& batch;
    directions heading = directions::up;
    float stepClock = 0;
    float topGap = 0, bottomGap = 0, leftGap = 0; // where whole rows and columns are gone
    int nextZ;

private:
    bool vulnerable = false;

    void updateEmptySpaces();
    bool rowIsGone(int row) const;
    bool columnIsGone(int column) const;
};
