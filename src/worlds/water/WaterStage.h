#pragma once

// The Water world: past the battleship to the fork; from there over the sea, or through clouds and meteors; through the
// jungle, and to the lake behind it. Beginners have a shorter way, without a fork.

#include "BasicStage.h"

class WaterStage : public BasicStage {
public:
    void initStage(const std::shared_ptr<Node>& foreground) override;
};

class WaterStage_Beginner : public BasicStage {
public:
    void initStage(const std::shared_ptr<Node>& foreground) override;
};
