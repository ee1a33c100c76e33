#include "MetropolisC_TrainTunnel.h"

#include "BreakableGlass.h"
#include "ByDifficulty.h"
#include "Enemy_ChargeAndGo.h"
#include "Enemy_HorizontalPillar.h"
#include "Enemy_RailBeam.h"
#include "Enemy_SimpleDrone.h"
#include "Engine.h"
#include "Metropolis_Train.h"
#include "SoundControl.h"
#include "Unstretched.h"
#include "sheet_metropolis_abc.h"

namespace {

using namespace sheets::metropolis_abc;

enum Name { carrier, drone, charger, railBeam1, railBeam2, railBeam3, crossbeam1, crossbeam2, crossbeam3, crossbeam4 };

constexpr auto& cannon = Enemy_RailBeam::cannon;
constexpr Leg high = Enemy_HorizontalPillar::high, low = Enemy_HorizontalPillar::low;
constexpr auto& chargeFor = Enemy_ChargeAndGo::chargeFor;

// clang-format off
constexpr Wave beforeFork[] = {
    {3, drone, 0, {510, -60}, {move(-540, 0).pace(0.5f)}},
};

constexpr Wave beginner[] = {
    {2.5f, railBeam1, 0, {}, {cannon(5, 5)}},
    {6, railBeam2, 0, {}, {cannon(5, 5)}},
    {9.5f, railBeam3, 0, {}, {cannon(5, 5)}},
    {12, carrier, 0, {500, -65}, {move(-520, 0).pace(1.2f)}},
    {16, railBeam1, 1, {}, {cannon(1, 5)}},
    {19.5f, railBeam2, 1, {}, {cannon(5, 1)}},
    {23, railBeam3, 1, {}, {cannon(2.5f, 2.5f)}},
};

constexpr Wave easy[] = {
    {11.292f, railBeam1, 0, {}, {cannon(3, 3)}},
    {14.292f, railBeam2, 0, {}, {cannon(3, 3)}},
    {18.292f, railBeam3, 0, {}, {cannon(1, 5)}},
    {21.292f, drone, 1, {510, -90}, {move(-540, 0)}},
    {24.292f, crossbeam1, 0, {}, {high}},
    {27.292f, crossbeam2, 0, {}, {high}},
    {30.292f, crossbeam3, 0, {}, {low}},
    {32.292f, crossbeam4, 0, {}, {low}},
    {36.292f, crossbeam1, 1, {}, {high}},
    {37.292f, crossbeam2, 1, {}, {high}},
    {38.292f, crossbeam3, 1, {}, {high}},
    {39.292f, crossbeam4, 1, {}, {high}},
    {40.292f, crossbeam1, 2, {}, {low}},
    {41.292f, crossbeam2, 2, {}, {low}},
    {42.292f, crossbeam3, 2, {}, {low}},
    {43.292f, crossbeam4, 2, {}, {low}},
    {45.792f, crossbeam1, 3, {}, {high}},
    {46.792f, crossbeam2, 3, {}, {high}},
    {48.792f, crossbeam3, 3, {}, {low}},
    {49.792f, crossbeam4, 3, {}, {low}},
    {52.292f, railBeam1, 1, {}, {move(-540, 0).pace(0.75f).fire(), cannon(2, 4)}},
    {54.792f, railBeam2, 1, {}, {move(-540, 0).pace(0.75f).fire(), cannon(4, 2)}},
    {57.292f, railBeam3, 1, {}, {move(-540, 0).pace(0.75f).fire(), cannon(3, 3)}},
    {60.292f, carrier, 0, {500, -75}, {move(-520, 0)}},
};

constexpr Wave normal[] = {
    {10.792f, railBeam1, 0, {}, {cannon(3, 3)}},
    {13.792f, railBeam2, 0, {}, {cannon(5, 1)}},
    {16.792f, railBeam3, 0, {}, {cannon(1, 5)}},
    {20.792f, drone, 1, {510, -90}, {move(-180, 0), move(-180, 0).fire(), move(-180, 0)}},
    {23.292f, railBeam1, 1, {}, {cannon(2, 3)}},
    {26.292f, railBeam2, 1, {}, {cannon(3, 2)}},
    {29.292f, railBeam3, 1, {}, {cannon(2, 3)}},
    {33.292f, charger, 0, {400, -20}, {curve(30, -70).bulge(30), chargeFor(2)}},
    {39.792f, crossbeam1, 0, {}, {high}},
    {42.292f, crossbeam2, 0, {}, {high}},
    {44.792f, crossbeam3, 0, {}, {low}},
    {47.292f, crossbeam4, 0, {}, {low}},
    {50.292f, crossbeam1, 1, {}, {high}},
    {51.292f, crossbeam2, 1, {}, {high}},
    {52.292f, crossbeam3, 1, {}, {high}},
    {53.792f, crossbeam4, 1, {}, {low}},
    {55.292f, crossbeam1, 2, {}, {high}},
    {56.792f, crossbeam2, 2, {}, {low}},
    {58.292f, crossbeam3, 2, {}, {high}},
    {59.792f, crossbeam4, 2, {}, {low}},
    {61.292f, crossbeam1, 3, {}, {high}},
    {62.292f, crossbeam2, 3, {}, {high}},
    {63.292f, crossbeam3, 3, {}, {high}},
    {64.292f, crossbeam4, 3, {}, {high}},
    {68.792f, railBeam1, 2, {-20, -80}, {move(140, 0), move(400, 0).fire(), cannon(2, 3)}},
    {71.792f, railBeam2, 2, {-20, -80}, {move(140, 0), move(400, 0).fire(), cannon(3, 2)}},
    {76.792f, carrier, 0, {500, -75}, {move(-520, 0)}},
};

constexpr Wave hard[] = {
    {10.792f, railBeam1, 0, {}, {cannon(3, 3)}},
    {13.792f, railBeam2, 0, {}, {cannon(5, 1)}},
    {16.792f, railBeam3, 0, {}, {cannon(1, 5)}},
    {20.792f, drone, 1, {510, -90}, {move(-180, 0), move(-180, 0).fire(), move(-180, 0)}},
    {23.292f, railBeam1, 1, {}, {cannon(2, 3)}},
    {26.292f, railBeam2, 1, {}, {cannon(3, 2)}},
    {29.292f, railBeam3, 1, {}, {cannon(2, 3)}},
    {33.292f, drone, 2, {0, -20}, {curve(75, -70).bulge(-50), pause(0.75f), pause(0.75f).fire(), curve(100, 70).bulge(50)}},
    {34.292f, charger, 0, {400, -20}, {curve(30, -70).bulge(30), chargeFor(2)}},
    {39.792f, crossbeam1, 0, {}, {low}},
    {42.292f, crossbeam2, 0, {}, {low}},
    {44.792f, crossbeam3, 0, {}, {high}},
    {47.292f, crossbeam4, 0, {}, {high}},
    {50.292f, crossbeam1, 1, {}, {low}},
    {51.292f, crossbeam2, 1, {}, {low}},
    {52.292f, crossbeam3, 1, {}, {low}},
    {53.792f, crossbeam4, 1, {}, {high}},
    {55.292f, crossbeam1, 2, {}, {low}},
    {56.792f, crossbeam2, 2, {}, {high}},
    {58.292f, crossbeam3, 2, {}, {low}},
    {59.792f, crossbeam4, 2, {}, {high}},
    {61.292f, crossbeam1, 3, {}, {low}},
    {62.292f, crossbeam2, 3, {}, {low}},
    {63.292f, crossbeam3, 3, {}, {low}},
    {64.292f, crossbeam4, 3, {}, {high}},
    {68.792f, railBeam1, 2, {-20, -80}, {move(140, 0), move(400, 0).fire(), cannon(2, 3)}},
    {71.792f, railBeam2, 2, {-20, -80}, {move(140, 0), move(400, 0).fire(), cannon(3, 2)}},
    {76.792f, carrier, 0, {500, -75}, {move(-520, 0)}},
};
// clang-format on

constexpr ByDifficulty<std::span<const Wave>> waves = {beginner, easy, normal, hard};

constexpr ByDifficulty<float> tunnelSeconds = {28, 54, 71, 71}; // from the fork on, or from the mouth

constexpr PathChoice::Arrow downwards{{200, 50}, 270}, onwards{{450, 150}, 0};
constexpr float forkAfter = 3;

enum Depth { mouthZ, wallZ, lampZ };
constexpr Vec2 sceneryScale{1.5f, 2};
constexpr float pace = 0.15f; // seconds for 100 px of the tunnel
constexpr float entranceX = 480, mouthWidth = 48, exitWay = 580;
constexpr float entranceSeconds = (entranceX + mouthWidth) / 100 * pace, exitMoveSeconds = exitWay / 100 * pace;

constexpr float lampStart = 565.8f, lampWay = -325.8f, lampSeconds = 0.4887f; // to the middle, and as much beyond
constexpr float farLamp = 0.2f, nearLamp = 3;
constexpr std::uint8_t dimLamp = 10, brightLamp = 200;

constexpr float boostSign = 329;
constexpr float tunnelExitSeconds = 1.87f, trainExitSeconds = 5;

bool isBeginner() {
    return GameControl::getInstance()->getDifficultyLevel() == _typeDifficulty::beginner;
}

}

