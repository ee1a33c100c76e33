/*
 * Gives the battleship its five kinds of guns on top of one common life cycle. The ship arms and
 * disarms them; the common tick wakes a gun when it is armed and on the screen, lets it act while
 * it is armed and alive, and puts it to sleep when it is disarmed and out of sight. The kinds fill
 * in wakeUp, tickActive, rest and their collision areas. Both disarming and death go through rest,
 * so whatever a gun has switched on must be switched off there. Shots belong to the batch and go
 * on without their gun.
 */
#include "BattleshipWeapons.h"

#include "ByDifficulty.h"
#include "PlayerShip.h"
#include "Random.h"
#include "SoundControl.h"
#include "Steps.h"
#include "Unstretched.h"
#include "sheet_water_a.h"

#include <algorithm>
#include <cmath>
#include <span>

namespace {

using namespace sheets::water_a;

// The hull is drawn at double size and its children with it; half size makes up for that.
constexpr float hullScale = 2, ownScale = 1 / hullScale; // guns are as large as their pictures
constexpr int aboveHull = 10;                            // z
constexpr int cannonHealth = 2, thrusterHealth = 4, laserHealth = 2, blasterHealth = 3, attractorHealth = 5;

constexpr std::span<const Rect> cannonPictures[] = {bshipCannon1, bshipCannon2, bshipCannon3}; // by barrels
// The first picture of a cannon points to 30 degrees, each further one 30 degrees on, before the
// gun itself is turned.
constexpr float firstPreset = 30, presetStep = 30;
constexpr float barrelSpread[] = {0, 60, 45};
constexpr Vec2 cannonBodyShare{0.8f, 0.9f};
constexpr int volleys = 3;
struct CannonShots {
    float pace, interval; // s per 100 px, s
};
constexpr ByDifficulty<CannonShots> cannonShots = {{}, {1, 3.5f}, {0.8f, 3}, {0.7f, 2.5f}};
constexpr Color cannonWreck{50, 50, 50};

constexpr float thrusterScale = 0.6923f * ownScale;
constexpr Size thrusterBody{44.31f, 36}, thrusterWreckBody{44.31f, 27.69f};
constexpr float thrusterPause = 2, flameSeconds = 1.5f, flameLength = 8, flameFrameSeconds = 0.08f;

constexpr Size laserBody{23, 13}, laserWreckBody{11.5f, 6.5f};
// Read with the number of the phase, so it must keep the order of the phases. A whole round takes
// 2 + 1 + 2 = 5 s.
constexpr float laserSeconds[] = {2, 1, 2}; // by phase
constexpr float secondsPerSweepTurn = 4.5f;
constexpr Vec2 orbPlace{0, 19.7f}, beamRoot{4.5f, 6.3f};
constexpr float chargedOrbScale = 1.3f, orbGrowth = 2; // per second of the charge
constexpr float orbBlinkSeconds = 0.05f, flickerSeconds = 0.1f;
constexpr std::uint8_t orbOpacity = 150;
constexpr float beamWidth = 0.8f, beamLength = 4.8f;

constexpr float blasterPause = 1, blasterCharge = 0.3f, boltPace = 1;
constexpr Vec2 blasterMuzzle{52, 11}, boltLead{15, 0};
constexpr float boltSeconds = blasterPause + blasterCharge, boltFade = 0.2f; // it flies until the next one
constexpr float glowScales[] = {0.55f, 1}, glowStepSeconds = 0.05f;

constexpr Size attractorBody{42.5f, 30};
constexpr Vec2 ringPlace{42.5f, 45};
constexpr float attraction = 0.7f, coilFrameSeconds = 0.08f;
constexpr float ringSeconds = 1, smallRing = 0.5f, largeRing = 2;
constexpr std::uint8_t ringOpacity = 150;

}

std::unique_ptr<BattleshipWeapon> BattleshipWeapon::create(SpriteBatch& batch, int z, Sprite& hull,
                                                           const BattleshipGun& gun) {
    // The attractor is the default, so that every path returns a gun; a new kind without a case of
    // its own would become an attractor.
    switch (gun.kind) {
    case BattleshipGun::Kind::cannon:
        return std::make_unique<BattleshipCannon>(batch, z, hull, gun);
    case BattleshipGun::Kind::thruster:
        return std::make_unique<BattleshipThruster>(batch, z, hull, gun);
    case BattleshipGun::Kind::laser:
        return std::make_unique<BattleshipLaser>(batch, z, hull, gun);
    case BattleshipGun::Kind::blaster:
        return std::make_unique<BattleshipBlaster>(batch, z, hull, gun);
    default:
        return std::make_unique<BattleshipAttractor>(batch, z, hull, gun);
    }
}

