/*
 * Turns a posed model into pixels by marching rays through a field of distances, in which parts
 * are carved by holes and melt into each other. The constructor poses a copy of the model and
 * notes how its parts lie as seen from the light. Then run() works in two passes: tiles fill one
 * Spot for each pixel with cover, light, depth and ramp, and after that the spots become colours.
 * The second pass compares a pixel with its neighbours, so it must not start before the first has
 * ended. In the model y runs up and z towards the viewer, while canvas rows count down.
 */
#include "Model.h"

// Rays run straight back from the canvas, 4 x 4 through every pixel. Light is worked out as one number, and the
// material's ramp turns it into one of a few colours: that is what makes it look drawn, not rendered.

namespace {
constexpr int samples = 4;
constexpr int tile = 8;
constexpr float reach = 5; // how far away a part still darkens its neighbours

struct Hit {
    float distance = 1e9f;
    const Model::Part* part = nullptr;
};

Hit nearest(const std::vector<const Model::Part*>& parts, Vec3 p) {
    Hit hit;
    for (const Model::Part* part : parts) {
        // A part further off than the best distance plus its own softness can neither win nor
        // blend, so its solid is not measured. This relies on the box being no further away than
        // the solid inside it.
        if (part->bounds.distance(p) >= hit.distance + part->softness)
            continue;
        float distance = part->solid.distance(p);
        // Inside a hole the negated distance is positive and wins the maximum, which cuts the hole
        // out.
        for (const Model::Placed& hole : part->holes)
            distance = std::max(distance, -hole.distance(p));
        // The closer the two distances, the rounder the joint. Both at 1.0 with softness 2 give h
        // = 1 and 1 - 2 / 4 = 0.5, so the surface swells into the corner; a difference of 2 or
        // more leaves a plain minimum.
        float h = part->softness > 0
                      ? std::max(part->softness - std::fabs(distance - hit.distance), 0.0f) / part->softness
                      : 0;
        if (distance < hit.distance)
            hit.part = part;
        hit.distance = std::min(distance, hit.distance) - h * h * part->softness / 4;
    }
    return hit;
}

// A part as the light sees it: how far it reaches across the rays, and along them.
struct Silhouette {
    const Model::Part* part;
    Vec3 low{1e9f, 1e9f, 1e9f}, high{-1e9f, -1e9f, -1e9f};
};

// What lies between a point and the light, and how far away it ends.
struct Screen {
    std::vector<const Model::Part*> parts;
    float reach = 0;
    // One ray for each part is enough for a pixel.
    const Model::Part* shaded = nullptr;
    // Share of direct light that reaches `shaded`; worked out anew when another part is lit.
    float free = 1;
};

struct Spot {
    int covered = 0;
    float light = 0, depth = -1e9f;
    const Ramp* ramp = nullptr;
    const Material* material = nullptr;
};

class Renderer {
public:
    Renderer(Canvas& canvas, const Model& model, const Look& look)
        : canvas_(canvas),
          look_(look),
          light_(normalized(look.light)) {
        posed_.add(model, look.pose);
        for (const Model::Part& part : posed_.parts())
            all_.push_back(&part);
        // The helper axis must not run along the light, or the cross product would shrink to
        // nothing; a steep light takes x instead of y.
        Vec3 across = normalized(cross(light_, std::fabs(light_.y) < 0.9f ? Vec3{0, 1, 0} : Vec3{1, 0, 0}));
        fromTheSun_ = {across, cross(light_, across), light_, {}, 1};
        for (const Model::Part* part : all_) {
            Bounds seen;
            for (int corner = 0; corner < 8; ++corner)
                seen.include(fromTheSun_.turnBack({corner & 1 ? part->bounds.low.x : part->bounds.high.x,
                                                   corner & 2 ? part->bounds.low.y : part->bounds.high.y,
                                                   corner & 4 ? part->bounds.low.z : part->bounds.high.z}));
            silhouettes_.push_back({part, seen.low, seen.high});
        }
        bounds_ = posed_.bounds();
        origin_ = look.origin == Vec2{-1, -1} ? canvas.middle() : look.origin;
        spots_.resize(static_cast<std::size_t>(canvas.width()) * canvas.height());
    }

