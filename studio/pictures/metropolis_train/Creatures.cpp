// What lives in the train: small swimmers, cells, and their queen, who has grown into the driver's cabin.

#include "parts.h"

using namespace sheets::metropolis_train;
using namespace metropolis;

namespace {
constexpr Ramp slime{0x06201c, 0x0c4c28, 0x188428, 0x44bc24, 0x94e830, 0xd4fc68, 0xf8ffc0};
const Material shell = smooth(chitin, 0.9f), skin = smooth(coral, 0.5f), eye = glowing(slime);
Material belly() {
    Material soft = dull(chitin);
    soft.relief = [](Vec3 p) { return 0.12f + std::sin(p.y * 0.9f) * 0.12f; };
    return soft;
}

void paintFlagellate(Canvas& canvas, int step) {
    const float beat = static_cast<float>(step) / 3 * 2 - 1; // the tail, from one side to the other
    Model m;
    std::vector<Vec3> tail;
    for (float x = 0; x < 26; x += 3)
        tail.push_back({x - 4, std::sin(x / 26 * 4.4f + beat * 0.9f) * beat * x * 0.24f, 0});
    m.add(limb(tail, 6.4f, 1.3f), skin);
    m.add(ellipsoid({-10, 0, 0}, {11, 8.4f, 8}), shell);
    for (float x : {-5.0f, 0.0f, 4.6f}) // plates on its back
        m.add(ellipsoid({x, 0, 0}, {4.4f, 8.2f - (x + 5) * 0.36f, 8}), shell);
    m.add(aboveAndBelow(limb({{-16, 4, 5}, {-20, 6.4f, 5}, {-21.4f, 2, 5}}, 1.8f, 0.7f)), smooth(amber));
    m.add(ellipsoid({-14, 2.6f, 7}, {3.4f, 2.4f, 2}), eye);
    for (float x : {-12.0f, -7.0f, -2.0f}) // it rows with these as well
        m.add(capsule({x, -6, 4}, {x + 5 + beat * 2, -8.8f, 4}, 1.1f, 0.6f), skin);
    place(canvas, m, {22, 10});
}

// A bag of jelly; its kernel pushes ahead to the right.
void paintAmoeba(Canvas& canvas, float stretch) {
    static const Ramp jelly{0x4c1078, 0x8424a0, 0xb83cb8, 0xe868b8, 0xffa0b4, 0xffd8c8, 0xffffff};
    const float wide = 20 + stretch * 4.4f, high = 20.6f - stretch * 4;
    for (int y = 0; y < 50; ++y)
        for (int x = 0; x < 50; ++x) {
            float dx = (static_cast<float>(x) - 24.5f) / wide, dy = (static_cast<float>(y) - 24.5f) / high;
            float angle = std::atan2(dy, dx),
                  lobes = noise(std::cos(angle) * 2 + 9, std::sin(angle) * 2 + 9 + stretch * 0.4f, 4);
            float deep = 1.1f - length(dx, dy) - lobes * 0.16f;
            if (deep < 0)
                continue;
            const bool rim = deep < 0.06f, skinLayer = deep < 0.17f;
            float light = rim ? 0.1f : skinLayer ? 0.72f - dy * 0.3f - dx * 0.2f : 0.34f - dy * 0.2f - dx * 0.14f;
            float bubble = noise(static_cast<float>(x) / 3.4f, static_cast<float>(y) / 3.4f + stretch, 8);
            if (!skinLayer && bubble > 0.76f)
                light += 0.26f;
            canvas.put(x, y, pixelOf(jelly.pick(light, x, y, 0.4f), rim ? 0.9f : skinLayer ? 0.95f : 0.78f));
        }
    Model kernel;
    kernel.add(capsule({-5, 0, 0}, {5 + stretch * 7, 0, 0}, 6.6f, 4.4f), smooth(amber, 1));
    kernel.add(sphere({-4.6f, 0, 5}, 3), smooth(coral));
    part(canvas, kernel, {24, 25}, {}, 0x4c1058);
}

// The queen's head slides up and down her front; it is the only soft thing about her.
void paintHead(Canvas& canvas) {
    Model m;
    m.add(limb({{24, 0, -3}, {14, 2, -2}, {4, 4, 0}}, 7, 9), belly());
    m.add(ellipsoid({2, 10, 0}, {17, 13, 12}), skin);
    m.add(plate({{-12, 12}, {-2, 24}, {12, 26}, {22, 18}, {18, 10}, {4, 16}}, 4, 9, 4), shell); // crest
    for (float i = 0; i < 3; ++i)
        m.add(capsule({2 + i * 7, 20, 8}, {8 + i * 7, 25.4f - i, 6}, 2, 0.7f), smooth(amber));
    m.add(plate({{-21, 2}, {-14, 10}, {0, 8}, {4, -3}, {-4, -2}, {-17, -4}}, 5, 7, 3), shell); // upper jaw
    m.add(limb({{10, 0, -4}, {4, -10, -4}, {-4, -17, -4}}, 7, 5), dull(coral.darker(0.45f)));  // throat, behind the jaw
    for (float x : {-18.0f, -13.0f, -8.0f})
        m.add(capsule({x, -2, 12}, {x - 0.6f, -8, 12}, 1.8f, 0.5f), smooth(ramps::bone));
    m.add(ellipsoid({-8, 10, 10}, {5.4f, 3.6f, 4}), eye).add(ellipsoid({3, 13, 11}, {3, 2.4f, 3}), eye);
    place(canvas, m, {24, 26});
}
void paintJaw(Canvas& canvas) {
    Model m;
    m.add(limb({{9, 4, 0}, {3, -3, 2}, {-8, -3, 2}}, 4.4f, 3), shell);
    for (float x : {-8.0f, -3.6f})
        m.add(capsule({x, -2, 4}, {x, 4.6f, 4}, 1.6f, 0.5f), smooth(ramps::bone));
    place(canvas, m, {10.5f, 9});
}

// She fills the cabin from the floor to its roof. Her glands light up by turns with the rest of her.
void paintBody(Canvas& canvas, bool lit) {
    Model m;
    const Material gland = lit ? glowing(slime) : smooth(slime.darker(0.6f), 1);
    // Folded wings and legs against the wall, behind all else
    for (float i = 0; i < 3; ++i) {
        float root = 215 - i * 62;
        m.add(limb({{60, root, -10}, {88, root + 22, -8}, {104 - i * 3, root - 8, -8}, {96, root - 44, -6}}, 4.4f, 2),
              shell);
        m.add(capsule({96, root - 44, -6}, {107, root - 53, -4}, 2.2f, 0.6f), smooth(amber));
    }
    for (float i = 0; i < 5; ++i) // glands
        m.add(ellipsoid({67 + std::fmod(i, 2.0f) * 6, 232 - i * 47, 2}, {12, 15, 11}), gland)
            .add(ring({67 + std::fmod(i, 2.0f) * 6, 232 - i * 47, 2}, {0.5f, 1, 0.2f}, 11.6f, 1.8f), shell);
    // The trunk: plates over a soft front
    m.add(capsule({42, 0, 0}, {42, 273, 0}, 17, 17), belly());
    for (float y = -4; y < 280; y += 21)
        m.add(plate({{26, y + 17}, {46, y + 23}, {62, y + 15}, {64, y + 1}, {50, y - 3}, {40, y + 6}}, 6, 14, 5),
              shell);
    for (float y = 12; y < 270; y += 42)
        m.add(capsule({58, y, 10}, {70, y + 9, 12}, 3, 0.7f), smooth(amber));
    // The fold along which her head slides
    m.add(limb({{30, 66, 6}, {16, 78, 8}, {14, 136, 9}, {16, 194, 8}, {30, 206, 6}}, 9, 9), skin);
    for (float y = 84; y < 192; y += 9)
        m.add(ellipsoid({12, y, 15}, {7, 2.6f, 4}), belly());
    // Two claws below it
    m.add(limb({{30, 58, 12}, {12, 50, 16}, {4, 28, 16}}, 5, 3), shell)
        .add(limb({{4, 28, 16}, {2, 16, 16}, {10, 8, 16}}, 3, 0.8f), smooth(amber));
    m.add(limb({{30, 216, 12}, {14, 226, 16}, {6, 246, 16}}, 5, 3), shell)
        .add(limb({{6, 246, 16}, {4, 258, 16}, {12, 266, 16}}, 3, 0.8f), smooth(amber));
    place(canvas, m, {0, 273});
}
}

void paintCreatures(SpriteSheet& sheet) {
    sheet.paintEach(flagellate, paintFlagellate);
    sheet.paintEach(amoeba, [](Canvas& canvas, int step) { paintAmoeba(canvas, static_cast<float>(step) / 3); });
    sheet.paint(amoebaDead, [](Canvas& canvas) {
        Canvas whole(canvas.width(), canvas.height());
        paintAmoeba(whole, 0);
        shatter(canvas, whole, {.step = 0.45f, .pieceSize = 8, .reach = 14, .seed = 2});
    });
    sheet.paintEach(alienBody, [](Canvas& canvas, int lit) { paintBody(canvas, lit); });
    sheet.paint(alienHead, paintHead);
    sheet.paint(alienJaw, paintJaw);
    sheet.paintEach(alienSpit, [](Canvas& canvas, int step) {
        enemyShot(canvas, {15, 15}, 13.4f + static_cast<float>(step % 2), shots::toxic, static_cast<float>(step) / 3);
    });
}
