/*
 * Checks how texts are enciphered for the score server and how list and submit requests behave
 * against a working server, a dead address and no address. A request takes a callback, and with an
 * address its outcome arrives while the run is played. The tests therefore send, play a moment and
 * then look at what the callback stored. With the working server they also decipher the query it
 * received, which shows what was really sent.
 */
#include "../HttpServer.h"
#include "CoreTest.h"

namespace {

class HTTPTest : public CoreTest {
protected:
    explicit HTTPTest(const std::string& server = "") : CoreTest(960, 640, server) {}
};

TEST_F(HTTPTest, TextsComeBackWithoutTheirPadding) {
    struct Case {
        const char *text, *enciphered, *back;
    };
    // Enciphered by another program.
    const Case cases[] = {{"0", "pvWvIEdzWZI=", "0"}, {"1200", "Lowa4q/8USAhsB59", "1200"}};
    for (const Case& one : cases) {
        EXPECT_EQ(http.encryptAndEncode(one.text), one.enciphered);
        EXPECT_EQ(http.decodeAndDecript(one.enciphered), one.back);
    }
    // The two spaces at the end must survive, since a player's name may end with them.
    const std::string text = "j=0123456789012345&i=a player&s=12000&n=A.B:C!  ";
    EXPECT_EQ(http.decodeAndDecript(http.encryptAndEncode(text)), text);
    // Dashes at the end are taken for padding and dropped, so a text that ends with dashes doesn't
    // come back whole.
    EXPECT_EQ(http.decodeAndDecript(http.encryptAndEncode("1200--")), "1200");
    EXPECT_EQ(http.decodeAndDecript(http.encryptAndEncode("")), "");
}

TEST_F(HTTPTest, DamagedTextsAreEmpty) {
    // Cut short, one letter changed, a foreign sign in the middle: such input has to give an empty
    // text, not a part of the original or garbage.
    for (const char* text : {"", "?", "Lowa", "Lowa4q/8", "Lowa4q/8USAhsB58", "Lowa4q/8USAh=B59", "Lowa4q/8 SAhsB59",
                             "Lowa4q/8USAhsB5", "AAAAAAAAAAAAAAAAAAAAAA=="})
        EXPECT_EQ(http.decodeAndDecript(text), "") << text;
}

// A real server on this machine, which knows the key.
class ScoreServerTest : private RunningServer, public HTTPTest {
protected:
    // RunningServer stands first among the bases and is therefore constructed first. HTTPTest
    // needs its address already, so the two can't change places.
    ScoreServerTest() : HTTPTest(RunningServer::server.address() + "cv/rank/") {}
    using RunningServer::server;

    // Sends one list request and waits for its outcome. An empty optional means that the request
    // failed, an empty vector that the server had no scores.
    std::optional<std::vector<OnlineScore>> scores() {
        std::optional<std::vector<OnlineScore>> result;
        int replies = 0;
        http.requestScores(_typeDifficulty::hard, HTTP::ScoreList::best, area, [&](auto reply) {
            result = std::move(reply);
            ++replies;
        });
        // The callback writes to locals of this method, so the reply has to come before it
        // returns. The count of one also excludes a second call.
        run.play(0.1);
        EXPECT_EQ(replies, 1);
        return result;
    }

    // What was asked last: the script's path and the query in clear.
    std::pair<std::string, std::string> lastRequest() const {
        const std::string target = server.requests().back();
        const auto mark = target.find('?');
        return {target.substr(0, mark), http.decodeAndDecript(target.substr(mark + 1))};
    }

