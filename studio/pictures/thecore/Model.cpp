/*
 * Builds the guardian in space from a GuardianPose. guardian() has the hips at the origin and
 * works outwards: the direction of the spine gives chest and neck, these give shoulders and head,
 * and each upper bone ends at the joint where the next part starts. Most parts are modelled around
 * their own origin with a main axis along +x, and onBone puts them in place: it takes the joint,
 * the direction for +x and the side that +y faces. Bone lengths are fixed here, so a pose supplies
 * directions, not distances.
 */
#include "parts.h"

using namespace planet;

namespace {
Model guardianHead() { // looks along +x, y up
    Model head;
    head.add(ellipsoid({4, 1, 0}, {13, 9, 8.5f}), armour);
    head.melt(3, capsule({8, -1, 0}, {25, -6, 0}, 6.5f, 1.8f), armour);
    head.add(capsule({0, -8, 0}, {17, -12, 0}, 4, 1.4f), armour); // jaw
    head.add(capsule({2, -5, 0}, {19, -8.5f, 0}, 4, 1), glowing(coreLight));
    head.add(bothSides(capsule({5, 0.5f, 8.4f}, {16, -3, 5.6f}, 2.3f, 0.8f)),
             glowing(coreLight)); // eyes
    head.add(bothSides(capsule({-3, 5, 8}, {17, 0.6f, 5.6f}, 2, 1)), trim);
    Shape blade = plate({{9, 0}, {-4, 25}, {-32, 32}, {-13, 16}, {-6, 0}}, 0, 1.8f, 1);
    for (float i : {-2.0f, -1.0f, 0.0f, 1.0f, 2.0f}) { // the crest: a fan, the middle blade foremost
        float back = std::fabs(i);
        // The order matters: a blade is shrunk, pushed back and up, and then rolled around the
        // long axis of the head, by -48 to 48 degrees. The outermost ones are 0.8 as large and lie
        // 14 further back.
        Pose place = sized(1 - back * 0.1f).then(moved(-back * 7, 3)).then(rolled(i * 24));
        head.add(posed(blade, place), back == 1 ? shell(50) : trim);
    }
    return head;
}

Model guardianGauntlet() { // along +x, the muzzle at its end
    Model arm;
    arm.add(cone({-5, 0, 0}, {24, 0, 0}, 6, 12), armour);
    arm.add(ring({6, 0, 0}, {1, 0, 0}, 8.6f, 1.5f), glowing(coreLight));
    arm.add(plate({{-9, 3}, {-17, 15}, {0, 13}, {19, 15}, {21, 6}}, 0, 8, 4), shell(13)); // the elbow's spur
    arm.add(plate({{-17, 16}, {0, 14}, {19, 16}, {19, 14}, {0, 11}}, 0, 2.6f, 1), trim);
    arm.add(ring({24, 0, 0}, {1, 0, 0}, 10.6f, 2.6f), trim);
    arm.add(sphere({23, 0, 0}, 9), glowing(coreLight));
    for (float angle : {90.0f, 210.0f, 330.0f}) { // claws around the muzzle
        // A unit vector across the arm. The claw starts 11 from the axis, bulges to 15 and closes
        // in to 9 in front of the muzzle.
        Vec3 out{0, std::sin(radians(angle)), std::cos(radians(angle))};
        arm.add(limb({Vec3{22, 0, 0} + out * 11, Vec3{31, 0, 0} + out * 15, Vec3{42, 0, 0} + out * 9}, 4, 0.6f), trim);
    }
    return arm;
}

Model guardianLeg(const Limb& leg, float side) {
    // Thigh and shin are equally long. The name hides the function length() within this method.
    constexpr float length = 30;
    Model thigh, shin, foot, whole;
    thigh.add(capsule({0, 0, 0}, {length, 0, 0}, 11.5f, 8.5f), armour);
    thigh.add(bothSides(ellipsoid({8, 2, 5}, {14, 10.5f, 8})), shell(9));
    thigh.add(plate({{-6, 8}, {8, 13.5f}, {length - 3, 9}, {length + 7, 10}, {length, 4}, {10, 8}}, 0, 3, 1), trim);
    shin.add(capsule({0, 0, 0}, {length, 0, 0}, 9.5f, 5.6f), armour);
    shin.add(plate({{2, -4}, {-9, -19}, {10, -14}, {30, -4}, {14, -2}}, 0, 2.5f, 1), armour); // a fin on the calf
    shin.add(plate({{-6, 6}, {-11, 13}, {4, 11}, {length, 5}, {length - 4, 2}, {8, 6}}, 0, 5, 4), trim);
    shin.add(capsule({-5, 11.8f, 0}, {22, 6.8f, 0}, 2, 1), glowing(coreLight)); // a slot down its front
    foot.add(capsule({0, 0, 0}, {14, 0, 0}, 5.6f, 3), armour);
    foot.add(bothSides(capsule({6, 0, 2}, {24, 2, 5}, 3.4f, 0.6f)), trim);
    foot.add(capsule({0, 0, 0}, {-10, -5, 0}, 2.6f, 0.5f), trim);
    // The joints follow from one another, so turning the upper bone carries shin and foot along.
    // Directions are normalized first, or their length would stretch the leg.
    Vec3 hip{0, -4, side * 10}, knee = hip + normalized(leg.upper) * length,
                                heel = knee + normalized(leg.lower) * length;
    whole.add(thigh, onBone(hip, leg.upper, {-1, 0.2f, 0}));
    // Placed at the shin's origin, which is the knee, so these turn with the shin.
    shin.add(bothSides(sphere({0, 0, 6}, 4.4f)), glowing(coreLight)); // the knee
    shin.add(bothSides(ring({0, 0, 8}, {0, 0, 1}, 4.8f, 1.5f)), trim);
    shin.add(bothSides(capsule({10, 0, 7.2f}, {25, 0, 4.8f}, 1.3f, 0.7f)), glowing(coreLight));
    whole.add(shin, onBone(knee, leg.lower, {-1, 0, 0}));
    whole.add(foot, onBone(heel, leg.end, {-1, 0, 0}));
    return whole;
}

Model guardianTail(const GuardianPose& pose) {
    Model tail;
    Vec3 from{8, 2, 0}, way;
    float bend = pose.tail.x, size = 18.5f;
    // Thirteen links, each 0.92 as long as the one before. The bend is eased in and reaches its
    // full amount after the fourth link. thick falls from 10 to about 3; it would turn negative
    // from a nineteenth link on.
    for (float i = 0; i < 13; ++i, bend += pose.tail.y * ramped(-1, 3, i), size *= 0.92f) {
        way = normalized({std::cos(radians(bend)), std::sin(radians(bend)), 0});
        float thick = 10 - i * 0.58f;
        Model link;
        // The cone is shorter than its link, so a gap is left at the joint where the light shows.
        link.add(cone({0, 0, 0}, {size * 0.92f, 0, 0}, thick, thick * 0.74f), armour);
        link.add(plate({{0, -thick * 0.6f}, {size * 0.7f, -thick - 6}, {size * 0.8f, -thick * 0.5f}}, 0, 1.5f), trim);
        tail.add(sphere(from, thick * 0.8f), glowing(coreLight));
        // A positive bend curls towards the left of way, where cross() then points +y; a negative
        // one flips it. The thorns lie on the -y side and so on the outside of either curl.
        tail.add(link, onBone(from, way, cross({0, 0, pose.tail.y < 0 ? -1.0f : 1.0f}, way))); // thorns outside
        from = from + way * size;
    }
    Model sting;
    sting.add(plate({{-3, 3}, {6, 7}, {25, 0}, {6, -7}, {-3, -3}}, 0, 2, 1), trim);
    sting.add(capsule({0, 0, 2}, {16, 0, 1}, 2.6f, 0.6f), glowing(coreLight));
    // way still holds the direction of the last link, and the sting carries on from it.
    return tail.add(sting, onBone(from, way, cross({0, 0, 1}, way)));
}

Model guardianChest(float blaze) { // +x is its back, y up
    Model chest;
    chest.add(ellipsoid({-1, 2, 0}, {12 + blaze * 2, 16, 12.5f}), glowing(coreLight));
    for (float y : {-11.0f, -2.5f, 6.0f}) { // ribs that close in front of the light, and open for the blast
        float wide = 15 + y * 0.2f;
        // blaze pulls the ends of each pair of ribs apart, from 3 to 8 on either side of the
        // middle, and pushes them 4 forward.
        Vec3 front{-15 - blaze * 4, y + 1, 3 + blaze * 5}, flank{-8, y - 1, wide - 2 + blaze * 3};
        chest.add(bothSides(limb({{9, y + 4, 5}, {3, y + 2, wide}, flank, front}, 2.6f, 1.6f)), trim);
    }
    chest.add(ellipsoid({11, 5, 0}, {8, 18, 10}), armour);                  // the back
    chest.add(bothSides(capsule({-12, 17, 5}, {4, 16, 16}, 4, 5)), armour); // collar bones
    for (float low : {0.0f, 9.0f, 18.0f})                                   // fins on its back
        chest.add(plate({{12, 18 - low}, {37 - low * 0.7f, 23 - low}, {18, 8 - low}}, 0, 1.8f), trim);
    return chest;
}

}

