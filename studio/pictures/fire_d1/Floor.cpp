#include "parts.h"

using namespace sheets::fire_d1;

namespace {
constexpr int columns = 8; // of plates, until the floor comes round

struct Look {
    Ramp metal, glow;
    bool burnt;
};
const Look whole{{0x10132a, 0x1a2040, 0x242d52, 0x303c62, 0x3e4c72, 0x566888, 0x7c90a8},
                 {0x3c2434, 0x6a3c34, 0xa06438, 0xd09c58}, // dim: nothing here may look like a shot
                 false};
const Look charred{{0x0c0710, 0x170d19, 0x221420, 0x2e1b26, 0x3e2629, 0x583832, 0x80503c},
                   {0x4c1018, 0x90201a, 0xd8481c, 0xff8c34},
                   true};

// Where a pixel of a row lies: columns to the right of the floor's middle. All rows meet there.
float columnAt(int x, float rowWidth) {
    return (static_cast<float>(x) + 0.5f - 240) / rowWidth * columns + columns;
}

// Large plates in rows, foreshortened towards the rim.
void paintPlates(Canvas& canvas, const Look& look) {
    constexpr float depth = 0.2f; // of a plate
    const float rows = static_cast<float>(canvas.height() - 1), wide = static_cast<float>(canvas.width());
    auto wayAt = [&](float y) { return (wide / mix(domeFloorFarWidth, wide, y / rows) - 1) / depth; };
    for (int y = 0; y < canvas.height(); ++y) {
        float py = static_cast<float>(y), width = domeFloorRow(domeFloor, y).width;
        float plate = width / columns, way = wayAt(py), next = wayAt(py + 1);
        int row = cellOf(way);
        bool joint = cellOf(next) != row, lit = !joint && cellOf(wayAt(py - 1)) != row;
        float in = way - std::floor(way); // 1 at the plate's far edge
        for (int x = 0; x < static_cast<int>(width); ++x) {
            float column = columnAt(x, width);
            int number = cellOf(column) % columns, kind = static_cast<int>(chance(number, row, 21) * 7);
            float across = column - std::floor(column), left = across * plate, right = plate - left;
            float light = 0.46f - 0.02f * static_cast<float>(row) + chance(number, row, 5, -0.07f, 0.07f);
            bool lamp = false;
            if (look.burnt)
                light += (clouds(column * 3, way * 2.4f, 3, 9, columns * 3) - 0.5f) * 0.5f;
            if (left < 1 || joint)
                light = 0.06f;
            else if (left < 2 || lit)
                light += 0.17f;
            else if (right < 2)
                light -= 0.1f;
            else if (kind == 0 && across > 0.2f && across < 0.8f && in > 0.25f && in < 0.75f) // a grating
                light -= static_cast<int>((across - 0.2f) * 20) % 2 ? 0.04f : 0.24f;
            else if (kind == 1 && across > 0.14f && across < 0.86f && in > 0.2f && in < 0.8f) { // a hatch
                float edge = std::min({(across - 0.14f) * plate, (0.86f - across) * plate});
                bool rim = edge < 1 || wayAt(py + 1) - std::floor(way) < 0.2f || wayAt(py - 1) - std::floor(way) > 0.8f;
                light += rim ? -0.16f : 0.05f;
            } else if (kind == 2 && in > 0.45f && in < 0.57f && across > 0.36f && across < 0.64f) {
                lamp = !look.burnt;
                light -= 0.2f;
            }
            Rgb color = look.metal.pick(light, x, y, 0);
            if (!look.burnt && !joint) // the lava shines over the rim
                color = mix(color, 0xb04c38, 0.1f * std::ceil(3 * ramped(22, 4, py)));
            if (lamp)
                color = look.glow.step(across > 0.41f && across < 0.59f ? 2 : 1);
            if (look.burnt) { // red-hot cracks, in some places only
                float crack = std::fabs(clouds(column * 2, way * 1.6f + 5, 4, 12, columns * 2) - 0.5f);
                float hot = noise(column, way * 0.7f, 6, columns) - 0.46f;
                if (hot > 0 && crack < 0.007f + 0.012f * hot)
                    color = look.glow.step(crack < 0.006f * hot / 0.2f ? 3 : 2);
                else if (hot > 0 && crack < 0.024f)
                    color = look.glow.step(0);
            }
            canvas.put(x, y, pixelOf(color));
        }
    }
}

// The kerb against the lava, with a low pylon at the end of every joint.
void paintRim(Canvas& canvas, const Look& look) {
    constexpr int kerb = 17, face = 20, foot = 26;
    const int width = canvas.width();
    for (int x = 0; x < width; ++x) {
        float column = columnAt(x, domeFloorFarWidth), across = column - std::floor(column);
        float plate = domeFloorFarWidth / columns, fromPylon = std::min(across, 1 - across) * plate;
        int number = static_cast<int>(std::round(column)) % columns;
        for (int y = kerb - 5; y < kerb; ++y) // light of the lava behind it
            canvas.put(x, y, pixelOf(0xff8c34, 0.12f * static_cast<float>(y - kerb + 6)));
        for (int y = kerb; y < canvas.height(); ++y) {
            float light = y == kerb ? 0.95f : y < face ? 0.6f : y < foot ? 0.3f : 0.02f;
            Rgb color = look.metal.pick(light, x, y, 0);
            if (y == kerb)
                color = mix(color, 0xff9848, 0.5f);
            if (y == face + 2 && across > 0.25f && across < 0.75f && static_cast<int>(across * plate) % 6 < 4)
                color = look.glow.step(look.burnt ? 1 : 2);
            canvas.put(x, y, pixelOf(color));
        }
        if (fromPylon >= 5)
            continue;
        bool broken = look.burnt && chance(number, 4) < 0.6f;
        int top = broken ? 9 + static_cast<int>(chance(x, 8) * 3) : 2, side = static_cast<int>(fromPylon);
        bool isLeft = across > 0.5f;
        for (int y = top; y < foot; ++y) {
            int half = y < top + 3 && !broken ? 2 : y < kerb - 2 ? 3 : 5;
            if (side >= half)
                continue;
            float light = (isLeft ? 0.62f : 0.3f) + (side == half - 1 ? (isLeft ? 0.25f : -0.15f) : 0);
            Rgb color = look.metal.pick(light, x, y, 0);
            if (y < top + 3)
                color = broken ? look.glow.step(1) : look.glow.step(look.burnt ? 2 : 3);
            canvas.put(x, y, pixelOf(color));
        }
    }
}
}

void paintFloor(SpriteSheet& sheet) {
    sheet.paint(domeFloor, [](Canvas& canvas) { paintPlates(canvas, whole); });
    sheet.paint(domeFloorBurnt, [](Canvas& canvas) { paintPlates(canvas, charred); });
    sheet.paint(domeRim, [](Canvas& canvas) { paintRim(canvas, whole); });
    sheet.paint(domeRimBurnt, [](Canvas& canvas) { paintRim(canvas, charred); });
}
