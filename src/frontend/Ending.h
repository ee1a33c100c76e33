#pragma once

// What the player sees when the game is won.

#include "FrontEndScreen.h"

class Ending : public FrontEndScreen {
public:
    static std::shared_ptr<Ending> create(bool beginner); // in the main batch; the short one for BEGINNER

    void playEnding();
    bool isFinished() const { return finished; }

    void tick(float dt) override;

private:
    bool finished = false;
};
