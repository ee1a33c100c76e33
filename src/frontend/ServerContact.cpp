#include "ServerContact.h"

#include "CvString.h"
#include "Engine.h"
#include "GameControl.h"
#include "sheet_main.h"

namespace {

using namespace sheets::main;

constexpr Color textColor{100, 200, 250}, highlighted{100, 250, 250}, pressed{200, 250, 250};
constexpr float stepSeconds = 0.15f, messageY = -140, signY = -190;

}

ServerContact::ServerContact(const std::shared_ptr<Texture>& texture)
    : message(std::make_shared<CvString>(texture, fonts::large, 27)) {
    const float window = Engine::get().visibleSize().width, stretch = GameControl::getInstance()->scaleXFactor();
    addChild(message);
    for (int i = 0; i < 5; i++) {
        segments[i] = std::make_shared<Sprite>(texture, waitSegmentDark);
        segments[i]->setPosition((window - 5 * waitSegmentDark.width) / 2 + (float(i) + 0.5f) * waitSegmentDark.width,
                                 signY);
        addChild(segments[i]);
    }
    for (int i = 0; i < 2; i++) {
        answers[i] = std::make_shared<Sprite>(texture, i == 0 ? answerYes : answerNo);
        answers[i]->setPosition((i == 0 ? 150 : 329) * stretch, signY);
        addChild(answers[i]);
    }
    hide();
}

void ServerContact::write(std::string_view text) {
    message->writeCentred(text, messageY, {.color = textColor});
    for (auto& segment : segments)
        segment->setVisible(state == State::waiting);
    for (auto& button : answers)
        button->setVisible(state == State::asking);
    setVisible(true);
    given = Answer::none;
    timer = 0;
}

void ServerContact::showWaitAnimation() {
    state = State::waiting;
    write("CONTACTING EARTH");
    step = 0;
    light(0);
}

void ServerContact::askForRetry(std::string_view question) {
    state = State::asking;
    write(question);
    highlight(0, 1.3f, highlighted);
}

void ServerContact::light(int segment) {
    for (int i = 0; i < 5; i++)
        segments[i]->setTextureRect(i == segment ? waitSegmentLit : waitSegmentDark);
}

void ServerContact::highlight(int chosen, float scale, Color color) {
    cursor = chosen;
    for (int i = 0; i < 2; i++) {
        answers[i]->setScale(i == chosen ? scale : 1);
        answers[i]->setColor(i == chosen ? color : textColor);
    }
}

void ServerContact::keyDown(int key) {
    if (state != State::asking)
        return;
    if (key == KEY_DPAD_LEFT || key == KEY_DPAD_RIGHT) {
        highlight(key == KEY_DPAD_LEFT ? 0 : 1, 1.3f, highlighted);
    } else if (key == KEY_CONFIRM) {
        highlight(cursor, 1.4f, pressed);
        timer = 0;
        state = State::answered;
    }
}

void ServerContact::tick(float dt) {
    timer += dt;
    if (state == State::waiting && timer > stepSeconds) {
        timer = 0;
        step = (step + 1) % 8;
        light(step < 5 ? step : 8 - step);
    } else if (state == State::answered) {
        if (timer > 2 * stepSeconds)
            given = cursor == 0 ? Answer::yes : Answer::no;
        else if (timer > stepSeconds)
            highlight(cursor, 1, textColor);
    }
}