MetropolisC_TrainTunnel::MetropolisC_TrainTunnel(Metropolis_Train& train) : train(train) {
    setPosition(entranceX, restPosition.y);
    scenery = addBatch("metropolis_abc.png", 0);
    mouth = scenery->addSprite(tunnelMouth, mouthZ);
    mouth->setAnchor({0, 1});
    mouth->setScale(sceneryScale.x, sceneryScale.y);
    wall = ComboScrollingStripe::create(*scenery, tunnelWallA, tunnelWallB);
    wall->setScale(sceneryScale.x, sceneryScale.y);
    wall->setPosition(mouthWidth, 0);
    wall->addInParent(*scenery, wallZ);
    lamp = scenery->addSprite(tunnelLamp, lampZ);
    lamp->setAnchor({0.5f, 1});
    lamp->setVisible(false);
}

void MetropolisC_TrainTunnel::initEnemies() {
    enemies = addFrontBatch("metropolisenemies.png");
    script = isBeginner() ? waves.now() : beforeFork;
    enlistCarrier(carrier, isBeginner() ? _typeItem::powerUp : _typeItem::extraShip);
    enlist<Enemy_SimpleDrone>(drone, *enemies);
    enlistSeveral<Enemy_RailBeam>(3, railBeam1, *enemies);
    enlist<Enemy_ChargeAndGo>(charger, *enemies);
    enlistSeveral<Enemy_HorizontalPillar>(4, crossbeam1, *enemies);
}

