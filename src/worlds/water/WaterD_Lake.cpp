#include "WaterD_Lake.h"

WaterD_Lake::WaterD_Lake(const WaterC_Jungle& jungle) : jungle(jungle) {}
