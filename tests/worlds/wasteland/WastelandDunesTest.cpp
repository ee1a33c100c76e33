// The end of the Wasteland: its dunes, and the robot that waits there.

#include "../../core/EnemyTest.h"
#include "../SectionTest.h"
#include "WastelandB_Storm.h"
#include "WastelandBoss.h"
#include "WastelandC_Beginner_Dunes.h"
#include "WastelandD_Dunes.h"

#include <set>

namespace {

using enum collidableareatypes;
using WastelandDunesTest = SectionTest;

// Everything that the scripts hold comes and goes. Only then the boss comes.
TEST_F(WastelandDunesTest, TheBossOfTheDunesWaitsUntilItIsAlone) {
    const Course cases[] = {
        {_typeDifficulty::beginner, 33, 21}, // the last missile is on its way
        {_typeDifficulty::easy, 50.7f, 28},
        {_typeDifficulty::normal, 52.2f, 27},
        {_typeDifficulty::hard, 59.7f, 30},
    };
    ship.setPosition({-1000, -180}); // out of everybody's way
    for (const auto& [difficulty, seconds, lives] : cases) {
        SCOPED_TRACE(int(difficulty));
        game.setDifficultyLevel(difficulty);
        const WastelandB_Storm storm;
        std::shared_ptr<StageSection> dunes;
        if (difficulty == _typeDifficulty::beginner)
            dunes = enter<WastelandC_Beginner_Dunes>();
        else
            dunes = enter<WastelandD_Dunes>(storm);
        expectBoss(*dunes, seconds, lives);
    }
}

class WastelandBossTest : public EnemyTest {
protected:
    void SetUp() override {
        EnemyTest::SetUp();
        ship->setPosition({100, -150});
        boss = std::make_unique<WastelandBoss>(*batch, 0);
        boss->setEntTarget(ship.get());
        boss->setStartPosition({350, 110});
        boss->spawn();
    }

    std::unique_ptr<WastelandBoss> boss;
};

TEST_F(WastelandBossTest, ItIsHurtInBothFormsAndNotBetweenThem) {
    live(*boss, 5.3f);
    EXPECT_EQ(areas(weakPointPart), 0); // still unfolding its scythe
    expectNear(boss->position(), {350, -160}, 1);
    live(*boss, 0.4f);
    EXPECT_EQ(areas(weakPointPart), 16);

    boss->weakPointIsHit(49);
    live(*boss, 0.1f);
    EXPECT_GT(areas(weakPointPart), 0);
    boss->weakPointIsHit(1);
    float armoured = 0;
    for (; armoured < 30 && (armoured == 0 || areas(weakPointPart) == 0); armoured += tickSeconds)
        live(*boss, tickSeconds);
    EXPECT_GT(armoured, 6.7f); // at least as long as it morphs
    EXPECT_LT(armoured, 20);
    EXPECT_EQ(areas(weakPointPart), 1);
    EXPECT_FALSE(sounds.soundIsPlaying(soundfxtypes::wastebossmorph));

    boss->weakPointIsHit(50);
    live(*boss, 0.1f);
    EXPECT_EQ(boss->getState(), entitystates::dying);
    EXPECT_NEAR(live(*boss), 0.3 * 12.52 + 2, 0.3);
    EXPECT_FALSE(sounds.soundIsPlaying(soundfxtypes::wastebossmorph));
}

// Whatever it chooses, it stays on the screen, and every weapon has its turn.
TEST_F(WastelandBossTest, ItLeapsAndRushesWithoutEverLeavingTheScreen) {
    std::set<float> shotWidths;
    float least = 480, most = 0;
    live(*boss, 6);
    for (int i = 0; i < 120 / tickSeconds; i++) {
        live(*boss, tickSeconds);
        least = std::min(least, boss->position().x), most = std::max(most, boss->position().x);
        EXPECT_LE(boss->position().y, 0);
        EXPECT_GE(boss->position().y, -165);
        for (const ImpactAreaEntry& entry : collisions.impactAreas())
            if (entry.type == enemyShot)
                shotWidths.insert(entry.rect.width);
    }
    EXPECT_GE(least, 20);
    EXPECT_LE(most, 460);
    EXPECT_GE(shotWidths.size(), 2u); // sparks and fan are alike, the crescent is not
}

}
