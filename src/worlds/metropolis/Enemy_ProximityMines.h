#pragma once

// A ship that lays mines on the legs that say so. A mine drifts away, out of reach of any shot, and sends out rings;
// when one of them touches the player's ship, the mine arms itself and soon blows up. Mines outlive their layer.

#include "Enemy_Turn.h"

class Enemy_ProximityMines_Mine : public StraightShotUnit {
public:
    explicit Enemy_ProximityMines_Mine(std::shared_ptr<Sprite> sprite);

    void drop(Vec2 from);
    void lookFor(const CollidableArea& ship);

    void die() override;
    using BasicShotUnit::tick;
    void tick(float dt, Vec2 centre) override;
    hitstyle isHit(int power) override;

private:
    enum class State { searching, armed, exploding };

    void show(Rect picture);
    void explode();

    std::shared_ptr<Sprite> ring, explosion;
    State state = State::searching;
    float clock = 0; // since the state began
};

class Enemy_ProximityMines : public Enemy_TurnSimpleShot {
public:
    Enemy_ProximityMines(SpriteBatch& batch, int z);

    void tick(float dt) override;

protected:
    bool fire(Vec2 from) override;
    bool isDone() const override { return mines.noShotsOnscreen(); }

private:
    struct Mines : LauncherOf<Enemy_ProximityMines_Mine> {
        Mines() { areaType = collidableareatypes::destructibleShot; } // shots bounce off
    } mines;
};
