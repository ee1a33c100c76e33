// The part of GameControl that keeps settings and progress in a file.

#include "Engine.h"
#include "GameControl.h"
#include "HTTP.h"
#include "HostApp.h"
#include "Report.h"

#include <algorithm>
#include <charconv>

namespace {

constexpr int maximumScanlines = 5;

std::filesystem::path savedFile() {
    return Engine::get().files().writablePath() / "gamedata";
}

// Leading digits count; anything else, and what does not fit, is 0.
int toNumber(const std::string& text) {
    int number = 0;
    const auto result = std::from_chars(text.data(), text.data() + text.size(), number);
    // from_chars also reads a minus sign, so "-7" arrives here as a number and becomes 0; "42abc"
    // gives 42.
    return result.ec == std::errc() ? std::max(number, 0) : 0;
}

std::string valueOf(const std::map<std::string, std::string>& strings, const std::string& key) {
    const auto found = strings.find(key);
    return found == strings.end() ? "" : found->second;
}

}

// Needs the HTTP instance, because checking the saved score means deciphering it. A score that
// can't be deciphered is only reported here and its text stays in the preferences, so the right
// key can still bring it back.
void GameControl::loadGamePreferences() {
    if (auto saved = PropertyList::read(savedFile())) {
        preferences = std::move(*saved);
        if (!preferences.dictionaries.contains("original"))
            clearSavedGame();
        if (isSealedAnew())
            reportOnce("the saved game in " + savedFile().string()
                       + " can't be continued: put back the rank-key that your settings had");
    } else {
        // The defaults exist in memory only until saveGamePreferences is called.
        createGamePreferences();
    }
    // A missing or unreadable level becomes 0, and "9" becomes 5.
    scanlines = std::min(toNumber(valueOf(preferences.strings, "scanlines")), maximumScanlines);
}

void GameControl::createGamePreferences() {
    // Emptied first, so that clearSavedGame finds no old score and sets no file aside.
    preferences = {};
    preferences.strings = {{"scanlines", "1"}, {"playername", ""}, {"userid", createUserID()}};
    clearSavedGame();
}

bool GameControl::saveGamePreferences() const {
    return preferences.write(savedFile());
}

// The score is there, but another key than today's wrote it.
bool GameControl::isSealedAnew() const {
    const std::string score = getOriginalGamePreference("score");
    // setSavedScore enciphers at least one digit, so a score written with the current key never
    // deciphers to an empty text.
    return !score.empty() && HTTP::getInstance()->decodeAndDecript(score).empty();
}

void GameControl::clearSavedGame() {
    // Has to be asked before setSavedScore below, which replaces the old score with a readable
    // one.
    if (isSealedAnew())
        setAside(savedFile(), "can't be read with the rank-key of your settings", "sealed");
    std::map<std::string, std::string>& original = preferences.dictionaries["original"].strings;
    for (const char* key : {"fire", "ice", "water", "wasteland", "metropolis", "difficulty", "cheatinstcont",
                            "cheatdouble", "cheatweapons"})
        original.insert_or_assign(key, "0");
    setSavedScore(0);
}

void GameControl::setOriginalGamePreference(const std::string& key, const std::string& value) {
    preferences.dictionaries["original"].strings[key] = value;
}

int GameControl::getOriginalGameNumber(const std::string& key) const {
    return toNumber(getOriginalGamePreference(key));
}

std::string GameControl::getOriginalGamePreference(const std::string& key) const {
    // Searched with find, as [] would add the dictionary. A missing dictionary, a missing key and
    // an empty value all give an empty text.
    const auto original = preferences.dictionaries.find("original");
    return original == preferences.dictionaries.end() ? "" : valueOf(original->second.strings, key);
}

int GameControl::getSavedScore() const {
    // A score that can't be deciphered counts as 0, so hasSavedGame then says there is none.
    return toNumber(HTTP::getInstance()->decodeAndDecript(getOriginalGamePreference("score")));
}

void GameControl::setSavedScore(int points) {
    setOriginalGamePreference("score", HTTP::getInstance()->encryptAndEncode(std::to_string(points)));
}

_typeDifficulty GameControl::getSavedDifficulty() const {
    // The "0" that clearSavedGame writes becomes beginner; none is never returned.
    return static_cast<_typeDifficulty>(std::clamp(getOriginalGameNumber("difficulty"), 1, 4));
}

std::string GameControl::createUserID() {
    // Asked when the defaults are created and kept under "userid"; userID reads that entry and
    // doesn't ask the host again.
    return host ? host->getUsername() : "notfound";
}

std::string GameControl::userID() const {
    return valueOf(preferences.strings, "userid");
}
