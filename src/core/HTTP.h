#pragma once

// Talks to the score server, and writes texts in the form that it and the saved score use: padded with dashes,
// enciphered, then as base64.

#include "Cipher.h"
#include "GameTypes.h"
#include "Guarded.h"

#include <functional>
#include <optional>
#include <string>
#include <vector>

struct FetchReply;
struct Settings;

// A line of the online high scores.
struct OnlineScore {
    std::string name;
    int position = 0, score = 0;
    bool mine = false;
};

class HTTP {
public:
    explicit HTTP(const Settings& settings);
    ~HTTP();
    HTTP(const HTTP&) = delete;
    HTTP& operator=(const HTTP&) = delete;
    static HTTP* getInstance();

    std::string encryptAndEncode(std::string text) const;
    std::string decodeAndDecript(const std::string& text) const; // empty for what was not made by this key

    using Reply = std::function<void(const FetchReply&)>;
    // The reply comes later, on the main thread, exactly once unless the owner is gone by then.
    void sendHTTPAsyncRequest(const std::string& url, const Guarded& owner, Reply callback,
                              int connectTimeoutSeconds = 10) const;

    // The online scores. Without the address of a score server nothing is sent, and every request fails at once.
    bool hasScoreServer() const { return !server.empty(); }
    enum class ScoreList { aroundPlayer, best };
    using Scores = std::function<void(std::optional<std::vector<OnlineScore>>)>; // at most 10; none when it failed
    void requestScores(_typeDifficulty difficulty, ScoreList list, const Guarded& owner, Scores callback) const;
    void submitScore(const std::string& name, const Guarded& owner, std::function<void(bool accepted)> callback) const;

private:
    void askServer(const std::string& script, const std::string& query, const Guarded& owner, Reply callback) const;

    std::string server; // the base address, to which a script's name can be appended
    cipher::Key key;
};
