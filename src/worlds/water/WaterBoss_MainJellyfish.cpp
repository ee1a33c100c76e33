/*
 * Runs the large jellyfish as a chain of acts, from its shadow under the water to its sinking.
 * tick() advances the clock and asks whether what the present act waits for is over: the swim in
 * way, the turn in turn, a tentacle pose or a span of time. Then the next movement is started and
 * begin() names the next act. The fight loops through corner, aim, rush, drift and one of three
 * attacks, until gather() breaks it off at a low share of life. Hidden, shrunk and sunk don't end
 * by themselves; spawn(), vanish() and comeBackToDie() are called from outside.
 */
#include "WaterBoss_MainJellyfish.h"

#include "GameControl.h"
#include "PlayerShip.h"
#include "Random.h"
#include "SoundControl.h"
#include "Steps.h"
#include "WaterBoss.h"
#include "sheet_waterenemies.h"

#include <algorithm>

namespace {

using namespace sheets::waterenemies;
using enum WaterBoss_Jellyfish::Mood;

constexpr WaterBoss_Jellyfish::Colors reddish{{200, 100, 100}, {50, 25, 25}};

// Its shadow sways to and fro below the surface and comes nearer.
constexpr Vec2 shadowStart{240, -160};
constexpr float swayXs[] = {75, 240, 405, 240}, swaySink = 12.5f, swayPace = 0.5f; // seconds for 100 px, as all paces
constexpr int sways = 2;
// -160 - 12.5 * 2 * 4 = -260. The way down is thus as long as shadowDepth, which lets the nearness
// in updateApproach() run from 0 to exactly 1; change one and the other has to follow.
constexpr float shadowEnd = shadowStart.y - swaySink * sways * float(std::size(swayXs)), shadowDepth = 100;
constexpr float shadowSeconds = 0.05f, lastCalm = 0.5f;
constexpr std::uint8_t shadowOpacity = 150;

constexpr Vec2 below{240, -319}, middle{240, -84};
constexpr float surfacePace = 0.3f, crackleSeconds = 1;
constexpr Vec2 splashScale{1.5f, 2.5f};
constexpr float splashSeconds = 0.08f, lateSplashSeconds = 0.12f; // for each picture

// Where it fights.
constexpr float left = 72, right = 408, top = -82, bottom = -278, halfway = -180;
constexpr float cornerPace = 1.5f, aimSeconds = 1, rushPace = 0.6f, driftPace = 2, driftTurnSeconds = 1.5f;

// Four ways are 90 degrees apart, and the second cross is turned by half of that, so both together
// cover eight directions.
constexpr int crossWays = 4, crosses = 2;
constexpr float crossPace = 0.3f, crossPictureSeconds = 0.1f;

constexpr float tooNearToBlast = 80;
// Measured from the jellyfish's position for the right side; tick() mirrors x when the ship is on
// the left.
constexpr Vec2 pointer{72, -30}; // the tentacle that aims

constexpr Vec2 serialPosts[] = {{-100, -40}, {-32, -72}, {32, -72}, {100, -40}};
// Counted from the end of charging: the four shots leave after 0.6, 0.9, 1.2 and 1.5 seconds, and
// the act ends after 1.9.
constexpr float serialPause = 0.6f, serialInterval = 0.3f, serialEnd = 0.4f;

constexpr float leapTop = 10, divePace = 0.5f, diveEase = 2, floating = -219, submergedSeconds = 5.1f;
constexpr float emergeTop = -79, emergePace = 1, surface = 40; // the surface on the screen
constexpr int objectsAtDepth = 2;
constexpr float throwXs[] = {140, 340}, nearThrowXs[] = {165, 315};
constexpr std::uint32_t throwChance = 10, throwScatter = 100; // one in so many ticks; px to each side

constexpr float splitShare = 0.4f, gatherPace = 0.8f, shrinkPerSecond = 0.2f, smallSize = 0.8f;

// Growing from 0.8 to 1.2 at 0.4 per second takes about one second.
constexpr float swellPerSecond = 0.4f, swollenSize = 1.2f, riseTop = -40, sinkBottom = -469, deathPace = 0.7f,
                deathEase = 1.5f;

void play(soundfxtypes sound) {
    SoundControl::getInstance()->playSound(sound);
}

// As long as it is electric in the open.
void crackle(bool on) {
    // Separate from setElectric(), because the two don't coincide: in the rush, the leap and the
    // plunge it is electric without this sound.
    if (on)
        SoundControl::getInstance()->playSound(soundfxtypes::waterbosselecwater, false, true);
    else
        SoundControl::getInstance()->stopSound(soundfxtypes::waterbosselecwater);
}

}

