#pragma once

// The heads-up display: everything that lies over the play field. Status bar, centred messages, the arrows at a fork,
// the stage's status screen, the boss's life bar, scanlines and the pause screen. It also owns the player's controls:
// the game scene hands every key and stick event to it, and the flow reads the commands here.

#include "CvString.h"
#include "Input.h"
#include "LifeBar.h"
#include "PathChoice.h"
#include "Scanlines.h"
#include "StageStatus.h"
#include "StatusBar.h"
#include "StickKeys.h"
#include "UI_ScanlinesControl.h"

#include <array>
#include <string_view>

class UI : public Node {
public:
    UI();
    ~UI() override;
    static UI* getInstance();

    // The controls.
    bool getFireCommand() const { return controls.getFireCommand(); }
    bool getBoostCommand() const { return controls.getBoostCommand(); }
    bool getChangePreviousCommand() const { return controls.getChangePreviousCommand(); }
    bool getChangeNextCommand() const { return controls.getChangeNextCommand(); }
    bool getPauseCommand() const { return controls.getPauseCommand(); }
    directions getMoveDirection() const { return controls.getDirection(); }
    Vec2 getMoveIntensity() const { return controls.getIntensity(); }
    Vec2 getStick() const { return stick; } // as it stands, whatever the d-pad says; up is negative
    void setInputEnabled(bool enabled) { controls.setInputEnabled(enabled); }
    bool getInputEnabled() const { return controls.getInputEnabled(); }
    void setWeaponChangeEnabled(bool enabled) { controls.setWeaponChangeEnabled(enabled); }
    bool isWeaponChangeEnabled() const { return controls.isWeaponChangeEnabled(); }
    void resetInput(); // lets go of everything until the next key, and forgets a pause that was asked for
    void keyDown(int key);
    void keyUp(int key);
    void setAnalogInput(int axis, float value);

    // The status bar. While it is away, the player can't steer.
    void showStatusBar();
    void hideStatusBar();
    bool statusBarIsHidden() const;
    StatusBar& getStatusBar() { return *statusBar; }
    void tickStatusBar(float dt) { statusBar->tick(dt); }

    // Up to two centred lines; further ones are not shown.
    static constexpr Color blue{96, 128, 255}; // as blue as can be read before a dark picture
    void write(std::string_view text, float y, Color color, float revealSeconds = 0);
    void hideText();
    bool textMessageIsComplete(int line) const { return messages.at(line)->isComplete(); }

    // The fork.
    void showPathOptions(PathChoice::Arrow first, PathChoice::Arrow second, float decisionSeconds) {
        pathChoice->show(first, second, decisionSeconds);
    }
    bool isChoosingPath() const { return pathChoice->isChoosing(); }
    Vec2 getPathArrow(int path) const { return pathChoice->arrow(path); } // where it stands on the screen
    int getChosenPath() const { return pathChoice->chosen(); }            // 1 or 2, 0 while undecided
    void pathAcquired() { pathChoice->acquired(); }
    void resetPath() { pathChoice->reset(); }

    // The stage's status screen.
    void configStageCompleteStatusScreen(const StageStatus::Result& result) { stageStatus->configure(result); }
    void showStageStatusMessage(bool complete) { stageStatus->showMessage(complete); }
    void showGameTime() { stageStatus->showGameTime(); }
    void showKilledEnemies() { stageStatus->showKilledEnemies(); }
    void showLostLives() { stageStatus->showLostLives(); }
    void showRank() { stageStatus->showRank(); }
    bool stageCompleteStepDone() const { return stageStatus->stepDone(); }
    bool stageStatusReady() const { return stageStatus->ready(); }
    void hideStageStatusScreen() { stageStatus->hide(); }
    void resetStageStatus() { stageStatus->reset(); }

    // The boss's life bar; ticked while a boss may be about.
    void showLifeBar(float fillSeconds, _lifeBarType type) { lifeBar->showLifeBar(fillSeconds, type); }
    void hideLifeBar() { lifeBar->hideLifeBar(); }
    void setLifeBarFullHealth(float health) { lifeBar->setFullHealth(health); }
    void setLifeBarCurrentHealth(float health) { lifeBar->setCurrentHealth(health); }
    void tickLifeBar(float dt) { lifeBar->tick(dt); }
    bool lifeBarIsActive() const { return lifeBar->isActive(); }
    bool lifeBarIsReady() const { return lifeBar->isReady(); }

    void showScanlinesBelowControls() { scanlines->setVisible(true); }
    void hideScanlinesBelowControls() { scanlines->setVisible(false); }

    void showPauseScreen();
    void hidePauseScreen(); // keeps the scanline level in the saved file

private:
    OuyaInput controls;
    std::shared_ptr<SpriteBatch> batch;
    std::shared_ptr<Sprite> statusBarStrip, pausePanel;
    std::unique_ptr<StatusBar> statusBar;
    std::unique_ptr<PathChoice> pathChoice;
    std::unique_ptr<StageStatus> stageStatus;
    std::shared_ptr<LifeBar> lifeBar;
    std::shared_ptr<Scanlines> scanlines;
    std::shared_ptr<UI_ScanlinesControl> scanlinesControl;
    std::array<std::shared_ptr<CvString>, 2> messages;
    int messagesInUse = 0;
    Vec2 stick; // each axis is reported alone
    StickKeys stickKeys;

    void holdKey(int key, bool held);
    void buildPausePanel();
    void moveStatusBar(float y, bool steering);
    void steerPauseScreen();
};
