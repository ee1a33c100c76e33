/*
 * Plays music and effects through SDL_mixer; without an open device Audio's methods do nothing but
 * count ids. Device keeps one entry for each effect file, loaded on first use and tied to one
 * mixer channel. playEffect stamps the entry with the newest id and stopEffect looks for that id,
 * so an id from an earlier play of the same file no longer finds anything to stop.
 */
#include "Audio.h"

#include "Files.h"
#include "Report.h"

#include <SDL.h>
#include <SDL_mixer.h>

#include <algorithm>
#include <map>

namespace {

constexpr int samplesPerSecond = 44100;
constexpr int samplesAtOnce = 1024; // 23 ms: the most by which an effect comes late

constexpr std::uint32_t reservedId = 0xFEEDFAC; // the game's word for "not playing"

// Rounds to the nearest of the mixer's steps from 0 to 128: 0.5 gives 64.
int toMixerVolume(float volume) {
    return static_cast<int>(std::clamp(volume, 0.0f, 1.0f) * MIX_MAX_VOLUME + 0.5f);
}

// Cut off in mid-wave a sound would tick, so what is stopped runs out within 10 ms. The mixer's own fades don't do:
// they change the volume once for each `samplesAtOnce`.
constexpr int samplesToRunOut = samplesPerSecond / 100;

// The mixer calls this for each buffer. Both sides of a stereo pair get the same factor, left /
// 441, and left falls by one a pair: with 220 left, a sample of 1000 becomes 498. At 0 it stays,
// and the rest is silence.
void runOut(int /*channel*/, void* stream, int bytes, void* samplesLeft) {
    int& left = *static_cast<int*>(samplesLeft);
    auto* samples = static_cast<std::int16_t*>(stream);
    for (int i = 0; i < bytes / 2; i += 2, left = std::max(left - 1, 0))
        for (int side : {0, 1})
            samples[i + side] = static_cast<std::int16_t>(samples[i + side] * left / samplesToRunOut);
}

struct FreeChunk {
    void operator()(Mix_Chunk* chunk) const { Mix_FreeChunk(chunk); }
};
struct FreeMusic {
    void operator()(Mix_Music* music) const { Mix_FreeMusic(music); }
};

}

// The open sound device with all that is loaded.
class Audio::Device {
public:
    struct Effect {
        std::unique_ptr<Mix_Chunk, FreeChunk> chunk; // none while unloaded or when it can't be read
        int channel;
        std::uint32_t id = 0; // of the last time it was played, 0 once it was stopped
        int samplesLeft = 0;  // while it runs out

        void stop() {
            id = 0;
            samplesLeft = samplesToRunOut;
            Mix_RegisterEffect(channel, runOut, nullptr, &samplesLeft); // until the channel ends or plays anew
            // The channel lives on for 100 ms, longer than the fade of 10 ms, so that the fade is
            // heard to its end before the channel halts.
            Mix_ExpireChannel(channel, 100);
            // Otherwise the effect would stay registered and mute the sound's next play.
            if (!Mix_Playing(channel)) // it had ended by itself
                Mix_UnregisterEffect(channel, runOut);
        }
    };

    // Null when the subsystem or the device can't be opened. A half-done start is undone, so a
    // Device that exists has both to close.
    static std::unique_ptr<Device> open(const Files& files) {
        if (SDL_InitSubSystem(SDL_INIT_AUDIO) == 0) {
            if (Mix_OpenAudioDevice(samplesPerSecond, AUDIO_S16SYS, 2, samplesAtOnce, nullptr, 0) == 0)
                return std::make_unique<Device>(files);
            SDL_QuitSubSystem(SDL_INIT_AUDIO);
        }
        reportOnce(std::string("no sound: ") + SDL_GetError());
        return {};
    }

    explicit Device(const Files& files) : files(files) {
        Mix_AllocateChannels(0);
        Mix_VolumeMusic(MIX_MAX_VOLUME);
        Mix_MasterVolume(MIX_MAX_VOLUME);
    }

