#include "StatusBar.h"

#include "Engine.h"
#include "GameControl.h"
#include "PlayerShip.h"
#include "Steps.h"
#include "sheet_main.h"

#include <cmath>

namespace {

using namespace sheets::main;

constexpr Rect buttonPictures[numberOfWeapons] = {weaponButtonStraight, weaponButtonRear, weaponButtonSeeker,
                                                  weaponButtonSpiral};
constexpr Rect selectedPictures[numberOfWeapons] = {weaponButtonStraightSelected, weaponButtonRearSelected,
                                                    weaponButtonSeekerSelected, weaponButtonSpiralSelected};
constexpr Rect levelPictures[] = {weaponLevel1, weaponLevel2, weaponLevel3};

// Widths of what stands in the strip, from left to right.
constexpr float livesIconSpace = 33, livesTextWidth = 12, temperatureWidth = 152, buttonPitch = 32, lastButton = 30,
                boostWidth = 95;
constexpr float allWidths =
    livesIconSpace + livesTextWidth + temperatureWidth + 3 * buttonPitch + lastButton + boostWidth;

constexpr float halfTemperatureBar = 74.5f;

CvString::Layout inPlace(const CvString& text) {
    return {.position = text.position(), .wrapWidth = 200};
}

}

BoostMeter::BoostMeter(const std::shared_ptr<Texture>& texture) : Sprite(texture, Rect{}) {
    fill = addSprite(boostGaugeFull[0], 0);
    fill->setAnchor({0, 0.5f});
    fill->setPosition(0, 0.5f);
    rest = addSprite(boostGaugeEmpty, 1);
    rest->setAnchor({1, 0.5f});
    rest->setPosition(boostWidth, 0.5f);
    setBoostPercent(0);
}

void BoostMeter::setBoostPercent(float newFraction) {
    if (int(newFraction * 1000) == int(fraction * 1000))
        return;
    fraction = newFraction;
    const float width = fraction >= 1 ? boostWidth : float(int(fraction * 87)) + 4;
    const Rect full = boostGaugeFull[0], empty = boostGaugeEmpty;
    fill->setTextureRect({full.x, full.y, width, full.height});
    rest->setTextureRect({fraction >= 1 ? empty.x : empty.x + width, empty.y, empty.width - width, empty.height});
}

void BoostMeter::tick(float dt) {
    if (fraction < 1)
        return;
    if (stepIsOver(blinkTimer, dt, 0.2f)) {
        blinkPhase = 1 - blinkPhase;
        fill->setTextureRect(boostGaugeFull[blinkPhase]);
    }
}

TemperatureMeter::TemperatureMeter(const std::shared_ptr<Texture>& texture) : Sprite(texture, Rect{}) {
    bar = addSprite(temperatureBar, 0);
    frame = addSprite(temperatureFrame, 1);
    for (auto& part : {bar, frame})
        part->setPosition(halfTemperatureBar, 10);
    bar->setScaleX(1 / temperatureBar.width);
    coldIcon = addSprite(temperatureIconCold[0], 2);
    coldIcon->setPosition(0, 10);
    hotIcon = addSprite(temperatureIconHot[0], 3);
    hotIcon->setPosition(2 * halfTemperatureBar, 10);
}

void TemperatureMeter::setTemperature(float newTemperature) {
    temperature = newTemperature;
    if (int(temperature * 100) == 0) {
        bar->setAnchor({0.5f, 0.5f});
        bar->setScaleX(1 / temperatureBar.width);
        bar->setColor(colors::white);
        level = Level::neutral;
        return;
    }
    const bool cold = temperature < 0;
    bar->setAnchor({cold ? 1.0f : 0.0f, 0.5f});
    bar->setScaleX(std::fabs(temperature * halfTemperatureBar + 0.5f) / temperatureBar.width);
    const float strength = std::fabs(temperature);
    level = strength > 0.8f ? Level::deadly : strength > 0.6f ? Level::high : Level::mild;
    if (const auto& ship = *PlayerShip::getInstance(); ship.getState() == entitystates::active)
        bar->setColor(ship.getColor());
}

void TemperatureMeter::tick(float dt) {
    if (level == Level::high || level == Level::deadly) {
        blinking = true;
        if (stepIsOver(blinkTimer, dt, level == Level::high ? 1.2f : 0.5f))
            showAlarm(!alarm);
    } else if (blinking) {
        blinking = false;
        showAlarm(false);
        bar->setVisible(true);
    }
}

