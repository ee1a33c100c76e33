// High scores and name entry against a real server, and against none.

#include "FrontEndTest.h"
#include "HighScores.h"
#include "Initials.h"

namespace {

class OnlineScoresTest : private RunningServer, public FrontEndTest {
protected:
    OnlineScoresTest() : FrontEndTest(RunningServer::server.address() + "cv/rank/") {}
    using RunningServer::server;

    std::string list(const std::string& json) const { return http.encryptAndEncode(json); }
    static std::string entry(const std::string& name, int position, int score, bool mine = false) {
        return R"({"name":")" + name + R"(","position":)" + std::to_string(position) + R"(,"score":")"
               + std::to_string(score) + R"(","mine":")" + (mine ? "1" : "0") + R"("})";
    }
    // The queries of the requests, in the clear.
    std::vector<std::string> asked() const {
        std::vector<std::string> queries;
        for (const std::string& target : server.requests())
            queries.push_back(http.decodeAndDecript(target.substr(target.find('?') + 1)));
        return queries;
    }
};

TEST_F(OnlineScoresTest, ListsAreFetchedFormattedAndShownOneAfterTheOther) {
    auto screen = HighScores::create();
    server.answer(list("[" + entry("ADA", 1, 2000) + "," + entry("A VERY LONG NAME", 123456, 5) + "]"));
    server.answer(list("[" + entry("ME", 42, 77, true) + "]"));
    screen->showMenu();
    pass(*screen, 1.2f);
    press(*screen, {KEY_DPAD_DOWN, KEY_DPAD_DOWN, KEY_CONFIRM}, 4.5f);

    auto texts = textsIn(*screen);
    EXPECT_TRUE(texts.contains("BEST FIGHTERS"));
    EXPECT_TRUE(texts.contains("EASY"));
    EXPECT_TRUE(texts.contains("    1  ADA         ......  000002000"));
    EXPECT_TRUE(texts.contains("'...'  A VERY LON  ......  000000005"));
    EXPECT_TRUE(texts.contains(".....  ..........  ......  ........."));
    press(*screen, {KEY_CONFIRM}, 4.5f);
    EXPECT_TRUE(textsIn(*screen).contains("YOUR TOP SCORE"));
    press(*screen, {KEY_CONFIRM}, 1.2f);
    EXPECT_FALSE(screen->finished()); // back in the menu

    ASSERT_EQ(asked().size(), 2u);
    EXPECT_NE(asked()[0].find("&d=2&v=ouya&top=1"), std::string::npos);
    EXPECT_NE(asked()[1].find("&d=2&v=ouya&top=0"), std::string::npos);
}

TEST_F(OnlineScoresTest, WhateverGoesWrongEndsInAQuestionThatCanBeDeclined) {
    auto screen = HighScores::create();
    for (const std::string& body : {std::string("garbage"), std::string(), list("{}"), list(R"([{"name":1}])")}) {
        server.answer(body);
        screen->showScores(_typeDifficulty::hard, 1);
        pass(*screen, 0.5f);
        EXPECT_TRUE(textsIn(*screen).contains("COULDN'T GET SCORES. RETRY?")) << body;
        press(*screen, {KEY_DPAD_RIGHT, KEY_CONFIRM}, 0.5f);
        EXPECT_TRUE(screen->finished());
    }
    server.answer("", "500 Internal Server Error");
    server.answer(list("[" + entry("ME", 1, 9, true) + "]"));
    screen->showScores(_typeDifficulty::hard, 1);
    pass(*screen, 0.5f);
    press(*screen, {KEY_CONFIRM}, 4.5f);
    EXPECT_TRUE(textsIn(*screen).contains("BEST FIGHTERS"));
}

class NameEntryTest : public OnlineScoresTest {
protected:
    NameEntryTest() {
        for (int i = 0; i < answers; i++)
            server.answer(i == 0 ? "0" : "1"); // refused once, then taken
        game.updateScoreWithoutMultiplier(123);
        screen->start();
        pass(*screen, 0.7f);
    }
    static constexpr int answers = 4;
    void type(std::initializer_list<int> keys) { press(*screen, keys, 0.2f); }
    const std::string& saved() { return game.getPreferences().strings["playername"]; }

    std::shared_ptr<Initials> screen = Initials::create();
};

TEST_F(NameEntryTest, ANameIsTypedKeptAndSent) {
    type({KEY_CONFIRM, KEY_DPAD_RIGHT, KEY_CONFIRM});  // A, B
    type({KEY_DPAD_LEFT, KEY_DPAD_LEFT, KEY_CONFIRM}); // from A back to END
    pass(*screen, 2);
    EXPECT_EQ(saved(), "AB        ");
    EXPECT_TRUE(textsIn(*screen).contains("COULDN'T SEND SCORE. RETRY?"));
    type({KEY_CONFIRM});
    pass(*screen, 0.5f);
    EXPECT_TRUE(screen->finished());
    ASSERT_EQ(asked().size(), 2u);
    EXPECT_NE(asked()[1].find("&s=123&n=AB        &v=ouya"), std::string::npos);

    screen->start(); // the name is offered again, and goes on where it ended
    pass(*screen, 0.7f);
    type({KEY_CONFIRM});
    pass(*screen, 22);
    EXPECT_EQ(saved(), "ABA       ");
}

TEST_F(NameEntryTest, EditingNeverLeavesTheTenPlaces) {
    constexpr int up = KEY_DPAD_UP, yes = KEY_CONFIRM, right = KEY_DPAD_RIGHT;
    for (int i = 0; i < 12; i++)
        type({yes});
    type({up, yes}); // DEL on a full name takes two
    type({right, yes});
    type({KEY_DPAD_LEFT});
    for (int i = 0; i < 12; i++)
        type({yes});
    pass(*screen, 25);
    EXPECT_EQ(saved(), "          ");
    game.getPreferences().strings["playername"] = "LONGER THAN TEN";
    screen->start();
    pass(*screen, 0.7f);
    type({yes});
    pass(*screen, 25);
    EXPECT_EQ(saved(), "LONGER THA");
}

TEST_F(FrontEndTest, WithoutAServerListsAskAndNamesAreJustKept) {
    auto scores = HighScores::create();
    scores->showScores(_typeDifficulty::easy, 1);
    pass(*scores, 0.1f);
    EXPECT_TRUE(textsIn(*scores).contains("COULDN'T GET SCORES. RETRY?"));
    auto name = Initials::create();
    name->start();
    pass(*name, 0.7f);
    press(*name, {KEY_CONFIRM, KEY_DPAD_LEFT, KEY_CONFIRM}, 0.3f);
    pass(*name, 2);
    EXPECT_TRUE(name->finished());
    EXPECT_EQ(game.getPreferences().strings["playername"], "A         ");
}

}
