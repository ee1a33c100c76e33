/*
 * Calls runProgram with command lines and judges it by its exit code, the pictures it writes and
 * what it says on stderr. Every test works in a temporary folder of its own, which holds the key
 * scripts, pictures, saved data and settings.
 */
#include "Program.h"

#include "Files.h"
#include "FolderLock.h"
#include "TemporaryFolder.h"

#include <gtest/gtest.h>

#include <fstream>
#include <map>

namespace fs = std::filesystem;

class ProgramTest : public testing::Test {
protected:
    // Returns the pictures of a run, by name.
    std::map<std::string, std::string> play(const std::string& name, std::vector<std::string> arguments) {
        // Each run writes to a folder of its own, so that pictures of an earlier run can't be
        // counted with those of a later one.
        const fs::path pictures = folder / name;
        arguments.insert(arguments.end(), {"--offscreen", "--size", "480x320", "--pictures", pictures});
        EXPECT_EQ(runProgram(arguments), 0);
        std::map<std::string, std::string> files;
        // The key is the bare file name without the folder, so that the maps of two runs can be
        // equal.
        for (const auto& entry : fs::directory_iterator(pictures))
            files[entry.path().filename()] = readFile(entry.path()).value();
        return files;
    }

    // Has to stay before folder: members are initialised in this order, and folder takes its path
    // from here.
    TemporaryFolder temporary;
    fs::path folder = temporary.path();
};

TEST_F(ProgramTest, TheSameKeysGiveTheSamePictures) {
    // The script also holds a comment line, a comment behind a command and an empty line, which
    // must not stop the run. The unnamed stream closes at the end of the statement, so the file is
    // complete before the program reads it.
    std::ofstream(folder / "keys")
        << "# start\n1 tap south\n1.5 press right # on\n\n2 stick 0.5 -1\n2.5 release right\n";
    const std::vector<std::string> arguments = {"--seed", "7", "--keys", folder / "keys", "--at", "0.5,2.25,3"};
    const auto first = play("first", arguments);
    ASSERT_EQ(first.size(), 3);
    EXPECT_TRUE(first.contains("0002.25.png"));
    // Compares names and contents byte by byte.
    EXPECT_EQ(play("second", arguments), first);
}

TEST_F(ProgramTest, SaysWhatIsWrongWithItsOptions) {
    struct {
        std::vector<std::string> arguments;
        std::string keys, said;
    } const cases[] = {
        {{"--sise", "9x9"}, "", "sise"},
        {{"--size", "960"}, "", "960"},
        {{"--seed"}, "", "needs a value"},
        {{"--player"}, "", "takes a name"},
        {{"--offscreen", "--at", "1,,2"}, "", "at"},
        {{"--offscreen=no"}, "", "offscreen"},
        {{"picture"}, "", "picture"},
        {{"--offscreen", "--keys", folder / "keys"}, "1 tap south\n2 tap souht\n", "line 2"},
        {{"--offscreen", "--keys", folder / "keys"}, "tap south\n", "line 1"},
        {{"--offscreen", "--keys", folder / "keys"}, "1 stick 2 0\n", "line 1"},
        {{"--offscreen", "--keys", folder / "none"}, "", "none"},
    };
    for (const auto& [arguments, keys, said] : cases) {
        std::ofstream(folder / "keys") << keys;
        testing::internal::CaptureStderr();
        EXPECT_EQ(runProgram(arguments), 1);
        const std::string heard = testing::internal::GetCapturedStderr();
        EXPECT_NE(heard.find(said), heard.npos) << heard;
    }
}

TEST_F(ProgramTest, ASavedGameIsPlayedByOneAtATimeAndWithThePlayersSettings) {
    // The value is copied because setenv may invalidate what getenv returned; afterwards the
    // pointer only tells whether the variable was set at all.
    const char* before = std::getenv("XDG_CONFIG_HOME");
    const std::string config = before ? before : "";
    setenv("XDG_CONFIG_HOME", folder.c_str(), true);
    const std::vector<std::string> arguments = {"--offscreen", "--frames", "1", "--data", folder / "data"};
    {
        // Holds the data folder for this block only, so the same arguments are refused here and
        // succeed after it.
        const FolderLock other(folder / "data");
        testing::internal::CaptureStderr();
        EXPECT_EQ(runProgram(arguments), 1);
        EXPECT_NE(testing::internal::GetCapturedStderr().find("already running"), std::string::npos);
        // The refused run must not have written settings either.
        EXPECT_FALSE(fs::exists(folder / "sixfold/settings"));
    }
    EXPECT_EQ(runProgram(arguments), 0);
    EXPECT_TRUE(fs::exists(folder / "sixfold/settings"));
    // The environment belongs to the whole process, so later tests would otherwise find their
    // settings in this folder.
    before ? setenv("XDG_CONFIG_HOME", config.c_str(), true) : unsetenv("XDG_CONFIG_HOME");
}
