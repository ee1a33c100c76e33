#pragma once

// What IceBoss fights with beside its claws: lasers, and an electrified court in which a ball bounces from wall to wall
// until the boss puts it out.

#include "StraightShot.h"

#include <array>
#include <span>

// Shows a sprite with these pictures, one after the other, and then hides it.
void playOnce(const std::shared_ptr<Sprite>& sprite, std::span<const Rect> pictures, float pictureSeconds);

class IceBoss_Lasers : public StraightShot {
public:
    int config(SpriteBatch& batch, int z);
    bool fire(Vec2 start, float direction); // -1 to the left, 1 to the right

private:
    std::shared_ptr<Sprite> flash;
};

// Nothing but the walls stops it.
class IceBoss_PongBall : public BasicShotUnit {
public:
    using BasicShotUnit::BasicShotUnit;

    void serve(Vec2 from, Vec2 speed); // px per second
    void setBlink(bool blinks) { blinking = blinks; }
    bool fliesRight() const { return speed.x > 0; }

    void hit(hitstyle) override {}
    using BasicShotUnit::tick;
    void tick(float dt, Vec2 centre) override;

private:
    void fly();

    Vec2 speed;
    ActionRun growth;
    bool blinking = false;
    float blinkClock = 0;
};

class IceBoss_Court : public CollidableWall {
public:
    int config(SpriteBatch& batch, int z);

    void open();
    void close();
    bool isOpen() const { return phase == Phase::open; }
    bool isGone() const { return phase == Phase::gone; }
    void serve(Vec2 from, bool toTheRight);
    IceBoss_PongBall& getBall() const { return ball.getShotUnit(0); }

    void tick(float dt);

private:
    enum class Phase { gone, opening, open, closing };

    void stand();
    void vanish();
    void addImpactAreas();

    std::array<std::shared_ptr<Sprite>, 4> walls, rays;
    LauncherOf<IceBoss_PongBall> ball;
    Phase phase = Phase::gone;
    float clock = 0;
};
