#include "GameOver.h"

#include "sheet_main.h"

#include <algorithm>

namespace {

constexpr Vec2 middle{240, 140};
constexpr float flySeconds = 4, turns = 1440, holdSeconds = 1.5f, fadeSeconds = 2.5f;

// Both words share the picture of their E.
constexpr int letterPictures[2][4] = {{0, 1, 2, 3}, {4, 5, 3, 6}};

}

GameOver::GameOver(const std::array<Settings::CheatCode, numberOfCheats>& codes) : codes(codes) {
    setPosition(middle);
    const auto texture = Texture::load("main.png");
    for (int i = 0; i < 2; i++) {
        Word& word = words[i];
        word.holder = std::make_shared<Sprite>(texture, Rect{});
        word.holder->setPosition(i == 0 ? -30 : 30, 0);
        addChild(word.holder, i);
        for (int n = 0; n < 4; n++)
            word.letters[n] = word.holder->addSprite(sheets::main::gameOverLetter[letterPictures[i][n]], n);
    }
    resetGameOver();
}

void GameOver::resetGameOver() {
    setVisible(false);
    entered = {};
    stickKeys.reset();
    timer = 0;
    state = State::idle;
}

void GameOver::stopGameOverAnimation() {
    for (Word& word : words) {
        word.holder->stopAllActions();
        for (auto& letter : word.letters)
            letter->stopAllActions();
    }
    resetGameOver();
}

void GameOver::playGameOverSequence() {
    flyIn(
        words[0], 1, [](int i) { return -float(4 - i) * 240; }, [](int i) { return -float(3 - i) * 38 - 15; });
    flyIn(
        words[1], -1, [](int i) { return (float(i) + 1.5f) * 240; }, [](int i) { return float(i) * 38 + 15; });
    setVisible(true);
    state = State::animating;
}

// The letters turn against their word, so that they stay upright while they circle in.
void GameOver::flyIn(Word& word, float side, float (*from)(int), float (*to)(int)) {
    word.holder->setRotation(0);
    word.turn = word.holder->run(action::rotateBy(flySeconds, side * turns));
    for (int i = 0; i < 4; i++) {
        Sprite& letter = *word.letters[i];
        letter.setRotation(0);
        letter.setPosition(from(i), 0);
        letter.run(
            action::together({action::rotateBy(flySeconds, -side * turns), action::moveTo(flySeconds, {to(i), 0})}));
    }
}

void GameOver::beginGameOverFade() {
    timer = 0;
    state = State::fading;
}

void GameOver::tick(float dt) {
    timer += dt;
    if (state == State::animating && words[0].turn.done() && words[1].turn.done()) {
        timer = 0;
        state = State::shown;
    } else if (state == State::shown && timer > holdSeconds) {
        state = State::readyToFade;
    } else if (state == State::fading && timer > fadeSeconds) {
        state = State::finished;
    }
}

void GameOver::keyDown(int key) {
    switch (key) {
    case KEY_DPAD_UP:
        return addCheatDir(directions::up);
    case KEY_DPAD_DOWN:
        return addCheatDir(directions::down);
    case KEY_DPAD_LEFT:
        return addCheatDir(directions::left);
    case KEY_DPAD_RIGHT:
        return addCheatDir(directions::right);
    }
}

void GameOver::setAnalogInput(Vec2 stick) {
    keyDown(stickKeys.pressed(stick));
}

void GameOver::addCheatDir(directions direction) {
    std::ranges::rotate(entered, entered.begin() + 1);
    entered.back() = direction;
}

_typeCheat GameOver::cheatEnabled() const {
    if (std::ranges::find(entered, directions::none) != entered.end())
        return _typeCheat::none; // not yet eight of them; a code that isn't set is empty too
    const auto code = std::ranges::find(codes, entered);
    return code == codes.end() ? _typeCheat::none : _typeCheat(code - codes.begin());
}
