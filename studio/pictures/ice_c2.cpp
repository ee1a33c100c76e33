// The base in the ice: a hall of frozen machinery that the first expeditions left, and the cave above it. The hall is
// seen in perspective: bands of its ceiling and floor, the far ones dark and slow.

#include "IceScenery.h"
#include "sheet_ice_c2.h"

using namespace sheets::ice_c2;

namespace {

const Ramp rockFace{0x060d2c, 0x0c1a44, 0x16305e, 0x26507e, 0x4480a8, 0x7cb4d0, 0xc8ecf4};
const Ramp steel{0x060a1e, 0x0e1836, 0x1c2c54, 0x345078, 0x5c80a0, 0x98bccc, 0xe0f4f8};

// A pipe or a girder with a round face, -1 at its upper edge to 1 at its lower one.
float roundness(float across) {
    return 0.62f - std::fabs(across + 0.35f) * 0.5f;
}
float inBay(float x, float bay) {
    return x - std::floor(x / bay) * bay;
}

// ---- The nearest walls. They kill down to a depth of 48 pixels; beyond that only icicles and snow stand out.
constexpr float killing = 48, bay = 128;

void paintNearest(Canvas& canvas, bool floor) {
    const float around = float(canvas.width()), high = float(canvas.height());
    const auto deepAt = [&](float y) { return floor ? high - y : y; }; // from the outer edge
    const auto faceAt = [&](float x) { return killing + 3 + 3 * clouds(x / around * 16, 3, 2, 5, 16); };
    rock(canvas, {.ramp = &rockFace, .lump = 32, .rim = 13, .depthShade = 0.25f, .ragged = 0, .seed = 12},
         [&](float x, float y) { return faceAt(x) - deepAt(y); });
    for (int x = 0; x < canvas.width(); ++x) {
        const float px = float(x) + 0.5f, face = faceAt(px), along = inBay(px, bay);
        // Ice has grown on it: icicles, or snow with some that broke off.
        const float teeth = std::pow(ridges(px / around * 64, 2, 2, floor ? 8 : 3, 64), 4.0f) * (floor ? 4 : 12);
        for (int y = 0; y < canvas.height(); ++y) {
            const float deep = deepAt(float(y) + 0.5f), out = deep - face;
            if (out > -4 && out < std::min(teeth, high - face - 0.5f))
                canvas.put(x, y,
                           pixelOf(floor ? iceworld::snow.pick(0.9f + out * 0.08f, x, y, 0.3f)
                                         : iceworld::crystal.pick(0.62f - out * 0.03f, x, y, 0.3f)));
            // Two pipes, frozen to the rock; frost has crept over them
            for (const float pipe : {17.0f, 31.0f}) {
                const float across = (deep - pipe) / (pipe > 20 ? 4.5f : 6.5f) * (floor ? -1 : 1);
                if (std::fabs(across) > 1)
                    continue;
                const bool flange =
                    inBay(px + pipe, 32)<5, frozen = clouds(px / around * 32, float(y) / 9, 3, 7, 32)> 0.56f;
                const Ramp& ramp = frozen ? iceworld::snow : pipe > 20 ? steel : iceworld::copper;
                const float grain = clouds(px / around * 128, float(y) / 3, 2, 4, 128) - 0.5f;
                canvas.put(x, y,
                           pixelOf(ramp.pick(roundness(across) * (flange ? 1.2f : 0.95f) + grain * 0.2f
                                                 - (inBay(px + pipe, 32) < 1 ? 0.3f : 0),
                                             x, y, 0.3f)));
            }
            // Girders that hold it all
            if (along < 24 && deep < face + 2) {
                const float rivet = length(std::fabs(along - 12) - 8, inBay(deep, 12) - 6);
                float tone = 0.5f - along * 0.012f
                             + (along < 1.5f    ? 0.24f
                                : along > 22.5f ? -0.22f
                                                : 0)
                             - deep * 0.002f;
                tone += std::fabs(along - 12) < 4 ? -0.16f : rivet < 1.6f ? 0.2f : rivet < 2.6f ? -0.12f : 0;
                tone +=
                    (clouds(px / 5, float(y) / 5, 2, 3) - 0.5f) * 0.2f + (deep > face - 1 ? (floor ? 0.3f : -0.1f) : 0);
                canvas.put(x, y, pixelOf(steel.pick(tone, x, y, 0.3f)));
            }
        }
    }
    for (float left = 12; left < around; left += bay) { // a lamp on each
        const Vec2 at{left, floor ? high - 40 : 40};
        canvas.disc(at.x, at.y, 5, steel.step(0));
        canvas.disc(at.x, at.y, 3.6f, iceworld::lamp.step(2));
        canvas.disc(at.x - 0.5f, at.y - 0.5f, 2, iceworld::lamp.step(4));
    }
}

// ---- The bands behind them. Where two meet, both are as dark as the gap between them.
constexpr Rgb gap[] = {0x0c2040, 0x0a1a38, 0x08152e, 0x061026, 0x040a1c};

// Ribs carry the ceiling. What lies between them has seen better days: a (l)amp, a (g)rille, a (h)atch, a lit (w)indow,
// a frozen (f)an, a hole where plate and pipe are (t)orn off, or a fall of (i)ce over all. Below them runs a pipe, from
// which here and there more ice hangs into the dark.
constexpr std::string_view bays[] = {"lgtwwfih", "fgwhitlgwwh", "gwwlthfgihwwglt", "lgwwhfigtlhgwwfhligth"};

void paintLayer(Canvas& canvas, int layer) {
    const float around = float(canvas.width()), high = float(canvas.height()), far = float(layer) / 3;
    const float wide = around / float(bays[layer].size());
    const Ramp metal = steel.tinted(gap[layer], 0.08f + 0.36f * far);
    const Ramp pipe = (layer == 0 ? iceworld::copper : steel).tinted(gap[layer], 0.35f + 0.2f * far);
    const Ramp frost = iceworld::crystal.tinted(gap[layer], 0.3f + 0.35f * far);
    const float pipeTop = high * 0.56f, pipeFoot = high * 0.76f;
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            const float px = float(x) + 0.5f, py = float(y) + 0.5f, along = inBay(px, wide) / wide;
            const int number = int(px / wide);
            const char kind = bays[layer][std::size_t(number)];
            const float grain = clouds(px / around * 128, py / 4, 2, 4 + layer, 128) - 0.5f;
            const float middle = (along - 0.6f) * wide,
                        side = 0.4f * wide - std::fabs(middle); // from there, from a rib
            float tone = 0.5f - 0.2f * py / high + grain * 0.24f;
            Rgb color = gap[layer + 1];
            if (along < 0.2f && py < high - 3) { // a rib, with a bright left edge
                tone += along < 0.04f                     ? 0.3f
                        : along > 0.15f                   ? -0.26f
                        : std::fabs(along - 0.1f) < 0.02f ? -0.12f
                                                          : 0.08f;
                color = metal.pick(tone, x, y, 0.3f);
            } else if (py < pipeTop) {
                const float edge = std::min({side, py, pipeTop - py});
                tone -= edge < 1.5f ? 0.24f : edge < 2.6f ? -0.1f : 0.1f;
                if (kind == 'g' && edge > 3 && x % 3 == 0)
                    tone -= 0.25f;
                if (kind == 'h' && edge > 3)
                    tone += std::fabs(middle) < 0.03f * wide ? -0.2f : 0.05f;
                color = metal.pick(tone, x, y, 0.3f);
                if (kind == 'l' && std::fabs(middle) < 0.1f * wide && std::fabs(py - pipeTop / 2) < 1.6f)
                    color = mix(iceworld::lamp.step(number % 2 ? 3 : 2), gap[layer], 0.1f + 0.3f * far);
                if (kind == 'w' && edge > 2.6f && inBay(middle, wide / 5) > 1)
                    color = mix(iceworld::lamp.blend(0.5f), gap[layer],
                                stepped(0.76f - 0.2f * py / pipeTop + grain * 0.4f + 0.06f * far, 8, x, y));
            } else if (py < pipeFoot) {
                const float across = (py - pipeTop) / (pipeFoot - pipeTop) * 2 - 1;
                color =
                    pipe.pick(roundness(across) + grain * 0.2f - (inBay(along, 0.4f) < 0.03f ? 0.2f : 0), x, y, 0.3f);
            }
            if (kind == 'f' && side > 0) {
                const float down = py - high * 0.44f, away = length(middle, down), radius = high * 0.42f;
                const float blade = inBay(std::atan2(down, middle) / 6.2832f * 7 + away * 0.04f, 1);
                if (away < radius)
                    color = metal.pick(away > radius - 1.8f ? 0.75f - down / high * 0.4f
                                       : away < 2.5f        ? 0.7f
                                                            : 0.5f - blade * 0.5f,
                                       x, y, 0.3f);
            }
            if (kind == 't' && side > 0) {
                const float torn = std::min({side, py, high - py}) - 1 - 4 * noise(px / 3, py / 3, 6);
                if (torn > 0)
                    color = torn < 1 ? metal.step(3) : mix(gap[4], metal.step(1), inBay(px, 9) < 2 ? 0.7f : 0);
            }
            if (kind == 'i' && side > 0 && py < high - 2 - 5 * noise(px / 3, 2, 9))
                color = mix(iceworld::lake.pick(0.15f + 0.75f * ridges(px / 7, py / 22, 2, 8), x, y, 0.3f), gap[layer],
                            0.2f + 0.2f * far);
            const int cells = int(bays[layer].size()) * 6;
            const float hangs =
                std::pow(ridges(px / around * float(cells), 3, 2, 20 + layer, cells), 7.0f) * high * 0.5f;
            if (py > pipeFoot - 1.5f && py < pipeFoot - 1.5f + hangs && along > 0.2f && kind != 't')
                color = frost.pick(0.62f - (py - pipeFoot) / high, x, y, 0.3f);
            canvas.put(x, y, pixelOf(y == 0 ? gap[layer] : y + 1 == canvas.height() ? gap[layer + 1] : color));
        }
}

