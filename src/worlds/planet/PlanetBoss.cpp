#include "PlanetBoss.h"

#include "ByDifficulty.h"
#include "EffectsControl.h"
#include "Random.h"
#include "SoundControl.h"
#include "Steps.h"
#include "outline_thecore.h"

#include <algorithm>

// Where it flies along one axis: the ends, the pace towards the nearer one, and that from end to end (s for 100 px).
struct PlanetBoss::Way {
    float low, high, middle;
    float approach, sweep;
    bool easedApproach = false;

    float nearerEnd(float at) const { return at < middle ? low : high; }
    float otherEnd(float at) const { return at < middle ? high : low; }
};

namespace {

using namespace sheets::thecore;
using namespace outlines::thecore;

struct Tuning {
    int health;
    float slowness;       // of every flight
    float mineStopMargin; // no mines in the last seconds before it opens
};
constexpr ByDifficulty<Tuning> tuning = {{120, 1.2f, 2}, {120, 1.2f, 2}, {160, 1, 2}, {190, 0.9f, 1.5f}};

constexpr int lastLevel = 3;

constexpr Vec2 entry{539, -160}, post{300, -160};
constexpr float entrySeconds = 5, shieldSeconds = 1.5f, shieldFailingSeconds = 1.2f, shieldBlink = 0.08f;
constexpr std::uint8_t shieldOpacity = 120;
constexpr float shieldScale = 96 / 85.0f * 1.1f;

// By PlanetBoss::Animation. The last pose may lie before the first one.
struct Sequence {
    float poseSeconds;
    int first, last;
    bool endless = false;
};
constexpr Sequence sequences[] = {
    {0, 0, 0},
    {0, standingPose, standingPose},
    {0.1f, ballPose, ballPose + 4, true},
    {0.1f, spinPose, spinPose + 4, true},
    {0.01f, blastPose, blastPose},
    {0.05f, blastPose + 1, blastPose + 3},
    {0.1f, blastPose + 2, blastPose},
    {0.1f, unfoldPose, unfoldPose + 3},
    {0.1f, unfoldPose + 3, unfoldPose},
    {0.1f, toChargePose, toChargePose + 3},
    {0.1f, toChargePose + 3, toChargePose},
    {0.1f, turnPose, turnPose + 2},
    {0.1f, turnPose + 2, turnPose},
};
constexpr float trembling = 3;
constexpr Color charred{70, 50, 60};

// How long an attack lasts, by PlanetBoss::Attack: at least, and so much more by chance. Crossing takes its own time.
struct Duration {
    float least, more;
};
constexpr Duration durations[] = {{4, 2}, {0, 1}, {5, 2}, {3, 2}, {5, 1}, {5, 1}, {1, 1}};
constexpr std::uint32_t ordinaryAttacks = 5;
constexpr float firstAttackSeconds = 4;

constexpr float middle = 240, middleHeight = -179;
constexpr Vec2 blastOffset{0, 20};

// From side to side, and up and down.
constexpr PlanetBoss::Way atTheEdge{80, 399, middle, 0.9f, 0}, bobbing{-200, -100, middleHeight, 0, 0.9f};
constexpr PlanetBoss::Way crossing{80, 399, middle, 3, 3, true}, climbing{-200, -100, middleHeight, 6, 3, true};
constexpr PlanetBoss::Way sweeping{45, 434, middle, 0.4f, 0.4f}, swaying{-235, -65, middleHeight, 2, 2};
constexpr PlanetBoss::Way toTheMiddle{241, 239, middle, 1.8f, 0}, toTheCentre{-140, -140, middleHeight, 1.8f, 0};

constexpr float dashPace = 0.3f, leastDash = 150;
constexpr Rect dashField{45, -235, 389, 170}; // its lower left corner, and how far it reaches
constexpr std::uint8_t dashOpacity = 150;
constexpr float dashFade = 0.6f, dashRest = 1;

constexpr std::uint8_t trailOpacity[] = {150, 100, 50};
constexpr float trailSeconds = 0.1f;

constexpr float firstExplosion = 4, explosionInterval = 2, dyingSeconds = 10.5f;

}

