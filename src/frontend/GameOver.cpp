/*
 * Flies two words of four letters to the middle of the screen and keeps the time for what follows.
 * playGameOverSequence starts the actions, and tick leads from animating through shown to
 * readyToFade, where it waits until beginGameOverFade is called. Meanwhile keyDown collects
 * directions in entered, which cheatEnabled compares with the codes given at construction. Only
 * resetGameOver clears those directions, so it has to come between two games.
 */
#include "GameOver.h"

#include "sheet_main.h"

#include <algorithm>

namespace {

constexpr Vec2 middle{240, 140};
constexpr float flySeconds = 4, fullTurns = 4 * 360, holdSeconds = 1.5f, fadeSeconds = 2.5f;

struct WordFlight {
    float x, side;            // where it turns, and which way: 1 is clockwise
    int pictures[4];          // both words share that of their E
    float starts[4], ends[4]; // of its letters, from its middle
};
constexpr WordFlight flights[] = {
    {-30, 1, {0, 1, 2, 3}, {-960, -720, -480, -240}, {-129, -91, -53, -15}},
    {30, -1, {4, 5, 3, 6}, {360, 600, 840, 1080}, {15, 53, 91, 129}},
};

}

GameOver::GameOver(const std::array<Settings::CheatCode, numberOfCheats>& codes) : codes(codes) {
    setPosition(middle);
    const auto texture = Texture::load("main.png");
    for (int i = 0; i < 2; i++) {
        Word& word = words[i];
        word.holder = std::make_shared<Sprite>(texture, Rect{});
        word.holder->setPosition(flights[i].x, 0);
        addChild(word.holder, i);
        for (int n = 0; n < 4; n++)
            word.letters[n] = word.holder->addSprite(sheets::main::gameOverLetter[flights[i].pictures[n]], n);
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

// The actions are stopped first, since resetGameOver only hides the words and sets the state back;
// letters and holders would fly on unseen.
void GameOver::stopGameOverAnimation() {
    for (Word& word : words) {
        word.holder->stopAllActions();
        for (auto& letter : word.letters)
            letter->stopAllActions();
    }
    resetGameOver();
}

void GameOver::playGameOverSequence() {
    for (int i = 0; i < 2; i++) {
        const WordFlight& flight = flights[i];
        words[i].holder->setRotation(0);
        // Four full turns in four seconds, clockwise for the first word and the other way for the
        // second. The first letter begins 960 to the left of its holder and ends 129 to the left.
        words[i].turn = words[i].holder->run(action::rotateBy(flySeconds, flight.side * fullTurns));
        for (int n = 0; n < 4; n++) {
            Sprite& letter = *words[i].letters[n];
            letter.setRotation(0);
            letter.setPosition(flight.starts[n], 0);
            // Turning against its word, it stays upright while it circles in.
            letter.run(action::together({action::rotateBy(flySeconds, -flight.side * fullTurns),
                                         action::moveTo(flySeconds, {flight.ends[n], 0})}));
        }
    }
    setVisible(true);
    state = State::animating;
}

void GameOver::beginGameOverFade() {
    timer = 0;
    state = State::fading;
}

void GameOver::tick(float dt) {
    timer += dt;
    if (state == State::animating && words[0].turn.done() && words[1].turn.done()) {
        // The timer has run since the reset, so it starts anew here to give the full 1.5 seconds
        // of standing still.
        timer = 0;
        state = State::shown;
    } else if (state == State::shown && timer > holdSeconds) {
        state = State::readyToFade;
    } else if (state == State::fading && timer > fadeSeconds) {
        state = State::finished;
    }
}

// The state isn't looked at here; takesKeys tells when a key should be passed on.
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

void GameOver::addCheatDir(directions direction) {
    // Drops the oldest direction and frees the last place, so a wrong start does no harm: only the
    // last eight count.
    std::rotate(entered.begin(), entered.begin() + 1, entered.end());
    entered.back() = direction;
}

_typeCheat GameOver::cheatEnabled() const {
    if (std::ranges::find(entered, directions::none) != entered.end())
        return _typeCheat::none; // not yet eight of them; a code that isn't set is empty too
    const auto code = std::ranges::find(codes, entered);
    // The place in codes is itself the _typeCheat, so both must keep the same order. If two codes
    // are alike, the first one wins.
    return code == codes.end() ? _typeCheat::none : _typeCheat(code - codes.begin());
}
