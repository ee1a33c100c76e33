// What a frame costs before anything is drawn. A frame lasts 16,667 us: a stage in full swing may take 83 us of them,
// so that whole runs of the game can be tested 200 times faster than they are played.

#include "Engine.h"
#include "Sprite.h"

#include <benchmark/benchmark.h>

#include <vector>

namespace {

std::shared_ptr<Sprite> addSprite(Node& parent) {
    const auto sprite = std::make_shared<Sprite>(nullptr, Rect{0, 0, 20, 10});
    parent.addChild(sprite);
    return sprite;
}

void movingAndTurningSprites(benchmark::State& state) {
    Engine engine({});
    const auto scene = std::make_shared<Node>();
    engine.runScene(scene);
    for (int i = 0; i < state.range(0); ++i) {
        const auto sprite = addSprite(*scene);
        sprite->run(action::repeatForever(
            action::sequence({action::moveBy(1 + i * 0.01f, {50, 0}), action::moveBy(1 + i * 0.01f, {-50, 0})})));
        sprite->run(action::repeatForever(action::rotateBy(0.5f, 360)));
    }
    for (auto _ : state)
        engine.step();
}
BENCHMARK(movingAndTurningSprites)->Arg(1000)->Unit(benchmark::kMicrosecond);

// Enemies on their paths with turning limbs, shots that aim anew every 0.02 s, and a tick that looks at all of them.
class BusyStage {
public:
    explicit BusyStage(Node& scene) : layer(std::make_shared<Node>()) {
        layer->setScaleX(1.2f);
        scene.addChild(layer);
        for (int i = 0; i < 70; ++i) {
            const auto enemy = addSprite(*layer);
            enemy->run(action::repeatForever(
                action::sequence({action::moveBy(1.5f, {300, 50}),
                                  action::bezierBy(1, {-100, 50}, {-200, 50}, {-300, -50}), action::delay(0.25f)})));
            bodies.push_back(enemy);
            for (int limb = 0; limb < 4; ++limb) {
                bodies.push_back(addSprite(*bodies.back()));
                bodies.back()->run(
                    action::repeatForever(action::sequence({action::rotateTo(0.5f, 60), action::rotateTo(0.5f, -60)})));
            }
        }
        for (int i = 0; i < 30; ++i) {
            shots.push_back(addSprite(*layer));
            aim(*shots.back());
        }
        ticker.start(0.05f);
    }

private:
    void aim(Node& shot) {
        const Vec2 way = bodies[randomBelow(std::uint32_t(bodies.size()))]->worldPosition() - shot.worldPosition();
        shot.stopAllActions();
        shot.run(action::sequence({action::moveBy(0.02f, way * (30 / std::max(way.length(), 1.0f))),
                                   action::call(shot, [this, &shot] { aim(shot); })}));
    }

    void tick() {
        for (const auto& body : bodies)
            benchmark::DoNotOptimize(body->worldPosition());
        const auto spark = addSprite(*layer);
        spark->run(action::sequence(
            {action::fadeOut(0.5f), action::call(*spark, [gone = spark.get()] { gone->removeFromParent(); })}));
    }

    std::shared_ptr<Node> layer;
    std::vector<std::shared_ptr<Node>> bodies, shots;
    Timer ticker{*layer, [this](float) { tick(); }};
};

void busyStage(benchmark::State& state) {
    Engine engine({});
    const auto scene = std::make_shared<Node>();
    engine.runScene(scene);
    BusyStage stage(*scene);
    for (auto _ : state)
        engine.step();
    state.counters["times real time"] =
        benchmark::Counter(Engine::frameSeconds, benchmark::Counter::kIsIterationInvariantRate);
}
BENCHMARK(busyStage)->Unit(benchmark::kMicrosecond);

}
