#include "WastelandC_Beginner_Dunes.h"

WastelandC_Beginner_Dunes::WastelandC_Beginner_Dunes() = default;
