#pragma once

// The tunnel, filled by the train but for a strip above its roof. Soon the road forks: down into the train, or along
// the tunnel, past crossbeams and barriers. Beginners have no choice but the tunnel.

#include "ComboScrollingStripe.h"
#include "StageSection.h"

class Metropolis_Train;

class MetropolisC_TrainTunnel : public StageSection {
public:
    enum Path { intoTheTrain = 1, alongTheTunnel = 2 };

    explicit MetropolisC_TrainTunnel(Metropolis_Train& train);

    void initEnemies() override;
    void enter() override;

protected:
    void updateSection(float dt) override;

private:
    enum Phase { entering, beforeTheFork, choosing, along, leaving, inside, behind };

    void startScrolling();
    void sendLamp();
    void leaveTunnel();
    void leaveTrain();

    Metropolis_Train& train;
    std::shared_ptr<SpriteBatch> scenery, enemies;
    std::shared_ptr<ComboScrollingStripe> wall;
    std::shared_ptr<Sprite> mouth, lamp;
};
