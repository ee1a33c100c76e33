/*
 * Tests the search for files and the storing of property lists on real files in a temporary
 * folder. Reading has three outcomes that the tests keep apart: a missing file gives nothing, a
 * damaged one gives nothing and is renamed, and one that can't be read throws and stays in place.
 * Writing either replaces the whole file or leaves the old one untouched, and the tests look at
 * the folder afterwards to see that no remains lie about.
 */
#include "Files.h"
#include "TemporaryFolder.h"

#include <gtest/gtest.h>

#include <fstream>
#include <functional>
#include <sys/stat.h>

namespace fs = std::filesystem;

class FilesTest : public testing::Test {
protected:
    void put(const std::string& file, const std::string& content) {
        fs::create_directories((folder / file).parent_path());
        std::ofstream(folder / file) << content;
    }

    // Must stand before folder, which is initialised from it.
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

    // Relative entries count from the assets folder, an absolute one stands for itself, and the
    // empty one is the assets folder. As "snd" comes before "img", its "a" is the one found.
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
    // Each text is one that a careless reader or writer of XML would change: blanks alone, nothing
    // at all, markup in a key and in a value, a carriage return, a control character and the end
    // mark of a CDATA section.
    list.strings = {{"playername", "   "}, {"empty", ""}, {"user <id>", "A&B \"C\" <d>\n\r\x01 \xC3\xA4 ]]>"}};
    list.dictionaries["original"].strings["score"] = "+/=";
    // Naming the key creates an empty dictionary, which must come back as such and not go missing.
    list.dictionaries["none"];
    ASSERT_TRUE(list.write(file));
    EXPECT_EQ(PropertyList::read(file), list);
    EXPECT_EQ(fs::status(file).permissions(), fs::perms::owner_read | fs::perms::owner_write);
}

TEST_F(FilesTest, FailedWriteLeavesTheOldFile) {
    // A folder in the file's place stands for every reason why the last step can fail.
    put("gamedata/old", "");
    testing::internal::CaptureStderr();
    EXPECT_FALSE(PropertyList().write(folder / "gamedata"));
    EXPECT_FALSE(PropertyList().write(folder / "absent/gamedata"));
    const std::string said = testing::internal::GetCapturedStderr();
    EXPECT_NE(said.find("/gamedata: Is a directory\n"), said.npos) << said;
    EXPECT_NE(said.find("absent/gamedata: No such file or directory\n"), said.npos) << said;
    // The single entry is the gamedata folder itself, so the missing folder "absent" wasn't
    // created either.
    EXPECT_EQ(std::distance(fs::directory_iterator(folder), {}), 1); // nothing half-written is left either
    EXPECT_TRUE(fs::exists(folder / "gamedata/old"));
}

TEST_F(FilesTest, LinkedFileStaysLinked) {
    put("cloud/note", "");
    // The target is relative to the folder of the link. The first write has to create the file
    // there, the second to replace it; replacing the link instead would fail the check below.
    fs::create_symlink("cloud/gamedata", folder / "gamedata");
    const PropertyList list{{{"scanlines", "3"}}, {}};
    for (int time = 0; time < 2; ++time) { // at first the link leads nowhere
        ASSERT_TRUE(list.write(folder / "gamedata"));
        EXPECT_TRUE(fs::is_symlink(folder / "gamedata"));
        EXPECT_EQ(PropertyList::read(folder / "cloud/gamedata"), list);
    }
}

TEST_F(FilesTest, WhatCantBeReadIsNeitherAbsentNorDamaged) {
    const fs::path file = folder / "gamedata";
    // A pipe without a writer would block a plain open for reading, and /dev/zero has no end, so
    // reading either like a common file would hang the test.
    const std::function<void()> cases[] = {
        [&] { fs::create_directory(file); },
        [&] { ASSERT_EQ(mkfifo(file.c_str(), 0600), 0); },
        [&] { fs::create_symlink("/dev/zero", file); },
        [&] { put("gamedata", std::string(1 << 20, ' ')); },
    };
    for (const auto& make : cases) {
        make();
        EXPECT_THROW(PropertyList::read(file), std::runtime_error);
        // Removing the link doesn't touch its target, and it clears the name for the next case.
        EXPECT_TRUE(fs::remove(file)); // it stayed where it was
    }
}

TEST_F(FilesTest, DamagedPropertyListIsSetAside) {
    int kept = 0;
    // The list holds no data, zero bytes, a text cut short, a key without a value, a value without
    // a key, a foreign root, and a dictionary nested one level too deep.
    for (const std::string& damaged :
         {std::string(), std::string("\0\0\0\0", 4), std::string("<plist><dict><key>a</key><string>1</str"),
          std::string("<plist><dict><key>a</key></dict></plist>"),
          std::string("<plist><dict><string>a</string><key>b</key></dict></plist>"), std::string("<other/>"),
          std::string("<plist><dict><key>a</key><dict><key>b</key><dict/></dict></dict></plist>")}) {
        put("gamedata", damaged);
        testing::internal::CaptureStderr();
        EXPECT_FALSE(PropertyList::read(folder / "gamedata")) << damaged;
        EXPECT_NE(testing::internal::GetCapturedStderr().find("gamedata is damaged"), std::string::npos);
        EXPECT_FALSE(fs::exists(folder / "gamedata"));
        // The names run gamedata.damaged, gamedata.damaged2, gamedata.damaged3 and so on, so a
        // file set aside earlier isn't overwritten.
        const std::string number = ++kept == 1 ? "" : std::to_string(kept);
        EXPECT_EQ(readFile(folder / ("gamedata.damaged" + number)), damaged);
    }

    // Nothing is promised that can't be done: here the other name would be too long.
    const std::string name(250, 'x');
    put(name, "damaged");
    testing::internal::CaptureStderr();
    EXPECT_FALSE(PropertyList::read(folder / name));
    EXPECT_NE(testing::internal::GetCapturedStderr().find("can't be set aside"), std::string::npos);
}
