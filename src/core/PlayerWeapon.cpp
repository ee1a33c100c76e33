#include "PlayerWeapon.h"

#include <algorithm>

void PlayerWeapon::setLevel(int newLevel) {
    level = std::clamp(newLevel, 1, highestLevel);
    levelChanged();
}

void PlayerWeapon::applyStats(const Stats (&stats)[highestLevel]) {
    const Stats& now = stats[level - 1];
    setInterval(now.interval);
    setShotSpeed(now.speed);
    setShotPower(now.power);
}
