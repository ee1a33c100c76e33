#include "SettingsFile.h"

#include "Files.h"
#include "TemporaryFolder.h"

#include <gtest/gtest.h>

namespace fs = std::filesystem;

class SettingsFileTest : public testing::Test {
protected:
    // Reads the file and keeps what is said about it.
    HostSettings read() {
        testing::internal::CaptureStderr();
        const HostSettings settings = readSettings(file);
        said = testing::internal::GetCapturedStderr();
        return settings;
    }

    TemporaryFolder temporary;
    fs::path folder = temporary.path(), file = folder / "sixfold" / "settings";
    std::string said;
};

TEST_F(SettingsFileTest, FirstStartMakesAFileThatReadsBack) {
    const HostSettings first = read();
    EXPECT_EQ(fs::status(file).permissions(), fs::perms::owner_read | fs::perms::owner_write);
    EXPECT_EQ(first.game.rankCipherKey.size(), 16u);
    EXPECT_EQ(first.game.scoreServer, "");
    EXPECT_EQ(first.platform, 0);
    EXPECT_FALSE(first.player.empty());
    for (const Settings::CheatCode& code : first.game.cheatCodes)
        for (const directions direction : code)
            EXPECT_NE(direction, directions::none);

    const HostSettings again = read();
    EXPECT_EQ(again.game.rankCipherKey, first.game.rankCipherKey);
    EXPECT_EQ(again.game.cheatCodes, first.game.cheatCodes);
    EXPECT_EQ(said, "");

    file = folder / "other"; // somebody else's key is another one
    EXPECT_NE(read().game.rankCipherKey, first.game.rankCipherKey);
}

TEST_F(SettingsFileTest, DamagedLinesAreNamedAndSkipped) {
    fs::create_directories(file.parent_path());
    writeFile(file, "  score-server=https://scores.example.org:8080 \r\n"
                    "rank-key = far too short\n"
                    "rank-key = 0123456789abcdef\n"
                    "buttons = 4\n"
                    "volume = 3\n"
                    "secret words\n"
                    "cheat-lives = up up up up up up up up up\n"
                    "cheat-weapons = up down left right up down left right\n"
                    "cheat-continue =\n"
                    "player = A = B #1\n");
    const HostSettings settings = read();
    EXPECT_EQ(settings.game.scoreServer, "https://scores.example.org:8080/cv/rank/");
    EXPECT_EQ(settings.platform, 0);
    EXPECT_EQ(settings.player, "A = B #1");
    using enum directions;
    EXPECT_EQ(settings.game.cheatCodes[0], Settings::CheatCode{}); // switched off
    EXPECT_EQ(settings.game.cheatCodes[2], (Settings::CheatCode{up, down, left, right, up, down, left, right}));
    for (const char* line : {"line 2 ", "line 4 ", "line 5 ", "line 6 ", "line 7 "})
        EXPECT_NE(said.find(line), std::string::npos) << line;
    EXPECT_EQ(std::count(said.begin(), said.end(), '\n'), 5);
    EXPECT_EQ(said.find("short"), std::string::npos); // may be most of a key
    EXPECT_EQ(said.find("secret"), std::string::npos);

    EXPECT_EQ(settings.game.rankCipherKey, "0123456789abcdef");
}

// The saved game can only be continued with the key that lies here.
TEST_F(SettingsFileTest, NothingReplacesSettingsThatAreThere) {
    fs::create_directories(file.parent_path());
    for (const std::string text : {"", "player = ANNA\n", "rank-key =\n", "rank-key = 0123456789abcde\n"}) {
        writeFile(file, text);
        EXPECT_THROW(readSettings(file), std::runtime_error) << text;
        EXPECT_EQ(readFile(file), text);
    }
    fs::remove(file);
    fs::create_directory(file);
    EXPECT_THROW(readSettings(file), std::runtime_error);
}

// A game that went on with a key that is kept nowhere would lose all that it saves.
TEST_F(SettingsFileTest, SettingsThatCannotBeSavedStopTheGame) {
    const auto refuses = [&](const std::string& reason) {
        try {
            read();
            ADD_FAILURE() << reason;
        } catch (const std::runtime_error& trouble) {
            testing::internal::GetCapturedStderr();
            EXPECT_EQ(trouble.what(), "can't save " + file.string() + ": " + reason);
        }
    };
    writeFile(folder / "sixfold", "");
    refuses("Not a directory");
    fs::remove(folder / "sixfold");
    fs::create_directories(file.string() + ".new/full");
    refuses("File exists");
}

TEST_F(SettingsFileTest, OptionsGoByTheSameNames) {
    HostSettings settings = read();
    EXPECT_EQ(changeSetting(settings, "score-server", "http://127.0.0.1:1/"), "");
    EXPECT_EQ(settings.game.scoreServer, "http://127.0.0.1:1/cv/rank/");
    for (const char* wrong : {"ftp://host/", "host", "http://", "http://a b/"})
        EXPECT_NE(changeSetting(settings, "score-server", wrong), "") << wrong;
    EXPECT_EQ(settings.game.scoreServer, "http://127.0.0.1:1/cv/rank/");
    EXPECT_EQ(changeSetting(settings, "score-server", ""), "");
    EXPECT_EQ(settings.game.scoreServer, "");
    EXPECT_NE(changeSetting(settings, "nonsense", "1"), "");
    EXPECT_NE(changeSetting(settings, "rank-key", "0123456789abcdef"), "") << "others can see a program's options";
}
