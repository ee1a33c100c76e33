#include "MetropolisD_CityLights.h"

#include "ByDifficulty.h"
#include "Engine.h"
#include "MetropolisBoss.h"
#include "MetropolisC_TrainTunnel.h"
#include "MetropolisMiniboss.h"
#include "Metropolis_Train.h"
#include "Random.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_metropolis_d.h"
#include "sheet_metropolisenemies2.h"

#include <algorithm>

namespace {

using namespace sheets::metropolis_d;
using sheets::metropolisenemies2::powerPlant, sheets::metropolisenemies2::powerPlantExplosion;

constexpr ByDifficulty<float> lowCitySeconds = {11, 11, 12, 12}, meteorSeconds = {20, 20, 30, 32};
constexpr float riseSeconds = 2, screenWidth = 480;

constexpr float barLead = 3, silence = 7.75f, glowLead = 10.9f; // before a boss comes
constexpr float starsFadeSeconds = 1.5f;

constexpr Vec2 signStart{481, -70};
constexpr float signRise = 20, signWay = -590, signSeconds = 1.088f;
constexpr std::uint8_t signGrey = 180;

// The power station stands between two skylines, and is hit when it comes by.
constexpr float stationSeconds = 3, stationX = 200, stationY = -120.5f;
constexpr float idleStep = 0.15f, explosionStep = 1 / 6.0f, blackoutDelay = 0.5f;

constexpr int blackoutOrder[] = {1, 2, 0, 3, 0, 4,
                                 1, 2, 3, 5, 4}; // skylines; each goes out in two steps, the last at once
constexpr float lightsStep = 0.2f;
constexpr float lightsReturn = 0.4f, flicker = 0.08f;
constexpr std::span<const Rect> lights[] = {skyline1, skyline2, skyline3, skyline4, skyline5, skyline6};
enum LightLevel { all, few, none };

constexpr float nightfallSeconds = 6;
constexpr int mirrorOpacity = 199, meteorMirrorOpacity = 200;
constexpr float waterTop = -29;
constexpr Vec2 mirroredMoonPlaces[] = {{50, -79}, {450, -49}};
constexpr int meteorChance = 20; // one out of so many ticks
constexpr float mirrorSquash = 0.8333333f, mirroredSkyTop = -74;

// Of the train's lamp, which is hardly noticed before.
constexpr Vec2 trainLamp{198, -214};
constexpr float trainLightSeconds = 2;

enum Depth { meteorsZ = 4, signZ = 8, trainLightZ, mirroredSkyZ = 12, mirroredMoonsZ, mirroredMeteorsZ = 15 };

}

MetropolisD_CityLights::MetropolisD_CityLights(Metropolis_Train& train, const MetropolisC_TrainTunnel& fork)
    : train(train),
      fork(fork),
      sign(scenery->addSprite(skySign[0], signZ)),
      mirroredSky(farShore->addSprite(skyReflection, mirroredSkyZ)),
      trainLight(scenery->addSprite(headlight, trainLightZ)) {
    setFight({.silence = silence, .barLead = barLead});
    Sprite* above = sign.get();
    for (const Rect& third : {skySign[1], skySign[2]}) {
        auto piece = above->addSprite(third);
        piece->setAnchor({0, 1});
        above = piece.get();
    }
    colorWithParts(*sign, {signGrey, signGrey, signGrey});
    sign->setAnchor({0, 1});
    sign->setPosition(signStart);

    trainLight->setAnchor({0, 1});
    trainLight->setPosition(trainLamp);
    trainLight->setOpacity(0);

    mirroredSky->setAnchor({0, 1});
    mirroredSky->setPosition(0, waterTop);
    for (std::size_t i = 0; i < moons.size(); i++) {
        mirroredMoons[i] = farShore->addSprite(moons[i]->textureRect(), mirroredMoonsZ + int(i));
        mirroredMoons[i]->setPosition(mirroredMoonPlaces[i]);
        mirroredMoons[i]->setScale(moons[i]->scaleX(), moons[i]->scaleY());
    }
    for (const auto& mirrored : {mirroredSky, mirroredMoons[0], mirroredMoons[1]}) {
        mirrored->setFlipY(true);
        mirrored->setOpacity(0);
    }
    for (std::size_t i = 0; i < meteors.size(); i++)
        meteors[i] = {scenery->addSprite(meteor, meteorsZ + int(i)),
                      farShore->addSprite(meteor, mirroredMeteorsZ + int(i))};
    for (const Meteor& each : meteors) {
        each.spark->setVisible(false);
        each.mirrored->setVisible(false);
    }
}

