#include "WaterMiniboss.h"

#include "BattleshipParts.h"
#include "ByDifficulty.h"
#include "Random.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_water_a.h"

#include <algorithm>

namespace {

using namespace sheets::water_a;

// The health of each engine and of the sparks that it sends, and the seconds between two of them.
struct Tuning {
    int health, sparkHealth;
    float sparkInterval;
};
constexpr ByDifficulty<Tuning> tuning = {{30, 3, 3}, {40, 4, 2.5f}, {50, 4, 2}, {60, 6, 2}};

constexpr float ownScale = 0.5f; // the hull is drawn twice as large
constexpr WaterMiniboss_Propulsion::Place places[] = {
    {{-50, 90}, {1, 1}}, {{-60, 0}, {1.3f, 1.5f}}, {{-50, -90}, {1, 1}}};
constexpr Size body{80, 70};

constexpr float frameSeconds = 0.1f, jetFrameSeconds = 0.15f, tintSeconds = 0.1f;
constexpr Color tint{255, 255, 0};
constexpr Vec2 jetRoot{10, 34};
constexpr float jetLength = 430, jetSeconds = 0.6f; // to grow, and to fly off
constexpr float spentJet = 0.1f;                    // so thin it is then
constexpr std::uint8_t harmlessJet = 130;           // opacity
constexpr float inView = 460;                       // x; shots fly on beyond the screen

constexpr float sparkPace = 0.3f; // seconds for a step
constexpr float smallSparkInterval = 0.2f;

float randomShare() {
    return float(randomBelow(1000)) / 1000;
}

}

WaterMiniboss_Propulsion::WaterMiniboss_Propulsion(SpriteBatch& batch, int z, Sprite& stern, const Place& place)
    : batch(batch),
      nozzle(stern.addSprite(propulsionNozzle[0])),
      housing(stern.addSprite(propulsionHousing[0])),
      wreck(stern.addSprite(propulsionWreck[0])),
      jet(nozzle->addSprite(propulsionJet[0])) {
    for (Sprite* part : {nozzle.get(), housing.get(), wreck.get()}) {
        part->setAnchor({0, 0.5f});
        part->setPosition(place.position);
        part->setScale(place.scale.x, place.scale.y);
    }
    housing->setPosition(place.position + Vec2{nozzle->scaledSize().width - 1, 0});
    wreck->setVisible(false);
    jet->setAnchor({1, 0.5f});
    jet->setVisible(false);
    for (SmallSpark& spark : smallSparks) {
        spark.sprite = wreck->addSprite(propulsionSmallSpark);
        spark.sprite->setVisible(false);
    }

    sparks.config(batch, seekerSpark[0], 1, z);
    for (const int frame : {1, 2, 3})
        sparks.insertShotAnimationFrame(seekerSpark[frame]);
    sparks.setShotSpeed(sparkPace);
    sparks.setShotHealth(tuning.now().sparkHealth);
    sparks.setIsDestructable(true);
    sparks.setNormalizedInitialDirection({-1, 0});
    sparks.setInterval(tuning.now().sparkInterval);

    setHealth(tuning.now().health);
    setCollisionSize(body);
}

void WaterMiniboss_Propulsion::setPropState(State next) {
    state = next;
    stateClock = 0;
    isLockable(isAlive());
    if (state == State::firing)
        jetTurnOn();
    else
        jetTurnOff();
}

void WaterMiniboss_Propulsion::jetTurnOn() {
    jetIsOn = true;
    jet->stopAllActions();
    jet->setPosition(jetRoot);
    jet->setScale(0, 1);
    jet->setOpacity(state == State::resting ? harmlessJet : 255);
    jet->setVisible(true);
    jet->run(action::scaleTo(jetSeconds, jetLength / propulsionJet[0].width, 1));
}

void WaterMiniboss_Propulsion::jetTurnOff() {
    if (!jetIsOn)
        return;
    jetIsOn = false;
    jet->stopAllActions();
    jet->run(action::scaleTo(jetSeconds / 3, jet->scaleX(), spentJet));
    jet->run(action::sequence({action::easeIn(action::moveBy(jetSeconds, {-jetLength, 0}), 3), action::hide()}));
}

void WaterMiniboss_Propulsion::sparkTurnOff() {
    sparksAreOn = false;
    if (GameControl::getInstance()->getDifficultyLevel() == _typeDifficulty::beginner)
        sparks.killShotsOnscreen();
}

void WaterMiniboss_Propulsion::tick(float dt) {
    stateClock += dt;
    jetClock += dt;
    if (tintTimer > 0 && (tintTimer -= dt) <= 0)
        setColor(colors::white);
    showPictures();
    if (sparksAreOn)
        burn(dt);
    if (isValidForImpact())
        addImpactAreas();
    sparks.tick(dt);
}

void WaterMiniboss_Propulsion::showPictures() {
    const int step = wholeSteps(stateClock, frameSeconds);
    if (state == State::destroyed) { // it flickers
        constexpr int flames[] = {0, 0, 0, 0, 0, 1, 0, 2, 0, 1};
        wreck->setTextureRect(propulsionWreck[flames[step % int(std::size(flames))]]);
        return;
    }
    int frame = 0;
    if (state == State::flashing)
        frame = step % 2;
    else if (state == State::firing) // it opens first
        frame = step < 2 ? 2 + step : 4 + step % 2;
    nozzle->setTextureRect(propulsionNozzle[frame]);
    housing->setTextureRect(propulsionHousing[frame < 2 ? 0 : frame < 5 ? 1 : 2]);
    jet->setTextureRect(propulsionJet[wholeSteps(jetClock, jetFrameSeconds) % 2]);
}