void paintBackWall(Canvas& canvas) { // the far end, where a few lamps still burn
    const float around = float(canvas.width());
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            const float along = inBay(float(x), 16), toEdge = float(std::min(y, canvas.height() - 1 - y));
            const float grain = clouds(float(x) / around * 64, float(y) / 4, 2, 4, 64) - 0.5f;
            const float tone = 0.16f + grain * 0.2f + (along < 1 ? 0.14f : along < 3 ? -0.06f : 0);
            canvas.put(x, y,
                       pixelOf(toEdge < 1 ? gap[4] : mix(gap[4], steel.pick(tone, x, y, 0.5f), ramped(0, 5, toEdge))));
        }
    for (int i = 0; i < 22; ++i) {
        const int x = int((float(i) + chance(i, 1, 5)) / 22 * around), y = 6 + int(chance(i, 2, 5) * 8);
        canvas.rectangle(x, y, 2, 1, iceworld::lamp.step(chance(i, 3, 5) < 0.4f ? 3 : 1));
        canvas.rectangle(x - 1, y + 1, 4, 1, iceworld::lamp.step(0), 0.4f);
    }
}

// ---- A plate with holes, out of which torrents shoot; drawn 1.4 times as high. One piece begins with a torn edge.
void paintHoles(Canvas& canvas, bool torn) {
    const float around = float(canvas.width()), high = float(canvas.height());
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            const float px = float(x) + 0.5f, py = float(y) + 0.5f, along = inBay(px, 32);
            const float from = px - 8 - 30 * noise(py / 7, 3, 5) - 8 * noise(py / 2, 7, 6);
            if (torn
                && from < 0) { // the rock behind it, with the stumps of the pipes that have run along the wall so far
                Rgb hole = rockFace.pick(0.1f + 0.2f * (clouds(px / 7, py / 5, 3, 8) - 0.3f), x, y, 0.5f);
                for (const float pipe : {17.0f, 31.0f}) {
                    const float across = (py * 1.39f - pipe) / (pipe > 20 ? 4.5f : 6.5f);
                    const float end = 7 + pipe / 6 + 5 * noise(py / 2, 3, int(pipe));
                    if (std::fabs(across) < 1 && px < end)
                        hole = (pipe > 20 ? steel : iceworld::copper)
                                   .pick(px > end - 1.5f ? 0.85f : roundness(across), x, y, 0.3f);
                }
                canvas.put(x, y, pixelOf(hole));
                continue;
            }
            const float away = length(along - 16, (py - 15) * 1.39f),
                        grain = clouds(px / around * 64, py / 5, 3, 4, 64) - 0.5f;
            float tone = 0.46f - py * 0.006f + grain * 0.3f + (along < 1 ? -0.2f : along < 2 ? 0.16f : 0);
            const Ramp* ramp = grain > 0.1f ? &iceworld::snow : &steel;
            if (away < 11)
                ramp = &steel,
                tone = away < 9 ? 0.02f + 0.1f * ramped(0, 9, py - 12) : 0.55f - (along - 16 + py - 15) * 0.018f;
            else if (away < 12.5f)
                tone -= 0.16f;
            if (py < 2 || py > high - 2)
                tone = py < 2 ? 0.3f : 0.7f;
            if (torn && from < 2.5f)
                ramp = &iceworld::crystal, tone = 0.7f;
            canvas.put(x, y, pixelOf(ramp->pick(tone, x, y, 0.3f)));
        }
}

