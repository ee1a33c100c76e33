#include "parts.h"

#include "Crew.h"
#include "Portraits.h"

using namespace sheets::opening;

namespace {
constexpr Rgb rim = 0x08081c;
}

void paintFigures(SpriteSheet& sheet) {
    // He points at what the screen shows.
    sheet.paint(figure[1], [](Canvas& canvas) {
        Model captain = captainBody();
        captain.add(captainArm({70, -120, 12}, {74, -100, 40}, 1, swung(30).then(turned(10))));
        captain.add(captainArm({70, -128, -8}, {58, -172, 6}, 0.6f, turned(-100)), otherSide);
        draw(canvas, captain, {.pose = swung(-42).then(sized(1.18f)), .origin = {90, 72}});
        Sketch sketch(canvas, {-25, 18}, 0.55f, 18);
        captainHead(sketch, {2.5f, 0});
        canvas.outline(rim);
    });
    // She holds her headset and listens with horror.
    sheet.paint(figure[2], [](Canvas& canvas) {
        Look look{.pose = swung(36).then(sized(1.22f)), .origin = {136, 70}};
        Sketch sketch(canvas, {24, 10}, 0.6f, -14);
        operatressNeck(sketch);
        Model operatress = operatressBody();
        operatress.add(operatressArm({56, -122, 4}, {52, -140, 36}, 0.4f, turned(-40)), otherSide);
        draw(canvas, operatress, look);
        operatressHead(sketch, {-2.5f, 0});
        draw(canvas, operatressArm({60, -118, 8}, {56, -34, 22}, 0.3f, turned(84)), look);
        canvas.outline(rim);
    });
    // He waves the ship off; then the blast takes his cap.
    sheet.paint(figure[4], [](Canvas& canvas) {
        Model captain = captainBody();
        captain.cut(box({-68, -72, -10}, {12, 14, 18})); // the raised arm pushes that epaulette away
        captain.add(captainArm({86, -50, -4}, {76, 8, 14}, 0, turned(74)), otherSide);
        captain.add(captainArm({74, -122, -8}, {62, -164, 10}, 0.8f, turned(-100)));
        draw(canvas, captain, {.pose = swung(38).then(sized(0.78f)), .origin = {84, 50}});
        Sketch sketch(canvas, {10, 13}, 0.365f, -18);
        captainHead(sketch, {-2.5f, 0});
        canvas.outline(rim);
    });
    sheet.paint(figure[5], [](Canvas& canvas) {
        Look look{.pose = swung(-44).then(turned(9)).then(sized(0.74f)), .origin = {42, 58}};
        Model captain = captainBody();
        captain.cut(box({-62, -70, -10}, {13, 14, 18})); // this one as well
        captain.add(captainArm({62, -122, -18}, {52, -164, -8}, 0.6f, turned(-100)));
        draw(canvas, captain, look);
        Sketch sketch(canvas, {-32, 20}, 0.35f, 18);
        captainHead(sketch, {2.5f, 0}, false);
        Model arm;
        arm.add(captainArm({75, -50, 16}, {39, 27, 26}, 0.2f, turned(168)), otherSide);
        draw(canvas, arm, look);
        canvas.outline(rim);
    });
}
