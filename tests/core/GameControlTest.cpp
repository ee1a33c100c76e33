/*
 * Exercises the game's central state object: scoring, ranking, lives and continues, and the
 * preference file that carries settings and a saved game from one start to the next. The first
 * tests change the state in memory and read it back. The later ones write the file, load it again
 * through restart() and compare, sometimes after putting raw text into the stored record or
 * damaging the file itself. Order matters in them: a value changed in memory reaches the disk with
 * saveGamePreferences(), and a reload replaces what memory held.
 */
#include "CoreTest.h"

#include <csignal>
#include <fstream>
#include <sys/wait.h>

namespace {

class GameControlTest : public CoreTest {
protected:
    // As after the program's next start.
    void restart() { game.loadGamePreferences(); }
    // Hands out a reference to the stored text itself, so a test can plant values that
    // setSavedScore() would have enciphered, and can compare what came back from disk letter by
    // letter.
    std::string& original(const std::string& key) {
        return game.getPreferences().dictionaries["original"].strings[key];
    }
};

TEST_F(GameControlTest, PointsCountByModeAndDifficulty) {
    struct Case {
        _typeGameMode mode;
        _typeDifficulty difficulty;
        int expected;
    };
    // The expected values for 10 points show the factors: 1 and 1.5 in the first mode, 4 and 8
    // with credits. Normal difficulty thus turns 10 into 15, which takes a fraction in the
    // calculation.
    const Case cases[] = {{_typeGameMode::progressSave, _typeDifficulty::easy, 10},
                          {_typeGameMode::progressSave, _typeDifficulty::normal, 15},
                          {_typeGameMode::fourCredits, _typeDifficulty::beginner, 40},
                          {_typeGameMode::fourCredits, _typeDifficulty::hard, 80}};
    for (const Case& one : cases) {
        // Without this the points of the case before would be added to the next expectation.
        game.reset();
        game.setGameMode(one.mode);
        game.setDifficultyLevel(one.difficulty);
        game.updateScore(10);
        EXPECT_EQ(game.getScore(), one.expected);
    }
}

TEST_F(GameControlTest, ScoreIsTheSumOfAllPoints) {
    int sum = 0;
    for (int i = 0; i < 3000; ++i) {
        game.updateScoreWithoutMultiplier(i);
        sum += i;
    }
    // The sum of 0 to 2999 is 4,498,500, so small additions must neither be rounded nor lost.
    EXPECT_EQ(game.getScore(), sum);
    game.zeroScore();
    // The boundary is strict: 2000 points are no high score yet, 2001 are.
    game.updateScoreWithoutMultiplier(2000);
    EXPECT_FALSE(game.hasHighScore());
    game.updateScoreWithoutMultiplier(1);
    EXPECT_TRUE(game.hasHighScore());
    // The score stands at 2001 here, so a plain addition would overflow an int. The sum has to
    // stop at the largest int instead.
    game.updateScoreWithoutMultiplier(2'147'483'647);
    EXPECT_EQ(game.getScore(), 2'147'483'647);
}

TEST_F(GameControlTest, RankFromEnemiesAndLives) {
    struct Case {
        int spawned, destroyed, livesLost, rank;
    };
    // Destroying 50 of 40 doesn't make up for a lost life: that gives rank 2, while 40 of 40
    // without a loss gives 1. The last case has no enemies to divide by and must still yield a
    // rank, 11.
    for (const Case& one :
         {Case{40, 30, 2, 5}, {40, 39, 0, 1}, {40, 40, 0, 1}, {40, 50, 1, 2}, {40, 0, 5, 11}, {0, 0, 0, 11}}) {
        game.reset();
        // Entering a stage starts the count of lost lives anew, as the next test checks, so it has
        // to come before the losses.
        game.setCurrentStage(_typeStage::ice);
        for (int i = 0; i < one.spawned; ++i)
            game.increaseNumberOfEnemies();
        for (int i = 0; i < one.destroyed; ++i)
            game.increaseEnemiesDown();
        for (int i = 0; i < one.livesLost; ++i)
            game.loseLife();
        EXPECT_EQ(game.calculateRank(), one.rank) << one.spawned << " " << one.destroyed << " " << one.livesLost;
    }
}

TEST_F(GameControlTest, LivesAndContinues) {
    game.setCurrentStage(_typeStage::fire);
    game.setStageAsCompleted(_typeStage::fire);
    game.updateScoreWithoutMultiplier(500);
    // Fixes 500 as the score to which a continue returns. The 100 points added afterwards are lost
    // with the game.
    game.assignCompletedScore();
    game.updateScoreWithoutMultiplier(100);
    for (int i = 0; i < 8; ++i)
        game.loseLife();
    // Eight losses are survived and the ninth ends the game. The counter then stays at 0 and
    // doesn't turn negative.
    EXPECT_FALSE(game.gameOver());
    game.loseLife();
    EXPECT_TRUE(game.gameOver());
    EXPECT_EQ(game.getLives(), 0);

    // The quick continue stays in the stage: three lives, and the nine losses still count against
    // the rank.
    game.instantContinueGame();
    EXPECT_FALSE(game.gameOver());
    EXPECT_EQ(game.getLives(), 3);
    EXPECT_EQ(game.getLostLives(), 9);
    EXPECT_EQ(game.getScore(), 500);

    // The full continue leaves the stage but keeps the completed ones, and here the completed
    // score as well.
    game.continueGame();
    EXPECT_EQ(game.getCurrentStage(), _typeStage::none);
    EXPECT_TRUE(game.stageIsCompleted(_typeStage::fire));
    EXPECT_EQ(game.getLives(), 8);
    EXPECT_EQ(game.numberOfCredits(), 4);
    EXPECT_EQ(game.getScore(), 500);
    game.setCurrentStage(_typeStage::fire);
    EXPECT_EQ(game.getLostLives(), 0);

    game.setGameMode(_typeGameMode::fourCredits);
    // In this mode a continue has its price: the credits go from 4 to 3 and the score from 500 to
    // 0.
    game.continueGame();
    EXPECT_EQ(game.numberOfCredits(), 3);
    EXPECT_EQ(game.getScore(), 0);
}

TEST_F(GameControlTest, SavedFileKeepsSettingsAndProgress) {
    EXPECT_FALSE(std::filesystem::exists(folder.path() / "gamedata")) << "written when the first game starts";
    EXPECT_EQ(game.userID(), "tester");
    EXPECT_EQ(game.getScanlinesLevel(), 1);
    EXPECT_FALSE(game.hasSavedGame());

    game.getPreferences().strings["scanlines"] = "3";
    game.setOriginalGamePreference("fire", "1");
    game.setOriginalGamePreference("difficulty", "4");
    game.setSavedScore(12345);
    EXPECT_TRUE(game.saveGamePreferences());
    // Fresh preferences in memory make sure that the values checked after restart() can have come
    // from the file alone.
    game.createGamePreferences();
    EXPECT_FALSE(game.hasSavedGame());
    restart();
    EXPECT_EQ(game.getScanlinesLevel(), 3);
    EXPECT_EQ(game.getOriginalGameNumber("fire"), 1);
    EXPECT_EQ(game.getSavedDifficulty(), _typeDifficulty::hard);
    EXPECT_EQ(game.getSavedScore(), 12345);
    game.clearSavedGame();
    EXPECT_FALSE(game.hasSavedGame());
}

TEST_F(GameControlTest, OddValuesInTheSavedFile) {
    // Properly enciphered but useless as a score: negative, too large for an int, no number,
    // nothing. They read as 0.
    for (const char* score : {"-5", "99999999999", "x", ""}) {
        original("score") = http.encryptAndEncode(score);
        EXPECT_EQ(game.getSavedScore(), 0) << score;
    }
    original("score") = "12345";
    EXPECT_FALSE(game.hasSavedGame()) << "not enciphered";
    // A number beyond the known levels is read as hard, and the scanline level 77 below likewise
    // ends at 5.
    original("difficulty") = "77";
    EXPECT_EQ(game.getSavedDifficulty(), _typeDifficulty::hard);

    game.getPreferences().strings["scanlines"] = "77";
    game.getPreferences().dictionaries.clear();
    game.saveGamePreferences();
    restart();
    EXPECT_EQ(game.getScanlinesLevel(), 5);
    EXPECT_EQ(original("metropolis"), "0") << "a missing record is made anew";
}

TEST_F(GameControlTest, DamagedSavedFileIsSetAside) {
    std::ofstream(folder.path() / "gamedata") << "<plist><dict><key>scanl";
    restart();
    EXPECT_EQ(game.userID(), "tester");
    EXPECT_TRUE(game.saveGamePreferences());
    // Exactly one other file may remain: the damaged one under a new name, with no temporary file
    // beside it.
    int others = 0;
    for (const auto& file : std::filesystem::directory_iterator(folder.path()))
        others += file.path().filename() != "gamedata";
    EXPECT_EQ(others, 1);
}

TEST_F(GameControlTest, ANewGameDoesntReplaceOneSealedWithAnotherKey) {
    const std::string sealed = cipher::toBase64(cipher::encipher("12345---", cipher::makeKey("the key of before")));
    // Planted raw, because setSavedScore() would seal it with the present key.
    original("score") = sealed;
    ASSERT_TRUE(game.saveGamePreferences());
    restart();
    EXPECT_FALSE(game.hasSavedGame());
    // Saving something else must write the unreadable text back unchanged, although it doesn't
    // count as a saved game.
    EXPECT_TRUE(game.saveGamePreferences()); // on credits, say
    restart();
    EXPECT_EQ(original("score"), sealed);

    game.clearSavedGame();
    EXPECT_TRUE(game.saveGamePreferences());
    // Clearing does remove it from the record, but the next save keeps a copy in a file of its
    // own. If that file is missing, value_or turns this into a failed expectation.
    EXPECT_NE(readFile(folder.path() / "gamedata.sealed").value_or("").find(sealed), std::string::npos);
}

TEST_F(GameControlTest, SavedFileSurvivesAKillAtAnyMoment) {
    // Ties the two values together: score 7 goes with difficulty 7 % 4 + 1 = 4. A file mixed from
    // two saves would break this relation.
    const auto save = [&](int score) {
        game.setSavedScore(score);
        game.setOriginalGamePreference("difficulty", std::to_string(score % 4 + 1));
        return game.saveGamePreferences();
    };
    ASSERT_TRUE(save(1));
    for (int round = 0; round < 20; ++round) {
        // The child gets a copy of the game but shares the folder. Its loop has no end, so it
        // can't run on into the test framework.
        const pid_t player = fork();
        if (player == 0)
            for (int score = 1;; ++score)
                save(score);
        // From 5 ms in the first round to 29.7 ms in the last, so that the kills fall on different
        // moments of a save.
        usleep(static_cast<useconds_t>(5000 + 1300 * round));
        kill(player, SIGKILL);
        // The child must be gone before the file is read, or it could still be writing.
        waitpid(player, nullptr, 0);
        restart();
        ASSERT_TRUE(game.hasSavedGame());
        EXPECT_EQ(static_cast<int>(game.getSavedDifficulty()), game.getSavedScore() % 4 + 1);
    }
    // One more complete save has to clear away what the killed ones left behind.
    ASSERT_TRUE(save(1));
    EXPECT_EQ(std::distance(std::filesystem::directory_iterator(folder.path()), {}), 1)
        << "half-written files are left";
}

}
