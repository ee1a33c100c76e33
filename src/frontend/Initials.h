#pragma once

// After a good game the player has twenty seconds to enter a name on a keyboard on the screen. The name is remembered,
// and sent to the score server with the score.

#include "FrontEndScreen.h"
#include "Sprite.h"

#include <array>
#include <string>
#include <vector>

class CvString;
class ServerContact;

class Initials : public FrontEndScreen {
public:
    Initials();
    static std::shared_ptr<Initials> create(); // in the main batch

    void start();
    bool finished() const { return state == State::closed; }

    void tick(float dt) override;
    void keyDown(int key) override;
    void setAnalogInput(Vec2 stick) override;

private:
    enum class State { closed, comes, entering, accepted, leaves, sending, failed, asking };
    struct Key { // of the keyboard
        std::shared_ptr<Sprite> cap, label;
    };

    std::shared_ptr<Node> board; // everything but the contact with the server
    std::vector<Key> keys;
    std::array<std::shared_ptr<Sprite>, 10> underlines, letters;
    std::shared_ptr<CvString> scoreDigits, timeDigits;
    std::shared_ptr<ServerContact> contact;
    ActionRun slide;
    State state = State::closed;
    std::string name; // always ten characters
    int place = 0;    // where the next character goes
    int column = 0, row = 0;
    float timer = 0, timeLeft = 0, blinkTimer = 0, repeatTimer = 0, pressTimer = 0;
    int secondsShown = 0;
    bool pressed = false;

    void buildKeyboard();
    void buildName();
    std::shared_ptr<CvString> addText(std::string_view words, bool large, Vec2 position, Color color);

    void reset();
    void next(State following);
    void slideTo(float x);
    int highlightedKey() const { return row * 10 + column; }
    void highlightKey();
    void moveHighlight(int key);
    void selectKey();
    void writeCharacter(char character);
    void deleteCharacter();
    void writeSpace();
    void printInitials();
    void updateEntry(float dt);
    void updateTime(float dt);
    void acceptInitials();
    void sendHighScore();
};
