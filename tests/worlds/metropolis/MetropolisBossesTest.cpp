// The gunship and the robot.

#include "../../core/EnemyTest.h"
#include "MetropolisBoss.h"
#include "MetropolisMiniboss.h"

#include <set>

namespace {

using enum collidableareatypes;

class MetropolisBossesTest : public EnemyTest {
protected:
    void SetUp() override {
        EnemyTest::SetUp();
        batch->setPosition(0, 320); // as over the city
        ship->setPosition({60, -180});
    }
};

TEST_F(MetropolisBossesTest, TheGunshipTakesTheWeaponThatReachesTheShip) {
    const struct {
        Vec2 ship;
        int shots, orbs;                        // after the first volley
        Vec2 way;                               // of that, roughly
    } cases[] = {{{60, -180}, 1, 0, {-1, 0}},   // behind it
                 {{470, -60}, 3, 0, {0, 1}},    // before and above it
                 {{320, -60}, 0, 1, {0, 1}},    // above it
                 {{320, -310}, 0, 1, {0, -1}}}; // below it
    for (const auto& each : cases) {
        SCOPED_TRACE(each.ship.x + each.ship.y);
        MetropolisMiniboss gunship(*batch, 0);
        gunship.setEntTarget(ship.get());
        ship->setPosition(each.ship);
        gunship.setPosition({680, -180});
        play(1, [&](float dt) { gunship.tick(dt); }); // it waits until it is time
        gunship.spawn();
        live(gunship, 2.05f);
        EXPECT_EQ(areas(enemyShot) + areas(destructibleShot), 0);
        live(gunship, 0.1f);
        const auto shots = all(each.orbs > 0 ? destructibleShot : enemyShot);
        ASSERT_EQ(int(shots.size()), each.shots + each.orbs);
        const auto centreOf = [](const ImpactAreaEntry& entry) {
            return Vec2{entry.rect.x + entry.rect.width / 2, entry.rect.y + entry.rect.height / 2};
        };
        const Vec2 before = centreOf(shots[shots.size() / 2]);
        live(gunship, 0.1f);
        const Vec2 way = centreOf(all(shots[0].type)[shots.size() / 2]) - before;
        EXPECT_GT(way.x * each.way.x + way.y * each.way.y, way.length() * 0.7f);
    }
}

TEST_F(MetropolisBossesTest, TheGunshipFallsIntoTheCityAndForBeginnersOffTheScreen) {
    for (const auto difficulty : {_typeDifficulty::beginner, _typeDifficulty::hard}) {
        game.setDifficultyLevel(difficulty);
        const bool falls = difficulty == _typeDifficulty::beginner;
        MetropolisMiniboss gunship(*batch, 0);
        gunship.setPosition({680, -180});
        gunship.spawn();
        live(gunship, 1);
        EXPECT_EQ(gunship.isHit(gunship.getHealth()), hitstyle::ineffective); // it is still sliding in
        live(gunship, 3);
        const int score = game.getScore();
        gunship.isHit(gunship.getHealth() - 1);
        EXPECT_EQ(gunship.getState(), entitystates::active);
        gunship.isHit(1);
        EXPECT_GE(game.getScore(), score + 500);
        EXPECT_NEAR(live(gunship), falls ? 5 : 3, 0.2f);
        expectNear(gunship.position(), falls ? Vec2{-100, -450} : Vec2{200, -130}, 1);
    }
}

// Whatever can be hurt is hit again and again: the arms change their weapons, then fall off, and the head comes last.
TEST_F(MetropolisBossesTest, TheRobotLosesItsArmsAndThenItsHead) {
    for (const auto difficulty : {_typeDifficulty::easy, _typeDifficulty::hard}) {
        game.setDifficultyLevel(difficulty);
        MetropolisBoss robot(*batch, 0);
        robot.setEntTarget(ship.get());
        robot.spawn();
        const int score = game.getScore();
        int hits = 0, shielded = 0;
        float shieldedSince = 0, longestShield = 0, time = 0;
        std::set<const CollidableArea*> hurt;
        for (; time < 600 && robot.getState() != entitystates::dying; time += tickSeconds) {
            live(robot, tickSeconds);
            for (const ImpactAreaEntry& entry : all(enemy))
                ASSERT_EQ(entry.owner->isHit(1), hitstyle::ineffective);
            const int before = robot.getHealth();
            for (const ImpactAreaEntry& spot : all(weakPointPart)) {
                if (spot.owner == &robot) {
                    EXPECT_EQ(hurt.size(), 2u); // both arms are gone
                }
                if (spot.owner->weakPointIsHit(1) == hitstyle::effective && spot.owner != &robot)
                    hurt.insert(spot.owner);
            }
            if (robot.getHealth() < before) {
                hits += before - robot.getHealth();
                shieldedSince = time;
            }
            longestShield = std::max(longestShield, time - shieldedSince);
            shielded += robot.getHealth() == before ? 1 : 0;
        }
        EXPECT_EQ(robot.getState(), entitystates::dying);
        EXPECT_GE(hits, difficulty == _typeDifficulty::easy ? 150 : 210);
        EXPECT_GT(float(shielded) * tickSeconds, 20); // two new weapons and two falls
        EXPECT_LT(longestShield, 12);
        EXPECT_GE(game.getScore(), score + 1000);
        EXPECT_NEAR(live(robot), 6, 0.2f);
        EXPECT_FALSE(sounds.soundIsPlaying(soundfxtypes::metbosswalk));
    }
}

// It never stands still for long, whatever is left of it.
TEST_F(MetropolisBossesTest, TheRobotAttacksFromBothSides) {
    MetropolisBoss robot(*batch, 0);
    robot.setEntTarget(ship.get());
    robot.spawn();
    bool near = false, afar = false;
    int fans = 0, balls = 0, shotsBefore = 0;
    for (float time = 0; time < 120; time += tickSeconds) {
        live(robot, tickSeconds);
        near = near || robot.position().x < 381;
        afar = afar || (near && robot.position().x > 429);
        const int shots = areas(enemyShot);
        fans += shots - shotsBefore >= 3 ? 1 : 0;
        balls += shots - shotsBefore == 1 ? 1 : 0;
        shotsBefore = shots;
    }
    EXPECT_TRUE(near && afar);
    EXPECT_GT(fans, 5);
    EXPECT_GT(balls, 1);
}

}
