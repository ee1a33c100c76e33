#include "WaterA_Beginner_Sea.h"

WaterA_Beginner_Sea::WaterA_Beginner_Sea() = default;

float WaterA_Beginner_Sea::getEnterDuration() {
    return 1.7f;
}
