#include "MetropolisC_Beginner_CityLights.h"

MetropolisC_Beginner_CityLights::MetropolisC_Beginner_CityLights(Metropolis_Train& train) : train(train) {}
