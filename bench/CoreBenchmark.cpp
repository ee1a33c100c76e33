// How many times faster than a player one core plays a busy stage when nobody looks: 60 enemies fly their legs, tilt,
// turn and shoot, the ship fires everything it has at them, and whoever is shot down explodes and comes again. Whole
// runs of the game are tested that way, so it should be 200 times at least.

#include "CollisionControl.h"
#include "EffectsControl.h"
#include "Enemy_Turn.h"
#include "GameControl.h"
#include "HTTP.h"
#include "ItemCarrier.h"
#include "OffscreenRun.h"
#include "PlayerShip.h"
#include "Settings.h"
#include "SoundControl.h"
#include "TemporaryFolder.h"

#include <benchmark/benchmark.h>

namespace {

// A tick covers a twentieth of a second, so 200 times real time means 4,000 ticks a second, or 250
// us for one.
constexpr float tickSeconds = 0.05f; // of the game's flow: every third frame

class CommonEnemy : public Enemy_TurnSimpleShot {
public:
    explicit CommonEnemy(SpriteBatch& batch, int z) : Enemy_TurnSimpleShot(batch, z) {
        initShots({0, 0, 20, 8}, 2, 0.4f, 1);
        // Seven pictures lie side by side, 50 apart, from x 0 to 300; the one at x 150 alone is
        // inserted with true. The turn's pictures lie in the row below, at y 50.
        for (int i = 0; i < 7; ++i)
            insertAnimationFrame({50.0f * static_cast<float>(i), 0, 50, 40}, i == 3);
        for (int i = 0; i < 3; ++i)
            insertTurnAnimationFrame({50.0f * static_cast<float>(i), 50, 50, 40});
        setSpeed(0.8f);
        setHealth(4);
        setReward(rewards::enemy);
    }
};

class BusyStage {
public:
    BusyStage() {
        game.setGameMode(_typeGameMode::progressSave);
        game.setDifficultyLevel(_typeDifficulty::hard);
        game.setCurrentStage(_typeStage::fire);
        game.setStageTimes100PX({-0.8f, 0});
        game.getMainBatchNode()->setPosition(0, 320);
        batch->setPosition(0, 280);
        layer->addChild(batch, 1);
        layer->addChild(game.getMainBatchNode(), 3);
        for (int i = 0; i < 60; ++i) {
            // The first enemy begins at z 0 and each later one at the z that its predecessor
            // reports as free, so their sprites don't share places in the batch's order.
            enemies.push_back(std::make_unique<CommonEnemy>(*batch, enemies.empty() ? 0 : enemies.back()->getNextZ()));
            enemies.back()->setEntTarget(ship.get());
        }
        ship->powerUpAllWeapons();
        ship->respawn();
        run.engine().runScene(layer);
    }

    // Areas are emptied before anyone ticks, because launchers register their flying shots again
    // in their ticks. The checks have to wait until all have ticked, or they would miss areas of
    // this tick.
    void tick() {
        run.play(tickSeconds);
        time += tickSeconds;
        collisions.reset();
        for (std::size_t i = 0; i < enemies.size(); ++i) {
            // New enemies are idle, so the first tick sends all 60. Later, whoever has become idle
            // is sent again and ticks at once.
            if (enemies[i]->getState() == entitystates::idle)
                send(*enemies[i], static_cast<float>(i));
            enemies[i]->tick(tickSeconds);
        }
        // The direction changes every two seconds: up at 1.5 s, down at 3.5 s, and up again at 4.5
        // s, where the remainder is 0.5.
        const bool up = std::fmod(time, 4) < 2;
        ship->setInput(up ? directions::up : directions::down, {0, 1}, true, false);
        ship->tick(tickSeconds);
        collisions.checkImpacts(impactpairs::ofShip);
        collisions.checkImpacts(impactpairs::untilGameOver);
        collisions.checkImpacts(impactpairs::withoutPlayer);
        effects.checkEffects(time);
        // Lives are topped up in each tick that finds fewer than two, which lets the ship be shot
        // down again and again.
        if (game.getLives() < 2)
            game.earnLife();
    }

private:
    void send(Enemy_Basic& enemy, float row) {
        enemy.resetEntity();
        // The rows spread the enemies over x 500 to 795 and over 240 px of height. Row 7 starts at
        // x 535; 259 leaves 19 after 240, so its y is -39.
        enemy.setStartPosition({500 + row * 5, -20 - std::fmod(row * 37, 240.0f)});
        enemy.insertLeg(move(-250, 0).fire());
        enemy.insertLeg(curve(-150, 60).bulge(40).fire());
        enemy.insertLeg(move(100, -40).pace(1.5f).fire());
        enemy.insertLeg(pause(0.5f));
        enemy.insertLeg(move(-600, 0));
        enemy.spawn();
    }

    // The order of these members matters: the run needs the folder's path, and the effects and the
    // ship need the game's batch node. Enemies come after their batch and so are destroyed before
    // it.
    const TemporaryFolder folder;
    OffscreenRun run{{.writable = folder.path()}};
    HTTP http{{"", "sixteen letters!", {}}};
    GameControl game;
    CollisionControl collisions;
    SoundControl sounds;
    EffectsControl effects{game.getMainBatchNode()};
    std::shared_ptr<Node> layer = std::make_shared<Node>();
    std::shared_ptr<SpriteBatch> batch = std::make_shared<SpriteBatch>("firecommon.png");
    std::shared_ptr<PlayerShip> ship = std::make_shared<PlayerShip>(*game.getMainBatchNode());
    std::vector<std::unique_ptr<CommonEnemy>> enemies;
    float time = 0;
};

void playBusyStage(benchmark::State& state) {
    BusyStage stage;
    for (auto _ : state)
        stage.tick();
    // The rate divides the game's seconds by the measured ones: 8,000 ticks are 400 s of play, and
    // done in 2 s they give 200.
    state.counters["times real time"] =
        benchmark::Counter(tickSeconds * static_cast<double>(state.iterations()), benchmark::Counter::kIsRate);
}
BENCHMARK(playBusyStage)->Unit(benchmark::kMicrosecond)->MinTime(2);

}
