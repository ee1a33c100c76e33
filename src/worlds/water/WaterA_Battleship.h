#pragma once

// The open sea at dusk. A battleship five screens long comes out of the distance, passes over the ship, turns and
// passes under it, until its engines are shot; it falls, and the road forks: straight down to the sea, or onward
// through the clouds.

#include "BattleshipCourse.h"
#include "StageSection.h"

class Battleship;

class WaterA_Battleship : public StageSection {
public:
    enum Path { overTheSea = 1, throughTheClouds = 2 };

    WaterA_Battleship();

    void initEnemies() override;

protected:
    void checkForEnemyReset() override;
    void updateSection(float dt) override;

private:
    enum Phase { rising, fighting, falling, choosing, leaving, gone };

    void nextBshipMove();
    void nextCourse();
    void happens(BattleshipStep::Event event);
    void fall();
    void pullAway();
    void explode();

    std::shared_ptr<SpriteBatch> scenery, shipBatch, enemies;
    std::shared_ptr<Sprite> horizon;
    Battleship* battleship = nullptr;
    std::span<const Wave> launches;         // those that start on its deck and in its hangar
    std::span<const BattleshipStep> course; // what is left of it
    int stepsDone = 0;                      // of the first row there
    bool inFight = false, charging = false, showsLife = false;
};
