// What he tidies up with: a brass horn on a bag of his own cloth, and what is in the bag.

#include "parts.h"

using namespace master;

namespace {

// It lies over frame 28 of the hand, its upper edge 10 px higher.
void paintVacuum(Canvas& canvas, const Dress& dress) {
    Material cloth{.ramp = *dress.first, .shine = 0.4f, .dither = 0.2f, .markings = [&dress](Vec3 p) -> const Ramp* {
                       return (cellOf((p.x + p.y) / 5) + cellOf((p.x - p.y) / 5)) & 1 ? dress.second : nullptr;
                   }};
    Model machine;
    machine.add(ellipsoid({15, 5, 0}, {11.5f, 13, 10}), cloth);
    machine.add(capsule({12, -8, 3}, {1, -12, 4}, 2.6f, 2.6f), smooth(ramps::steel, 0.9f));
    machine.add(cone({-26, 2, 2}, {-12, 2, 2}, 9.6f, 4), braid());
    machine.add(ellipsoid({-26, 2, 2}, {2, 7.6f, 7.6f}), dull(ink));
    machine.add(cylinder({-13, 2, 2}, {5, 2, 2}, 4), smooth(ramps::steel, 0.9f));
    for (float x : {-12.0f, -3.0f, 5.0f})
        machine.add(ring({x, 2, 2}, {1, 0, 0}, 4.6f, 1.2f), braid());
    draw(canvas, machine, {.pose = swung(-14), .origin = {27, 25}});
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
