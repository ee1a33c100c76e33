#include "FireBossSection.h"

#include "Fire_CommonBackground.h"
#include "sheet_fire_e.h"

#include <algorithm>

namespace {

constexpr float playHeight = 280;
constexpr float cloudsAhead = 180, cloudsBelow = 260; // degrees: where they stream from as the ship flies, and climbs

}

FireBossSection::FireBossSection(Fire_CommonBackground& background, float fadeSeconds)
    : background(background),
      fade(fadeSeconds) {
    setPosition(restPosition);
    scenery = addBatch("fire_e.png", 0);
    fadedSky = scenery->addSprite(sheets::fire_e::fireSkyExit);
    fadedSky->setAnchor({0, 1});
    fadedSky->setScale(10);
    fadedSky->setVisible(false);
    temperature = 0.2f;
}

void FireBossSection::showOpenSky() {
    background.setBackHeight(playHeight);
    background.setSkyColor(colors::white);
    background.showSky();
    background.setPlanetColor(colors::white);
    background.showPlanet();
    background.setPlanetDistortion(true);
    background.setMoonColor(FireMoon::ice, {200, 200, 200});
    background.showMoon(FireMoon::ice, {520, -60}, false, 20);
}

void FireBossSection::gatherClouds() {
    background.setCloudsDeltaFromCenter(30, 60, 100);
    background.fadeCloudsTo(200, 5);
    background.setCloudsAngle(cloudsAhead);
    background.setCloudsEnabled(true);
}

void FireBossSection::exit() {
    fadedSky->setOpacity(0);
    fadedSky->setVisible(true);
    fadedSky->run(action::fadeIn(fade));
    phase = fading;
    phaseTime = 0;
}

void FireBossSection::updateSection(float dt) {
    if (phase == fading) {
        const float faded = std::min(phaseTime / fade, 1.0f);
        background.setCloudsAngle(cloudsAhead + (cloudsBelow - cloudsAhead) * faded);
        if (phaseTime > fade) {
            LastSection::exit();
            background.setVisible(false);
            background.setPlanetDistortion(false);
            phase = sinking;
        }
    }
    background.updateClouds(dt);
}
