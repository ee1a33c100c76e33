#include "TheMaster_Shots.h"

#include "ByDifficulty.h"
#include "Random.h"
#include "Steps.h"
#include "Unstretched.h"
#include "sheet_themaster.h"

#include <algorithm>

namespace {

namespace pictures = sheets::themaster;

constexpr float flightLength = 400;

// Seconds for 100 px at scale 1, and the least time between two shots.
constexpr ByDifficulty<float> fingerSpeed = {0.3f, 0.3f, 0.2f, 0.1f}, fingerInterval = {1.5f, 1.5f, 1.25f, 1.0f},
                              waveSpeed = {0.4f, 0.4f, 0.3f, 0.25f}, planetSpeed = {0.5f, 0.5f, 0.4f, 0.35f};

constexpr float beamPace = 0.25f, ballSize = 1.2f;
constexpr ByDifficulty<float> ballGrowth = {1.0f, 1.0f, 0.8f, 0.6f}, beamHold = {0.2f, 0.2f, 0.3f, 0.3f};

struct PalmTuning {
    float interval, speed, sweepSeconds; // for a full circle
};
constexpr ByDifficulty<PalmTuning> palmTuning = {
    {0.4f, 0.35f, 5}, {0.4f, 0.35f, 5}, {0.3f, 0.25f, 5}, {0.25f, 0.2f, 6}};
constexpr float widestAngle = 75;
constexpr int palmUnits = 5;

constexpr float sphereScale = 1.8181819f, sphereFade = 0.4f;

constexpr ByDifficulty<float> suctionInterval = {2.0f, 2.0f, 1.5f, 1.1f};
constexpr int suckedPlanets = 3;
constexpr float suctionRadius = 300, suctionSeconds = 2, nearScale = 6, farScale = 0.1f;
constexpr float touchableFrom = 1.01f, touchableUntil = 1.15f;

// Nine tenths of the picture count.
void addCore(CollidableArea& area, const Sprite& sprite, collidableareatypes type) {
    const Size size = sprite.contentSize();
    area.addImpactBox(sprite, {size.width * 0.05f, size.height * 0.05f, size.width * 0.9f, size.height * 0.9f}, type);
}

}

// ---- What flies

TheMaster_Projectile::TheMaster_Projectile(std::shared_ptr<Sprite> ownSprite, float speed, collidableareatypes type)
    : sprite(std::move(ownSprite)),
      speed(speed),
      type(type) {
    sprite->setVisible(false);
}

void TheMaster_Projectile::fire(Vec2 world, Vec2 way) {
    sprite->stopAllActions();
    sprite->setPosition(sprite->parent()->toLocal(world));
    sprite->setVisible(true);
    flight = sprite->run(action::moveBy(speed * flightLength / 100 / sprite->scaleY(), way * flightLength));
    isValidForImpact(true);
    clock = 0;
    updateFrame();
}

void TheMaster_Projectile::tick(float dt) {
    if (!isValidForImpact())
        return;
    clock += dt;
    updateFrame();
    addCore(*this, *sprite, type);
    if (!flight.running())
        die();
}

void TheMaster_Projectile::die() {
    sprite->stopAllActions();
    sprite->setVisible(false);
    isValidForImpact(false);
}

TheMaster_FingerShot::TheMaster_FingerShot(std::shared_ptr<Sprite> ownSprite, float scale)
    : TheMaster_Projectile(std::move(ownSprite), fingerSpeed.now()) {
    sprite->setScale(scale);
}

bool TheMaster_FingerShot::canFire() const {
    return reload >= fingerInterval.now() - 0.001f;
}

void TheMaster_FingerShot::tick(float dt) {
    TheMaster_Projectile::tick(dt);
    reload += dt;
}

void TheMaster_FingerShot::updateFrame() {
    const int step = wholeSteps(clock, 0.1f);
    sprite->setTextureRect(pictures::fingerShot[step < 2 ? step : 2 + step % 2]);
}

