/*
 * Paints two kinds of gun sphere, a target marker, a beam, and a globe of liquid metal with its
 * glow. paintSpheres hands each place on the sheet to its painter; both gun spheres share
 * paintSphere, which takes the kind and whether it fires. The spheres are models, while marker,
 * globe and glow are worked out in pixels.
 */
#include "parts.h"

using namespace sheets::wastelandenemies;
using namespace wasteland;

namespace {
// Two muzzles, left and right. The kind that can be destroyed is copper with a window in it; the other one is all
// steel.
void paintSphere(Canvas& canvas, bool armoured, bool firing) {
    Material shell = armoured ? steel : painted(patina, 0.62f);
    // Folding x and y gives four seams, at 10 to each side of the middle, from one distance. Each
    // is a groove with a raised lip on both sides.
    shell.relief = [=](Vec3 p) {
        float seam = std::min(std::fabs(std::fabs(p.x) - 10), std::fabs(std::fabs(p.y) - 10));
        return seam < 0.7f ? -0.3f : seam < 1.6f ? 0.08f : 0.0f;
    };
    Model m;
    m.add(sphere({0, 0, 0}, armoured ? 19.6f : 18.6f), shell);
    m.add(leftAndRight(cone({13, 0, 0}, {21, 0, 0}, 11, 8.4f)), armoured ? metal : painted(oxide, 0.7f))
        .add(leftAndRight(cone({20, 0, 0}, {24.4f, 0, 0}, 6.4f, 8.6f)), steel)
        .add(leftAndRight(ring({19.6f, 0, 0}, {1, 0, 0}, 7.4f, 1.5f)),
             firing ? glowing(ramps::magenta) : dull(gunmetal));
    if (armoured) {
        // The 22 degrees keep the eight bolts off the axes, where the muzzles and striped plates
        // sit. At 14.4 out and 13 forward they are 19.4 from the middle, just at the shell's 19.6.
        for (float turn = 0; turn < 360; turn += 45)
            m.add(sphere({std::cos(radians(turn + 22)) * 14.4f, std::sin(radians(turn + 22)) * 14.4f, 13}, 1.7f),
                  metal); // bolts
        m.add(aboveAndBelow(plate({{-9, 14}, {9, 14}, {6, 24}, {-6, 24}}, 2, 5, 2)), painted(hazard, 0.68f));
        m.add(ring({0, 0, 17}, {0, 0, 1}, 7.4f, 2.4f), metal);
        m.add(box({0, 0, 19}, {5.4f, 1.3f, 1.4f}, 0.8f), firing ? glowing(ramps::magenta) : glowing(ramps::red, 0.7f));
    } else {
        m.add(aboveAndBelow(cone({0, 16, 0}, {0, 22.6f, 0}, 7, 4)), metal);
        m.add(ring({0, 0, 15}, {0, 0, 1}, 9, 1.8f), painted(hazard, 0.7f));
        m.add(ellipsoid({0, 0, 14}, {8.6f, 8.6f, 6}),
              {.ramp = firing ? ramps::magenta : acid, .shine = 0, .glow = 1, .dither = 0.5f, .relief = [](Vec3 p) {
                   return (clouds3({std::fabs(p.x) / 3, std::fabs(p.y) / 3, 0}, 2, 3) - 0.5f) * 1.1f - 0.2f;
               }});
    }
    part(canvas, m, {25, 25}, {}, ink);
    // The halo comes after the model, since it needs the painted shape to shine round.
    if (firing)
        canvas.halo(0xf060b0, 2, 0.6f, 0.5f);
}

void paintMarker(Canvas& canvas) { // brackets round a cross
    Canvas mark(40, 34);
    Rgb color = 0xff4a20;
    for (int x : {2, 36})
        mark.rectangle(x, 2, 2, 9, color), mark.rectangle(x, 23, 2, 9, color);
    for (int y : {2, 30})
        mark.rectangle(2, y, 10, 2, color), mark.rectangle(28, y, 10, 2, color);
    mark.rectangle(19, 11, 2, 4, 0xffe048), mark.rectangle(19, 19, 2, 4, 0xffe048);
    mark.rectangle(13, 16, 5, 2, 0xffe048), mark.rectangle(22, 16, 5, 2, 0xffe048);
    // The outline is drawn while the mark is alone on its canvas; the margin of 2 px leaves room
    // for it.
    mark.outline(0x1c0a08);
    canvas.stamp(mark, 0, 0);
}

// Living quicksilver: the sky and the ground mirror in it, and waves run over it.
void paintGlobe(Canvas& canvas, int step) {
    static const Ramp heaven{0xfffff0, 0xf0eec0, 0xc0c890, 0x88a070, 0x547858, 0x2c4c40, 0x16302c},
        ground{0x060c0c, 0x122420, 0x284438, 0x4c6c54, 0x7c9c70, 0xb4d08c};
    // 2.1 is close to a third of a full wave (2.094), so three steps loop almost without a jump.
    float beat = static_cast<float>(step) * 2.1f;
    for (int y = 0; y < 40; ++y)
        for (int x = 0; x < 40; ++x) {
            float dx = (static_cast<float>(x) - 19.5f) / 19.8f, dy = (static_cast<float>(y) - 19.5f) / 19.8f;
            float angle = std::atan2(dy, dx), away = length(dx, dy), rim = 0.98f + 0.02f * std::sin(angle * 6 + beat);
            if (away > rim)
                continue;
            float wave = std::sin(away * 11 - beat + std::sin(angle * 3) * 0.8f) * 0.09f * away;
            // deep is how far the surface faces the viewer, and 2 * deep * dy is the height of the
            // mirrored ray, negated because y points down. At dx = 0, dy = -0.5 without waves,
            // deep is 0.87 and up is 0.87: bright sky turns to its darker end. The limit guards
            // the root.
            float deep = std::sqrt(std::max(1 - away * away, 0.0f)),
                  up = -2 * deep * (dy + wave); // where the mirrored ray goes
            Rgb color = up > 0 ? heaven.pick(up * 1.05f, x, y, 0.4f) : ground.pick(-up * 1.1f, x, y, 0.4f);
            if (length(dx + 0.34f, dy + 0.42f) < 0.12f)
                color = 0xffffff;
            // The rim is asked last, so the ink outline wins over the highlight.
            canvas.put(x, y, pixelOf(away > rim - 0.06f ? ink : color));
        }
}

void paintGlobeGlow(Canvas& canvas, int step) {
    static const Ramp light{0x5cc01c, 0x98e020, 0xd8ff50, 0xf8ffb8, 0xffffff};
    for (int y = 0; y < 50; ++y)
        for (int x = 0; x < 50; ++x) {
            float dx = static_cast<float>(x) - 24.5f, dy = static_cast<float>(y) - 24.5f, away = length(dx, dy),
                  angle = std::atan2(dy, dx);
            float reach = 22.4f + 2.4f * std::sin(angle * 9 + static_cast<float>(step) * 2),
                  rim = 1 - std::fabs(away - 19) / (away > 19 ? reach - 19 : 11);
            if (rim > 0)
                canvas.paint(x, y, light.pick(rim, x, y), stepped(std::min(rim * 1.3f, 1.0f), 5, x, y));
        }
}
}

void paintSpheres(SpriteSheet& sheet) {
    sheet.paintEach(beamingSphere, [](Canvas& canvas, int firing) { paintSphere(canvas, false, firing); });
    sheet.paintEach(beamingSphereArmoured, [](Canvas& canvas, int firing) { paintSphere(canvas, true, firing); });
    sheet.paint(targetMarker, paintMarker);
    sheet.paintEach(sphereBeam, [](Canvas& canvas, int step) {
        enemyBeam(canvas, {-9, 5}, {39, 5}, 8.4f + static_cast<float>(step) * 0.8f, shots::magenta,
                  static_cast<float>(step) / 3);
    });
    sheet.paintEach(pulsatingGlobe, paintGlobe);
    sheet.paintEach(pulsatingGlobeGlow, paintGlobeGlow);
}
