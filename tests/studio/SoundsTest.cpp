// Every sound and every track that the studio has made: how long, how loud, and free of faults that one would hear.
// Decoded by the library that plays them in the game. The studio has to have been built.

#include "Assets.h"
#include "Engine.h"
#include "SoundControl.h"

#include <SDL_mixer.h>
#include <gtest/gtest.h>

#include <algorithm>
#include <cmath>
#include <string>
#include <vector>

namespace {

constexpr int rate = 44100;

// Effects that the game repeats as long as something lasts.
constexpr const char* loops[] = {"shipslide",      "firedrill",          "firegeyseron",    "fireminiflame",
                                 "firebossflame",  "iceartgunslaser",    "iceeeldischarge", "iceminilight",
                                 "icebosspongc",   "waterbshipthruster", "waterbshiplaser", "waterbosselecwater",
                                 "waterbosslight", "wastebeamsphere",    "wastetankblast",  "wasteconvlaserblast",
                                 "wastemini2ant",  "wastebossmorph",     "metbosswalk",     "planetlightgeyserjet",
                                 "planetbossbeamr"};

class SoundsTest : public testing::Test {
protected:
    void SetUp() override {
        SDL_setenv("SDL_AUDIODRIVER", "dummy", 1);
        ASSERT_EQ(Mix_OpenAudio(rate, AUDIO_S16SYS, 2, 4096), 0) << Mix_GetError();
    }
    void TearDown() override { Mix_CloseAudio(); }

    // Left and right in turn, 1 is full scale.
    std::vector<float> decode(const std::filesystem::path& file) {
        Mix_Chunk* chunk = Mix_LoadWAV(file.c_str());
        if (!chunk)
            return {};
        const auto* samples = reinterpret_cast<const Sint16*>(chunk->abuf);
        std::vector<float> sound(samples, samples + chunk->alen / sizeof(Sint16));
        Mix_FreeChunk(chunk);
        for (float& sample : sound)
            sample /= 32768;
        return sound;
    }

    // Faults that any sound could have.
    void expectSound(const std::vector<float>& sound, const std::string& name) {
        ASSERT_FALSE(sound.empty()) << name << " cannot be read";
        double peak = 0, power = 0, offset = 0;
        for (float sample : sound) {
            peak = std::max(peak, std::abs(double(sample)));
            power += sample * sample / double(sound.size());
            offset += sample / double(sound.size());
        }
        EXPECT_LT(peak, 0.89) << name << " comes close to clipping";
        EXPECT_GT(10 * std::log10(power), -36) << name << " is hardly heard";
        EXPECT_LT(std::abs(offset), 0.003) << name << " is off the middle";
    }

    // From the end to the beginning it may not jump farther than it does all the time.
    void expectSeamless(const std::vector<float>& sound, const std::string& name) {
        constexpr std::size_t near = 400;
        double most = 0;
        for (std::size_t i = 2; i < near; i++)
            most = std::max({most, std::abs(double(sound[i] - sound[i - 2])),
                             std::abs(double(sound[sound.size() - i] - sound[sound.size() - i - 2]))});
        EXPECT_LE(std::abs(sound[0] - sound[sound.size() - 2]), most * 1.2 + 0.01) << name << " clicks when it repeats";
    }

    std::filesystem::path folder = builtAssets() / "snd";
};

} // namespace

TEST_F(SoundsTest, effectsAreShortAndClean) {
    for (const auto& entry : std::filesystem::directory_iterator(folder)) {
        if (entry.path().extension() != ".wav")
            continue;
        std::string name = entry.path().stem();
        std::vector<float> sound = decode(entry.path());
        expectSound(sound, name);
        if (sound.empty())
            continue;
        double seconds = double(sound.size()) / 2 / rate;
        EXPECT_GE(seconds, 0.05) << name;
        // As long as he draws the ship in, and as he takes to leave.
        EXPECT_LE(seconds, name == "mastervacuum" ? 3.5 : name == "masterdefeatvoice" ? 6 : 2.5) << name;
        if (std::ranges::find(loops, name) != std::end(loops))
            expectSeamless(sound, name);
        else
            EXPECT_LT(std::abs(sound.back()), 0.01) << name << " breaks off";
    }
}

TEST_F(SoundsTest, everyEffectOfTheGameIsMade) {
    testing::internal::CaptureStderr(); // a missing one is only told there
    {
        Engine engine({.assets = folder, .silent = false});
        SoundControl sounds;
        sounds.preloadSounds(soundfxtypes::sonicboom, soundfxtypes::masterdefeatvoice);
    }
    EXPECT_EQ(testing::internal::GetCapturedStderr(), "");
}

TEST_F(SoundsTest, tracksLastAsLongAsTheGameCounts) {
    for (int i = 0; i < numberOfTracks; i++) {
        const auto& [file, milliseconds, followOn] = SoundControl::trackOf(bgmtypes(i));
        std::vector<float> sound = decode(folder / file);
        EXPECT_EQ(sound.size() / 2, std::size_t(milliseconds) * rate / 1000) << file;
        expectSound(sound, file);
        const bool heardOnce = followOn != bgmtypes::none || bgmtypes(i) == bgmtypes::gameover;
        if (!heardOnce && !sound.empty())
            expectSeamless(sound, file);
    }
}