WaterBoss_MainJellyfish::WaterBoss_MainJellyfish(WaterBoss& boss, Sprite& behind, Sprite& inFront, SpriteBatch& batch,
                                                 int z)
    : WaterBoss_Jellyfish(boss, boss.entSprite(), reddish),
      blast(inFront),
      splash(inFront),
      shadow(inFront.addSprite(jellyShadow[0])) {
    // config() hands back the z for the next user, so the serial shots have to be configured after
    // the crosses; getNextZ() then passes on theirs.
    z = crossShots.config(batch, jellyCrossShot[0], crossWays, crosses, z);
    for (const int picture : {1, 2})
        crossShots.insertShotAnimationFrame(jellyCrossShot[picture]);
    crossShots.setShotFrameTime(crossPictureSeconds);
    crossShots.setShotSpeed(crossPace);
    crossShots.setSeparationAngle(360 / float(crossWays));
    crossShots.setShotDieOnHit(false);
    crossShots.undoStretch();
    serialShots.config(batch, jellyChargeBall[0], std::size(serialPosts), z);

    // Filled depth by depth, so that object i has the depth i / objectsAtDepth and the place i %
    // objectsAtDepth. throwThings() counts on this order. The last depth goes into the layer in
    // front.
    for (int depth = 0; depth < WaterBoss_FlyingObject::numberOfDepths; depth++)
        for (int i = 0; i < objectsAtDepth; i++)
            thrown.push_back(std::make_unique<WaterBoss_FlyingObject>(
                depth == WaterBoss_FlyingObject::numberOfDepths - 1 ? inFront : behind, depth));
    shadow->setOpacity(shadowOpacity);
    shadow->setVisible(false);
}

// Resets the clock, which the timed acts compare with their spans, so act should not be set
// directly. It starts no movement: whoever calls it assigns way or turn as well, or tick() would
// find the previous run done and leave the new act at once.
void WaterBoss_MainJellyfish::begin(Act next) {
    act = next;
    clock = 0;
}

Size WaterBoss_MainJellyfish::bellSize() const {
    return jellyBell[0].size() * getSize();
}

// Without a ship it points straight down rather than being zero, so that there is still a
// direction to turn and rush in.
Vec2 WaterBoss_MainJellyfish::wayToShip() const {
    const BasicEntity* ship = boss.entTarget();
    return ship ? ship->getCollisionPosition() - getCollisionPosition(*sprite) : Vec2{0, -1};
}

// Lines up eight legs for the shadow while the jellyfish itself waits below. Each is 165 px wide
// and sinks 12.5, about 165.5 px long, and so takes 0.83 seconds; the whole way takes about 6.6.
void WaterBoss_MainJellyfish::spawn() {
    setPosition(below);
    behave(calm, Animation::rush);
    shadow->setPosition(shadowStart);
    shadow->setVisible(true);
    std::vector<Action> swaying;
    Vec2 place = shadowStart;
    for (int i = 0; i < sways; i++)
        for (const float x : swayXs) {
            // moveBy is relative, so place has to keep track of where the previous leg ends.
            const Vec2 leg{x - place.x, -swaySink};
            swaying.push_back(action::moveBy(leg.length() / 100 * swayPace, leg));
            place += leg;
        }
    way = shadow->run(action::sequence(std::move(swaying)));
    begin(Act::approaching);
}

