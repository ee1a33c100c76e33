// Six kinds of fish, each with a shape of its own, noses left.

#include "parts.h"

namespace {
using namespace iceworld;
using namespace sheets::icecommon;

// A fish comes as two models so that paintFishes can pose the tail afresh for each beat before
// adding it to the body.
struct Fish {
    Model body; // lies about (0, 0)
    Model tail; // is built to the right of its root
    // Where the tail joins the body, 1 to 3 units inside the body's right end in these six fishes,
    // so that no gap opens when the tail swings. Only its x and y are used.
    Vec3 root;
};

Material scales(const Ramp& ramp, std::function<const Ramp*(Vec3)> markings = {}) {
    return {.ramp = ramp,
            .shine = 0.6f,
            .dither = 0.15f,
            .relief =
                [](Vec3 p) {
                    // Rows are 3 units high, and each is shifted by half a scale against the next,
                    // as bricks are. With x = 1.5 and y = 4 the row is 1, the sum is 3 and the
                    // remainder 0, so a groove runs there; in row 0 the grooves lie at x = 0 and
                    // 3.
                    const float row = std::floor(p.y / 3);
                    const float place = std::fabs(std::remainder(p.x + row * 1.5f, 3.0f));
                    return place < 0.5f ? -0.12f : 0.04f;
                },
            .markings = std::move(markings)};
}

// Spread rays, from its root to the right.
Shape fan(float length, float spread, float notch) {
    // The notch is measured back from the tips, so a negative one pushes the middle out beyond
    // them: length 6 and notch -1 put it at 7.
    return plate({{0, 1.6f}, {length, spread}, {length - notch, 0}, {length, -spread}, {0, -1.6f}}, 0, 1);
}

Material finned(const Ramp& ramp) {
    return {.ramp = ramp, .shine = 0.2f, .relief = [](Vec3 p) {
                // Rays spread from a point 2 units behind the origin, one every 1.6 / 7 radians,
                // about 13 degrees. The fabs mirrors them for negative x and keeps the second
                // argument above zero, so the angle stays within a quarter turn either way.
                return std::fabs(std::remainder(std::atan2(p.y, std::fabs(p.x) + 2) * 7, 1.6f)) < 0.3f ? -0.25f : 0.0f;
            }};
}

void addEye(Model& fish, Vec3 at, float radius, bool dead) {
    fish.add(sphere(at, radius), dead ? dull(gunmetal) : smooth(ramps::white, 0.2f));
    // The pupil sits towards the nose and far enough forward to stand out of the white: its front
    // is at 0.75 + 0.62 = 1.37 radii. A dead eye is one dull ball without it.
    if (!dead)
        fish.add(sphere(at + Vec3{-radius * 0.35f, 0, radius * 0.75f}, radius * 0.62f), dull(soot));
}

Fish surgeon(bool dead) { // flat and round, with a black sickle on its side and a yellow tail
    // Static because the marking hands out its address, and the material is still in use after
    // this function has returned.
    static const Ramp night{0x050824, 0x0a1038, 0x141c50, 0x28346c, 0x485490};
    const auto sickle = [](Vec3 p) -> const Ramp* {
        // Distance from a circle of radius 8.5 about (2, -5), kept only above y = -3, which leaves
        // a bow 3.4 units wide. At (2, 3.5) the distance is 0, the middle of the bow.
        const float bow = std::fabs(length(p.x - 2, p.y + 5) - 8.5f);
        return bow < 1.7f && p.y > -3 ? &night : nullptr;
    };
    Fish fish{.body = {}, .tail = {}, .root = {8.5f, 0, 0}};
    fish.body.add(
        plate({{-8, 5}, {-3, 12.5f}, {8, 10.5f}, {10, 3}, {10, -3}, {8, -10.5f}, {-3, -12}, {-7, -5}}, -1, 1, 1),
        finned(ramps::blue.darker(0.8f)));
    fish.body.add(ellipsoid({-1, 0, 0}, {11, 9.6f, 5}), scales(ramps::blue, sickle));
    fish.body.add(ellipsoid({-11.5f, -1.6f, 0}, {2.6f, 2, 2}), smooth(ramps::blue));
    fish.body.add(shard({-2, -2, 5}, {5, -5, 6}, 2.4f, 1, 0.8f), finned(ramps::yellow));
    addEye(fish.body, {-7, 2.5f, 3.6f}, 2.1f, dead);
    fish.tail.add(fan(6, 7, 2.5f), finned(ramps::yellow));
    return fish;
}

Fish puffer(bool dead) { // all spikes
    const auto spots = [](Vec3 p) -> const Ramp* {
        // The belly is tested first, so spots appear only from y = -2 upwards.
        return p.y < -2 ? &ramps::bone : noise3(p / 3, 4) > 0.68f ? &ramps::teal : nullptr;
    };
    Fish fish{.body = {}, .tail = {}, .root = {8, 1, 0}};
    fish.body.add(around(shard({7, 0, 0}, {13, 0, 1}, 1.8f, 3, 0.9f), 11, 16), smooth(crystal));
    fish.body.add(sphere({-0.5f, 0, 0}, 9.8f), scales(ramps::green, spots));
    // These spikes stand on the side that faces the viewer. Each tip leans away from the middle:
    // from (5, 0, 8) it goes to (6.5, 1, 12).
    for (Vec3 at : {Vec3{1, 5, 8}, Vec3{5, 0, 8}, Vec3{-1, -4, 9}, Vec3{4, -6, 6}})
        fish.body.add(shard(at, at + Vec3{at.x * 0.3f, at.y * 0.4f + 1, 4}, 1.4f, 2, 0.9f), smooth(crystal));
    fish.body.add(ellipsoid({-10, -1, 2}, {2, 2.4f, 2.4f}), smooth(ramps::flesh));
    addEye(fish.body, {-5, 3.6f, 7}, 2.8f, dead);
    fish.tail.add(fan(5.5f, 4, 0.5f), finned(ramps::green));
    return fish;
}

Fish angler(bool dead) { // nothing but a mouth, and the lamp before it
    Fish fish{.body = {}, .tail = {}, .root = {8.5f, 1, 0}};
    fish.body.add(plate({{1, 6}, {3, 12}, {6, 9}, {8, 11}, {9, 6}, {11, 6}, {10, 2}}, -1, 1), finned(ramps::magenta));
    fish.body.add(ellipsoid({1, 0, 0}, {10.5f, 9.4f, 7}), scales(ramps::violet));
    fish.body.add(ellipsoid({-7, -2.6f, 2}, {6.5f, 5.4f, 6.5f}), dull(soot)); // the open mouth
    fish.body.add(ellipsoid({-5, -8, 2}, {8, 2.8f, 6}), scales(ramps::violet));
    // The upper teeth are shifted by 1.5, half the spacing of 3, so they fall between the lower
    // ones. Lower tips end at y = -2.4 and upper tips at -1, which keeps the mouth open.
    for (float x : {-11.0f, -8.0f, -5.0f, -2.0f}) {
        fish.body.add(shard({x, -6.6f, 8}, {x - 0.5f, -2.4f, 8}, 1.1f, 1, 0.9f), smooth(ramps::white));
        fish.body.add(shard({x + 1.5f, 2.6f, 8}, {x + 1, -1, 8}, 1, 1, 0.9f), smooth(ramps::white));
    }
    addEye(fish.body, {-1.5f, 4.6f, 6}, 2, dead);
    fish.body.add(limb({{1, 8, 0}, {-3, 12, 0}, {-8, 12, 0}, {-11, 9, 0}}, 1, 0.7f), smooth(ramps::violet));
    fish.body.add(sphere({-11.6f, 7.6f, 1}, 2.4f), dead ? dull(soot) : glowing(lamp));
    fish.tail.add(fan(5.5f, 5.5f, 2), finned(ramps::magenta));
    return fish;
}

Fish lionfish(bool dead) { // striped, with a mane of long rays
    const auto stripes = [](Vec3 p) -> const Ramp* {
        return std::fabs(std::remainder(p.x + p.y * 0.15f, 4.6f)) < 1 ? &ramps::white : nullptr;
    };
    Fish fish{.body = {}, .tail = {}, .root = {8, 0, 0}};
    for (int i = 0; i < 7; ++i) {
        // The rays are highest near the front and fall off to both sides of 2.4: 11.3 for the
        // first, 13.1 for the third, 10.3 for the last.
        const float x = -6 + float(i) * 2.1f, up = 13.5f - std::fabs(float(i) - 2.4f) * 0.9f;
        fish.body.add(cone({x, 3, 0}, {x + 2.6f, up, 0}, 1.3f, 0.6f), scales(ramps::red, [](Vec3 p) -> const Ramp* {
                          return std::fabs(std::remainder(p.y, 4.0f)) < 0.9f ? &ramps::white : nullptr;
                      }));
    }
    fish.body.add(ellipsoid({-1, 0, 0}, {11.5f, 6.4f, 5}), scales(ramps::red, stripes));
    for (int i = 0; i < 5; ++i) // the fin on its breast, spread like a hand
        fish.body.add(cone({-3, -1.5f, 5}, {-6 + float(i) * 3.6f, -13.2f + float(i) * float(i) * 0.5f, 6}, 1.4f, 0.6f),
                      smooth(i & 1 ? ramps::white : ramps::red));
    fish.body.add(ellipsoid({-11.5f, -1.5f, 0}, {2.2f, 1.6f, 2}), smooth(ramps::red));
    addEye(fish.body, {-7.5f, 2, 4}, 2, dead);
    // The notch of -1 makes this tail bulge in the middle.
    fish.tail.add(fan(6, 5, -1), finned(ramps::orange));
    return fish;
}

Fish angelfish(bool dead) { // taller than long, its fins are swept back
    static const Ramp dark{0x140c28, 0x2a1c40, 0x443054, 0x6c5070};
    const auto bands = [](Vec3 p) -> const Ramp* {
        // Depends on x alone, so the stripes run on without a break from the body into the fins,
        // which use the same lambda.
        return std::fabs(p.x + 5.4f) < 1.1f || std::fabs(p.x - 1.6f) < 1.4f ? &dark : nullptr;
    };
    Fish fish{.body = {}, .tail = {}, .root = {7, 0, 0}};
    // Written out in full because finned() takes no markings; its relief is borrowed from there.
    fish.body.add(aboveAndBelow(plate({{-7, 4}, {-1, 10}, {9, 14.6f}, {6.5f, 9}, {8, 3}}, -0.5f, 1.2f, 0.6f)),
                  {.ramp = ramps::yellow, .shine = 0.2f, .relief = finned(ramps::yellow).relief, .markings = bands});
    fish.body.add(ellipsoid({-2, 0, 0}, {10, 8, 4}), scales(ramps::yellow, bands));
    fish.body.add(cone({-10, -0.6f, 0}, {-13.5f, -1.4f, 0}, 2.6f, 1.2f), smooth(ramps::yellow));
    fish.body.add(capsule({-3, -5, 4}, {2, -13.5f, 3}, 0.9f, 0.6f), smooth(ramps::white));
    addEye(fish.body, {-7.6f, 1.6f, 3}, 2, dead);
    fish.tail.add(fan(6.5f, 6, 2), finned(ramps::yellow));
    return fish;
}

Fish icefish(bool dead) { // clear as glass: its bones show, and its heart
    static const Ramp clear{0x3c5c98, 0x6890c4, 0x98c0e4, 0xc8e4f8, 0xf0fcff, 0xffffff};
    Material glass{.ramp = clear, .shine = 0.8f, .dither = 0.1f};
    glass.relief = [](Vec3 p) {
        // The spine comes before the ribs, so it runs across them unbroken. Bones begin at x = -4,
        // just where the ellipsoid of the head ends.
        if (std::fabs(p.y - 0.6f) < 0.7f && p.x > -4)
            return 0.5f; // the spine
        // Ribs stand 3.2 units apart and lean towards the nose as they leave the spine: the one at
        // x = 0 in the middle has reached x = -2 at a height of 4.
        const bool rib = p.x > -4 && std::fabs(std::remainder(p.x + std::fabs(p.y) * 0.5f, 3.2f)) < 0.7f;
        return rib && std::fabs(p.y) < 6 ? 0.4f : -0.22f;
    };
    Fish fish{.body = {}, .tail = {}, .root = {9.5f, 0.5f, 0}};
    fish.body.add(shard({-3, 5, 0}, {6, 13.8f, 0}, 3, 1, 0.9f), ice);
    fish.body.add(shard({2, 4, 0}, {11, 10, 0}, 2.6f, 2, 0.9f), ice);
    fish.body.add(shard({-1, -5, 0}, {7, -12.8f, 0}, 3, 3, 0.9f), ice);
    fish.body.add(ellipsoid({0, 0, 0}, {11, 7.4f, 5}), glass);
    fish.body.add(ellipsoid({-9, -0.6f, 0}, {5, 4.6f, 4}), smooth(clear));
    fish.body.add(ellipsoid({-12, -3, 1}, {2.6f, 0.8f, 3}), dull(soot));
    // Reaches z = 6, while the body's surface is at about 4.5 there, so the heart shows by
    // standing out of the glass.
    fish.body.add(sphere({-3, -2.6f, 4}, 2), dead ? dull(soot) : glowing(lamp));
    addEye(fish.body, {-9, 1.6f, 3}, 2.1f, dead);
    fish.tail.add(leftAndRight(shard({0, 0, 0}, {0.1f, 0, 0}, 0.1f)), ice);
    fish.tail.add(aboveAndBelow(shard({0, 0, 0}, {5, 6, 0}, 2.4f, 2, 0.9f)), ice);
    return fish;
}
}

