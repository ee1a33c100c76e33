/*
 * Paints the player's ship in flight, its three ways of dying, and the flame, glow and sparks
 * around it. The death painters take the frame number as their step: they render a level ship on a
 * canvas of its own, recolor it, then stamp or shatter it onto the frame, while late steps may
 * show only fire. The other effects are computed pixel by pixel from heat formulas, or built from
 * sparks and discs. In the layered effects, what is drawn later covers what came before.
 */
#include "parts.h"

#include "PlayerShip.h"

using namespace sheets::main;

namespace {
// Renders the ship at bank 0 on a separate canvas, so that a death painter can recolor or cut it
// without touching the frame.
Canvas levelShip(int width, int height) {
    Canvas ship(width, height);
    draw(ship, playerShipModel(), bankedShip(0));
    return ship;
}

// Drops the color's own hue and keeps its brightness, which is mapped from 0..1 to from..to on the
// ramp. With 0.1 and 0.8, a brightness of 0.5 lands at 0.45, so the hull's shading survives the
// change.
Rgb heated(const Ramp& ramp, Rgb color, float from, float to) {
    return ramp.blend(mix(from, to, brightness(color)));
}

// Step 0 is a white flash, steps 1 to 3 break the burning hull apart, and every later step shows
// only fire and sparks.
void paintDestroyed(Canvas& canvas, int step) {
    Canvas ship = levelShip(canvas.width(), canvas.height());
    Vec2 middle{32, 16};
    if (step == 0) {
        ship.recolor([](Rgb color, int, int) { return mix(color, 0xffffff, 0.75f); });
        canvas.stamp(ship, 0, 0);
        canvas.halo(0xffe080, 4, 0.8f);
        static const Ramp flash{0xff9c30, 0xffd060, 0xfff0b0, 0xffffff, 0xffffff};
        star(canvas, {30, 16}, 22, 8, flash, 12);
        return;
    }
    if (step < 4) {
        ship.recolor([&](Rgb color, int x, int y) {
            // The threshold falls from 0.54 at step 1 to 0.38 at step 3, so the glowing patches
            // spread while the rest of the hull darkens by 20, 40 and 60 percent.
            float burnt = clouds(static_cast<float>(x) / 6, static_cast<float>(y) / 6, 2, 5);
            return burnt > 0.62f - 0.08f * static_cast<float>(step)
                       ? heated(ramps::fire, color, 0.1f, 0.8f)
                       : mix(color, 0x201828, 0.2f * static_cast<float>(step));
        });
    }
    // At step 1 the blasts are drawn over the pieces; at steps 2 and 3 the pieces come last and
    // fly in front of the fire.
    if (step == 1) {
        shatter(canvas, ship, {0.22f, 9, 14, 3});
        explosion(canvas, {{22, 15}, 11, 0.3f, 4, false});
        explosion(canvas, {{38, 17}, 9, 0.2f, 9, false});
        sparks(canvas, {middle, 10, 26, 14, 0, 360, 5, 3});
    } else if (step == 2) {
        explosion(canvas, {{31, 16}, 15, 0.42f, 7, false});
        explosion(canvas, {{17, 15}, 9, 0.4f, 2, false});
        explosion(canvas, {{46, 17}, 9, 0.36f, 5, false});
        shatter(canvas, ship, {0.62f, 7, 20, 5});
    } else if (step == 3) {
        // These blasts continue those of step 2: each keeps its fourth value (7, 2, 5) while the
        // third rises, for the middle one from 0.42 over 0.68 to 0.9 at the last step. Change them
        // together, or the fire will jump between frames.
        explosion(canvas, {{31, 15}, 14, 0.68f, 7, false});
        explosion(canvas, {{16, 16}, 8, 0.72f, 2, false});
        explosion(canvas, {{48, 16}, 8, 0.7f, 5, false});
        shatter(canvas, ship, {0.8f, 6, 24, 8});
    } else {
        explosion(canvas, {{30, 14}, 14, 0.9f, 7, false});
        explosion(canvas, {{47, 13}, 8, 0.88f, 5, false});
        sparks(canvas, {middle, 14, 30, 9, 0, 360, 2, 6});
    }
}

// Step 0 covers the hull with frost, step 1 encloses it in ice, step 2 adds cracks, and later
// steps shatter the block. From step 1 on, ship and ice are merged into one canvas first, so that
// they crack and break as one.
void paintFrozen(Canvas& canvas, int step) {
    Canvas ship = levelShip(canvas.width(), canvas.height());
    if (step == 0) {
        ship.recolor([](Rgb color, int x, int y) {
            float frost = clouds(static_cast<float>(x) / 5, static_cast<float>(y) / 5, 3, 8);
            return frost > 0.42f ? ramps::ice.blend(0.15f + brightness(color) * 0.8f) : mix(color, 0xa0d8ff, 0.4f);
        });
        canvas.stamp(ship, 0, 0);
        canvas.halo(0xa0e0ff, 2.5f, 0.6f);
        return;
    }
    Model ice;
    Material clear{.ramp = ramps::ice, .shine = 1.2f, .mirror = 0.2f, .dither = 0.2f};
    clear.relief = [](Vec3 p) {
        // Adding 20 keeps the sample coordinates positive across the ship: x of -32 becomes about
        // 16.4. Each facet gets its own height and its edges are raised as ridges.
        Stone facet = stones(p.x / 9 + 20, p.y / 8 + 20, 3);
        return (facet.light - 0.5f) * 0.3f + (facet.edge < 0.06f ? 0.25f : 0);
    };
    ice.add(rough(capsule({-20, 0.5f, 0}, {22, -0.5f, 0}, 10.5f, 5.5f), 1.4f, 6, 4), clear);
    Canvas frozen(canvas.width(), canvas.height());
    draw(frozen, ice);
    ship.recolor([](Rgb color, int, int) { return mix(color, 0x3c70c0, 0.35f); }); // seen through the ice
    ship.outline(0x2c58a8);
    // Only ship pixels that lie behind solid ice are taken over; otherwise wing tips would stick
    // out of the block. The result is laid over the ice at half strength.
    Canvas inside(canvas.width(), canvas.height());
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x)
            if (frozen.solid(x, y))
                inside.put(x, y, ship.at(x, y));
    frozen.stamp(inside, 0, 0, 0.5f);
    if (step == 2)
        for (int crack = 0; crack < 6; ++crack) { // from the middle to the rim
            Vec2 at{30, 16};
            // 1.05 radians is about a sixth of a turn, which spreads the six cracks evenly.
            float angle = static_cast<float>(crack) * 1.05f + 0.3f;
            for (int piece = 0; piece < 9; ++piece) {
                // Each piece bends away from the crack's main heading, not from the piece before,
                // so a crack zigzags but cannot curl back. The shorter vertical stride suits the
                // flat shape of the block.
                float bend = angle + chance(crack, piece, 4, -0.9f, 0.9f);
                Vec2 next = at + Vec2{std::cos(bend) * 4, std::sin(bend) * 2.6f};
                if (!frozen.solid(static_cast<int>(next.x), static_cast<int>(next.y)))
                    break;
                // The dark line one pixel lower goes first and the white one over it, which makes
                // the crack look cut into the surface.
                frozen.line(at.x, at.y + 1, next.x, next.y + 1, 0x24449c, 0.8f);
                frozen.line(at.x, at.y, next.x, next.y, 0xffffff);
                at = next;
            }
        }
    if (step <= 2)
        canvas.stamp(frozen, 0, 0);
    else {
        bool last = step == 4;
        shatter(canvas, frozen, {last ? 0.85f : 0.5f, last ? 4.0f : 7.0f, last ? 15.0f : 11.0f, 6});
        sparks(canvas, {{32, 16}, 8, last ? 30.0f : 24.0f, 16, 0, 360, 1, 4 + step, &ramps::ice});
    }
}

