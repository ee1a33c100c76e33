/*
 * Paints the pictures of an enemy that changes from a ridden vehicle into a robot and then into a
 * ball, along with its spray, shot and muzzle flash. The frame number alone chooses the pose: two
 * of the four joint tables are blended, the diver's model is built around the resulting joints,
 * and that model is placed on the canvas. Frames 0 to 6 also raise the share of armour from 0 to
 * 1, frames 7 to 9 fold the fully armoured body, and frame 10 shows a separate model. Heights in
 * the model grow upwards, while rows on the canvas grow downwards.
 */
#include "parts.h"

using namespace sheets::waterenemies;

namespace {
// A diver on a jet-ski, who folds himself into its hull and becomes a robot that lies on its back: head left, front up.
// All pictures show the same joints; only their places change.
struct Joints {
    // The tables below fill these fields by position, so changing their order means changing all
    // four tables and the result of between().
    Vec2 head, shoulder, hip, knee, ankle, elbow, muzzle;
    struct Piece { // of the hull
        Vec2 place;
        float degrees, size;
    } bow, stern, cowl;
};
constexpr Joints rides{{-7, 18.5f}, {0, 8},      {11, -6},           {-1, -1},          {2, -13},
                       {-9, 2},     {-19, 1.5f}, {{-18, -15}, 0, 1}, {{12, -15}, 0, 1}, {{-20, -5}, 0, 1}};
constexpr Joints bends{{-20, 11},
                       {-10, 4},
                       {6, -3},
                       {13, 6},
                       {21, -2},
                       {-11, 1},
                       {-11, 13},
                       {{-15, -15}, 0, 0.96f},
                       {{19, -11}, -4, 0.88f},
                       {{-18, -2}, -30, 0.9f}};
constexpr Joints stands{{-26, 3},
                        {-13, 0},
                        {5, -1},
                        {16, 3},
                        {29, 0},
                        {-4, -4},
                        {0, 24},
                        {{-11, -15}, 0, 0.9f},
                        {{23, -1}, 0, 0.76f},
                        {{-13, -12}, -20, 0.7f}};
constexpr Joints folds{{-15, 3},
                       {-8, 0},
                       {3, -1},
                       {13, 9},
                       {17, -3},
                       {-2, -2},
                       {1, 20},
                       {{-5, -14}, 0, 0.84f},
                       {{16, 2}, 75, 0.74f},
                       {{-8, -12}, -20, 0.7f}};

// A `t` of 0 gives `a` and 1 gives `b`. The points are not clamped, so a `t` outside that range
// would carry them past the two poses.
Joints between(const Joints& a, const Joints& b, float t) {
    auto way = [=](Vec2 from, Vec2 to) { return from + (to - from) * t; };
    auto piece = [=](const Joints::Piece& from, const Joints::Piece& to) {
        return Joints::Piece{way(from.place, to.place), mix(from.degrees, to.degrees, t), mix(from.size, to.size, t)};
    };
    return {way(a.head, b.head),     way(a.shoulder, b.shoulder), way(a.hip, b.hip),       way(a.knee, b.knee),
            way(a.ankle, b.ankle),   way(a.elbow, b.elbow),       way(a.muzzle, b.muzzle), piece(a.bow, b.bow),
            piece(a.stern, b.stern), piece(a.cowl, b.cowl)};
}

Vec3 at(Vec2 place, float z = 0) {
    return {place.x, place.y, z};
}

// `armed` 0 to 1: how much of the robot's armour has come out.
Model diver(const Joints& j, float armed) {
    Material suit = smooth(water::armour.tinted(0xffffff, 0.16f), 0.9f), brass = smooth(water::brass),
             hull = smooth(water::enamel), iron = smooth(ramps::iron), steel = smooth(ramps::steel, 0.9f);
    // Red lead lies below -4 and the petrol stripe runs from -2.4 to 0.4, so the two tests never
    // overlap and their order does not matter.
    hull.markings = [](Vec3 p) -> const Ramp* {
        return p.y < -4 ? &water::redLead : std::fabs(p.y + 1) < 1.4f ? &water::petrol : nullptr;
    };
    // Size and turn come before the move, so they act about the piece's own origin and `place`
    // stays in the units of the joints.
    auto posedAs = [](const Joints::Piece& piece, float z = 0) {
        return sized(piece.size).then(turned(piece.degrees)).then(moved(piece.place.x, piece.place.y, z));
    };
    // The handlebar's ends are his guns, thick as his arms
    auto arm = [&](float z) {
        // Forearm and gun are laid out as fractions of this stretch from elbow to muzzle, so
        // moving either joint lengthens or shortens them together.
        Vec2 way = j.muzzle - j.elbow;
        Model one;
        one.add(capsule(at(j.shoulder, z), at(j.elbow, z), 3.4f + armed * 1.6f, 3 + armed * 1.4f), suit);
        one.add(capsule(at(j.elbow, z), at(j.elbow + way * 0.6f, z), 3 + armed * 1.6f, 3 + armed), suit);
        // The share grows by a sixth per frame, so the guns first show in frame 2, at 0.33. Sleeve
        // and barrel overlap between 0.6 and 0.7 of the way, which leaves no gap at the joint.
        if (armed > 0.3f) {
            one.add(cylinder(at(j.elbow + way * 0.34f, z), at(j.elbow + way * 0.7f, z), 3.4f + armed * 2), hull);
            one.add(cylinder(at(j.elbow + way * 0.6f, z), at(j.muzzle, z), 1.6f + armed * 2), steel);
            one.add(cylinder(at(j.muzzle - way * 0.14f, z), at(j.muzzle, z), 2.6f + armed * 2), brass);
        }
        one.add(sphere(at(j.elbow, z), 3.4f + armed), brass);
        // Both radii are multiples of `armed`, so the test keeps spheres of radius 0 out of the
        // model.
        if (armed > 0) { // a plate over the shoulder
            one.add(sphere(at(j.shoulder, z + 1), 7.6f * armed), hull);
            one.add(sphere(at(j.shoulder, z + 7 * armed), 2.4f * armed), brass);
        }
        return one;
    };
    auto leg = [&](float z) {
        Model one;
        one.add(capsule(at(j.hip, z), at(j.knee, z), 4.4f, 3.6f), suit);
        one.add(capsule(at(j.knee, z), at(j.ankle, z), 3.6f, 3.2f), suit);
        one.add(sphere(at(j.knee, z + 1), 3.8f), brass);
        // The boot points ahead to the left while he rides. From frame 4 on, at 0.67, it points
        // up, as he then lies on his back.
        Vec2 toe = armed > 0.5f ? Vec2{3, 8} : Vec2{-6, -1};
        one.add(capsule(at(j.ankle, z), at(j.ankle + toe, z), 3.4f, 2.8f), iron);
        return one;
    };
    // The hull: bow and stern part and close round his back and legs
    Model bow, stern, cowl;
    bow.add(plate({{-25, 9}, {-20, 9.4f}, {-6, 6}, {14, 6}, {14, -9}, {-10, -9}, {-20, -3}}, 0, 7, 3.4f), hull);
    bow.add(capsule({-22, 7, 4}, {-10, -6, 6}, 1, 1), brass);
    bow.add(sphere({-15, 3.4f, 7}, 2), glowing(water::lamp));
    stern.add(plate({{-16, 6}, {12, 7}, {16, 3}, {14, -9}, {-16, -9}}, 0, 7, 3.4f), hull);
    stern.add(cylinder({13, -4, 0}, {18, -4, 0}, 4), iron);
    stern.add(box({-2, 7, 0}, {9, 1.6f, 5}, 1.4f), dull(water::petrol));
    // The fairing before the rider slides into the hull
    cowl.add(plate({{-10, 0}, {4, 12}, {8, 10}, {8, -3}, {-8, -4}}, 0, 5, 3), smooth(water::redLead));
    cowl.add(plate({{-4, 3.4f}, {3.4f, 9.6f}, {5, 6}, {-1, 2}}, 5.6f, 1), polished(water::petrol));
    Model all;
    // Limbs come in pairs, one at negative and one at positive depth. The growing offsets pull the
    // two apart as he arms, so that the thicker parts do not hide each other.
    all.add(arm(-8), moved(armed * 8, armed * -3));
    all.add(leg(-7), moved(0, armed * -5));
    // This second copy appears from frame 2 on, at the same share as the guns. Until then the
    // single stern added further down stands for the whole rear.
    if (armed > 0.3f) // the stern splits, a boot for each leg
        all.add(stern, posedAs(j.stern, -8).then(moved(-2, armed * -7)));
    all.add(cowl, posedAs(j.cowl));
    all.add(bow, posedAs(j.bow));
    all.add(capsule(at(j.shoulder), at(j.hip), 6.4f + armed * 3.4f, 5.6f + armed * 2), suit);
    // A belt a fifth of the way from hip to shoulder. Its axis follows the spine, so it tilts with
    // the body.
    all.add(ring(at(j.hip + (j.shoulder - j.hip) * 0.2f), at(j.shoulder - j.hip), 6.6f + armed * 2.4f, 1.5f), brass);
    all.add(leg(7), moved(0, armed * 4));
    all.add(stern, posedAs(j.stern, armed * 9).then(moved(0, armed * 4)));
    all.add(arm(9), moved(0, 0, armed * 6));
    // The helmet: its window looks ahead, in the end up
    Pose neck = turned(-80 * armed);
    // Ahead is left. At full armour the turn of -80 degrees brings this direction to about (-0.08,
    // 1), which is nearly straight up; hood, ring and window are all set off along it.
    Vec3 look = neck.turn({-1, 0.1f, 0});
    float size = 1 + armed * 0.14f;
    if (armed > 0.5f) // a hood of enamel and a fin
        all.add(ellipsoid(at(j.head) - look * 3, {9, 8, 9}), smooth(water::enamel));
    all.add(sphere(at(j.head), 7.4f * size), brass);
    all.add(ring(at(j.head, 4.6f) + look * 4, look * 0.8f + Vec3{0, 0, 0.75f}, 4.2f * size, 1.4f), iron);
    all.add(sphere(at(j.head, 4) + look * 3.4f, 3.9f * size), glowing(armed > 0.9f ? ramps::fire : water::lamp, 0.85f));
    return all;
}

Model closedBall() {
    Material shell = smooth(water::enamel, 0.5f);
    shell.markings = [](Vec3 p) -> const Ramp* {
        // Distance from an equator that climbs 0.3 for each unit to the right. Belt, red caps and
        // the seams below share this tilt and must change together.
        float band = std::fabs(p.y - p.x * 0.3f);
        return band < 2 ? &water::petrol : band > 11 ? &water::redLead : nullptr;
    };
    shell.relief = [](Vec3 p) {
        // Two seams run beside the belt at 6.5 on either side, and a third crosses them at a right
        // angle.
        return std::fabs(std::fabs(p.y - p.x * 0.3f) - 6.5f) < 0.6f || std::fabs(p.x + p.y * 0.3f) < 0.6f ? -0.25f
                                                                                                          : 0.0f;
    };
    Model ball;
    ball.add(sphere({0, 0, 0}, 17), shell);
    ball.add(ring({0, 0, 16}, {0, 0, 1}, 6.6f, 1.8f), smooth(water::brass, 0.5f));
    ball.add(sphere({0, 0, 13.6f}, 5.6f), glowing(ramps::fire, 0.9f));
    for (int i = 0; i < 8; ++i) {
        // At 11.5 from the axis and 12.8 in depth a rivet lies 17.2 from the centre, just proud of
        // the shell of radius 17.
        Vec3 rivet = turned(static_cast<float>(i) * 45 + 22).turn({11.5f, 0, 0});
        ball.add(sphere(rivet + Vec3{0, 0, 12.8f}, 1.3f), smooth(water::brass, 0.5f));
    }
    return ball;
}
}

