/*
 * Paints a large jellyfish in separate pieces (bell, eyes, links of tentacle), then its weapons,
 * the splash, the things it throws and its shadow. paintJellyfish is the way in and gives each
 * picture its painter. The solid pieces are built as models from the frame number and drawn with
 * light from the front; the electric variants draw the same model darker and lay bolts over it
 * with electrify. Weapons, splash and shadow are painted straight onto the canvas. Nothing is kept
 * between frames: movement comes from the frame number alone, as a phase or as a seed.
 */
#include "parts.h"

using namespace sheets::waterenemies;

// Nearly white, for the game tints it. All parts are lit from the front, for they turn.

namespace {
// `tone` lifts or lowers the brightness evenly over the whole part. The function is called after
// this one has returned, so it must hold a copy of the tone, not a reference.
Material membrane(float shine = 0.6f, float tone = 0) {
    return {.ramp = water::jelly, .shine = shine, .dither = 0.4f, .relief = [=](Vec3) { return tone; }};
}

// `breath` 0 wide to 1 drawn in.
Model bell(float breath) {
    // Drawn in fully, the bell is 10 percent narrower and its top 5 percent higher.
    float wide = 1 - breath * 0.1f, high = 1 + breath * 0.05f;
    Material skin = membrane();
    skin.relief = [](Vec3 p) {
        // Counts the angle in units of 18 degrees, starting at the front. `rib` is the distance to
        // the nearest rib, from 0 on it to 0.5 midway: 27 degrees is 1.5 units, so 0.5.
        float around = std::atan2(p.x, p.z) / radians(18), rib = std::fabs(around - std::round(around));
        float fold = p.y > 19 ? 0.2f : rib < 0.13f ? -0.34f : rib < 0.26f ? -0.1f : 0.1f;
        // The lamps follow an arc in each field between two ribs, from y = -6.2 beside the rib up
        // to y = -3.5 in the middle.
        float lamps = std::fabs(p.y + 8 - rib * 9) < 1.6f && rib > 0.2f ? 0.3f : 0.0f; // a garland over the hem
        return fold + lamps - 0.2f + p.y * 0.012f + (clouds3(p / 6, 2, 4) - 0.5f) * 0.2f;
    };
    // Each point is a place along the axis and a radius there. `high` stretches only the upper
    // points, so the hem stays at -19 while the bell breathes and the lappets keep their hold.
    const std::vector<Vec2> dome{{-19, 0},       {-19, 42 * wide},       {-15, 49 * wide}, {-5, 48 * wide},
                                 {8, 40 * wide}, {17 * high, 27 * wide}, {24 * high, 12},  {26 * high, 0}};
    Model all;
    // The lathe turns its outline about the x axis; a quarter turn sets the dome upright.
    all.add(posed(lathe(dome, 3), turned(90)), skin);
    // Steps of 18 degrees put a lappet under each rib. From -90 to 90 degrees they cover only the
    // front half, the one that is seen.
    for (float i = -5; i <= 5; ++i) { // lappets of the hem, a sting on each
        float x = std::sin(radians(i * 18)) * 46 * wide, z = std::cos(radians(i * 18)) * 48 * wide;
        all.add(ellipsoid({x, -17, z}, {8, 6, 5}), membrane(0.4f, 0.05f));
        all.add(cone({x, -20, z + 3}, {x * 1.06f, -27.4f, z + 3}, 3, 0.3f), membrane(0.9f, -0.15f));
    }
    return all;
}

// `open` 1 calm, 0 closed; angry ones slant more. They are tinted too: hence the dark sockets.
Model eyes(float open, float slant, float aside) {
    static const Ramp dark{0x100810, 0x281420};
    Model both;
    for (float side : {-1.0f, 1.0f}) {
        // `side` mirrors the slant, so the eyes tilt against each other. Each is turned about its
        // own middle before it is moved 12 outwards.
        Pose turn = turned(side * slant).then(moved(side * 12, 0));
        // Socket, light and pupil lie one before the other at z 0, 3 and 6. Each height has a
        // fixed share beside the one that depends on `open`, so a closed eye is a thin slit and no
        // radius becomes zero.
        both.add(posed(ellipsoid({0, 0, 0}, {11, 4 + 5 * open, 4}), turn), dull(dark));
        both.add(posed(ellipsoid({-side * 1.5f, 0, 3}, {7.4f, 0.7f + 4.8f * open, 3}), turn),
                 glowing(water::lamp, 0.9f));
        // `aside` has the same sign for both eyes, so the pupils look the same way, while the
        // shift by 2 is mirrored and brings both nearer the nose.
        both.add(posed(ellipsoid({-side * 2 + aside, 0, 6}, {1.6f, 0.4f + 4.6f * open, 2}), turn), dull(dark));
    }
    return both;
}

// A link of a tentacle. It hangs by the point 10 above its middle and carries the next one 10 below.
Model node(int frame) {
    Material skin = membrane(0.8f);
    skin.relief = [=](Vec3 p) { // light runs down the tentacle
        // The bright band lies at y = 5 in frame 0, at 0 in frame 1 and at -5 in frame 2.
        return std::fabs(p.y - 5 + static_cast<float>(frame) * 5) < 1.5f ? 0.25f : std::fabs(p.y) > 5 ? -0.2f : 0;
    };
    Model link;
    // With its round ends the core reaches from 12.2 to -12.2, past the hanging points at 10, so
    // neighbouring links overlap and no gap shows when the tentacle bends.
    link.add(capsule({0, 8.4f, 0}, {0, -7.8f, 0}, 3.8f, 4.4f), membrane(0.2f, -0.3f));
    link.add(ellipsoid({0, 0, 0}, {9.6f, 8.6f, 9}), skin);
    link.add(leftAndRight(cone({7, -2, 0}, {11.8f, -7, 0}, 3, 0.3f)), membrane(1));
    return link;
}

// Strikes one bolt from `from` to each end, each with its own seed. The callers raise the first
// seed by more per frame than they have ends (7 for five, 5 for two), so no bolt repeats in the
// next frame. The canvas width tells the bell from a link, which gets smaller jags.
void electrify(Canvas& canvas, Vec2 from, const std::vector<Vec2>& to, int seed) {
    for (const Vec2& end : to)
        lightning(canvas, {from, end, 1, canvas.width() > 50 ? 9.0f : 3.0f, 1, seed++, &water::jelly});
    canvas.outline(0xffffff);
}

// ---- Its weapons ----

void paintChargeBall(Canvas& canvas, int frame) {
    float phase = static_cast<float>(frame) / 3;
    enemyShot(canvas, {12, 12}, 9.4f, shots::magenta, phase);
    for (int i = 0; i < 4; ++i) { // it crackles
        // Four bolts a quarter turn apart, moved on by 30 degrees a frame. After three frames they
        // are back where they began, so the loop closes.
        float angle = radians(static_cast<float>(i) * 90 + phase * 90);
        Vec2 way{std::cos(angle), std::sin(angle)};
        lightning(canvas,
                  {canvas.middle() + way * 5, canvas.middle() + way * 11.6f, 1, 3, 0, frame * 5 + i, &shots::magenta});
    }
}

void paintCrossShot(Canvas& canvas, int frame) {
    // The cross has four equal arms and looks the same after 90 degrees, so three frames of 30
    // make a full cycle.
    float turn = static_cast<float>(frame) * 30;
    enemyShot(
        canvas, shots::orange, 7,
        [=](float x, float y) {
            float dx = x - 12, dy = y - 12, away = length(dx, dy), angle = std::atan2(dy, dx) - radians(turn);
            // How far the point lies inside the edge, negative outside. The radius swings between
            // 6.8 in the notches and 11.2 at the arms.
            return 9 + std::cos(angle * 4) * 2.2f - away;
        },
        static_cast<float>(frame) / 3);
}

// The game stretches it to several times its length: hence the short steps.
void paintLink(Canvas& canvas, int frame) {
    std::vector<Vec2> corners{{-2, 5}};
    // Corners lie 3.4 apart and stray by at most 1, so they keep their order from left to right.
    // Odd ones go up and even ones down, by up to 3.6 from the middle line at y = 5, to which both
    // ends are tied.
    for (int i = 1; i < 36; ++i)
        corners.push_back({static_cast<float>(i) * 3.4f + chance(i, frame, 4, -1, 1),
                           5 + (i % 2 ? -1.0f : 1.0f) * chance(i, frame, 5, 0, 3.6f)});
    corners.push_back({124, 5});
    struct Stroke {
        int thick;
        Rgb color;
    };
    for (const Stroke& stroke :
         {Stroke{2, shots::magenta.step(1)}, {1, shots::magenta.step(2)}, {0, shots::magenta.step(4)}})
        for (std::size_t i = 1; i < corners.size(); ++i)
            for (int aside = -stroke.thick; aside <= stroke.thick; ++aside) {
                // Copies of the line, shifted up and down, give thicknesses of 5, 3 and 1. The
                // dark broad stroke comes first, as the brighter ones must lie on top.
                Vec2 by{0, static_cast<float>(aside)}, from = corners[i - 1] + by, to = corners[i] + by;
                canvas.line(from.x, from.y, to.x, to.y, stroke.color);
            }
}

void paintSplash(Canvas& canvas, int frame) {
    // One entry per frame, so `frame` must stay within 0 to 5. The column is tallest in frame 2,
    // then sinks while it spreads and hollows out.
    constexpr float heights[] = {12, 25, 36, 34, 20, 8}, widths[] = {7, 9, 11, 15, 17, 18},
                    hollows[] = {0, 0, 0.2f, 0.6f, 0.9f, 1};
    float height = heights[frame], width = widths[frame];
    for (int x = 0; x < 40; ++x) {
        float side = (static_cast<float>(x) + 0.5f - 20) / width;
        if (std::fabs(side) > 1)
            continue;
        float finger = noise(static_cast<float>(x) / 2.1f, 3, 5);
        // An arch that is lowered in the middle as the hollow grows. In frame 5 nothing is left at
        // side 0, but at 0.5 there is still 0.75 * 0.5 = 0.375: a crown with an open middle.
        float shape = (1 - side * side) * (1 - hollows[frame] * (1 - std::fabs(side)));
        float top = 40 - height * shape * (0.55f + finger * 0.7f);
        for (int y = std::max(0, static_cast<int>(top)); y < 40; ++y) {
            // Noise stretched along y makes upright streaks. Taking off the frame moves the
            // pattern down by 9 rows each time, so the water seems to run.
            float deep = static_cast<float>(y) - top,
                  streak =
                      noise(static_cast<float>(x) / 1.3f, static_cast<float>(y) / 9 - static_cast<float>(frame), 8);
            float light = 0.55f + streak * 0.5f - std::fabs(side) * 0.1f + (deep < 2 ? 0.3f : 0);
            canvas.paint(x, y, ramps::white.blend(light * 0.6f + 0.4f),
                         std::min(0.55f + streak * 0.5f + (deep < 2 ? 0.3f : 0), 1.0f));
        }
    }
    for (int i = 0; i < 22 && frame > 0; ++i) { // drops fly on when the column falls
        float way = chance(i, 1, 9, -1, 1), reach = static_cast<float>(frame) / 5;
        // The drops spread further with each frame, up to 6 + 14 = 20 pixels to either side in the
        // last one, which is half the canvas.
        float x = 20 + way * (6 + reach * 14),
              y = 40 - height * (1.05f - way * way * 0.5f) * chance(i, 2, 9, 0.6f, 1.1f) - reach * 4;
        canvas.disc(x, y, chance(i, 3, 9, 0.6f, 1.7f) * (1.1f - reach * 0.4f), 0xffffff, 0.95f);
    }
}

// ---- What it throws: it lay on the ground of the lake for a long time ----

Material grain(const Ramp& ramp, float shine = 0.3f) {
    Material wood{.ramp = ramp, .shine = shine, .dither = 0.3f};
    // The noise changes about nine times faster along y than along x, which draws the grain
    // lengthwise.
    wood.relief = [](Vec3 p) { return (clouds(p.x / 14 + 20, p.y / 1.5f + 40, 2, 3) - 0.5f) * 0.7f; };
    return wood;
}

// Kinds 0 to 2 are log, buoy and planks; any other number gives the bones.
Model thing(int kind) {
    static const Ramp bark{0x180e14, 0x38221c, 0x5e3c28, 0x8a5e38, 0xb68850, 0xdcb880, 0xf8e8c0};
    Model all;
    Material wood = grain(bark), weed = dull(water::leaf);
    switch (kind) {
    case 0: // a log with stumps of branches, overgrown
        wood.markings = [](Vec3 p) { return clouds(p.x / 7 + 9, p.y / 6 + 9, 2, 5) > 0.6f ? &water::leaf : nullptr; };
        all.add(cylinder({-22, 0, 0}, {22, 0, 0}, 11), wood);
        // The sawn end: it stands out 1.4 past the log and is 2 smaller in radius, so a rim of
        // bark remains around it.
        all.add(cylinder({21, 0, 0}, {23.4f, 0, 0}, 9), grain(ramps::bone));
        all.add(capsule({-6, 8, 4}, {-12, 20, 6}, 4, 3), wood);
        all.add(capsule({9, -8, 3}, {14, -19, 5}, 4, 2.6f), wood);
        break;
    case 1: { // a mooring buoy
        Material paint = smooth(water::redLead, 0.5f);
        paint.markings = [](Vec3 p) { return std::fabs(p.y) < 5 ? &ramps::bone : nullptr; };
        all.add(sphere({0, 0, 0}, 21), paint);
        all.add(ring({0, 0, 0}, {0, 1, 0}, 21, 1.8f), smooth(water::brass));
        all.add(aboveAndBelow(cylinder({0, 18, 4}, {0, 24, 4}, 4)), smooth(ramps::iron));
        all.add(ring({0, 0, 19}, {0, 0, 1}, 7, 2), smooth(ramps::iron));
        break;
    }
    case 2: // planks of a boat, still on their ribs
        for (int i = 0; i < 4; ++i) {
            // Rows 11 apart with planks 9.2 high leave gaps of 1.8. The nails below repeat these
            // four heights, so change both together.
            float y = 16.5f - static_cast<float>(i) * 11, left = -23 + chance(i, 1, 4) * 7,
                  right = 24 - chance(i, 2, 4) * 8;
            all.add(plate({{left, y + 4.6f},
                           {right - 3, y + 4.6f},
                           {right, y + 1},
                           {right - 4, y - 4.6f},
                           {left + 4, y - 4.6f}},
                          0, 2, 0.8f),
                    wood);
        }
        for (float x : {-10.0f, 11.0f})
            all.add(box({x, 0, 3}, {3, 22, 2}, 1), grain(water::redLead));
        for (float x : {-10.0f, 11.0f})
            for (float y : {16.5f, 5.5f, -5.5f, -16.5f})
                all.add(sphere({x, y, 5}, 1.3f), smooth(water::brass));
        break;
    default: { // a great fish's bones
        Material bone = smooth(ramps::bone, 0.5f);
        all.add(limb({{-8, 0, 0}, {4, 1.4f, 0}, {18, 0, 0}}, 3, 2), bone);
        for (int i = 0; i < 5; ++i) {
            // The ribs get shorter towards the tail, from 19 for the first to 8.6 for the fifth.
            float x = -3 + static_cast<float>(i) * 4.6f, reach = 19 - static_cast<float>(i) * 2.6f;
            all.add(aboveAndBelow(limb({{x, 0, 0}, {x + 2, reach * 0.6f, 2}, {x + 6, reach, 0}}, 1.9f, 1)), bone);
        }
        all.add(aboveAndBelow(plate({{16, 0}, {25, 15}, {24, 3}}, 0, 1.6f, 0.8f)), bone);
        all.add(ellipsoid({-15, 1, 0}, {11, 12, 8}), bone);
        // Opens the mouth in the skull. The teeth stand in this wedge and are added after the cut,
        // as with the fish among the fliers.
        all.cut(plate({{-30, -1}, {-13, -2}, {-30, -9}}, 0, 20));
        all.add(sphere({-14, 4.6f, 6}, 3.6f), dull(water::petrol));
        for (float x : {-23.0f, -20.0f, -17.0f})
            all.add(cone({x, -1.4f, 4}, {x, -5.4f, 4}, 1.5f, 0.2f), bone);
    }
    }
    return all;
}

void paintThing(Canvas& canvas, int kind, int frame) {
    part(canvas, thing(kind), canvas.middle(), turned(frame ? 9.0f : 0.0f));
    for (int i = 0; i < 9; ++i) { // water runs off it
        // The seeds depend on the drop and the kind but not on the frame, so the same drops slide
        // down 3 pixels from one frame to the next. The 4 keeps the seeds for y apart from those
        // for x, as kinds run from 0 to 3.
        float x = chance(i, kind, 5, 8, 48), y = chance(i, kind + 4, 5, 30, 50) + static_cast<float>(frame) * 3;
        canvas.line(x, y, x, y + 2, 0xe8fcfc, 0.9f);
        canvas.paint(static_cast<int>(x), static_cast<int>(y) + 3, 0x8cd0d8);
    }
}
}

