#pragma once

// A thing made of solid shapes with materials, and the call that draws it. Build the thing once, pose its parts for
// every frame, and let one light from the top left do the rest:
//
//     Model gun;
//     gun.add(capsule({-6, 0, 0}, {6, 0, 0}, 3, 2), {ramps::steel});
//     gun.add(sphere({-6, 0, 0}, 2), glowing(ramps::fire));
//     draw(canvas, gun, {.pose = turned(30)});

#include "Canvas.h"
#include "Shape.h"

#include <memory>

struct Material {
    Ramp ramp = ramps::hull;
    float shine = 0.5f; // strength of the highlight
    float mirror = 0;   // 0 dull to 1 chrome: a bright sky above a dark horizon shows in it
    float glow = 0;     // 1: gives its own light, bright in the middle and coloured at the rim
    float dither = 0.35f;
    // Brighter (+) or darker (-) by the place on the part: panel lines, scratches, grain. About -0.3 to 0.3.
    std::function<float(Vec3 place)> relief{};
    // Another colour ramp where it returns one: stripes, windows, markings.
    std::function<const Ramp*(Vec3 place)> markings{};
};

namespace painter {
inline Material glowing(const Ramp& ramp, float glow = 1) {
    return {.ramp = ramp, .shine = 0, .glow = glow};
}
inline Material polished(const Ramp& ramp) {
    return {.ramp = ramp, .shine = 0.9f, .mirror = 0.3f};
}
inline Material dull(const Ramp& ramp) {
    return {.ramp = ramp, .shine = 0.1f};
}
// Smooth metal and lacquer, in a few hard bands. What is lit from the front needs less shine.
inline Material smooth(const Ramp& ramp, float shine = 0.7f, float dither = 0.1f) {
    return {.ramp = ramp, .shine = shine, .dither = dither};
}
Material fluted(const Ramp& ramp, float spacing, bool upright = false); // metal in grooves that run along x
// Lacquered plates, brighter towards their upper edge; `height` is the whole part's, `middle` where its middle lies.
Material enamel(const Ramp& ramp, float middle, float height, float plate = 33);
Material plated(const Ramp& ramp, float width, float height, int seed = 0); // armour plates with dark joints
// A ship's side: plates with rivets along their joints, and the streaks that weather left on them.
Material riveted(const Ramp& ramp, float width, float height, int seed = 0, float joint = 0.7f);
Material stone(const Ramp& ramp, float grain = 3, int seed = 0); // rock and hide
}

class Model {
public:
    Model& add(const Shape& shape, const Material& material);
    // Grows softly out of whatever was added before it: bodies and limbs.
    Model& melt(float softness, const Shape& shape, const Material& material);
    Model& add(const Model& other, const Pose& pose = {});
    Model& cut(const Shape& hole); // out of everything added so far

    Bounds bounds() const;

    struct Placed {
        Shape shape;
        Pose pose;
        float distance(Vec3 p) const { return shape.distance(pose.undo(p)) * pose.size; }
    };
    struct Part {
        Placed solid;
        std::shared_ptr<const Material> material;
        float softness = 0;
        std::vector<Placed> holes;
        Bounds bounds;
    };
    const std::vector<Part>& parts() const { return parts_; }

private:
    std::vector<Part> parts_;
};

inline constexpr Vec3 lightFromTopLeft{-0.45f, 0.72f, 0.53f};
inline constexpr Vec3 lightFromFront{-0.05f, 0.08f, 1.0f}; // for whatever the game turns

struct Look {
    Pose pose{};         // of the whole model, before it is placed on the canvas
    Vec2 origin{-1, -1}; // where the model's (0, 0) lies on the canvas; the middle if not given
    Vec3 light = lightFromTopLeft;
    float edge = 0.22f;   // how much darker the lower and right rim is
    float crease = 0.16f; // how much darker a part is next to one that stands in front of it
    bool shadows = true;  // parts throw shadows on each other
    float exposure = 0;   // brighter or darker as a whole
};
namespace painter {
void draw(Canvas& canvas, const Model& model, const Look& look = {});

// The same, laid over what is there with a dark rim around it, so that parts stay apart from each other and from the
// ground. The model's (0, 0) comes to `at`. Whole things are placed, lit from the top left; limbs and all else that the
// game turns are parts, lit from the front.
inline constexpr Rgb darkRim = 0x0a0a1c;
void place(Canvas& canvas, const Model& model, Vec2 at, const Pose& pose = {}, Rgb rim = darkRim);
void part(Canvas& canvas, const Model& model, Vec2 at, const Pose& pose = {}, Rgb rim = darkRim);
}
