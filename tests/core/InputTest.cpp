/*
 * Feeds key presses, stick positions and buttons to an OuyaInput and reads back the direction, its
 * intensity and the commands derived from them. Pad and stick share one direction: a deflected
 * stick wins, and a resting one leaves it to the keys still held. A reset silences the input
 * without waiting for the keys to be released.
 */
#include "Input.h"

#include <gtest/gtest.h>

namespace {

using enum directions;

TEST(InputTest, PadKeysMakeDiagonals) {
    struct Step {
        char action; // + pressed, - released
        directions key, now;
    };
    // In the second run down replaces up and drops right as well, so right has to be pressed again
    // to give downRight.
    const std::vector<Step> runs[] = {
        {{'+', up, up}, {'+', left, upLeft}, {'-', up, left}, {'-', left, none}},
        {{'+', right, right}, {'+', up, upRight}, {'+', down, down}, {'+', right, downRight}, {'-', down, right}},
        // Of two opposite keys the later counts, and what is still held is forgotten.
        {{'+', left, left}, {'+', right, right}, {'-', left, none}},
    };
    for (const auto& run : runs) {
        OuyaInput input;
        for (const Step& step : run) {
            if (step.action == '+')
                input.addDigitalDirectionalState(step.key);
            else
                input.removeDigitalDirectionalState(step.key);
            EXPECT_EQ(input.getDirection(), step.now);
            // Keys have no strength of their own, so both axes get 0.75, even for a straight
            // direction.
            EXPECT_EQ(input.getIntensity(), step.now == none ? Vec2{} : (Vec2{0.75f, 0.75f}));
        }
    }
}

TEST(InputTest, StickHasADeadZone) {
    OuyaInput input;
    // Negative y is up. The 0.05 sideways is too little for a diagonal, but the intensity still
    // contains it, without signs.
    input.setAnalogDirectionalState({0.05f, -0.9f});
    EXPECT_EQ(input.getDirection(), up);
    EXPECT_EQ(input.getIntensity(), (Vec2{0.05f, 0.9f}));
    input.setAnalogDirectionalState({-0.5f, 0.5f});
    EXPECT_EQ(input.getDirection(), downLeft);
    // 0.1 on both axes still counts as rest, while the next test takes 0.2 for a push.
    input.setAnalogDirectionalState({0.1f, 0.1f});
    EXPECT_EQ(input.getDirection(), none);
    EXPECT_EQ(input.getIntensity(), Vec2{});
}

TEST(InputTest, ABrushedStickGivesWayToThePadAgain) {
    OuyaInput input;
    input.addDigitalDirectionalState(left);
    input.addDigitalDirectionalState(up);
    input.setAnalogDirectionalState({0.2f, 0});
    EXPECT_EQ(input.getDirection(), right);
    // Keys are followed even while the stick decides. Otherwise the pad would return with upLeft.
    input.removeDigitalDirectionalState(up);
    input.setAnalogDirectionalState({0, 0});
    EXPECT_EQ(input.getDirection(), left);
    EXPECT_EQ(input.getIntensity(), (Vec2{0.75f, 0.75f}));
    input.resetInput();
    input.setAnalogDirectionalState({0, 0});
    EXPECT_EQ(input.getDirection(), none);
}

TEST(InputTest, ResetLetsGoUntilTheNextKey) {
    OuyaInput input;
    input.setButton_O_PressedState(true);
    input.setButton_Y_PressedState(true);
    EXPECT_TRUE(input.getFireCommand() && input.getPauseCommand());
    input.resetInput();
    EXPECT_FALSE(input.getFireCommand() || input.getPauseCommand());
    // This button event ends the silence, and O, never released, fires again.
    input.setButton_Y_PressedState(false);
    EXPECT_TRUE(input.getFireCommand()) << "still held";
    EXPECT_FALSE(input.getPauseCommand());
}

}
