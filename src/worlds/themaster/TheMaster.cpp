#include "TheMaster.h"

#include "EffectsControl.h"
#include "GameControl.h"
#include "PlayerShip.h"
#include "Random.h"
#include "SoundControl.h"
#include "UI.h"
#include "Unstretched.h"
#include "sheet_themaster.h"

#include <utility>

namespace {

constexpr float bodyY = -220, outsideX = 829, insideX = 489, entrySeconds = 4;
constexpr int reward = 10000;
constexpr float tremblingSeconds = 2;

constexpr int numberOfSpheres = 5;
constexpr float sphereX = 30, lowestSphere = -235, sphereSpacing = 50, sphereSeconds = 1.2f;

// Where the grid is pulled from, and where its black hole opens.
constexpr Vec2 pullCentre{305, -120}, pullWay{120, 0}, holeCentre{340, -150}, suctionTarget{305, -125};
constexpr float holeRadius = 120, gridSeconds = 1.5f, flipSeconds = 1, suctionShare = 0.8f;
constexpr float vacuumForce = 0.6f;

// Milliseconds: so long at least, and a bit by chance. Flips and pulls end by themselves.
struct Length {
    int least = 0, chance = 1;
};
constexpr Length lengths[] = {
    {6500, 2500}, {6000, 2000}, {6000, 2000}, {8000, 3000}, {5000, 2000}, {}, {5500, 1500}, {}, {}};

void play(soundfxtypes sound) {
    SoundControl::getInstance()->playSound(sound);
}

}

TheMaster::TheMaster(SpriteBatch& batch, int z)
    : batch(batch),
      body(addBody(z)),
      wave(batch.addSprite({}, z + 1)),
      right(rightLook, body, batch, z + 2),
      grid(body, Vec2{-insideX, -bodyY}),
      debris(body.addSprite({})),
      left(leftLook, body, batch, right.getNextZ()),
      suction(batch, left.getNextZ()) {
    for (int i = 0; i < numberOfSpheres; i++)
        spheres.push_back(std::make_unique<TheMaster_EnergySphere>(
            batch, suction.getNextZ() + i, Vec2{sphereX, lowestSphere + sphereSpacing * float(i)}));
    debris->setAnchor({0.5f, 0});
    debris->setVisible(false);
    body.setVisible(false);
}

// It draws nothing and carries both arms.
Sprite& TheMaster::addBody(int z) {
    sprite = batch.addSprite({}, z);
    sprite->setPosition(outsideX, bodyY);
    return *sprite;
}

int TheMaster::getHealth() const {
    return left.getHealth() + right.getHealth();
}

void TheMaster::setHealth(int points) {
    left.setHealth(points / 2);
    right.setHealth(points / 2);
}

void TheMaster::spawn() {
    BasicEntity::spawn();
    GameControl::getInstance()->increaseNumberOfEnemies();
    phase = Phase::entering;
    setVisible(true);
    left.reachIn();
    right.reachIn();
    moveBody(insideX);
}

void TheMaster::moveBody(float x) {
    move = sprite->run(action::moveBy(entrySeconds, {x - sprite->position().x, 0}));
}

void TheMaster::tick(float dt) {
    switch (getState()) {
    case entitystates::spawned:
        setState(entitystates::active);
        break;
    case entitystates::active:
        updateBoss(dt);
        break;
    case entitystates::dying:
        setState(entitystates::idle);
        break;
    default:
        break;
    }
    wave.tick(dt);
    suction.tick(dt);
    for (const auto& one : spheres)
        one->tick(dt);
    grid.tick(dt);
}

void TheMaster::tellBoth() {
    left.tell();
    right.tell();
}

void TheMaster::setInvincible(bool invincible) {
    left.setInvincible(invincible);
    right.setInvincible(invincible);
}

