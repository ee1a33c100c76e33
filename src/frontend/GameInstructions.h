#pragma once

// The game manual. Made when it is opened, gone when it is closed.

#include "FrontEndScreen.h"

class GameInstructions : public FrontEndScreen {
public:
    static std::shared_ptr<GameInstructions> create();

    bool isFinished() const { return finished; }

    void keyDown(int key) override;

private:
    bool finished = false;
};
