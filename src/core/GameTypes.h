#pragma once

// The small enumerations that the whole game shares: worlds, difficulties, what a thing is to a collision, how a hit
// ended, which way the player pushes. Numbers are fixed: the saved file, the score server and the tables use them.

#include "Controller.h"

// The worlds, in the order of the per-world records.
enum class _typeStage { none = -1, planet, fire, ice, water, wasteland, metropolis };
inline constexpr int numberOfStages = 6;

enum class _typeDifficulty { none, beginner, easy, normal, hard };

// Either the progress is saved and credits are endless, or there are four credits and nothing is saved.
enum class _typeGameMode { none, progressSave, fourCredits };

// The codes entered after a game over: go on at once, or have something extra at the next continue.
enum class _typeCheat { none = -1, instantContinue, extraLives, allWeapons };
inline constexpr int numberOfCheats = 3;
enum class cheatstates { untouched, activated, used };

// The life of everything that flies. Idle things are free for their next wave; a dead one is counted, then idle.
enum class entitystates { idle, scheduled, spawned, active, dying, dead };

// How a hit ended for the one that was hit; the one that hit shows the spark.
enum class hitstyle { nothing, silentEffective, silentIneffective, effective, ineffective };

// What a registered area is to the others.
enum class collidableareatypes {
    playerShip = 0,
    enemy = 2,
    weakPointPart = 3, // an armoured boss part, hit only through its weak point
    playerShot = 4,
    destructibleShot = 5, // an enemy's shot that the player can shoot down
    enemyShot = 6,
    harmlessToEnemies = 7, // touches enemies: they react and stay whole
    harmfulToEnemies = 8,
    lethalObstacle = 9,
    boostableObstacle = 10, // lethal unless the player boosts through
    slidingWall = 11,
    background = 13, // solid scenery
    item = 14,
};
inline constexpr int numberOfAreaTypes = 15;

enum class impactarea { rectangle, line };

// What the player's ship is told by PlayerShip::isHit. Items and sliding walls carry theirs as their power.
namespace shiphit {
inline constexpr int destroy = 1, destroyUnlessBoosting = -1, slideUnderWall = -2, slideOverWall = -3, powerUp = -4,
                     extraShip = -5;
}

enum class playerweapontypes { straight, rear, seeker, spiral };
inline constexpr int numberOfWeapons = 4;

// What killed the ship, and how it comes back: flying in from an edge, in a free place, or where it was.
enum class _typeDeath { destroyed, frozen, overheated };
enum class _typeRespawn { fromLeft, fromRight, freePlace, samePlace };

enum class _typeItem { powerUp, extraShip };

// Clockwise from up.
enum class directions { none, up, upRight, right, downRight, down, downLeft, left, upLeft };

// The controller's keys, by what they do.
enum controllerkeys : int {
    KEY_MENU = 0,
    KEY_CONFIRM = controllerkey::south, // fires in play
    KEY_BACK = controllerkey::east,     // boosts in play
    KEY_SPARE = controllerkey::west,
    KEY_PAUSE = controllerkey::start,
    KEY_DPAD_UP = controllerkey::up,
    KEY_DPAD_DOWN = controllerkey::down,
    KEY_DPAD_LEFT = controllerkey::left,
    KEY_DPAD_RIGHT = controllerkey::right,
    KEY_PREVIOUS_WEAPON = controllerkey::leftShoulder,
    KEY_NEXT_WEAPON = controllerkey::rightShoulder,
};
inline constexpr int AXIS_LEFT_X = controlleraxis::leftX, AXIS_LEFT_Y = controlleraxis::leftY;

// Short visual effects.
enum class effecttypes {
    silentIneffectiveHit,
    silentEffectiveHit,
    silentExplosion,
    silentBigExplosion,
    ineffectiveHit,
    effectiveHit,
    explosion,
    bigExplosion,
    debris,
    sonicBoom,
    label500,
    labelExtraLife,
    indicatorDanger,
    indicatorShoot,
    indicatorBoost,
    debugMarker,
};
enum class effectdepth { behindShip, inFrontOfShip };
enum class effectanchor { topLeft, top, topRight, left, centre, right, bottomLeft, bottom, bottomRight };
enum class fullscreeneffecttypes { none = -1, explosion };
