#pragma once

// Music and sound effects. Every call works without a sound device and with missing files (named once on standard
// error): the game's logic reads the ids, and nothing else changes.

#include <cstdint>
#include <memory>
#include <string>

class Files;

class Audio {
public:
    Audio(const Files& files, bool silent); // sounds are found by the search paths
    ~Audio();

    void playMusic(const std::string& file, bool loop);
    void stopMusic();
    void pauseMusic();
    void resumeMusic();
    void setMusicVolume(float volume); // 0 to 1

    void preloadEffect(const std::string& file);
    void unloadEffect(const std::string& file);
    // Each file has one channel: playing it again starts it anew. Ids are never reused.
    std::uint32_t playEffect(const std::string& file, bool loop = false);
    void stopEffect(std::uint32_t id);
    void stopAllEffects();
    void pauseAllEffects();
    void resumeAllEffects();
    void setEffectsVolume(float volume);

private:
    class Device;
    std::unique_ptr<Device> device; // none when silent
    std::uint32_t lastId = 0;
};
