#include "WaterC_Beginner_Lake.h"

WaterC_Beginner_Lake::WaterC_Beginner_Lake() = default;
