/*
 * Solids are built as functions that return the distance from a point to the surface, each with a
 * box around it. Basic forms capture their measures by value, and the combining functions capture
 * copies of whole shapes, so a finished shape does not depend on the ones it was made from. A
 * query runs down this nest: outer functions move or fold the point, ask the inner ones, then
 * change the distance that comes back. Boxes are worked out once while building, so a change to a
 * distance that makes a shape larger must grow its box too.
 */
#include "Shape.h"

#include "Noise.h"

namespace {
// Bounds start inside out, so the first point sets both corners.
Bounds boundsOf(std::initializer_list<Vec3> points, float margin) {
    Bounds bounds;
    for (Vec3 p : points)
        bounds.include(p);
    return bounds.grown(margin);
}

// Distance to a closed outline in the plane, negative inside.
float outlineDistance(const std::vector<Vec2>& corners, float x, float y) {
    float nearest = 1e18f;
    bool inside = false;
    for (std::size_t i = 0, j = corners.size() - 1; i < corners.size(); j = i++) {
        Vec2 edge = corners[j] - corners[i], to{x - corners[i].x, y - corners[i].y};
        // The lower limit stands in for the squared length when two corners coincide, so the edge
        // counts as a point instead of dividing by zero.
        float along = clamp01((to.x * edge.x + to.y * edge.y) / std::max(edge.x * edge.x + edge.y * edge.y, 1e-9f));
        Vec2 off = to - edge * along;
        // Squares are compared here, and the single root is taken at the end.
        nearest = std::min(nearest, off.x * off.x + off.y * off.y);
        // Comparing both ends with the same strict sign counts a corner at exactly this height
        // once, not twice. It also means that edge.y is not zero when the division is reached.
        if ((corners[i].y > y) != (corners[j].y > y) && x < edge.x * to.y / edge.y + corners[i].x)
            inside = !inside;
    }
    return inside ? -std::sqrt(nearest) : std::sqrt(nearest);
}
}

Bounds Bounds::with(const Bounds& other) const {
    Bounds both = *this;
    both.include(other.low);
    both.include(other.high);
    return both;
}

Bounds Bounds::posed(const Pose& pose) const {
    Bounds result;
    // The three bits of the number choose low or high on each axis. All eight corners are needed,
    // since after turning any of them may be the outermost.
    for (int corner = 0; corner < 8; ++corner)
        result.include(
            pose.apply({corner & 1 ? low.x : high.x, corner & 2 ? low.y : high.y, corner & 4 ? low.z : high.z}));
    return result;
}

Shape sphere(Vec3 middle, float radius) {
    return {[=](Vec3 p) { return length(p - middle) - radius; }, boundsOf({middle}, radius)};
}

Shape ellipsoid(Vec3 middle, Vec3 radii) {
    return {[=](Vec3 p) {
                Vec3 q = p - middle, k{q.x / radii.x, q.y / radii.y, q.z / radii.z};
                // An estimate: the distance in the space where the ellipsoid is a unit ball,
                // divided by how steeply it rises there. For equal radii it is exact: radius 2 and
                // a point 4 away give 2 * (2 - 1) / 1 = 2.
                float far = length(k), steep = length({k.x / radii.x, k.y / radii.y, k.z / radii.z});
                // In the very middle both lengths are 0, so the smallest radius is returned as the
                // depth.
                return steep > 1e-6f ? far * (far - 1) / steep : -std::min({radii.x, radii.y, radii.z});
            },
            boundsOf({middle - radii, middle + radii}, 0)};
}

Shape box(Vec3 middle, Vec3 halfSize, float rounding) {
    // The core is smaller by the rounding, which is added back all around, so the box keeps its
    // half size. This needs a rounding no larger than the smallest half size.
    Vec3 core = halfSize - Vec3{rounding, rounding, rounding};
    return {[=](Vec3 p) {
                Vec3 q = absolute(p - middle) - core;
                // The first term counts outside the core and the second inside it; one of them is
                // always 0. With a half size of 5 and a rounding of 1, a point 7 from the middle
                // along x is 3 from the core and 2 from the surface.
                return length({std::max(q.x, 0.0f), std::max(q.y, 0.0f), std::max(q.z, 0.0f)})
                       + std::min(std::max({q.x, q.y, q.z}), 0.0f) - rounding;
            },
            boundsOf({middle - halfSize, middle + halfSize}, 0)};
}

Shape capsule(Vec3 from, Vec3 to, float radiusFrom, float radiusTo) {
    Vec3 axis = to - from;
    // With both ends in one place along stays 0, and the capsule becomes a ball of radiusFrom.
    float squared = std::max(dot(axis, axis), 1e-9f);
    return {[=](Vec3 p) {
                Vec3 q = p - from;
                float along = clamp01(dot(q, axis) / squared);
                // The radius is taken at the foot of the perpendicular, which is exact for equal
                // radii and an estimate for a tapered capsule.
                return length(q - axis * along) - mix(radiusFrom, radiusTo, along);
            },
            boundsOf({from, to}, std::max(radiusFrom, radiusTo))};
}

