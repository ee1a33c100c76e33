#include "parts.h"

using namespace sheets::fire_d1;

namespace {
// Terraces of machinery, one behind the other. The upper rows of a terrace are its skyline, with gaps between the
// parts.
struct Terrace {
    int skyline; // rows
    int parts;   // machines along the skyline, over the whole width
    int plates;  // along the floor
    float light;
    std::vector<int> conduits; // rows of glowing pipes
};

const Terrace& terrace(int number) {
    static const Terrace all[] = {{0, 0, 51, 0.36f, {5}},       {0, 0, 34, 0.4f, {7, 17}},
                                  {5, 30, 30, 0.44f, {13, 23}}, {4, 17, 17, 0.47f, {14, 26}},
                                  {10, 15, 15, 0.5f, {19, 34}}, {11, 10, 10, 0.4f, {}}};
    return all[number];
}

Rgb seamBetween(int upper, bool burnt) { // stripes 0 and 1 meet in a straight line
    return burnt ? Rgb(0x301a26) : upper == 0 ? Rgb(0x2c3450) : Rgb(0x2c3450);
}

// A machine on the skyline, as high as it stands out: tanks, vents, boxes.
void paintPart(Canvas& canvas, int left, int width, int top, int foot, int kind, const Ramp& metal, const Ramp& glow) {
    for (int y = top; y < foot; ++y)
        for (int x = left; x < left + width; ++x) {
            float across = (static_cast<float>(x - left) + 0.5f) / static_cast<float>(width) * 2 - 1;
            int row = y - top;
            if (kind == 0 && row < static_cast<int>(across * across * 3.4f)) // a tank's round shoulders
                continue;
            if (kind == 1 && row < 2 && (x - left) % 4 == 3) // cooling fins
                continue;
            float light = 0.56f - across * (kind == 0 ? 0.3f : 0.1f) - static_cast<float>(row) * 0.03f;
            if (row == 0 || (kind == 0 && row <= static_cast<int>(across * across * 3.4f) + 0))
                light += 0.24f;
            if (x == left + width - 1)
                light -= 0.2f;
            int at = ((x % 510) + 510) % 510;
            canvas.paint(at, y, metal.pick(light, x, y, 0.4f));
            if (kind == 2 && row == 3 && x > left + 1 && x < left + width - 2 && (x - left) % 3 != 0)
                canvas.paint(at, y, glow.step(glow.count() - 2));
        }
}

void paintTerrace(Canvas& canvas, int number, bool burnt) {
    static const Ramp steel{0x0e1024, 0x1a2040, 0x2a3458, 0x3e4c70, 0x5c6c8c, 0x8898ac, 0xc0ccd4};
    static const Ramp char_{0x0a0610, 0x160c18, 0x261620, 0x3a222a, 0x543436, 0x744c48, 0x98706a};
    static const Ramp amber{0x4c2c30, 0x8c4c2c, 0xd08434, 0xf4bc54, 0xffe8a0};
    static const Ramp ember{0x4c1018, 0x90201a, 0xd8481c, 0xff8c34, 0xffc870};
    const Terrace& look = terrace(number);
    const Ramp &metal = burnt ? char_ : steel, &glow = burnt ? ember : amber;
    int width = canvas.width(), height = canvas.height();
    int plate = width / look.plates;
    float far = 1 - static_cast<float>(number) / 5;
    for (int y = look.skyline; y < height; ++y) {
        // Rows of plates get taller towards the viewer.
        float down = static_cast<float>(y - look.skyline) / static_cast<float>(std::max(height - look.skyline, 1));
        int rows = number == 0 || number == 5 ? 1 : 2 + (number > 2),
            row = static_cast<int>(std::pow(down, 0.8f) * static_cast<float>(rows));
        auto rowAt = [&](int other) {
            float part =
                static_cast<float>(other - look.skyline) / static_cast<float>(std::max(height - look.skyline, 1));
            return part < 0 ? -1 : static_cast<int>(std::pow(part, 0.8f) * static_cast<float>(rows));
        };
        for (int x = 0; x < width; ++x) {
            int shifted = x + (row % 2 ? plate / 2 : 0), column = shifted / plate % look.plates, in = shifted % plate;
            float light =
                look.light + chance(column, row + number * 9, 4, -0.1f, 0.1f) + down * 0.05f
                + (clouds(static_cast<float>(x) * 34 / 510, static_cast<float>(y) / 6, 3, number + 3, 34) - 0.5f)
                      * (burnt ? 0.6f : 0.22f);
            if (in == 0)
                light -= 0.24f;
            else if (in == 1)
                light += 0.12f;
            if (rowAt(y - 1) != row)
                light += 0.2f;
            else if (rowAt(y + 1) != row)
                light -= 0.22f;
            else if (number > 1 && (in == 3 || in == plate - 3) && (rowAt(y - 2) != row || rowAt(y + 2) != row))
                light += 0.28f; // rivets
            Rgb color = metal.pick(light - far * 0.03f, x, y, 0.5f);
            if (burnt) {
                // Thin red-hot cracks, in some places only.
                float crack = std::fabs(
                    clouds(static_cast<float>(x) * 17 / 510, static_cast<float>(y) / 19 + 5, 4, number + 12, 17)
                    - 0.5f);
                float place = noise(static_cast<float>(x) * 6 / 510, static_cast<float>(y) / 40, number + 2, 6);
                if (crack < 0.011f + 0.002f * static_cast<float>(number) && place > 0.42f)
                    color = glow.pick(0.95f - crack * 45, x, y);
            }
            canvas.put(x, y, pixelOf(color));
        }
    }
    // Conduits glow through their sleeves.
    int pipe = number < 2 ? 1 : number < 4 ? 2 : 3;
    for (int top : look.conduits)
        for (int y = top - 1; y <= top + pipe; ++y)
            for (int x = 0; x < width; ++x) {
                int segment = x / (plate * 2), in = x % (plate * 2);
                bool sleeve = in < plate / 2 + 1;
                float pulse = 0.66f + 0.2f * std::sin(static_cast<float>(x) * 2 * pi * 15 / 510);
                Rgb color = y < top           ? metal.step(1)
                            : y == top + pipe ? metal.step(0)
                            : sleeve          ? metal.pick(y == top ? 0.85f : 0.55f, x, y, 0.3f)
                                              : glow.pick(pulse - (y > top ? 0.16f : 0), x, y, 0.5f);
                if (burnt && !sleeve && chance(segment, top, number) < 0.6f)
                    color = metal.step(1);
                canvas.put(x, y, pixelOf(color));
            }
    for (int i = 0; i < look.parts; ++i) {
        int room = width / look.parts,
            size = static_cast<int>(static_cast<float>(room) * chance(i, 1, number, 0.35f, 0.8f));
        int left = i * room + static_cast<int>(static_cast<float>(room - size) * chance(i, 2, number));
        int tall = static_cast<int>(static_cast<float>(look.skyline) * chance(i, 3, number, 0.5f, 1));
        paintPart(canvas, left, size, look.skyline - tall, look.skyline + 3,
                  static_cast<int>(chance(i, 4, number) * 2.99f), metal, glow);
    }
    if (number <= 1) {
        Rgb seam = seamBetween(0, burnt);
        canvas.rectangle(0, number == 0 ? height - 1 : 0, width, 1, seam);
    }
}
}

void paintFloor(SpriteSheet& sheet) {
    sheet.paintEach(domeFloor, [](Canvas& canvas, int number) { paintTerrace(canvas, number, false); });
    sheet.paintEach(domeFloorBurnt, [](Canvas& canvas, int number) { paintTerrace(canvas, number, true); });
}
