// The maker's mark: a quill that has drawn the moon's path on a lake.

#include "Painter.h"
#include "sheet_quillmere.h"

using namespace sheets::quillmere;

namespace {
constexpr int horizon = 208;

// Night over still water. Level bands only: the game draws the left part out over wider screens.
Rgb ground(int y) {
    static const Ramp night{0x050818, 0x080d26, 0x0c1436, 0x121e4c, 0x1a2c66, 0x264084};
    static const Ramp lake{0x1a3068, 0x122250, 0x0c183c, 0x08102a, 0x050a1c};
    bool sky = y < horizon;
    float down = sky ? static_cast<float>(y) / horizon : static_cast<float>(y - horizon) / (320 - horizon);
    return (sky ? night : lake).blend(std::floor(down * 26) / 26);
}

Model quill() {
    Material vane{.ramp = ramps::hull, .shine = 0.4f, .dither = 0.4f};
    vane.relief = [](Vec3 p) { // barbs, and where they have come apart
        float barb = std::sin((p.y - std::fabs(p.x) * 0.8f) * 1.9f) * 0.1f;
        return barb + (p.x > 0 ? 0.08f : -0.12f);
    };
    Model feather;
    feather.add(
        plate({{0, -34}, {7, -20}, {11, 4}, {11, 32}, {6, 58}, {-2, 76}, {-9, 56}, {-12, 30}, {-9, 2}, {-4, -24}}, 0,
              1.6f, 1.4f),
        vane);
    for (auto [x, y, side] : {std::tuple{10.0f, 8.0f, 1.0f}, {-10.0f, 22.0f, -1.0f}, {9.0f, 40.0f, 1.0f}})
        feather.cut(plate({{x + side * 4, y + 5}, {x + side * 4, y + 1}, {x - side * 7, y - 5}}, 0, 5));
    feather.add(limb({{0, -62, 2}, {0, -20, 2.4f}, {0, 30, 2.2f}, {-2, 74, 1}}, 2.2f, 0.7f), polished(ramps::bone));
    feather.add(cone({0, -72, 2}, {0, -60, 2}, 0.3f, 2.4f), polished(ramps::gold));
    return feather;
}

void logo(Canvas& canvas) {
    canvas.rows(ground);
    // All that is drawn keeps off the left 100 columns and the right edge.
    for (int i = 0; i < 70; ++i) {
        float x = chance(i, 1, 4, 112, 368), y = chance(i, 2, 4, 14, 190);
        canvas.paint(static_cast<int>(x), static_cast<int>(y), 0xc0d0ff, chance(i, 3, 4, 0.2f, 0.9f));
    }
    Vec2 moon{240, 92};
    for (int ring = 5; ring > 0; --ring)
        canvas.disc(moon.x, moon.y, 52 + static_cast<float>(ring) * 7, 0x90b0f0, 0.05f);
    for (int y = 0; y < horizon; ++y)
        for (int x = 160; x < 320; ++x) {
            float dx = (static_cast<float>(x) + 0.5f - moon.x) / 52, dy = (static_cast<float>(y) + 0.5f - moon.y) / 52;
            if (length(dx, dy) > 1)
                continue;
            float seas = clouds(dx * 2 + 9, dy * 2 + 9, 4, 8) - 0.5f;
            static const Ramp pale{0x5c6c9c, 0x8898c0, 0xb4c0dc, 0xdce4f0, 0xf8f8f4, 0xffffff};
            canvas.paint(x, y, pale.pick(0.74f - (dx + dy) * 0.14f + seas * 0.7f, x, y, 0.6f));
        }
    static const Ramp hills{0x04060f, 0x0a1024, 0x14203c, 0x243658};
    for (int x = 110; x < 370; ++x) { // far shore, fading out at both ends
        float ends = ramped(110, 170, static_cast<float>(x)) * ramped(370, 310, static_cast<float>(x));
        int top = horizon - static_cast<int>((4 + clouds(static_cast<float>(x) / 24, 3, 4, 6) * 22) * ends);
        for (int y = top; y < horizon; ++y)
            canvas.paint(x, y, hills.pick(y < top + 2 ? 0.8f : 0.35f - static_cast<float>(y - top) * 0.02f, x, y));
    }
    // The moon's way over the water, written by the quill in one long line
    for (int y = horizon + 1; y < 316; ++y) {
        float near = static_cast<float>(y - horizon), wide = 26 + near * 0.32f;
        for (int x = 120; x < 360; ++x) {
            float ripple = noise(static_cast<float>(x) / (5 + near * 0.12f), std::sqrt(near) * 5, 3);
            float path = 1 - std::fabs(static_cast<float>(x) - 240) / wide;
            if (path > 0 && ripple > 0.72f - path * 0.3f)
                canvas.paint(x, y, near < 40 ? 0xe8f0ff : 0xa0b8f0, clamp01(path * 1.6f) * (1 - near / 130));
        }
    }
    Canvas feather(480, 320);
    draw(feather, quill(), {.pose = turned(-24).then(sized(1.25f)), .origin = {262, 128}});
    feather.outline(0x0a0e28);
    canvas.stamp(feather, 0, 0);
    shockRing(canvas, {224, 214}, 15, 3.4f, 1.8f, 0xf0f8ff, 0.9f); // where its tip touches
    shockRing(canvas, {224, 214}, 32, 7, 1.6f, 0xc0d4ff, 0.6f);
    shockRing(canvas, {224, 214}, 52, 11, 1.4f, 0x90acf0, 0.4f);

    constexpr Lettering letters{22, 28, 5, 5};
    static const Ramp silver{0x3c4c84, 0x6880bc, 0x9cb4e0, 0xccdcf4, 0xf0f8ff, 0xffffff};
    writeMetal(
        canvas, (480 - widthOf("QUILLMERE", letters)) / 2, 246, "QUILLMERE", letters,
        {.face = &silver, .rim = &silver, .bevel = 1.6f, .outline = 0x060a20, .outlineWidth = 2, .horizon = 1.6f});
}
}

void paintInto(const std::string& folder) {
    Canvas whole(static_cast<int>(makerLogo.width), static_cast<int>(makerLogo.height)); // shown as it is
    logo(whole);
    whole.save(folder + "/quillmere.png");
}
