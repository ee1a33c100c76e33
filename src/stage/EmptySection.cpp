#include "EmptySection.h"

namespace {

constexpr float seconds = 6;

}

void EmptySection::updateSection(float) {
    if (phase == passing && phaseTime > seconds) {
        if (arrows)
            showFork(arrows->first, arrows->second);
        phase = choosing;
    } else if (phase == choosing && (path != 0 || !arrows)) {
        exit();
        phase = gone;
    }
}

bool EmptyLastSection::bossIsDying() const {
    return sectionTime > seconds;
}
