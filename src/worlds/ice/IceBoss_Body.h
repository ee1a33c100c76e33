#pragma once

// The body of IceBoss: a shell on eight legs that walk without end, two antennae that wander, a mouth that chews, and
// the lightning that crawls over all of it when its arms are broken. None of it can be touched.

#include "Sprite.h"

#include <array>

class IceBoss_Body {
public:
    explicit IceBoss_Body(Sprite& boss);

    void standStill(); // for good
    void openMouth(bool wide);
    void signal(); // with both antennae
    bool hasSignalled() const { return signalRun.done(); }
    void setElectricityVisibility(bool visible);

    void tick(float dt);

private:
    struct Antenna {
        std::shared_ptr<Sprite> root, stalk, tip;
    };
    struct AntennaPose {
        float tip, stalk; // degrees, the latter above the horizon
        float drawnIn;    // a share
    };
    static const AntennaPose idlePoses[4], signalPose;

    void addLeg(int index);
    void addAntenna(int index);
    void moveAntennae(const AntennaPose& pose, float pace);

    std::shared_ptr<Sprite> body, lightning;
    std::array<std::shared_ptr<Sprite>, 2> jaws;                // the upper one first
    std::array<std::array<std::shared_ptr<Sprite>, 3>, 8> legs; // from the hip on; those on the left first
    std::array<Antenna, 2> antennae;                            // the left one first
    ActionRun signalRun;
    int idlePose = 0;
    bool mouthIsOpen = false, flickers = false;
    float flickerClock = 0;
    int flicker = 0;
};
