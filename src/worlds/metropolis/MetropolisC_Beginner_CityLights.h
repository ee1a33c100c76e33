#pragma once

// The beginners' city, where MetropolisMiniboss is the last enemy.

#include "EmptySection.h"

class Metropolis_Train;

class MetropolisC_Beginner_CityLights : public EmptyLastSection {
public:
    explicit MetropolisC_Beginner_CityLights(Metropolis_Train& train);

private:
    Metropolis_Train& train;
};
