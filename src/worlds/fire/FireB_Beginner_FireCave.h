#pragma once

// The cave of the beginners' Fire world: short, straight and with few dangers.

#include "FireCave.h"

class FireB_Beginner_FireCave : public FireCave {
public:
    FireB_Beginner_FireCave();

    void initEnemies() override;
    void enter() override;

protected:
    void checkForEnemyReset() override;
    void updateSection(float dt) override;

private:
    enum Phase { arriving, inside, leaving, gone };

    ActionRun journey;
    ItemCarrier* carrier = nullptr;
};
