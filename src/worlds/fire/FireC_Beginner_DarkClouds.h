#pragma once

// The end of the Fire world for beginners: out of the cave into dark clouds, where a few ships and birds come before
// the miniboss, which is the boss here.

#include "FireBossSection.h"

class FireC_Beginner_DarkClouds : public FireBossSection {
public:
    explicit FireC_Beginner_DarkClouds(Fire_CommonBackground& background);

    void initEnemies() override;

protected:
    void updateSection(float dt) override;

private:
    enum Phase { setUp, clearSky, clouds };

    std::shared_ptr<SpriteBatch> enemies, bossBatch;
};
