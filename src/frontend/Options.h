#pragma once

// What the player sets before a game: whether progress is saved; if so and there is a saved game, to go on with it or
// start anew; and the difficulty. Three pages, one after the other, with a way back. Made when it is opened, gone when
// it is closed.

#include "FrontEndScreen.h"
#include "GameTypes.h"
#include "Sprite.h"

#include <array>
#include <span>
#include <vector>

class CvString;
class Scanlines;

class Options : public FrontEndScreen {
public:
    Options();
    static std::shared_ptr<Options> create() { return std::make_shared<Options>(); }

    bool isFinishedToGame() const { return result == Result::game; }
    bool isFinishedToTitleScreen() const { return result == Result::title; }

    void tick(float dt) override;
    void keyDown(int key) override;

private:
    enum class Result { none, game, title };
    enum class Page { modes, savedGame, difficulties };
    enum class Way { none, forward, back };
    struct List { // entries of a page, one of them highlighted
        std::vector<std::shared_ptr<Sprite>> entries;
        int cursor = 0;
    };

    std::shared_ptr<SpriteBatch> batch;
    std::shared_ptr<Scanlines> scanlines;
    std::shared_ptr<Sprite> title, panel;
    std::array<std::shared_ptr<Sprite>, 2> arrows, buttons; // left and right: back and on
    std::array<std::shared_ptr<Sprite>, 5> progress;        // of the saved game, a world each
    std::vector<std::shared_ptr<CvString>> modeCaptions;
    std::shared_ptr<CvString> difficultyCaption, savedDifficulty, savedScore;
    List modes, savedGame, difficulties;
    ActionRun slide; // the last entry's: when it is done, the page is
    Page page = Page::modes;
    Way leaving = Way::none;
    Result result = Result::none;
    bool ready = false; // takes keys
    float arrowTimer = 0;
    int arrowFrame = 0;

    void buildPanel();
    List buildList(std::span<const Rect> pictures, std::span<const float> heights);
    std::shared_ptr<CvString> addText(int capacity, Node* parent = nullptr);

    List& list();
    void highlight(int entry, bool sound);
    void enter(Page next, Way from);
    void leave(Way way);
    void pageIsReady();
    void pageIsGone();
    void showFrame(bool visible);
    void updateSavedGame();
    void startGame();
    void finish(Result how);
    void updateArrows(float dt);

    bool savesProgress() const { return modes.cursor == 0; }
    bool asksForSavedGame() const; // next, instead of the difficulty
    bool restarts() const { return savedGame.cursor == 1; }
    _typeDifficulty difficulty() const { return _typeDifficulty(difficulties.cursor + 1); }
};
