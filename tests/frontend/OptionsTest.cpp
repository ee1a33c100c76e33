// What the options write for the next game, whatever way the player takes through them.

#include "Options.h"
#include "FrontEndTest.h"

namespace {

constexpr int up = KEY_DPAD_UP, down = KEY_DPAD_DOWN, yes = KEY_CONFIRM, back = KEY_BACK;

class OptionsTest : public FrontEndTest {
protected:
    // A saved HARD game with the Fire world completed.
    void saveGame() {
        game.clearSavedGame();
        game.setOriginalGamePreference("fire", "1");
        game.setOriginalGamePreference("difficulty", "4");
        game.setOriginalGamePreference("score", http.encryptAndEncode("1234"));
    }
    std::shared_ptr<Options> choose(std::initializer_list<int> keys) {
        auto options = Options::create();
        layer->addChild(options);
        pass(*options, 1);
        press(*options, keys, 2.5f);
        options->removeFromParent();
        return options;
    }
    std::string record(const char* key) const { return game.getOriginalGamePreference(key); }
};

TEST_F(OptionsTest, ANewGameStartsWithWhatWasChosen) {
    struct Case {
        std::initializer_list<int> keys;
        _typeGameMode mode;
        _typeDifficulty difficulty;
        std::string recorded;
    };
    const Case cases[] = {
        {{yes, yes}, _typeGameMode::progressSave, _typeDifficulty::beginner, "1"},
        {{yes, down, down, yes}, _typeGameMode::progressSave, _typeDifficulty::normal, "3"},
        {{down, yes, down, yes}, _typeGameMode::fourCredits, _typeDifficulty::easy, "0"},
        {{down, yes, down, back, up, yes, down, yes}, _typeGameMode::progressSave, _typeDifficulty::normal, "3"},
    };
    for (const Case& test : cases) {
        game.clearSavedGame();
        EXPECT_TRUE(choose(test.keys)->isFinishedToGame());
        EXPECT_EQ(game.getGameMode(), test.mode);
        EXPECT_EQ(game.getDifficultyLevel(), test.difficulty);
        EXPECT_EQ(record("difficulty"), test.recorded);
    }
}

TEST_F(OptionsTest, ASavedGameGoesOnOrIsReplacedAndNothingElseTouchesIt) {
    saveGame();
    EXPECT_TRUE(choose({yes, yes})->isFinishedToGame());
    EXPECT_EQ(game.getDifficultyLevel(), _typeDifficulty::hard);
    EXPECT_EQ(record("fire"), "1");

    // A look at RESTART and the difficulties, and then a game on credits.
    EXPECT_TRUE(choose({yes, down, yes, down, back, down, yes, yes})->isFinishedToGame());
    EXPECT_EQ(game.getGameMode(), _typeGameMode::fourCredits);
    EXPECT_EQ(record("fire"), "1");
    EXPECT_EQ(record("difficulty"), "4");

    EXPECT_TRUE(choose({yes, down, yes, down, yes})->isFinishedToGame());
    EXPECT_EQ(record("fire"), "0");
    EXPECT_EQ(record("difficulty"), "2");
    EXPECT_FALSE(game.hasSavedGame());
}

TEST_F(OptionsTest, TheSavedGameIsShown) {
    saveGame();
    auto options = Options::create();
    layer->addChild(options);
    pass(*options, 1);
    press(*options, {yes}, 2);
    EXPECT_TRUE(textsIn(*options).contains("SCORE: 000001234"));
    EXPECT_TRUE(textsIn(*options).contains("  HARD  "));
    press(*options, {down});
    EXPECT_TRUE(textsIn(*options).contains("SCORE: 000000000"));
    press(*options, {back, back}, 2);
    EXPECT_TRUE(options->isFinishedToTitleScreen());
}

}
