// The mountain top in the storm of the Wasteland world: a rock in the sea that somebody has hollowed out, with an iron
// deck on it. First come wrecks and dead works, then a hall whose bays are all alike. The map's second layer holds four
// blocks of it, each more rusty, which the game puts in place of what is seen.

#include "Painter.h"
#include "Wasteland.h"
#include "outline_mountaintop.h"

using namespace wasteland;

namespace {
// The map is 150 * 32 = 4800 px wide and 10 * 32 = 320 px high. A block is 4 * 32 = 128 px square,
// exactly the height from the sky down to `face`, so a rusty block can replace bays and deck
// together but not the rock below.
constexpr int tile = 32, columns = 150, rows = 10, block = 4; // blocks are 4 x 4 tiles
// Rows of pixels. The tiles from the deck's front edge on are what the ship sinks behind.
constexpr int deckTop = 62, lip = 3 * tile, lipHeight = 20, face = 4 * tile;
// The hall begins at 3328 px, a multiple of 64, so the rust pattern, which repeats every 64 px,
// starts there as it does at the left edge of a block. Two tiles remain after `hallEnd`, for the
// bays that close the hall.
constexpr int firstWreck = 10 * tile, hall = 104 * tile, hallEnd = 148 * tile;

const Ramp cliff{0x0a0e0e, 0x161a16, 0x28261c, 0x3e3424, 0x5a482e, 0x7c643a, 0xa48a52};
// `iron` looks up the same light in this ramp or in `eaten`, so shading runs on across a patch of
// rust and only the colour changes.
const Ramp sound{0x0c1212, 0x18221e, 0x28362e, 0x3e4e40, 0x5a6a54, 0x7c8a6a, 0xa4ae86};
const Ramp eaten{0x100c0a, 0x26160e, 0x442414, 0x66361a, 0x8a4e24, 0xac7036, 0xcc9654};
// `distance` is the haze mixed into whatever stands behind the flying ship: 22 percent for the
// hall's bays, 42 percent for the wrecks.
constexpr Rgb underDeck = 0x0a0e0e, distance = 0x34402e;

// Iron from sound (0) to crumbling (3). Rust grows from the same spots; `x` comes round every 64 px.
Rgb iron(float light, int x, int y, int decay) {
    // 64 px divided by 8 makes 8 cells, the period given as the last argument. Change one without
    // the other and a seam appears every 64 px.
    float spots = clouds(static_cast<float>(x % 64) / 8, static_cast<float>(y) / 8, 3, 12, 8);
    // The limit falls from 0.62 through 0.49 and 0.36 to 0.23. Since the spots do not depend on
    // `decay`, whatever is rusty at one stage stays rusty at the next.
    bool rusty = spots > 0.62f - 0.13f * static_cast<float>(decay);
    return (rusty ? eaten : sound).pick(light - (rusty ? 0.04f : 0), x, y, 0.3f);
}

// Plates that lie in the rain. Their joints run aslant, so that the deck looks deep.
void paintDeck(Canvas& canvas, int left, int width, int at, int decay) {
    // `left` is where the pixels go, `at` is the place in the pattern. On the mountain the two are
    // equal; a block passes 0 or 32 instead, so that its joints, wet spots and rivets line up with
    // the deck it replaces.
    for (int x = 0; x < width; ++x)
        for (int y = deckTop; y < face; ++y) {
            // The joint moves one pixel to the left for every two rows: it lies at px 32 in the
            // top row and at px 16 in row 94. A plate is 32 px wide, so joints meet across tile
            // borders.
            int px = at + x, joint = (px + (y - deckTop) / 2 + 64) % 32;
            float down = static_cast<float>(y - deckTop) / static_cast<float>(lip - deckTop);
            float wet = clouds(static_cast<float>(px % 64) / 16, static_cast<float>(y) / 3, 3, 5, 4) - 0.5f, light;
            if (y < lip) {
                light = 0.42f + down * 0.14f + wet * 0.6f;
                if (y == deckTop)
                    light = 0.82f;
                else if (joint == 0 || y == deckTop + 14)
                    light -= 0.24f;
                else if (joint == 1 || y == deckTop + 15)
                    light += 0.12f;
                // Holes keep to columns 6 to 25 of a plate, so the joints and their lit edges
                // survive even in the worst stage.
                if (decay == 3 && joint > 5 && joint < 26 && wet > 0.1f)
                    light = 0.02f;            // holes
            } else if (y < lip + lipHeight) { // the front edge, with two rows of rivets
                int below = y - lip;
                light = below < 2 ? 0.9f : below >= lipHeight - 2 ? 0.12f : 0.5f - static_cast<float>(below) * 0.01f;
                // A rivet is two pixels, a bright one on the left and a dark one on the right,
                // repeated every 8 px.
                if ((below == 5 || below == 14) && px % 8 < 2)
                    light += px % 8 ? -0.2f : 0.24f;
            } else {
                // The last 12 rows, 116 to 127, are plain dark. Every row from `deckTop` to `face`
                // is overwritten, which is why anything lying on the deck has to be painted after
                // it.
                canvas.put(left + x, y, pixelOf(underDeck));
                continue;
            }
            canvas.put(left + x, y, pixelOf(iron(light, px, y, decay)));
        }
}

// Odd and even count from one: the hall's first bay is `end`, the next `second`, the third
// `oddBay`. Reordering these changes the blocks, because `paintInto` uses the number as the
// column.
enum Bay { end, second, evenBay, oddBay }; // in the order of the blocks' columns

// One bay of the hall, 32 px wide, seen from the deck. It stays in the dark behind whatever flies before it.
void paintBay(Canvas& canvas, int left, int bay, int decay) {
    // Picks the half of the 64 px rust pattern this bay lies on. The third bay starts at 3392 px,
    // a multiple of 64, so odd bays take 0 and even ones 32.
    int at = bay == end || bay == oddBay ? 0 : tile;
    auto put = [&](int x, int y, float light) {
        canvas.put(left + x, y, pixelOf(mix(iron(light * 0.86f, at + x, y, decay), distance, 0.22f)));
    };
    for (int x = 0; x < tile; ++x)
        for (int y = 0; y < deckTop; ++y) {
            float px = static_cast<float>(x), py = static_cast<float>(y);
            // Only the last stage has a ragged roof: the noise shifts the line at which painting
            // starts, and the pixels above it are left untouched. Where it sinks by 6 px or more
            // the cornice is gone.
            float fallen = decay == 3 ? noise(static_cast<float>(at + x) / 8, 2, 7, 8) * 20 - 5 : 0;
            // The end bay's roof slopes from row 34 at its outer edge to row 10 at x = 12, where
            // it meets the level roof of the others.
            int roof = bay == end ? std::max(10, 34 - x * 2) : 10;
            if (bay == oddBay && decay < 3 && x > 11 && x < 20 && y >= 2 && y < roof) // a vent on the roof
                put(x, y, y < 4 ? 0.8f : 0.56f - (px - 12) * 0.05f);
            if (y < roof + static_cast<int>(fallen))
                continue;
            bool cornice = y < roof + 6;
            // A parabola with its top at row 22 over x = 18.5. It comes down to about row 34
            // beside the pillar and row 36 at the right edge.
            float arch = 22 + (px - 18.5f) * (px - 18.5f) * 0.09f;
            if (cornice)
                put(x, y, y == roof ? 0.86f : y == roof + 5 ? 0.1f : 0.6f);
            else if (x < 7)
                put(x, y, (x == 0 ? 0.36f : 0.72f - px * 0.1f) - (y % 19 < 2 ? 0.16f : 0));
            else if (bay != end && py > arch && y < deckTop - 5) { // what works inside
                float wheel = length(px - 18.5f, py - 50);
                // The sine passes zero every 72 degrees, which gives five spokes. The wall from
                // row 57 down hides the foot of the wheel.
                bool rim = wheel > 8.4f && wheel < 11,
                     spoke = wheel < 10 && std::fabs(std::sin(std::atan2(py - 50, px - 18.5f) * 2.5f)) < 0.3f;
                if (py < arch + 1.6f)
                    put(x, y, 0.7f);
                else if (bay == evenBay && (rim || spoke))
                    put(x, y, 0.3f);
                else if (bay != evenBay && (x == 13 || x == 14 || x == 23))
                    put(x, y, x == 13 ? 0.4f : 0.24f); // pipes
                else
                    canvas.put(left + x, y,
                               pixelOf(mix(0x0a100e, acid.step(1), decay < 2 ? ramped(40, 64, py) * 0.4f : 0)));
            } else {
                put(x, y, y >= deckTop - 5 ? 0.66f - static_cast<float>(y - deckTop + 5) * 0.08f : 0.42f - px * 0.004f);
            }
        }
}

// ---- What was left on the deck before the hall begins, dull with rain and distance.
Canvas wreck(int number) {
    // A lower limit lets more rust through: at 0.46 the hull is far more eaten than `painted`
    // makes it by default.
    Material hull = painted(gunmetal, 0.46f), rust = painted(oxide, 0.6f, -0.06f);
    Model m;
    switch (number) {
    case 0: // a crane that has given up
        m.add(box({0, -22, 0}, {11, 10, 8}, 2), rust).add(capsule({0, -14, 0}, {4, 6, 0}, 4, 3), hull);
        m.add(capsule({4, 4, 0}, {-38, 24, 0}, 2, 1.4f), rust).add(capsule({4, 8, 0}, {-34, 28, 0}, 1.4f, 1), rust);
        // The struts climb 20 for every 40 they go left, close to the slope of the two beams they
        // join.
        for (float t = 0.1f; t < 1; t += 0.16f)
            m.add(capsule({4 - t * 40, 4 + t * 20, 0}, {4 - t * 38, 9 + t * 20, 0}, 0.9f, 0.9f), rust);
        m.add(capsule({-36, 25, 0}, {-36, -4, 0}, 0.7f, 0.7f), hull)
            .add(ring({-36, -7, 0}, {0, 0, 1}, 3.4f, 1.2f), hull);
        break;
    case 1: // a ship's dish
        m.add(cone({0, -32, 0}, {0, -6, 0}, 8, 3), hull);
        // Cutting a slightly larger, shifted ellipsoid out of the first leaves a thin bowl.
        m.add(without(ellipsoid({-4, 6, 0}, {25, 25, 12}), ellipsoid({-12, 15, 5}, {26, 26, 14})), rust);
        m.add(capsule({-4, 6, 4}, {-22, 22, 6}, 1.4f, 0.8f), hull);
        break;
    case 2: // the skull of a machine as large as a house
        m.add(ellipsoid({4, -8, 0}, {25, 20, 16}), hull).add(box({-14, -24, 4}, {13, 8, 11}, 4), rust);
        m.add(ellipsoid({-8, -6, 13}, {7, 6, 6}), dull(gunmetal.darker(0.4f)));
        for (float x = -24; x < -2; x += 5)
            m.add(box({x, -25, 15}, {1, 6, 1}, 0.4f), dull(gunmetal.darker(0.5f)));
        m.add(limb({{10, 8, 0}, {16, 22, 0}, {10, 32, 0}}, 4, 1), rust);
        break;
    case 3: // half of a fuselage
        m.add(without(posed(lathe({{-40, 0}, {-36, 7}, {-14, 13}, {30, 13}, {34, 12}, {34, 0}}),
                            turned(13).then(moved(0, -17))),
                      ellipsoid({30, -31, 12}, {12, 16, 12})),
              hull);
        m.add(plate({{6, -20}, {20, 16}, {33, 18}, {28, -18}}, 0, 1.2f), rust);
        // 0.23 is about the tangent of 13 degrees, so the portholes follow the tilted hull, 4
        // above its axis.
        for (float x = -22; x < 14; x += 8)
            m.add(sphere({x, x * 0.23f - 13, 11}, 1.9f), dull(gunmetal.darker(0.4f)));
        break;
    case 4: // chimneys that have long been cold
        for (auto [x, high, wide] : {std::tuple{-20.0f, 26.0f, 8.0f}, {2.0f, 31.0f, 9.0f}, {24.0f, 8.0f, 8.0f}}) {
            m.add(cone({x, -34, 0}, {x, high, 0}, wide, wide * 0.66f), x > 0 ? rust : hull);
            for (float y = -20; y < high; y += 15)
                m.add(ring({x, y, 0}, {0, 1, 0}, wide * 0.86f, 1.3f), metal);
        }
        m.add(capsule({-20, -16, 4}, {24, -12, 4}, 3, 3), rust);
        break;
    case 5: // balls of gas on their legs
        for (float x : {-22.0f, 14.0f}) {
            m.add(ellipsoid({x, -8, 0}, {17, 17, 15}), x < 0 ? hull : rust)
                .add(ring({x, -8, 0}, {0, 1, 0}, 17, 1.4f), metal);
            for (float leg : {-12.0f, 0.0f, 12.0f})
                m.add(capsule({x + leg, -34, 6}, {x + leg * 0.8f, -14, 8}, 1.4f, 1.4f), metal);
            m.add(capsule({x, 8, 0}, {x, 16, 0}, 2, 1.6f), metal);
        }
        m.add(capsule({-22, 13, 0}, {40, 13, 0}, 2, 2), rust).add(capsule({40, 13, 0}, {40, -34, 0}, 2, 2), rust);
        break;
    case 6: // a watch tower
        for (float side : {-1.0f, 1.0f})
            m.add(capsule({side * 13, -34, 0}, {side * 8, 6, 0}, 1.6f, 1.4f), hull);
        for (float y = -30; y < 0; y += 12)
            m.add(capsule({-12, y, 0}, {10, y + 11, 0}, 1, 1), rust)
                .add(capsule({12, y, 0}, {-10, y + 11, 0}, 1, 1), rust);
        m.add(box({0, 12, 0}, {14, 8, 8}, 1.5f), rust)
            .add(box({0, 13, 8}, {10, 3, 1.4f}, 0.6f), dull(gunmetal.darker(0.4f)));
        m.add(plate({{-18, 19}, {18, 19}, {9, 26}, {-9, 26}}, 0, 9), hull)
            .add(capsule({4, 24, 0}, {6, 32, 0}, 0.8f, 0.6f), hull);
        break;
    case 7: // a hand that reached for the deck from below
        for (int finger = 0; finger < 4; ++finger) {
            float x = static_cast<float>(finger) * 11 - 20, high = finger == 1 ? 29.0f : finger == 3 ? 13.0f : 23.0f;
            m.add(limb({{x * 0.8f, -18, 0}, {x, high - 20, 3}, {x + 3, high - 7, 3}, {x + 9, high, 0}}, 5, 2.6f),
                  finger % 2 ? painted(ivory, 0.5f, -0.2f) : painted(ivory, 0.55f, -0.14f));
            m.add(sphere({x, high - 20, 6}, 3.4f), metal);
        }
        m.add(limb({{-18, -28, 4}, {-33, -16, 4}, {-37, -2, 4}}, 6, 3), painted(ivory, 0.5f, -0.16f));
        m.add(ellipsoid({-2, -28, 0}, {25, 15, 9}), painted(ivory, 0.52f, -0.18f));
        break;
    case 8: // a gun that nobody serves
        m.add(ellipsoid({4, -22, 0}, {24, 20, 14}), hull).add(box({4, -32, 0}, {31, 5, 12}, 2), rust);
        for (float y : {-14.0f, -24.0f})
            m.add(cylinder({-6, y, 9}, {-42, y + 9, 9}, 2.8f), rust)
                .add(cone({-39, y + 8.2f, 9}, {-45, y + 9.7f, 9}, 3.8f, 3.8f), metal);
        break;
    default: // girders, driven into the deck
        // Numbers 9 to 12 all end here; `number` feeds the chances, so each gives a different
        // thicket of girders.
        for (int i = 0; i < 5; ++i) {
            float x = static_cast<float>(i) * 13 - 26, lean = chance(i, number, 5, -14, 14);
            m.add(capsule({x, -36, 0}, {x + lean, chance(i, number, 6, -8, 28), 0}, 2.4f, 1.8f), i % 2 ? rust : hull);
        }
        m.add(capsule({-30, -18, 2}, {30, -8, 2}, 1.8f, 1.8f), rust)
            .add(plate({{-12, -34}, {8, -34}, {4, -6}, {-15, -12}}, 2, 1.4f), rust);
    }
    for (int i = 0; i < 9; ++i) // scrap lies round it
        m.add(rough(box({chance(i, number, 1, -42, 42), -31, chance(i, number, 2, 4, 12)},
                        {chance(i, number, 3, 3, 9), chance(i, number, 4, 1, 5), 3}, 1),
                    1.4f, 4, i),
              i % 3 ? rust : hull);
    // The origin lies at row 31 and y points up, so scrap at -31 comes to rest on row 62, the
    // deck's top. Feet that reach lower are cut off by the picture's edge or hidden by the deck.
    Canvas picture(96, 64);
    place(picture, m, {48, 31}, {}, 0x080a0a);
    picture.recolor([](Rgb color, int, int) { return mix(color * 0.74f, distance, 0.42f); });
    return picture;
}

// ---- The rock's face under the deck: works that show through every 256 px.
void paintWorks(Canvas& canvas) {
    // 192 px is the height from `face` to the foot of the map.
    Canvas works(256, 192);
    auto post = [&](int left, int width) {
        for (int y = 0; y < 192; ++y)
            for (int x = 0; x < width; ++x) {
                // The light peaks at 0.3 of the width, which makes the post look round and lit
                // from the left. A collar sits on it every 48 px, with a dark line beneath.
                float across = (static_cast<float>(x) + 0.5f) / static_cast<float>(width);
                works.put(left + x, y,
                          pixelOf(iron(0.62f - std::fabs(across - 0.3f) * 0.7f
                                           + (y % 48 < 4    ? 0.14f
                                              : y % 48 == 4 ? -0.2f
                                                            : 0),
                                       left + x, y, 2)));
            }
    };
    post(20, 12);
    post(36, 5);
    post(150, 20);
    for (int i = 0; i < 3; ++i) { // hatches, a green light behind their bars
        int x = 66 + i * 26, y = 22;
        works.rectangle(x - 2, y - 2, 20, 28, cliff.step(0));
        for (int dy = 0; dy < 24; ++dy)
            for (int dx = 0; dx < 16; ++dx)
                works.put(x + dx, y + dy,
                          pixelOf(dx % 5 == 0 || dy == 12
                                      ? sound.step(2)
                                      : acid.pick(0.08f + static_cast<float>(dy) * 0.0085f, dx, dy, 0.8f)));
        works.rectangle(x - 2, y + 25, 20, 2, sound.step(4));
    }
    Canvas gear(70, 70);
    Model wheel;
    wheel.add(ring({0, 0, 0}, {0, 0, 1}, 26, 5), painted(oxide.darker(0.55f), 2, -0.1f))
        .add(around(capsule({0, 0, 0}, {26, 0, 0}, 3, 3), 5), painted(oxide.darker(0.55f), 2, -0.1f));
    // The teeth reach out to 32 + 2.6 = 34.6, just inside the 35 px from the centre to the
    // canvas's edge.
    wheel.add(around(box({32, 0, 0}, {2.6f, 3.4f, 4}, 0.8f), 12), painted(gunmetal.darker(0.7f), 2))
        .add(sphere({0, 0, 2}, 8), painted(gunmetal.darker(0.7f), 2));
    place(gear, wheel, {35, 35}, {}, 0x080a0a);
    works.stamp(gear, 180, 78);
    for (int x = firstWreck + tile; x < canvas.width(); x += 256)
        canvas.stamp(works, x, face);
}

Canvas paintMountain() {
    Canvas mountain(columns * tile, rows * tile);
    const auto inside = insideOf({rockOutline(outlines::mountaintop::ground, {{160, 2.2f}, {160, 16}, {4, 16}})});
    rock(mountain, {.ramp = &cliff, .lump = 32, .rim = 14, .depthShade = 0.1f, .seed = 3}, inside);
    for (auto [x, high] : {std::pair{12, 14}, {47, 22}, {88, 17}, {112, 24}}) // crags in the surf
        for (int dx = -high; dx < high; ++dx)
            for (int y = 320 - high + std::abs(dx) + static_cast<int>(chance(dx / 3, x, 4, 0, 4)); y < 320; ++y)
                mountain.paint(
                    x + dx, y,
                    cliff.pick((dx < 0 ? 0.6f : 0.3f) + chance(dx / 2, y / 3, 6, -0.1f, 0.1f), x + dx, y, 0.3f));
    paintWorks(mountain);
    // The shadow comes after the works so that it falls on them too. It fades out over 16 rows.
    for (int y = 0; y < 16; ++y) // the deck's shadow
        for (int x = firstWreck; x < mountain.width(); ++x)
            mountain.paint(x, face + y, underDeck, stepped(1 - static_cast<float>(y) / 16, 8, x, y));
    paintDeck(mountain, firstWreck, mountain.width() - firstWreck, firstWreck, 0);
    std::vector<Canvas> wrecks;
    for (int number = 0; number < 13; ++number)
        wrecks.push_back(wreck(number));
    constexpr std::size_t order[] = {9, 0, 3,  10, 1, 2, 11, 6, 5, 9,  8, 4, 3, 12, 7, 0, 10, 5,
                                     1, 6, 11, 4,  2, 8, 9,  3, 6, 12, 5, 0, 4, 10, 1, 8, 7};
    int next = firstWreck + 4;
    for (std::size_t number : order) {
        // Pictures are 96 px wide but only 85 apart, so neighbours overlap by 11 px. The 35th
        // starts at 324 + 34 * 85 = 3214 and ends at 3310, just short of the hall: a longer list
        // would run into it. Every third one is mirrored, beginning with the second.
        mountain.stamp(next % 3 == 1 ? wrecks[number].mirrored() : wrecks[number], next, deckTop - 62);
        next += 85;
    }
    // The wreck pictures are 64 px high and reach two rows into the deck. Painting this stretch
    // again covers those rows, so that the wrecks stand behind its edge.
    paintDeck(mountain, firstWreck, hall - firstWreck, firstWreck, 0);
    // These have to follow the second `paintDeck`, which would wipe them out. They slant by one
    // pixel every two rows, like the joints.
    for (int x : {420, 668, 905, 1180, 1450, 1730, 1890, 2210, 2430, 2700, 3010, 3190}) // hatches in the deck
        for (int y = 0; y < 15; ++y)
            for (int dx = 0; dx < 44; ++dx) {
                bool rim = y < 2 || y > 12 || dx < 4 || dx > 39;
                Rgb color = rim ? ((dx + y) / 4 % 2 ? hazard.step(2) : sound.step(1))
                                : iron(0.3f + (dx % 9 == 0 ? -0.2f : 0), dx, y, 2);
                mountain.put(x + dx - y / 2, deckTop + 12 + y, pixelOf(color));
            }
    for (int x = hall; x < hallEnd; x += tile)
        paintBay(mountain, x, x == hall ? end : x == hall + tile ? second : x / tile % 2 ? evenBay : oddBay, 0);
    // This runs after the works, which reach down to the last row as well, so that posts and rock
    // are cut to the same points. The first four tiles are left out, and the surf's crags there
    // keep their feet.
    for (int x = 4 * tile; x < mountain.width(); ++x) { // below, the rock ends in the dark and in points
        float point = 3 + noise(static_cast<float>(x) / 9, 3, 8) * 13 + noise(static_cast<float>(x) / 3, 4, 8) * 5;
        for (int y = 280; y < 320; ++y)
            if (static_cast<float>(320 - y) < point)
                mountain.erase(x, y);
            else if (mountain.solid(x, y))
                mountain.paint(x, y, underDeck, stepped(ramped(276, 312, static_cast<float>(y)), 8, x, y));
    }
    // `paintBay` knows only a left end. The right one is painted on a canvas of its own and
    // mirrored into the map's last column.
    Canvas last(tile, deckTop);
    paintBay(last, 0, end, 0);
    paintBay(mountain, hallEnd, second, 0);
    mountain.copy(last.mirrored(), hallEnd + tile, 0);
    return mountain;
}
}

// Both layers are full-size canvases added to one map, and they share one tile set. The first
// holds the mountain with everything at stage 0, the second just the four blocks.
void paintInto(const std::string& folder) {
    TileSet tiles("mountaintop_tiles.png", tile);
    TileMap& map = tiles.addMap("mountaintop2.tmx", columns, rows);
    Canvas rust(columns * tile, rows * tile);
    for (int decay = 0; decay < 4; ++decay) {
        Canvas ground(block * tile, block * tile);
        for (int bay = 0; bay < block; ++bay) {
            paintBay(ground, bay * tile, bay, decay);
            // The deck gets the same pattern offset as the bay above it, or the rust would break
            // where the two meet.
            paintDeck(ground, bay * tile, tile, bay == end || bay == oddBay ? 0 : tile, decay);
        }
        // Stages 0 and 1 lie side by side at the top left, 2 and 3 below them: stage 3 starts at
        // 128, 128. The rest of the layer stays empty.
        rust.copy(ground, decay % 2 * block * tile, decay / 2 * block * tile);
    }
    map.addLayer("Layer", paintMountain());
    map.addLayer("Rust", rust);
    tiles.save(folder);
}
