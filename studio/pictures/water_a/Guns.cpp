#include "parts.h"

using namespace sheets::water_a;

namespace {
const Material pale = smooth(water::armour.tinted(0xffffff, 0.25f)), plain = smooth(water::armour),
               barrelSteel = smooth(ramps::steel, 0.9f), brass = smooth(water::brass), iron = smooth(ramps::iron);

// Stands on its foot; one to three barrels round the direction it looks in.
void paintCannon(Canvas& canvas, int barrels, int frame) {
    float degrees = 30 + static_cast<float>(frame) * 30;
    Model gun, barrel;
    barrel.add(cylinder({6, 0, 0}, {21, 0, 0}, 3), barrelSteel);
    barrel.add(cylinder({9, 0, 0}, {12, 0, 0}, 3.8f), iron);
    barrel.add(cylinder({18, 0, 0}, {21.8f, 0, 0}, 4), brass);
    for (int i = 0; i < barrels; ++i) {
        float aside = (static_cast<float>(i) - static_cast<float>(barrels - 1) / 2) * (barrels == 3 ? 45.0f : 60.0f);
        gun.add(barrel, turned(degrees + aside).then(moved(0, 7)));
    }
    gun.add(ellipsoid({0, 3, 0}, {15.5f, 13, 13}), pale);
    gun.add(cylinder({0, -4, 0}, {0, 3, 0}, 20), plain);
    gun.add(ring({0, 3, 0}, {0, 1, 0}, 18, 1.4f), brass);
    Vec3 eye{std::cos(radians(degrees)) * 7, 8 + std::sin(radians(degrees)) * 3.5f, 11};
    gun.add(sphere(eye, 3), brass).add(sphere(eye + Vec3{0, 0, 1.6f}, 2.2f), glowing(water::lamp));
    for (float x : {-14.0f, -5.0f, 5.0f, 14.0f})
        gun.add(sphere({x, -0.6f, 20 - std::fabs(x) * 0.4f}, 1), brass);
    draw(canvas, gun, {.origin = {canvas.middle().x, static_cast<float>(canvas.height()) - 4}});
}

// Burnt out: black, with holes whose edges still glow. `from` is the part of its height above which all is gone.
void ruin(Canvas& canvas, int seed, float keepFrom, float keepTo) {
    scorch(canvas, seed);
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            if (!canvas.solid(x, y))
                continue;
            float px = static_cast<float>(x), py = static_cast<float>(y), jag = clouds(px / 6, py / 6, 2, seed) - 0.5f;
            float edge = std::max(keepFrom - py, py - keepTo) + jag * 18;
            float hole = (clouds(px / 8 + 40, py / 8, 2, seed + 5) - 0.63f) * 40, gone = std::max(edge, hole);
            if (gone > 1.3f && edge > 0)
                canvas.erase(x, y);
            else if (gone > 0)
                canvas.put(x, y, pixelOf(gone > 1.3f ? Rgb(0x08060e) : ramps::fire.step(gone > 0.6f ? 4 : 2)));
            else
                canvas.put(x, y, pixelOf(colorOf(canvas.at(x, y)) * 0.62f));
        }
}

void paintThruster(Canvas& canvas) {
    Material sides = battleship::plates(22, 12, 6, 0.08f), stripes = smooth(water::enamel);
    stripes.markings = [](Vec3 p) {
        float along = p.x + p.y + 100 - std::floor((p.x + p.y + 100) / 12) * 12;
        return along < 6 ? &water::petrol : nullptr;
    };
    Model motor;
    motor.add(cone({0, -6, 0}, {0, -26, 0}, 21, 31), fluted(ramps::iron, 7, true));
    motor.add(ring({0, -23.5f, 0}, {0, 1, 0}, 29, 2.4f), brass);
    motor.add(box({0, 11, 0}, {32, 15, 20}, 4), sides);
    motor.add(box({0, 1.5f, 19}, {29, 3, 2}, 1), stripes);
    for (float x : {-19.0f, 19.0f})
        motor.add(capsule({x, 24, 18}, {x, -8, 20}, 3.4f, 3.4f), iron)
            .add(cylinder({x, 8, 19}, {x, 12, 19}, 4.6f), brass);
    motor.add(ring({0, 13, 20}, {0, 0, 1}, 7.5f, 1.8f), brass);
    motor.add(sphere({0, 13, 16}, 7), glowing(water::lamp, 0.8f));
    draw(canvas, motor);
}

