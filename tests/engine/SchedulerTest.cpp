/*
 * Steps an engine frame by frame and records in which frame timers and actions take effect. At
 * sixty frames a second, the expected frames and positions follow from the intervals. Within a
 * frame actions go first and timers after them, and callbacks may start, stop or destroy timers
 * meanwhile. The last test covers the random numbers, whose sequence is set by creating an engine
 * with a seed.
 */
#include "SceneTest.h"

#include <map>
#include <memory>
#include <optional>
#include <vector>

namespace {

using SchedulerTest = SceneTest;

TEST_F(SchedulerTest, TimersCountFramesAndKeepTheRemainder) {
    struct Case {
        float interval, seconds;
        std::vector<int> frames; // of the first calls
    };
    for (const Case& row : {Case{0, 1 / 60.0f, {1, 2, 3}},
                            {0.05f, 0.05f, {3, 6, 9, 12}},
                            {0.1f, 0.1f, {6, 12, 18}},
                            {0.07f, 0.07f, {5, 9, 13, 17, 21, 26}}}) {
        std::vector<int> frames;
        int now = 0;
        Timer timer(*node, [&](float dt) {
            // The callback is told the interval, not the time that really passed since its last
            // call.
            EXPECT_NEAR(dt, row.seconds, 1e-5);
            EXPECT_GT(dt, row.seconds); // so that a clock that counts calls is past what is due
            frames.push_back(now);
        });
        timer.start(row.interval);
        while (frames.size() < row.frames.size() && now < 100) {
            ++now;
            engine.step();
        }
        EXPECT_EQ(frames, row.frames);
    }
}

TEST_F(SchedulerTest, AShorterIntervalMakesATimerDueOnce) {
    int calls = 0;
    Timer timer(*node, [&](float) { ++calls; });
    timer.start(2);
    play(1.9);
    // The 1.9 seconds already waited count towards the new interval, but make up one call and not
    // nineteen. The second played afterwards adds ten.
    timer.start(0.1f);
    engine.step();
    EXPECT_EQ(calls, 1);
    play(1);
    EXPECT_EQ(calls, 11);
}

TEST_F(SchedulerTest, TimersMayStopRestartAndVanishInTheirOwnCall) {
    std::map<char, int> calls;
    // Empty at first, because the callback of the timer before it has to name it.
    std::optional<Timer> last;
    Timer restarting(*node, [&](float) {
        ++calls['r'];
        restarting.stop();
        restarting.start(0.05f);
    });
    Timer once(*node, [&](float) {
        ++calls['o'];
        once.stop();
        last->stop(); // due in this very frame
    });
    last.emplace(*node, [&](float) { ++calls['l']; });
    auto vanishing = std::make_unique<std::optional<Timer>>();
    vanishing->emplace(*node, [&, kept = std::vector<int>(1000, 1)](float) {
        // Destroys the timer whose callback is running. The next line reads a captured vector, so
        // the callback itself has to survive until it returns.
        vanishing.reset();
        calls['v'] += kept.back();
    });
    restarting.start();
    once.start();
    last->start();
    (*vanishing)->start();
    engine.step();
    EXPECT_EQ(calls, (std::map<char, int>{{'r', 1}, {'o', 1}, {'v', 1}}));
    last->start(0.05f);
    engine.step();
    // The frame already waited still counts: two frames are due, so one more step brings the call.
    last->start(1 / 30.0f); // only the interval changes
    EXPECT_EQ(calls['l'], 0);
    engine.step();
    EXPECT_EQ(calls['l'], 1);
    play(0.1);
    // Nine frames have passed. The first call restarted the timer with three frames, so the calls
    // fell on frames 1, 4 and 7.
    EXPECT_EQ(calls['r'], 3);
    EXPECT_EQ(calls['o'], 1);
    EXPECT_EQ(calls['v'], 1);
}

TEST_F(SchedulerTest, ActionsComeBeforeTimersAndWhatStartsInAFrameBeginsWithTheNext) {
    ActionRun move;
    std::vector<float> places;
    std::vector<int> running;
    Timer ticker(*node, [&](float) {
        places.push_back(node->position().x);
        running.push_back(node->runningActions());
        if (places.size() == 1) {
            move = node->run(action::moveBy(0.05f, {3, 0}));
            EXPECT_EQ(node->runningActions(), 1);
        }
    });
    node->run(action::call(*node, [&] { ticker.start(); }));
    engine.step();
    EXPECT_TRUE(places.empty());
    for (int i = 0; i < 4; ++i)
        engine.step();
    // The first tick sees x at 0 and starts the move, which covers 3 units in three frames. By the
    // fourth tick it has ended, as actions precede timers.
    EXPECT_EQ(places, (std::vector<float>{0, 1, 2, 3}));
    EXPECT_EQ(running, (std::vector<int>{0, 1, 1, 0}));
    EXPECT_TRUE(move.done());
}

TEST_F(SchedulerTest, StoppedAnimationLosesItsTime) {
    int ticks = 0;
    Timer ticker(*node, [&](float) {
        if (++ticks == 3)
            engine.end();
    });
    ticker.start(0.05f);
    node->run(action::moveBy(1, {60, 0}));
    play(0.1);
    const double time = engine.time();
    engine.stopAnimation();
    play(5);
    engine.startAnimation();
    // The 300 steps in between must leave the clock exactly as it was.
    EXPECT_EQ(engine.time(), time);
    EXPECT_NEAR(node->position().x, 6, 0.001f);
    play(0.05);
    EXPECT_EQ(ticks, 3);
    EXPECT_TRUE(engine.ended());
    EXPECT_NEAR(node->position().x, 9, 0.001f); // that frame was played to its end
}

TEST(RandomTest, ASeedRepeatsItsRunAndNoOther) {
    const auto draw = [](std::uint32_t seed) {
        Engine engine({.seed = seed});
        std::vector<std::uint32_t> numbers(6000);
        std::vector<int> counts(6);
        for (std::uint32_t& number : numbers)
            ++counts.at(number = randomBelow(6));
        for (int count : counts)
            EXPECT_NEAR(count, 1000, 150);
        return numbers;
    };
    EXPECT_EQ(draw(7), draw(7));
    EXPECT_NE(draw(7), draw(8));
    EXPECT_EQ(randomBelow(0), 0);
}

}
