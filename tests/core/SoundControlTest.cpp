#include "CoreTest.h"

namespace {

using enum musicstates;

class SoundControlTest : public CoreTest {
protected:
    void pass(float seconds) {
        for (int ticks = static_cast<int>(seconds / tickSeconds + 0.5f); ticks > 0; --ticks)
            sounds.checkSounds(tickSeconds);
    }
};

TEST_F(SoundControlTest, TracksEndChainAndLoop) {
    sounds.playMusic(bgmtypes::gameover, false);
    pass(6);
    EXPECT_EQ(sounds.musicState(), playing);
    pass(0.1f);
    EXPECT_EQ(sounds.musicState(), stopped);

    // An introduction leads into its main track, and that one loops.
    sounds.playMusic(bgmtypes::opening);
    pass(600);
    EXPECT_EQ(sounds.musicState(), playing);

    sounds.playMusic(bgmtypes::title);
    pass(600);
    EXPECT_EQ(sounds.musicState(), playing);
    sounds.playPreviousMusic();
    EXPECT_EQ(sounds.currentMusic(), bgmtypes::opening);
}

TEST_F(SoundControlTest, Fades) {
    sounds.playMusic(bgmtypes::title, true, true);
    EXPECT_EQ(sounds.musicState(), fadingIn);
    pass(1.8f);
    EXPECT_EQ(sounds.musicState(), playing);
    sounds.stopMusic(true);
    pass(1.7f);
    EXPECT_EQ(sounds.musicState(), fadingOut);
    pass(0.15f);
    EXPECT_EQ(sounds.musicState(), stopped);
    sounds.playMusic(bgmtypes::title, true, true);
    sounds.stopMusic(true);
    EXPECT_EQ(sounds.musicState(), stopped) << "at once while it fades in";
}

TEST_F(SoundControlTest, HushAndPause) {
    sounds.muteAndPlaySound(soundfxtypes::powerup);
    sounds.playSound(soundfxtypes::explosion1);
    EXPECT_TRUE(sounds.soundIsPlaying(soundfxtypes::powerup));
    EXPECT_FALSE(sounds.soundIsPlaying(soundfxtypes::explosion1));
    pass(1.05f);
    sounds.playSound(soundfxtypes::explosion1);
    EXPECT_TRUE(sounds.soundIsPlaying(soundfxtypes::explosion1));
    sounds.stopSound(soundfxtypes::explosion1);
    EXPECT_FALSE(sounds.soundIsPlaying(soundfxtypes::explosion1));

    sounds.playMusic(bgmtypes::gameover, false);
    sounds.pause();
    pass(60);
    EXPECT_EQ(sounds.musicState(), paused);
    sounds.unpause();
    EXPECT_EQ(sounds.musicState(), playing);
}

// Leaving the screen during the game over and coming back must not make its track the one that a continue returns to.
TEST_F(SoundControlTest, BackgroundKeepsTheTrackAndItsLoop) {
    sounds.playMusic(bgmtypes::firestage);
    sounds.playMusic(bgmtypes::gameover, false);
    sounds.enterBackground();
    sounds.enterForeground();
    EXPECT_EQ(sounds.musicState(), playing);
    pass(6.1f);
    EXPECT_EQ(sounds.musicState(), stopped);
    sounds.enterBackground();
    sounds.enterForeground();
    EXPECT_EQ(sounds.musicState(), stopped);
    sounds.playPreviousMusic();
    EXPECT_EQ(sounds.currentMusic(), bgmtypes::firestage);
}

}
