#pragma once

// The player's hands: turns the keyboard and every plugged-in controller into the keys and axes that the game hears.
// Several devices count as one controller. Of two opposite directions the one pressed later counts, and the earlier one
// comes back when the later is released.
//
// The game reads most keys only every third frame. So that no tap is too short for it, a key stays down for three
// frames at least.

#include <SDL_events.h>

#include <map>
#include <memory>
#include <set>
#include <utility>
#include <vector>

class Controls {
public:
    Controls();
    ~Controls();
    Controls(const Controls&) = delete;
    Controls& operator=(const Controls&) = delete;

    void handle(const SDL_Event& event);
    void frameHasPassed();

private:
    struct Held { // a button that is down, in the order of pressing
        SDL_JoystickID device;
        int button, key;
        int frames = 0; // that it has been down for
        bool released = false;
    };
    struct Close {
        void operator()(SDL_GameController* pad) const { SDL_GameControllerClose(pad); }
    };

    void press(SDL_JoystickID device, int button, int key);
    void release(SDL_JoystickID device, int button);
    void letGo();
    void moveStick(SDL_JoystickID device, int axis, float value);
    void disconnect(SDL_JoystickID device);
    bool wanted(int key) const;
    void tellKeys();

    std::map<SDL_JoystickID, std::unique_ptr<SDL_GameController, Close>> pads;
    std::vector<Held> held;
    std::set<int> told; // keys that the game takes for pressed
    // By device and axis, as last told: a pad that lies idle and trembles must not stop the one that is in use.
    std::map<std::pair<SDL_JoystickID, int>, float> sticks;
};
