#include "MetropolisMiniboss.h"

#include "ByDifficulty.h"
#include "Random.h"
#include "SoundControl.h"
#include "Steps.h"
#include "Unstretched.h"
#include "sheet_metropolisenemies2.h"

namespace {

using namespace sheets::metropolisenemies2;

// Seconds between two shots, and their pace (seconds for 100 px; for 30 px of an orb's way).
struct Gun {
    float interval, pace;
};
struct Tuning {
    int health;
    float speed; // seconds for 100 px
    Gun rear, front, orbs;
    int orbHealth;
};
constexpr ByDifficulty<Tuning> tuning = {{50, 2, {0.6f, 0.6f}, {0.3f, 0.5f}, {3.5f, 0.4f}, 3},
                                         {75, 2, {0.5f, 0.5f}, {0.3f, 0.4f}, {3, 0.3f}, 5},
                                         {100, 1.5f, {0.5f, 0.4f}, {0.2f, 0.4f}, {2.5f, 0.3f}, 5},
                                         {125, 1.5f, {0.4f, 0.4f}, {0.2f, 0.4f}, {2.5f, 0.3f}, 6}};

constexpr float scale = 1.2f;
constexpr int levelFrame = 2;
constexpr Vec2 cannonPlaces[] = {{22, 41}, {200, 34}, {62, 47}, {88, 22}}; // by weapon, from the lower left corner

constexpr int rearShotsAtOnce = 6, frontWays = 3, frontShotsPerWay = 3, orbsAtOnce = 4;
constexpr Vec2 rearScatter{75, 75};
constexpr float rearMuzzle = -5.5f, frontMuzzle = 14.5f, topMuzzle = 10.5f, bellyMuzzle = -4.5f;
constexpr float frontAimStep = 30, frontAimLimits[] = {15, 40, 65}; // degrees: from there on it aims a step higher
constexpr float orbGrowth = 0.5f;                                   // seconds

constexpr float entrance = 360, entranceSeconds = 2;
constexpr float firstChoice = 2, nextChoice = 1.5f; // seconds until it takes another weapon
constexpr float noseReach = 20;                     // so far before its nose the front cannon can aim

// What it flies between two choices: each figure ends where it began.
struct Figure {
    std::initializer_list<Leg> legs;
};
constexpr Figure figures[] = {
    {{move(-300, 0), move(100, -150), move(200, 150)}},
    {{move(-300, 0), move(100, 100), move(300, -200), move(-100, 100)}},
    {{curve(-300, -1).bulge(-100), curve(300, 1).bulge(-100)}},
};

// What can be hit: all behind its middle, all before it, and the nose; by tilt. The heights count from its middle.
struct Part {
    float width, height, raised;
};
struct Body {
    Part rear, front;
};
constexpr Body bodies[] = {{{91, 36, 6}, {56, 30, 4}},
                           {{88, 28, 5}, {58, 25, 4}},
                           {{91, 36, 3}, {52, 32, 0}},
                           {{89, 44, 1}, {51, 40, -1}},
                           {{88, 51, -1}, {48, 49, -3}}};
constexpr Size nose{30, 20};

// Where it falls, and how small it gets on the way.
struct Fall {
    Vec2 goal;
    float seconds, scale;
};
constexpr Fall intoTheCity{{200, -130}, 3, 0.1f}, offTheScreen{{-100, -450}, 5, 0.6f};
constexpr ByDifficulty<Fall> fall = {offTheScreen, intoTheCity, intoTheCity, intoTheCity};
constexpr float burningScale = 0.5f; // too small for explosions below that

}

