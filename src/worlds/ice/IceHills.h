#pragma once

// Frozen hills under the sky in which the Fire and the Water world hang as moons. They rise from below; after a while a
// wall of ice on a frozen lake slides up over them. The beginners' hills end there.

#include "ScrollingStripe.h"
#include "StageSection.h"

#include <array>

class IceHills : public StageSection {
protected:
    struct Course { // seconds: they rise, pass, and the wall comes up
        float enter, hills, rise;
    };
    explicit IceHills(const Course& course);

    // Derived ones go on from there with phases of their own.
    enum Phase { rising, overHills, wallRises, atTheWall };
    void updateSection(float dt) override;

    std::shared_ptr<SpriteBatch> ground, enemies;
    std::shared_ptr<ScrollingStripe> wall;
    std::array<std::shared_ptr<ScrollingStripe>, 3> floor; // of ice; the farthest first

private:
    Course course;
    std::shared_ptr<SpriteBatch> hills;
    std::vector<std::shared_ptr<Sprite>> moons;

    void showMoons();
    void raiseWall();
};
