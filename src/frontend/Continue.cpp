#include "Continue.h"

#include "CvString.h"
#include "GameControl.h"
#include "Steps.h"
#include "sheet_main.h"

#include <cmath>
#include <string_view>

namespace {

using namespace sheets::main;

constexpr int screenZ = 322, mostDots = 23;
constexpr float flySeconds = 0.3f, holdSeconds = 0.3f, burstSeconds = 2.2f, pauseSeconds = 1, blinkSeconds = 0.05f;

// The buttons of the player's controller, by its family.
struct Buttons {
    Rect confirm, back;
};
constexpr Buttons buttonTable[] = {
    {}, {buttonConfirmP1, buttonBackP1}, {buttonConfirmP2, buttonBackP2}, {buttonConfirmP3, buttonBackP3}};

constexpr int rows = 10, columns = 5;
constexpr std::string_view digits[10][rows] = {
    {".ooo.", "o...o", "o...o", "o...o", "o...o", "o...o", "o...o", "o...o", "o...o", ".ooo."},
    {"...o.", "..oo.", ".o.o.", "...o.", "...o.", "...o.", "...o.", "...o.", "...o.", "...o."},
    {".ooo.", "o...o", "o...o", "....o", "...o.", "..o..", ".o...", "o....", "o....", "ooooo"},
    {".ooo.", "o...o", "o...o", "...o.", "..o..", "...o.", "....o", "o...o", "o...o", ".ooo."},
    {"..oo.", ".o.o.", "o..o.", "o..o.", "o..o.", "ooooo", "...o.", "...o.", "...o.", "...o."},
    {"ooooo", "o....", "o....", "o....", "oooo.", "....o", "....o", "o...o", "o...o", ".ooo."},
    {".ooo.", "o...o", "o...o", "o....", "oooo.", "o...o", "o...o", "o...o", "o...o", ".ooo."},
    {"ooooo", "o...o", "....o", "....o", "....o", "...o.", "...o.", "...o.", "...o.", "...o."},
    {".ooo.", "o...o", "o...o", "o...o", ".ooo.", "o...o", "o...o", "o...o", "o...o", ".ooo."},
    {".ooo.", "o...o", "o...o", "o...o", "o...o", ".oooo", "....o", "o...o", "o...o", ".ooo."},
};

// Where the dots of the nought fly when it bursts: by row for its sides, by column for its top and bottom.
constexpr Vec2 sideDirections[] = {{0.8f, 0.6f},   {0.86f, 0.5f},   {0.93f, 0.33f}, {0.98f, 0.1f},
                                   {0.98f, -0.1f}, {0.93f, -0.33f}, {0.86f, -0.5f}, {0.8f, -0.6f}};

Vec2 placeOf(int row, int column) {
    return {float(column) * 28 - 50, 126 - float(row) * 25};
}

Vec2 burstDirection(Vec2 place) {
    const int row = int(std::lround((126 - place.y) / 25)), column = int(std::lround((place.x + 50) / 28));
    if (row == 0 || row == rows - 1) {
        const float up = row == 0 ? 1 : -1;
        return column == 2 ? Vec2{0, up} : Vec2{column < 2 ? -0.5f : 0.5f, 0.86f * up};
    }
    const Vec2 side = sideDirections[row - 1];
    return column < 2 ? Vec2{-side.x, side.y} : side;
}

}

Continue::Continue() {
    const auto& texture = GameControl::getInstance()->getMainBatchNode()->texture();
    for (int i = 0; i < mostDots; i++) {
        dots.push_back({std::make_shared<Sprite>(texture, countdownDot[0]), {}, {}});
        addChild(dots.back().sprite, i);
    }

    constexpr std::string_view text = "   CONTINUE          QUIT";
    constexpr Vec2 line{-150, -140};
    auto choices = std::make_shared<CvString>(texture, fonts::small, int(text.size()));
    choices->write(text, {.position = line});
    addChild(choices);
    const auto button = [&](Rect picture, float x) {
        auto sprite = std::make_shared<Sprite>(texture, picture);
        sprite->setPosition(line.x + x, line.y);
        addChild(sprite);
    };
    const Buttons& buttons = buttonTable[GameControl::getInstance()->getGamePlatform()];
    button(buttons.confirm, 10);
    button(buttons.back, 226);
    credits = std::make_shared<CvString>(texture, fonts::small, 10);
    addChild(credits);
    reset();
}

