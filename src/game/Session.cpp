#include "Session.h"

#include "Engine.h"

Session::Session(HostApp& host, const Settings& settings)
    : http(settings),
      control(&host),
      ui(std::make_shared<UI>()),
      effects(control.getMainBatchNode()),
      ship(*control.getMainBatchNode()) {
    hub = std::make_shared<Starfield>();
    scene = std::make_shared<Game>(settings);
    Engine::get().runScene(scene);
}

Session::~Session() {
    Engine::get().runScene(nullptr);
}

void Session::enteredBackground() {
    Engine::get().stopAnimation();
    if (!control.isPaused())
        sound.enterBackground();
}

void Session::willEnterForeground() {
    Engine::get().startAnimation();
    if (!control.isPaused())
        sound.enterForeground();
}
