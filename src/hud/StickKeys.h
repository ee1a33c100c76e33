#pragma once

// The stick as a d-pad: each push gives one key, however long it is held. Sideways wins over up and down.

#include "GameTypes.h"
#include "Geometry.h"

class StickKeys {
public:
    // The d-pad key that this place of the stick newly presses; 0 for none.
    int pressed(Vec2 stick) {
        constexpr float threshold = 0.25f;
        const int now = stick.x < -threshold   ? KEY_DPAD_LEFT
                        : stick.x > threshold  ? KEY_DPAD_RIGHT
                        : stick.y < -threshold ? KEY_DPAD_UP
                        : stick.y > threshold  ? KEY_DPAD_DOWN
                                               : 0;
        const bool isNew = now != key;
        key = now;
        return isNew ? now : 0;
    }
    int held() const { return key; }
    void reset() { key = 0; }

private:
    int key = 0;
};
