#pragma once

// The last waves, and WastelandBoss. The dunes rise behind the pyramids, and lie ready below the mountain.

#include "WastelandDunes.h"

class WastelandB_Storm;

class WastelandD_Dunes : public WastelandDunes {
public:
    explicit WastelandD_Dunes(const WastelandB_Storm& fork);

    void initEnemies() override;
    void enter() override;

protected:
    void checkForEnemyReset() override;

private:
    const WastelandB_Storm& fork;       // knows the way that was chosen
    std::vector<const Enemy*> lastOnes; // before the boss
};
