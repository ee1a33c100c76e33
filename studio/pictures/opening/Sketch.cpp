#include "Sketch.h"

#include "Noise.h"
#include "Rock.h"

namespace {
Vec2 between(Vec2 before, Vec2 from, Vec2 to, Vec2 after, float t) {
    Vec2 a = (to - before) * 0.5f, b = (after - from) * 0.5f;
    float t2 = t * t, t3 = t2 * t;
    return from * (2 * t3 - 3 * t2 + 1) + a * (t3 - 2 * t2 + t) + to * (3 * t2 - 2 * t3) + b * (t3 - t2);
}

Points smooth(const Points& points, bool closed) {
    constexpr int steps = 8;
    int count = static_cast<int>(points.size());
    auto at = [&](int i) {
        return points[static_cast<std::size_t>(closed ? (i + count) % count : std::clamp(i, 0, count - 1))];
    };
    Points result;
    for (int i = 0; i < count - !closed; ++i)
        if (at(i) != at(i + 1))
            for (int step = 0; step < steps; ++step)
                result.push_back(between(at(i - 1), at(i), at(i + 1), at(i + 2), static_cast<float>(step) / steps));
    if (!closed)
        result.push_back(points.back());
    return result;
}

// The pixels that an outline can touch.
struct Frame {
    int left = 1 << 20, top = 1 << 20, right = -(1 << 20), bottom = -(1 << 20);

    explicit Frame(const Points& points, float margin = 1) {
        for (Vec2 p : points) {
            left = std::min(left, cellOf(p.x - margin));
            top = std::min(top, cellOf(p.y - margin));
            right = std::max(right, cellOf(p.x + margin) + 1);
            bottom = std::max(bottom, cellOf(p.y + margin) + 1);
        }
    }
    template <class Work>
    void each(const Canvas& canvas, Work&& work) const {
        for (int y = std::max(top, 0); y < std::min(bottom, canvas.height()); ++y)
            for (int x = std::max(left, 0); x < std::min(right, canvas.width()); ++x)
                work(x, y, Vec2{static_cast<float>(x) + 0.5f, static_cast<float>(y) + 0.5f});
    }
};

// The pen's way, and the nearest place on it.
struct Stroke {
    Points way;
    std::vector<float> reached{0};

    explicit Stroke(const Points& points) : way(smooth(points, false)) {
        for (std::size_t i = 1; i < way.size(); ++i)
            reached.push_back(reached.back() + (way[i] - way[i - 1]).length());
    }
    struct Foot {
        float t = 0, away = 1e9f; // 0 root to 1 tip; pixels
        Vec2 out;                 // from the stroke to the point
    };
    Foot under(Vec2 p) const {
        Foot foot;
        for (std::size_t i = 1; i < way.size(); ++i) {
            Vec2 axis = way[i] - way[i - 1], q = p - way[i - 1];
            float along = clamp01((q.x * axis.x + q.y * axis.y) / std::max(axis.x * axis.x + axis.y * axis.y, 1e-6f));
            Vec2 out = q - axis * along;
            if (out.length() < foot.away)
                foot = {mix(reached[i - 1], reached[i], along) / reached.back(), out.length(), out};
        }
        return foot;
    }
};

// Rims are softened in a few steps, as a hand would set them.
float cover(float inside) {
    return std::ceil(clamp01(inside + 0.5f) * 4 - 0.4f) / 4;
}
}

Points oval(Vec2 middle, float radiusX, float radiusY, float degrees) {
    Points points;
    float c = std::cos(radians(degrees)), s = std::sin(radians(degrees));
    for (int i = 0; i < 12; ++i) {
        float x = std::cos(radians(static_cast<float>(i) * 30)) * radiusX,
              y = std::sin(radians(static_cast<float>(i) * 30)) * radiusY;
        points.push_back(middle + Vec2{x * c - y * s, x * s + y * c});
    }
    return points;
}

Points Sketch::placed(const Points& points) const {
    constexpr float headMiddle = 204, headHalf = 70;
    Points result;
    for (Vec2 p : points) {
        float out = (p.x - headMiddle) / headHalf;
        p.x += turn_ * std::max(1 - out * out, 0.0f);
        result.push_back(origin_ + p * size_);
    }
    return result;
}

