/*
 * Paints what the river throws at the player: a boulder, a boiling burst and its droplets, and a
 * dragonfly with its wreck, eggs and larvae. The burst, droplets and eggs are computed pixel by
 * pixel from a distance to their centre, while the boulder, larva and dragonfly's body are models
 * drawn onto the canvas. At the end each painter is bound to its picture, and those with several
 * frames receive the frame number, which selects a size, a wing position or a stage of hatching.
 * Within a painter the order of drawing counts, since later strokes cover earlier ones.
 */
#include "parts.h"

using namespace sheets::waterenemies;

namespace {
const Ramp foam{0x0c3450, 0x1a6078, 0x3c98a4, 0x84ccc8, 0xccf0e4, 0xffffff};
const Ramp scald{0x5c2430, 0xa84c34, 0xe88c48, 0xffc474, 0xffecb8, 0xffffff};

// ---- The geyser, seen from where it goes ----

void paintBurst(Canvas& canvas, int frame) {
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float dx = static_cast<float>(x) + 0.5f - 25, dy = static_cast<float>(y) + 0.5f - 25;
            // An exponent of 2.8 instead of 2 makes the outline a rounded square. At dx = dy = 16
            // this gives 20.5 where the true distance is 22.6, so the burst reaches further into
            // the corners.
            float away = std::pow(std::pow(std::fabs(dx), 2.8f) + std::pow(std::fabs(dy), 2.8f), 1 / 2.8f);
            // `side` and `up` depend only on the direction from the centre, so noise read from
            // them stays the same along a ray and forms tongues. Adding 20 keeps the coordinates
            // positive.
            float round = length(dx, dy) + 0.01f, side = dx / round * 2.6f + 20, up = dy / round * 2.6f + 20;
            float tongue = noise(side * 2.2f, up * 2.2f, frame),
                  streak = clouds(side * 3, up * 3 + round / 9, 2, frame + 9);
            // How far the pixel lies inside the ragged rim; negative means outside, and such
            // pixels stay untouched. The outermost 1.2 are darkened strongly below, as an outline.
            float deep = 20.4f + tongue * 4.8f - away;
            if (deep < 0)
                continue;
            float boil = clouds(dx / 6 + 30, dy / 6 + 30, 3, frame + 20) - 0.5f;
            float light = 0.5f + (streak - 0.5f) * 1.5f + boil * 0.7f + ramped(15, 2, round) * 0.4f
                          - (deep < 1.2f ? 0.5f
                             : deep < 4  ? 0.08f
                                         : 0);
            // It is scalding hot: no shot of the player's looks like it
            Rgb color = mix(foam.pick(light, x, y, 0.4f), scald.pick(light, x, y, 0.4f),
                            stepped(ramped(22, 9, round), 4, x, y));
            canvas.put(x, y, pixelOf(color));
        }
    for (int i = 0; i < 12; ++i) { // spray at the rim
        // Twelve steps of 0.52 make 6.24, just under a full turn, and the random shift of up to
        // 0.5 is smaller than a step, so the drops stay spread around the rim.
        float angle = static_cast<float>(i) * 0.52f + chance(i, frame, 3) * 0.5f, reach = chance(i, frame, 4, 21, 25);
        canvas.disc(25 + std::cos(angle) * reach, 25 + std::sin(angle) * reach, chance(i, frame, 5, 0.7f, 1.8f),
                    foam.step(5));
    }
}

void paintDroplet(Canvas& canvas, int size) {
    // `size` is the frame number: 0 gives 8.4, 1 gives 6.2 and 2 gives 4. From 4 on the radius
    // would be negative.
    float radius = 8.4f - static_cast<float>(size) * 2.2f;
    // The dark disc comes first and is one pixel larger, so that the body leaves it showing as an
    // outline.
    canvas.disc(10, 10, radius + 1, foam.step(0));
    for (int y = 0; y < 20; ++y)
        for (int x = 0; x < 20; ++x) {
            float dx = (static_cast<float>(x) - 9.5f) / radius, dy = (static_cast<float>(y) - 9.5f) / radius;
            if (dx * dx + dy * dy < 1) // clear, with the light gathered at its lower right
                canvas.put(x, y, pixelOf(foam.pick(0.42f + (dx + dy) * 0.28f, x, y, 0.2f), 0.95f));
        }
    canvas.disc(10 - radius * 0.4f, 10 - radius * 0.4f, radius * 0.26f, 0xffffff);
}

// ---- The dragonfly, seen from above, flying to the right; it lays eggs with glowing hearts ----

