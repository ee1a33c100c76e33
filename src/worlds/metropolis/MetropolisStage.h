#pragma once

// The Metropolis world: through the night sky and the stormy city into the tunnel, along the train or through it, and
// on over the lights of the city, to the robot that the train becomes. Beginners start over the stormy city and have no
// fork.

#include "BasicStage.h"

class Metropolis_Train;

class MetropolisStage : public BasicStage {
public:
    void initStage(const std::shared_ptr<Node>& foreground) override;
    void stageTick(float dt) override;

protected:
    // What both ways share: the world's sounds, the train, and a node above it. The sections take that for their
    // foreground: whatever flies in front of the train goes there.
    void initWorld();

    std::shared_ptr<Metropolis_Train> train;
    std::shared_ptr<Node> aboveTrain;
};

class MetropolisStage_Beginner : public MetropolisStage {
public:
    void initStage(const std::shared_ptr<Node>& foreground) override;
};
