#pragma once

// The story, before the first title.

#include "FrontEndScreen.h"

class Opening : public FrontEndScreen {
public:
    static std::shared_ptr<Opening> create();

    void playOpening();
    bool isFinished() const { return finished; }

    void keyDown(int key) override;

private:
    bool finished = false;
};
