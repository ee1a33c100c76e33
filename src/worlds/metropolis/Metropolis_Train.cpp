#include "Metropolis_Train.h"

#include "ByDifficulty.h"
#include "Enemy_AlienHead.h"
#include "PlayerShip.h"
#include "ScrollingStripe.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_metropolis_train.h"

#include <algorithm>

namespace {

using namespace sheets::metropolis_train;

// The cars in full size, from the left end of the rear. They stand on the rail.
constexpr float pieceScale = 1.5f, trainLength = 2555, screenWidth = 480;
constexpr float firstCarX = 301, carLength = 646, frontX = 2239, roofHeight = 276;
enum Depth { railZ, carsZ };
enum Piece { rearZ, insidesZ, shellsZ = insidesZ + 3, frontZ = shellsZ + 3, frontInsideZ, roofZ };
constexpr Size railScale{13.333333f, 2};
constexpr float railHeight = 60, railSeconds = 0.255f;

constexpr float farthestScale = 0.075f;
constexpr float lowY = -656, highY = -320;
constexpr Color cityGlow{60, 48, 88}, lamplight{200, 200, 200}; // what lights it far away, and close by

constexpr ByDifficulty<float> overtakingPace = {5.5f, 5.5f, 10, 10}, tunnelPace = {3, 6.2f, 8, 8};

// Where there is room for the ship, counted from the bottom of the screen. The wind takes it there in good time and
// then holds it, even against the stick.
constexpr float freeStrip = 240, inGoodTime = 0.5f, grip = 0.1f;
constexpr float windSeconds = 4; // so long it blows on for ships that come back

constexpr float roofFrameSeconds = 0.1f;
constexpr Color windowsDark{50, 50, 240}, windowsBright{200, 200, 240};
constexpr float windowScale = 0.6666667f, windowSeconds = 1;
constexpr Vec2 windowPlace{67, 96.666667f};
constexpr float fiveWindows = 215;
constexpr float ceilingHigh = 185, ceilingWay = -34, ceilingSeconds = 2, ceilingThickness = 29;
constexpr Vec2 saberPlace{387, 184};
constexpr float saberScale = 2.5f, saberSeconds = 0.4f;

constexpr float frontAtWindshield = 550, windshieldPace = 3; // where the train's front is then, 70 px off the screen
constexpr Vec2 alienPlace{90, 182};                          // the top left corner, in the front car
constexpr float frontSweptTo = 160, sweepPace = 0.4f, pauseSeconds = 0.5f;

constexpr Color glow{150, 150, 250};
constexpr float glowSeconds = 3, floatWay = 200, floatSeconds = 2, boostWay = 300, boostSeconds = 1.5f;

// How a piece flies off when the train falls apart.
struct Flight {
    Vec2 way;
    float seconds, scale, scaleSeconds, degrees, turnSeconds;
};
constexpr Flight rearFlight{{500, -65}, 1.3f, 1, 0, -45, 1}, frontFlight{{150, 133}, 1.3f, 1, 0, 20, 1};
constexpr Flight carFlights[] = {
    {{460, 60}, 1.5f, 0.7f, 1, 70, 2}, {{340, 130}, 1.8f, 1.5f, 0.9f, 100, 1}, {{250, 60}, 1.5f, 0.8f, 1, 30, 2}};

std::shared_ptr<Sprite> addPiece(Sprite& parent, Rect picture, Vec2 place, int z, float scale = 1) {
    auto piece = parent.addSprite(picture, z);
    piece->setAnchor({0, 0});
    piece->setPosition(place);
    piece->setScale(scale);
    return piece;
}

// Cut from the car's own picture, they shine as brightly far away as close by.
std::shared_ptr<Sprite> addLights(Sprite& car, Rect place) {
    const Rect whole = car.textureRect();
    auto lights = addPiece(car, place, {place.x - whole.x, whole.height - place.y - place.height}, 0);
    lights->setColor(lamplight);
    return lights;
}

}

