#pragma once

// The game in a window: gives it keys, time and the screen until the game or the player ends it.

#include "Canvas.h"
#include "Controls.h"
#include "Engine.h"

#include <functional>

class WindowRun {
public:
    WindowRun(const Canvas::Options& screen, Engine::Options options); // throws a std::runtime_error without a screen

    // What to do when the player turns away from the game, because the window is minimised or another one has the
    // focus, and when he is back.
    struct Sight {
        std::function<void()> lost, regained;
    };
    void play(const Sight& sight);

private:
    void handle(const SDL_Event& event, const Sight& sight);
    void handleWindow(int event, const Sight& sight);
    void setInSight(bool nowInSight, const Sight& sight);
    void draw();

    Canvas canvas;
    Engine engine;
    Controls controls;
    bool inSight = true;
};
