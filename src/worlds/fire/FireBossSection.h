#pragma once

// The last section of the Fire world: under the open sky the clouds close in and the boss comes. At the end the sky
// fades before the world sinks away.

#include "LastSection.h"

class Fire_CommonBackground;

class FireBossSection : public LastSection {
public:
    FireBossSection(Fire_CommonBackground& background, float fadeSeconds);

    void exit() override;

protected:
    // What happens on the way to the fight is up to the section: it calls these when it is time, its own phases count
    // from 0, and this updateSection ends its own.
    void updateSection(float dt) override;
    void showOpenSky();
    void gatherClouds();

    std::shared_ptr<SpriteBatch> scenery; // "fire_e.png", behind everything

private:
    enum LastPhase { fading = 100, sinking };

    Fire_CommonBackground& background;
    std::shared_ptr<Sprite> fadedSky;
    float fade; // seconds
};
