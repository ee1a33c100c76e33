/*
 * Guards a core with a turning ring of pieces that have their own health and collision areas.
 * tick() turns the ring and places the areas; once each piece is at health 0 it starts to shrink
 * the ring and lets hits through to the core. The core's aimed shots leave by fire(), those of the
 * ring by firePieceShot(), which is not reached after the shield has fallen. resetEntity() brings
 * the pieces back hidden, and spawn() shows them and raises the shield.
 */
#include "Enemy_RotatingShield.h"

#include "ByDifficulty.h"
#include "EffectsControl.h"
#include "Random.h"
#include "SoundControl.h"
#include "Unstretched.h"
#include "sheet_firecommon.h"

#include <algorithm>

namespace {

using namespace sheets::firecommon;

// Seconds between two aimed shots and between two shots of the pieces; may homing shots choose the pieces?
struct Tuning {
    float aimedInterval, pieceInterval;
    bool lockablePieces;
};
constexpr ByDifficulty<Tuning> tuning = {{3, 2.5f, true}, {3, 2.5f, true}, {2.5f, 1.5f, true}, {2.5f, 1.5f, false}};

constexpr float shotSpeed = 0.5f, secondsPerTurn = 5, shrinkSeconds = 1.2f, ringRadius = 80;
constexpr int coreHealth = 4, pieceHealth = 2, aimedShots = 2, pieceShotsAtOnce = 5;
constexpr Vec2 pieceMuzzle{-15, 0};

}

Enemy_RotatingShield_Piece::Enemy_RotatingShield_Piece(std::shared_ptr<Sprite> picture) : sprite(std::move(picture)) {
    sprite->setScaleX(unstretched());
    setCollisionSize(sprite->scaledSize());
}

void Enemy_RotatingShield_Piece::restore(bool mayBeTarget) {
    sprite->setTextureRect(shieldPiece[0]);
    sprite->setVisible(false);
    isLockable(mayBeTarget);
    setHealth(pieceHealth);
}

hitstyle Enemy_RotatingShield_Piece::isHit(int power) {
    // A broken piece takes no more hits, so the change of picture and the explosion below happen
    // once for each restore().
    if (health < 1)
        return hitstyle::ineffective;
    health = std::max(health - power, 0);
    if (health == 0) {
        isLockable(false);
        sprite->setTextureRect(shieldPiece[1]);
        EffectsControl::getInstance()->addEffect(sprite->worldPosition(), effecttypes::explosion);
    }
    return hitstyle::effective;
}

Enemy_RotatingShield::Enemy_RotatingShield(SpriteBatch& batch, int z, int numberOfPieces) : Enemy_SimpleShot(batch, z) {
    initShots(shieldAimedShot, aimedShots, shotSpeed, tuning.now().aimedInterval);
    // An empty sprite that carries the pieces: turning or scaling it moves the whole ring and
    // leaves the body alone.
    pivot = sprite->addSprite({}, 0);
    body = sprite->addSprite(shieldCore, 1);
    body->setScaleX(unstretched());
    for (int i = 0; i < numberOfPieces; i++)
        pieces.push_back(std::make_shared<Enemy_RotatingShield_Piece>(pivot->addSprite(shieldPiece[0], i)));
    placePieces();
    setBodySize(body->scaledSize());
    setSpeed(1.5f);
    setHealth(coreHealth);
    setReward(rewards::enemy);

    nextZ = pieceShots.config(batch, shieldPieceShot[0], pieceShotsAtOnce, nextZ);
    pieceShots.insertShotAnimationFrame(shieldPieceShot[1]);
    pieceShots.insertShotAnimationFrame(shieldPieceShot[2]);
    pieceShots.setShotFrameTime(0.1f);
    pieceShots.setShotSpeed(shotSpeed);
    pieceShots.setInterval(tuning.now().pieceInterval);
    pieceShots.setShotDieOnHit(false);
    setFlippedX(false);
}

void Enemy_RotatingShield::placePieces() {
    for (std::size_t i = 0; i < pieces.size(); i++) {
        // Six pieces stand 60 degrees apart: the first at (80, 0), the second at about (40, 69).
        pieces[i]->getPieceSprite().setPosition(unitVector(360 * float(i) / float(pieces.size())) * ringRadius);
        pieces[i]->restore(tuning.now().lockablePieces);
    }
}

void Enemy_RotatingShield::setStartPosition(Vec2 position) {
    setPosition(position);
    // Left of the middle it faces right, and the pieces shoot that way too.
    setFlippedX(position.x < 240);
}

