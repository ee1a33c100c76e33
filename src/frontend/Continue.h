#pragma once

// After a game over the player may go on: digits of flying dots count down from nine. When the nought has been shown,
// it bursts, and the answer is no.

#include "FrontEndScreen.h"
#include "Sprite.h"

#include <vector>

class CvString;

class Continue : public FrontEndScreen {
public:
    Continue();
    static std::shared_ptr<Continue> create(); // in the main batch

    void reset();
    void beginCountdown();
    bool continueOptionSelected() const { return state == State::answeredYes || state == State::answeredNo; }
    bool willContinueGame() const { return state == State::answeredYes; }

    void tick(float dt) override;
    void keyDown(int key) override;

private:
    enum class State {
        hidden,
        forming,
        holding,
        collapsing,
        saysNo,
        saysYes,
        leaving,
        bursting,
        pausing,
        answeredYes,
        answeredNo,
    };
    struct Dot {
        std::shared_ptr<Sprite> sprite;
        ActionRun flight;
        Vec2 place; // in the digit
    };

    std::vector<Dot> dots;
    std::shared_ptr<CvString> credits;
    State state = State::hidden;
    int digit = 9;
    std::size_t used = 0; // so many dots make the digit
    float blinkTimer = 0, timer = 0;
    int picture = 0;

    void formNumber();
    void unformNumber(float scale);
    void blowZero();
    bool numberAnimationFinished() const;
    void updateDots(float dt);
    void fly(Dot& dot, float seconds, Vec2 to, float scale);
    void answer(State given);
};
