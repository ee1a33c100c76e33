// The saw and the horseshoe, which come in every section of the Wasteland world.

#include "Painter.h"
#include "Wasteland.h"
#include "sheet_wastelandenemies2.h"

using namespace sheets::wastelandenemies2;
using namespace wasteland;

namespace {
// Ten hooked teeth and five holes: the five pictures turn it by a fifth of the way from hole to hole, two teeth.
constexpr float sawStep = 360 / 5 / 5.0f;

Model saw() {
    std::vector<Vec2> teeth;
    for (float i = 0; i < 10; ++i)
        for (auto [angle, away] :
             {std::pair{1.0f, 24.8f}, {2.0f, 21.0f}, {7.0f, 17.8f}, {15.0f, 17.6f}, {27.0f, 21.6f}})
            teeth.push_back({std::cos(radians(i * 36 + angle)) * away, std::sin(radians(i * 36 + angle)) * away});
    Material disc = steel;
    disc.relief = [](Vec3 p) { // whetted rims, and the rings that grinding leaves
        float away = length(p.x, p.y);
        return (away > 19.4f ? 0.16f : -0.08f) + std::sin(away * 2.6f) * 0.06f;
    };
    disc.markings = [](Vec3 p) { return clouds3(p / 4.4f, 2, 8) > 0.6f && length(p.x, p.y) < 19 ? &oxide : nullptr; };
    Material hub = painted(hazard, 0.7f);
    hub.markings = [](Vec3 p) { return cellOf(std::atan2(p.y, p.x) / radians(36) + 10) & 1 ? &gunmetal : nullptr; };
    Model model;
    model.add(plate(teeth, 0, 1.5f, 0.6f), disc);
    model.cut(around(cylinder({14.4f, 0, -9}, {14.4f, 0, 9}, 2.7f), 5, 18));
    return model.add(cone({0, 0, 0}, {0, 0, 4.6f}, 11.6f, 9.6f), hub)
        .add(ring({0, 0, 4}, {0, 0, 1}, 7.4f, 1.4f), metal)
        .add(sphere({0, 0, 1}, 6.6f), dull(oxide));
}

// A magnet that rolls about its long axis, poles left.
Model magnet() {
    constexpr float bend = 16.6f, thick = 5;
    Material lacquer = painted(ramps::red, 0.7f);
    lacquer.shine = 0.8f;
    Shape bow = common(ring({5, 0, 0}, {0, 0, 1}, bend, thick), box({25, 0, 0}, {20, 30, 9}));
    return Model()
        .add(joined(bow, aboveAndBelow(cylinder({-16, bend, 0}, {6, bend, 0}, thick))), lacquer)
        .add(aboveAndBelow(cylinder({-27.5f, bend, 0}, {-13, bend, 0}, thick + 0.1f)), steel)
        .add(aboveAndBelow(ring({-13, bend, 0}, {1, 0, 0}, thick, 1.1f)), metal)
        .add(bothSides(ellipsoid({21.5f, 0, 4}, {4, 8, 3.4f})), metal) // what drives it
        .add(bothSides(ellipsoid({21.5f, 0, 5.6f}, {2, 5, 2})), glowing(acid));
}

// How far it has rolled in each picture, and how far its middle lies below that of the picture: it swings about a line
// between its arms. The game's hit boxes know both.
struct Tumble {
    float roll, below;
};
constexpr Tumble tumbles[] = {{31, 4.6f}, {60, 3.6f}, {78, 2}, {90, 0}, {96, -3}, {109, -3.6f}, {137, -6.4f}};

void ringShot(Canvas& canvas) { // as high as the magnet's opening was when it left
    float width = static_cast<float>(canvas.width()), height = static_cast<float>(canvas.height());
    float thick = std::min(3.3f, height / 2);
    enemyShot(canvas, shots::magenta, thick * 1.2f, [&](float x, float y) {
        float nearest = 99;
        for (float angle = 0; angle < 360; angle += 3)
            nearest = std::min(nearest, length(x - width / 2 - std::cos(radians(angle)) * (width / 2 - thick),
                                               y - height / 2 - std::sin(radians(angle)) * (height / 2 - thick)));
        return thick - nearest;
    });
}
}

void paintInto(const std::string& folder) {
    SpriteSheet sheet(all);
    sheet.paintEach(rotatingSaw, [](Canvas& canvas, int step) {
        place(canvas, saw(), {25, 25}, turned(sawStep * static_cast<float>(step)), ink);
    });
    sheet.paint(rotatingSawLight, [](Canvas& canvas) {
        draw(canvas, Model().add(sphere({0, 0, 0}, 5), glowing(ramps::fire)));
        canvas.halo(0xff8020, 2.5f, 0.8f);
    });
    sheet.paintEach(rotatingSawShot, [](Canvas& canvas, int step) {
        enemyShot(canvas, {7.5f, 7.5f}, 7.5f, shots::magenta, static_cast<float>(step) / 2);
    });
    sheet.paintEach(horseshoe, [](Canvas& canvas, int step) {
        const Tumble& tumble = tumbles[step];
        place(canvas, magnet(), {29, static_cast<float>(canvas.height()) / 2 + tumble.below}, rolled(tumble.roll), ink);
    });
    sheet.paintEach(horseshoeShot, [](Canvas& canvas, int) { ringShot(canvas); });
    sheet.save(folder, "wastelandenemies2.png");
}
