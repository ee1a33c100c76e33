#include "parts.h"

using namespace sheets::fire_d1;

namespace {
// Terraces of machinery, one behind the other: a floor of wide plates, its bright front edge, and the wall of the step
// below it with a pipe that glows. The upper rows of a terrace are its skyline, with gaps between the parts.
struct Terrace {
    int skyline; // rows
    int parts;   // machines along the skyline, over the whole width
    int plates;  // along the floor
    float light;
};
constexpr Terrace terraces[] = {{0, 0, 17, 0.34f}, {0, 0, 15, 0.38f},  {5, 17, 10, 0.42f},
                                {4, 15, 6, 0.45f}, {10, 10, 5, 0.48f}, {11, 6, 3, 0.42f}};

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
            if (row == 0 || (kind == 0 && row <= static_cast<int>(across * across * 3.4f)))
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
    static const Ramp steel{0x0e1024, 0x181c3a, 0x262e50, 0x384466, 0x526080, 0x7888a0, 0xb0bcc8};
    static const Ramp charred{0x0a0610, 0x160c18, 0x261620, 0x3a222a, 0x543436, 0x744c48, 0x98706a};
    static const Ramp amber{0x3c2434, 0x5c3834, 0x845038, 0xac7440, 0xd09c58}; // dim: nothing here may look like a shot
    static const Ramp ember{0x4c1018, 0x90201a, 0xd8481c, 0xff8c34, 0xffc870};
    const Terrace& look = terraces[number];
    const Ramp &metal = burnt ? charred : steel, &glow = burnt ? ember : amber;
    int width = canvas.width(), height = canvas.height(), plate = width / look.plates;
    int edge = look.skyline + std::max(2, (height - look.skyline) * 5 / 8), pipe = (edge + height) / 2;
    float near = static_cast<float>(number) / 5;
    for (int y = look.skyline; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            float px = static_cast<float>(x), py = static_cast<float>(y);
            int column = x / plate, in = x % plate;
            float wear = clouds(px * 17 / 510, py / 5, 3, number + 3, 17) - 0.5f, light;
            if (y < edge) { // the floor, brighter towards its edge
                float down = static_cast<float>(y - look.skyline) / static_cast<float>(edge - look.skyline);
                light = look.light - 0.1f + 0.16f * down + chance(column, number, 4, -0.05f, 0.05f)
                        + wear * (burnt ? 0.6f : 0.2f);
                if (in == 0 || y == look.skyline + (edge - look.skyline) * 2 / 5)
                    light -= 0.13f;
                else if (in == 1)
                    light += 0.07f;
            } else if (y == edge) {
                light = look.light + 0.28f + wear * 0.2f;
            } else { // the step
                light = look.light - 0.2f - 0.1f * ramped(static_cast<float>(edge), static_cast<float>(height), py)
                        + wear * 0.15f;
                if (x % (plate / 3) < 2)
                    light += x % (plate / 3) ? -0.12f : 0.1f;
            }
            Rgb color = metal.pick(light, x, y, 0.5f);
            if (y >= pipe && y <= pipe + (number > 2) && y < height - 1 && number < 5) {
                bool sleeve = in < plate / 7 + 1;
                float pulse = 0.6f + 0.25f * std::sin(px * 2 * pi * 5 / 510);
                if (sleeve)
                    color = metal.step(4);
                else if (!burnt || chance(column, y / 3, number) > 0.5f)
                    color = glow.pick(pulse - (y > pipe ? 0.2f : 0), x, y, 0.6f);
                else
                    color = metal.step(0);
            }
            if (burnt) { // thin red-hot cracks, in some places only
                float crack = std::fabs(clouds(px * 17 / 510, py / 19 + 5, 4, number + 12, 17) - 0.5f);
                if (crack < 0.01f + 0.006f * near && noise(px * 6 / 510, py / 40, number + 2, 6) > 0.42f)
                    color = glow.pick(0.9f - crack * 45, x, y);
            }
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
        Rgb seam = burnt ? 0x1e101c : 0x1c2440; // the two farthest ones meet in a straight line
        canvas.rectangle(0, number == 0 ? height - 1 : 0, width, 1, seam);
    }
}
}

void paintFloor(SpriteSheet& sheet) {
    sheet.paintEach(domeFloor, [](Canvas& canvas, int number) { paintTerrace(canvas, number, false); });
    sheet.paintEach(domeFloorBurnt, [](Canvas& canvas, int number) { paintTerrace(canvas, number, true); });
}
