#pragma once

// The beginners' cave of ice, where long icicles shoot along ceiling and floor.

#include "IceCave.h"

class IceB_Beginner_IceCave : public IceCave {
public:
    IceB_Beginner_IceCave();

    void initEnemies() override;

protected:
    void updateSection(float dt) override;

private:
    enum Phase { entering, passing, leaving };

    std::shared_ptr<ScrollingStripe> ceiling, floor;
};
