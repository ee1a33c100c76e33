#include "Enemy_AlienHead.h"

#include "ByDifficulty.h"
#include "Random.h"
#include "SoundControl.h"
#include "sheet_metropolis_train.h"

namespace {

using namespace sheets::metropolis_train;

constexpr ByDifficulty<int> fullHealth = {20, 25, 30, 35};
constexpr float blinkSeconds = 0.15f;

constexpr Vec2 headLow{7, 108.5f}, headWay{0, 57};
constexpr float headSeconds = 2.565f;
constexpr Vec2 jawShut{4, 3}, jawWay{0, -8.5f};
constexpr float jawSeconds = 0.085f, openSeconds = 2, shutSeconds = 1;

constexpr int ways = 3, shotsPerWay = 3;
constexpr float wayAngle = 30, ahead = 180, shotPace = 0.5f, shotInterval = 0.3f;
constexpr Vec2 mouth{0, 8.5f}; // in the head

constexpr Rect armour[] = {{25, 0, 37, 273}, {6, 76.5f, 18, 122}}; // of the body
constexpr float dyingSeconds = 1.2f, fadeSeconds = 0.3f;
constexpr std::uint8_t hardlyThere = 128; // nothing explodes where it has nearly faded away

}

Enemy_AlienHead::Enemy_AlienHead(SpriteBatch& batch, int z) : Enemy(batch, z) {
    for (const Rect& frame : alienBody)
        insertAnimationFrame(frame);
    setFrameTime(blinkSeconds);
    head = sprite->addSprite(alienHead);
    head->setAnchor({1, 0.5f});
    jaw = head->addSprite(alienJaw);
    jaw->setAnchor({0, 0});
    jaw->setPosition(jawShut);

    nextZ = fan.config(batch, alienSpit[0], ways, shotsPerWay, nextZ);
    fan.insertShotAnimationFrame(alienSpit[1]);
    fan.insertShotAnimationFrame(alienSpit[2]);
    fan.setSeparationAngle(wayAngle);
    fan.updateWayDirections(ahead);
    fan.setShotSpeed(shotPace);
    fan.setInterval(shotInterval);
    fan.setShotDieOnHit(false);
    fan.undoStretch();
    setHealth(fullHealth.now());
    setReward(rewards::enemy);
}

void Enemy_AlienHead::spawn() {
    using namespace action;
    Enemy::spawn();
    const bool startsLow = randomBelow(2) == 0;
    const Vec2 first = startsLow ? headWay : -headWay;
    head->setPosition(startsLow ? headLow : headLow + headWay);
    head->run(repeatForever(sequence({moveBy(headSeconds, first), moveBy(headSeconds, -first)})));
    jaw->run(repeatForever(
        sequence({delay(shutSeconds), moveBy(jawSeconds, jawWay), delay(openSeconds), moveBy(jawSeconds, -jawWay)})));
}

void Enemy_AlienHead::tickActive(float dt) {
    updateSpriteRect(dt);
    addEnemyCollisionRect();
    const bool mouthIsOpen = jaw->position().y < jawShut.y + jawWay.y + 0.1f;
    if (mouthIsOpen && fan.canFire())
        spit();
}

void Enemy_AlienHead::spit() {
    if (fan.fire(batch().toLocal(head->toWorld(mouth))))
        SoundControl::getInstance()->playSound(soundfxtypes::metalienheadshot);
}

void Enemy_AlienHead::addEnemyCollisionRect() {
    const Size size = head->contentSize();
    setCollisionSize(size);
    setCollisionCenter(toPlayField(head->toWorld({size.width / 2, size.height / 2})));
    addImpactArea(collidableareatypes::weakPointPart);
    for (const Rect& part : armour)
        addImpactBox(*sprite, part, collidableareatypes::enemy);
}

hitstyle Enemy_AlienHead::weakPointIsHit(int power) {
    return state == entitystates::active ? Enemy::isHit(power) : hitstyle::ineffective;
}

void Enemy_AlienHead::playDeath() {
    using namespace action;
    dyingTimer = dyingSeconds;
    head->stopAllActions();
    for (const auto& part : {sprite, head, jaw})
        part->run(sequence({delay(dyingSeconds - fadeSeconds), fadeOut(fadeSeconds)}));
}

void Enemy_AlienHead::tick(float dt) {
    if (state == entitystates::dying && sprite->opacity() > hardlyThere)
        blowUp(dt, entSize());
    Enemy::tick(dt);
    fan.tick(dt);
}
