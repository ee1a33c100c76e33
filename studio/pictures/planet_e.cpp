// The electric galleries: ceilings of pipes, coils and lit cells, nine rows deep, and the discharges between them.

#include "Painter.h"
#include "Planet.h"
#include "sheet_planet_e.h"

using namespace sheets::planet_e;
using namespace planet;

namespace {

// What a row is made of, side by side between upright ribs.
enum class Bay { pipes, cell, coil, grille, machine };

constexpr Ramp lamp{0x140c30, 0x2c1c5c, 0x5034a0, 0x8460dc, 0xc0a4ff, 0xf0e8ff};
constexpr Ramp copper{0x14081c, 0x34122c, 0x602038, 0x943c48, 0xc87068, 0xf0b8a0};

// `across` and `down` run from 0 to 1 within the bay, in which one pixel is `pixel` high.
Rgb bayColor(Bay bay, int seed, float across, float down, Vec2 size, float light, int x, int y) {
    const auto metal = [&](float tone) { return galleryMetal.pick(tone * light, x, y, 0.35f); };
    const auto round = [](float part) { // across a pipe, lit from the outer side
        const float p = part * 2 - 1;
        return 0.24f + 0.5f * std::sqrt(std::max(0.0f, 1 - (p + 0.3f) * (p + 0.3f))) - (p > 0.6f ? 0.2f : 0);
    };
    switch (bay) {
    case Bay::pipes: {
        const int count = size.y > 30 ? 4 : size.y > 14 ? 3 : 2;
        const float place = down * static_cast<float>(count);
        const int pipe = std::min(static_cast<int>(place), count - 1);
        const float tone = round(place - static_cast<float>(pipe));
        const float clamp = std::fabs(across - chance(pipe, seed, 2, 0.25f, 0.75f)) * size.x;
        if (clamp < 2.5f)
            return metal(tone + (clamp < 1.5f ? 0.22f : -0.2f));
        if (chance(pipe, seed, 3) < 0.1f)
            return copper.pick(tone * light, x, y, 0.35f);
        return metal(tone);
    }
    case Bay::cell: { // a window in a frame, with light that swims in it
        const float side = std::min({across * size.x, (1 - across) * size.x, down * size.y, (1 - down) * size.y});
        if (side < 2)
            return metal(side < 1 ? 0.2f : 0.62f);
        const float dx = across * 2 - 1, dy = down * 2 - 1;
        const float glow = 0.86f - 0.44f * (dx * dx + dy * dy)
                           + (clouds(across * size.x / 7, down * size.y / 5, 2, seed) - 0.5f) * 0.7f;
        const int bars = std::max(1, static_cast<int>(size.x / 12));
        const float bar = across * static_cast<float>(bars), off = std::fabs(bar - std::round(bar));
        if (off * size.x / static_cast<float>(bars) < 0.8f)
            return metal(0.12f);
        return lamp.pick(glow * (0.12f + light * 0.62f), x, y, 0.45f);
    }
    case Bay::coil: { // a core in windings
        const float turns = std::round(size.x / 5), place = across * turns + down * 0.5f;
        const float wire = place - std::floor(place), bulge = std::sin(down * pi);
        if (bulge < 0.3f)
            return metal(0.1f);
        return copper.pick((0.08f + 0.56f * std::sin(wire * pi) * bulge - down * 0.18f) * light, x, y, 0.35f);
    }
    case Bay::grille: {
        const float slats = std::round(size.x / 6), place = across * slats, part = place - std::floor(place);
        const float rim = std::min(down, 1 - down) * size.y;
        if (rim < 2)
            return metal(0.5f);
        return metal(part < 0.5f ? 0.06f : part < 0.7f ? 0.66f : 0.4f);
    }
    case Bay::machine:
        break;
    }
    // Plates with a screwed lid, and one small lamp.
    const float dx = across * size.x, dy = down * size.y;
    const float side = std::min({dx, size.x - dx, dy, size.y - dy});
    const Vec2 light1{size.x * 0.78f, size.y * 0.5f};
    if (length(dx - light1.x, dy - light1.y) < 1.6f)
        return enamel.pick(0.75f * (0.4f + light * 0.6f), x, y, 0.2f);
    const float lid = std::min({dx - 5, size.x * 0.62f - dx, dy - size.y * 0.22f, size.y * 0.78f - dy});
    if (lid > 0)
        return metal(lid < 1 ? 0.7f : std::fmod(dy + dx, 6.0f) < 1 ? 0.3f : 0.44f);
    return metal(side < 1 ? 0.2f : 0.34f + (clouds(dx / 6, dy / 3, 2, seed) - 0.5f) * 0.2f);
}

// Each row stands a step farther back than the one before it: its outer edge lies in that one's shadow, its inner edge
// is a rail that catches the light.
void paintRow(Canvas& canvas, int row) {
    constexpr int bayCounts[] = {7, 9, 10, 11, 12, 14, 15, 17, 19};
    constexpr Bay kinds[] = {Bay::pipes, Bay::cell,   Bay::grille, Bay::pipes,  Bay::machine,
                             Bay::pipes, Bay::grille, Bay::coil,   Bay::machine};
    const float width = static_cast<float>(canvas.width()), height = static_cast<float>(canvas.height());
    const int count = bayCounts[row];
    const float light = (row == 0 ? 0.95f : 0.86f) - static_cast<float>(row) * 0.07f, rail = row == 0 ? 5.0f : 3.0f,
                rib = row == 0 ? 7 : 4;
    for (int x = 0; x < canvas.width(); ++x) {
        // Bays of different widths; the last one ends where the first begins.
        const auto border = [&](int i) {
            const float shift = i % count == 0 ? 0 : chance(i, row, 1, -0.28f, 0.28f);
            return std::round((static_cast<float>(i) + shift) * width / static_cast<float>(count));
        };
        int bay = 0;
        while (bay + 1 < count && border(bay + 1) <= static_cast<float>(x))
            ++bay;
        const float left = border(bay), right = border(bay + 1), into = static_cast<float>(x) - left;
        const Bay kind = kinds[static_cast<std::size_t>(bay + row * 4) % std::size(kinds)];
        for (int y = 0; y < canvas.height(); ++y) {
            const float py = static_cast<float>(y), fromInside = height - 1 - py;
            Rgb color;
            if (fromInside < rail) { // with a dark gap to the next row
                const float tone = fromInside < 1          ? 0.05f
                                   : fromInside < 2        ? 0.5f
                                   : fromInside < rail - 1 ? 0.78f
                                                           : 0.4f;
                const bool bolt = static_cast<int>(into) % 12 == 6 && fromInside >= 1 && row < 4;
                color = galleryMetal.pick((bolt ? 0.3f : tone) * light, x, y, 0.2f);
            } else if (into < rib) {
                const float tone = into < 1 ? 0.12f : into < 2 ? 0.85f : into < rib - 1 ? 0.55f : 0.16f;
                color = galleryMetal.pick(tone * light, x, y, 0.3f);
            } else {
                const Vec2 size{right - left - rib, height - rail};
                color = bayColor(kind, bay + row * 40, (into - rib + 0.5f) / size.x, (py + 0.5f) / size.y, size, light,
                                 x, y);
            }
            const float shadow = row == 0 ? 0 : ramped(4, 0, py) * 0.6f;
            canvas.put(x, y, pixelOf(color * (1 - shadow)));
        }
    }
    if (row == 8) // the slit in the middle glows
        for (int x = 0; x < canvas.width(); ++x)
            for (int up = 0; up < 5; ++up)
                canvas.lighten(x, canvas.height() - 1 - up, 0x8460dc, 0.7f - static_cast<float>(up) * 0.14f);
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

void paintSpark(Canvas& canvas, int shape) {
    const Vec2 middle = canvas.middle();
    for (int i = 0; i < 7; ++i) {
        const float angle = (static_cast<float>(i) + chance(i, shape, 1) * 0.7f) * 2 * pi / 7;
        const float reach = chance(i, shape, 2, 9, 14.5f);
        const Vec2 out{std::cos(angle) * reach, std::sin(angle) * reach};
        lightning(canvas, {middle, middle + out, 1.1f, 5, 1, shape * 9 + i, &storm});
    }
    star(canvas, middle, 7, 5, storm, static_cast<float>(shape) * 25);
    canvas.halo(0x7050e0, 4, 0.6f);
}

}

void paintInto(const std::string& folder) {
    SpriteSheet sheet(all);
    sheet.paintEach(galleryRow, paintRow);
    sheet.paintEach(galleryRowEnd, paintEnd);
    sheet.paintEach(gallerySpark, paintSpark);
    sheet.save(folder, "planet_e.png");
}
