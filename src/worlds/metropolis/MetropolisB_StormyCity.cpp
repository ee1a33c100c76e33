#include "MetropolisB_StormyCity.h"

MetropolisB_StormyCity::MetropolisB_StormyCity(Metropolis_Train& train) : train(train) {}

float MetropolisB_StormyCity::getEnterDuration() {
    return 4.2f;
}
