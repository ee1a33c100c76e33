#pragma once

// A world: its sections in the order in which they are played, the start with its banner and music, and the end with
// the status screen, when the boss of the last section falls. Each world derives its own stage, which mostly builds the
// sections. Behind a fork the sections of both paths stand one after the other; those of the other path are left out.

#include "GameTypes.h"
#include "LastSection.h"
#include "SoundTypes.h"

#include <concepts>
#include <vector>

class BasicStage : public Node {
public:
    ~BasicStage() override;

    // Builds the whole stage. The foreground lies above ship and enemies.
    virtual void initStage(const std::shared_ptr<Node>& foreground) = 0;
    void setPlayerShip(PlayerShip& ship);
    virtual void stageTick(float dt);

    bool stageIsCompleted() const { return state > stagestates::lastSection; }
    bool exitingStage() const;    // the last section is on its way out
    bool stageIsFinished() const; // and has gone

    // Where the player is, for tests and tools.
    int getCurrentSection() const { return current; }
    const StageSection* getSection() const { return current < 0 ? nullptr : sections[std::size_t(current)]; }
    float getStageTime() const { return stageTime; }

protected:
    enum class stagestates {
        running, // also again when all is over
        lastSection,
        completing, // the status screen, step by step
        waitingForExit,
        exiting, // the rank
    };

    // For initStage: first the world's sounds and music, then the sections, then the start.
    void useSounds(soundfxtypes first, soundfxtypes last, bgmtypes music);
    template <class Section, class... Arguments>
    Section& addSection(const std::shared_ptr<Node>& foreground, int z, Arguments&&... arguments) {
        auto section = std::make_shared<Section>(std::forward<Arguments>(arguments)...);
        append(section, foreground, z);
        if constexpr (std::derived_from<Section, LastSection>)
            last = section.get();
        return *section;
    }
    void start();

    virtual void stageComplete(); // the boss falls

    std::vector<StageSection*> sections; // children of the stage
    int current = -1, previous = -1;
    int next = -1; // none once the last one has entered
    int path = 0;  // chosen at the fork, 0 before that
    stagestates state = stagestates::running;
    float stageTime = 0;

private:
    LastSection* last = nullptr;
    bool bossHasFallen = false;
    bgmtypes music = bgmtypes::none;
    int endingStep = 0;
    bool waitingForStep = false;
    float endingTimer = 0;

    void append(const std::shared_ptr<StageSection>& section, const std::shared_ptr<Node>& foreground, int z);
    void checkSections();
    void playStart();
    void stageExit();
    void playEnding(float dt);
    void endWithBoss();
};
