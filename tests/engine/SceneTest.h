/*
 * Sets up an engine that already runs a scene with one node, and steps it by hand so that tests
 * don't depend on real time.
 */
#pragma once

// A running scene with one node in it.

#include "Engine.h"
#include "Node.h"

#include <gtest/gtest.h>

#include <cmath>

class SceneTest : public testing::Test {
protected:
    SceneTest() { engine.runScene(scene); }

    std::shared_ptr<Node> addNode() {
        const auto added = std::make_shared<Node>();
        scene->addChild(added);
        return added;
    }
    void play(double seconds) {
        // Rounds to whole frames, as a quotient slightly below 6 would otherwise lose one.
        for (long frames = std::lround(seconds / Engine::frameSeconds); frames > 0; --frames)
            engine.step();
    }

    Engine engine{{}};
    // The order matters: addNode needs the scene.
    std::shared_ptr<Node> scene = std::make_shared<Node>(), node = addNode();
};

inline void expectNear(Vec2 a, Vec2 b, float tolerance = 0.001f) {
    EXPECT_NEAR(a.x, b.x, tolerance);
    EXPECT_NEAR(a.y, b.y, tolerance);
}
