#include "FireMiniboss.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "Steps.h"
#include "Unstretched.h"
#include "sheet_fire_bc2d2_enemies.h"

#include <algorithm>

namespace {

using namespace sheets::fire_bc2d2_enemies;

constexpr ByDifficulty<int> fullHealth = {25, 25, 35, 45};
constexpr ByDifficulty<float> pace = {1, 1, 1, 0.75f}; // seconds for 100 px
constexpr Reward victory{500, true, effecttypes::bigExplosion};

// Where its parts are, seen from its middle.
constexpr Vec2 corePlace{-43, 0}, nozzlePlace{-24, 0}, upperCannon{-105, 41}, upperMuzzle{-120, 41};
constexpr float coreWay = 11, nozzleWay = 50; // how far they come out
constexpr float outSeconds = 0.5f, inSeconds = 0.7f, coreReach = 15;

// How long each step of its attack takes; then the next one begins, and after the last one the core comes out again.
constexpr float attackSeconds[] = {2, 4, 0.7f, 0.5f, 0.4f, 4.3f, 0.3f, 0.7f};
constexpr float longerCore = 0.5f; // from the second time on

// The guns take turns.
constexpr float fireInterval = 1.25f, chargeSeconds = 1, recoilSeconds = 0.25f, returnSeconds = 1, recoil = 15;
constexpr float flightSeconds = 0.6f, flight = 300, muzzleSeconds = 0.1f;

constexpr float smallestFlame = 0.3f, flameGrowth = 0.2f; // scale of the first ball, and what each next one has more
constexpr int strongFlame = 4;                            // from that length on the whole machine glows

constexpr float entranceSeconds = 2, entrance = 260, sinkingSeconds = 2.88f, sinking = 480;
constexpr float dyingSeconds = 2;

}

FireMiniboss::FireMiniboss(SpriteBatch& batch, int z) : Enemy_Basic(batch, z) {
    core = addPart(fireMinibossCore[0], corePlace, 0);
    nozzle = addPart(fireMinibossNozzle[0], nozzlePlace, 1);
    body = addPart(fireMinibossBody, {}, 2);
    for (int i = 0; i < 2; i++) {
        Gun& gun = guns[i];
        const auto mirrored = [i](Vec2 place) { return i == 0 ? place : Vec2{place.x, -place.y}; };
        gun.place = mirrored(upperCannon);
        gun.cannon = addPart(fireMinibossCannon[0], gun.place, 3 + 2 * i);
        gun.cannon->setFlipY(i != 0);
        gun.muzzle = addPart(fireMinibossMuzzle, mirrored(upperMuzzle), 4 + 2 * i);
        gun.muzzle->setScaleX(unstretched());
        gun.fireball = batch.addSprite(fireMinibossFireball[0], nextZ++);
        gun.fireball->setVisible(false);
    }
    for (std::size_t i = 0; i < flame.size(); i++) {
        flame[i] = batch.addSprite(fireMinibossFlame[0], nextZ++);
        flame[i]->setScale(smallestFlame + flameGrowth * float(i));
        flame[i]->setVisible(false);
    }
    setHealth(fullHealth.now());
    setSpeed(pace.now());
    setReward(victory);
    endless = true;
    isLockable(false);
}

std::shared_ptr<Sprite> FireMiniboss::addPart(Rect picture, Vec2 place, int z) {
    auto part = sprite->addSprite(picture, z);
    part->setPosition(place);
    return part;
}

// It glides in, then its path begins.
void FireMiniboss::spawn() {
    Enemy::spawn();
    core->setVisible(false);
    nozzle->setVisible(false);
    for (Gun& gun : guns)
        gun.muzzle->setVisible(false);
    sprite->run(action::sequence(
        {action::moveBy(entranceSeconds, {-entrance, 0}), action::call(*this, [this] { updateTrajectory(); })}));
}

void FireMiniboss::setColor(Color color) {
    colorWithParts(*sprite, color);
    core->setColor(colors::white);
    core->setTextureRect(fireMinibossCore[color == colors::red ? 1 : 0]);
}

void FireMiniboss::tick(float dt) {
    Enemy_Basic::tick(dt);
    if (getState() == entitystates::dying)
        blowUp(dt, body->scaledSize());
}

void FireMiniboss::tickActive(float dt) {
    updateAttack(dt);
    updateFlame();
    Enemy_Basic::tickActive(dt);
}

void FireMiniboss::updateAttack(float dt) {
    attackClock += dt;
    if (attackClock >= attackSeconds[int(attack)]) {
        const bool again = attack == Attack::nozzleIn;
        begin(again ? Attack::coreOut : Attack(int(attack) + 1));
        if (again)
            attackClock = -longerCore;
    }
    if (attack == Attack::coreOut && stepIsOver(fireClock, dt, fireInterval)) {
        charge(guns[nextGun]);
        nextGun = 1 - nextGun;
    }
}

void FireMiniboss::begin(Attack next) {
    attack = next;
    attackClock = 0;
    const auto slide = [](Sprite& part, Vec2 from, float way, float seconds) {
        part.stopAllActions();
        part.setPosition(from);
        part.setVisible(true);
        part.run(action::moveBy(seconds, {way, 0}));
    };
    switch (next) {
    case Attack::coreOut:
        nozzle->setVisible(false);
        slide(*core, corePlace, -coreWay, outSeconds);
        break;
    case Attack::coreIn:
        slide(*core, corePlace - Vec2{coreWay, 0}, coreWay, inSeconds);
        break;
    case Attack::nozzleOut:
        core->setVisible(false);
        slide(*nozzle, nozzlePlace, -nozzleWay, outSeconds);
        break;
    case Attack::flameGrows:
        SoundControl::getInstance()->playSound(soundfxtypes::fireminiflame, false, true);
        break;
    case Attack::nozzleIn:
        SoundControl::getInstance()->stopSound(soundfxtypes::fireminiflame);
        slide(*nozzle, nozzlePlace - Vec2{nozzleWay, 0}, nozzleWay, inSeconds);
        break;
    default:
        break;
    }
}

