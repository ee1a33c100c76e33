/*
 * Builds the police gunship, its weapons and the power station as shapes and paints them into the
 * frames of the sheet. Small functions return a Model around its own origin; a painter then poses
 * it and sets it on the canvas of one frame. Hull and mounted weapons take their lean from the
 * same tilted(), so a change there moves them together. The power station is drawn straight in
 * pixels, and its explosion starts from that same picture. Frames share no changing state, so
 * their order is free.
 */
#include "parts.h"

#include "PlayerShip.h"

using namespace sheets::metropolisenemies2;
using namespace metropolis;

namespace {
// Tilt 1 shows it from the side, 4 most of its back.
Pose tilted(int tilt) {
    // Tilts 0 to 4 give rolls of -15, 0, 15, 30 and 45.
    return rolled(static_cast<float>(tilt - 1) * 15);
}

// The flagship of the police, its nose to the right.
Model gunship() {
    Material hull = plated(mint, 24, 9, 3);
    hull.shine = 0.8f;
    hull.dither = 0.15f;
    // The first match wins: a dark band behind the nose, then the chrome belly, then the amber
    // nose. nullptr leaves the mint of the plates.
    hull.markings = [](Vec3 p) {
        if (p.x > 40 && p.x < 48 && p.y > -4)
            return &ink;
        return p.y < -5 ? &chrome : p.x > 78 ? &amber : nullptr;
    };
    Material deck = plated(mint, 18, 40, 5);
    deck.markings = [](Vec3 p) {
        // The distance from the middle line, without its sign, gives both wings the same stripes.
        const float out = std::fabs(p.z);
        return out > 14 && out < 16.5f ? &coral : p.x < -70 && out > 6 ? &ink : nullptr;
    };
    Model ship;
    // Pairs of a place along the hull and a radius there. The radius is 0 at both ends, which
    // closes the tail and the nose.
    ship.add(
        lathe({{-86, 0}, {-86, 9}, {-74, 12.4f}, {-40, 13.6f}, {4, 13}, {40, 9}, {76, 4.4f}, {104, 1}, {104.6f, 0}}),
        hull);
    ship.add(bothSides(flatWing({{-88, 4}, {-80, 26}, {-58, 31}, {-22, 29}, {12, 14}, {24, 4}}, 1, 2.6f)), deck);
    for (float side : {-1.0f, 1.0f}) { // engines under the ends of its wings
        ship.add(capsule({-80, -2, side * 24}, {-24, -2, side * 23}, 6.4f, 4), smooth(chrome));
        ship.add(ring({-30, -2, side * 23}, {1, 0, 0}, 4.8f, 1.2f), smooth(amber));
        ship.add(cone({-92, -2, side * 24}, {-80, -2, side * 24}, 6, 5), smooth(ink));
        ship.add(sphere({-90, -2, side * 24}, 4.4f), glowing(lamp));
    }
    ship.add(ellipsoid({24, 8, 0}, {20, 6.4f, 6.4f}),
             {.ramp = visor, .shine = 1.2f, .mirror = 0.1f, .glow = 0.4f, .dither = 0.15f});
    for (float x : {14.0f, 26.0f})
        ship.add(ring({x, 7.6f, 0}, {1, 0, 0}, 6.6f, 0.9f), smooth(chrome));
    ship.add(plate({{-46, 10}, {-66, 24}, {-88, 25}, {-76, 8}}, 0, 1.8f, 1), smooth(coral)); // fin
    ship.add(plate({{-66, 12}, {-74, 21}, {-84, 22}, {-78, 12}}, 0, 2.2f, 1), smooth(mint));
    // Five windows on a side, at -36, -27, -18, -9 and 0.
    for (float x = -36; x < 8; x += 9)
        ship.add(bothSides(leaning(x, 3, 5, 8, 14.6f)), smallWindows);
    ship.add(bothSides(neonTube({-70, -5, 12.4f}, {38, -5, 9.6f})), glowing(rose));
    return ship.add(cylinder({70, 0, 0}, {98, 0, 0}, 2.4f), smooth(chrome));
}
void paintShip(Canvas& canvas, int tilt) {
    // One height for each tilt, so miniboss may not have more than five frames. Rows count
    // downwards, so a raised ship gets a smaller y: 28 for tilt 0, 35.1 for tilt 4.
    constexpr float raised[] = {5.5f, 4.5f, 2, 0.4f, -1.6f}; // as its weapons expect it
    place(canvas, gunship(), {105.5f, 33.5f - raised[tilt]}, tilted(tilt));
}

// Its weapons sit on the hull and lean with it. What is lit is about to fire.
Material charge(bool lit) {
    return lit ? glowing(shots::toxic) : smooth(ink, 1);
}
Model rearCannon(bool lit) {
    Model m;
    m.add(sphere({1, 0, 0}, 5), smooth(chrome)).add(cylinder({-5, 0, 1}, {0, 0, 1}, 2.6f), smooth(ink));
    return m.add(ring({1, 0, 0}, {0, 1, 0}, 5, 1.3f), smooth(amber)).add(sphere({-4.4f, 0, 1}, 2.3f), charge(lit));
}
Model frontCannon(int aim) {
    // The barrel is a model of its own, so that the aim turns it alone: aim 2 turns it by 60 while
    // ball and collar stay. The tilt comes later and leans all of them.
    Model m, barrel;
    barrel.add(cylinder({0, 0, 0}, {8, 0, 0}, 2.4f), smooth(ink))
        .add(ring({7.4f, 0, 0}, {1, 0, 0}, 2.4f, 1), smooth(amber));
    m.add(barrel, turned(static_cast<float>(aim) * 30));
    return m.add(sphere({0, 0, 0}, 5.4f), smooth(coral, 0.9f)).add(ring({0, 0, 1}, {0, 0, 1}, 5.2f, 1), smooth(chrome));
}
Model launcher(bool lit, float up) { // 1 opens up, -1 down
    // Multiplying the heights by up mirrors one design for back and belly. The charge ends at 6
    // and the cone at 5, so its light stands out of the mouth.
    Model m;
    m.add(cone({0, -up * 7, 0}, {0, up * 5, 0}, 6.6f, 5.4f), smooth(chrome))
        .add(ring({0, up * 5, 0}, {0, 1, 0}, 5, 1.6f), smooth(amber));
    return m.add(cone({0, up * 4, 0}, {0, up * 6, 0}, 4, 4), charge(lit));
}

// Across the bay, so that it is small. Its lamps blink in turn.
void paintPlant(Canvas& canvas, int blink) {
    // Fills a tower in pixels from its top row down to row 29. A waist of 0 keeps the sides
    // straight.
    auto tower = [&](int left, int top, int wide, int waist) {
        for (int y = top; y < 30; ++y) {
            const float down = static_cast<float>(y - top) / static_cast<float>(30 - top);
            // Both sides draw in most about a third of the way down and are straight again from
            // 0.71 on. Without the limit of 1 the sine would turn negative there and the foot
            // would bulge out.
            const int in = cellOf(static_cast<float>(waist) * std::sin(std::min(down * 1.4f, 1.0f) * pi));
            for (int x = left + in; x < left + wide - in; ++x) {
                const float across = static_cast<float>(x - left) / static_cast<float>(wide);
                // The light comes from the left: a tower 10 wide goes from 0.62 at its left edge
                // to 0.17 at its right. The top row has one brighter tone as its rim.
                canvas.put(x, y, pixelOf(night.pick(y == top ? 0.8f : 0.62f - across * 0.5f, x, y, 0.3f)));
            }
        }
    };
    tower(1, 9, 10, 1);
    tower(10, 12, 9, 1);
    tower(22, 2, 3, 0);
    tower(26, 5, 3, 0);
    // The hall is painted over the feet of the towers behind it, so it has to follow them. Its
    // windows sit on every third column and row and alternate between two tones.
    for (int y = 20; y < 30; ++y)
        for (int x = 14; x < 30; ++x)
            canvas.put(x, y,
                       pixelOf(x % 3 == 1 && y % 3 == 1 ? lamp.step(3 + (x + y) % 2) : night.step(y == 20 ? 4 : 1)));
    canvas.rectangle(0, 27, 30, 1, rose.step(2)); // lights along its quay
    canvas.rectangle(0, 28, 30, 2, night.step(0));
    // Each lamp stands one pixel above the top of its tower, such as row 1 over the tower that
    // begins at row 2. Move them together.
    const Vec2 lamps[] = {{23, 1}, {27, 4}, {5, 8}, {14, 11}};
    for (int i = 0; i < 4; ++i)
        canvas.put(cellOf(lamps[i].x), cellOf(lamps[i].y), pixelOf(i == blink ? Rgb(0xff8078) : Rgb(0x8c2040)));
    // Only on odd steps, so that the sparks flicker.
    if (blink % 2) // sparks between its coils
        canvas.line(19, 17, 24, 19, 0xa8e0ff);
    puff(canvas, {6 + static_cast<float>(blink), 5 - static_cast<float>(blink % 2)}, 3.4f, ramps::smoke, 0.4f, blink);
}
}

