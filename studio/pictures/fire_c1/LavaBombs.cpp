#include "parts.h"

#include "LavaStones.h"

using namespace sheets::fire_c1;

void paintLavaBombs(SpriteSheet& sheet) {
    sheet.paintEach(lavaRock, [](Canvas& canvas, int step) {
        Model rock;
        rock.add(rough(sphere({0, 0, 0}, 20.6f), 2.4f, 11, 7), hotCrust(3));
        draw(canvas, rock,
             {.pose = rolled(static_cast<float>(step) * 35).then(turned(static_cast<float>(step) * -120)),
              .light = {-0.3f, 0.45f, 0.84f}});
        canvas.halo(0xff6010, 3, 0.7f);
    });
    sheet.paintEach(lavaRockTrail, [](Canvas& canvas, int step) {
        float phase = static_cast<float>(step) / 3;
        burn(
            canvas, ramps::fire,
            [&](float x, float y) {
                float way = x / 40, lick = noise(x / 6 - phase * 4 + 30, y / 3.4f, 4, 4) - 0.5f;
                float half = 12.6f * std::pow(1 - way, 0.75f) + lick * 5 * way, off = std::fabs(y - 13);
                return off >= half ? 0.0f : 0.24f + (1 - off / half) * (1.0f - way * 0.7f) + lick * 0.4f;
            },
            0.3f);
    });
    sheet.paintEach(lavaRockRing, [](Canvas& canvas, int step) {
        shockRing(canvas, {25, 25}, 21.5f, 21.5f, 6, step ? 0xff9430 : 0xffc860, 0.7f);
        shockRing(canvas, {25, 25}, 22.5f, 22.5f, 2.4f, 0xfff4d0, 1);
        sparks(canvas, {{25, 25}, 19, 24, 14, step * 12.0f, step * 12.0f + 360, 2, step + 2});
    });
    sheet.paintEach(lavaRockFragment, [](Canvas& canvas, int step) {
        Model shard;
        shard.add(rough(ellipsoid({0, 0, 0}, {11.5f, 9.5f, 9}), 2, 7, 4), hotCrust(6, 7));
        draw(canvas, shard,
             {.pose = turned(static_cast<float>(step) * 8), .light = lightFromFront, .exposure = step ? 0.1f : 0});
        canvas.halo(step ? 0xffa030 : 0xff6414, 4, 0.85f);
    });
}