void MetropolisD_CityLights::activate() {
    MetropolisCityLights::activate();
    for (std::size_t i = 0; i < moons.size(); i++)
        mirroredMoons[i]->run(action::moveBy(moonSeconds[i], {-screenWidth, 0}));
    if (fork.getPath() == MetropolisC_TrainTunnel::alongTheTunnel)
        return;
    riseUp(0);
    phase = overTheCity;
    sectionTime = lowCitySeconds.now() + riseSeconds;
}

void MetropolisD_CityLights::updateSection(float dt) {
    switch (phase) {
    case lowCity:
        if (phaseTime >= lowCitySeconds.now()) {
            riseUp(riseSeconds);
            phase = rising;
        } else if (sign->runningActions() == 0) {
            sendSign();
        }
        break;
    case rising:
        if (phaseTime >= riseSeconds)
            phase = overTheCity;
        break;
    case overTheCity:
        if (miniboss->getState() == entitystates::active) {
            setFreezeTime(true);
            phase = minibossFight;
        }
        break;
    case minibossFight:
        if (miniboss->getState() != entitystates::active) {
            setFreezeTime(false);
            phase = powerStationFalls;
        }
        break;
    case powerStationFalls:
        if (phaseTime > stationSeconds + blackoutDelay) {
            turnLightsOut();
            phase = blackout;
        }
        break;
    case blackout:
        if (scenery->runningActions() == 0) {
            showReflections();
            phase = nightfall;
        }
        break;
    case nightfall:
        if (phaseTime > nightfallSeconds)
            phase = meteorShower;
        break;
    case meteorShower:
        if (phaseTime > meteorSeconds.now()) {
            turnFewLightsOn();
            phase = emergencyLight;
        }
        break;
    case emergencyLight:
        if (scenery->runningActions() == 0 && sectionTime > boss->getStartTime() - glowLead) {
            train.glowing();
            trainLight->run(action::fadeOut(trainLightSeconds));
            dynamic_cast<MetropolisBoss&>(*boss).setBroken(train.windshieldIsBroken());
            phase = battle;
        }
        break;
    case battle:
        if (bossIsDying()) {
            for (const auto& sky : {stars, mirroredSky})
                sky->run(action::fadeOut(starsFadeSeconds));
            phase = over;
        }
        break;
    }
    if (phase >= powerStationFalls)
        updatePowerStation(dt);
    if (phase >= meteorShower)
        updateMeteors();
    if (phase >= battle)
        updateFight(dt);
    else
        showLifeOf(*miniboss, dt, {.early = sectionTime > miniboss->getStartTime() - barLead});
}

// An advertisement, by turns higher and lower.
void MetropolisD_CityLights::sendSign() {
    sign->setPosition(signStart + Vec2{0, signIsHigh ? signRise : 0});
    sign->run(action::moveBy(signSeconds, {signWay, 0}));
    signIsHigh = !signIsHigh;
}

