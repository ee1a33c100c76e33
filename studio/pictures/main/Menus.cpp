/*
 * Fills the named places of a sprite sheet with the menu artwork: worded buttons, a progress
 * strip's segments, key caps with their labels, and large metal letters. Each call hands the sheet
 * a place and a callback, and the callback draws on a canvas for that place. Sizes mostly come
 * from the canvas, so one callback can serve places of different width. Nothing is kept between
 * the calls except shared lettering constants and constant ramps.
 */
#include "parts.h"

#include "Buttons.h"

using namespace sheets::main;

void paintMenus(SpriteSheet& sheet) {
    constexpr Lettering large{14, 16, 4, 2}, middle{11, 14, 3, 2};
    sheet.paint(hsMenuAll, [&](Canvas& c) {
        button(c, ramps::hull, ramps::blue);
        words(c, "ALL PILOTS", large, ramps::hull);
    });
    sheet.paint(hsMenuPlate, [](Canvas& c) { button(c, ramps::hull, ramps::blue.darker(0.75f)); });
    sheet.paint(hsMenuLeave, [&](Canvas& c) {
        button(c, ramps::hull, ramps::blue);
        words(c, "BACK", middle, ramps::hull);
    });
    sheet.paint(answerYes, [&](Canvas& c) {
        button(c, ramps::white, ramps::white.darker(0.55f));
        words(c, "YES", large, ramps::white);
    });
    sheet.paint(answerNo, [&](Canvas& c) {
        button(c, ramps::white, ramps::white.darker(0.55f));
        words(c, "NO", large, ramps::white);
    });

    // Naming std::pair in the first entry fixes the list's type, and the second braces convert to
    // it. The lambda copies lit by name because C++17 cannot capture a structured binding
    // directly.
    for (auto [place, lit] : {std::pair{waitSegmentLit, true}, {waitSegmentDark, false}})
        sheet.paint(place, [lit = lit](Canvas& c) {
            static const Ramp lamp{0x0c3c84, 0x1468bc, 0x24a0e8, 0x74dcfc, 0xe0fcff};
            for (int y = 0; y < c.height(); ++y)
                for (int x = 0; x < c.width(); ++x) {
                    bool rim = y < 2 || y > c.height() - 3;
                    // Peaks at 1 on row 6 and loses a seventh per row, so row 0 gets about 0.14
                    // and row 13 gets 0. The peak does not move with the canvas height.
                    float round = 1 - std::fabs(static_cast<float>(y) - 6) / 7;
                    // The rim is tested first, so the corners belong to the two top and two bottom
                    // rows; the side columns come next and the lamp takes the rest. Brighter steel
                    // on the top and left makes the light seem to fall from there.
                    Rgb color = rim                  ? ramps::steel.step(y == 0                ? 5
                                                                         : y == 1              ? 3
                                                                         : y == c.height() - 2 ? 2
                                                                                               : 0)
                                : x == 0             ? ramps::steel.step(4)
                                : x == c.width() - 1 ? ramps::steel.step(1)
                                : lit                ? lamp.pick(round, x, y, 0.5f)
                                                     : mix(Rgb(0x080c1c), 0x18223c, round);
                    c.put(x, y, pixelOf(color));
                }
        });

    for (Rect key : {keyCap, keyCapWide})
        sheet.paint(key, [](Canvas& c) {
            // Half sizes for the box, one pixel short of the canvas on each side, which leaves
            // room for the outline.
            float x = static_cast<float>(c.width()) / 2 - 1, y = static_cast<float>(c.height()) / 2 - 1;
            Model cap;
            cap.add(box({0, 0, 0}, {x, y, 5}, 4), {.ramp = ramps::white, .shine = 0.5f, .dither = 0});
            draw(c, cap, {.shadows = false});
            // Pure white where the letter stands: the game tints both, and they have to stay apart.
            c.rectangle(6, 4, c.width() - 12, c.height() - 12, 0xffffff);
            // One column wider on both sides than the rectangle before it and one row shorter at
            // top and bottom, so together they form a field with its corners cut.
            c.rectangle(5, 5, c.width() - 10, c.height() - 14, 0xffffff);
            c.outline(0x101018);
        });
    sheet.paint(keyLabelDel, [](Canvas& c) { words(c, "DEL", {9, 12, 3, 1}, ramps::white); });
    sheet.paint(keyLabelSpace, [](Canvas& c) { words(c, "SPC", {9, 12, 3, 1}, ramps::white); });
    sheet.paint(keyLabelEnd, [](Canvas& c) { words(c, "END", {12, 14, 4, 2}, ramps::white); });
    sheet.paint(nameUnderline, [](Canvas& c) { c.fill(0xffffff); });

    // Each different letter of the two words is stored once, since only E occurs twice. The frame
    // number indexes this text, so the place must not have more than seven frames: substr throws
    // once the start passes the end.
    constexpr std::string_view gameOver = "GAMEOVR";
    sheet.paintEach(gameOverLetter, [&](Canvas& c, int i) {
        writeMetal(c, 1, 1, gameOver.substr(static_cast<std::size_t>(i), 1), {28, 28, 8, 0},
                   {.face = &ramps::red, .rim = &ramps::orange, .bevel = 2, .outline = 0x1c0418});
    });
    sheet.paintEach(countdownDot, [](Canvas& c, int i) {
        Model ball;
        ball.add(sphere({0, 0, 0}, 10), {.ramp = ramps::white, .shine = 1.5f, .dither = 0.4f});
        draw(c, ball, {.light = i ? Vec3{0.3f, 0.75f, 0.6f} : lightFromTopLeft});
        c.outline(0x101018);
    });

    sheet.paint(buttonConfirmP1, [](Canvas& c) { controllerButton(c, 1, ControllerButton::confirm); });
    sheet.paint(buttonBackP1, [](Canvas& c) { controllerButton(c, 1, ControllerButton::back); });
    sheet.paint(buttonConfirmP2, [](Canvas& c) { controllerButton(c, 2, ControllerButton::confirm); });
    sheet.paint(buttonBackP2, [](Canvas& c) { controllerButton(c, 2, ControllerButton::back); });
    sheet.paint(buttonConfirmP3, [](Canvas& c) { controllerButton(c, 3, ControllerButton::confirm); });
    sheet.paint(buttonBackP3, [](Canvas& c) { controllerButton(c, 3, ControllerButton::back); });

    // The literals decay to pointers in the pair, so words of different length fit one list.
    for (auto [place, text] :
         {std::pair{titleStart, "START"}, {titleInstructions, "INSTRUCTIONS"}, {titleHighScores, "HIGH SCORES"}})
        sheet.paint(place, [&, text = text](Canvas& c) {
            button(c, ramps::hull, ramps::blue);
            words(c, text, large, ramps::hull);
        });
    sheet.paint(titleQuit, [](Canvas& c) {
        button(c, ramps::hull, ramps::blue);
        words(c, "QUIT", {8, 11, 3, 1}, ramps::hull);
    });
}
