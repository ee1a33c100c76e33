#pragma once

// Holds the place of a world that is not built yet: a few ships cross, and after half a minute it is completed.

#include "BasicStage.h"

class StandInStage : public BasicStage {
public:
    void initStage(const std::shared_ptr<Node>& foreground) override;
};
