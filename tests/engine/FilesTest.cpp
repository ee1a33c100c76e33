#include "Files.h"
#include "TemporaryFolder.h"

#include <gtest/gtest.h>

#include <fstream>

namespace fs = std::filesystem;

class FilesTest : public testing::Test {
protected:
    void put(const std::string& file, const std::string& content) {
        fs::create_directories((folder / file).parent_path());
        std::ofstream(folder / file) << content;
    }

    TemporaryFolder temporary;
    fs::path folder = temporary.path();
};

TEST_F(FilesTest, FindsFilesInTheOrderOfTheSearchPaths) {
    put("assets/snd/a", "");
    put("assets/img/a", "");
    put("assets/b", "");
    put("elsewhere/c", "");
    Files files(folder / "assets", folder / "new/saves");
    EXPECT_TRUE(fs::is_directory(files.writablePath()));
    EXPECT_EQ(files.find("b"), folder / "assets/b");
    EXPECT_FALSE(files.find("a"));

    files.setSearchPaths({"snd", "img", folder / "elsewhere", ""});
    EXPECT_EQ(files.find("a"), folder / "assets/snd/a");
    EXPECT_EQ(files.find("b"), folder / "assets/b");
    EXPECT_EQ(files.find("c"), folder / "elsewhere/c");
    EXPECT_FALSE(files.find("snd")); // a folder is no file
}

TEST_F(FilesTest, PropertyListKeepsEveryText) {
    const fs::path file = folder / "gamedata";
    EXPECT_FALSE(PropertyList::read(file));

    PropertyList list;
    list.strings = {{"playername", "   "}, {"empty", ""}, {"user <id>", "A&B \"C\" <d>\n\r\x01 \xC3\xA4 ]]>"}};
    list.dictionaries["original"].strings["score"] = "+/=";
    list.dictionaries["none"];
    ASSERT_TRUE(list.write(file));
    EXPECT_EQ(PropertyList::read(file), list);
    EXPECT_EQ(fs::status(file).permissions(), fs::perms::owner_read | fs::perms::owner_write);
}

TEST_F(FilesTest, FailedWriteLeavesTheOldFile) {
    // A folder in the file's place stands for every reason why the last step can fail.
    put("gamedata/old", "");
    EXPECT_FALSE(PropertyList().write(folder / "gamedata"));
    EXPECT_FALSE(PropertyList().write(folder / "absent/gamedata"));
    EXPECT_EQ(std::distance(fs::directory_iterator(folder), {}), 1); // nothing half-written is left either
    EXPECT_TRUE(fs::exists(folder / "gamedata/old"));
}

TEST_F(FilesTest, DamagedPropertyListIsSetAside) {
    int kept = 0;
    for (const std::string& damaged :
         {std::string(), std::string("\0\0\0\0", 4), std::string("<plist><dict><key>a</key><string>1</str"),
          std::string("<plist><dict><key>a</key></dict></plist>"),
          std::string("<plist><dict><string>a</string><key>b</key></dict></plist>"), std::string("<other/>")}) {
        put("gamedata", damaged);
        testing::internal::CaptureStderr();
        EXPECT_FALSE(PropertyList::read(folder / "gamedata")) << damaged;
        EXPECT_NE(testing::internal::GetCapturedStderr().find("gamedata is damaged"), std::string::npos);
        EXPECT_FALSE(fs::exists(folder / "gamedata"));
        const std::string number = ++kept == 1 ? "" : std::to_string(kept);
        EXPECT_EQ(readFile(folder / ("gamedata.damaged" + number)), damaged);
    }
}
