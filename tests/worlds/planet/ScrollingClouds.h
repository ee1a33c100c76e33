#pragma once

// The only section of the proving ground: a sea of clouds slides past below a horizon and, mirrored, above it, the
// faster the farther from there. The guardian of the planet's core comes after three seconds.

#include "PlanetBoss.h"
#include "StageSection.h"

class ScrollingStripe;

class ScrollingClouds : public StageSection {
public:
    ScrollingClouds();

    void initEnemies() override;
    void exit() override;

    PlanetBoss& getBoss() const { return *boss; }

    // For whoever tries out other clouds.
    float getCloudsSpeed() const { return cloudsSpeed; }
    void setCloudsSpeed(float speed) { cloudsSpeed = speed; }
    float getSpeedFactorLayerDelta() const { return speedFactorLayerDelta; }
    void setSpeedFactorLayerDelta(float delta) { speedFactorLayerDelta = delta; }
    bool getScrolling() const { return scrolling; }
    void setScrolling(bool scrolls) { scrolling = scrolls; }

protected:
    void checkForEnemyReset() override {}

private:
    std::shared_ptr<SpriteBatch> clouds;
    std::vector<std::shared_ptr<ScrollingStripe>> upperLayers, lowerLayers;
    PlanetBoss* boss = nullptr;
    float cloudsSpeed = 0.1f, speedFactorLayerDelta = 0.5f;
    bool scrolling = true;
};
