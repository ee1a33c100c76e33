#include "IceBoss_Body.h"

#include "Random.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_icebosses.h"

#include <vector>

namespace {

using namespace sheets::icebosses;

// Degrees of a leg's three segments: how far each points up from where the one before it does.
using LegPose = std::array<float, 3>;
constexpr LegPose standing{0, -40, -60};
constexpr float standSeconds = 1;

// All legs take these poses one after the other, but begin with different ones.
constexpr LegPose stride[] = {{5, -20, -20}, {0, -40, -55}, {-15, -75, -70}, {5, -50, -45}};
constexpr float beats[] = {0.2f, 0.1f, 0.2f, 0.1f};
constexpr int firstPose[] = {0, 2, 0, 2, 1, 3, 1, 3};

constexpr Vec2 firstHip{18.5f, -18}, nextHip{5, -8}; // on the right side
constexpr Vec2 knees[] = {{}, {36, 6}, {27, 6}};

constexpr Vec2 antennaRoot{25, 50}, tipJoint{45, 4};
constexpr float deepest = 37.5f, antennaPace = 8; // px that an antenna can be drawn in, and seconds for 100 of them
constexpr float signalPace = 0.5f, bow = -25, bowSeconds = 0.65f;

constexpr float mouthHeight = 60, wideOpen = 6.37f, jawPace = 0.05f; // seconds for 1 px
constexpr float smallestBite = 1.3f, biteStep = 0.13f;
constexpr int biteSteps = 30;

constexpr float lightningScale = 2.1f, flickerSeconds = 0.1f;
constexpr int shellZ = 3;

float side(int index, int onTheLeft) {
    return index < onTheLeft ? -1 : 1;
}

float legRotation(const LegPose& pose, int segment, bool left) {
    const float degrees = pose[std::size_t(segment)];
    return left ? degrees + (segment == 0 ? 180 : 0) : -degrees;
}

}

const IceBoss_Body::AntennaPose IceBoss_Body::idlePoses[4] = {
    {0, 80, 0.3f}, {10, 100, 0.2f}, {-5, 95, 0.6f}, {0, 110, 0.8f}};
const IceBoss_Body::AntennaPose IceBoss_Body::signalPose{0, 80, 0.6f};

IceBoss_Body::IceBoss_Body(Sprite& boss) : body(boss.addSprite({})) {
    for (int i = 0; i < int(antennae.size()); i++)
        addAntenna(i);
    for (int i = 0; i < int(legs.size()); i++)
        addLeg(i);
    body->addSprite(iceBossShell, shellZ);
    jaws = {body->addSprite(iceBossJawUpper, shellZ + 1), body->addSprite(iceBossJawLower, shellZ + 2)};
    for (const auto& jaw : jaws)
        jaw->setPosition(0, mouthHeight);
    lightning = body->addSprite(iceBossElectricity[0], shellZ + 3);
    lightning->setScale(lightningScale);
    lightning->setVisible(false);
}

void IceBoss_Body::addLeg(int index) {
    const bool left = index < 4;
    const Vec2 hip = firstHip + nextHip * float(index % 4);
    Sprite* parent = body.get();
    for (int i = 0; i < 3; i++) {
        auto segment = parent->addSprite(iceBossLeg[i], i == 0 ? shellZ - 1 : 0);
        segment->setAnchor({0, 0.5f});
        segment->setPosition(i > 0 ? knees[i] : left ? Vec2{-hip.x, hip.y} : hip);
        segment->setFlipY(left);
        std::vector<Action> walk;
        for (int beat = 0; beat < 4; beat++) {
            const LegPose& pose = stride[(firstPose[index] + beat) % 4];
            walk.push_back(action::rotateTo(beats[beat], legRotation(pose, i, left)));
        }
        segment->run(action::repeatForever(action::sequence(std::move(walk))));
        parent = segment.get();
        legs[std::size_t(index)][std::size_t(i)] = std::move(segment);
    }
}

