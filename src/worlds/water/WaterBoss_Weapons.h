#pragma once

// What the large jellyfish of the Water world's boss fights with, beside its tentacles, and what it stirs up in the
// lake.

#include "StraightShot.h"

// A ball of electricity that throws a beam across the screen, to where the ship was when the ball began to grow.
class WaterBoss_ElectricBlast : public CollidableArea {
public:
    explicit WaterBoss_ElectricBlast(Sprite& layer);

    void start(Vec2 from, Vec2 way);
    void stop();
    bool isOver() const { return !running; }
    void tick(float dt);

private:
    std::shared_ptr<Sprite> ball, beam;
    float clock = 0;
    bool running = false;
};

// One of four balls that charge around the jellyfish and fly at the ship, one after the other.
class WaterBoss_SerialShot : public StraightShotUnit {
public:
    static float chargeSeconds();

    explicit WaterBoss_SerialShot(std::shared_ptr<Sprite> sprite);

    void charge(Vec2 place);
    using StraightShotUnit::tick;
    void tick(float dt, Vec2 centre) override;
};

class WaterBoss_WaterSplash {
public:
    explicit WaterBoss_WaterSplash(Sprite& layer, Color tint = colors::white);

    void play(Vec2 place, Vec2 scale, float drift, float pictureSeconds);
    bool isAvailable() const { return !sprite->visible(); }
    void tick(float dt);

private:
    std::shared_ptr<Sprite> sprite;
    float pictureSeconds = 0, clock = 0;
};

// A piece of flotsam that is thrown out of the lake, with the splash that it leaves. Most of it flies far behind the
// ship, where it harms nobody.
class WaterBoss_FlyingObject : public CollidableArea {
public:
    static constexpr int numberOfDepths = 4; // the last one is the ship's

    WaterBoss_FlyingObject(Sprite& layer, int depth);

    bool isAvailable() const { return !sprite->visible() && splash.isAvailable(); }
    void play(float x, float side); // 1 to the right, -1 to the left
    void tick(float dt);

private:
    std::shared_ptr<Sprite> sprite;
    WaterBoss_WaterSplash splash;
    int depth, kind = 0;
    float clock = 0;
};
