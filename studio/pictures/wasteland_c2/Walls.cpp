// It rushes by in both directions, so it repeats in both, and stays dark: everything that matters flies before it.

#include "parts.h"

using namespace sheets::wasteland_c2;
using namespace wasteland;

namespace {
// The inner wall repeats after 512 columns and 360 rows, so the spacing of posts, lamps and pipe
// collars below has to divide these sizes, or a step shows at the edge.
constexpr int wide = 512, high = 360;
const Ramp cavern{0x070b0b, 0x0e1614, 0x18221c, 0x262c20, 0x383626, 0x4c442c, 0x645436};
const Ramp iron{0x080a0a, 0x141412, 0x261c16, 0x3c261a, 0x54341e, 0x704826, 0x8c6034};

// Lays a picture where it wraps round both edges.
void stampRound(Canvas& canvas, const Canvas& picture, int x, int y) {
    // The copies one tile to the left and one tile up bring back what runs over the right and
    // lower edges. The 90 pixel gear at y 300 ends at 390, so its last 30 rows reappear at the
    // top. A negative x or y gets no such copy.
    for (int column : {0, wide})
        for (int row : {0, high})
            canvas.stamp(picture, x - column, y - row);
}

Canvas machine(const Model& model, int size, const Pose& pose = {}) {
    Canvas picture(size, size);
    place(picture, model, {static_cast<float>(size) / 2, static_cast<float>(size) / 2}, pose, 0x040606);
    return picture;
}

// Four rim points make a tooth, as fractions of its step: root at 0, tip from 0.2 to 0.5, root
// again at 0.7 until the next tooth. With 18 teeth the step is 20 degrees, so the corners lie at
// 0, 4, 10 and 14.
Model gear(float radius, int teeth) {
    Material rusty{.ramp = iron, .shine = 0.1f, .dither = 0.4f, .relief = [](Vec3 p) {
                       return (clouds3(p / 9, 3, 4) - 0.5f) * 0.5f;
                   }};
    std::vector<Vec2> rim;
    float step = 360 / static_cast<float>(teeth);
    for (float i = 0; i < static_cast<float>(teeth); ++i)
        for (auto [angle, away] : {std::pair{0.0f, 0.86f}, {0.2f, 1.0f}, {0.5f, 1.0f}, {0.7f, 0.86f}})
            rim.push_back({std::cos(radians((i + angle) * step)) * away * radius,
                           std::sin(radians((i + angle) * step)) * away * radius});
    Model m;
    m.add(plate(rim, 0, 4, 1.5f), rusty);
    m.cut(around(ellipsoid({radius * 0.5f, 0, 0}, {radius * 0.2f, radius * 0.17f, 20}), 6));
    return m.add(ring({0, 0, 4}, {0, 0, 1}, radius * 0.76f, 2), rusty)
        .add(cone({0, 0, 0}, {0, 0, 9}, radius * 0.2f, radius * 0.14f), rusty);
}

// Across a pipe from its lit to its dark side, 0 to 1.
float roundness(float across) {
    // The peak of 0.62 lies at 0.3, not in the middle, so the light comes from one side: 0 gives
    // about 0.4 and 1 about 0.1.
    return 0.62f - std::fabs(across - 0.3f) * 0.75f;
}

// The loop takes one extra column on both sides. Beside a collar it belongs to the collar, which
// so stands out by a pixel; elsewhere it becomes the dark contour. The sleeve has to divide 360,
// or the last section is cut short where the wall repeats.
void pipeUp(Canvas& canvas, int left, int width, int sleeve, float light, const Ramp& ramp) {
    for (int y = 0; y < high; ++y)
        for (int x = -1; x <= width; ++x) {
            int in = y % sleeve;
            bool collar = in < 5;
            if ((x < 0 || x == width) && !collar) {
                canvas.paint((left + x + wide) % wide, y, 0x040606, x < 0 ? 0.5f : 0.9f);
                continue;
            }
            float across = (static_cast<float>(x) + 0.5f) / static_cast<float>(width);
            float grime =
                noise(static_cast<float>(x) / 2 + static_cast<float>(left), static_cast<float>(in) / 17, 5 + y / sleeve)
                - 0.5f;
            // Rows 4 and 5 are tested before the collar, since the shadow covers the collar's last
            // row and the first row of pipe beneath it.
            float tone = roundness(across) * light + grime * 0.14f
                         + (in == 0              ? 0.14f
                            : in == 4 || in == 5 ? -0.16f
                            : collar             ? 0.07f
                                                 : 0);
            canvas.paint((left + x + wide) % wide, y, ramp.pick(tone, x, y, 0.5f));
        }
}

void gantry(Canvas& canvas, int top) { // a walk along the whole wall, with a railing and dim lamps
    for (int x = 0; x < wide; ++x) {
        int post = x % 32, lamp = x % 128;
        // Rows 0 to 13 are railing and 14 to 18 the deck. The struts below start 6 columns either
        // side of column 16 and meet there in row 25. Gaps keep the tone at -1 and let the wall
        // show through.
        for (int y = 0; y < 26; ++y) {
            float tone = -1;
            if (y == 0 || y == 7 || (post < 2 && y < 15))
                tone = post == 0 ? 0.62f : 0.46f;
            else if (y >= 14 && y < 19)
                tone = y == 14 ? 0.6f
                               : 0.3f - (x % 16 == 0 ? 0.15f : 0) + noise(static_cast<float>(x) / 4, 1, 3, 128) * 0.12f;
            else if (y >= 19 && std::abs(post - 16) == 25 - y)
                tone = 0.34f; // struts
            if (tone >= 0)
                canvas.paint(x, top + y, iron.pick(tone, x, y, 0.4f));
        }
        if (lamp >= 62 && lamp < 66)
            canvas.rectangle(x, top + 19, 1, 2, hazard.step(lamp == 62 ? 4 : 3));
    }
    for (int i = 0; i < 4; ++i)
        glow(canvas, {static_cast<float>(i) * 128 + 64, static_cast<float>(top) + 24}, 26, 20, 0xa07828, 0.3f);
}

// Poison falls from somewhere above, all the way round, and lights the rock a little.
void paintFall(Canvas& canvas, float middle, float half, int seed) {
    static const Ramp dim{0x0c180e, 0x162a10, 0x244214, 0x304e18, 0x446820, 0x5c8430};
    lightUp(canvas, {0.06f, 0.12f, 0.02f}, [=](float x, float) { return 1 - std::fabs(x - middle) / (half * 5); });
    for (int y = 0; y < high; ++y) {
        // One turn spans the height, so the last row leads back into the first. Doubled below, it
        // repeats the winding after 180 rows.
        float turn = static_cast<float>(y) / high * 2 * pi;
        // The margin of 1.3 leaves room for the ragged rim. Columns are not wrapped here, so a
        // fall has to keep clear of the side edges.
        for (int x = static_cast<int>(middle - half * 1.3f); x <= static_cast<int>(middle + half * 1.3f); ++x) {
            float across = (static_cast<float>(x) - middle) / half;
            // Threads that begin and end: each column winds its own way round a ring of noise.
            float thread = noise(static_cast<float>(x) * 0.55f + std::cos(turn * 2) * 2 + 9,
                                 std::sin(turn * 2) * 2 + static_cast<float>(x * 5 % 7) * 0.5f + 20, seed);
            if (std::fabs(across) < 0.85f + thread * 0.25f)
                canvas.paint(x, y, dim.pick(thread * thread * 1.3f + 0.06f - across * across * 0.2f, x, y, 0.2f));
        }
    }
}

void paintInnerWall(Canvas& canvas) {
    Canvas tall(wide, wide);
    // The rock has a single period of 512, so it is painted square and then squeezed to 360 rows;
    // cutting it off there would break the repeat from top to bottom.
    rock(tall, {.ramp = &cavern, .period = wide, .lump = 64, .depthShade = 0, .seed = 6},
         [](float, float) { return 99.0f; });
    lay(canvas, tall, {0, 0}, {.size = {1, static_cast<float>(high) / wide}});
    lightUp(canvas, {0.1f, 0.07f, 0.02f}, [](float x, float y) { // a faint shine here and there
        return ramped(0, 1, std::sin(x / wide * 2 * pi + 1) * std::sin(y / high * 2 * pi));
    });
    // From here on the order sets the depth: the gears cover the falls, the pipes pass before
    // both, and the gantries cross in front.
    paintFall(canvas, 236, 9, 3);
    paintFall(canvas, 474, 4, 8);
    stampRound(canvas, machine(gear(58, 18), 126), 92, 196);
    // This gear meshes with the one before it: their centres, (155, 259) and (209, 193), are about
    // 85 apart, while the radii add up to 88. Moving or resizing one of them parts the teeth.
    stampRound(canvas, machine(gear(30, 11), 70, turned(9)), 174, 158);
    stampRound(canvas, machine(gear(40, 14), 90), 366, 300);
    pipeUp(canvas, 44, 9, 60, 0.9f, iron);
    pipeUp(canvas, 56, 6, 45, 0.8f, cavern);
    pipeUp(canvas, 330, 22, 90, 0.95f, iron);
    pipeUp(canvas, 356, 7, 60, 0.85f, iron);
    gantry(canvas, 62);
    gantry(canvas, 262);
}

// ---- The floor: two strips that meet in one colour
constexpr Rgb floorSeam = 0x3c3020;

void paintFloor(Canvas& canvas, bool near) {
    // The floor repeats after 510 columns, not 512. Both plate widths divide that, 51 ten times
    // and 34 fifteen times, and the noise periods are scaled to it. Adding a share of y to x
    // slants the joints, more so in the near strip.
    int height = canvas.height(), plate = near ? 51 : 34;
    for (int x = 0; x < 510; ++x) {
        float px = static_cast<float>(x),
              rubble = noise(px / 510 * 60, 2, 5, 60) * 4 + noise(px / 510 * 170, 3, 6, 170) * 2;
        // The back strip has a ragged top: rubble of 3.5 starts it at row 1 and leaves row 0
        // untouched. The front strip starts at 0, where it joins the back one.
        for (int y = near ? 0 : static_cast<int>(5 - rubble); y < height; ++y) {
            float py = static_cast<float>(y), down = py / static_cast<float>(height);
            float wear = clouds(px / 510 * 30, py / 6, 3, near ? 4 : 9, 30) - 0.5f;
            int in = (x + (near ? y * 3 / 5 : y / 3)) % plate;
            float light = 0.46f + wear * 0.55f + (near ? down * 0.1f : down * 0.08f);
            if (in == 0)
                light -= 0.25f;
            else if (in == 1)
                light += 0.14f;
            Rgb color = iron.pick(light, x, y, 0.4f);
            if (near && y > 12 && y < 20) { // a rail
                float tone = y == 13 ? 0.9f : y < 16 ? 0.6f : y == 19 ? 0.05f : 0.3f;
                color = gunmetal.pick(tone - (x % 30 < 2 ? 0.2f : 0), x, y, 0.3f);
            } else if (near && y > 27 && y < 35) {
                // Stripes of 8.5 give 60 cells in 510 columns. The number has to be even, or two
                // stripes of one colour meet at the repeat.
                color = cellOf((px + py) / 8.5f) % 2 ? hazard.pick(0.42f + wear, x, y, 0.3f) : gunmetal.step(1);
                if (wear > 0.16f)
                    color = iron.pick(light, x, y, 0.4f);
            } else if (!near && y < 9 && rubble > 3.2f) {
                color = cavern.pick(0.75f + wear - (py + rubble - 5) * 0.07f, x, y, 0.5f);
            }
            // This counts rows from the shared edge, the top of the near strip and the bottom of
            // the far one. Row 0 is pure seam colour, and the floor's own colour is back in full
            // from row 3.
            int seam = near ? y : height - 1 - y;
            canvas.put(x, y, pixelOf(seam < 3 ? mix(floorSeam, color, static_cast<float>(seam) / 3) : color));
        }
    }
}

// ---- The outer wall. Its upper edge joins its own mirror image.
void paintEndWall(Canvas& canvas, int broken) {
    Canvas tall(72, 100);
    rock(tall, {.ramp = &cavern, .period = 128, .lump = 32, .depthShade = 0, .seed = 12, .offsetX = 30},
         [](float x, float) { return x + 4 - 30; });
    for (int y = 0; y < 100; ++y)
        for (int x = 0; x < 72; ++x)
            if (x > 8 && x < 17) // the upright that holds it
                tall.paint(x, y,
                           iron.pick(roundness(static_cast<float>(x - 9) / 8) + (y % 25 < 3 ? 0.2f : 0), x, y, 0.4f));
    lay(canvas, tall, {0, 0}, {.size = {1, 0.63f}});
    if (!broken)
        return;
    for (int y = 0; y < 63; ++y) { // daylight on a torn edge
        // The last term pulls the edge left by 12.6 at the top and by almost nothing at the
        // bottom, so the breach widens upwards. Halving y as a whole number gives two rows the
        // same jag.
        int edge = 34
                   + static_cast<int>(noise(static_cast<float>(y) / 9, 3, 5) * 22 + chance(y / 2, 4, 5, 0, 5)
                                      - static_cast<float>(63 - y) * 0.2f);
        // Going inwards from the hole come one bright column, two of sand colour, and six of light
        // that fades from two thirds to a ninth.
        for (int x = 0; x < 72; ++x)
            if (x > edge)
                canvas.erase(x, y);
            else if (x > edge - 3)
                canvas.put(x, y, pixelOf(x == edge ? hazard.step(5) : sand.step(5)));
            else if (x > edge - 9)
                canvas.lighten(x, y, {0.24f, 0.16f, 0.06f}, 1 - static_cast<float>(edge - x) / 9);
    }
}
}

void paintWalls(SpriteSheet& sheet) {
    sheet.paint(mountainInnerWall, paintInnerWall);
    sheet.paint(mountainFloorBack, [](Canvas& canvas) { paintFloor(canvas, false); });
    sheet.paint(mountainFloorFront, [](Canvas& canvas) { paintFloor(canvas, true); });
    sheet.paintEach(mountainEndWall, paintEndWall);
    sheet.paint(cutFlash, [](Canvas& canvas) { canvas.fill(0xffffff); });
}
