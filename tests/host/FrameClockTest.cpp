#include "FrameClock.h"

#include <gtest/gtest.h>

#include <cmath>

TEST(FrameClockTest, RunsAsManyFramesAsTimeAsksForAndDropsTheRest) {
    FrameClock clock(false);
    EXPECT_EQ(clock.due(10), 1) << "the first picture comes at once";
    EXPECT_EQ(clock.due(10.01), 0);
    EXPECT_NEAR(clock.untilNext(), 1 / 60.0 - 0.01, 1e-9);
    EXPECT_EQ(clock.due(10.0 + 3.5 / 60), 3);
    EXPECT_EQ(clock.due(20), 4) << "after a long wait";
    EXPECT_EQ(clock.due(20.001), 0) << "what was missed is not caught up";
}

// Every picture of a screen at nearly 60 Hz gets one frame, also when it comes some milliseconds early or late.
TEST(FrameClockTest, FollowsTheScreen) {
    for (const double pictures : {59.8, 59.94, 60.0, 60.2}) {
        FrameClock clock(true);
        for (int i = 0; i < 10000; ++i)
            ASSERT_EQ(clock.due(i / pictures + 0.004 * std::sin(i * 1.7)), 1) << pictures << " " << i;
    }
}

// The game keeps its pace when the screen doesn't set it after all: the driver doesn't wait for it, or pictures take
// too long.
TEST(FrameClockTest, KeepsRealTimeOnAnyScreen) {
    for (const double pictures : {40.0, 59.0, 62.0, 66.0, 144.0, 1000.0}) {
        FrameClock clock(true);
        int frames = 0;
        for (int i = 0; i < 100 * pictures; ++i)
            frames += clock.due(i / pictures);
        EXPECT_NEAR(frames, 6000, 30) << pictures;
    }
}
