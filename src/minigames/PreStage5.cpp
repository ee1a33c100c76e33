/*
 * Schedules the queen, shows her health in the boss life bar while it is active, and ends the play
 * once she is destroyed.
 */
#include "PreStage5.h"

#include "EnemyYars.h"
#include "GameControl.h"
#include "UI.h"

namespace {

constexpr float startTime = 1, lifeBarSeconds = 2;

}

PreStage5::PreStage5(SpriteBatch& batch) : BasicPreStage("MUTANT FLIES TERRITORY", bossBonus, batch) {
    queen = addEnemy<EnemyYars>();
    queen->setStartTime(startTime);
    queen->setState(entitystates::scheduled);
}

void PreStage5::preStageTick(float dt) {
    BasicPreStage::preStageTick(dt);
    UI::getInstance()->tickLifeBar(dt);
}

bool PreStage5::updateGameplay() {
    UI& ui = *UI::getInstance();
    // The first call takes her health as the full mark. The flag is set even when the game is
    // over, so the bar is not tried again later.
    if (!lifeBarShown) {
        lifeBarShown = true;
        if (!GameControl::getInstance()->gameOver()) {
            ui.setLifeBarFullHealth(float(queen->getHealth()));
            ui.showLifeBar(lifeBarSeconds, _lifeBarType::boss);
        }
    } else if (ui.lifeBarIsActive()) {
        ui.setLifeBarCurrentHealth(float(queen->getHealth()));
        if (queen->getState() == entitystates::dying)
            ui.hideLifeBar();
    }
    return isDestroyed(*queen);
}
