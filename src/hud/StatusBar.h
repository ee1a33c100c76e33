#pragma once

// The strip at the top of the screen during play: lives, temperature, the four weapons with their levels, boost and
// score.

#include "CvString.h"
#include "GameTypes.h"

#include <array>

// How much boost is left; a full gauge blinks.
class BoostMeter : public Sprite {
public:
    explicit BoostMeter(const std::shared_ptr<Texture>& texture);
    void setBoostPercent(float fraction); // 0 to 1
    void tick(float dt);

private:
    std::shared_ptr<Sprite> fill, rest;
    float fraction = -1; // nothing is shown yet
    float blinkTimer = 0;
    int blinkPhase = 0;
};

// How cold (to the left) or hot (to the right) the ship is; near the limits its icon sounds the alarm.
class TemperatureMeter : public Sprite {
public:
    explicit TemperatureMeter(const std::shared_ptr<Texture>& texture);
    // -1 is deadly cold, 1 deadly hot; while the ship is in play the bar shows its colour.
    void setTemperature(float temperature);
    void tick(float dt);

private:
    enum class Level { neutral, mild, high, deadly };

    std::shared_ptr<Sprite> frame, bar, coldIcon, hotIcon;
    float temperature = 0, blinkTimer = 0;
    Level level = Level::neutral;
    bool blinking = false, alarm = false;

    void showAlarm(bool on);
};

class StatusBar {
public:
    explicit StatusBar(Sprite& strip); // builds itself on that sprite

    // Each returns the weapon that is then the current one.
    playerweapontypes setWeapon(playerweapontypes weapon);
    playerweapontypes previousWeapon();
    playerweapontypes nextWeapon();
    playerweapontypes currentWeapon() const { return current; }
    void setWeaponLevels(const std::array<int, numberOfWeapons>& levels);

    void setTemperature(float temperature) { temperatureMeter->setTemperature(temperature); }
    void setBoost(float fraction) { boostMeter->setBoostPercent(fraction); }
    void tick(float dt);

private:
    std::shared_ptr<TemperatureMeter> temperatureMeter;
    std::shared_ptr<BoostMeter> boostMeter;
    std::shared_ptr<CvString> scoreDigits, livesDigits;
    std::array<std::shared_ptr<Sprite>, numberOfWeapons> buttons, levelPips;
    playerweapontypes current = playerweapontypes::straight;
    int shownScore = -1, shownLives = -1;

    void highlightSelectedWeapon();
};
