// Looks into any world without playing it: a pilot who can't lose flies there, unseen, and pictures are taken on the
// way. Only their frames are drawn, so that a few minutes of the game pass in a blink: there is no need to begin in the
// middle. See the usage below.

#include "BasicStage.h"
#include "CommandLine.h"
#include "Pilot.h"
#include "TemporaryFolder.h"

#include <algorithm>
#include <cstdio>
#include <iostream>
#include <stdexcept>

namespace {

constexpr const char* usage =
    "./look WORLD [DIFFICULTY] [second] [WEAPON] [SECTION]\n"
    "       [--at S,S,...] [--size WxH] [--pictures FOLDER] [--seed N]\n"
    "\n"
    "Flies a world, lists its sections with their times, and takes pictures after so many seconds.\n"
    "  WORLD       fire ice water wasteland metropolis planet, or themaster: the last battle\n"
    "  DIFFICULTY  beginner easy normal hard (normal)\n"
    "  second      takes the second arrow at the fork, not the first\n"
    "  WEAPON      straight rear seeker spiral (straight)\n"
    "  SECTION     its class: the seconds count from its begin, not from that of the world\n"
    "The pictures go to build/look unless another folder is named. Frames in a row: --at $(seq -s, 30 0.05 31)\n";

constexpr std::string_view worlds[] = {"planet", "fire", "ice", "water", "wasteland", "metropolis", "themaster"};
constexpr std::string_view difficulties[] = {"none", "beginner", "easy", "normal", "hard"};
constexpr std::string_view weapons[] = {"straight", "rear", "seeker", "spiral"};
constexpr int lastBattle = numberOfStages;
constexpr double longestFlight = 1800;

struct Request {
    int world = -1;
    _typeDifficulty difficulty = _typeDifficulty::normal;
    int arrow = 1;
    playerweapontypes weapon = playerweapontypes::straight;
    std::string section; // none: from the begin of the world
    CommandLine line;

    explicit Request(std::vector<std::string> arguments) {
        const auto options = std::ranges::find_if(arguments, [](auto& word) { return word.starts_with("--"); });
        line = CommandLine::read({options, arguments.end()});
        arguments.erase(options, arguments.end());
        for (const std::string& word : arguments)
            if (const auto known = std::ranges::find(worlds, word); known != std::end(worlds))
                world = int(known - worlds);
            else if (const auto level = std::ranges::find(difficulties, word); level != std::end(difficulties))
                difficulty = _typeDifficulty(level - difficulties);
            else if (const auto gun = std::ranges::find(weapons, word); gun != std::end(weapons))
                weapon = playerweapontypes(gun - weapons);
            else if (word == "first" || word == "second")
                arrow = word == "first" ? 1 : 2;
            else
                section = word;
        std::ranges::sort(line.at);
        if (line.pictures.empty())
            line.pictures = builtAssets().parent_path() / "look";
    }
};

class Flight {
public:
    explicit Flight(const Request& request) : request(request), game(request.line.offscreenOptions(folder.path())) {
        pilot.setImmortal(true);
        pilot.setPath(request.arrow);
        pilot.setWeapon(request.weapon);
        if (!inLastBattle())
            pilot.visit(_typeStage(request.world), request.difficulty);
        else if (!pilot.visitTheMaster(request.difficulty))
            throw std::runtime_error("the last battle doesn't begin");
    }

    void fly() {
        std::size_t taken = 0;
        pilot.playUntil(
            [&] {
                noteSection();
                if (counting)
                    for (; taken < request.line.at.size() && seconds() >= request.line.at[taken] - 0.001; taken++)
                        takePicture();
                const flowstates state = session.game().flowState();
                return (taken > 0 && taken == request.line.at.size()) || state == flowstates::worldSelection
                       || state == flowstates::ending || (state == flowstates::finalBattle && !inLastBattle());
            },
            longestFlight);
        if (!counting)
            throw std::runtime_error(request.section + " doesn't come on this way");
        if (taken < request.line.at.size())
            throw std::runtime_error("the flight is over");
    }

private:
    const Request& request;
    const TemporaryFolder folder;
    PilotedGame game;
    OffscreenRun& run = game.run;
    Session& session = game.session;
    Pilot& pilot = game.pilot;
    std::string section;
    bool counting = false;
    double began = 0;

    bool inLastBattle() const { return request.world == lastBattle; }
    double seconds() { return run.engine().time() - began; }

    void noteSection() {
        const BasicStage* stage = session.game().currentStage();
        const StageSection* current = stage ? stage->getSection() : nullptr;
        std::string name = inLastBattle() ? "TheMaster" : "";
        if (current)
            name = current->className();
        if (name.empty() || name == section)
            return;
        if (section.empty() || name == request.section)
            began = run.engine().time();
        section = name;
        counting = counting || request.section.empty() || section == request.section;
        std::printf("%7.2f  %s\n", seconds(), section.c_str());
    }

    void takePicture() {
        const std::string from = request.section.empty() ? std::string(worlds[request.world]) : request.section;
        char name[200];
        std::snprintf(name, sizeof name, "%s_%s_%06.2f.png", from.c_str(), difficulties[int(request.difficulty)].data(),
                      seconds());
        std::filesystem::create_directories(request.line.pictures);
        const auto file = request.line.pictures / name;
        if (!run.save(file))
            throw std::runtime_error("can't write " + file.string());
        const auto& control = *GameControl::getInstance();
        std::printf("%7.2f  %s (enemies down: %d, ships lost: %d)\n", seconds(), file.c_str(), control.getEnemiesDown(),
                    control.getTotalLostLives());
    }
};

}

int main(int count, char** arguments) {
    try {
        const Request request({arguments + 1, arguments + count});
        if (request.world < 0) {
            std::cerr << usage;
            return 2;
        }
        Flight(request).fly();
    } catch (const std::exception& trouble) {
        std::cerr << trouble.what() << '\n';
        return 1;
    }
}
