#pragma once

// The Fire world's end, where both ways meet: through the ring around the planet, past its rocks, cannons and barriers
// of light, and out of it against the world's master.

#include "FireBossSection.h"
#include "FloatingRock.h"

class FireE_ThroughTheRing : public FireBossSection {
public:
    explicit FireE_ThroughTheRing(Fire_CommonBackground& background);

    void initEnemies() override;

protected:
    void updateSection(float dt) override;

private:
    enum Phase { setUp, beforeTheRing, inTheRing, behindTheRing, battle };

    std::vector<std::shared_ptr<Sprite>> farRing; // in the distance, the farthest piece first
    std::shared_ptr<SpriteBatch> frontRing, battlefield, sky;
    std::vector<std::unique_ptr<FloatingRock>> rocks; // of the front ring

    void startFarRing();
    void startFrontRing();
};
