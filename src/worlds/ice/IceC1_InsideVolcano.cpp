#include "IceC1_InsideVolcano.h"

IceC1_InsideVolcano::IceC1_InsideVolcano() {
    temperature = -0.15f;
}
