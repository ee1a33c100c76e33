#pragma once

// The way through the jungle. Those who come over the sea reach it through a cave, where rocks fall and geysers burst;
// those who come through the clouds straight from the sky. At its end it slides away and uncovers the lake.

#include "WaterJungle.h"

class WaterA_Battleship;

class WaterC_Jungle : public WaterJungle {
public:
    explicit WaterC_Jungle(const WaterA_Battleship& fork);

    void initEnemies() override;
    void enter() override;

    bool uncoversLake() const { return hasSlidTo(479); }

protected:
    void checkForEnemyReset() override;

private:
    const WaterA_Battleship& fork;     // knows the way that was chosen
    std::span<const Wave> entryScript; // only for this way in
};
