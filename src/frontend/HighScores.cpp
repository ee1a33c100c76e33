/*
 * Shows score lists fetched from the server, either chosen from a menu or several in a row by
 * themselves. showMenu and showScores are the two ways in, and both begin with reset. showScores
 * starts a chain in which each answer in receivedData asks for the next list, and only the last
 * one calls showList; a failure leads to a question and, on yes, to a new start. From then on tick
 * writes the lines one by one, and nextList picks what follows. difficulty and shown together say
 * which stored list is on screen.
 */
#include "HighScores.h"

#include "CvString.h"
#include "GameControl.h"
#include "ServerContact.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_main.h"

#include <algorithm>
#include <cstdio>

namespace {

using namespace sheets::main;

constexpr int screenZ = 324, linesInList = 10;
// The index is both the number of the difficulty and the menu entry's place; entry 0 has a picture
// of its own and needs no name here.
constexpr std::string_view difficultyNames[] = {"", "BEGINNER", "EASY", "NORMAL", "HARD"};
constexpr Color grey{127, 127, 127}, labelColor{190, 200, 255}, headlineColor{0, 255, 0}, nameColor{100, 100, 255},
    mineColor{255, 127, 0};

constexpr float menuTop = -48, menuFirst = -112, menuPitch = 38, menuLast = -288, menuWay = 320;
constexpr float lineSeconds = 0.3f, holdSeconds = 4, blinkSeconds = 0.05f, menuSeconds = 1;

// Columns: rank, name, dots, score.
constexpr std::string_view emptyLine = ".....  ..........  ......  .........";

std::string format(const OnlineScore& entry) {
    std::string position = std::to_string(std::max(entry.position, 0));
    // A rank of 100000 has six digits and would push the other columns to the right, so five other
    // characters take its place. Names are cut or filled to ten, and scores held to nine digits,
    // the width of the last column in emptyLine.
    if (position.size() > 5)
        position = "'...'";
    char text[48];
    std::snprintf(text, sizeof text, "%5s  %-10.10s  ......  %s", position.c_str(), entry.name.c_str(),
                  scoreText(std::clamp(entry.score, 0, 999'999'999)).c_str());
    return text;
}

// Wraps from hard to beginner and so leaves out value 0. Three lists from normal on are normal,
// hard and beginner.
_typeDifficulty after(_typeDifficulty difficulty) {
    return difficulty == _typeDifficulty::hard ? _typeDifficulty::beginner : _typeDifficulty(int(difficulty) + 1);
}

}

HighScores::HighScores() {
    const auto& texture = GameControl::getInstance()->getMainBatchNode()->texture();
    const auto addText = [&](const _CvFontInfo& font, int capacity) {
        auto text = std::make_shared<CvString>(texture, font, capacity);
        addChild(text);
        return text;
    };
    for (int i = 0; i < 6; i++) {
        entries[i] = std::make_shared<Sprite>(texture, i == 0 ? hsMenuAll : i == 5 ? hsMenuLeave : hsMenuPlate);
        addChild(entries[i]);
        if (i >= 1 && i <= 4) {
            const std::string_view name = difficultyNames[i];
            const float width = fonts::large.widthOf(name);
            CvString::create(*entries[i], fonts::large, int(name.size()))
                ->write(name, {.position = {(hsMenuPlate.width - width) / 2 + 3, 15}, .color = labelColor});
        }
    }
    headline = addText(fonts::large, 14);
    difficultyName = addText(fonts::small, 8);
    for (auto& line : lines)
        line = addText(fonts::small, int(emptyLine.size()));
    contact = std::make_shared<ServerContact>(texture);
    addChild(contact);
    reset();
}

std::shared_ptr<HighScores> HighScores::create() {
    auto screen = std::make_shared<HighScores>();
    GameControl::getInstance()->getMainBatchNode()->addChild(screen, screenZ);
    return screen;
}

// Menu, lists and server contact are all children of this screen, so this clears away whichever of
// them was on view.
void HighScores::hideAll() {
    for (auto& child : children())
        child->setVisible(false);
}

// Also forgets that the menu was the way in, so fromMenu can only be set after this has run.
void HighScores::reset() {
    hideAll();
    setVisible(false);
    stickKeys.reset();
    state = State::closed;
    fromMenu = false;
    cursor = 0;
    timer = blinkTimer = 0;
    highlightCurrentMenuButton();
}

