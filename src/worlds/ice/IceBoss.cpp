/*
 * Drives the boss fight with two nested state machines: phase tells which part of the fight runs,
 * step how far the attack in it has come. Chained actions bring the boss in; then tickActive()
 * calls the handler of the phase, which gives orders to arms, body, lasers and court and asks in
 * later ticks whether they are done. Attacks lead back to choosing until both front lamps are out.
 * From there the way goes through breakdown and regrowth to grabbing, which ends with the boss's
 * death.
 */
#include "IceBoss.h"

#include "ByDifficulty.h"
#include "Random.h"
#include "sheet_icebosses.h"

#include <algorithm>

namespace {

using namespace sheets::icebosses;

// Health of an arm of the front pair and of the rear one. A front lamp goes out when as much is left as a rear one has.
struct Tuning {
    // With {30, 10} a front lamp goes out after 20 points of damage, and the 10 left serve the
    // arm's second form. The four arms begin with 30 + 30 + 10 + 10 = 80 and have 40 left at the
    // breakdown, if no hit overshoots.
    int front, rear;
};
constexpr ByDifficulty<Tuning> tuning = {{30, 10}, {30, 10}, {40, 15}, {50, 20}};

// It walks in from afar, then comes near.
constexpr Vec2 entry{-80, -70}, wayIn{220, 0}, wayNear{100, -70};
constexpr float entryScale = 0.4f, inSeconds = 2.2f, nearSeconds = 3.05f;

constexpr float pauseSeconds = 1, stingsSeconds = 10, lasersSeconds = 8, gameSeconds = 10; // each attack, at least
constexpr float betweenStings = 0.8f, betweenGrabs = 1.5f;
constexpr float shortCircuitSeconds = 4;
constexpr float openClaws = 0.8f, clawPace = 0.5f;
constexpr Vec2 mouth{0, 90}; // where the ball comes from

constexpr float sparkFrameSeconds = 0.05f;

constexpr float dyingSeconds = 6, dyingScale = 0.5f, dyingSpin = 720;
constexpr Vec2 dyingWay{-390, 60};
constexpr Size burning{150, 120};

bool coin() {
    return randomBelow(2) == 1;
}

template <class Pair>
bool both(const Pair& arms, bool (IceBoss_Arm::*question)() const) {
    return std::ranges::all_of(arms, [&](const auto& arm) { return (arm.get()->*question)(); });
}

template <class Pair>
void tell(const Pair& arms, void (IceBoss_Arm::*order)()) {
    for (const auto& arm : arms)
        (arm.get()->*order)();
}

template <class Pair>
void openPincers(const Pair& arms, float share) {
    for (const auto& arm : arms)
        arm->openPincers(share, clawPace);
}

}

// Layers go up from z: the frost's streaks, the boss itself, the frost's chips, then lasers, court
// and spark. walker has to be declared before body, which is built on it.
IceBoss::IceBoss(SpriteBatch& batch, int z)
    : Enemy(batch, z + IceBoss_Frost::streakCount),
      walker(sprite->addSprite({})),
      body(std::make_unique<IceBoss_Body>(*walker)),
      frost(batch, z, nextZ) {
    const auto [frontHealth, rearHealth] = tuning.now();
    for (std::size_t i = 0; i < front.size(); i++) {
        const auto side = i == 0 ? IceBoss_Arm::Side::right : IceBoss_Arm::Side::left;
        front[i] = std::make_unique<IceBoss_Arm>(*walker, side, iceboss::frontArms, frontHealth, rearHealth);
        rear[i] = std::make_unique<IceBoss_Arm>(*walker, side, iceboss::rearArms, rearHealth, 0);
    }
    nextZ = lasers.config(batch, nextZ + IceBoss_Frost::chipCount);
    nextZ = court.config(batch, nextZ);
    spark = batch.addSprite({}, nextZ++);
    setReward({1000, true});
    isLockable(false);
}

