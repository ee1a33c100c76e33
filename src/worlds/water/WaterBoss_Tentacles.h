#pragma once

// The tentacles of a giant jellyfish: four chains of links that move from pose to pose. Whoever touches one dies; shots
// just end there.

#include "CollidableArea.h"
#include "Sprite.h"

#include <array>
#include <vector>

class WaterBoss_Tentacles : public CollidableArea {
public:
    enum class Animation {
        swim,
        takeAim,
        rush,
        flutter,
        spread,
        pointLeft, // with one of them, while the others swim
        pointRight,
        lower, // the one that points
        dive,
        writhe,
    };

    static constexpr std::uint8_t opacity = 210; // of the whole jellyfish

    explicit WaterBoss_Tentacles(Sprite& jellyfish);

    void setAnimation(Animation next);
    bool poseIsTaken() const; // by all that take part in the animation, until their next one begins
    void tick(float dt, bool electric);
    bool sinkBelow(float surface); // on the screen; what is below is faintly seen. True when nothing is

    void addImpactAreas(float scale); // of the jellyfish

private:
    struct Tentacle {
        std::vector<std::shared_ptr<Sprite>> links; // each hangs on the one before
        float side;
        int nextPose;
        ActionRun turn;
    };

    void takePose(Tentacle& tentacle);

    std::array<Tentacle, 4> tentacles;
    Animation animation = Animation::swim;
    float clock = 0;
};
