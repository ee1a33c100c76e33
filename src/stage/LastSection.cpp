#include "LastSection.h"

#include "Engine.h"
#include "GameControl.h"

void LastSection::exit() {
    StageSection::exit();
    const float seconds = GameControl::getInstance()->getStageInOutDuration();
    run(action::moveBy(seconds, {0, -Engine::get().visibleSize().height}));
    exitTime = seconds + 0.5f;
}
