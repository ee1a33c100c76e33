#pragma once

// The engine without window and sound device, as fast as the machine can: for tests, tools, and for looking at a scene
// while it is being built. Only frames whose picture is asked for are drawn, and the same steps give the same run.
//
//     OffscreenRun run;
//     auto batch = std::make_shared<SpriteBatch>("main.png");
//     run.engine().runScene(batch);
//     run.tap(controllerkey::south);
//     run.play(2.5);
//     run.save("/tmp/look.png");

#include "Assets.h"
#include "Canvas.h"
#include "Engine.h"

#include <filesystem>
#include <memory>

class OffscreenRun {
public:
    struct Options {
        int width = 960, height = 640; // of the window that players would have
        std::uint32_t seed = 1;
        std::filesystem::path assets = builtAssets(), writable = ".";
    };

    OffscreenRun() : OffscreenRun(Options()) {}
    explicit OffscreenRun(const Options& options);

    Engine& engine() { return machine; }

    void play(double seconds); // of game time; stops early when the program ends itself
    void step();               // one frame

    void press(int key);
    void release(int key);
    void tap(int key); // pressed for a tenth of a second, which pass
    void moveStick(int axis, float value);

    void draw();                                  // the scene as players see it now
    bool save(const std::filesystem::path& file); // draws it and keeps it as a PNG
    Canvas& canvas();                             // made when it is first needed

private:
    Options options;
    Engine machine;
    std::unique_ptr<Canvas> drawn;
};
