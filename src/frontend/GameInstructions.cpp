/*
 * Runs the manual as a small state machine: a key starts a slide of the whole book, a turn of one
 * leaf, or both, and tick waits for these actions to end before it moves on. Odd pages lie to the
 * right of the spine and even ones to the left, so half of the steps only slide the book. While a
 * leaf turns, sheet stands in for it above leftPage and rightPage, and finishTurn hands the
 * picture over to the page below. Closing takes the same paths, with closing deciding the state
 * they end in.
 */
#include "GameInstructions.h"

#include "GameControl.h"
#include "SoundControl.h"
#include "sheet_manual.h"

namespace {

using namespace sheets::manual;

constexpr int lastPage = 20;
constexpr Rect spine{0, 0, 10, 240};
constexpr float bookY = 180, slideSeconds = 0.8f, halfTurn = 0.5f;
// Where the spine stands to show one side, and to be out of sight.
constexpr float showsRight = 80, showsLeft = 400, gone = 500, goneBeyond = 908;

const char* pictureOf(int platform) {
    return platform == 1 ? "manual_forge.png" : platform == 2 ? "manual_mojo.png" : "manual_ouya.png";
}

Rect pageRect(int number) {
    // Neighbours beyond the covers are asked for too: turning from page 19 wants page 21, and
    // turning back from page 2 wants page 0. Both get an empty picture.
    return number >= 1 && number <= lastPage ? manualPage[number] : Rect{};
}

// Covers have a paper of their own.
int paperOf(int number) {
    return number == 1 ? 0 : number == lastPage ? 2 : 1;
}
int edgeOf(int number) {
    return number == 1 ? 0 : number == lastPage ? 3 : number == 10 || number == 11 ? 2 : 1;
}

float stretch() {
    return GameControl::getInstance()->scaleXFactor();
}

}

GameInstructions::GameInstructions() {
    const auto texture = Texture::load(pictureOf(GameControl::getInstance()->getGamePlatform()));
    texture->setNearest(true);
    setScaleX(1 / stretch());
    book = std::make_shared<Sprite>(texture, spine);
    book->setPictureVisible(false);
    // The whole screen is scaled by 1 / stretch along x, so a place along x is multiplied by
    // stretch to come out where its constant says.
    book->setPosition(gone * stretch(), bookY);
    addChild(book, 0);
    edge = book->addSprite(manualEdge[0], 0);
    edge->setAnchor({0, 1});
    edge->setRotation(-90);
    edge->setFlipY(true);
    leftPage = book->addSprite({}, 1);
    leftPage->setAnchor({1, 0});
    leftPage->setPosition(1, 0);
    rightPage = book->addSprite(pageRect(1), 2);
    rightPage->setAnchor({0, 0});
    rightPage->setPosition(9, 0);
    sheet = book->addSprite({}, 3);
    topCurl = sheet->addSprite({}, 0);
    bottomCurl = sheet->addSprite({}, 1);
    hint = std::make_shared<Sprite>(texture, manualHint);
    hint->setPosition(240 * stretch(), 32);
    addChild(hint, 1);
    slide = book->run(action::moveTo(1, {showsRight * stretch(), bookY}));
}

void GameInstructions::slideTo(float x) {
    slide = book->run(action::moveTo(slideSeconds, {x * stretch(), bookY}));
    // startTurn sets a state of its own, so where a leaf turns as well, slideTo has to be called
    // before it.
    state = State::sliding;
}

// The sheet is anchored at the spine on either side, so scaling its x narrows it towards the
// spine. The curls are mirrored for the left side and sit at the sheet's outer rim.
void GameInstructions::placeSheet(Side side) {
    const bool left = side == Side::left;
    sheet->setAnchor({left ? 1.0f : 0.0f, 0});
    sheet->setPosition(left ? 1 : 9, 0);
    const float x = left ? manualPage[1].width : 0;
    topCurl->setAnchor({left ? 1.0f : 0.0f, 0});
    topCurl->setPosition(x, 239);
    bottomCurl->setAnchor({left ? 1.0f : 0.0f, 1});
    bottomCurl->setPosition(x, 1);
    topCurl->setFlipX(left);
    bottomCurl->setFlipX(left);
}

