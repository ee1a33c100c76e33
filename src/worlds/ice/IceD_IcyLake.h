#pragma once

// A frozen lake under the aurora, where all ways of the Ice world meet and IceBoss waits.

#include "IceLake.h"

class IceD_IcyLake : public IceLake {
public:
    IceD_IcyLake();

    void initEnemies() override;
};