int IceBoss::getHealth() const {
    int sum = 0;
    for (const Pair* pair : {&front, &rear})
        for (const auto& arm : *pair)
            sum += arm->getHealth();
    return sum;
}

void IceBoss::spawn() {
    Enemy::spawn();
    undoStretch(entryScale);
    setPosition(entry);
    // From -80, -70 the two moves of the entry add up to 240, -140, where it fights.
    sprite->run(action::sequence({action::moveBy(inSeconds, wayIn), action::call(*this, [this] { comeNear(); })}));
}

void IceBoss::comeNear() {
    tell(front, &IceBoss_Arm::unfold);
    sprite->run(action::easeIn(action::scaleTo(nearSeconds, widthShare, 1), 2));
    sprite->run(
        action::sequence({action::moveBy(nearSeconds, wayNear), action::call(*this, [this] { beginFight(); })}));
}

void IceBoss::beginFight() {
    frost.spread();
    for (const auto& arm : front)
        arm->isValidForImpact(true);
    go(Phase::choosing);
    // go() sets the clock to 0, so this must come after it. Starting with the full pause lets
    // choose() pick the first attack in the next tick instead of a second later.
    phaseClock = pauseSeconds;
}

void IceBoss::go(Phase next) {
    phase = next;
    phaseClock = 0;
    // A phase begins with gettingReady and both clocks at 0. goOn() by itself leaves phaseClock
    // running, so the time limits count over all steps of an attack.
    goOn(Step::gettingReady);
}

void IceBoss::goOn(Step next) {
    step = next;
    stepClock = 0;
}

void IceBoss::tick(float dt) {
    Enemy::tick(dt);
    if (state == entitystates::idle || state == entitystates::scheduled)
        return;
    if (state == entitystates::dying)
        blowUp(dt, burning * sprite->scaleY());
    // Without a target the arms get the boss's own place. They, the body and the weapons go on
    // while it dies, so shots in flight can still leave the screen, which is what isDone() asks
    // for.
    const Vec2 ship = entTarget() ? entTarget()->getCollisionPosition() : getCollisionPosition();
    for (const Pair* pair : {&front, &rear})
        for (const auto& arm : *pair)
            arm->tick(dt, ship);
    body->tick(dt);
    lasers.tick(dt);
    court.tick(dt);
    frost.tick(dt);
}

void IceBoss::tickActive(float dt) {
    phaseClock += dt;
    stepClock += dt;
    switch (phase) {
    case Phase::arriving:
        break;
    case Phase::choosing:
        choose();
        break;
    case Phase::stinging:
        sting();
        break;
    case Phase::shooting:
        shoot();
        break;
    case Phase::playing:
        play();
        break;
    case Phase::breakingDown:
        breakDown();
        break;
    case Phase::regrowing:
        if (both(front, &IceBoss_Arm::isWaiting) && both(rear, &IceBoss_Arm::isWaiting))
            startGrabbing();
        break;
    case Phase::grabbing:
        grab();
        break;
    }
    for (const Pair* pair : {&front, &rear})
        for (const auto& arm : *pair)
            arm->addImpactAreas();
}

// Each attack comes once before one comes again, and the game is never the first of them.
void IceBoss::choose() {
    using enum Phase;
    // The attacks themselves don't ask this, so lamps that go out in the middle of one let it run
    // to its end. It comes before the pause, so the breakdown follows without delay.
    if (both(front, &IceBoss_Arm::isWeakPointDestroyed)) {
        for (const auto& arm : front)
            arm->isValidForImpact(false);
        tell(front, &IceBoss_Arm::shrink);
        return go(breakingDown);
    }
    if (phaseClock <= pauseSeconds)
        return;
    // nextAttack starts at 3, so the first call draws an order as well. A new order may open with
    // the attack that closed the last one: after stinging, playing, shooting there may be shooting
    // again.
    if (nextAttack == attacks.size()) {
        constexpr std::array<Phase, 3> orders[] = {{stinging, shooting, playing},
                                                   {stinging, playing, shooting},
                                                   {shooting, stinging, playing},
                                                   {shooting, playing, stinging}};
        attacks = orders[randomBelow(std::size(orders))];
        nextAttack = 0;
    }
    // go() must come first, for the lines below read the new phase. For stinging the right arm
    // starts upwards and the left one downwards; for the lasers a coin decides.
    go(attacks[nextAttack++]);
    const bool upwards = phase == stinging || coin();
    attacker = randomBelow(2);
    if (phase == playing) {
        tell(front, &IceBoss_Arm::holdPaddle);
        body->openMouth(true);
        return;
    }
    const IceBoss_ArmSweep& sweep = phase == stinging ? iceboss::toSting : iceboss::toShoot;
    front[0]->sweep(sweep, upwards);
    front[1]->sweep(sweep, !upwards);
}

