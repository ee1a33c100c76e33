#include "PlanetWarning.h"

#include "UI.h"

#include <utility>

namespace {
constexpr float firstLineY = 240, secondLineY = 212;
constexpr float lineSeconds = 1, readingSeconds = 2;
}

PlanetWarning::PlanetWarning(std::string first, std::string second, float time)
    : first(std::move(first)),
      second(std::move(second)),
      time(time) {}

void PlanetWarning::tick(float sectionTime) {
    UI& ui = *UI::getInstance();
    switch (step) {
    case Step::waiting:
        if (sectionTime >= time) {
            ui.write(first, firstLineY, UI::blue, lineSeconds);
            step = Step::firstLine;
        }
        break;
    case Step::firstLine:
        if (ui.textMessageIsComplete(0)) {
            ui.write(second, secondLineY, UI::blue, lineSeconds);
            step = Step::secondLine;
        }
        break;
    case Step::secondLine:
        if (ui.textMessageIsComplete(1)) {
            time = sectionTime + readingSeconds;
            step = Step::reading;
        }
        break;
    case Step::reading:
        if (sectionTime > time) {
            ui.hideText();
            step = Step::gone;
        }
        break;
    case Step::gone:
        break;
    }
}
