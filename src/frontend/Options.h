#pragma once

// What the player sets before a game: mode and difficulty. Made when it is opened, gone when it is closed.

#include "FrontEndScreen.h"

class Options : public FrontEndScreen {
public:
    static std::shared_ptr<Options> create();

    bool isFinishedToGame() const { return result == Result::game; }
    bool isFinishedToTitleScreen() const { return result == Result::title; }

    void keyDown(int key) override;

private:
    enum class Result { none, game, title };
    Result result = Result::none;
};
