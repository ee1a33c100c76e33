#include "Engine.h"

#include "Node.h"

#include <cassert>

static Engine* living = nullptr;

Engine::Engine(const Options& options)
    : frame(options.frame),
      visible(options.frame),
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

void Engine::setDesign(Size design, Fit fit) {
    visible = design;
    if (fit == Fit::fixedHeight)
        visible.width = design.height * frame.width / frame.height;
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
