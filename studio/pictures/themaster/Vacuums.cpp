// What he tidies up with: a brass horn on a bag of his own cloth, and what is in the bag.

#include "parts.h"

using namespace master;

namespace {

// It lies over frame 28 of the hand, its upper edge 10 px higher: the horn, the fan and the bag are carried above the
// fist, which closes round the handle. (0, 0) is the middle of the tube.
void paintVacuum(Canvas& canvas, const Dress& dress) {
    Material cloth{.ramp = *dress.first, .shine = 0.5f, .dither = 0.15f, .markings = [&dress](Vec3 p) -> const Ramp* {
                       return cellOf(std::atan2(p.y, p.z) / radians(36) + p.x * 0.12f) & 1 ? dress.second : nullptr;
                   }};
    Material steel = smooth(ramps::steel, 0.9f);
    Model machine;
    // The handle, and its knob below the fist
    machine.add(limb({{3, -3, 1}, {3, -9, 1}, {2, -14, 0}}, 3, 2.8f), steel);
    machine.add(sphere({2, -36, 2}, 3.4f), braid()).add(ring({2, -32.5f, 2}, {0, 1, 0}, 3, 1.2f), braid());
    // The bag, swollen, tied with a golden braid
    machine.add(ellipsoid({18, 0.5f, -1}, {9.5f, 8.6f, 8}), cloth);
    machine.add(ring({9.5f, 0, -1}, {1, 0, 0}, 4.4f, 1.6f), braid());
    machine.add(sphere({26.5f, 1, -1}, 2.2f), braid());
    // The fan in its drum, and the horn
    machine.add(cylinder({-7, 0, 0}, {7, 0, 0}, 6.6f), fluted(ramps::steel, 2.4f, true));
    machine.add(ring({-7, 0, 0}, {1, 0, 0}, 6.2f, 1.3f), braid()).add(ring({6, 0, 0}, {1, 0, 0}, 6.2f, 1.3f), braid());
    machine.add(ellipsoid({-0.5f, 0.5f, 6}, {2.6f, 2.6f, 2}), glowing(magic));
    machine.add(ring({-0.5f, 0.5f, 6.4f}, {0, 0, 1}, 3, 1), braid());
    machine.add(lathe({{-26, 0}, {-26, 8.4f}, {-24, 7.6f}, {-20, 5}, {-15, 3.6f}, {-7, 3.4f}, {-7, 0}}), braid());
    machine.add(ring({-25.5f, 0, 0}, {1, 0, 0}, 7.6f, 1.2f), {.ramp = *dress.first, .shine = 1, .dither = 0});
    machine.add(ellipsoid({-26.6f, 0, 0}, {1.4f, 6.2f, 6.2f}), dull(ink));
    draw(canvas, machine, {.pose = swung(-12), .origin = {27, 9}});
    canvas.outline(painter::darkRim);
}

// The bag has burst: rags, dust, and all that he had swept up between the stars.
void paintDebris(Canvas& canvas) {
    static const Ramp dust{0x281838, 0x4c3858, 0x7c6478, 0xa89090, 0xd0bca8, 0xf0e4cc};
    for (int i = 0; i < 7; ++i)
        puff(canvas, {chance(i, 1, 5, 9, 35), chance(i, 2, 5, 10, 30)}, chance(i, 3, 5, 6, 9), dust, 0.2f, i);
    Material cloth{.ramp = crimson, .shine = 0.4f, .dither = 0.2f, .markings = [](Vec3 p) -> const Ramp* {
                       return (cellOf((p.x + p.y) / 4) + cellOf((p.x - p.y) / 4)) & 1 ? &ink : nullptr;
                   }};
    Model rag, horn, bolt;
    rag.add(plate({{-8, -6}, {-3, -8}, {1, -5}, {7, -7}, {5, 0}, {8, 6}, {1, 4}, {-4, 8}, {-5, 1}}, 0, 1.6f, 1), cloth);
    horn.add(cone({-5, 0, 0}, {4, 0, 0}, 5.5f, 2.2f), braid())
        .add(cylinder({4, 0, 0}, {9, 0, 0}, 2.2f), smooth(ramps::steel, 0.9f));
    bolt.add(cylinder({-3, 0, 0}, {0, 0, 0}, 2.8f), smooth(ramps::steel, 0.9f))
        .add(cylinder({0, 0, 0}, {4, 0, 0}, 1.3f), smooth(ramps::steel, 0.9f));
    part(canvas, rag, {27, 15}, swung(30).then(turned(20)));
    part(canvas, rag, {11, 27}, sized(0.7f).then(swung(-25)).then(turned(150)));
    part(canvas, horn, {14, 11}, swung(25).then(turned(-35)));
    part(canvas, bolt, {31, 30}, turned(-50));
    part(canvas, bolt, {21, 34}, turned(110));
    Canvas moon(11, 11);
    paintMoon(moon, World::fire, true);
    canvas.stamp(moon, 32, 3);
}

}

void paintVacuums(SpriteSheet& sheet) {
    using namespace sheets::themaster;
    sheet.paint(masterLeftVacuum, [](Canvas& canvas) { paintVacuum(canvas, nearDress); });
    sheet.paint(masterRightVacuum, [](Canvas& canvas) { paintVacuum(canvas, farDress); });
    sheet.paint(vacuumDebris, paintDebris);
}