MetropolisMiniboss::MetropolisMiniboss(SpriteBatch& batch, int z) : Enemy_Turn(batch, z) {
    const Tuning& now = tuning.now();
    undoStretch(scale);
    for (int i = 0; i < int(std::size(miniboss)); i++)
        insertAnimationFrame(miniboss[i], i == levelFrame);
    for (std::size_t i = 0; i < cannons.size(); i++) {
        cannons[i] = sprite->addSprite({}, int(i));
        cannons[i]->setPosition(cannonPlaces[i]);
    }
    const auto arm = [&](BasicShot& launcher, const Gun& gun) {
        launcher.setInterval(gun.interval);
        launcher.setShotSpeed(gun.pace);
        launcher.undoStretch();
        nextZ = launcher.getNextZ();
    };
    rearShots.config(batch, minibossRearShot[0], rearShotsAtOnce, nextZ);
    rearShots.insertShotAnimationFrame(minibossRearShot[1]);
    rearShots.setErrorRadius(rearScatter);
    arm(rearShots, now.rear);
    frontShots.config(batch, minibossFrontShot[0], frontWays, frontShotsPerWay, nextZ);
    frontShots.insertShotAnimationFrame(minibossFrontShot[1]);
    arm(frontShots, now.front);
    orbs.config(batch, minibossHomingOrb[0], orbsAtOnce, nextZ);
    orbs.insertShotAnimationFrame(minibossHomingOrb[1]);
    orbs.insertShotAnimationFrame(minibossHomingOrb[2]);
    orbs.setShotHealth(now.orbHealth);
    orbs.setIsDestructable(true);
    arm(orbs, now.orbs);
    setSpeed(now.speed);
    setHealth(now.health);
    setReward({500, true});
}

void MetropolisMiniboss::setEntTarget(BasicEntity* target) {
    Enemy_Turn::setEntTarget(target);
    if (!target)
        return;
    rearShots.setShotTarget(*target);
    orbs.setShotTarget(*target);
}

void MetropolisMiniboss::setColor(Color color) {
    colorWithParts(*sprite, color);
}

// It slides in, then its figures begin.
void MetropolisMiniboss::spawn() {
    Enemy::spawn();
    sprite->run(action::sequence(
        {action::moveBy(entranceSeconds, {-entrance, 0}), action::call(*this, [this] { updateTrajectory(); })}));
}

// Nothing harms it before it has slid in.
hitstyle MetropolisMiniboss::isHit(int power) {
    return path.empty() ? hitstyle::ineffective : Enemy_Turn::isHit(power);
}

// Until it falls.
void MetropolisMiniboss::updateTrajectory() {
    if (state == entitystates::dying)
        return;
    if (moveIndex + 1 >= int(path.size())) {
        path.clear();
        moveIndex = -1;
        for (const Leg& leg : figures[randomBelow(std::size(figures))].legs)
            insertLeg(leg);
    }
    Enemy_Turn::updateTrajectory();
}

void MetropolisMiniboss::tick(float dt) {
    Enemy_Turn::tick(dt);
    if (state == entitystates::dying) {
        updateSpriteRect(dt);
        if (sprite->scaleY() > burningScale)
            blowUp(dt, sprite->scaledSize());
    }
    for (int i = 0; i < orbsAtOnce; i++) {
        SeekerShotUnit& orb = orbs.getShotUnit(i);
        orb.setCollisionSize(orb.shotSprite()->scaledSize()); // it grows
    }
    rearShots.tick(dt);
    frontShots.tick(dt);
    orbs.tick(dt);
}

void MetropolisMiniboss::tickActive(float dt) {
    if (entTarget())
        fireWeapon();
    if (stepIsOver(weaponClock, dt, weapon == none ? firstChoice : nextChoice) && entTarget())
        weapon = chooseWeapon();
    Enemy_Turn::tickActive(dt);
}

MetropolisMiniboss::Weapon MetropolisMiniboss::chooseWeapon() const {
    const Vec2 way = entTarget()->getCollisionPosition() - getCollisionPosition();
    const float reach = entSize().width / 2;
    if (way.x < -reach)
        return rearCannon;
    if (way.x > reach - noseReach && way.y > 0)
        return frontCannon;
    return way.y > 0 ? topLauncher : bellyLauncher;
}

Vec2 MetropolisMiniboss::muzzle(Weapon of, Vec2 ahead) const {
    return sprite->parent()->toLocal(sprite->toWorld(cannonPlaces[of] + ahead));
}

