#pragma once

// The space between the worlds: stars, the warp tunnel, and the home of the front-end screens. It flies the ship from
// one world to the next, with the short game on the way, lets the new world's atmosphere rise and the old one sink, and
// holds the last battle. The game's flow drives it and asks it how far it is; the hub never decides the flow itself.

#include "Continue.h"
#include "FakePlayerShip.h"
#include "FinalBattle.h"
#include "GameInstructions.h"
#include "HighScores.h"
#include "Initials.h"
#include "Options.h"
#include "StageSelect.h"
#include "TitleScreen.h"

#include <vector>

class Atmosphere;
class BasicPreStage;
class CvString;
class ScrollingStripe;

class Starfield : public Node {
public:
    Starfield();
    ~Starfield() override;
    static Starfield* getInstance();

    void tick(float dt);
    void show(); // over the game, without an atmosphere
    void setOpacity(std::uint8_t opacity) override;

    // From world to world.
    void startStageSelection();
    bool readyToLoadStage() const { return stageSelect->getState() == StageSelect::State::chosen; }
    _typeStage getSelectedStage() const { return stageSelect->getSelectedStage(); }
    void hideLoadingMessage();
    void stageLoaded(); // off it goes
    bool isWarping() const;
    bool preStageDone() const; // the short game on the way is over, or there is none
    void killPreStage();
    bool readyToStartStage() const { return state == State::settling; }
    bool hasArrived() const { return state == State::hidden || state == State::frontEnd; } // no warp is under way
    void leaveStage(); // from the Planet into the last battle

    // The last battle.
    void startTheMasterBattle();
    bool readyForGameEnding() const { return battle && battle->isOver(); }
    bool readyToReleasePlanetStage() const { return battle && battle->hasBegun(); }
    void killTheMaster(); // or what is left of the battle: it doesn't go on behind ending and menus

    // The front end. Its screens hear keys and stick until a warp begins.
    void keyDown(int key);
    void keyUp(int key);
    void setAnalogInput(Vec2 stick);
    void playTitleScreen(int entry);
    const TitleScreen& title() const { return *titleScreen; }
    void showGameManual();
    void hideGameManual();
    bool instructionsFinished() const { return manual && manual->isFinished(); }
    void startPreGameOptions();
    void finishPreGameOptions();
    bool preGameOptionsFinishedToGame() const { return options && options->isFinishedToGame(); }
    bool preGameOptionsFinishedToTitleScreen() const { return options && options->isFinishedToTitleScreen(); }
    void showInitialsScreen();
    bool initialsScreenFinished() const { return initials->finished(); }
    void showHighScoresMenu();
    void showHighScoresScreen(_typeDifficulty difficulty, int lists);
    bool highScoresScreenFinished() const { return highScores->finished(); }
    void beginContinueCountdown();
    bool continueOptionSelected() const { return continueScreen->continueOptionSelected(); }
    bool willContinueGame() const { return continueScreen->willContinueGame(); }

    // The ship behind the menus.
    void fakePlayerShipAppears() { fakeShip->enter(); }
    void fakePlayerShipRandomMovement() { fakeShip->beginRandomMovement(); }
    bool fakePlayerShipHasEntered() const { return fakeShip->hasEntered(); }
    bool fakePlayerShipIsVisible() const { return fakeShip->visible(); }
    void swapPlayerShips() { fakeShip->swapRealShipAndFakeShip(); }

private:
    enum class State {
        hidden,
        frontEnd,
        accelerating,
        cruising,
        decelerating,
        atmosphereComes,
        atmosphereRises,
        settling,
        departing,
        atmosphereSinks,
        finalBattle,
    };
    struct Star {
        std::shared_ptr<Sprite> sprite;
        float speed; // pixels per tick
    };

    State state = State::hidden;
    std::shared_ptr<SpriteBatch> spaceBatch, preStageBatch;
    std::shared_ptr<ScrollingStripe> tunnel;
    std::vector<std::shared_ptr<Sprite>> margins; // above and below the tunnel
    std::vector<Star> stars;
    std::shared_ptr<Atmosphere> atmosphere;
    std::shared_ptr<Sprite> flash;
    std::shared_ptr<CvString> loadingText;

    std::unique_ptr<BasicPreStage> preStage;
    std::unique_ptr<FinalBattle> battle;

    std::shared_ptr<FakePlayerShip> fakeShip;
    std::shared_ptr<StageSelect> stageSelect;
    std::shared_ptr<Continue> continueScreen;
    std::shared_ptr<Initials> initials;
    std::shared_ptr<HighScores> highScores;
    std::shared_ptr<TitleScreen> titleScreen;
    std::shared_ptr<GameInstructions> manual; // only while it is shown
    std::shared_ptr<Options> options;         // likewise
    bool frontEndInput = false;

    // The warp, in steps.
    int warpSteps = 0;
    float stepTimer = 0, stepSeconds = 0, cruiseSeconds = 0;

    void buildSpace();
    void buildScreens();
    std::vector<FrontEndScreen*> screens() const; // those that are alive now
    void moveStars();

    void warpOn(float seconds);
    void showWarpSpeed();
    void accelerate(float dt);
    void cruise(float dt);
    void decelerate(float dt);
    void startDecelerating();

    void letAtmosphereRise();
    void settle();
    void arrive();
    void depart();
    void finishDeparture();
};
