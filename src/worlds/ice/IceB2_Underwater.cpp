#include "IceB2_Underwater.h"

IceB2_Underwater::IceB2_Underwater() {
    temperature = -0.25f;
}