BattleshipWeapon::BattleshipWeapon(SpriteBatch& batch, int z, Sprite& hull, const BattleshipGun& gun)
    : Enemy(batch, z),
      shotBatch(batch),
      startsReady(gun.isReady),
      wreckIsMirrored(gun.mirroredWreck) {
    // As a child of the hull the gun rides along with it, and its place and angle are those of the
    // table.
    hull.addChild(sprite, aboveHull);
    sprite->setPosition(gun.place);
    // Degrees in the table run against the sprite's rotation. A gun at 180 gets -180, and
    // tickActive of the cannon then finds 90 + 180 = 270, straight down, as its upright.
    sprite->setRotation(-gun.degrees);
    sprite->setScale(ownScale);
    isLockable(false);
    setReward(rewards::enemy);
}

Size BattleshipWeapon::entSize() const {
    // The sprite's own scale leaves out that of the hull: a picture 40 px wide at half size counts
    // 20, times 2 is 40 again.
    return sprite->scaledSize() * hullScale;
}

void BattleshipWeapon::disarm() {
    // It stays awake for now, so that it doesn't turn into air before the player's eyes; tick puts
    // it to sleep once it is out of sight.
    armed = false;
    isLockable(false);
    rest();
}

void BattleshipWeapon::tick(float dt) {
    if (getColor() == colors::red) // a hit shows for one tick
        setColor(colors::white);
    // Comes before the question whether the gun is awake, because shots fly on after it has gone
    // to sleep.
    tickShots(dt);
    const bool seen = isOnscreen();
    // Happens once for each waking. An armed gun that leaves the screen stays awake and goes on
    // ticking, which is why the kinds ask again whether they are seen before they shoot or sound.
    if (armed && seen && !awake) {
        awake = true;
        isValidForImpact(true);
        wakeUp();
    }
    if (!awake)
        return;
    if (armed && getHealth() > 0) {
        isLockable(seen);
        tickActive(dt);
    }
    // Entered for wrecks and disarmed guns as well, as long as they are awake.
    addEnemyCollisionRect();
    if (!armed && !seen) {
        awake = false;
        isValidForImpact(false);
    }
}

hitstyle BattleshipWeapon::isHit(int power) {
    // Wrecks still stop shots, but can't be hurt or destroyed a second time.
    return getHealth() > 0 ? Enemy::isHit(power) : hitstyle::ineffective;
}

void BattleshipWeapon::playDeath() {
    // Keeps the wreck solid.
    isValidForImpact(true);
    isLockable(false);
    sprite->setFlipX(wreckIsMirrored);
    // An empty size means that the wreck is as large as the gun was.
    if (wreckSize != Size{})
        setCollisionSize(wreckSize);
    // Comes while the health is already used up, so rest must leave the picture of the wreck
    // alone.
    rest();
}

BattleshipCannon::BattleshipCannon(SpriteBatch& batch, int z, Sprite& hull, const BattleshipGun& gun)
    : BattleshipWeapon(batch, z, hull, gun) {
    // Must be 1 to 3: it picks both the pictures and the spread between the shots.
    const int barrels = gun.numberOfBarrels;
    for (const Rect& picture : cannonPictures[barrels - 1])
        insertAnimationFrame(picture);
    const Size size = frames.front().size();
    // The gun turns about a point 1 px above the middle of its first picture.
    sprite->setAnchor({0.5f, 0.5f + 1 / size.height});
    setBodySize({size.width * cannonBodyShare.x, size.height * cannonBodyShare.y});
    nextZ = fan.config(batch, bshipCannonShot[0], barrels, volleys, nextZ);
    fan.insertShotAnimationFrame(bshipCannonShot[1]);
    fan.setSeparationAngle(barrelSpread[barrels - 1]);
    const CannonShots usual = cannonShots.now();
    // A pace of its own above 0 decides for both values: the gun's interval is then used too, and
    // neither comes from the difficulty.
    fan.setShotSpeed(gun.shotPace > 0 ? gun.shotPace : usual.pace);
    fan.setInterval(gun.shotPace > 0 ? gun.shotInterval : usual.interval);
    setHealth(cannonHealth);
}

