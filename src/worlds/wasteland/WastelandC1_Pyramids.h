#pragma once

// Floating pyramids over a poisoned plain, and missiles of three kinds. Beginners come here too; for all others
// WastelandMiniboss1 waits at the end.

#include "ScrollingStripe.h"
#include "StageSection.h"

#include <array>

class WastelandMiniboss1;

class WastelandC1_Pyramids : public StageSection {
public:
    WastelandC1_Pyramids();

    void initEnemies() override;
    void enter() override;
    void exit() override;

protected:
    void updateSection(float dt) override;

private:
    enum Phase { dusk, floating, clearing, clear, ending, leaving };

    struct Pyramid {
        std::shared_ptr<Sprite> sprite;
        ActionRun flight;
        float clock = 0;
        int step = 0;
    };

    std::shared_ptr<SpriteBatch> scenery, machines, enemies;
    std::shared_ptr<Sprite> rainySky, clearSky;
    std::vector<std::shared_ptr<Sprite>> planets;
    std::array<Pyramid, 3> pyramids; // the farthest first
    ItemCarrier* carrier = nullptr;
    WastelandMiniboss1* miniboss = nullptr; // beginners never meet it

    void fadePlanetsTo(std::uint8_t opacity, float seconds);
    void updatePyramids(float dt);
    void send(Pyramid& pyramid, int number);
    void fight(float dt);
};