Metropolis_Train::Metropolis_Train()
    : batch(addBatch("metropolis_train.png", 0)),
      frame(batch->addSprite({}, -1)),
      cars(addPiece(*frame, {}, {0, railHeight}, carsZ)),
      rear(addPiece(*cars, trainRear, {}, rearZ, pieceScale)),
      front(addPiece(*cars, trainFront, {frontX, 0}, frontZ, pieceScale)),
      frontInside(addPiece(*cars, trainFrontInside, {frontX, 0}, frontInsideZ, pieceScale)),
      roof(addPiece(*cars, trainRoofOpening[0], {firstCarX, roofHeight}, roofZ, pieceScale)),
      windshield(*batch, *frontInside) {
    auto rail = ScrollingStripe::create(*batch, trainRail);
    rail->setAnchor({0, 0});
    rail->setScale(railScale.width, railScale.height);
    rail->scroll(railSeconds, ScrollDirection::left);
    rail->addInParent(*frame, railZ);

    for (int i = 0; i < int(middle.size()); i++) {
        Car& car = middle[std::size_t(i)];
        const Vec2 place{firstCarX + carLength * float(i), 0};
        car.inside = addPiece(*cars, trainCarInside, place, insidesZ + i, pieceScale);
        car.shell = addPiece(*cars, trainCar, place, shellsZ + i, pieceScale);
        car.litWindows = addLights(*car.shell, trainLitWindows[1]);
        car.windows = addPiece(*car.inside, trainWindows, windowPlace, 0, windowScale);
        car.windows->setAnchor({0, 1});
        car.windows->setColor(windowsDark);
        car.ceiling = addPiece(*car.inside, trainCeiling, {0, ceilingHigh}, 1);
        car.ceiling->setVisible(false);
    }
    for (int i : {0, 1}) // in the second car
        addPiece(*middle[1].litWindows, trainOtherPassengers[i], {fiveWindows * float(i), 0}, 0)->setColor(lamplight);
    addLights(*rear, trainLitWindows[0]);
    addLights(*front, trainLitWindows[2]);
    lamp = addLights(*front, trainLamp);
    roof->setAnchor({0, 1});
    saber = addPiece(*middle.back().shell, trainSaber, saberPlace, 0, saberScale);
    saber->setAnchor({0, 0.5f});
    saber->setRotation(-90);
    saber->setVisible(false);

    closeTrain();
    frame->setPosition(0, lowY);
    frame->setScale(farthestScale);
    setVisible(true);
    setFreezeTime(true); // until the ship is inside
}

float Metropolis_Train::placeOf(float share) const {
    const float left = -trainLength * scale(), right = screenWidth / scale();
    return left + (right - left) * share;
}

float Metropolis_Train::travelTo(float place, float pace) {
    const float way = place - cars->position().x, seconds = std::abs(way) / 100 * scale() * pace;
    travel.stop();
    travel = cars->run(action::moveBy(seconds, {way, 0}));
    return seconds;
}

float Metropolis_Train::rise(float share, float pace) {
    const float way = lowY + (highY - lowY) * share - frame->position().y;
    const float seconds = std::abs(way) / 100 * scale() * pace;
    height.stop();
    height = frame->run(action::moveBy(seconds, {0, way}));
    return seconds;
}

float Metropolis_Train::zoom(float share, float pace) {
    const float target = farthestScale + (1 - farthestScale) * share;
    const float seconds = 2 * std::abs(target - scale()) / (1 - farthestScale) * pace;
    depth.stop();
    depth = frame->run(action::scaleTo(seconds, target));
    return seconds;
}

void Metropolis_Train::begin(Phase next, float seconds) {
    phase = next;
    secondsLeft = seconds;
}

void Metropolis_Train::phaseIsOver() {
    switch (phase) {
    case comingClose:
        solid = true;
        phase = alongside;
        break;
    case takingShipIn:
        shipIsInside();
        break;
    case sweepingBack:
        begin(sweptBack, pauseSeconds);
        break;
    case sweptBack:
        zoomingOut();
        break;
    case glows:
        floating();
        break;
    case floats:
        deassembling();
        break;
    case fallsApart:
        activatingSaber();
        break;
    case drawsSaber:
        boosting();
        break;
    case boostsAway:
        puttingRailOffscreen();
        break;
    default: // it waits
        phase++;
    }
}

