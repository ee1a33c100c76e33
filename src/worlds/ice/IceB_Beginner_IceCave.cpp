#include "IceB_Beginner_IceCave.h"

IceB_Beginner_IceCave::IceB_Beginner_IceCave() {
    temperature = -0.1f;
}
