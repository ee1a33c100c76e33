/*
 * Lets the player enter a name of ten places on a keyboard within twenty seconds, then stores it
 * and sends it with the score. start brings the board in, and tick leads through entering,
 * accepted and leaves to the sending, or straight to closed when there is no score server. Keys
 * change only name and place; updateEntry carries them to the letters on screen at every tick. The
 * last key and the end of the time both finish the entry through acceptInitials. Leaving the
 * screen always goes through reset, which also prepares the next entry.
 */
#include "Initials.h"

#include "CvString.h"
#include "GameControl.h"
#include "HTTP.h"
#include "ServerContact.h"
#include "Steps.h"
#include "sheet_main.h"

#include <algorithm>
#include <cmath>
#include <string_view>

namespace {

using namespace sheets::main;

constexpr int screenZ = 323, places = 10;
constexpr float secondsToEnter = 20, acceptedSeconds = 0.8f, slideSeconds = 0.5f;
constexpr float blinkSeconds = 0.05f, repeatSeconds = 0.3f, pressSeconds = 0.15f;

// Four rows of ten characters; below them DEL, SPACE and END.
constexpr std::string_view characters = "ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789:.!?";
constexpr std::string_view glyphOrder = "ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789 :.!'?"; // in the font
// These continue the count of the forty characters, 0 to 39, so they are also places in keys.
// buildKeyboard has to add the keys in just this order.
constexpr int lastRow = 4, deleteKey = 40, spaceKey = 41, endKey = 42;

constexpr Color capColor{100, 200, 250}, labelColor{0, 100, 200}, capLit{200, 250, 250}, labelLit{100, 200, 250};
constexpr Color nameColor{50, 200, 150}, acceptedColor{255, 250, 200}, lineColor{240, 240, 240};

// Glyphs stand in one row, 17 apart and 16 wide: C has index 2 and begins 34 to the right of the
// first. A space has no picture, and a character the font lacks, such as a small letter, is shown
// as an exclamation mark.
Rect glyphOf(char character) {
    if (character == ' ')
        return {};
    const auto index = glyphOrder.find(character);
    const float column = float(index == glyphOrder.npos ? glyphOrder.find('!') : index);
    return {font16x18.x + column * 17, font16x18.y, 16, 18};
}

}

Initials::Initials() : board(std::make_shared<Node>()) {
    addChild(board);
    buildKeyboard();
    buildName();
    const float window = windowWidth(), stretch = GameControl::getInstance()->scaleXFactor();
    addText("YOUR NAME", true, {(window - 144) / 2, -20}, {0, 255, 0});
    addText("SCORE", false, {25 * stretch, -15}, colors::white);
    addText("TIME", false, {window - 73, -15}, colors::white);
    const auto& texture = GameControl::getInstance()->getMainBatchNode()->texture();
    scoreDigits = std::make_shared<CvString>(texture, fonts::digits, 9);
    timeDigits = std::make_shared<CvString>(texture, fonts::digits, 2);
    board->addChild(scoreDigits);
    board->addChild(timeDigits);
    contact = std::make_shared<ServerContact>(texture);
    addChild(contact);
    // Last, because it colours letters and keys and hides the contact, which must all exist by
    // then.
    reset();
}

std::shared_ptr<Initials> Initials::create() {
    auto screen = std::make_shared<Initials>();
    GameControl::getInstance()->getMainBatchNode()->addChild(screen, screenZ);
    return screen;
}

void Initials::buildKeyboard() {
    const auto& texture = GameControl::getInstance()->getMainBatchNode()->texture();
    const float stretch = GameControl::getInstance()->scaleXFactor();
    const auto addKey = [&](Rect cap, Rect label, Vec2 position) {
        Key key{std::make_shared<Sprite>(texture, cap), nullptr};
        key.cap->setPosition(position);
        key.label = key.cap->addSprite(label);
        key.label->setPosition(cap.width / 2, cap.height / 2);
        board->addChild(key.cap);
        keys.push_back(std::move(key));
    };
    // Ten keys to a row: number 23, the X, comes into row 2 and column 3.
    for (int i = 0; i < int(characters.size()); i++)
        addKey(keyCap, glyphOf(characters[std::size_t(i)]),
               {(50 + 128 / 3.0f * float(i % 10)) * stretch, -121 - 128 / 3.0f * float(i / 10)});
    const Rect labels[] = {keyLabelDel, keyLabelSpace, keyLabelEnd};
    // Three keys 120 apart, the middle one at the centre of the window.
    for (int i = 0; i < 3; i++)
        addKey(keyCapWide, labels[i], {(windowWidth() - 240) / 2 + 120 * float(i), -295});
}

