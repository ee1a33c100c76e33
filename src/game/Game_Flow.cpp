// The flow of the game from one state to the next. See Game.h.

#include "BasicStage.h"
#include "CollisionControl.h"
#include "EffectsControl.h"
#include "Ending.h"
#include "Engine.h"
#include "Game.h"
#include "GameControl.h"
#include "Game_Layers.h"
#include "Opening.h"
#include "PlayerShip.h"
#include "SoundControl.h"
#include "Starfield.h"
#include "UI.h"
#include "Worlds.h"

namespace {

// The names of worlds and cheats in the saved progress, by _typeStage and _typeCheat; the Planet is never saved.
constexpr const char* savedWorlds[] = {nullptr, "fire", "ice", "water", "wasteland", "metropolis"};
constexpr const char* savedCheats[] = {"cheatinstcont", "cheatdouble", "cheatweapons"};

}

void Game::tick(float dt) {
    switch (state) {
    case flowstates::start:
        startOpening();
        break;
    case flowstates::opening:
        tickOpening(dt);
        break;
    case flowstates::title:
        hub->tick(dt);
        tickTitle();
        break;
    case flowstates::manual:
        hub->tick(dt);
        if (hub->instructionsFinished()) {
            hub->hideGameManual();
            hub->playTitleScreen(1);
            state = flowstates::title;
        }
        break;
    case flowstates::highScores:
        hub->tick(dt);
        if (hub->highScoresScreenFinished()) {
            hub->playTitleScreen(1);
            state = flowstates::title;
        }
        break;
    case flowstates::options:
        hub->tick(dt);
        tickOptions();
        break;
    case flowstates::worldSelection:
        hub->tick(dt);
        tickWorldSelection();
        break;
    case flowstates::warp:
    case flowstates::stage:
    case flowstates::finalBattle:
    case flowstates::gameOver:
        if (!play(dt))
            return; // paused: sound stands still too
        break;
    case flowstates::leavingStage:
        tickLeavingStage(dt);
        break;
    case flowstates::ending:
        tickEnding(dt);
        break;
    case flowstates::nameEntry:
        tickNameEntry(dt);
        break;
    case flowstates::continueCountdown:
        tickContinue(dt);
        break;
    }
    SoundControl::getInstance()->checkSounds(dt);
}

// ---- Front end

void Game::startOpening() {
    opening = Opening::create();
    opening->setScaleX(1 / GameControl::getInstance()->scaleXFactor());
    addChild(opening, layers::opening);
    opening->playOpening();
    state = flowstates::opening;
}

void Game::tickOpening(float dt) {
    opening->tick(dt);
    if (!opening->isFinished())
        return;
    hub->setVisible(true);
    hub->playTitleScreen(0);
    hub->fakePlayerShipAppears();
    opening->removeFromParent();
    opening.reset();
    state = flowstates::title;
}

void Game::toTitle(bool withShip) {
    hub->playTitleScreen(1);
    if (withShip)
        hub->fakePlayerShipAppears();
    SoundControl::getInstance()->playMusic(bgmtypes::title);
    state = flowstates::title;
}

void Game::tickTitle() {
    const TitleScreen& title = hub->title();
    if (title.willQuitGame()) {
        Engine::get().end();
    } else if (title.willCheckHighScores()) {
        hub->showHighScoresMenu();
        state = flowstates::highScores;
    } else if (title.willReadInstructions()) {
        hub->showGameManual();
        state = flowstates::manual;
    } else if (title.willStartGame()) {
        hub->startPreGameOptions();
        state = flowstates::options;
    }
}

void Game::tickOptions() {
    if (hub->preGameOptionsFinishedToTitleScreen()) {
        hub->finishPreGameOptions();
        hub->playTitleScreen(1);
        state = flowstates::title;
    } else if (hub->preGameOptionsFinishedToGame()) {
        startGame();
    }
}

void Game::startGame() {
    auto& control = *GameControl::getInstance();
    control.reset();
    control.saveGamePreferences();
    if (control.getGameMode() == _typeGameMode::progressSave)
        restoreSavedGame();
    hub->finishPreGameOptions();
    hub->startStageSelection();
    renewShip();
    SoundControl::getInstance()->stopMusic(true);
    state = flowstates::worldSelection;
}

void Game::visit(_typeStage world) {
    if (opening) {
        opening->removeFromParent();
        opening.reset();
        UI::getInstance()->showScanlinesBelowControls(); // the maker's logo has none
    }
    hub->setVisible(true);
    hub->fakePlayerShipAppears();
    renewShip();
    loadStage(world);
    hub->swapPlayerShips();
}