void GameInstructions::showSheet(int number) {
    sheet->setTextureRect(pageRect(number));
    topCurl->setTextureRect(manualCurlTop[paperOf(number)]);
    bottomCurl->setTextureRect(manualCurlBottom[paperOf(number)]);
}

// The page narrows to nothing at the spine while its rims curl up; then the other side of it grows.
void GameInstructions::startTurn(Side from) {
    placeSheet(from);
    showSheet(page);
    sheet->setScaleX(1);
    turn = sheet->run(action::scaleTo(halfTurn, 0, 1));
    for (auto& curl : {topCurl, bottomCurl}) {
        curl->setScaleY(0);
        curl->run(action::scaleTo(halfTurn, 1, 1));
    }
    state = State::turningAway;
}

void GameInstructions::turnLeft() {
    if (page == lastPage)
        return;
    target = page + 1;
    // From page 2 to 3 both are already open and only the book slides. From page 1 to 2 the leaf
    // turns, and page 3 is laid beneath it beforehand so that it shows as the leaf narrows.
    if (page % 2 == 0)
        return slideTo(showsRight);
    slideTo(showsLeft);
    rightPage->setTextureRect(pageRect(page + 2));
    startTurn(Side::right);
}

void GameInstructions::turnRight() {
    if (page == 1)
        return;
    target = page - 1;
    // The mirror image of turnLeft: from 3 to 2 a slide is enough, while from 2 to 1 the leaf on
    // the left turns and uncovers page 0, which is empty.
    if (page % 2 != 0)
        return slideTo(showsLeft);
    slideTo(showsRight);
    leftPage->setTextureRect(pageRect(page - 2));
    startTurn(Side::left);
}

void GameInstructions::close() {
    SoundControl::getInstance()->playSound(soundfxtypes::menuarrow);
    closing = true;
    hint->setVisible(false);
    // On a cover no leaf has to turn. The last page lies left of the spine, so the spine must go
    // farther to take it out of sight: to 908 instead of 500.
    if (page == 1 || page == lastPage)
        return slideTo(page == 1 ? gone : goneBeyond);
    // From page 7 this gives 6, from page 6 it stays 6. An even page with target 1 makes tick
    // bring the sheet in on the right, as the front cover.
    page -= page % 2; // the page to the left of the spine closes over it
    target = 1;
    slideTo(gone);
    leftPage->setTextureRect({});
    startTurn(Side::left);
}

void GameInstructions::finishTurn() {
    (target > page ? leftPage : rightPage)->setTextureRect(pageRect(target));
    sheet->setTextureRect({});
    topCurl->setTextureRect({});
    bottomCurl->setTextureRect({});
    page = target;
    state = closing ? State::closed : State::reading;
}

void GameInstructions::tick(float) {
    switch (state) {
    case State::comes:
        if (slide.done())
            state = State::reading;
        break;
    case State::sliding:
        if (slide.done()) {
            page = target;
            state = closing ? State::closed : State::reading;
        }
        break;
    case State::turningAway:
        if (turn.done()) {
            // At no width the sheet can change sides and picture unseen. The side follows from
            // target and page, so page must keep its old value until finishTurn.
            placeSheet(target > page ? Side::left : Side::right);
            showSheet(target);
            edge->setTextureRect(manualEdge[edgeOf(target)]);
            turn = sheet->run(action::scaleTo(halfTurn, 1, 1));
            for (auto& curl : {topCurl, bottomCurl})
                curl->run(action::scaleTo(halfTurn, 1, 0));
            state = State::turningIn;
        }
        break;
    case State::turningIn:
        // The two halves of a turn take a second and the slide 0.8, but both are waited for, so
        // that no new move starts while the book is still under way.
        if (turn.done() && slide.done())
            finishTurn();
        break;
    case State::reading:
    case State::closed:
        break;
    }
}

void GameInstructions::keyDown(int key) {
    // Keys count only while the book is at rest, so two turns never overlap and page and target
    // stay a matching pair.
    if (state != State::reading)
        return;
    if (key == KEY_DPAD_LEFT)
        turnLeft();
    else if (key == KEY_DPAD_RIGHT)
        turnRight();
    else if (key == KEY_BACK)
        close();
}
