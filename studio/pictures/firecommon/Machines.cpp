#include "parts.h"

using namespace sheets::firecommon;

void paintHeat(SpriteSheet& sheet) {
    sheet.paintEach(heatGlowQuarter, [](Canvas& canvas, int look) {
        // The corner of the canvas is the middle of the glow: distances to it are the same in all four quarters.
        for (int y = 0; y < canvas.height(); ++y)
            for (int x = 0; x < canvas.width(); ++x) {
                float dx = 92 - static_cast<float>(x) - 0.5f, dy = 92 - static_cast<float>(y) - 0.5f;
                float away = length(dx, dy) / 92;
                if (away >= 1)
                    continue;
                float rings = std::sin((away * 6 - static_cast<float>(look) * 0.5f) * 2 * pi) * 0.09f * (1 - away);
                float light = std::pow(1 - away, 1.2f) * 0.66f + rings + 0.05f * (1 - away);
                float rim = ramped(0.93f, 0.97f, away) * ramped(1, 0.98f, away) * 0.22f; // how far it reaches is seen
                static const Ramp heat{0xb02018, 0xd83810, 0xf85c10, 0xff8018, 0xffa030, 0xffc860};
                float opacity = stepped(light + rim, 12, x, y);
                canvas.paint(x, y, heat.blend((1 - away) * 1.1f + rings), opacity);
            }
    });
    sheet.paint(heatCore, [](Canvas& canvas) {
        // No white in it: the game dims it at random, and a dimmed white is grey.
        static const Ramp blaze{0x8c1810, 0xcc3410, 0xf45c14, 0xff8024, 0xffa040, 0xffbc68};
        burn(
            canvas, blaze,
            [](float x, float y) {
                float dx = x - 15, dy = y - 15, angle = std::atan2(dy, dx), away = length(dx, dy);
                float rim = 13 + std::sin(angle * 7 + away * 0.3f) * 1 + std::sin(angle * 4 - away * 0.2f) * 0.9f;
                float boil = clouds(x / 4 + 3, y / 4 + 8, 3, 2) - 0.5f;
                return away > rim ? 0.0f : 1.12f - std::pow(away / rim, 1.5f) * 0.72f + boil * 0.7f;
            },
            0.3f);
    });
}

namespace {
Material armour(const Ramp& ramp) {
    Material plates = plated(ramp, 11, 9, 3);
    plates.shine = 0.8f;
    plates.dither = 0.15f;
    return plates;
}

Model warMachine() {
    static const Ramp& red = ramps::crimson;
    Material shell = armour(ramps::steel);
    shell.markings = [](Vec3 p) -> const Ramp* { return std::fabs(p.y) > 17 || p.x > 16 ? &red : nullptr; };
    Model machine;
    // Thrusters and horns stand behind the ball.
    machine.add(aboveAndBelow(capsule({20, 13, -4}, {33, 17, -4}, 5.5f, 4)), smooth(ramps::iron));
    machine.add(aboveAndBelow(ring({32, 16.7f, -4}, normalized({1, 0.3f, 0}), 3.8f, 1.1f)), smooth(ramps::gold, 1, 0));
    machine.add(aboveAndBelow(sphere({34.5f, 17.4f, -4}, 3)), glowing(ramps::fire));
    machine.add(aboveAndBelow(limb({{2, 21, -3}, {-9, 27, -2}, {-22, 26, 0}, {-31, 20, 2}}, 4.6f, 0.7f)),
                {.ramp = ramps::bone, .shine = 0.6f, .dither = 0.1f});
    machine.add(sphere({4, 0, 0}, 24), shell);
    // The eye that shoots
    Pose gaze = swung(-50).then(moved(4, 0, 0));
    machine.add(posed(cone({-27, 0, 0}, {-15, 0, 0}, 13.5f, 17), gaze), smooth(ramps::iron));
    machine.add(posed(ring({-27, 0, 0}, {1, 0, 0}, 12.6f, 2.4f), gaze), smooth(ramps::gold, 1, 0));
    machine.add(posed(sphere({-20, 0, 0}, 11.2f), gaze),
                {.ramp = ramps::fire, .shine = 0.5f, .glow = 0.6f, .dither = 0.2f});
    machine.add(posed(ellipsoid({-30.6f, 0, 0}, {1.4f, 7, 2.4f}), gaze), dull(ramps::iron)); // its slit
    for (int i = 0; i < 8; ++i) {
        float angle = radians(static_cast<float>(i) * 45 + 22);
        machine.add(posed(sphere({-24, 15.2f * std::sin(angle), 15.2f * std::cos(angle)}, 1.5f), gaze),
                    smooth(ramps::gold, 1, 0));
    }
    return machine;
}

Model shieldPlate(bool broken) {
    Material metal{.ramp = ramps::steel, .shine = 0.9f, .dither = 0.15f};
    metal.relief = [broken](Vec3 p) {
        float joint = std::fabs(p.x - 3) < 0.5f || std::fabs(std::fabs(p.y) - 7) < 0.5f ? -0.22f : 0.0f;
        if (broken)
            joint -= ramped(0.5f, 0.62f, clouds(p.x / 6 + 9, p.y / 6 + 9, 3, 6)) * 0.5f + 0.1f;
        return joint;
    };
    metal.markings = [](Vec3 p) -> const Ramp* { return p.x > 4 && p.x < 9 ? &ramps::crimson : nullptr; };
    Model model;
    Shape block = box({0, 0, 0}, {14, 14, 7}, 5);
    model.add(broken ? rough(block, 1.2f, 5, 3) : block, metal);
    model.add(aboveAndBelow(sphere({-7.5f, 9, 6.4f}, 1.6f)), smooth(ramps::gold, 1, 0));
    model.add(aboveAndBelow(sphere({11, 9, 6}, 1.4f)), smooth(ramps::gold, 1, 0));
    model.add(box({-9, 0, 5.5f}, {5.2f, 3.6f, 2.5f}, 1), dull(ramps::iron));
    if (!broken)
        model.add(box({-9.5f, 0, 8}, {3.8f, 1.5f, 0.8f}, 0.5f), glowing(ramps::plasma));
    return model;
}
}

void paintShield(SpriteSheet& sheet) {
    sheet.paint(shieldCore, [](Canvas& canvas) { draw(canvas, warMachine()); });
    sheet.paintEach(shieldPiece, [](Canvas& canvas, int broken) {
        draw(canvas, shieldPlate(broken));
        if (!broken)
            return;
        for (int crack = 0; crack < 5; ++crack) {
            Vec2 at{16, 14};
            float angle = static_cast<float>(crack) * 1.25f + 0.5f;
            for (int piece = 0; piece < 5; ++piece) {
                float bend = angle + chance(crack, piece, 4, -0.8f, 0.8f);
                Vec2 next = at + Vec2{std::cos(bend), std::sin(bend)} * 3;
                canvas.line(at.x, at.y, next.x, next.y, piece < 2 ? Rgb(0xff8020) : Rgb(0x14081c));
                at = next;
            }
        }
    });
    sheet.paint(shieldAimedShot, [](Canvas& canvas) { enemyBeam(canvas, {0, 5}, {50, 5}, 10); });
    sheet.paintEach(shieldPieceShot, [](Canvas& canvas, int step) {
        enemyBeam(canvas, {0, 4}, {30, 4}, 8, shots::magenta, static_cast<float>(step) / 3);
    });
}
