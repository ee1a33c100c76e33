/*
 * Paints the two outer pages of the manual. Both start with the same kind of night sky from
 * another seed, lay their pictures and words over it, and end with the strip of binding cloth,
 * which therefore covers whatever reaches into the fold. The front has its fold at the left and
 * the back at the right.
 */
#include "Page.h"

#include "Logo.h"
#include "PlayerShip.h"
#include "Worlds.h"
#include "sheet_main.h"

namespace {
void night(Canvas& canvas, int seed) {
    static const Ramp gas{0x03040f, 0x070b28, 0x0d1446, 0x1b2064, 0x402c80, 0x84409c, 0xd06c98};
    forEachRow(canvas.height(), [&](int y) {
        for (int x = 0; x < canvas.width(); ++x) {
            float u = static_cast<float>(x) / 110, v = static_cast<float>(y) / 70;
            // One noise shifts the place where the other is read, which bends the gas into swirls.
            // The seed is moved by 3 so that the two don't run alike.
            float bend = clouds(u, v, 2, seed + 3);
            canvas.paint(x, y,
                         gas.pick((clouds(u + bend, v * 1.4f - u * 0.6f + bend, 5, seed) - 0.42f) * 2.3f, x, y, 0.9f));
        }
    });
    stars(canvas, 240, seed, 0x90a8f0);
}

// The linen of the book's back shows along the fold.
void binding(Canvas& canvas, bool right) {
    // Counts from the fold inward, whichever side it is on, and darkens from 0.62 to 0.14 over
    // seven columns.
    for (int y = 0; y < canvas.height(); ++y)
        for (int i = 0; i < 7; ++i)
            canvas.paint(right ? i : canvas.width() - 1 - i, y,
                         coverCloth.pick(0.62f - static_cast<float>(i) * 0.08f, i, y, 0.5f));
}
}

void frontCover(Page& page) {
    Canvas& c = page.canvas;
    night(c, 12);
    paintWorld(c, World::planet, {322, 196}, 74);
    paintWorld(c, World::ice, {52, 176}, 13);
    paintWorld(c, World::fire, {106, 214}, 19);
    paintWorld(c, World::water, {240, 118}, 10);
    paintWorld(c, World::wasteland, {30, 114}, 9);
    paintWorld(c, World::metropolis, {372, 108}, 12);
    // The ship comes out of the depth, engine burning.
    Canvas ship(c.width(), c.height());
    Pose pose = rolled(34).then(swung(38)).then(turned(-24)).then(sized(3.1f));
    flame(ship, {116, 128}, {20, 88}, 22, ramps::coldFire, 0.3f);
    draw(ship, playerShipModel(), {.pose = pose, .origin = {186, 160}});
    ship.outline(0x0a0a20);
    c.stamp(ship, 0, 0);
    c.stamp(logo(), 14, 8);
    // The dark copy lies one pixel lower and further right and has to be written first, as a
    // shadow.
    write(c, 138, 100, "INSTRUCTION MANUAL", 0x0a0a1c, smallLetters);
    write(c, 137, 99, "INSTRUCTION MANUAL", 0xffe08c, smallLetters);
    write(c, 16, 228, "QUILLMERE", 0xb0c4f0);
    c.polygon({{132, 231.5f}, {138, 227}, {138, 236}}, 0xffe08c); // which way to push
    write(c, 143, 228, "TURN THE PAGE", 0xffe08c);
    binding(c, true);
}

void backCover(Page& page) {
    Canvas& c = page.canvas;
    night(c, 31);
    int left = page.left();
    auto line = [&](int y, std::string_view words, Rgb color) { write(c, left, y, words, color); };
    writeMetal(c, left, 14, "ALL FOR A NUMBER", {11, 14, 3, 2}, flatLetters(ramps::gold, 0x0a0a1c));
    line(38, "CLEAR A WORLD AND IT IS GRADED: HOW MANY YOU SHOT DOWN,", 0xdce4f8);
    line(48, "AND HOW OFTEN YOU CAME BACK IN PIECES.", 0xdce4f8);
    using namespace sheets::main;
    int x = left - 4;
    for (Rect badge : {rankBadgeS, rankBadgeA, rankBadgeB, rankBadgeC, rankBadgeD, rankBadgeE, rankBadgeF}) {
        Canvas picture = page.album.cut("main", badge);
        int size = badge == rankBadgeS ? 60 : 48;
        // Taking off half the size keeps all badges centered on row 88: the large S covers rows 58
        // to 117, the others 64 to 111. The next one starts three pixels after the last.
        c.stamp(picture.scaled(size, size), x, 88 - size / 2);
        x += size + 3;
    }
    line(122, "OVER 2000 POINTS YOU MAY SIGN YOUR NAME, AND THE SCORE", 0xdce4f8);
    line(132, "TRAVELS HOME TO THE LISTS OF ALL PILOTS. EVERY DIFFICULTY", 0xdce4f8);
    line(142, "HAS A LIST OF ITS OWN. NOBODY WILL EVER KNOW WHICH ONE", 0xdce4f8);
    line(152, "YOU TELL YOUR FRIENDS ABOUT.", 0xdce4f8);
    line(162, "NO SCORES TO BE HAD? NAME THEIR SERVER IN THE SETTINGS.", 0xdce4f8);
    Canvas name = logo().scaled(185, 45);
    c.stamp(name, left + (Page::width - 185) / 2, 177);
    line(228, "MADE BY QUILLMERE. NO WORLDS WERE KEPT.", 0x8ca0d8);
    binding(c, false);
}
