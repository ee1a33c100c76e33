/*
 * Asks the score server for lists and hands in scores, and enciphers the score that GameControl
 * keeps in its saved file. A request is built as plain fields, enciphered as a whole and sent as
 * the query of a script; a list comes back enciphered and is checked entry by entry before the
 * callback sees it. Requests read user and score from GameControl, while GameControl needs this
 * object to load its file, so this one has to be constructed first.
 */
#include "HTTP.h"

#include "Engine.h"
#include "GameControl.h"
#include "Settings.h"

#include <rapidjson/document.h>

#include <algorithm>
#include <cassert>
#include <cctype>
#include <charconv>
#include <limits>
#include <string_view>

namespace {

HTTP* instance = nullptr;

constexpr std::size_t scoresInList = 10, nameLength = 10;
constexpr std::int64_t highestScore = 999'999'999; // that a line has room for

// Never the same twice, so that no request can be sent again by somebody else.
std::string nonce() {
    std::string digits(16, '0');
    for (char& digit : digits)
        digit = static_cast<char>('0' + secureRandomNumber() % 10);
    return digits;
}

// A name must not smuggle in fields of its own.
std::string asField(std::string text) {
    // The query is made of name=value pairs joined by &, so "A&s=9" is sent as "A_s_9" and stays
    // one value. iscntrl is undefined for negative values, hence the cast.
    for (char& letter : text)
        if (std::string_view("&=%+#").find(letter) != std::string_view::npos
            || std::iscntrl(static_cast<unsigned char>(letter)))
            letter = '_';
    return text;
}

// In the letters that can be entered, and drawn.
std::string asName(std::string text) {
    // Cuts bytes, not letters: a letter of several bytes ends up as several question marks.
    // "bob_99" becomes "BOB?99".
    text.resize(std::min(text.size(), nameLength));
    for (char& letter : text) {
        if (letter >= 'a' && letter <= 'z')
            letter += 'A' - 'a';
        if ((letter < 'A' || letter > 'Z') && (letter < '0' || letter > '9')
            && std::string_view(" :.!").find(letter) == std::string_view::npos)
            letter = '?';
    }
    return text;
}

std::optional<OnlineScore> readScore(const rapidjson::Value& entry) {
    if (!entry.IsObject())
        return {};
    // All members have to be there before they are read, as operator[] of rapidjson asserts on a
    // missing one.
    for (const char* member : {"name", "position", "score", "mine"})
        if (!entry.HasMember(member))
            return {};
    const rapidjson::Value &name = entry["name"], &position = entry["position"], &score = entry["score"],
                           &mine = entry["mine"];
    if (!name.IsString() || !position.IsInt64() || !score.IsString() || !mine.IsString())
        return {};
    const std::string digits = score.GetString();
    std::int64_t points = 0;
    const auto read = std::from_chars(digits.data(), digits.data() + digits.size(), points);
    // The whole text must be a number: "12x", an empty text and anything beyond 64 bits reject the
    // entry. A number that is merely out of range is clamped below.
    if (read.ec != std::errc() || read.ptr != digits.data() + digits.size())
        return {};
    return OnlineScore{
        asName({name.GetString(), name.GetStringLength()}),
        static_cast<int>(std::clamp<std::int64_t>(position.GetInt64(), 0, std::numeric_limits<int>::max())),
        static_cast<int>(std::clamp<std::int64_t>(points, 0, highestScore)), mine == "1"};
}

std::optional<std::vector<OnlineScore>> readScores(const std::string& text) {
    rapidjson::Document document;
    // Not by recursion: a reply may be nested as deep as it is long.
    document.Parse<rapidjson::kParseIterativeFlag>(text.data(), text.size());
    if (document.HasParseError() || !document.IsArray())
        return {};
    std::vector<OnlineScore> scores;
    for (const rapidjson::Value& entry : document.GetArray()) {
        // Asked before the entry is read, so whatever follows the tenth is ignored, even if it is
        // malformed.
        if (scores.size() == scoresInList)
            break;
        const auto score = readScore(entry);
        // One bad entry rejects the whole list. An empty array is a valid list without scores.
        if (!score)
            return {};
        scores.push_back(*score);
    }
    return scores;
}

}

// The one key serves both the server and the saved score, so a new key also makes an earlier saved
// score unreadable.
HTTP::HTTP(const Settings& settings) : server(settings.scoreServer), key(cipher::makeKey(settings.rankCipherKey)) {
    assert(!instance);
    instance = this;
}

HTTP::~HTTP() {
    instance = nullptr;
}

HTTP* HTTP::getInstance() {
    return instance;
}

std::string HTTP::encryptAndEncode(std::string text) const {
    // Adds at least one dash and fills up to a multiple of four: "abc" becomes "abc-" and "1200"
    // becomes "1200----".
    do
        text += '-';
    while (text.size() % 4 != 0);
    return cipher::toBase64(cipher::encipher(text, key));
}

std::string HTTP::decodeAndDecript(const std::string& text) const {
    const auto bytes = cipher::fromBase64(text);
    const auto padded = bytes ? cipher::decipher(*bytes, key) : std::nullopt;
    // Takes off every dash at the end, so a text that ends in dashes of its own comes back
    // shorter. If nothing else is left, npos + 1 is 0 and the result is empty, just as after a
    // failure.
    return padded ? padded->substr(0, padded->find_last_not_of('-') + 1) : "";
}

void HTTP::sendHTTPAsyncRequest(const std::string& url, const Guarded& owner, Reply callback,
                                int connectTimeoutSeconds) const {
    Engine::get().fetch().get(url, {.connectSeconds = static_cast<double>(connectTimeoutSeconds)}, owner,
                              std::move(callback));
}

void HTTP::askServer(const std::string& script, const std::string& query, const Guarded& owner, Reply callback) const {
    if (hasScoreServer())
        sendHTTPAsyncRequest(server + script + "?" + encryptAndEncode(query), owner, std::move(callback));
    else
        callback({});
}

void HTTP::requestScores(_typeDifficulty difficulty, ScoreList list, const Guarded& owner, Scores callback) const {
    const std::string query = "j=" + nonce() + "&i=" + asField(GameControl::getInstance()->userID())
                              + "&d=" + std::to_string(static_cast<int>(difficulty))
                              + "&v=ouya&top=" + (list == ScoreList::best ? "1" : "0");
    // Deciphering needs this object when the reply comes, so it must outlive the request. A reply
    // that can't be deciphered is an empty text, which fails to parse and gives nullopt like a
    // failed transfer.
    askServer("getrank.php", query, owner, [this, callback = std::move(callback)](const FetchReply& reply) {
        callback(reply.success ? readScores(decodeAndDecript(reply.body)) : std::nullopt);
    });
}

void HTTP::submitScore(const std::string& name, const Guarded& owner, std::function<void(bool)> callback) const {
    // Score and difficulty are read at the time of the call, so it has to come before a reset of
    // the game.
    const GameControl& game = *GameControl::getInstance();
    const std::string query = "j=" + nonce() + "&i=" + asField(game.userID())
                              + "&d=" + std::to_string(static_cast<int>(game.getDifficultyLevel()))
                              + "&s=" + std::to_string(game.getScore()) + "&n=" + asField(name) + "&v=ouya";
    askServer("addrank.php", query, owner, [callback = std::move(callback)](const FetchReply& reply) {
        // Unlike a list, this reply is read as plain text, and only its first character counts.
        callback(reply.success && reply.body.starts_with('1'));
    });
}
