/*
 * Gives the left arm its attacks with a gun and, after the weapon change, with a pair of
 * chopsticks. The attack methods pick a table from Motions, begin() does what its cues call for,
 * and tick() does what lasts: firing volleys, waiting for the charged ball, timing the flash and
 * letting the sticks grow. Gun, flash and sticks hang on the hand and turn with it, while the
 * shots, the ball and the loose gun are set up in the batch. Shots and ball are ticked whatever
 * the arm is doing, so those in flight go on after a motion ends.
 */
#include "MetropolisBoss_LeftArm.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_metropolisenemies2.h"

#include <algorithm>

namespace {

using namespace sheets::metropolisenemies2;

// Pace of the gun's shots (seconds for 100 px), seconds between two volleys and for charging a ball.
struct Tuning {
    float shotSpeed, interval, chargeSeconds;
};
constexpr ByDifficulty<Tuning> tuning = {{0.7f, 1.25f, 2}, {0.7f, 1.25f, 2}, {0.6f, 1, 1.5f}, {0.5f, 1, 1.5f}};

constexpr Vec2 gunPlace{80, 15}, gunMuzzle{14.5f, 14.5f}, tornGripPlace{95, -21.5f};
constexpr Rect gunBody{0, 0, 125, 30};
constexpr float flashScale = 1.111111f, flashStep = 0.15f;
constexpr int flashSteps = 3;
constexpr int ways = 3, shotsPerWay = 3;
constexpr float wayAngle = 30, volleyAngles[] = {180, 205, 180, 155};

constexpr float ballSpeed = 0.5f, ballScale = 2, ballBody = 27;

constexpr Vec2 stickPlaces[] = {{63, 37.5f}, {63, 55.5f}};
constexpr float growSeconds = 1.5f, stickInset = 5;
constexpr float openAngle = 15, openSeconds = 0.5f, closeSeconds = 0.2f;

// Where the ship can be picked at: by its height a pose for the near end, and one for ten columns farther away. Upper
// arm and forearm.
struct Reach {
    Vec2 near, far;
};
constexpr Reach reaches[] = {{{126, 32}, {55, 90}},   {{129, 33}, {48, 100}}, {{130, 35}, {50, 100}},
                             {{131, 37}, {55, 106}},  {{132, 39}, {60, 110}}, {{133, 40}, {65, 114}},
                             {{134, 41}, {69, 119}},  {{135, 44}, {74, 124}}, {{136, 46}, {78, 128}},
                             {{137, 48}, {82, 132}},  {{138, 50}, {85, 135}}, {{140, 53}, {88, 138}},
                             {{141, 56}, {100, 130}}, {{150, 54}, {99, 133}}};
// The fourteen rows start at -45, and the last one begins at -45 + 13 * 20 = 215. A target at 252
// or farther right counts as column 9.
constexpr float lowestRow = -45, rowHeight = 20, columnWidth = 28, lastColumn = 9, pickPace = 0.2f;

constexpr float highTarget = 160, middleTarget = 123; // from there on up it aims higher

}

MetropolisBoss_ChargeShot::MetropolisBoss_ChargeShot(std::shared_ptr<Sprite> ownSprite)
    : StraightShotUnit(std::move(ownSprite)) {
    addShotFrame(robotChargeShot[1]);
    addShotFrame(robotChargeShot[2]);
    setFrameTime(0.08f);
    willDieOnHit(false);
}

void MetropolisBoss_ChargeShot::charge(Vec2 from) {
    const float seconds = tuning.now().chargeSeconds;
    released = false;
    // The ball stays at the muzzle for the charge, then flies 500 to the left in 5 * 0.5 = 2.5
    // seconds. It grows during the same charge, so it reaches its full scale of 2 just when it is
    // released.
    takeOff(from, thenDie(action::sequence({action::delay(seconds), action::call(*this, [this] { release(); }),
                                            action::moveBy(5 * ballSpeed, {-500, 0})})));
    sprite->setScale(0);
    sprite->run(action::scaleTo(seconds, ballScale));
    SoundControl::getInstance()->playSound(soundfxtypes::metbosschshotc);
}

void MetropolisBoss_ChargeShot::release() {
    // The arm's tick() waits for the release to go on to the recoil, at which the boss jumps back.
    released = true;
    SoundControl::getInstance()->playSound(soundfxtypes::metbosschshotr);
}

void MetropolisBoss_ChargeShot::cancel() {
    // A released ball flies on. This matters because rest() also calls here at the end of each
    // motion.
    if (isFired() && !released)
        die();
}

void MetropolisBoss_ChargeShot::tick(float dt, Vec2 centre) {
    StraightShotUnit::tick(dt, centre);
    // The area follows the scale: 27 * 2 = 54 for a full ball, and nothing at the start.
    const float side = ballBody * sprite->scaleY();
    setCollisionSize({side, side});
}

