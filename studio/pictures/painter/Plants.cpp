#include "Plants.h"

#include "Noise.h"

namespace painter {
void leaf(Canvas& canvas, const Ramp& ramp, const Leaf& leaf) {
    Vec2 axis = leaf.tip - leaf.root;
    float reach = std::max(axis.length(), 1.0f), room = leaf.width + std::fabs(leaf.arch) + 1;
    Vec2 along = axis / reach, low{std::min(leaf.root.x, leaf.tip.x) - room, std::min(leaf.root.y, leaf.tip.y) - room};
    for (float y = std::floor(low.y) + 0.5f; y < std::max(leaf.root.y, leaf.tip.y) + room; ++y)
        for (float x = std::floor(low.x) + 0.5f; x < std::max(leaf.root.x, leaf.tip.x) + room; ++x) {
            Vec2 q = Vec2{x, y} - leaf.root;
            float way = (q.x * along.x + q.y * along.y) / reach;
            if (way < 0 || way > 1)
                continue;
            q.y += leaf.arch * 4 * way * (1 - way);
            float side = (q.y * along.x - q.x * along.y) * (along.x < 0 ? -1.0f : 1.0f); // below 0: the upper half
            if (std::fabs(side) > leaf.width * 0.95f * std::sqrt(way) * std::pow(1 - way, 0.7f))
                continue;
            float vein = leaf.width > 7 && std::fmod(way * reach + std::fabs(side) * 1.3f, 4) < 1 ? 0.1f : 0;
            float light = leaf.light + (side < -0.5f ? 0.1f : side > 0.5f ? -0.12f : 0.2f) - vein + way * 0.08f;
            canvas.paint(cellOf(x), cellOf(y), ramp.pick(light, cellOf(x), cellOf(y), 0.12f));
        }
}

void frond(Canvas& canvas, const Ramp& ramp, Vec2 root, Vec2 tip, float arch, float leaflet, float light) {
    auto place = [&](float t) { return root + (tip - root) * t - Vec2{0, arch * 4 * t * (1 - t)}; };
    for (float t = 0.08f; t < 1; t += 3.4f / (tip - root).length()) {
        Vec2 p = place(t), ahead = place(t + 0.05f) - p;
        ahead = ahead / std::max(ahead.length(), 0.01f);
        float size = leaflet * std::sin(pi * (0.16f + 0.78f * t));
        for (float side : {0.78f, -0.78f}) {
            Vec2 way{ahead.x * 0.62f - ahead.y * side, ahead.y * 0.62f + ahead.x * side + 0.22f};
            leaf(canvas, ramp, {p, p + way * size, 2.6f, 1, light + (way.y < 0 ? 0.14f : -0.1f)});
        }
        canvas.line(p.x, p.y, place(t + 0.08f).x, place(t + 0.08f).y, ramp.blend(light + 0.28f));
    }
}

void clump(Canvas& canvas, const Ramp& ramp, Vec2 at, float radius, float size, float light, int seed) {
    canvas.disc(at.x, at.y + size / 2, radius, ramp.blend(light * 0.3f));
    float leaves = radius * radius / size / size * 9 + 8;
    for (int i = 0; static_cast<float>(i) < leaves; ++i) {
        float y = 1 - 2 * static_cast<float>(i) / leaves, x = chance(i, 1, seed, -1, 1) * std::sqrt(1 - y * y);
        Vec2 root = at + Vec2{x, y} * radius, way{x * 0.9f + chance(i, 2, seed, -0.3f, 0.3f), 0.45f + 0.4f * y};
        float lit = light - y * 0.34f - x * 0.16f + chance(i, 3, seed, -0.1f, 0.1f);
        leaf(canvas, ramp, {root, root + way * size, size * 0.5f, size * 0.12f, lit});
    }
}

void palm(Canvas& canvas, const Ramp& ramp, Vec2 foot, Vec2 top, float size, int seed) {
    canvas.polygon({top - Vec2{1, 0}, top + Vec2{1.5f, 0}, foot + Vec2{3, 0}, foot - Vec2{2, 0}}, ramp.step(1));
    canvas.line(top.x - 0.5f, top.y, foot.x - 1.5f, foot.y, ramp.step(3));
    for (int i = 0; i < 9; ++i) {
        float angle = radians(200 - static_cast<float>(i * 5 % 9) * 27.5f + chance(i, 1, seed) * 10);
        Vec2 reach{std::cos(angle) * size, size * 0.3f - std::sin(angle) * size * 0.5f};
        frond(canvas, ramp, top, top + reach, size * 0.3f, size * 0.3f, 0.4f + std::sin(angle) * 0.15f);
    }
}
}
