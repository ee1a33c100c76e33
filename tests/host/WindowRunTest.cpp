#include "WindowRun.h"

#include "Assets.h"
#include "TemporaryFolder.h"

#include <SDL.h>
#include <gtest/gtest.h>

namespace {

TEST(WindowRunTest, TheGameWaitsWhileNobodyAttendsToIt) {
    SDL_setenv("SDL_VIDEODRIVER", "offscreen", 1);
    const TemporaryFolder folder;
    WindowRun run({.title = "test", .width = 480, .height = 320, .window = true},
                  {.assets = builtAssets(), .writable = folder.path()});
    for (const auto change : {SDL_WINDOWEVENT_FOCUS_LOST, SDL_WINDOWEVENT_MINIMIZED, SDL_WINDOWEVENT_EXPOSED,
                              SDL_WINDOWEVENT_RESTORED, SDL_WINDOWEVENT_FOCUS_GAINED, SDL_WINDOWEVENT_FOCUS_LOST}) {
        SDL_Event event{};
        event.type = SDL_WINDOWEVENT;
        event.window.event = Uint8(change);
        SDL_PushEvent(&event);
    }
    SDL_Event quit{.type = SDL_QUIT};
    SDL_PushEvent(&quit);
    std::string heard;
    run.play({[&] { heard += "lost "; }, [&] { heard += "regained "; }});
    EXPECT_EQ(heard, "lost regained lost ");
}

}
