#include "parts.h"

using namespace sheets::fire_c1;

namespace {
const Ramp& glowOfLava() {
    static const Ramp ramp{0x320a1e, 0x541428, 0x80202a, 0xb03824, 0xe0641e, 0xfa9430, 0xffcc68};
    return ramp;
}
const Ramp& crust() {
    static const Ramp ramp{0x0e0612, 0x200c1a, 0x381622, 0x582630, 0x80403c, 0xac6450};
    return ramp;
}

// Two lines of the swell meet in one colour: glowing at the horizon, darker towards the viewer.
float heatAt(float line) {
    return 0.2f + 0.44f * std::exp(-line / 2.8f);
}
Rgb between(int upperLine) {
    return glowOfLava().blend(heatAt(static_cast<float>(upperLine + 1)));
}

void paintShore(Canvas& canvas) {
    static const Ramp far{0x3c1432, 0x542038, 0x74303e, 0x984844, 0xbc644c};
    static const Ramp near{0x1e0c20, 0x34142a, 0x502030, 0x743436, 0x9c5040};
    float height = static_cast<float>(canvas.height());
    Rgb glow = between(-1);
    // Smoke of the volcanoes drifts to the right.
    static const Ramp smoke{0x2c1230, 0x481c38, 0x70303c, 0x9c4a40};
    for (int i = 0; i < 4; ++i)
        for (int ball = 0; ball < 9; ++ball) {
            float t = static_cast<float>(ball), x = chance(i, 1, 5) * 512 + t * 6 + chance(i, ball, 6) * 5;
            Canvas one(64, 64);
            puff(one, {32, 32}, 4 + t * 1.2f, smoke, 0.1f + t * 0.05f, i * 9 + ball);
            one.fade(0.85f - t * 0.08f);
            int left = static_cast<int>(x) - 32,
                top = static_cast<int>(height - 34 - t * 4.4f + chance(i, ball, 7) * 4) - 32;
            for (int round : {-512, 0, 512})
                canvas.stamp(one, left + round, top);
        }
    peaks(canvas, {.rock = &far,
                   .count = 9,
                   .highest = 40,
                   .lowest = 66,
                   .slope = 1.5f,
                   .gullies = 3,
                   .seed = 21,
                   .contrast = 0.7f,
                   .lava = &glowOfLava(),
                   .volcanoes = 0.4f,
                   .mist = glow,
                   .mistFrom = 52,
                   .mistTo = 84});
    peaks(canvas, {.rock = &near,
                   .count = 13,
                   .highest = 62,
                   .lowest = 78,
                   .slope = 2.6f,
                   .gullies = 4,
                   .seed = 8,
                   .contrast = 0.9f,
                   .mist = glow,
                   .mistFrom = 70,
                   .mistTo = 84});
    canvas.rectangle(0, canvas.height() - 1, canvas.width(), 1, glow);
}

// What rises from the lava hides where the sea ends: banks of it in a few steps, thinner and paler with height.
void paintFarHaze(Canvas& canvas) {
    const float height = static_cast<float>(canvas.height());
    for (int x = 0; x < canvas.width(); ++x) {
        const float px = static_cast<float>(x);
        const float low = 2 + 5 * clouds(px / 32, 2, 2, 31, 16), high = low + 2 + 8 * clouds(px / 64, 7, 3, 32, 8);
        for (int y = 0; y < canvas.height(); ++y) {
            const float up = height - static_cast<float>(y);
            if (up <= low)
                canvas.put(x, y, pixelOf(between(-1)));
            else if (up <= (low + high) / 2)
                canvas.put(x, y, pixelOf(between(-1), 0.6f));
            else if (up <= high)
                canvas.put(x, y, pixelOf(between(-1), 0.3f));
        }
    }
}

// Rafts of crust between two even seams; long and thick near the viewer, thin at the horizon.
void paintLine(Canvas& canvas, int line) {
    constexpr int floes[] = {34, 30, 26, 23, 20, 18, 16, 14, 13, 12, 11, 10, 9, 8, 7, 6};
    float near = static_cast<float>(line) / 15, width = static_cast<float>(canvas.width());
    Rgb above = between(line - 1), below = between(line);
    int count = floes[line];
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float px = static_cast<float>(x) / width * static_cast<float>(count), py = static_cast<float>(y);
            bool seam = y == 0 || y == canvas.height() - 1;
            if (seam) {
                canvas.put(x, y, pixelOf(y == 0 ? above : below));
                continue;
            }
            float swirl = clouds(px * 2, py * 0.45f + 3, 2, line * 7 + 2, count * 2) - 0.5f;
            float level = heatAt(static_cast<float>(line) + py / 9);
            Rgb color = glowOfLava().pick(level + swirl * (0.22f + near * 0.3f), x, y, 0.7f);
            float size = noise(px, 3, line * 5 + 1, count) * 0.7f + noise(px * 3, 9, line * 5 + 3, count * 3) * 0.3f;
            float half = (size - 0.4f + near * 0.02f) * (12 + near * 9),
                  middle = 4.6f + (noise(px, 7, line * 3, count) - 0.5f) * 3;
            float depth = half - std::fabs(py - middle);
            if (depth > 0) {
                float light = 0.3f + near * 0.08f + (clouds(px * 4, py * 0.6f, 2, line + 40, count * 4) - 0.5f) * 0.7f;
                if (py < middle && depth < 1)
                    light += 0.32f;
                color = mix(crust().pick(light, x, y, 0.5f), between(line), 0.42f * (1 - near));
            } else if (depth > -1 && py > middle) {
                color = glowOfLava().blend(level + 0.24f); // lava wells up at the near side
            }
            canvas.put(x, y, pixelOf(color));
        }
}

