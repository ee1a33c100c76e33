#include "parts.h"

#include "Fonts.h"

using namespace sheets::main;

namespace {
void label(Canvas& canvas, std::string_view text, Rgb color) {
    constexpr Lettering bold{8, 10, 2, 1};
    int left = (canvas.width() - widthOf(text, bold)) / 2;
    write(canvas, left, 1, text, color, bold);
    canvas.recolor([&](Rgb c, int, int y) { return y < 5 ? mix(c, 0xffffff, 0.5f) : c; });
    canvas.outline(0x10102c);
}
}

void paintFonts(SpriteSheet& sheet) {
    sheet.paint(font16x18, [](Canvas& c) { paintFont(c, 16, {14, 16, 4, 2}); });
    sheet.paint(font12x12, [](Canvas& c) { paintFont(c, 12, font12Letters); });
    // The second row's only glyph lies half under the item capsule: it has to be narrow.
    Canvas dollar(8, 18);
    writeMetal(dollar, 1, 1, "$", {6, 16, 2, 0}, fontMetal);
    sheet.picture().copy(dollar, static_cast<int>(font16x18.x), static_cast<int>(font16x18.y) + 21);

    sheet.paint(font6x8Digits, [](Canvas& canvas) {
        constexpr std::string_view digits = "0123456789.";
        for (std::size_t i = 0; i < digits.size(); ++i) {
            Canvas glyph(6, 8);
            write(glyph, 1, 1, digits.substr(i, 1), 0x080814);
            write(glyph, 0, 0, digits.substr(i, 1), 0xffffff);
            canvas.copy(glyph, static_cast<int>(i) * 7, 0);
        }
    });

    sheet.paint(label500[0], [](Canvas& c) { label(c, "500", 0xd8e0f0); });
    sheet.paint(label500[1], [](Canvas& c) { label(c, "500", 0xffc020); });
    sheet.paint(labelExtraLife[0], [](Canvas& c) { label(c, "1UP", 0xd8e0f0); });
    sheet.paint(labelExtraLife[1], [](Canvas& c) { label(c, "1UP", 0x40e050); });
}
