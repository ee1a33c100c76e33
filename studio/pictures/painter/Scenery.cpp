/*
 * Backdrops are worked out pixel by pixel: noise gives a brightness, a ramp turns it into a
 * colour, and canvas.paint lays it over what is there, so the order of calls decides what lies in
 * front. Where the left and right edges must join, the noise gets a period of whole cells across
 * the width and horizontal distances are wrapped. cloudBank and cloud first gather a list of balls
 * and then leave the painting to paintBillows, which tells them apart by whether it is given a
 * wrapping width. The random choices hang on the seed that is passed in.
 */
#include "Scenery.h"

namespace painter {
void sky(Canvas& canvas, const Ramp& ramp, float streaks, int seed) {
    int width = canvas.width(), height = canvas.height();
    // The noise repeats after this many cells, and x is scaled to run through just that many over
    // the width. At 480 pixels there are 8 cells, 60 pixels long but 14 rows high, which stretches
    // the clouds into bands.
    int period = std::max(2, width / 60);
    forEachRow(height, [&](int y) {
        for (int x = 0; x < width; ++x) {
            float down = (static_cast<float>(y) + 0.5f) / static_cast<float>(height);
            // The noise is centred on zero so that streaks shift the colours up as much as down;
            // without streaks it is not computed at all.
            float band = streaks > 0
                             ? clouds(static_cast<float>(x) * static_cast<float>(period) / static_cast<float>(width),
                                      static_cast<float>(y) / 14.0f, 5, seed, period)
                                   - 0.5f
                             : 0;
            canvas.paint(x, y, ramp.pick(down + band * streaks, x, y, 1));
        }
    });
}

void stars(Canvas& canvas, int count, int seed, Rgb tint) {
    for (int i = 0; i < count; ++i) {
        // The second argument keeps place, height and light of one star independent of each other.
        int x = static_cast<int>(chance(i, 1, seed) * static_cast<float>(canvas.width()));
        int y = static_cast<int>(chance(i, 2, seed) * static_cast<float>(canvas.height()));
        float light = chance(i, 3, seed);
        // Squaring the light makes faint stars the common ones: a light of 0.5 gives an opacity of
        // 0.44, and just the top of the range comes near 1. Brighter stars are also whiter.
        canvas.paint(x, y, mix(tint, 0xffffff, light), 0.25f + 0.75f * light * light);
        // About one star in 25 is bright enough to get four faint arms.
        if (light > 0.96f)
            for (auto [dx, dy] : {std::pair{1, 0}, {-1, 0}, {0, 1}, {0, -1}})
                canvas.paint(x + dx, y + dy, tint, 0.4f);
    }
}

void deepSpace(Canvas& canvas, float size, int seed) {
    static const Ramp gas{0x02030e, 0x060a24, 0x0c1440, 0x1a1f60, 0x382c80, 0x6c44a0};
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            // Adding half of u to v shears the noise, so the veils lie aslant; the factor 0.57
            // makes them flatter than they are long.
            float u = static_cast<float>(x) / size, v = static_cast<float>(y) / (size * 0.57f) + u * 0.5f;
            // Noise of 0.42 falls on the dark start of the ramp and 0.6 at about 0.4, which leaves
            // wide dark gaps between the veils.
            canvas.paint(x, y, gas.pick((clouds(u, v, 5, seed) - 0.42f) * 2.2f, x, y, 0.9f));
        }
    // The stars come after the gas, which would cover them otherwise. Their number follows the
    // area: 640 by 360 pixels get 886.
    stars(canvas, canvas.width() * canvas.height() / 260, seed, 0x90a8f0);
}