// Gas lifts the lava's skin, tears it and leaves a ring. All of it lies in the sea, seen from a little above: its foot
// is an ellipse, and the sea's own colours run into it.
constexpr Vec2 foot{12, 11};

void paintSwelling(Canvas& canvas, float width, float height) {
    constexpr float depth = 3;
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float dx = (static_cast<float>(x) + 0.5f - foot.x) / width, up = foot.y - static_cast<float>(y) - 0.5f;
            float dy = up > 0 ? up / height : up / depth, away = dx * dx + dy * dy;
            if (away > 1)
                continue;
            // A ball of dark skin, lit from the upper left; the sea's glow runs up its foot.
            float facing = -dx * 0.5f + dy * 0.6f + std::sqrt(1 - away) * 0.62f;
            float light = 0.08f + std::max(facing, 0.0f) * 0.5f + std::max(0.3f - std::max(up, 0.0f) * 0.1f, 0.0f);
            Rgb color = glowOfLava().pick(light, x, y, 0.6f);
            if (length(dx + 0.36f, (dy - 0.55f) * 0.8f) < 0.16f)
                color = glowOfLava().step(6);
            canvas.paint(x, y, color);
        }
}

void paintCrown(Canvas& canvas, float width, float height, int seed) {
    for (int x = 0; x < canvas.width(); ++x) {
        float dx = (static_cast<float>(x) + 0.5f - foot.x) / width;
        if (std::fabs(dx) > 1)
            continue;
        float half = std::sqrt(1 - dx * dx) * 2.6f;
        auto torn = [&](int side) { return height * (0.35f + chance(x / 2, side, seed) * 0.9f); };
        float back = foot.y - half, front = foot.y + half, backRim = back - torn(0), frontRim = front - torn(1);
        for (int y = 0; y < canvas.height(); ++y) {
            float py = static_cast<float>(y) + 0.5f;
            if (py >= frontRim && py <= front) // outside, in the dark
                canvas.paint(x, y, py < frontRim + 1 ? glowOfLava().step(5) : crust().pick(0.5f - dx * 0.3f, x, y));
            else if (py >= backRim && py <= back)
                canvas.paint(x, y, glowOfLava().pick(py < backRim + 1 ? 0.9f : 0.6f - dx * 0.15f, x, y, 0.4f));
            else if (py > back && py < front)
                canvas.paint(x, y, glowOfLava().pick(0.36f + std::fabs(dx) * 0.25f, x, y, 0.5f));
        }
    }
}

