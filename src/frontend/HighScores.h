#pragma once

// The online lists of the best scores.

#include "FrontEndScreen.h"

#include "HTTP.h"

class HighScores : public FrontEndScreen {
public:
    static std::shared_ptr<HighScores> create(); // in the main batch

    void showMenu();
    void showScores(_typeDifficulty difficulty, HTTP::ScoreList list);
    bool finished() const { return isFinished; }

    void keyDown(int key) override;

private:
    bool isFinished = false;
};
