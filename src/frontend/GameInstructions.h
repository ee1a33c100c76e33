#pragma once

// The game manual: a picture book of twenty pages that lies on its side of the spine, one page in view at a time. It
// shows the buttons of the player's own controller. Made when it is opened, gone when it is closed.

#include "FrontEndScreen.h"
#include "Sprite.h"

class GameInstructions : public FrontEndScreen {
public:
    GameInstructions();
    static std::shared_ptr<GameInstructions> create() { return std::make_shared<GameInstructions>(); }

    bool isFinished() const { return state == State::closed; }

    void tick(float dt) override;
    void keyDown(int key) override;

private:
    enum class State { comes, reading, sliding, turningAway, turningIn, closed };
    enum class Side { left, right }; // of the spine

    std::shared_ptr<Sprite> book, edge, leftPage, rightPage, sheet, topCurl, bottomCurl, hint;
    ActionRun slide, turn;
    State state = State::comes;
    int page = 1, target = 1;
    bool closing = false;

    void turnLeft();  // to the next page
    void turnRight(); // to the one before
    void close();
    void slideTo(float x);
    void startTurn(Side from);
    void placeSheet(Side side);
    void showSheet(int number);
    void finishTurn();
};
