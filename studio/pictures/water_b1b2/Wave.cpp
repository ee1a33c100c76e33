#include "Battleship.h"
#include "parts.h"

using namespace sheets::water_b1b2;

namespace {
// Seen from the front: a crest that breaks over a hollow, and below it the wall of water, drawn up in long streaks. Its
// shoulders slope down to the sea. The game turns it over in every frame: only its foam may differ at both sides.
void paintTsunami(Canvas& canvas) {
    static const Ramp wall{0x040e22, 0x0a2038, 0x10384e, 0x185266, 0x27707a, 0x4a9490, 0x8cc0ae, 0xd4e4cc, 0xfffbe8};
    static const Ramp foam{0x4a8490, 0x7cacae, 0xb0ccc4, 0xdce8da, 0xfffbee, 0xffffff};
    float half = canvas.middle().x;
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float px = static_cast<float>(x) + 0.5f, py = static_cast<float>(y), mirrored = std::fabs(px - half);
            float side = mirrored / half, slope = ramped(0.22f, 1, side);
            float hill = 130 * slope * slope * (3 - 2 * slope);
            float crest = 5 + hill + (clouds(mirrored / 15, 2, 2, 5) - 0.5f) * 12 * (1 - side * 0.5f);
            float spray = (clouds(mirrored / 4, py / 4, 2, 9) - 0.5f) * 9, down = py - crest; // px below the crest
            if (down + spray < 0)
                continue;
            float boiling =
                (clouds(mirrored / 5, py / 5, 3, 2) - 0.5f) * 0.7f + (clouds(px / 5, py / 5, 2, 4) - 0.5f) * 0.2f;
            // It runs out over the sea in tongues
            float end = 138 - clouds(mirrored / 8 + 3, 1, 3, 15) * 13, toEnd = end - py;
            if (toEnd < 0)
                continue;
            // The lip hangs over in tongues, as far as the shoulders; behind it lies the shade of the hollow
            float lip = (9 + clouds(mirrored / 7, 1, 3, 8) * 20 + (clouds(mirrored / 2.6f, py / 8, 1, 3) - 0.5f) * 5)
                        * (1 - slope * 0.85f);
            if (down < lip) {
                float curl = down / lip, light = 0.94f - curl * curl * 0.5f + boiling - slope * 0.9f;
                canvas.put(x, y, pixelOf(foam.pick(light, x, y, 0.25f)));
                continue;
            }
            // Streaks run up the wall and bend towards the middle
            float below = down - lip, bent = mirrored * (1 + below / 300);
            float streak = clouds(bent / 3.4f + 40, py / 30, 3, 6) - 0.5f;
            float light = 0.06f + ramped(0, 74, below) * 0.36f + streak * 0.5f;
            light += std::max(ridges(bent / 13 + 7, py / 24, 2, 4) - 0.74f, 0.0f) * 1.6f; // veins of foam
            // It breaks once more at its foot
            float foot = py - 122 + boiling * 24;
            canvas.put(x, y,
                       pixelOf(foot > 0 ? foam.pick(0.2f + foot * 0.06f - ramped(5, 0, toEnd) * 0.5f, x, y, 0.25f)
                                        : wall.pick(light, x, y, 0.2f)));
        }
}

// The same ship as before, a mile away: bow down, its stern on fire.
void paintWreck(Canvas& canvas, const Canvas& ship, int frame) {
    canvas.stamp(ship, 0, 0);
    for (int i = 0; i < 5; ++i) {
        float x = 7 + static_cast<float>(i) * 4.5f, root = 12 + chance(i, 1, 3) * 12;
        float reach = chance(i, frame, 7, 10, 17);
        flame(canvas, {x, root}, {x + chance(i, frame, 4, -3, 3), std::max(root - reach, 0.0f)}, 7, ramps::fire,
              static_cast<float>(frame) / 4, i);
    }
    for (Vec2 hit : {Vec2{18, 34}, {12, 48}})
        glow(canvas, hit, 4 + static_cast<float>(frame % 2), 5, 0xff8020, 0.8f);
}

// The left half of a fountain; the axis is its right edge.
void paintSplash(Canvas& canvas, int step) {
    constexpr float rise[] = {0.55f, 0.85f, 1, 0.9f, 0.8f, 0.42f}, spread[] = {12, 16, 20, 29, 38, 45};
    constexpr float dense[] = {1, 1, 0.95f, 0.74f, 0.52f, 0.3f};
    float wide = static_cast<float>(canvas.width()), high = static_cast<float>(canvas.height());
    float time = static_cast<float>(step);
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float off = wide - static_cast<float>(x) - 0.5f, up = (high - static_cast<float>(y) - 0.5f) / high;
            // Jets fan out from the foot, and fall over at their tips
            float root = off / (0.35f + up * 0.9f) / spread[step],
                  jet = clouds(root * 7 + 3, up * 1.4f - time * 0.4f, 2, 5);
            float top = rise[step] * (1 - root * root * 0.55f) * (0.46f + jet * 0.62f);
            float foot = std::sqrt(std::min(up / 0.14f + 0.08f, 1.0f)); // it rises out of the waves
            float body = std::min((top - up) * 5, (foot - root) * 3);
            float drops = clouds(off / 2.6f + 9, up * high / 2.6f + time * 3, 2, 6 + step);
            if (body <= 0 || drops > dense[step] * 0.62f + body * 0.35f + 0.08f)
                continue;
            float light = 0.55f + jet * 0.5f - root * 0.22f + (drops - 0.5f) * 0.5f - up * 0.06f;
            static const Ramp water{0x6c98ac, 0x98bcc8, 0xc0dce0, 0xe4f4f4, 0xffffff};
            canvas.put(x, y, pixelOf(water.pick(light, x, y, 0.3f), step > 3 ? 0.85f : 1));
        }
}

void paintLine(Canvas& canvas) {
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float along = static_cast<float>(x) / static_cast<float>(canvas.width() - 1);
            float thick = 0.4f + along * along * 3.4f * std::sqrt(std::max(1 - std::pow(along, 12.0f), 0.0f));
            float off = std::fabs(static_cast<float>(y) - 4.5f);
            canvas.put(x, y, pixelOf(0xffffff, clamp01(thick - off + 0.3f) * along * along));
        }
}
}

void paintWave(SpriteSheet& sheet) {
    sheet.paint(tsunamiWave, paintTsunami);
    // Shorter than it is: it points at the viewer. What is left of its colours is set apart again.
    Canvas far = battleship::paint().scaled(65, 24), upright(66, 66);
    far.recolor([](Rgb color, int, int y) {
        return (y < 15 ? water::armour : water::redLead)
            .step(static_cast<int>(brightness(color) * (y < 15 ? 9.5f : 14)) + 1);
    });
    upright.stamp(far, 0, 21);
    Canvas ship = upright.rotated(-90).cut(17, 0, 32, 66);
    ship.outline(painter::darkRim);
    sheet.paintEach(fallingBattleship, [&](Canvas& canvas, int frame) { paintWreck(canvas, ship, frame); });
    sheet.paintEach(impactSplash, paintSplash);
    sheet.paint(pressureLine, paintLine);
}
