#include "WaterC_Jungle.h"

WaterC_Jungle::WaterC_Jungle(const WaterA_Battleship& fork) : fork(fork) {}