void paintThrusterFlame(Canvas& canvas, bool narrow) {
    float half = canvas.middle().x, high = static_cast<float>(canvas.height());
    burn(
        canvas, ramps::fire,
        [=](float x, float y) {
            float down = y / high, wide = half * (narrow ? 0.86f : 0.98f) * (1 - down * down * 0.18f);
            float off = std::fabs(x - half) / wide;
            return off > 1 ? 0 : (1.25f - down * 0.62f) * std::pow(1 - off * off, 0.42f);
        },
        0.2f);
}

// A low dome with a fork that holds a ball of light, 20 px above its foot.
void paintLaser(Canvas& canvas, int frame) {
    Model gun;
    gun.add(ellipsoid({0, 1, 0}, {16, 10, 13}), pale);
    gun.add(cylinder({0, -1, 0}, {0, 4, 0}, 22.5f), plain);
    gun.add(ring({0, 4, 0}, {0, 1, 0}, 20, 1.3f), brass);
    gun.add(leftAndRight(limb({{5, 9, 2}, {10, 13, 2}, {10.5f, 19, 2}, {7, 23, 2}}, 2.6f, 1.2f)), brass);
    gun.add(sphere({0, 11, 6}, 4), glowing(frame ? ramps::plasma : water::petrol, frame == 2 ? 1 : 0.8f));
    for (float x : {-13.0f, 0.0f, 13.0f})
        gun.add(sphere({x, 1.6f, 21.5f - std::fabs(x) * 0.3f}, 1.4f), frame ? glowing(ramps::plasma) : brass);
    draw(canvas, gun, {.origin = {canvas.middle().x, static_cast<float>(canvas.height()) - 1.4f}});
    if (frame)
        lightUp(canvas, 0xf060ff,
                [=](float x, float y) { return ramped(17, 3, length(x - 23, y - 7)) * (frame == 1 ? 0.4f : 0.7f); });
}

// All rows alike: it is stretched, and flickers in its width.
void paintLaserBeam(Canvas& canvas) {
    constexpr int steps[] = {1, 2, 3, 4, 3, 2, 1};
    for (int x = 0; x < canvas.width(); ++x)
        canvas.rectangle(x, 0, 1, canvas.height(), shots::magenta.step(steps[x]));
}

Model blaster() {
    Material jacket = fluted(water::armour.tinted(0xffffff, 0.2f), 5, true);
    Model gun;
    gun.add(cylinder({-4, 0, 0}, {22, 0, 0}, 6.4f), jacket);
    gun.add(lathe({{12, 0}, {12, 7}, {18, 7}, {21, 10.5f}, {26, 10.5f}, {26, 0}}), barrelSteel);
    gun.add(cylinder({21, 0, 0}, {24, 0, 0}, 10.8f), brass);
    gun.add(box({-14, 0, 0}, {12, 10.5f, 10}, 3), battleship::plates(13, 11, 3, 0.16f));
    gun.add(cylinder({-4, 0, 0}, {-1, 0, 0}, 9), brass);
    gun.add(capsule({-20, 7, 9}, {10, 6.5f, 6}, 2.2f, 1.8f), iron);
    gun.add(sphere({-15, -1, 9}, 4.4f), brass).add(sphere({-15, -1, 11}, 3.2f), glowing(ramps::orange));
    return gun;
}

