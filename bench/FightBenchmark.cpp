// A fight at its thickest, with everything of the core in it: how many times faster than it is played does one core of
// the machine play it?

#include "CollisionControl.h"
#include "EffectsControl.h"
#include "Enemy_SimpleShot.h"
#include "GameControl.h"
#include "HTTP.h"
#include "OffscreenRun.h"
#include "PlayerShip.h"
#include "Settings.h"
#include "SoundControl.h"
#include "sheet_main.h"

#include <benchmark/benchmark.h>

#include <vector>

namespace {

constexpr float tickSeconds = 0.05f;
constexpr int enemyCount = 60, wallCount = 90;

class Raider : public Enemy_SimpleShot {
public:
    // The constructor leaves a raider idle and without legs; Fight::send gives it its way before
    // each flight.
    Raider(SpriteBatch& batch, int z) : Enemy_SimpleShot(batch, z) {
        insertAnimationFrame(sheets::main::itemCarrier[0]);
        insertAnimationFrame(sheets::main::itemCarrier[1]);
        setReward(rewards::enemy);
        setSpeed(0.5f);
        setHealth(10);
        initShots(sheets::main::debris, 5, 0.5f, 0.4f);
    }
};

class Fight {
public:
    // Sets up what lasts for the whole fight. The walls become valid for impacts just once, here,
    // while their areas have to be registered again in each tick.
    Fight() {
        scene->addChild(game.getMainBatchNode());
        game.getMainBatchNode()->setPosition(0, 320);
        game.setDifficultyLevel(_typeDifficulty::hard);
        game.setCurrentStage(_typeStage::fire);
        run.engine().runScene(scene);
        for (int i = 0; i < enemyCount; ++i)
            raiders.push_back(std::make_unique<Raider>(*game.getMainBatchNode(), 101 + i));
        for (CollidableWall& wall : walls)
            wall.isValidForImpact(true);
        ship.powerUpAllWeapons();
        ship.setPosition({100, -150});
        ship.setVisible(true);
    }

    // Walls, raiders and ship all come between the reset and the checks, since a check can find
    // only what was registered in the same tick.
    void tick() {
        run.play(tickSeconds);
        time += tickSeconds;
        collisions.reset();
        // Ninety walls, each 5 wide, stand edge to edge from x 0 to 450.
        for (std::size_t i = 0; i < walls.size(); ++i) // a cave's floor
            collisions.addImpactArea({static_cast<float>(i) * 5, 10, 5, -10}, impactarea::rectangle, &walls[i],
                                     collidableareatypes::background);
        for (std::size_t i = 0; i < raiders.size(); ++i) {
            // Holds for all raiders in the first tick, and later for whoever has finished, so the
            // fight doesn't thin out for long.
            if (raiders[i]->getState() == entitystates::idle)
                send(*raiders[i], static_cast<float>(i));
            raiders[i]->tick(tickSeconds);
        }
        // Said again in every tick, before the ship's own, because BasicEntity::spawn would make
        // it valid again.
        ship.isValidForImpact(false); // it never dies
        ship.setInput(directions::none, {}, true, false);
        ship.tick(tickSeconds);
        using enum collidableareatypes;
        // With the loops and the single calls below, 18 pairs of types are checked in each tick.
        for (const collidableareatypes type :
             {slidingWall, enemy, destructibleShot, enemyShot, background, weakPointPart, item})
            collisions.checkImpacts(playerShip, type);
        for (const collidableareatypes type : {background, slidingWall, weakPointPart, enemy, destructibleShot})
            collisions.checkImpacts(playerShot, type);
        collisions.checkImpacts(lethalObstacle, playerShip);
        collisions.checkImpacts(lethalObstacle, playerShot);
        collisions.checkImpacts(boostableObstacle, playerShip);
        collisions.checkImpacts(enemy, harmfulToEnemies);
        collisions.checkImpacts(enemy, harmlessToEnemies);
        collisions.checkImpacts(enemyShot, background);
        // Comes after the checks, because shots that hit add their sparks there.
        effects.checkEffects(time);
        sounds.checkSounds(tickSeconds);
    }

    // The areas of the latest tick, as the next one starts by emptying them; the walls alone make
    // 90.
    std::size_t areas() const { return collisions.impactAreas().size(); }

private:
    // Lines the raiders up on a slant, 2 to the left and 4 down from one to the next: number 0
    // starts at (480, -20), number 59 at (362, -256). Start and legs are set before spawn lets it
    // be hit.
    static void send(Raider& raider, float number) {
        raider.resetEntity();
        raider.setStartPosition({480 - number * 2, -20 - number * 4});
        raider.insertLeg(move(-150, 0).fire());
        raider.insertLeg(curve(100, 0).bulge(40).fire());
        raider.insertLeg(move(-350, 0).fire());
        raider.spawn();
    }

    // Members are made from top to bottom: the game has to exist before the effects and the ship,
    // which take its batch node.
    OffscreenRun run;
    HTTP http{{"", "sixteen letters!", {}}};
    GameControl game;
    CollisionControl collisions;
    SoundControl sounds;
    EffectsControl effects{game.getMainBatchNode()};
    PlayerShip ship{*game.getMainBatchNode()};
    std::shared_ptr<Node> scene = std::make_shared<Node>();
    std::vector<std::unique_ptr<Raider>> raiders;
    // Areas are registered with the addresses of these walls, which stay put in an array.
    std::array<CollidableWall, wallCount> walls;
    float time = 0;
};

void thickFight(benchmark::State& state) {
    Fight fight;
    // Five seconds of the game pass unmeasured, so that timing starts with raiders under way and
    // shots in the air, not with an empty field.
    for (int i = 0; i < 100; ++i)
        fight.tick();
    double seconds = 0, areas = 0;
    for (auto _ : state) {
        fight.tick();
        seconds += tickSeconds;
        areas += static_cast<double>(fight.areas());
    }
    // The first counter is divided by the measured time: 10,000 ticks are 500 s of play, so 2 s of
    // work give 250. The second is divided by the iterations and gives the mean number of areas in
    // a tick.
    state.counters["timesRealTime"] = benchmark::Counter(seconds, benchmark::Counter::kIsRate);
    state.counters["areas"] = benchmark::Counter(areas, benchmark::Counter::kAvgIterations);
}
BENCHMARK(thickFight)->Unit(benchmark::kMicrosecond);

}
