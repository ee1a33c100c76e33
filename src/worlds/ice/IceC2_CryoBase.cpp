#include "IceC2_CryoBase.h"

IceC2_CryoBase::IceC2_CryoBase() {
    temperature = -0.25f;
}