void paintFishes(SpriteSheet& sheet) {
    constexpr Fish (*kinds[])(bool dead) = {surgeon, puffer, angler, lionfish, angelfish, icefish};
    // Guards the count only. The order of kinds must follow the order of the pictures in fish and
    // fishDead.
    static_assert(std::size(kinds) == std::size(fish));
    for (std::size_t kind = 0; kind < std::size(kinds); ++kind) {
        const auto swimming = [&](bool dead, float beat) {
            // Built anew for every picture, since adding the tail changes the body.
            Fish fish = kinds[kind](dead);
            // The tail swings and tilts about its own root, and only then moves to its place;
            // moved first, it would circle the middle of the body.
            fish.body.add(fish.tail, swung(beat).then(turned(beat * 0.2f)).then(moved(fish.root.x, fish.root.y)));
            return fish.body;
        };
        sheet.paintEach(fish[kind], [&](Canvas& canvas, int i) {
            constexpr float beats[] = {0, 52, 0, -52};
            // The body turns against the tail by about a seventh: a beat of 52 gives -7.3 degrees.
            place(canvas, swimming(false, beats[i]), canvas.middle(), swung(beats[i] * -0.14f));
        });
        sheet.paint(fishDead[kind], [&](Canvas& canvas) { // belly up
            // The two half turns together put the back below and leave the nose on the left; the
            // last turn tilts the fish a little.
            place(canvas, swimming(true, 30), canvas.middle(), turned(180).then(swung(180)).then(turned(-8)));
            // Takes each colour about a third of the way to a bluish grey of matching brightness,
            // so light and dark parts stay apart.
            canvas.recolor(
                [](Rgb color, int, int) { return mix(color, Rgb(0x8890a8) * brightness(color) * 1.4f, 0.35f); });
        });
    }
}
