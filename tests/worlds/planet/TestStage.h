#pragma once

// A stage of one section, on which a boss is tried out on its own. The game never builds it.

#include "BasicStage.h"
#include "ScrollingClouds.h"

class TestStage : public BasicStage {
public:
    void initStage(const std::shared_ptr<Node>& foreground) override {
        clouds = &addSection<ScrollingClouds>(foreground, 1);
        start();
    }
    ScrollingClouds& getClouds() const { return *clouds; }

private:
    ScrollingClouds* clouds = nullptr;
};
