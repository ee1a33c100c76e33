#include "SoundControl.h"

#include "Engine.h"

#include <algorithm>
#include <cassert>

namespace {

SoundControl* instance = nullptr;

constexpr std::uint32_t notPlaying = 0xfeedfac; // never an id of the engine
constexpr float fadeSeconds = 1.75f;

// What the whole game uses stays loaded; of the worlds' effects these are unloaded when the next world comes.
constexpr soundfxtypes lastShared = soundfxtypes::yarsattack, firstOfWorlds = soundfxtypes::firebirdshot,
                       lastUnloaded = soundfxtypes::planetwind;

// By bgmtypes.
constexpr SoundControl::Track tracks[] = {
    {"opening.mp3", 129829, bgmtypes::title},
    {"title.mp3", 80065},
    {"stageselect.mp3", 29597},
    {"firestage.mp3", 109976},
    {"icestageintro.mp3", 101198, bgmtypes::icestage},
    {"icestage.mp3", 90906},
    {"waterstage.mp3", 105064},
    {"wastelandstage.mp3", 96052},
    {"metropolisstage.mp3", 90044},
    {"planetstage.mp3", 124421},
    {"bosstheme.mp3", 98821},
    {"stageend.mp3", 13767},
    {"themasterintro.mp3", 184581, bgmtypes::themaster},
    {"themaster.mp3", 82129},
    {"gameover.mp3", 6060},
    {"initials.mp3", 22622},
    {"continue.mp3", 12565},
    {"ending.mp3", 60865},
};
static_assert(std::size(tracks) == numberOfTracks);

// By soundfxtypes.
#define FILE_NAME(sound) #sound ".wav"
constexpr const char* soundFiles[] = {SOUNDS(FILE_NAME)};
#undef FILE_NAME
static_assert(std::size(soundFiles) == numberOfSounds);

const char* fileOf(soundfxtypes sound) {
    return soundFiles[static_cast<std::size_t>(sound)];
}

Audio& audio() {
    return Engine::get().audio();
}

constexpr soundfxtypes next(soundfxtypes sound) {
    return static_cast<soundfxtypes>(static_cast<int>(sound) + 1);
}

bool musicRuns(musicstates state) {
    return state == musicstates::playing || state == musicstates::fadingIn || state == musicstates::fadingOut;
}

}

SoundControl::SoundControl() {
    assert(!instance);
    instance = this;
    effects.fill({notPlaying, false});
    for (soundfxtypes sound{}; sound <= lastShared; sound = next(sound))
        audio().preloadEffect(fileOf(sound));
    audio().setMusicVolume(volume);
    audio().setEffectsVolume(1);
}

SoundControl::~SoundControl() {
    stopMusicNow();
    stopAllSounds();
    instance = nullptr;
}

SoundControl* SoundControl::getInstance() {
    return instance;
}

const SoundControl::Track& SoundControl::trackOf(bgmtypes track) {
    return tracks[static_cast<std::size_t>(track)];
}

void SoundControl::playMusic(bgmtypes track, bool loop, bool fadeIn) {
    if (track == bgmtypes::none)
        return;
    previousTrack = currentTrack;
    currentTrack = track;
    startCurrentTrack(loop, fadeIn);
}

void SoundControl::startCurrentTrack(bool loop, bool fadeIn) {
    const Track& track = trackOf(currentTrack);
    stopMusicNow();
    state = fadeIn ? musicstates::fadingIn : musicstates::playing;
    setMusicVolume(fadeIn ? 0 : 1);
    followOn = track.followOn;
    looping = loop && followOn == bgmtypes::none;
    elapsed = 0;
    audio().playMusic(track.file, looping);
}

void SoundControl::setMusicVolume(float newVolume) {
    volume = newVolume;
    audio().setMusicVolume(volume);
}

void SoundControl::stopMusic(bool fade) {
    if (fade && state == musicstates::playing)
        state = musicstates::fadingOut;
    else
        stopMusicNow();
}