void FireMiniboss::charge(Gun& gun) {
    gun.muzzle->setVisible(true);
    gun.cannon->stopAllActions();
    gun.cannon->setPosition(gun.place);
    gun.cannon->run(
        action::sequence({action::delay(chargeSeconds), action::call(*this, [this, &gun] { launch(gun); }),
                          action::moveBy(recoilSeconds, {recoil, 0}), action::moveBy(returnSeconds, {-recoil, 0})}));
}

void FireMiniboss::launch(Gun& gun) {
    gun.muzzle->setVisible(false);
    gun.fireball->setPosition(position() + gun.muzzle->position());
    gun.fireball->setVisible(true);
    gun.flight = gun.fireball->run(action::sequence({action::moveBy(flightSeconds, {-flight, 0}), action::hide()}));
    SoundControl::getInstance()->playSound(soundfxtypes::fireminishot);
}

// Ball after ball appears, and goes again.
void FireMiniboss::updateFlame() {
    const int all = int(flame.size()), before = flameLength;
    const int done = int(attackClock / attackSeconds[int(attack)] * float(all));
    flameLength = attack == Attack::flameGrows     ? std::min(done + 1, all)
                  : attack == Attack::flameBurns   ? all
                  : attack == Attack::flameShrinks ? std::max(all - 1 - done, 0)
                                                   : 0;
    float x = position().x + nozzle->position().x - nozzle->contentSize().width / 2;
    for (int i = 0; i < all; i++) {
        flame[i]->setVisible(i < flameLength);
        if (i == 0 || i >= before)
            flame[i]->setPosition(i == 0 ? x : x + 5, position().y);
        x -= 0.9f * flame[i]->scaledSize().height;
    }
    // Each one follows the one before it, the faster the farther it has fallen behind.
    for (int i = 1; i < before; i++) {
        const Vec2 place = flame[i]->position();
        const float way = flame[i - 1]->position().y - place.y, lag = std::abs(way);
        const float reach = flame[i - 1]->scaledSize().height / 2;
        const float step = lag > reach ? std::min(lag - reach, 5.0f) : std::min(lag, 2.5f);
        flame[i]->setPosition(place.x, place.y + std::copysign(step, way));
    }
}

void FireMiniboss::updateSpriteRect(float dt) {
    if (stepIsOver(frameClock, dt, frameTime))
        frameIndex = 1 - frameIndex;
    const bool glowing = flameLength >= strongFlame;
    for (Gun& gun : guns) {
        gun.cannon->setTextureRect(fireMinibossCannon[glowing ? 1 + frameIndex : 0]);
        gun.muzzle->setOpacity(frameIndex == 0 ? 127 : 255);
        gun.fireball->setTextureRect(fireMinibossFireball[gun.flight.elapsed() < muzzleSeconds ? 0 : 1 + frameIndex]);
    }
    nozzle->setTextureRect(glowing ? fireMinibossNozzleFire[frameIndex] : fireMinibossNozzle[flameLength > 0 ? 1 : 0]);
    for (const auto& ball : flame)
        ball->setTextureRect(fireMinibossFlame[frameIndex]);
}

void FireMiniboss::addPartArea(const Sprite& part, collidableareatypes type) {
    if (part.visible())
        addImpactBox(getCollisionPosition(part), part.scaledSize(), type);
}

void FireMiniboss::addEnemyCollisionRect() {
    for (const Gun& gun : guns) {
        addPartArea(*gun.cannon, collidableareatypes::enemy);
        addPartArea(*gun.muzzle, collidableareatypes::enemy);
        addPartArea(*gun.fireball, collidableareatypes::enemyShot);
    }
    addPartArea(*nozzle, collidableareatypes::enemy);
    for (const auto& ball : flame)
        addPartArea(*ball, collidableareatypes::enemyShot);

    // The body is open at its nose, where core and nozzle come out.
    const Vec2 middle = getCollisionPosition();
    const Size whole = body->scaledSize(), lip{40, 28};
    const Vec2 upperLip{(lip.width - whole.width) / 2, (whole.height - lip.height) / 2};
    addImpactBox(middle + Vec2{lip.width / 2, 0}, {whole.width - lip.width, whole.height}, collidableareatypes::enemy);
    addImpactBox(middle + upperLip, lip, collidableareatypes::enemy);
    addImpactBox(middle + Vec2{upperLip.x, -upperLip.y}, lip, collidableareatypes::enemy);

    // Homing shots go for the core. It reaches out a little, so that shots find it.
    isLockable(core->visible());
    if (core->visible()) {
        setCollisionCenter(getCollisionPosition(*core) - Vec2{coreReach, 0});
        setCollisionSize(core->scaledSize());
        addImpactArea(collidableareatypes::weakPointPart);
    }
}

void FireMiniboss::die() {
    SoundControl::getInstance()->stopSound(soundfxtypes::fireminiflame);
    Enemy_Basic::die();
}

// It sinks out of the screen, red hot and under explosions.
void FireMiniboss::playDeath() {
    isLockable(false);
    setColor(redHot);
    dyingTimer = dyingSeconds;
    for (Gun& gun : guns) {
        gun.cannon->stopAllActions();
        gun.muzzle->setVisible(false);
    }
    sprite->stopAllActions();
    sprite->run(action::moveBy(sinkingSeconds, {0, -sinking}));
}