void MetropolisMiniboss::fireWeapon() {
    auto& sound = *SoundControl::getInstance();
    switch (weapon) {
    case rearCannon:
        if (rearShots.canFire() && rearShots.fire(muzzle(rearCannon, {rearMuzzle, 0})))
            sound.playSound(soundfxtypes::metminibackshot);
        break;
    case frontCannon: {
        aimFrontCannon();
        const float angle = frontAimStep * float(frontAim);
        frontShots.updateWayDirections(angle);
        if (frontShots.canFire() && frontShots.fire(muzzle(frontCannon, unitVector(angle) * frontMuzzle)))
            sound.playSound(soundfxtypes::metminifrontshot);
        break;
    }
    case topLauncher:
        launchOrb({0, topMuzzle});
        break;
    case bellyLauncher:
        launchOrb({0, bellyMuzzle});
        break;
    case none:
        break;
    }
}

// At whatever is above or before it; what is behind it makes it point straight up.
void MetropolisMiniboss::aimFrontCannon() {
    const Vec2 way = entTarget()->getCollisionPosition() - getCollisionPosition(*cannons[frontCannon]);
    frontAim = 0;
    for (const float limit : frontAimLimits)
        frontAim += way.x < 0 || angleOf(way) >= limit ? 1 : 0;
}

void MetropolisMiniboss::launchOrb(Vec2 from) {
    SeekerShotUnit* orb = orbs.canFire() ? orbs.freeUnit() : nullptr;
    if (!orb)
        return;
    orbs.setNormalizedInitialDirection({0, from.y > 0 ? 1.0f : -1.0f});
    orbs.fire(muzzle(weapon, from));
    orb->shotSprite()->setScale(0);
    orb->shotSprite()->run(action::scaleTo(orbGrowth, unstretched(), 1));
    SoundControl::getInstance()->playSound(soundfxtypes::metminiseekshot);
}

void MetropolisMiniboss::updateSpriteRect(float dt) {
    Enemy_Turn::updateSpriteRect(dt);
    const auto lit = [this](Weapon which, const Rect* off, const Rect* on) {
        cannons[which]->setTextureRect((weapon == which ? on : off)[frameIndex]);
    };
    lit(rearCannon, minibossRearCannonOff, minibossRearCannonOn);
    lit(topLauncher, minibossTopLauncherOff, minibossTopLauncherOn);
    if (frameIndex < int(std::size(minibossBellyLauncherOff)))
        lit(bellyLauncher, minibossBellyLauncherOff, minibossBellyLauncherOn);
    else
        cannons[bellyLauncher]->setTextureRect({}); // behind the hull
    cannons[frontCannon]->setTextureRect(minibossFrontCannon[frameIndex][frontAim]);
}

void MetropolisMiniboss::addEnemyCollisionRect() {
    constexpr auto enemy = collidableareatypes::enemy;
    const Size whole = sprite->contentSize();
    const Vec2 middle{whole.width / 2, whole.height / 2};
    const auto& [rear, front] = bodies[frameIndex];
    setCollisionCenter(getCollisionPosition());
    addImpactBox(*sprite, {middle.x - rear.width, middle.y + rear.raised - rear.height / 2, rear.width, rear.height},
                 enemy);
    addImpactBox(*sprite, {middle.x, middle.y + front.raised - front.height / 2, front.width, front.height}, enemy);
    addImpactBox(*sprite, {whole.width - nose.width, middle.y - nose.height / 2, nose.width, nose.height}, enemy);
}

// Nose down, and smaller and smaller.
void MetropolisMiniboss::playDeath() {
    const Fall& way = fall.now();
    isLockable(false);
    setColor(redHot);
    orbs.killShotsOnscreen();
    dyingTimer = way.seconds;
    const Action falling = action::together(
        {action::moveTo(way.seconds, way.goal), action::scaleTo(way.seconds, unstretched(way.scale), way.scale)});
    sprite->stopAllActions();
    path.push_back({move(0, -scale * miniboss[0].height), falling});
    playLeg(int(path.size()) - 1);
}

bool MetropolisMiniboss::isDone() const {
    return rearShots.noShotsOnscreen() && frontShots.noShotsOnscreen() && orbs.noShotsOnscreen();
}
