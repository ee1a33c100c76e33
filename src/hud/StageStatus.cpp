#include "StageStatus.h"

#include "ByDifficulty.h"
#include "Engine.h"
#include "GameControl.h"
#include "Steps.h"
#include "sheet_main.h"

#include <algorithm>

namespace {

using namespace sheets::main;

struct Rank {
    Rect badge, modifier;
    int bonus;
};
constexpr Rank ranks[] = {
    {rankBadgeS, {}, 5000},
    {rankBadgeA, rankModifierPlus, 3000},
    {rankBadgeA, {}, 2500},
    {rankBadgeA, rankModifierMinus, 2000},
    {rankBadgeB, rankModifierPlus, 1500},
    {rankBadgeB, {}, 1000},
    {rankBadgeB, rankModifierMinus, 500},
    {rankBadgeC, {}, 0},
    {rankBadgeD, {}, 0},
    {rankBadgeE, {}, 0},
    {rankBadgeF, {}, 0},
};
constexpr ByDifficulty<float> bonusFactor = {1, 1, 1.5f, 2};

constexpr float bannerY = 240, timeY = 180, enemiesY = 150, livesY = 120, bonusY = 50;
constexpr float bannerSeconds = 0.6f, litSeconds = 0.08f, heldSeconds = 1.2f, zoomSeconds = 1.8f;
constexpr Color textColor{191, 200, 220};

float windowWidth() {
    return Engine::get().visibleSize().width;
}

}

StageStatus::StageStatus(SpriteBatch& batch, int z, std::function<void()> scoreChanged)
    : scoreChanged(std::move(scoreChanged)),
      ticker(batch, [this](float dt) { tick(dt); }) {
    const float middle = windowWidth() / 2, stretch = GameControl::getInstance()->scaleXFactor();
    const auto picture = [&](Rect piece, Vec2 anchor, Vec2 position) {
        auto sprite = batch.addSprite(piece, z++);
        sprite->setAnchor(anchor);
        sprite->setPosition(position);
        return sprite;
    };
    leftWord = picture(bannerStage, {1, 0.5f}, {});
    rightWord = picture(bannerStart, {0, 0.5f}, {});
    timeLabel = picture(labelTime, {1, 0.5f}, {middle - 10, timeY});
    enemiesLabel = picture(labelEnemiesDestroyed, {1, 0.5f}, {middle - 10, enemiesY});
    livesLabel = picture(labelLivesLost, {1, 0.5f}, {middle - 10, livesY});
    rankLabel = picture(labelRank, {0.5f, 0.5f}, {170 * stretch, 170});
    badge = picture({}, {0.5f, 0.5f}, {300 * stretch, 150});
    modifier = badge->addSprite({});
    modifier->setAnchor({0, 0.5f});
    timeText = CvString::create(batch, fonts::large, 8, z++);
    enemiesText = CvString::create(batch, fonts::large, 4, z++);
    livesText = CvString::create(batch, fonts::large, 2, z++);
    bonusText = CvString::create(batch, fonts::small, 12, z++);
    reset();
}

void StageStatus::configure(const Result& stage) {
    result = stage;
    bonus = 0;
    if (stage.rank < 1 || stage.rank > 11)
        return;
    const Rank& rank = ranks[stage.rank - 1];
    badge->setTextureRect(rank.badge);
    modifier->setTextureRect(rank.modifier);
    modifier->setPosition(rank.badge.width, rank.badge.height / 2);
    bonus = int(float(rank.bonus) * bonusFactor.now());
}

void StageStatus::showMessage(bool complete) {
    light(false, complete);
    const float left = leftWord->contentSize().width, right = rightWord->contentSize().width;
    const float seam = windowWidth() / 2 - (right - left) / 2;
    leftWord->setPosition(-1, bannerY);
    rightWord->setPosition(windowWidth() + 1, bannerY);
    leftWord->setVisible(true);
    rightWord->setVisible(true);
    leftSlide = leftWord->run(action::moveTo(bannerSeconds, {seam - 10, bannerY}));
    rightSlide = rightWord->run(action::moveTo(bannerSeconds, {seam + 10, bannerY}));
    step = complete ? Step::completeSlidingIn : Step::startSlidingIn;
    ticker.start(0.05f);
}