// The act is handled first, then the split is checked, and only then are body and weapons updated,
// so that they already see what the act has just changed. Weapons are ticked in whatever act it
// is, which lets shots fly on after the act that fired them.
void WaterBoss_MainJellyfish::tick(float dt) {
    clock += dt;
    switch (act) {
    case Act::approaching:
        updateApproach();
        break;
    case Act::surfacing:
        if (way.done()) {
            setElectric(true);
            crackle(true);
            behave(attacking, Animation::spread);
            begin(Act::crackling);
        }
        break;
    case Act::crackling:
        if (clock > crackleSeconds) {
            setElectric(false);
            crackle(false);
            goToCorner(Animation::swim);
        }
        break;
    case Act::toCorner:
        if (way.done())
            aim();
        break;
    case Act::aiming:
        if (turn.done())
            rush();
        break;
    case Act::rushing:
        if (way.done())
            endRush();
        break;
    case Act::returning:
        if (way.done())
            drift();
        break;
    case Act::drifting:
        // One cross per tick, so both leave in the first two ticks of the drift. After that only
        // the turn is awaited, not the swim, which chooseAttack() cuts short.
        if (volleys < crosses)
            fireCross();
        else if (turn.done())
            chooseAttack();
        break;
    case Act::pointing:
        if (tentacles.poseIsTaken()) {
            // The blast starts at the tentacle's tip, so its direction is taken from there too.
            // With the ship at (-150, 60) from the jellyfish and a scale of 1, the tip is (-72,
            // -30) and the direction (-78, 90).
            const Vec2 tip{(wayToShip().x < 0 ? -pointer.x : pointer.x) * sprite->scaleX(), pointer.y};
            blast.start(position() + tip, wayToShip() - tip);
            begin(Act::blasting);
        }
        break;
    case Act::blasting:
        if (blast.isOver())
            goToCorner(Animation::lower);
        break;
    case Act::spreading:
        if (tentacles.poseIsTaken()) {
            for (int i = 0; i < serialShots.numberOfUnits(); i++)
                serialShots.getShotUnit(i).charge(position() + serialPosts[i]);
            serialShotsFired = 0;
            begin(Act::shooting);
        }
        break;
    case Act::shooting:
        updateSerialShots();
        break;
    case Act::leaping:
        if (way.done() && tentacles.poseIsTaken()) {
            way = leap(floating, divePace, [](const Action& fall) { return action::easeIn(fall, diveEase); });
            begin(Act::plunging);
        }
        break;
    case Act::plunging:
        // sinkBelow() stands first because it also fades the links, which has to go on while a
        // splash is still playing.
        if (!tentacles.sinkBelow(surface) && splash.isAvailable())
            splashUp(splashSeconds);
        if (way.done()) {
            crackle(true);
            begin(Act::submerged);
        }
        break;
    case Act::submerged:
        throwThings();
        if (clock > submergedSeconds) {
            way = swimTo({position().x, emergeTop}, emergePace);
            splashUp(lateSplashSeconds);
            setElectric(false);
            crackle(false);
            begin(Act::emerging);
        }
        break;
    case Act::emerging:
        tentacles.sinkBelow(surface);
        if (way.done())
            goToCorner(Animation::swim);
        break;
    case Act::gathering:
        if (way.done()) {
            // The order matters: setElectric(false) makes it vulnerable again, and
            // setVulnerable(false) has to undo that for the shrinking.
            setElectric(false);
            setVulnerable(false);
            begin(Act::shrinking);
        }
        break;
    case Act::shrinking:
        // The lower limit makes the size end at exactly smallSize, which the comparison below
        // needs.
        setSize(std::max(smallSize, getSize() - shrinkPerSecond * dt));
        if (getSize() == smallSize)
            begin(Act::shrunk);
        break;
    case Act::swelling:
        setSize(getSize() + swellPerSecond * dt);
        if (getSize() > swollenSize)
            turnOver();
        break;
    case Act::turningOver:
        if (way.done() && turn.done()) {
            way = leap(sinkBottom, deathPace, [](const Action& fall) { return action::easeOut(fall, deathEase); });
            begin(Act::sinking);
        }
        break;
    case Act::sinking:
        if (way.done())
            begin(Act::sunk);
        break;
    case Act::hidden:
    case Act::shrunk:
    case Act::sunk:
        break;
    }
    // Relies on the order of Act. The entrance can't be interrupted, and as gathering comes after
    // emerging, gather() isn't called again on the next tick.
    if (act >= Act::toCorner && act <= Act::emerging && boss.lifeShare() <= splitShare)
        gather();
    updateBody(dt);
    updateWeapons(dt);
}

