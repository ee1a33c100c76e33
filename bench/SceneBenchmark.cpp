// What moving the scene costs, before anything is drawn. A frame lasts 16,667 us; a thousand sprites may take 250.

#include "Engine.h"
#include "Sprite.h"

#include <benchmark/benchmark.h>

namespace {

void movingAndTurningSprites(benchmark::State& state) {
    Engine engine({});
    const auto scene = std::make_shared<Node>();
    engine.runScene(scene);
    for (int i = 0; i < state.range(0); ++i) {
        const auto sprite = std::make_shared<Sprite>(nullptr, Rect{0, 0, 20, 10});
        scene->addChild(sprite);
        sprite->run(action::repeatForever(
            action::sequence({action::moveBy(1 + i * 0.01f, {50, 0}), action::moveBy(1 + i * 0.01f, {-50, 0})})));
        sprite->run(action::repeatForever(action::rotateBy(0.5f, 360)));
    }
    for (auto _ : state)
        engine.step();
}
BENCHMARK(movingAndTurningSprites)->Arg(1000)->Unit(benchmark::kMicrosecond);

}
