#include "EmptySection.h"

#include "UI.h"

namespace {

constexpr float seconds = 6, decisionSeconds = 3.5f;

}

void EmptySection::updateSection(float) {
    UI& ui = *UI::getInstance();
    if (phase == passing && phaseTime > seconds) {
        if (arrows)
            ui.showPathOptions(arrows->first, arrows->second, decisionSeconds);
        phase = choosing;
    } else if (phase == choosing) {
        path = ui.getChosenPath();
        if (arrows && path == 0)
            return;
        if (arrows)
            ui.pathAcquired();
        exit();
        phase = gone;
    }
}

bool EmptyLastSection::bossIsDying() const {
    return sectionTime > seconds;
}
