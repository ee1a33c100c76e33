#include "parts.h"

#include "Crew.h"

using namespace sheets::opening;

namespace {
void cutOut(Canvas& canvas, const Model& model, const Look& look) {
    draw(canvas, model, look);
    canvas.outline(0x08081c);
}
}

void paintFigures(SpriteSheet& sheet) {
    // He points at what the screen shows.
    sheet.paint(figure[1], [](Canvas& canvas) {
        Model captain = captainHead(0.5f, 0.2f, -0.8f);
        captain.add(captainBody());
        captain.add(captainArm({72, -118, 12}, {92, -104, 48}, 1, swung(-24)));
        captain.add(captainArm({70, -128, -8}, {58, -172, 6}, 0.6f, turned(-100)), otherSide);
        cutOut(canvas, captain, {.pose = swung(-42).then(sized(1.18f)), .origin = {90, 72}});
    });
    // She holds her headset and listens with horror.
    sheet.paint(figure[2], [](Canvas& canvas) {
        Model operatress = operatressHead(0.7f, 0.05f, 1);
        operatress.add(operatressBody());
        operatress.add(operatressArm({60, -118, 8}, {43, -38, 22}, 0.3f, turned(80)));
        operatress.add(operatressArm({56, -122, 4}, {52, -140, 36}, 0.4f, turned(-40)), otherSide);
        cutOut(canvas, operatress, {.pose = swung(36).then(sized(1.22f)), .origin = {136, 70}});
    });
    // He waves the ship off; then the blast takes his cap.
    sheet.paint(figure[4], [](Canvas& canvas) {
        Model captain = captainHead(0.8f, 0.2f, 0.2f);
        captain.add(captainBody());
        captain.add(captainArm({86, -50, -4}, {76, 8, 14}, 0, turned(74)), otherSide);
        captain.add(captainArm({74, -122, -8}, {62, -164, 10}, 0.8f, turned(-100)));
        cutOut(canvas, captain, {.pose = swung(38).then(sized(0.78f)), .origin = {84, 50}});
    });
    sheet.paint(figure[5], [](Canvas& canvas) {
        Model captain;
        captain.add(captainHead(1, 0, 1, false), about({0, -50, 0}, turned(8)));
        captain.add(captainBody());
        captain.cut(box({-62, -70, -10}, {13, 14, 18})); // the raised arm pushes the epaulette away
        captain.add(captainArm({62, -122, -18}, {52, -164, -8}, 0.6f, turned(-100)));
        captain.add(captainArm({72, -50, 16}, {34, 18, 26}, 0.4f, turned(140)), otherSide);
        cutOut(canvas, captain, {.pose = swung(-44).then(turned(9)).then(sized(0.74f)), .origin = {42, 58}});
    });
}