    CollidableArea area; // whoever asks
};

TEST_F(ScoreServerTest, ListIsAskedForAndRead) {
    // Signs with a meaning in a query: left as they are, they would add a second s field. The
    // query below has them as underscores, me_s_999_.
    game.getPreferences().strings["userid"] = "me&s=999%";
    server.answer(
        http.encryptAndEncode(R"([{"name":"ANNA","position":1,"score":"12000","mine":"0"},)"
                              R"({"name":"b\u00e9 %s A LONG NAME","position":99999999999,"score":"7","mine":"1"}])"));
    const auto list = scores();
    ASSERT_TRUE(list);
    ASSERT_EQ(list->size(), 2u);
    EXPECT_EQ(list->at(0).name, "ANNA");
    EXPECT_EQ(list->at(0).position, 1);
    EXPECT_EQ(list->at(0).score, 12000);
    EXPECT_FALSE(list->at(0).mine);
    // The accented letter is two bytes in UTF-8 and gives two question marks, the percent sign
    // gives one, small letters become capitals, and the name ends after ten characters. The
    // position beside it is too large for an int, yet the list is accepted.
    EXPECT_EQ(list->at(1).name, "B?? ?S A L") << "only letters that can be drawn";
    EXPECT_TRUE(list->at(1).mine);

    const auto [path, query] = lastRequest();
    EXPECT_EQ(path, "/cv/rank/getrank.php");
    EXPECT_EQ(query.substr(0, 2), "j=");
    // Sixteen digits follow j=, so the part that can be compared literally begins at 2 + 16 = 18.
    EXPECT_EQ(query.substr(2, 16).find_first_not_of("0123456789"), std::string::npos);
    EXPECT_EQ(query.substr(18), "&i=me_s_999_&d=4&v=ouya&top=1");
}

TEST_F(ScoreServerTest, OddListsFailOrAreCut) {
    server.answer(http.encryptAndEncode("[]"));
    EXPECT_EQ(scores()->size(), 0u);

    std::string eleven = "[";
    for (int i = 0; i < 11; ++i)
        eleven += R"({"name":"A","position":1,"score":"1","mine":"0"},)";
    // Replaces the comma after the last entry, which makes the text a valid list of eleven. The
    // surplus entry is cut off and the other ten are kept.
    eleven.back() = ']';
    server.answer(http.encryptAndEncode(eleven));
    EXPECT_EQ(scores()->size(), 10u);

    // One bad entry makes the whole list fail. The last text is nested 300,000 deep and would
    // exhaust the stack of a parser that calls itself for each bracket without a limit.
    const std::string garbage[] = {"",
                                   "{}",
                                   "[",
                                   "[1]",
                                   R"([{"name":"A"}])",
                                   R"([{"name":1,"position":1,"score":"1","mine":"0"}])",
                                   R"([{"name":"A","position":1,"score":"x","mine":"0"}])",
                                   std::string(300'000, '[')};
    for (const std::string& text : garbage) {
        server.answer(http.encryptAndEncode(text));
        EXPECT_FALSE(scores()) << text.substr(0, 60);
    }
    server.answer("[]");
    EXPECT_FALSE(scores()) << "not enciphered";
    // The body is a valid list, so it must be the status that makes this fail.
    server.answer(http.encryptAndEncode("[]"), "500 Oh no");
    EXPECT_FALSE(scores());
}

TEST_F(ScoreServerTest, ScoreIsSubmitted) {
    game.updateScoreWithoutMultiplier(12345);
    std::vector<bool> accepted;
    // The answer to a submission is read in clear, unlike a list. Of these three, 1 alone means
    // accepted.
    for (const char* answer : {"1", "0", ""}) {
        server.answer(answer);
        http.submitScore("A.B:C!  ", area, [&](bool yes) { accepted.push_back(yes); });
        run.play(0.1);
    }
    // Comparing the whole vector also shows that each submission called back once.
    EXPECT_EQ(accepted, (std::vector{true, false, false}));
    const auto [path, query] = lastRequest();
    EXPECT_EQ(path, "/cv/rank/addrank.php");
    EXPECT_EQ(query.substr(18), "&i=tester&d=3&s=12345&n=A.B:C!  &v=ouya");
}

class DeadServerTest : public HTTPTest {
protected:
    DeadServerTest() : HTTPTest("http://127.0.0.1:1/") {}
};

TEST_F(DeadServerTest, RequestsFail) {
    CollidableArea area;
    bool failed = false;
    http.requestScores(_typeDifficulty::none, HTTP::ScoreList::best, area, [&](const auto& list) { failed = !list; });
    // The failure isn't reported from within the call but once the run plays on.
    EXPECT_FALSE(failed);
    run.play(0.1);
    EXPECT_TRUE(failed);
}

TEST_F(HTTPTest, WithoutAddressRequestsFailAtOnce) {
    CollidableArea area;
    int failures = 0;
    http.requestScores(_typeDifficulty::none, HTTP::ScoreList::best, area,
                       [&](const auto& list) { failures += !list; });
    http.submitScore("A", area, [&](bool accepted) { failures += !accepted; });
    // Both callbacks have run before the calls returned, without any playing, and nothing was
    // handed to the fetcher.
    EXPECT_EQ(failures, 2);
    EXPECT_FALSE(run.engine().fetch().pending());
}

}
