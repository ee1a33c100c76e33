#pragma once

// A wall of clouds that rises through the screen: five rows that stream to one side, fold together in the middle and
// spread again. From the nearest row a curtain of wind hangs in front of ship and enemies. One row after the other
// flashes.

#include "ScrollingStripe.h"

#include <vector>

class PlanetB_OpposingWinds_CloudGroup {
public:
    // So many seconds take the clouds of the farthest row across the screen.
    PlanetB_OpposingWinds_CloudGroup(SpriteBatch& back, SpriteBatch& front, float seconds, ScrollDirection wind, int z);

    void startMovement();
    bool readyToAppear() const { return !clouds->visible(); }
    bool movementIsEnding() const;
    Rect getWindRect() const; // in the play field, hanging from its top; empty while the wall is away
    void tick(float dt);

private:
    void setVisible(bool visible);
    void setLit(bool on);

    std::shared_ptr<Sprite> clouds, curtain;
    std::vector<std::shared_ptr<Sprite>> rows; // each carries its stripe
    std::vector<std::shared_ptr<ScrollingStripe>> stripes;
    ActionRun rise;
    std::size_t flashingRow = 0;
    bool lit = false;
    float rowClock = 0, flickerClock = 0;
};
