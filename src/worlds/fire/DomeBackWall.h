#pragma once

// The glass wall that closes the dome at the back: light flickers on it, a crack runs across, and it shatters. Built
// in the batch of the dome's scenery, which rises with the floor.

#include "GlassShards.h"

class DomeBackWall {
public:
    explicit DomeBackWall(SpriteBatch& batch);

    void appear();
    void cutAbove(float rise); // what has risen out of the play area
    void crack();
    void shatter(const Action& drift); // the shards go with the floor
    void tick(float dt);

    static constexpr float crackSeconds = 6.7f; // from edge to edge

private:
    std::shared_ptr<Sprite> wall, reflection, crackLine;
    GlassShards shards;
    float crackClock = 0;
};
