#pragma once

// The letters GAME OVER, and while they stand the cheats that the player may enter.

#include "FrontEndScreen.h"

#include "GameTypes.h"

class GameOver : public FrontEndScreen {
public:
    enum class State { idle, animating, shown, readyToFade, fading, finished };

    static std::shared_ptr<GameOver> create();

    void playGameOverSequence();
    void beginGameOverFade();
    void stopGameOverAnimation();
    void resetGameOver();
    State gameOverSequenceState() const { return state; }
    bool takesKeys() const { return state == State::animating || state == State::shown; }
    _typeCheat cheatEnabled() const { return cheat; } // none while no code was entered

    void tick(float dt) override;

private:
    State state = State::idle;
    _typeCheat cheat = _typeCheat::none;
    float timer = 0;
};
