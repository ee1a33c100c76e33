// The sea of metal: what shimmers behind its cave, and the spikes that have frozen on the rock.

#include "Painter.h"
#include "Planet.h"
#include "sheet_planet_d.h"

using namespace sheets::planet_d;
using namespace planet;

namespace {

// Both layers are endless in both directions, and after five frames they begin again.
constexpr float frames = 5, turn = 2 * pi;

// Far away: cells of cold metal, hammered flat. Each glints when its turn comes.
void paintFar(Canvas& canvas, int frame) {
    constexpr float period = 60;
    constexpr int cells = 14;
    const float phase = static_cast<float>(frame) / frames;
    everyPixel(canvas, [&](int x, int y, float px, float py) {
        float nearest = 1e9f, next = 1e9f;
        int cell = 0;
        Vec2 within;
        for (int i = 0; i < cells; ++i) {
            float dx = px - chance(i, 1, 4) * period, dy = py - chance(i, 2, 4) * period;
            dx -= std::round(dx / period) * period;
            dy -= std::round(dy / period) * period;
            const float away = length(dx, dy * 1.25f);
            if (away < nearest) {
                next = nearest;
                nearest = away;
                cell = i;
                within = {dx, dy};
            } else {
                next = std::min(next, away);
            }
        }
        const float joint = ramped(2.6f, 0.4f, next - nearest);
        const float slope = chance(cell, 3) * turn;
        const float facing = (within.x * std::cos(slope) + within.y * std::sin(slope)) / 14;
        const float glint = std::pow(0.5f + 0.5f * std::cos((phase - chance(cell, 5)) * turn), 6.0f);
        const float light = 0.17f + chance(cell, 4) * 0.07f + facing * 0.09f
                            + glint * 0.16f * ramped(-0.3f, 0.8f, facing + 0.2f) - joint * 0.08f;
        canvas.put(x, y, pixelOf(frozenMetal.pick(light, x, y, 0.5f)));
    });
}

// Nearer: ripples that run over the liquid metal, bright where they catch the light and clear between.
void paintNear(Canvas& canvas, int frame) {
    constexpr float period = 75;
    const float phase = static_cast<float>(frame) / frames;
    const auto wave = [](float u, float v, float across, float down, float shift) {
        return std::sin((u * across + v * down + shift) * turn);
    };
    everyPixel(canvas, [&](int x, int y, float px, float py) {
        const float u = px / period, v = py / period;
        // Long swells that lie across all tiles, and only here and there stand high enough to shine.
        const float bend =
            0.09f * wave(u, v, 1, 1, 0.1f) + 0.05f * wave(u, v, 2, -1, 0.6f) + 0.025f * wave(u, v, 3, 2, 0.3f);
        const float ripple = std::pow(0.5f + 0.5f * std::cos((3 * (v + bend) - phase) * turn), 5.0f);
        const float high = wave(u, v, 1, -2, 0.2f) + 0.8f * wave(u, v, 2, 1, 0.8f) + 0.5f * wave(u, v, 3, -1, 0.5f);
        const float crest = ripple * ramped(-1.3f, 1.5f, high);
        canvas.paint(x, y, frozenMetal.pick(0.34f + crest * 0.46f, x, y, 0.3f), stepped(crest * 0.68f, 8, x, y));
    });
}

// Crystals of metal that grow out of the ground, the longest in the middle. The game turns them, so they are lit from
// the front. `fall` is how far the ground falls to the right, for one pixel along.
constexpr Ramp violetMetal{0x120824, 0x2c1848, 0x4c2e70, 0x74509c, 0xa480c4, 0xd8bce8, 0xffffff};
struct Cluster {
    Vec2 foot; // from the upper left corner
    float fall;
};
void paintSpikes(Canvas& canvas, const Cluster& ground, int seed) {
    const Vec3 along = normalized({1, -ground.fall, 0}), up = normalized({ground.fall, 1, 0});
    const Vec2 room{static_cast<float>(canvas.width()), static_cast<float>(canvas.height())};
    const Material cold{.ramp = frozenMetal, .shine = 0.5f, .dither = 0.1f},
        bright{.ramp = silver, .shine = 0.6f, .dither = 0.1f},
        violet{.ramp = violetMetal, .shine = 0.5f, .dither = 0.1f};
    Model cluster;
    constexpr float places[] = {-17, 16, -10, 11, -5, 6, 0};
    for (int i = 0; i < 7; ++i) {
        const float place = places[i], lean = place * 0.055f + chance(i, seed, 1, -0.12f, 0.12f);
        const Vec3 root = along * place + up * -3 + Vec3{0, 0, static_cast<float>(i)};
        const Vec3 way = normalized(up + along * lean);
        float reach = chance(i, seed, 2, 0.8f, 1.05f) * (42 - std::fabs(place) * 1.1f);
        const auto fits = [&](Vec3 tip) {
            const float x = ground.foot.x + tip.x, y = ground.foot.y - tip.y;
            return x > 2 && y > 2 && x < room.x - 2 && y < room.y - 2;
        };
        while (reach > 6 && !fits(root + way * reach))
            reach -= 1;
        cluster.add(shard(root, root + way * reach, 4.2f + reach * 0.05f, seed * 10 + i, 0.8f), i == 6       ? bright
                                                                                                : i % 3 == 1 ? violet
                                                                                                             : cold);
    }
    Canvas picture(canvas.width(), canvas.height());
    draw(picture, cluster, {.origin = ground.foot, .light = {-0.3f, 0.3f, 0.9f}, .exposure = -0.1f});
    picture.outline(painter::darkRim);
    canvas.stamp(picture, 0, 0);
}

constexpr Cluster clustersA[] = {{{33, 41}, 0}, {{29, 41}, 0.25f}, {{26, 39}, 0.667f}, {{20, 38}, 1}},
                  clustersB[] = {{{40, 42}, 0}, {{33, 44}, 0.25f}, {{28, 45}, 0.667f}, {{21, 46}, 1}};

}

void paintInto(const std::string& folder) {
    SpriteSheet sheet(all);
    sheet.paintEach(metalDepthFar, paintFar);
    sheet.paintEach(metalDepthNear, paintNear);
    sheet.paintEach(metalSpikesA, [](Canvas& canvas, int i) { paintSpikes(canvas, clustersA[i], i + 1); });
    sheet.paintEach(metalSpikesB, [](Canvas& canvas, int i) { paintSpikes(canvas, clustersB[i], i + 11); });
    sheet.save(folder, "planet_d.png");
}
