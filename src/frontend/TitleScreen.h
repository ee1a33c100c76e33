#pragma once

// The title: the logo flickers in, flashes, lightning plays around it, and four buttons wait. It only notes what the
// player chose; the flow asks for it.

#include "FrontEndScreen.h"
#include "Sprite.h"

#include <array>

class CvString;

// A bolt that crackles once around the logo.
class TitleScreen_Lightning : public Sprite {
public:
    explicit TitleScreen_Lightning(const std::shared_ptr<Texture>& texture);

    struct Strike {
        float x;
        int variant;
        float rotation, delay;
    };
    void play(const Strike& strike);
    void tick(float dt);
    bool isAvailable() const { return !visible(); }

private:
    int variant = 0, frame = -1;
    float delay = 0, timer = 0;

    void updateFrame();
};

class TitleScreen : public FrontEndScreen {
public:
    TitleScreen();
    static std::shared_ptr<TitleScreen> create(); // in the main batch

    void reset();         // hidden, nothing chosen
    void play(int entry); // 0 with the whole show, 1 from the white flash

    bool willStartGame() const { return choice == Choice::start; }
    bool willReadInstructions() const { return choice == Choice::instructions; }
    bool willCheckHighScores() const { return choice == Choice::highScores; }
    bool willQuitGame() const { return choice == Choice::quit; }

    void tick(float dt) override;
    void keyDown(int key) override;

private:
    enum class Choice { none, start, instructions, highScores, quit };
    enum class Scene { hidden, dark, brighter, flashing, bright, fading, pause, lightning, menu };

    std::shared_ptr<Sprite> logo, flash;
    std::array<std::shared_ptr<TitleScreen_Lightning>, 2> bolts;
    std::array<std::shared_ptr<Sprite>, 4> buttons;
    std::shared_ptr<CvString> caption;
    ActionRun fade;
    Choice choice = Choice::none;
    Scene scene = Scene::hidden;
    float timer = 0, flickerTimer = 0;
    int selected = 0, strike = 0;
    bool flicker = false;

    void next(Scene following);
    void flickerLogo(float dt, std::uint8_t dark, std::uint8_t light);
    void startFlash();
    void showMenu();
    void strikeLightning();
    void highlightCurrentButton();
};
