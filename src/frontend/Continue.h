#pragma once

// After a game over: does the player go on? Ten seconds to answer.

#include "FrontEndScreen.h"

class Continue : public FrontEndScreen {
public:
    static std::shared_ptr<Continue> create(); // in the main batch

    void reset();
    void beginCountdown();
    bool continueOptionSelected() const { return answer != Answer::none; }
    bool willContinueGame() const { return answer == Answer::yes; }

    void keyDown(int key) override;

private:
    enum class Answer { none, yes, no };
    Answer answer = Answer::none;
};
