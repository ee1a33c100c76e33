#include "IceB1_Cryovolcanoes.h"

IceB1_Cryovolcanoes::IceB1_Cryovolcanoes() {
    temperature = -0.1f;
}
