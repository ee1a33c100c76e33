#include "BossFight.h"

#include "BasicEntity.h"
#include "GameControl.h"
#include "PlayerShip.h"
#include "SoundControl.h"
#include "UI.h"

namespace {

constexpr float fadeLead = 2.75f, lifeBarSeconds = 2;

}

void showLifeOf(const BasicEntity& boss, float dt) {
    UI& ui = *UI::getInstance();
    const auto health = float(boss.getHealth());
    if (boss.getState() == entitystates::active) {
        if (ui.lifeBarIsActive()) {
            ui.setLifeBarCurrentHealth(health);
        } else if (ui.lifeBarIsReady() && !GameControl::getInstance()->gameOver()) {
            ui.setLifeBarFullHealth(health);
            ui.showLifeBar(lifeBarSeconds, _lifeBarType::boss);
        }
    } else if (boss.getState() == entitystates::dying && ui.lifeBarIsActive()) {
        ui.setLifeBarCurrentHealth(0);
        ui.hideLifeBar();
    }
    ui.tickLifeBar(dt);
}

void BossFight::tick(const BasicEntity& boss, float sectionTime, float dt) {
    auto& sound = *SoundControl::getInstance();
    const entitystates state = boss.getState();
    if (phase == Phase::waiting && !GameControl::getInstance()->gameOver()) {
        if (state == entitystates::active) {
            sound.playMusic(bgmtypes::bosstheme);
            phase = Phase::fighting;
        } else if (sectionTime > boss.getStartTime() - fadeLead && sound.musicState() == musicstates::playing) {
            sound.stopMusic(true);
        }
    } else if (phase == Phase::fighting && state == entitystates::dying && UI::getInstance()->lifeBarIsActive()) {
        PlayerShip::getInstance()->isValidForImpact(false);
        sound.stopMusic(false);
        sound.playMusic(bgmtypes::stageend);
        phase = Phase::over;
    }
    showLifeOf(boss, dt);
}
