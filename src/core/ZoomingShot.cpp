#include "ZoomingShot.h"

#include "StraightShot.h"

namespace {

constexpr float beyondTarget = 50;

}

bool ZoomingShotUnit::fire(Vec2 start, Vec2 target, float startScale) {
    setPosition(start);
    const Vec2 way = target - getCollisionPosition();
    flightTime = (1 - startScale) * zoomDuration;
    if (way == Vec2{} || flightTime < fadeDuration + 0.001f)
        return false;
    const Vec2 flight = way + way / way.length() * beyondTarget;
    takeOff(start, thenDie(action::together(
                       {action::moveBy(flightTime, flight), action::scaleTo(flightTime, finalScale.x, finalScale.y)})));
    sprite->setScale(startScale);
    isValidForImpact(false);
    zoomClock = 0;
    zoom = Zoom::flying;
    return true;
}

bool ZoomingShotUnit::drunkFire(Vec2 start, Vec2 target, Vec2 error, float startScale) {
    return fire(start, StraightShotUnit::scattered(target, error), startScale);
}

void ZoomingShotUnit::die() {
    BasicShotUnit::die();
    zoom = Zoom::idle;
}

void ZoomingShotUnit::tick(float dt, Vec2 centre) {
    BasicShotUnit::tick(dt, centre);
    setCollisionSize(sprite->scaledSize());
    zoomClock += dt;
    switch (zoom) {
    case Zoom::flying:
        if (zoomClock > flightTime - fadeDuration) {
            isValidForImpact(true);
            zoom = Zoom::arriving;
        }
        break;
    case Zoom::arriving:
        isValidForImpact(false);
        zoom = Zoom::fading;
        break;
    case Zoom::fading:
        if (const float left = flightTime - zoomClock; left > 0)
            sprite->setOpacity(static_cast<std::uint8_t>(255 * left / fadeDuration));
        else
            die();
        break;
    case Zoom::idle:
        break;
    }
}

void ZoomingShot::setFinalScale(float x, float y) {
    for (int i = 0; i < numberOfUnits(); ++i)
        getShotUnit(i).setFinalScale(x, y);
}

void ZoomingShot::setZoomDuration(float zoom, float fade) {
    for (int i = 0; i < numberOfUnits(); ++i)
        getShotUnit(i).setZoomDuration(zoom, fade);
}

bool ZoomingShot::fire(Vec2 start, Vec2 target, float startScale) {
    return fireUnit(start, target, startScale);
}

bool ZoomingShot::drunkFire(Vec2 start, Vec2 target, Vec2 error, float startScale) {
    return fire(start, StraightShotUnit::scattered(target, error), startScale);
}
