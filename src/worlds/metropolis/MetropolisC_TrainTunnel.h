#pragma once

// The tunnel, filled by the train but for a strip above its roof. Soon the road forks: down into the train, or along
// the tunnel. Beginners have no choice but the tunnel.

#include "EmptySection.h"

class Metropolis_Train;

class MetropolisC_TrainTunnel : public EmptySection {
public:
    enum Path { intoTheTrain = 1, alongTheTunnel = 2 };

    explicit MetropolisC_TrainTunnel(Metropolis_Train& train);

private:
    Metropolis_Train& train;
};