// Its arms take turns.
void IceBoss::sting() {
    IceBoss_Arm& arm = *front[attacker];
    const bool ready = both(front, &IceBoss_Arm::isReadyToAttack);
    // An arm that aims or stings isn't ready, so the phase ends between stings and not within one.
    // Being the first test, it also keeps a new sting from starting once the 10 s are over.
    if (phaseClock > stingsSeconds && ready) {
        go(Phase::choosing);
    } else if (step == Step::acting && arm.isWaiting()) {
        arm.sweepOn();
        attacker = 1 - attacker;
        goOn(Step::pausing);
    } else if (step == Step::gettingReady ? ready : step == Step::pausing && stepClock > betweenStings) {
        arm.sting();
        goOn(Step::acting);
    }
}

void IceBoss::shoot() {
    if (!both(front, &IceBoss_Arm::isReadyToAttack))
        return;
    if (phaseClock > lasersSeconds)
        return go(Phase::choosing);
    if (!lasers.canFire())
        return;
    // The right arm's claws point to the left, hence -1 for it.
    lasers.fire(batch().toLocal(front[attacker]->getMuzzle()), attacker == 0 ? -1 : 1);
    attacker = 1 - attacker;
}

void IceBoss::play() {
    switch (step) {
    case Step::gettingReady:
        if (both(front, &IceBoss_Arm::isWaiting)) {
            court.open();
            goOn(Step::building);
        }
        break;
    case Step::building:
        if (court.isOpen()) {
            body->signal();
            goOn(Step::signalling);
        }
        break;
    case Step::signalling:
        if (body->hasSignalled()) {
            serve();
            goOn(Step::acting);
        }
        break;
    case Step::acting:
        updatePaddles();
        // phaseClock has run since the attack was chosen, so the 10 s include raising the paddles,
        // building the court and the signal.
        if (phaseClock > gameSeconds) {
            court.close();
            goOn(Step::ending);
        }
        break;
    case Step::ending:
        updatePaddles();
        if (court.isGone()) {
            tell(front, &IceBoss_Arm::fold);
            body->openMouth(false);
            go(Phase::choosing);
        }
        break;
    default:
        break;
    }
}

void IceBoss::serve() {
    const Vec2 from = position() + mouth;
    const bool toTheRight = entTarget() && entTarget()->getCollisionPosition().x >= getCollisionPosition().x;
    court.serve(from, toTheRight);
    attacker = toTheRight ? 0 : 1;
    front[attacker]->followBall();
    flash(from);
}

// The arm to which the ball flies follows it, the other one lets go.
void IceBoss::updatePaddles() {
    const IceBoss_PongBall& ball = court.getBall();
    const std::size_t catcher = ball.fliesRight() ? 0 : 1;
    // Orders go out only when the ball changes direction; repeated in each tick they would restart
    // the move of the claws. attacker remembers which arm follows.
    if (catcher != attacker) {
        front[attacker]->letGo();
        front[catcher]->followBall();
        attacker = catcher;
    }
    front[catcher]->setPongBallSeekY(ball.position().y - position().y);
}

