/*
 * Paints what the guardian fires: round and spiky shots, a boiling energy ball, a flash, mines and
 * a beam. paintWeapons gives every set of pictures a painter that takes the step, and most of them
 * turn that step into a phase, a turn or a choice of shape. Some shots are described by a function
 * that is positive inside the shape and falls to zero at its outline, which enemyShot colours;
 * ball and flash are worked out pixel by pixel, and the mine is a small model.
 */
#include "parts.h"

using namespace sheets::thecore;
using namespace planet;

namespace {
// Phase for loops of three pictures: 0, 1/3, 2/3, and the next would be 1, the start again.
float third(int step) {
    return static_cast<float>(step) / 3;
}
// A ball with `rays` short points that turn and swell with the phase.
void spiky(Canvas& canvas, float radius, float point, int rays, float phase) {
    Vec2 at = canvas.middle();
    enemyShot(
        canvas, shots::toxic, radius,
        [=](float x, float y) {
            // One unit of angle is one ray. rays is a whole number, so the jump of atan2 leaves
            // the fraction unchanged and no seam shows.
            float angle = std::atan2(y - at.y, x - at.x) / (2 * pi) * static_cast<float>(rays) + phase;
            // The outline swings between radius - point and radius: 5.7 to 7.9 for the fan shot,
            // with a tip where the fraction is 0.5.
            return radius - point * std::fabs(angle - std::floor(angle) - 0.5f) * 2 - length(x - at.x, y - at.y);
        },
        phase);
}

// As large as its picture: a small sun of acid that boils. Arcs leap out of it: step 1 to the sides, step 2 up and
// down.
void paintEnergyBall(Canvas& canvas, int step) {
    // Steps with arcs use a smaller ball, which leaves them room: they run from 19 to 30 from the
    // middle.
    float radius = step == 0 ? 29 : 27, turn = static_cast<float>(step) * 2.1f;
    for (int y = 0; y < 60; ++y)
        for (int x = 0; x < 60; ++x) {
            float dx = static_cast<float>(x) - 29.5f, dy = static_cast<float>(y) - 29.5f, away = length(dx, dy);
            if (away > radius)
                continue;
            float angle = std::atan2(dy, dx) + away / 11 + turn, share = away / radius; // it whirls
            // Sampled by cosine and sine of the angle, not by the angle itself, so the clouds have
            // no seam where atan2 jumps.
            float boil = clouds(std::cos(angle) * away / 8 + 9, std::sin(angle) * away / 8 + 9, 3, 5) - 0.5f;
            float light = 1.02f - share * 0.5f + boil * 1.5f;
            // The two rim tests come first, so the outline stays closed however bright the boiling
            // gets there. Within 0.24 of the radius the core keeps the brightest of these colours.
            int colour = radius - away < 1.3f             ? 0
                         : radius - away < 3              ? 2
                         : light > 1.02f || share < 0.24f ? 4
                         : light > 0.84f                  ? 3
                         : light > 0.56f                  ? 2
                                                          : 1;
            canvas.put(x, y, pixelOf(shots::toxic.step(colour)));
        }
    if (step == 0)
        return;
    for (float side : {-1.0f, 1.0f})
        for (float spread : {-28.0f, 2.0f, 30.0f}) {
            // side mirrors the three spreads to six arcs. spread + side differs for each of them,
            // from -29 to 31.
            float angle = radians(spread + (step == 1 ? 0 : 90));
            Vec2 out = Vec2{std::cos(angle), std::sin(angle)} * side;
            lightning(canvas, {Vec2{30, 30} + out * 19, Vec2{30, 30} + out * 30, 1.5f, 5, 0, cellOf(spread + side),
                               &coreLight});
        }
}

void paintFlash(Canvas& canvas, int step) { // rings of light with gaps that run around
    for (int y = 0; y < 80; ++y)
        for (int x = 0; x < 80; ++x) {
            float dx = static_cast<float>(x) - 39.5f, dy = static_cast<float>(y) - 39.5f, away = length(dx, dy) / 40;
            // The phase is subtracted, so the rings move outwards by a third of their spacing with
            // each step.
            float wave = std::sin((away * 3.5f - third(step)) * 2 * pi) * 0.5f + 0.5f;
            float rays = std::sin(std::atan2(dy, dx) * 12 + static_cast<float>(step) * 2) * 0.25f + 0.75f;
            // The first term fades out between 0.8 and the rim; the second is a glow that lights
            // the middle, whatever the rings do there.
            float light = wave * rays * ramped(1, 0.8f, away) + ramped(0.5f, 0.1f, away);
            if (away < 1 && light > 0.15f)
                canvas.put(x, y,
                           pixelOf(coreLight.pick(0.22f + light * 0.42f, x, y), stepped(clamp01(light), 5, x, y)));
        }
}

// The step serves as a switch: 0 is dark, anything else is lit. The glow is painted after the
// model, so it lies over it.
void paintMine(Canvas& canvas, int lit) {
    Model mine;
    mine.add(around(cone({5, 0, 0}, {9.8f, 0, 0}, 2.8f, 0.4f), 8, 22.5f), trim);
    mine.add(sphere({0, 0, 0}, 7.2f), lit ? painter::smooth(enamel) : armour);
    mine.add(ring({0, 0, 6}, {0, 0, 1}, 4.4f, 1.2f), trim);
    mine.add(sphere({0, 0, 5}, 3.6f), lit ? glowing(coreLight) : dull(gunmetal));
    part(canvas, mine, {10, 10});
    if (lit)
        enemyShot(canvas, {10, 10}, 4.6f, shots::toxic, 0.5f);
}

// Light from the middle of the left edge. It is as deadly as it is wide, and it widens up to its end.
void paintBeam(Canvas& canvas, int step) {
    enemyShot(canvas, shots::toxic, step ? 15.0f : 18.0f, [step](float x, float y) {
        // Half the width grows from 6 at the left edge to 15.6 at x = 200 and then stays. Adding
        // pi at step 1 turns the wave of the rim upside down.
        float wide = mix(6, 15.6f, ramped(0, 200, x)), flow = std::sin(x / 17 + static_cast<float>(step) * pi) * 0.6f;
        // end is 1 up to x = 336 and 0 at 348, and the root turns that fall into a round tip: 0.5
        // gives about 0.87.
        float end = ramped(348, 336, x), round = std::sqrt(clamp01(1 - (1 - end) * (1 - end)));
        return (wide + flow) * round - std::fabs(y - 15.5f) + (step ? 0.0f : wide * 0.05f);
    });
    // Runs after the shot, because solid() picks out the pixels just painted; the rest stays
    // empty.
    for (int y = 0; y < canvas.height(); ++y) // no rim where the beams meet
        for (int x = 0; x < 22; ++x)
            if (canvas.solid(x, y))
                canvas.put(x, y, pixelOf(shots::toxic.step(x < 12 ? 3 : 2)));
}
}

void paintWeapons(SpriteSheet& sheet) {
    sheet.paintEach(coreFireball, [](Canvas& canvas, int step) {
        enemyShot(canvas, {0, 8}, {32, 8}, 15.6f, shots::toxic, third(step));
    });
    sheet.paintEach(coreFireballSmall, [](Canvas& canvas, int step) {
        // Swells in the middle picture and shrinks back, a beat in three steps.
        enemyShot(canvas, {8, 8}, step == 1 ? 7.8f : 7, shots::toxic, third(step));
    });
    sheet.paintEach(coreFanShot, [](Canvas& canvas, int step) { spiky(canvas, 7.9f, 2.2f, 5, third(step)); });
    sheet.paintEach(coreEnergyBall, paintEnergyBall);
    sheet.paintEach(coreEnergyFlash, paintFlash);
    sheet.paintEach(coreMine, paintMine);
    sheet.paintEach(coreMineShot, [](Canvas& canvas, int step) { spiky(canvas, 9.8f, 3.4f, 6, third(step)); });
    sheet.paintEach(coreLightBeam, paintBeam);
}