void plating(Canvas& canvas, const Ramp& metal, int size, float light) {
    // Plates are three times as long as high. The pattern joins at the sides when the canvas width
    // is a multiple of this.
    int length = size * 3;
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            int down = y % size, along = x % length;
            // The first chance is taken from the plate's column and row, so a whole plate shares
            // one shade, up to 0.06 off; the noise adds stains that run on across the joints.
            float tone = light + (chance(x / length, y / size, 3) - 0.5f) * 0.12f
                         + (noise(static_cast<float>(x) / 40, static_cast<float>(y) / 30, 5) - 0.5f) * 0.2f;
            // The tests go from the joint inwards, and the first that fits wins: a dark groove, a
            // bright edge beside it, then the bolts. With size 16 the bolts sit in rows 3 and 13
            // and columns 4 and 44 of a plate 48 long.
            if (down == 0 || along == 0)
                tone -= 0.16f;
            else if (down == 1 || along == 1)
                tone += 0.1f;
            else if ((down == 3 || down == size - 3) && (along == 4 || along == length - 4))
                tone += 0.25f; // bolts
            canvas.paint(x, y, metal.pick(tone, x, y, 0.6f));
        }
}

void sea(Canvas& canvas, const Ramp& ramp, float phase, int seed) {
    float width = static_cast<float>(canvas.width()), height = static_cast<float>(canvas.height());
    forEachRow(canvas.height(), [&](int row) {
        float near = (static_cast<float>(row) + 0.5f) / height;
        // The distance runs from about 371 at the horizon down to 24 at the lower edge; the added
        // 0.07 keeps it finite in the first row.
        float away = 26 / (near + 0.07f); // rows crowd together towards the horizon
        // Waves of three sizes; each is seen at its own distance.
        auto waves = [&](float x, float y) {
            float sum = 0, total = 0;
            for (int size = 0; size < 3; ++size) {
                // The period doubles with each size, so a higher size means finer waves: 10, 20
                // and 40 cells on a canvas 640 wide. Being whole numbers, they let the water join
                // at the sides.
                int period = std::max(2, static_cast<int>(std::lround(width / 64)) << size);
                // The finest waves weigh most at the horizon, the middle ones near 0.45 and the
                // broadest near 0.91. At the horizon the weights are 0.12, 0.2 and 1 from broad to
                // fine; the floor of 0.12 keeps every size faintly present.
                float weight = std::max(0.12f, 1 - std::fabs(near * 2.2f - static_cast<float>(2 - size)) * 0.8f);
                // The waves sway to and fro by a sine of the phase, which is why phase 1 meets
                // phase 0 again. A third of a turn between the sizes keeps them from moving in
                // step.
                float drift = std::sin((phase + static_cast<float>(size) / 3) * 2 * pi) * 0.35f;
                sum += weight
                       * clouds(x / width * static_cast<float>(period) + drift,
                                y * 0.55f * static_cast<float>(size + 1) + drift, 2, seed + size * 9, period);
                total += weight;
            }
            // Dividing by the weights keeps the result in the range of the noise, which the fixed
            // thresholds for glints below rely on.
            return sum / total;
        };
        for (int x = 0; x < canvas.width(); ++x) {
            float px = static_cast<float>(x) + 0.5f, wave = waves(px, away);
            // A second sample a little farther off gives the slope by difference, so waves runs
            // twice for each pixel.
            float slope = (waves(px, away + 0.12f) - wave) * 4; // faces towards the horizon catch the sky
            float light = 0.42f - near * 0.14f + slope * 1.1f + (wave - 0.5f) * 0.7f;
            // A glint needs both a high wave and enough slope; either alone would spread the light
            // over whole areas.
            if (wave > 0.64f && slope > 0.06f)
                light += 0.3f;
            canvas.paint(x, row, ramp.pick(light, x, row, 0.5f));
        }
    });
}

