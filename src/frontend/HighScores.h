#pragma once

// The online lists of the best scores: a menu of difficulties, the ten best of one, and, unless the player is among
// them, the ten around the player's own. Nothing is kept on the device.

#include "FrontEndScreen.h"
#include "HTTP.h"
#include "SoundTypes.h"
#include "Sprite.h"

#include <array>
#include <string>
#include <vector>

class CvString;
class ServerContact;

class HighScores : public FrontEndScreen {
public:
    HighScores();
    static std::shared_ptr<HighScores> create(); // in the main batch

    void showMenu();
    // The lists of that difficulty and of those after it; each goes by itself after a while.
    void showScores(_typeDifficulty difficulty, int lists);
    bool finished() const { return state == State::closed; }

    void tick(float dt) override;
    void keyDown(int key) override;

private:
    enum class State { closed, menuComes, menu, chosen, waiting, failed, asking, writing, complete };
    struct Line {
        std::string text;
        bool mine = false;
    };
    using List = std::vector<Line>; // none when there is nothing to show

    std::array<std::shared_ptr<Sprite>, 6> entries; // all difficulties together, the four of them, and the way out
    std::array<std::shared_ptr<CvString>, 10> lines;
    std::shared_ptr<CvString> headline, difficultyName;
    std::shared_ptr<ServerContact> contact;
    State state = State::closed;
    _typeDifficulty difficulty = _typeDifficulty::none;
    HTTP::ScoreList shown = HTTP::ScoreList::best;
    std::array<List, 5> best, aroundPlayer; // by difficulty
    int cursor = 0, listsLeft = 0, linesWritten = 0;
    float timer = 0, blinkTimer = 0;
    bool fromMenu = false, blinkOn = false;

    void reset();
    void hideAll();
    void highlightCurrentMenuButton();
    void selectCurrentMenuButton();

    void request(_typeDifficulty which, HTTP::ScoreList list, int left);
    void receivedData(_typeDifficulty which, HTTP::ScoreList list, int left,
                      const std::optional<std::vector<OnlineScore>>& scores);
    static List linesOf(const std::vector<OnlineScore>& scores);

    const List& current() const;
    void showList(HTTP::ScoreList list);
    void writeLine();
    void updateScoresBlink(float dt);
    void nextList();
    void close(soundfxtypes sound);
};
