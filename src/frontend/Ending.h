#pragma once

// What the player sees when the game is won: an epilogue scrolls by, then the credits and a thank-you. A BEGINNER gets
// a short one, and is told that there is more.

#include "FrontEndScreen.h"

#include <string_view>

struct _CvFontInfo;

class Ending : public FrontEndScreen {
public:
    explicit Ending(bool beginner);
    static std::shared_ptr<Ending> create(bool beginner); // in the main batch

    void playEnding();
    bool isFinished() const { return finished; }

    void tick(float dt) override;

private:
    // What follows one after the other, each after some seconds.
    struct Step {
        float wait;
        void (Ending::*work)();
        float fade = 0; // while it waits: 1 lets the screen appear, -1 vanish
    };
    static const Step fullSteps[], beginnerSteps[];

    const Step* step;
    std::shared_ptr<Node> scroll;
    float textHeight = 10, timer = 0;
    bool finished = false;

    void addLine(std::string_view line);
    void addText(std::string_view text, const _CvFontInfo& font, Color color, Vec2 position);

    void startScroll();
    void creditsScreen1Config();
    void thanksScreenConfig();
    void beginnerTryAgainScreenConfig();
    void nothing() {}
    void end();
};
