#pragma once

// A section of a world played on its own, as the stage would play it: in the game's scene, with its foreground.

#include "../hud/HudTest.h"
#include "StageSection.h"

class SectionTest : public HudTest {
protected:
    SectionTest() {
        foreground->setPosition(0, 280); // the top left corner of the play area
        layer->addChild(foreground, 4);
    }

    template <class Section, class... Arguments>
    std::shared_ptr<Section> enter(Arguments&&... arguments) {
        auto section = std::make_shared<Section>(std::forward<Arguments>(arguments)...);
        layer->addChild(section);
        section->setForeground(foreground);
        section->initEnemies();
        section->setPlayerShip(ship);
        section->enter();
        return section;
    }

    // Plays it until it is there; how many seconds that took.
    float playUntil(sectionstates state, StageSection& section, const std::function<void()>& everyTick = {}) {
        float seconds = 0;
        for (; seconds < 250 && section.getState() != state; seconds += tickSeconds)
            play(tickSeconds, [&](float dt) {
                section.tick(dt);
                if (everyTick)
                    everyTick();
            });
        EXPECT_EQ(section.getState(), state);
        return seconds;
    }

    // When a section leaves, and how many enemies have come and gone once it is done.
    struct Course {
        _typeDifficulty difficulty;
        float seconds;
        int lives;
    };

    // Everybody that the scripts hold comes and goes while the ship is out of their way.
    template <class Section, class... Arguments>
    void expectCourses(std::initializer_list<Course> courses, Arguments&... arguments) {
        ship.setPosition({-1000, -180});
        for (const auto& [difficulty, seconds, lives] : courses) {
            SCOPED_TRACE(int(difficulty));
            game.setDifficultyLevel(difficulty);
            const auto section = enter<Section>(arguments...);
            const auto interfere = [&] { afterTick(*section); };
            EXPECT_NEAR(playUntil(sectionstates::exiting, *section, interfere), seconds, 0.3);
            EXPECT_LT(playUntil(sectionstates::done, *section, interfere), 8);
            EXPECT_EQ(livesLived(*section), lives);
            EXPECT_TRUE(foreground->children().empty());
        }
    }
    virtual void afterTick(StageSection&) {} // for whoever shoots or watches meanwhile

    // Its boss, the last of its enemies, comes at that second. Then, or when it begins to fight, the others have come
    // and gone so often.
    void expectBoss(StageSection& section, float seconds, int lives, float untilItFights = 0) {
        const BasicEntity& boss = *section.getEnemy(section.getNumEnemies() - 1);
        const auto tick = [&](float dt) { section.tick(dt); };
        for (float time = 0; time < 100 && boss.getState() != entitystates::active; time += tickSeconds)
            play(tickSeconds, tick);
        EXPECT_NEAR(section.getSectionTime(), seconds, 0.15);
        play(untilItFights, tick);
        EXPECT_EQ(boss.getState(), entitystates::active);
        EXPECT_EQ(livesLived(section), lives);
    }

    // How often its enemies have come and gone.
    static int livesLived(const StageSection& section) {
        int lives = 0;
        for (int i = 0; i < section.getNumEnemies(); i++)
            lives += section.getEnemy(i)->getNumTimesDead();
        return lives;
    }

    std::shared_ptr<Node> foreground = std::make_shared<Node>();
};
