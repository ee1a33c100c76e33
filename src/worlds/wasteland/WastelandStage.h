#pragma once

// The Wasteland world: through toxic clouds and a storm to the fork; from there down into the mountain, or onward to
// the pyramids; and to the dunes. Beginners have a shorter way, without a fork.

#include "BasicStage.h"

class WastelandStage : public BasicStage {
public:
    void initStage(const std::shared_ptr<Node>& foreground) override;
};

class WastelandStage_Beginner : public BasicStage {
public:
    void initStage(const std::shared_ptr<Node>& foreground) override;
};
