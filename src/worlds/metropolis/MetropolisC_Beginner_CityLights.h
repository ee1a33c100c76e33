#pragma once

// The beginners' city, where MetropolisMiniboss is the last enemy.

#include "MetropolisCityLights.h"

class Metropolis_Train;

class MetropolisC_Beginner_CityLights : public MetropolisCityLights {
public:
    explicit MetropolisC_Beginner_CityLights(Metropolis_Train& train);

    void initEnemies() override;

protected:
    void updateSection(float dt) override;

private:
    enum Phase { lowCity, beforeTheFight, battle, over };

    Metropolis_Train& train;
};
