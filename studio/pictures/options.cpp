// The choices before a game: its mode, the saved game, the difficulty.

#include "Buttons.h"
#include "Fonts.h"
#include "Painter.h"
#include "PlayerShip.h"
#include "Worlds.h"
#include "sheet_options.h"

using namespace sheets::options;

namespace {
// The game turns the chosen entry blue and dims the others: what is to shine then has to be nearly white.
const Ramp silver{0xa8b0ba, 0xc4cad2, 0xdce0e6, 0xf0f2f6, 0xffffff, 0xffffff},
    rim{0x444a58, 0x6c7484, 0x8c94a4, 0xa8b0be, 0xd0d6de, 0xffffff, 0xffffff};

void heading(Canvas& canvas, std::string_view text, const Lettering& letters) {
    writeMetal(canvas, (canvas.width() - widthOf(text, letters)) / 2, 3, text, letters,
               {.face = &ramps::hull, .rim = &ramps::hull, .bevel = 2, .outline = 0x0a0a24, .depth = 3});
}

void title(Canvas& canvas, std::string_view text, int left, int top, const Lettering& letters) {
    write(canvas, left + 1, top + 1, text, 0xffffff, letters); // cut into the plate
    write(canvas, left, top, text, 0x0c0e24, letters);
}

// A picture in a well at the left, the word beside it.
void entry(Canvas& canvas, std::string_view text, const Model& emblem, const Pose& pose = {}) {
    button(canvas, rim, silver);
    float middle = static_cast<float>(canvas.height()) / 2;
    canvas.disc(24, middle, 11, 0x0c1024);
    canvas.disc(24, middle, 10, 0x283058);
    canvas.disc(25, middle + 1, 9, 0x1c2248);
    Canvas picture(48, canvas.height());
    draw(picture, emblem, {.pose = pose});
    picture.outline(0x0a0a1c);
    canvas.stamp(picture, 0, 0);
    constexpr Lettering letters{13, 16, 4, 2};
    title(canvas, text, 40 + (150 - widthOf(text, letters)) / 2, 7, letters);
}

Model paperPlane() {
    Model plane;
    auto paper = [](float light) {
        return Material{.ramp = ramps::white, .shine = 0, .dither = 0, .relief = [=](Vec3) { return light; }};
    };
    plane.add(plate({{12, 6}, {-12, 2}, {-5, -2}}, 3, 0.6f), paper(0.35f));
    plane.add(plate({{12, 6}, {-5, -2}, {-7, -9}}, 0, 0.6f), paper(-0.25f));
    plane.add(plate({{12, 6}, {-3, -2}, {5, -9}}, 2, 0.6f), paper(0.15f));
    return plane;
}

Model toyRocket() {
    Model rocket;
    Material body = polished(ramps::hull);
    body.markings = [](Vec3 p) { return p.x > 4 || std::fabs(p.x + 4) < 1 ? &ramps::red : nullptr; };
    rocket.add(aboveAndBelow(plate({{-2, 2}, {-8, 8}, {-11, 8}, {-8, 2}}, 0, 1)), polished(ramps::yellow));
    rocket.add(lathe({{-8, 0}, {-8, 3}, {-3, 4.6f}, {3, 4.4f}, {8, 2.4f}, {11.5f, 0}}), body);
    rocket.add(sphere({1, 0.6f, 4}, 1.9f), polished(ramps::glass));
    rocket.add(capsule({-12, 0, 0}, {-8.5f, 0, 0}, 0.5f, 2.4f), glowing(ramps::fire));
    return rocket;
}

Model grinningSkull() {
    Model skull;
    Material bone{.ramp = ramps::bone, .shine = 0.5f, .dither = 0};
    static const Ramp& dark = ramps::iron;
    bone.markings = [](Vec3 p) { // sockets, nose, teeth
        float x = std::fabs(p.x);
        return length(x - 3.8f, p.y - 1) < 2.6f || (x < 1.1f && p.y > -3.6f && p.y < -1.4f)
                       || (p.y < -5.4f && std::fabs(std::remainder(x, 2.0f)) > 0.6f)
                   ? &dark
                   : nullptr;
    };
    skull.add(ellipsoid({0, 2.6f, 0}, {8.6f, 7.4f, 7}), bone);
    skull.melt(2, box({0, -4.6f, 1}, {5, 3.8f, 4}, 1), bone);
    skull.add(leftAndRight(sphere({3.8f, 1, 5.6f}, 1.1f)), glowing(ramps::red));
    return skull;
}

// A memory card with a label that shows the ship.
void memoryCard(Canvas& canvas, Vec2 at) {
    Model card;
    card.add(plate({{-13, 17}, {9, 17}, {13, 13}, {13, -17}, {-13, -17}}, 0, 3, 1), polished(ramps::iron));
    card.add(box({0, -1, 3}, {10, 9, 0.6f}, 0.3f), dull(ramps::blue));
    for (float x : {-8.0f, -4.0f, 0.0f, 4.0f, 8.0f})
        card.add(box({x, -13.6f, 3}, {1.3f, 2.4f, 0.6f}, 0.2f), polished(ramps::gold));
    card.add(playerShipModel(), rolled(14).then(sized(0.34f)).then(moved(0.5f, -1, 9)));
    draw(canvas, card, {.pose = swung(14).then(turned(7)), .origin = at});
}

void coins(Canvas& canvas, Vec2 at) {
    Material gold = polished(ramps::gold);
    gold.relief = [](Vec3 p) { // milled rim and a star
        float away = length(p.x, p.y), angle = std::atan2(p.y, p.x);
        return away > 7.6f ? 0.12f : away < 3.4f + std::cos(angle * 5 - pi / 2) * 1.9f ? 0.26f : -0.1f;
    };
    Model coin;
    coin.add(cylinder({0, 0, -1.4f}, {0, 0, 1.4f}, 9.4f), gold);
    Model four;
    constexpr Vec2 places[] = {{-8, 7}, {7, 10}, {-5, -9}, {10, -6}};
    for (int i = 0; i < 4; ++i)
        four.add(coin, turned(static_cast<float>(i) * 40)
                           .then(swung(i % 2 ? 24 : -20))
                           .then(rolled(18))
                           .then(moved(places[i].x, places[i].y, static_cast<float>(i) * 4)));
    draw(canvas, four, {.origin = at});
}

void mode(Canvas& canvas, std::string_view name, std::string_view motto, void (*emblem)(Canvas&, Vec2)) {
    button(canvas, rim, silver);
    Canvas picture(canvas.width(), canvas.height());
    emblem(picture, {34, 28});
    picture.outline(0x0a0a1c);
    canvas.stamp(picture, 0, 0);
    constexpr Lettering letters{13, 17, 4, 2}, small{6, 8, 2, 1};
    int middle = 125;
    title(canvas, name, middle - widthOf(name, letters) / 2, 11, letters);
    int left = middle - widthOf(motto, small) / 2;
    write(canvas, left, 36, motto, 0x20243c, small);
}

void arrowSign(Canvas& canvas, int step) {
    float push = static_cast<float>(step) * 2.5f;
    Model sign;
    std::vector<Vec2> chevron{{-13, 22}, {-3, 22}, {12, 0}, {-3, -22}, {-13, -22}, {-3, 0}};
    sign.add(plate(chevron, 0, 4, 3), {.ramp = ramps::gold, .shine = 1, .mirror = 0.3f, .dither = 0.2f});
    draw(canvas, sign, {.origin = {14 + push, 25}, .exposure = static_cast<float>(step) * 0.12f - 0.1f});
    canvas.outline(0x1c0c1c);
}

// The saved game on a flight computer: wells for the icons that the game puts in, a dark line for the score.
void panel(Canvas& canvas) {
    button(canvas, ramps::hull, ramps::blue.darker(0.6f));
    auto well = [&](float x, float y, float radius) {
        canvas.disc(x, y, radius + 1.5f, 0x5c78b4);
        canvas.disc(x - 0.5f, y - 0.5f, radius + 1, 0x080c24);
        canvas.disc(x, y, radius, 0x101a40);
    };
    canvas.rectangle(70, 25, 150, 2, 0x0a1030); // the way from world to world
    canvas.rectangle(70, 27, 150, 1, 0x3c58a0);
    well(53, 26, 15);
    for (float x : {102.0f, 128.0f, 154.0f, 180.0f, 206.0f})
        well(x, 26, 11);
    write(canvas, 112, 43, "WORLDS WON", 0x90b0f0, smallLetters);
    canvas.rectangle(22, 55, 212, 22, 0x5c78b4);
    canvas.rectangle(21, 54, 212, 22, 0x060818);
    canvas.rectangle(22, 55, 211, 21, 0x0c1430);
    for (int y = 56; y < 76; y += 2)
        canvas.rectangle(22, y, 211, 1, 0x0a1028);
}

void progress(Canvas& canvas, World world, bool done) {
    paintWorld(canvas, world, {10, 10}, 9.4f);
    if (!done)
        canvas.recolor([](Rgb color, int, int) { return mix(0x0c1430, Rgb(0x5c70a8), brightness(color) * 1.1f); });
    canvas.outline(done ? 0x060818 : 0x405488);
}

void paintUnusedSlider(SpriteSheet& sheet) {
    sheet.paint(unusedSliderBar, [](Canvas& c) { button(c, ramps::hull, ramps::iron); });
    sheet.paint(unusedSliderFill, [](Canvas& c) {
        c.rows([](int y) { return ramps::glass.blend(0.9f - static_cast<float>(y) * 0.1f); });
    });
    sheet.paintEach(unusedSliderButton, [](Canvas& c, int i) {
        button(c, ramps::hull, i % 2 ? ramps::yellow : ramps::blue);
        float way = i < 2 ? -8.0f : 8.0f;
        c.polygon({{24 + way, 16.5f}, {24 - way, 8}, {24 - way, 25}}, 0xf4f8ff);
    });
}
}