void Initials::buildName() {
    const auto& texture = GameControl::getInstance()->getMainBatchNode()->texture();
    const float stretch = GameControl::getInstance()->scaleXFactor();
    for (int i = 0; i < places; i++) {
        const float x = (40 * float(i) + 47) * stretch;
        underlines[i] = std::make_shared<Sprite>(texture, nameUnderline);
        underlines[i]->setAnchor({0, 0.5f});
        underlines[i]->setScale(6, 0.6f);
        underlines[i]->setColor(lineColor);
        underlines[i]->setPosition(x, -90);
        letters[i] = std::make_shared<Sprite>(texture, Rect{});
        letters[i]->setScale(2);
        letters[i]->setPosition(x + 16, -67);
        board->addChild(underlines[i]);
        board->addChild(letters[i]);
    }
}

std::shared_ptr<CvString> Initials::addText(std::string_view words, bool large, Vec2 position, Color color) {
    auto text = std::make_shared<CvString>(GameControl::getInstance()->getMainBatchNode()->texture(),
                                           large ? fonts::large : fonts::small, int(words.size()));
    text->write(words, {.position = position, .color = color});
    board->addChild(text);
    return text;
}

void Initials::reset() {
    name = GameControl::getInstance()->getPreferences().strings["playername"].substr(0, places);
    const auto last = name.find_last_not_of(' ');
    // The place after the last character that isn't a space: 3 for "ABC", 0 for an empty name, and
    // 9 at most, so that a full name has its last letter under the cursor.
    place = last == name.npos ? 0 : std::min(int(last) + 1, places - 1);
    // From here on name always has ten characters, so any place can be written without a check of
    // its length.
    name.resize(places, ' ');
    for (auto& letter : letters)
        letter->setColor(nameColor);
    printInitials();
    timeLeft = secondsToEnter;
    // No real value is below 0, so the next updateTime is sure to write the digits.
    secondsShown = -1;
    column = row = 0;
    highlightKey();
    stickKeys.reset();
    contact->hide();
    state = State::closed;
    setVisible(false);
}

// Starts the timer anew with each state, so acceptedSeconds counts from the moment the name was
// accepted.
void Initials::next(State following) {
    state = following;
    timer = 0;
}

void Initials::slideTo(float x) {
    slide = board->run(action::moveTo(slideSeconds, {x, 0}));
}

void Initials::start() {
    reset();
    const auto& game = *GameControl::getInstance();
    scoreDigits->write(scoreText(game.getScore()), {.position = {25 * game.scaleXFactor() + 3, -35}});
    updateTime(0);
    setVisible(true);
    // The board was hidden on its own when it last left, so showing the screen alone would not
    // bring it back.
    board->setVisible(true);
    board->setPosition(windowWidth(), 0);
    slideTo(0);
    next(State::comes);
}

void Initials::tick(float dt) {
    timer += dt;
    switch (state) {
    case State::comes:
        if (slide.done())
            next(State::entering);
        break;
    case State::entering:
        updateEntry(dt);
        break;
    case State::accepted:
        if (timer > acceptedSeconds) {
            slideTo(-windowWidth());
            next(State::leaves);
        }
        break;
    case State::leaves:
        if (slide.done()) {
            board->setVisible(false);
            // Stored before the score is sent, so the name is kept even when sending fails or the
            // player gives up.
            GameControl::getInstance()->getPreferences().strings["playername"] = name;
            GameControl::getInstance()->saveGamePreferences();
            if (HTTP::getInstance()->hasScoreServer())
                sendHighScore();
            else
                reset();
        }
        break;
    case State::sending:
        contact->tick(dt);
        break;
    case State::failed:
        contact->askForRetry("COULDN'T SEND SCORE. RETRY?");
        next(State::asking);
        break;
    case State::asking:
        contact->tick(dt);
        if (contact->answer() == ServerContact::Answer::yes)
            sendHighScore();
        else if (contact->answer() == ServerContact::Answer::no)
            reset();
        break;
    case State::closed:
        break;
    }
}

// ---- The keyboard

void Initials::highlightKey() {
    for (int i = 0; i < int(keys.size()); i++) {
        const bool lit = i == highlightedKey();
        keys[i].cap->setColor(lit ? capLit : capColor);
        keys[i].label->setColor(lit ? labelLit : labelColor);
        keys[i].label->setScale(lit ? 1.3f : 1);
    }
    pressed = false;
}

void Initials::moveHighlight(int key) {
    // Columns 0 to 2 lie above the first wide key, 3 to 5 above the second and 6 to 8 above the
    // third; column 9 would give 3 and is held to 2. The way back multiplies by three, so the
    // middle key leads to column 3.
    const int columnBelow = column > 8 ? 2 : column / 3; // of the wide keys, three columns each
    switch (key) {
    case KEY_DPAD_LEFT:
        if (--column < 0) {
            // The row changes first, since the new one decides which column is its last: left from
            // the A leads to the third wide key, left from the first wide key to column 9 of the
            // row above.
            row = row == 0 ? lastRow : row - 1;
            column = row == lastRow ? 2 : 9;
        }
        break;
    case KEY_DPAD_RIGHT:
        if (++column > (row == lastRow ? 2 : 9)) {
            row = row == lastRow ? 0 : row + 1;
            column = 0;
        }
        break;
    case KEY_DPAD_UP:
        // Here the column comes first, as it depends on the row being left.
        column = row == lastRow ? column * 3 : row == 0 ? columnBelow : column;
        row = row == 0 ? lastRow : row - 1;
        break;
    case KEY_DPAD_DOWN:
        column = row == lastRow ? column * 3 : row == lastRow - 1 ? columnBelow : column;
        row = row == lastRow ? 0 : row + 1;
        break;
    default:
        return;
    }
    highlightKey();
}