void mountains(Canvas& canvas, const Range& range) {
    int width = canvas.width(), height = canvas.height();
    float pitch = static_cast<float>(range.peaks) / static_cast<float>(width); // cells for each pixel
    // The width times this is range.peaks, the same number that ridges gets as its period, so the
    // crest line meets itself at the sides.
    std::vector<float> top(static_cast<std::size_t>(width));
    float low = 1e9f, high = -1e9f;
    for (int x = 0; x < width; ++x) {
        float crest = ridges(static_cast<float>(x) * pitch, 0.5f, 6, range.seed, range.peaks);
        top[static_cast<std::size_t>(x)] = crest;
        low = std::min(low, crest);
        high = std::max(high, crest);
    }
    // The raw crests are stretched so that the highest lands on range.crest and the lowest on
    // range.foot, whatever the seed gave. Rows count downwards: with 0.1 and 0.7 on a height of
    // 200 they are rows 20 and 140.
    for (float& crest : top)
        crest = mix(range.foot, range.crest, (crest - low) / (high - low)) * static_cast<float>(height);
    // Columns beyond either side wrap around, which the slope needs near the edges. The width is
    // added because % keeps the sign: column -4 of 320 becomes 316.
    auto topAt = [&](int x) { return top[static_cast<std::size_t>(((x % width) + width) % width)]; };
    // The face is folded rock: a second landscape of ridges, bent so that its folds run down and apart from the peaks.
    int folds = range.peaks * 3;
    // Must stay in step with folds: both are three times the value used for the crest, so the face
    // repeats over the same width.
    float fine = pitch * 3;
    auto face = [&](float x, float y) {
        float u = x * fine, v = y * fine;
        float bend = clouds(u, v * 0.5f, 3, range.seed + 40, folds) - 0.5f;
        // The small factor on v stretches the folds downwards, and the bend pushes both
        // coordinates so that they do not run straight.
        return ridges(u + bend * 0.9f, v * 0.42f + bend * 0.8f, 5, range.seed + 60, folds);
    };
    // Here forEachRow counts columns, because everything below the crest depends on the height of
    // its own column.
    forEachRow(width, [&](int x) {
        float px = static_cast<float>(x), slope = (topAt(x + 4) - topAt(x - 4)) / 8;
        for (int y = std::max(0, static_cast<int>(topAt(x))); y < height; ++y) {
            float py = static_cast<float>(y), deep = py - topAt(x), down = deep / static_cast<float>(height);
            // The face is compared between two points on a slant from upper left to lower right.
            // Dividing by fine undoes the scale of the noise, so the relief keeps its strength for
            // other widths or numbers of peaks.
            float fold = face(px, py), side = (face(px + 1.5f, py + 1) - face(px - 1.5f, py - 1)) / fine * 0.026f;
            // Ground that falls to the right is darkened, but this follows the crest line and so
            // fades out within 50 rows, where the folds take over.
            float light = 0.44f + (side * 1.5f + (fold - 0.55f) * 0.4f) * range.contrast
                          - slope * 0.2f * range.contrast * ramped(50, 0, deep) - 0.22f * down;
            if (deep < 1.5f)
                light += 0.2f * range.contrast;
            const Ramp* ramp = range.rock;
            float rise = ramped(range.foot, range.crest, topAt(x) / static_cast<float>(height));
            // The snow reaches deeper on high peaks: with side 0 and fold 0.4 it covers 0.225 of
            // the height below the highest peak but 0.05 below the lowest pass. The fold and side
            // terms make its lower border ragged.
            if (range.snow && down < (0.1f + 0.35f * rise) * (0.5f + side * 2 + (fold - 0.4f) * 1.5f)) {
                ramp = range.snow;
                light += 0.14f;
            }
            // Haze grows with the row on the canvas, not with the depth below the crest, so peaks
            // and valleys sink into it at one level.
            float haze = range.hazeStrength * ramped(0, static_cast<float>(height) * 0.9f, py);
            canvas.paint(x, y, mix(ramp->pick(light, x, y, 0.6f), range.haze, stepped(haze, 8, x, y)));
        }
    });
}

