#pragma once

// Key presses for a run without a player, from a small text file. A line is a time in seconds, what happens, and the
// key or the stick's place; everything after # is a remark:
//
//     1.5  tap south              # pressed for a tenth of a second
//     2    press right
//     2    stick 0.7 -1           # to the right and all the way up
//     3.25 release right
//
// Keys: south east west start up down left right leftShoulder rightShoulder.

#include <cstdint>
#include <filesystem>
#include <vector>

class OffscreenRun;

class KeyScript {
public:
    KeyScript() = default;
    explicit KeyScript(const std::filesystem::path& file); // throws a std::runtime_error that names the bad line

    void play(OffscreenRun& run, std::uint64_t frame) const; // what happens right before that frame
    std::uint64_t length() const;                            // in frames

private:
    enum class Deed { press, release, stickX, stickY };
    struct Event {
        std::uint64_t frame;
        Deed deed;
        int key = 0;
        float value = 0;
    };
    std::vector<Event> events;
};
