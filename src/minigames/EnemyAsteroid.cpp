#include "EnemyAsteroid.h"

#include "ByDifficulty.h"
#include "EffectsControl.h"
#include "Random.h"
#include "sheet_prestage.h"

#include <cmath>

namespace {

using namespace sheets::prestage;

// By EnemyAsteroid_Piece::Kind. Smaller pieces are faster and less hard.
struct Look {
    const Rect (&pictures)[3];
    float sizeFactor;
    float burstAngle; // its two pieces leave so far from its own heading
};
constexpr Look looks[] = {{asteroidLarge, 1, 46}, {asteroidMedium, 0.95f, 57}, {asteroidSmall, 0.9f, 0}};

constexpr ByDifficulty<float> paceByDifficulty = {0, 0.9f, 0.9f, 0.8f};
constexpr float flight = 720, secondsOfFlight = 7.2f; // at a pace of 1
constexpr float bodyShare = 0.9f, burstDistance = 40, secondsPerTurn = 5, fadeSeconds = 0.5f, bounceSeconds = 0.75f;

// The play area, and how far beyond its edges a rock comes back.
constexpr float width = 479, height = 280, inset = 5;

}

EnemyAsteroid_Piece::EnemyAsteroid_Piece(SpriteBatch& batch, int z, Kind kind, int color) : kind(kind), nextZ(z + 1) {
    sprite = batch.addSprite(looks[int(kind)].pictures[color], z);
    sprite->setVisible(false);
    setCollisionSize(sprite->contentSize() * bodyShare);
    if (kind == Kind::small)
        return;
    for (auto& child : children) {
        color = (color + 1) % 3;
        child = std::make_shared<EnemyAsteroid_Piece>(batch, nextZ, kind == Kind::large ? Kind::medium : Kind::small,
                                                      color);
        nextZ = child->getNextZ();
    }
}

EnemyAsteroid_Piece::~EnemyAsteroid_Piece() {
    sprite->removeFromParent();
}

void EnemyAsteroid_Piece::resetEntity() {
    BasicEntity::resetEntity();
    sprite->stopAllActions();
    sprite->setOpacity(255);
    sprite->setColor(colors::white);
    sprite->setVisible(false);
    bounceTimer = 0;
    parentFactor = 1;
    setHealth(getMaximumHealth());
    setState(entitystates::idle);
    for (auto& child : children)
        if (child)
            child->resetEntity();
}

void EnemyAsteroid_Piece::launch(float degrees) {
    heading = degrees;
    direction = unitVector(heading);
    sprite->stopAllActions();
    const float seconds = looks[int(kind)].sizeFactor * parentFactor * getSpeed() * secondsOfFlight;
    sprite->run(action::moveBy(seconds, direction * flight));
}

void EnemyAsteroid_Piece::setParentFactor(float factor) {
    parentFactor = factor;
    health = int(std::round(float(getMaximumHealth()) * factor * looks[int(kind)].sizeFactor));
}

void EnemyAsteroid_Piece::spawnChild(EnemyAsteroid_Piece& child, float degrees) {
    child.setBordersUp(walls);
    child.setSpeed(getSpeed());
    child.setHealth(getMaximumHealth());
    child.setParentFactor(looks[int(kind)].sizeFactor);
    child.setPosition(position() + unitVector(degrees) * burstDistance);
    child.setVisible(true);
    child.spawn();
    child.launch(degrees);
}

void EnemyAsteroid_Piece::breakUp(bool burst) {
    BasicEntity::die();
    if (kind == Kind::small) {
        dyingTimer = fadeSeconds;
        sprite->stopAllActions();
        sprite->run(action::fadeOut(fadeSeconds));
        return;
    }
    dyingTimer = 0;
    if (burst) {
        const float angle = looks[int(kind)].burstAngle;
        spawnChild(*children[0], heading + angle);
        spawnChild(*children[1], heading - angle);
    }
}

hitstyle EnemyAsteroid_Piece::isHit(int power) {
    health -= power;
    if (health > 0) {
        sprite->setColor(colors::red);
    } else {
        EffectsControl::getInstance()->addEffect(sprite->worldPosition(), effecttypes::silentBigExplosion);
        breakUp(true);
    }
    return hitstyle::silentEffective;
}

