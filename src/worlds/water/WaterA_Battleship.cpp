#include "WaterA_Battleship.h"

namespace {

constexpr PathChoice::Arrow downwards{{200, 50}, 270}, onwards{{450, 130}, 300};

}

WaterA_Battleship::WaterA_Battleship() {
    forkInto(downwards, onwards);
}

float WaterA_Battleship::getEnterDuration() {
    return 3;
}
