#include "parts.h"

using namespace sheets::planetenemies;
using namespace planet;

namespace {
// The strike is drawn 1.5 times as wide and twice as high. It falls out of the upper edge and fills its picture down to
// the tip, for all of it kills.
void paintBeam(Canvas& canvas, int step) {
    float high = static_cast<float>(canvas.height()), seed = static_cast<float>(step) * 17;
    float thick = step == 7 ? 7.6f : 10.7f;
    enemyShot(canvas, shots::toxic, thick, [=](float x, float y) {
        float jag = noise(y / 7, seed, 3) - 0.5f, sway = (noise(y / 13, seed, 9) - 0.5f) * (step == 7 ? 7.0f : 2.6f);
        float tip = ramped(high, high - 9, y), torn = step == 7 ? noise(y / 5, 2, 7) * 3 : 0;
        return thick * std::sqrt(tip) + jag * 2.4f - torn - std::fabs(x - 10 - sway * tip);
    });
}

// The burst that it hangs from: half a star with rays that reach the edges of the picture.
void paintFlash(Canvas& canvas, int step) {
    float wide = static_cast<float>(canvas.width()) / 2, high = static_cast<float>(canvas.height());
    float deepest = std::min(wide, high) * 0.8f;
    enemyShot(canvas, shots::toxic, deepest, [=](float x, float y) {
        float dx = (x - wide) / wide, dy = y / high, angle = std::atan2(dy, dx);
        float ray = std::fabs(std::fmod(angle / pi * 7 + 0.5f, 1.0f) - 0.5f) * 2;
        float reach = 1.04f - 0.24f * ray - 0.06f * chance(cellOf(angle / pi * 7 + 0.5f), step);
        float away = std::pow(std::pow(std::fabs(dx), 4.0f) + std::pow(dy, 4.0f), 0.25f); // all but its corners
        return (reach - away) * deepest;
    });
}

// Seen through the window of the case: the game raises it by stretching, so only its head differs.
void paintCharge(Canvas& canvas, int full) {
    for (int y = 0; y < 30; ++y)
        for (int x = 0; x < 15; ++x) {
            float side = std::fabs(static_cast<float>(x) - 7) / 7.5f;
            float light = full ? 1.1f - side * 0.4f : 0.5f - side * side * 0.35f;
            canvas.put(x, y, pixelOf(y < 2 ? Rgb(0xffffff) : coreLight.pick(light, x, y, 0)));
        }
}

void paintCase(Canvas& canvas) {
    Model body;
    body.add(leftAndRight(capsule({8.8f, -19, 0}, {8.8f, 12, 0}, 1.5f, 1.5f)), trim); // the tube's frame
    body.add(box({0, 13, 0}, {9.6f, 3.6f, 8}, 2), armour);
    body.add(box({0, 11.2f, 1}, {9.8f, 1.2f, 8}, 0.6f), shell(50));
    body.add(leftAndRight(limb({{4, 15, 2}, {6, 17, 2}, {5, 19.6f, 2}}, 1.9f, 1)), trim); // prongs
    body.add(sphere({0, 15, 5}, 2.4f), glowing(coreLight));
    draw(canvas, body);
    canvas.rectangle(4, 13, 2, 22, 0xffffff, 0.35f); // a gleam on the glass
}
}

void paintEmitter(SpriteSheet& sheet) {
    sheet.paintEach(columnFlash, paintFlash);
    sheet.paintEach(columnBeam, paintBeam);
    sheet.paintEach(emitterCharge, paintCharge);
    sheet.paint(emitterCase, paintCase);
}
