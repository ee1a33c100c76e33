#include "BossFight.h"

#include "BasicEntity.h"
#include "GameControl.h"
#include "PlayerShip.h"
#include "SoundControl.h"
#include "UI.h"

void showLifeOf(const BasicEntity& boss, float dt, const BossBar& bar) {
    UI& ui = *UI::getInstance();
    const auto health = float(boss.getHealth());
    const entitystates state = boss.getState();
    if (state == entitystates::active || (state == entitystates::scheduled && bar.early)) {
        if (ui.lifeBarIsActive()) {
            ui.setLifeBarCurrentHealth(health);
        } else if (ui.lifeBarIsReady() && !GameControl::getInstance()->gameOver()) {
            ui.setLifeBarFullHealth(health);
            ui.showLifeBar(bar.fillSeconds, bar.type);
        }
    } else if (state == entitystates::dying && ui.lifeBarIsActive()) {
        ui.setLifeBarCurrentHealth(0);
        ui.hideLifeBar();
    }
    ui.tickLifeBar(dt);
}

void BossFight::tick(const BasicEntity& boss, float sectionTime, float dt) {
    auto& sound = *SoundControl::getInstance();
    const entitystates state = boss.getState();
    const float untilItComes = boss.getStartTime() - sectionTime;
    const bool lost = GameControl::getInstance()->gameOver(); // a continue goes on with the fight, or with its end
    if (phase == Phase::waiting && !lost) {
        if (state == entitystates::active) {
            sound.playMusic(setting.theme);
            phase = Phase::fighting;
        } else if (untilItComes < setting.silence && sound.musicState() == musicstates::playing) {
            sound.stopMusic(true);
        }
    } else if (phase == Phase::fighting && !lost && state != entitystates::active) {
        sound.stopMusic(false);
        sound.playMusic(setting.end);
        phase = Phase::over;
    }
    if (phase == Phase::over)
        PlayerShip::getInstance()->isValidForImpact(false); // also one that is just coming back
    showLifeOf(boss, dt, {.type = setting.bar, .early = untilItComes < setting.barLead});
}
