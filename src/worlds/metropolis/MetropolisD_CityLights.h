#pragma once

// The lights of the city, until MetropolisMiniboss falls on its power station. In the dark the train falls apart and
// becomes MetropolisBoss. Those who come along the tunnel see the city slide in.

#include "EmptySection.h"

class MetropolisC_TrainTunnel;
class Metropolis_Train;

class MetropolisD_CityLights : public EmptyLastSection {
public:
    explicit MetropolisD_CityLights(Metropolis_Train& train, const MetropolisC_TrainTunnel& fork);

private:
    Metropolis_Train& train;
    const MetropolisC_TrainTunnel& fork; // knows the way that was chosen
};