// ---- What passes while one scenery takes the other's place
void paintShaft(Canvas& canvas) {
    constexpr float shore = 28;
    const float around = float(canvas.width());
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            const float u = float(x) / around * 12, v = float(y) / 42;
            const float bend = (clouds(u * 2, v * 2, 2, 5, 24) - 0.5f) * 0.6f;
            const Stone block = stones(u + bend, v + bend, 9, 12);
            const float grain = clouds(u * 5, v * 3, 2, 7, 60) - 0.5f;
            const float light = 0.3f + block.slope * 0.2f + (block.light - 0.5f) * 0.16f + grain * 0.3f
                                - 0.24f * ramped(0.12f, 0.02f, block.edge);
            const float deep = float(y) - shore * noise(u * 2.5f, 3, 11, 30); // the lake above it lies in hollows
            canvas.put(x, y,
                       pixelOf(deep < 0 ? iceworld::plainLake(150)
                                        : rockFace.pick(light + 0.3f * ramped(4, 0, deep), x, y, 0.2f)));
        }
}

// The gate of the base: rock and ice, and in it two bulkheads with all that feeds them. It is drawn 1.25 times as wide
// and twice as high, and its left half alone serves as another gate.
void paintEntrance(Canvas& canvas) {
    iceworld::crossSection(canvas, 16, float(canvas.width()) - 16, 6);
    const auto bulkhead = [&](float left, float right, const Ramp& ramp) {
        for (int y = 0; y < canvas.height(); ++y)
            for (int x = int(left); x < int(right); ++x) {
                const float along = (float(x) + 0.5f - left) / (right - left), row = inBay(float(y), 20);
                float tone =
                    0.56f - std::fabs(along - 0.35f) * 0.5f + (clouds(float(x) / 5, float(y) / 3, 2, 8) - 0.5f) * 0.24f;
                tone += row < 1 ? -0.24f : row < 2 ? 0.14f : 0;
                const float rivet = length(std::min(float(x) - left, right - 1 - float(x)) - 3, (row - 10) * 2);
                tone += rivet < 1.5f ? 0.2f : 0;
                const bool frozen = clouds(float(x) / 9, float(y) / 6, 3, 5) > 0.58f;
                canvas.put(x, y, pixelOf((frozen ? iceworld::snow : ramp).pick(tone, x, y, 0.3f)));
            }
        canvas.rectangle(int(left) - 1, 0, 1, canvas.height(), steel.step(0));
        canvas.rectangle(int(right), 0, 1, canvas.height(), steel.step(0));
    };
    bulkhead(132, 148, steel); // of which the half gate keeps a post
    for (const float side : {0.0f, 140.0f}) {
        const bool mirrored = side > 0;
        const auto place = [&](float from, float to, const Ramp& ramp) {
            mirrored ? bulkhead(280 - to, 280 - from, ramp) : bulkhead(from, to, ramp);
        };
        place(52, 82, steel);
        place(88, 96, iceworld::copper);
        place(101, 107, iceworld::copper);
        for (int y = 12; y < canvas.height(); y += 40) { // lamps
            const int x = mirrored ? 280 - 70 : 64;
            canvas.rectangle(x - 1, y - 1, 8, 6, steel.step(0));
            canvas.rectangle(x, y, 6, 4, iceworld::lamp.step(2));
            canvas.rectangle(x + 1, y, 3, 2, iceworld::lamp.step(4));
        }
    }
}

