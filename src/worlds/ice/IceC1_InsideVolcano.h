#pragma once

// The cave inside the giant volcano winds down, with cannons and spikes on its rock.

#include "EmptySection.h"

class IceC1_InsideVolcano : public EmptySection {
public:
    IceC1_InsideVolcano();
};