hitstyle EnemyAsteroid_Piece::harmlessFriendlyFire() {
    if (bounceTimer <= 0) {
        const Vec2 centre = sprite->worldPosition();
        EffectsControl::getInstance()->addEffect(centre, effecttypes::silentIneffectiveHit);
        rebound(true);
        bounceTimer = bounceSeconds;
    }
    return hitstyle::nothing;
}

void EnemyAsteroid_Piece::rebound(bool sideways) {
    const Vec2 mirrored = sideways ? Vec2{-direction.x, direction.y} : Vec2{direction.x, -direction.y};
    launch(angleOf(mirrored));
}

bool EnemyAsteroid_Piece::isDestroyed() const {
    if (getState() != entitystates::dead && getState() != entitystates::idle)
        return false;
    for (auto& child : children)
        if (child && !child->isDestroyed())
            return false;
    return true;
}

void EnemyAsteroid_Piece::tick(float dt) {
    if (getColor() == colors::red)
        setColor(colors::white);
    switch (getState()) {
    case entitystates::spawned:
        spinsBack = randomBelow(2) != 0;
        setState(entitystates::active);
        break;
    case entitystates::active:
        sprite->setRotation(sprite->rotation() + (spinsBack ? -1 : 1) * dt / secondsPerTurn * 360);
        addEnemyCollisionRect();
        checkBorders();
        if (bounceTimer > 0)
            bounceTimer -= dt;
        if (!isOnscreen())
            breakUp(false);
        break;
    case entitystates::dying:
        dyingTimer -= dt;
        if (dyingTimer < 0) {
            sprite->stopAllActions();
            sprite->setVisible(false);
            setState(entitystates::dead);
        }
        break;
    default:
        break;
    }
    for (auto& child : children)
        if (child)
            child->tick(dt);
}

void EnemyAsteroid_Piece::addEnemyCollisionRect() {
    setCollisionCenter(getCollisionPosition());
    if (isValidForImpact()) {
        addImpactArea(collidableareatypes::enemy);
        addImpactArea(collidableareatypes::harmlessToEnemies);
    }
}

void EnemyAsteroid_Piece::checkBorders() {
    if (checkForRebound())
        return;
    checkForTeleport();
}

bool EnemyAsteroid_Piece::checkForRebound() {
    const Vec2 half{sprite->contentSize().width / 2, sprite->contentSize().height / 2}, place = position();
    if ((walls.left && place.x - half.x < 0 && direction.x < 0)
        || (walls.right && place.x + half.x > width && direction.x > 0)) {
        rebound(true);
        return true;
    }
    if ((walls.bottom && place.y - half.y < -height && direction.y < 0)
        || (walls.top && place.y + half.y > 0 && direction.y > 0)) {
        rebound(false);
        return true;
    }
    return false;
}

void EnemyAsteroid_Piece::checkForTeleport() {
    const Vec2 half{sprite->contentSize().width / 2, sprite->contentSize().height / 2};
    Vec2 place = position();
    if (place.x + half.x < inset)
        place.x = width - inset + half.x;
    else if (place.x - half.x > width - inset)
        place.x = inset - half.x;
    else if (place.y + half.y < inset - height)
        place.y = half.y - inset;
    else if (place.y - half.y > -inset)
        place.y = inset - height - half.y;
    else
        return;
    setPosition(place);
    launch(heading);
}

EnemyAsteroid::EnemyAsteroid(SpriteBatch& batch, int z, int color) : EnemyAsteroid_Piece(batch, z, Kind::large, color) {
    setSpeed(paceByDifficulty.now());
    setHealth(int(GameControl::getInstance()->getDifficultyLevel()));
}

void EnemyAsteroid::configLaunch(Vec2 position, float degrees) {
    launchPosition = position;
    launchHeading = degrees;
}

void EnemyAsteroid::spawn() {
    BasicEntity::spawn();
    setPosition(launchPosition);
    setVisible(true);
    launch(launchHeading);
}

void EnemyAsteroid::tick(float dt) {
    EnemyAsteroid_Piece::tick(dt);
    if (getState() == entitystates::dead && isDestroyed()) {
        timesDead++;
        setState(entitystates::idle);
    }
}