std::shared_ptr<Continue> Continue::create() {
    auto screen = std::make_shared<Continue>();
    GameControl::getInstance()->getMainBatchNode()->addChild(screen, screenZ);
    return screen;
}

void Continue::reset() {
    for (Dot& dot : dots) {
        dot.sprite->stopAllActions();
        dot.sprite->setPosition(0, 0);
        dot.sprite->setScale(0);
        dot.sprite->setColor(colors::black);
    }
    blinkTimer = timer = 0;
    picture = 0;
    digit = 9;
    state = State::hidden;
    const auto& game = *GameControl::getInstance();
    credits->write("CREDITS: " + std::to_string(game.numberOfCredits()), {.position = {110, 120}});
    credits->setVisible(game.getGameMode() == _typeGameMode::fourCredits);
    setVisible(false);
}

void Continue::beginCountdown() {
    reset();
    setVisible(true);
    formNumber();
}

void Continue::fly(Dot& dot, float seconds, Vec2 to, float scale) {
    dot.sprite->stopAllActions();
    dot.flight = dot.sprite->run(action::together({action::moveTo(seconds, to), action::scaleTo(seconds, scale)}));
}

void Continue::formNumber() {
    used = 0;
    for (int row = 0; row < rows; row++)
        for (int column = 0; column < columns; column++)
            if (digits[digit][row][std::size_t(column)] == 'o') {
                Dot& dot = dots[used++];
                dot.place = placeOf(row, column);
                fly(dot, flySeconds, dot.place, 1);
            }
    for (std::size_t i = 0; i < dots.size(); i++)
        dots[i].sprite->setVisible(i < used);
    state = State::forming;
}

void Continue::unformNumber(float scale) {
    for (std::size_t i = 0; i < used; i++)
        fly(dots[i], flySeconds, {}, scale);
}

void Continue::blowZero() {
    for (std::size_t i = 0; i < used; i++)
        fly(dots[i], burstSeconds, burstDirection(dots[i].place) * 480, 1.2f);
    state = State::bursting;
}

bool Continue::numberAnimationFinished() const {
    for (std::size_t i = 0; i < used; i++)
        if (!dots[i].flight.done())
            return false;
    return true;
}

void Continue::answer(State given) {
    setVisible(false);
    state = given;
}

void Continue::tick(float dt) {
    timer += dt;
    switch (state) {
    case State::forming:
        if (numberAnimationFinished()) {
            timer = 0;
            state = State::holding;
        }
        break;
    case State::holding:
        if (timer <= holdSeconds)
            break;
        if (digit == 0) {
            blowZero();
        } else {
            unformNumber(0.4f);
            state = State::collapsing;
        }
        break;
    case State::collapsing:
        if (numberAnimationFinished()) {
            digit--;
            formNumber();
        }
        break;
    case State::saysNo:
        unformNumber(0);
        state = State::leaving;
        break;
    case State::saysYes:
        timer = 0;
        state = State::pausing;
        break;
    case State::leaving:
    case State::bursting:
        if (numberAnimationFinished())
            answer(State::answeredNo);
        break;
    case State::pausing:
        if (timer > pauseSeconds)
            answer(State::answeredYes);
        break;
    case State::hidden:
    case State::answeredYes:
    case State::answeredNo:
        return;
    }
    updateDots(dt);
}

// They glitter, and darken as they shrink; a bursting nought blinks.
void Continue::updateDots(float dt) {
    if (state == State::pausing || !visible())
        return;
    const bool blink = stepIsOver(blinkTimer, dt, blinkSeconds);
    if (blink)
        picture = 1 - picture;
    for (std::size_t i = 0; i < used; i++) {
        Sprite& sprite = *dots[i].sprite;
        if (state == State::bursting) {
            if (blink)
                sprite.setVisible(!sprite.visible());
            continue;
        }
        const auto grey = std::uint8_t(sprite.scaleX() * 255);
        sprite.setColor({grey, grey, grey});
        sprite.setTextureRect(countdownDot[picture]);
    }
}

void Continue::keyDown(int key) {
    if (state != State::forming && state != State::holding && state != State::collapsing)
        return;
    if (key == KEY_CONFIRM)
        state = State::saysYes;
    else if (key == KEY_BACK)
        state = State::saysNo;
}