void TheMaster::updateBoss(float dt) {
    timer += dt;
    switch (phase) {
    case Phase::entering:
        if (!move.running()) {
            tellBoth();
            setInvincible(false);
            startingHealth = getHealth();
            phase = Phase::fighting;
        }
        break;
    case Phase::fighting:
        updateAction();
        if (getHealth() < 1)
            fall();
        break;
    case Phase::buildingGrid:
        buildGrid();
        break;
    case Phase::falling:
        if (both(HandCue::beaten))
            tellBoth();
        if (left.at(HandCue::trembling) && right.at(HandCue::trembling)) {
            play(soundfxtypes::masterdefeatvoice);
            timer = 0;
            phase = Phase::trembling;
        }
        break;
    case Phase::trembling:
        if (timer > tremblingSeconds) {
            moveBody(outsideX);
            phase = Phase::leaving;
        }
        break;
    case Phase::leaving:
        if (!move.running()) {
            die();
            setVisible(false);
        }
        break;
    }
    if (phase >= Phase::falling) // a ship that returns now becomes vulnerable by itself
        PlayerShip::getInstance()->isValidForImpact(false);
    left.tick(dt);
    right.tick(dt);
}

// ---- Which attack comes next

void TheMaster::updateAction() {
    switch (attack) {
    case Attack::none:
        return chooseAttack();
    case Attack::hadouken:
        hadoukenAttack();
        break;
    case Attack::fingerShots:
        if (timer > duration)
            for (TheMaster_Hand* hand : {&left, &right})
                if (hand->at(HandCue::sweeping))
                    hand->start(handsteps::lowerPistol());
        break;
    case Attack::planetThrow:
        planetAttack();
        break;
    case Attack::vacuum:
        vacuumAttack();
        break;
    case Attack::palmShots:
        if (timer > duration && left.at(HandCue::sweeping)) {
            left.start(handsteps::straighten());
            right.start(handsteps::straighten());
        }
        break;
    case Attack::gridPull:
        gridPull();
        break;
    case Attack::blackHole:
        blackHole();
        break;
    case Attack::flipSideways:
    case Attack::flipOver:
        if (both(HandCue::holding)) {
            attack == Attack::flipSideways ? grid.flipHorizontally(flipSeconds) : grid.flipVertically(flipSeconds);
            play(soundfxtypes::mastergridflip);
            tellBoth();
        }
        break;
    }
    if (left.rests() && right.rests())
        endAttack();
}

void TheMaster::endAttack() {
    debris->setVisible(false);
    for (const auto& one : spheres)
        one->hide();
    attack = Attack::none;
}

void TheMaster::chooseAttack() {
    if (!gridStands && getHealth() <= startingHealth * 2 / 5) {
        setInvincible(true);
        left.start(handsteps::buildGrid(leftLook));
        right.start(handsteps::buildGrid(rightLook));
        play(soundfxtypes::mastercreategrid);
        phase = Phase::buildingGrid;
        return;
    }
    beginAttack(gridsTurn ? drawGridAttack() : drawHandAttack());
    gridsTurn = gridStands && !gridsTurn;
}

// Three in a row are three different ones.
TheMaster::Attack TheMaster::drawHandAttack() {
    Attack next = lastHandAttack;
    if (std::exchange(firstAttack, false))
        next = randomNumber() % 2 == 0 ? Attack::hadouken : Attack::fingerShots;
    else
        while (next == lastHandAttack || next == handAttackBefore)
            next = Attack(randomBelow(5));
    handAttackBefore = std::exchange(lastHandAttack, next);
    return next;
}

// Only a flip may come twice.
TheMaster::Attack TheMaster::drawGridAttack() {
    Attack next = lastGridAttack;
    if (std::exchange(firstAttack, false))
        next = randomNumber() % 2 == 0 ? Attack::flipSideways : Attack::flipOver;
    else
        do
            next = Attack(int(Attack::gridPull) + int(randomBelow(4)));
        while (next == lastGridAttack && next < Attack::flipSideways);
    return lastGridAttack = next;
}

