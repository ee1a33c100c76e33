#include "Options.h"

#include "CvString.h"
#include "GameControl.h"
#include "Scanlines.h"
#include "SoundControl.h"
#include "Steps.h"
#include "UI.h"
#include "sheet_options.h"

namespace {

using namespace sheets::options;

constexpr _CvFontInfo font = fonts::options;

constexpr Rect modePictures[] = {modeSave, modeCredits};
constexpr float modeHeights[] = {210, 90};
struct Caption {
    std::string_view words;
    float y;
};
constexpr Caption modeCaptionTable[] = {{"PROGRESS SAVE, UNLIMITED CREDITS", 170},
                                        {"(SCORE X 1)", 153},
                                        {"NO PROGRESS SAVE, 4 CREDITS", 50},
                                        {"(SCORE X 4)", 33}};

constexpr Rect savedGamePictures[] = {entryContinue, entryRestart};
constexpr float savedGameHeights[] = {90, 50};

constexpr Rect difficultyPictures[] = {difficultyBeginner, difficultyEasy, difficultyNormal, difficultyHard};
constexpr float difficultyHeights[] = {220, 180, 140, 100};
constexpr std::string_view difficultyWords[] = {"FOR THE UNINITIATED", "IF YOUR FIRST GAME NEEDED A MEMORY CARD",
                                                "SHOOT'EM UP VETERANS APPLY HERE", "MASOCHISTS' FAVORITE"};
constexpr std::string_view difficultyNames[] = {"", "BEGINNER", "  EASY  ", " NORMAL ", "  HARD  "};

struct Progress {
    const char* key; // in the saved game
    Rect open, done;
};
constexpr Progress progressTable[] = {{"fire", progressFireOpen, progressFireDone},
                                      {"ice", progressIceOpen, progressIceDone},
                                      {"water", progressWaterOpen, progressWaterDone},
                                      {"wasteland", progressWastelandOpen, progressWastelandDone},
                                      {"metropolis", progressMetropolisOpen, progressMetropolisDone}};

// Back and confirm, as the controller has them.
struct Buttons {
    Rect back, confirm;
};
constexpr Buttons buttonTable[] = {
    {}, {buttonBackP1, buttonConfirmP1}, {buttonBackP2, buttonConfirmP2}, {buttonBackP3, buttonConfirmP3}};

constexpr Color highlighted{127, 127, 255};
constexpr std::uint8_t dimmed = 100, dimmedWords = 130; // what is not highlighted
constexpr float modeSlideSeconds = 0.6f, entryComesSeconds = 0.5f, entryLeavesSeconds = 0.3f;
constexpr float titleY = 290, secondsPerLetter = 0.04f;

}

Options::Options() : batch(std::make_shared<SpriteBatch>("options.png")) {
    batch->texture()->setNearest(true);
    addChild(batch);
    const float stretch = GameControl::getInstance()->scaleXFactor();
    title = batch->addSprite({});
    title->setPosition(windowWidth() / 2, titleY);
    const Buttons& keys = buttonTable[GameControl::getInstance()->getGamePlatform()];
    for (int i = 0; i < 2; i++) {
        const float x = (i == 0 ? 40 : 440) * stretch;
        arrows[i] = batch->addSprite(arrow[0]);
        arrows[i]->setPosition(x, titleY);
        arrows[i]->setFlipX(i == 0);
        buttons[i] = batch->addSprite(i == 0 ? keys.back : keys.confirm);
        buttons[i]->setPosition(x + (i == 0 ? 40 : -40), titleY);
    }
    modes = buildList(modePictures, modeHeights);
    savedGame = buildList(savedGamePictures, savedGameHeights);
    difficulties = buildList(difficultyPictures, difficultyHeights);
    buildPanel();
    for (const Caption& caption : modeCaptionTable)
        modeCaptions.push_back(addText(int(caption.words.size())));
    difficultyCaption = addText(39);

    // The HUD's own scanlines would lie below this screen.
    scanlines = Scanlines::create(*batch, sheets::options::scanline, 1);
    scanlines->setLevel(GameControl::getInstance()->getScanlinesLevel());
    UI::getInstance()->hideScanlinesBelowControls();
    highlight(modes.cursor, false);
    enter(Page::modes, Way::forward);
}

