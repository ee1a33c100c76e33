#include "Battleship.h"
#include "parts.h"

using namespace sheets::water_b1b2;

namespace {
// Seen from the front: a wall of water, up which foam is drawn in long streaks. On one side its crest already breaks
// over a dark hollow, on the other the light shines through. Its shoulders run out into the sea.
void paintTsunami(Canvas& canvas, int frame) {
    static const Ramp wall{0x040e22, 0x081c34, 0x0c2e46, 0x114456, 0x1b5e68, 0x2f7e7c, 0x5ca898, 0xa4d0b8, 0xe6f0d4};
    static const Ramp clear{0x0c3a4c, 0x125460, 0x1c7472, 0x349888, 0x66c0a0, 0xb0e4b8, 0xf4fcd4};
    static const Ramp foam{0x1f5468, 0x467c8c, 0x7ca8ac, 0xb0ccc4, 0xdce8da, 0xfffbee, 0xffffff};
    const float wide = static_cast<float>(canvas.width()), high = static_cast<float>(canvas.height());
    // A pattern that moves up so many px in a round of all frames: what leaves fades into what comes.
    const float time = static_cast<float>(frame) / static_cast<float>(std::size(tsunamiWave));
    const auto rising = [time](float way, auto&& pattern) {
        const float leaves = pattern(time * way) - 0.5f, comes = pattern((time - 1) * way) - 0.5f;
        return (leaves * (1 - time) + comes * time) / length(1 - time, time);
    };
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            const float px = static_cast<float>(x), py = static_cast<float>(y), side = px / wide * 2 - 1;
            const float swell = 1.14f / (1 + std::pow(std::fabs(side) / 0.72f, 6.0f)) - 0.14f; // 1 to 0 at its ends
            const float crest = 18 + (1 - swell) * (high - 32) + (clouds(px / 90, 2, 3, 5) - 0.5f) * 30 * swell;
            const float down = py - crest;
            if (down < 0) { // wind tears spray off it
                const float spray = rising(9, [&](float way) { return clouds((px + py) / 5, (py + way) / 4, 2, 9); });
                if (spray > 0.07f - down / 50 + (1 - swell) * 0.1f)
                    canvas.put(x, y, pixelOf(foam.pick(0.75f + down / 30, x, y, 0.3f)));
                continue;
            }
            // It runs out over the sea in tongues, and lies in its own shade there
            const float toEnd = high - 9 - clouds(px / 30, 1, 3, 15) * 18 - py;
            if (toEnd < 0) {
                canvas.put(x, y, pixelOf(wall.step(0), clamp01(0.6f + toEnd / 12) * swell));
                continue;
            }
            // The lip falls in strands, far down where it breaks
            const float breaking =
                softly(0.36f, 0.1f, std::fabs(side + 0.2f + (clouds(px / 60, 7, 2, 31) - 0.5f) * 0.3f));
            const float strands = clouds(px / 17, 1, 3, 8);
            const float lip = (8 + strands * 12 + breaking * (10 + strands * 70)) * (0.3f + swell * 0.7f);
            const float fall = rising(-26, [&](float way) { return clouds(px / 5, (py + way) / 12, 3, 3); });
            if (down < lip * (1 + fall * 1.6f)) {
                const float curl = down / lip, light = 0.92f - curl * curl * 0.5f + fall * 2 - (1 - swell) * 0.2f;
                canvas.put(x, y, pixelOf(foam.pick(light, x, y, 0.25f)));
                continue;
            }
            const float below = down - lip;
            const float boil = rising(14, [&](float way) { return clouds(px / 13, (py + way) / 10, 3, 2); });
            const float foot = 26 + 44 * boil - toEnd; // it boils there
            if (foot > 0) {
                const float light = 0.3f + foot / 40 + boil * 0.8f - ramped(6, 0, toEnd) * 0.4f;
                canvas.put(x, y, pixelOf(foam.pick(light, x, y, 0.25f)));
                continue;
            }
            // Streaks part on their way up
            const float bent = (px - wide * 0.42f) * (1 + below / 500) + clouds(px / 50, py / 60, 2, 21) * 12;
            const float streak = rising(34, [&](float way) { return clouds(bent / 7, (py + way) / 66, 3, 6); });
            const float vein = rising(34, [&](float way) { return ridges(bent / 18, (py + way) / 80, 3, 4); });
            const float thin = (1 - breaking) * softly(76, 0, below) * (0.4f + swell * 0.6f);
            const float light = 0.16f + streak * 0.5f + below / high * 0.22f + std::max(vein - 0.25f, 0.0f) * 2.2f
                                - breaking * softly(90, 10, below) * 0.2f;
            const bool shines = thin > 0.35f + ditherAt(x, y) * 0.2f;
            canvas.put(x, y,
                       pixelOf(shines ? clear.pick(light * 0.9f + thin * 0.42f - 0.1f, x, y, 0.25f)
                                      : wall.pick(light + thin * 0.3f, x, y, 0.25f)));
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
    sheet.paintEach(tsunamiWave, paintTsunami);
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
