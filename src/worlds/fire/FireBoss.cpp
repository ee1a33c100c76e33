#include "FireBoss.h"

#include "ByDifficulty.h"
#include "Random.h"
#include "SoundControl.h"
#include "Steps.h"
#include "outline_firering.h"
#include "sheet_fire_e.h"

#include <algorithm>
#include <limits>

namespace {

using namespace sheets::fire_e;

struct Tuning {
    int health;
    float speed; // seconds for 100 px
    int turns;   // in one spin
};
constexpr ByDifficulty<Tuning> tuning = {{50, 1.8f, 2}, {50, 1.8f, 2}, {60, 1.8f, 2}, {70, 1.5f, 3}};

constexpr int lastLevel = 3;
constexpr float quickening = 0.9f; // of its flight and its shell, at each level

// Sets of arcs that end where others begin, so that it stays on the screen. One of two may follow each.
struct Movement {
    std::initializer_list<Leg> legs;
    int next[2];
};
constexpr Movement movements[] = {
    {{curve(160, 1), curve(160, -1)}, {1, 7}},
    {{curve(-160, 1), curve(-160, -1)}, {0, 4}},
    {{curve(160, -1), curve(160, 1)}, {3, 5}},
    {{curve(-160, -1), curve(-160, 1)}, {2, 6}},
    {{curve(320, 1)}, {5, 3}},
    {{curve(-320, -1)}, {4, 0}},
    {{curve(320, -1)}, {7, 1}},
    {{curve(-320, 1)}, {6, 2}},
};
constexpr float arcBulge = 90;

constexpr Vec2 entry{-50, -140}, post{400, -140}; // it flies in behind the ship
constexpr float entrySeconds = 4, assembleAt = 250, assembleSeconds = 0.5f;

// How far each half of the shell stands off the core.
constexpr float farAway = 180, shut = -1, wideOpen = 34;
constexpr float shellSeconds = 1.5f;

constexpr float courseSeconds = 10, flameSeconds = 2, fireballSeconds = 8, spinSeconds = 15;
constexpr float openingReach = 80, spinReach = 60, fireballReach = 120; // from the middle of the screen
constexpr float flameBend = 3;

constexpr float lean = outlines::firering::shellLauncherLean;
constexpr float launcherAngles[] = {-lean, lean, 180 - lean, 180 + lean}; // clockwise from above

constexpr float dyingSeconds = 5;
constexpr Size burning{135, 135};
constexpr float wreckY = -425; // below the screen

}

FireBoss::FireBoss(SpriteBatch& batch, int z) : Enemy_Basic(batch, z), spinTimer(spinSeconds) {
    undoStretch();
    pivot = sprite->addSprite({});
    core = pivot->addSprite(fireBossCore[0]);
    upper = addHalf(1, 0);
    lower = addHalf(2, 180);
    upper.shell->setPosition(0, farAway);
    lower.shell->setPosition(0, -farAway);
    for (const float angle : launcherAngles) {
        fireballs.push_back(std::make_unique<FireBoss_Fireball>(batch, nextZ, angle));
        nextZ = fireballs.back()->getNextZ();
    }
    for (int i = 0; i < 2; ++i) {
        coreShots.push_back(std::make_unique<FireBoss_CoreShot>(batch, nextZ));
        nextZ = coreShots.back()->getNextZ();
    }
    setHealth(tuning.now().health);
    setSpeed(tuning.now().speed);
    setReward({1000, true, effecttypes::bigExplosion});
}

FireBoss::Half FireBoss::addHalf(int z, float rotation) {
    Half half;
    half.shell = pivot->addSprite(fireBossShell[0], z);
    half.shell->setAnchor({0.5f, 0});
    half.shell->setRotation(rotation);
    for (int i = 0; i < 2; ++i) {
        half.launchers[i] = half.shell->addSprite(fireBossLauncher[0], i);
        half.launchers[i]->setAnchor({0.5f, 0});
        half.launchers[i]->setPosition(outlines::firering::shellLaunchers[i]);
        half.launchers[i]->setRotation(launcherAngles[i]);
    }
    half.nozzle = half.shell->addSprite(fireBossNozzle[0], 2);
    half.nozzle->setAnchor({0.5f, 0});
    half.nozzle->setPosition(outlines::firering::shellNozzle);
    half.flames = std::make_unique<FireBoss_Flamethrower>(*half.nozzle);
    return half;
}

float FireBoss::quickened() const {
    return std::pow(quickening, float(level));
}

void FireBoss::spawn() {
    Enemy::spawn(); // its arcs begin when it has arrived
    setPosition(entry);
    sprite->run(
        action::sequence({action::moveTo(entrySeconds, post), action::call(*this, [this] { updateTrajectory(); })}));
}

