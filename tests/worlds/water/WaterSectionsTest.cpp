// Everybody that the scripts over the sea hold comes and goes, and the next section may enter in time.

#include "../SectionTest.h"
#include "WaterA_Battleship.h"
#include "WaterA_Beginner_Sea.h"
#include "WaterB1_MeteorRain.h"
#include "WaterB2_Tsunami.h"

namespace {

class WaterSectionsTest : public SectionTest {
protected:
    struct Course {
        _typeDifficulty difficulty;
        float seconds;
        int lives;
    };

    // Whoever has a life bar is shot at once.
    void shootBoss() {
        const auto areas = collisions.impactAreas();
        if (ui->lifeBarIsActive())
            for (const ImpactAreaEntry& entry : areas)
                if (entry.type == collidableareatypes::weakPointPart)
                    entry.owner->weakPointIsHit(1000);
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
                shootBoss();
                if (left == 0 && section->getState() == sectionstates::exiting)
                    left = time;
            }
            EXPECT_NEAR(left, seconds, 0.3);
            EXPECT_LT(time - left, 6);
            EXPECT_EQ(livesLived(*section), lives);
        }
    }
};

TEST_F(WaterSectionsTest, Battleship) {
    expectCourse<WaterA_Battleship>({{_typeDifficulty::easy, 155.5f, 27},
                                     {_typeDifficulty::normal, 145.5f, 29},
                                     {_typeDifficulty::hard, 133.5f, 28}});
}

TEST_F(WaterSectionsTest, BeginnersSea) {
    expectCourse<WaterA_Beginner_Sea>({{_typeDifficulty::beginner, 41.7f, 21}});
}

TEST_F(WaterSectionsTest, MeteorRain) {
    expectCourse<WaterB1_MeteorRain>(
        {{_typeDifficulty::easy, 52, 12}, {_typeDifficulty::normal, 77, 25}, {_typeDifficulty::hard, 77, 26}});
}

TEST_F(WaterSectionsTest, Tsunami) {
    expectCourse<WaterB2_Tsunami>(
        {{_typeDifficulty::easy, 36.7f, 20}, {_typeDifficulty::normal, 46.2f, 31}, {_typeDifficulty::hard, 48.7f, 42}});
}

}
