#pragma once

// The lake behind the jungle. It lies there until the jungle has slid away; then its waves come, and in the end
// WaterBoss rises from its ground.

#include "WaterLake.h"

class WaterC_Jungle;

class WaterD_Lake : public WaterLake {
public:
    explicit WaterD_Lake(const WaterC_Jungle& jungle);

    void initEnemies() override;
    void enter() override;

protected:
    void updateSection(float dt) override;

private:
    const WaterC_Jungle& jungle;
};
