// Two walls of fire that sweep over the floor of the dome, one from each side, in six steps each.

#include "Painter.h"

#include <vector>

namespace {
constexpr int columns = 16, rows = 4, tile = 32, steps = 6;
constexpr float width = columns * tile, height = rows * tile;
constexpr float rim = 18; // where the floor begins behind them; the farthest tongues reach over it

constexpr Ramp blaze{0x5c141c, 0xa82c18, 0xdc5014, 0xf4801c, 0xffb038, 0xffe080, 0xfff4c8};

// A fire is a few tongues that grow together at their feet, in parts of the tallest one's height.
struct Tongue {
    float aside, tall, wide, lean;
};
const std::vector<Tongue> kinds[] = {
    {{-0.36f, 0.3f, 0.26f, -0.2f},
     {-0.2f, 0.62f, 0.32f, -0.14f},
     {0.02f, 1, 0.4f, 0.08f},
     {0.24f, 0.5f, 0.3f, 0.2f},
     {0.42f, 0.24f, 0.24f, 0.3f}},
    {{-0.22f, 0.4f, 0.3f, -0.2f}, {0, 0.8f, 0.36f, -0.14f}, {0.22f, 0.54f, 0.32f, 0.16f}, {0.42f, 0.22f, 0.24f, 0.2f}},
    {{-0.5f, 0.18f, 0.28f, -0.2f},
     {-0.3f, 0.42f, 0.32f, -0.16f},
     {-0.06f, 0.28f, 0.32f, 0.1f},
     {0.16f, 0.5f, 0.34f, 0.12f},
     {0.4f, 0.26f, 0.3f, 0.2f},
     {0.58f, 0.13f, 0.22f, 0.2f}},
    {{-0.08f, 0.36f, 0.24f, 0.1f}, {0.08f, 0.2f, 0.22f, 0.2f}},
};

struct Fire {
    Vec2 foot;
    float size; // height of the tallest tongue there is
    int kind, seed;
};

// Row behind row, with gaps between them.
std::vector<Fire> fires(int side) {
    std::vector<Fire> all;
    constexpr float feet[] = {26, 38, 55, 80, 114};
    for (int row = 0; float foot : feet) {
        ++row;
        float near = 0.5f + 0.5f * (foot - rim) / 110, size = 74 * near;
        for (float x = chance(row, side, 7, 0, size); x < width - size * 1.05f;) {
            int seed = static_cast<int>(x) + 1000 * row + 9000 * side;
            float pick = chance(seed, 2), y = foot + chance(seed, 3, 0, -7, 7) * near;
            int kind = pick < 0.3f ? 0 : pick < 0.55f ? 1 : pick < 0.8f ? 2 : 3;
            all.push_back({{x, y}, std::min(size * chance(seed, 4, 0, 0.8f, 1.15f), y), kind, seed});
            x += size * (kind == 3 ? 0.6f : 1.05f) * chance(seed, 5, 0, 0.9f, 1.5f);
        }
    }
    std::ranges::stable_sort(all, {}, [](const Fire& fire) { return fire.foot.y; });
    return all;
}

// Bands of colour from a dark rim to a bright heart low in the flames. They flicker in place and come round.
void paintFire(Canvas& canvas, const Fire& fire, float phase) {
    auto heatAt = [&](float x, float y) {
        float heat = 0;
        for (int number = 0; const Tongue& tongue : kinds[fire.kind]) {
            float turn = (phase + chance(fire.seed, ++number)) * 2 * pi;
            float tall = tongue.tall * fire.size * (0.9f + 0.1f * std::sin(turn)), wide = tongue.wide * fire.size;
            float up = (fire.foot.y - y) / tall, above = std::max(up, 0.0f);
            float bend = tongue.lean * tall * above * above + std::sin(above * 6 - turn) * wide * 0.3f * above;
            float half =
                wide / 2 * std::pow(clamp01(1 - above), 1.15f) * (1 + 0.4f * std::sin(std::min(above * 5, pi)));
            if (up < 0)
                half *= std::sqrt(clamp01(1 - (y - fire.foot.y) / (wide * 0.12f)));
            float in = half - std::fabs(x - fire.foot.x - tongue.aside * fire.size - bend);
            if (in <= 0)
                continue;
            float core = 0.2f + 0.8f * in / wide + 0.3f * (1 - above) * std::min(in / 6, 1.0f);
            if (in < 1 && up > 0.06f)
                core = 0.08f;
            heat = std::max(heat, up < 0.06f ? std::min(core, 0.42f) : core); // its foot glows into the plates
        }
        return heat;
    };
    for (int y = static_cast<int>(fire.foot.y - fire.size); y < static_cast<int>(fire.foot.y + fire.size * 0.1f); ++y)
        for (int x = static_cast<int>(fire.foot.x - fire.size); x < static_cast<int>(fire.foot.x + fire.size); ++x)
            if (float heat = heatAt(static_cast<float>(x) + 0.5f, static_cast<float>(y) + 0.5f); heat > 0)
                canvas.paint(x, y, blaze.pick(heat, x, y, 0));
}

Canvas wave(const std::vector<Fire>& all, int step) {
    Canvas canvas(columns * tile, rows * tile);
    for (int y = static_cast<int>(rim); y < canvas.height(); ++y) // their light on the plates
        for (int x = 0; x < canvas.width(); ++x) {
            float light = 0, px = static_cast<float>(x), py = static_cast<float>(y);
            for (const Fire& fire : all) {
                Vec2 way = (Vec2{px, py} - fire.foot) / fire.size;
                light = std::max(light, 1 - way.x * way.x * 1.2f - way.y * way.y * 9);
            }
            light = std::min(light, (height - py) / 10);
            if (light > 0)
                canvas.paint(x, y, 0xe05018, 0.12f * std::ceil(light * 3));
        }
    for (const Fire& fire : all)
        paintFire(canvas, fire, static_cast<float>(step) / steps);
    return canvas;
}
}

void paintInto(const std::string& folder) {
    TileSet tiles("firewave_tiles.png", tile, 1024);
    TileMap &left = tiles.addMap("firewave_l.tmx", columns, rows),
            &right = tiles.addMap("firewave_r.tmx", columns, rows);
    const std::vector<Fire> fromLeft = fires(0), fromRight = fires(1);
    for (int step = 0; step < steps; ++step) {
        std::string layer = "Layer" + std::to_string(step + 1);
        left.addLayer(layer, wave(fromLeft, step));
        right.addLayer(layer, wave(fromRight, step).mirrored());
    }
    tiles.save(folder);
}