// A pane of the ice cave's back wall: slanting crystals that reach from one pane into the next. Light wanders through
// them from step 0 to 5 and back.
void paintCrystals(Canvas& canvas, int step) {
    static const Ramp wall{0x061434, 0x0a2048, 0x0e3060, 0x154678, 0x226490, 0x3c8cac, 0x78c4d0, 0xc0f0f0};
    constexpr int crystals = 8;
    const float size = float(canvas.width()), time = float(step) / 5;
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float first = 1e9f, second = 1e9f, aside = 0;
            int nearest = 0;
            for (int i = 0; i < crystals; ++i) {
                const float lean = chance(i, 3, 4, -0.2f, 0.5f) + 1.05f, c = std::cos(lean), s = std::sin(lean);
                for (int copy = 0; copy < 25; ++copy) {
                    const float dx =
                        float(x) + 0.5f
                        - (float(i) * 0.618034f + float(copy % 5 - 2) - std::floor(float(i) * 0.618034f)) * size;
                    const float dy =
                        float(y) + 0.5f - ((float(i) + chance(i, 1, 4)) / crystals + float(copy / 5 - 2)) * size;
                    const float along = dx * c - dy * s, across = dx * s + dy * c;
                    const float away = std::fabs(across) * chance(i, 2, 4, 0.8f, 1.3f) + std::fabs(along) / 3.6f;
                    if (away < first)
                        second = first, first = away, aside = across, nearest = i;
                    else
                        second = std::min(second, away);
                }
            }
            const float joint = second - first, phase = chance(nearest, 5, 4, -0.1f, 1.1f);
            float light = (aside < 0 ? 0.33f : 0.25f) + chance(nearest, 6, 4, -0.03f, 0.03f); // two faces and an edge
            light += std::fabs(aside) < 0.6f ? 0.05f : 0;
            light -= 0.07f * ramped(1.6f, 0.4f, joint);
            light += 0.1f * ramped(0.4f, 0, std::fabs(phase - time)) * ramped(0, 4, joint);
            canvas.put(x, y, pixelOf(wall.pick(light, x, y, 0.4f)));
        }
}

}

