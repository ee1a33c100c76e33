#include "Rock.h"

#include "Noise.h"

#include <map>
#include <tuple>

namespace painter {
namespace {
// The face of the rock, one block that repeats on all sides.
struct Grain {
    float light, bulge;
    bool vein;
};

std::vector<Grain> rockFace(int period, float lump, int seed) {
    int cells = std::max(1, static_cast<int>(std::lround(static_cast<float>(period) / lump)));
    float pitch = static_cast<float>(cells) / static_cast<float>(period), size = static_cast<float>(period);
    std::vector<Grain> block(static_cast<std::size_t>(period) * period);
    forEachRow(period, [&](int row) {
        for (int column = 0; column < period; ++column) {
            float x = static_cast<float>(column), y = static_cast<float>(row);
            // The joints glow in some regions, which end before the block does.
            float region = clouds(x * pitch / 2 + 50, y * pitch / 2, 3, seed + 21, cells / 2) - 0.5f;
            region *= ramped(0, lump, y) * ramped(size - lump, size - lump * 2, y);
            auto grainAt = [&](float v) {
                float warp = (clouds(x * pitch, v * pitch, 2, seed + 8, cells) - 0.5f) * 0.7f;
                Stone stone = stones(x * pitch + warp, v * pitch + warp, seed, cells);
                float grain = clouds(x * pitch * 3, v * pitch * 3, 3, seed + 5, cells * 3) - 0.5f;
                float light = stone.slope * 0.2f + (stone.light - 0.5f) * 0.12f + grain * 0.5f
                              - 0.3f * ramped(0.13f, 0.03f, stone.edge);
                // Boulders stand out of the surface, joints don't.
                float bulge = 0.35f * clouds(x * pitch * 2, v * pitch * 2, 3, seed + 31, cells * 2)
                              + 0.65f * ramped(0, 0.32f, stone.edge);
                return Grain{light, bulge, stone.edge < region * 0.7f};
            };
            // Noise comes round in x by itself; in y the last rows melt into the first.
            Grain grain = grainAt(y);
            if (float seam = ramped(size - lump, size, y); seam > 0) {
                Grain first = grainAt(y - size);
                grain.light = mix(grain.light, first.light, seam);
                grain.bulge = mix(grain.bulge, first.bulge, seam);
            }
            block[static_cast<std::size_t>(row) * period + column] = grain;
        }
    });
    return block;
}
}

void rock(Canvas& canvas, const Rock& look, const std::function<float(float, float)>& inside) {
    static std::map<std::tuple<int, float, int>, std::vector<Grain>> faces; // a cave is painted in many pieces
    auto [face, isNew] = faces.try_emplace({look.period, look.lump, look.seed});
    if (isNew)
        face->second = rockFace(look.period, look.lump, look.seed);
    const std::vector<Grain>& block = face->second;
    int period = look.period;
    auto wrapped = [&](int value) { return ((value % period) + period) % period; };
    forEachRow(canvas.height(), [&](int row) {
        int y = row + look.offsetY;
        for (int column = 0; column < canvas.width(); ++column) {
            int x = column + look.offsetX;
            float px = static_cast<float>(x) + 0.5f, py = static_cast<float>(y) + 0.5f, deep = inside(px, py);
            const Grain& grain = block[static_cast<std::size_t>(wrapped(y)) * period + wrapped(x)];
            deep += grain.bulge * look.ragged;
            if (deep <= 0)
                continue;
            float light = 0.44f + grain.light - look.depthShade * ramped(0, look.rim * 4, deep);
            if (deep < look.rim) { // the surface catches light where it faces up or left
                float up = (inside(px, py + 2) - inside(px, py - 2)) / 4,
                      left = (inside(px + 2, py) - inside(px - 2, py)) / 4;
                float near = 1 - deep / look.rim;
                light += (up * 0.3f + left * 0.14f) * near + (deep < 1.6f ? 0.1f + up * 0.14f : 0);
            }
            bool vein = look.veins && grain.vein && deep > 4;
            Rgb color = vein ? look.veins->pick(0.75f + grain.light, x, y) : look.ramp->pick(light, x, y, 0.6f);
            if (look.fireBelow && !vein && deep < look.rim) {
                float down = (inside(px, py - 2) - inside(px, py + 2)) / 4 * (1 - deep / look.rim);
                if (float lit = std::floor(down * 4.5f + 0.5f + ditherAt(x, y) * 0.8f) / 4; lit > 0)
                    color =
                        mix(color, look.fireBelow->blend(0.2f + grain.light + lit * 0.42f), std::min(lit, 1.0f) * 0.8f);
            }
            canvas.paint(column, row, color);
        }
    });
}

std::function<float(float, float)> insideOf(std::vector<std::vector<Vec2>> outlines) {
    // Only edges nearby matter: they are sorted into square fields, and farther than `reach` all depths are alike.
    constexpr float field = 32, reach = 64;
    struct Edge {
        Vec2 from, to;
        bool crosses(Vec2 a, Vec2 b) const { // the way from a to b
            auto side = [](Vec2 p, Vec2 q, Vec2 r) {
                return (q.x - p.x) * (r.y - p.y) - (q.y - p.y) * (r.x - p.x) > 0;
            };
            return side(from, to, a) != side(from, to, b) && side(a, b, from) != side(a, b, to);
        }
        float distance(Vec2 p) const {
            Vec2 edge = to - from, q = p - from;
            float along = clamp01((q.x * edge.x + q.y * edge.y) / std::max(edge.x * edge.x + edge.y * edge.y, 1e-9f));
            return length(q.x - edge.x * along, q.y - edge.y * along);
        }
    };
    struct Field {
        std::vector<Edge> edges;
        bool inside = false;
    };
    std::vector<Edge> edges;
    Vec2 low{1e9f, 1e9f}, high{-1e9f, -1e9f};
    for (const std::vector<Vec2>& corners : outlines)
        for (std::size_t i = 0, j = corners.size() - 1; i < corners.size(); j = i++) {
            edges.push_back({corners[j], corners[i]});
            low = {std::min(low.x, corners[i].x), std::min(low.y, corners[i].y)};
            high = {std::max(high.x, corners[i].x), std::max(high.y, corners[i].y)};
        }
    int columns = static_cast<int>((high.x - low.x) / field) + 1, rows = static_cast<int>((high.y - low.y) / field) + 1;
    auto middleOf = [=](int column, int row) { // off the round numbers and diagonals that lines like to lie on
        return Vec2{low.x + (static_cast<float>(column) + 0.5013f) * field,
                    low.y + (static_cast<float>(row) + 0.4957f) * field};
    };
    std::vector<Field> fields(static_cast<std::size_t>(columns) * rows);
    for (int row = 0; row < rows; ++row)
        for (int column = 0; column < columns; ++column) {
            Field& here = fields[static_cast<std::size_t>(row) * columns + column];
            Vec2 middle = middleOf(column, row);
            for (const Edge& edge : edges) {
                if (edge.distance(middle) < reach + field)
                    here.edges.push_back(edge);
                if ((edge.from.y > middle.y) != (edge.to.y > middle.y)
                    && middle.x < (edge.to.x - edge.from.x) * (middle.y - edge.from.y) / (edge.to.y - edge.from.y)
                                      + edge.from.x)
                    here.inside = !here.inside;
            }
        }
    return [=, fields = std::move(fields)](float x, float y) {
        int column = cellOf((x - low.x) / field), row = cellOf((y - low.y) / field);
        if (column < 0 || row < 0 || column >= columns || row >= rows)
            return -reach;
        const Field& here = fields[static_cast<std::size_t>(row) * columns + column];
        Vec2 middle = middleOf(column, row);
        bool inside = here.inside;
        float nearest = reach;
        for (const Edge& edge : here.edges) {
            nearest = std::min(nearest, edge.distance({x, y}));
            if (edge.crosses(middle, {x, y}))
                inside = !inside;
        }
        return inside ? nearest : -nearest;
    };
}

std::vector<Vec2> rockOutline(std::span<const outlines::Corner> wall, std::initializer_list<Vec2> beyond) {
    constexpr float tile = 32;
    std::vector<Vec2> outline;
    for (const outlines::Corner& corner : wall)
        outline.push_back({corner.column * tile, corner.row * tile});
    for (Vec2 corner : beyond)
        outline.push_back(corner * tile);
    return outline;
}
}
