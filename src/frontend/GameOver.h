#pragma once

// Two words whose letters spiral in when the last ship is lost. As long as they fly and stand, the player may enter a
// hidden code on the d-pad. The flow fades the hub in behind them and moves on.

#include "FrontEndScreen.h"
#include "Settings.h"
#include "Sprite.h"

#include <array>

class GameOver : public FrontEndScreen {
public:
    enum class State { idle, animating, shown, readyToFade, fading, finished };

    explicit GameOver(const std::array<Settings::CheatCode, numberOfCheats>& codes);

    void playGameOverSequence();
    void beginGameOverFade();
    void stopGameOverAnimation();
    void resetGameOver();
    State gameOverSequenceState() const { return state; }
    bool takesKeys() const { return state == State::animating || state == State::shown; }
    _typeCheat cheatEnabled() const; // whose code was entered last; none else

    void tick(float dt) override;
    void keyDown(int key) override;

private:
    struct Word {
        std::shared_ptr<Sprite> holder;
        std::array<std::shared_ptr<Sprite>, 4> letters;
        ActionRun turn;
    };
    std::array<Settings::CheatCode, numberOfCheats> codes;
    std::array<Word, 2> words;
    Settings::CheatCode entered{}; // the last eight, the oldest first
    State state = State::idle;
    float timer = 0;

    void addCheatDir(directions direction);
};
