#pragma once

// The engine: one object for the life of the program (or of a test). It holds the scene, steps it by whole frames of
// 1/60 s and owns sound, files and requests. The order of a frame: finished replies, timed actions with their
// call-backs, timers; drawing is the host's business. Nothing here reads the wall clock.

#include "Audio.h"
#include "Controller.h"
#include "Design.h"
#include "Fetch.h"
#include "Files.h"
#include "Geometry.h"
#include "Random.h"
#include "Scheduler.h"

#include <cstdint>
#include <filesystem>
#include <memory>

class Canvas;
class Node;

class Engine {
public:
    struct Options {
        std::filesystem::path assets = "assets", writable = ".";
        Size picture = designSize; // its shape, as pictureShape gives it
        std::uint32_t seed = 1;
        bool silent = true;         // no sound device
        bool waitForReplies = true; // a frame waits for a request under way, so that runs repeat
    };

    explicit Engine(const Options& options);
    ~Engine();
    Engine(const Engine&) = delete;
    Engine& operator=(const Engine&) = delete;
    static Engine& get(); // the one that lives
    static bool exists();

    static constexpr double frameSeconds = 1.0 / 60;

    Size visibleSize() const { return visible; } // what the picture shows, in design pixels

    // The scene.
    void runScene(const std::shared_ptr<Node>& scene); // none frees the old one at once (in a frame: after it)
    const std::shared_ptr<Node>& scene() const { return root; }
    void step(); // one frame
    void draw(Canvas& canvas);
    double time() const { return frames * frameSeconds; } // since the start, in game time
    std::uint64_t milliseconds() const;                   // the same as whole milliseconds

    // Stopped, no game time passes: the clock, actions and timers stand still. Replies still come.
    void stopAnimation() { animated = false; }
    void startAnimation() { animated = true; }

    // The program ends after the current frame.
    void end() { ending = true; }
    bool ended() const { return ending; }

    // Who hears the controllers; none when nobody does.
    void setControllerListener(ControllerListener* listener) { controllers = listener; }
    ControllerListener* controllerListener() const { return controllers; }

    Audio& audio() { return sound; }
    Files& files() { return fileSystem; }
    Fetch& fetch() { return requests; }
    Scheduler& scheduler() { return timing; }

private:
    const Size visible;
    Scheduler timing;
    Files fileSystem;
    Audio sound;
    Fetch requests;
    std::shared_ptr<Node> root;
    ControllerListener* controllers = nullptr;
    std::uint64_t frames = 0;
    bool animated = true, ending = false, stepping = false, waits;
};