void BattleshipCannon::tickActive(float) {
    if (!entTarget() || !isOnscreen())
        return;
    // The nearest of its pictures, counted from the one that points straight away from the hull.
    const float upright = 90 - sprite->rotation();
    const float aim = angleOf(entTarget()->getCollisionPosition() - getCollisionPosition());
    const int middle = int(frames.size()) / 2;
    // The remainder brings the difference into -180 to 180 degrees, so a target at -90 and an
    // upright of 270 count as the same way. For a target at 240 degrees the difference is -30, one
    // picture before the middle. Targets beyond the last picture get the last one.
    const int turned = int(std::lround(std::remainder(aim - upright, 360.0f) / presetStep));
    frameIndex = middle + std::clamp(turned, -middle, middle);
    sprite->setTextureRect(frames[std::size_t(frameIndex)]);
    if (!fan.canFire())
        return;
    // Shots follow the picture and not the exact aim. With five pictures, index 1 on a gun turned
    // by -180 gives 30 + 30 + 180 = 240 degrees.
    const float degrees = firstPreset + presetStep * float(frameIndex) - sprite->rotation();
    const Vec2 way = unitVector(degrees);
    const Size size = sprite->contentSize();
    fan.updateWayDirections(degrees);
    // They start half a picture from the gun's place in the direction of fire, converted to the
    // batch, where they live.
    fan.fire(shotBatch.toLocal(sprite->worldPosition()) + Vec2{way.x * size.width, way.y * size.height} / 2);
}

void BattleshipCannon::setColor(Color color) {
    // The common tick paints a hit gun white again; this keeps a wreck dark all the same.
    BattleshipWeapon::setColor(getHealth() > 0 ? color : cannonWreck);
}

void BattleshipCannon::playDeath() {
    BattleshipWeapon::playDeath();
    setColor(cannonWreck);
}

BattleshipThruster::BattleshipThruster(SpriteBatch& batch, int z, Sprite& hull, const BattleshipGun& gun)
    : BattleshipWeapon(batch, z, hull, gun) {
    insertAnimationFrame(bshipThruster);
    // The number of the wreck picture counts from 1.
    setDeadFrame(bshipThrusterWreck[gun.wreckPicture - 1]);
    setBodySize(thrusterBody);
    wreckSize = thrusterWreckBody;
    // Replaces the half size set by the common constructor; the hull's scale is already worked in.
    sprite->setScale(thrusterScale);
    flame = sprite->addSprite(bshipThrusterFlame[0]);
    // Held by the middle of its upper edge, so that stretching it eightfold makes it grow away
    // from the nozzle.
    flame->setAnchor({0.5f, 1});
    flame->setPosition(bshipThruster.width / 2, 0);
    flame->setScaleY(flameLength);
    flame->setVisible(false);
    setHealth(thrusterHealth);
}

void BattleshipThruster::wakeUp() {
    if (startsReady)
        setFlame(true);
}

void BattleshipThruster::rest() {
    // The sound is stopped by its kind and not by its gun, so a thruster that isn't burning
    // mustn't touch it.
    if (flame->visible())
        setFlame(false);
}

void BattleshipThruster::setFlame(bool burns) {
    // Pause and flame are both timed from here: 2 s off, 1.5 s on.
    clock = 0;
    flame->setVisible(burns);
    // Stopping doesn't ask whether the gun is seen, as it may have left the screen while burning.
    if (!burns)
        SoundControl::getInstance()->stopSound(soundfxtypes::waterbshipthruster);
    else if (isOnscreen())
        SoundControl::getInstance()->playSound(soundfxtypes::waterbshipthruster, false, true);
}

void BattleshipThruster::tickActive(float dt) {
    clock += dt;
    if (clock >= (flame->visible() ? flameSeconds : thrusterPause))
        setFlame(!flame->visible());
    flame->setTextureRect(bshipThrusterFlame[wholeSteps(clock, flameFrameSeconds) % 2]);
}

void BattleshipThruster::addEnemyCollisionRect() {
    // Takes the place of the common area: the body is entered as a weak point, the flame as a box
    // of its own, and just while it burns.
    setCollisionCenter(getCollisionPosition());
    addImpactArea(collidableareatypes::weakPointPart);
    if (flame->visible())
        addImpactBox(*flame, {0, 0, bshipThrusterFlame[0].width, bshipThrusterFlame[0].height},
                     collidableareatypes::enemy);
}

