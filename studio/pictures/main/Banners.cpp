#include "parts.h"

using namespace sheets::main;

namespace {
constexpr Lettering bannerLetters{20, 30, 6, 3};
constexpr Metal bannerMetal{.face = &ramps::hull, .rim = &ramps::hull, .bevel = 2, .outline = 0x0c0c28, .depth = 2};

void banner(Canvas& canvas, std::string_view text, bool toRight, bool lit) {
    int left = toRight ? canvas.width() - widthOf(text, bannerLetters) - 4 : 2;
    writeMetal(canvas, left, 2, text, bannerLetters, bannerMetal);
    if (lit)
        canvas.recolor([](Rgb color, int, int) {
            return brightness(color) < 0.12f ? Rgb(0x3060c0) : mix(color, 0xffffff, 0.72f);
        });
}

void resultLabel(Canvas& canvas, std::string_view text) {
    constexpr Lettering letters{14, 16, 4, 2};
    static const Ramp pale{0x3c4c7c, 0x5c74a8, 0x84a0cc, 0xb0c8e4, 0xdcecfa, 0xffffff};
    writeMetal(canvas, canvas.width() - widthOf(text, letters) - 1, 2, text, letters, flatLetters(pale, 0x0c0c28, 0));
}

// Ranks are six-sided medals; the better the rank the more there is on them.
void badge(Canvas& canvas, std::string_view letter, const Ramp& metal, const Ramp& field, int wings) {
    float size = static_cast<float>(canvas.width()) / 2;
    auto hexagon = [](float radius) {
        std::vector<Vec2> corners;
        for (int i = 0; i < 6; ++i)
            corners.push_back({radius * std::cos(radians(static_cast<float>(i) * 60 + 30)),
                               radius * std::sin(radians(static_cast<float>(i) * 60 + 30))});
        return corners;
    };
    Model medal;
    for (int i = 0; i < wings; ++i) {
        float y = 10 - static_cast<float>(i) * 8;
        medal.add(leftAndRight(plate({{8, y - 5},
                                      {size - 2 - static_cast<float>(i) * 2.5f, y + 7},
                                      {size - 5 - static_cast<float>(i) * 3, y + 1},
                                      {10, y - 12}},
                                     -3, 2, 0.8f)),
                  polished(metal));
    }
    float radius = size * 0.8f;
    medal.add(without(plate(hexagon(radius), 0, 4, 1.5f), plate(hexagon(radius * 0.76f), 3, 4, 0.2f)),
              {.ramp = metal, .shine = 1, .mirror = 0.25f, .dither = 0.2f});
    Material enamel{.ramp = field, .shine = 0.3f, .dither = 0.5f};
    enamel.relief = [](Vec3 p) { return 0.12f * std::cos(std::atan2(p.y, p.x) * 12) + 0.004f * p.y; };
    medal.add(plate(hexagon(radius * 0.78f), -1, 1.5f, 0.2f), enamel);
    medal.add(around(sphere({radius * 0.9f, 0, 4}, radius * 0.07f), 6, 30),
              {.ramp = metal, .shine = 1.2f, .dither = 0});
    draw(canvas, medal, {.exposure = 0.08f});
    canvas.outline(0x0c0818);
    int height = static_cast<int>(size * 0.82f), width = static_cast<int>(size * 0.66f),
        stroke = width / 3 + (width - width / 3) % 2;
    writeMetal(canvas, (canvas.width() - width) / 2, (canvas.height() - height) / 2, letter, {width, height, stroke, 0},
               {.face = &metal, .rim = &metal, .bevel = 2, .outline = 0x100a1c, .outlineWidth = 1, .depth = 1});
}
}

void paintBanners(SpriteSheet& sheet) {
    struct Word {
        Rect plain, lit;
        std::string_view text;
        bool toRight;
    };
    for (const Word& word : {Word{bannerStage, bannerStageLit, "STAGE", true},
                             {bannerStart, bannerStartLit, "START!", false},
                             {bannerComplete, bannerCompleteLit, "COMPLETE!", false}}) {
        sheet.paint(word.plain, [&](Canvas& c) { banner(c, word.text, word.toRight, false); });
        sheet.paint(word.lit, [&](Canvas& c) { banner(c, word.text, word.toRight, true); });
    }
    sheet.paint(labelRank, [](Canvas& c) {
        writeMetal(c, (c.width() - widthOf("RANK", bannerLetters)) / 2 - 1, 2, "RANK", bannerLetters, bannerMetal);
    });
    sheet.paint(labelTime, [](Canvas& c) { resultLabel(c, "TIME:"); });
    sheet.paint(labelEnemiesDestroyed, [](Canvas& c) { resultLabel(c, "ENEMIES DOWN:"); });
    sheet.paint(labelLivesLost, [](Canvas& c) { resultLabel(c, "LIVES LOST:"); });

    sheet.paint(rankBadgeS, [](Canvas& c) { badge(c, "S", ramps::gold, ramps::crimson, 3); });
    sheet.paint(rankBadgeA, [](Canvas& c) { badge(c, "A", ramps::gold, ramps::blue, 2); });
    sheet.paint(rankBadgeB, [](Canvas& c) { badge(c, "B", ramps::hull, ramps::blue, 1); });
    sheet.paint(rankBadgeC, [](Canvas& c) { badge(c, "C", ramps::hull, ramps::green, 0); });
    sheet.paint(rankBadgeD, [](Canvas& c) { badge(c, "D", ramps::bronze, ramps::green, 0); });
    sheet.paint(rankBadgeE, [](Canvas& c) { badge(c, "E", ramps::bronze, ramps::rust, 0); });
    sheet.paint(rankBadgeF, [](Canvas& c) { badge(c, "F", ramps::rust, ramps::iron, 0); });
    for (auto [place, text] : {std::pair{rankModifierPlus, "+"}, {rankModifierMinus, "-"}})
        sheet.paint(place, [text = text](Canvas& c) {
            writeMetal(c, 1, 7, text, {24, 24, 8, 0},
                       {.face = &ramps::gold,
                        .rim = &ramps::gold,
                        .bevel = 2,
                        .outline = 0x100a1c,
                        .depth = 2,
                        .horizon = 1.2f});
        });
}