void Enemy_RotatingShield::setFlippedX(bool flip) {
    sprite->setFlipX(flip);
    body->setFlipX(flip);
    for (auto& piece : pieces)
        piece->getPieceSprite().setFlipX(flip);
    pieceShots.setNormalizedDirection({flip ? 1.0f : -1.0f, 0});
}

void Enemy_RotatingShield::setVisible(bool visible) {
    body->setVisible(visible);
    for (auto& piece : pieces)
        piece->getPieceSprite().setVisible(visible);
    Enemy_SimpleShot::setVisible(visible);
}

void Enemy_RotatingShield::resetEntity() {
    Enemy_SimpleShot::resetEntity();
    placePieces();
    pivot->stopAllActions();
    pivot->setRotation(0);
    pivot->setScale(1);
    body->setOpacity(255);
    // updateShield() hides the ring as soon as this reports done, so the run of the last life has
    // to be forgotten.
    shrinking = {};
}

void Enemy_RotatingShield::spawn() {
    Enemy_SimpleShot::spawn();
    shielded = true;
    for (auto& piece : pieces) {
        // Taken back in updateShield() when the ring has shrunk away.
        piece->isValidForImpact(true);
        piece->getPieceSprite().setVisible(true);
    }
}

hitstyle Enemy_RotatingShield::isHit(int power) {
    // Hits on the pieces go to their own isHit(); this one stands for the core.
    return shielded ? hitstyle::ineffective : Enemy_SimpleShot::isHit(power);
}

bool Enemy_RotatingShield::fire(Vec2 from) {
    StraightShotUnit* shot = shots.freeUnit();
    const BasicEntity* target = entTarget();
    if (!shot || !target)
        return false;
    const Vec2 way = target->getCollisionPosition() - getCollisionPosition();
    if (!shot->fire(from, target->getCollisionPosition()))
        return false;
    // The picture points left: a target straight to the left has the angle 180 and needs no turn.
    shot->shotSprite()->setRotation(180 - angleOf(way));
    // Reached only when a shot has left, so a failed try doesn't count as one.
    shots.justFired();
    SoundControl::getInstance()->playSound(soundfxtypes::firerotshshot);
    return true;
}

void Enemy_RotatingShield::tick(float dt) {
    Enemy_SimpleShot::tick(dt);
    pieceShots.tick(dt);
    // The body is a sprite of its own and has to copy the fading of its parent.
    if (getState() == entitystates::dying)
        body->setOpacity(sprite->opacity());
    if (getState() != entitystates::active)
        return;
    // Comes before the test of the shield, because the ring goes on turning while it shrinks and
    // has to be hidden at the end.
    updateShield(dt);
    if (!shielded)
        return;
    // Runs while the shield is up, so the shrinking starts once. For an empty ring the test is
    // true at once, and the shield falls on the first active tick.
    if (std::ranges::all_of(pieces, [](auto& piece) { return piece->getHealth() == 0; })) {
        shrinking = pivot->run(action::scaleTo(shrinkSeconds, 0));
        shielded = false;
    }
    if (pieceShots.canFire())
        firePieceShot();
}

void Enemy_RotatingShield::updateShield(float dt) {
    if (shrinking.done()) {
        for (auto& piece : pieces) {
            piece->isValidForImpact(false);
            piece->getPieceSprite().setVisible(false);
        }
        return;
    }
    // 360 / 5 is 72 degrees a second, or 1.2 degrees in a tick of 1/60 s.
    pivot->setRotation(pivot->rotation() + 360 / secondsPerTurn * dt);
    for (auto& piece : pieces) {
        piece->getPieceSprite().setRotation(-pivot->rotation()); // they stay upright
        // Read after the pivot has turned, so that the area lies where the piece is drawn.
        piece->setCollisionCenter(getCollisionPosition(piece->getPieceSprite()));
        piece->addImpactArea(collidableareatypes::enemy);
    }
}

// From where a piece of the ring was before it began to turn: the shots seem to come from anywhere.
void Enemy_RotatingShield::firePieceShot() {
    // A piece's position is relative to the pivot and doesn't change as that turns. Broken pieces
    // are drawn too.
    const Sprite& piece = pieces[randomBelow(std::uint32_t(pieces.size()))]->getPieceSprite();
    if (pieceShots.fire(position() + piece.position() + pieceMuzzle))
        SoundControl::getInstance()->playSound(soundfxtypes::firerotshpshot);
}
