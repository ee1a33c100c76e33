#include "StageSection.h"

#include "GameControl.h"
#include "PlayerShip.h"

namespace {

constexpr int carrierZ = 320; // above the ship and nearly everything else in the main batch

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

void StageSection::setPlayerShip(PlayerShip& ship) {
    playerShip = &ship;
    for (auto& enemy : enemies)
        enemy->setEntTarget(&ship);
}

void StageSection::activate() {
    state = sectionstates::active;
    GameControl::getInstance()->setStageTemperature(temperature);
}

void StageSection::deactivate() {
    state = sectionstates::done;
    setVisible(false);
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
    return addCarrier(name, item, *GameControl::getInstance()->getMainBatchNode(), carrierZ);
}

ItemCarrier& StageSection::enlistCarrier(int name, _typeItem item, SpriteBatch& batch) {
    ItemCarrier& carrier = addCarrier(name, item, batch, nextZ[&batch]);
    nextZ[&batch] = carrier.getNextZ();
    return carrier;
}

ItemCarrier& StageSection::addCarrier(int name, _typeItem item, SpriteBatch& batch, int z) {
    auto carrier = std::make_shared<ItemCarrier>(batch, item, z);
    carriers.push_back(carrier.get());
    return append(name, std::move(carrier));
}

void StageSection::playWaves(std::span<const Wave> waves) {
    for (const Wave& row : waves) {
        Enemy_Basic& comer = enemy(row.enemy);
        if (!prepareEnemy(comer, row.wave, row.start, row.time))
            continue;
        if (row.prepare)
            row.prepare(comer);
        for (const Leg& leg : row.legs)
            comer.insertLeg(leg);
    }
}

bool StageSection::prepareEnemy(Enemy_Basic& enemy, int wave, Vec2 start, float time) {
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
