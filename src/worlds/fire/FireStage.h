#pragma once

// The Fire world: over the mountains into the cave; from its fork across the lava ocean and through the glass dome, or
// down the lava tunnel; through the ring around the planet, and to its master. Beginners have a shorter way, without a
// fork.

#include "BasicStage.h"

class Fire_CommonBackground;

class FireStage : public BasicStage {
public:
    void initStage(const std::shared_ptr<Node>& foreground) override;

protected:
    // What both ways share: the world's sounds and its sky, which comes back.
    Fire_CommonBackground& initWorld();
};

class FireStage_Beginner : public FireStage {
public:
    void initStage(const std::shared_ptr<Node>& foreground) override;
};
