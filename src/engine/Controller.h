#pragma once

// Game controllers as the game hears of them: keys with their codes, sticks by axis. The host turns pads and the
// keyboard into these calls.

namespace controllerkey {
// The codes that the devices send; the game gives them their meaning.
inline constexpr int south = 1004, east = 1005, west = 1007, start = 1008, up = 1010, down = 1011, left = 1012,
                     right = 1013, leftShoulder = 1015, rightShoulder = 1016;
}
namespace controlleraxis {
inline constexpr int leftX = 1000, leftY = 1001; // -1 to 1; up is negative
}

class ControllerListener {
public:
    virtual ~ControllerListener() = default;
    virtual void onConnectController() {}
    virtual void onDisconnectedController() {}
    virtual void onKeyDown(int key, float value) = 0;
    virtual void onKeyUp(int key, float value) = 0;
    virtual void onAxisEvent(int axis, float value) = 0;
};
