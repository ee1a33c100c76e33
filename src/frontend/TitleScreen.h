#pragma once

// The title and its menu.

#include "FrontEndScreen.h"

class TitleScreen : public FrontEndScreen {
public:
    static std::shared_ptr<TitleScreen> create(); // in the main batch

    void reset();         // hidden, nothing chosen
    void play(int entry); // 0 with the whole show, 1 from the white flash

    bool willStartGame() const { return choice == Choice::start; }
    bool willReadInstructions() const { return choice == Choice::instructions; }
    bool willCheckHighScores() const { return choice == Choice::highScores; }
    bool willQuitGame() const { return choice == Choice::quit; }

    void keyDown(int key) override;

private:
    enum class Choice { none, start, instructions, highScores, quit };
    Choice choice = Choice::none;
};
