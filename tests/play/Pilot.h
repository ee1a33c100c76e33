#pragma once

// Plays the game by its controller as a person would: holds fire, stays where enemies can be hit, picks up what is
// released and keeps out of the way of everything that the collision registry holds after a tick.

#include "../core/TestHost.h"
#include "OffscreenRun.h"
#include "Session.h"
#include "Settings.h"

#include <functional>
#include <map>

class Pilot {
public:
    Pilot(OffscreenRun& run, Session& session) : run(run), session(session) {}

    // Begins a new game that is already on its way to that world, with so many others completed before: after five
    // there is no short game on the way.
    void visit(_typeStage world, _typeDifficulty difficulty, int worldsBefore = 5);

    // Comes straight to the last battle, with a continue after all worlds; false when it doesn't begin.
    [[nodiscard]] bool visitTheMaster(_typeDifficulty difficulty);

    // Loses the game, without a score to enter, and answers with that key whether it goes on. Returns what the flow
    // does then, or where it is stuck.
    [[nodiscard]] flowstates loseAndAnswer(int key);

    // Plays until that is so; false when the time (seconds of the game) runs out first or the game ends itself.
    bool playUntil(const std::function<bool()>& done, double seconds);

    // The same by hand: called before every third frame.
    void steer();

    // Spare ships come whenever they run out.
    void setImmortal(bool value) { immortal = value; }
    // Changes to that weapon whenever it has another one.
    void setWeapon(playerweapontypes value) { weapon = value; }
    // Which arrow it flies to at a fork, 1 or 2; 0 is whichever is nearer.
    void setPath(int number) { path = number; }

private:
    struct Threat {
        Rect area;  // lower left corner and size
        Vec2 speed; // px per second
    };
    struct Sighting {
        std::vector<Vec2> places; // of its areas
        int health = 0;
        int inVain = 0; // ticks that it was shot at without harm
    };

    OffscreenRun& run;
    Session& session;
    bool immortal = false;
    playerweapontypes weapon = playerweapontypes::straight;
    int path = 0;
    std::map<const void*, Sighting> lastSeen; // looked up only

    void holdFire();
    void pushStick(Vec2 push);
    std::vector<Threat> threats();
    float danger(const std::vector<Threat>& threats, Vec2 ship, Vec2 push) const;
    Vec2 placeToBe(Vec2 ship);
};

// The whole game off-screen, with a pilot at the controls.
struct PilotedGame {
    explicit PilotedGame(const OffscreenRun::Options& options) : run(options) {}

    OffscreenRun run;
    TestHost host;
    static constexpr auto up = directions::up; // eight times continues a lost game at once
    Session session{host, {"", "sixteen letters!", {{{up, up, up, up, up, up, up, up}}}}};
    Pilot pilot{run, session};
};
