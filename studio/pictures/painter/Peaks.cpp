#include "Peaks.h"

#include "Noise.h"

#include <optional>

namespace painter {
namespace {
struct Peak {
    Vec2 top;
    float left, right; // slopes
    float crater;      // half its width, 0 for none
    int seed;

    // How far a flank stands out at this depth below the top: it steps in and out, and has shoulders.
    float reach(float down, bool toTheLeft) const {
        float side = toTheLeft ? 40 : 90;
        float shoulder = (clouds(down / 21 + 3, side, 2, seed + 1) - 0.5f) * std::min(down * 0.9f, 22.0f);
        float jag = (clouds(down / 6, side, 3, seed) - 0.5f) * (2.5f + down * 0.16f);
        float flare = crater > 0 ? 0.7f + 0.3f * ramped(0, 40, down) : 0.75f + 0.25f * ramped(0, 26, down);
        return (toTheLeft ? left : right) * down * flare + crater + jag * (crater > 0 ? 0.6f : 1)
               + shoulder * (crater > 0 ? 0.5f : 1) + 0.8f;
    }

    std::optional<Rgb> colorAt(float aside, float py, int x, int y, const Peaks& look) const {
        float down = py - top.y;
        if (down < 0 || std::fabs(aside) > reach(down, aside < 0))
            return {};
        if (crater > 0 && down < 3.5f) { // its bowl opens towards the viewer
            float inside = 1 - std::fabs(aside) / (crater + 0.5f);
            if (down < inside * 4 - 1)
                return {};
            if (inside > 0 && down < inside * 4 + 0.6f)
                return look.lava->pick(0.55f + inside * 0.5f, x, y, 0.4f);
        }
        // Everything on the faces runs along rays from the summit.
        float ray = aside / (down + 3 + crater);
        float ridge = (clouds(down / 13, 7, 3, seed + 2) - 0.5f) * 1.3f * ramped(0, 22, down);
        float bend = ray + (clouds(down / 9, ray * 2 + 30, 2, seed + 3) - 0.5f) * 0.4f;
        auto fold = [&](float at) { return ridges(at * look.gullies + 60, down / 30 + 20, 3, seed + 5); };
        float here = fold(bend), slope = (fold(bend + 0.04f) - here) / 0.04f / look.gullies;
        bool lit = ray < ridge;
        float light = (lit ? 0.66f : 0.24f) + slope * (lit ? -0.13f : -0.07f) + (here - 0.6f) * 0.6f
                      + (clouds(static_cast<float>(x) / 3 + 9, py / 3, 2, seed + 8) - 0.5f) * 0.16f;
        if (std::fabs(ray - ridge) * (down + 3) < 0.8f)
            light += 0.14f; // the ridge itself
        if (crater > 0)
            for (int stream = 0; stream < 3; ++stream) {
                float length = chance(stream, 1, seed, 6, 60);
                float run = (static_cast<float>(stream) - 1) * 0.42f + chance(stream, 2, seed, -0.16f, 0.16f)
                            + (clouds(down / 9, static_cast<float>(stream) * 9 + 5, 3, seed + 11) - 0.5f) * 0.55f;
                float off = std::fabs(ray - run) * (down + 3 + crater), wide = 0.7f + 1.5f * ramped(4, 40, down);
                if (off < wide && down < length)
                    return look.lava->pick(1.05f - off / wide * 0.5f - down / length * 0.75f, x, y, 0.5f);
                if (off < wide + 2 && down < length) // and lights its banks
                    light += 0.12f;
            }
        return look.rock->pick(mix(0.5f, light, look.contrast), x, y, 0.5f);
    }
};

// All of it and none of it are pure.
float mistAt(float amount, int x, int y) {
    return amount <= 0 || amount >= 1 ? clamp01(amount) : clamp01(stepped(amount, 9, x, y));
}
}

void peaks(Canvas& canvas, const Peaks& look) {
    int width = canvas.width();
    float round = static_cast<float>(width);
    std::vector<Peak> all;
    for (int i = 0; i < look.count; ++i) {
        float place = (static_cast<float>(i) + chance(i, 1, look.seed, 0.1f, 0.9f)) / static_cast<float>(look.count);
        float height = i % 3 == 0 ? chance(i, 2, look.seed, 0, 0.25f) : chance(i, 2, look.seed, 0.35f, 1);
        bool volcano = look.lava && chance(i, 5, look.seed) < look.volcanoes;
        float slope = look.slope * (volcano ? 1.1f : 1);
        all.push_back({{place * round, mix(look.highest, look.lowest, height)},
                       slope * chance(i, 3, look.seed, 0.7f, 1.3f),
                       slope * chance(i, 4, look.seed, 0.7f, 1.3f),
                       volcano ? look.slope * chance(i, 6, look.seed, 3, 6) : 0,
                       look.seed + i * 31});
    }
    for (const Peaks::Crater& crater : look.craters) {
        int seed = look.seed + static_cast<int>(all.size()) * 31;
        float left = look.slope * chance(seed, 3, 0, 0.7f, 1.1f), right = look.slope * chance(seed, 4, 0, 0.7f, 1.1f);
        all.push_back({{crater.at.x, crater.at.y - 1.5f}, left, right, crater.half, seed});
    }
    std::sort(all.begin(), all.end(), [](const Peak& a, const Peak& b) { return a.top.y < b.top.y; });
    forEachRow(canvas.height(), [&](int y) {
        for (int x = 0; x < width; ++x)
            for (const Peak& peak : all) {
                float aside = static_cast<float>(x) + 0.5f - peak.top.x;
                aside -= std::round(aside / round) * round;
                std::optional<Rgb> color = peak.colorAt(aside, static_cast<float>(y) + 0.5f, x, y, look);
                if (!color)
                    continue;
                float mist = mistAt(ramped(look.mistFrom, look.mistTo, static_cast<float>(y)), x, y);
                canvas.paint(x, y, mix(*color, look.mist, mist));
            }
    });
}

void mistBand(Canvas& canvas, int fromY, int toY, Rgb from, Rgb to) {
    for (int y = std::max(fromY, 0); y <= std::min(toY, canvas.height() - 1); ++y)
        for (int x = 0; x < canvas.width(); ++x)
            canvas.paint(x, y,
                         mix(from, to, mistAt(static_cast<float>(y - fromY) / static_cast<float>(toY - fromY), x, y)));
}
}