void paintJetski(SpriteSheet& sheet) {
    sheet.paintEach(jetski, [](Canvas& canvas, int frame) {
        // This has to return first, because the blend for folding below would give 1.5 for frame
        // 10 and overshoot its table.
        if (frame == 10)
            return part(canvas, closedBall(), canvas.middle());
        // Capped at 1, so the armour stays complete while he folds in frames 7 to 9.
        float t = static_cast<float>(std::min(frame, 6)) / 6;
        // Two blends share the range, with `bends` as their meeting point. Frame 2 is two thirds
        // of the way from `rides` to `bends`, frame 3 is exactly `bends`, and frame 4 is a third
        // of the way on to `stands`.
        Joints j = t < 0.5f ? between(rides, bends, t * 2) : between(bends, stands, t * 2 - 1);
        // Frame 7 gives 0, which is `stands` again, frame 8 lies halfway and frame 9 is `folds`.
        if (frame > 6)
            j = between(stands, folds, static_cast<float>(frame - 7) / 2);
        // The guns draw in to 0.6 of their length. In frame 7 the muzzle drops from (0, 24) to
        // (-1.6, 12.8), which is all that sets it apart from frame 6.
        if (frame >= 7)
            j.muzzle = j.elbow + (j.muzzle - j.elbow) * 0.6f;
        place(canvas, diver(j, t), canvas.middle());
        // Painted after the diver, so that the water covers the underside of the hull.
        if (frame < 2) // the water that he ploughs through
            for (int x = 4; x < 76; ++x) {
                float px = static_cast<float>(x), bow = ramped(28, 10, px);
                float top =
                    51 - noise(px / 3, 2, frame) * 4 - bow * 4 + ramped(10, 4, px) * 6 + static_cast<float>(frame) * 2;
                // No row above 40 is touched, however high the noise lifts the surface. The first
                // four pixels of depth are foam, and what lies deeper is painted thinner.
                for (int y = std::max(static_cast<int>(top), 40); y < 55; ++y) {
                    float deep = static_cast<float>(y) - top;
                    canvas.paint(x, y, deep < 2 ? 0xffffff : deep < 4 ? 0xb4e0e0 : 0x5ca0a8, deep < 4 ? 0.95f : 0.6f);
                }
            }
    });
    sheet.paintEach(jetskiSpray, [](Canvas& canvas, int frame) {
        for (int i = 0; i < 46; ++i) { // thrown back and up from the lower left
            // A drop keeps its own start and lift, since neither depends on the frame. It moves on
            // a quarter of its path per frame and wraps around, so the motion repeats after four
            // frames.
            float along = std::fmod(chance(i, 1, 3) + static_cast<float>(frame) / 4, 1.0f), lift = chance(i, 2, 3);
            // The squared term slows the climb but never reverses it, as 21 - 18 * along stays
            // positive up to the end of the path.
            Vec2 at{1 + along * 17, 19 - along * lift * 21 + along * along * lift * 9};
            canvas.disc(at.x, at.y, 2.2f - along * 1.5f, along < 0.55f ? 0xffffff : 0xd0ecf0, 1 - along * 0.45f);
        }
        canvas.rectangle(0, 18, 14, 2, 0xffffff, 0.9f);
    });
    sheet.paintEach(jetskiLaser, [](Canvas& canvas, int frame) {
        enemyShot(canvas, {0.5f, 7.5f}, {50, 7.5f}, 14, shots::magenta, static_cast<float>(frame) / 2);
    });
    sheet.paint(jetskiMuzzle, [](Canvas& canvas) { star(canvas, canvas.middle(), 7.4f, 8, ramps::plasma, 0.3f); });
}
