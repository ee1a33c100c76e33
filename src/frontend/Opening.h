#pragma once

// What runs once when the program starts: the maker's logo, a thank-you, and the story in nine scenes with dialogue
// below them. The player may skip it.

#include "FrontEndScreen.h"
#include "Sprite.h"

#include <array>
#include <string_view>

class CvString;

class Opening : public FrontEndScreen {
public:
    Opening();
    static std::shared_ptr<Opening> create() { return std::make_shared<Opening>(); }

    void playOpening();
    bool isFinished() const { return step == nullptr; }

    void tick(float dt) override;
    void keyDown(int key) override;

private:
    // The story is a list of steps: each waits some seconds and then does something. While it waits, something may
    // blink.
    struct Step {
        float wait;
        void (*work)(Opening&);
        std::shared_ptr<Sprite> Opening::*blinks = nullptr;
    };
    static const Step steps[], *const firstScene, *const lastStep;

    std::shared_ptr<SpriteBatch> batch;
    std::shared_ptr<Sprite> logo, logoGround, possible;
    std::shared_ptr<Sprite> stars, commandShip, flash1, flash2;
    std::array<std::shared_ptr<Sprite>, 8> pictures; // 1 to 7
    std::shared_ptr<Sprite> captain, operatress, enemy, captainOnDeck, captainInTheWind;
    std::shared_ptr<Sprite> ship, hatch, idleFlame, fullFlame; // the last three hang on the ship
    std::array<std::shared_ptr<CvString>, 3> lines;
    const Step* step;
    Vec2 frame; // top left corner of the scenes
    float storyTime = 0, timer = 0, blinkTimer = 0;

    void buildScenes();
    void buildStars();
    void buildBars();
    std::shared_ptr<Sprite> addSprite(Rect piece, int z, Vec2 anchor);

    void hideSprites();
    void place(const std::shared_ptr<Sprite>& sprite, Vec2 inFrame);
    void showPicture(int number);
    void centre(int row, std::string_view text, float seconds);
    void say(int row, std::string_view text, float seconds); // left aligned
    void hideLines();
    void showLogo();
    void showPossible();
    void showHall();
    void flare(Sprite& light);
    void showDeck();
    void takeOff();
};
