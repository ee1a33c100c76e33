#pragma once

// A corridor under the ice whose ceiling and floor kill, and later a cave of ice.

#include "EmptySection.h"

class IceC2_CryoBase : public EmptySection {
public:
    IceC2_CryoBase();
};