    // Music and chunks must be freed while the mixer is still open.
    ~Device() {
        music.reset();
        effects.clear();
        Mix_CloseAudio();
        Mix_Quit();
        SDL_QuitSubSystem(SDL_INIT_AUDIO);
    }

    void playMusic(const std::string& file, bool loop) {
        // Freeing the old piece also halts it, so a missing new file leaves silence, not the old
        // music.
        music.reset();
        music.reset(load(file, Mix_LoadMUS));
        if (music && Mix_PlayMusic(music.get(), loop ? -1 : 0) != 0)
            reportOnce("can't play " + file + ": " + SDL_GetError());
    }

    Effect& loaded(const std::string& file) {
        auto [found, isNew] = effects.try_emplace(file);
        Effect& effect = found->second;
        if (isNew) {
            // The size already counts the new entry: the first file gets channel 0 of 1, the
            // second channel 1 of 2. Entries stay until the destructor, which keeps the numbers
            // unique.
            effect.channel = static_cast<int>(effects.size()) - 1;
            Mix_AllocateChannels(static_cast<int>(effects.size()));
        }
        if (!effect.chunk)
            effect.chunk.reset(load(file, Mix_LoadWAV));
        return effect;
    }

    // The mixer holds a pointer to an entry's samplesLeft, so entries must not move when others
    // are added; a map guarantees that.
    std::map<std::string, Effect> effects; // also the unloaded ones, which keep their channels

private:
    template <typename Sound>
    Sound* load(const std::string& file, Sound* (*loader)(const char*)) {
        const auto path = files.find(file);
        Sound* sound = path ? loader(path->c_str()) : nullptr;
        if (!sound)
            reportOnce((path ? "can't read the sound " : "there is no sound ") + file);
        return sound;
    }

    const Files& files;
    std::unique_ptr<Mix_Music, FreeMusic> music;
};

Audio::Audio(const Files& files, bool silent) : device(silent ? nullptr : Device::open(files)) {}
Audio::~Audio() = default;

void Audio::playMusic(const std::string& file, bool loop) {
    if (device)
        device->playMusic(file, loop);
}

void Audio::stopMusic() {
    if (device)
        Mix_HaltMusic();
}

void Audio::pauseMusic() {
    if (device)
        Mix_PauseMusic();
}

void Audio::resumeMusic() {
    if (device)
        Mix_ResumeMusic();
}

void Audio::setMusicVolume(float volume) {
    if (device)
        Mix_VolumeMusic(toMixerVolume(volume));
}

void Audio::preloadEffect(const std::string& file) {
    if (device)
        device->loaded(file);
}

void Audio::unloadEffect(const std::string& file) {
    if (!device)
        return;
    // Only the sound data goes, which also halts it if it is playing; loaded reads it again on the
    // next use.
    if (const auto found = device->effects.find(file); found != device->effects.end())
        found->second.chunk.reset();
}

std::uint32_t Audio::playEffect(const std::string& file, bool loop) {
    if (++lastId == reservedId)
        ++lastId;
    if (device) {
        Device::Effect& effect = device->loaded(file);
        effect.id = lastId;
        if (effect.chunk)
            Mix_PlayChannel(effect.channel, effect.chunk.get(), loop ? -1 : 0);
    }
    return lastId;
}

void Audio::stopEffect(std::uint32_t id) {
    if (!device)
        return;
    for (auto& [file, effect] : device->effects)
        if (effect.id == id)
            effect.stop();
}

void Audio::stopAllEffects() {
    if (device)
        Mix_HaltChannel(-1);
}

void Audio::pauseAllEffects() {
    if (device)
        Mix_Pause(-1);
}

void Audio::resumeAllEffects() {
    if (device)
        Mix_Resume(-1);
}

void Audio::setEffectsVolume(float volume) {
    if (device)
        Mix_MasterVolume(toMixerVolume(volume));
}
