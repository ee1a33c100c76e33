#pragma once

// The body of the Wasteland's master: a robot of 15 limbs with a scythe in its far hand. It has no pictures of its
// motions. It turns its limbs from pose to pose, as the keyframes of what it does say.

#include "CollidableArea.h"
#include "Sprite.h"

#include <array>
#include <span>

class WastelandBoss_Robot {
public:
    static constexpr int numberOfLimbs = 15;

    enum Pose { stand, roll1, roll2, roll3, roll4, stretch, swing, aim1, aim2, aim3, curl, rush, crouch };

    struct Keyframe {
        float time;   // when the pose is reached, as a share of the whole action
        float lean;   // of the whole body, in degrees
        float height; // above where it belongs
        Pose pose;
    };

    explicit WastelandBoss_Robot(Sprite& carrier); // its middle is where that is

    void play(std::span<const Keyframe> keyframes, float seconds);
    void straighten(); // before what doesn't go on from how it leans
    void tick(float dt);

    void unfoldScythe() { unfolding = true; }
    void takeAim(bool aims); // with its near hand
    void breakApart();

    void setVisible(bool visible) { body->setVisible(visible); }
    void setColor(Color color);

    void addImpactAreas(CollidableArea& boss, collidableareatypes type) const;

private:
    void takePose(const Keyframe& next, float seconds);
    void updateScythe(float dt);

    std::shared_ptr<Sprite> body, trunk; // moves up and down; leans, and carries the limbs
    std::array<std::shared_ptr<Sprite>, numberOfLimbs> limbs;
    std::shared_ptr<Sprite> shaftLeft, shaftRight, blade;
    ActionRun posing;

    std::span<const Keyframe> keyframes;
    std::size_t nextKeyframe = 0;
    float clock = 0, duration = 0; // of this action

    bool unfolding = false;
    float scytheClock = 0;
    int scytheStep = 0;
};
