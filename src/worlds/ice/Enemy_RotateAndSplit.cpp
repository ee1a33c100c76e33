#include "Enemy_RotateAndSplit.h"

#include "CollisionControl.h"
#include "EffectsControl.h"

#include <algorithm>

namespace {
constexpr std::size_t mostPieces = 5;
constexpr float pieceFlight = 500; // px
}

Enemy_RotateAndSplit_Piece::Enemy_RotateAndSplit_Piece(std::shared_ptr<Sprite> sprite) : sprite(std::move(sprite)) {
    this->sprite->setAnchor({0, 0.5f}); // it reaches out from the rim
    this->sprite->setVisible(false);
    isValidForImpact(true);
}

void Enemy_RotateAndSplit_Piece::launch(Vec2 from, Vec2 direction, float pace) {
    sprite->setPosition(from);
    sprite->setVisible(true);
    sprite->run(action::sequence(
        {action::moveBy(pieceFlight / 100 * pace, direction * pieceFlight), action::call(*this, [this] { die(); })}));
}

void Enemy_RotateAndSplit_Piece::die() {
    isValidForImpact(false);
    sprite->setVisible(false);
}

void Enemy_RotateAndSplit::initPieces(Rect frame, int count, Vec2 speeds) {
    piecePace = speeds.length();
    for (int i = 0; i < count && pieces.size() < mostPieces; ++i)
        pieces.push_back(std::make_unique<Enemy_RotateAndSplit_Piece>(batch().addSprite(frame, nextZ++)));
}

void Enemy_RotateAndSplit::setInititalRotation(float degrees) {
    initialRotation = degrees;
    sprite->setRotation(degrees);
}

void Enemy_RotateAndSplit::setScale(float x, float y) {
    sprite->setScale(x, y);
    for (const auto& piece : pieces)
        piece->getSprite()->setScale(x, y);
}

void Enemy_RotateAndSplit::setVisible(bool visible) {
    Enemy_Basic::setVisible(visible);
    for (const auto& piece : pieces)
        piece->getSprite()->setVisible(false);
}

bool Enemy_RotateAndSplit::noPiecesOnscreen() const {
    return std::ranges::none_of(pieces, [](const auto& piece) { return piece->isValidForImpact(); });
}

// Sprites turn clockwise, so the blades do too.
float Enemy_RotateAndSplit::pieceAngle(int index) const {
    return sprite->rotation() + static_cast<float>(index) * 360 / static_cast<float>(pieces.size());
}

Vec2 Enemy_RotateAndSplit::pieceDirection(int index) const {
    return unitVector(-pieceAngle(index));
}

void Enemy_RotateAndSplit::addEnemyCollisionRect() {
    Enemy_Basic::addEnemyCollisionRect();
    addPieceAreas();
}

void Enemy_RotateAndSplit::addPieceAreas() {
    const Vec2 core = getCollisionPosition();
    for (int i = 0; i < static_cast<int>(pieces.size()); ++i) {
        Enemy_RotateAndSplit_Piece& piece = *pieces[i];
        if (!piece.isValidForImpact())
            continue;
        if (split) {
            piece.setCollisionLineOrigin(getCollisionPosition(*piece.getSprite()));
        } else {
            const Vec2 blade = pieceDirection(i) * piece.getSprite()->scaledSize().width;
            piece.setCollisionLineOrigin(core + pieceDirection(i) * rimRadius());
            piece.setCollisionSize({blade.x, blade.y});
        }
        CollisionControl::getInstance()->addImpactArea(piece.getCollisionRect(), impactarea::line, &piece,
                                                       collidableareatypes::enemy);
    }
}

void Enemy_RotateAndSplit::tick(float dt) {
    const bool wasGone = state == entitystates::dying || state == entitystates::dead;
    Enemy_Basic::tick(dt);
    if (wasGone && state != entitystates::idle)
        addPieceAreas();
}

// The turn starts before the flight, whose end stops everything: so its last bit is not lost.
void Enemy_RotateAndSplit::playLeg(int index) {
    const Leg& leg = path[index].leg;
    const float seconds = path[index].action.duration(), fullTurn = leg.spinFactor * rotationDuration;
    if (leg.spin != Spin::none && fullTurn > 0)
        sprite->run(action::rotateBy(seconds, seconds / fullTurn * (leg.spin == Spin::clockwise ? 360 : -360)));
    Enemy_Basic::playLeg(index);
}

// At the end of its path the blades vanish with the core; only shot down it sends them off.
void Enemy_RotateAndSplit::die() {
    Enemy_Basic::die();
    if (getHealth() > 0)
        for (const auto& piece : pieces)
            piece->die();
}

void Enemy_RotateAndSplit::playDeath() {
    const Vec2 way = legPace() * dyingTimer;
    drift({way.x, way.y - 25});
    EffectsControl::getInstance()->addEffect(sprite->worldPosition(), effecttypes::bigExplosion);

    addPieceAreas(); // their lines keep the direction that they have now
    split = true;
    for (int i = 0; i < static_cast<int>(pieces.size()); ++i) {
        pieces[i]->getSprite()->setRotation(pieceAngle(i));
        pieces[i]->launch(position() + pieceDirection(i) * rimRadius(), pieceDirection(i), piecePace);
    }
}

void Enemy_RotateAndSplit::resetEntity() {
    Enemy_Basic::resetEntity();
    sprite->setRotation(initialRotation);
    for (const auto& piece : pieces)
        piece->isValidForImpact(true);
    split = false;
}
