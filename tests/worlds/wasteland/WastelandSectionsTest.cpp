// Everybody that the scripts of the Wasteland hold comes and goes, and the next section may enter in time.

#include "../SectionTest.h"
#include "WastelandA_Clouds.h"
#include "WastelandB_Storm.h"
#include "WastelandC1_Pyramids.h"

namespace {

class WastelandSectionsTest : public SectionTest {
protected:
    // The last ones stay until they are shot.
    void afterTick(StageSection& section) override {
        if (section.getSectionTime() < 90)
            return;
        for (int i = 0; i < section.getNumEnemies(); i++)
            if (BasicEntity& enemy = *section.getEnemy(i); enemy.getMaximumHealth() >= 60 && enemy.isValidForImpact())
                enemy.isHit(1000);
    }
};

TEST_F(WastelandSectionsTest, Clouds) {
    expectCourses<WastelandA_Clouds>({{_typeDifficulty::beginner, 33.3f, 20},
                                      {_typeDifficulty::easy, 40, 30},
                                      {_typeDifficulty::normal, 60, 41},
                                      {_typeDifficulty::hard, 65.9f, 58}});
}

TEST_F(WastelandSectionsTest, Storm) {
    expectCourses<WastelandB_Storm>(
        {{_typeDifficulty::easy, 73.5f, 27}, {_typeDifficulty::normal, 82.5f, 35}, {_typeDifficulty::hard, 83, 37}});
}

TEST_F(WastelandSectionsTest, AShipIsSafeWhileTheMountainHidesIt) {
    game.setDifficultyLevel(_typeDifficulty::normal);
    ship.setPosition({110, -180});
    const auto storm = enter<WastelandB_Storm>();
    playUntil(sectionstates::exiting, *storm);
    const auto tick = [&](float dt) {
        storm->tick(dt);
        ship.tick(dt);
    };
    play(2, tick);
    ship.isHit(shiphit::destroy);
    EXPECT_EQ(ship.getState(), entitystates::active);
    play(1.5f, tick);
    ship.isHit(shiphit::destroy);
    EXPECT_EQ(ship.getState(), entitystates::dying);
}

TEST_F(WastelandSectionsTest, Pyramids) {
    expectCourses<WastelandC1_Pyramids>({{_typeDifficulty::beginner, 46, 27},
                                         {_typeDifficulty::easy, 93, 43},
                                         {_typeDifficulty::normal, 93, 52},
                                         {_typeDifficulty::hard, 93, 40}});
}

}
