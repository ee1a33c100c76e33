#include "IceBoss_Weapons.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "Steps.h"
#include "Unstretched.h"
#include "sheet_icebosses.h"

namespace {

using namespace sheets::icebosses;

constexpr int lasersAtOnce = 4;
constexpr float laserInterval = 0.7f, laserPace = 0.3f; // seconds for 100 px
constexpr float laserTail = 25;                         // so far before the flash it begins
constexpr float flashSeconds = 0.4f, largestFlash = 3;

// The court in the play field: its middle, and how far it is from there to the walls. Behind them all is solid.
constexpr Vec2 courtMiddle{240, 140};
constexpr Size halfCourt{201.25f, 119.25f};
constexpr float wallDepth = 120;

constexpr float wallScale = 1.15f;
struct Place {
    Vec2 place;
    float rotation, scale;
};
constexpr Place wallPlaces[] = {{{240, -12.125f}, 0, wallScale},
                                {{240, -267.875f}, 0, wallScale},
                                {{30.125f, -140}, 90, wallScale},
                                {{449.875f, -140}, 90, wallScale}};
// From the boss to the corners.
constexpr Place rayPlaces[] = {
    {{239.5f, -110}, -155, 1.9f}, {{242, -110}, -25, 1.9f}, {{239.5f, -111}, -217, 2.2f}, {{242, -111}, -323, 2.2f}};

constexpr float buildingSeconds = 2, wallsBegin = 1, rayFrameSeconds = 0.05f, wallFrameSeconds = 0.1f;
constexpr int pictures = 3;

constexpr ByDifficulty<Vec2> ballSpeed = {{167, -133}, {167, -133}, {167, -133}, {200, -160}};
constexpr float smallBall = 0.3f, largeBall = 1.5f, ballGrowth = 0.5f, ballFrameSeconds = 0.1f;
constexpr float ballBody = 0.9f; // of its picture

void put(Sprite& sprite, const Place& place) {
    sprite.setPosition(place.place);
    sprite.setRotation(place.rotation);
    sprite.setScale(place.scale);
    sprite.setVisible(false);
}

}

void playOnce(const std::shared_ptr<Sprite>& sprite, std::span<const Rect> pictures, float pictureSeconds) {
    std::vector<Action> steps{action::show()};
    for (const Rect& picture : pictures) {
        steps.push_back(action::call(*sprite, [shown = sprite.get(), &picture] { shown->setTextureRect(picture); }));
        steps.push_back(action::delay(pictureSeconds));
    }
    steps.push_back(action::hide());
    sprite->run(action::sequence(std::move(steps)));
}

int IceBoss_Lasers::config(SpriteBatch& batch, int z) {
    nextZ = StraightShot::config(batch, iceBossLaser[0], lasersAtOnce, z);
    insertShotAnimationFrame(iceBossLaser[1]);
    setShotFrameTime(0.05f);
    setInterval(laserInterval);
    setShotSpeed(laserPace);
    setShotDieOnHit(false);
    flash = batch.addSprite(iceBossLaserFlash[0], nextZ);
    flash->setOpacity(0);
    return ++nextZ;
}

bool IceBoss_Lasers::fire(Vec2 start, float direction) {
    setNormalizedDirection({direction, 0});
    if (!StraightShot::fire(start + Vec2{direction * laserTail, 0}))
        return false;
    flash->stopAllActions();
    flash->setPosition(start);
    flash->setOpacity(255);
    flash->setScale(unstretched(), 1);
    flash->run(action::scaleBy(flashSeconds, largestFlash, largestFlash));
    flash->run(action::fadeOut(flashSeconds));
    playOnce(flash, iceBossLaserFlash, flashSeconds / pictures);
    SoundControl::getInstance()->playSound(soundfxtypes::icebosslaser);
    return true;
}

void IceBoss_PongBall::serve(Vec2 from, Vec2 towards) {
    speed = towards;
    blinking = false;
    takeOff(from, {});
    fly();
    isValidForImpact(false); // before it has grown
    const float share = unstretched();
    sprite->setScale(smallBall * share, smallBall);
    growth = sprite->run(action::scaleTo(ballGrowth, largeBall * share, largeBall));
    setCollisionSize(Size{courtBall[0].width * share, courtBall[0].height} * (largeBall * ballBody));
}

void IceBoss_PongBall::fly() {
    sprite->stopAllActions();
    sprite->run(action::repeatForever(action::moveBy(1, speed)));
    SoundControl::getInstance()->playSound(soundfxtypes::icebosspongbhit);
}