PlanetBoss::PlanetBoss(SpriteBatch& batch, int z)
    : Enemy(batch, z),
      fireBall(batch, nextZ),
      multipleShot(batch, fireBall.getNextZ()),
      energyBall(batch, multipleShot.getNextZ() + int(trail.size()) + 1),
      energyMine(batch, energyBall.getNextZ()),
      lightBlast(batch, energyMine.getNextZ()) {
    nextZ = energyMine.getNextZ() + 1;
    sprite->setZ(multipleShot.getNextZ() + int(trail.size()));
    undoStretch();
    for (std::size_t i = 0; i < trail.size(); ++i) {
        trail[i] = batch.addSprite({}, sprite->z() - 1 - int(i));
        trail[i]->setScale(sprite->scaleX(), 1);
        trail[i]->setOpacity(trailOpacity[i]);
        trail[i]->setVisible(false);
    }
    body = sprite->addSprite({});
    shield = body->addSprite(coreBossShield);
    shield->setPosition(coreBossBall[0].width / 2, coreBossBall[0].height / 2);
    shield->setScale(shieldScale);
    shield->setOpacity(shieldOpacity);
    setHealth(tuning.now().health);
    setSpeed(tuning.now().slowness);
    setReward({5000, true});
}

void PlanetBoss::spawn() {
    Enemy::spawn();
    setPosition(entry);
    sprite->run(action::moveTo(entrySeconds, post));
    play(ball);
}

// What it has fired flies on after its end.
void PlanetBoss::tick(float dt) {
    Enemy::tick(dt);
    if (state == entitystates::dying) {
        tremble();
        if (getColor() != charred)
            blowUp(dt, poses[pose].picture.size());
    }
    fireBall.tick(dt);
    multipleShot.tick(dt);
    energyBall.tick(dt);
    energyMine.tick(dt);
    lightBlast.tick(dt);
}

void PlanetBoss::tickActive(float dt) {
    updateCourse(dt);
    updateAnimation(dt);
    addEnemyCollisionRect();
    updateTrail(dt);
}

void PlanetBoss::updateCourse(float dt) {
    courseTimer += dt;
    const auto proceed = [this](Course next) {
        course = next;
        courseTimer = 0;
    };
    switch (course) {
    case Course::arriving:
        if (sprite->runningActions() == 0)
            proceed(Course::shielded);
        break;
    case Course::shielded:
        if (courseTimer > shieldSeconds) {
            SoundControl::getInstance()->playSound(soundfxtypes::planetbossshieldoff);
            proceed(Course::shieldFailing);
        }
        break;
    case Course::shieldFailing:
        shield->setVisible(courseTimer < shieldFailingSeconds && wholeSteps(courseTimer, shieldBlink) % 2 == 0);
        if (courseTimer > shieldFailingSeconds)
            proceed(Course::waiting);
        break;
    case Course::waiting: // for the first hit
        break;
    case Course::waking:
        if (animationComplete()) {
            leavesTrail = true;
            SoundControl::getInstance()->playMusic(bgmtypes::bosstheme);
            startAttack(Attack::fireBalls, firstAttackSeconds);
            proceed(Course::fighting);
        }
        break;
    case Course::fighting:
        updateAttack(dt);
        updateFlight();
        break;
    }
}

void PlanetBoss::play(Animation next) {
    if (next != animation)
        nextAnimation = next;
}

void PlanetBoss::playOn(Animation goal) {
    if (nextAnimation == none && animationComplete())
        play(goal);
}

bool PlanetBoss::animationComplete() const {
    return pose == sequences[animation].last;
}

