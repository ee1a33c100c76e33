#pragma once

// The sea of lava: a burning coast in the haze on the horizon and rows of waves, the nearer the faster. Bubbles burst
// on them, and rafts of crust drift by. Its origin is the top left corner of the screen.

#include "ScrollingStripe.h"

#include <array>
#include <vector>

class LavaSea : public SpriteBatch {
public:
    static constexpr int numberOfLines = 16;

    LavaSea();

    void begin();                     // to bubble
    void sendRafts();                 // called every tick: what has drifted by comes again
    void setVisibleLines(int number); // from the horizon on
    void sinkCoast(float seconds);    // behind the horizon: only haze is left on it

private:
    struct Bubble {
        std::shared_ptr<Sprite> sprite;
        int picture;
    };

    std::shared_ptr<ScrollingStripe> coast;
    std::vector<std::shared_ptr<ScrollingStripe>> lines;
    std::array<std::shared_ptr<Sprite>, 2> rafts;
    std::vector<Bubble> bubbles;
    Timer bubbling{*this, [this](float) { updateBubbles(); }};

    std::shared_ptr<Sprite> makeRaft(int number);
    void updateBubbles();
    void rise(Bubble& bubble);
};