void Metropolis_Train::firstAppearance() {
    frame->setScale(farthestScale + (1 - farthestScale) * 0.3f);
    frame->setPosition(0, (lowY + highY) / 2);
    cars->setPosition(placeOf(0.7f), railHeight);
    travelTo(placeOf(0), overtakingPace.now());
    begin(appearing, rise(1, 3));
}

void Metropolis_Train::zoomingIn() {
    const float rising = rise(0.6f, 6);
    begin(comingClose, std::max(rising, zoom(1, 2)));
}

void Metropolis_Train::movementInsideTunnel() {
    travelTo(placeOf(0.4f), tunnelPace.now());
}

void Metropolis_Train::shipGoesInside() {
    const float seconds = rise(0.9f, 1);
    openTrain(seconds / 2);
    begin(takingShipIn, seconds);
}

void Metropolis_Train::openTrain(float fadeSeconds) {
    open = true;
    for (Car& car : middle) {
        car.inside->setVisible(true);
        car.litWindows->setVisible(false);
        car.shell->run(action::fadeOut(fadeSeconds));
    }
    roof->run(action::fadeOut(fadeSeconds));
    front->setVisible(false);
    frontInside->setVisible(true);
}

void Metropolis_Train::closeTrain() {
    open = false;
    for (Car& car : middle) {
        car.inside->setVisible(false);
        car.shell->setOpacity(255);
        car.litWindows->setVisible(true);
    }
    roofOpens = false;
    roofFrame = 0;
    roof->setOpacity(255);
    roof->setVisible(false);
    front->setVisible(true);
    frontInside->setVisible(false);
}

// Its waves begin, the ceiling comes down and the windshield comes nearer, with the alien in front of it.
void Metropolis_Train::shipIsInside() {
    using namespace action;
    setFreezeTime(false);
    for (Car& car : middle) {
        car.windows->run(
            repeatForever(sequence({tintTo(windowSeconds, windowsBright), tintTo(windowSeconds, windowsDark)})));
        car.ceiling->setVisible(true);
        car.ceiling->run(moveBy(ceilingSeconds, {0, ceilingWay}));
    }
    const float place = frontAtWindshield - trainLength, way = place - cars->position().x;
    const float seconds = travelTo(place, windshieldPace);
    begin(windshieldComing, seconds);
    if (!alien)
        return;
    const Vec2 corner = batch->toLocal(frontInside->toWorld(alienPlace));
    alien->setPosition(corner + Vec2{alien->entSize().width, -alien->entSize().height} / 2);
    alien->entSprite()->run(moveBy(seconds, {way, 0}));
}

void Metropolis_Train::updateWindshield(float dt) {
    windshield.tick(dt);
    if ((phase == windshieldComing || phase == windshieldGuarded) && alien->getState() == entitystates::idle) {
        windshield.expose();
        begin(tunnelEnding, 0);
    }
    if (phase == tunnelEnding && windshield.isDone()) {
        windshield.hideTime();
        phase = windshieldDone;
    }
    if (open && windshield.isBroken())
        breakWindshield();
}

// The ship is outside again.
void Metropolis_Train::breakWindshield() {
    front->setTextureRect(trainFrontBroken);
    lamp->setVisible(false);
    closeTrain();
    const Vec2 nose = batch->toLocal(playerShip->entSprite()->toWorld({32, 0}));
    windshield.burst({nose.x, highY}, scale());
}

void Metropolis_Train::fastKickback() {
    begin(sweepingBack, travelTo(frontSweptTo - trainLength, sweepPace));
}

void Metropolis_Train::zoomingOut() {
    travelTo(placeOf(0.4f), 1);
    const float rising = rise(1.1f, open ? 3 : 1);
    begin(leaving, std::max(rising, zoom(0.1f, 1)));
    if (open)
        closeTrain();
    solid = false;
}

