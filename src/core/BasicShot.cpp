/*
 * Runs a launcher's clock and its pool of units. In each tick the flying units move on and
 * register their areas, while free ones cost only a look; the setters pass one value to all units,
 * flying or not. Units have to exist before the setters are called, or the values reach nobody.
 */
#include "BasicShot.h"

#include <algorithm>
#include <optional>

// Both times start at 0, so the first shot also waits for a whole interval unless the launcher is
// told otherwise. With an interval of 0.4, 0.3995 s are enough.
bool BasicShot::canFire() const {
    // Clocks are sums of ticks: what is due in this tick must not wait for the next one over a rounding error.
    return clock - lastFire >= interval - 0.001;
}

void BasicShot::tickUnits(float dt, std::size_t count) {
    clock += dt;
    // All units share one batch, so the way from there into the play field is measured once.
    std::optional<Vec2> toPlayField;
    for (std::size_t i = 0; i < count; ++i) {
        BasicShotUnit& unit = *units[i];
        if (!unit.isFired())
            continue;
        // A unit at (10, 20) that appears at (110, 60) gives (100, 40), which is then added to the
        // place of every other flying unit.
        if (!toPlayField)
            toPlayField = unit.getCollisionPosition() - unit.position();
        unit.tick(dt, unit.position() + *toPlayField);
        // Asked after the unit's tick, which may have ended its flight.
        if (unit.isValidForImpact())
            unit.addImpactArea(areaType);
    }
}

bool BasicShot::noShotsOnscreen() const {
    return std::none_of(units.begin(), units.end(), [](const auto& unit) { return unit->isFired(); });
}

void BasicShot::killShotsOnscreen() {
    for (const auto& unit : units)
        if (unit->isFired())
            unit->die();
}

void BasicShot::insertShotAnimationFrame(Rect frame) {
    for (const auto& unit : units)
        unit->addShotFrame(frame);
}

void BasicShot::setShotFrameTime(float seconds) {
    for (const auto& unit : units)
        unit->setFrameTime(seconds);
}

void BasicShot::setShotSpeed(float value) {
    for (const auto& unit : units)
        unit->setSpeed(value);
}

void BasicShot::setShotHealth(int points) {
    for (const auto& unit : units)
        unit->setHealth(points);
}

void BasicShot::setShotPower(int power) {
    for (const auto& unit : units)
        unit->setPower(power);
}

void BasicShot::setShotFlashColor(Color color) {
    for (const auto& unit : units)
        unit->setFlashColor(color);
}

void BasicShot::setShotDieOnHit(bool dies) {
    for (const auto& unit : units)
        unit->willDieOnHit(dies);
}

// Shots in flight change too: their areas get the new type with the next tick.
void BasicShot::setIsDestructable(bool destructable) {
    areaType = destructable ? collidableareatypes::destructibleShot : collidableareatypes::enemyShot;
    for (const auto& unit : units)
        unit->isLockable(destructable);
}

void BasicShot::undoStretch() {
    for (const auto& unit : units)
        unit->undoStretch();
}
