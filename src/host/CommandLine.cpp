/*
 * Turns the program's arguments into a CommandLine, and that into the options of an offscreen run.
 * One table drives both the reading and the help text: each row names an option and holds the
 * setter that parses and stores its value. A setter answers false for a bad value, and the reader
 * makes an exception of that. Names that the table lacks are tried as player's settings.
 */
#include "CommandLine.h"

#include "Engine.h"
#include "SettingsFile.h"

#include <algorithm>
#include <charconv>
#include <stdexcept>
#include <string_view>
#include <tuple>

namespace {

// The whole text as a number within the limits.
template <class Number>
bool readNumber(std::string_view text, Number& number, Number least, Number most) {
    // from_chars stops at the first character that doesn't fit, so "12a" reads as 12 and fails
    // only because the end isn't reached. The limits also turn away "inf" and "nan", which it
    // accepts for a double.
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    return error == std::errc() && end == text.data() + text.size() && number >= least && number <= most;
}

constexpr double longestRun = 1e6; // seconds
constexpr int largestSide = 8192;  // pixels

bool setSize(CommandLine& line, const std::string& value) {
    const std::string_view text = value;
    // "1280x720" splits into 1280 and 720. A second x stays in the right half, which then isn't a
    // whole number.
    const std::size_t middle = text.find('x');
    return middle != text.npos && readNumber(text.substr(0, middle), line.width, 1, largestSide)
           && readNumber(text.substr(middle + 1), line.height, 1, largestSide);
}

bool setSeed(CommandLine& line, const std::string& value) {
    return readNumber<std::uint32_t>(value, line.seed.emplace(), 0, UINT32_MAX);
}

bool setSeconds(CommandLine& line, const std::string& value) {
    return readNumber(value, line.seconds.emplace(), 0.0, longestRun);
}

bool setFrames(CommandLine& line, const std::string& value) {
    int frames = 0;
    const bool good = readNumber(value, frames, 0, INT32_MAX);
    // Shares its field with --seconds, so the later of the two on the command line counts.
    line.seconds = frames * Engine::frameSeconds;
    return good;
}

bool setTimes(CommandLine& line, const std::string& value) {
    for (std::size_t start = 0; start <= value.size();) {
        // The last piece has no comma after it, so its end is the end of the text. For "1,2.5" the
        // pieces start at 0 and 2, and the next start, 6, is past the size of 5. An empty piece,
        // as after a trailing comma, is no number and fails.
        const std::size_t end = std::min(value.find(',', start), value.size());
        if (!readNumber(std::string_view(value).substr(start, end - start), line.at.emplace_back(), 0.0, longestRun))
            return false;
        start = end + 1;
    }
    return true;
}

// With the member as a template argument, each instance is a plain function that fits Option::set.
template <std::filesystem::path CommandLine::*path>
bool setPath(CommandLine& line, const std::string& value) {
    line.*path = value;
    return !value.empty();
}

template <bool CommandLine::*flag>
bool setFlag(CommandLine& line, const std::string&) {
    // The assignment yields true, so this can't fail; a value given to a switch is caught in read.
    return line.*flag = true;
}

struct Option {
    std::string_view name, takes; // nothing for a plain switch
    std::string_view meaning;
    bool (*set)(CommandLine&, const std::string&);
};

constexpr Option options[] = {
    {"help", "", "show this text", setFlag<&CommandLine::help>},
    {"full-screen", "", "start without a window frame (F11 or Alt+Return changes it)",
     setFlag<&CommandLine::fullScreen>},
    {"size", "WxH", "of the window (as large as fits) or the pictures (960x640), in pixels", setSize},
    {"seed", "N", "makes chance repeat itself", setSeed},
    {"assets", "FOLDER", "pictures, maps and sounds", setPath<&CommandLine::assets>},
    {"data", "FOLDER", "where the game is saved", setPath<&CommandLine::data>},
    {"settings", "FILE", "another settings file", setPath<&CommandLine::settings>},
    {"offscreen", "", "play without window and sound, as fast as the machine can", setFlag<&CommandLine::offscreen>},
    {"seconds", "S", "how long, in game time", setSeconds},
    {"frames", "N", "the same in frames of 1/60 s", setFrames},
    {"keys", "FILE", "keys to press on the way", setPath<&CommandLine::keys>},
    {"pictures", "FOLDER", "where pictures of the run go", setPath<&CommandLine::pictures>},
    {"at", "S,S,...", "when they are taken, in seconds (at the end)", setTimes},
};

std::runtime_error wrong(const std::string& what) {
    return std::runtime_error(what + " (--help lists the options)");
}

std::string describe(const Option& option) {
    std::string line = "  --" + std::string(option.name);
    if (!option.takes.empty())
        line += " " + std::string(option.takes);
    // Meanings line up at column 28; a longer option still gets two spaces.
    line.resize(std::max<std::size_t>(line.size() + 2, 28), ' ');
    return line + std::string(option.meaning) + "\n";
}

}

