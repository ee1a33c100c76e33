#include "Globe.h"

void globe(Canvas& canvas, const Globe& look, const std::function<Ground(Vec3)>& ground) {
    Vec3 sun = normalized(look.light);
    forEachRow(canvas.height(), [&](int y) {
        for (int x = 0; x < canvas.width(); ++x) {
            Vec3 p{(static_cast<float>(x) + 0.5f - look.at.x) / look.radius,
                   (look.at.y - static_cast<float>(y) - 0.5f) / look.radius, 0};
            float flat = p.x * p.x + p.y * p.y;
            if (flat > 1)
                continue;
            p.z = std::sqrt(1 - flat);
            Ground here = ground(p);
            float day = dot(p, sun), lit = softly(-0.12f, 0.9f, day);
            float light = here.glows ? here.light : 0.03f + lit * (0.72f + here.light);
            Rgb color = here.ramp->pick(light, x, y, look.dither);
            float seam = (std::sqrt(flat) - 1) * look.radius + 2.6f; // pixels within the outermost ones
            if (look.air && seam > 0 && !here.glows)
                color = mix(color, look.air->pick(lit * 1.1f, x, y, look.dither), clamp01(seam / 2) * 0.75f);
            canvas.paint(x, y, color);
        }
    });
}