Model guardian(const GuardianPose& pose) {
    Model body = guardianTail(pose);
    Vec3 up = normalized(pose.spine), chest = up * 44, neck = up * 63;
    body.add(capsule({0, 0, 0}, chest, 7, 8), glowing(coreLight)); // the waist: light between dark rings
    for (float at : {8.0f, 16.0f, 24.0f})
        body.add(ring(up * at, up, 7.8f, 3), armour);
    body.add(ellipsoid({1, -2, 0}, {13, 10, 15}), armour);
    body.add(plate({{-12, 4}, {-9, -6}, {-5, -21}, {0, -8}, {4, 3}}, 0, 8, 2), trim); // a blade before its hips
    // Side 1 is the far one, with z below 0, and side 0 the near one, as in the arrays of the
    // pose.
    for (int side : {1, 0})
        body.add(guardianLeg(pose.leg[side], side ? -1.0f : 1.0f));
    // For an upright spine cross() gives +x, the back, which is how the chest is modelled. When
    // the spine leans, the chest leans with it.
    body.add(guardianChest(pose.blaze), onBone(chest, cross(up, {0, 0, 1}), up));
    for (int side : {1, 0}) {
        float z = side ? -1.0f : 1.0f;
        const Limb& arm = pose.arm[side];
        Vec3 shoulder = chest + up * 12 + Vec3{1, 0, z * 18}, elbow = shoulder + normalized(arm.upper) * 42;
        body.add(capsule(shoulder, elbow, 6, 4.6f), armour);
        Model guard; // a shell over the shoulder, +x hangs down
        // The box cuts the shell off at x = 11, and the ring there covers the cut.
        guard.add(common(ellipsoid({5, 0, 0}, {17, 12, 11}), box({-2, 0, 0}, {13, 20, 20})), shell(11));
        guard.add(ring({11, 0, 0}, {1, 0, 0}, 10.2f, 1.6f), trim);
        guard.add(plate({{-10, -5}, {-24, -15}, {-6, -12}, {8, -13}}, 0, 2.4f, 1), trim);
        // The direction goes in as the pose has it, not normalized, so the length of arm.upper
        // decides how far the added tilt turns the shell.
        body.add(guard, onBone(shoulder, arm.upper + Vec3{0, -0.4f, 0.2f * z}, {-1, 0, -0.6f * z}));
        body.add(sphere(elbow, 5.8f), glowing(coreLight));
        // Enlarged around its own origin before it is placed, so it stays fixed to the elbow.
        body.add(guardianGauntlet(), sized(1.18f).then(onBone(elbow, arm.lower, {0, 1, 0.5f * z})));
    }
    body.add(limb({chest + up * 12, neck, neck + normalized(pose.gaze) * 5}, 6.5f, 5), armour);
    return body.add(guardianHead(), onBone(neck + normalized(pose.gaze) * 3 + up * 5, pose.gaze, up));
}
