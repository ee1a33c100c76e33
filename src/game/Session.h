#pragma once

// The whole game: makes everything that lives as long as the program, in order, and its one scene. The engine must
// stand, with its design size set. One for the program, or for a test of a run.

struct Settings;
class HostApp;

class Session {
public:
    Session(HostApp& host, const Settings& settings);
    ~Session();
    Session(const Session&) = delete;
    Session& operator=(const Session&) = delete;

    // The player can't see the game any more, and is about to see it again.
    void enteredBackground();
    void willEnterForeground();
};
