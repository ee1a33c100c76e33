#pragma once

// A river in the jungle, with waterfalls, a rainbow, flocks of birds, and plants that rush past in front. The ship
// reaches it through a cave, or it rises from below. At the end it slides away to the left. Unlike other sections it
// begins at the top of the screen.

#include "ScrollingStripe.h"
#include "StageSection.h"

#include <array>

class WaterJungle : public StageSection {
public:
    struct Course {
        float cavePace;                  // seconds for 100 px
        float caveSeconds, riverSeconds; // until the far mouth of the cave comes; from there to the river's end
        constexpr float mouthSeconds() const { return 15.3f * cavePace; } // until it has passed
        constexpr float untilRiver() const { return caveSeconds + mouthSeconds(); }
    };

    void initEnemies() override; // before those of the section itself
    void exit() override;

protected:
    explicit WaterJungle(const Course& course);

    // The two ways in. Whoever rises skips the time in the cave.
    void goThroughCave();
    void rise();
    bool hasSlidTo(float x) const; // the jungle itself has ended there, only its last hill follows
    void updateSection(float dt) override;

    std::shared_ptr<SpriteBatch> enemies;

private:
    enum Phase { rising, inCave, leavingCave, river, leaving };

    void leaveCave();
    void showJungle();
    void reachRiver();
    void showRainbow();
    void updateWater();
    void updateBirds();
    void updatePlants(float dt);

    Course course;
    std::shared_ptr<SpriteBatch> scenery;
    std::shared_ptr<ScrollingStripe> jungle, cave;
    std::shared_ptr<Sprite> mouth, hillside, rainbow, flock;
    std::array<std::shared_ptr<Sprite>, 2> curtains;   // of spray
    std::array<std::shared_ptr<Sprite>, 6> waterfalls; // each of the three, and its copy
    std::array<std::shared_ptr<Sprite>, 8> birds;      // of the flock
    std::array<std::shared_ptr<Sprite>, 2> plants;     // in the foreground
    float plantClock = 0;
};
