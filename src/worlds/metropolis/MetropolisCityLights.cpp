#include "MetropolisCityLights.h"

#include "Moon.h"
#include "sheet_metropolis_d.h"

#include <cmath>

namespace {

using namespace sheets::metropolis_d;

constexpr Moon ice{_typeStage::ice, citylightsPlanetIce[0], citylightsPlanetIce[1]};
constexpr Moon wasteland{_typeStage::wasteland, citylightsPlanetWasteland[0], citylightsPlanetWasteland[1]};
constexpr float screenWidth = 480;

constexpr int faintStars = 50;
constexpr Size skyScale{80, 10}, waterScale{80, 15};
constexpr float farTop = -90, nearTop = -183, waterTop = -29; // the water counts from the far shore
constexpr float farRise = 28.5f, nearRise = 57;

constexpr float farthestSeconds = 6.144f, quickening = 0.7f; // of each skyline against the one behind it
struct Skyline {
    Rect picture;
    float y;
};
constexpr Skyline looks[] = {{skyline1[0], 0},  {skyline2[0], 11},  {skyline3[0], 16},
                             {skyline4[0], -2}, {skyline5[0], -43}, {skyline6[0], -81}};
constexpr int farSkylines = 2, lowest = 5; // the last one lies below the screen at first

// The ripples lie above all that the water mirrors.
enum Depth { skyZ, starsZ, moonsZ, farZ = 6, nearZ, farSkylinesZ = 9, waterZ = 11, ripplesZ = 17 };

float skylineSeconds(int index) {
    return farthestSeconds * std::pow(quickening, float(index));
}

std::shared_ptr<Sprite> addLayer(Sprite& layer, Size scale) {
    layer.setAnchor({0, 1});
    layer.setScale(scale.width, scale.height);
    return std::static_pointer_cast<Sprite>(layer.shared_from_this());
}

}

MetropolisCityLights::MetropolisCityLights() : scenery(addBatch("metropolis_d.png", 0)) {
    setPosition(restPosition);
    addLayer(*scenery->addSprite(citylightsSky, skyZ), skyScale);
    stars = addLayer(*scenery->addSprite(citylightsSkyOverlay, starsZ), {1, 1});
    stars->setOpacity(faintStars);
    moons = {ice.addTo(*scenery, {50, -20}, moonsZ), wasteland.addTo(*scenery, {450, -50}, moonsZ + 1)};

    farShore = scenery->addSprite({}, farZ);
    farShore->setPosition(0, farTop);
    nearShore = scenery->addSprite({}, nearZ);
    nearShore->setPosition(0, nearTop);
    addLayer(*farShore->addSprite(waterBackdrop, waterZ), waterScale)->setPosition(0, waterTop);
    for (int i = 0; i < skylineCount; i++) {
        const Skyline& look = looks[i];
        auto& skyline = skylines[std::size_t(i)] = ScrollingStripe::create(*scenery, look.picture);
        skyline->setPosition(0, look.y);
        skyline->scroll(skylineSeconds(i), ScrollDirection::left);
        if (i < farSkylines)
            skyline->addInParent(*farShore, farSkylinesZ + i);
        else
            skyline->addInParent(*nearShore, i);
    }
    skylines[lowest]->setVisible(false);
    auto water = ScrollingStripe::create(*scenery, ripples);
    water->setPosition(0, waterTop);
    water->scroll(baySeconds(), ScrollDirection::left);
    water->addInParent(*farShore, ripplesZ);
}

float MetropolisCityLights::baySeconds() {
    return (skylineSeconds(farSkylines - 1) + skylineSeconds(farSkylines)) / 2;
}

void MetropolisCityLights::activate() {
    LastSection::activate();
    for (std::size_t i = 0; i < moons.size(); i++)
        moons[i]->run(action::moveBy(moonSeconds[i], {-screenWidth, 0}));
}

void MetropolisCityLights::riseUp(float seconds) {
    farShore->run(action::moveBy(seconds, {0, farRise}));
    nearShore->run(action::moveBy(seconds, {0, nearRise}));
    skylines[lowest]->setVisible(true);
}
