#pragma once

// The beginners' hills, without a miniboss or a fork. The ice cave comes in over them.

#include "IceHills.h"

class IceA_Beginner_Hills : public IceHills {
public:
    IceA_Beginner_Hills();

    void initEnemies() override;

protected:
    void updateSection(float dt) override;

private:
    enum OwnPhase { leaving = atTheWall + 1 };
};
