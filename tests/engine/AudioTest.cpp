#include "Audio.h"

#include "Assets.h"
#include "Files.h"
#include "TemporaryFolder.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <chrono>
#include <cstring>
#include <fstream>
#include <functional>
#include <thread>

namespace fs = std::filesystem;

// Plays into a file in place of a loudspeaker, some twenty times as fast as real time.
class AudioTest : public testing::Test {
protected:
    AudioTest() {
        setenv("SDL_AUDIODRIVER", "disk", 1);
        setenv("SDL_DISKAUDIOFILE", (folder / "heard").c_str(), 1);
        setenv("SDL_DISKAUDIODELAY", "1", 1);
    }
    ~AudioTest() override { unsetenv("SDL_AUDIODRIVER"); }

    // A sound that stays at one level, so that what is heard tells which sounds play.
    void makeEffect(const std::string& name, std::int16_t level, std::uint32_t samples) {
        const auto number = [](std::uint32_t value) { return std::string(reinterpret_cast<char*>(&value), 4); };
        std::string data;
        for (std::uint32_t i = 0; i < samples; ++i)
            data.append(reinterpret_cast<char*>(&level), 2);
        const std::string format("\1\0\1\0\x44\xAC\0\0\x88\x58\1\0\2\0\x10\0", 16); // 44.1 kHz mono, 16 bit
        writeFile(folder / name, "RIFF" + number(36 + static_cast<std::uint32_t>(data.size())) + "WAVEfmt " + number(16)
                                     + format + "data" + number(static_cast<std::uint32_t>(data.size())) + data);
    }

    // The left channel of what the player hears.
    std::vector<std::int16_t> listen(const std::function<void(Audio&)>& play) {
        testing::internal::CaptureStderr();
        {
            Audio audio(files(), false);
            play(audio);
        }
        said = testing::internal::GetCapturedStderr();
        std::ifstream heard(folder / "heard", std::ios::binary);
        const std::string bytes{std::istreambuf_iterator(heard), {}};
        std::vector<std::int16_t> samples(bytes.size() / 4);
        for (std::size_t i = 0; i < samples.size(); ++i)
            std::memcpy(&samples[i], &bytes[4 * i], 2);
        return samples;
    }
    const Files& files() {
        if (!found)
            found = std::make_unique<Files>(folder, folder);
        return *found;
    }

    // Until so many more samples have been heard; some are under way already.
    void pass(std::uintmax_t samples) const {
        const fs::path heard = folder / "heard";
        const std::uintmax_t enough = fs::file_size(heard) + 4 * samples;
        for (int i = 0; fs::file_size(heard) < enough && i < 20000; ++i)
            std::this_thread::sleep_for(std::chrono::milliseconds(1));
    }

    TemporaryFolder temporary;
    fs::path folder = temporary.path();
    std::unique_ptr<Files> found;
    std::string said;
};

TEST_F(AudioTest, EachEffectHasOneChannel) {
    makeEffect("a", 1000, 3000);
    makeEffect("b", 300, 44100);
    makeEffect("c", 10, 44100);
    std::uint32_t loop = 0;
    const auto heard = listen([&](Audio& audio) {
        audio.preloadEffect("a");
        audio.playEffect("c", true);
        loop = audio.playEffect("b", true);
        const std::uint32_t first = audio.playEffect("a");
        EXPECT_GT(audio.playEffect("a"), first); // starts anew, not beside itself
        pass(20000);
        audio.stopEffect(first); // over long ago
        audio.stopEffect(loop);
        loop = audio.playEffect("b", true);
        pass(20000);
        audio.stopEffect(loop);
        pass(20000);
        audio.unloadEffect("c"); // stops with it
        pass(20000);
    });
    std::vector<int> levels; // in the order in which they were heard, without those that a stopped effect runs through
    for (std::size_t i = 100; i < heard.size(); ++i)
        if (heard[i] == heard[i - 100] && (levels.empty() || levels.back() != heard[i]))
            levels.push_back(heard[i]);
    EXPECT_GT(std::count(heard.begin(), heard.end(), 160), 0) << "a stopped effect ticks";
    EXPECT_GT(std::count(heard.begin(), heard.end(), 310), 30000) << "an effect played anew stays silent";
    EXPECT_EQ(std::count(levels.begin(), levels.end(), 1310), 1);
    EXPECT_EQ(*std::max_element(levels.begin(), levels.end()), 1310);
    ASSERT_GE(levels.size(), 3u); // before them "c" may have been alone for a moment, between a stop and the next start
    EXPECT_EQ(std::vector<int>(levels.end() - 3, levels.end()), (std::vector<int>{310, 10, 0}));
}

TEST_F(AudioTest, WhatIsMissingIsNamedOnceAndChangesNothing) {
    writeFile(folder / "damaged", "no sound at all");
    listen([](Audio& audio) {
        for (int i = 1; i <= 4; ++i) {
            audio.playMusic("damaged", true);
            audio.playMusic("nowhere", true);
            EXPECT_EQ(audio.playEffect(i % 2 ? "damaged" : "nowhere"), static_cast<std::uint32_t>(i));
        }
    });
    for (const char* name : {"damaged", "nowhere"}) {
        const auto first = said.find(name);
        EXPECT_NE(first, said.npos) << name;
        EXPECT_EQ(said.find(name, first + 1), said.npos) << said;
    }

    setenv("SDL_AUDIODRIVER", "none at all", 1);
    listen([](Audio& audio) {
        audio.playMusic("nowhere", true);
        EXPECT_EQ(audio.playEffect("nowhere"), 1u);
        EXPECT_EQ(audio.playEffect("nowhere"), 2u);
        audio.stopEffect(1);
        audio.stopAllEffects();
    });
    EXPECT_NE(said.find("no sound"), said.npos);
}

// The game counts a track's time itself, and a gap would be heard in every round.
TEST_F(AudioTest, MusicLoopsSampleForSample) {
    constexpr std::size_t length = 267246; // 6.060 s
    found = std::make_unique<Files>(builtAssets() / "snd", folder);
    const auto heard = listen([this](Audio& audio) {
        audio.playMusic("gameover.mp3", true);
        pass(3 * length);
    });
    const auto start = std::find_if(heard.begin(), heard.end(), [](int level) { return level != 0; });
    ASSERT_GT(heard.end() - start, static_cast<std::ptrdiff_t>(2 * length + length / 2));
    // The first round's first samples may still know what the encoder put before them.
    EXPECT_TRUE(std::equal(start + 2000, start + length + length / 2, start + length + 2000));
}
