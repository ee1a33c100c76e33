#include "WaterB_Beginner_Jungle.h"

WaterB_Beginner_Jungle::WaterB_Beginner_Jungle() = default;
