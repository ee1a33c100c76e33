#pragma once

// The whole game: makes everything that lives as long as the program, in order, and its one scene. The engine must
// stand. One for the program, or for a test of a run.

#include "CollisionControl.h"
#include "EffectsControl.h"
#include "Game.h"
#include "GameControl.h"
#include "HTTP.h"
#include "PlayerShip.h"
#include "SoundControl.h"
#include "Starfield.h"
#include "UI.h"

struct Settings;
class HostApp;

class Session {
public:
    Session(HostApp& host, const Settings& settings);
    ~Session();
    Session(const Session&) = delete;
    Session& operator=(const Session&) = delete;

    Game& game() const { return *scene; }

    // The player turns to another window, and back to the game.
    void enteredBackground();
    void willEnterForeground();

private:
    HTTP http;
    GameControl control;
    CollisionControl collisions;
    SoundControl sound;
    std::shared_ptr<UI> ui;
    EffectsControl effects;
    PlayerShip ship;
    std::shared_ptr<Starfield> hub;
    std::shared_ptr<Game> scene;
};
