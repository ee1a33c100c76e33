/*
 * Runs a grid of ships hung below one empty sprite, so that moving this sprite carries the ships
 * below it. A tick of the formation first measures which outer rows and columns are dead, then
 * lets the subclass move, then ticks the ships, then lets the subclass attack. The gaps must be
 * fresh because stepUp and stepDown use them to test the remaining ships against the edges. A ship
 * passes from spawned to active, dying and dead in its own tick. Hits have no effect until the
 * slide-in is over.
 */
#include "EnemyFormation.h"

#include "EffectsControl.h"
#include "GameControl.h"
#include "Steps.h"

#include <algorithm>

namespace {

constexpr float frameSeconds = 0.1f;
constexpr int shotsAtOnce = 2;
constexpr float slideSpeed = 1; // seconds for 100 px

}

FormationShip::FormationShip(Sprite& formation, SpriteBatch& batch, int z, const Look& look, const Tuning& tuning)
    : batch(batch),
      look(look) {
    sprite = formation.addSprite(look.frames[0], z);
    sprite->setAnchor({0, 1});
    sprite->setVisible(false);
    shots.config(batch, look.shot, shotsAtOnce, z);
    shots.setNormalizedDirection({-1, 0});
    shots.setShotDieOnHit(false);
    shots.setShotSpeed(tuning.shotSpeed);
    shots.setInterval(tuning.interval);
    setHealth(tuning.health);
    setCollisionSize(look.frames[0].size());
}

FormationShip::~FormationShip() {
    sprite->removeFromParent();
}

void FormationShip::animate() {
    // In a dying ship frame counts the pictures of the burst, so switching it here would upset
    // that count.
    if (getState() != entitystates::active)
        return;
    frame = 1 - frame;
    sprite->setTextureRect(look.frames[frame]);
}

void FormationShip::fire() {
    // The ship may hang below the formation or straight in the batch, so its place goes through
    // world coordinates into those of the batch. Half the height down from its top left corner is
    // the middle of its left edge.
    shots.fire(batch.toLocal(sprite->worldPosition()) - Vec2{0, sprite->contentSize().height / 2});
}

Vec2 FormationShip::getCollisionPosition() const {
    const Size size = sprite->contentSize();
    Vec2 middle = sprite->toWorld({size.width / 2, size.height / 2});
    middle.x /= GameControl::getInstance()->scaleXFactor();
    return middle;
}

hitstyle FormationShip::isHit(int power) {
    if (!vulnerable)
        return hitstyle::silentIneffective;
    health -= power;
    if (health > 0) {
        // Lasts until the ship's next active tick, which turns it white again.
        sprite->setColor(colors::red);
        return hitstyle::silentEffective;
    }
    die();
    // From here on frame and frameClock serve the burst instead of the flapping, so both start
    // over.
    frame = 0;
    frameClock = 0;
    sprite->stopAllActions();
    sprite->setColor(colors::white);
    sprite->setTextureRect(look.burst[0]);
    const Size size = sprite->contentSize();
    EffectsControl::getInstance()->addEffect(sprite->toWorld({size.width / 2, size.height / 2}),
                                             effecttypes::silentBigExplosion);
    return hitstyle::silentEffective;
}

void FormationShip::tick(float dt) {
    switch (getState()) {
    case entitystates::spawned:
        setState(entitystates::active);
        break;
    case entitystates::active:
        updateEnemyAction(dt);
        if (getColor() == colors::red)
            setColor(colors::white);
        setCollisionCenter(getCollisionPosition());
        if (isValidForImpact())
            addImpactArea(collidableareatypes::enemy);
        break;
    case entitystates::dying:
        updateDyingSpriteRect(dt);
        break;
    default:
        break;
    }
    // Stands outside the switch, so that shots in flight go on after their ship is dead.
    shots.tick(dt);
}

void FormationShip::updateDyingSpriteRect(float dt) {
    if (!stepIsOver(frameClock, dt, frameSeconds))
        return;
    // isHit has already shown burst[0]. With four pictures, burst[1] and burst[2] follow after 0.1
    // s each, and burst[3] is set and hidden in the same call. A burst needs at least two
    // pictures, or ++frame would read past its end.
    sprite->setTextureRect(look.burst[++frame]);
    if (frame + 1 == int(look.burst.size())) {
        sprite->setVisible(false);
        setState(entitystates::dead);
    }
}

