#include "IceC_Beginner_IcyLake.h"

IceC_Beginner_IcyLake::IceC_Beginner_IcyLake() {
    temperature = -0.1f;
}
