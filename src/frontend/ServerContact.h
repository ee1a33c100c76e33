#pragma once

// What the player sees while the score server is asked: a light that runs to and fro, and when it did not answer, the
// question whether to try again.

#include "Node.h"
#include "Sprite.h"

#include <array>
#include <string_view>

class CvString;

class ServerContact : public Node {
public:
    enum class Answer { none, yes, no };

    explicit ServerContact(const std::shared_ptr<Texture>& texture); // of the main sheet

    void showWaitAnimation();
    void askForRetry(std::string_view question);
    void hide() { setVisible(false); }
    Answer answer() const { return given; } // a moment after the player gave it

    void tick(float dt);
    void keyDown(int key);

private:
    enum class State { waiting, asking, answered };

    std::shared_ptr<CvString> message;
    std::array<std::shared_ptr<Sprite>, 5> segments;
    std::array<std::shared_ptr<Sprite>, 2> answers; // yes and no
    State state = State::waiting;
    Answer given = Answer::none;
    float timer = 0;
    int step = 0;
    int cursor = 0;

    void write(std::string_view text);
    void light(int segment);
    void highlight(int chosen, float scale, Color color);
};