const Ramp chitin{0x24081c, 0x5a1024, 0x9c1c2c, 0xdc3c34, 0xf87850, 0xffb884, 0xfff0d0};

Model dragonflyBody() {
    Material shell = smooth(chitin, 0.5f), brass = smooth(water::brass, 0.4f);
    // Bands 1.4 wide repeat every 5 along the tail. Adding 60 keeps the argument of fmod positive;
    // with a negative one the remainder would be negative too, and the whole tail would pass the
    // test.
    shell.markings = [](Vec3 p) { return p.x < -4 && std::fmod(p.x + 60, 5) < 1.4f ? &water::petrol : nullptr; };
    Model body;
    body.add(limb({{3, 0, 0}, {-8, 0, 0}, {-17, 0, 0}, {-23, 0, 0}}, 4.6f, 2.6f), shell);
    body.add(aboveAndBelow(cone({-21, 2, 1}, {-25, 4, 1}, 1.4f, 0.4f)), smooth(ramps::iron));
    body.add(ellipsoid({6, 0, 2}, {8, 6.8f, 6}), shell);
    body.add(capsule({1, 0, 7}, {11, 0, 7}, 1.4f, 1.4f), brass);
    body.add(ring({13.5f, 0, 2}, {1, 0, 0}, 5, 1.3f), brass);
    body.add(sphere({17, 0, 2}, 5), smooth(ramps::iron));
    body.add(aboveAndBelow(ellipsoid({18.5f, 4.3f, 4}, {4.2f, 3.6f, 4})),
             glowing(ramps::toxic.tinted(0xffe080, 0.2f), 0.8f));
    body.add(aboveAndBelow(cone({20.5f, 1.6f, 2}, {24.4f, 0.8f, 2}, 1.3f, 0.4f)), smooth(ramps::bone));
    for (float x : {4.0f, 8.0f, 12.0f})
        body.add(aboveAndBelow(limb({{x, 5, 0}, {x + 3, 9, 0}, {x + 7, 10.5f, 0}}, 1, 0.7f)), smooth(ramps::iron));
    return body;
}

void paintDragonfly(Canvas& canvas, float sweep) { // of the wings, forward
    // The wings go down before the body, which then hides their roots. A positive sweep moves the
    // front tips forward and the rear tips back: 0.9 puts them at x 45.1 and 15.7, while -0.6
    // brings them to 31.6 and 26.2.
    for (float side : {-1.0f, 1.0f}) {
        paintWing(canvas, {28, 35 + side * 4}, {22 - sweep * 7, 35 + side * 33}, 6.4f);
        paintWing(canvas, {34, 35 + side * 4}, {37 + sweep * 9, 35 + side * 34.5f}, 5.8f);
    }
    part(canvas, dragonflyBody(), {25, 35});
}

void paintTornDragonfly(Canvas& canvas) {
    paintDragonfly(canvas, -0.3f);
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float from = std::fabs(static_cast<float>(y) - 35);
            // Within 9 rows of the axis nothing is torn, which spares the body. Further out the
            // threshold sinks, from 0.59 at 10 rows to 0.47 at 34, so the tips have more holes
            // than the roots.
            if (from > 9 && noise(static_cast<float>(x) / 4, static_cast<float>(y) / 4, 5) > 0.64f - from * 0.005f)
                canvas.erase(x, y);
        }
    // Soot and flames follow the tearing, as holes would otherwise be cut into them.
    scorch(canvas, 3);
    for (Vec2 at : {Vec2{20, 32}, Vec2{31, 37}, Vec2{11, 35}})
        puff(canvas, at, 4.6f, ramps::fire, 0.1f, 4);
}

const Ramp pearl{0x30082c, 0x8c2458, 0xe45c7c, 0xffa8a0, 0xffe4d0, 0xffffff};

