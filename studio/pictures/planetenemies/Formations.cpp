#include "parts.h"

using namespace sheets::planetenemies;
using namespace planet;

namespace {
// A bud of three pearly petals that turn about a live heart.
void paintParticle(Canvas& canvas, int step) {
    float turn = static_cast<float>(step) / 4;
    auto place = [turn](Vec3 p) { // 0 to 1 across each petal
        float around = std::atan2(p.y, p.x) / (2 * pi) * 3 + length(p.x, p.y) / 17 - turn;
        return around - std::floor(around);
    };
    Material petals{.ramp = pearl, .shine = 1, .dither = 0.1f};
    petals.relief = [place](Vec3 p) {
        return place(p) < 0.2f ? 0.35f : place(p) < 0.32f ? 0.2f : 0.12f - place(p) * 0.34f;
    };
    petals.markings = [place](Vec3 p) { return place(p) < 0.2f ? &ramps::plasma : nullptr; };
    Model bud;
    bud.add(sphere({0, 0, 0}, 14), petals);
    bud.add(ring({0, 0, 12}, {0, 0, 1}, 6.6f, 1.8f), painter::smooth(enamel));
    bud.add(sphere({0, 0, 9}, 6.4f + 0.5f * static_cast<float>(step % 2)), glowing(ramps::plasma));
    part(canvas, bud, {15, 15});
}

// What the six melt into: arms of light that wind into a white heart.
void paintCore(Canvas& canvas, int step) {
    float beat = static_cast<float>(step) / 4;
    for (int y = 0; y < 30; ++y)
        for (int x = 0; x < 30; ++x) {
            float dx = static_cast<float>(x) - 14.5f, dy = static_cast<float>(y) - 14.5f, away = length(dx, dy) / 14.6f;
            float arms = std::sin(std::atan2(dy, dx) * 3 + away * 6 + beat * 2 * pi) * 0.5f + 0.5f;
            if (away > 0.9f + arms * 0.12f)
                continue;
            float light = away < 0.36f ? 1.1f : 0.12f + arms * 0.5f + (1 - away) * 0.45f;
            const Ramp& ramp = arms > 0.62f && away > 0.4f ? pearl : ramps::plasma;
            canvas.put(x, y, pixelOf(away > 0.9f ? painter::darkRim : ramp.pick(light, x, y, 0.4f)));
        }
}

// Thrown out of the burst core: as many spikes as fit.
void paintProjectile(Canvas& canvas, int step) {
    float reach = step == 0 ? 3.2f : 5;
    enemyShot(canvas, shots::toxic, 9, [reach](float x, float y) {
        float angle = std::atan2(y - 15, x - 15), spike = std::fabs(std::fmod(angle / pi * 4 + 8, 1.0f) - 0.5f) * 2;
        return 14.8f - reach + reach * (spike * 2 - 1) - length(x - 15, y - 15);
    });
}

// Pale stone that energy has split; the game turns it, so it is lit from the front.
constexpr Ramp paleStone{0x241c34, 0x4c4460, 0x7c7490, 0xaaa4b8, 0xd4d0dc, 0xf4f2f8, 0xffffff};
Material crackedStone(float power, int seed) {
    Material stone{.ramp = paleStone, .shine = 0.1f, .dither = 0.4f};
    auto joint = [seed](Vec3 p) { return stones(p.x / 9 + p.z / 20, p.y / 9 + p.z / 14, seed).edge; };
    stone.relief = [=](Vec3 p) {
        float grain = (clouds3(p / 3, 3, seed) - 0.5f) * 0.55f, edge = joint(p);
        return edge < 0.13f ? (power > 0 ? power * 0.22f - 0.42f : -0.5f) : edge < 0.22f ? grain + 0.12f : grain;
    };
    stone.markings = [=](Vec3 p) { return power > 0 && joint(p) < 0.13f ? &coreLight : nullptr; };
    return stone;
}
void paintRock(Canvas& canvas, int power) {
    Model rock;
    rock.add(rough(sphere({0, 0, 0}, 14.2f), 2.4f, 9, 4), crackedStone(static_cast<float>(power) * 0.9f, 3));
    part(canvas, rock, {15, 15});
    if (power == 2)
        canvas.halo(0xa0f050, 2, 0.5f, 0.75f);
}

// Splinters as deadly as a shot, and painted like one: corners that tumble.
void paintFragment(Canvas& canvas, int step) {
    float turn = radians(static_cast<float>(step) * 40);
    enemyShot(canvas, shots::toxic, 4.4f, [turn](float x, float y) {
        float deep = 9;
        for (int side = 0; side < 5; ++side) {
            float angle = turn + static_cast<float>(side) * 2 * pi / 5, out = 5.4f + chance(side, 0, 5) * 1.7f;
            deep = std::min(deep, out - (x - 7.5f) * std::cos(angle) - (y - 7.5f) * std::sin(angle));
        }
        return deep;
    });
}
}

void paintFormations(SpriteSheet& sheet) {
    sheet.paintEach(swarmParticle, paintParticle);
    sheet.paintEach(swarmCore, paintCore);
    sheet.paintEach(swarmProjectile, paintProjectile);
    sheet.paintEach(pairRock, paintRock);
    sheet.paintEach(pairRockFragment, paintFragment);
}
