#pragma once

// Projectiles thrown out of the depth of the scenery: they grow while they fly to 50 px beyond their target, can hit
// only in the one tick in which they arrive at the player's depth, and then fade.

#include "BasicShot.h"

class ZoomingShotUnit : public BasicShotUnit {
public:
    using BasicShotUnit::BasicShotUnit;

    void setFinalScale(float x, float y) { finalScale = {x, y}; }
    // How long a flight from scale 0 takes, and how long before its end the unit arrives and fades.
    void setZoomDuration(float zoom, float fade) { zoomDuration = zoom, fadeDuration = fade; }

    // False, and nothing flies, when it stands on the target or the flight would be over before it could arrive.
    bool fire(Vec2 start, Vec2 target, float startScale);
    bool drunkFire(Vec2 start, Vec2 target, Vec2 error, float startScale);
    void die() override;
    using BasicShotUnit::tick;
    void tick(float dt, Vec2 centre) override;

protected:
    enum class Zoom { idle, flying, arriving, fading };

    Zoom zoom = Zoom::idle;
    float zoomDuration = 0, fadeDuration = 0;
    float flightTime = 0, zoomClock = 0; // of this flight

private:
    Vec2 finalScale{1, 1};
};

class ZoomingShot : public LauncherOf<ZoomingShotUnit> {
public:
    void setFinalScale(float x, float y);
    void setZoomDuration(float zoom, float fade);

    bool fire(Vec2 start, Vec2 target, float startScale);
    bool drunkFire(Vec2 start, Vec2 target, Vec2 error, float startScale);
};
