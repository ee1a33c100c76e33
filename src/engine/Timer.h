#pragma once

// A call that a node gets again and again while it is in the running scene and not paused. The object that wants to be
// called has the timer as a member:
//
//     Timer ticker{*this, [this](float dt) { tick(dt); }};
//     ticker.start(0.05f);

#include <functional>
#include <memory>

class Node;

class Timer {
public:
    Timer(Node& host, std::function<void(float)> callback);
    ~Timer();
    Timer(const Timer&) = delete;
    Timer& operator=(const Timer&) = delete;

    // Counts whole frames of 1/60 s, from the next one on: 0.05 is every third frame, called with 0.05 and a hair, so
    // that two calls are past 0.1; 0 is every frame. Started while it runs, it only takes the new interval. Works from
    // inside its own call too.
    void start(float interval = 0);
    void stop();
    bool running() const { return beat && beat->host; }

private:
    friend class Scheduler;
    friend class Node;

    // From one start to the next stop. The scheduler holds it too, so that a timer may go in its own call.
    struct Beat {
        Node* host; // none once it was stopped
        std::shared_ptr<const std::function<void(float)>> callback;
        double interval = 1, waited = 0; // in frames
    };

    Node* host; // none once the host is gone
    std::shared_ptr<const std::function<void(float)>> callback;
    std::shared_ptr<Beat> beat;
};