BattleshipLaser::BattleshipLaser(SpriteBatch& batch, int z, Sprite& hull, const BattleshipGun& gun)
    : BattleshipWeapon(batch, z, hull, gun) {
    insertAnimationFrame(bshipLaser[0]);
    setDeadFrame(bshipLaserWreck[0]);
    setBodySize(laserBody);
    wreckSize = laserWreckBody;
    // An empty sprite that carries orb and beam, so that they sweep while the gun itself stands
    // still.
    pivot = sprite->addSprite({});
    pivot->setPosition(bshipLaser[0].width / 2, 0);
    orb = pivot->addSprite(bshipLaserOrb[0]);
    orb->setPosition(orbPlace);
    orb->setOpacity(orbOpacity);
    orb->setVisible(false);
    beam = orb->addSprite(bshipLaserBeam);
    beam->setAnchor({0.5f, 0});
    beam->setPosition(beamRoot);
    beam->setScale(beamWidth, beamLength);
    beam->setVisible(false);

    // Time for one way from end to end: a sweep of 10 degrees covers 20, which takes 20 / 360 x
    // 4.5 = 0.25 s. The pivot starts at one end, so turning by twice the sweep and back keeps it
    // centred.
    const float seconds = 2 * gun.sweepDegrees / 360 * secondsPerSweepTurn;
    pivot->setRotation(gun.sweepDegrees);
    pivot->run(action::repeatForever(action::sequence(
        {action::rotateBy(seconds, -2 * gun.sweepDegrees), action::rotateBy(seconds, 2 * gun.sweepDegrees)})));
    setHealth(laserHealth);
}

void BattleshipLaser::wakeUp() {
    orb->setVisible(true);
    begin(Phase::idle);
}

void BattleshipLaser::rest() {
    // Going idle first ends beam and sound, if it was firing.
    begin(Phase::idle);
    orb->setVisible(false);
}

void BattleshipLaser::begin(Phase next) {
    SoundControl& sound = *SoundControl::getInstance();
    // Asked before the phase changes, since the sound belongs to the phase that ends.
    if (phase == Phase::firing)
        sound.stopSound(soundfxtypes::waterbshiplaser);
    phase = next;
    clock = 0;
    orb->setTextureRect(bshipLaserOrb[0]);
    orb->setScale(phase == Phase::idle ? 1 : chargedOrbScale);
    orb->setOpacity(orbOpacity);
    beam->setVisible(phase == Phase::firing);
    // A destroyed laser gets here through rest, and its wreck mustn't be painted over.
    if (getHealth() > 0)
        sprite->setTextureRect(bshipLaser[0]);
    if (phase == Phase::firing && isOnscreen())
        sound.playSound(soundfxtypes::waterbshiplaser, false, true);
}

void BattleshipLaser::tickActive(float dt) {
    if (!isOnscreen())
        return begin(Phase::idle); // who can't see it can't dodge its beam
    clock += dt;
    // Firing is the last phase and leads back to idle; the others lead to the next number.
    if (clock >= laserSeconds[int(phase)])
        begin(phase == Phase::firing ? Phase::idle : Phase(int(phase) + 1));
    if (phase == Phase::charging) { // a warning that nobody can miss
        // Blinks by swapping in an empty picture every 0.05 s, while the orb grows from 1.3 to
        // about 3.3 within the second.
        orb->setTextureRect(wholeSteps(clock, orbBlinkSeconds) % 2 == 0 ? bshipLaserOrb[1] : Rect{});
        orb->setScale(chargedOrbScale + orbGrowth * clock);
        orb->setOpacity(255);
    }
    // The flicker clock moves on just while firing, because the second test isn't reached
    // otherwise.
    if (phase != Phase::firing || !stepIsOver(flickerClock, dt, flickerSeconds))
        return;
    // Gives a width of 0.8 to 1.38 and, below, an opacity of 100 to 199, new every 0.1 s.
    beam->setScaleX(beamWidth + float(randomBelow(59)) / 100);
    beam->setOpacity(std::uint8_t(100 + randomBelow(100)));
    flickerStep = 1 - flickerStep;
    sprite->setTextureRect(bshipLaser[1 + flickerStep]);
    orb->setTextureRect(bshipLaserOrb[flickerStep]);
}

void BattleshipLaser::addEnemyCollisionRect() {
    BattleshipWeapon::addEnemyCollisionRect();
    if (!beam->visible())
        return;
    // Entered twice, as a shot and as something that harms enemies: the beam spares neither side.
    addTurningBox(*beam, collidableareatypes::enemyShot);
    addTurningBox(*beam, collidableareatypes::harmfulToEnemies);
}

