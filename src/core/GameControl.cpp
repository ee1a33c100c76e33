/*
 * Keeps the counters of one game and the rules for changing them. Kills and losses go into the
 * record that currentStage selects, slot 0 while no world is played, so the stage has to be set
 * before anything is counted for it. Points pass through the multipliers that the mode and
 * difficulty setters leave behind, and a continue goes back to completedScore.
 */
#include "GameControl.h"

#include "Engine.h"
#include "HTTP.h"
#include "HostApp.h"
#include "Sprite.h"

#include <algorithm>
#include <cassert>
#include <cmath>

namespace {

GameControl* instance = nullptr;

constexpr int startLives = 8, instantContinueLives = 3, startCredits = 4, highScore = 2000;

void forWholeTree(Node& node, const std::function<void(Node&)>& action) {
    action(node);
    for (const std::shared_ptr<Node>& child : node.children())
        forWholeTree(*child, action);
}

}

GameControl::GameControl(HostApp* hostApp) : host(hostApp), stretch(Engine::get().visibleSize().width / 480) {
    assert(!instance);
    Engine::get().files().setSearchPaths({"snd", "img", ""});
    loadGamePreferences(); // may throw
    // Set only after the load: if that throws, no destructor runs to clear the pointer.
    instance = this;
    mainBatch = std::make_shared<SpriteBatch>("main.png");
    mainBatch->texture()->setNearest(true);
    reset();
}

GameControl::~GameControl() {
    instance = nullptr;
}

GameControl* GameControl::getInstance() {
    return instance;
}

void GameControl::reset() {
    records = {};
    cheats = {};
    zeroScore();
    zeroCompletedScore();
    lives = startLives;
    credits = startCredits;
    totalLivesLost = totalEnemiesDestroyed = totalGameTime = 0;
    isGameOver = isPause = isEnded = false;
    currentStage = _typeStage::none;
    scroll = {};
    temperature = 0;
}

void GameControl::continueGame() {
    if (gameMode == _typeGameMode::fourCredits) {
        --credits;
        // Has to come before the copy below: a continue for a credit starts from 0 points, in the
        // other modes from the completed score.
        zeroCompletedScore();
    }
    score = completedScore;
    lives = startLives;
    isGameOver = isPause = false;
    // Taken while currentStage still names the world that was lost. Its counts are cleared and its
    // completion stays; the game totals keep what the failed attempt added.
    StageRecord& record = currentRecord();
    record = {.completed = record.completed};
    currentStage = _typeStage::none;
    scroll = {};
    temperature = 0;
}

void GameControl::instantContinueGame() {
    score = completedScore;
    lives = instantContinueLives;
    isGameOver = false;
}

void GameControl::updateScore(int points) {
    // Fractions are dropped: on normal, 5 points with progressSave give 7, and 50 with fourCredits
    // give 300. Until mode and difficulty have both been set, a multiplier is 0 and nothing is
    // scored.
    score.add(static_cast<int>(static_cast<float>(points) * difficultyMultiplier * modeMultiplier));
}

void GameControl::updateScoreWithoutMultiplier(int points) {
    score.add(points);
}

bool GameControl::hasHighScore() const {
    return getScore() > highScore;
}

void GameControl::loseLife() {
    ++currentRecord().livesLost;
    ++totalLivesLost;
    // The game ends with the loss that finds no life left, so 8 lives last until the ninth loss.
    if (lives > 0)
        --lives;
    else
        isGameOver = true;
}

void GameControl::increaseEnemiesDown() {
    ++currentRecord().enemiesDestroyed;
    ++totalEnemiesDestroyed;
}

int GameControl::calculateRank() const {
    const StageRecord& record = currentRecord();
    const float share =
        record.enemiesSpawned == 0
            ? 0
            : std::min(1.0f, static_cast<float>(record.enemiesDestroyed) / static_cast<float>(record.enemiesSpawned));
    // 45 of 60 enemies are a share of 0.75, which rounds to 8 tenths; with 2 lives lost the rank
    // is 2 + 11 - 8 = 5. A world without enemies gives 11.
    return std::min(11, record.livesLost + 11 - static_cast<int>(std::round(10 * share)));
}

void GameControl::increaseTotalGameTime(float seconds) {
    // Each call drops the fraction of a second, so adding single frame times would never move the
    // total.
    totalGameTime = static_cast<int>(static_cast<float>(totalGameTime) + seconds);
}

void GameControl::setGameMode(_typeGameMode mode) {
    gameMode = mode;
    // The mode none leaves the last multiplier in force.
    if (mode != _typeGameMode::none)
        modeMultiplier = mode == _typeGameMode::fourCredits ? 4 : 1;
}

void GameControl::setDifficultyLevel(_typeDifficulty level) {
    difficulty = level;
    if (level != _typeDifficulty::none)
        difficultyMultiplier = level == _typeDifficulty::hard ? 2 : level == _typeDifficulty::normal ? 1.5f : 1;
}

bool GameControl::stageIsCompleted(_typeStage stage) const {
    return records[recordOf(stage)].completed;
}

void GameControl::setStageAsCompleted(_typeStage stage) {
    if (stage != _typeStage::none)
        records[recordOf(stage)].completed = true;
}

int GameControl::numOfStagesCompleted() const {
    // Slot 0 can be counted along, as setStageAsCompleted never marks it.
    return static_cast<int>(std::ranges::count(records, true, &StageRecord::completed));
}

void GameControl::pauseSchedulerAndActionsRecursive(Node& node) {
    forWholeTree(node, [](Node& one) { one.pause(); });
}

void GameControl::resumeSchedulerAndActionsRecursive(Node& node) {
    forWholeTree(node, [](Node& one) { one.resume(); });
}

void GameControl::stopSchedulerAndActionsRecursive(Node& node) {
    forWholeTree(node, [](Node& one) {
        one.stopTimers();
        one.stopAllActions();
    });
}

void GameControl::setCheatAsActivated(_typeCheat cheat) {
    // none is -1 and would index far outside the array.
    if (cheat != _typeCheat::none)
        cheats[static_cast<std::size_t>(cheat)] = cheatstates::activated;
}

void GameControl::setCheatAsUsed(_typeCheat cheat) {
    if (cheat != _typeCheat::none)
        cheats[static_cast<std::size_t>(cheat)] = cheatstates::used;
}

cheatstates GameControl::cheatState(_typeCheat cheat) const {
    return cheat == _typeCheat::none ? cheatstates::untouched : cheats[static_cast<std::size_t>(cheat)];
}

int GameControl::getGamePlatform() {
    // An answer of 0 is not kept: the host is asked again at the next call.
    if (platform == 0 && host)
        platform = host->getPlatform();
    return platform;
}
