#include "PlanetBoss_Weapons.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "Steps.h"
#include "Unstretched.h"
#include "sheet_thecore.h"

#include <algorithm>
#include <span>

namespace {

using namespace sheets::thecore;

// Seconds between two shots, and their pace (seconds for 100 px).
struct Tuning {
    float interval, speed;
};
constexpr ByDifficulty<Tuning> fireBalls = {{0.8f, 0.4f}, {0.8f, 0.4f}, {0.7f, 0.35f}, {0.6f, 0.3f}};
constexpr ByDifficulty<Tuning> fanShots = {{1, 0.5f}, {1, 0.5f}, {0.9f, 0.45f}, {0.8f, 0.4f}};
constexpr ByDifficulty<Tuning> energyBalls = {{1.5f, 0.7f}, {1.5f, 0.7f}, {1, 0.65f}, {0.8f, 0.6f}};
constexpr ByDifficulty<Tuning> energyMines = {{1.5f, 0.3f}, {1.5f, 0.3f}, {1.2f, 0.25f}, {1.2f, 0.2f}};

constexpr int ballsAtOnce = 5;
constexpr int fanWays[] = {5, 4, 5, 4}, fanVolleys = 3;
constexpr float fanSeparation = 30;

constexpr int numberOfEnergyBalls = 8;
constexpr float firstBallScale = 4 / 3.0f, ballShrinking = 1 / 3.0f; // each second, until it has its own size
constexpr std::uint8_t flashOpacity = 100;
constexpr float flashSeconds = 1, flashGrowth = 1.3f, flashFrameSeconds = 0.1f;

constexpr int numberOfMines = 4, mineWays = 4, mineVolleys = 2;
constexpr ByDifficulty<float> burstDelay = {2, 2, 2, 1.5f};

constexpr ByDifficulty<int> numberOfBeams = {4, 4, 5, 5};
constexpr ByDifficulty<float> secondsPerTurn = {16, 16, 12, 8};
constexpr std::uint8_t beamOpacity = 200;
constexpr float stub = 0.2f, shortBeam = 0.91f, longBeam = 1.61f; // shares of the picture
constexpr float chargingSeconds = 1.5f, fadingSeconds = 0.8f, flickerSeconds = 0.05f;
constexpr Vec2 beamEnds[] = {{348, 15.5f}, {348, 0}, {348, -15.5f}}; // from where it starts

void setUp(BasicShot& launcher, const Tuning& tuning, std::span<const Rect> pictures, float frameSeconds) {
    for (const Rect& picture : pictures.subspan(1))
        launcher.insertShotAnimationFrame(picture);
    launcher.setShotFrameTime(frameSeconds);
    launcher.setInterval(tuning.interval);
    launcher.setShotSpeed(tuning.speed);
    launcher.setShotDieOnHit(false);
    launcher.undoStretch();
}

void play(soundfxtypes sound) {
    SoundControl::getInstance()->playSound(sound);
}

}

PlanetBoss_FireBall::PlanetBoss_FireBall(SpriteBatch& batch, int z) {
    small.config(batch, coreFireballSmall[0], ballsAtOnce, big.config(batch, coreFireball[0], ballsAtOnce, z));
    setUp(big, fireBalls.now(), coreFireball, 0.2f);
    setUp(small, fireBalls.now(), coreFireballSmall, 0.2f);
}

void PlanetBoss_FireBall::fire(Vec2 mouth, Vec2 target) {
    const bool toTheRight = mouth.x < 240;
    if (auto* ball = big.freeUnit())
        ball->shotSprite()->setFlipX(toTheRight);
    big.setNormalizedDirection({toTheRight ? 1.0f : -1.0f, 0});
    big.fire(mouth);
    small.fire(mouth, target);
    play(soundfxtypes::planetbossfireball);
}

void PlanetBoss_FireBall::tick(float dt) {
    big.tick(dt);
    small.tick(dt);
}

