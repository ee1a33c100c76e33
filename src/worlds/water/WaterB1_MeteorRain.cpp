#include "WaterB1_MeteorRain.h"

WaterB1_MeteorRain::WaterB1_MeteorRain() = default;
