#include "parts.h"

#include "GlassDome.h"

using namespace sheets::fire_c1;

namespace {
// Where the glass begins in this row: it bulges towards the ship.
float rimAt(float y) {
    return 2 + 30 * std::pow(std::fabs(y - 74) / 74, 2.4f);
}

void paintGlass(Canvas& canvas, int state) {
    Canvas behind(78, 140); // the wall goes on into the body, whose picture follows to the right
    paintDomeWall(behind, {1, 2}, -78);
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float px = static_cast<float>(x) + 0.5f, py = static_cast<float>(y) + 0.5f, rim = rimAt(py), in = px - rim;
            if (in < 0)
                continue;
            float across = in / (78 - rim);
            if (state == 2) { // only teeth are left in the frame
                float tooth = noise(py / 5, 2, 4) * 17 + noise(py / 2.1f, 5, 4) * 5;
                float far = std::min(py, 140 - py), upper = noise(px / 6, 3, 9) * 15;
                if (in > 5 + tooth && far > upper) { // the dusk inside closes in behind them
                    float dusk = stepped(ramped(40, 77, px), 6, x, y);
                    canvas.paint(x, y, colorOf(behind.at(x, y)), dusk);
                    continue;
                }
            }
            // The front bends the light: bright at the rim, clear in the middle, and the panes behind it towards the
            // body.
            float light = 0.2f + py / 140 * 0.6f + 0.5f * std::pow(1 - across, 5.0f);
            static const Ramp glass{0x14204c, 0x20386c, 0x345c94, 0x5488bc, 0x88bce0, 0xc8ecfc, 0xffffff};
            Rgb color = glass.pick(light * 0.75f, x, y, 0.7f);
            float streak = std::fmod(in - py * 0.12f + 60, 78.0f);
            bool shine = (streak > 66 && streak < 70) || (streak > 72 && streak < 73.5f);
            if (shine && std::fabs(py - 64) < 46)
                color = mix(color, 0xf0fcff, 0.75f);
            color = mix(color, colorOf(behind.at(x, y)), std::pow(across, 3.0f)); // meets the body
            canvas.paint(x, y, color, 0.55f + 0.45f * softly(0.2f, 1, across));
            bool rib = std::fabs(across - 0.36f) < 0.012f || std::fabs(across - 0.7f) < 0.016f;
            if (rib)
                canvas.paint(x, y, 0x1c2c54);
            if (in < 5) // the frame of the rim
                canvas.paint(x, y, ramps::steel.pick(in < 1 ? 0.95f : in < 3 ? 0.62f : 0.3f, x, y, 0.3f));
            if (in < 5 && static_cast<int>(py) % 14 < 1)
                canvas.paint(x, y, ramps::steel.step(1));
        }
    if (state == 1) {
        Canvas web = canvas;
        paintCracks(web, {42, 70}, {48, 72}, 13, 5);
        for (int y = 0; y < canvas.height(); ++y)
            for (int x = static_cast<int>(rimAt(static_cast<float>(y))) + 2; x < canvas.width(); ++x)
                canvas.put(x, y, web.at(x, y));
    }
    if (state == 2) // the broken edge glitters
        for (int y = 0; y < canvas.height(); ++y)
            for (int x = 8; x < canvas.width(); ++x)
                if (canvas.solid(x, y) && (canvas.at(x + 1, y).alpha == 0 || canvas.at(x, y + 1).alpha == 0) && x < 40)
                    canvas.put(x, y, pixelOf(0xe8faff));
}
}

void paintDome(SpriteSheet& sheet) {
    sheet.paintEach(domeGlass, paintGlass);
    sheet.paint(domeBody, [](Canvas& canvas) { paintDomeWall(canvas, {2, 2}); });
    sheet.paintEach(domeShard, [](Canvas& canvas, int step) { paintGlassShard(canvas, static_cast<float>(step) / 9); });
}
