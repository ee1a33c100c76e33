#pragma once

// The planet's core, where PlanetBoss guards the way to the last battle. It leaves by itself once the guardian is gone:
// no status screen comes, and the view doesn't sink.

#include "LastSection.h"
#include "PlanetF_Core_Wave.h"

#include <array>
#include <span>

class PlanetF_Core : public LastSection {
public:
    PlanetF_Core();

    void initEnemies() override;
    void enter() override;
    void exit() override;
    bool bossIsDead() const override { return false; } // so the stage never sends it off

protected:
    void updateSection(float dt) override;

private:
    enum Phase { quiet, warned, fading };

    // Drifts past, the larger the faster.
    struct Debris {
        std::shared_ptr<Sprite> sprite;
        std::span<const Rect> pictures; // of its size
        float pace;
        std::uint32_t kind;
    };

    void updateObjects();
    void launch(Debris& piece);

    std::shared_ptr<SpriteBatch> scenery, battlefield;
    PlanetF_Core_Wave wave;
    std::array<Debris, 4> debris;
    float lastHeight; // of the debris
};