void PlanetBoss::updateAnimation(float dt) {
    const Sequence& present = sequences[animation];
    if (poseStep != 0 && stepIsOver(frameClock, dt, present.poseSeconds)) {
        if (pose != present.last)
            showPose(pose + poseStep);
        else if (present.endless && nextAnimation == none)
            showPose(present.first);
        else
            poseStep = 0;
    }
    if (nextAnimation != none && poseStep == 0) {
        const Sequence& next = sequences[nextAnimation];
        animation = nextAnimation;
        nextAnimation = none;
        poseStep = next.first < next.last ? 1 : -1;
        frameClock = 0;
        showPose(next.first);
        body->setPosition(0, 0);
    } else if (animation == charging) {
        tremble();
    }
}

void PlanetBoss::tremble() {
    body->setPosition(body->position().x < 0 ? trembling : -trembling, 0);
}

void PlanetBoss::showPose(int index) {
    pose = index;
    body->setTextureRect(poses[index].picture);
}

void PlanetBoss::startAttack(Attack next, float seconds) {
    attack = next;
    attackSeconds = seconds;
    attackTimer = 0;
    step = Step::preparing;
    switch (attack) {
    case Attack::fireBalls:
    case Attack::fans:
        body->setFlipX(onTheLeft());
        takePose(standing);
        break;
    case Attack::dash:
        leavesTrail = false;
        isLockable(false);
        body->run(action::fadeTo(dashFade, dashOpacity));
        [[fallthrough]];
    case Attack::energyBalls:
    case Attack::mines:
        takePose(ball);
        break;
    case Attack::blast:
    case Attack::longBlast:
        takePose(charging);
        break;
    }
    startFlight();
}

void PlanetBoss::startNextAttack() {
    Attack next = attack;
    if (level == lastLevel)
        next = attack == Attack::mines || attack == Attack::energyBalls ? Attack::longBlast : Attack::mines;
    else
        while (next == attack)
            next = Attack(randomBelow(ordinaryAttacks));
    const Duration& duration = durations[int(next)];
    startAttack(next, duration.least + float(randomBelow(std::uint32_t(duration.more * 1000))) / 1000);
}

// There are three ways to hold itself, and movements that lead from each to the others.
void PlanetBoss::takePose(Animation goal) {
    const bool rolledUp = animation == ball || animation == spinning;
    const bool stands = animation == standing;
    const bool charged = animation == blastEnding;
    switch (goal) {
    case standing:
        play(rolledUp ? unfolding : charged ? turnedAbout : standing);
        break;
    case ball:
        play(stands ? folding : charged ? chargeToBall : ball);
        break;
    default:
        play(rolledUp ? ballToCharge : stands ? turningAbout : charging);
    }
}

void PlanetBoss::updateAttack(float dt) {
    if (step != Step::preparing)
        attackTimer += dt;
    switch (attack) {
    case Attack::fireBalls:
        playOn(standing);
        if (step == Step::preparing) {
            if (upright.sweeping)
                step = Step::attacking;
            break;
        }
        if (fireBall.canFire() && entTarget())
            fireBall.fire(mouth(), entTarget()->getCollisionPosition());
        if (attackTimer > attackSeconds)
            startNextAttack();
        break;
    case Attack::fans:
        updateFans();
        break;
    case Attack::energyBalls:
    case Attack::mines:
        playOn(ball);
        if (step == Step::preparing) {
            if (across.sweeping && upright.sweeping)
                step = Step::attacking;
            break;
        }
        if (attack == Attack::energyBalls && energyBall.canFire())
            energyBall.fire(position());
        if (attack == Attack::mines && energyMine.canFire()
            && attackTimer < attackSeconds - tuning.now().mineStopMargin)
            energyMine.fire(position());
        if (attackTimer > attackSeconds)
            startNextAttack();
        break;
    case Attack::dash:
        updateDash();
        break;
    case Attack::blast:
    case Attack::longBlast:
        updateBlast();
        break;
    }
}

