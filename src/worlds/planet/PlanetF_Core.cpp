#include "PlanetF_Core.h"

#include "GameControl.h"

namespace {

constexpr float stay = 8; // a little longer than the guardian, so that the stage has seen it fall

}

PlanetF_Core::PlanetF_Core() {
    exitSeconds = 4;
}

void PlanetF_Core::exit() {
    StageSection::exit();
}

void PlanetF_Core::updateSection(float) {
    if (state == sectionstates::active && sectionTime > stay && !GameControl::getInstance()->gameOver())
        exit();
}
