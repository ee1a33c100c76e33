/*
 * Chooses between help, the game in a window and a run off-screen, and turns exceptions into an
 * exit code. Both ways of playing find the data folder, lock it, read the settings, and then build
 * the run and the session on top. Locals are destroyed in reverse, so the lock outlasts everything
 * that uses the folder. Off-screen, frames are counted here instead of taken from a clock.
 */
#include "Program.h"

#include "CommandLine.h"
#include "FolderLock.h"
#include "HostApp.h"
#include "KeyScript.h"
#include "Random.h"
#include "Session.h"
#include "SettingsFile.h"
#include "TemporaryFolder.h"
#include "WindowRun.h"

#include <SDL.h>

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <iostream>
#include <set>
#include <stdexcept>

namespace fs = std::filesystem;

namespace {

// Keeps a reference, so the settings must outlive it.
class Player : public HostApp {
public:
    explicit Player(const HostSettings& settings) : settings(settings) {}

    int getPlatform() override {
        constexpr int controller = 1, keyboard = 2;
        // A platform from the settings skips the search. With 0, one game controller is enough to
        // answer 1; other joysticks don't count.
        for (int i = 0; i < SDL_NumJoysticks() && settings.platform == 0; ++i)
            if (SDL_IsGameController(i))
                return controller;
        return settings.platform ? settings.platform : keyboard;
    }
    std::string getUsername() override { return settings.player; }

private:
    const HostSettings& settings;
};

HostSettings settingsFor(const CommandLine& line, const fs::path& usualFile) {
    HostSettings settings = readSettings(line.settings.empty() ? usualFile : line.settings);
    // Applied after the file, so that the command line wins.
    for (const auto& [name, value] : line.changes)
        changeSetting(settings, name, value);
    return settings;
}

void playInWindow(const CommandLine& line) {
    const fs::path data = line.data.empty() ? dataFolder() : line.data;
    const FolderLock lock(data);
    const HostSettings settings = settingsFor(line, settingsFile());
    Player player(settings);
    WindowRun run(
        {.title = "SIXFOLD", .width = line.width, .height = line.height, .window = true, .fullScreen = line.fullScreen},
        {.assets = line.assets.empty() ? builtAssets() : line.assets,
         .writable = data,
         .seed = line.seed.value_or(secureRandomNumber()),
         .silent = false,
         .waitForReplies = false});
    Session session(player, settings.game);
    run.play({[&] { session.enteredBackground(); }, [&] { session.willEnterForeground(); }});
}

std::uint64_t frameAt(double seconds) {
    return std::llround(seconds / Engine::frameSeconds);
}

void savePicture(OffscreenRun& run, const fs::path& folder) {
    char name[32];
    // Padded with noughts to seven places, so that names sort by time: 3.5 seconds gives
    // 0003.50.png.
    std::snprintf(name, sizeof name, "%07.2f.png", run.engine().time());
    if (!run.save(folder / name))
        throw std::runtime_error("can't write the picture " + (folder / name).string());
}

void playOffscreen(const CommandLine& line) {
    // A saved game must not change what the run shows: it starts without one unless a folder is named.
    const TemporaryFolder scratch;
    const fs::path data = line.data.empty() ? scratch.path() : line.data;
    const FolderLock lock(data);
    // What is saved can only be read with the key in the player's settings.
    const HostSettings settings = settingsFor(line, line.data.empty() ? scratch.path() / "settings" : settingsFile());
    const KeyScript keys = line.keys.empty() ? KeyScript() : KeyScript(line.keys);
    // A set drops times that fall on the same frame and keeps the latest at its end, where the
    // length is taken from.
    std::set<std::uint64_t> pictures;
    std::ranges::transform(line.at, std::inserter(pictures, pictures.end()), frameAt);
    const std::uint64_t length =
        line.seconds ? frameAt(*line.seconds) : std::max(keys.length(), pictures.empty() ? 0 : *pictures.rbegin());
    if (pictures.empty())
        pictures.insert(length);
    if (!line.pictures.empty())
        fs::create_directories(line.pictures);

    OffscreenRun run(line.offscreenOptions(data));
    Player player(settings);
    Session session(player, settings.game);
    // The picture for frame n shows the game after n steps, before the keys of frame n. With a
    // length of 90 there are 90 steps, and the test for the end stands after the picture so that
    // picture 90 is still taken. If the game ends sooner, later pictures are left out.
    for (std::uint64_t frame = 0;; ++frame) {
        if (!line.pictures.empty() && pictures.contains(frame))
            savePicture(run, line.pictures);
        if (frame == length || run.engine().ended())
            break;
        keys.play(run, frame);
        run.step();
    }
}

}

int runProgram(const std::vector<std::string>& arguments) {
    // Reading the arguments is inside too, so that an exception from there is also reported and
    // gives exit code 1.
    try {
        const CommandLine line = CommandLine::read(arguments);
        if (line.help)
            std::cout << CommandLine::helpText();
        else if (line.offscreen)
            playOffscreen(line);
        else
            playInWindow(line);
        return 0;
    } catch (const std::exception& trouble) {
        std::cerr << "SIXFOLD: " << trouble.what() << std::endl;
        return 1;
    }
}
