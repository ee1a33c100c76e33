#include "WastelandC1_Pyramids.h"

WastelandC1_Pyramids::WastelandC1_Pyramids() = default;
