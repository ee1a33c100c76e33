#pragma once

// What the space hub asks of every front-end screen: a tick twenty times a second, and the player's keys and stick.
// Most screens live as long as the program, hidden while nobody needs them.

#include "Engine.h"
#include "Node.h"
#include "StickKeys.h"

class FrontEndScreen : public Node {
public:
    virtual void tick(float /*dt*/) {}
    virtual void keyDown(int /*key*/) {}
    virtual void keyUp(int /*key*/) {}
    // From -1 to 1, up is negative. Each push presses a key of the d-pad.
    virtual void setAnalogInput(Vec2 stick) {
        if (const int key = stickKeys.pressed(stick))
            keyDown(key);
    }

protected:
    StickKeys stickKeys;

    static float windowWidth() { return Engine::get().visibleSize().width; }
};
