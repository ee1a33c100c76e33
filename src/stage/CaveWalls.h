#pragma once

// The rock of a cave that slides past the ship. It lies where the cave's outline says, as the pictures do, and follows
// the node that carries them, whose origin is the cave's top left corner. The ship crashes into it, or slides along
// where a surface lets it; shots end there. The cave's section registers it anew in every tick.

#include "CollidableArea.h"
#include "Outline.h"

#include <span>
#include <vector>

class CaveWalls {
public:
    struct Surface {
        // Behind a line there is rock: the line again, so many times, each so much deeper. So nothing slips through
        // between two ticks.
        float depth;
        int copies = 1;
        // Along its level lines the ship slides: so far out of the rock, and caught from so deep within. It slides on
        // so far beyond both ends, that the slope behind them doesn't catch a ship which the cave carries up or down.
        bool slippery = false;
        float slideOut = 0, slideDepth = 0, slideOver = 0;
    };

    explicit CaveWalls(float tileSize = 32);

    void addSurface(std::span<const outlines::Corner> chain, const Surface& surface);
    // Solid all through, in pixels; (x, y) counts to the right and down, a positive height reaches up from there.
    void addBlocks(std::span<const Rect> blocks);

    void addImpactAreas(const Node& cave);

private:
    struct Line {
        Vec2 from, to; // from the cave's top left corner, y up
        outlines::RockSide rock;
        Surface surface;
    };
    void addImpactArea(const Line& line, Vec2 origin);
    void addSolid(Vec2 corner, Vec2 other);

    float tileSize;
    std::vector<Line> lines;
    std::vector<Rect> blocks;
    CollidableWall rock, ceiling, floor; // what the ship is told by those that it touches
};