Shape cone(Vec3 from, Vec3 to, float radiusFrom, float radiusTo) {
    Vec3 axis = normalized(to - from);
    float height = length(to - from);
    // A slice through the whole cone, mirrored below the axis. With the upper half alone the axis
    // would be an edge, and points in the core would count as lying on the surface.
    std::vector<Vec2> half{{0, -radiusFrom}, {height, -radiusTo}, {height, radiusTo}, {0, radiusFrom}};
    return {[=](Vec3 p) {
                Vec3 q = p - from;
                float along = dot(q, axis);
                return outlineDistance(half, along, length(q - axis * along));
            },
            boundsOf({from, to}, std::max(radiusFrom, radiusTo))};
}

Shape ring(Vec3 middle, Vec3 axis, float radius, float thickness) {
    Vec3 unit = normalized(axis);
    return {[=](Vec3 p) {
                Vec3 q = p - middle;
                float along = dot(q, unit);
                // The inner length is the distance from the axis, so the outer one measures to the
                // circle in the middle of the tube. With radius 10 and thickness 2, a point 13 out
                // in the plane gives 3 - 2 = 1; thickness is thus the radius of the tube.
                return length(length(q - unit * along) - radius, along) - thickness;
            },
            boundsOf({middle}, radius + thickness)};
}

Shape plate(const std::vector<Vec2>& outline, float z, float halfThickness, float rounding) {
    // More rounding than half the thickness would leave no core in z.
    rounding = std::min(rounding, halfThickness);
    Bounds bounds;
    for (Vec2 corner : outline) {
        bounds.include({corner.x, corner.y, z - halfThickness});
        bounds.include({corner.x, corner.y, z + halfThickness});
    }
    return {[=](Vec3 p) {
                // Outline and thickness are both drawn in by the rounding and grown back at the
                // end, so edges turn round while the plate keeps its size and its box.
                float side = outlineDistance(outline, p.x, p.y) + rounding;
                float depth = std::fabs(p.z - z) - halfThickness + rounding;
                return length(std::max(side, 0.0f), std::max(depth, 0.0f)) + std::min(std::max(side, depth), 0.0f)
                       - rounding;
            },
            bounds};
}

Shape lathe(const std::vector<Vec2>& profile, float rounding) {
    std::vector<Vec2> outline = profile;
    // The profile is walked back with its radius negated, which closes the outline and keeps the
    // axis in its interior.
    for (auto corner = profile.rbegin(); corner != profile.rend(); ++corner)
        outline.push_back({corner->x, -corner->y});
    Bounds bounds;
    for (Vec2 corner : profile) {
        bounds.include({corner.x, corner.y, corner.y});
        bounds.include({corner.x, -corner.y, -corner.y});
    }
    // Unlike in plate, nothing is drawn in first: the rounding makes the body larger than its
    // profile, so the box is grown to match.
    return {[=](Vec3 p) { return outlineDistance(outline, p.x, length(p.y, p.z)) - rounding; }, bounds.grown(rounding)};
}

Shape limb(const std::vector<Vec3>& joints, float radiusFrom, float radiusTo) {
    Bounds bounds;
    for (Vec3 joint : joints)
        bounds.include(joint);
    return {[=](Vec3 p) {
                float nearest = 1e9f, last = static_cast<float>(joints.size() - 1);
                for (std::size_t i = 0; i + 1 < joints.size(); ++i) {
                    Vec3 q = p - joints[i], axis = joints[i + 1] - joints[i];
                    float along = clamp01(dot(q, axis) / std::max(dot(axis, axis), 1e-9f));
                    // Thickness follows the number of joints, not the length. From 4 to 2 over
                    // three joints, halfway along the second piece is (1 + 0.5) / 2 = 0.75, so the
                    // radius is 2.5.
                    float radius = mix(radiusFrom, radiusTo, (static_cast<float>(i) + along) / last);
                    nearest = std::min(nearest, length(q - axis * along) - radius);
                }
                return nearest;
            },
            bounds.grown(std::max(radiusFrom, radiusTo))};
}

// The crystal is the space behind a set of planes: one across the root, six along the sides and
// six slanted ones that meet in the tip. Distances are measured from the root.
Shape shard(Vec3 root, Vec3 tip, float radius, int seed, float point) {
    struct Facet {
        Vec3 normal;
        float away;
    };
    Vec3 way = tip - root, axis = normalized(way);
    Vec3 side = normalized(cross(axis, {0.1f, 0.2f, 1})), up = cross(axis, side);
    std::vector<Facet> facets{{-axis, 0}};
    for (int i = 0; i < 6; ++i) {
        // The sides stand 60 degrees apart, and each is turned by up to 12 degrees, too little to
        // change their order.
        float angle = radians(60 * static_cast<float>(i) + 14 + chance(i, 1, seed, -12, 12));
        Vec3 out = side * std::cos(angle) + up * std::sin(angle);
        // This normal is square to the line from the tip to a place one radius out and `point` of
        // the length back. With length 10 and point 0.6 the slant reaches the full radius 4 from
        // the root.
        Vec3 slant = normalized(out * (length(way) * point) + axis * radius);
        facets.push_back({out, radius * chance(i, 2, seed, 0.75f, 1)});
        facets.push_back({slant, dot(slant, way)});
    }
    return {[=](Vec3 p) {
                float most = -1e9f;
                for (const Facet& facet : facets)
                    most = std::max(most, dot(p - root, facet.normal) - facet.away);
                // The largest value decides, as a point is inside only when it is behind every
                // plane. Outside near an edge this can be less than the true distance.
                return most;
            },
            boundsOf({root, tip}, radius * 1.1f)};
}