void paintGunship(SpriteSheet& sheet) {
    sheet.paintEach(miniboss, paintShip);
    for (bool lit : {false, true}) {
        // The number of a frame is its tilt, as it is for the ship, so frame 3 of a weapon fits
        // frame 3 of the hull.
        auto mount = [&](std::span<const Rect> frames, const Model& model) {
            sheet.paintEach(frames,
                            [&](Canvas& canvas, int tilt) { place(canvas, model, canvas.middle(), tilted(tilt)); });
        };
        mount(lit ? minibossRearCannonOn : minibossRearCannonOff, rearCannon(lit));
        mount(lit ? minibossTopLauncherOn : minibossTopLauncherOff, launcher(lit, 1));
        mount(lit ? minibossBellyLauncherOn : minibossBellyLauncherOff, launcher(lit, -1));
    }
    // Here the tilt picks the row of frames and the number within the row is the aim.
    for (int tilt = 0; tilt < 5; ++tilt)
        sheet.paintEach(minibossFrontCannon[tilt], [=](Canvas& canvas, int aim) {
            place(canvas, frontCannon(aim), {9.5f, 9.5f}, tilted(tilt));
        });
    sheet.paintEach(minibossRearShot, [](Canvas& canvas, int step) {
        enemyShot(canvas, {5, 5}, 4.8f, shots::toxic, static_cast<float>(step) / 2);
    });
    sheet.paintEach(minibossFrontShot, [](Canvas& canvas, int step) {
        enemyShot(canvas, {5, 5}, 4.8f, shots::orange, static_cast<float>(step) / 2);
    });
    sheet.paintEach(minibossHomingOrb, [](Canvas& canvas, int step) { // with a ring that turns round it
        enemyShot(
            canvas, shots::magenta, 8,
            [=](float x, float y) {
                // Three times the angle makes three arcs with gaps between them. Each step adds
                // 2.1, about a third of a full circle of 6.28, so after three steps the arcs look
                // as they did at first.
                const float dx = x - 10, dy = y - 10, away = length(dx, dy),
                            turn = std::atan2(dy, dx) * 3 + static_cast<float>(step) * 2.1f;
                // Above 0 is inside the shape. The core reaches out to 7; the ring is 1.7 to
                // either side of 8.2, and in its gaps the -1 keeps it empty. At a distance of 8.2
                // the core alone gives -1.2, so only the arcs show there.
                return std::max(7 - away, std::sin(turn) > 0.1f ? 1.7f - std::fabs(away - 8.2f) : -1.0f);
            },
            static_cast<float>(step) / 3);
    });
    sheet.paintEach(powerPlant, paintPlant);
    sheet.paintEach(powerPlantExplosion, [](Canvas& canvas, int step) {
        // How far the blast has come in each frame; the table has six entries, and a seventh frame
        // would need one more.
        constexpr float steps[] = {0.06f, 0.22f, 0.38f, 0.54f, 0.72f, 0.92f};
        paintPlant(canvas, step % 4);
        if (step >= 2) { // its ruin, which is still seen when all is over
            // Columns are cleared from the top in groups of three, down to a height between 16 and
            // 26, which leaves a jagged edge. The numbers given to chance don't depend on the
            // step, so the ruin keeps its outline from frame to frame.
            for (int x = 0; x < canvas.width(); ++x)
                for (int y = 0; y < cellOf(chance(x / 3, 1, 5, 16, 26)); ++y)
                    canvas.erase(x, y);
            canvas.recolor([](Rgb color, int, int) { return color * 0.4f; });
        }
        // The blast comes last, or the ruin's erasing and darkening would eat into it.
        explosion(canvas, {.at = {15, 18}, .radius = 20, .step = steps[step], .seed = 4});
    });
}