void WaterMiniboss_Propulsion::addImpactAreas() {
    using enum collidableareatypes;
    setCollisionCenter(getCollisionPosition(*nozzle) + Vec2{body.width / 2, 0});
    addImpactArea(state == State::resting ? background : weakPointPart);
    if (state != State::resting && jet->visible() && jet->scaleX() > 0)
        addImpactBox(*jet, {0, 0, propulsionJet[0].width, propulsionJet[0].height}, background);
}

void WaterMiniboss_Propulsion::setColor(Color color) {
    nozzle->setColor(color);
    housing->setColor(color);
}

hitstyle WaterMiniboss_Propulsion::weakPointIsHit(int power) {
    if (!isAlive() || getCollisionPosition(*nozzle).x > inView)
        return hitstyle::ineffective;
    health = std::max(health - power, 0);
    if (health > 0) {
        setColor(tint);
        tintTimer = tintSeconds;
    } else {
        burst();
    }
    return hitstyle::effective;
}

void WaterMiniboss_Propulsion::burst() {
    setPropState(State::destroyed);
    nozzle->setPictureVisible(false); // its jet still flies off
    housing->setVisible(false);
    wreck->setVisible(true);
    sparksAreOn = true;
    explodeAllOver(*wreck, effecttypes::bigExplosion);
}

void WaterMiniboss_Propulsion::burn(float dt) {
    if (stepIsOver(sparkClock, dt, smallSparkInterval))
        shootSpark();
    if (sparks.canFire() && sparks.fire(batch.toLocal(wreck->worldPosition())))
        SoundControl::getInstance()->playSound(soundfxtypes::waterminispark);
}

void WaterMiniboss_Propulsion::shootSpark() {
    for (SmallSpark& spark : smallSparks) {
        if (spark.flight.running())
            continue;
        const float seconds = 0.1f + 0.05f * randomShare();
        const float angle = 90 + 180 * randomShare(), distance = 40 + 10 * randomShare();
        const Vec2 way = unitVector(angle) * distance;
        spark.sprite->setPosition(15, 10 + 50 * randomShare());
        spark.sprite->setRotation(90 * randomShare());
        spark.sprite->setOpacity(255);
        spark.sprite->setVisible(true);
        spark.flight = spark.sprite->run(action::together({action::moveBy(seconds, way), action::fadeOut(seconds)}));
    }
}

WaterMiniboss::WaterMiniboss(SpriteBatch& batch, int z, Sprite& stern) : Enemy(batch, z) {
    stern.addChild(sprite);
    sprite->setPosition(0, stern.contentSize().height / 2);
    sprite->setScale(ownScale);
    for (std::size_t i = 0; i < propulsions.size(); i++) {
        propulsions[i] = std::make_unique<WaterMiniboss_Propulsion>(batch, nextZ, *sprite, places[i]);
        nextZ = propulsions[i]->getNextZ();
    }
    isLockable(false); // only the engines are
    setReward({500, true, {}});
}

int WaterMiniboss::getHealth() const {
    int sum = 0;
    for (const auto& propulsion : propulsions)
        sum += propulsion->getHealth();
    return sum;
}

int WaterMiniboss::getNumFunctionalPropulsions() const {
    return int(std::ranges::count_if(propulsions, [](const auto& propulsion) { return propulsion->isAlive(); }));
}

void WaterMiniboss::setEntTarget(BasicEntity* target) {
    Enemy::setEntTarget(target);
    if (target)
        for (const auto& propulsion : propulsions)
            propulsion->setSparkTarget(*target);
}

void WaterMiniboss::turnPropulsionsOn() {
    for (const auto& propulsion : propulsions)
        propulsion->jetTurnOn();
}

void WaterMiniboss::turnPropulsionsOff() {
    for (const auto& propulsion : propulsions)
        propulsion->jetTurnOff();
}

void WaterMiniboss::setBossState(State next) {
    using Engine = WaterMiniboss_Propulsion::State;
    // As long as there are three, one of them is spared.
    const bool all = getNumFunctionalPropulsions() < int(propulsions.size());
    const auto spared = all ? propulsions.size() : std::size_t(randomBelow(std::uint32_t(propulsions.size())));
    for (std::size_t i = 0; i < propulsions.size(); i++) {
        WaterMiniboss_Propulsion& propulsion = *propulsions[i];
        if (!propulsion.isAlive())
            continue;
        if (next == State::closed)
            propulsion.setPropState(Engine::closed);
        else if (next == State::flashing && i != spared)
            propulsion.setPropState(Engine::flashing);
        else if (next == State::firing && propulsion.getPropState() == Engine::flashing)
            propulsion.setPropState(Engine::firing);
    }
}

void WaterMiniboss::tick(float dt) {
    Enemy::tick(dt);
    for (const auto& propulsion : propulsions) {
        propulsion->isValidForImpact(isValidForImpact());
        propulsion->tick(dt);
    }
}

void WaterMiniboss::tickActive(float) {
    if (getHealth() > 0)
        return;
    die();
    dyingTimer = never;
    for (const auto& propulsion : propulsions)
        propulsion->sparkTurnOff();
    shotDown();
}
