#pragma once

// A row of a wave script: which enemy comes when, from where and on which path. Sections hold their scripts as tables
// of these rows; StageSection::playWaves is the one reader for all worlds.
//
//     constexpr Wave easy[] = {
//         {3, ship1, 0, {300, -320}, {curve(0, 360).bulge(-60)}},
//         {6, bird1, 0, {520, -90}, {move(-560, 0)}},

#include "ItemCarrier.h"

#include <initializer_list>

struct Wave {
    float time; // on the section's clock
    int enemy;  // the name that the section gave it
    int wave;   // the enemy's how manieth appearance, from 0
    Vec2 start; // in the coordinates of its batch
    std::initializer_list<Leg> legs;
    void (*prepare)(Enemy&) = nullptr; // what legs can't say, done before they are inserted
};

// For `prepare`. An enemy looks to the middle of the screen unless it is told otherwise.
inline void faceLeft(Enemy& enemy) {
    enemy.entSprite()->setFlipX(false);
}
inline void faceRight(Enemy& enemy) {
    enemy.entSprite()->setFlipX(true);
}
// An item carrier brings what it was made with, until a later wave changes that.
inline void carryExtraShip(Enemy& carrier) {
    dynamic_cast<ItemCarrier&>(carrier).setItem(_typeItem::extraShip);
}
inline void carryArmouredShip(Enemy& carrier) { // only the heaviest missiles open it
    carryExtraShip(carrier);
    dynamic_cast<ItemCarrier&>(carrier).setAsUndestructable();
}
inline void carryPowerUp(Enemy& carrier) {
    dynamic_cast<ItemCarrier&>(carrier).setItem(_typeItem::powerUp);
}