void HighScores::close(soundfxtypes sound) {
    SoundControl::getInstance()->playSound(sound);
    setVisible(false);
    state = State::closed;
}

// ---- The menu

void HighScores::showMenu() {
    reset();
    setVisible(true);
    const auto slide = [&](int entry, float from, float to, float seconds) {
        const float middle = windowWidth() / 2;
        entries[entry]->stopAllActions();
        entries[entry]->setPosition(middle, from);
        entries[entry]->setVisible(true);
        entries[entry]->run(action::moveTo(seconds, {middle, to}));
    };
    slide(0, menuTop + menuWay, menuTop, menuSeconds);
    for (int i = 1; i < 5; i++) {
        const float y = menuFirst - menuPitch * float(i - 1);
        // Lower entries take longer: 0.75, 0.875, 0.92 and 0.94 seconds. All are in place before
        // menuSeconds is over and tick lets the player choose.
        slide(i, y - menuWay, y, menuSeconds - 1 / (4 * float(i)));
    }
    state = State::menuComes;
}

void HighScores::highlightCurrentMenuButton() {
    for (int i = 0; i < 6; i++) {
        entries[i]->setScale(i == cursor ? 1.2f : 1);
        entries[i]->setColor(i == cursor ? colors::white : grey);
    }
}

void HighScores::selectCurrentMenuButton() {
    // Must come before the cast: the lists are kept in arrays of five, so 5 would be no valid
    // difficulty there.
    if (cursor == 5)
        return close(soundfxtypes::menuarrow);
    SoundControl::getInstance()->playSound(soundfxtypes::menuconfirm);
    difficulty = _typeDifficulty(cursor);
    state = State::chosen;
}

// ---- Asking the server

void HighScores::showScores(_typeDifficulty first, int numberOfLists) {
    reset();
    setVisible(true);
    difficulty = first;
    listsLeft = numberOfLists - 1;
    // Lists of an earlier call would otherwise turn up again, as nextList goes by whether
    // aroundPlayer is empty.
    best = {};
    aroundPlayer = {};
    contact->showWaitAnimation();
    // Set before the request, so that whatever its answer does to the state comes later and stays.
    state = State::waiting;
    request(first, HTTP::ScoreList::best, listsLeft);
}

void HighScores::request(_typeDifficulty which, HTTP::ScoreList list, int left) {
    HTTP::getInstance()->requestScores(which, list, *this,
                                       [=, this](const auto& scores) { receivedData(which, list, left, scores); });
}

// One step of the chain. For easy and two lists it asks for the best of easy, then, if no line
// there is the player's, for those around the player, and then the same for normal with left at 0,
// after which the lists are shown. One failure ends the chain. An empty list around the player is
// stored as empty, to be passed over later, while an empty best list becomes ten dotted lines.
void HighScores::receivedData(_typeDifficulty which, HTTP::ScoreList list, int left,
                              const std::optional<std::vector<OnlineScore>>& scores) {
    if (!scores) {
        state = State::failed;
        return;
    }
    const bool isBest = list == HTTP::ScoreList::best;
    (isBest ? best : aroundPlayer)[int(which)] = isBest || !scores->empty() ? linesOf(*scores) : List{};
    if (isBest && std::ranges::none_of(*scores, &OnlineScore::mine))
        request(which, HTTP::ScoreList::aroundPlayer, left);
    else if (left > 0)
        request(after(which), HTTP::ScoreList::best, left - 1);
    else
        showList(HTTP::ScoreList::best);
}

HighScores::List HighScores::linesOf(const std::vector<OnlineScore>& scores) {
    List list;
    for (const OnlineScore& entry : scores)
        list.push_back({format(entry), entry.mine});
    // Fills up with dotted lines or cuts to exactly ten, because writeLine and the blinking index
    // ten lines without asking for the size.
    list.resize(linesInList, {std::string(emptyLine), false});
    return list;
}

// ---- The lists

const HighScores::List& HighScores::current() const {
    return (shown == HTTP::ScoreList::best ? best : aroundPlayer)[int(difficulty)];
}

void HighScores::showList(HTTP::ScoreList list) {
    hideAll();
    setVisible(true);
    shown = list;
    headline->writeCentred(list == HTTP::ScoreList::best ? "BEST FIGHTERS" : "YOUR TOP SCORE", -30,
                           {.color = headlineColor});
    if (difficulty != _typeDifficulty::none)
        difficultyName->writeCentred(difficultyNames[int(difficulty)], -60, {.color = nameColor});
    linesWritten = 0;
    timer = lineSeconds; // the first line comes at once
    blinkTimer = 0;
    state = State::writing;
}

