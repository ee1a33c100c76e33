#pragma once

// Words. One alphabet with cut corners, drawn from its strokes at any size: A-Z 0-9 space : . ! ' ? ( ) , $ + -
// At 5 x 7 with a stroke of 1 it is a tiny label, at 30 pixels and in metal a title.

#include "Canvas.h"

#include <string_view>

struct Lettering {
    int width = 5, height = 7; // of one letter
    int stroke = 1;
    int gap = 1; // between letters
};

inline constexpr Lettering tinyLetters{5, 7, 1, 1};
inline constexpr Lettering smallLetters{6, 8, 2, 1};

int widthOf(std::string_view text, const Lettering& letters);

void write(Canvas& canvas, int x, int y, std::string_view text, Rgb color, const Lettering& letters = tinyLetters);

// Big words with bevelled rims and a face that shines: titles, banners, emblems.
struct Metal {
    const Ramp* face = &ramps::steel;
    const Ramp* rim = &ramps::steel;
    float bevel = 2; // width of the slanted rim
    Rgb outline = 0x0a0a1c;
    int outlineWidth = 1;
    int depth = 0;         // how far the letters stand out, down and to the right
    float horizon = 0.55f; // where the dark line lies across the face; above 1: a plain bright face
    float dither = 0.7f;
    const Ramp* ground = nullptr; // what the face mirrors below the horizon, if not the same colours
};
// The same without a rim and without the dark line: words that are to be read.
constexpr Metal flatLetters(const Ramp& face, Rgb outline, float dither = 0.7f) {
    return {.face = &face, .rim = &face, .bevel = 0, .outline = outline, .horizon = 1.6f, .dither = dither};
}
void writeMetal(Canvas& canvas, int x, int y, std::string_view text, const Lettering& letters, const Metal& metal);