void TheMaster::beginAttack(Attack next) {
    attack = next;
    const Length& length = lengths[int(next)];
    duration = float(length.least + int(randomBelow(length.chance))) / 1000;
    timer = 0;
    const bool leftFirst = randomNumber() % 2 == 0;
    TheMaster_Hand &one = leftFirst ? left : right, &other = leftFirst ? right : left;
    switch (next) {
    case Attack::hadouken:
        left.start(handsteps::hadouken(leftLook));
        right.start(handsteps::hadouken(rightLook));
        break;
    case Attack::fingerShots:
        left.start(handsteps::fingerShots(leftLook));
        right.start(handsteps::fingerShots(rightLook));
        break;
    case Attack::planetThrow:
        one.start(handsteps::planetThrow(one.looks()));
        break;
    case Attack::vacuum:
        one.start(handsteps::fetchVacuum(one.looks()));
        other.start(handsteps::aim(other.looks()));
        break;
    case Attack::palmShots:
        left.start(handsteps::palmShots());
        right.start(handsteps::pose());
        break;
    case Attack::gridPull:
        right.start(handsteps::pullGrid());
        break;
    case Attack::blackHole:
        left.start(handsteps::watchBlackHole());
        right.start(handsteps::blackHole());
        break;
    case Attack::flipSideways:
        left.start(handsteps::flipSideways(leftLook));
        right.start(handsteps::flipSideways(rightLook));
        break;
    case Attack::flipOver:
        left.start(handsteps::flipOver(leftLook));
        right.start(handsteps::flipOver(rightLook));
        break;
    case Attack::none:
        break;
    }
}

// ---- The attacks of his hands

void TheMaster::hadoukenAttack() {
    const bool shipIsHigh = PlayerShip::getInstance()->getCollisionPosition().y > 140;
    if (both(HandCue::gathered)) {
        tellBoth();
    } else if (both(HandCue::charged)) {
        left.start(handsteps::push(leftLook, shipIsHigh));
        right.start(handsteps::push(rightLook, shipIsHigh));
        play(soundfxtypes::masterhadvoice);
    } else if (both(HandCue::pushed)) {
        wave.fire(left.worldPosition() + Vec2{-30, 30});
        tellBoth();
        play(soundfxtypes::masterhadouken);
    } else if (both(HandCue::spent)) {
        for (TheMaster_Hand* hand : {&left, &right})
            hand->start(timer > duration ? handsteps::relax(hand->looks()) : handsteps::hadouken(hand->looks(), true));
    }
}

// While one raises its planet, the other goes for the next, and takes it as soon as the first is up.
void TheMaster::planetAttack() {
    const auto handOver = [&](const TheMaster_Hand& from, TheMaster_Hand& to) {
        if (to.waits(HandCue::fetching) && !from.at(HandCue::raising))
            to.tell();
        else if (timer <= duration && from.isHalfwayThroughPlanetRise() && (to.rests() || to.at(HandCue::thrown)))
            to.start(handsteps::planetThrow(to.looks()));
    };
    handOver(left, right);
    handOver(right, left);
    if (both(HandCue::thrown)) {
        left.start(timer > duration ? handsteps::lowerPlanetHand() : handsteps::planetThrow(leftLook));
        if (timer > duration)
            right.start(handsteps::lowerPlanetHand());
    }
}

void TheMaster::vacuumAttack() {
    suckWith(left, right);
    suckWith(right, left);
}

void TheMaster::suckWith(TheMaster_Hand& hand, TheMaster_Hand& other) {
    PlayerShip& ship = *PlayerShip::getInstance();
    if (hand.at(HandCue::sucking)) {
        const Vec2 mouth = toPlayField(hand.worldPosition()) + Vec2{-75, 45};
        ship.addAttractor(mouth, vacuumForce);
        if (other.waits(HandCue::aiming))
            other.start(handsteps::vacuumShot(
                hand.place().y + (ship.getCollisionPosition().y > toPlayField(hand.worldPosition()).y ? 100 : -50)));
    } else if (hand.waits(HandCue::sucked) && other.waits(HandCue::aiming)) {
        if (timer > duration) {
            hand.start(handsteps::emptyVacuum());
            other.start(handsteps::rest(other.looks()));
        } else {
            float y = 0;
            do
                y = float(randomBelow(99)) - 219;
            while (std::abs(y - hand.place().y) < 40);
            hand.start(handsteps::suck(y));
        }
    } else if (hand.at(HandCue::lettingGo) && !debris->visible()) {
        throwDebris(hand);
    }
}