TheMaster_Hadouken::TheMaster_Hadouken(std::shared_ptr<Sprite> ownSprite)
    : TheMaster_Projectile(std::move(ownSprite), waveSpeed.now()) {}

void TheMaster_Hadouken::fire(Vec2 world) {
    sprite->setScale(1);
    TheMaster_Projectile::fire(world);
}

void TheMaster_Hadouken::updateFrame() {
    constexpr float size = 2.3f, opening = 0.3f;
    sprite->setTextureRect(pictures::energyWave[wholeSteps(clock, 0.1f) % 2]);
    sprite->setScale(size * unstretched(), std::max(0.1f, size * std::min(clock / opening, 1.0f)));
}

TheMaster_ThrownPlanet::TheMaster_ThrownPlanet(std::shared_ptr<Sprite> ownSprite, float scale)
    : TheMaster_Projectile(std::move(ownSprite), planetSpeed.now(), collidableareatypes::background) {
    sprite->setScale(scale * unstretched(), scale);
}

void TheMaster_ThrownPlanet::setPlanetType(int type) {
    sprite->setTextureRect(pictures::thrownPlanet[type]);
}

// ---- The vacuum's blast

TheMaster_VacuumBlast::TheMaster_VacuumBlast(Sprite& parent, float scale)
    : beam(parent.addSprite({})),
      ball(parent.addSprite({})),
      scale(scale) {
    beam->setOpacity(150);
    hide();
}

void TheMaster_VacuumBlast::fire(Vec2 world) {
    if (!ready())
        return;
    const float size = scale * ballSize;
    ball->setTextureRect(pictures::suctionBall[0]);
    ball->setPosition(ball->parent()->toLocal(world));
    ball->setScale(0);
    ball->setVisible(true);
    ballChange = ball->run(action::scaleTo(ballGrowth.now(), size * unstretched(), size));
    isValidForImpact(true);
    stage = Stage::charging;
}

void TheMaster_VacuumBlast::tick(float dt) {
    if (ready())
        return;
    if (stepIsOver(frameClock, dt, 0.04f))
        frame = 1 - frame;
    ball->setTextureRect(pictures::suctionBall[frame]);
    beam->setTextureRect(pictures::suctionBeam[frame]);
    switch (stage) {
    case Stage::charging:
        ball->setVisible(frame == 0);
        if (!ballChange.running()) {
            const float length = getCollisionPosition(*ball).x;
            beamSeconds = length / 100 * beamPace;
            ball->setVisible(true);
            ballChange = ball->run(action::scaleTo(beamSeconds + beamHold.now(), 0));
            beam->setAnchor({1, 0.5f});
            beam->setPosition(ball->position());
            beam->setScale(0, scale);
            beam->setVisible(true);
            beamChange = beam->run(action::scaleTo(beamSeconds, length / beam->contentSize().width, scale));
            stage = Stage::beam;
        }
        break;
    case Stage::beam:
        if (!ballChange.running() && !beamChange.running()) {
            ball->setVisible(false);
            beam->setAnchor({0, 0.5f});
            beam->setPosition(ball->position() - Vec2{beam->scaledSize().width, 0});
            beamChange = beam->run(action::scaleTo(beamSeconds, 0, scale));
            stage = Stage::retracting;
        }
        break;
    default:
        if (!beamChange.running())
            hide();
        break;
    }
    if (ball->visible())
        addCore(*this, *ball, collidableareatypes::enemyShot);
    if (beam->visible())
        addImpactBox(*beam, {0, 0, beam->contentSize().width, beam->contentSize().height},
                     collidableareatypes::enemyShot);
}

void TheMaster_VacuumBlast::hide() {
    for (const auto& part : {ball, beam}) {
        part->stopAllActions();
        part->setVisible(false);
    }
    isValidForImpact(false);
    stage = Stage::ready;
}

// ---- The palm's shots

