#include "MetropolisA_NightSky.h"

MetropolisA_NightSky::MetropolisA_NightSky() = default;

float MetropolisA_NightSky::getEnterDuration() {
    return 2;
}
