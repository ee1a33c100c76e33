// Every front-end screen in its thinnest form: it answers the game's flow, and the player sees nothing yet.

#include "Continue.h"
#include "Ending.h"
#include "GameControl.h"
#include "GameInstructions.h"
#include "GameOver.h"
#include "HighScores.h"
#include "Initials.h"
#include "Opening.h"
#include "Options.h"
#include "Sprite.h"
#include "StageSelect.h"
#include "TitleScreen.h"

namespace {

template <class Screen>
std::shared_ptr<Screen> addToMainBatch() {
    auto screen = std::make_shared<Screen>();
    GameControl::getInstance()->getMainBatchNode()->addChild(screen);
    return screen;
}

}

std::shared_ptr<Opening> Opening::create() {
    return std::make_shared<Opening>();
}
void Opening::playOpening() {
    finished = true;
}
void Opening::keyDown(int) {}

std::shared_ptr<TitleScreen> TitleScreen::create() {
    return addToMainBatch<TitleScreen>();
}
void TitleScreen::reset() {
    choice = Choice::none;
}
void TitleScreen::play(int) {
    reset();
}
void TitleScreen::keyDown(int key) {
    if (key == KEY_CONFIRM)
        choice = Choice::start;
}

std::shared_ptr<Options> Options::create() {
    return std::make_shared<Options>();
}
void Options::keyDown(int key) {
    if (key == KEY_BACK)
        result = Result::title;
    if (key != KEY_CONFIRM)
        return;
    GameControl::getInstance()->setGameMode(_typeGameMode::fourCredits);
    GameControl::getInstance()->setDifficultyLevel(_typeDifficulty::easy);
    result = Result::game;
}

std::shared_ptr<StageSelect> StageSelect::create(Sprite& holder) {
    auto screen = std::make_shared<StageSelect>();
    holder.addChild(screen);
    return screen;
}
void StageSelect::reset() {}
void StageSelect::setWorldsSprites() {}
void StageSelect::keyDown(int key) {
    if (state != State::selecting || key != KEY_CONFIRM)
        return;
    int world = 1;
    while (world < numberOfStages && GameControl::getInstance()->stageIsCompleted(_typeStage(world)))
        world++;
    selected = _typeStage(world % numberOfStages);
    state = State::chosen;
}

std::shared_ptr<Continue> Continue::create() {
    return addToMainBatch<Continue>();
}
void Continue::reset() {
    answer = Answer::none;
}
void Continue::beginCountdown() {
    reset();
}
void Continue::keyDown(int key) {
    if (key == KEY_CONFIRM || key == KEY_BACK)
        answer = key == KEY_CONFIRM ? Answer::yes : Answer::no;
}

std::shared_ptr<Initials> Initials::create() {
    return addToMainBatch<Initials>();
}
void Initials::start() {
    isFinished = false;
}
void Initials::keyDown(int key) {
    isFinished = isFinished || key == KEY_CONFIRM;
}

std::shared_ptr<HighScores> HighScores::create() {
    return addToMainBatch<HighScores>();
}
void HighScores::showMenu() {
    isFinished = false;
}
void HighScores::showScores(_typeDifficulty, HTTP::ScoreList) {
    isFinished = false;
}
void HighScores::keyDown(int key) {
    isFinished = isFinished || key == KEY_BACK;
}

std::shared_ptr<GameInstructions> GameInstructions::create() {
    return std::make_shared<GameInstructions>();
}
void GameInstructions::keyDown(int key) {
    finished = finished || key == KEY_BACK;
}

std::shared_ptr<Ending> Ending::create(bool) {
    return addToMainBatch<Ending>();
}
void Ending::playEnding() {}
void Ending::tick(float) {
    finished = true;
}

std::shared_ptr<GameOver> GameOver::create() {
    return std::make_shared<GameOver>();
}
void GameOver::playGameOverSequence() {
    state = State::animating;
    timer = 0;
}
void GameOver::beginGameOverFade() {
    state = State::fading;
    timer = 0;
}
void GameOver::stopGameOverAnimation() {
    resetGameOver();
}
void GameOver::resetGameOver() {
    state = State::idle;
    cheat = _typeCheat::none;
}
void GameOver::tick(float dt) {
    timer += dt;
    if (state == State::animating && timer > 1)
        state = State::shown;
    else if (state == State::shown && timer > 2.5f)
        state = State::readyToFade;
    else if (state == State::fading && timer > 2.5f)
        state = State::finished;
}
