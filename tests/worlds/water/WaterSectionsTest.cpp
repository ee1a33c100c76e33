// Everybody that the scripts over the sea hold comes and goes, and the next section may enter in time.

#include "../SectionTest.h"
#include "WaterA_Battleship.h"
#include "WaterA_Beginner_Sea.h"
#include "WaterB1_MeteorRain.h"
#include "WaterB2_Tsunami.h"

namespace {

class WaterSectionsTest : public SectionTest {
protected:
    // Whoever has a life bar is shot at once.
    void afterTick(StageSection&) override {
        const auto areas = collisions.impactAreas();
        if (ui->lifeBarIsActive())
            for (const ImpactAreaEntry& entry : areas)
                if (entry.type == collidableareatypes::weakPointPart)
                    entry.owner->weakPointIsHit(1000);
    }
};

TEST_F(WaterSectionsTest, Battleship) {
    expectCourses<WaterA_Battleship>({{_typeDifficulty::easy, 155.5f, 27},
                                      {_typeDifficulty::normal, 145.5f, 29},
                                      {_typeDifficulty::hard, 133.5f, 28}});
}

TEST_F(WaterSectionsTest, TheShipIsSafeWhileTheBattleshipsExplosionHidesIt) {
    game.setDifficultyLevel(_typeDifficulty::hard);
    const auto section = enter<WaterA_Battleship>();
    playUntil(sectionstates::exiting, *section, [&] { afterTick(*section); });
    ship.isHit(shiphit::destroy);
    EXPECT_EQ(ship.getState(), entitystates::active);
}

TEST_F(WaterSectionsTest, BeginnersSea) {
    expectCourses<WaterA_Beginner_Sea>({{_typeDifficulty::beginner, 41.7f, 21}});
}

TEST_F(WaterSectionsTest, MeteorRain) {
    expectCourses<WaterB1_MeteorRain>(
        {{_typeDifficulty::easy, 52, 12}, {_typeDifficulty::normal, 77, 25}, {_typeDifficulty::hard, 77, 26}});
}

TEST_F(WaterSectionsTest, AMeteorIsSolidOnceItIsSeenWhole) {
    game.setDifficultyLevel(_typeDifficulty::easy);
    const auto section = enter<WaterB1_MeteorRain>();
    int meteors = 0;
    playUntil(sectionstates::exiting, *section, [&] {
        for (const ImpactAreaEntry& entry : collisions.impactAreas())
            if (entry.type == collidableareatypes::background) {
                meteors++;
                ASSERT_LE(entry.rect.y, 280); // its upper edge
            }
    });
    EXPECT_GT(meteors, 0);
}

TEST_F(WaterSectionsTest, Tsunami) {
    expectCourses<WaterB2_Tsunami>(
        {{_typeDifficulty::easy, 36.7f, 20}, {_typeDifficulty::normal, 46.2f, 31}, {_typeDifficulty::hard, 48.7f, 42}});
}

}
