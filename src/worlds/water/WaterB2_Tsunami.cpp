#include "WaterB2_Tsunami.h"

WaterB2_Tsunami::WaterB2_Tsunami() = default;