// It always looks to the middle of the screen, so it turns about as it crosses that.
void PlanetBoss::updateFans() {
    switch (step) {
    case Step::preparing:
        playOn(standing);
        if (animation == standing) {
            sweep(upright, climbing, sweep(across, crossing));
            step = Step::attacking;
        }
        return;
    case Step::attacking:
        if (onTheLeft() != looksToTheRight()) {
            play(turningAbout);
            step = Step::turning;
        }
        break;
    case Step::turning:
        if (animation == turningAbout && animationComplete()) {
            body->setFlipX(!looksToTheRight());
            play(turnedAbout);
            step = Step::turningBack;
        }
        return;
    case Step::turningBack:
        if (animation == turnedAbout && animationComplete()) {
            play(standing);
            step = Step::arriving;
        }
        return;
    default:
        if (!across.flight.running() && !upright.flight.running())
            startNextAttack();
    }
    if (multipleShot.canFire())
        multipleShot.fire(mouth(), looksToTheRight());
}

void PlanetBoss::updateDash() {
    switch (step) {
    case Step::preparing:
        if (nextAnimation == none && animationComplete()) {
            play(spinning);
            step = Step::attacking;
        }
        break;
    case Step::attacking: {
        if (!dashing.running())
            dashOn();
        // It ends on the ship, which is out of its reach as long as it spins, unless that keeps away for too long.
        const bool there = (shipPosition() - position()).length() < body->contentSize().width / 2;
        if (attackTimer > (there ? 1.0f : 2.0f) * attackSeconds) {
            dashing.stop();
            body->stopAllActions();
            body->run(action::sequence({action::delay(dashRest - dashFade), action::fadeTo(dashFade, 255)}));
            play(ball);
            attackTimer = 0;
            step = Step::recovering;
        }
        break;
    }
    default:
        if (attackTimer > dashRest) {
            leavesTrail = true;
            isLockable(true);
            startNextAttack();
        }
    }
}

void PlanetBoss::updateBlast() {
    switch (step) {
    case Step::preparing:
        playOn(charging);
        if (!across.flight.running() && !upright.flight.running()) {
            const bool isLong = attack == Attack::longBlast;
            clockwise = isLong ? !clockwise : true;
            leavesTrail = false;
            lightBlast.turnOn(position() + blastOffset, clockwise, attackSeconds, isLong);
            step = Step::attacking;
        }
        break;
    case Step::attacking:
        playOn(attack == Attack::longBlast || lightBlast.isRotating() ? blasting : charging);
        if (lightBlast.isOff()) {
            leavesTrail = true;
            play(blastEnding);
            step = Step::recovering;
        }
        break;
    default:
        startNextAttack();
    }
}

Vec2 PlanetBoss::mouth() const {
    const float reach = body->contentSize().width * sprite->scaleX() / 2;
    return position() + Vec2{looksToTheRight() ? reach : -reach, 0};
}

Vec2 PlanetBoss::shipPosition() const {
    return entTarget() ? batch().toLocal(entTarget()->entSprite()->worldPosition()) : Vec2{middle, middleHeight};
}

void PlanetBoss::startFlight() {
    for (Axis* axis : {&across, &upright}) {
        axis->flight.stop();
        axis->sweeping = false;
    }
    switch (attack) {
    case Attack::fireBalls:
        approach(across, atTheEdge);
        break;
    case Attack::fans:
        approach(upright, climbing, approach(across, crossing));
        break;
    case Attack::energyBalls:
    case Attack::mines:
        approach(across, sweeping);
        approach(upright, swaying);
        break;
    case Attack::blast:
        approach(upright, toTheCentre, approach(across, toTheMiddle));
        break;
    case Attack::dash:
    case Attack::longBlast: // from where it is
        break;
    }
}

void PlanetBoss::updateFlight() {
    if (attack == Attack::fireBalls) {
        if (!across.flight.running() && !upright.flight.running())
            sweep(upright, bobbing);
    } else if (attack == Attack::energyBalls || attack == Attack::mines) {
        if (!across.flight.running())
            sweep(across, sweeping);
        if (!upright.flight.running())
            sweep(upright, swaying);
    }
}

