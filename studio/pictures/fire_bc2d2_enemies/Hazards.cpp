#include "parts.h"

using namespace sheets::fire_bc2d2_enemies;

namespace {
// Stands on the lower edge of its picture.
void turret(Canvas& canvas, float degrees, int barrels) {
    Model gun;
    Material dome{.ramp = barrels > 1 ? ramps::crimson : ramps::steel, .shine = 1, .dither = 0.1f};
    Pose aim = turned(degrees).then(moved(0, 9));
    for (int i = 0; i < barrels; ++i) {
        Pose way = barrels == 1 ? aim : turned(i ? 11 : -11).then(aim);
        gun.add(posed(cylinder({0, 0, 0}, {13, 0, 0}, barrels == 1 ? 3.3f : 2.6f), way), smooth(ramps::steel, 0.9f));
        gun.add(posed(cone({12, 0, 0}, {16.5f, 0, 0}, barrels == 1 ? 4.2f : 3.3f, barrels == 1 ? 4.6f : 3.6f), way),
                smooth(ramps::gold, 1, 0));
        gun.add(posed(sphere({16.4f, 0, 0}, barrels == 1 ? 2.4f : 1.9f), way), glowing(ramps::fire));
    }
    gun.add(sphere({0, 8, 0}, 9.4f), dome);
    gun.add(ring({0, 5, 0}, {0, 1, 0}, 10, 1.3f), smooth(ramps::gold, 1, 0));
    gun.add(sphere({0, 10, 8.6f}, 2.2f), glowing(ramps::fire));
    gun.add(cone({0, -1, 0}, {0, 5, 0}, 15.2f, 10.6f), smooth(ramps::iron));
    for (float x : {-10.0f, -3.5f, 3.5f, 10.0f})
        gun.add(sphere({x, 1.6f, std::sqrt(169 - x * x)}, 1.3f), smooth(ramps::steel, 0.9f));
    draw(canvas, gun, {.origin = {16, 28}});
}

void drill(Canvas& canvas, int step) {
    float phase = static_cast<float>(step) / 3;
    Material bit{.ramp = ramps::steel, .shine = 0.9f, .mirror = 0.2f, .dither = 0.1f};
    bit.relief = [phase](Vec3 p) { // the thread runs forward as the bit turns
        float turn = std::atan2(p.y, p.z) / (2 * pi) + p.x / 8.5f - phase;
        float groove = turn - std::floor(turn);
        return groove < 0.3f ? -0.42f : groove < 0.5f ? 0.24f : 0.0f;
    };
    Model machine;
    machine.add(cone({-28, 0, 0}, {5, 0, 0}, 0.6f, 12.4f), bit);
    machine.add(ring({5, 0, 0}, {1, 0, 0}, 11.4f, 1.8f), smooth(ramps::gold, 1, 0));
    Material motor{.ramp = ramps::crimson, .shine = 0.8f, .dither = 0.1f};
    motor.relief = [](Vec3 p) { return std::fmod(p.x + 40, 6) < 1 ? -0.24f : 0.0f; };
    machine.add(cone({5, 0, 0}, {23, 0, 0}, 11, 9), motor);
    machine.add(aboveAndBelow(capsule({8, 9.5f, 5}, {22, 8.5f, 5}, 2.6f, 2.2f)), smooth(ramps::iron));
    machine.add(cone({22, 0, 0}, {27, 0, 0}, 7, 5), smooth(ramps::iron));
    machine.add(sphere({26, 0, 0}, 3), glowing(ramps::fire));
    draw(canvas, machine);
}

// A jet of burning gas out of the left edge, as long as its picture.
void jet(Canvas& canvas, int frame) {
    float width = static_cast<float>(canvas.width());
    burn(
        canvas, ramps::fire,
        [&](float x, float y) {
            float way = x / width, turn = static_cast<float>(frame) * 1.7f;
            float flow = noise(x / 9 - turn + 60, y / 3.6f + 5, 9) * 0.65f
                         + noise(x / 4 - turn * 2 + 90, y / 2.2f, 8) * 0.35f - 0.5f;
            float sway = std::sin(x / 15 - static_cast<float>(frame) * 2.1f) * 1.4f * way;
            // Narrow out of the nozzle, then a rolling cloud that frays at its end
            float half = mix(2.4f, 9.2f, std::pow(clamp01(x / 62), 0.8f)) * std::sqrt(clamp01((1.03f - way) * 5))
                         + flow * 7 * way;
            float side = std::fabs(y - 10 + sway), torn = ramped(0.72f, 1, way) * 0.75f;
            if (side >= half || flow + 0.5f < torn * 0.7f)
                return 0.0f;
            return 0.24f + (1 - side / half) * (1.15f - way * 0.72f) + flow * 0.75f * way;
        },
        0.3f);
}

// It kills wherever its picture lies, so darker flames fill what the bright spear inside leaves free: only the
// uppermost rows and the outermost columns are ragged.
void pillar(Canvas& canvas, int step) {
    float phase = static_cast<float>(step) / 2;
    burn(
        canvas, ramps::fire,
        [&](float x, float y) {
            float off = std::fabs(x - 33);
            // Drawn three and a half times as tall: everything lies flat here.
            float streak =
                noise(x / 5 + 7, y / 9 + phase * 3, 4) * 0.65f + noise(x / 2.4f, y / 5 + phase * 5, 8) * 0.35f - 0.5f;
            float tongues = noise(x / 2.6f + phase * 40, 3, 6);
            if (y < tongues * 5 - 1 || off > 33.4f - std::max(-streak, 0.0f) * 5)
                return 0.0f;
            float round = std::sqrt(std::max(1 - off / 33, 0.0f));
            float inner = 7 - 6 * round + std::pow(noise(x / 4.5f + phase * 23, 8, 6), 1.5f) * 15; // tongues within
            float inside = ramped(0, 6, y - inner) * (0.35f + 0.65f * round);
            return 0.42f + inside * 0.42f + streak * (0.3f + inside * 0.65f);
        },
        0.05f);
}
}