namespace {
// Clouds are heaps of balls, the nearer ones lower; each is lit from the top left and frayed by noise.
struct Billow {
    Vec2 at;
    float radius;
};

// Balls are painted in list order, later ones over earlier ones. An around above zero is the width
// after which noise and balls repeat; zero means a single cloud with no wrapping. The opacity is
// asked for each pixel, and a body may be left out.
void paintBillows(Canvas& canvas, const std::vector<Billow>& billows, const Ramp& ramp, float size, int seed,
                  float around, float softness, const std::function<float(float x, float y)>& opacity,
                  const std::function<float(float x, float y)>& body = nullptr) { // how deep a place lies in it
    // About three cells to a billow, rounded to a whole number so that the noise closes: a width
    // of 320 with size 32 gives 30 cells. The pitch is then derived from the rounded number.
    int period = around > 0 ? std::max(1, static_cast<int>(std::lround(around / size * 3))) : 0;
    float pitch = period > 0 ? static_cast<float>(period) / around : 3 / size;
    forEachRow(canvas.height(), [&](int y) {
        for (int x = 0; x < canvas.width(); ++x) {
            float px = static_cast<float>(x) + 0.5f, py = static_cast<float>(y) + 0.5f;
            float fray = clouds(px * pitch, py * pitch, 4, seed + 3, period) - 0.5f, light = 0, covered = 0;
            if (body) { // what shows between the billows
                light = 0.16f + fray * 0.5f;
                covered = clamp01((body(px, py) + fray * size * 0.5f) / 3);
            }
            for (const Billow& billow : billows) {
                float dx = px - billow.at.x, dy = py - billow.at.y;
                if (around > 0)
                    dx -= std::round(dx / around) * around;
                dx /= billow.radius;
                dy /= billow.radius;
                // This is 1 in the middle of a ball and 0 at its rim, before the noise pushes the
                // rim in or out.
                float rest = 1 - dx * dx - dy * dy + fray * 0.9f;
                if (rest <= 0)
                    continue;
                float lit = 0.5f - dx * 0.2f - dy * 0.36f + fray * 0.45f, edge = clamp01(rest / softness);
                // Where nothing is covered yet, the ball sets the light outright. Blending there
                // would mix in the starting light of 0 and leave a dark seam around it.
                light = mix(light, lit, covered > 0 ? edge : 1);
                covered = std::max(covered, edge);
            }
            float whole = covered * opacity(px, py);
            // Opacity is rounded up to fifths after dithering, which gives flat steps instead of a
            // smooth blur; a whole of 0.5 with a dither of 0 becomes 0.6. Nearly empty pixels are
            // skipped, or rounding up would tint them.
            if (whole > 0.04f)
                canvas.paint(x, y, ramp.pick(light, x, y, 0.7f), std::ceil(whole * 5 + ditherAt(x, y) * 0.8f) / 5);
        }
    });
}
}

void cloudBank(Canvas& canvas, const CloudBank& bank) {
    float width = static_cast<float>(canvas.width()), height = static_cast<float>(canvas.height());
    // One wavy line over the width, up to 0.6 of a billow up or down. The balls and the body below
    // both use it, so the filling follows the tops.
    auto hill = [&](float x) { return (clouds(x / width * 4, 0, 2, bank.seed + 7, 4) - 0.5f) * bank.size * 1.2f; };
    std::vector<Billow> billows;
    int across = std::max(2, static_cast<int>(std::lround(width / bank.size * 1.8f)));
    int row = 0;
    // Rows lie 0.3 of a billow apart and overlap. They are added from the top down, so lower balls
    // cover upper ones, and they go on slightly past the lower edge to leave no gap there.
    for (float y = bank.top * height + bank.size * 0.45f; y < height + bank.size * 0.4f; y += bank.size * 0.3f, ++row)
        for (int i = 0; i < across; ++i) {
            float x = (static_cast<float>(i) + chance(i, row, bank.seed)) * width / static_cast<float>(across);
            float radius = bank.size * chance(i, row, bank.seed + 2, 0.24f, 0.5f);
            float middle = y + hill(x) + chance(i, row, bank.seed + 1, -0.2f, 0.2f) * bank.size;
            // Noise of 0.5 can fray a ball out to about 1.2 radii, so its middle stays 1.25 radii
            // below the edge.
            billows.push_back({{x, std::max(middle, radius * 1.25f)}, radius}); // none is cut by the upper edge
        }
    paintBillows(
        canvas, billows, *bank.ramp, bank.size, bank.seed, width, 0.45f,
        [&](float, float y) {
            return bank.opacity * (bank.openBelow ? ramped(height, height - bank.size * 0.8f, y) : 1);
        },
        [&](float x, float y) {
            return y - std::max(bank.top * height + hill(x) + bank.size * 0.45f, bank.size * 0.5f);
        });
}