EnemyFormation::EnemyFormation(SpriteBatch& batch, int z) : batch(batch), nextZ(z + 1) {
    sprite = batch.addSprite({}, z);
}

EnemyFormation::~EnemyFormation() {
    sprite->removeFromParent();
}

void EnemyFormation::addShip(std::shared_ptr<FormationShip> ship) {
    const int index = int(ships.size());
    // Ship 5, for example, is in row 1, column 1 and hangs at (36, -39).
    ship->setPosition({float(index % columns) * columnPitch, -float(index / columns) * rowPitch});
    nextZ = std::max(nextZ, ship->getNextZ());
    ships.push_back(std::move(ship));
}

int EnemyFormation::shipsIn(entitystates wanted) const {
    return int(std::ranges::count_if(ships, [&](auto& ship) { return ship->getState() == wanted; }));
}

void EnemyFormation::spawn() {
    BasicEntity::spawn();
    // The way is 134 + 20 = 154 px and takes 1.54 s, so the grid stops at x = 325. Its top starts
    // at y = -25.5, which leaves 15.5 px to the margin both above and below.
    const float way = width + 20, seconds = way / 100 * slideSpeed, room = top - bottom - 2 * margin;
    setPosition({479, top - margin - (room - height) / 2});
    sprite->run(action::moveBy(seconds, {-way, 0}));
    // A clock below zero holds back the first step until the slide is over.
    stepClock = -seconds;
    for (auto& ship : ships) {
        ship->spawn();
        ship->setVisible(true);
    }
}

void EnemyFormation::tick(float dt) {
    switch (getState()) {
    case entitystates::spawned:
        setState(entitystates::active);
        break;
    case entitystates::active:
        if (!vulnerable && sprite->runningActions() == 0) {
            vulnerable = true;
            for (auto& ship : ships)
                ship->setVulnerable(true);
        }
        updateEmptySpaces();
        updateMovement(dt);
        for (auto& ship : ships)
            ship->tick(dt);
        // A ship is dead only after its burst, so the last burst runs to its end before the
        // formation dies.
        if (shipsIn(entitystates::dead) == int(ships.size()))
            die();
        else
            updateAttacks(dt);
        break;
    case entitystates::dying:
        setState(entitystates::dead);
        break;
    case entitystates::dead:
        timesDead++;
        setState(entitystates::idle);
        break;
    default:
        break;
    }
}

bool EnemyFormation::rowIsGone(int row) const {
    for (int column = 0; column < columns; column++)
        if (ship(row, column).getState() != entitystates::dead)
            return false;
    return true;
}

bool EnemyFormation::columnIsGone(int column) const {
    for (int row = 0; row < rows; row++)
        if (ship(row, column).getState() != entitystates::dead)
            return false;
    return true;
}

void EnemyFormation::updateEmptySpaces() {
    int above = 0, below = 0, inFront = 0;
    while (above < rows && rowIsGone(above))
        above++;
    // With all rows gone this loop is skipped. Otherwise it ends at the latest at the row that
    // stopped the first loop, so the index never drops below 0.
    while (above < rows && rowIsGone(rows - 1 - below))
        below++;
    while (inFront < columns && columnIsGone(inFront))
        inFront++;
    topGap = float(above) * rowPitch;
    bottomGap = float(below) * rowPitch;
    leftGap = float(inFront) * columnPitch;
}

bool EnemyFormation::stepUp(float step) {
    // Measures from the first row that is not gone. In steps of 3 a full grid rises from -25.5 to
    // -10.5 and is refused -7.5; with its top row gone it may go 39 px higher.
    if (position().y - topGap + step >= top - margin)
        return false;
    setPosition(position() + Vec2{0, step});
    return true;
}

bool EnemyFormation::stepDown(float step) {
    // The lower edge of a full grid is 229 px below its position, so y has to stay above -41.
    // Coming down from -10.5 in steps of 3, it ends at -40.5.
    if (position().y - height + bottomGap - step <= bottom + margin)
        return false;
    setPosition(position() - Vec2{0, step});
    return true;
}
