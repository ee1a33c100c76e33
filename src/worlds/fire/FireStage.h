#pragma once

// The Fire world: over the mountains into the cave; from its fork across the lava ocean and through the glass dome, or
// down the lava tunnel; through the ring around the planet, and to its master.

#include "BasicStage.h"

class FireBossSection;

class FireStage : public BasicStage {
public:
    void initStage(const std::shared_ptr<Node>& foreground) override;
    void stageTick(float dt) override;

private:
    FireBossSection* lastSection = nullptr;
};