void TheMaster::throwDebris(const TheMaster_Hand& hand) {
    const float scale = hand.looks().scale;
    debris->setTextureRect(sheets::themaster::vacuumDebris);
    debris->setPosition(sprite->toLocal(hand.worldPosition()) + Vec2{20, 40});
    debris->setRotation(hand.looks().debrisTurn);
    debris->setScale(unstretched(scale), scale);
    debris->setVisible(true);
    debris->run(action::moveBy(0.5f, {200, 50}));
    play(soundfxtypes::mastervacuumthrow);
}

// ---- The grid

void TheMaster::buildGrid() {
    if (both(HandCue::clenched)) {
        tellBoth();
        grid.appear();
        play(soundfxtypes::mastergridappears);
    } else if (both(HandCue::unclenched)) {
        tellBoth();
    } else if (left.rests() && right.rests()) {
        setInvincible(false);
        grid.startColorCycle();
        gridStands = gridsTurn = firstAttack = true;
        phase = Phase::fighting;
    }
}

// The right hand draws grid and ship to the right until the left one has raised a column of spheres.
void TheMaster::gridPull() {
    if (right.waits(HandCue::holding)) {
        grid.pull(pullCentre, pullWay, gridSeconds);
        right.tell();
        play(soundfxtypes::mastergridpull);
    } else if (right.waits(HandCue::pulling) && left.rests()) {
        left.start(handsteps::raiseSpheres(leftLook));
        sphere = -1;
        gap = 1 + int(randomBelow(numberOfSpheres - 1));
    } else if (right.waits(HandCue::pulling) && left.waits(HandCue::lettingGo)) {
        grid.releaseGrid();
        tellBoth();
        play(soundfxtypes::mastergridrelease);
    }
    raiseSpheres();
}

// From the bottom up, one of the upper four is missing.
void TheMaster::raiseSpheres() {
    if (!left.at(HandCue::raising)) {
        timer = 0;
        return;
    }
    if (sphere >= int(timer / sphereSeconds * (numberOfSpheres - 1)) || sphere + 1 == numberOfSpheres)
        return;
    sphere++;
    if (sphere != gap) {
        spheres[sphere]->show();
        play(soundfxtypes::mastersphereapp);
    }
}

void TheMaster::blackHole() {
    if (right.waits(HandCue::holding)) {
        grid.blackHole(holeCentre, holeRadius, gridSeconds);
        right.tell();
        play(soundfxtypes::masterblackhole);
    } else if (!right.waits(HandCue::sucking)) {
        timer = 0;
    } else if (timer > duration) {
        grid.releaseGrid();
        left.start(handsteps::straighten());
        right.start(handsteps::leaveBlackHole(rightLook, right.place()));
        play(soundfxtypes::mastergridrelease);
    } else if (timer < suctionShare * duration) {
        suction.checkAndFire(suctionTarget);
    }
}

// ---- The end

void TheMaster::fall() {
    PlayerShip::getInstance()->setControllable(false);
    UI::getInstance()->setInputEnabled(false);
    EffectsControl::getInstance()->playFullScreenEffect(fullscreeneffecttypes::explosion);

    endAttack();
    left.die();
    right.die();
    wave.die();
    suction.killShotsOnscreen();
    for (const auto& one : spheres)
        one->isValidForImpact(false);
    grid.hide();

    SoundControl& sounds = *SoundControl::getInstance();
    sounds.stopMusicNow();
    for (int sound = int(soundfxtypes::masterhadouken); sound <= int(soundfxtypes::masterblackhole); sound++)
        sounds.stopSound(soundfxtypes(sound));
    play(soundfxtypes::masterdefeat);
    GameControl::getInstance()->updateScore(reward);
    GameControl::getInstance()->increaseEnemiesDown();
    phase = Phase::falling;
}