void IceBoss_PongBall::tick(float dt, Vec2 centre) {
    BasicShotUnit::tick(dt, centre);
    if (growth.done())
        isValidForImpact(true);
    blinkClock += dt;
    sprite->setVisible(!blinking || wholeSteps(blinkClock, ballFrameSeconds) % 2 == 0);

    const Vec2 way = centre - courtMiddle;
    const Rect body = getCollisionRect();
    const bool turnsX = std::abs(way.x) + body.width / 2 > halfCourt.width && way.x * speed.x > 0;
    const bool turnsY = std::abs(way.y) + body.height / 2 > halfCourt.height && way.y * speed.y > 0;
    if (!turnsX && !turnsY)
        return;
    speed = {turnsX ? -speed.x : speed.x, turnsY ? -speed.y : speed.y};
    fly();
}

int IceBoss_Court::config(SpriteBatch& batch, int z) {
    for (std::size_t i = 0; i < walls.size(); i++) {
        rays[i] = batch.addSprite(courtRay[0], z++);
        rays[i]->setAnchor({0, 0.5f});
        put(*rays[i], rayPlaces[i]);
        walls[i] = batch.addSprite(i < 2 ? courtWallLong[0] : courtWallShort[0], z++);
        put(*walls[i], wallPlaces[i]);
    }
    z = ball.config(batch, courtBall[0], 1, z);
    for (int i = 1; i < pictures; i++)
        ball.insertShotAnimationFrame(courtBall[i]);
    ball.setShotFrameTime(ballFrameSeconds);
    isValidForImpact(true);
    return z;
}

void IceBoss_Court::open() {
    phase = Phase::opening;
    clock = 0;
}

void IceBoss_Court::close() {
    phase = Phase::closing;
    clock = 0;
    getBall().setBlink(true);
}

void IceBoss_Court::serve(Vec2 from, bool toTheRight) {
    const Vec2 speed = ballSpeed.now();
    getBall().serve(from, {toTheRight ? speed.x : -speed.x, speed.y});
}

// Rays reach for the corners, and the walls flicker until they stand; so they do before they vanish. Once they have
// stood, they kill whenever they are seen.
void IceBoss_Court::tick(float dt) {
    ball.tick(dt);
    if (phase == Phase::gone)
        return;
    clock += dt;
    if (phase != Phase::open && clock > buildingSeconds)
        phase == Phase::opening ? stand() : vanish();

    const int rayStep = wholeSteps(clock, rayFrameSeconds), wallStep = wholeSteps(clock, wallFrameSeconds);
    const bool flickersOn = wallStep % 2 == 1 && (phase == Phase::closing || clock > wallsBegin);
    const bool raysShown = phase == Phase::opening && rayStep % 2 == 1;
    const int wallPicture = (phase == Phase::open ? wallStep : wallStep / 2) % pictures;
    for (std::size_t i = 0; i < walls.size(); i++) {
        rays[i]->setVisible(raysShown);
        rays[i]->setTextureRect(courtRay[rayStep / 2 % pictures]);
        walls[i]->setVisible(phase == Phase::open || (phase != Phase::gone && flickersOn));
        walls[i]->setTextureRect((i < 2 ? courtWallLong : courtWallShort)[wallPicture]);
    }
    if (raysShown)
        SoundControl::getInstance()->playSound(soundfxtypes::icebosspongccreate);
    if (phase != Phase::opening && walls.front()->visible())
        addImpactAreas();
}

void IceBoss_Court::stand() {
    phase = Phase::open;
    SoundControl::getInstance()->playSound(soundfxtypes::icebosspongc, false, true);
}

void IceBoss_Court::vanish() {
    phase = Phase::gone;
    getBall().die();
    SoundControl::getInstance()->stopSound(soundfxtypes::icebosspongc);
}

void IceBoss_Court::addImpactAreas() {
    const Size outer{2 * (halfCourt.width + wallDepth), wallDepth}, side{wallDepth, 2 * halfCourt.height};
    for (const float sign : {-1.0f, 1.0f}) {
        addImpactBox(courtMiddle + Vec2{0, sign * (halfCourt.height + wallDepth / 2)}, outer,
                     collidableareatypes::background);
        addImpactBox(courtMiddle + Vec2{sign * (halfCourt.width + wallDepth / 2), 0}, side,
                     collidableareatypes::background);
    }
}
