#include "MetropolisD_CityLights.h"

MetropolisD_CityLights::MetropolisD_CityLights(Metropolis_Train& train, const MetropolisC_TrainTunnel& fork)
    : train(train),
      fork(fork) {}