void Options::buildPanel() {
    panel = batch->addSprite(savedGamePanel);
    panel->setPosition(windowWidth() / 2, 200);
    panel->addSprite(savedGameIcon)->setPosition(53, 62);
    for (int i = 0; i < 5; i++) {
        progress[i] = panel->addSprite(progressTable[i].open);
        progress[i]->setPosition(102 + 26 * float(i), 62);
    }
    savedDifficulty = addText(8, panel.get());
    savedScore = addText(16, panel.get());
    panel->setVisible(false);
}

std::shared_ptr<CvString> Options::addText(int capacity, Node* parent) {
    auto text = std::make_shared<CvString>(batch->texture(), font, capacity);
    (parent ? parent : batch.get())->addChild(text);
    return text;
}

Options::List Options::buildList(std::span<const Rect> pictures, std::span<const float> heights) {
    List made;
    for (std::size_t i = 0; i < pictures.size(); i++) {
        made.entries.push_back(batch->addSprite(pictures[i]));
        made.entries.back()->setPosition(windowWidth() / 2, heights[i]);
        made.entries.back()->setOpacity(dimmed);
        made.entries.back()->setVisible(false);
    }
    return made;
}

Options::List& Options::list() {
    return page == Page::modes ? modes : page == Page::savedGame ? savedGame : difficulties;
}

// ---- Coming and going

void Options::enter(Page next, Way from) {
    page = next;
    leaving = Way::none;
    ready = false;
    const float middle = windowWidth() / 2, right = windowWidth() + 110;
    auto& entries = list().entries;
    for (auto& entry : entries)
        entry->setVisible(true);
    switch (page) {
    case Page::modes:
        title->setTextureRect(titleGameMode);
        for (std::size_t i = 0; i < entries.size(); i++) { // the two meet in the middle
            const bool fromRight = (i == 0) == (from == Way::forward);
            const float y = entries[i]->position().y;
            entries[i]->setPosition(fromRight ? right : -110, y);
            slide = entries[i]->run(action::moveTo(modeSlideSeconds, {middle, y}));
        }
        break;
    case Page::savedGame:
        panel->setVisible(true);
        slide = panel->run(action::delay(0));
        break;
    case Page::difficulties:
        title->setTextureRect(titleDifficulty);
        for (std::size_t i = 0; i < entries.size(); i++) { // each one starts when the one before is half-way
            const float y = entries[i]->position().y;
            entries[i]->setPosition(right, y);
            slide = entries[i]->run(action::sequence(
                {action::delay(float(i) * entryComesSeconds / 2), action::moveTo(entryComesSeconds, {middle, y})}));
        }
        break;
    }
    title->setVisible(true);
    showFrame(false);
}

void Options::leave(Way way) {
    leaving = way;
    ready = false;
    SoundControl::getInstance()->playSound(soundfxtypes::menuarrow);
    showFrame(false);
    title->setVisible(way == Way::forward && asksForSavedGame());
    for (auto& caption : modeCaptions)
        caption->setVisible(false);
    difficultyCaption->setVisible(false);
    auto& entries = list().entries;
    for (std::size_t i = 0; i < entries.size(); i++) {
        if (page == Page::modes) {
            const float aside = (windowWidth() + 440) / 2;
            slide = entries[i]->run(action::moveBy(modeSlideSeconds, {i == 0 ? -aside : aside, 0}));
        } else if (page == Page::difficulties) {
            const float aside = (windowWidth() + 220) / 2;
            slide = entries[i]->run(
                action::sequence({action::delay(float(i) * entryLeavesSeconds),
                                  action::moveBy(entryLeavesSeconds, {way == Way::forward ? -aside : aside, 0})}));
        }
    }
}

bool Options::asksForSavedGame() const {
    return page == Page::modes && savesProgress() && GameControl::getInstance()->hasSavedGame();
}

void Options::showFrame(bool visible) {
    for (auto& part : {arrows[0], arrows[1], buttons[0], buttons[1]})
        part->setVisible(visible);
}

void Options::tick(float dt) {
    updateArrows(dt);
    if (result != Result::none || ready || !slide.done())
        return;
    if (leaving == Way::none)
        pageIsReady();
    else
        pageIsGone();
}

