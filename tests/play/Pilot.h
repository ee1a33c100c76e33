#pragma once

// Plays the game by its controller as a person would: holds fire, stays where enemies can be hit, picks up what is
// released and keeps out of the way of everything that the collision registry holds after a tick.

#include "OffscreenRun.h"
#include "Session.h"

#include <functional>
#include <map>

class Pilot {
public:
    Pilot(OffscreenRun& run, Session& session) : run(run), session(session) {}

    // Plays until that is so; false when the time (seconds of the game) runs out first or the game ends itself.
    bool playUntil(const std::function<bool()>& done, double seconds);

    // The same by hand: called before every third frame.
    void steer();

    // Spare ships come whenever they run out.
    void setImmortal(bool value) { immortal = value; }
    // Where it would rather be, in the play field: a fork's arrow, say. An x below 0 leaves it to the pilot.
    void setGoal(Vec2 place) { goal = place; }

private:
    struct Threat {
        Rect area;  // lower left corner and size
        Vec2 speed; // px per second
    };

    OffscreenRun& run;
    Session& session;
    bool immortal = false, firing = false;
    Vec2 goal{-1, -1};
    std::map<const void*, Vec2> lastSeen; // looked up only
    Vec2 stick;

    void hold(Vec2 push);
    std::vector<Threat> threats();
    float danger(const std::vector<Threat>& threats, Vec2 ship, Vec2 push) const;
    Vec2 placeToBe(Vec2 ship) const;
};