void IceBoss_Body::standStill() {
    for (int leg = 0; leg < int(legs.size()); leg++)
        for (int i = 0; i < 3; i++) {
            Sprite& segment = *legs[std::size_t(leg)][std::size_t(i)];
            segment.stopAllActions();
            segment.run(action::rotateTo(standSeconds, legRotation(standing, i, leg < 4)));
        }
}

void IceBoss_Body::addAntenna(int index) {
    auto root = body->addSprite({}, index);
    root->setPosition(antennaRoot.x * side(index, 1), antennaRoot.y);
    auto stalk = root->addSprite(iceBossAntennaStalk);
    stalk->setAnchor({0, 0.5f});
    stalk->setRotation(-90);
    auto tip = stalk->addSprite(iceBossAntennaTip);
    tip->setAnchor({0, 0.5f});
    tip->setPosition(tipJoint);
    antennae[std::size_t(index)] = {root, stalk, tip};
}

void IceBoss_Body::moveAntennae(const AntennaPose& pose, float pace) {
    const float depth = deepest * pose.drawnIn, seconds = depth / 100 * antennaPace * pace;
    for (int i = 0; i < int(antennae.size()); i++) {
        const auto& [root, stalk, tip] = antennae[std::size_t(i)];
        for (Sprite* part : {root.get(), stalk.get(), tip.get()})
            part->stopAllActions();
        root->run(action::rotateTo(seconds, (pose.stalk - 90) * side(i, 1)));
        stalk->run(action::moveTo(seconds, {0, -depth}));
        tip->run(action::rotateTo(seconds, pose.tip * side(i, 1)));
    }
}

// It lifts them, then bows their tips.
void IceBoss_Body::signal() {
    moveAntennae(signalPose, signalPace);
    const float liftSeconds = deepest * signalPose.drawnIn / 100 * antennaPace * signalPace;
    for (int i = 0; i < int(antennae.size()); i++)
        signalRun = antennae[std::size_t(i)].tip->run(
            action::sequence({action::delay(liftSeconds), action::rotateTo(bowSeconds, bow * side(i, 1))}));
}

void IceBoss_Body::openMouth(bool wide) {
    mouthIsOpen = wide;
    for (int i = 0; wide && i < int(jaws.size()); i++) {
        Sprite& jaw = *jaws[std::size_t(i)];
        jaw.stopAllActions();
        jaw.run(action::moveTo(wideOpen * jawPace, {0, mouthHeight - wideOpen * side(i, 1)}));
    }
}

void IceBoss_Body::setElectricityVisibility(bool visible) {
    flickers = visible;
    flickerClock = 0;
    flicker = 0;
    lightning->setVisible(false);
}

void IceBoss_Body::tick(float dt) {
    const Antenna& antenna = antennae.front();
    if (antenna.stalk->runningActions() + antenna.tip->runningActions() == 0) { // on to another pose
        idlePose = (idlePose + 1 + int(randomBelow(3))) % 4;
        moveAntennae(idlePoses[idlePose], 1);
    }
    if (!mouthIsOpen && jaws.front()->runningActions() == 0) {
        const float bite = smallestBite + biteStep * float(randomBelow(biteSteps));
        for (int i = 0; i < int(jaws.size()); i++)
            jaws[std::size_t(i)]->run(
                action::sequence({action::moveTo(bite * jawPace, {0, mouthHeight - bite * side(i, 1)}),
                                  action::moveTo(bite * jawPace, {0, mouthHeight})}));
    }
    if (!flickers || !stepIsOver(flickerClock, dt, flickerSeconds))
        return;
    flicker = (flicker + 1) % (2 * int(std::size(iceBossElectricity)));
    lightning->setVisible(flicker % 2 == 1);
    lightning->setTextureRect(iceBossElectricity[flicker / 2]);
    if (lightning->visible())
        SoundControl::getInstance()->playSound(soundfxtypes::icebosselec);
}
