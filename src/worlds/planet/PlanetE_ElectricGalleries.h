#pragma once

// The view falls through endless galleries. Their pressure makes the ship slow.

#include "PlanetWarning.h"
#include "ScrollingStripe.h"
#include "StageSection.h"

class PlanetE_ElectricGalleries : public StageSection {
public:
    PlanetE_ElectricGalleries();

    void initEnemies() override;
    void enter() override;
    void exit() override;

protected:
    void updateSection(float dt) override;

private:
    enum Phase { falling, landing, opening, open };

    // One row of the wall, above or below, and how it ends.
    struct Row {
        std::shared_ptr<ScrollingStripe> wall;
        std::shared_ptr<Sprite> end;
    };
    // A spark that jumps from wall to wall.
    struct Discharge {
        std::shared_ptr<Sprite> holder, spark;
        float clock = 0;
        int picture = 0;
    };

    void addGallery(float top);
    void updateDischarges(float dt);
    static void discharge(Discharge& next, float middle, bool upwards);
    void cutRow(const Row& row);

    std::shared_ptr<SpriteBatch> scenery, enemies, currents;
    std::shared_ptr<Sprite> gallery;
    ActionRun landingWay;
    std::vector<Row> rows; // of the gallery in which the fall ends, the nearest first
    std::vector<Discharge> discharges;
    PlanetWarning warning;
    float normalPace = 0; // of the ship
    float cutSeconds = 0;
};