    void run() {
        if (all_.empty())
            return;
        int rows = (canvas_.height() + tile - 1) / tile;
        forEachRow(rows, [&](int row) {
            for (int x = 0; x < canvas_.width(); x += tile)
                fillTile(x, row * tile);
        });
        for (int y = 0; y < canvas_.height(); ++y)
            for (int x = 0; x < canvas_.width(); ++x)
                colorPixel(x, y);
    }

private:
    Spot& spot(int x, int y) { return spots_[static_cast<std::size_t>(y) * canvas_.width() + x]; }
    // At least 8 of the 16 samples must hit. holds() has to come first, as spot() does not check
    // its range.
    bool solid(int x, int y) { return canvas_.holds(x, y) && spot(x, y).covered * 2 >= samples * samples; }

    void fillTile(int left, int top) {
        float x0 = static_cast<float>(left) - origin_.x, y1 = origin_.y - static_cast<float>(top);
        std::vector<const Model::Part*> near, seen;
        for (const Model::Part* part : all_) {
            const Bounds& b = part->bounds;
            auto within = [&](float margin) {
                return b.high.x > x0 - margin && b.low.x < x0 + tile + margin && b.high.y > y1 - tile - margin
                       && b.low.y < y1 + margin;
            };
            if (within(reach))
                near.push_back(part);
            if (within(1))
                seen.push_back(part);
        }
        if (seen.empty())
            return;
        for (int y = top; y < std::min(top + tile, canvas_.height()); ++y)
            for (int x = left; x < std::min(left + tile, canvas_.width()); ++x)
                fillPixel(x, y, seen, near);
    }

    // Follows the ray down to the surface; stops as soon as something comes closer than `width`.
    bool march(Vec3& p, float width, const std::vector<const Model::Part*>& parts, Hit& hit) const {
        for (int i = 0; i < 200; ++i) {
            hit = nearest(parts, p);
            if (hit.distance < width + 0.02f)
                return true;
            // p itself is moved and marks the hit afterwards. Steps stay a tenth short of the free
            // distance, as a blended field is not exact, and are at least 0.02 so that a ray along
            // a wall gets on.
            p.z -= std::max((hit.distance - width) * 0.9f, 0.02f);
            if (p.z < bounds_.low.z - 1)
                return false;
        }
        return hit.distance < width + 0.5f; // it has been sliding along a wall
    }

    void fillPixel(int x, int y, const std::vector<const Model::Part*>& seen,
                   const std::vector<const Model::Part*>& near) {
        Vec3 middle{static_cast<float>(x) + 0.5f - origin_.x, origin_.y - static_cast<float>(y) - 0.5f,
                    bounds_.high.z + 1};
        Hit hit;
        // 0.71 is half the diagonal of a pixel, so one thick ray that misses rules out all 16
        // samples. When it hits, `middle` stays at the height where something first came close,
        // and the samples start there instead of at the top.
        if (!march(middle, 0.71f, seen, hit))
            return;
        // All that touches or darkens this pixel lies close by; only rays that slip past an edge see further.
        constexpr float closeBy = 10;
        std::vector<const Model::Part*> close;
        Screen screen = inTheWay(middle);
        for (const Model::Part* part : near)
            if (part->bounds.distance(middle) < closeBy + part->softness)
                close.push_back(part);
        struct Share {
            const Ramp* ramp;
            const Material* material;
            float light, depth;
            int count, lit;
        };
        std::vector<Share> shares;
        Spot& result = spot(x, y);
        // Four samples first, which also give the light. Where they meet one part, the rest would not tell more.
        constexpr int lit = 4;
        const Model::Part* only = nullptr;
        for (int i = 0; i < samples * samples; ++i) {
            if (i == lit && result.covered == lit && only) {
                result.covered = samples * samples;
                break;
            }
            // The first four take one sample from each row, in columns 0, 2, 0, 2. The other
            // twelve fill the gaps: row 0 gets 1, 2, 3 and row 1 gets 3, 0, 1, so no sample comes
            // twice.
            int row = i < lit ? i : (i - lit) / (samples - 1);
            int column = i < lit ? row * 2 % samples : ((i - lit) % (samples - 1) + row * 2 + 1) % samples;
            Vec3 p = middle
                     + Vec3{(static_cast<float>(column) + 0.5f) / samples - 0.5f,
                            0.5f - (static_cast<float>(row) + 0.5f) / samples, 0};
            Vec3 start = p;
            // A ray that falls more than 4 below the middle has left the surroundings that `close`
            // was gathered for, and starts over with all that the tile sees.
            if (!march(p, 0, close, hit) || p.z < middle.z - 4) {
                p = start;
                if (!march(p, 0, seen, hit))
                    continue;
            }
            if (!hit.part)
                continue;
            ++result.covered;
            only = i == 0 || only == hit.part ? hit.part : nullptr;
            const Material* material = hit.part->material.get();
            const Ramp* ramp = &material->ramp;
            // Markings are asked in the part's own coordinates, so they turn with it; null keeps
            // the plain ramp.
            if (material->markings)
                if (const Ramp* other = material->markings(hit.part->solid.pose.undo(p)))
                    ramp = other;
            auto share = std::find_if(shares.begin(), shares.end(), [&](const Share& s) { return s.ramp == ramp; });
            if (share == shares.end())
                share = shares.insert(shares.end(), {ramp, material, 0, -1e9f, 0, 0});
            ++share->count;
            share->depth = std::max(share->depth, p.z);
            // Later samples add no light of their own. A ramp that turns up late is still lit
            // once, so `lit` is not 0 in the division below.
            if (i < lit || share->lit == 0) {
                share->light += lightAt(p, *hit.part, p.z < middle.z - 4 ? near : close, screen);
                ++share->lit;
            }
        }
        const Share* most = nullptr;
        // The most frequent ramp takes the whole pixel, without averaging colours; in a tie the
        // one met first wins.
        for (const Share& share : shares)
            if (!most || share.count > most->count)
                most = &share;
        if (most) {
            result.ramp = most->ramp;
            result.material = most->material;
            result.light = most->light / static_cast<float>(most->lit);
            result.depth = most->depth;
        }
    }