void paintInto(const std::string& folder) {
    SpriteSheet sheet(all);
    sheet.paint(baseCeiling, [](Canvas& canvas) { paintNearest(canvas, false); });
    sheet.paint(baseFloor, [](Canvas& canvas) { paintNearest(canvas, true); });
    sheet.paintEach(baseLayer, paintLayer);
    sheet.paint(baseBackWall, paintBackWall);
    sheet.paint(baseWallHoles, [](Canvas& canvas) { paintHoles(canvas, false); });
    sheet.paint(baseWallEdge, [](Canvas& canvas) { paintHoles(canvas, true); });
    sheet.paint(baseLakeStrip,
                [](Canvas& canvas) { iceworld::lakeStrip(canvas, {.top = 150, .seed = 21, .even = true}); });
    sheet.paint(baseShaft, paintShaft);
    sheet.paint(baseEntrance, paintEntrance);
    sheet.paint(baseExit, [](Canvas& canvas) {
        Canvas pane(int(iceCaveTile[0].width), int(iceCaveTile[0].height));
        paintCrystals(pane, 2);
        iceworld::caveMouth(canvas, pane, iceworld::plainLake(150), 8);
    });
    sheet.paintEach(iceCaveTile, paintCrystals);
    sheet.paint(baseExitGlow, iceworld::daylight);
    sheet.save(folder, "ice_c2.png");
}
