#pragma once

// The beginners' lake. The stern of a battleship is the last enemy: it glides in, surges ahead when its engines fire,
// and comes back, until WaterMiniboss, those engines, are lost.

#include "WaterLake.h"

class WaterMiniboss;

class WaterC_Beginner_Lake : public WaterLake {
public:
    WaterC_Beginner_Lake();

    void initEnemies() override;

protected:
    void updateSection(float dt) override;

private:
    enum class Stage { away, gliding, flashing, surging, leaving, gone };

    void updateStern();
    void go(float x, float pace, Stage next);

    std::shared_ptr<Sprite> stern;
    WaterMiniboss* engines = nullptr;
    Stage stage = Stage::away; // of its visit
    ActionRun way;
};