    Vec3 normalAt(Vec3 p, const std::vector<const Model::Part*>& parts) const {
        constexpr float e = 0.12f;
        // Four corners of a tetrahedron are enough for the slope. They add up to zero, so the
        // distance they share drops out: over a flat floor with distance z, x and y cancel and z
        // gives 4 * 0.12 = 0.48 before normalizing.
        constexpr Vec3 corners[] = {{1, -1, -1}, {-1, -1, 1}, {-1, 1, -1}, {1, 1, 1}};
        Vec3 sum;
        for (Vec3 corner : corners)
            sum = sum + corner * nearest(parts, p + corner * e).distance;
        return normalized(sum);
    }

    // What can throw its shadow on a point or close beside it.
    Screen inTheWay(Vec3 p) const {
        constexpr float margin = 9; // soft edges, and the whole pixel
        Screen screen;
        // Seen from the light, a shadow is an overlap in x and y; z tells whether the part reaches
        // to the light's side of the point.
        Vec3 q = fromTheSun_.turnBack(p);
        for (const Silhouette& s : silhouettes_)
            if (q.x > s.low.x - margin && q.x < s.high.x + margin && q.y > s.low.y - margin && q.y < s.high.y + margin
                && q.z < s.high.z + margin) {
                screen.parts.push_back(s.part);
                screen.reach = std::max(screen.reach, s.high.z + margin - q.z);
            }
        return screen;
    }

    float lightAt(Vec3 p, const Model::Part& part, const std::vector<const Model::Part*>& parts, Screen& screen) const {
        const Material& material = *part.material;
        Vec3 normal = normalAt(p, parts);
        float relief = material.relief ? material.relief(part.solid.pose.undo(p)) : 0;
        float facing = std::max(normal.z, 0.0f);
        float glow = 0.35f + 0.65f * facing * facing + relief;
        if (material.glow >= 1)
            return glow;

        float open = 1; // less in corners and under overhangs
        // In the open, a point `step` above the surface has `step` free around it and nothing is
        // lost. A distance of 1.25 at step 2.5 takes off 0.5 * 0.22 = 0.11.
        for (float step : {1.0f, 2.5f, 4.5f})
            open -= std::max(step - nearest(parts, p + normal * step).distance, 0.0f) / step * 0.22f;
        float direct = std::max(dot(normal, light_), 0.0f);
        if (look_.shadows && direct > 0) {
            if (screen.shaded != &part) {
                screen.shaded = &part;
                // The 0.4 lifts the start off the surface, which would otherwise shade itself.
                screen.free = unshaded(p + normal * 0.4f, screen);
            }
            direct *= screen.free;
        }
        float highlight = std::pow(std::max(dot(normal, normalized(light_ + Vec3{0, 0, 1})), 0.0f), 30.0f);
        float back = std::max(dot(normal, normalized({0.7f, -0.55f, 0.1f})), 0.0f);
        float value = 0.10f + 0.14f * (normal.y * 0.5f + 0.5f) + 0.58f * direct + 0.16f * back * back;
        if (material.mirror > 0) {
            float sky = 2 * normal.z * normal.y; // where a look at the surface is thrown
            float seen = sky > 0.08f    ? 0.95f - 0.55f * sky
                         : sky > -0.12f ? 0.08f
                                        : 0.22f + 0.5f * ramped(-0.12f, -1, sky);
            value = mix(value, seen, material.mirror);
        }
        // Corners dim the gathered light, down to 0.45 of it at `open` 0, but not relief or
        // exposure. The highlight is multiplied by `direct`, so it fades in shadow.
        value = value * (0.45f + 0.55f * open) + relief + highlight * material.shine * 0.55f * direct + look_.exposure;
        return mix(value, glow, material.glow);
    }

