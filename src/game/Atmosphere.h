#pragma once

// The air of a world, and the sea of clouds in it: it rises over the screen when the ship dives into it, and sinks when
// the ship leaves. Lower down it takes the colour of the world's sky. The hub moves it.

#include "GameTypes.h"
#include "Sprite.h"

#include <vector>

class ScrollingStripe;

class Atmosphere : public Sprite {
public:
    explicit Atmosphere(const std::shared_ptr<Texture>& texture);

    // Its colours and height, for what comes next.
    void prepareArrival(_typeStage world, bool beginner);
    void prepareDeparture(_typeStage world);
    float height() const { return air->scaledSize().height; }

    // With its upper edge so far above the bottom of the screen; the clouds fit a world that comes up at that speed, in
    // pixels per second, or sinks if it is negative.
    void appear(float top, float worldSpeed);
    void move(float up, float seconds);
    float top() const { return air->position().y; }
    bool hasMoved() const { return journey.done(); }

private:
    struct Row {
        std::shared_ptr<ScrollingStripe> shade, light;
    };

    std::shared_ptr<Sprite> air, lowerAir;
    std::vector<Row> clouds;
    ActionRun journey;

    std::shared_ptr<ScrollingStripe> addRow(Rect picture);
    void setAir(_typeStage world, Color color, float scale, Color overTheWorld);
};
