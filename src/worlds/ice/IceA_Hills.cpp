#include "IceA_Hills.h"

namespace {

constexpr PathChoice::Arrow downwards{{300, 50}, 270}, onwards{{450, 150}, 0};

}

IceA_Hills::IceA_Hills() {
    forkInto(downwards, onwards);
    temperature = -0.1f;
}

float IceA_Hills::getEnterDuration() {
    return 3.5f;
}