PlanetBoss_MultipleShot::PlanetBoss_MultipleShot(SpriteBatch& batch, int z) {
    for (std::size_t i = 0; i < fans.size(); ++i) {
        z = fans[i].config(batch, coreFanShot[0], fanWays[i], fanVolleys, z);
        fans[i].setSeparationAngle(fanSeparation);
        setUp(fans[i], fanShots.now(), coreFanShot, 0.1f);
    }
}

bool PlanetBoss_MultipleShot::canFire() const {
    return std::ranges::all_of(fans, &MultipleShot::canFire);
}

void PlanetBoss_MultipleShot::fire(Vec2 mouth, bool toTheRight) {
    fans[next].updateWayDirections(toTheRight ? 0 : 180);
    fans[next].fire(mouth);
    next = (next + 1) % fans.size();
    play(soundfxtypes::planetbossmultshot);
}

void PlanetBoss_MultipleShot::tick(float dt) {
    for (auto& fan : fans)
        fan.tick(dt);
}

PlanetBoss_EnergyBall::PlanetBoss_EnergyBall(SpriteBatch& batch, int z) {
    config(batch, coreEnergyBall[0], numberOfEnergyBalls, z);
    constexpr Rect pulse[] = {coreEnergyBall[0], coreEnergyBall[1], coreEnergyBall[0], coreEnergyBall[2]};
    setUp(*this, energyBalls.now(), pulse, 0.05f);
    for (int i = 0; i < numberOfEnergyBalls; ++i)
        getShotUnit(i).setNormalizedDirection({0, i % 2 == 0 ? 1.0f : -1.0f});
    flash = batch.addSprite(coreEnergyFlash[0], nextZ++);
    flash->setVisible(false);
}

bool PlanetBoss_EnergyBall::fire(Vec2 start) {
    int pair = 0;
    while (pair < numberOfEnergyBalls && getShotUnit(pair).isFired())
        pair += 2;
    if (pair == numberOfEnergyBalls)
        return false;
    for (int i = pair; i < pair + 2; ++i) {
        getShotUnit(i).shotSprite()->setScale(firstBallScale);
        getShotUnit(i).undoStretch();
        getShotUnit(i).fire(start);
    }
    justFired();

    const float widthShare = unstretched();
    flash->stopAllActions();
    flash->setPosition(start);
    flash->setOpacity(flashOpacity);
    flash->setScale(widthShare, 1);
    flash->setVisible(true);
    flash->run(action::scaleTo(flashSeconds, flashGrowth * widthShare, flashGrowth));
    flash->run(action::sequence({action::fadeTo(flashSeconds, 0), action::hide()}));
    play(soundfxtypes::planetbossvertshot);
    return true;
}

void PlanetBoss_EnergyBall::tick(float dt) {
    for (int i = 0; i < numberOfEnergyBalls; ++i) {
        StraightShotUnit& ball = getShotUnit(i);
        if (!ball.isFired())
            continue;
        ball.shotSprite()->setScale(std::max(ball.shotSprite()->scaleY() - dt * ballShrinking, 1.0f));
        ball.undoStretch();
    }
    BasicShot::tick(dt);
    if (flash->visible() && stepIsOver(flashClock, dt, flashFrameSeconds)) {
        flashFrame = (flashFrame + 1) % std::size(coreEnergyFlash);
        flash->setTextureRect(coreEnergyFlash[flashFrame]);
    }
}

PlanetBoss_OneEnergyMine::PlanetBoss_OneEnergyMine(SpriteBatch& batch, int z)
    : BasicShotUnit(batch.addSprite(coreMine[0], z)) {
    shots.config(batch, coreMineShot[0], mineWays, mineVolleys, z + 1);
    shots.setSeparationAngle(90);
    setUp(shots, energyMines.now(), coreMineShot, 0.1f);
}

void PlanetBoss_OneEnergyMine::fire(Vec2 place) {
    takeOff(place, action::sequence({action::delay(burstDelay.now()), action::call(*this, [this] { burst(); })}));
}

void PlanetBoss_OneEnergyMine::burst() {
    for (const float angle : {0, 45}) {
        shots.updateWayDirections(angle);
        shots.fire(position());
    }
    die();
}

