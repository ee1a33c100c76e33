#include "WastelandMiniboss2_Parts.h"

#include "ByDifficulty.h"
#include "Random.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_wastelandenemies.h"

namespace {

using namespace sheets::wastelandenemies;

constexpr ByDifficulty<float> fanPace = {0.4f, 0.4f, 0.3f, 0.3f}; // seconds for 100 px
constexpr ByDifficulty<float> boltPace = {0.25f, 0.2f, 0.15f, 0.15f};
constexpr int fanWays = 3;
constexpr float fanSpread = 25; // degrees

constexpr float chargeSeconds = 2, fullCharge = 1.8f, emptySeconds = 0.2f, orbSeconds = 0.08f;
constexpr float shoulder = 0.05f, reach = 40; // of a limb: where it turns, and the length that harms

constexpr float straightenSeconds = 0.6f;
constexpr float drumBeat = 3, drumSeconds = 0.06f;           // degrees of each segment, and the time for them
constexpr float wormBend = 24, wormSecondsPerDegree = 0.02f; // less from one pair of segments to the next

float oneWayOrTheOther(float value) {
    return randomBelow(2) == 0 ? value : -value;
}

}

WastelandMiniboss2_Arm::WastelandMiniboss2_Arm(Sprite& body, int z, Vec2 place, float scale, SpriteBatch& batch,
                                               int shotZ)
    : batch(batch),
      upperArm(body.addSprite(crawlerBossUpperArm, z)),
      forearm(upperArm->addSprite(crawlerBossForearm)),
      orb(forearm->addSprite(fanChargeOrb[0])) {
    upperArm->setAnchor({shoulder, 0.5f});
    upperArm->setPosition(place);
    upperArm->setScale(scale);
    upperArm->setRotation(100);
    forearm->setAnchor({shoulder, 0.5f});
    forearm->setPosition(crawlerBossUpperArm.width * (1 - shoulder), crawlerBossUpperArm.height / 2);
    forearm->setRotation(300);
    orb->setPosition(crawlerBossForearm.width, crawlerBossForearm.height / 2);
    orb->setVisible(false);

    fan.config(batch, fanShot[0], fanWays, 1, shotZ);
    fan.insertShotAnimationFrame(fanShot[1]);
    fan.insertShotAnimationFrame(fanShot[2]);
    fan.setShotFrameTime(0.15f);
    fan.setShotSpeed(fanPace.now());
    fan.setSeparationAngle(fanSpread);
    fan.updateWayDirections(180);
    fan.undoStretch();
    bolt.config(batch, laserBolt, 1, fan.getNextZ());
    bolt.setNormalizedDirection({-1, 0});
    bolt.setShotSpeed(boltPace.now());
    bolt.setShotDieOnHit(false);
}

void WastelandMiniboss2_Arm::startSwinging() {
    swing(*upperArm, {50, 120, 25, 2}, true);
    swing(*forearm, {280, 330, 15, 1.5f}, true);
}

void WastelandMiniboss2_Arm::swing(Sprite& limb, Swing range, bool toLow) {
    const auto stray = float(randomBelow(range.stray));
    const float target = toLow ? range.low + stray : range.high - stray;
    const float seconds = std::abs(limb.rotation() - target) / 90 * range.pace;
    limb.run(action::sequence({action::rotateTo(seconds, target),
                               action::call(*this, [this, &limb, range, toLow] { swing(limb, range, !toLow); })}));
}

void WastelandMiniboss2_Arm::startCharge() {
    firesBolt = randomBelow(2) == 1;
    orb->setScale(0);
    orb->setVisible(true);
    orb->run(action::sequence({action::scaleTo(chargeSeconds, fullCharge), action::call(*this, [this] { fire(); }),
                               action::scaleTo(emptySeconds, 0), action::hide()}));
}

void WastelandMiniboss2_Arm::stopCharge() {
    orb->stopAllActions();
    orb->setVisible(false);
}

void WastelandMiniboss2_Arm::fire() {
    const Vec2 from = batch.toLocal(orb->worldPosition());
    if (firesBolt ? bolt.fire(from) : fan.fire(from))
        SoundControl::getInstance()->playSound(firesBolt ? soundfxtypes::wastemini2sblast
                                                         : soundfxtypes::wastemini2multsh);
}

