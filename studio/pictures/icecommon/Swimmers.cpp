// What lives under the ice: the electric eel, and a seahorse that somebody has built.

#include "parts.h"

namespace {
using namespace iceworld;
using namespace sheets::icecommon;

// ---- The eel: a wave runs through it from its head to its tail.
constexpr float eelHead = -47, eelTail = 53;

float eelBend(float x, float phase) {
    const float along = ramped(eelHead, eelTail, x);
    return std::sin((along * 1.5f - phase) * 2 * pi) * mix(1.2f, 5.6f, along);
}

float eelRadius(float x) {
    const float along = ramped(eelHead, eelTail, x);
    return mix(7.2f, 1.4f, along * along) * (along < 0.1f ? 0.92f + along * 0.8f : 1);
}

Model eelModel(float phase, bool charged) {
    Material skin{.ramp = charged ? danger : hide, .shine = 0.5f, .glow = charged ? 0.5f : 0.0f, .dither = 0.2f};
    static const Ramp belly{0x344080, 0x5c68a8, 0x98a0cc, 0xd4d4ec, 0xfcf8ff};
    skin.markings = [=](Vec3 p) -> const Ramp* {
        const float up = (p.y - eelBend(p.x, phase)) / eelRadius(p.x);
        if (p.x > -34 && std::fabs(up - 0.1f) < 0.28f && std::fabs(std::remainder(p.x, 9.0f)) < 1.9f)
            return &lamp; // its row of lights
        return !charged && up < -0.35f + std::sin(p.x * 0.7f) * 0.12f ? &belly : nullptr;
    };
    skin.relief = [=](Vec3 p) {
        const float up = (p.y - eelBend(p.x, phase)) / eelRadius(p.x);
        return std::fabs(p.x + 36) < 0.8f && std::fabs(up) < 0.7f ? -0.35f // gills
                                                                  : (clouds3(p / 4, 2, 5) - 0.45f) * 0.35f;
    };
    const Material fin{.ramp = charged ? danger : crystal, .shine = 0.2f, .relief = [](Vec3 p) {
                           return std::fabs(std::remainder(p.x + p.y * 0.6f, 5.0f)) < 0.8f ? -0.25f : -0.02f;
                       }};
    std::vector<Vec2> back, under;
    for (float x = -30; x <= eelTail + 1; x += 2) {
        const float out = softly(-30, -18, x) * (3.2f + 0.7f * std::sin(x * 0.63f));
        back.push_back({x, eelBend(x, phase) + eelRadius(x) * 0.8f + out});
        under.push_back({x, eelBend(x, phase) - eelRadius(x) * 0.8f - out * softly(-5, 15, x) * 0.8f});
    }
    back.insert(back.end(), under.rbegin(), under.rend());
    std::vector<Vec3> spine;
    for (float x = eelHead; x <= eelTail; x += 4)
        spine.push_back({x, eelBend(x, phase), 0});
    Model eel;
    eel.add(plate(back, -1, 1), fin);
    for (std::size_t i = 0; i + 1 < spine.size(); ++i) {
        const Shape piece = capsule(spine[i], spine[i + 1], eelRadius(spine[i].x), eelRadius(spine[i + 1].x));
        if (i == 0)
            eel.add(piece, skin);
        else
            eel.melt(1.5f, piece, skin);
    }
    const float y = spine[0].y;
    eel.melt(2, ellipsoid({eelHead - 3, y - 2.6f, 0}, {5, 2.4f, 5}), skin); // its chin
    eel.add(ellipsoid({eelHead - 3, y - 0.6f, 4}, {4.4f, 0.8f, 4}), dull(soot));
    eel.add(sphere({eelHead + 1, y + 3, 5.4f}, 2.2f), charged ? glowing(ramps::white) : glowing(lamp));
    eel.add(shard({-36, eelBend(-36, phase) - 2, 6}, {-24, eelBend(-30, phase) - 7, 9}, 3, 1, 0.8f), fin); // breast fin
    return eel;
}

void paintEel(SpriteSheet& sheet) {
    static const Ramp spark{0xe828a8, 0xffc8ec, 0xffffff, 0xffffff};
    for (int i = 0; i < int(std::size(eel)); ++i) {
        const float phase = float(i) / 5;
        sheet.paint(eel[i], [&](Canvas& canvas) { place(canvas, eelModel(phase, false), canvas.middle()); });
        sheet.paint(eelCharged[i], [&](Canvas& canvas) {
            place(canvas, eelModel(phase, true), canvas.middle());
            for (int bolt = 0; bolt < 4; ++bolt) {
                const float from = -44 + float(bolt) * 24 + chance(i, bolt, 1, -5, 5), to = from + 22;
                lightning(canvas, {.from = {55 + from, 12 - eelBend(from, phase) + (bolt & 1 ? 7.0f : -7.0f)},
                                   .to = {55 + to, 12 - eelBend(to, phase) + (bolt & 1 ? -7.0f : 7.0f)},
                                   .width = 1.1f,
                                   .unrest = 3,
                                   .branches = 2,
                                   .seed = i * 7 + bolt,
                                   .ramp = &spark});
            }
        });
    }
    sheet.paintEach(eelBeam, [](Canvas& canvas, int step) {
        std::vector<Vec2> bends{{-1, 5}};
        for (int i = 1; bends.back().x < 101; ++i)
            bends.push_back(
                {bends.back().x + chance(i, step, 1, 4, 9), chance(i, step, 2, 1.6f, 3) + (i & 1 ? 4.0f : 0.0f)});
        const auto strand = [&](float aside, Rgb color) {
            for (std::size_t i = 1; i < bends.size(); ++i)
                canvas.line(bends[i - 1].x, bends[i - 1].y + aside, bends[i].x, bends[i].y + aside, color);
        };
        strand(-1, shots::magenta.step(2));
        strand(1, shots::magenta.step(2));
        strand(0, 0xffffff);
        canvas.outline(shots::magenta.step(0));
    });
}

// ---- The seahorse: copper rings on a bent neck, a window in its belly, fins of ice. Its jaws are pieces of their own.
void paintSeahorse(SpriteSheet& sheet) {
    sheet.paintEach(seahorse, [](Canvas& canvas, int step) {
        const float curl = step ? 2.5f : 0.0f;
        const Vec3 spine[] = {{0, 25, 0},
                              {6, 18, 0},
                              {8.5f, 10, 0},
                              {7, 1, 0},
                              {5, -8, 0},
                              {6, -17, 0},
                              {7.5f, -24, 0},
                              {6 + curl * 0.4f, -30 + curl * 0.2f, 0},
                              {0, -34.5f + curl * 0.3f, 0},
                              {-7 - curl, -34 + curl, 0},
                              {-10 - curl, -28 + curl, 0},
                              {-6 - curl, -24.5f + curl, 0}};
        constexpr float radii[] = {6.5f, 6, 7.5f, 10.5f, 9, 6.6f, 5, 4.2f, 3.6f, 3, 2.4f, 1.8f};
        Model horse;
        for (int blade = 0; blade < 4; ++blade) { // the fin on its back beats
            const float y = 9 - float(blade) * 5.5f, lift = step ? 5.0f : -2.0f;
            horse.add(shard({11, y, -2}, {19.5f, y + lift + 2 - float(blade), -2}, 3, blade + 2, 0.8f), ice);
        }
        for (int i = 0; i < 11; ++i) {
            const float length = ::length(spine[i + 1] - spine[i]);
            const int rings = std::max(1, int(length / 3.2f + 0.5f));
            for (int k = 0; k < rings; ++k) {
                const float way = (float(k) + 0.5f) / float(rings), radius = mix(radii[i], radii[i + 1], way);
                const Vec3 at = mix(spine[i], spine[i + 1], way), along = normalized(spine[i + 1] - spine[i]) * 1.1f;
                horse.add(cylinder(at - along * 1.6f, at + along * 1.6f, radius - 1.2f), smooth(gunmetal, 0.5f));
                horse.add(cylinder(at - along, at + along, radius), smooth(copper, 0.6f));
            }
        }
        horse.add(sphere(spine[11], 2.4f), glowing(lamp));
        horse.add(ring({1, 1, 10}, {-0.3f, 0, 1}, 6.4f, 1.8f), smooth(gunmetal, 0.7f));
        horse.add(ellipsoid({1, 1, 8}, {5.8f, 5.8f, 3.4f}), glowing(lamp));
        // The head, a diver's helmet, with its mouth at the left edge
        horse.add(shard({2, 33, 0}, {7, 39.8f, 0}, 3.6f, 1, 0.8f), ice);
        horse.add(shard({7, 29, 0}, {16, 36, 0}, 3.6f, 3, 0.8f), ice);
        horse.add(shard({9, 24, 0}, {18, 26, 0}, 3.2f, 5, 0.8f), ice);
        horse.add(ellipsoid({1, 28, 0}, {9.5f, 8.5f, 8}), smooth(copper, 0.7f));
        horse.add(cone({-6, 28.6f, 0}, {-19.5f, 29, 0}, 6.4f, 4.6f), smooth(gunmetal, 0.6f));
        horse.add(cylinder({-16, 29, 0}, {-19.5f, 29, 0}, 5.4f), smooth(copper, 0.6f));
        horse.add(ring({1, 30, 7.5f}, {-0.1f, 0, 1}, 4, 1.3f), smooth(gunmetal, 0.7f));
        horse.add(sphere({1, 30, 6}, 3.4f), glowing(lamp));
        place(canvas, horse, canvas.middle());
    });
    sheet.paint(seahorseJawUpper, [](Canvas& canvas) {
        for (int x = 0; x < 13; ++x)
            for (int y = x < 3 ? 1 : 0; y < 3; ++y)
                canvas.paint(x, y,
                             y == 0       ? copper.step(5)
                             : y == 1     ? copper.step(4)
                             : x % 3 == 1 ? crystal.step(5)
                                          : copper.step(1));
    });
    sheet.paint(seahorseJawLower, [](Canvas& canvas) {
        for (int x = 0; x < 13; ++x)
            for (int y = 0; y < std::min(6, 2 + x); ++y)
                canvas.paint(x, y,
                             y == 0                    ? (x % 3 == 2 ? crystal.step(5) : copper.step(1))
                             : y == std::min(5, 1 + x) ? copper.step(1)
                                                       : copper.step(5 - y));
    });
    sheet.paint(seahorseTube, [](Canvas& canvas) {
        canvas.rectangle(0, 0, 15, 1, copper.step(4));
        canvas.rectangle(0, 1, 15, 1, copper.step(6));
        canvas.rectangle(0, 2, 15, 1, copper.step(2));
    });
    sheet.paintEach(seahorseBubble, [](Canvas& canvas, int) {
        const float radius = float(canvas.width()) / 2;
        for (int y = 0; y < canvas.height(); ++y)
            for (int x = 0; x < canvas.width(); ++x) {
                const float dx = float(x) + 0.5f - radius, dy = float(y) + 0.5f - radius, out = length(dx, dy);
                if (out > radius)
                    continue;
                const float rim = ramped(radius - 2.6f, radius - 0.6f, out),
                            lit = clamp01(0.5f - (dx + dy) / radius / 2);
                canvas.paint(x, y, danger.blend(0.4f + lit * 0.6f), 0.16f + rim * 0.84f);
            }
        canvas.disc(radius * 0.62f, radius * 0.58f, radius * 0.16f, 0xffffff);
    });
    sheet.paintEach(seahorseShot, [](Canvas& canvas, int step) {
        enemyShot(canvas, canvas.middle(), 3.9f, shots::magenta, float(step) / 2);
    });
}
}

void paintSwimmers(SpriteSheet& sheet) {
    paintEel(sheet);
    paintSeahorse(sheet);
}
