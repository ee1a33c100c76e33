#include "parts.h"

#include "FireSky.h"
#include "outline_firering.h"

using namespace sheets::fire_e;

namespace {
const Ramp& rubble() {
    static const Ramp ramp{0x140a1c, 0x2a1630, 0x482840, 0x6e4250, 0x9a6660, 0xc69478, 0xecc8a0};
    return ramp;
}

// The whole ring, far edge at the bottom: dust and grains there, boulders at the top. The game turns it a quarter
// clockwise, so the light comes from the lower left.
Canvas wholeRing() {
    constexpr int width = 140, height = 182;
    Canvas canvas(width, height);
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            float up = 1 - static_cast<float>(y) / height;
            float lanes =
                noise(static_cast<float>(y) / 6, 2, 5) * 0.6f + noise(static_cast<float>(y) / 2.3f, 4, 6) * 0.4f;
            float grain = clouds(static_cast<float>(x) / 19, static_cast<float>(y) / 7, 3, 8);
            float dust =
                ramped(0, 0.08f, up) * ramped(1.08f, 0.5f, up) * (0.35f + lanes * 0.7f + (grain - 0.5f) * 0.8f);
            float opacity = std::floor(std::min(dust * 1.25f, 1.0f) * 6 + 0.5f + ditherAt(x, y) * 0.9f) / 6;
            canvas.paint(x, y, rubble().pick(0.1f + lanes * 0.75f + (grain - 0.5f) * 0.5f, x, y, 0.7f), opacity);
        }
    constexpr int stones = 1500;
    for (int i = 0; i < stones; ++i) { // from far to near
        float up = static_cast<float>(i) / stones, near = up * up;
        float radius = mix(0.7f, 7.5f, near) * chance(i, 1, 4, 0.35f, 1.0f);
        Vec2 at{chance(i, 2, 4) * width,
                height * (1 - mix(0.04f, 0.97f, std::pow(up, 0.62f))) + chance(i, 3, 4, -6, 6)};
        if (near > 0.35f && chance(i, 4, 4) < near * 0.85f)
            continue; // ends in loose stones
        int reach = static_cast<int>(radius) + 2;
        for (int y = static_cast<int>(at.y) - reach; y <= static_cast<int>(at.y) + reach; ++y)
            for (int x = static_cast<int>(at.x) - reach; x <= static_cast<int>(at.x) + reach; ++x) {
                float dx = (static_cast<float>(x) + 0.5f - at.x) / radius,
                      dy = (static_cast<float>(y) + 0.5f - at.y) / radius;
                float lump = (noise(dx * 1.7f + static_cast<float>(i) * 3, dy * 1.7f + 20, 3) - 0.5f) * 0.7f;
                if (dx * dx + dy * dy + lump > 1)
                    continue;
                float light = 0.46f + (dy - dx) * 0.3f + lump * 0.35f;
                canvas.paint(x, y, mix(rubble().pick(light + 0.1f, x, y, 0.5f), 0x6a3c50, 0.35f * (1 - up)));
            }
    }
    return canvas;
}

Material boulder(int seed) {
    Material rock = stone(rubble(), 9, seed);
    rock.dither = 0.5f;
    rock.relief = [seed](Vec3 p) {
        float light = (clouds3(p / 7, 3, seed) - 0.5f) * 0.75f;
        for (int i = 0; i < 9; ++i) { // craters
            float x = chance(i, 1, seed, -46, 46), y = chance(i, 2, seed, -30, 30), size = chance(i, 3, seed, 3, 8.5f);
            float away = length(p.x - x, p.y - y) / size;
            if (away < 1)
                light -= 0.2f * (1 - away * away) + 0.06f;
            else if (away < 1.28f)
                light += 0.12f;
        }
        float crack = std::fabs(clouds3(p / 17, 2, seed + 3) - 0.5f);
        return light - (crack < 0.014f ? 0.26f : 0);
    };
    return rock;
}

// Nothing may be missing from a picture that stops the ship.
void fillUp(Canvas& canvas, const std::vector<Vec2>& outline) {
    Canvas whole(canvas.width(), canvas.height());
    whole.polygon(outline, rubble().step(1));
    whole.stamp(canvas, 0, 0);
    canvas = whole;
}
}

void paintRing(SpriteSheet& sheet) {
    Canvas ring = wholeRing();
    for (int piece = 0; piece < 4; ++piece)
        sheet.cut(planetRing[piece], ring, 0, ring.height() - 47 - piece * 45);
    sheet.paint(fireSkyExit, [](Canvas& canvas) {
        canvas.stamp(fireSkyPicture(canvas.width(), canvas.height()), 0, 0);
        constexpr float dark[] = {0.06f, 0.3f, 0.62f, 0.86f};
        canvas.recolor([&](Rgb color, int, int y) { return y < 4 ? color * dark[y] : color; });
    });
    sheet.paintEach(ringRockSmall, [](Canvas& canvas, int kind) {
        Model rock;
        rock.add(box({0, 0, 0}, {28.5f, 28.5f, 20}, kind ? 8 : 17), boulder(kind ? 21 : 14));
        draw(canvas, rock, {.light = lightFromFront, .edge = 0});
        if (kind)
            fillUp(canvas, {{2, 1}, {55, 0}, {57, 3}, {56, 56}, {1, 57}, {0, 4}});
    });
    sheet.paintEach(ringRockBig, [](Canvas& canvas, int shape) {
        std::vector<Vec2> outline, picture;
        Vec2 middle{57.5f, 37.5f};
        for (Vec2 corner : outlines::firering::bigRocks[shape].outer) {
            outline.push_back(corner);
            picture.push_back({middle.x + corner.x, middle.y - corner.y});
        }
        Model rock;
        rock.add(plate(outline, 0, 17, 15), boulder(30 + shape * 7));
        draw(canvas, rock, {.light = {-0.08f, 0.12f, 1}, .edge = 0});
        fillUp(canvas, picture);
    });
}
