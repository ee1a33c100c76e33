#pragma once

// The air of a world: a band of its colour that rises over the screen when the ship dives into it, and sinks when the
// ship leaves. Wisps of cloud rush by in it, and where it meets the world's sky it takes that one's colour. The hub
// moves it.

#include "GameTypes.h"
#include "Sprite.h"

#include <vector>

class Atmosphere : public Sprite {
public:
    explicit Atmosphere(const std::shared_ptr<Texture>& texture);

    // Its colour and height, for what comes next.
    void prepareArrival(_typeStage world, bool beginner);
    void prepareDeparture(_typeStage world);
    float height() const { return contentSize().height * scaleY(); }

    void appear(float top); // its upper edge, above the bottom of the screen
    void move(float up, float seconds);
    bool hasMoved() const { return journey.done(); }
    void thinOut(float seconds); // the last cloud is gone by then

    // After so long it takes the colour of the sky below it, or begins with that and takes its own.
    void meetSky(float after, float seconds);
    void leaveSky(float after, float seconds);

private:
    std::vector<std::shared_ptr<Sprite>> clouds;
    ActionRun journey;
    Color air, lowest;

    void setAir(Color color, float scale);
    void setAir(Color color, float scale, Color overTheWorld);
};