// The bowl of a huge magnet, open above, on a swivelling foot.
void paintAttractor(Canvas& canvas, int frame) {
    Material bowl = battleship::plates(20, 8, 5, 0.14f), coil = smooth(ramps::red);
    Model dish;
    dish.add(cone({0, -30, 0}, {0, -21, 0}, 27, 22), plain);
    dish.add(ring({0, -24, 0}, {0, 1, 0}, 24, 1.6f), brass);
    dish.add(cylinder({0, -24, 0}, {0, -12, 0}, 9), iron);
    // Two arms like a horseshoe's, coils round them
    std::vector<Vec3> arm{{0, -11, 0}, {15, -9.5f, 0}, {27, -1, 0}, {33, 12, 0}, {33, 25, 0}};
    dish.add(leftAndRight(limb(arm, 9, 8)), bowl);
    dish.add(leftAndRight(cylinder({33, 19, 0}, {33, 29, 0}, 9.2f)), barrelSteel);
    dish.add(leftAndRight(cylinder({33, 17, 0}, {33, 19, 0}, 9.6f)), brass);
    for (int i = 0; i < 4; ++i) {
        Vec3 at = mix(arm[1], arm[2], static_cast<float>(i) * 0.45f);
        if (i > 2)
            at = mix(arm[2], arm[3], 0.45f);
        float way = i > 2 ? 66 : 28 + static_cast<float>(i) * 12;
        Vec3 along{std::cos(radians(way)), std::sin(radians(way)), 0};
        bool lit = i % 2 == frame;
        dish.add(leftAndRight(cylinder(at - along * 2.2f, at + along * 2.2f, 9.8f)),
                 lit ? glowing(ramps::violet, 0.9f) : coil);
    }
    dish.add(ellipsoid({0, -8, 8}, {8, 6, 5}), glowing(ramps::violet, frame ? 1 : 0.7f));
    draw(canvas, dish);
}
}

void paintGuns(SpriteSheet& sheet) {
    sheet.paintEach(bshipCannon1, [](Canvas& canvas, int frame) { paintCannon(canvas, 1, frame); });
    sheet.paintEach(bshipCannon2, [](Canvas& canvas, int frame) { paintCannon(canvas, 2, frame); });
    sheet.paintEach(bshipCannon3, [](Canvas& canvas, int frame) { paintCannon(canvas, 3, frame); });
    sheet.paintEach(bshipCannonShot, [](Canvas& canvas, int frame) {
        static const Ramp small{0xc81490, 0xf430b0, 0xff58c4, 0xffa4e0, 0xffffff}; // no room for a dark rim
        enemyShot(canvas, canvas.middle(), 3.5f, small, static_cast<float>(frame) / 2);
    });
    sheet.paint(bshipThruster, paintThruster);
    sheet.paintEach(bshipThrusterFlame, [](Canvas& canvas, int frame) { paintThrusterFlame(canvas, frame == 1); });
    sheet.paintEach(bshipThrusterWreck, [](Canvas& canvas, int frame) {
        paintThruster(canvas);
        ruin(canvas, 11 + frame * 4, -20, 31 + static_cast<float>(frame) * 3);
    });
    sheet.paintEach(bshipLaser, paintLaser);
    sheet.paintEach(bshipLaserOrb, [](Canvas& canvas, int frame) {
        orb(canvas, canvas.middle(), frame ? 4.4f : 3.8f, ramps::plasma, frame ? 0.5f : 0);
    });
    sheet.paint(bshipLaserBeam, paintLaserBeam);
    sheet.paintEach(bshipLaserWreck, [](Canvas& canvas, int frame) {
        paintLaser(canvas, 0);
        ruin(canvas, 3 + frame * 5, 11, 60);
    });
    sheet.paint(bshipBlaster, [](Canvas& canvas) { draw(canvas, blaster()); });
    sheet.paint(bshipBlasterWreck, [](Canvas& canvas) {
        draw(canvas, blaster(), {.origin = {26, 11}});
        for (int y = 0; y < canvas.height(); ++y) // its barrel is gone
            for (int x = 22 + static_cast<int>(chance(y / 2, 1, 5) * 8); x < canvas.width(); ++x)
                canvas.erase(x, y);
        ruin(canvas, 8, -20, 60);
    });
    sheet.paint(bshipBlasterGlow, [](Canvas& canvas) {
        glow(canvas, canvas.middle(), 10, 10, 0xff7c10, 0.7f);
        star(canvas, canvas.middle(), 9.5f, 8, ramps::fire);
    });
    sheet.paint(bshipBlasterShot, [](Canvas& canvas) { enemyShot(canvas, {26, 4}, {0, 4}, 8, shots::orange); });
    sheet.paintEach(bshipAttractor, paintAttractor);
    sheet.paint(bshipAttractorRing, [](Canvas& canvas) {
        for (float radius : {28.0f, 26.5f, 25.0f})
            shockRing(canvas, canvas.middle(), radius, radius, 2.6f, radius > 26 ? 0xa480ea : 0xf6ecff, 0.7f);
    });
    sheet.paint(bshipAttractorWreck, [](Canvas& canvas) {
        paintAttractor(canvas, 0);
        ruin(canvas, 6, 22, 90);
    });
}
