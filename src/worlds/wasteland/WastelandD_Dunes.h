#pragma once

// Dunes, and WastelandBoss. They slide in behind the pyramids, and lie ready below the mountain.

#include "EmptySection.h"

class WastelandB_Storm;

class WastelandD_Dunes : public EmptyLastSection {
public:
    explicit WastelandD_Dunes(const WastelandB_Storm& fork);

private:
    const WastelandB_Storm& fork; // knows the way that was chosen
};
