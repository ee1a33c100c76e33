#pragma once

// Where the Wasteland ends, whichever way leads there: dunes under a hazy sky. They rise from below, or lie there from
// the start. When they have come to rest, a broken moon and two planets appear.

#include "LastSection.h"
#include "ScrollingStripe.h"

class WastelandDunes : public LastSection {
protected:
    WastelandDunes();

    void rise();
    void updateSection(float dt) override;

    std::shared_ptr<SpriteBatch> machines, enemies; // from both enemy sheets

private:
    enum Phase { coming, clear, hazy, dark };

    std::shared_ptr<SpriteBatch> scenery;
    std::shared_ptr<Sprite> heaven;
    std::vector<std::shared_ptr<Sprite>> discs;                // in the sky
    std::vector<std::shared_ptr<ScrollingStripe>> haze, dunes; // from above, and from the horizon on
    float riseSeconds = 0;
};