void TemperatureMeter::showAlarm(bool on) {
    alarm = on;
    const bool cold = temperature < 0;
    coldIcon->setTextureRect(temperatureIconCold[on && cold ? 1 : 0]);
    hotIcon->setTextureRect(temperatureIconHot[on && !cold ? 1 : 0]);
    bar->setVisible(on);
}

StatusBar::StatusBar(Sprite& strip) {
    const float window = Engine::get().visibleSize().width, stretch = GameControl::getInstance()->scaleXFactor();
    const auto add = [&](Rect piece, int z, Vec2 anchor, Vec2 position) {
        auto sprite = strip.addSprite(piece, z);
        sprite->setAnchor(anchor);
        sprite->setPosition(position);
        return sprite;
    };
    const float endWidth = statusBarEnd.width;
    add(statusBarMiddle, 0, {0, 1}, {endWidth, 0})->setScaleX((window - 2 * endWidth + 1) / statusBarMiddle.width);
    add(statusBarEnd, 1, {0, 1}, {0, 0});
    add(statusBarEnd, 2, {1, 1}, {window, 0})->setFlipX(true);

    const float margin = 10 * stretch, gap = (window - 2 * margin - allWidths) / 3;
    float x = margin;
    add(livesIcon, 3, {0, 1}, {x, -16});

    x += livesIconSpace;
    livesDigits = CvString::create(strip, fonts::digits, 2);
    livesDigits->setPosition(x, -20);

    x += livesTextWidth + gap;
    temperatureMeter = std::make_shared<TemperatureMeter>(strip.texture());
    temperatureMeter->setAnchor({0, 0.5f});
    temperatureMeter->setPosition(x, -30);
    strip.addChild(temperatureMeter, 4);

    x += temperatureWidth + gap;
    for (int i = 0; i < numberOfWeapons; i++) {
        if (i > 0)
            x += buttonPitch;
        buttons[i] = add(buttonPictures[i], 5 + 2 * i, {0, 0.5f}, {x, -20});
        levelPips[i] = add(levelPictures[0], 6 + 2 * i, {1, 0}, {x + 30, -35});
    }
    highlightSelectedWeapon();

    x += lastButton + gap;
    boostMeter = std::make_shared<BoostMeter>(strip.texture());
    boostMeter->setPosition(x, -26);
    strip.addChild(boostMeter, 13);

    constexpr int places = 9;
    scoreDigits = CvString::create(strip, fonts::digits, places);
    scoreDigits->setPosition(x + (boostWidth - places * fonts::digits.glyph.width) / 2, -10);
}

playerweapontypes StatusBar::setWeapon(playerweapontypes weapon) {
    current = weapon;
    highlightSelectedWeapon();
    return current;
}

playerweapontypes StatusBar::previousWeapon() {
    return setWeapon(playerweapontypes((int(current) + numberOfWeapons - 1) % numberOfWeapons));
}

playerweapontypes StatusBar::nextWeapon() {
    return setWeapon(playerweapontypes((int(current) + 1) % numberOfWeapons));
}

void StatusBar::highlightSelectedWeapon() {
    for (int i = 0; i < numberOfWeapons; i++) {
        const bool selected = i == int(current);
        buttons[i]->setTextureRect(selected ? selectedPictures[i] : buttonPictures[i]);
        levelPips[i]->setScale(selected ? 1 : 0.8f);
    }
}

void StatusBar::setWeaponLevels(const std::array<int, numberOfWeapons>& levels) {
    for (int i = 0; i < numberOfWeapons; i++)
        if (levels[i] >= 1 && levels[i] <= 3)
            levelPips[i]->setTextureRect(levelPictures[levels[i] - 1]);
}

void StatusBar::tick(float dt) {
    temperatureMeter->tick(dt);
    boostMeter->tick(dt);
    const auto& game = *GameControl::getInstance();
    if (game.getScore() != shownScore) {
        shownScore = game.getScore();
        scoreDigits->write(scoreText(shownScore), inPlace(*scoreDigits));
    }
    if (game.getLives() != shownLives) {
        shownLives = game.getLives();
        livesDigits->write(std::to_string(shownLives), inPlace(*livesDigits));
    }
}