void Metropolis_Train::glowing() {
    for (const auto& piece : cars->children())
        piece->run(action::tintTo(glowSeconds, glow));
    begin(glows, glowSeconds);
}

void Metropolis_Train::floating() {
    for (const auto& piece : cars->children())
        piece->run(action::easeIn(action::moveBy(floatSeconds, {0, floatWay}), 2));
    begin(floats, glowSeconds);
}

void Metropolis_Train::deassembling() {
    using namespace action;
    const auto fly = [this](Sprite& piece, const Flight& flight) {
        piece.run(together({moveBy(flight.seconds, flight.way / scale()),
                            scaleBy(flight.scaleSeconds, flight.scale, flight.scale),
                            rotateBy(flight.turnSeconds, flight.degrees)}));
    };
    fly(*rear, rearFlight);
    fly(*front, frontFlight);
    for (std::size_t i = 0; i < middle.size(); i++)
        fly(*middle[i].shell, carFlights[i]);
    SoundControl::getInstance()->playSound(soundfxtypes::mettrainmorph);
    begin(fallsApart, 2);
}

void Metropolis_Train::activatingSaber() {
    saber->setScaleX(0);
    saber->setVisible(true);
    saber->run(action::scaleTo(saberSeconds, saberScale));
    SoundControl::getInstance()->playSound(soundfxtypes::mettrainactsaber);
    begin(drawsSaber, saberSeconds);
}

void Metropolis_Train::boosting() {
    for (const auto& piece : cars->children())
        piece->run(action::easeIn(action::moveBy(boostSeconds, {boostWay / scale(), 0}), 3));
    begin(boostsAway, 2);
}

void Metropolis_Train::puttingRailOffscreen() {
    begin(railSinking, rise(-0.5f, 5));
}

void Metropolis_Train::updateSection(float dt) {
    if (secondsLeft > 0 && (secondsLeft -= dt) <= 0)
        phaseIsOver();
    carryShip();
    updateColor();
    updateRoof(dt);
    updateWindshield(dt);
    if (solid)
        addImpactAreas();
}

// Its wind lifts the ship above the roof when it comes, and presses it below the ceiling when it opens. A new ship may
// have set out where the train was not yet, in front of it or behind its end: it is lifted while nothing can harm it.
void Metropolis_Train::carryShip() {
    const float way = freeStrip - playerShip->getCollisionPosition().y;
    const bool blowsOn = phase == alongside && phaseTime < windSeconds && playerShip->isRespawning();
    if (((phase == comingClose || blowsOn) && way > 0) || (phase == takingShipIn && way < 0)) {
        const float seconds = std::max(secondsLeft - inGoodTime, grip);
        playerShip->addPullForce({0, way / seconds * playerShip->getSpeed() / 100});
    }
}

void Metropolis_Train::addImpactAreas() {
    if (open) {
        walls.addOpenTrain(*cars);
        const Sprite& ceiling = *middle[0].ceiling;
        if (ceiling.visible())
            walls.addCeiling(*cars, (ceiling.position().y + ceilingThickness) * pieceScale);
        windshield.addGlassArea(*cars);
    } else if (!windshield.isBroken()) {
        walls.addClosedTrain(*cars);
    }
}

// The farther, the more it takes on the colour of the night.
void Metropolis_Train::updateColor() {
    if (scale() == shownScale)
        return;
    shownScale = scale();
    for (const auto& piece : cars->children())
        piece->setColor(between(cityGlow, lamplight, shownScale));
}

void Metropolis_Train::updateRoof(float dt) {
    const int goal = roofOpens ? int(std::size(trainRoofOpening)) : 0;
    if (roofFrame == goal || !stepIsOver(roofClock, dt, roofFrameSeconds))
        return;
    roofFrame += roofFrame < goal ? 1 : -1;
    roof->setVisible(roofFrame > 0);
    if (roofFrame > 0)
        roof->setTextureRect(trainRoofOpening[roofFrame - 1]);
}
