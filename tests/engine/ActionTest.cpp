#include "SceneTest.h"

#include <functional>
#include <optional>
#include <vector>

namespace {

using namespace action;
using ActionTest = SceneTest;

constexpr double frame = Engine::frameSeconds;

TEST_F(ActionTest, EveryKindIsHalfwayAndThenExactlyThere) {
    struct Case {
        Action action;
        std::function<float(const Node&)> value;
        float halfway, end;
    };
    const auto x = [](const Node& n) { return n.position().x; };
    const auto y = [](const Node& n) { return n.position().y; };
    const auto scale = [](const Node& n) { return n.scaleY(); };
    const auto opacity = [](const Node& n) { return float(n.opacity()); };
    const auto green = [](const Node& n) { return float(n.color().green); };
    const Case cases[] = {
        {moveBy(1, {30, 0}), x, 25, 40},
        {moveTo(1, {30, 0}), x, 20, 30},
        {bezierBy(1, {0, 40}, {60, 40}, {60, 0}), x, 40, 70},
        {bezierBy(1, {0, 40}, {60, 40}, {60, 0}), y, 30, 0},
        {rotateBy(1, -720), [](const Node& n) { return n.rotation(); }, -360, -720},
        {scaleTo(1, 4, 3), scale, 2.5f, 3},
        {scaleBy(1, 4, 3), scale, 4, 6},
        {fadeIn(1), opacity, 128, 255},
        {fadeOut(1), opacity, 50, 0},
        {fadeTo(1, 200), opacity, 150, 200},
        {tintTo(1, {0, 55, 255}), green, 155, 55},
        {repeat(moveBy(0.25f, {10, 0}), 4), x, 30, 50},
        {sequence({moveBy(0.25f, {8, 0}), together({delay(0.75f), moveBy(0.5f, {6, 0})})}), x, 21, 24},
        {easeSineIn(moveBy(1, {100, 0})), x, 110 - 70.71f, 110},
        {easeSineOut(moveBy(1, {100, 0})), x, 80.71f, 110},
        {easeSineInOut(moveBy(1, {100, 0})), x, 60, 110},
        {easeIn(moveBy(1, {100, 0}), 2), x, 35, 110},
        {easeOut(moveBy(1, {100, 0}), 2), x, 80.71f, 110},
        {easeIn(moveBy(1, {100, 0}), 0.7f), x, 71.56f, 110},
        {easeInOut(moveBy(1, {100, 0}), 3), x, 60, 110},
    };
    for (const Case& row : cases) {
        SCOPED_TRACE(&row - cases);
        const auto one = addNode();
        one->setPosition(10, 0);
        one->setScale(2);
        one->setOpacity(100);
        const ActionRun run = one->run(row.action);
        EXPECT_EQ(run.duration(), 1);
        play(0.5);
        EXPECT_NEAR(row.value(*one), row.halfway, 0.01f);
        EXPECT_NEAR(run.elapsed(), 0.5f, 1e-5f); // also inside an ease
        play(0.5 - frame);
        EXPECT_FALSE(run.done());
        engine.step();
        EXPECT_EQ(row.value(*one), row.end);
        EXPECT_TRUE(run.done());
        EXPECT_EQ(one->runningActions(), 0);
    }
}

TEST_F(ActionTest, RotateToTakesTheShorterWayFromWithinOneTurn) {
    struct Case {
        float from, to, halfway;
    };
    for (const auto& [from, to, halfway] :
         {Case{0, 90, 45}, {323.75f, 0, 341.875f}, {-350, 10, -350}, {730, 0, 5}, {10, 3600, 1625}, {0, -180, -90}}) {
        node->setRotation(from);
        node->run(rotateTo(1, to));
        play(0.5);
        EXPECT_NEAR(node->rotation(), halfway, 0.001f) << from << " to " << to;
        play(0.5);
        EXPECT_NEAR(std::remainder(node->rotation() - to, 360), 0, 0.001f);
    }
}

// A homing shot starts its next step in the call-back that ends the last one; no time may be lost in between.
TEST_F(ActionTest, LeftoverTimePassesOnToWhatACallBackStarts) {
    const auto shot = addNode(), other = addNode();
    std::function<void()> step = [&] {
        shot->stopAllActions(); // the very run that calls
        shot->run(sequence({moveBy(0.02f, {30, 0}), call(*shot, step)}));
    };
    step();
    node->run(sequence({delay(0.125f), call(*node, [&] {
                            other->run(moveBy(1, {60, 0}));
                            EXPECT_EQ(other->runningActions(), 1);
                            EXPECT_EQ(other->position().x, 0); // its first step comes after this call
                        })}));
    play(0.2);
    EXPECT_NEAR(shot->position().x, 300, 0.001f);
    EXPECT_NEAR(other->position().x, 60 * 0.075f, 0.001f);
    play(0.8);
    EXPECT_NEAR(shot->position().x, 1500, 0.01f);
}

TEST_F(ActionTest, MovesAddUpAndPlacesSetFromOutsideSurvive) {
    node->run(moveBy(1, {60, 0}));
    node->run(moveTo(0.5f, {0, 30}));
    play(0.5);
    expectNear(node->position(), {29, 30}); // the second one started when the first had gone 1 px
    node->setPosition(500, 0);
    play(0.5);
    expectNear(node->position(), {530, 0});

    // Start values are read at the first step.
    const ActionRun move = node->run(moveTo(1, {0, 0}));
    node->setPosition(100, 100);
    play(0.5);
    expectNear(node->position(), {50, 50});
    play(0.5);
    EXPECT_TRUE(move.done());
    EXPECT_EQ(node->position(), Vec2{});
}

TEST_F(ActionTest, AnHourOfRoundsDoesNotDrift) {
    const auto turning = addNode();
    node->setPosition(0.1f, 7);
    node->run(repeatForever(sequence({easeSineOut(moveBy(0.7f, {33.5f, 0.125f})), moveBy(0.35f, {-11.25f, 0.25f}),
                                      moveBy(0.45f, {-22.25f, -0.375f})})));
    turning->run(repeatForever(rotateBy(0.3f, 360)));
    int rounds = 0;
    turning->run(repeatForever(sequence({delay(0.07f), call(*turning, [&] { ++rounds; })})));
    play(3600);
    EXPECT_EQ(node->position(), (Vec2{0.1f, 7}));
    EXPECT_EQ(turning->rotation(), 360.0f * 12000);
    EXPECT_EQ(rounds, int(3600 / 0.07));
}

TEST_F(ActionTest, WhatTakesNoTimeHappensAtTheFirstStep) {
    const ActionRun run =
        node->run(sequence({place({5, 5}), moveBy(0, {1, 0}), moveBy(0.0f / 3, {1, 0}), hide(), fadeTo(0, 7),
                            scaleTo(0, 3), rotateTo(0, 90), repeat(moveBy(0, {1, 0}), 3)}));
    EXPECT_EQ(node->position(), Vec2{});
    engine.step();
    EXPECT_EQ(node->position(), (Vec2{10, 5}));
    EXPECT_FALSE(node->visible());
    EXPECT_EQ(node->opacity(), 7);
    EXPECT_EQ(node->scaleX(), 3);
    EXPECT_EQ(node->rotation(), 90);
    EXPECT_TRUE(run.done());

    // The sum of these delays falls short of the frame's end by just what still counts as due.
    node->run(sequence({delay(0.016799f), sequence({delay(0.016551f), place({7, 7})})}));
    play(0.05);
    EXPECT_EQ(node->position(), (Vec2{7, 7}));
}

TEST_F(ActionTest, EndlessChainsGoOnInTheNextFrame) {
    int rounds = 0, links = 0, steps = 0;
    node->run(repeatForever(call(*node, [&] { ++rounds; })));
    std::function<void()> link = [&] {
        ++links;
        node->run(call(*node, link));
    };
    link();
    const auto moved = addNode();
    std::vector<Action> many(150, call(*node, [&] { ++steps; }));
    many.push_back(moveBy(1, {60, 0}));
    moved->run(sequence(many));
    engine.step();
    EXPECT_EQ(rounds, 100);
    EXPECT_EQ(links, 101);
    EXPECT_EQ(steps, 100);
    engine.step();
    EXPECT_EQ(rounds, 200);
    EXPECT_EQ(links, 201);
    EXPECT_EQ(steps, 150);
    EXPECT_NEAR(moved->position().x, 2, 0.001f);
}

TEST_F(ActionTest, StoppedRunsNeverCallAndNeverCountAsDone) {
    const auto other = addNode();
    int calls = 0;
    const Action action = sequence({moveBy(0.1f, {6, 0}), call(*node, [&] { ++calls; })}); // shared by both nodes
    ActionRun first = node->run(action), second = other->run(action), third = node->run(action);
    EXPECT_EQ(node->runningActions(), 2);
    play(0.05);
    first.stop();
    EXPECT_EQ(node->runningActions(), 1);
    node->run(call(*node, [&] { node->stopAllActions(); }));
    play(1);
    EXPECT_EQ(calls, 1);
    EXPECT_FALSE(first.done() || first.running() || third.done());
    EXPECT_TRUE(second.done());
    EXPECT_FALSE(ActionRun().done());

    other->removeFromParent();
    other->run(action);
    EXPECT_TRUE(second.done()); // that one run keeps its answer
}

TEST_F(ActionTest, CallBacksEndWithTheirOwner) {
    struct Owner : Guarded {};
    int calls = 0;
    auto owner = std::make_unique<Owner>();
    const Action action = sequence({call(*owner, [&] { ++calls; }), delay(0.1f), call(*owner, [&] { ++calls; })});
    const ActionRun run = node->run(action);
    engine.step();
    owner.reset();
    play(0.2);
    EXPECT_EQ(calls, 1);
    EXPECT_TRUE(run.done());
}

TEST_F(ActionTest, StandStillWhilePausedOrOutsideTheScene) {
    const auto outside = std::make_shared<Node>();
    outside->run(moveBy(1, {60, 0}));
    node->run(sequence({delay(0.1f - float(frame) / 2), call(*node, [&] { node->pause(); }), moveBy(1, {60, 0})}));
    play(0.5);
    EXPECT_EQ(node->position().x, 0);
    EXPECT_EQ(outside->position().x, 0);
    EXPECT_EQ(outside->runningActions(), 1);
    node->resume();
    scene->addChild(outside);
    engine.step();
    EXPECT_NEAR(node->position().x, 1, 0.001f);
    EXPECT_NEAR(outside->position().x, 1, 0.001f);

    // Taken out without clean-up it waits; put elsewhere within a frame it loses nothing.
    node->removeFromParent(CleanUp::no);
    play(0.5);
    EXPECT_NEAR(node->position().x, 1, 0.001f);
    outside->addChild(node);
    node->run(call(*node, [&] { scene->addChild(node, 3); }));
    play(0.5);
    EXPECT_NEAR(node->position().x, 31, 0.001f);
    node->removeFromParent(CleanUp::yes);
    EXPECT_EQ(node->runningActions(), 0);
}

// Sprites made of several pieces pass their looks on by overriding these.
TEST_F(ActionTest, GoThroughOverrides) {
    struct Pair : Node {
        void setVisible(bool visible) override { second.setVisible(visible); }
        void setOpacity(std::uint8_t opacity) override { second.setOpacity(opacity); }
        void setColor(Color color) override { second.setColor(color); }
        void setScaleX(float scale) override { second.setScaleX(scale); }
        Node second;
    };
    const auto pair = std::make_shared<Pair>();
    scene->addChild(pair);
    pair->run(sequence({hide(), fadeOut(0), tintTo(0, colors::red), scaleTo(0, 2)}));
    engine.step();
    EXPECT_FALSE(pair->second.visible());
    EXPECT_EQ(pair->second.opacity(), 0);
    EXPECT_EQ(pair->second.color(), colors::red);
    EXPECT_EQ(pair->second.scaleX(), 2);
}

}