float PlanetBoss::approach(Axis& axis, const Way& way, float atLeast) {
    return fly(axis, way.nearerEnd(placeOn(axis)), way.approach, way.easedApproach, atLeast);
}

float PlanetBoss::sweep(Axis& axis, const Way& way, float atLeast) {
    axis.sweeping = true;
    return fly(axis, way.otherEnd(placeOn(axis)), way.sweep, true, atLeast);
}

float PlanetBoss::fly(Axis& axis, float target, float pace, bool eased, float atLeast) {
    const float way = target - placeOn(axis);
    const float seconds = std::max(std::abs(way) / 100 * pace * speed, atLeast);
    const Action flight = action::moveBy(seconds, axis.direction * way);
    axis.flight.stop();
    axis.flight = sprite->run(eased ? action::easeSineInOut(flight) : flight);
    return seconds;
}

// At the ship or, when that is near, somewhere else. Where it starts from it leaves a mine.
void PlanetBoss::dashOn() {
    const auto wayTo = [this](Vec2 target) { return target - position(); };
    Vec2 way = wayTo(shipPosition());
    if (way.length() > leastDash)
        energyMine.fire(position());
    while (way.length() < leastDash)
        way = wayTo(dashField.origin()
                    + Vec2{float(randomBelow(std::uint32_t(dashField.width))),
                           float(randomBelow(std::uint32_t(dashField.height)))});
    const float seconds = std::max(std::abs(way.x), std::abs(way.y)) / 100 * speed * dashPace;
    dashing = sprite->run(action::moveBy(seconds, way));
}

hitstyle PlanetBoss::isHit(int power) {
    if (course == Course::waiting)
        course = Course::waking;
    if (animation == ball)
        return hitstyle::ineffective;
    const hitstyle style = Enemy::isHit(power);
    if (level < lastLevel && health <= (lastLevel - level) * (getMaximumHealth() / 4))
        ++level;
    return style;
}

void PlanetBoss::setColor(Color color) {
    Enemy::setColor(color);
    body->setColor(color);
}

void PlanetBoss::playDeath() {
    const Action explosion = action::call(*this, [this] {
        setColor(charred);
        EffectsControl::getInstance()->playFullScreenEffect(fullscreeneffecttypes::explosion);
        SoundControl::getInstance()->playSound(soundfxtypes::planetbossexp);
    });
    const Action next = action::sequence({action::delay(explosionInterval), explosion});
    dyingTimer = dyingSeconds;
    isLockable(false);
    setColor(colors::white);
    lightBlast.turnOff();
    for (auto& image : trail)
        image->setVisible(false);
    sprite->stopAllActions();
    sprite->run(action::sequence({action::delay(firstExplosion), explosion, action::repeat(next, 3), action::hide()}));
}

void PlanetBoss::addEnemyCollisionRect() {
    const Pose& present = poses[pose];
    setCollisionCenter(getCollisionPosition(*body));
    if (animation == ball && body->opacity() < 255) // whoever its dash has ended on still has the time to flee
        return;
    for (const Rect& box : present.solid) {
        if (box.empty())
            continue;
        const float x = looksToTheRight() ? present.picture.width - box.x - box.width : box.x;
        const float y = present.picture.height - box.y - box.height;
        addImpactBox(*body, {x, y, box.width, box.height}, collidableareatypes::enemy);
    }
}

// One image more or less at each step, and each takes the place of the one before it.
void PlanetBoss::updateTrail(float dt) {
    if (!stepIsOver(trailClock, dt, trailSeconds))
        return;
    if (leavesTrail)
        trailLength = std::min(trailLength + 1, trail.size());
    else if (trailLength > 0)
        --trailLength;
    for (std::size_t i = trail.size(); i-- > 0;) {
        const Sprite& before = i == 0 ? *body : *trail[i - 1];
        trail[i]->setPosition(i == 0 ? position() : before.position());
        trail[i]->setTextureRect(before.textureRect());
        trail[i]->setFlipX(before.flipX());
        trail[i]->setVisible(i < trailLength);
    }
}
