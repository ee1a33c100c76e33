#include "Engine.h"

#include "Node.h"

#include <algorithm>
#include <cassert>

static Engine* living = nullptr;

Engine::Engine(const Options& options)
    : visible{std::max(options.picture.width, designSize.width), designSize.height},
      fileSystem(options.assets, options.writable),
      sound(fileSystem, options.silent),
      waits(options.waitForReplies) {
    assert(!living);
    living = this;
    seedRandom(options.seed);
}

Engine::~Engine() {
    runScene(nullptr);
    living = nullptr;
}

Engine& Engine::get() {
    assert(living);
    return *living;
}

bool Engine::exists() {
    return living;
}

void Engine::runScene(const std::shared_ptr<Node>& scene) {
    if (root) {
        root->exit();
        root->cleanUp();
        timing.keep(std::move(root));
    }
    root = scene;
    if (root)
        root->enter();
    else if (!stepping)
        timing.freeRemoved();
}

void Engine::step() {
    timing.freeRemoved();
    stepping = true;
    if (waits)
        requests.wait();
    requests.deliver();
    if (animated) {
        ++frames;
        timing.stepActions();
        timing.stepTimers();
    }
    stepping = false;
}

void Engine::draw(Canvas& canvas) {
    if (root)
        root->drawTree(canvas, {});
}

std::uint64_t Engine::milliseconds() const {
    return frames * 1000 / 60;
}
