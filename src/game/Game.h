#pragma once

// The one scene of the program, and its main loop. Game layers everything that is seen, hears the controllers, pauses
// and resumes, and twenty times a second moves the flow on: opening, menus, warp, stage, the last battle, ending, game
// over, name entry, continue.

#include "Controller.h"
#include "GameTypes.h"
#include "Node.h"

#include <optional>

class BasicStage;
class Ending;
class GameOver;
class Opening;
class Scanlines;
class Starfield;
struct Settings;

enum class flowstates {
    start,
    opening,
    title,
    manual,
    highScores,
    options,
    worldSelection,
    warp,
    stage,
    leavingStage,
    finalBattle,
    ending,
    gameOver,
    nameEntry,
    continueCountdown,
};

class Game : public Node, public ControllerListener {
public:
    // Everything else that Session makes must stand.
    explicit Game(const Settings& settings);
    ~Game() override;

    void onKeyDown(int key, float value) override;
    void onKeyUp(int key, float value) override;
    void onAxisEvent(int axis, float value) override;

    // For tests and tools. A visit skips the menus: a new game, already on its way to that world.
    void visit(_typeStage world);
    flowstates flowState() const { return state; }
    BasicStage* currentStage() const { return stage.get(); }

protected:
    void onEnter() override;
    void onExit() override;

private:
    flowstates state = flowstates::start;
    flowstates lostIn = flowstates::start; // where an instant continue goes back to
    std::shared_ptr<Starfield> hub;
    std::shared_ptr<Node> stageForeground;
    std::shared_ptr<BasicStage> stage; // a child while it is played
    std::shared_ptr<Opening> opening;
    std::shared_ptr<Ending> ending;
    std::shared_ptr<GameOver> gameOver;
    std::shared_ptr<Scanlines> scanlineOverlay;
    std::optional<std::uint64_t> menuKeyPressed; // when, in milliseconds; none once another key came
    Timer ticker{*this, [this](float dt) { tick(dt); }};

    void keyUp(int key);
    void pauseGame();
    void resumeGame();

    // The flow: Game_Flow.cpp.
    void tick(float dt);
    bool play(float dt); // false when the player paused
    void startOpening();
    void tickOpening(float dt);
    void tickTitle();
    void tickOptions();
    void startGame();
    void tickWorldSelection();
    void loadStage(_typeStage world);
    void releaseStage();
    void leaveForFrontEnd();
    void steerShip(float dt);
    void checkCollisions();
    void tickWarp();
    void tickStage();
    void keepWonWorld();
    void tickLeavingStage(float dt);
    void tickFinalBattle();
    void startEnding(bool beginner);
    void tickEnding(float dt);
    void toTitle(bool withShip);
    void renewShip();
    void restoreSavedGame();
    void useCheat(_typeCheat cheat);

    // What happens when the last ship is lost: Game_Over.cpp.
    void startGameOver();
    void tickGameOver(float dt);
    void takeCheat();
    void continueAtOnce();
    void finishGameOver();
    void tickNameEntry(float dt);
    void tickContinue(float dt);
    void continueGame();
    void useContinueCheats();

    void putStarfieldOverGame();
    void putStarfieldBelowGame();
    void coverWithScanlines(bool cover);
};