void StageStatus::light(bool lit, bool complete) {
    leftWord->setTextureRect(lit ? bannerStageLit : bannerStage);
    if (complete)
        rightWord->setTextureRect(lit ? bannerCompleteLit : bannerComplete);
    else
        rightWord->setTextureRect(lit ? bannerStartLit : bannerStart);
}

bool StageStatus::stepDone() const {
    return step == Step::completeShown || step == Step::timeShown || step == Step::enemiesShown
           || step == Step::livesShown || step == Step::rankShown;
}

void StageStatus::hide() {
    for (auto& picture : {leftWord, rightWord, timeLabel, enemiesLabel, livesLabel, rankLabel, badge, modifier})
        picture->setVisible(false);
    for (auto& text : {timeText, enemiesText, livesText, bonusText})
        text->setVisible(false);
}

void StageStatus::reset() {
    result = {};
    timer = 0;
    counter = 0;
    step = Step::idle;
    hide();
    ticker.stop();
}

void StageStatus::next(Step following) {
    step = following;
    timer = 0;
}

void StageStatus::tick(float dt) {
    switch (step) {
    case Step::startSlidingIn:
    case Step::completeSlidingIn:
        if (leftSlide.done() && rightSlide.done()) {
            const bool complete = step == Step::completeSlidingIn;
            light(true, complete);
            next(complete ? Step::completeLit : Step::startLit);
        }
        break;
    case Step::startLit:
    case Step::completeLit:
        timer += dt;
        if (timer > litSeconds) {
            const bool complete = step == Step::completeLit;
            light(false, complete);
            next(complete ? Step::completeShown : Step::startHeld);
        }
        break;
    case Step::startHeld:
        timer += dt;
        if (timer > heldSeconds) {
            hide();
            next(Step::startOver);
        }
        break;
    case Step::time:
        writeTime();
        step = Step::timeShown;
        break;
    case Step::enemies:
        enemiesLabel->setVisible(true);
        counter = 0;
        next(Step::countingEnemies);
        break;
    case Step::countingEnemies:
        count(result.enemiesDestroyed, 4, *enemiesText, enemiesY, Step::enemiesShown);
        break;
    case Step::lives:
        livesLabel->setVisible(true);
        counter = 0;
        next(Step::countingLives);
        break;
    case Step::countingLives:
        if (stepIsOver(timer, dt, 0.3f))
            count(result.livesLost, 1, *livesText, livesY, Step::livesShown);
        break;
    case Step::rank:
        startRank();
        next(Step::rankZooming);
        break;
    case Step::rankZooming:
        zoomRank(dt);
        break;
    case Step::rankSettling:
        step = Step::rankShown;
        break;
    case Step::startOver:
    case Step::rankShown:
        ticker.stop();
        break;
    case Step::idle:
    case Step::completeShown:
    case Step::timeShown:
    case Step::enemiesShown:
    case Step::livesShown:
        break;
    }
}

void StageStatus::writeTime() {
    timeLabel->setVisible(true);
    timeText->write(
        clockText(result.seconds),
        {.position = {windowWidth() / 2 + 10, timeY}, .color = textColor, .wrapWidth = 200, .lineStart = {10, 5}});
}

void StageStatus::count(int target, int pace, CvString& text, float y, Step done) {
    counter = std::min(counter + pace, target);
    text.write(std::to_string(counter),
               {.position = {windowWidth() / 2 + 10, y}, .color = textColor, .wrapWidth = 200});
    if (counter == target)
        step = done;
}

void StageStatus::startRank() {
    rankLabel->setVisible(true);
    badge->setScale(5);
    badge->setOpacity(1);
    badge->setVisible(true);
    badge->run(action::scaleTo(zoomSeconds, 2));
    modifier->setOpacity(1);
    modifier->setVisible(true);
}

void StageStatus::zoomRank(float dt) {
    timer += dt;
    if (timer > zoomSeconds) {
        timer = zoomSeconds;
        step = Step::rankSettling;
        if (bonus > 0) {
            bonusText->writeCentred("BONUS: " + std::to_string(bonus), bonusY, {});
            GameControl::getInstance()->updateScoreWithoutMultiplier(bonus);
            scoreChanged();
        }
    }
    const auto opacity = std::uint8_t(255 * timer / zoomSeconds);
    badge->setOpacity(opacity);
    modifier->setOpacity(opacity);
}
