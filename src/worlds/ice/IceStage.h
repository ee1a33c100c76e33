#pragma once

// The Ice world: over frozen hills to the fork; from there under the ice and through its base, or over the volcanoes
// and through the giant one; and to the frozen lake. Beginners have a shorter way, without a fork.

#include "BasicStage.h"

class IceStage : public BasicStage {
public:
    void initStage(const std::shared_ptr<Node>& foreground) override;
};

class IceStage_Beginner : public BasicStage {
public:
    void initStage(const std::shared_ptr<Node>& foreground) override;
};
