#include "MetropolisStage.h"

#include "Engine.h"
#include "MetropolisA_NightSky.h"
#include "MetropolisB_StormyCity.h"
#include "MetropolisC_Beginner_CityLights.h"
#include "MetropolisC_TrainTunnel.h"
#include "MetropolisD_CityLights.h"
#include "Metropolis_Train.h"
#include "PlayerShip.h"

void MetropolisStage::initWorld() {
    useSounds(soundfxtypes::metthunder, soundfxtypes::metbossdie, bgmtypes::metropolisstage);
    train = std::make_shared<Metropolis_Train>();
    train->initEnemies();
    train->setPlayerShip(*PlayerShip::getInstance());
    addChild(train, 4);
    aboveTrain = std::make_shared<Node>();
    aboveTrain->setPosition(0, Engine::get().visibleSize().height);
    addChild(aboveTrain, 5);
}

void MetropolisStage::initStage(const std::shared_ptr<Node>&) {
    initWorld();
    addSection<MetropolisA_NightSky>(aboveTrain, 0);
    addSection<MetropolisB_StormyCity>(aboveTrain, 1, *train);
    auto& tunnel = addSection<MetropolisC_TrainTunnel>(aboveTrain, 3, *train);
    addSection<MetropolisD_CityLights>(aboveTrain, 2, *train, tunnel);
    start();
}

void MetropolisStage::stageTick(float dt) {
    BasicStage::stageTick(dt);
    if (current >= 0)
        train->tick(dt);
}

void MetropolisStage_Beginner::initStage(const std::shared_ptr<Node>&) {
    initWorld();
    addSection<MetropolisB_StormyCity>(aboveTrain, 1, *train);
    addSection<MetropolisC_TrainTunnel>(aboveTrain, 3, *train);
    addSection<MetropolisC_Beginner_CityLights>(aboveTrain, 2, *train);
    start();
}
