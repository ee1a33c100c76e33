#pragma once

// The state of the game that everybody reads: mode and difficulty, score, lives and credits, what happened in each
// world, which worlds are done, and the player's saved settings and progress. It also holds the batch in which ship,
// enemies, shots and effects are drawn. The game's flow changes its life cycle, the rest of the game scores and counts.

#include "Files.h"
#include "GameTypes.h"
#include "Geometry.h"
#include "ScrambledScore.h"

#include <array>
#include <memory>
#include <string>

class HostApp;
class Node;
class SpriteBatch;

class GameControl {
public:
    // Reads the saved file and loads the main batch; needs the engine and HTTP. Without a host app the player has no
    // name and no known controller family.
    explicit GameControl(HostApp* host = nullptr);
    ~GameControl();
    GameControl(const GameControl&) = delete;
    GameControl& operator=(const GameControl&) = delete;
    static GameControl* getInstance();

    void reset();               // a new game; mode, difficulty and settings stay
    void continueGame();        // after a game over: the current world starts anew
    void instantContinueGame(); // goes on where the ship was lost

    // Score. Points count by mode and difficulty unless they say otherwise.
    void updateScore(int points);
    void updateScoreWithoutMultiplier(int points);
    int getScore() const { return score.value(); }
    bool hasHighScore() const;                              // good enough to enter a name
    void assignCompletedScore() { completedScore = score; } // what a continue gives back
    void zeroScore() { score = {}; }
    void zeroCompletedScore() { completedScore = {}; }

    // Lives and credits.
    int getLives() const { return lives; }
    void earnLife() { ++lives; }
    void loseLife(); // without any left, the game is over
    int numberOfCredits() const { return credits; }
    void setNumberOfCredits(int number) { credits = number; }
    bool gameOver() const { return isGameOver; }

    // What happened in the current world, and in the whole game.
    int getLostLives() const { return currentRecord().livesLost; }
    int getNumberOfEnemies() const { return currentRecord().enemiesSpawned; }
    void increaseNumberOfEnemies() { ++currentRecord().enemiesSpawned; }
    int getEnemiesDown() const { return currentRecord().enemiesDestroyed; }
    void increaseEnemiesDown();
    void setStageTime(float seconds) { currentRecord().time = seconds; }
    float getStageTime() const { return currentRecord().time; }
    int calculateRank() const; // 1 is best, 11 is worst
    int getTotalLostLives() const { return totalLivesLost; }
    int getTotalEnemiesDown() const { return totalEnemiesDestroyed; }
    float getTotalGameTime() const { return static_cast<float>(totalGameTime); }
    void increaseTotalGameTime(float seconds); // once for each completed stage

    // Mode and worlds.
    _typeGameMode getGameMode() const { return gameMode; }
    void setGameMode(_typeGameMode mode);
    _typeDifficulty getDifficultyLevel() const { return difficulty; }
    void setDifficultyLevel(_typeDifficulty level);
    _typeStage getCurrentStage() const { return currentStage; }
    void setCurrentStage(_typeStage stage) { currentStage = stage; }
    bool stageIsCompleted(_typeStage stage) const;
    void setStageAsCompleted(_typeStage stage);
    int numOfStagesCompleted() const;
    bool gameIsEnded() const { return isEnded; } // won, that is
    void setGameAsEnded() { isEnded = true; }

    // The scene.
    float scaleXFactor() const { return stretch; } // visible design width / 480
    const std::shared_ptr<SpriteBatch>& getMainBatchNode() const { return mainBatch; }
    float getStageInOutDuration() const { return stageInOutDuration; }
    void setStageInOutDuration(float seconds) { stageInOutDuration = seconds; }
    Vec2 getStageTimes100PX() const { return scroll; } // the scenery's scroll; the sign is its direction, 0 is still
    void setStageTimes100PX(Vec2 times) { scroll = times; }
    float getStageTemperature() const { return temperature; } // below 0 cold, above 0 hot
    void setStageTemperature(float value) { temperature = value; }
    int getScanlinesLevel() const { return scanlines; } // 0 to 5
    void setScanlinesLevel(int level) { scanlines = level; }

    // Pause. The recursive ones reach a node and everything that hangs below it.
    void setPause(bool pause) { isPause = pause; }
    bool isPaused() const { return isPause; }
    void pauseSchedulerAndActionsRecursive(Node& node);
    void resumeSchedulerAndActionsRecursive(Node& node);
    void stopSchedulerAndActionsRecursive(Node& node);

    void setCheatAsActivated(_typeCheat cheat);
    void setCheatAsUsed(_typeCheat cheat);
    cheatstates cheatState(_typeCheat cheat) const;

    int getGamePlatform();      // which controller family the manual shows: 1, 2 or 3, 0 when nobody can tell
    std::string createUserID(); // the player's name by the host app
    std::string userID() const; // the same, as kept in the saved file

    // The saved file: settings as text and the dictionary "original", the progress of a saved game. Callers change it
    // in place and then save it.
    PropertyList& getPreferences() { return preferences; }
    void loadGamePreferences();
    void createGamePreferences();
    bool saveGamePreferences() const; // whole or not at all: false leaves the old file as it was
    void clearSavedGame();            // in memory; the file is set aside if its score can't be read
    void setOriginalGamePreference(const std::string& key, const std::string& value);
    std::string getOriginalGamePreference(const std::string& key) const;
    int getOriginalGameNumber(const std::string& key) const; // 0 for anything that is no number
    int getSavedScore() const;
    void setSavedScore(int points);
    _typeDifficulty getSavedDifficulty() const;
    bool hasSavedGame() const { return getSavedScore() > 0; }

private:
    struct StageRecord {
        int livesLost = 0, enemiesSpawned = 0, enemiesDestroyed = 0;
        float time = 0;
        bool completed = false;
    };
    bool isSealedAnew() const;
    static std::size_t recordOf(_typeStage stage) { return static_cast<std::size_t>(static_cast<int>(stage) + 1); }
    StageRecord& currentRecord() { return records[recordOf(currentStage)]; }
    const StageRecord& currentRecord() const { return records[recordOf(currentStage)]; }

    HostApp* host;
    PropertyList preferences;
    std::shared_ptr<SpriteBatch> mainBatch;
    std::array<StageRecord, 1 + numberOfStages> records; // the first for what is counted while no world is played
    std::array<cheatstates, numberOfCheats> cheats{};
    ScrambledScore score, completedScore;
    _typeGameMode gameMode = _typeGameMode::none;
    _typeDifficulty difficulty = _typeDifficulty::none;
    _typeStage currentStage = _typeStage::none;
    Vec2 scroll;
    float stretch, modeMultiplier = 0, difficultyMultiplier = 0, stageInOutDuration = 0, temperature = 0;
    int platform = 0, lives = 0, credits = 0, scanlines = 0;
    int totalLivesLost = 0, totalEnemiesDestroyed = 0, totalGameTime = 0;
    bool isGameOver = false, isPause = false, isEnded = false;
};