void HighScores::writeLine() {
    const Line& line = current()[std::size_t(linesWritten)];
    // The lines stand 20 apart, from -100 down to -280. Each is revealed in the same 0.3 seconds
    // that pass before the next one is begun.
    lines[linesWritten]->writeCentred(line.text, -100 - 20 * float(linesWritten),
                                      {.color = line.mine ? mineColor : colors::white, .revealSeconds = lineSeconds});
    linesWritten++;
}

void HighScores::updateScoresBlink(float dt) {
    if (!stepIsOver(blinkTimer, dt, blinkSeconds))
        return;
    blinkOn = !blinkOn;
    // Only lines already written may blink; the rest are still hidden by showList and would appear
    // with old text.
    for (int i = 0; i < linesWritten; i++)
        if (current()[std::size_t(i)].mine)
            lines[i]->setVisible(blinkOn);
}

void HighScores::nextList() {
    // After the best list comes the one around the player for the same difficulty, if there is
    // one, and only then the next difficulty. With nothing left it goes back to the menu or
    // closes.
    if (shown == HTTP::ScoreList::best && !aroundPlayer[int(difficulty)].empty()) {
        showList(HTTP::ScoreList::aroundPlayer);
    } else if (listsLeft > 0) {
        listsLeft--;
        difficulty = after(difficulty);
        showList(HTTP::ScoreList::best);
    } else if (fromMenu) {
        showMenu();
    } else {
        setVisible(false);
        state = State::closed;
    }
}

// ---- Input and time

void HighScores::tick(float dt) {
    timer += dt;
    switch (state) {
    case State::menuComes:
        if (timer > menuSeconds) {
            // The way out doesn't slide in but appears when the others have arrived, in the same
            // tick from which keys are taken.
            entries[5]->setPosition(windowWidth() / 2, menuLast);
            entries[5]->setVisible(true);
            state = State::menu;
        }
        break;
    case State::chosen:
        showScores(difficulty, 1);
        // Only after showScores, whose reset clears it.
        fromMenu = true;
        break;
    case State::waiting:
        contact->tick(dt);
        break;
    case State::failed:
        contact->askForRetry("COULDN'T GET SCORES. RETRY?");
        state = State::asking;
        break;
    case State::asking:
        contact->tick(dt);
        if (contact->answer() == ServerContact::Answer::yes) {
            // listsLeft is lowered only by nextList, so at this point it is still one less than
            // the number asked for, and adding one repeats the whole request.
            showScores(difficulty, listsLeft + 1);
        } else if (contact->answer() == ServerContact::Answer::no) {
            setVisible(false);
            state = State::closed;
        }
        break;
    case State::writing:
        updateScoresBlink(dt);
        // After the tenth line one more pause passes before the list is complete. The timer is
        // then at 0, so holdSeconds counts from there.
        if (timer > lineSeconds) {
            timer = 0;
            if (linesWritten < linesInList)
                writeLine();
            else
                state = State::complete;
        }
        break;
    case State::complete:
        updateScoresBlink(dt);
        // Lists reached through the menu stay until a key is pressed.
        if (!fromMenu && timer > holdSeconds)
            nextList();
        break;
    case State::closed:
    case State::menu:
        break;
    }
}

void HighScores::keyDown(int key) {
    switch (state) {
    case State::menu:
        if (key == KEY_CONFIRM) {
            selectCurrentMenuButton();
        } else if (key == KEY_DPAD_UP || key == KEY_DPAD_DOWN) {
            cursor = std::clamp(cursor + (key == KEY_DPAD_UP ? -1 : 1), 0, 5);
            highlightCurrentMenuButton();
        }
        break;
    case State::asking:
        contact->keyDown(key);
        break;
    case State::writing:
    case State::complete:
        // Back closes the screen even if the menu led here. Confirm does so only without the menu,
        // and then skips all lists still to come; with the menu it goes on to the next list, but
        // not before the writing is over.
        if (key == KEY_BACK || (key == KEY_CONFIRM && !fromMenu)) {
            close(soundfxtypes::menuarrow);
        } else if (key == KEY_CONFIRM && state == State::complete) {
            SoundControl::getInstance()->playSound(soundfxtypes::menuarrow);
            nextList();
        }
        break;
    default:
        break;
    }
}
