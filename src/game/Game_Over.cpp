// The flow after the last ship is lost: the letters and their cheats, the name for the high scores, the continue. See
// Game.h.

#include "CollisionControl.h"
#include "EffectsControl.h"
#include "Game.h"
#include "GameControl.h"
#include "GameOver.h"
#include "PlayerShip.h"
#include "SoundControl.h"
#include "Starfield.h"
#include "UI.h"

void Game::coverWithScanlines(bool cover) {
    if (scanlineOverlay->visible() == cover)
        return;
    if (cover) {
        UI::getInstance()->hideScanlinesBelowControls();
        scanlineOverlay->setLevel(GameControl::getInstance()->getScanlinesLevel());
    } else {
        UI::getInstance()->showScanlinesBelowControls();
    }
    scanlineOverlay->setVisible(cover);
}

void Game::startGameOver() {
    UI::getInstance()->setInputEnabled(false);
    UI::getInstance()->setWeaponChangeEnabled(false);
    coverWithScanlines(true);
    PlayerShip::getInstance()->killAllShots();
    PlayerShip::getInstance()->setInput(directions::none, {}, false, false);
    gameOver->playGameOverSequence();
    SoundControl::getInstance()->stopMusic(false);
    SoundControl::getInstance()->playMusic(bgmtypes::gameover, false, false);
    lostIn = state;
    state = flowstates::gameOver;
}

void Game::tickGameOver(float dt) {
    gameOver->tick(dt);
    switch (gameOver->gameOverSequenceState()) {
    case GameOver::State::animating:
    case GameOver::State::shown:
        takeCheat();
        break;
    case GameOver::State::readyToFade:
        UI::getInstance()->hideStatusBar();
        UI::getInstance()->hideLifeBar();
        UI::getInstance()->resetPath();
        if (!hub->visible()) {
            hub->show();
            putStarfieldOverGame();
        }
        gameOver->beginGameOverFade();
        break;
    case GameOver::State::finished:
        finishGameOver();
        break;
    default:
        break;
    }
}

void Game::takeCheat() {
    const _typeCheat cheat = gameOver->cheatEnabled();
    if (cheat == _typeCheat::none || GameControl::getInstance()->cheatState(cheat) != cheatstates::untouched)
        return;
    if (cheat == _typeCheat::instantContinue) {
        continueAtOnce();
    } else {
        SoundControl::getInstance()->playSound(soundfxtypes::pickitem);
        GameControl::getInstance()->setCheatAsActivated(cheat);
    }
}

void Game::continueAtOnce() {
    auto& sound = *SoundControl::getInstance();
    gameOver->stopGameOverAnimation();
    sound.stopMusic(false);
    sound.stopAllSounds();
    sound.playSound(soundfxtypes::pickitem);
    sound.playPreviousMusic();
    useCheat(_typeCheat::instantContinue);
    GameControl::getInstance()->instantContinueGame();

    UI& ui = *UI::getInstance();
    ui.resetInput();
    ui.setInputEnabled(true);
    ui.setWeaponChangeEnabled(true);
    ui.getStatusBar().setBoost(0);
    coverWithScanlines(false);
    PlayerShip::getInstance()->respawn();
    state = lostIn;
    if (state == flowstates::warp && hub->hasArrived()) { // while the letters flew
        hub->setVisible(false);
        state = flowstates::stage;
    }
}

void Game::finishGameOver() {
    CollisionControl::getInstance()->reset();
    EffectsControl::getInstance()->reset();
    UI::getInstance()->hideText(); // of whatever was cut short
    gameOver->resetGameOver();
    SoundControl::getInstance()->stopAllSounds();
    stageForeground->setVisible(false);
    if (!hub->preStageDone())
        hub->killPreStage();
    hub->killTheMaster();
    leaveForFrontEnd();

    if (GameControl::getInstance()->hasHighScore()) {
        hub->showInitialsScreen();
        SoundControl::getInstance()->playMusic(bgmtypes::initials);
        state = flowstates::nameEntry;
    } else if (GameControl::getInstance()->numberOfCredits() < 1) {
        toTitle(true);
    } else {
        hub->beginContinueCountdown();
        SoundControl::getInstance()->playMusic(bgmtypes::continuation, false, false);
        state = flowstates::continueCountdown;
    }
}

void Game::tickNameEntry(float dt) {
    hub->tick(dt);
    if (hub->isWarping() || !hub->initialsScreenFinished())
        return;
    SoundControl::getInstance()->stopMusic(false);
    if (GameControl::getInstance()->numberOfCredits() > 0) {
        hub->beginContinueCountdown();
        SoundControl::getInstance()->playMusic(bgmtypes::continuation);
        state = flowstates::continueCountdown;
    } else {
        toTitle(!GameControl::getInstance()->gameIsEnded());
    }
}

void Game::tickContinue(float dt) {
    hub->tick(dt);
    if (hub->isWarping() || !hub->continueOptionSelected())
        return;
    SoundControl::getInstance()->stopMusic(false);
    if (hub->willContinueGame())
        continueGame();
    else
        toTitle(true);
}

void Game::continueGame() {
    auto& control = *GameControl::getInstance();
    const _typeStage world = control.getCurrentStage();
    control.continueGame();
    renewShip();
    hub->fakePlayerShipAppears();
    useContinueCheats();

    if (control.numOfStagesCompleted() == numberOfStages) {
        hub->startTheMasterBattle();
        UI::getInstance()->resetInput();
        control.setCurrentStage(_typeStage::planet);
        PlayerShip::getInstance()->setCurrentRespawnStyle(_typeRespawn::fromLeft);
        state = flowstates::finalBattle;
    } else if (world != _typeStage::planet) {
        hub->startStageSelection();
        state = flowstates::worldSelection;
    } else {
        loadStage(world);
        SoundControl::getInstance()->playMusic(bgmtypes::stageselect);
    }
}

void Game::useContinueCheats() {
    auto& control = *GameControl::getInstance();
    if (control.cheatState(_typeCheat::extraLives) == cheatstates::activated) {
        for (int i = 0; i < 8; i++)
            control.earnLife();
        useCheat(_typeCheat::extraLives);
    }
    if (control.cheatState(_typeCheat::allWeapons) == cheatstates::activated) {
        PlayerShip::getInstance()->powerUpAllWeapons();
        useCheat(_typeCheat::allWeapons);
    }
}