struct MetropolisBoss_LeftArm::Motions {
    // The empty pose in the middle keeps the limbs where they are. In the balls below, that step
    // lasts until tick() sees the ball released.
    static constexpr Step fans[] = {{{{110, 80, -10}}}, {{}, 5, Cue::fires}, {{{80, 20, 0}}}};
    // By how high the target is.
    static constexpr Step balls[][3] = {
        {{{{120, 90, -30}}}, {{}, untilTold, Cue::charges}, {{{keep, 110, keep}}, 0, Cue::recoils}},
        {{{{110, 80, -10}}}, {{}, untilTold, Cue::charges}, {{{keep, 120, keep}}, 0, Cue::recoils}},
        {{{{100, 50, 30}}}, {{}, untilTold, Cue::charges}, {{{keep, 90, keep}}, 0, Cue::recoils}}};
    static constexpr Step change[] = {{{{105, 100, -5}, {0.15f, 0.15f, 0.25f}}}, {{}, 3, Cue::dropsWeapon},
                                      {{{70, 90, keep}, {0.45f, 0.45f, 0.45f}}}, {{{80, 130, -5}}, 0, Cue::takesWeapon},
                                      {{}, growSeconds, Cue::growsWeapon},       {{{130, 20, 0}}}};
    // The pose of the bite isn't known here; begin() supplies it from pick.
    static constexpr Step picking[] = {
        {{{70, 80, 0}, {0.2f, 0.2f, 0.25f}}, 1.5f, Cue::opens}, {{}, 1, Cue::bites}, {{{80, 60, 0}}}};
    static constexpr Step lunge[] = {{{{80, 170, 0}, {0.15f, 0.25f, 0.25f}}, 1},
                                     {{{100, 80, 0}, {0.2f, 0.2f, 0.2f}}, 0.5f, Cue::lunges},
                                     {{{70, 90, 0}, {0.2f, 0.25f, 0.15f}}}};
    static constexpr Look look{{-5, 90}, 0.9f, 3, robotLeftHand, {{{110, 40}, {95, 50}, {90, 60}, {85, 70}}}, change};
};

MetropolisBoss_LeftArm::MetropolisBoss_LeftArm(Sprite& robot, SpriteBatch& batch, int z, bool& shielded)
    : MetropolisBoss_Arm(robot, Motions::look, shielded),
      gun(hand->addSprite(robotGun, -1)),
      flash(gun->addSprite(robotGunFlash[0])),
      nextZ(z) {
    gun->setPosition(gunPlace);
    gun->setRotation(180);
    flash->setPosition(gunMuzzle);
    flash->setScale(flashScale);
    flash->setVisible(false);
    for (std::size_t i = 0; i < sticks.size(); i++) {
        sticks[i] = hand->addSprite(robotChopstick[0], -1);
        // Anchored at one end, so that a stick grows away from the hand when its picture widens.
        sticks[i]->setAnchor({0, 0.5f});
        sticks[i]->setPosition(stickPlaces[i]);
        sticks[i]->setFlipY(true);
        sticks[i]->setVisible(false);
    }
    // Shots, ball and loose gun take their z numbers one after another, and the boss goes on from
    // what is left in nextZ.
    nextZ = shots.config(batch, robotGunShot[0], ways, shotsPerWay, nextZ);
    shots.insertShotAnimationFrame(robotGunShot[1]);
    shots.insertShotAnimationFrame(robotGunShot[2]);
    shots.setShotFrameTime(0.2f);
    shots.setShotDieOnHit(false);
    shots.setSeparationAngle(wayAngle);
    shots.setShotSpeed(tuning.now().shotSpeed);
    shots.setInterval(tuning.now().interval);
    nextZ = ball.config(batch, robotChargeShot[0], 1, nextZ);
    looseGun = batch.addSprite(robotGun, nextZ++);
    looseGun->addSprite(robotGunTornGrip)->setPosition(tornGripPlace);
    looseGun->setVisible(false);
}

void MetropolisBoss_LeftArm::attackFromAfar() {
    if (isPicking())
        play(Motions::lunge);
    else
        play(Motions::fans);
}

void MetropolisBoss_LeftArm::attackFromNear(Vec2 target) {
    if (isPicking())
        pickAt(target);
    else
        play(Motions::balls[target.y > highTarget ? 0 : target.y > middleTarget ? 1 : 2]);
}

void MetropolisBoss_LeftArm::pickAt(Vec2 target) {
    // A target at {100, 50} is in row int(95 / 20) = 4 and column 3. The upper arm turns to 132 +
    // (60 - 132) / 10 * 3 = 110.4 degrees, the forearm to 39 + (110 - 39) / 10 * 3 = 60.3. Targets
    // above or below the table use its last or first row.
    const int row = std::clamp(int((target.y - lowestRow) / rowHeight), 0, int(std::size(reaches)) - 1);
    const float column = std::min(std::floor(target.x / columnWidth), lastColumn);
    const Reach& reach = reaches[row];
    const Vec2 degrees = reach.near + (reach.far - reach.near) / 10 * column;
    // Kept until the bite, at least 1.5 seconds later, so the ship can still leave the chosen
    // place.
    pick = {{degrees.x, degrees.y, keep}, {pickPace, pickPace, pickPace}};
    play(Motions::picking);
}