// The hull warms, glows, melts and ends as a molten lump and then scraps of flame. From step 3 on
// the picture comes from heat formulas alone.
void paintOverheated(Canvas& canvas, int step) {
    Canvas ship = levelShip(canvas.width(), canvas.height());
    static const Ramp molten{0x7c1018, 0xc42414, 0xf45c10, 0xff9c20, 0xffd858, 0xfff8c8};
    if (step == 0) {
        ship.recolor([](Rgb color, int, int) { return mix(color, heated(molten, color, 0, 0.6f), 0.8f); });
        canvas.stamp(ship, 0, 0);
        canvas.halo(0xff5010, 3, 0.5f);
        return;
    }
    ship.recolor([&](Rgb color, int, int) { return heated(molten, color, step == 1 ? 0.45f : 0.3f, 1); });
    if (step == 1) {
        canvas.stamp(ship, 0, 0);
        canvas.outline(0xff9c20);
        canvas.halo(0xff6010, 3.5f, 0.7f);
    } else if (step == 2) {
        // Every column sags by its own weight and draws a thread behind it.
        for (int x = 0; x < ship.width(); ++x) {
            // Differs smoothly from column to column. A cloud value of 0.5 gives a drop of 3
            // pixels, and negative results count as no drop in the shift below.
            float drop = clouds(static_cast<float>(x) / 5, 0, 2, 31) * 11 - 2.5f;
            int lowest = -1;
            for (int y = ship.height() - 1; y >= 0; --y)
                if (ship.solid(x, y)) {
                    lowest = std::max(lowest, y);
                    // Rows down to 6 stay where they are and rows from 22 on sink by the full
                    // drop: with a drop of 6, row 14 moves 3 pixels. As the shift never shrinks
                    // downwards, no two pixels of a column land on the same row.
                    float share = ramped(6, 22, static_cast<float>(y));
                    canvas.put(x, y + static_cast<int>(std::max(drop, 0.0f) * share), ship.at(x, y));
                }
            // Must run from top to bottom, since a filled pixel is the source for the one below
            // it. It starts at row 1 because it reads the row above, and lowest stays -1 in an
            // empty column, which skips it.
            for (int y = 1; y < canvas.height(); ++y) // close the gaps that stretching left
                if (lowest > 0 && y < lowest + static_cast<int>(drop) && canvas.at(x, y).alpha == 0
                    && canvas.solid(x, y - 1))
                    canvas.put(x, y, canvas.at(x, y - 1));
        }
        canvas.outline(0xc42414);
        canvas.halo(0xff6010, 3, 0.5f);
    } else if (step == 3) {
        burn(
            canvas, molten,
            [](float x, float y) {
                float lump = clouds(x / 7, y / 6, 3, 12);
                // With a middling lump of 0.5 the heat is 0.92 at the center and -0.08 on the rim
                // of an ellipse 24 by 11; the clouds push that rim in and out.
                return 1.1f - length((x - 32) / 24, (y - 17) / 11) + (lump - 0.5f) * 1.6f - 0.18f;
            },
            0);
        sparks(canvas, {{32, 16}, 14, 30, 16, 0, 360, 4, 3, &molten});
        canvas.outline(0x9c1c14);
    } else {
        burn(
            canvas, ramps::fire,
            [](float x, float y) {
                // Here the clouds outweigh the distance, so only their peaks stay hot and the fire
                // falls into scraps. A cloud of 0.7 gives 0.52 at the center but only 0.02 thirty
                // pixels to the side.
                return (clouds(x / 4, y / 3.5f, 3, 14) - 0.5f) * 2.6f - length((x - 32) / 60, (y - 16) / 30);
            },
            0.3f);
        sparks(canvas, {{32, 16}, 8, 30, 12, 0, 360, 1, 9, &molten});
    }
}
}

