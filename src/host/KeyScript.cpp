/*
 * Turns a text of timed key presses into a list of events and feeds them to an off-screen run. The
 * constructor reads the text line by line, converts seconds to frame numbers, and sorts the events
 * by frame. play() depends on that order, since it finds a frame's events by binary search. It
 * changes nothing in the script, so the caller alone counts the frames.
 */
#include "KeyScript.h"

#include "Controller.h"
#include "OffscreenRun.h"

#include <algorithm>
#include <cmath>
#include <fstream>
#include <map>
#include <sstream>
#include <stdexcept>
#include <string>

namespace {

using namespace controllerkey;

const std::map<std::string, int> keys = {{"south", south},
                                         {"east", east},
                                         {"west", west},
                                         {"start", start},
                                         {"up", up},
                                         {"down", down},
                                         {"left", left},
                                         {"right", right},
                                         {"leftShoulder", leftShoulder},
                                         {"rightShoulder", rightShoulder}};

constexpr int tapFrames = 6;
// Checked before the conversion to a frame number, so that the rounded result fits its type.
constexpr double longestRun = 1e6; // seconds

}

KeyScript::KeyScript(const std::filesystem::path& file) {
    std::ifstream stream(file);
    if (!stream)
        throw std::runtime_error("can't read the keys in " + file.string());
    int number = 0;
    for (std::string text; std::getline(stream, text);) {
        ++number;
        // Without a # find() gives npos, and substr() then takes the whole line.
        std::istringstream line(text.substr(0, text.find('#')));
        // Skipping blanks reaches the end on an empty line or a mere remark. Such lines still
        // count, so the number in an error message matches the text.
        if ((line >> std::ws).eof())
            continue;
        const auto bad = [&](const std::string& why) {
            return std::runtime_error(file.string() + ", line " + std::to_string(number) + ": " + why);
        };
        double seconds;
        std::string deed, key;
        if (!(line >> seconds >> deed) || !(seconds >= 0 && seconds < longestRun))
            throw bad("starts with a time in seconds and what happens then");
        const std::uint64_t frame = std::llround(seconds / Engine::frameSeconds);
        if (deed == "stick") {
            float x, y;
            if (!(line >> x >> y) || std::abs(x) > 1 || std::abs(y) > 1)
                throw bad("a stick moves to x and y, each from -1 to 1");
            events.push_back({frame, Deed::stickX, 0, x});
            events.push_back({frame, Deed::stickY, 0, y});
        } else if (line >> key; !keys.contains(key)) {
            // A missing key leaves the word empty and ends up here too.
            throw bad("there is no key \"" + key + "\"");
        } else if (deed == "press" || deed == "tap") {
            events.push_back({frame, Deed::press, keys.at(key)});
            if (deed == "tap")
                events.push_back({frame + tapFrames, Deed::release, keys.at(key)});
        } else if (deed == "release") {
            events.push_back({frame, Deed::release, keys.at(key)});
        } else {
            throw bad("\"" + deed + "\" is none of press, release, tap and stick");
        }
        if (!(line >> std::ws).eof())
            throw bad("there is more than one thing to do");
    }
    // A tap adds its release six frames ahead, perhaps behind presses from later lines, so the
    // list needs sorting. It must be stable: events of one frame happen in the order they were
    // added.
    std::ranges::stable_sort(events, {}, &Event::frame);
}

void KeyScript::play(OffscreenRun& run, std::uint64_t frame) const {
    for (auto event = std::ranges::lower_bound(events, frame, {}, &Event::frame);
         event != events.end() && event->frame == frame; ++event)
        switch (event->deed) {
        case Deed::press:
            run.press(event->key);
            break;
        case Deed::release:
            run.release(event->key);
            break;
        case Deed::stickX:
            run.moveStick(controlleraxis::leftX, event->value);
            break;
        case Deed::stickY:
            run.moveStick(controlleraxis::leftY, event->value);
            break;
        }
}

// One more than the last event's frame, so that the frame which follows that event is still run.
std::uint64_t KeyScript::length() const {
    return events.empty() ? 0 : events.back().frame + 1;
}
