#include "parts.h"

using namespace sheets::water_a;

namespace {
// A fin of steel, swept back: from the outline that the game gives it. Its ribs are what stays of it.
const std::vector<Vec2> finOutline{{0, 66}, {32, 66}, {46, 52}, {81, 0}, {24, 0}, {3, 58}};

void addRibs(Model& fin, const Material& steel, float z) {
    for (float i = 0; i < 4; ++i) {
        Vec3 top{2 + i * 9.5f, 64, z}, foot{27 + i * 16.5f, 1, z};
        fin.add(capsule(foot, top, 3.4f - i * 0.2f, 1.9f), steel);
    }
}

Model topWing() {
    Material skin = battleship::plates(26, 11, 8, 0.05f), brass = smooth(water::brass);
    skin.markings = [](Vec3 p) { // the tip is painted like the bottom
        return p.y > 48 + p.x * 0.12f ? &water::redLead : nullptr;
    };
    Model fin;
    fin.add(plate(finOutline, 0, 4, 2), skin);
    addRibs(fin, smooth(water::armour, 0.6f), 2.4f);
    fin.add(capsule({3, 64.5f, 4}, {31, 64.5f, 4}, 1.5f, 1.5f), brass);
    fin.add(box({52, 3, 4}, {28, 3, 3}, 1), brass);
    return fin;
}

void paintWing(Canvas& canvas, bool shot) {
    Look look{.origin = {0, 66}};
    if (!shot) {
        draw(canvas, topWing(), look);
        return;
    }
    Canvas skin(81, 66), ribs(81, 66);
    draw(skin, topWing(), look);
    for (int y = 0; y < 66; ++y)
        for (int x = 0; x < 81; ++x) { // torn away from the top, with a glowing edge
            float torn =
                clouds(static_cast<float>(x) / 9, static_cast<float>(y) / 9, 3, 5) * 40 + 22 - static_cast<float>(y);
            if (torn > 0)
                skin.erase(x, y);
            else if (torn > -2.5f && skin.solid(x, y))
                skin.put(x, y, pixelOf(ramps::fire.step(torn > -1.2f ? 5 : 3)));
        }
    scorch(skin, 3);
    Model bones;
    addRibs(bones, smooth(ramps::iron), 2.4f);
    for (Vec3 strut : {Vec3{10, 50, 34}, {20, 28, 52}})
        bones.add(capsule({strut.x, strut.y, 1}, {strut.z, strut.y, 1}, 1.2f, 1.2f), smooth(ramps::rust));
    draw(ribs, bones, look);
    canvas.stamp(ribs, 0, 0);
    canvas.stamp(skin, 0, 0);
}

void paintCover(Canvas& canvas) {
    Material stripes = smooth(water::enamel.darker(0.92f));
    stripes.markings = [](Vec3 p) {
        float along = p.x + p.y + 100 - std::floor((p.x + p.y + 100) / 12) * 12;
        return along < 6 ? &water::petrol : nullptr;
    };
    Model door;
    door.add(box({0, 0, 0}, {42, 4, 4}, 1), battleship::plates(21, 20, 3, 0.1f));
    door.add(box({0, -1.6f, 3}, {40, 1.4f, 2}, 0.5f), stripes);
    draw(canvas, door);
}

// Glass that a shot has hit: rays from one point, and rings between them.
void crack(Canvas& canvas, int seed) {
    Vec2 hit{canvas.middle().x + chance(seed, 1, 1, -4, 4), canvas.middle().y + chance(seed, 2, 1, -3, 3)};
    float wide = canvas.middle().x, high = canvas.middle().y;
    Vec2 last[3], first[3];
    constexpr int rays = 9;
    for (int i = 0; i <= rays; ++i) {
        float way = radians((static_cast<float>(i % rays) + chance(i % rays, 3, seed, -0.3f, 0.3f)) * 360 / rays);
        Vec2 from = hit;
        for (int ring = 0; ring < 3; ++ring) {
            float out = (static_cast<float>(ring) + chance(i % rays, ring, seed, 0.7f, 1.2f)) / 3;
            float bend = way + chance(i % rays, ring + 5, seed, -0.15f, 0.15f);
            Vec2 to{hit.x + std::cos(bend) * wide * out, hit.y + std::sin(bend) * high * out};
            canvas.line(from.x, from.y, to.x, to.y, ring == 2 ? 0xd8f0f8 : 0xffffff);
            if (i && ring < 2 && chance(i, ring, seed + 3) > 0.3f)
                canvas.line(last[ring].x, last[ring].y, to.x, to.y, 0xd8f0f8);
            (i ? last : first)[ring] = last[ring] = to;
            from = to;
        }
    }
    canvas.disc(hit.x, hit.y, 2, 0xffffff);
}
}

void paintHull(SpriteSheet& sheet) {
    Canvas ship = battleship::paint();
    sheet.cut(hullLeftEnd, ship, 0, 0);
    sheet.cut(hullUpperLeft, ship, 100, 0);
    sheet.cut(hullUpperRight, ship, 610, 0);
    sheet.cut(hullMiddle, ship, 100, 60);
    sheet.cut(hullLowerLeft, ship, 100, 100);
    sheet.cut(hullLowerRight, ship, 610, 100);
    sheet.cut(hullRightEnd, ship, 1120, 0);
    sheet.paint(bshipTopWing, [](Canvas& canvas) { paintWing(canvas, false); });
    sheet.paint(bshipTopWingWreck, [](Canvas& canvas) { paintWing(canvas, true); });
    sheet.paint(bshipTunnelCover, paintCover);
    sheet.paint(bshipCrackA, [](Canvas& canvas) { crack(canvas, 4); });
    sheet.paint(bshipCrackB, [](Canvas& canvas) { crack(canvas, 7); });
    sheet.paint(bshipCrackC, [](Canvas& canvas) { crack(canvas, 9); });
}
