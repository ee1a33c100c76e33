#pragma once

// The player enters a name for the high scores; the score is sent with it.

#include "FrontEndScreen.h"

class Initials : public FrontEndScreen {
public:
    static std::shared_ptr<Initials> create(); // in the main batch

    void start();
    bool finished() const { return isFinished; }

    void keyDown(int key) override;

private:
    bool isFinished = false;
};
