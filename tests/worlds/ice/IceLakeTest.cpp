// The frozen lake, and the walker at its end.

#include "../../core/EnemyTest.h"
#include "../SectionTest.h"
#include "IceBoss.h"
#include "IceC_Beginner_IcyLake.h"
#include "IceD_IcyLake.h"

#include <set>

namespace {

using enum collidableareatypes;
using enum _typeDifficulty;
using IceLakeTest = SectionTest;

TEST_F(IceLakeTest, EverybodyGoesBeforeTheBossFights) {
    const Course cases[] = {{beginner, 31, 16}, {easy, 57, 22}, {normal, 52, 22}, {hard, 55, 25}};
    for (const auto& [difficulty, seconds, lives] : cases) {
        SCOPED_TRACE(int(difficulty));
        game.setDifficultyLevel(difficulty);
        std::shared_ptr<StageSection> lake;
        if (difficulty == beginner)
            lake = enter<IceC_Beginner_IcyLake>();
        else
            lake = enter<IceD_IcyLake>();
        expectBoss(*lake, seconds, lives, 10);
        lake->removeFromParent();
    }
}

class IceBossTest : public EnemyTest {
protected:
    void SetUp() override {
        EnemyTest::SetUp();
        ship->setPosition({100, -200});
        boss = std::make_unique<IceBoss>(*batch, 0);
        boss->setEntTarget(ship.get());
        boss->spawn();
        live(*boss, 5.5f);
    }

    // Hits every lamp that is seen; returns how many of them took it.
    int hitLamps() {
        int taken = 0;
        for (const ImpactAreaEntry& entry : std::vector(collisions.impactAreas()))
            if (entry.type == weakPointPart && entry.owner->weakPointIsHit(1) == hitstyle::effective) {
                lamps.insert(entry.owner);
                taken++;
            }
        return taken;
    }

    std::set<const CollidableArea*> lamps; // that took a hit
    std::unique_ptr<IceBoss> boss;
};

// Every attack comes again and again, and each one ends.
TEST_F(IceBossTest, StingsShootsAndPlaysByTurns) {
    int games = 0, lasers = 0, stings = 0;
    bool expectingBall = false, playing = false, shooting = false, stinging = false;
    for (float time = 0; time < 300; time += tickSeconds) {
        live(*boss, tickSeconds);
        bool across = false;
        int bolts = 0;
        for (const auto& [owner, type, rect, shape] : collisions.impactAreas()) {
            const Vec2 middle{rect.x + rect.width / 2, rect.y + rect.height / 2};
            across = across || (type == enemy && std::abs(middle.x - 240) < 40);
            bolts += type == enemyShot && rect.width > 45;
            if (type == enemyShot && rect.width < 45) { // the ball stays in its court
                EXPECT_TRUE(rect.x > 30 && rect.x + rect.width < 450) << rect.x;
                EXPECT_TRUE(rect.y + rect.height > 12 && rect.y < 268) << rect.y;
            }
        }
        EXPECT_TRUE(!expectingBall || areas(background) > 0); // a court that only flickers kills nobody
        expectingBall = areas(background) > 0 && areas(enemyShot) == 0;
        games += !playing && areas(background) > 0 && areas(enemyShot) == 1;
        playing = playing ? areas(background) > 0 : areas(enemyShot) == 1 && areas(background) > 0;
        lasers += !shooting && bolts > 0;
        shooting = bolts > 0;
        stings += !stinging && across;
        stinging = across;
    }
    EXPECT_GE(games, 4);
    EXPECT_GE(lasers, 4);
    EXPECT_GE(stings, 10);
    EXPECT_EQ(boss->getHealth(), 110);
}

TEST_F(IceBossTest, GrowsItsArmsAnewBeforeItFalls) {
    EXPECT_EQ(boss->getHealth(), 110);
    const auto fightUntil = [&](int health) {
        for (float time = 0; time < 300 && boss->getHealth() > health; time += tickSeconds) {
            live(*boss, tickSeconds);
            hitLamps();
        }
        EXPECT_EQ(boss->getHealth(), health);
    };
    fightUntil(60); // its front lamps go out before all is gone
    EXPECT_EQ(lamps.size(), 2u);
    live(*boss, 3);
    EXPECT_EQ(hitLamps(), 0);
    fightUntil(0);
    EXPECT_EQ(lamps.size(), 4u);
    live(*boss, tickSeconds);
    EXPECT_EQ(boss->getState(), entitystates::dying);
    for (const CollidableArea* lamp : lamps)
        EXPECT_FALSE(lamp->isValidForImpact()); // homing shots leave it alone
    EXPECT_NEAR(live(*boss), 6, 0.3);
    EXPECT_EQ(game.getEnemiesDown(), 1);
}

}