Shape joined(const Shape& a, const Shape& b) {
    return {[=](Vec3 p) { return std::min(a.distance(p), b.distance(p)); }, a.bounds.with(b.bounds)};
}

Shape without(const Shape& a, const Shape& hole) {
    // Negating the hole turns it inside out, and the larger value keeps what lies in a but not in
    // the hole. Cutting adds nothing, so the box of a still fits.
    return {[=](Vec3 p) { return std::max(a.distance(p), -hole.distance(p)); }, a.bounds};
}

Shape common(const Shape& a, const Shape& b) {
    return {[=](Vec3 p) { return std::max(a.distance(p), b.distance(p)); }, a.bounds};
}

Shape hollow(const Shape& a, float wall) {
    // The wall grows inwards from the surface, so the box stays. With a wall of 2, distances of 0
    // and -2 both become 0, -1 becomes -1, and -5 in the cavity becomes 3.
    return {[=](Vec3 p) { return std::fabs(a.distance(p) + wall / 2) - wall / 2; }, a.bounds};
}

Shape posed(const Shape& a, const Pose& pose) {
    // The point is taken back into the space of the unposed shape, and the distance found there is
    // scaled to the new size.
    return {[=](Vec3 p) { return a.distance(pose.undo(p)) * pose.size; }, a.bounds.posed(pose)};
}

Shape bothSides(const Shape& a) {
    Bounds other{{a.bounds.low.x, a.bounds.low.y, -a.bounds.high.z},
                 {a.bounds.high.x, a.bounds.high.y, -a.bounds.low.z}};
    // Folding the point means that just the part of a with z from 0 up is seen, and shown twice;
    // whatever a has behind the plane is lost. The mirrored box swaps low and high with their
    // signs turned.
    return {[=](Vec3 p) { return a.distance({p.x, p.y, std::fabs(p.z)}); }, a.bounds.with(other)};
}

Shape aboveAndBelow(const Shape& a) {
    Bounds other{{a.bounds.low.x, -a.bounds.high.y, a.bounds.low.z},
                 {a.bounds.high.x, -a.bounds.low.y, a.bounds.high.z}};
    return {[=](Vec3 p) { return a.distance({p.x, std::fabs(p.y), p.z}); }, a.bounds.with(other)};
}

Shape leftAndRight(const Shape& a) {
    Bounds other{{-a.bounds.high.x, a.bounds.low.y, a.bounds.low.z},
                 {-a.bounds.low.x, a.bounds.high.y, a.bounds.high.z}};
    return {[=](Vec3 p) { return a.distance({std::fabs(p.x), p.y, p.z}); }, a.bounds.with(other)};
}

Shape around(const Shape& a, int count, float startDegrees) {
    float far = 0;
    for (float x : {a.bounds.low.x, a.bounds.high.x})
        for (float y : {a.bounds.low.y, a.bounds.high.y})
            far = std::max(far, length(x, y));
    float part = 2 * pi / static_cast<float>(count), start = radians(startDegrees);
    return {[=](Vec3 p) {
                float distance = length(p.x, p.y), angle = std::atan2(p.y, p.x) - start;
                // Turns the point to the copy nearest to it. With 6 copies and a start of 0, a
                // point at 100 degrees is asked at -20. Parts of a outside its own slice, here 30
                // degrees to either side, are never seen.
                angle -= part * std::round(angle / part);
                return a.distance({distance * std::cos(angle), distance * std::sin(angle), p.z});
            },
            Bounds{{-far, -far, a.bounds.low.z}, {far, far, a.bounds.high.z}}};
}

Shape rough(const Shape& a, float depth, float spacing, int seed) {
    return {[=](Vec3 p) {
                float distance = a.distance(p);
                // The lumps reach at most depth outwards, so this is a distance that cannot be too
                // large, and it saves the costly noise.
                if (distance > depth * 2)
                    return distance - depth; // far off the lumps do not matter
                // Noise above 0.5 raises a lump and below it makes a dent. The result is scaled
                // down because the noise lets the value change faster than a true distance would.
                // With depth 2 and distance 1, noise of 0.5 gives 0.7 and noise of 1 gives -0.7.
                return (distance + (0.5f - clouds3(p / spacing, 3, seed)) * 2 * depth) * 0.7f;
            },
            a.bounds.grown(depth)};
}
