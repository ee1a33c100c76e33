#pragma once

// HTTP GET requests off the main thread. Each reply comes exactly once, on the main thread, at the start of a frame,
// in the order in which the requests were made. Redirections are not followed: they count as failures.

#include "Guarded.h"

#include <functional>
#include <memory>
#include <string>

struct FetchReply {
    bool success = false; // complete, and answered with status 200
    std::string body;     // empty without success
};

class Fetch {
public:
    struct Limits {
        double connectSeconds = 10, totalSeconds = 30;
        std::size_t bytes = 1 << 20;
    };

    Fetch();
    ~Fetch(); // gives up what is under way

    // The address (http or https) goes out byte for byte. Nothing is called once the owner is gone.
    void get(const std::string& address, Limits limits, const Guarded& owner, std::function<void(FetchReply)> callback);

    bool pending() const; // a request waits for its reply, or a reply for its delivery
    void deliver();       // hands over the replies that have come in; called by the engine
    void wait();          // until all replies have come in, for runs that must repeat exactly

private:
    class Worker;
    std::unique_ptr<Worker> worker; // made by the first request
};
