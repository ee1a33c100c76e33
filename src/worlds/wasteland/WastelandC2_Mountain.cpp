#include "WastelandC2_Mountain.h"

WastelandC2_Mountain::WastelandC2_Mountain() = default;
