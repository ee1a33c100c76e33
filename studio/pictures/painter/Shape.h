#pragma once

// Solid shapes: the distance to a surface from any point, negative inside. They are joined, cut and bent here, then
// given a material in a Model.

#include "Geometry.h"
#include "Vector.h"

#include <functional>
#include <vector>

struct Bounds {
    Vec3 low{1e9f, 1e9f, 1e9f}, high{-1e9f, -1e9f, -1e9f};

    void include(Vec3 p) {
        low = {std::min(low.x, p.x), std::min(low.y, p.y), std::min(low.z, p.z)};
        high = {std::max(high.x, p.x), std::max(high.y, p.y), std::max(high.z, p.z)};
    }
    Bounds grown(float by) const { return {low - Vec3{by, by, by}, high + Vec3{by, by, by}}; }
    Bounds with(const Bounds& other) const;
    Bounds posed(const Pose& pose) const;
    float distance(Vec3 p) const {
        return length({std::max({low.x - p.x, p.x - high.x, 0.0f}), std::max({low.y - p.y, p.y - high.y, 0.0f}),
                       std::max({low.z - p.z, p.z - high.z, 0.0f})});
    }
};

struct Shape {
    std::function<float(Vec3)> distance;
    Bounds bounds;
};

Shape sphere(Vec3 middle, float radius);
Shape ellipsoid(Vec3 middle, Vec3 radii);
Shape box(Vec3 middle, Vec3 halfSize, float rounding = 0);
Shape capsule(Vec3 from, Vec3 to, float radiusFrom, float radiusTo); // round ends: bodies, limbs, barrels
Shape cone(Vec3 from, Vec3 to, float radiusFrom, float radiusTo);    // flat ends: pipes, nozzles, spikes, discs
inline Shape cylinder(Vec3 from, Vec3 to, float radius) {
    return cone(from, to, radius, radius);
}
Shape ring(Vec3 middle, Vec3 axis, float radius, float thickness);
// An outline (x right, y up) cut out of a sheet that lies at depth z: wings, fins, plates, whole hulls.
Shape plate(const std::vector<Vec2>& outline, float z, float halfThickness, float rounding = 0.3f);
// An outline turned about the x axis: (place along the axis, radius), from left to right. Rockets, domes, engines.
Shape lathe(const std::vector<Vec2>& profile, float rounding = 0.3f);
// A row of round joints, thick at the first and thin at the last: tails, tentacles, cables, necks.
Shape limb(const std::vector<Vec3>& joints, float radiusFrom, float radiusTo);
// A six-sided crystal from its root to its point; `point` is how much of it is slanted. Its facets make ice look hard.
Shape shard(Vec3 root, Vec3 tip, float radius, int seed = 0, float point = 0.6f);

Shape joined(const Shape& a, const Shape& b);
Shape without(const Shape& a, const Shape& hole);
Shape common(const Shape& a, const Shape& b);
Shape hollow(const Shape& a, float wall);
Shape posed(const Shape& a, const Pose& pose);
Shape bothSides(const Shape& a);     // also behind the middle plane (z): the other wing
Shape aboveAndBelow(const Shape& a); // also mirrored in y
Shape leftAndRight(const Shape& a);  // also mirrored in x
// `count` times about the z axis; a stands at the right.
Shape around(const Shape& a, int count, float startDegrees = 0);
// Lumps and dents as on rock or hide: how deep they go, how far apart they are.
Shape rough(const Shape& a, float depth, float spacing, int seed = 0);
