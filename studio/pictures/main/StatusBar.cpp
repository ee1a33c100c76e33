/*
 * Draws the strip at the top of the screen with its weapon buttons, gauges and icons, the enemy
 * life bars, and the parts of the pause screen. The helpers mostly render a small model for the
 * frame and then overwrite its inside with exact pixels, so their order matters. One function at
 * the end assigns the helpers to places on the sheet and passes the state to show, such as
 * selected, full or alarm. Paired states share one helper, which keeps their shapes aligned when
 * one replaces the other.
 */
#include "parts.h"

#include "PlayerShip.h"

using namespace sheets::main;

namespace {
// Rows of the strip at the top of the screen, from above; the last one is the line under which the game is played.
Rgb barRow(int y) {
    // The edge rows are tested first, which leaves rows 2 to 36 for the plate. These fall into
    // bands of six rows, so row 20 gets step 3; the last band has only five rows because row 37
    // belongs to the lower edge.
    constexpr int bottom = 40;
    if (y == bottom)
        return 0x060818;
    if (y == bottom - 1)
        return 0x4c78b8;
    if (y == bottom - 2)
        return 0x24427c;
    if (y == bottom - 3)
        return 0x0a1230;
    if (y == 0)
        return 0x5c7cac;
    if (y == 1)
        return 0x34507c;
    static const Ramp plate{0x253c68, 0x20345c, 0x1b2c50, 0x172546, 0x13203c, 0x101a34};
    return plate.step((y - 2) / 6);
}

enum class Symbol { straight, rear, seeker, spiral };

// Builds the button in three layers: a raised frame, a shaded face of 22 by 22 pixels, and the
// symbol. Selection changes only colors and strength, never the geometry.
void weaponButton(Canvas& canvas, Symbol symbol, bool selected) {
    Model frame;
    const Ramp& rim = selected ? ramps::gold : ramps::steel;
    // The inner box sits 4 higher than the outer one, so it cuts a recess down to half depth
    // instead of a hole and leaves a ridge 3.2 wide.
    frame.add(without(box({0, 0, 0}, {15, 15, 4}, 2), box({0, 0, 4}, {11.8f, 11.8f, 4}, 1)),
              {.ramp = rim, .shine = 0.7f, .dither = 0});
    draw(canvas, frame, {.shadows = false, .exposure = selected ? 0.1f : -0.14f});
    for (int y = 4; y < 26; ++y)
        for (int x = 4; x < 26; ++x) {
            static const Ramp lit{0x0c1c58, 0x103078, 0x1848a0, 0x2468c8}, dark{0x0a0e20, 0x10172e, 0x17203c, 0x1e2a4a};
            canvas.put(x, y, pixelOf((selected ? lit : dark).pick(1 - static_cast<float>(y - 4) / 22, x, y, 0.9f)));
        }
    // Symbols stand in the upper two thirds: the level covers the rest.
    Canvas picture(22, 22);
    const Ramp& light = selected ? shots::player : ramps::steel;
    auto head = [&](float x, float y, int direction) { // a bolt's blunt head and the tail behind it
        // Thirteen discs run back from the head, shrinking from radius 3.8 to 0.4 and dimming from
        // 0.95 to 0.4. A direction of 1 puts the tail on the left, -1 on the right.
        for (int i = 0; i < 13; ++i) {
            float back = static_cast<float>(i) / 12;
            picture.disc(x - static_cast<float>(direction * i), y, 3.4f * (1 - back * back) + 0.4f,
                         light.blend(0.95f - back * 0.55f));
        }
        // Comes last, or the discs of the tail would cover the white core.
        picture.disc(x, y, 1.6f, 0xffffff);
    };
    if (symbol == Symbol::straight) {
        head(17, 7, 1);
        head(10, 12, 1);
    } else if (symbol == Symbol::rear) {
        head(18, 5, 1);
        head(4, 12, -1);
    } else if (symbol == Symbol::seeker) {
        for (int i = 0; i < 30; ++i) { // a shot that curves into its target
            float t = static_cast<float>(i) / 29;
            // The path is a parabola from (1, 15) to (15, 4): flat at first, then steeper, while
            // the shot grows and brightens towards the target ring.
            picture.disc(1 + t * 14, 15 - 11 * t * t, 0.8f + t * 1.6f, light.blend(0.3f + t * 0.6f));
        }
        shockRing(picture, {15.5f, 5.5f}, 5, 5, 2, light.step(4), 1);
        picture.disc(15.5f, 5.5f, 2, 0xffffff);
    } else {
        for (int arm = 0; arm < 3; ++arm)
            for (int i = 0; i < 40; ++i) { // three arms of a whirl
                // The arms start a third of a turn apart, and each turns 2.6 radians while moving
                // outwards. The sine is subtracted because rows count downwards.
                float t = static_cast<float>(i) / 39, angle = t * 2.6f + static_cast<float>(arm) * 2 * pi / 3;
                picture.disc(11 + std::cos(angle) * t * 9, 9 - std::sin(angle) * t * 8, 0.9f + t * 0.9f,
                             light.blend(1 - t * 0.5f));
            }
        picture.disc(11, 9, 2, 0xffffff);
    }
    // The symbol has a canvas of its own, exactly as large as the face, so it cannot spill over
    // the frame and can be dimmed as a whole.
    canvas.stamp(picture, 4, 4, selected ? 1 : 0.85f);
}

// Only "MAX" is written as letters. For other texts just the length counts: each character becomes
// one upright mark, whatever it is.
void pip(Canvas& canvas, std::string_view text, const Ramp& ramp) {
    Model plateModel;
    float half = static_cast<float>(canvas.width()) / 2;
    plateModel.add(box({0, 0, 0}, {half - 0.6f, 6.9f, 2}, 1.5f), {.ramp = ramp, .shine = 0.4f, .dither = 0});
    draw(canvas, plateModel, {.shadows = false});
    canvas.outline(0x080818);
    if (text == "MAX") {
        write(canvas, 4, 4, text, 0x2a1008, {7, 8, 2, 1});
        write(canvas, 4, 3, text, 0xffffff, {7, 8, 2, 1});
    } else {
        for (std::size_t i = 0; i < text.size(); ++i) { // upright marks
            // Centers the marks at a spacing of 4: one mark starts at column 6, two start at 4 and
            // 8.
            int x = 7 - static_cast<int>(text.size()) * 2 + static_cast<int>(i) * 4 + 1;
            // The dark rectangle is one column wider and one row lower, so a shadow remains to the
            // right of and below the white mark.
            canvas.rectangle(x, 4, 3, 8, 0x101830);
            canvas.rectangle(x, 3, 2, 8, 0xffffff);
        }
    }
}

// Frame with a dark slot from column 4 to 90; empty and full share every pixel of it.
void boostGauge(Canvas& canvas, int fullness) {
    Model frame;
    frame.add(box({0, 0, 0}, {47.4f, 9.6f, 4}, 3), {.ramp = ramps::steel, .shine = 0.5f, .dither = 0});
    draw(canvas, frame, {.shadows = false});
    canvas.rectangle(3, 3, 89, 14, 0x141a34);
    canvas.rectangle(4, 4, 87, 12, 0x060816);
    for (int x = 4; x < 91; ++x)
        for (int y = 5; y < 15; ++y) {
            // Every eighth column is a gap, from column 11 to 83, which divides the slot into
            // eleven cells of seven columns.
            bool gap = (x - 4) % 8 == 7;
            float round = 1 - std::fabs(static_cast<float>(y) - 8.5f) / 7;
            // A fullness of 0 is the empty gauge, 1 the charged one, and anything higher the same
            // charge made brighter.
            if (fullness == 0)
                canvas.paint(x, y, gap ? 0x060816 : mix(Rgb(0x101832), 0x1c2c50, round));
            else {
                static const Ramp charge{0x8c1c10, 0xd84c10, 0xfc9420, 0xffd850, 0xfff8c0, 0xffffff};
                float along = static_cast<float>(x - 4) / 87;
                // Brightness rises towards the middle rows and to the right. On row 8 of the last
                // column it reaches about 0.76, and the extra 0.3 of the brighter state lifts it
                // to about 1.06.
                canvas.paint(x, y,
                             gap ? Rgb(0x64180c)
                                 : charge.pick(round * 0.55f + along * 0.25f + (fullness > 1 ? 0.3f : 0), x, y, 0.4f));
            }
        }
}

// A thermometer whose liquid lies in front of the glass, at depth 3, so that it is not hidden
// inside. Alarm turns the glass white, raises the exposure and outlines the icon in the liquid's
// color.
void temperatureIcon(Canvas& canvas, const Ramp& ramp, bool alarm, bool cold) {
    Model model;
    Material glass{.ramp = alarm ? ramps::white : ramps::steel, .shine = 0.8f, .dither = 0};
    model.add(capsule({0, 9.5f, 0}, {0, -7, 0}, 3.6f, 3.6f), glass);
    model.add(sphere({0, -8, 0}, 6), glass);
    // Model heights count upwards: the cold column ends at -1, just above the bulb, the hot one at
    // 8, near the top of the tube.
    model.add(capsule({0, cold ? -1.0f : 8, 3}, {0, -7, 3}, 1.5f, 1.5f),
              {.ramp = ramp, .shine = 0.4f, .glow = 0.6f, .dither = 0});
    model.add(sphere({0, -8, 3}, 3.8f), {.ramp = ramp, .shine = 1, .glow = 0.4f, .dither = 0});
    draw(canvas, model, {.shadows = false, .exposure = alarm ? 0.25f : 0});
    canvas.outline(alarm ? ramp.step(4) : Rgb(0x080818));
}

// The slot is given in canvas pixels and must lie centered on the canvas, because the model is
// built around the middle and its ends are mirrored from the right one.
void lifeBar(Canvas& canvas, Rect slot, const Ramp& metal, int teeth) {
    float half = static_cast<float>(canvas.width()) / 2, middle = static_cast<float>(canvas.height()) / 2;
    // Moves pixel columns into model space, where 0 is the middle: in a canvas 418 wide, a slot at
    // 19 with width 380 runs from -190 to 190.
    float left = slot.x - half, right = slot.x + slot.width - half, tall = slot.height / 2;
    Model frame;
    Material steel{.ramp = metal, .shine = 0.8f, .dither = 0.15f};
    // Cuts a groove one unit wide every 20 units, mirrored about the middle. As 1000 is a multiple
    // of 20 it does not shift the pattern: 40.5 leaves 0.5 and lies in a groove.
    steel.relief = [=](Vec3 p) { return std::fmod(std::fabs(p.x) + 1000, 20.0f) < 1 ? -0.2f : 0.0f; };
    frame.add(box({(left + right) / 2, 0, 0}, {(right - left) / 2 + 5, tall + 3, 3}, 1.5f), steel);
    for (int i = 0; i < teeth; ++i) { // horns at both ends
        // The first horn ends one unit inside the canvas edge; each further one is 4 shorter and
        // starts 8 closer to the middle.
        float reach = half - 1 - static_cast<float>(i) * 4;
        frame.add(leftAndRight(aboveAndBelow(
                      plate({{right - 2 - static_cast<float>(i) * 8, tall}, {reach, middle - 0.5f}, {right + 4, 0}}, -1,
                            1.6f, 0.5f))),
                  steel);
    }
    frame.add(leftAndRight(sphere({right + 4, 0, 2}, 3.2f)),
              {.ramp = ramps::red, .shine = 1.2f, .glow = 0.3f, .dither = 0});
    draw(canvas, frame, {.shadows = false});
    canvas.outline(0x080410);
    // Written after the model and its outline, so the slot is exactly as large as asked, with a
    // darker top row as the shadow of the rim.
    for (int y = 0; y < static_cast<int>(slot.height); ++y)
        for (int x = 0; x < static_cast<int>(slot.width); ++x)
            canvas.put(static_cast<int>(slot.x) + x, static_cast<int>(slot.y) + y,
                       pixelOf(y == 0 ? 0x080410 : 0x180c1c));
}

void lifeFill(Canvas& canvas) {
    static const Ramp health{0xc81c20, 0xe84818, 0xfc8c18, 0xfcc828, 0xd8e838, 0x70d840};
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            // Color depends on the column alone, from red at the left to green at the right.
            Rgb color = health.blend(static_cast<float>(x) / static_cast<float>(canvas.width()));
            // Runs from 0 on the top row to 1 on the bottom row, so the canvas needs at least two
            // rows. In a bar of 8 rows, the first two fall under 0.2 and form the highlight.
            float down = static_cast<float>(y) / static_cast<float>(canvas.height() - 1);
            canvas.put(x, y, pixelOf(down < 0.2f ? mix(color, 0xffffff, 0.55f) : color * (1.08f - down * 0.45f)));
        }
}
}