void paintEgg(Canvas& canvas, int frame) {
    Vec2 middle = canvas.middle();
    auto shell = [&](Vec2 at, float radius, int half) { // -1 the left half, 1 the right one, 0 all
        for (int y = 0; y < 15; ++y)
            for (int x = 0; x < 15; ++x) {
                float dx = static_cast<float>(x) + 0.5f - at.x, dy = static_cast<float>(y) + 0.5f - at.y;
                // The edge jumps every two rows. Both halves test against the same zigzag, each
                // from its own centre, so the teeth of one fit the gaps of the other.
                float away = length(dx * 1.08f, dy) / radius, jag = (y / 2 % 2 ? 1.0f : -0.6f);
                if (away > 1 || (half < 0 && dx > jag) || (half > 0 && dx < jag))
                    continue;
                float light = 0.92f - away * away * 0.5f - (dx + dy) * 0.018f;
                canvas.put(x, y, pixelOf(away > 0.86f ? pearl.step(0) : pearl.pick(light, x, y, 0.2f)));
            }
    };
    auto crack = [&](std::initializer_list<Vec2> corners) {
        // Joins neighbouring corners and stops at the last. The list must not be empty, or the
        // loop would start beyond its end.
        for (auto at = corners.begin(); at + 1 != corners.end(); ++at)
            canvas.line(at->x, at->y, at[1].x, at[1].y, pearl.step(0));
    };
    if (frame < 4)
        shell(middle, 7.4f, 0);
    if (frame < 2) { // the heart of the brood beats
        canvas.disc(8, 8, frame ? 3.2f : 2.2f, pearl.step(2));
        canvas.disc(8, 8, frame ? 1.8f : 1.1f, pearl.step(1));
    } else if (frame == 2) {
        crack({{3, 6}, {6, 8}, {8, 6}, {11, 9}});
    } else if (frame == 3) {
        crack({{2, 6}, {5, 8}, {8, 6}, {12, 9}});
        crack({{7, 2}, {6, 5}, {8, 7}, {7, 12}});
        canvas.disc(7.5f, 7.5f, 2.6f, pearl.step(0));
    } else {
        // Each half moves by this much, so the gap is 2.8 wide in frame 4 and 6.8 in frame 5.
        float apart = frame == 4 ? 1.4f : 3.4f;
        shell(middle - Vec2{apart, 0}, 6.8f, -1);
        shell(middle + Vec2{apart, 0}, 6.8f, 1);
        // The last frame loses every other cell of 3 by 3 pixels, so that the shell seems to
        // dissolve. Pixel (4, 1) lies in cell (1, 0), an odd sum, and goes.
        if (frame == 5)
            for (int y = 0; y < 15; ++y)
                for (int x = 0; x < 15; ++x)
                    if ((x / 3 + y / 3) % 2)
                        canvas.erase(x, y);
    }
}

void paintLarva(Canvas& canvas, int frame) { // to the right, fat enough to be touched
    Material skin = smooth(ramps::orange, 0.6f);
    // As on the dragonfly's tail, the added 40 keeps fmod away from negative numbers.
    skin.markings = [](Vec3 p) { return std::fmod(p.x + 40, 3.6f) < 1 ? &ramps::crimson : nullptr; };
    Model grub;
    // The second frame bends the body the other way and pulls the tail in by 1.4. With the jaws
    // opening below, two frames make a crawl.
    float bend = frame ? 2 : -1.2f, tail = frame ? -4.6f : -6;
    grub.add(limb({{3.4f, 0, 0}, {0, bend, 0}, {-3.4f, -bend, 0}, {tail, bend * 0.6f, 0}}, 6.8f, 3.2f), skin);
    grub.add(sphere({4, 0, 2}, 5.2f), smooth(ramps::iron));
    grub.add(aboveAndBelow(sphere({5.6f, 2.8f, 5.6f}, 1.6f)), glowing(ramps::toxic));
    grub.add(aboveAndBelow(cone({6.4f, frame ? 4.4f : 3.4f, 2}, {9, frame ? 2.4f : 0.8f, 2}, 1.6f, 0.6f)),
             smooth(ramps::bone));
    part(canvas, grub, canvas.middle());
}
}

void paintRiver(SpriteSheet& sheet) {
    sheet.paint(fallingRock, [](Canvas& canvas) {
        static const Ramp wet{0x14121c, 0x2c2830, 0x4c443f, 0x746454, 0x9c8870, 0xccc0a4, 0xf4f4e4};
        Model boulder;
        Material face = stone(wet, 3, 4);
        face.shine = 0.7f; // it is wet
        boulder.add(rough(sphere({0, 0, 0}, 18.4f), 2.6f, 9, 6), face);
        part(canvas, boulder, canvas.middle(), turned(20));
    });
    sheet.paintEach(geyserJet, paintBurst);
    sheet.paintEach(geyserDroplet, paintDroplet);
    // The wings beat between two positions only, spread in frame 0 and drawn together afterwards.
    sheet.paintEach(dragonfly, [](Canvas& canvas, int frame) { paintDragonfly(canvas, frame ? -0.6f : 0.9f); });
    sheet.paint(dragonflyDead, paintTornDragonfly);
    sheet.paintEach(dragonflyEgg, paintEgg);
    sheet.paintEach(dragonflyLarva, paintLarva);
}