void paintShip(SpriteSheet& sheet) {
    // Frame 5 becomes 0, with lower frames negative and higher ones positive.
    sheet.paintEach(playerShip, [](Canvas& canvas, int frame) { paintPlayerShip(canvas, frame - 5); });
    sheet.paintEach(playerDeathDestroyed, paintDestroyed);
    sheet.paintEach(playerDeathFrozen, paintFrozen);
    sheet.paintEach(playerDeathOverheated, paintOverheated);

    // Burns out of a nozzle 8 px high: a blue-white core with shock diamonds inside a ragged orange mantle.
    sheet.paintEach(playerBoostFlame, [](Canvas& canvas, int step) {
        // One entry per frame, so the flame must not have more than four frames. It starts wide
        // and short and then narrows.
        constexpr float swell[] = {25, 19, 13, 8}, mantle[] = {0.9f, 1, 1, 1},
                        coreReach[] = {0.35f, 0.55f, 0.5f, 0.35f};
        float width = static_cast<float>(canvas.width()), middle = static_cast<float>(canvas.height()) / 2;
        auto jet = [&](const Ramp& ramp, float reach, float thick, float ragged, float hot) {
            burn(
                canvas, ramp,
                [&](float x, float y) {
                    // Runs from 0 at the nozzle on the right edge to 1 at the tip; a reach of 0.5
                    // puts the tip halfway across the canvas.
                    float way = (width - x) / (width * reach);
                    // Must leave before the power below: a negative base with a fractional
                    // exponent gives NaN.
                    if (way > 1)
                        return 0.0f;
                    // Starts at 4, half the nozzle, swells towards thick over the first 35 percent
                    // and closes to 0 at the tip. For a thick of 25 it is about 18.9 at that
                    // point.
                    float half = mix(4, thick, softly(0, 0.35f, way)) * std::pow(1 - way, 0.65f);
                    // Gas tears off along the flow: long lumps that grow towards the tip.
                    float tear = clouds(x / 9 + 40, y / 3.5f + 20, 3, step * 7 + static_cast<int>(thick)) - 0.5f;
                    // The lower limit of 0.5 prevents a division by zero at the tip. Tearing
                    // counts five times as much there as at the nozzle.
                    float heat = 1 - std::fabs(y - middle) / std::max(half, 0.5f) + tear * ragged * (0.4f + way * 1.6f);
                    return heat <= 0 ? 0.0f : std::min(0.14f + heat * hot * (1.1f - way * 0.55f), 1.0f);
                },
                0.3f);
        };
        if (step == 0) // ignition throws a ring of fire back
            shockRing(canvas, {width - 16, middle}, 9, 26, 5, 0xffb040, 0.9f);
        // The mantle has to come before the core, which is shorter and half as thick and would
        // vanish beneath it.
        jet(ramps::fire, mantle[step], swell[step], 1.5f, 0.95f);
        jet(ramps::coldFire, coreReach[step], swell[step] * 0.5f, 0.5f, 1.5f);
        for (int i = 0; i < 3; ++i) // shock diamonds
            canvas.disc(width - 7 - static_cast<float>(i) * 8, middle, 2.6f - static_cast<float>(i) * 0.7f, 0xffffff);
        sparks(canvas, {{width, middle}, width * 0.5f, width - 4, 9, 168, 192, 5, step});
    });

    // The hull presses a bow wave of plasma before its belly.
    sheet.paintEach(playerReentryGlow, [](Canvas& canvas, int frame) {
        // Each frame moves the clouds by one whole cell, so with their period of 4 the frame after
        // the fourth equals the first and the loop has no seam.
        float phase = static_cast<float>(frame) / 4;
        burn(
            canvas, ramps::fire,
            [&](float x, float y) {
                float along = x / 64;
                // The row of the belly line: about 10.9 at the left edge, 11.5 in the middle, and
                // curving up to 5 at the nose.
                float belly =
                    11.5f - 6.5f * std::pow(clamp01((along - 0.55f) / 0.45f), 1.6f) - 2 * clamp01(0.3f - along);
                float stream =
                    clouds(x / 9 + phase * 4, y / 2.6f, 3, 3, 4) - 0.5f; // runs left, comes round after 4 cells
                float away = (y - belly) / (2.4f + 3 * along);
                float sheet = 1 - std::fabs(away + stream * 0.7f) - ramped(54, 64, x); // closes before the nose
                return sheet <= 0 ? 0.0f : sheet * (0.1f + 1.15f * along) + stream * 0.5f * along;
            },
            0.5f);
    });

    sheet.paintEach(playerSlideSparks, [](Canvas& canvas, int frame) {
        for (int burst = 0; burst < 3; ++burst) {
            // The remainder is taken before the multiplication, so the pattern repeats every five
            // frames. The bursts run two frames apart, and adding burst keeps their seeds
            // different: frame 0 uses 0, 15 and 30.
            int seed = (frame + burst * 2) % 5 * 7 + burst;
            Vec2 contact{44.0f - static_cast<float>(burst) * 12, 15};
            sparks(canvas, {contact, 2, 22.0f + static_cast<float>(burst) * 4, 9, 150, 179, 5, seed, &ramps::yellow});
            glow(canvas, contact, 7, 3, 0xfff0a0, 0.9f);
        }
        // Integer division gives three neighboring columns the same draw, so the scratch breaks
        // into dashes instead of single dots.
        for (int x = 12; x < 50; ++x) // the scratch itself
            if (chance(x / 3, frame, 5) > 0.4f)
                canvas.paint(x, 15, 0xfffce0);
    });
}
