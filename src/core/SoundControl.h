#pragma once

// Plays every sound effect and every track of the game: fades music in and out, lets an introduction run into its main
// track, and can hush everything while one effect plays. The flow calls checkSounds at the end of each tick. It counts
// a track's time itself, so the game goes on the same without a sound device.

#include "SoundTypes.h"

#include <array>
#include <cstdint>

enum class musicstates { none, playing, stopped, paused, fadingIn, fadingOut };

class SoundControl {
public:
    SoundControl(); // loads the effects that the whole game shares
    ~SoundControl();
    SoundControl(const SoundControl&) = delete;
    SoundControl& operator=(const SoundControl&) = delete;
    static SoundControl* getInstance();

    // Music. An introduction is never looped: its main track follows it and loops.
    struct Track {
        const char* file;
        int milliseconds; // exactly the file's length
        bgmtypes followOn = bgmtypes::none;
    };
    static const Track& trackOf(bgmtypes track);
    void playMusic(bgmtypes track, bool loop = true, bool fadeIn = false);
    void playPreviousMusic() { playMusic(previousTrack); }
    void stopMusic(bool fade);
    void stopMusicNow();
    musicstates musicState() const { return state; }
    bgmtypes currentMusic() const { return currentTrack; }

    // Effects. A forced one is heard even while the others are hushed.
    void playSound(soundfxtypes sound, bool force = false, bool loop = false);
    void stopSound(soundfxtypes sound);
    void stopAllSounds();
    bool soundIsPlaying(soundfxtypes sound) const; // played and not stopped since, even if it has ended by itself
    void preloadSound(soundfxtypes sound);
    void preloadSounds(soundfxtypes first, soundfxtypes last); // a world's own
    void unloadCachedSounds();                                 // those of the worlds

    // Pauses the music and hushes the other effects while this one plays.
    void muteAndPlaySound(soundfxtypes sound, float seconds = 1);
    void unmute();

    void pause();
    void unpause();

    // The program leaves the screen and comes back: the music that was playing starts again.
    void enterBackground();
    void enterForeground();

    void checkSounds(float dt);

private:
    struct Effect {
        std::uint32_t id;
        bool preloaded;
    };
    void startCurrentTrack(bool loop, bool fadeIn);
    void setMusicVolume(float volume);

    std::array<Effect, numberOfSounds> effects;
    bgmtypes previousTrack = bgmtypes::none, currentTrack = bgmtypes::none, followOn = bgmtypes::none;
    musicstates state = musicstates::none, stateBeforePause = musicstates::none;
    float volume = 1, muteTimer = -1, elapsed = 0;
    bool muted = false, looping = false, restartInForeground = false;
};