void paintHazards(SpriteSheet& sheet) {
    sheet.paintEach(caveCannon, [](Canvas& c, int aim) { turret(c, 30 + static_cast<float>(aim) * 30, 1); });
    sheet.paintEach(caveCannonDouble, [](Canvas& c, int aim) { turret(c, 45 + static_cast<float>(aim) * 45, 2); });
    sheet.paintEach(caveCannonShot, [](Canvas& c, int step) {
        enemyShot(c, {6, 6}, 6, shots::magenta, static_cast<float>(step) / 2);
    });
    sheet.paintEach(caveDrill, drill);
    sheet.paintEach(caveDrillRubble, [](Canvas& canvas, int step) {
        static const Ramp dust{0x2a1626, 0x54303a, 0x86564c, 0xb88a68, 0xe4c494};
        float t = static_cast<float>(step);
        for (int i = 0; i < 6; ++i)
            puff(canvas, {4 + static_cast<float>(i) * 5.6f, 6.5f + chance(i, step, 3, -1.6f, 1.6f)},
                 chance(i, step, 4, 3.2f, 5.6f), dust, 0.25f, i * 5 + step);
        for (int i = 0; i < 12; ++i) {
            int x = static_cast<int>(chance(i, 1, 5, 2, 34)),
                y = static_cast<int>(std::fmod(chance(i, 2, 5, 0, 13) + t * 3.3f, 13.0f));
            canvas.paint(x, y, dust.step(4));
            canvas.paint(x + 1, y, dust.step(2));
            canvas.paint(x, y + 1, dust.step(1));
        }
    });
    sheet.paintEach(caveGeyser, [](Canvas& canvas, int frame) {
        if (frame > 0)
            return jet(canvas, frame);
        burn(
            canvas, ramps::fire,
            [](float x, float y) {
                float off = std::fabs(y - 10);
                return off > 8 - x ? 0.0f : 0.95f - off * 0.06f - x * 0.13f;
            },
            0);
    });
    sheet.paintEach(firePillar, pillar);
    sheet.paintEach(firePillarFoot, [](Canvas& canvas, int step) {
        float phase = static_cast<float>(step) / 3;
        burn(
            canvas, ramps::fire,
            [&](float x, float y) {
                float off = std::fabs(x - 33) / 33,
                      flick = noise(x / 3.6f + phase * 33, 2, 7) * 0.7f + noise(x / 7 - phase * 20 + 40, 5, 8) * 0.3f;
                // A pool that hides the pillar's end, which lies half-way down.
                float top = 6.5f - (1 - off * off) * (flick * 9 - 1), bottom = 9 + 6.4f * std::sqrt(1 - off * off);
                return y < top || y > bottom
                           ? 0.0f
                           : 0.3f + std::min((y - top) / 9, (bottom - y) / 5) * 0.5f + (1 - off) * 0.3f;
            },
            0.3f);
    });
}
