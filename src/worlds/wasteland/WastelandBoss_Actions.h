#pragma once

// All that the master of the Wasteland can do: each action is a path, and how the robot's body moves on it.

#include "Leg.h"
#include "WastelandBoss_Robot.h"

#include <initializer_list>

enum class Act {
    enter,
    rushLeft,
    rushRight,
    stepLeft,
    stepRight,
    somersaultLeft,
    somersaultRight,
    whirlLeft,
    whirlRight,
    jump,
    land,
    slash, // on the way down
    rise,
    shoot,
    sink,
    turnOver,
    shootUpsideDown,
    turnBack,
    gather, // before it morphs
    morph,
    secondForm,
    fall,
};

struct WastelandBoss_Action {
    std::initializer_list<Leg> legs;
    std::initializer_list<WastelandBoss_Robot::Keyframe> keyframes;
    bool throwsSparks = false;
    bool leansOn = false; // it goes on as the action before left it
};

const WastelandBoss_Action& actionOf(Act act);