// It arrives as if from the first movement.
void FireBoss::updateTrajectory() {
    if (moveIndex + 1 >= int(path.size())) {
        movement = movements[movement].next[randomBelow(2)];
        path.clear();
        moveIndex = -1;
        for (const Leg& arc : movements[movement].legs)
            insertLeg(arc.bulge(arcBulge).pace(quickened()));
    }
    Enemy_Basic::updateTrajectory();
}

void FireBoss::tick(float dt) {
    Enemy_Basic::tick(dt);
    if (state != entitystates::active && state != entitystates::dying)
        return;
    if (state == entitystates::dying)
        blowUp(dt, burning);
    for (auto& launcher : fireballs)
        launcher->tick(dt);
    upper.flames->tick(dt);
    lower.flames->tick(dt);
    for (auto& fan : coreShots)
        fan->tick(dt);
}

void FireBoss::tickActive(float dt) {
    updateBoss(dt);
    updateRotation(dt);
    updateAttack(dt);
    updateSpriteRect(dt);
    addEnemyCollisionRect();
}

void FireBoss::updateBoss(float dt) {
    courseTimer -= dt;
    switch (course) {
    case Course::flyingIn:
        if (position().x > assembleAt) {
            moveShells(assembleSeconds, shut);
            course = Course::assembling;
        }
        break;
    case Course::assembling:
        if (shellsRest()) {
            core->setTextureRect(fireBossCore[1]);
            SoundControl::getInstance()->playSound(soundfxtypes::firebossclosein);
            courseTimer = courseSeconds;
            course = Course::arriving;
        }
        break;
    case Course::arriving:
        if (!path.empty()) // its arcs begin
            course = Course::closed;
        break;
    case Course::closed:
        if (attack == Attack::none)
            chooseAttack();
        if (courseTimer < 0 && offCentre() < openingReach) {
            endAttack();
            moveShells(shellSeconds * quickened(), wideOpen);
            SoundControl::getInstance()->playSound(soundfxtypes::firebossopen);
            course = Course::opening;
        }
        break;
    case Course::opening:
        if (shellsRest()) {
            courseTimer = courseSeconds;
            course = Course::open;
        }
        break;
    case Course::open:
        fireCore();
        if (courseTimer < 0) {
            moveShells(shellSeconds * quickened(), shut);
            SoundControl::getInstance()->playSound(soundfxtypes::firebossclose);
            course = Course::closing;
        }
        break;
    case Course::closing:
        if (shellsRest()) {
            courseTimer = courseSeconds;
            course = Course::closed;
        }
        break;
    }
}

void FireBoss::moveShells(float seconds, float gap) {
    upper.shell->stopAllActions();
    lower.shell->stopAllActions();
    upper.shell->run(action::moveTo(seconds, {0, gap}));
    lower.shell->run(action::moveTo(seconds, {0, -gap}));
}

// Out of both ends of the gap between the shells.
void FireBoss::fireCore() {
    for (std::size_t i = 0; i < coreShots.size(); ++i)
        if (coreShots[i]->canFire()) {
            coreShots[i]->updateWayDirections(180 * float(i) - pivot->rotation());
            coreShots[i]->fire(position());
            SoundControl::getInstance()->playSound(soundfxtypes::firebosscoreshot);
        }
}

void FireBoss::chooseAttack() {
    if (offCentre() <= fireballReach && randomBelow(2) == 1) {
        attack = Attack::fireballs;
        attackTimer = fireballSeconds;
        return;
    }
    attack = Attack::flames;
    attackTimer = flameSeconds;
    upper.flames->turnOn();
    lower.flames->turnOn();
    SoundControl::getInstance()->playSound(soundfxtypes::firebossflame, false, true);
}

void FireBoss::updateAttack(float dt) {
    if (attack == Attack::none)
        return;
    if (attack == Attack::flames) {
        const float bend = spin == Spin::clockwise ? -flameBend : spin == Spin::counterclockwise ? flameBend : 0;
        upper.flames->setAngleDelta(bend);
        lower.flames->setAngleDelta(bend);
    } else if (std::ranges::all_of(fireballs, [](auto& launcher) { return launcher->canFire(); })) {
        for (auto& launcher : fireballs)
            launcher->fireFrom(position(), pivot->rotation());
        SoundControl::getInstance()->playSound(soundfxtypes::firebossshot);
        launcherFlash = frameTime;
    }
    if ((attackTimer -= dt) <= 0)
        endAttack();
}

void FireBoss::endAttack() {
    if (attack == Attack::flames) {
        upper.flames->turnOff();
        lower.flames->turnOff();
        SoundControl::getInstance()->stopSound(soundfxtypes::firebossflame);
    }
    attack = Attack::none;
}