BattleshipBlaster::BattleshipBlaster(SpriteBatch& batch, int z, Sprite& hull, const BattleshipGun& gun)
    : BattleshipWeapon(batch, z, hull, gun) {
    insertAnimationFrame(bshipBlaster);
    setDeadFrame(bshipBlasterWreck);
    sprite->setAnchor({0, 0.5f});
    sprite->setFlipY(gun.isUpsideDown);
    glow = sprite->addSprite(bshipBlasterGlow);
    glow->setPosition(blasterMuzzle);
    glow->setVisible(false);
    nextZ = bolt.config(batch, bshipBlasterShot, 1, nextZ);
    bolt.setNormalizedDirection({1, 0});
    bolt.setShotSpeed(boltPace);
    // With the pause already behind it, such a gun begins to glow as soon as it is awake and fires
    // 0.3 s later.
    if (startsReady)
        clock = blasterPause;
    setHealth(blasterHealth);
}

void BattleshipBlaster::rest() {
    // Puts out the glow alone; a bolt on its way fades by itself.
    glow->setVisible(false);
}

void BattleshipBlaster::tickActive(float dt) {
    clock += dt;
    // Dark for the first second, then flickering between two sizes for 0.3 s as a warning, then
    // the shot.
    glow->setVisible(clock >= blasterPause);
    glow->setScale(glowScales[wholeSteps(clock, glowStepSeconds) % 2]);
    if (clock < blasterPause + blasterCharge)
        return;
    clock = 0;
    glow->setVisible(false);
    // There is a single bolt, so the old one has to go before the next is fired; unit 0 is then
    // the new one.
    bolt.killShotsOnscreen();
    bolt.fire(shotBatch.toLocal(glow->worldPosition()) + boltLead);
    StraightShotUnit& unit = bolt.getShotUnit(0);
    // 1.1 s of flight and 0.2 s of fading make 1.3 s, exactly the time until the next shot.
    unit.shotSprite()->run(action::sequence({action::delay(boltSeconds - boltFade), action::fadeOut(boltFade),
                                             action::call(unit, [&unit] { unit.die(); })}));
    if (isOnscreen())
        SoundControl::getInstance()->playSound(soundfxtypes::waterbshipblaster);
}

void BattleshipBlaster::addEnemyCollisionRect() {
    // The sprite is held by its left edge, so the middle of the body lies half a picture further
    // right.
    setCollisionCenter(getCollisionPosition() + Vec2{bshipBlaster.width / 2, 0});
    addImpactArea(collidableareatypes::enemy);
}

BattleshipAttractor::BattleshipAttractor(SpriteBatch& batch, int z, Sprite& hull, const BattleshipGun& gun)
    : BattleshipWeapon(batch, z, hull, gun) {
    for (const Rect& picture : bshipAttractor)
        insertAnimationFrame(picture);
    setFrameTime(coilFrameSeconds);
    setDeadFrame(bshipAttractorWreck);
    setBodySize(attractorBody);
    for (auto& ring : rings) {
        ring = sprite->addSprite(bshipAttractorRing);
        ring->setPosition(ringPlace);
        ring->setVisible(false);
    }
    setHealth(attractorHealth);
}

// One ring after the other, each growing until it has faded.
void BattleshipAttractor::wakeUp() {
    const float width = unstretched();
    // The two steps of no duration set size and opacity back, so that each repetition starts small
    // and visible again.
    const Action grow = action::sequence(
        {action::scaleTo(0, smallRing * width, smallRing), action::fadeTo(0, ringOpacity),
         action::together({action::scaleTo(ringSeconds, largeRing * width, largeRing), action::fadeOut(ringSeconds)})});
    // The delays spread the starts evenly over one second, the length of a round: of n rings,
    // number i starts i / n s late.
    for (std::size_t i = 0; i < rings.size(); i++)
        rings[i]->run(action::sequence({action::delay(ringSeconds * float(i) / float(rings.size())), action::show(),
                                        action::repeatForever(grow)}));
}

void BattleshipAttractor::rest() {
    for (auto& ring : rings) {
        // Without this, a ring still waiting for its turn would show itself after the gun has come
        // to rest.
        ring->stopAllActions();
        ring->setVisible(false);
    }
}

void BattleshipAttractor::tickActive(float dt) {
    updateSpriteRect(dt);
    // The pull is handed over anew in each tick, from where the gun is now, and not at all while
    // it is out of sight.
    if (isOnscreen())
        PlayerShip::getInstance()->addAttractor(getCollisionPosition(), attraction);
}
