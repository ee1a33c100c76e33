#pragma once

// The lights of the city, until MetropolisMiniboss falls on its power station. In the dark the train falls apart and
// becomes MetropolisBoss. Those who come along the tunnel see the city slide in, among its cars.

#include "MetropolisCityLights.h"

class MetropolisC_TrainTunnel;
class MetropolisMiniboss;
class Metropolis_Train;

class MetropolisD_CityLights : public MetropolisCityLights {
public:
    MetropolisD_CityLights(Metropolis_Train& train, const MetropolisC_TrainTunnel& fork);

    void initEnemies() override;
    void activate() override;

protected:
    void checkForEnemyReset() override;
    void updateSection(float dt) override;

private:
    enum Phase {
        lowCity, // with the sign and the cars
        rising,
        overTheCity,
        minibossFight,
        powerStationFalls,
        blackout,
        nightfall,
        meteorShower,
        emergencyLight,
        battle,
        over
    };

    // A spark in the sky, and its reflection in the bay.
    struct Meteor {
        std::shared_ptr<Sprite> spark, mirrored;
    };

    void sendSign();
    void updatePowerStation(float dt);
    void showLights(int skyline, int level); // 0 all, 1 few, 2 none
    void turnLightsOut();
    void turnFewLightsOn();
    void showReflections();
    void updateMeteors();
    void launch(Meteor& meteor);

    Metropolis_Train& train;
    const MetropolisC_TrainTunnel& fork; // knows the way that was chosen
    MetropolisMiniboss* miniboss = nullptr;
    std::shared_ptr<Sprite> sign, powerStation, mirroredSky, trainLight;
    std::array<std::shared_ptr<Sprite>, 2> mirroredMoons;
    std::array<Meteor, 2> meteors;
    bool signIsHigh = false;
    float stationClock = 0;
};