void FireBoss::updateRotation(float dt) {
    spinTimer -= dt;
    if (spinTimer >= 0)
        return;
    if (spin != Spin::none) {
        pivot->stopAllActions();
        pivot->setRotation(0);
        spin = Spin::none;
        spinTimer = spinSeconds;
    } else if (offCentre() < spinReach) {
        startSpin();
    }
}

// Away from the ship, so that its flames come round the long way. On the last level it never stops again.
void FireBoss::startSpin() {
    const BasicEntity* target = entTarget();
    const Vec2 way = target ? target->getCollisionPosition() - getCollisionPosition() : Vec2{};
    spin = way.x * way.y > 0 ? Spin::counterclockwise : Spin::clockwise;
    const float turn = spin == Spin::clockwise ? 360 : -360;
    const auto turns = float(tuning.now().turns);
    if (level == lastLevel) {
        pivot->run(action::repeatForever(action::rotateBy(spinSeconds / turns, turn)));
        spinTimer = std::numeric_limits<float>::infinity();
    } else {
        pivot->run(action::rotateBy(spinSeconds, turns * turn));
        spinTimer = spinSeconds;
    }
}

hitstyle FireBoss::weakPointIsHit(int power) {
    const hitstyle style = Enemy_Basic::isHit(power);
    if (level < lastLevel && health <= (lastLevel - level) * (getMaximumHealth() / 4))
        ++level;
    return style;
}

void FireBoss::setColor(Color color) {
    Enemy_Basic::setColor(color);
    tint(color);
}

// The core flashes, the rest glows red.
void FireBoss::tint(Color color) {
    core->setTextureRect(fireBossCore[color == colors::white ? 1 : 2]);
    for (const Half* half : {&upper, &lower})
        for (const auto& part : {half->shell, half->nozzle, half->launchers[0], half->launchers[1]})
            part->setColor(color);
}

// It falls and turns on until it lies on its side.
void FireBoss::playDeath() {
    endAttack();
    isLockable(false);
    dyingTimer = dyingSeconds;
    setColor(colors::white);
    tint(redHot);
    sprite->stopAllActions();
    sprite->run(action::moveTo(dyingSeconds, {position().x, wreckY}));
    pivot->stopAllActions();
    const float turn = std::fmod(270 - std::fmod(pivot->rotation(), 180.0f), 180.0f);
    pivot->run(action::rotateBy(dyingSeconds, spin == Spin::counterclockwise ? turn - 180 : turn));
}

void FireBoss::updateSpriteRect(float dt) {
    if (upper.flames->numVisiblePieces() < 4) {
        glow = 0;
    } else if (stepIsOver(frameClock, dt, frameTime)) {
        glow = glow == 1 ? 2 : 1;
    }
    const Rect launcher = fireBossLauncher[launcherFlash > 0 ? 1 : 0];
    launcherFlash -= dt;
    for (const Half* half : {&upper, &lower}) {
        half->shell->setTextureRect(fireBossShell[glow]);
        half->nozzle->setTextureRect(fireBossNozzle[glow]);
        for (const auto& sprite : half->launchers)
            sprite->setTextureRect(launcher);
    }
}

void FireBoss::addEnemyCollisionRect() {
    constexpr auto armour = collidableareatypes::enemy, weakPoint = collidableareatypes::weakPointPart;
    const auto on = [](const Sprite& part, Vec2 point) { return toPlayField(part.toWorld(point)); };
    setCollisionCenter(getCollisionPosition());
    // Its shell shoots in from beside the screen and closes around whoever is there: it touches nobody before the boss
    // has arrived.
    if (course <= Course::arriving)
        return addTurningBox(*core, armour);
    for (const Half* half : {&upper, &lower}) {
        const Sprite& shell = *half->shell;
        const Vec2 left = on(shell, {0, 0}), right = on(shell, {150, 0}), tip = on(shell, {75, 82.5f});
        addTurningBox(shell, {65, 72.5f, 20, 20}, armour);
        for (const auto& launcher : half->launchers)
            addTurningBox(*launcher, {5, 5, 10, 10}, armour);
        addImpactLine(left, right, armour);
        addImpactLine(tip, left, armour);
        addImpactLine(tip, right, armour);
        addTurningBox(shell, {37.5f, 0, 75, 75}, armour);
    }
    if (const float gap = upper.shell->position().y; gap >= 1) {
        addTurningBox(*pivot, {-20, -gap, 40, 2 * gap}, weakPoint);
        addImpactBox(getCollisionCenter(), {1, 1}, weakPoint);
    }
}