void IceBoss::breakDown() {
    if (step == Step::gettingReady && both(front, &IceBoss_Arm::isWaiting)) {
        body->setElectricityVisibility(true);
        goOn(Step::acting);
    } else if (step == Step::acting && stepClock > shortCircuitSeconds) {
        body->setElectricityVisibility(false);
        tell(front, &IceBoss_Arm::regrow);
        tell(rear, &IceBoss_Arm::regrow);
        go(Phase::regrowing);
    }
}

void IceBoss::startGrabbing() {
    go(Phase::grabbing);
    const bool frontFirstUp = coin();
    for (const auto& arm : front)
        arm->sweepToGrab(frontFirstUp);
    for (const auto& arm : rear)
        arm->sweepToGrab(!frontFirstUp);
    openPincers(coin() ? front : rear, openClaws);
}

// The pairs take turns: one stops level with the ship and clashes in the middle, while the other one goes up and down.
void IceBoss::grab() {
    // Comes before the steps, so the boss dies even in the middle of a grab.
    if (both(front, &IceBoss_Arm::isWeakPointDestroyed) && both(rear, &IceBoss_Arm::isWeakPointDestroyed)) {
        for (const Pair* pair : {&front, &rear})
            for (const auto& arm : *pair)
                arm->isValidForImpact(false); // or homing shots would circle where a lamp was
        die();
        playDeath();
        shotDown();
        return;
    }
    const Pair& pair = rearGrabs ? rear : front;
    const Pair& others = rearGrabs ? front : rear;
    IceBoss_Arm &right = *pair[0], &left = *pair[1];
    if (step == Step::gettingReady && !both(pair, &IceBoss_Arm::isReadyToAttack)) {
        rearGrabs = !rearGrabs; // whichever is ready first
    } else if (step == Step::gettingReady
               || (step == Step::pausing && stepClock > betweenGrabs && right.isReadyToAttack())) {
        tell(pair, &IceBoss_Arm::aim);
        goOn(Step::aiming);
    } else if (step == Step::aiming && right.isWaiting()) {
        // The right arm stands for the pair: its progress sets the pace, and the left hand takes
        // over its height so that the claws meet.
        left.setHandY(right.getHandY());
        tell(pair, &IceBoss_Arm::grab);
        openPincers(others, 0);
        // The rear pair moves out of the way of the front one and waits there until it is told to
        // sweep on. When the rear pair grabs, the front one just keeps sweeping.
        if (!rearGrabs)
            tell(rear, &IceBoss_Arm::dodge);
        goOn(Step::acting);
    } else if (step == Step::acting && right.isClashing() && spark->runningActions() == 0) {
        flash(position() + Vec2{0, right.getHandY()});
    } else if (step == Step::acting && right.isWaiting()) {
        left.setHandY(right.getHandY());
        tell(pair, &IceBoss_Arm::sweepOn);
        // The pair that has grabbed now sweeps with open claws, so its lamps can be hit until the
        // other pair grabs and openPincers(others, 0) closes them.
        openPincers(pair, openClaws);
        if (!rearGrabs)
            tell(rear, &IceBoss_Arm::sweepOn);
        rearGrabs = !rearGrabs;
        goOn(Step::pausing);
    }
}

void IceBoss::flash(Vec2 place) {
    spark->setPosition(place);
    playOnce(spark, iceBossSpark, sparkFrameSeconds);
}

// From 240, -140 it drifts to -150, -80, shrinking to half its size and making two full turns.
// walker does the turning and sprite the rest; old actions of sprite must stop first, or they
// would pull against the new ones.
void IceBoss::playDeath() {
    dyingTimer = dyingSeconds;
    body->standStill();
    body->openMouth(true);
    frost.melt();
    colorWithParts(*sprite, redHot);
    sprite->stopAllActions();
    sprite->run(action::moveBy(dyingSeconds, dyingWay));
    sprite->run(action::scaleTo(dyingSeconds, dyingScale * widthShare, dyingScale));
    walker->run(action::rotateBy(dyingSeconds, dyingSpin));
}
