#include "Scenery.h"

void sky(Canvas& canvas, const Ramp& ramp, float streaks, int seed) {
    int width = canvas.width(), height = canvas.height();
    int period = std::max(2, width / 60);
    forEachRow(height, [&](int y) {
        for (int x = 0; x < width; ++x) {
            float down = (static_cast<float>(y) + 0.5f) / static_cast<float>(height);
            float band = streaks > 0
                             ? clouds(static_cast<float>(x) * static_cast<float>(period) / static_cast<float>(width),
                                      static_cast<float>(y) / 14.0f, 5, seed, period)
                                   - 0.5f
                             : 0;
            canvas.paint(x, y, ramp.pick(down + band * streaks, x, y, 1));
        }
    });
}

void stars(Canvas& canvas, int count, int seed, Rgb tint) {
    for (int i = 0; i < count; ++i) {
        int x = static_cast<int>(chance(i, 1, seed) * static_cast<float>(canvas.width()));
        int y = static_cast<int>(chance(i, 2, seed) * static_cast<float>(canvas.height()));
        float light = chance(i, 3, seed);
        canvas.paint(x, y, mix(tint, 0xffffff, light), 0.25f + 0.75f * light * light);
        if (light > 0.96f)
            for (auto [dx, dy] : {std::pair{1, 0}, {-1, 0}, {0, 1}, {0, -1}})
                canvas.paint(x + dx, y + dy, tint, 0.4f);
    }
}

void mountains(Canvas& canvas, const Range& range) {
    int width = canvas.width(), height = canvas.height();
    float pitch = static_cast<float>(range.peaks) / static_cast<float>(width); // cells for each pixel
    std::vector<float> top(static_cast<std::size_t>(width));
    for (int x = 0; x < width; ++x) {
        float u = static_cast<float>(x) * pitch;
        float crest = ridges(u, 0.5f, 6, range.seed, range.peaks);
        crest = clamp01((crest - 0.35f) * 1.9f);
        top[static_cast<std::size_t>(x)] = mix(range.foot, range.crest, crest) * static_cast<float>(height);
    }
    auto topAt = [&](int x) { return top[static_cast<std::size_t>(((x % width) + width) % width)]; };
    forEachRow(width, [&](int x) {
        float slope = (topAt(x + 3) - topAt(x - 3)) / 6;
        for (int y = std::max(0, static_cast<int>(topAt(x))); y < height; ++y) {
            float deep = static_cast<float>(y) - topAt(x);
            // Ribs run down from the crest and fan out; their left side is lit.
            float u = static_cast<float>(x) * pitch * 4, v = static_cast<float>(y) * pitch * 2.5f;
            float bend = clouds(u, v, 3, range.seed + 40, range.peaks * 4) * 0.7f;
            auto rib = [&](float shift) {
                return ridges(u + bend * 0 + shift, v * 0.55f + bend, 4, range.seed + 60, range.peaks * 4);
            };
            float side = (rib(0.05f) - rib(-0.05f)) * 2.6f;
            float light = 0.46f + side * range.contrast + slope * 0.16f * range.contrast * ramped(60, 0, deep);
            if (deep < 1.5f)
                light += 0.22f * range.contrast;
            light -= 0.22f * ramped(0, static_cast<float>(height), deep);
            const Ramp* ramp = range.rock;
            if (range.snow
                && deep < static_cast<float>(height) * (0.16f + 0.5f * (rib(0) - 0.5f))
                              * ramped(range.foot, range.crest, topAt(x) / static_cast<float>(height)) * 2) {
                ramp = range.snow;
                light += 0.2f;
            }
            Rgb color = ramp->pick(light, x, y, 0.7f);
            float haze = range.hazeStrength * ramped(0, static_cast<float>(height) * 0.9f, static_cast<float>(y));
            canvas.paint(x, y, mix(color, range.haze, std::floor(haze * 8 + 0.5f + ditherAt(x, y) * 0.9f) / 8));
        }
    });
}

