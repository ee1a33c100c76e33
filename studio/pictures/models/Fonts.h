#pragma once

// The game's fonts, as rows of glyphs that the game tints.

#include "Letters.h"

// Glyphs in the order in which the game counts them; '$' opens the second row of the large font.
inline constexpr std::string_view fontOrder = "ABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789 :.!'?(),";
inline constexpr Lettering font12Letters{10, 10, 2, 2};

// White above, grey below, with a dark rim: it reads on any ground.
inline constexpr Metal fontMetal = flatLetters(ramps::white, 0x0c0c14, 0);

inline Canvas fontGlyph(char letter, int width, int height, const Lettering& letters) {
    Canvas glyph(width, height);
    writeMetal(glyph, (width - letters.width) / 2, 1, {&letter, 1}, letters, fontMetal);
    return glyph;
}

inline void paintFont(Canvas& canvas, int cell, const Lettering& letters) {
    for (std::size_t i = 0; i < fontOrder.size(); ++i)
        canvas.copy(fontGlyph(fontOrder[i], cell, canvas.height(), letters), static_cast<int>(i) * (cell + 1), 0);
}
