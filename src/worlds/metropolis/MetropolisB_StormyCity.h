#pragma once

// The city in a thunderstorm. The train appears far away and comes up beside the ship. Beginners start here.

#include "ScrollingStripe.h"
#include "StageSection.h"

#include <array>

class Metropolis_Train;

class MetropolisB_StormyCity : public StageSection {
public:
    explicit MetropolisB_StormyCity(Metropolis_Train& train);

    void initEnemies() override;

protected:
    void updateSection(float dt) override;

private:
    enum Phase { rising, overTheCity, besideTheTrain, leaving };

    void callTrain();
    void strike();
    void shade();

    Metropolis_Train& train;
    std::shared_ptr<SpriteBatch> scenery;
    std::array<std::shared_ptr<ScrollingStripe>, 3> city; // the farthest first
    std::vector<std::shared_ptr<Sprite>> bolts;
};
