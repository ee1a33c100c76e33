#pragma once

// Meteors that fall through the clouds of the Water world, on three levels. Those of the two far ones tear holes into
// the clouds and are only seen; the near ones are solid, and a script says where they fall.

#include "CollidableArea.h"
#include "ScrollingStripe.h"

#include <array>
#include <span>
#include <vector>

// A near one: it begins at that x, and goes on beyond the other one.
struct NearMeteor {
    float from, to;
    float time; // of the shower
};

class MeteorShower {
public:
    // In the sky, from that z upward; the clouds are those that each of the far levels crosses.
    MeteorShower(SpriteBatch& sky, const std::array<std::shared_ptr<ScrollingStripe>, 2>& clouds);

    void setScript(std::span<const NearMeteor> meteors) { script = meteors; }
    void launch(float time); // every tick of the shower
    void tick(float dt);     // as long as some are seen
    void closeHoles();

private:
    struct Meteor {
        int level = 0;
        std::shared_ptr<Sprite> sprite, hole; // no hole on the near level
        std::array<std::shared_ptr<Sprite>, 5> trail;
        bool aboveClouds = false;
    };

    void add(SpriteBatch& sky, int level, int z);
    Meteor* free(int level);
    void launchFar(int level);
    void drop(Meteor& meteor, float from, float to);
    void tearHole(Meteor& meteor);

    std::array<std::shared_ptr<ScrollingStripe>, 2> clouds;
    std::vector<Meteor> meteors;
    std::span<const NearMeteor> script; // those still to come
    CollidableWall rock;
    float trailClock = 0;
};
