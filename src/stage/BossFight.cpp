#include "BossFight.h"

#include "BasicEntity.h"
#include "GameControl.h"
#include "PlayerShip.h"
#include "SoundControl.h"
#include "UI.h"

namespace {

constexpr float fadeLead = 2.75f, lifeBarSeconds = 2;

}

void BossFight::tick(const BasicEntity& boss, float sectionTime) {
    if (phase == Phase::waiting && !GameControl::getInstance()->gameOver()) {
        await(boss, sectionTime);
    } else if (phase == Phase::fighting && UI::getInstance()->lifeBarIsActive()) {
        if (boss.getState() == entitystates::active) {
            UI::getInstance()->setLifeBarCurrentHealth(float(boss.getHealth()));
        } else if (boss.getState() == entitystates::dying) {
            PlayerShip::getInstance()->isValidForImpact(false);
            UI::getInstance()->setLifeBarCurrentHealth(0);
            UI::getInstance()->hideLifeBar();
            SoundControl::getInstance()->stopMusic(false);
            SoundControl::getInstance()->playMusic(bgmtypes::stageend);
            phase = Phase::over;
        }
    }
}

void BossFight::await(const BasicEntity& boss, float sectionTime) {
    auto& sound = *SoundControl::getInstance();
    if (boss.getState() == entitystates::active) {
        UI::getInstance()->setLifeBarFullHealth(float(boss.getHealth()));
        UI::getInstance()->showLifeBar(lifeBarSeconds, _lifeBarType::boss);
        sound.playMusic(bgmtypes::bosstheme);
        phase = Phase::fighting;
    } else if (sectionTime > boss.getStartTime() - fadeLead && sound.musicState() == musicstates::playing) {
        sound.stopMusic(true);
    }
}
