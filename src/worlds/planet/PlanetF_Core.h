#pragma once

// The planet's core, where PlanetBoss guards the way to the last battle. It leaves by itself once the guardian is gone:
// no status screen comes, and the view doesn't sink.

#include "EmptySection.h"

class PlanetF_Core : public EmptyLastSection {
public:
    PlanetF_Core();

    void exit() override;
    bool bossIsDead() const override { return false; } // so the stage never sends it off

protected:
    void updateSection(float dt) override;
};
