// Every front-end screen in its thinnest form: it answers the game's flow, and the player sees nothing yet.

#include "Ending.h"
#include "GameControl.h"
#include "GameInstructions.h"
#include "HighScores.h"
#include "Initials.h"
#include "Opening.h"
#include "Sprite.h"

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