TheMaster_PalmShots::TheMaster_PalmShots(SpriteBatch& batch, int z, float scale, int side) : batch(batch), side(side) {
    const PalmTuning& tuning = palmTuning.now();
    config(batch, pictures::palmShot[0], palmUnits, z);
    insertShotAnimationFrame(pictures::palmShot[1]);
    setInterval(tuning.interval);
    setShotSpeed(tuning.speed);
    setShotDieOnHit(false);
    for (const auto& unit : units)
        unit->shotSprite()->setScale(scale);
    undoStretch();
}

void TheMaster_PalmShots::resetShots() {
    angle = 0;
    way = 1;
}

void TheMaster_PalmShots::fire(Vec2 world) {
    const PalmTuning& tuning = palmTuning.now();
    angle = std::clamp(angle + way * tuning.interval / tuning.sweepSeconds * 360, 0.0f, widestAngle);
    if (angle == 0 || angle == widestAngle)
        way = -way;
    setNormalizedDirection(unitVector(180 + float(side) * angle));
    StraightShot::fire(batch.toLocal(world));
}

// ---- The energy spheres

TheMaster_EnergySphere::TheMaster_EnergySphere(SpriteBatch& batch, int z, Vec2 place)
    : sprite(batch.addSprite(sheets::themaster::energySphere[0], z)) {
    sprite->setPosition(place);
    sprite->setScale(sphereScale * unstretched(), sphereScale);
    sprite->setVisible(false);
}

void TheMaster_EnergySphere::show() {
    sprite->stopAllActions();
    sprite->setOpacity(1);
    sprite->setVisible(true);
    // Nobody is touched by what is not there to be seen yet.
    sprite->run(
        action::sequence({action::fadeIn(sphereFade), action::call(*this, [this] { isValidForImpact(true); })}));
}

void TheMaster_EnergySphere::hide() {
    if (!sprite->visible())
        return;
    sprite->stopAllActions();
    sprite->run(action::fadeOut(sphereFade));
}

void TheMaster_EnergySphere::tick(float dt) {
    if (!sprite->visible())
        return;
    clock += dt;
    sprite->setTextureRect(pictures::energySphere[wholeSteps(clock, 0.08f) % 4]);
    addCore(*this, *sprite, collidableareatypes::enemyShot);
    if (sprite->opacity() == 0) {
        sprite->setVisible(false);
        isValidForImpact(false);
    }
}

// ---- The planets that fall into the black hole

void TheMaster_SuckedPlanet::fire(Vec2 from, Vec2 to) {
    setNewFirstShotFrame(pictures::suckedPlanet[randomBelow(std::size(pictures::suckedPlanet))]);
    sprite->setScale(nearScale * unstretched(), nearScale);
    sprite->setRotation(180 * float(randomBelow(2))); // any other turn would bend it on a wide screen
    takeOff(from, thenDie(action::together({action::moveBy(suctionSeconds, to - from),
                                            action::scaleTo(suctionSeconds, farScale * unstretched(), farScale)})));
    sprite->setOpacity(1);
    isValidForImpact(false);
    age = 0;
}

void TheMaster_SuckedPlanet::tick(float dt, Vec2 centre) {
    BasicShotUnit::tick(dt, centre);
    age += dt;
    sprite->setOpacity(std::uint8_t(std::min(age, 1.0f) * 255));
    isValidForImpact(age > touchableFrom && age < touchableUntil);
    setCollisionSize(sprite->scaledSize() * 0.7f); // the square inside the disc
}

TheMaster_SuckPlanetsShot::TheMaster_SuckPlanetsShot(SpriteBatch& batch, int z) {
    config(batch, pictures::suckedPlanet[0], suckedPlanets, z);
    setInterval(suctionInterval.now());
    setShotDieOnHit(false);
}

void TheMaster_SuckPlanetsShot::checkAndFire(Vec2 target) {
    if (!canFire())
        return;
    const auto angle = float(sector * 90 + int(randomBelow(90)));
    if (fireUnit(target + unitVector(angle) * suctionRadius, target))
        sector = (sector + 1) % 4;
}
