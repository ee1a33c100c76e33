/*
 * Finds, creates and reads the settings, all driven by one table that holds each setting's name,
 * first value, description and setter. Reading starts from the table's values, then lets the lines
 * of the file replace them through the same setters that serve the command line. A missing file is
 * first composed from the table and then parsed like any other. The key is the exception: it has
 * no usable first value and is refused from the command line.
 */
#include "SettingsFile.h"

#include "Files.h"
#include "Random.h"
#include "Report.h"

#include <algorithm>
#include <cstdlib>
#include <iomanip>
#include <pwd.h>
#include <sstream>
#include <stdexcept>
#include <unistd.h>

namespace fs = std::filesystem;

namespace {

// getpwuid() gives null for a user without an entry, hence the substitute name.
std::string loginName() {
    const passwd* user = getpwuid(getuid());
    return user ? user->pw_name : "notfound";
}

// The folder that the variable names, or one in the user's home.
fs::path userFolder(const char* variable, const char* insideHome) {
    // A relative path in the variable is ignored as if it were unset; otherwise the folder would
    // depend on where the program was started.
    if (const char* given = std::getenv(variable); given && fs::path(given).is_absolute())
        return given;
    const char* home = std::getenv("HOME");
    // The user database is asked only when HOME is unset, and the root folder is the last resort.
    const passwd* user = home ? nullptr : getpwuid(getuid());
    return fs::path(home ? home : user ? user->pw_dir : "/") / insideHome;
}

// Bytes beyond ASCII fail whether char is signed or not: they are either below the space or above
// the tilde.
bool isPrintable(const std::string& text) {
    return std::all_of(text.begin(), text.end(), [](char letter) { return letter >= ' ' && letter <= '~'; });
}

// Like the other setters, returns false for a value it can't take and then leaves the settings as
// they were.
bool setServer(HostSettings& settings, const std::string& value) {
    const bool web = value.starts_with("http://") || value.starts_with("https://");
    // An empty value is allowed and means no server. The space needs its own test because
    // isPrintable() lets it through.
    if (!value.empty() && (!web || value.ends_with("://") || !isPrintable(value) || value.find(' ') != value.npos))
        return false;
    // A slash is added only where the address lacks one, so the path is joined with exactly one.
    settings.game.scoreServer = value.empty() ? "" : value + (value.ends_with('/') ? "" : "/") + "cv/rank/";
    return true;
}

bool setKey(HostSettings& settings, const std::string& value) {
    // An empty value fails here, so the table's empty first value leaves the key unset for
    // readSettings() to notice.
    if (value.size() != 16 || !isPrintable(value))
        return false;
    settings.game.rankCipherKey = value;
    return true;
}

bool setPlayer(HostSettings& settings, const std::string& value) {
    if (value.empty())
        return false;
    settings.player = value;
    return true;
}

bool setPlatform(HostSettings& settings, const std::string& value) {
    if (value != "auto" && value != "1" && value != "2" && value != "3")
        return false;
    // The digit's character becomes its number, so "2" gives 2; 0 leaves the choice to whoever
    // asks for the platform.
    settings.platform = value == "auto" ? 0 : value[0] - '0';
    return true;
}

// The cheat is a template argument so that each instance has the plain signature that the table's
// function pointer needs.
template <_typeCheat cheat>
bool setCheat(HostSettings& settings, const std::string& value) {
    // Collected apart from the settings, so that a bad word halfway through doesn't leave half a
    // code behind.
    Settings::CheatCode code{};
    std::istringstream words(value);
    std::string word;
    std::size_t count = 0;
    for (; words >> word; ++count) {
        const directions direction = word == "up"      ? directions::up
                                     : word == "down"  ? directions::down
                                     : word == "left"  ? directions::left
                                     : word == "right" ? directions::right
                                                       : directions::none;
        // The count is tested before the write below: one word too many is refused instead of
        // landing past the end of the code.
        if (direction == directions::none || count == code.size())
            return false;
        code[count] = direction;
    }
    // No words at all is valid and stores the blank code; anything between none and a full code is
    // refused.
    if (count != 0 && count != code.size())
        return false;
    settings.game.cheatCodes[static_cast<std::size_t>(cheat)] = code;
    return true;
}

struct Setting {
    std::string_view name;
    const char* value; // at first; the player's name and the key are found when the file is made
    // Completes the sentence "NAME takes ..." in error messages and stands beside the option in
    // the help.
    const char* takes;
    const char* meaning; // as it stands in the file
    bool (*set)(HostSettings&, const std::string&);
};

constexpr std::string_view keyName = "rank-key";
constexpr std::string_view playerName = "player";

// The order here is the order in a new file and in the help. Each meaning must consist of lines
// that start with # and end with a line break, because newFile() puts the setting's name right
// behind it.
constexpr Setting table[] = {
    {"score-server", "", "an address that starts with http:// or https://, or nothing",
     "# The server of the online high scores, for example http://scores.example.org/\n"
     "# Without one the game asks nobody and sends nothing.\n",
     setServer},
    {keyName, "", "16 printable characters",
     "# 16 characters that the score server must know too. They also seal your saved game, which\n"
     "# can't be continued without them. Keep them, and keep them to yourself.\n",
     setKey},
    {playerName, "", "a name, for a new saved file",
     "# The name under which the score server knows you. It is asked for once, when the file of your\n"
     "# saved game is made.\n",
     setPlayer},
    {"buttons", "auto", "auto, 1, 2 or 3",
     "# Whose buttons the manual and the menus show: 1 a game controller's, 2 the keyboard's,\n"
     "# 3 a set-top console's; auto looks at what is plugged in.\n",
     setPlatform},
    {"cheat-continue", "left left up right right down up up", "eight of up, down, left and right, or nothing",
     "# Entered while GAME OVER is on the screen, each once a game. To go on at once:\n",
     setCheat<_typeCheat::instantContinue>},
    {"cheat-lives", "up right down left left down right up", "eight of up, down, left and right, or nothing",
     "# More ships at the next continue:\n", setCheat<_typeCheat::extraLives>},
    {"cheat-weapons", "down down left up up right left right", "eight of up, down, left and right, or nothing",
     "# All weapons at full power at the next continue:\n", setCheat<_typeCheat::allWeapons>},
};

std::string randomKey() {
    constexpr char letters[] = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_";
    std::string key(16, ' ');
    // The array also holds a closing zero at index 64, which a remainder by 64 can't reach. None
    // of the letters is a blank, so trimming leaves the key whole.
    for (char& letter : key)
        letter = letters[secureRandomNumber() % 64];
    return key;
}

std::string newFile() {
    std::string text = "# The settings of SIXFOLD. A line that starts with # is a comment.\n"
                       "# All but the key can also be given at the start: ./play --NAME=VALUE\n";
    for (const Setting& setting : table) {
        const std::string value = setting.name == keyName      ? randomKey()
                                  : setting.name == playerName ? loginName()
                                                               : setting.value;
        text += std::string("\n") + setting.meaning + std::string(setting.name) + (value.empty() ? " =" : " = " + value)
                + "\n";
    }
    return text;
}

// The carriage return counts as blank, so files with Windows line ends read the same. A text of
// blanks alone gives an empty one.
std::string trimmed(const std::string& text) {
    const auto start = text.find_first_not_of(" \t\r"), end = text.find_last_not_of(" \t\r");
    return start == text.npos ? "" : text.substr(start, end - start + 1);
}

// Returns the trouble, or an empty text on success. It accepts the key as well, so the command
// line has to come through changeSetting(). The messages leave out the value, which may be the
// key.
std::string change(HostSettings& settings, const std::string& name, const std::string& value) {
    for (const Setting& setting : table)
        if (setting.name == name)
            return setting.set(settings, value) ? "" : name + " takes " + setting.takes;
    return "there is no setting of that name";
}

}

