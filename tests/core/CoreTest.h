#pragma once

// The core of the game without a window or sound: engine and singletons, in order and with a seed, and the main batch
// in a scene, placed as in the game. Time passes only when a test lets it.

#include "CollisionControl.h"
#include "EffectsControl.h"
#include "GameControl.h"
#include "HTTP.h"
#include "OffscreenRun.h"
#include "Settings.h"
#include "SoundControl.h"
#include "Sprite.h"
#include "TemporaryFolder.h"
#include "TestHost.h"

#include <gtest/gtest.h>

#include <functional>
#include <string>

class CoreTest : public testing::Test {
protected:
    static constexpr float tickSeconds = 0.05f; // of the game's flow

    // 960 x 640 gives a play field that is not stretched; a wider window stretches it.
    explicit CoreTest(int width = 960, int height = 640, const std::string& scoreServer = "")
        : run({.width = width, .height = height, .writable = folder.path()}),
          http({scoreServer, "sixteen letters!", {}}),
          effects(game.getMainBatchNode()) {
        layer->setScaleX(game.scaleXFactor());
        layer->addChild(game.getMainBatchNode(), 3);
        game.getMainBatchNode()->setPosition(0, 320);
        game.setGameMode(_typeGameMode::progressSave);
        game.setDifficultyLevel(_typeDifficulty::normal);
        run.engine().runScene(layer);
    }

    // Lets the engine's frames pass; every third is followed by a tick of the game: an empty collision registry, the
    // effects, then what the test does.
    void play(float seconds, const std::function<void(float)>& tick = {}) {
        for (int ticks = static_cast<int>(seconds / tickSeconds + 0.5f); ticks > 0; --ticks) {
            run.play(tickSeconds);
            clock += tickSeconds;
            collisions.reset();
            effects.checkEffects(clock);
            if (tick)
                tick(tickSeconds);
        }
    }

    TemporaryFolder folder;
    OffscreenRun run;
    HTTP http;
    TestHost host;
    GameControl game{&host};
    CollisionControl collisions;
    SoundControl sounds;
    EffectsControl effects;
    std::shared_ptr<Node> layer = std::make_shared<Node>(); // the game's, stretched
    float clock = 0;
};