void paintStatusBar(SpriteSheet& sheet) {
    sheet.paint(statusBarMiddle, [](Canvas& c) { c.rows(barRow); });
    sheet.paint(statusBarEnd, [](Canvas& c) {
        c.rows(barRow);
        // Stops at row 37, so the light line and the dark bottom rows of the strip run on beneath
        // the plate.
        for (int y = 0; y < 38; ++y) // a bolted end plate
            for (int x = 0; x < 6; ++x)
                c.put(x, y,
                      pixelOf(ramps::steel.darker(0.6f).pick(x == 0   ? 0.75f
                                                             : x == 5 ? 0.05f
                                                                      : 0.5f - static_cast<float>(y) / 120,
                                                             x, y, 0.3f)));
        for (int y : {5, 31}) {
            c.disc(3, static_cast<float>(y), 1.5f, 0x101828);
            c.put(2, y - 1, pixelOf(0xc8d8ec));
        }
    });
    sheet.paint(livesIcon, [](Canvas& c) {
        draw(c, playerShipModel(),
             {.pose = rolled(12).then(sized(0.42f)), .origin = {12, 5.4f}, .shadows = false, .exposure = 0.06f});
        write(c, 26, 3, "X", 0xd8e4f4, {5, 5, 1, 1});
    });

    // Ties both states of a button to its symbol, so that they cannot be mixed up in the list
    // below.
    struct Button {
        Rect plain, selected;
        Symbol symbol;
    };
    for (const Button& button : {Button{weaponButtonStraight, weaponButtonStraightSelected, Symbol::straight},
                                 {weaponButtonRear, weaponButtonRearSelected, Symbol::rear},
                                 {weaponButtonSeeker, weaponButtonSeekerSelected, Symbol::seeker},
                                 {weaponButtonSpiral, weaponButtonSpiralSelected, Symbol::spiral}}) {
        // The callbacks hold button by reference, so they have to run inside paint and not after
        // the loop has moved on.
        sheet.paint(button.plain, [&](Canvas& c) { weaponButton(c, button.symbol, false); });
        sheet.paint(button.selected, [&](Canvas& c) { weaponButton(c, button.symbol, true); });
    }
    sheet.paint(weaponLevel1, [](Canvas& c) { pip(c, "I", ramps::blue); });
    sheet.paint(weaponLevel2, [](Canvas& c) { pip(c, "II", ramps::green); });
    sheet.paint(weaponLevel3, [](Canvas& c) { pip(c, "MAX", ramps::red); });

    sheet.paint(boostGaugeEmpty, [](Canvas& c) { boostGauge(c, 0); });
    sheet.paint(boostGaugeFull[0], [](Canvas& c) { boostGauge(c, 1); });
    sheet.paint(boostGaugeFull[1], [](Canvas& c) { boostGauge(c, 2); });

    sheet.paint(temperatureFrame, [](Canvas& c) {
        Model frame;
        frame.add(box({0, 0, 0}, {74, 9.8f, 4}, 3), {.ramp = ramps::steel, .shine = 0.5f, .dither = 0});
        draw(c, frame, {.shadows = false});
        // Opens a window of 145 by 14 pixels in the frame. The scale marks must follow, or this
        // would erase them too.
        for (int x = 2; x < 147; ++x)
            for (int y = 3; y < 17; ++y)
                c.erase(x, y);
        for (int i = -6; i <= 6; ++i) { // scale marks over the bar
            int x = 74 + i * 11;
            // Marks stand on the window's bottom row, 11 columns apart from 8 to 140. The middle
            // one fills the full height, every third one is 5 high and the others 3.
            int deep = i == 0 ? 14 : i % 3 == 0 ? 5 : 3;
            Rgb color = i == 0 ? Rgb(0xffffff) : i < 0 ? Rgb(0x70b8ff) : Rgb(0xff9060);
            c.rectangle(x, 17 - deep, 1, deep, color, i == 0 ? 0.9f : 0.8f);
        }
    });
    sheet.paint(temperatureBar, [](Canvas& c) {
        c.rows([](int y) {
            // Two rows at 0.8, three at full white, then 0.05 less per row from 0.95 on: row 10
            // gets 0.7.
            return ramps::white.blend(y < 2 ? 0.8f : y < 5 ? 1 : 0.95f - static_cast<float>(y - 5) * 0.05f);
        });
    });
    for (int i = 0; i < 2; ++i) {
        // Index 1 is the alarm version in both pairs.
        sheet.paint(temperatureIconCold[i], [&](Canvas& c) { temperatureIcon(c, ramps::blue, i == 1, true); });
        sheet.paint(temperatureIconHot[i], [&](Canvas& c) { temperatureIcon(c, ramps::red, i == 1, false); });
    }

    for (auto [place, text] : {std::pair{lifeBarCaptionBoss, "ENEMY"},
                               {lifeBarCaptionCore, "THE CORE"},
                               {lifeBarCaptionMaster, "THE MASTER"}})
        sheet.paint(place, [text = text](Canvas& c) {
            // The dark copy goes first, one pixel right and down, and serves as a shadow for the
            // light text.
            write(c, 1, 1, text, 0x280818);
            write(c, 0, 0, text, 0xffe8d0);
        });
    sheet.paint(lifeBarFrame, [](Canvas& c) { lifeBar(c, {19, 7, 380, 4}, ramps::steel, 1); });
    sheet.paint(lifeBarFrameMaster, [](Canvas& c) { lifeBar(c, {10, 5, 380, 8}, ramps::gold, 2); });
    sheet.paint(lifeBarFill, lifeFill);
    sheet.paint(lifeBarFillMaster, lifeFill);

    // Pause screen
    constexpr Metal print = flatLetters(ramps::hull, 0x0c0c28, 0);
    // Goes straight to the sheet's picture at fixed coordinates, columns and rows 2 to 31, so no
    // other place may overlap this area.
    sheet.picture().rectangle(2, 2, 30, 30,
                              0xffffff); // one pixel more all around: no edge may show when it is stretched
    sheet.paint(scanline, [](Canvas& c) { c.fill(0x000000); });
    sheet.paint(pauseLabel, [&](Canvas& c) { writeMetal(c, 1, 4, "PAUSE", {10, 14, 3, 1}, print); });
    sheet.paint(scanlinesTitle, [&](Canvas& c) { writeMetal(c, 1, 4, "SCANLINES", {10, 14, 3, 1}, print); });
    sheet.paintEach(levelBar, [](Canvas& c, int lit) { // a column of lamps in a frame
        Model frame;
        frame.add(box({0, 0, 0}, {8.4f, 17.4f, 4}, 2), {.ramp = ramps::steel, .shine = 0.5f, .dither = 0});
        draw(c, frame, {.shadows = false});
        c.rectangle(3, 3, 12, 30, 0x060816);
        static const Ramp on{0x0c6428, 0x24a838, 0x74e84c, 0xd8ffa0}, off{0x0c1424, 0x141e34, 0x1c2a44, 0x243450};
        // Four lit rows and one row of bare slot alternate, each lamp fading from step 3 at its
        // top to step 0. The sixth and last lamp has only three rows, 29 to 31.
        for (int y = 4; y < 32; ++y)
            for (int x = 4; x < 14; ++x)
                if ((y - 4) % 5 != 4)
                    c.put(x, y, pixelOf((lit ? on : off).step(3 - (y - 4) % 5)));
    });
    // The two arrows differ only in the sign of x, so their corners run round in opposite
    // directions.
    sheet.paint(levelArrowLeft, [](Canvas& c) {
        paintArrow(c, {{-16, 0}, {3, 13.5f}, {3, 6}, {16, 6}, {16, -6}, {3, -6}, {3, -13.5f}});
    });
    sheet.paint(levelArrowRight, [](Canvas& c) {
        paintArrow(c, {{16, 0}, {-3, 13.5f}, {-3, 6}, {-16, 6}, {-16, -6}, {-3, -6}, {-3, -13.5f}});
    });
}
