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

// A screen at 59.94 Hz whose pictures come up to a millisecond early or late gets one frame each, and never two.
TEST(FrameClockTest, FollowsTheScreen) {
    FrameClock clock(true);
    for (int i = 0; i < 10000; ++i)
        ASSERT_EQ(clock.due(i / 59.94 + 0.0009 * std::sin(i * 1.7)), 1) << i;
    FrameClock fast(true); // 144 Hz: the machine's clock counts
    int frames = 0;
    for (int i = 0; i < 1440; ++i)
        frames += fast.due(i / 144.0);
    EXPECT_NEAR(frames, 600, 1);
}
