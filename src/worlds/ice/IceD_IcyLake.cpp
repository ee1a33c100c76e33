#include "IceD_IcyLake.h"

IceD_IcyLake::IceD_IcyLake() {
    temperature = -0.1f;
}
