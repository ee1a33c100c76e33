/*
 * Paints the pieces of a box frame, a name box with its porthole and labels, a crosshair, snow and
 * the go button into the space sheet. paintSelectionFrame hands the sheet one place and one
 * painter at a time, and each painter draws from (0, 0) of the canvas it is given. The corner and
 * both edges share the tube colours, so they join without a seam. Corner, edges and porthole are
 * painted in fixed sizes, which their places in the sheet have to match.
 */
#include "parts.h"

#include "Buttons.h"

using namespace sheets::space;

namespace {
// Across the frame, from its outer rim to its inner one.
constexpr std::uint32_t tube[] = {0x10142c, 0x8c9cc8, 0xdce8f8, 0x98a8d0, 0x5c6c9c,
                                  0x38447c, 0x242c58, 0x141838, 0x4c5c90, 0x0a0c1c};

void corner(Canvas& canvas) {
    // The smallest of the three distances picks the colour, and x + y - 3 cuts off the tip: the
    // six pixels with x + y below 3 stay empty. In the last column, x = 9, it equals y, just as in
    // the edge that joins there. It ends at 9, the last index of tube.
    for (int y = 0; y < 10; ++y)
        for (int x = 0; x < 10; ++x)
            if (int way = std::min({x, y, x + y - 3}); way >= 0)
                canvas.paint(x, y, tube[way]);
    // A bolt holds the corner.
    canvas.disc(5.5f, 5.5f, 2.3f, 0x141838);
    canvas.rectangle(4, 4, 3, 3, 0x6c7cac);
    canvas.paint(4, 4, 0xffffff);
    canvas.paint(5, 4, 0xb8c8e8);
    canvas.paint(4, 5, 0xb8c8e8);
    canvas.paint(6, 6, 0x343c70);
}

// A porthole in the white ground. Shade inside makes the flat map behind it look round.
void porthole(Canvas& canvas) {
    for (int y = 0; y < 40; ++y)
        for (int x = 0; x < 40; ++x) {
            float dx = static_cast<float>(x) - 19.5f, dy = static_cast<float>(y) - 19.5f, away = length(dx, dy);
            if (away > 19.4f)
                canvas.paint(x, y, 0xffffff);
            else if (away > 17.6f)
                canvas.paint(x, y, dx + dy < 0 ? 0x585858 : 0xe0e0e0); // set into the plate
            else {
                // The shade is measured from a point 6 left of the middle and 7 above it. It
                // starts 0.62 * 18, about 11 pixels, from there and is full at about 23, so the
                // lower right lies darkest.
                float night = length(dx + 6, dy + 7) / 18;
                canvas.paint(x, y, 0x000008,
                             std::floor(clamp01((night - 0.62f) * 1.5f) * 8 + 0.5f + ditherAt(x, y)) / 9);
                if (length(dx + 7, dy + 8) < 4.5f)
                    canvas.paint(x, y, 0xffffff, length(dx + 7, dy + 8) < 2.4f ? 0.45f : 0.2f);
            }
        }
}

// The name box shows the left 59 columns. Long names have narrow letters.
void label(Canvas& canvas, std::string_view name) {
    bool isLong = name.size() > 8;
    auto lettering = [&](char letter) {
        int narrow = letter == 'I' ? 3 : std::string_view("MNTWY").find(letter) != std::string_view::npos ? 5 : 4;
        return isLong ? Lettering{narrow, 11, 1, 1} : Lettering{7, 11, 2, 1};
    };
    // Starts at -1 because the last letter has no gap after it. PLANET takes 6 * 8 - 1 = 47
    // columns and starts at x = 6; METROPOLIS takes 50 in narrow letters and starts at 4.
    int width = -1;
    for (char letter : name)
        width += lettering(letter).width + 1;
    int x = (59 - width) / 2;
    for (std::size_t i = 0; i < name.size(); ++i) {
        Lettering letters = lettering(name[i]);
        // The shadow goes first, so that the white letter covers it.
        write(canvas, x + 1, 4, name.substr(i, 1), 0x181c3c, letters);
        write(canvas, x, 3, name.substr(i, 1), 0xffffff, letters);
        x += letters.width + 1;
    }
}
}

void paintSelectionFrame(SpriteSheet& sheet) {
    sheet.paint(boxCorner, corner);
    sheet.paint(boxEdgeH, [](Canvas& canvas) {
        for (int i = 0; i < 10; ++i)
            canvas.rectangle(0, i, 10, 1, tube[i]);
    });
    sheet.paint(boxEdgeV, [](Canvas& canvas) {
        for (int i = 0; i < 10; ++i)
            canvas.rectangle(i, 0, 1, 10, tube[i]);
    });
    sheet.paint(crosshairPixel, [](Canvas& canvas) { canvas.fill(0xffffff); });
    sheet.paint(nameBoxPorthole, porthole);
    sheet.paint(staticNoise, [](Canvas& canvas) {
        // Odd rows halve x, so two neighbours share a grain there, and y / 2 tears the rows in
        // pairs.
        for (int y = 0; y < canvas.height(); ++y)
            for (int x = 0; x < canvas.width(); ++x) {
                // Snow lies in short dashes; a few rows are torn bright or dark.
                float grain = chance(x / (1 + (y & 1)), y, 3), row = chance(y / 2, 1, 9);
                canvas.paint(x, y, ramps::white.darker(0.9f).blend(grain * grain + (row - 0.5f) * 0.35f) * 0.95f);
            }
    });

    sheet.paint(goButton, [](Canvas& canvas) {
        button(canvas, ramps::hull, ramps::green);
        writeMetal(canvas, 13, 5, "GO", {14, 15, 3, 3}, flatLetters(ramps::hull, 0x0c1c18));
    });
    sheet.paint(goButtonGlow, [](Canvas& canvas) { // around the key, whose letter stays free
        for (int y = 0; y < canvas.height(); ++y)
            for (int x = 0; x < canvas.width(); ++x)
                if (float away = length(static_cast<float>(x) - 7, static_cast<float>(y) - 7); away > 6 && away < 7.6f)
                    canvas.paint(x, y, 0xffffff);
    });
    int platform = 0;
    for (Rect place : {goButtonConfirmP1, goButtonConfirmP2, goButtonConfirmP3}) {
        ++platform;
        // platform is read by reference, so this painter has to run before the next turn raises
        // it.
        sheet.paint(place, [&](Canvas& canvas) { controllerButton(canvas, platform, ControllerButton::confirm); });
    }

    // The first entry names std::pair to give the list a type that the others follow.
    for (auto [place, name] : {std::pair{worldLabelPlanet, "PLANET"},
                               {worldLabelFire, "FIRE"},
                               {worldLabelIce, "ICE"},
                               {worldLabelWater, "WATER"},
                               {worldLabelWasteland, "WASTELAND"},
                               {worldLabelMetropolis, "METROPOLIS"}})
        sheet.paint(place, [name = name](Canvas& canvas) { label(canvas, name); });
}
