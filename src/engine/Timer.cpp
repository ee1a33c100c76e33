#include "Timer.h"

#include "Engine.h"
#include "Node.h"

#include <algorithm>

Timer::Timer(Node& host, std::function<void(float)> callback)
    : host(&host),
      callback(std::make_shared<const std::function<void(float)>>(std::move(callback))) {
    host.timers.push_back(this);
}

Timer::~Timer() {
    stop();
    if (host)
        std::erase(host->timers, this);
}

void Timer::start(float interval) {
    if (!host)
        return;
    if (!running()) {
        beat = std::make_shared<Beat>(Beat{host, callback});
        Engine::get().scheduler().add(beat);
    }
    beat->interval = std::max(framesIn(interval), 1.0);
    if (beat->waited > beat->interval)
        beat->waited = beat->interval - 1; // a shorter one that has passed several times over is due once
}

void Timer::stop() {
    if (beat)
        beat->host = nullptr;
    beat.reset();
}
