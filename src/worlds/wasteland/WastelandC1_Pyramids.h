#pragma once

// Floating pyramids and missiles of three kinds. Beginners come here too; for all others WastelandMiniboss1 waits at
// the end.

#include "EmptySection.h"

class WastelandC1_Pyramids : public EmptySection {
public:
    WastelandC1_Pyramids();
};
