#pragma once

// The enemies and bosses of the Wasteland world, painted in these parts.

#include "Painter.h"
#include "Wasteland.h"
#include "sheet_wastelandenemies.h"

void paintMissiles(SpriteSheet& sheet); // heat seeker, broken missile, nuclear missile
void paintShip(SpriteSheet& sheet);     // the copper raider
void paintTank(SpriteSheet& sheet);     // with its cannon and beam
void paintLaser(SpriteSheet& sheet);    // the platform whose two beams meet
void paintDisc(SpriteSheet& sheet);     // the boss above the pyramids
void paintSpheres(SpriteSheet& sheet);  // those that beam, and the globe that swells
void paintCrawler(SpriteSheet& sheet);  // the boss in the mountain
void paintRobot(SpriteSheet& sheet);    // the one with the scythe, and what it becomes

// Flat on the picture: x right, y up, z in front.
inline Shape rod(Vec2 from, Vec2 to, float thick, float thin, float z = 0) {
    return capsule({from.x, from.y, z}, {to.x, to.y, z}, thick, thin);
}
