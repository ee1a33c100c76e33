// The tunnel rushes past, so everything in it is large. Both halves of its wall begin and end with the same rib.

#include "parts.h"

using namespace sheets::metropolis_abc;
using namespace metropolis;

namespace {
constexpr Ramp concrete{0x0a0a22, 0x14143a, 0x20204e, 0x303066, 0x464684, 0x6868a4, 0x9c9cc8};
constexpr int high = 49;

void put(Canvas& canvas, int x, int y, const Ramp& ramp, float tone) {
    if (canvas.holds(x, y))
        canvas.put(x, y, pixelOf(ramp.pick(tone, x, y, 0.4f)));
}
void rib(Canvas& canvas, int left, int wide) {
    for (int y = 0; y < high; ++y)
        for (int x = 0; x < wide; ++x) {
            const float across = static_cast<float>(x) / static_cast<float>(wide - 1);
            put(canvas, left + x, y, concrete,
                x == 0          ? 0.8f
                : x == wide - 1 ? 0.04f
                                : 0.56f - across * 0.3f + (y % 12 == 5 && x > 1 && x < wide - 2 ? 0.25f : 0));
        }
}
void pipe(Canvas& canvas, int top, int thick, const Ramp& ramp, int sleeve) {
    for (int x = 0; x < canvas.width(); ++x)
        for (int y = 0; y < thick; ++y) {
            const bool collar = sleeve > 0 && x % sleeve < 4;
            put(canvas, x, top + y, ramp,
                0.66f - std::fabs((static_cast<float>(y) + 0.5f) / static_cast<float>(thick) - 0.3f) * 0.9f
                    + (collar ? 0.16f : 0));
        }
}
void wall(Canvas& canvas, int half) {
    for (int y = 0; y < high; ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            const float streak = noise(static_cast<float>(x) / 40, static_cast<float>(y) * 0.7f, 3 + half),
                        damp = noise(static_cast<float>(x) / 5, static_cast<float>(y) / 30, 7 + half);
            const bool joint = y == 15 || x % 64 == 33;
            put(canvas, x, y, concrete,
                0.3f - static_cast<float>(y) * 0.003f + (streak - 0.5f) * 0.14f - (damp > 0.66f ? 0.08f : 0)
                    - (joint ? 0.12f : 0));
        }
    pipe(canvas, 4, 5, half ? amber.darker(0.6f) : concrete, 38);
    if (half == 0) { // a niche with the way out, lit from within
        for (int y = 17; y < high; ++y)
            for (int x = 66; x < 118; ++x) {
                const bool frame = x < 69 || x > 114 || y < 20;
                const float away = length((static_cast<float>(x) - 91.5f) / 30, (static_cast<float>(y) - 24) / 24);
                put(canvas, x, y, frame ? concrete : visor,
                    frame ? (y < 18 || x < 67 ? 0.8f : 0.45f) : 0.52f - away * 0.5f);
            }
        for (int step = 0; step < 3; ++step) // chevrons point on
            for (int y = 0; y < 13; ++y)
                for (int x = 0; x < 5; ++x)
                    canvas.put(80 + step * 9 + x + (y < 7 ? y : 12 - y) / 2, 25 + y, pixelOf(amber.step(4)));
        pipe(canvas, 11, 3, chrome.darker(0.6f), 19);
    } else { // a power box, and its cables
        for (float cable = 0; cable < 3; ++cable)
            for (int x = 0; x < canvas.width(); ++x) {
                const int y = cellOf(
                    14 + cable * 4 + std::pow(std::sin(static_cast<float>(x) / 190 * 3 * pi), 2.0f) * (5 + cable * 2));
                put(canvas, x, y, concrete, 0.62f);
                put(canvas, x, y + 1, concrete, 0.02f);
            }
        for (int y = 19; y < 40; ++y)
            for (int x = 74; x < 112; ++x) {
                const bool stripes = y > 33 && y < 38 && x > 76 && x < 109;
                put(canvas, x, y, stripes ? ((x + y) % 8 < 4 ? amber : ink) : concrete,
                    stripes               ? 0.55f
                    : x == 74 || y == 19  ? 0.86f
                    : x == 111 || y == 39 ? 0.05f
                                          : 0.5f);
            }
        for (int light = 0; light < 4; ++light)
            canvas.rectangle(80 + light * 7, 24, 4, 4, (light == 2 ? coral : mint).step(light == 1 ? 2 : 4));
    }
    for (int x = 0; x < canvas.width(); ++x) { // a tube of light along the whole wall
        canvas.put(x, 1, pixelOf(rose.step(1)));
        canvas.put(x, 2, pixelOf(rose.step(3)));
        canvas.put(x, 3, pixelOf(rose.step(0)));
    }
    rib(canvas, 0, 13);
    rib(canvas, canvas.width() / 2 + 40, 9);
}

// The right edge is the wall's first rib.
void paintMouth(Canvas& canvas) {
    for (int y = 0; y < high; ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            const bool outer = x < 6, groove = x == 6 || x == 17, stripes = x > 7 && x < 16;
            float tone = x == 0 ? 0.95f : outer ? 0.7f : groove ? 0.05f : 0.5f - static_cast<float>(x) * 0.008f;
            put(canvas, x, y, stripes ? ((x + y) % 12 < 6 ? amber : ink) : concrete,
                stripes ? 0.55f : tone + (y % 16 == 8 && !outer ? -0.2f : 0));
        }
    canvas.rectangle(19, 0, 3, high, rose.step(3));
    canvas.rectangle(20, 0, 1, high, rose.step(4));
}
void paintLamp(Canvas& canvas) {
    static const Ramp beam{0xa06848, 0xe0a860, 0xffdc90, 0xfff4d0};
    const float middle = canvas.middle().x;
    for (int y = 5; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            const float down = static_cast<float>(y - 5) / 37, half = 17 + down * 37,
                        away = std::fabs(static_cast<float>(x) + 0.5f - middle) / half;
            const float light = (1 - away * away) * (1 - down) * 0.8f;
            if (light > 0.04f)
                canvas.paint(x, y, beam.blend(light), stepped(light, 6, x, y));
        }
    Model shade;
    shade.add(plate({{-22, 0}, {-16, -6}, {16, -6}, {22, 0}, {22, 4}, {-22, 4}}, 0, 8, 2), smooth(chrome));
    shade.add(box({0, -6, 5}, {14, 2, 4}, 1.6f), glowing(lamp));
    place(canvas, shade, {middle, 1});
}
}

void paintTunnel(SpriteSheet& sheet) {
    sheet.paint(tunnelWallA, [](Canvas& canvas) { wall(canvas, 0); });
    sheet.paint(tunnelWallB, [](Canvas& canvas) { wall(canvas, 1); });
    sheet.paint(tunnelMouth, paintMouth);
    sheet.paint(tunnelLamp, paintLamp);
}
