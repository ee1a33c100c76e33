#include "BasicPreStage.h"

#include "EffectsControl.h"
#include "FormationField.h"
#include "GameControl.h"
#include "PlayerShip.h"
#include "PreStage1.h"
#include "PreStage3.h"
#include "PreStage5.h"
#include "UI.h"

#include <algorithm>

namespace {

constexpr Color titleColor{0, 255, 0}, labelColor{0, 250, 250}, valueColor{0, 200, 200};
constexpr float titleY = 240, bonusY = 200;
constexpr Vec2 timeValue{250, -80}, bonusValue{250, -120}; // in the main batch, beside their labels
constexpr int instalment = 100;

}

std::unique_ptr<BasicPreStage> BasicPreStage::create(int worldsCompleted, SpriteBatch& batch) {
    switch (worldsCompleted) {
    case 0:
        return std::make_unique<PreStage1>(batch);
    case 1:
        return std::make_unique<PreStage2>(batch);
    case 2:
        return std::make_unique<PreStage3>(batch);
    case 3:
        return std::make_unique<PreStage4>(batch);
    case 4:
        return std::make_unique<PreStage5>(batch);
    default:
        return nullptr;
    }
}

BasicPreStage::BasicPreStage(std::string_view title, const BonusTable& bonusTable, SpriteBatch& batch)
    : batch(batch),
      title(title),
      bonusTable(bonusTable) {}

BasicPreStage::~BasicPreStage() {
    removeTexts();
}

const BasicPreStage::BonusTable BasicPreStage::usualBonus = [] {
    static constexpr Bonus easy[] = {{20, 500}, {25, 250}, {30, 100}, {35, 50}};
    static constexpr Bonus normal[] = {{15, 1000}, {20, 750}, {25, 500}, {30, 100}, {35, 50}};
    static constexpr Bonus hard[] = {{15, 1500}, {20, 1000}, {25, 750}, {30, 500}, {35, 100}, {40, 50}};
    return BonusTable{{}, easy, normal, hard};
}();

const BasicPreStage::BonusTable BasicPreStage::bossBonus = [] {
    static constexpr Bonus easy[] = {{40, 500}, {45, 250}, {50, 100}, {55, 50}};
    static constexpr Bonus normal[] = {{40, 1000}, {45, 750}, {50, 500}, {55, 100}, {60, 50}};
    static constexpr Bonus hard[] = {{40, 1500}, {45, 1000}, {50, 750}, {55, 500}, {60, 100}, {65, 50}};
    return BonusTable{{}, easy, normal, hard};
}();

void BasicPreStage::append(std::shared_ptr<BasicEntity> enemy) {
    nextZ = enemy->getNextZ();
    enemy->setEntTarget(PlayerShip::getInstance());
    enemies.push_back(std::move(enemy));
}

bool BasicPreStage::readyForEnemyReset(const BasicEntity& enemy, float time, int timesDead) const {
    return state == prestagestates::gameplay && enemy.getNumTimesDead() == timesDead
           && enemy.getState() == entitystates::idle && stepTimer > time;
}

void BasicPreStage::preStageTick(float dt) {
    const auto stateBefore = state;
    const int stepBefore = step;
    switch (state) {
    case prestagestates::intro:
        updateIntro();
        break;
    case prestagestates::gameplay:
        checkEnemies();
        step = 1; // so the clock that sends the enemies starts after the first tick
        if (updateGameplay() && !GameControl::getInstance()->gameOver()) {
            playTime = stateTimer;
            state = prestagestates::result;
            step = 0;
        }
        break;
    case prestagestates::result:
        updateResult();
        break;
    case prestagestates::finished:
        break;
    }
    stateTimer = state == stateBefore ? stateTimer + dt : 0;
    stepTimer = step == stepBefore ? stepTimer + dt : 0;
    effectsClock += dt;
    for (auto& enemy : enemies)
        enemy->tick(dt);
    EffectsControl::getInstance()->checkEffects(effectsClock);
}

void BasicPreStage::checkEnemies() {
    for (auto& enemy : enemies)
        if (enemy->getState() == entitystates::scheduled && stateTimer >= enemy->getStartTime())
            enemy->spawn();
}

void BasicPreStage::updateIntro() {
    UI& ui = *UI::getInstance();
    switch (step) {
    case 0:
        ui.write(title, titleY, titleColor, 0.75f);
        step = 1;
        break;
    case 1:
        if (ui.textMessageIsComplete(0))
            step = 2;
        break;
    case 2:
        if (stepTimer > 2) {
            ui.hideText();
            step = 3;
        }
        break;
    default:
        state = prestagestates::gameplay;
        step = 0;
    }
}

void BasicPreStage::updateResult() {
    // Seconds that each step waits before it does its work.
    constexpr float waits[] = {0, 0.5f, 0, 1, 0, 0.75f, 0, 2};
    if (stepTimer <= waits[step] && waits[step] > 0)
        return;
    switch (step) {
    case 2:
        showTime();
        break;
    case 4:
        showBonus();
        return;
    case 5:
        lastPayment = 0;
        break;
    case 6:
        payBonus();
        return;
    case 7:
        closeResult();
        return;
    }
    step++;
}

void BasicPreStage::showTime() {
    UI::getInstance()->write("  TIME:      ", titleY, labelColor);
    timeText = CvString::create(*GameControl::getInstance()->getMainBatchNode(), fonts::large, 8, 326);
    timeText->write(clockText(playTime), {.position = timeValue, .color = valueColor, .wrapWidth = 200});
}

void BasicPreStage::showBonus() {
    bonus = bonusForTime();
    if (bonus == 0) {
        UI::getInstance()->write("   NO BONUS  ", bonusY, labelColor);
        step = 7;
        return;
    }
    UI::getInstance()->write(" BONUS:      ", bonusY, labelColor);
    bonusText = CvString::create(*GameControl::getInstance()->getMainBatchNode(), fonts::large, 8, 327);
    bonusText->write(std::to_string(bonus), {.position = bonusValue, .color = valueColor, .wrapWidth = 200});
    step = 5;
}

int BasicPreStage::bonusForTime() const {
    const auto table = bonusTable.now();
    const auto row = std::ranges::find_if(table, [&](const Bonus& bound) { return int(playTime) <= bound.seconds; });
    return row == table.end() ? 0 : row->points;
}

void BasicPreStage::payBonus() {
    if (stepTimer <= lastPayment + 0.04f)
        return;
    lastPayment = stepTimer;
    const int payment = std::min(bonus, instalment);
    bonus -= payment;
    GameControl::getInstance()->updateScoreWithoutMultiplier(payment);
    bonusText->write(std::to_string(bonus), {.position = bonusValue, .color = valueColor, .wrapWidth = 200});
    if (bonus == 0)
        step = 7;
}

void BasicPreStage::closeResult() {
    UI::getInstance()->hideText();
    removeTexts();
    if (!GameControl::getInstance()->gameOver())
        state = prestagestates::finished;
}

void BasicPreStage::removeTexts() {
    for (auto* text : {&timeText, &bonusText})
        if (*text) {
            (*text)->removeFromParent();
            text->reset();
        }
}
