#include "WastelandDunes.h"

#include "Moon.h"
#include "sheet_wasteland_d.h"

namespace {

using namespace sheets::wasteland_d;

constexpr float horizon = -64;
constexpr Size sky{480, 344}, restingSky{480, 74}; // it reaches farther down while the dunes rise

// The bands of dunes from the horizon on, how fast they pass, and from how far below they rise.
struct Band {
    Rect picture;
    float top, seconds, rise;
};
constexpr Band bands[] = {{duneBack, -58, 2, 222}, {duneLayer2, -126, 1.5f, 560}, {duneLayer3, -226, 0.8f, 560}};

constexpr float hazeSeconds = 1.5f, hazeSlowdown = 0.1f; // the uppermost streak, and from one to the next
constexpr std::uint8_t hazeOpacity = 150;

constexpr float comingUp = 2, dustSeconds = 0.5f; // dust hides the old ground before the dunes do
constexpr float untilHazy = 2, appearSeconds = 2, fadeSeconds = 1.5f;
constexpr Moon brokenMoon{_typeStage::none, duneSkyBody};
constexpr Moon metropolis{_typeStage::metropolis, duneMetropolisPlanet[0], duneMetropolisPlanet[1]};
constexpr Moon ice{_typeStage::ice, duneIcePlanet[0], duneIcePlanet[1]};
constexpr float planetSeconds[] = {102, 204}, planetWay = -510; // the moon stands still

}

WastelandDunes::WastelandDunes() {
    setPosition(restPosition);
    scenery = addBatch("wasteland_d.png", 0);
    machines = addBatch("wastelandenemies.png", 1);
    enemies = addBatch("wastelandenemies2.png", 2);

    heaven = scenery->addSprite(duneSky);
    heaven->setAnchor({0, 1});
    heaven->setScale(sky.width / duneSky.width, sky.height / duneSky.height);
    discs = {brokenMoon.addTo(*scenery, {0, horizon}, 1), metropolis.addTo(*scenery, {100, horizon + 10}, 1),
             ice.addTo(*scenery, {479, horizon + 30}, 1)};
    discs[0]->setAnchor({0, 0});
    for (const auto& disc : discs)
        disc->setOpacity(0);

    int z = 2;
    float top = 0;
    for (const Rect& streak : duneHaze) {
        haze.push_back(
            ScrollingStripe::add(*scenery, streak, {0, top}, hazeSeconds + hazeSlowdown * float(haze.size()), z++));
        haze.back()->setOpacity(0);
        top -= streak.height;
    }
    for (const Band& band : bands)
        dunes.push_back(ScrollingStripe::add(*scenery, band.picture, {0, band.top}, band.seconds, z++));
}

void WastelandDunes::rise() {
    riseSeconds = comingUp;
    heaven->setOpacity(0);
    heaven->run(action::fadeIn(dustSeconds));
    for (std::size_t i = 0; i < dunes.size(); i++) {
        dunes[i]->setPosition(dunes[i]->position() - Vec2{0, bands[i].rise});
        dunes[i]->run(action::moveBy(riseSeconds, {0, bands[i].rise}));
    }
}

void WastelandDunes::updateSection(float dt) {
    switch (phase) {
    case coming:
        if (phaseTime >= riseSeconds) {
            // It must not be seen below the horizon when the dunes sink away.
            Rect shown = duneSky;
            shown.height *= restingSky.height / sky.height;
            heaven->setTextureRect(shown);
            phase = clear;
        }
        break;
    case clear:
        if (phaseTime >= untilHazy) {
            for (const auto& streak : haze)
                streak->run(action::fadeTo(appearSeconds, hazeOpacity));
            for (const auto& disc : discs)
                disc->run(action::fadeIn(appearSeconds));
            for (int i = 0; i < 2; i++)
                discs[i + 1]->run(action::moveBy(planetSeconds[i], {planetWay, 0}));
            phase = hazy;
        }
        break;
    case hazy:
        if (bossIsDying()) {
            for (const auto& disc : discs)
                disc->run(action::fadeOut(fadeSeconds));
            phase = dark;
        }
        break;
    case dark:
        break;
    }
    updateFight(dt);
}
