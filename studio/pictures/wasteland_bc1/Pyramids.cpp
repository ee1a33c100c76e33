// They float and turn about themselves: five steps from face on to almost edge on, and their mirror images complete a
// quarter of the round. The dust in the air takes most of their colours: they are far away, and nobody needs to dodge.

#include "parts.h"

using namespace sheets::wasteland_bc1;
using namespace wasteland;

namespace {
// Four sides from a square of `half` at `foot` to one of `top` at `peak`, y up.
Shape frustum(float foot, float half, float peak, float top) {
    float slope = (half - top) / (peak - foot), steep = 1 / length(1, slope);
    return {[=](Vec3 p) {
                float out = std::max(std::fabs(p.x), std::fabs(p.z)) - half + (p.y - foot) * slope;
                return std::max({out * steep, foot - p.y, p.y - peak});
            },
            {{-half, std::min(foot, peak), -half}, {half, std::max(foot, peak), half}}};
}

Model pyramid() {
    Material blocks{.ramp = ivory, .shine = 0.1f, .dither = 0.15f, .relief = [](Vec3 p) {
                        float course = std::floor(p.y / 4);
                        if (p.y - course * 4 < 1)
                            return -0.2f;
                        return chance(cellOf((p.x + p.z + course * 3) / 7), static_cast<int>(course), 4, -0.09f, 0.09f);
                    }};
    Model model;
    model.add(frustum(-14, 32, 7, 14), blocks);
    model.add(frustum(11, 11, 24, 0), smooth(hazard)); // the capstone hovers over it
    model.add(frustum(7, 6, 12, 6), glowing(acid));
    model.add(frustum(-17, 34, -14, 34), metal);
    model.add(posed(frustum(17, 20, 26, 3), rolled(180)), metal); // its keel
    return model;
}
}

void paintPyramids(SpriteSheet& sheet) {
    sheet.paintEach(walkingPyramid, [](Canvas& canvas, int step) {
        part(canvas, pyramid(), {48.5f, 25}, swung(4.5f + 9 * static_cast<float>(step)).then(rolled(8)), ink);
        canvas.recolor([](Rgb color, int, int) { return mix(color, horizonDust, 0.65f); });
    });
}
