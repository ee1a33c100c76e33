// Everybody that the scripts of the Wasteland hold comes and goes, and the next section may enter in time.

#include "../SectionTest.h"
#include "WastelandA_Clouds.h"
#include "WastelandB_Storm.h"
#include "WastelandC1_Pyramids.h"

namespace {

class WastelandSectionsTest : public SectionTest {
protected:
    struct Course {
        _typeDifficulty difficulty;
        float seconds;
        int lives;
    };

    static void shootBosses(const StageSection& section) {
        for (int i = 0; i < section.getNumEnemies(); i++)
            if (BasicEntity& enemy = *section.getEnemy(i); enemy.getMaximumHealth() >= 60 && enemy.isValidForImpact())
                enemy.isHit(1000);
    }

    template <class Section>
    void expectCourse(std::initializer_list<Course> courses) {
        ship.setPosition({-1000, -180}); // out of everybody's way
        for (const auto& [difficulty, seconds, lives] : courses) {
            SCOPED_TRACE(int(difficulty));
            game.setDifficultyLevel(difficulty);
            const auto section = enter<Section>();
            float left = 0, time = 0;
            for (; time < 200 && section->getState() != sectionstates::done; time += tickSeconds) {
                play(tickSeconds, [&](float dt) { section->tick(dt); });
                if (time > 90)
                    shootBosses(*section);
                if (left == 0 && section->getState() == sectionstates::exiting)
                    left = time;
            }
            EXPECT_NEAR(left, seconds, 1.7);
            EXPECT_LT(time - left, 6);
            EXPECT_EQ(livesLived(*section), lives);
        }
    }
};

TEST_F(WastelandSectionsTest, Clouds) {
    expectCourse<WastelandA_Clouds>({{_typeDifficulty::beginner, 33, 20},
                                     {_typeDifficulty::easy, 40, 30},
                                     {_typeDifficulty::normal, 60, 41},
                                     {_typeDifficulty::hard, 65, 58}});
}

TEST_F(WastelandSectionsTest, Storm) {
    expectCourse<WastelandB_Storm>(
        {{_typeDifficulty::easy, 73.5f, 27}, {_typeDifficulty::normal, 82.5f, 35}, {_typeDifficulty::hard, 83, 37}});
}

TEST_F(WastelandSectionsTest, Pyramids) {
    expectCourse<WastelandC1_Pyramids>({{_typeDifficulty::beginner, 46, 27},
                                        {_typeDifficulty::easy, 93, 43},
                                        {_typeDifficulty::normal, 93, 52},
                                        {_typeDifficulty::hard, 93, 40}});
}

}