void cloud(Canvas& canvas, const Ramp& ramp, int seed, float opacity) {
    float width = static_cast<float>(canvas.width()), height = static_cast<float>(canvas.height());
    std::vector<Billow> billows;
    int count = std::max(7, static_cast<int>(width / height * 7));
    for (int i = 0; i < count; ++i) {
        // Stepping by 5 mixes the order in which balls overlap: with 7 of them the places come as
        // 0, 5, 3, 1, 6, 4, 2, so neighbours are not painted in turn. The result runs from -1 to
        // 1.
        float x = (static_cast<float>(i * 5 % count) + chance(i, 1, seed)) / static_cast<float>(count) * 2 - 1;
        float room = std::sqrt(std::max(1 - x * x, 0.2f)); // less towards the ends
        float radius = height * 0.44f * room * chance(i, 2, seed, 0.6f, 1);
        // The random shift shrinks as the radius grows, so no ball reaches farther than 0.44 of
        // the height from the middle line before fraying.
        billows.push_back({{width / 2 + x * (width / 2 - height * 0.42f),
                            height / 2 + chance(i, 3, seed, -1, 1) * (height * 0.44f - radius)},
                           radius});
    }
    paintBillows(canvas, billows, ramp, height * 0.7f, seed, 0, 0.8f, [&](float x, float y) {
        // Whatever the noise does, the cloud fades out over the last 4 pixels to each edge of the
        // canvas.
        float edge = std::min({x, width - x, y, height - y});
        return opacity * ramped(0, 4, edge);
    });
}

void dunes(Canvas& canvas, const Dunes& look) {
    float wide = static_cast<float>(canvas.width());
    for (int i = 0; i < look.count; ++i) {
        // The random part stays below 1, so t still rises from dune to dune and the order from far
        // to near holds.
        float n = static_cast<float>(i), t = (n + chance(i, 1, look.seed) * 0.6f) / static_cast<float>(look.count);
        float high = mix(look.small, look.tall, t) * chance(i, 2, look.seed, 0.75f, 1.2f);
        float half = high * chance(i, 3, look.seed, 4.2f, 6), foot = mix(look.from, look.to, t);
        for (int x = 0; x < canvas.width(); ++x) {
            // Steps of the golden ratio spread the dunes over the width without a visible pattern;
            // the next line wraps the distance so that a dune crossing one side goes on at the
            // other.
            float dx = static_cast<float>(x) - n * 0.618034f * wide;
            dx -= std::round(dx / wide) * wide;
            float u = dx / half; // a long slope up on the left, a short one down on the right
            // The crest lies at u = 0.25, where both branches give 1; they fall to 0 at u = -1 and
            // u = 1.
            float top = std::round(foot - high * softly(0, 1, u < 0.25f ? (u + 1) / 1.25f : (1 - u) / 0.75f));
            float end = 1.6f - 0.6f * u * u; // where it has melted into the plain
            for (float y = std::max(top, 0.0f); std::fabs(u) < 1 && y < static_cast<float>(canvas.height()); ++y) {
                int row = static_cast<int>(y);
                // deep is 0 at the height of the crest and 1 at the foot. lee is the distance to
                // the right of the shade's border, which winds and moves left as deep grows.
                float deep = (y - foot + high) / high, lee = u - 0.25f + deep * 0.5f - std::sin(deep * 4 + n) * 0.1f;
                if (deep > end + ditherAt(x, row) * 0.3f)
                    break;
                float ripple = std::sin((y - top) * 1.3f - dx * 0.25f + std::sin(dx / 13) * 2) * 0.025f;
                // The shade narrows with depth and has no width left at end, so it closes to a
                // point.
                float tone = 0.46f + 0.1f * ramped(-1, 0.2f, u) - 0.1f * deep + ripple,
                      width = 0.75f * (1 - deep / end);
                if (lee > 0 && lee < width)
                    tone = 0.18f + 0.18f * lee / width;
                else if ((lee > -0.06f && lee <= 0) || y - top < 1.5f)
                    tone += 0.1f;
                // Over the last stretch the tone goes to a plain 0.4, so ripples and shade are
                // gone before the dithered lower border.
                tone = mix(tone, 0.4f, ramped(end - 0.5f, end, deep));
                canvas.paint(x, row,
                             mix(look.sand->pick(tone, x, row, 0.5f), look.haze,
                                 stepped(mix(look.hazeFrom, look.hazeTo, t), 10, x, row)));
            }
        }
    }
}
}