void Initials::keyDown(int key) {
    // A question about sending has the keys to itself. Before and after the entry they do nothing,
    // so the name can't change while the board slides.
    if (state == State::asking)
        contact->keyDown(key);
    else if (state == State::entering && key == KEY_CONFIRM)
        selectKey();
    else if (state == State::entering)
        moveHighlight(key);
}

void Initials::setAnalogInput(Vec2 stick) {
    if (const int key = stickKeys.pressed(stick)) {
        // A new push starts the wait for repeating from the beginning, or the key might move twice
        // at once.
        repeatTimer = 0;
        keyDown(key);
    }
}

void Initials::selectKey() {
    // Until the key is lit normally again, further presses are ignored, so one character can't be
    // written twice within 0.15 seconds.
    if (pressed)
        return;
    pressed = true;
    pressTimer = 0;
    const int key = highlightedKey();
    keys[std::size_t(key)].label->setScale(1.4f);
    switch (key) {
    case deleteKey:
        return deleteCharacter();
    case spaceKey:
        return writeSpace();
    case endKey:
        return acceptInitials();
    default:
        return writeCharacter(characters[std::size_t(key)]);
    }
}

void Initials::writeCharacter(char character) {
    name[std::size_t(place)] = character;
    // At the last place the cursor stays, and each further character replaces the tenth.
    place = std::min(place + 1, places - 1);
}

void Initials::deleteCharacter() {
    if (place == places - 1)
        name[std::size_t(place)] = ' ';
    // Steps back first and then blanks: from place 4 it empties index 3 and stays there, ready for
    // a new character. At place 0 it can't go farther.
    place = std::max(place - 1, 0);
    name[std::size_t(place)] = ' ';
}

void Initials::writeSpace() {
    place = std::min(place + 1, places - 1);
    name[std::size_t(place)] = ' ';
}

void Initials::printInitials() {
    for (int i = 0; i < places; i++)
        letters[i]->setTextureRect(glyphOf(name[std::size_t(i)]));
}

void Initials::updateEntry(float dt) {
    pressTimer += dt;
    if (pressed && pressTimer > pressSeconds)
        highlightKey();
    // A stick held in one direction moves the highlight again every 0.3 seconds, by the same way
    // as a first push.
    if (stickKeys.held() != 0 && stepIsOver(repeatTimer, dt, repeatSeconds))
        keyDown(stickKeys.held());
    printInitials();
    const bool blink = stepIsOver(blinkTimer, dt, blinkSeconds);
    for (int i = 0; i < places; i++)
        if (i != place)
            underlines[i]->setVisible(true);
        else if (blink)
            underlines[i]->setVisible(!underlines[i]->visible());
    updateTime(dt);
}

void Initials::updateTime(float dt) {
    timeLeft -= dt;
    // Rounded up, so 19.2 seconds show as 20 and 0.3 as 1, and 0 appears only when the time is
    // over. The digits are written only when that number changes.
    if (const int seconds = std::max(int(std::ceil(timeLeft)), 0); seconds != secondsShown) {
        secondsShown = seconds;
        const std::string digits = std::to_string(seconds);
        // Centres the number in a width of 48 with 7 for each digit: two digits begin 17 from its
        // left, one digit 20.5.
        timeDigits->write(digits, {.position = {windowWidth() - 73 + (48 - 7 * float(digits.size())) / 2, -35}});
    }
    if (timeLeft < 0 && state == State::entering)
        acceptInitials();
}

void Initials::acceptInitials() {
    // A character chosen since the last tick isn't on screen yet, and updateEntry won't run again
    // after the change of state. For the same reason the blinking underline, which may just be
    // hidden, is shown for good.
    printInitials();
    underlines[std::size_t(place)]->setVisible(true);
    for (auto& letter : letters)
        letter->setColor(acceptedColor);
    next(State::accepted);
}

void Initials::sendHighScore() {
    contact->showWaitAnimation();
    // The state changes before the score is handed over, so that the answer's own change, to
    // closed or failed, is the later one however soon it comes.
    next(State::sending);
    HTTP::getInstance()->submitScore(name, *this, [this](bool accepted) {
        if (accepted)
            reset();
        else
            next(State::failed);
    });
}
