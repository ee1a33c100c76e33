/*
 * Paints four kinds of insect ships, each with its wings open and folded, its burst and the shot
 * they share. An Insect holds only what differs between the kinds; model() builds the body from
 * it, and paintDivers draws that body both for the flight frames and as the wreck that the burst
 * tears apart. The tables of insects, wings and bursts are read with the same index, so their
 * order must agree.
 */
#include "parts.h"

using namespace sheets::prestage;

namespace {
// Flying machines built like insects, seen from above: head right, sting left. In their last dash they come sting
// first. The game turns them, so they are lit from the front.
struct Insect {
    // Both ramps are borrowed and dereferenced without a test, so neither may be null and both
    // must outlive the table.
    const Ramp* shell;
    const Ramp* fire;
    std::vector<Vec2> foreWing, hindWing; // the upper half, wings open
    float body, head, tail;               // thickness of thorax, head and abdomen
};

Model model(const Insect& insect, bool folded) {
    Material shell{.ramp = *insect.shell, .shine = 1.2f, .dither = 0.15f};
    Material banded = shell;
    // The remainder runs from -2.1 to 2.1, so iron covers 1.2 of every 4.2 units along the
    // abdomen.
    banded.markings = [](Vec3 p) { return std::remainder(p.x, 4.2f) > 0.9f ? &ramps::iron : nullptr; };
    Material wing{.ramp = *insect.shell, .shine = 0.4f, .dither = 0.2f};
    wing.relief = [](Vec3 p) { // veins
        return std::fabs(std::sin(std::atan2(p.y, p.x - 4) * 9)) < 0.3f ? -0.45f : -0.18f + std::fabs(p.y) * 0.012f;
    };
    Model result;
    // Folded wings lie back along the body.
    Pose hinge = about({2, 2, 0}, folded ? turned(52) : turned(0));
    // Only the upper wings are listed: each is turned about the hinge first and mirrored
    // afterwards, so both sides fold evenly. Mirroring first would swing the pair round together.
    result.add(aboveAndBelow(posed(plate(insect.hindWing, -2, 0.8f), hinge)), wing);
    result.add(aboveAndBelow(posed(plate(insect.foreWing, 0, 0.8f), hinge)), wing);
    result.add(limb({{0, 0, 1}, {-5, 0, 1}, {-9, 0, 0.5f}, {-12.5f, 0, 0}}, insect.tail, 0.4f), banded);
    result.add(ellipsoid({2, 0, 2}, {4.6f, insect.body, insect.body}), shell);
    result.add(ellipsoid({7.6f, 0, 2}, {3, insect.head, 3}), polished(ramps::steel));
    result.add(aboveAndBelow(ellipsoid({8.8f, insect.head * 0.75f, 3}, {2.2f, 1.9f, 2})), glowing(*insect.fire));
    result.add(aboveAndBelow(limb({{10, 1, 2}, {12.4f, 2.6f, 2}}, 0.6f, 0.4f)), dull(ramps::steel));
    return result;
}

const Insect insects[] = {
    {&ramps::blue,
     &ramps::yellow, // dragonfly: four long wings
     {{1, 2}, {4, 2}, {8.5f, 15.5f}, {5, 16.5f}, {2, 14}},
     {{-3, 2}, {1, 2}, {1.5f, 13}, {-3, 14.5f}, {-5.5f, 12}},
     3.2f,
     2.6f,
     2},
    {&ramps::green,
     &ramps::red, // moth: broad wings
     {{-1, 2}, {4, 2}, {10, 11}, {7, 16}, {0, 15}, {-3, 9}},
     {{-4, 2}, {0, 2}, {-1, 10}, {-8, 11.5f}, {-10, 6}},
     3.8f,
     2.4f,
     3},
    {&ramps::red,
     &ramps::coldFire, // wasp: narrow wings swept back
     {{0, 2}, {5, 2}, {0, 13}, {-6, 16.5f}, {-7, 14}},
     {{-3, 2}, {1, 2}, {-6, 10}, {-11, 11.5f}, {-10, 8.5f}},
     3.4f,
     3,
     3.4f},
    {&ramps::yellow,
     &ramps::plasma, // hornet: wings like hooked blades
     {{0, 2}, {5, 2}, {4, 10}, {11, 15.5f}, {3, 16}, {-3, 10}},
     {{-4, 2}, {0, 2}, {-4, 8}, {-3, 12.5f}, {-9, 9}},
     4.2f,
     3,
     3.7f},
};
}

void paintDivers(SpriteSheet& sheet) {
    constexpr std::span<const Rect> wings[] = {diver0, diver1, diver2, diver3};
    constexpr std::span<const Rect> bursts[] = {diver0Burst, diver1Burst, diver2Burst, diver3Burst};
    constexpr Vec2 middle{13, 17};
    for (int kind = 0; kind < 4; ++kind) {
        const Insect& insect = insects[kind];
        // Frame 1 has the wings folded, any other frame has them open.
        sheet.paintEach(wings[kind], [&](Canvas& canvas, int frame) {
            draw(canvas, model(insect, frame == 1), {.light = lightFromFront, .exposure = -0.06f});
            canvas.outline(0x0a0a20);
        });
        sheet.paintEach(bursts[kind], [&](Canvas& canvas, int step) {
            // One entry for each burst frame; a longer burst on the sheet needs more values here.
            constexpr float steps[] = {0.1f, 0.36f, 0.58f, 0.82f};
            Canvas ship(canvas.width(), canvas.height());
            draw(ship, model(insect, false), {.light = lightFromFront});
            // Colours of the hull from step 2 upwards, closed with white, so the blast glows in
            // the insect's own hue without its two darkest tones.
            const Ramp hot = Ramp({insect.shell->step(2), insect.shell->step(3), insect.shell->step(4),
                                   insect.shell->step(5), insect.shell->step(6), Rgb(0xffffff)});
            explosion(canvas, {middle, 12, steps[step], kind * 5 + 1, false, &hot, insect.shell});
            // The first frame shows no wreck, only the blast. After that the first value grows
            // from 0.47 to 0.74 and 1.01.
            if (step > 0)
                shatter(canvas, ship, {0.2f + static_cast<float>(step) * 0.27f, 6, 7, kind});
            sparks(canvas, {middle, 7, 13 + static_cast<float>(step), 12 - step * 2, 0, 360, 3, step, &hot});
        });
    }
    sheet.paint(diverShot, [](Canvas& canvas) { enemyShot(canvas, {0, 4.5f}, {16, 4.5f}, 9, shots::orange); });
}
