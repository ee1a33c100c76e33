// The electric galleries: halls as wide as a world, one above the other. Bridge stands behind bridge as far as the glow
// of the horizon, current leaps between their electrodes, and great rotors turn in the floors between two halls.

#include "Painter.h"
#include "Planet.h"
#include "sheet_planet_e.h"

using namespace sheets::planet_e;
using namespace planet;

namespace {

constexpr Ramp lamp{0x140c30, 0x2c1c5c, 0x5034a0, 0x8460dc, 0xc0a4ff, 0xf0e8ff};
constexpr Ramp copper{0x14081c, 0x34122c, 0x602038, 0x943c48, 0xc87068, 0xf0b8a0};
constexpr Ramp current{0x2c1c5c, 0x4c3494, 0x7454c8, 0x9a7ce4}; // darker than all that flies, and without a white heart

// The first row is the floor between two halls. Then two rows make one step into the depth: a bridge and what hangs
// from it, then air, in which the next bridge's roofs stand. Each row has its own speed, up to 11 px a frame: where two
// meet both have one colour, so that nothing tears, and nothing is evenly spaced, or it would seem to stand still.
struct Step {
    Rgb air;
    float size, light;
    float mist; // so much of the air lies before it

    Rgb seen(Rgb color) const { return mix(color, air, mist); }
    Rgb seen(const Ramp& ramp, float tone, int x, int y) const { return seen(ramp.pick(tone * light, x, y, 0.3f)); }
};
constexpr Step steps[] = {{0x0a0920, 1.2f, 0.92f, 0},
                          {0x110d30, 0.95f, 0.9f, 0.1f},
                          {0x1b1446, 0.75f, 0.88f, 0.24f},
                          {0x2a1c62, 0.55f, 0.86f, 0.42f},
                          {0x4a3296, 0.4f, 0.7f, 0.6f}}; // the horizon

// --------------------------------------------------------------------------- what stands side by side along a bridge

struct Tone {
    const Ramp* ramp;
    float light;
};
Tone metal(float light) {
    return {&galleryMetal, light};
}
float bulge(float across) { // -1 to 1: a pipe or a tank, lit from one side
    return std::sqrt(std::max(0.0f, 1 - (across - 0.35f) * (across - 0.35f)));
}

Tone pipes(Vec2 at, Vec2 size, int seed) { // thick and thin ones, each with a collar
    float from = 0, thick = 0;
    int number = 0;
    while (from + thick <= at.y) {
        from += thick;
        thick = std::max(3.0f, std::round(size.y * chance(++number, seed, 1, 0.12f, 0.34f)));
    }
    const float collar = std::fabs(at.x - size.x * chance(number, seed, 2, 0.2f, 0.8f));
    const float light = 0.12f + 0.46f * bulge((at.y - from) / thick * 2 - 1);
    return {chance(number, seed, 3) < 0.22f ? &copper : &galleryMetal, collar < 2   ? light + 0.2f
                                                                       : collar < 3 ? light - 0.2f
                                                                                    : light};
}

Tone window(Vec2 at, Vec2 size, int seed) { // with light that swims behind its bars
    const float side = std::min({at.x, size.x - at.x, size.y - at.y});
    if (side < 2)
        return metal(side < 1 ? 0.2f : 0.6f);
    if (std::fmod(at.x + chance(static_cast<int>(at.x / 17), seed) * 9, 17.0f) < 1.5f)
        return metal(0.1f);
    const float across = at.x / size.x * 2 - 1, swirl = clouds(at.x / 7, at.y / 5, 2, seed) - 0.5f;
    return {&lamp, 0.62f - 0.34f * across * across + swirl * 0.7f};
}

Tone plates(Vec2 at, Vec2 size, int seed) { // with a lid and one small lamp
    if (length(at.x - size.x * 0.8f, at.y - size.y * 0.5f) < 1.6f)
        return {&enamel, 0.7f};
    const float lid = std::min({at.x - 5, size.x * 0.64f - at.x, at.y - size.y * 0.2f, size.y * 0.8f - at.y});
    if (lid > 0)
        return metal(lid < 1 ? 0.66f : 0.42f);
    return metal(0.26f + (clouds(at.x / 6, at.y / 3, 2, seed) - 0.5f) * 0.2f);
}

Tone slats(Vec2 at, Vec2 size, int /*seed*/) {
    const float pitch = std::max(4.5f, size.y / 4), part = std::fmod(at.y, pitch) / pitch;
    if (at.x < 4 || at.x > size.x - 4)
        return metal(0.4f);
    return metal(part < 0.45f ? 0.04f : part < 0.75f ? 0.3f : 0.62f);
}

// The row below is this one mirrored, so half a wheel at the outer edge is a whole one in the game.
Tone rotor(Vec2 at, Vec2 size, int /*seed*/) {
    const float radius = size.x / 2 - 4, dx = at.x - size.x / 2, away = length(dx, at.y), rim = radius - away;
    const float hub = radius * 0.3f, lit = 0.5f + 0.5f * at.y / radius;
    if (rim < 0)
        return metal(rim > -3 ? 0.02f : 0.2f + 0.1f * lit);
    if (rim < 5)
        return metal(0.36f + 0.3f * lit + (rim < 1 ? 0.16f : rim > 4 ? -0.24f : 0));
    if (rim < 8)
        return {&enamel, (rim < 6 ? 0.24f : 0.34f) + 0.2f * lit};
    if (away < hub) // the current in its heart
        return {&lamp, 0.66f - away / hub * 0.36f};
    if (away < hub + 3)
        return metal(0.3f + 0.4f * lit);
    const float blades = std::round(radius / 3), turn = std::atan2(at.y, dx) / pi * blades / 2;
    const float blade = turn - std::floor(turn), wide = away * 2 * pi / blades;
    if (blade < 0.4f) // between the blades the heart's light falls through
        return {&lamp, 0.44f - (away - hub) / radius * 0.6f};
    return metal(blade * wide > wide - 1.2f ? 0.7f : 0.2f + (blade - 0.4f) * 0.4f + lit * 0.1f);
}

using Look = Tone (*)(Vec2 at, Vec2 size, int seed);

void paintBay(Canvas& canvas, Look look, const Rect& place, const Step& step, int seed) {
    const int left = static_cast<int>(place.x), top = static_cast<int>(place.y);
    for (int x = 0; x < static_cast<int>(place.width); ++x)
        for (int y = 0; y < static_cast<int>(place.height); ++y) {
            const Vec2 at{static_cast<float>(x) + 0.5f, static_cast<float>(y) + 0.5f};
            const Tone tone = at.x < 1                 ? metal(0.66f) // a rib between the bays
                              : at.x > place.width - 1 ? metal(0.04f)
                                                       : look(at, {place.width, place.height}, seed);
            canvas.put(left + x, top + y, pixelOf(step.seen(*tone.ramp, tone.light, left + x, top + y)));
        }
}

void paintRail(Canvas& canvas, int bottom, int thick, const Step& step) { // bright with the light of the hall
    for (int y = 0; y < thick; ++y) {
        const float tone = y == 0 ? 0.05f : y < thick - 2 ? 0.44f : y == thick - 2 ? 0.8f : 0.3f;
        canvas.rectangle(0, bottom - thick + y, canvas.width(), 1, step.seen(galleryMetal.blend(tone * step.light)));
    }
}

// -------------------------------------------------------------------------------------------------------------- rows

void paintFloor(Canvas& canvas) {
    constexpr struct {
        Look look;
        float width;
    } bays[] = {{rotor, 94}, {pipes, 78},  {window, 46}, {rotor, 62},
                {slats, 34}, {plates, 52}, {rotor, 78},  {pipes, 47}};
    constexpr int rail = 6;
    float left = 0;
    for (const auto& bay : bays) {
        const Rect place{left, 0, bay.width, static_cast<float>(canvas.height() - rail)};
        paintBay(canvas, bay.look, place, steps[0], static_cast<int>(left));
        left += bay.width;
    }
    paintRail(canvas, canvas.height(), rail, steps[0]);
}

void paintElectrode(Canvas& canvas, float x, int top, int reach, const Step& step) { // discs, and a ball at the end
    const Rgb dark = step.seen(galleryMetal.step(2)), lit = step.seen(galleryMetal.step(4));
    const float ball = 2.4f * step.size;
    for (int y = 0; y < reach - static_cast<int>(ball); ++y) {
        const float half = (y % 2 == 0 ? 4.0f : 2.0f) * step.size;
        canvas.rectangle(static_cast<int>(std::round(x - half)), top + y, static_cast<int>(std::round(half * 2)), 1,
                         y % 2 == 0 ? lit : dark);
    }
    canvas.disc(x, static_cast<float>(top + reach) - ball, ball, lit);
}

void paintArc(Canvas& canvas, Vec2 from, float width, float unrest, int seed) {
    Vec2 last = from;
    for (float x = 0; x < width;) {
        x = std::min(x + chance(static_cast<int>(x), seed, 1, 2, 5), width);
        const Vec2 next{from.x + x, from.y + (x < width ? chance(static_cast<int>(x), seed, 2, -unrest, unrest) : 0)};
        canvas.line(last.x, last.y + 1, next.x, next.y + 1, current.step(1), 0.7f);
        canvas.line(last.x, last.y, next.x, next.y, current.step(3));
        last = next;
    }
}

void paintBridge(Canvas& canvas, int row) {
    constexpr Look looks[] = {pipes, window, plates, pipes, slats, window};
    constexpr int rail = 3;
    const Step& step = steps[row / 2];
    const int beam = canvas.height() * 7 / 10, room = canvas.height() - beam;
    const float width = static_cast<float>(canvas.width());
    canvas.fill(step.air);
    canvas.rectangle(0, 0, canvas.width(), 1, step.seen(galleryMetal.step(0)));
    float left = 0;
    for (int i = row; left < width; ++i) {
        float wide = std::round(chance(i, row, 1, 22, 64) * step.size);
        if (left + wide > width - 12)
            wide = width - left;
        paintBay(canvas, looks[static_cast<std::size_t>(i) % std::size(looks)],
                 {left, 1, wide, static_cast<float>(beam - rail - 1)}, step, i);
        left += wide;
    }
    paintRail(canvas, beam, rail, step);
    // Electrodes in pairs, here and there with current between them.
    for (float x = 12; x < width - 60 * step.size;) {
        const int i = static_cast<int>(x);
        const float apart = chance(i, row, 2, 18, 46) * step.size;
        if (row < 7 && chance(i, row, 5) < 0.6f)
            paintArc(canvas, {x, static_cast<float>(beam) + static_cast<float>(room) * 0.5f}, apart,
                     static_cast<float>(room) * 0.4f, i);
        paintElectrode(canvas, x, beam, room - 1, step);
        paintElectrode(canvas, x + apart, beam, room - 1, step);
        x += apart + chance(i, row, 4, 30, 130) * step.size;
    }
}

// Houses, tanks and masts on top of a bridge, before the glow that lies behind them.
void paintRoofs(Canvas& canvas, int row, const Step& step) {
    enum Roof { mast, house, tank };
    const int width = canvas.width(), height = canvas.height();
    for (int left = 0, i = 0; left < width; ++i) {
        const int wide = std::min(static_cast<int>(chance(i, row, 8, 12, 46) * step.size) + 2, width - left);
        const int top = height - static_cast<int>(static_cast<float>(height) * chance(i, row, 9, 0.3f, 0.85f));
        const auto roof = static_cast<Roof>(chance(i, row, 7) * 3);
        for (int at = 0; at < wide; ++at) {
            const int side = std::min(at, wide - 1 - at), x = left + at;
            const int from = roof == tank                          ? top + std::max(0, 3 - side)
                             : roof == mast && side < wide / 2 - 1 ? height - 3
                                                                   : top;
            const float across = 1 - static_cast<float>(2 * at + 1) / static_cast<float>(wide);
            const float body = roof == tank ? 0.02f + 0.46f * bulge(across) : side == 0 ? 0.04f : 0.3f;
            for (int y = from; y < height; ++y)
                canvas.put(x, y, pixelOf(step.seen(galleryMetal, y == from ? 0.66f : body, x, y)));
        }
        if (roof == house)
            for (int x = left + 3; x < left + wide - 5; x += static_cast<int>(chance(x, row, 10, 4, 12)))
                canvas.rectangle(x, top + 3, 3, 2, step.seen(lamp.step(3)));
        left += wide;
    }
    canvas.rectangle(0, height - 1, width, 1, step.seen(galleryMetal.step(0)));
}

void paintAir(Canvas& canvas, int row) {
    const Step &step = steps[row / 2 - 1], &next = steps[row / 2];
    const float width = static_cast<float>(canvas.width()), height = static_cast<float>(canvas.height());
    const bool horizon = row == 8;
    everyPixel(canvas, [&](int x, int y, float px, float py) { // paler towards the horizon, with long wisps of mist
        const float down = (py + 1) / height, wisp = clouds(px / width * 8, py / 4, 3, row, 8) - 0.5f;
        const float depth = down + wisp * ramped(0, 5, std::min(py, height - 1 - py)) * 1.6f;
        canvas.put(x, y, pixelOf(mix(step.air, next.air, stepped(clamp01(depth), 5, x, y))));
        if (horizon)
            canvas.paint(x, y, lamp.step(3), std::pow(down, 5.0f));
    });
    if (!horizon)
        return paintRoofs(canvas, row, next);
    for (int x = 8; x < canvas.width() - 40; x += static_cast<int>(chance(x, row, 8, 24, 120))) { // pillars, far away
        canvas.rectangle(x, 0, 5, canvas.height(), steps[2].air, 0.8f);
        canvas.rectangle(x - 2, 0, 9, 4, steps[2].air, 0.8f);
    }
}

void paintRow(Canvas& canvas, int row) {
    if (row == 0)
        paintFloor(canvas);
    else if (row % 2 == 1)
        paintBridge(canvas, row);
    else
        paintAir(canvas, row);
}

// Where a row was torn off: its plates bend, their edge still glows.
void paintEnd(Canvas& canvas, int row) {
    Canvas whole(static_cast<int>(galleryRow[row].width), canvas.height());
    paintRow(whole, row);
    canvas.copy(whole.cut(40, 0, canvas.width(), canvas.height()), 0, 0);
    for (int y = 0; y < canvas.height(); ++y) {
        const float jag = chance(y / 3, row, 7) * 9 + chance(y, row, 8) * 3;
        const int end = canvas.width() - 2 - static_cast<int>(jag);
        for (int x = 0; x < canvas.width(); ++x)
            if (x >= end)
                canvas.erase(x, y);
            else if (x >= end - 2)
                canvas.put(x, y, pixelOf(x == end - 1 ? lamp.step(4) : lamp.step(2)));
    }
}

// It only leaps from hall to hall and harms nobody.
void paintSpark(Canvas& canvas, int shape) {
    const Vec2 middle = canvas.middle();
    for (int i = 0; i < 7; ++i) {
        const float angle = (static_cast<float>(i) + chance(i, shape, 1) * 0.7f) * 2 * pi / 7;
        const float reach = chance(i, shape, 2, 9, 14.5f);
        const Vec2 out{std::cos(angle) * reach, std::sin(angle) * reach};
        lightning(canvas, {middle, middle + out, 1.1f, 5, 1, shape * 9 + i, &current});
    }
    star(canvas, middle, 7, 5, current, static_cast<float>(shape) * 25);
    canvas.halo(0x7050e0, 4, 0.4f);
}

}

void paintInto(const std::string& folder) {
    SpriteSheet sheet(all);
    sheet.paintEach(galleryRow, paintRow);
    sheet.paintEach(galleryRowEnd, paintEnd);
    sheet.paintEach(gallerySpark, paintSpark);
    sheet.save(folder, "planet_e.png");
}
