#pragma once

// The lake where the Water world ends, under an evening sky with two planets. Stones drift by, each with the water that
// it stands in. After a while the lake rises to the foot of the far shore, and the ship draws a wake when it flies low.

#include "LastSection.h"
#include "ScrollingStripe.h"

#include <array>

class WaterLake : public LastSection {
public:
    // On the section's clock: when the first stones come and when it rises; how long the nearer planet is in the sky.
    struct Course {
        float stonesTime, riseTime, planetSeconds;
    };

protected:
    explicit WaterLake(const Course& course);

    void updateSection(float dt) override;

    std::shared_ptr<SpriteBatch> enemies;

private:
    enum Phase { waiting, calm, stony, risen, dark };

    // Stones come at four depths, one at a time on each.
    struct StoneLevel {
        Sprite* stone = nullptr; // the one that drifts by
        float clock = 0;         // since the last one has gone
    };

    void addStones();
    void updateReflex();
    void updateStones(float dt);
    void send(Sprite& stone, int level);
    void updateWake();

    Course course;
    std::shared_ptr<SpriteBatch> scenery;
    std::array<std::shared_ptr<Sprite>, 2> planets;
    std::shared_ptr<Sprite> endSky; // hides the planets when the boss falls
    std::shared_ptr<Sprite> lake;   // holds all that rises with it
    std::shared_ptr<Sprite> reflex, wake;
    std::array<std::shared_ptr<Sprite>, 3> stones;
    std::array<StoneLevel, 4> levels;
    float reflexClock = 0;
};