// It passes at the pace of the scenery around it, and blows up where the miniboss falls.
void MetropolisD_CityLights::updatePowerStation(float dt) {
    const float before = stationClock;
    stationClock += dt;
    if (before == 0) {
        const float pace = Engine::get().visibleSize().width / baySeconds(), way = 2 * stationX;
        powerStation->setPosition(stationX + pace * stationSeconds, stationY);
        powerStation->setVisible(true);
        powerStation->run(action::sequence(
            {action::moveBy(stationSeconds + way / pace, {-pace * stationSeconds - way, 0}), action::hide()}));
    }
    if (stationClock <= stationSeconds) {
        powerStation->setTextureRect(powerPlant[wholeSteps(stationClock, idleStep) % int(std::size(powerPlant))]);
        return;
    }
    if (before <= stationSeconds)
        SoundControl::getInstance()->playSound(soundfxtypes::metpowerpexp);
    const int step = wholeSteps(stationClock - stationSeconds, explosionStep);
    powerStation->setTextureRect(powerPlantExplosion[std::min(step, int(std::size(powerPlantExplosion)) - 1)]);
}

void MetropolisD_CityLights::showLights(int skyline, int level) {
    const std::span<const Rect> looks = lights[skyline];
    skylines[std::size_t(skyline)]->setTextureRect(looks[std::min(std::size_t(level), looks.size() - 1)]);
}

void MetropolisD_CityLights::turnLightsOut() {
    std::vector<Action> steps;
    int levels[skylineCount]{};
    for (const int skyline : blackoutOrder) {
        const int level = ++levels[skyline];
        steps.push_back(action::delay(lightsStep));
        steps.push_back(action::call(*this, [this, skyline, level] { showLights(skyline, level); }));
    }
    scenery->run(action::sequence(steps));
    if (!train.windshieldIsBroken()) // the lamp has gone with it
        trainLight->run(action::fadeTo(trainLightSeconds, 255));
}

// Far away they come on again, nearer only after some flickering.
void MetropolisD_CityLights::turnFewLightsOn() {
    std::vector<Action> steps;
    for (int skyline = 0; skyline < skylineCount - 1; skyline++)
        for (int i = 0; i < (skyline < 2 ? 1 : 5); i++) {
            const int level = i % 2 == 0 ? few : none;
            steps.push_back(action::delay(i == 0 ? lightsReturn : flicker));
            steps.push_back(action::call(*this, [this, skyline, level] { showLights(skyline, level); }));
        }
    scenery->run(action::sequence(steps));
}

void MetropolisD_CityLights::showReflections() {
    stars->run(action::fadeTo(nightfallSeconds, 255));
    for (const auto& mirrored : {mirroredSky, mirroredMoons[0], mirroredMoons[1]})
        mirrored->run(action::fadeTo(nightfallSeconds, mirrorOpacity));
}

void MetropolisD_CityLights::updateMeteors() {
    for (Meteor& each : meteors)
        if (each.spark->runningActions() == 0) {
            each.spark->setVisible(false);
            each.mirrored->setVisible(false);
        }
    if (randomBelow(meteorChance) > 0)
        return;
    const auto free = std::ranges::find_if(meteors, [](const Meteor& each) { return !each.spark->visible(); });
    if (free != meteors.end())
        launch(*free);
}

// Towards the middle of the sky.
void MetropolisD_CityLights::launch(Meteor& meteor) {
    const float height = float(randomBelow(11)), x = float(randomBelow(480));
    const float length = 60 + float(randomBelow(180)), fall = 10 + float(randomBelow(57));
    const float seconds = length / 200, way = x > 240 ? -length : length;
    const auto fly = [&](Sprite& sprite, Vec2 from, Vec2 delta, int opacity) {
        sprite.stopAllActions();
        sprite.setPosition(from);
        sprite.setOpacity(std::uint8_t(opacity));
        sprite.setVisible(true);
        sprite.run(action::together({action::moveBy(seconds, delta), action::fadeOut(seconds)}));
    };
    fly(*meteor.spark, {x, height}, {way, -fall}, 255);
    fly(*meteor.mirrored, {x, mirroredSkyTop + height * mirrorSquash}, {way, fall * mirrorSquash}, meteorMirrorOpacity);
}