void WaterBoss_MainJellyfish::updateApproach() {
    // 0 at the start of the shadow's way and 1 at its end. Halfway, at y = -210, it is 0.5, which
    // gives a scale of 1.05 by 0.8.
    const float near = std::max(0.0f, 1 - std::abs(shadowEnd - shadow->position().y) / shadowDepth);
    shadow->setScale(0.1f + 1.9f * near, 0.1f + 1.4f * near);
    const int step = wholeSteps(clock, shadowSeconds);
    // Flickers: even steps get an empty rectangle, odd ones a picture, and the picture's index
    // moves on after two steps.
    shadow->setTextureRect(step % 2 == 0 ? Rect{} : jellyShadow[std::size_t(step / 2) % std::size(jellyShadow)]);
    if (clock < way.duration() + lastCalm)
        return;
    shadow->setVisible(false);
    splashUp(splashSeconds);
    way = swimTo(middle, surfacePace);
    setTouchable(true);
    // It can already be touched but not yet hurt. The setElectric(false) that ends the crackling
    // lifts this.
    setVulnerable(false);
    begin(Act::surfacing);
}

void WaterBoss_MainJellyfish::splashUp(float pictureSeconds) {
    // At the height of below, wherever the jellyfish is; only x follows it.
    splash.play({position().x, below.y}, splashScale, 0, pictureSeconds);
    play(soundfxtypes::waterbossdive);
}

// Always to the one that lies opposite.
void WaterBoss_MainJellyfish::goToCorner(Animation animation) {
    behave(calm, animation);
    // From the middle at (240, -84) neither comparison holds, so it goes to the left and the
    // bottom, (72, -278).
    way = swimTo({position().x < 240 ? right : left, position().y < halfway ? top : bottom}, cornerPace);
    begin(Act::toCorner);
}

// Fixes the target before the turn, so the ship has a second to get out of the way. The starting
// point is kept for endRush().
void WaterBoss_MainJellyfish::aim() {
    aimedFrom = position();
    aimedAt = position() + wayToShip();
    // Rotation 0 is upright, so a ship straight above gives 90 - 90 = 0.
    turn = pivot->run(action::rotateTo(aimSeconds, 90 - angleOf(wayToShip()))); // with the top of its bell
    behave(calm, Animation::takeAim);
    setElectric(true);
    crackle(true);
    begin(Act::aiming);
}

void WaterBoss_MainJellyfish::rush() {
    way = swimTo(aimedAt, rushPace);
    behave(calm, Animation::rush);
    crackle(false);
    play(soundfxtypes::waterbossrush);
    begin(Act::rushing);
}

// A ship near the edge can draw it out of its field. Then it first swims back to where it aimed
// from, still electric; otherwise it drifts from where it is.
void WaterBoss_MainJellyfish::endRush() {
    behave(calm, Animation::flutter);
    const Vec2 here = position();
    if (here.x >= left && here.x <= right && here.y >= bottom && here.y <= top)
        return drift();
    way = swimTo(aimedFrom, rushPace);
    begin(Act::returning);
}

void WaterBoss_MainJellyfish::drift() {
    way = swimTo(middle, driftPace);
    turn = pivot->run(action::rotateTo(driftTurnSeconds, 0));
    setElectric(false);
    // Lets tick() fire the crosses again.
    volleys = 0;
    begin(Act::drifting);
}

void WaterBoss_MainJellyfish::fireCross() {
    if (volleys == 0)
        play(soundfxtypes::waterbossmultidirshot);
    // 360 / 8 = 45, so the first cross is turned by 0 degrees and the second by 45.
    crossShots.updateWayDirections(360 / float(crossWays * crosses) * float(volleys));
    crossShots.fire(position());
    ++volleys;
}

void WaterBoss_MainJellyfish::chooseAttack() {
    sprite->stopAllActions();
    const Vec2 toShip = wayToShip();
    const bool tooNear = std::abs(toShip.x) < tooNearToBlast;
    // When the ship is less than 80 px to the side, 1 + (0 or 1) leaves out the blast; otherwise
    // each of the three is equally likely. Without a ship x is 0, which counts as near.
    switch (tooNear ? 1 + randomBelow(2) : randomBelow(3)) {
    case 0:
        if (toShip.x < 0)
            behave(lookingLeft, Animation::pointLeft);
        else
            behave(lookingRight, Animation::pointRight);
        begin(Act::pointing);
        break;
    case 1:
        behave(attacking, Animation::spread);
        begin(Act::spreading);
        break;
    default:
        behave(attacking, Animation::dive);
        setElectric(true);
        way = leap(leapTop, divePace, [](const Action& rise) { return action::easeOut(rise, diveEase); });
        begin(Act::leaping);
    }
}

