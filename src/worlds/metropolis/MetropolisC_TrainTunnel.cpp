#include "MetropolisC_TrainTunnel.h"

#include "GameControl.h"

namespace {

constexpr PathChoice::Arrow downwards{{200, 50}, 270}, onwards{{450, 150}, 0};

}

MetropolisC_TrainTunnel::MetropolisC_TrainTunnel(Metropolis_Train& train) : train(train) {
    if (GameControl::getInstance()->getDifficultyLevel() != _typeDifficulty::beginner)
        forkInto(downwards, onwards);
}
