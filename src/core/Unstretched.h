#pragma once

// On a wide screen the play field is stretched. A picture drawn with this horizontal scale keeps its shape there.

#include "GameControl.h"

inline float unstretched(float scale = 1) {
    return scale / GameControl::getInstance()->scaleXFactor();
}