CommandLine CommandLine::read(const std::vector<std::string>& arguments) {
    CommandLine line;
    for (std::size_t i = 0; i < arguments.size(); ++i) {
        const std::string& argument = arguments[i];
        if (!argument.starts_with("--"))
            throw wrong("can't make sense of \"" + argument + "\"");
        // In "--seed=7" the sign is at 6, so the name is the four characters from 2 on. Without a
        // sign, equals is the size of the argument, which the test for a separate value relies on.
        const std::size_t equals = std::min(argument.find('='), argument.size());
        const std::string name = argument.substr(2, equals - 2);
        const auto option = std::ranges::find(options, name, &Option::name);
        const bool isSetting = option == std::end(options), isSwitch = !isSetting && option->takes.empty();
        // The limit matters when there is no sign: substr throws if it starts beyond the end.
        std::string value = argument.substr(std::min(equals + 1, argument.size()));
        // The next argument is taken whatever it looks like, even with dashes in front. Switches
        // leave it alone.
        if (equals == argument.size() && !isSwitch && i + 1 < arguments.size())
            value = arguments[++i];

        if (isSetting) {
            // Tried on a throwaway object first, so that a wrong name or value is reported here;
            // the change itself is only noted down, in the order given.
            HostSettings tried;
            if (const std::string trouble = changeSetting(tried, name, value); !trouble.empty())
                throw wrong("--" + name + ": " + trouble);
            line.changes.emplace_back(name, value);
        } else if (!option->set(line, value) || (isSwitch && !value.empty())) {
            throw wrong("--" + name + (value.empty() ? " needs a value" : " doesn't take \"" + value + "\""));
        }
    }
    return line;
}

OffscreenRun::Options CommandLine::offscreenOptions(const std::filesystem::path& writable) const {
    OffscreenRun::Options run{.writable = writable};
    // Width and height are set together or read throws, so one of them tells for both. Whatever
    // wasn't asked for keeps the default of the run.
    if (width)
        std::tie(run.width, run.height) = std::tie(width, height);
    run.seed = seed.value_or(run.seed);
    if (!assets.empty())
        run.assets = assets;
    return run;
}

std::string CommandLine::helpText() {
    std::string text = "SIXFOLD, a shoot-'em-up in six worlds\n\n";
    for (const Option& option : options)
        text += describe(option);
    return text + "\nSettings, for this run only (they are kept in " + settingsFile().string() + "):\n"
           + describeSettings()
           + "\nA file of keys has lines like these; the times are seconds:\n"
             "  1.5  tap south            # pressed for a tenth of a second\n"
             "  2    press right\n"
             "  2    stick 0.7 -1         # to the right and all the way up\n"
             "  3.25 release right\n"
             "Keys: south east west start up down left right leftShoulder rightShoulder\n";
}