void MetropolisC_TrainTunnel::enter() {
    StageSection::enter();
    run(action::sequence({action::moveTo(entranceSeconds, {-mouthWidth, restPosition.y}),
                          action::call(*this, [this] { startScrolling(); })}));
}

void MetropolisC_TrainTunnel::startScrolling() {
    setPosition(restPosition);
    mouth->setVisible(false);
    wall->setPosition(0, 0);
    wall->scroll(Engine::get().visibleSize().width / 100 * pace, ScrollDirection::left);
}

void MetropolisC_TrainTunnel::updateSection(float) {
    const bool lampPasses = lamp->runningActions() > 0;
    switch (phase) {
    case entering:
        if (phaseTime > entranceSeconds)
            phase = isBeginner() ? along : beforeTheFork;
        if (phase == along)
            train.movementInsideTunnel();
        break;
    case beforeTheFork:
        if (phaseTime >= forkAfter) {
            showFork(downwards, onwards);
            train.animateRoofOpening();
            SoundControl::getInstance()->playSound(soundfxtypes::mettraindoor);
            phase = choosing;
        }
        break;
    case choosing:
        if (path == intoTheTrain) {
            train.shipGoesInside();
            phase = inside;
        } else if (path == alongTheTunnel) {
            script = waves.now();
            train.animateRoofClosing();
            train.movementInsideTunnel();
            SoundControl::getInstance()->playSound(soundfxtypes::mettraindoor);
            phase = along;
        }
        break;
    case along:
        if (phaseTime >= tunnelSeconds.now() && !lampPasses)
            leaveTunnel();
        break;
    case leaving:
        if (phaseTime >= exitMoveSeconds) {
            train.zoomingOut();
            phase = behind;
        }
        break;
    case inside:
        if (train.getPhase() == Metropolis_Train::windshieldDone)
            leaveTrain();
        break;
    }
    const bool lampsAhead =
        (phase > entering && phase <= along) || (phase == inside && train.getPhase() == Metropolis_Train::takingShipIn);
    if (lampsAhead && !lampPasses)
        sendLamp();
}

// Each one swells until it is overhead.
void MetropolisC_TrainTunnel::sendLamp() {
    using namespace action;
    const float width = unstretched();
    const auto pass = [&](float scale, std::uint8_t opacity) {
        return together({moveBy(lampSeconds, {lampWay, 0}), scaleTo(lampSeconds, scale * width, scale),
                         fadeTo(lampSeconds, opacity)});
    };
    lamp->setPosition(lampStart, 0);
    lamp->setScale(farLamp * width, farLamp);
    lamp->setOpacity(dimLamp);
    lamp->setVisible(true);
    lamp->run(sequence({pass(nearLamp, brightLamp), pass(farLamp, dimLamp), hide()}));
}

void MetropolisC_TrainTunnel::leaveTunnel() {
    wall->cutToScreen();
    mouth->setPosition(entranceX - 1, 0);
    mouth->setFlipX(true);
    mouth->setVisible(true);
    run(action::moveBy(exitMoveSeconds, {-exitWay, 0}));
    exitSeconds = tunnelExitSeconds;
    exit();
    phase = leaving;
}

void MetropolisC_TrainTunnel::leaveTrain() {
    BreakableGlass::tellToBoost(boostSign);
    scenery->setVisible(false);
    train.fastKickback();
    exitSeconds = trainExitSeconds;
    exit();
    phase = behind;
}