void SoundControl::stopMusicNow() {
    audio().stopMusic();
    state = musicstates::stopped;
}

void SoundControl::playSound(soundfxtypes sound, bool force, bool loop) {
    if (muted && !force)
        return;
    stopSound(sound);
    effects[static_cast<std::size_t>(sound)].id = audio().playEffect(fileOf(sound), loop);
}

void SoundControl::stopSound(soundfxtypes sound) {
    if (!soundIsPlaying(sound))
        return;
    std::uint32_t& id = effects[static_cast<std::size_t>(sound)].id;
    audio().stopEffect(id);
    id = notPlaying;
}

void SoundControl::stopAllSounds() {
    for (soundfxtypes sound{}; sound <= soundfxtypes::masterdefeatvoice; sound = next(sound))
        stopSound(sound);
}

bool SoundControl::soundIsPlaying(soundfxtypes sound) const {
    return sound != soundfxtypes::none && effects[static_cast<std::size_t>(sound)].id != notPlaying;
}

void SoundControl::preloadSound(soundfxtypes sound) {
    audio().preloadEffect(fileOf(sound));
    effects[static_cast<std::size_t>(sound)].preloaded = true;
}

void SoundControl::preloadSounds(soundfxtypes first, soundfxtypes last) {
    for (; first <= last; first = next(first))
        preloadSound(first);
}

void SoundControl::unloadCachedSounds() {
    for (soundfxtypes sound = firstOfWorlds; sound <= lastUnloaded; sound = next(sound)) {
        stopSound(sound);
        bool& preloaded = effects[static_cast<std::size_t>(sound)].preloaded;
        if (preloaded)
            audio().unloadEffect(fileOf(sound));
        preloaded = false;
    }
}

void SoundControl::muteAndPlaySound(soundfxtypes sound, float seconds) {
    if (muteTimer >= 0)
        stopAllSounds();
    muted = true;
    muteTimer = seconds;
    audio().pauseMusic();
    playSound(sound, true);
}

void SoundControl::unmute() {
    muted = false;
    muteTimer = -1;
    audio().resumeMusic();
}

void SoundControl::pause() {
    if (musicRuns(state))
        audio().pauseMusic();
    audio().pauseAllEffects();
    stateBeforePause = state;
    state = musicstates::paused;
}

void SoundControl::unpause() {
    state = stateBeforePause;
    stateBeforePause = musicstates::none;
    if (musicRuns(state) && !muted)
        audio().resumeMusic();
    audio().resumeAllEffects();
}

void SoundControl::enterBackground() {
    restartInForeground = state == musicstates::playing || state == musicstates::fadingIn;
    if (musicRuns(state))
        stopMusicNow();
    audio().pauseAllEffects();
}

void SoundControl::enterForeground() {
    audio().resumeAllEffects();
    if (restartInForeground)
        startCurrentTrack(looping, false);
    restartInForeground = false;
}

void SoundControl::checkSounds(float dt) {
    if (muted && muteTimer >= 0) {
        muteTimer -= dt;
        if (muteTimer < 0)
            unmute();
    }

    switch (state) {
    case musicstates::fadingIn:
        elapsed += dt;
        setMusicVolume(std::min(volume + dt / fadeSeconds, 1.0f));
        if (volume >= 1)
            state = musicstates::playing;
        break;

    case musicstates::fadingOut:
        if (volume < dt / fadeSeconds)
            stopMusicNow();
        else
            setMusicVolume(volume - dt / fadeSeconds);
        break;

    case musicstates::playing:
        elapsed += dt;
        if (looping || muted || static_cast<int>(elapsed * 1000) < trackOf(currentTrack).milliseconds - 10)
            break;
        stopMusicNow();
        if (followOn != bgmtypes::none) {
            audio().playMusic(trackOf(followOn).file, true);
            followOn = bgmtypes::none;
            looping = true;
            state = musicstates::playing;
        }
        break;

    case musicstates::none:
    case musicstates::stopped:
    case musicstates::paused:
        break;
    }
}