void WastelandMiniboss2_Arm::tick(float dt) {
    if (orb->visible() && stepIsOver(orbClock, dt, orbSeconds)) {
        orbFrame = (orbFrame + 1) % int(std::size(fanChargeOrb));
        orb->setTextureRect(firesBolt ? laserChargeOrb[orbFrame] : fanChargeOrb[orbFrame]);
    }
    fan.tick(dt);
    bolt.tick(dt);
}

void WastelandMiniboss2_Arm::dismember(float seconds) {
    upperArm->stopAllActions();
    forearm->stopAllActions();
    const Vec2 way{oneWayOrTheOther(80 + float(randomBelow(120))), -80 - float(randomBelow(120))};
    upperArm->run(action::together(
        {action::rotateBy(seconds, oneWayOrTheOther(360)), action::moveBy(seconds, way), action::fadeOut(seconds)}));
    forearm->run(action::fadeOut(seconds));
}

void WastelandMiniboss2_Arm::addImpactAreas(CollidableArea& boss) const {
    const Vec2 elbow{crawlerBossForearm.width * shoulder, crawlerBossForearm.height / 2};
    boss.addImpactLine(CollidableArea::toPlayField(forearm->toWorld(elbow)),
                       CollidableArea::toPlayField(forearm->toWorld(elbow + Vec2{reach, 0})),
                       collidableareatypes::enemy);
}

WastelandMiniboss2_Antenna::WastelandMiniboss2_Antenna(Sprite& body, int z, Vec2 root, float scale, int side)
    : side(side) {
    Sprite* stem = &body;
    for (auto& piece : pieces) {
        const bool eye = &piece == &pieces.back();
        piece = stem->addSprite(eye ? crawlerBossAntennaEye : crawlerBossAntennaSegment, stem == &body ? z : 0);
        piece->setAnchor({0.9f, 0.5f});
        piece->setPosition(0, eye ? crawlerBossAntennaEye.height / 2 : crawlerBossAntennaSegment.height / 2);
        stem = piece.get();
    }
    pieces.front()->setPosition(root);
    pieces.front()->setScale(scale);
}

void WastelandMiniboss2_Antenna::move(Motion next) {
    if (motion == next)
        return;
    motion = next;
    for (const auto& piece : pieces) {
        piece->stopAllActions();
        piece->run(action::rotateTo(straightenSeconds, 0));
    }
    pieces.back()->run(action::sequence({action::delay(straightenSeconds), action::call(*this, [this] { begin(); })}));
}

// To one side, to the other and back, without end.
void WastelandMiniboss2_Antenna::begin() {
    for (std::size_t i = 0; i + 1 < pieces.size(); i++) {
        const auto pair = float(i / 2), sign = float(i % 2 == 0 ? side : -side);
        const float bend = motion == Motion::worm ? sign * (wormBend - pair) : float(side) * drumBeat;
        const float seconds = motion == Motion::worm ? std::abs(bend) * wormSecondsPerDegree : drumSeconds;
        pieces[i]->run(action::repeatForever(
            action::sequence({action::rotateBy(seconds, bend), action::rotateBy(2 * seconds, -2 * bend),
                              action::rotateBy(seconds, bend)})));
    }
}

void WastelandMiniboss2_Antenna::dismember(float seconds) {
    for (const auto& piece : pieces) {
        piece->stopAllActions();
        piece->run(action::fadeOut(seconds));
    }
    const Vec2 way{oneWayOrTheOther(20 + float(randomBelow(30))), oneWayOrTheOther(20 + float(randomBelow(30)))};
    pieces.front()->run(action::moveBy(seconds, way));
    pieces.front()->run(action::rotateBy(seconds, oneWayOrTheOther(60)));
}

void WastelandMiniboss2_Antenna::addImpactAreas(CollidableArea& boss) const {
    const float scale = pieces.front()->scaleX(), stretch = GameControl::getInstance()->scaleXFactor();
    for (const auto& piece : pieces) {
        const float side = piece->contentSize().width;
        const Vec2 middle = CollidableArea::toPlayField(piece->toWorld({side / 2, side / 2}));
        boss.addImpactBox(middle, {side * scale / stretch, side * scale}, collidableareatypes::enemy);
    }
}