void paintBubble(Canvas& canvas, int step) {
    constexpr float widths[] = {6, 8.5f, 10, 10.5f, 11, 11.5f}, heights[] = {3, 6.5f, 10, 4.5f, 1.5f};
    if (step < 3)
        return paintSwelling(canvas, widths[step], heights[step]);
    if (step == 5) { // the ring runs out
        for (int y = 0; y < canvas.height(); ++y)
            for (int x = 0; x < canvas.width(); ++x) {
                float dx = (static_cast<float>(x) + 0.5f - foot.x) / widths[step],
                      dy = (static_cast<float>(y) + 0.5f - foot.y) / 2.6f, away = length(dx, dy);
                if (away > 0.72f && away < 1.04f)
                    canvas.paint(x, y, glowOfLava().pick(0.78f - dx * 0.12f, x, y, 0.5f));
            }
        return;
    }
    paintCrown(canvas, widths[step], heights[step], step);
    for (int drop = 0; drop < 5; ++drop) { // thrown up, and falling apart
        float aside = (static_cast<float>(drop) - 2) * (step == 3 ? 3.2f : 4.6f) + chance(drop, step, 4, -1, 1);
        int x = static_cast<int>(foot.x + aside), y = static_cast<int>(chance(drop, step, 5, 0, step == 3 ? 4 : 7));
        canvas.paint(x, y, glowOfLava().step(6));
        canvas.paint(x, y + 1, glowOfLava().step(4));
        if (drop % 2 == 0)
            canvas.paint(x + 1, y, glowOfLava().step(5));
    }
}

void paintRaft(Canvas& canvas) {
    float width = static_cast<float>(canvas.width());
    for (int x = 0; x < canvas.width(); ++x) {
        float px = static_cast<float>(x) + 0.5f, end = std::min(px, width - px);
        float room = std::pow(clamp01(end / 26), 0.6f);
        float top = 24 - room * (11 + clouds(px / 13, 3, 3, 5) * 9), foot = 24 - 3 * (1 - room);
        for (int y = std::max(0, static_cast<int>(top)); y < static_cast<int>(foot); ++y) {
            float py = static_cast<float>(y), deep = py - top, under = 24 - py;
            Stone plate = stones(px / 15, py / 8 + px / 60, 4);
            float light = 0.44f + plate.slope * 0.16f + (clouds(px / 4, py / 3, 3, 6) - 0.5f) * 0.6f - deep * 0.022f
                          + (deep < 1.5f ? 0.3f : 0);
            Rgb color = crust().pick(light, x, y, 0.5f);
            if (plate.edge < 0.07f && deep > 3)
                color = glowOfLava().pick(0.5f, x, y);
            if (under < 5) // it floats in its own glow
                color = mix(color, glowOfLava().pick(0.9f - under * 0.1f, x, y), clamp01(1 - under / 5.5f));
            canvas.paint(x, y, color);
        }
    }
}
}

void paintOcean(SpriteSheet& sheet) {
    sheet.paint(lavaFarBand, paintShore);
    sheet.paint(lavaFarHaze, paintFarHaze);
    sheet.paintEach(lavaLine, paintLine);
    sheet.paintEach(lavaBubble, paintBubble);
    sheet.paint(lavaRaft, paintRaft);
    sheet.paint(lavaRaftHaze, [](Canvas& canvas) {
        float width = static_cast<float>(canvas.width());
        for (int y = 0; y < canvas.height(); ++y)
            for (int x = 0; x < canvas.width(); ++x) {
                float px = static_cast<float>(x), py = static_cast<float>(y), end = std::min(px, width - px);
                float rise = clouds(px / 9, py / 26 + 4, 3, 8),
                      opacity = ramped(0.3f, 0.75f, rise) * ramped(0, 18, end) * ramped(0, 20, py);
                canvas.paint(x, y, glowOfLava().blend(0.5f + py / 33 * 0.5f),
                             std::ceil(opacity * 6 + ditherAt(x, y)) / 6);
            }
    });
    sheet.paint(lavaRaftVent, [](Canvas& canvas) {
        static const Ramp smoke{0x22101e, 0x3a1c2a, 0x583038, 0x7c4a48, 0xa46c5c};
        for (int ball = 0; ball < 7; ++ball) {
            float t = static_cast<float>(ball);
            puff(canvas, {14 + t * 5.6f, 15 - t * 1.7f + chance(ball, 2, 3, -1, 1)}, 3.4f + t * 0.5f, smoke, t * 0.07f,
                 ball + 2);
        }
        Model vent;
        vent.add(rough(cone({0, 0, 0}, {0, 9, 0}, 10, 3.4f), 0.9f, 4, 3), stone(crust(), 3, 2));
        draw(canvas, vent, {.origin = {12, 26}});
        flame(canvas, {12, 19}, {15, 6}, 7, ramps::fire, 0.2f);
    });
}