void Sketch::fill(const Points& outline, const Tone& tone, const Points& within) {
    Points rim = smooth(placed(outline), true);
    auto inside = insideOf({rim});
    std::function<float(float, float)> limit;
    if (!within.empty())
        limit = insideOf({smooth(placed(within), true)});
    struct Light {
        std::function<float(float, float)> inside;
        float light, soft;
    };
    std::vector<Light> lights;
    for (const Patch& patch : tone.patches)
        lights.push_back({insideOf({smooth(placed(patch.outline), true)}), patch.light, patch.soft * size_});
    float round = tone.round * size_;
    Frame(rim).each(canvas_, [&](int x, int y, Vec2 p) {
        float deep = inside(p.x, p.y), free = limit ? std::min(deep, limit(p.x, p.y)) : deep;
        if (free <= -0.5f)
            return;
        float light = tone.light;
        if (deep < round) { // it curves away, into the light or out of it
            auto rise = [&](Vec2 step) {
                return std::clamp(inside(p.x + step.x, p.y + step.y) - inside(p.x - step.x, p.y - step.y), -2.0f, 2.0f);
            };
            Vec2 slope{rise({1, 0}), rise({0, 1})};
            float away = 1 - std::max(deep, 0.0f) / round;
            light += (slope.x * 0.5f + slope.y * 0.6f) * 0.32f * away * away;
        }
        for (const Light& l : lights)
            light += l.light * softly(-l.soft, l.soft, l.inside(p.x, p.y));
        Rgb color = deep < tone.ink * size_ ? tone.ramp->step(0) : tone.ramp->pick(light, x, y, tone.dither);
        canvas_.paint(x, y, color, cover(free));
    });
}

void Sketch::lock(const Lock& lock, const Ramp& ramp) {
    Stroke stroke(placed(lock.way));
    float half = lock.width * size_ / 2;
    int seed = static_cast<int>(lock.way[0].x * 7 + lock.way.back().y * 3);
    Frame(stroke.way, half + 1).each(canvas_, [&](int x, int y, Vec2 p) {
        auto [t, away, out] = stroke.under(p);
        float swell = t < 0.4f ? mix(lock.root, 1, softly(0, 0.4f, t)) : std::pow(clamp01((1 - t) / 0.6f), 0.72f);
        float width = half * swell, deep = width - away;
        if (deep <= -0.5f)
            return;
        float share = away / std::max(width, 0.5f);
        float lit = -(out.x * 0.6f + out.y * 0.8f) / std::max(away, 0.01f); // 1 on the side of the light
        float strand = lit * share;
        float ragged = (noise(strand * 3.4f + 20, 3, seed) - 0.5f) * 0.24f;
        float shine = std::max(1 - std::fabs(t - lock.gloss + ragged) / 0.17f, 0.0f);
        float light = lock.light + strand * 0.16f + shine * 0.34f * (1 - share * 0.5f) - softly(0.65f, 1, t) * 0.08f
                      + (noise(strand * 5 + 40, t * 2, seed + 1) - 0.5f) * 0.16f;
        if (deep < 0.9f && half > 2)
            light = std::min(light, lit > 0 ? 0.34f : 0.12f);
        canvas_.paint(x, y, ramp.pick(light, x, y, 0.35f), cover(deep));
    });
}

void Sketch::line(const Points& way, float width, Rgb color, float from, float to, float opacity) {
    Stroke stroke(placed(way));
    float half = width * size_ / 2;
    Frame(stroke.way, half + 1).each(canvas_, [&](int x, int y, Vec2 p) {
        Stroke::Foot foot = stroke.under(p);
        float deep = half * mix(foot.t < 0.5f ? from : to, 1, std::sin(foot.t * pi)) - foot.away;
        if (deep > -0.5f)
            canvas_.paint(x, y, color, cover(deep) * opacity);
    });
}

void Sketch::wash(const Points& outline, Rgb color, float opacity, float soft, const Points& within) {
    Points rim = smooth(placed(outline), true);
    auto inside = insideOf({rim}), limit = insideOf({within.empty() ? rim : smooth(placed(within), true)});
    Frame(rim, soft * size_).each(canvas_, [&](int x, int y, Vec2 p) {
        float strength = softly(-soft * size_, soft * size_, inside(p.x, p.y));
        if (strength > 0 && (within.empty() || limit(p.x, p.y) > 0))
            canvas_.paint(x, y, color, stepped(strength, 4, x, y) * opacity);
    });
}
