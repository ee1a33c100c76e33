/*
 * Runs the game in a window: each round hands waiting events to the window or the controls, asks a
 * FrameClock how many frames are due, steps the engine that often and draws once. When nothing is
 * due or the window is out of sight, it sleeps instead. Focus and visibility events reach the
 * caller's callbacks through setInSight().
 */
#include "WindowRun.h"

#include "FrameClock.h"

#include <SDL.h>

namespace {

Engine::Options withPicture(Engine::Options options, Size picture) {
    options.picture = picture;
    return options;
}

double now() {
    return static_cast<double>(SDL_GetPerformanceCounter()) / SDL_GetPerformanceFrequency();
}

bool changesFullScreen(const SDL_KeyboardEvent& key) {
    const bool altReturn = key.keysym.scancode == SDL_SCANCODE_RETURN && (key.keysym.mod & KMOD_ALT);
    return altReturn || key.keysym.scancode == SDL_SCANCODE_F11;
}

}

// The engine needs the shape of the finished canvas, so canvas must stay declared before engine.
WindowRun::WindowRun(const Canvas::Options& screen, Engine::Options options)
    : canvas(screen),
      engine(withPicture(std::move(options), canvas.shape())) {
    canvas.setIcon(*Texture::load("img/icon.png"));
    SDL_ShowCursor(SDL_DISABLE);
}

void WindowRun::play(const Sight& sight) {
    FrameClock clock(canvas.setsPace());
    while (!engine.ended()) {
        for (SDL_Event event; SDL_PollEvent(&event);)
            handle(event, sight);
        const int frames = clock.due(now());
        // Several frames may be due at once, and the game can end in the middle of them.
        for (int i = 0; i < frames && !engine.ended(); ++i) {
            engine.step();
            controls.frameHasPassed();
        }
        // Out of sight the steps go on and just the drawing stops. The extra millisecond rounds
        // the wait up: 5.3 ms becomes 6, so the loop doesn't spin on waits of nought.
        if (frames > 0 && inSight)
            draw();
        else
            SDL_Delay(static_cast<Uint32>(clock.untilNext() * 1000) + 1);
    }
}

void WindowRun::handle(const SDL_Event& event, const Sight& sight) {
    if (event.type == SDL_QUIT) {
        engine.end();
    } else if (event.type == SDL_WINDOWEVENT) {
        handleWindow(event.window.event, sight);
    } else if (event.type == SDL_KEYDOWN && changesFullScreen(event.key)) {
        // Repeats of a held key are swallowed, or the window would keep switching to and fro.
        if (!event.key.repeat)
            canvas.toggleFullScreen();
    } else {
        controls.handle(event);
    }
}

void WindowRun::handleWindow(int event, const Sight& sight) {
    switch (event) {
    case SDL_WINDOWEVENT_MINIMIZED:
    case SDL_WINDOWEVENT_HIDDEN:
    case SDL_WINDOWEVENT_FOCUS_LOST:
        return setInSight(false, sight);
    case SDL_WINDOWEVENT_RESTORED:
    case SDL_WINDOWEVENT_SHOWN:
    case SDL_WINDOWEVENT_FOCUS_GAINED:
        return setInSight(true, sight);
    case SDL_WINDOWEVENT_EXPOSED: // it stands still, but another window covered it
        return draw();
    }
}

void WindowRun::setInSight(bool nowInSight, const Sight& sight) {
    // Minimising may bring several events, such as a lost focus too; the callbacks hear of a
    // change just once.
    if (nowInSight == inSight)
        return;
    inSight = nowInSight;
    (inSight ? sight.regained : sight.lost)();
}

void WindowRun::draw() {
    canvas.begin(engine.visibleSize());
    engine.draw(canvas);
    canvas.finish();
}
