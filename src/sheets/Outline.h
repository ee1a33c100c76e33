#pragma once

// What the outline of a cave or a floating rock is made of: the painter fills it with rock, and in the game it stops
// the ship. Both read the same points, so that the ship dies where the picture says it does.

#include "Geometry.h"

#include <span>

namespace outlines {

// On which side of a line the rock lies, clockwise from above.
enum RockSide { noRock, above, aboveRight, right, belowRight, below, belowLeft, left, aboveLeft };

// One corner of a chain of lines, in tiles: columns to the right, rows down. It ends the line from the corner before
// it; one without rock begins a new chain.
struct Corner {
    float column, row;
    RockSide rock = noRock;
};

// One of the tile maps that a long cave is cut into.
struct Map {
    const char* file;
    int column, row; // of its top left corner in the cave
    int columns, rows;
    bool inFront = false;
};

// A solid body that floats free: closed outlines in px from the middle of its picture, y up. The inner one, which no
// picture shows, catches whoever has got in between two ticks.
struct Shape {
    std::span<const Vec2> outer, inner;
};

}