PlanetBoss_EnergyMine::PlanetBoss_EnergyMine(SpriteBatch& batch, int z) {
    nextZ = z;
    for (int i = 0; i < numberOfMines; ++i) {
        mines.push_back(std::make_shared<PlanetBoss_OneEnergyMine>(batch, nextZ));
        nextZ = mines.back()->getNextZ();
        units.push_back(mines.back());
    }
    setUp(*this, energyMines.now(), coreMine, 0.05f);
}

void PlanetBoss_EnergyMine::fire(Vec2 place) {
    mines[next]->fire(place);
    next = (next + 1) % mines.size();
    justFired();
    play(soundfxtypes::planetbossdropmine);
}

void PlanetBoss_EnergyMine::tick(float dt) {
    BasicShot::tick(dt);
    for (auto& mine : mines)
        mine->tickBurst(dt);
}

PlanetBoss_LightBlast::PlanetBoss_LightBlast(SpriteBatch& batch, int z) : wheel(batch.addSprite({}, z)) {
    wheel->setVisible(false);
    for (int i = 0; i < numberOfBeams.now(); ++i) {
        beams.push_back(wheel->addSprite(coreLightBeam[0], i));
        beams.back()->setAnchor({0, 0.5f});
        beams.back()->setOpacity(beamOpacity);
        beams.back()->setRotation(360 * float(i) / float(numberOfBeams.now()));
    }
}

void PlanetBoss_LightBlast::turnOn(Vec2 origin, bool clockwise, float seconds, bool isLong) {
    const float turn = seconds / secondsPerTurn.now() * 360;
    rotation = action::rotateBy(seconds, clockwise ? turn : -turn);
    length = isLong ? longBeam : shortBeam;
    wheel->stopAllActions();
    wheel->setPosition(origin);
    isValidForImpact(true);
    enter(State::charging);
    play(soundfxtypes::planetbossbeamc);
}

void PlanetBoss_LightBlast::turnOff() {
    wheel->stopAllActions();
    wheel->setVisible(false);
    isValidForImpact(false);
    state = State::off;
    SoundControl::getInstance()->stopSound(soundfxtypes::planetbossbeamc);
    SoundControl::getInstance()->stopSound(soundfxtypes::planetbossbeamr);
}

void PlanetBoss_LightBlast::enter(State next) {
    state = next;
    clock = flickerClock = 0;
    flicker = 0;
}

void PlanetBoss_LightBlast::tick(float dt) {
    if (state == State::off)
        return;
    if (stepIsOver(flickerClock, dt, flickerSeconds))
        ++flicker;
    switch (state) {
    case State::charging:
        show(stub);
        wheel->setVisible(flicker % 2 == 0);
        if (clock > chargingSeconds) {
            enter(State::rotating);
            show(length);
            wheel->run(rotation);
            SoundControl::getInstance()->stopSound(soundfxtypes::planetbossbeamc);
            SoundControl::getInstance()->playSound(soundfxtypes::planetbossbeamr, false, true);
        }
        break;
    case State::rotating:
        show(length);
        if (clock > rotation.duration() - fadingSeconds)
            enter(State::fading);
        break;
    case State::fading:
        if (clock > fadingSeconds)
            turnOff();
        else
            show(length * (1 - clock / fadingSeconds));
        break;
    case State::off:
        break;
    }
    clock += dt;
    if (wheel->visible())
        applyCollision();
}

void PlanetBoss_LightBlast::show(float scale) {
    const int picture = state == State::charging ? flicker / 2 : flicker; // there each second step is dark
    wheel->setVisible(true);
    for (auto& beam : beams) {
        beam->setTextureRect(coreLightBeam[picture % 2]);
        beam->setScale(scale);
    }
}

void PlanetBoss_LightBlast::applyCollision() {
    for (const auto& beam : beams)
        for (const Vec2 end : beamEnds)
            addImpactLine(getCollisionPosition(*beam), toPlayField(beam->toWorldFromAnchor(end)),
                          collidableareatypes::enemyShot);
}