void MetropolisBoss_LeftArm::rest() {
    ball.getShotUnit(0).cancel();
    MetropolisBoss_Arm::rest();
}

void MetropolisBoss_LeftArm::begin(Cue cue) {
    auto& sound = *SoundControl::getInstance();
    switch (cue) {
    case Cue::fires:
        volley = 0;
        break;
    case Cue::charges:
        ball.getShotUnit(0).charge(muzzle());
        break;
    case Cue::recoils:
        showFlash();
        break;
    case Cue::dropsWeapon:
        // From here on addImpactAreas() leaves the gun out too; its place still serves as the
        // start for the loose one.
        gun->setVisible(false);
        openHand(true);
        throwAway(*gun, *looseGun);
        break;
    case Cue::takesWeapon:
        openHand(false);
        break;
    case Cue::opens:
        turnSticks(openAngle, openSeconds);
        break;
    case Cue::bites:
        moveLimbs(pick);
        turnSticks(0, closeSeconds);
        sound.playSound(soundfxtypes::metbosshashiatt);
        break;
    case Cue::lunges:
        sound.playSound(soundfxtypes::metbosshashiatt);
        break;
    default:
        break;
    }
}

void MetropolisBoss_LeftArm::turnSticks(float degrees, float seconds) {
    for (const auto& stick : sticks) {
        stick->stopAllActions();
        stick->run(action::rotateTo(seconds, stick == sticks[0] ? degrees : -degrees));
    }
}

Vec2 MetropolisBoss_LeftArm::muzzle() const {
    // The loose gun lies directly in the batch, so its parent gives the coordinates in which the
    // shots start.
    return looseGun->parent()->toLocal(gun->toWorld(gunMuzzle));
}

void MetropolisBoss_LeftArm::showFlash() {
    flashClock = 0;
    flash->setVisible(true);
}

void MetropolisBoss_LeftArm::fireGun() {
    shots.updateWayDirections(volleyAngles[volley]);
    if (!shots.fire(muzzle()))
        return;
    // Moved on only after a volley was fired, so that no angle is skipped: 180, 205, 180, 155 and
    // again.
    volley = (volley + 1) % int(std::size(volleyAngles));
    showFlash();
    SoundControl::getInstance()->playSound(soundfxtypes::metbossgunshot);
}

void MetropolisBoss_LeftArm::tick(float dt) {
    // First, since it may begin the next step, and the cues are asked afterwards.
    MetropolisBoss_Arm::tick(dt);
    if (getCue() == Cue::fires && shots.canFire())
        fireGun();
    if (getCue() == Cue::charges && ball.getShotUnit(0).isReleased())
        nextStep();
    shots.tick(dt);
    ball.tick(dt);

    flashClock += dt;
    // Three steps of 0.15 seconds show pictures 0, 1 and 0; after 0.45 the flash is hidden.
    const int flashFrame = wholeSteps(flashClock, flashStep);
    flash->setTextureRect(robotGunFlash[flashFrame % 2]);
    if (flashFrame >= flashSteps)
        flash->setVisible(false);

    const bool growing = getCue() == Cue::growsWeapon;
    for (const auto& stick : sticks) {
        Rect picture = robotChopstick[isHitNow() ? 1 : 0];
        if (growing) {
            stick->setVisible(true);
            // After 0.75 of the 1.5 seconds half the picture shows. The step can't end by itself
            // before 1.5, so the sticks reach their full width.
            picture.width *= std::min(clock / growSeconds, 1.0f);
        }
        stick->setTextureRect(picture);
    }
}

void MetropolisBoss_LeftArm::addImpactAreas() {
    MetropolisBoss_Arm::addImpactAreas();
    if (gun->visible())
        addTurningBox(*gun, gunBody, collidableareatypes::enemy);
    // A stick of width 30 gives a box from 5 to 25; at 10 or less nothing would be left between
    // the insets.
    for (const auto& stick : sticks)
        if (const Size size = stick->contentSize(); stick->visible() && size.width > 2 * stickInset)
            addTurningBox(*stick, {stickInset, 0, size.width - 2 * stickInset, size.height},
                          collidableareatypes::enemy);
}

void MetropolisBoss_LeftArm::showHit(bool hit) {
    MetropolisBoss_Arm::showHit(hit);
    // The sticks aren't coloured here; tick() gives them their hit picture.
    gun->setColor(hit ? colors::red : colors::white);
}