// As it begins a game or a continue, with its first weapon.
void Game::renewShip() {
    PlayerShip::getInstance()->reset();
    PlayerShip::getInstance()->resetWeapons();
    UI::getInstance()->getStatusBar().setWeapon(playerweapontypes::straight);
}

void Game::restoreSavedGame() {
    auto& control = *GameControl::getInstance();
    for (int world = 1; world < numberOfStages; world++)
        if (control.getOriginalGameNumber(savedWorlds[world]) != 0)
            control.setStageAsCompleted(_typeStage(world));
    control.setDifficultyLevel(control.getSavedDifficulty());
    control.updateScoreWithoutMultiplier(control.getSavedScore());
    control.assignCompletedScore();
    for (int cheat = 0; cheat < numberOfCheats; cheat++)
        if (control.getOriginalGameNumber(savedCheats[cheat]) != 0)
            control.setCheatAsUsed(_typeCheat(cheat));
}

// Each works once in a game, a saved one included.
void Game::useCheat(_typeCheat cheat) {
    auto& control = *GameControl::getInstance();
    control.setCheatAsUsed(cheat);
    if (control.getGameMode() == _typeGameMode::progressSave) {
        control.setOriginalGamePreference(savedCheats[int(cheat)], "1");
        control.saveGamePreferences();
    }
}

// ---- To a world

void Game::tickWorldSelection() {
    // Whoever chooses before the last music has faded hears this one at once, or the warp would be silent.
    const musicstates music = SoundControl::getInstance()->musicState();
    if (music == musicstates::stopped || (music == musicstates::fadingOut && hub->readyToLoadStage()))
        SoundControl::getInstance()->playMusic(bgmtypes::stageselect);
    if (!hub->readyToLoadStage())
        return;
    const _typeStage world = hub->getSelectedStage();
    CollisionControl::getInstance()->reset();
    EffectsControl::getInstance()->reset();
    loadStage(world);
    hub->hideLoadingMessage();
    hub->swapPlayerShips();
    putStarfieldBelowGame();
}

void Game::loadStage(_typeStage world) {
    auto& control = *GameControl::getInstance();
    UI::getInstance()->resetInput();
    control.setCurrentStage(world);
    control.setStageTemperature(0);
    stage = makeStage(world, control.getDifficultyLevel());
    stage->initStage(stageForeground);
    stage->setPlayerShip(*PlayerShip::getInstance());
    addChild(stage, layers::stage);
    hub->stageLoaded();
    PlayerShip::getInstance()->setCurrentRespawnStyle(_typeRespawn::fromLeft);
    state = flowstates::warp;
}

void Game::releaseStage() {
    if (stage) {
        stage->removeFromParent();
        UI::getInstance()->resetStageStatus(); // it may have been cut short
    }
    stage.reset();
}

// A lost game gives way to the menus.
void Game::leaveForFrontEnd() {
    releaseStage();
    hub->show(); // it may have arrived while the letters flew
    putStarfieldBelowGame();
    coverWithScanlines(false);
}

// ---- In play

bool Game::play(float dt) {
    CollisionControl::getInstance()->reset();
    hub->tick(dt);
    if (stage && state != flowstates::warp && hub->preStageDone())
        stage->stageTick(dt);
    if (state != flowstates::gameOver && UI::getInstance()->getPauseCommand()) {
        pauseGame();
        return false;
    }
    steerShip(dt);
    checkCollisions();

    if (state != flowstates::gameOver && GameControl::getInstance()->gameOver())
        startGameOver();
    switch (state) {
    case flowstates::warp:
        tickWarp();
        break;
    case flowstates::stage:
        tickStage();
        break;
    case flowstates::finalBattle:
        tickFinalBattle();
        break;
    default:
        tickGameOver(dt);
        break;
    }
    return true;
}

void Game::steerShip(float dt) {
    UI& ui = *UI::getInstance();
    PlayerShip& ship = *PlayerShip::getInstance();
    StatusBar& statusBar = ui.getStatusBar();
    // On the way to the last battle the front-end ship still flies in.
    const bool ownCourse = (state == flowstates::warp || state == flowstates::finalBattle)
                           && GameControl::getInstance()->getCurrentStage() == _typeStage::planet
                           && hub->fakePlayerShipIsVisible();
    if (ui.getInputEnabled() && ship.getState() == entitystates::active && !ownCourse) {
        const bool previous = ui.getChangePreviousCommand(), next = ui.getChangeNextCommand();
        if ((previous || next) && ui.isWeaponChangeEnabled()) // one step for each press
            ship.setCurrentWeapon(previous ? statusBar.previousWeapon() : statusBar.nextWeapon());
        ui.setWeaponChangeEnabled(!previous && !next);
        ship.setInput(ui.getMoveDirection(), ui.getMoveIntensity(), ui.getFireCommand(), ui.getBoostCommand());
    } else {
        ship.setInput(directions::none, {}, false, false);
    }
    ship.tick(dt);
    statusBar.setTemperature(ship.getShipTemperature());
    statusBar.setBoost(ship.getShipBoost());
    statusBar.setWeaponLevels(ship.getWeaponLevels());
    ui.tickStatusBar(dt);
}

