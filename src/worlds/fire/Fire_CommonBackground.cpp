#include "Fire_CommonBackground.h"

#include "Engine.h"
#include "GameControl.h"
#include "Moon.h"
#include "Random.h"
#include "sheet_firecommon.h"

#include <algorithm>
#include <cmath>

namespace {

using namespace sheets::firecommon;

enum Depth { skyZ, moonsZ, planetZ = moonsZ + 5, cloudsZ };

constexpr float skyScale = 10;
constexpr float skySeconds = 1, appearSeconds = 2;

// By FireMoon.
constexpr Moon moonTable[] = {
    {_typeStage::ice, moonIce[0], moonIce[1]},
    {_typeStage::metropolis, moonMetropolis[0], moonMetropolis[1]},
    {_typeStage::wasteland, moonWastelandA[0], moonWastelandA[1]},
    {_typeStage::wasteland, moonWastelandB[0], moonWastelandB[1]},
    {_typeStage::water, moonWater[0], moonWater[1]},
};

struct Layer {
    int clouds;
    float scale, period, flightSeconds;
};
constexpr Layer layerTable[] = {{3, 0.4f, 0.5f, 1.5f}, {3, 0.8f, 1 / 3.0f, 1}, {2, 1.6f, 0.3f, 0.6f}};

constexpr float halfCloudFlight = 375;

float stretch() {
    return GameControl::getInstance()->scaleXFactor();
}

Rect cropped(Rect picture, float height) {
    picture.height = std::min(picture.height, height);
    return picture;
}

float jitter() {
    const float distance = float(randomBelow(50));
    return randomBelow(2) ? distance : -distance;
}

}

Fire_CommonBackground::Fire_CommonBackground() : batch(std::make_shared<SpriteBatch>("firecommon.png")) {
    batch->texture()->setNearest(true);
    batch->setPosition(0, 280);
    addChild(batch);
    const auto add = [&](Rect picture, int z) {
        auto sprite = batch->addSprite(picture, z);
        sprite->setVisible(false);
        return sprite;
    };

    sky = add(fireSky, skyZ);
    sky->setAnchor({0, 1});
    sky->setScale(skyScale);
    for (std::size_t i = 0; i < moons.size(); i++) {
        moons[i] = moonTable[i].addTo(*batch, {}, moonsZ + int(i));
        moons[i]->setVisible(false);
    }
    planet = add(firePlanet[0], planetZ);
    planet->setAnchor({0, 1});
    planet->setPosition((Engine::get().visibleSize().width - 480) / 2, 0);
    planet->setScale(1 / stretch(), 1);

    int z = cloudsZ;
    for (std::size_t i = 0; i < layers.size(); i++) {
        const Layer& look = layerTable[i];
        CloudLayer& layer = layers[i];
        layer.period = look.period;
        layer.flightSeconds = look.flightSeconds;
        layer.picture = int(randomBelow(3));
        layer.upperSide = randomBelow(2) != 0;
        for (int n = 0; n < look.clouds; n++) {
            layer.clouds.push_back(add({}, z++));
            layer.clouds.back()->setScale(look.scale / stretch(), look.scale);
        }
    }
}

// ---- Sky, planet and moons

void Fire_CommonBackground::skyAppears() {
    sky->setOpacity(0);
    showSky();
    sky->run(action::fadeIn(skySeconds));
}

void Fire_CommonBackground::planetAppears() {
    planet->setOpacity(0);
    showPlanet();
    planet->run(action::fadeIn(appearSeconds));
}

void Fire_CommonBackground::setPlanetDistortion(bool on) {
    if (on)
        shimmer.start(0.1f);
    else
        shimmer.stop();
}

void Fire_CommonBackground::showPlanetPicture(int frame) {
    heatFrame = frame;
    planet->setTextureRect(cropped(firePlanet[frame], backHeight));
}

void Fire_CommonBackground::setBackHeight(float height) {
    backHeight = std::max(height, 0.0f);
    sky->setTextureRect(cropped(fireSky, backHeight / skyScale));
    showPlanetPicture(heatFrame);
}

void Fire_CommonBackground::showMoon(FireMoon moon, Vec2 position, bool fadeIn, float secondsPer100) {
    Sprite& sprite = *moons[int(moon)];
    sprite.stopAllActions();
    sprite.setPosition(position);
    sprite.setOpacity(fadeIn ? 0 : 255);
    sprite.setVisible(true);
    if (fadeIn)
        sprite.run(action::fadeIn(appearSeconds));
    if (secondsPer100 > 0) {
        const float way = position.x + 240;
        sprite.run(action::moveBy(std::fabs(way) / 100 * secondsPer100, {-way, 0}));
    }
}

void Fire_CommonBackground::setMoonColor(FireMoon moon, Color color) {
    moons[int(moon)]->setColor(color);
}

// ---- Clouds

void Fire_CommonBackground::setCloudsDeltaFromCenter(float back, float middle, float front) {
    layers[0].distance = back;
    layers[1].distance = middle;
    layers[2].distance = front;
}

void Fire_CommonBackground::fadeCloudsTo(int opacity, float seconds) {
    fadeTo = float(std::clamp(opacity, 1, 255));
    fadeSeconds = seconds;
    fadeTimer = 0;
    cloudsFade = true;
}

void Fire_CommonBackground::updateClouds(float dt) {
    if (cloudsFade)
        updateCloudFade(dt);
    if (!cloudsEnabled)
        return;
    for (CloudLayer& layer : layers) {
        layer.timer += dt;
        const int next = (layer.current + 1) % int(layer.clouds.size());
        Sprite& cloud = *layer.clouds[next];
        if (layer.timer > layer.period && (!cloud.visible() || cloud.runningActions() == 0)) {
            layer.timer = 0;
            layer.current = next;
            sendCloud(layer, cloud);
        }
    }
}

void Fire_CommonBackground::updateCloudFade(float dt) {
    fadeTimer = std::min(fadeTimer + dt, fadeSeconds);
    float opacity = std::trunc(fadeFrom + (fadeTo - fadeFrom) * (fadeSeconds > 0 ? fadeTimer / fadeSeconds : 1));
    if (fadeTimer >= fadeSeconds || opacity == fadeTo) {
        opacity = fadeFrom = fadeTo;
        cloudsFade = false;
    }
    for (CloudLayer& layer : layers)
        for (auto& cloud : layer.clouds) {
            cloud->setOpacity(std::uint8_t(opacity));
            if (!cloudsFade && opacity == 1)
                cloud->setVisible(false);
        }
}

void Fire_CommonBackground::sendCloud(CloudLayer& layer, Sprite& cloud) {
    layer.picture = (layer.picture + 1) % 3;
    const Vec2 along = unitVector(float(cloudsAngle)), across{-along.y, along.x};
    const Vec2 middle = Vec2{240, -140} + across * (layer.upperSide ? layer.distance : -layer.distance);
    layer.upperSide = !layer.upperSide;
    const float x = jitter(), y = jitter();
    cloud.stopAllActions();
    cloud.setPosition(middle + Vec2{x, y} - along * halfCloudFlight);
    cloud.setTextureRect(fireCloud[layer.picture]);
    cloud.setVisible(true);
    cloud.run(action::moveBy(layer.flightSeconds, along * (2 * halfCloudFlight)));
}
