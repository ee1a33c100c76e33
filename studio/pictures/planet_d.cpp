// The sea of metal: what shimmers behind its cave, and the spikes that have frozen on the rock.

#include "Painter.h"
#include "Planet.h"
#include "sheet_planet_d.h"

using namespace sheets::planet_d;
using namespace planet;

namespace {

constexpr Ramp mercury{0x0c0b28, 0x1b1a46, 0x2f3066, 0x4a4f86, 0x6c76a4, 0x9ca8c6, 0xd4dce8};
constexpr Rgb wine = 0x4a1a4a;

// Both layers are endless in both directions, and after five frames they begin again. Neither has a shape of its own
// that the eye could count: long crests run through all tiles. Where those of both layers meet they shine, where they
// miss each other it is dark: broad swells, which return only after 300 px although the tiles are small.
constexpr float frames = 5, turn = 2 * pi;

float wave(Vec2 at, float across, float down, float shift = 0) {
    return std::sin((at.x * across + at.y * down + shift) * turn);
}
// Where on the way from one crest to the next a point lies, 0 to 1. The crests lie nearly along the way on which the
// game moves both layers, so they glide and the swells stay slow. Bends run along them from frame to frame, but never
// close to rings, which one would see again in every tile.
float behindCrest(Vec2 at, float phase) {
    const float bend = 0.1f * wave(at, 1, -1, 0.1f + phase) + 0.055f * wave(at, 1, 2, 0.45f - phase)
                       + 0.04f * wave(at, 2, -1, 0.7f + phase);
    const float place = 2 * at.y - at.x + bend;
    return place - std::floor(place);
}
float hump(float at, float middle, float width) { // 1 in its middle, goes round from 1 to 0
    const float away = at - middle - std::round(at - middle);
    return std::max(0.0f, 1 - std::fabs(away) / width);
}

// The metal mirrors a pale light: a broad sheen, a sharp bright line and a dark one behind it.
void paintFar(Canvas& canvas, int frame) {
    constexpr float period = 60;
    const float phase = static_cast<float>(frame) / frames;
    everyPixel(canvas, [&](int x, int y, float px, float py) {
        const Vec2 at{px / period, py / period};
        const float crest = behindCrest(at, phase);
        const float high = 0.75f + 0.25f * wave(at, 1, 1, 0.3f + phase);
        const float light = 0.16f + (0.42f * hump(crest, 0.5f, 0.36f) + 0.36f * hump(crest, 0.56f, 0.1f)) * high
                            - 0.12f * hump(crest, 0.74f, 0.12f);
        canvas.put(x, y, pixelOf(mercury.pick(light, x, y, 0.3f)));
        canvas.paint(x, y, wine, stepped(0.75f * hump(crest, 0.14f, 0.26f), 5, x, y)); // and the storm behind it
    });
}

// Nearer swells: their troughs are deep and hide what shines below, their crests are clear.
void paintNear(Canvas& canvas, int frame) {
    constexpr float period = 75;
    const float phase = static_cast<float>(frame) / frames;
    everyPixel(canvas, [&](int x, int y, float px, float py) {
        const Vec2 at{px / period, py / period};
        const float crest = behindCrest(at, phase), deep = ramped(0.2f, 0.75f, hump(crest, 0, 0.5f));
        const float edge = hump(crest, 0.62f, 0.05f) * (0.5f + 0.5f * wave(at, 1, 1, 0.8f + phase));
        canvas.paint(x, y, mercury.step(0), stepped(deep * 0.88f, 8, x, y));
        if (edge > 0.2f)
            canvas.paint(x, y, mercury.step(5), edge * 0.5f);
    });
}

// Crystals of metal that grow out of the ground, the longest in the middle. They harm nobody: so they lie in the haze
// of the sea, far behind the ship. The game turns them, so they are lit from the front. `fall` is how far the ground
// falls to the right, for one pixel along.
constexpr Ramp violetMetal{0x120824, 0x2c1848, 0x4c2e70, 0x74509c, 0xa480c4, 0xd8bce8, 0xffffff};
struct Cluster {
    Vec2 foot; // from the upper left corner
    float fall;
};
void paintSpikes(Canvas& canvas, const Cluster& ground, int seed) {
    const Vec3 along = normalized({1, -ground.fall, 0}), up = normalized({ground.fall, 1, 0});
    const Vec2 room{static_cast<float>(canvas.width()), static_cast<float>(canvas.height())};
    const auto hazy = [](const Ramp& metal) { return Material{.ramp = metal.tinted(mercury.step(3), 0.66f)}; };
    const Material cold = hazy(frozenMetal), bright = hazy(silver), violet = hazy(violetMetal);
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
