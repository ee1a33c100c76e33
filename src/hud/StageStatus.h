#pragma once

// What the HUD tells about a whole stage: the banner when it starts and when it is completed, then time, enemies
// destroyed and lives lost one by one, and at last the rank with its bonus. The stage starts each step and waits until
// it is done.

#include "CvString.h"

#include <functional>

class StageStatus {
public:
    // Its pictures and texts take the z from `z` to `z` + 10 of the HUD's batch. The bonus is added to the score
    // before `scoreChanged` is called.
    StageStatus(SpriteBatch& batch, int z, std::function<void()> scoreChanged);

    struct Result {
        int enemiesDestroyed = 0, livesLost = 0;
        float seconds = 0;
        int rank = 11; // 1 is best
    };
    void configure(const Result& result);

    void showMessage(bool complete);
    void showGameTime() { step = Step::time; }
    void showKilledEnemies() { step = Step::enemies; }
    void showLostLives() { step = Step::lives; }
    void showRank() { step = Step::rank; }
    bool stepDone() const;
    bool ready() const { return step == Step::idle; }

    void hide();
    void reset();

private:
    enum class Step {
        idle,
        startSlidingIn,
        startLit,
        startHeld,
        startOver,
        completeSlidingIn,
        completeLit,
        completeShown,
        time,
        timeShown,
        enemies,
        countingEnemies,
        enemiesShown,
        lives,
        countingLives,
        livesShown,
        rank,
        rankZooming,
        rankSettling,
        rankShown,
    };

    std::shared_ptr<Sprite> leftWord, rightWord, timeLabel, enemiesLabel, livesLabel, rankLabel, badge, modifier;
    std::shared_ptr<CvString> timeText, enemiesText, livesText, bonusText;
    std::function<void()> scoreChanged;
    Timer ticker;
    ActionRun leftSlide, rightSlide;
    Step step = Step::idle;
    Result result;
    int bonus = 0, counter = 0;
    float timer = 0;

    void tick(float dt);
    void next(Step following);
    void light(bool lit, bool complete);
    void writeTime();
    void count(int target, int pace, CvString& text, float y, Step done);
    void startRank();
    void zoomRank(float dt);
};
