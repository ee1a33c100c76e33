#include "BasicStage.h"

#include "EffectsControl.h"
#include "GameControl.h"
#include "PlayerShip.h"
#include "SoundControl.h"
#include "UI.h"

#include <span>
#include <stdexcept>

namespace {

// The start: the ship heats up, breaks through, and the stage has begun.
constexpr float reentryTime = 1.5f, sonicBoomTime = 2.1f, cooldownTime = 2.7f;

constexpr float departureSeconds = 5.8f;

// What the end shows: each step waits some seconds, does its work and, where the HUD has something to tell, waits for
// it to be done.
struct EndingStep {
    float wait;
    void (*show)(UI& ui);
    bool untilDone;
};
constexpr EndingStep completeSteps[] = {
    {1.0f, [](UI& ui) { ui.showStageStatusMessage(true); }, true}, {0.5f, [](UI& ui) { ui.showGameTime(); }, true},
    {0.1f, [](UI& ui) { ui.showKilledEnemies(); }, true},          {0.1f, [](UI& ui) { ui.showLostLives(); }, true},
    {1.0f, [](UI& ui) { ui.hideStageStatusScreen(); }, false},
};
constexpr EndingStep exitSteps[] = {
    {0, [](UI&) {}, false},
    {2.0f, [](UI& ui) { ui.showRank(); }, true},
    {1.5f,
     [](UI& ui) {
         ui.hideStatusBar();
         ui.resetStageStatus();
     },
     false},
};

}

BasicStage::~BasicStage() {
    GameControl::getInstance()->stopSchedulerAndActionsRecursive(*this);
}

void BasicStage::useSounds(soundfxtypes first, soundfxtypes last, bgmtypes stageMusic) {
    SoundControl::getInstance()->unloadCachedSounds();
    SoundControl::getInstance()->preloadSounds(first, last);
    music = stageMusic;
}

void BasicStage::append(const std::shared_ptr<StageSection>& section, const std::shared_ptr<Node>& foreground, int z) {
    section->setForeground(foreground);
    section->initEnemies();
    addChild(section, z);
    sections.push_back(section.get());
}

void BasicStage::start() {
    if (last && !last->hasBoss())
        throw std::logic_error(last->className() + " never named its boss");
    GameControl::getInstance()->setStageInOutDuration(sections.front()->getEnterDuration());
    next = 0;
    sections.front()->setState(sectionstates::ready);
}

void BasicStage::setPlayerShip(PlayerShip& ship) {
    for (auto* section : sections)
        section->setPlayerShip(ship);
}

bool BasicStage::exitingStage() const {
    return current >= 0 && next < 0 && sections[current]->getState() == sectionstates::exiting;
}

bool BasicStage::stageIsFinished() const {
    return current >= 0 && next < 0 && sections[current]->getState() == sectionstates::done;
}

void BasicStage::checkSections() {
    if (next >= 0 && sections[next]->getState() == sectionstates::ready) {
        sections[next]->enter();
        previous = current;
        current = next++;
        if (next == int(sections.size())) {
            next = -1;
            state = stagestates::lastSection;
        }
    }
    if (current >= 0 && next >= 0 && sections[current]->getState() == sectionstates::exiting) {
        while (!sections[next]->liesOnPath(path))
            ++next;
        sections[next]->setState(sectionstates::ready);
    }
}

void BasicStage::stageTick(float dt) {
    stageTime += dt;
    checkSections();
    if (current < 0)
        return;
    playStart();
    if (previous >= 0 && sections[previous]->getState() == sectionstates::exiting)
        sections[previous]->tick(dt);
    sections[current]->tick(dt);
    for (auto* section : sections)
        if (section->getState() == sectionstates::done)
            section->tickLeftItems(dt);
    EffectsControl::getInstance()->checkEffects(stageTime);
    playEnding(dt);
    if (path == 0)
        path = sections[current]->getPath();
    endWithBoss();
}

void BasicStage::playStart() {
    if (current != 0 || GameControl::getInstance()->gameOver())
        return;
    UI& ui = *UI::getInstance();
    PlayerShip& ship = *PlayerShip::getInstance();
    SoundControl& sound = *SoundControl::getInstance();
    if (stageTime < reentryTime) {
        if (!ui.stageStatusReady())
            ui.resetStageStatus();
    } else if (ui.stageStatusReady()) {
        if (sound.musicState() == musicstates::playing)
            sound.stopMusic(true);
        if (!ship.isReentrying())
            ship.setReentry(true);
        if (stageTime > sonicBoomTime) {
            ui.showStageStatusMessage(false);
            EffectsControl::getInstance()->addEffect(ship.entSprite()->toWorld({1, 0}), {}, effecttypes::sonicBoom, 0,
                                                     effectdepth::inFrontOfShip, effectanchor::bottom);
            sound.stopMusic(false);
            sound.playMusic(music);
        }
    } else if (ship.isReentryHeatingUp() && stageTime > cooldownTime) {
        ship.setReentry(false);
    }
}

// The status screen when the boss begins to fall, the exit when it is gone and the screen has been read. It may fall
// with the last ship: then a continue ends the stage.
void BasicStage::endWithBoss() {
    if (!last)
        return;
    bossHasFallen = bossHasFallen || (state == stagestates::lastSection && last->bossIsDying());
    if (GameControl::getInstance()->gameOver())
        return;
    if (state == stagestates::lastSection && bossHasFallen) {
        stageComplete();
    } else if (last->bossIsDead() && state == stagestates::waitingForExit) {
        GameControl::getInstance()->setStageInOutDuration(departureSeconds);
        stageExit();
    }
}

void BasicStage::stageComplete() {
    auto& game = *GameControl::getInstance();
    UI::getInstance()->resetStageStatus();
    UI::getInstance()->configStageCompleteStatusScreen({.enemiesDestroyed = game.getEnemiesDown(),
                                                        .livesLost = game.getLostLives(),
                                                        .seconds = stageTime,
                                                        .rank = game.calculateRank()});
    game.setStageTime(stageTime);
    game.increaseTotalGameTime(stageTime);
    state = stagestates::completing;
    endingStep = 0;
    endingTimer = 0;
}

void BasicStage::stageExit() {
    sections[current]->exit();
    state = stagestates::exiting;
    endingStep = 0;
    endingTimer = 0;
}

void BasicStage::playEnding(float dt) {
    if (state != stagestates::completing && state != stagestates::exiting)
        return;
    const bool completing = state == stagestates::completing;
    const std::span<const EndingStep> steps = completing ? std::span<const EndingStep>(completeSteps) : exitSteps;
    const auto proceed = [&] {
        waitingForStep = false;
        endingTimer = 0;
        if (++endingStep == int(steps.size()))
            state = completing ? stagestates::waitingForExit : stagestates::running;
    };

    endingTimer += dt;
    if (waitingForStep) {
        if (UI::getInstance()->stageCompleteStepDone())
            proceed();
    } else if (endingTimer > steps[endingStep].wait) {
        steps[endingStep].show(*UI::getInstance());
        if (completing && endingStep == 0)
            GameControl::getInstance()->setStageTemperature(0);
        waitingForStep = steps[endingStep].untilDone;
        if (!waitingForStep)
            proceed();
    }
}
