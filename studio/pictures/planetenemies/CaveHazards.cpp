#include "parts.h"

using namespace sheets::planetenemies;
using namespace planet;

namespace {
// A squat vent that fills its picture: out of the rock, over bellows, up to a crown of claws around the light. Step 1
// shuts them and holds its breath, step 2 spits.
void paintVent(Canvas& canvas, int step) {
    float high = static_cast<float>(canvas.height()), neck = high - 11,
          open = step == 0   ? 0.0f
                 : step == 1 ? -1.0f
                             : 1.0f;
    Model vent;
    vent.add(box({0, neck / 2, 0}, {12, neck / 2, 3}, 2), step == 2 ? glowing(coreLight, 0.8f) : dull(gunmetal));
    for (int fold = 0; fold < 3; ++fold) {
        float part = neck / 3, middle = part * (static_cast<float>(fold) + 0.6f);
        float wide = 15 - static_cast<float>(fold) * 1.2f;
        vent.add(ellipsoid({0, middle, 0}, {wide, part * 0.56f, 13}), painter::smooth(gunmetal, 1));
    }
    vent.add(ellipsoid({0, high - 6, 2}, {12 + open, 5.4f, 8}), glowing(coreLight));
    vent.add(ellipsoid({0, neck + 1, 2}, {14.4f, 2.4f, 13}), trim);
    for (float place : {-1.0f, -0.5f, 0.0f, 0.5f, 1.0f}) {
        float x = place * 12.6f, z = 13 - 6 * std::fabs(place), lean = place * open * 1.8f;
        Vec3 tip{x + lean - (step == 1 ? place * 4 : 0), high - (step == 1 ? 2.5f : 1.2f), z - 2};
        vent.add(limb({{x, neck, z}, {x * 1.08f + lean, high - 6, z + 2}, tip}, 2.7f, 1), shell(50));
    }
    for (float x : {-13.0f, -6.5f, 0.5f, 7.0f, 13.0f}) // stones around its foot
        vent.add(rough(sphere({x, 0, 9}, 4 + chance(cellOf(x), 3) * 1.6f), 1.6f, 4, cellOf(x)),
                 painter::stone(frozenRock));
    draw(canvas, vent, {.origin = {15, high}});
}

// A pillar of light that fills its width; what runs in it rises by a hundred rows a loop.
void paintJet(Canvas& canvas, int step) {
    float phase = static_cast<float>(step) / 3;
    auto rising = [phase](float y, float size, int seed) { // loops over the height of the picture
        float cells = 100 / size;
        return noise((y / 100 + phase) * cells, 0.5f, seed, static_cast<int>(cells)) - 0.5f;
    };
    enemyShot(canvas, shots::toxic, 12, [=](float x, float y) {
        float edge = rising(y, x < 12 ? 10 : 12.5f, x < 12 ? 3 : 4), lean = rising(y, 20, 8) * 4;
        return (12.8f + edge * 1.6f) * std::sqrt(ramped(-2, 9, y))
               - std::fabs(x - 12 - lean * (1 - std::fabs(x - 12) / 12));
    });
}

// A quarter of the round zone of cold: snow that thickens towards the rim, and needles that point to the middle (the
// lower right corner). Mirrored at both inner edges it closes without a seam.
void paintCold(Canvas& canvas, int step) {
    static const Ramp frost{0x3c5cb0, 0x6890d4, 0x9cc4f0, 0xd0ecff, 0xffffff};
    constexpr float radius = 149;
    for (int y = 0; y < 150; ++y)
        for (int x = 0; x < 150; ++x) {
            float dx = 149.5f - static_cast<float>(x), dy = 149.5f - static_cast<float>(y), away = length(dx, dy);
            float angle = std::atan2(dy, dx) / (pi / 2), ragged = noise(std::fabs(angle - 0.5f) * 26, 1, 6) * 5;
            if (away > radius - ragged)
                continue;
            float mist = clouds(dx / 22, dy / 22, 4, 3 + step) - 0.5f, rim = away / radius;
            float opacity = 0.16f + rim * rim * 0.5f + mist * 0.7f, light = 0.25f + rim * 0.3f + mist * 0.9f;
            float place = angle * 9, side = std::fabs(place - std::floor(place) - 0.5f) * 2;
            int needle = cellOf(place);
            float reach = (needle % 2 ? 44.0f : 66.0f) * (step ? 1.25f : 0.8f);
            float width = (away - (radius - reach)) / reach; // 0 at its point, 1 at the rim
            if (width > 0 && side < width * 0.72f) {
                opacity = 0.95f;
                light = (place - std::floor(place) > 0.5f ? 0.62f : 0.95f) - (side > width * 0.5f ? 0.3f : 0);
            }
            canvas.paint(x, y, frost.pick(light, x, y), stepped(clamp01(opacity), 5, x, y));
        }
}

void paintNozzle(Canvas& canvas) {
    Model nozzle;
    nozzle.add(box({0, -1.6f, 0}, {7.8f, 1.8f, 5}, 1), armour);
    nozzle.add(box({0, 0.8f, 0}, {5, 1.8f, 5}, 1), trim).add(box({0, 1.6f, 3}, {2.6f, 1, 3}, 0.5f), glowing(coreLight));
    draw(canvas, nozzle);
}

// An urchin of electricity: pale thorns around a heart of plasma.
void paintSpark(Canvas& canvas, int step) {
    Model urchin;
    urchin.add(around(shard({6, 0, 2}, {18.5f, 0, 0}, 3.8f, 2), 8, 22.5f), painter::smooth(pearl, 0.9f));
    urchin.add(ring({0, 0, 2}, {0, 0, 1}, 10, 2.6f), painter::smooth(silver));
    urchin.add(sphere({0, 0, 2}, 9), glowing(ramps::plasma));
    part(canvas, urchin, {20, 20});
    if (step == 0)
        return;
    for (float side : {0.0f, 180.0f})
        for (float spread : {-45.0f, 0.0f, 45.0f}) {
            float angle = radians(side + spread + (step == 1 ? 0 : 90));
            Vec2 out{std::cos(angle), std::sin(angle)};
            lightning(canvas, {Vec2{20, 20} + out * 7, Vec2{20, 20} + out * 19.5f, 1, 6, 0,
                               static_cast<int>(side + spread) + step, &storm});
        }
}
}

void paintCaveHazards(SpriteSheet& sheet) {
    sheet.paintEach(geyserShot, [](Canvas& canvas, int large) {
        enemyShot(canvas, {7.5f, 7.5f}, large ? 7.4f : 6, shots::toxic, large ? 0.5f : 0);
    });
    sheet.paintEach(geyserVent, paintVent);
    sheet.paintEach(geyserJet, paintJet);
    sheet.paintEach(coldZone, paintCold);
    sheet.paint(sparkNozzle, paintNozzle);
    sheet.paintEach(hunterSpark, paintSpark);
}
