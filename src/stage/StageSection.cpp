#include "StageSection.h"

#include "Engine.h"
#include "GameControl.h"
#include "PlayerShip.h"
#include "UI.h"

#include <stdexcept>
#include <typeinfo>

namespace {

constexpr int carrierZ = 320; // above the ship and nearly everything else in the main batch
constexpr float decisionSeconds = 3.5f;

void darken(Node& node, std::uint8_t value) {
    for (auto& child : node.children())
        darken(*child, value);
    node.setColor({value, value, value});
    if (value <= 63)
        node.Node::setOpacity(std::uint8_t(4 * value));
}

}

StageSection::StageSection() {
    setVisible(false);
}

StageSection::~StageSection() {
    clearForeground();
}

std::shared_ptr<SpriteBatch> StageSection::addBatch(const std::string& file, int z) {
    auto batch = std::make_shared<SpriteBatch>(file);
    batch->texture()->setNearest(true);
    batch->setPosition(0, Engine::get().visibleSize().height);
    addChild(batch, z);
    return batch;
}

void StageSection::addToForeground(const std::shared_ptr<Node>& scenery, int z) {
    foreground->addChild(scenery, z);
    frontScenery.push_back(scenery);
}

std::shared_ptr<SpriteBatch> StageSection::addFrontBatch(const std::string& file) {
    auto batch = std::make_shared<SpriteBatch>(file);
    batch->texture()->setNearest(true);
    addToForeground(batch);
    return batch;
}

std::string StageSection::className() const {
    const std::string name = typeid(*this).name(); // with its length before it
    return name.substr(name.find_first_not_of("0123456789"));
}

void StageSection::setPlayerShip(PlayerShip& ship) {
    playerShip = &ship;
    for (auto& enemy : enemies)
        enemy->setEntTarget(&ship);
}

void StageSection::clearForeground() {
    for (auto& scenery : frontScenery)
        scenery->removeFromParent();
    frontScenery.clear();
}

void StageSection::riseFromBelow(float seconds, Vec2 place) {
    setPosition(0, -Engine::get().visibleSize().height);
    enterDuration = seconds;
    enterPlace = place;
}

void StageSection::enter() {
    setVisible(true);
    playerShip->setCurrentRespawnStyle(_typeRespawn::fromLeft);
    if (enterDuration > 0)
        run(action::moveTo(enterDuration, enterPlace));
    activate();
}

void StageSection::activate() {
    state = sectionstates::active;
    GameControl::getInstance()->setStageTemperature(temperature);
}

void StageSection::exit() {
    state = sectionstates::exiting;
    exitTime = exitSeconds;
}

void StageSection::deactivate() {
    state = sectionstates::done;
    setVisible(false);
    clearForeground();
}

void StageSection::tick(float dt) {
    if (!frozen) {
        sectionTime += dt;
        if (GameControl::getInstance()->gameOver())
            for (auto* carrier : carriers)
                carrier->disable();
        checkForEnemyReset();
        for (auto& enemy : enemies)
            if (enemy->getState() == entitystates::scheduled && itsTimeHasCome(*enemy))
                enemy->spawn();
    }
    for (auto& enemy : enemies)
        if (enemy->getState() != entitystates::idle)
            enemy->tick(dt);

    if (choosingPath)
        path = UI::getInstance()->getChosenPath();
    if (choosingPath && path != 0) {
        UI::getInstance()->pathAcquired();
        choosingPath = false;
    }

    phaseTime += dt;
    const int phaseBefore = phase;
    updateSection(dt);
    if (phase != phaseBefore)
        phaseTime = 0;

    if (state == sectionstates::exiting && exitTime > 0) {
        exitTime -= dt;
        if (exitTime <= 0)
            deactivate();
    }
}

void StageSection::showFork(PathChoice::Arrow first, PathChoice::Arrow second) {
    UI::getInstance()->showPathOptions(first, second, decisionSeconds);
    choosingPath = true;
}

bool StageSection::itsTimeHasCome(const BasicEntity& enemy) const {
    return enemy.getStartTime() == BasicEntity::never ? enemy.isOnscreen() : enemy.getStartTime() <= sectionTime;
}

void StageSection::tickLeftItems(float dt) {
    for (auto* carrier : carriers)
        if (carrier->getState() != entitystates::idle)
            carrier->tick(dt);
}

void StageSection::setOpacity(std::uint8_t opacity) {
    darken(*this, opacity);
}

ItemCarrier& StageSection::enlistCarrier(int name, _typeItem item) {
    SpriteBatch& mainBatch = *GameControl::getInstance()->getMainBatchNode();
    nextZ[&mainBatch] = carrierZ;
    ItemCarrier& carrier = makeCarrier(item, mainBatch);
    byName[name] = &carrier;
    return carrier;
}

ItemCarrier& StageSection::makeCarrier(_typeItem item, SpriteBatch& batch) {
    ItemCarrier& carrier = make<ItemCarrier>(batch, item);
    carriers.push_back(&carrier);
    return carrier;
}

void StageSection::playWaves(std::span<const Wave> waves, Vec2 origin) {
    for (const Wave& row : waves) {
        const auto enlisted = byName.find(row.enemy);
        if (enlisted == byName.end())
            throw std::logic_error(className() + " never enlisted who comes at " + std::to_string(row.time) + " s");
        Enemy& comer = *enlisted->second;
        if (!prepareEnemy(comer, row.wave, origin + row.start, row.time))
            continue;
        if (row.prepare)
            row.prepare(comer);
        for (const Leg& leg : row.legs)
            comer.insertLeg(leg);
    }
}

bool StageSection::prepareEnemy(Enemy& enemy, int wave, Vec2 start, float time) {
    if (!readyForEnemyReset(enemy, time, wave))
        return false;
    if (wave > 0)
        enemy.resetEntity();
    enemy.setStartPosition(start);
    enemy.setStartTime(time);
    enemy.setState(entitystates::scheduled);
    return true;
}

bool StageSection::readyForEnemyReset(const BasicEntity& enemy, float time, int wave) const {
    return enemy.getNumTimesDead() == wave && enemy.getState() == entitystates::idle && sectionTime > time;
}