void paintJellyfish(SpriteSheet& sheet) {
    sheet.paintEach(jellyBell, [](Canvas& canvas, int frame) {
        draw(canvas, bell(static_cast<float>(frame) / 2), {.light = lightFromFront, .edge = 0.3f});
    });
    sheet.paintEach(jellyBellElectric, [](Canvas& canvas, int frame) {
        // Darker than the calm bell, so that the bolts and the white outline stand out.
        draw(canvas, bell(static_cast<float>(frame) / 2), {.light = lightFromFront, .exposure = -0.25f});
        electrify(canvas, {55, 6}, {{12, 48}, {33, 48}, {54, 48}, {75, 48}, {96, 48}}, frame * 7);
    });
    sheet.paintEach(jellyEyes, [](Canvas& canvas, int frame) {
        struct Mien {
            float open, slant, aside;
        };
        // Chosen by frame: calm, cross, angry with a glance aside, nearly shut, and shut with the
        // slant reversed. A further frame needs a further entry.
        constexpr Mien miens[] = {{1, 6, 0}, {0.75f, 14, 0}, {0.8f, 22, -2}, {0.3f, 10, 0}, {0.12f, -14, 0}};
        draw(canvas, eyes(miens[frame].open, miens[frame].slant, miens[frame].aside), {.light = lightFromFront});
    });
    sheet.paintEach(jellyNode, [](Canvas& canvas, int frame) {
        draw(canvas, node(frame), {.light = lightFromFront, .edge = 0.3f});
    });
    sheet.paintEach(jellyNodeElectric, [](Canvas& canvas, int frame) {
        draw(canvas, node(frame), {.light = lightFromFront, .exposure = -0.25f});
        electrify(canvas, {12, 3}, {{6, 18}, {17, 19}}, frame * 5 + 2);
    });

    sheet.paintEach(jellyChargeBall, paintChargeBall);
    // The beam starts well outside the canvas, so its rounded or fading start can't show at the
    // left edge.
    sheet.paint(jellyBeam, [](Canvas& canvas) { enemyBeam(canvas, {-20, 12}, {50, 12}, 22); });
    sheet.paintEach(jellyCrossShot, paintCrossShot);
    sheet.paintEach(jellyLink, paintLink);
    sheet.paintEach(jellySplash, paintSplash);
    constexpr std::span<const Rect> things[] = {jellyDebris0, jellyDebris1, jellyDebris2, jellyDebris3};
    for (int kind = 0; kind < 4; ++kind)
        sheet.paintEach(things[kind], [=](Canvas& canvas, int frame) { paintThing(canvas, kind, frame); });
    sheet.paintEach(jellyShadow, [](Canvas& canvas, int frame) {
        for (int y = 0; y < 12; ++y)
            for (int x = 0; x < 46; ++x) {
                // Shifts each row sideways by up to 2.4 pixels, differently in each frame, so the
                // shadow ripples as if seen through water.
                float wave = std::sin(static_cast<float>(y) * 1.7f + static_cast<float>(frame) * 2.1f) * 2.4f;
                // An ellipse of 20 by 5.6 about the middle of a canvas of 46 by 12. Even with the
                // full shift it reaches 22.4 to either side and stays within the 23 there are.
                float dx = (static_cast<float>(x) + 0.5f - 23 + wave) / 20,
                      dy = (static_cast<float>(y) + 0.5f - 6) / 5.6f;
                // The strength falls from 1.1 in the middle to 0.3 at the edge before it is put
                // into steps.
                if (float away = length(dx, dy); away < 1)
                    canvas.put(x, y, pixelOf(0x040c1c, stepped(1.1f - away * 0.8f, 5, x, y)));
            }
    });
}
