#include "OffscreenRun.h"

#include "Controller.h"
#include "Design.h"

#include <cmath>

OffscreenRun::OffscreenRun(const Options& options)
    : options(options),
      machine({.assets = options.assets,
               .writable = options.writable,
               .picture = pictureShape(options.width, options.height),
               .seed = options.seed}) {
    machine.files().setSearchPaths({"snd", "img", ""});
}

void OffscreenRun::play(double seconds) {
    for (long frames = std::lround(seconds / Engine::frameSeconds); frames > 0 && !machine.ended(); --frames)
        step();
}

void OffscreenRun::step() {
    machine.step();
}

void OffscreenRun::press(int key) {
    if (ControllerListener* listener = machine.controllerListener())
        listener->onKeyDown(key, 1);
}

void OffscreenRun::release(int key) {
    if (ControllerListener* listener = machine.controllerListener())
        listener->onKeyUp(key, 0);
}

void OffscreenRun::tap(int key) {
    press(key);
    play(0.1);
    release(key);
}

void OffscreenRun::moveStick(int axis, float value) {
    if (ControllerListener* listener = machine.controllerListener())
        listener->onAxisEvent(axis, value);
}

Canvas& OffscreenRun::canvas() {
    if (!drawn)
        drawn =
            std::make_unique<Canvas>(Canvas::Options{.title = {}, .width = options.width, .height = options.height});
    return *drawn;
}

void OffscreenRun::draw() {
    canvas().begin(machine.visibleSize());
    machine.draw(canvas());
    canvas().finish();
}

bool OffscreenRun::save(const std::filesystem::path& file) {
    draw();
    return canvas().save(file);
}