// Moves straight up or down to a height, with a time that follows from the distance: from -84 to
// 10 is 94 px, at 0.5 seconds for 100 px 0.47 seconds. The easing is a plain function pointer, so
// a lambda passed here can't capture anything.
ActionRun WaterBoss_MainJellyfish::leap(float height, float pace, Action (*ease)(const Action&)) {
    const float rise = height - position().y;
    return sprite->run(ease(action::moveBy(std::abs(rise) / 100 * pace, {0, rise})));
}

// All are charged together, and then fired one after the other.
void WaterBoss_MainJellyfish::updateSerialShots() {
    const float firstTime = WaterBoss_SerialShot::chargeSeconds() + serialPause;
    const int posts = serialShots.numberOfUnits();
    // At most one shot per tick. The count is both the index of the next shot and the number of
    // intervals to wait.
    if (serialShotsFired < posts && clock > firstTime + serialInterval * float(serialShotsFired)) {
        WaterBoss_SerialShot& shot = serialShots.getShotUnit(serialShotsFired++);
        if (const BasicEntity* ship = boss.entTarget())
            shot.fire(shot.position(), ship->getCollisionPosition());
        play(soundfxtypes::waterbosssershotr);
    }
    if (clock > firstTime + serialInterval * float(posts - 1) + serialEnd)
        goToCorner(Animation::swim);
}

// Far away to any side, at the ship's depth to one side and the other in turn.
void WaterBoss_MainJellyfish::throwThings() {
    for (int i = 0; i < int(thrown.size()); i++) {
        if (!thrown[std::size_t(i)]->isAvailable() || randomBelow(throwChance) != 0)
            continue;
        const int place = i % objectsAtDepth;
        // From -100 to 99, so a far object with x = 140 starts between 40 and 239.
        const float scatter = float(randomBelow(2 * throwScatter)) - float(throwScatter);
        if (i / objectsAtDepth == WaterBoss_FlyingObject::numberOfDepths - 1) {
            throwSide = -throwSide;
            thrown[std::size_t(i)]->play(nearThrowXs[place] + scatter, throwSide);
        } else {
            thrown[std::size_t(i)]->play(throwXs[place] + scatter, randomBelow(2) == 0 ? -1 : 1);
        }
    }
}

void WaterBoss_MainJellyfish::gather() {
    // Those already fired fly on; the ones from serialShotsFired onwards are removed.
    for (int i = serialShotsFired; i < serialShots.numberOfUnits(); i++)
        serialShots.getShotUnit(i).die();
    blast.stop();
    // Links that an interrupted dive has left faint get their full opacity back.
    tentacles.sinkBelow(sinkBottom); // nothing is
    behave(attacking, Animation::writhe);
    setElectric(true);
    crackle(false);
    // An unfinished turn would compete with the new one, which takes as long as the swim, so that
    // it arrives upright.
    pivot->stopAllActions();
    way = swimTo(middle, gatherPace);
    pivot->run(action::rotateTo(way.duration(), 0));
    PlayerShip::getInstance()->killAllShots();
    begin(Act::gathering);
}

void WaterBoss_MainJellyfish::vanish() {
    setVisible(false);
    setTouchable(false);
    begin(Act::hidden);
}

// It reappears where it vanished and at the size it had shrunk to. It isn't made touchable again.
void WaterBoss_MainJellyfish::comeBackToDie() {
    setVisible(true);
    behave(suffering, Animation::writhe);
    setElectric(true);
    begin(Act::swelling);
}

void WaterBoss_MainJellyfish::turnOver() {
    setSize(swollenSize);
    setElectric(false);
    behave(suffering, Animation::rush);
    way = leap(riseTop, deathPace, [](const Action& rise) { return action::easeIn(rise, deathEase); });
    // Rising and turning take equally long; it then sinks upside down.
    turn = pivot->run(action::rotateTo(way.duration(), -180));
    begin(Act::turningOver);
}

void WaterBoss_MainJellyfish::updateWeapons(float dt) {
    crossShots.tick(dt);
    serialShots.tick(dt);
    blast.tick(dt);
    splash.tick(dt);
    for (const auto& object : thrown)
        object->tick(dt);
}
