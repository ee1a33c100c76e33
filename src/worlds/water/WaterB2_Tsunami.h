#pragma once

// A wide sea, and a wave that grows until it fills the screen.

#include "EmptySection.h"

class WaterB2_Tsunami : public EmptySection {
public:
    WaterB2_Tsunami();
};