void paintInto(const std::string& folder) {
    SpriteSheet sheet(all);
    sheet.paint(titleGameMode, [](Canvas& c) { heading(c, "GAME MODE", {26, 30, 7, 4}); });
    sheet.paint(titleDifficulty, [](Canvas& c) { heading(c, "DIFFICULTY", {23, 30, 7, 4}); });
    sheet.paint(modeSave, [](Canvas& c) { mode(c, "CAMPAIGN", "TAKE YOUR TIME", memoryCard); });
    sheet.paint(modeCredits, [](Canvas& c) { mode(c, "ARCADE", "FOUR COINS", coins); });

    sheet.paint(entryContinue, [](Canvas& c) {
        entry(c, "CONTINUE", playerShipModel(), rolled(14).then(sized(0.4f)).then(moved(0.5f, 0)));
    });
    sheet.paint(entryRestart, [](Canvas& c) {
        Model turn; // an arrow that bites its tail
        turn.add(ring({0, 0, 0}, {0, 0, 1}, 6, 1.7f), polished(ramps::gold));
        turn.cut(box({7, 4, 0}, {5, 4, 5}));
        turn.add(plate({{1.5f, 2}, {11, 2}, {6.5f, 8}}, 0, 1.6f), polished(ramps::gold));
        entry(c, "RESTART", turn);
    });
    sheet.paint(difficultyBeginner, [](Canvas& c) { entry(c, "BEGINNER", paperPlane(), sized(0.85f)); });
    sheet.paint(difficultyEasy, [](Canvas& c) { entry(c, "EASY", toyRocket(), turned(35)); });
    sheet.paint(difficultyNormal, [](Canvas& c) {
        entry(c, "NORMAL", playerShipModel(), rolled(54).then(turned(20)).then(sized(0.42f)).then(moved(0.5f, 0)));
    });
    sheet.paint(difficultyHard, [](Canvas& c) { entry(c, "HARD", grinningSkull()); });

    sheet.paintEach(arrow, arrowSign);
    sheet.paint(savedGamePanel, panel);
    sheet.paint(savedGameIcon, [](Canvas& c) {
        draw(c, playerShipModel(), {.pose = rolled(40).then(turned(28)).then(sized(0.52f)).then(moved(1, 0))});
        c.outline(0x060818);
    });
    struct Progress {
        World world;
        Rect open, done;
    };
    for (const Progress& icon : {Progress{World::fire, progressFireOpen, progressFireDone},
                                 {World::ice, progressIceOpen, progressIceDone},
                                 {World::water, progressWaterOpen, progressWaterDone},
                                 {World::wasteland, progressWastelandOpen, progressWastelandDone},
                                 {World::metropolis, progressMetropolisOpen, progressMetropolisDone}}) {
        sheet.paint(icon.open, [&](Canvas& c) { progress(c, icon.world, false); });
        sheet.paint(icon.done, [&](Canvas& c) { progress(c, icon.world, true); });
    }

    constexpr Rect confirm[] = {buttonConfirmP1, buttonConfirmP2, buttonConfirmP3},
                   back[] = {buttonBackP1, buttonBackP2, buttonBackP3};
    for (int i = 0; i < 3; ++i) {
        sheet.paint(confirm[i], [&](Canvas& c) { controllerButton(c, i + 1, ControllerButton::confirm); });
        sheet.paint(back[i], [&](Canvas& c) { controllerButton(c, i + 1, ControllerButton::back); });
    }
    sheet.paint(fontOptions, [](Canvas& c) {
        for (int i = 0; i < static_cast<int>(fontOrder.size()); ++i)
            c.copy(fontGlyph(fontOrder[static_cast<std::size_t>(i)], 12, 12, font12Letters), i % 10 * 13, i / 10 * 15);
        c.copy(fontGlyph('$', 12, 12, font12Letters), 5 * 13, 4 * 15);
    });
    sheet.paint(scanline, [](Canvas& c) { c.fill(0x000000); });
    paintUnusedSlider(sheet);
    sheet.save(folder, "options.png");
}
