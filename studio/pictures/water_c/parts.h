#pragma once

// The river through the jungle, painted in these parts.

#include "Painter.h"
#include "Water.h"
#include "sheet_water_c.h"

void paintJungle(SpriteSheet& sheet); // the hillside above the river, and where it ends
void paintCave(SpriteSheet& sheet);   // on the way there
void paintWater(SpriteSheet& sheet);  // waterfalls, spray and the rainbow in it
void paintLife(SpriteSheet& sheet);   // birds, and plants that rush past in front

// The game shows jungle and cave at double width: they are painted as they are seen.
inline Canvas halfWide(const Canvas& seen) {
    Canvas half(seen.width() / 2, seen.height());
    for (int y = 0; y < half.height(); ++y)
        for (int x = 0; x < half.width(); ++x)
            half.put(x, y, seen.at(x * 2 + y % 2, y)); // or the dither pattern would turn into lines
    return half;
}