void cloudBank(Canvas& canvas, const CloudBank& bank) {
    int width = canvas.width(), height = canvas.height();
    int period = std::max(1, static_cast<int>(std::lround(static_cast<float>(width) / bank.size)));
    float pitch = static_cast<float>(period) / static_cast<float>(width);
    forEachRow(height, [&](int y) {
        for (int x = 0; x < width; ++x) {
            float u = static_cast<float>(x) * pitch, v = static_cast<float>(y) * pitch * 1.4f;
            auto body = [&](float du, float dv) {
                float lumps = 1 - std::fabs(clouds(u + du, v + dv, 4, bank.seed, period) * 2 - 1);
                return lumps * 0.6f + clouds(u * 1 + du, v + dv, 5, bank.seed + 9, period) * 0.4f;
            };
            float down = (static_cast<float>(y) + 0.5f) / static_cast<float>(height);
            float thick = body(0, 0) - 0.72f + (down - bank.top) * 1.6f;
            if (bank.openBelow)
                thick = std::min(thick, body(0.3f, 0.2f) - 0.6f + (1 - down) * 1.5f);
            if (thick <= 0)
                continue;
            float lit = (body(0.06f, 0.08f) - body(-0.06f, -0.08f)) * 1.7f;
            float opacity = std::ceil(clamp01(thick / 0.12f) * 3) / 3 * bank.opacity;
            canvas.paint(x, y, bank.ramp->pick(0.62f - lit - thick * 0.3f, x, y, 0.8f), opacity);
        }
    });
}

void rock(Canvas& canvas, const Rock& look, const std::function<float(float, float)>& inside) {
    int cells = std::max(1, static_cast<int>(std::lround(static_cast<float>(look.period) / look.lump)));
    float pitch = static_cast<float>(cells) / static_cast<float>(look.period);
    // The texture repeats downwards as well: noise repeats in x only, so y is wrapped by blending over the seam.
    auto texture = [&](float x, float y) {
        auto wrapped = [&](float v) {
            Stone stone = stones(x * pitch, v * pitch, look.seed, cells);
            float grain = clouds(x * pitch * 3, v * pitch * 3, 3, look.seed + 5, cells * 3) - 0.5f;
            return stone.slope * 0.2f + (stone.light - 0.5f) * 0.12f + grain * 0.5f - (stone.edge < 0.09f ? 0.26f : 0);
        };
        float period = static_cast<float>(look.period);
        float v = y - std::floor(y / period) * period, seam = ramped(period - look.lump, period, v);
        return seam > 0 ? mix(wrapped(v), wrapped(v - period), seam) : wrapped(v);
    };
    forEachRow(canvas.height(), [&](int row) {
        for (int column = 0; column < canvas.width(); ++column) {
            float x = static_cast<float>(column + look.offsetX) + 0.5f,
                  y = static_cast<float>(row + look.offsetY) + 0.5f;
            float deep = inside(x, y);
            if (deep <= 0)
                continue;
            float light = 0.42f + texture(x, y) - look.depthShade * ramped(0, look.rim * 4, deep);
            if (deep < look.rim) {
                float up = inside(x, y + 1) - inside(x, y - 1), left = inside(x + 1, y) - inside(x - 1, y);
                light += (up * 0.2f + left * 0.08f) * (1 - deep / look.rim) + (deep < 1.6f ? 0.12f + up * 0.08f : 0);
            }
            const Ramp* ramp = look.ramp;
            if (look.veins && deep > 3) {
                float vein = std::fabs(texture(x * 1.0f, y) + 0.2f);
                if (vein < 0.03f)
                    ramp = look.veins, light = 0.75f;
            }
            canvas.paint(column, row, ramp->pick(light, column + look.offsetX, row + look.offsetY, 0.7f));
        }
    });
}

std::function<float(float, float)> insideOf(std::vector<std::vector<Vec2>> outlines) {
    return [outlines = std::move(outlines)](float x, float y) {
        float nearest = 1e18f;
        bool inside = false;
        for (const std::vector<Vec2>& corners : outlines)
            for (std::size_t i = 0, j = corners.size() - 1; i < corners.size(); j = i++) {
                Vec2 a = corners[i], edge = corners[j] - a, to{x - a.x, y - a.y};
                float along =
                    clamp01((to.x * edge.x + to.y * edge.y) / std::max(edge.x * edge.x + edge.y * edge.y, 1e-9f));
                Vec2 off = to - edge * along;
                nearest = std::min(nearest, off.x * off.x + off.y * off.y);
                if ((a.y > y) != (corners[j].y > y) && x < edge.x * to.y / edge.y + a.x)
                    inside = !inside;
            }
        return inside ? std::sqrt(nearest) : -std::sqrt(nearest);
    };
}
