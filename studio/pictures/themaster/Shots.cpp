// What his hands shoot: a dark rim, a magenta body and a white heart.

#include "parts.h"

using namespace master;

namespace {

// It leaves two fingertips, which are at its right edge, and drags tongues behind it.
void paintBolt(Canvas& canvas, bool bright) {
    float width = static_cast<float>(canvas.width());
    burn(
        canvas, magic,
        [&](float x, float y) {
            float across = (y - 32) / 32, round = std::sqrt(std::max(1 - across * across, 0.0f));
            float tongues = std::pow(std::fabs(std::cos(across * 7.6f + (bright ? 0.5f : -0.5f))), 0.7f);
            float front = 31 - round * 31,
                  tail = width * 0.45f + round * width * 0.27f * tongues + (1 - std::fabs(across)) * width * 0.25f;
            if (x < front || x > tail)
                return 0.0f;
            float skin = std::min({(x - front) / 5, (tail - x) / 9, 1.0f}),
                  heart = length((x - 20) / (bright ? 15 : 12), (y - 32) / (bright ? 11 : 8));
            float flow = std::cos(across * 15.2f) * 0.08f * ramped(16, 40, x);
            return 0.16f + skin * 0.36f + flow + std::max(1 - heart, 0.0f) * 0.8f - ramped(30, 80, x) * 0.2f;
        },
        0);
}

// A fan of light at the fingertips, whose rays reach up and down.
void paintMuzzleFlash(Canvas& canvas) {
    burn(
        canvas, magic,
        [](float x, float y) {
            float dx = 32 - x, dy = (y - 32) / 32, away = length(dx / 30, dy);
            float rays = std::pow(std::fabs(std::cos(std::atan2(dy, dx / 30) * 4)), 3.0f) * 0.4f + 0.62f;
            return away > rays ? 0.0f
                               : 0.18f + ramped(1, 0.75f, away / rays) * 0.34f + ramped(0.45f, 0.1f, away) * 0.7f;
        },
        0);
}

// The wave that both hands push out together; it bulges to the left, and its tail streams off in tongues.
void paintWave(Canvas& canvas, bool strong) {
    burn(
        canvas, magic,
        [=](float x, float y) {
            float across = (y - 46) / 46, bow = across * across, front = bow * 13;
            // Tongues lean away from the middle, long ones and short ones.
            float along = (y - 46) * (1 - (x - front) * 0.006f) + (strong ? 2.2f : 0), number = along / 6.2f;
            float tip = std::fabs(number - std::floor(number) - 0.5f) * 2, size = chance(cellOf(number), strong, 9);
            float tail = 33.5f - bow * bow * 13 - std::pow(bow, 8.0f) * 6 - tip * tip * (5 + size * 7);
            if (x < front || x > tail)
                return 0.0f;
            float deep = x - front, skin = std::min({deep / 4, (tail - x) / 4, 1.0f});
            float blaze = std::fabs(deep - 8) / (strong ? 6.5f : 5.5f) + bow * 0.9f;
            float flow = ramped(9, 20, deep) * ((1 - tip) * 0.16f - 0.08f);
            return 0.16f + skin * (strong ? 0.38f : 0.32f) + flow + std::max(1 - blaze, 0.0f) * 0.6f;
        },
        0);
}

void paintPalmShot(Canvas& canvas, bool bright) {
    burn(
        canvas, magic,
        [=](float x, float y) {
            float away = length(x - 6.5f, y - 6.5f) / 6.5f;
            return away > 1 ? 0.0f
                            : 0.2f + ramped(1, 0.7f, away) * (bright ? 0.38f : 0.26f) + ramped(0.5f, 0.2f, away) * 0.6f;
        },
        0);
}

// What grows at the muzzle before the beam comes.
void paintCharge(Canvas& canvas, bool rays) {
    burn(
        canvas, magic,
        [=](float x, float y) {
            float dx = x - 12, dy = y - 12, away = length(dx, dy) / 11.8f, angle = std::atan2(dy, dx);
            float edge = rays ? 0.76f + 0.24f * std::pow(std::fabs(std::cos(angle * 4)), 2.0f) : 0.9f;
            if (away > edge)
                return 0.0f;
            return 0.16f + ramped(1, 0.78f, away / edge) * 0.36f + ramped(rays ? 0.62f : 0.5f, 0.2f, away) * 0.6f;
        },
        0);
}

// Stretched sideways: every column alike.
void paintBeam(Canvas& canvas, bool thick) {
    constexpr int thin[] = {2, 3, 6, 6, 3, 2}, full[] = {3, 5, 6, 6, 5, 3};
    for (int y = 0; y < canvas.height(); ++y)
        canvas.rectangle(0, y, canvas.width(), 1, magic.step((thick ? full : thin)[y]));
}

}

void paintShots(SpriteSheet& sheet) {
    using namespace sheets::themaster;
    sheet.paint(fingerShot[0], paintMuzzleFlash);
    for (int i = 1; i < 4; ++i)
        sheet.paint(fingerShot[i], [&](Canvas& canvas) { paintBolt(canvas, i % 2 == 1); });
    sheet.paintEach(energyWave, [](Canvas& canvas, int frame) { paintWave(canvas, frame == 1); });
    sheet.paintEach(palmShot, [](Canvas& canvas, int frame) { paintPalmShot(canvas, frame == 1); });
    sheet.paintEach(suctionBall, [](Canvas& canvas, int frame) { paintCharge(canvas, frame == 1); });
    sheet.paintEach(suctionBeam, [](Canvas& canvas, int frame) { paintBeam(canvas, frame == 1); });
}
