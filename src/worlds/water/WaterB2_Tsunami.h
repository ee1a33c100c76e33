#pragma once

// A wide sea. The battleship falls into it, far away, and where it has sunk a wave rises that grows until it fills the
// screen and breaks over the ship. All of that is only seen: nothing of it harms the ship.

#include "WaterSea.h"

#include <array>

class WaterB2_Tsunami : public WaterSea {
public:
    WaterB2_Tsunami();

    void initEnemies() override;
    void deactivate() override;

protected:
    void updateSection(float dt) override;

private:
    enum Phase { arriving, calm, wreckFalling, waveRolling, leaving };
    struct PressureLine {
        std::shared_ptr<Sprite> sprite;
        ActionRun flight;
    };

    void addWreck();
    void addWave();
    void dropWreck();
    void hitTheSea();
    void burn(float dt);
    void splashOut(float dt);
    void rollWave(float dt);
    void breakOverShip();
    void pressOn(float strength);
    void shakeSea(int height);
    void surge(float dt);

    std::shared_ptr<Sprite> wreck, wave;
    std::array<std::shared_ptr<Sprite>, 4> smoke;  // each hangs on the one before
    std::array<std::shared_ptr<Sprite>, 2> splash; // left and right
    std::array<PressureLine, 15> pressureLines;
    float burnClock = 0, splashClock = 0, waveClock = 0, surgeClock = 0;
};
