#include "WastelandA_Clouds.h"

WastelandA_Clouds::WastelandA_Clouds() = default;

float WastelandA_Clouds::getEnterDuration() {
    return 5;
}