fs::path settingsFile() {
    return userFolder("XDG_CONFIG_HOME", ".config") / "sixfold" / "settings";
}
fs::path dataFolder() {
    return userFolder("XDG_DATA_HOME", ".local/share") / "sixfold";
}

std::string changeSetting(HostSettings& settings, const std::string& name, const std::string& value) {
    return name == keyName ? "it is only taken from the settings file" : change(settings, name, value);
}

HostSettings readSettings(const fs::path& file) {
    HostSettings settings;
    // The setters for the key and the player refuse their empty first values, which is harmless
    // here: the name follows at once, and the key must come from the file.
    for (const Setting& setting : table)
        setting.set(settings, setting.value);
    settings.player = loginName();

    auto text = readFile(file);
    if (!text) {
        std::error_code failure;
        // Made absolute first because a bare file name has no parent path; its folder is then the
        // current one.
        fs::create_directories(fs::absolute(file).parent_path(), failure);
        if (failure)
            throw std::runtime_error("can't save " + file.string() + ": " + failure.message());
        // The new text is kept as well as written, and goes through the loop below. The key in use
        // is thus the one that was written to the file.
        writeFile(file, *(text = newFile()));
    }
    std::istringstream lines(*text);
    std::string line;
    for (int number = 1; std::getline(lines, line); ++number) {
        line = trimmed(line);
        // A # counts as a comment only at the start of a line; further on it belongs to the value,
        // since a key or a name may contain one.
        if (line.empty() || line[0] == '#')
            continue;
        // The first = divides the line, so a value may contain more of them. When a name occurs
        // twice, the later valid line wins.
        const auto middle = line.find('=');
        // The line itself is not shown: it may hold the key.
        const std::string trouble =
            middle == line.npos ? "it is not NAME = VALUE"
                                : change(settings, trimmed(line.substr(0, middle)), trimmed(line.substr(middle + 1)));
        if (!trouble.empty())
            reportOnce(file.string() + ", line " + std::to_string(number) + " is skipped: " + trouble);
    }
    // Still empty when no line held a key that setKey() accepts. A fresh key here would not open
    // the existing saved game, so the start is given up instead.
    if (settings.game.rankCipherKey.empty())
        throw std::runtime_error(file.string() + " has no rank-key of 16 characters: put the old one back to keep your "
                                 + "saved game, or delete the file to get new settings");
    return settings;
}

std::string describeSettings() {
    std::ostringstream text;
    // The width lasts for one output only and has to be set for each name. "cheat-continue=..."
    // has 18 characters and gets 6 blanks.
    for (const Setting& setting : table)
        if (setting.name != keyName)
            text << "  --" << std::left << std::setw(24) << std::string(setting.name) + "=..." << setting.takes << '\n';
    return text.str();
}
