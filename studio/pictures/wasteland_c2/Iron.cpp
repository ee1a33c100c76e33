#include "parts.h"

using namespace sheets::wasteland_c2;
using namespace wasteland;

namespace {
// Grey iron, eaten in patches.
Material rusty(int seed = 0) {
    static const Ramp iron{0x0a0e0e, 0x1c2422, 0x343e38, 0x56604e, 0x7e846a, 0xacac8c, 0xdcd8b8},
        eaten{0x140a0a, 0x341812, 0x5a2c1a, 0x864420, 0xac6430, 0xd08c50, 0xf0c48c};
    return {.ramp = iron,
            .shine = 0.3f,
            .dither = 0.15f,
            .relief = [=](Vec3 p) { return (clouds3(p / 6, 2, seed) - 0.5f) * 0.3f; },
            .markings = [=](Vec3 p) { return clouds3(p / 7, 3, seed + 4) > 0.48f ? &eaten : nullptr; }};
}

// Two booms with struts between them, one bay to a picture; it runs on upwards (or sideways when turned).
void paintGirder(Canvas& canvas, bool level) {
    constexpr float bay = 63, boom = 22;
    Model m;
    for (float lap : {-bay, 0.0f, bay}) {
        m.add(capsule({-boom, lap - bay / 2, 0}, {boom, lap, 0}, 2.4f, 2.4f), rusty(3));
        m.add(capsule({boom, lap, 0}, {-boom, lap + bay / 2, 0}, 2.4f, 2.4f), rusty(3));
        for (float side : {-1.0f, 1.0f})
            for (float at : {-bay / 2, 0.0f, bay / 2})
                if ((side > 0) == (at == 0))
                    m.add(box({side * boom, lap + at, 3}, {5.4f, 6, 2.4f}, 0.6f), rusty(5));
    }
    for (float side : {-1.0f, 1.0f})
        m.add(box({side * boom, 0, 0}, {3, 99, 1}, 0.3f), rusty(4)) // an I-beam, seen from its open side
            .add(box({side * boom - 3.4f, 0, 1}, {1.2f, 99, 4}, 0.3f), rusty(4))
            .add(box({side * boom + 3.4f, 0, 1}, {1.2f, 99, 4}, 0.3f), rusty(4));
    part(canvas, m, canvas.middle(), turned(level ? 90 : 0), ink);
}

// What falls out of the ceiling tumbles, so it is lit from the front.
Model cornerOfGirders() {
    Model m;
    m.add(box({-20, 0, 0}, {4.6f, 27, 4}, 0.8f), rusty(1)).add(box({2, -21, 0}, {25, 4.6f, 4}, 0.8f), rusty(2));
    m.add(capsule({-18, 14, 0}, {14, -19, 0}, 3, 3), rusty(3));
    m.add(plate({{-27, -28}, {2, -28}, {-4, -12}, {-12, -4}, {-27, 2}}, 5, 1.6f), rusty(4));
    for (Vec2 at : {Vec2{-21, -22}, {-21, -12}, {-12, -22}, {-3, -23}, {-21, -3}}) // rivets
        m.add(sphere({at.x, at.y, 7}, 2), steel);
    m.add(limb({{-20, 27, 0}, {-15, 29, 0}, {-11, 25, 0}}, 2, 0.8f), metal);
    return m;
}
Model tornPlate() { // bent, with its ribs and half of its rivets
    Material paint = painted(patina, 0.5f);
    paint.relief = [](Vec3 p) { return (clouds3(p / 5, 2, 4) - 0.5f) * 0.4f - 0.06f; };
    Shape left = posed(
              plate({{-3, 25}, {-17, 28}, {-21, 15}, {-27, 9}, {-22, -6}, {-25, -19}, {-12, -23}, {-3, -19}}, 0, 2),
              swung(24)),
          right = posed(
              plate({{-3, 25}, {9, 21}, {15, 26}, {25, 11}, {20, 2}, {26, -12}, {12, -17}, {9, -28}, {-3, -19}}, 0, 2),
              swung(-18));
    Model m;
    m.add(rough(joined(left, right), 1.6f, 6, 3), paint);
    m.add(box({-2, 2, 3}, {2.4f, 24, 2.4f}, 0.6f), rusty(3));
    for (float y : {13.0f, -8.0f})
        m.add(capsule({-19, y, -3}, {-2, y + 1, 3}, 1.8f, 1.8f), rusty(4))
            .add(capsule({-2, y + 1, 3}, {18, y, -3}, 1.8f, 1.8f), rusty(4));
    for (float y = -16; y < 24; y += 8)
        m.add(sphere({-2, y, 6}, 1.6f), steel);
    return m;
}
Model crackedBlock() {
    static const Ramp concrete{0x161a18, 0x30342c, 0x525444, 0x7c7a62, 0xaaa484, 0xd4caa4, 0xf4ecc8};
    Material gravel = stone(concrete, 5, 3);
    gravel.relief = [](Vec3 p) {
        float crack = std::fabs(clouds3(p / 15, 2, 9) - 0.5f);
        return (clouds3(p / 4, 3, 3) - 0.5f) * 0.6f - (crack < 0.02f ? 0.4f : 0);
    };
    Model m;
    for (auto [from, to] : {std::pair{Vec2{-8, 12}, Vec2{-17, 28}},
                            {{6, 14}, {9, 29}},
                            {{14, -4}, {27, -12}},
                            {{-2, -12}, {-9, -29}},
                            {{-14, -4}, {-27, 3}}})
        m.add(capsule({from.x, from.y, 0}, {to.x, to.y, 0}, 1.8f, 1.4f), rusty(1)); // bent bars
    m.add(rough(posed(box({0, 0, 0}, {19, 17, 14}, 3), turned(14)), 3.4f, 9, 4), gravel);
    return m;
}
Model pieceOfWorks() { // a valve on a length of pipe, torn off together with the wall behind it
    Model m;
    m.add(rough(plate({{-16, 22}, {8, 27}, {20, 10}, {14, -12}, {-4, -24}, {-19, -10}}, -5, 3), 2, 6, 5), rusty(3));
    m.add(capsule({-22, -12, 2}, {22, 12, 2}, 6.4f, 6.4f), painted(oxide, 0.6f, -0.12f));
    for (float at : {-1.0f, -0.42f, 0.42f, 1.0f})
        m.add(cone({at * 21 - 1.6f, at * 11.5f - 0.9f, 2}, {at * 21 + 1.6f, at * 11.5f + 0.9f, 2}, 8.6f, 8.6f), metal);
    m.add(capsule({0, 0, 4}, {-9, 16, 7}, 3, 2.4f), metal);
    m.add(ring({-9, 17, 9}, normalized({-0.4f, 0.5f, 1}), 8, 1.7f), painted(hazard, 0.6f, -0.1f));
    m.add(limb({{10, -2, 6}, {14, -12, 6}, {8, -19, 4}, {13, -27, 2}}, 1.8f, 1), metal);
    return m;
}
}

void paintIron(SpriteSheet& sheet) {
    sheet.paint(girderVertical, [](Canvas& canvas) { paintGirder(canvas, false); });
    sheet.paint(girderHorizontal, [](Canvas& canvas) { paintGirder(canvas, true); });
    sheet.paintEach(fallingDebris, [](Canvas& canvas, int shape) {
        constexpr Model (*shapes[])() = {cornerOfGirders, tornPlate, crackedBlock, pieceOfWorks};
        part(canvas, shapes[shape](), {static_cast<float>(canvas.width()) / 2, 30}, {}, ink);
    });
}