void Game::checkCollisions() {
    auto& collisions = *CollisionControl::getInstance();
    if ((stage && !stage->stageIsCompleted()) || state == flowstates::finalBattle) {
        collisions.checkImpacts(impactpairs::ofShip);
        if (!GameControl::getInstance()->gameOver())
            collisions.checkImpacts(impactpairs::untilGameOver);
    }
    collisions.checkImpacts(impactpairs::withoutPlayer);
    PlayerShip::getInstance()->checkResetSlide();
}

void Game::tickWarp() {
    if (hub->fakePlayerShipHasEntered())
        hub->swapPlayerShips();
    if (hub->readyToStartStage())
        state = flowstates::stage;
}

void Game::tickStage() {
    auto& control = *GameControl::getInstance();
    const _typeStage world = control.getCurrentStage();
    if (stage->stageIsCompleted() && !control.stageIsCompleted(world)) {
        control.setStageAsCompleted(world);
        if (control.getDifficultyLevel() == _typeDifficulty::beginner && control.numOfStagesCompleted() == 5)
            control.setGameAsEnded();
        else if (world != _typeStage::planet)
            keepWonWorld(); // the results take their time, and somebody may close the game meanwhile
    }
    if (!stage->exitingStage())
        return;
    hub->leaveStage();
    if (world == _typeStage::planet) {
        PlayerShip::getInstance()->isValidForImpact(true);
        state = flowstates::finalBattle;
    } else {
        state = flowstates::leavingStage;
    }
}

// For a continue and for the next start. A BEGINNER's last world stays open there, or the Planet would come next.
void Game::keepWonWorld() {
    auto& control = *GameControl::getInstance();
    control.assignCompletedScore();
    if (control.getGameMode() != _typeGameMode::progressSave)
        return;
    control.setSavedScore(control.getScore());
    if (!control.gameIsEnded()) {
        control.setOriginalGamePreference(savedWorlds[int(control.getCurrentStage())], "1");
        control.saveGamePreferences();
    }
}

void Game::tickLeavingStage(float dt) {
    CollisionControl::getInstance()->reset();
    hub->tick(dt);
    stage->stageTick(dt);
    PlayerShip::getInstance()->tick(dt);
    if (!stage->stageIsFinished())
        return;

    keepWonWorld(); // now with the bonus for its rank
    releaseStage(); // with an item that nobody picked up
    hub->swapPlayerShips();
    hub->fakePlayerShipRandomMovement();
    GameControl::getInstance()->setCurrentStage(_typeStage::none);
    SoundControl::getInstance()->stopMusic(true);
    if (GameControl::getInstance()->gameIsEnded())
        startEnding(true);
    else
        state = flowstates::worldSelection;
}

void Game::tickFinalBattle() {
    if (hub->fakePlayerShipHasEntered()) {
        UI::getInstance()->showStatusBar();
        hub->swapPlayerShips();
    }
    if (hub->readyForGameEnding()) {
        UI::getInstance()->hideStatusBar();
        GameControl::getInstance()->setGameAsEnded();
        hub->swapPlayerShips();
        hub->fakePlayerShipRandomMovement();
        startEnding(false);
    } else if (hub->readyToReleasePlanetStage()) {
        releaseStage();
    }
}

void Game::startEnding(bool beginner) {
    CollisionControl::getInstance()->reset();
    EffectsControl::getInstance()->reset();
    hub->killTheMaster();
    ending = Ending::create(beginner);
    ending->playEnding();
    state = flowstates::ending;
}

void Game::tickEnding(float dt) {
    hub->tick(dt);
    ending->tick(dt);
    if (!ending->isFinished())
        return;
    ending->removeFromParent();
    ending.reset();
    if (GameControl::getInstance()->hasHighScore()) {
        GameControl::getInstance()->setNumberOfCredits(0);
        hub->showInitialsScreen();
        SoundControl::getInstance()->playMusic(bgmtypes::initials);
        state = flowstates::nameEntry;
    } else {
        toTitle(false);
    }
}
