#include "IceA_Beginner_Hills.h"

IceA_Beginner_Hills::IceA_Beginner_Hills() {
    temperature = -0.1f;
}

float IceA_Beginner_Hills::getEnterDuration() {
    return 2.5f;
}
