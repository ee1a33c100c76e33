#pragma once

// A launcher: whoever shoots owns one, made with all the units it will ever fire, and ticks it in every tick, also
// while dying or idle, so that shots in flight finish their course and can still hit.

#include "BasicShotUnit.h"

#include <memory>
#include <vector>

class BasicShot : public Guarded {
public:
    BasicShot() = default;
    virtual ~BasicShot() = default;
    BasicShot(const BasicShot&) = delete;
    BasicShot& operator=(const BasicShot&) = delete;

    // Callers ask canFire before they fire: the interval is theirs to respect.
    void setInterval(float seconds) { interval = seconds; }
    virtual bool canFire() const;
    void justFired() { lastFire = clock; } // the interval begins anew
    // As if such a share of the interval had passed since the last shot; below 0 the next one comes later.
    void setShotTimeIntervalPercent(float share) { lastFire = clock - share * interval; }
    virtual void tick(float dt) { tickUnits(dt, units.size()); }

    bool noShotsOnscreen() const;
    void killShotsOnscreen();
    int getNextZ() const { return nextZ; } // the first free one in the batch after the units

    // For all its units, once they exist.
    void insertShotAnimationFrame(Rect frame);
    void setShotFrameTime(float seconds);
    void setShotSpeed(float value);
    void setShotHealth(int points);
    void setShotPower(int power);
    void setShotFlashColor(Color color);
    void setShotDieOnHit(bool dies);
    void setIsDestructable(bool destructable); // by the player's shots
    void undoStretch();

protected:
    // One tick of the launcher: its first `count` units move on, and those in flight register their areas.
    void tickUnits(float dt, std::size_t count);

    std::vector<std::shared_ptr<BasicShotUnit>> units;
    collidableareatypes areaType = collidableareatypes::enemyShot;
    int nextZ = 0;

private:
    double clock = 0, lastFire = 0; // seconds since it was made
    float interval = 0;
};

// A launcher whose units are all of one kind.
template <class Unit, class Launcher = BasicShot>
class LauncherOf : public Launcher {
public:
    // Makes the units, once, on new sprites of the batch, from z upward; returns the next free z.
    int config(SpriteBatch& batch, Rect picture, int count, int z) {
        for (int i = 0; i < count; ++i)
            this->units.push_back(std::make_shared<Unit>(batch.addSprite(picture, z + i)));
        return this->nextZ = z + count;
    }

    Unit& getShotUnit(int index) const { return static_cast<Unit&>(*this->units[index]); }

    int numberOfUnits() const { return static_cast<int>(this->units.size()); }

    // The first one that is not in flight, among `count` from `first` on; none when all fly.
    Unit* freeUnit(int first, int count) const {
        for (int i = first; i < first + count; ++i)
            if (!getShotUnit(i).isFired())
                return &getShotUnit(i);
        return nullptr;
    }
    Unit* freeUnit() const { return freeUnit(0, numberOfUnits()); }

protected:
    // Fires a free unit, with what its kind needs to know; false when all fly. A shot that the unit refuses, standing
    // on its target, counts all the same.
    template <class... Flight>
    bool fireUnit(const Flight&... flight) {
        Unit* unit = freeUnit();
        if (!unit)
            return false;
        unit->fire(flight...);
        this->justFired();
        return true;
    }
};