    // Walks towards the light and keeps the narrowest gap relative to the way travelled, so
    // shadows get softer further from what throws them. Passing at 1 after 12 gives 0.25 + 6 / 12
    // = 0.75. A full hit still leaves 0.25.
    float unshaded(Vec3 p, const Screen& screen) const {
        float free = 1;
        for (float way = 0.6f; way < std::min(screen.reach, 60.0f);) {
            float distance = nearest(screen.parts, p + light_ * way).distance;
            if (distance < 0.03f)
                return 0.25f;
            free = std::min(free, 0.25f + 6 * distance / way);
            way += std::max(distance, 0.4f);
        }
        return free;
    }

    void colorPixel(int x, int y) {
        const Spot& here = spot(x, y);
        if (!solid(x, y) || !here.ramp)
            return;
        float light = here.light, matter = 1 - here.material->glow;
        auto lower = [&](int i, int j) { return canvas_.holds(i, j) && !solid(i, j); };
        // Lower and right edges get a shaded line. Elsewhere a pixel darkens if a neighbour stands
        // more than 2.2 in front of it, so the crease falls on the part behind.
        if (lower(x, y + 1) || lower(x + 1, y))
            light -= look_.edge * matter;
        else {
            float step = 0;
            for (auto [i, j] : {std::pair{x - 1, y}, {x + 1, y}, {x, y - 1}, {x, y + 1}})
                if (solid(i, j))
                    step = std::max(step, spot(i, j).depth - here.depth);
            if (step > 2.2f)
                light -= look_.crease * matter;
        }
        canvas_.put(x, y, pixelOf(here.ramp->pick(light, x, y, here.material->dither)));
    }

    Canvas& canvas_;
    const Look& look_;
    Vec3 light_;
    Pose fromTheSun_; // turned so that z runs towards the light
    std::vector<Silhouette> silhouettes_;
    // all_ and silhouettes_ point into its parts, so it must not change after the constructor.
    Model posed_;
    std::vector<const Model::Part*> all_;
    Bounds bounds_;
    Vec2 origin_;
    std::vector<Spot> spots_;
};
}

namespace painter {
void draw(Canvas& canvas, const Model& model, const Look& look) {
    Renderer(canvas, model, look).run();
}

namespace {
// A layer of its own lets the outline follow this model and not what the canvas already holds. It
// is as big as the canvas, so `at` means the same point in both.
void drawRimmed(Canvas& canvas, const Model& model, const Look& look, Rgb rim) {
    Canvas layer(canvas.width(), canvas.height());
    draw(layer, model, look);
    layer.outline(rim, 0.9f);
    canvas.stamp(layer, 0, 0);
}
}

void place(Canvas& canvas, const Model& model, Vec2 at, const Pose& pose, Rgb rim) {
    drawRimmed(canvas, model, {.pose = pose, .origin = at}, rim);
}

void part(Canvas& canvas, const Model& model, Vec2 at, const Pose& pose, Rgb rim) {
    drawRimmed(canvas, model,
               {.pose = pose, .origin = at, .light = {-0.1f, 0.25f, 0.96f}, .edge = 0.14f, .exposure = -0.1f}, rim);
}
}
