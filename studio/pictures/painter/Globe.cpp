#include "Globe.h"

namespace painter {
void globe(Canvas& canvas, const Globe& look, const std::function<Land(Vec3)>& land) {
    Pose pose = swung(look.spin).then(turned(-14)).then(rolled(8));
    forEachRow(canvas.height(), [&](int y) {
        for (int x = 0; x < canvas.width(); ++x) {
            float dx = (static_cast<float>(x) + 0.5f - look.at.x) / look.radius,
                  dy = (look.at.y - static_cast<float>(y) - 0.5f) / look.radius, away = dx * dx + dy * dy;
            if (away > 1)
                continue;
            Vec3 normal{dx, dy, std::sqrt(1 - away)};
            Land spot = land(pose.turnBack(normal));
            float day = dot(normal, look.sun);
            float light = spot.tone * (0.3f + 0.95f * std::max(day, 0.0f)) + 0.12f * day;
            if (spot.shines)
                light = std::max(spot.tone * (0.72f + 0.4f * std::max(day, 0.0f)), light);
            Rgb color = spot.ramp->pick(light, x, y, look.dither);
            if (away > 1 - 3 / look.radius && day > 0.15f)
                color = mix(color, look.air, 0.35f * std::min(day * 1.6f, 1.0f));
            canvas.paint(x, y, color);
        }
    });
}
}