void Options::pageIsReady() {
    ready = true;
    showFrame(true);
    if (page == Page::modes)
        for (std::size_t i = 0; i < modeCaptions.size(); i++)
            modeCaptions[i]->writeCentred(modeCaptionTable[i].words, modeCaptionTable[i].y, {});
    highlight(list().cursor, false);
}

void Options::pageIsGone() {
    for (auto& entry : list().entries)
        entry->setVisible(false);
    panel->setVisible(false);
    title->setVisible(false);
    const bool forward = leaving == Way::forward;
    if (page == Page::modes) {
        if (!forward)
            finish(Result::title);
        else if (asksForSavedGame())
            enter(Page::savedGame, Way::forward);
        else
            enter(Page::difficulties, Way::forward);
    } else if (!forward) {
        enter(Page::modes, Way::back);
    } else if (page == Page::savedGame) {
        if (restarts())
            enter(Page::difficulties, Way::forward);
        else
            finish(Result::game);
    } else {
        startGame();
    }
}

void Options::startGame() {
    auto& game = *GameControl::getInstance();
    game.setDifficultyLevel(difficulty());
    if (savesProgress()) { // a new game replaces the saved one; a game on credits never touches it
        game.clearSavedGame();
        game.setOriginalGamePreference("difficulty", std::to_string(int(difficulty())));
    }
    finish(Result::game);
}

void Options::finish(Result how) {
    if (how == Result::game && page == Page::savedGame)
        GameControl::getInstance()->setDifficultyLevel(GameControl::getInstance()->getSavedDifficulty());
    result = how;
    scanlines->setVisible(false);
    UI::getInstance()->showScanlinesBelowControls();
}

// ---- Choosing

void Options::keyDown(int key) {
    if (!ready)
        return;
    const int last = int(list().entries.size()) - 1, cursor = list().cursor;
    if (key == KEY_DPAD_UP && cursor > 0)
        highlight(cursor - 1, true);
    else if (key == KEY_DPAD_DOWN && cursor < last)
        highlight(cursor + 1, true);
    else if (key == KEY_CONFIRM)
        leave(Way::forward);
    else if (key == KEY_BACK)
        leave(Way::back);
}

void Options::highlight(int chosen, bool sound) {
    auto& [entries, cursor] = list();
    cursor = chosen;
    for (std::size_t i = 0; i < entries.size(); i++) {
        entries[i]->setScale(int(i) == cursor ? 1.1f : 1);
        entries[i]->setColor(int(i) == cursor ? highlighted : colors::white);
        entries[i]->setOpacity(int(i) == cursor ? 255 : dimmed);
    }
    if (page == Page::modes) {
        for (std::size_t i = 0; i < modeCaptions.size(); i++) // two lines each
            modeCaptions[i]->setOpacity(int(i / 2) == cursor ? 255 : dimmedWords);
        GameControl::getInstance()->setGameMode(savesProgress() ? _typeGameMode::progressSave
                                                                : _typeGameMode::fourCredits);
    } else if (page == Page::savedGame) {
        updateSavedGame();
    } else {
        const std::string_view words = difficultyWords[cursor];
        difficultyCaption->writeCentred(words, 60, {.revealSeconds = secondsPerLetter * float(words.size())});
    }
    if (sound)
        SoundControl::getInstance()->playSound(soundfxtypes::menuselect);
}

// What would be gone on with; with RESTART highlighted, an empty record.
void Options::updateSavedGame() {
    const auto& game = *GameControl::getInstance();
    for (int i = 0; i < 5; i++) {
        const bool done = !restarts() && game.getOriginalGameNumber(progressTable[i].key) != 0;
        progress[i]->setTextureRect(done ? progressTable[i].done : progressTable[i].open);
    }
    savedDifficulty->write(difficultyNames[restarts() ? 0 : int(game.getSavedDifficulty())],
                           {.position = {79, -11}, .wrapWidth = 200});
    savedScore->write("SCORE: " + scoreText(restarts() ? 0 : game.getSavedScore()),
                      {.position = {32, 22}, .wrapWidth = 200});
}

void Options::updateArrows(float dt) {
    if (!stepIsOver(arrowTimer, dt, 0.1f))
        return;
    arrowFrame = (arrowFrame + 1) % 4;
    constexpr int order[] = {0, 1, 2, 1};
    for (auto& sprite : arrows)
        sprite->setTextureRect(arrow[order[arrowFrame]]);
}
