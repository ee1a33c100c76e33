// Those who live in river and lake and do more than fly a path.

#include "../../core/EnemyTest.h"
#include "Enemy_EggsDragonfly.h"
#include "Enemy_MorphJetski.h"
#include "Enemy_WaterGeyser.h"

namespace {

using enum collidableareatypes;

class WaterCreaturesTest : public EnemyTest {
protected:
    // The one that was registered last in this tick.
    CollidableArea& lastOwner() const { return *collisions.impactAreas().back().owner; }
    Vec2 lastCentre() const {
        const Rect rect = collisions.impactAreas().back().rect;
        return {rect.x + rect.width / 2, rect.y + rect.height / 2};
    }
};

TEST_F(WaterCreaturesTest, ADragonflyLaysEggsAndLarvaeRushAtTheShip) {
    Enemy_EggsDragonfly dragonfly(*batch, 0);
    for (int wave = 0; wave < 2; wave++) {
        ship->setPosition({400, -250});
        send(dragonfly, {100, -100}, pause(1).fire());
        live(dragonfly, 1.1f);
        EXPECT_EQ(areas(enemy), 3); // it has just left
        live(dragonfly, 2.2f);
        const Vec2 egg = lastCentre();
        expectNear(egg, {100 - 50 * 2.5f, 180}, 12); // drifted to the left, and creeps out
        live(dragonfly, 1.3f);
        const Vec2 way = lastCentre() - egg, toShip = ship->getCollisionPosition() - egg;
        EXPECT_NEAR(angleOf(way), angleOf(toShip), 3);
        EXPECT_EQ(dragonfly.getState(), entitystates::dead); // waits for them
        EXPECT_NEAR(live(dragonfly), 1.5, 0.6);
        EXPECT_EQ(dragonfly.getNumTimesDead(), wave + 1);
    }
}

TEST_F(WaterCreaturesTest, EggsAndLarvaeCanBeShot) {
    Enemy_EggsDragonfly dragonfly(*batch, 0);
    for (const float age : {0.5f, 2.8f, 3.5f}) { // an egg, one that hatches, a larva
        ship->setPosition({20, -250});
        send(dragonfly, {300, -100}, pause(0.4f).fire());
        live(dragonfly, 0.4f + age);
        ASSERT_EQ(areas(enemy), 1);
        const int score = game.getScore(), down = game.getEnemiesDown();
        lastOwner().isHit(2);
        EXPECT_EQ(game.getScore(), score);
        lastOwner().isHit(2);
        EXPECT_GT(game.getScore(), score);
        EXPECT_EQ(game.getEnemiesDown(), down); // is none of the stage's enemies
        live(dragonfly, 0.1f);
        EXPECT_EQ(areas(enemy), 0);
        EXPECT_LT(live(dragonfly), 0.6f);
    }
}

TEST_F(WaterCreaturesTest, ADragonflyHasTenEggsAndLaysNoneOutOfSight) {
    Enemy_EggsDragonfly dragonfly(*batch, 0);
    send(dragonfly, {300, -39}, pause(1).fire());
    live(dragonfly, 0.9f);
    EXPECT_EQ(areas(enemy), 1);
    live(dragonfly);
    send(dragonfly, {300, -100}, pause(1).fire());
    dragonfly.insertLeg(pause(2.4f).fire());
    int most = 0;
    while (dragonfly.getState() != entitystates::idle && clock < 60) {
        live(dragonfly, tickSeconds);
        most = std::max(most, areas(enemy));
    }
    EXPECT_EQ(dragonfly.getState(), entitystates::idle);
    EXPECT_EQ(most, 1 + 10);
}

TEST_F(WaterCreaturesTest, AGeyserBubblesThenBurstsOnItsWay) {
    Enemy_WaterGeyser geyser(*batch, 0);
    for (int wave = 0; wave < 2; wave++) {
        send(geyser, {500, -140}, Enemy_WaterGeyser::bubble(0.5f));
        live(geyser, 0.65f);
        EXPECT_EQ(areas(enemy), 0);
        live(geyser, 0.2f);
        ASSERT_EQ(areas(enemy), 1);
        const Rect jet = collisions.impactAreas().back().rect;
        EXPECT_NEAR(jet.width, 1.5f * 45, 0.1);
        expectNear(lastCentre(), {500 - 0.85f / 0.003f, 140}, 8);
        EXPECT_EQ(geyser.isHit(100), hitstyle::nothing);
        EXPECT_NEAR(live(geyser), 5.75 * 0.3 - 0.85, 0.15);
        EXPECT_EQ(geyser.getNumTimesDead(), wave + 1);
    }
}

TEST_F(WaterCreaturesTest, AJetskiCanOnlyBeHurtWhileItFights) {
    for (const bool fromLeft : {true, false}) {
        const float start = fromLeft ? -40 : 520, ride = fromLeft ? 250 : 230, perch = fromLeft ? 429 : 50;
        Enemy_MorphJetski jetski(*batch, 0);
        const Leg leg = Enemy_MorphJetski::entry(ride, perch, -50, 3, 0.5f);
        send(jetski, {start, -190}, leg);
        live(jetski, 2);
        expectNear(jetski.position(), {ride, -190}, 8);
        EXPECT_EQ(areas(enemy), 0); // the ship flies over it
        EXPECT_EQ(jetski.isHit(5), hitstyle::ineffective);

        live(jetski, 2.5f);
        EXPECT_EQ(areas(enemy), 1);
        ASSERT_GT(areas(enemyShot), 0);
        EXPECT_EQ(lastCentre().x < jetski.position().x, fromLeft);
        EXPECT_EQ(jetski.isHit(5), hitstyle::effective);
        live(jetski, 1.5f);
        EXPECT_LT(jetski.position().y, -80);

        live(jetski, 1.5f); // folded to a ball
        EXPECT_EQ(jetski.isHit(100), hitstyle::ineffective);
        EXPECT_EQ(areas(enemy), 1);
        EXPECT_NEAR(live(jetski), 2.9, 0.2);
        EXPECT_EQ(jetski.position().x < 240, fromLeft);
        EXPECT_EQ(game.getEnemiesDown(), 0);

        send(jetski, {start, -190}, leg);
        live(jetski, 5);
        jetski.isHit(100);
        EXPECT_EQ(game.getEnemiesDown(), 1);
        live(jetski);
        EXPECT_EQ(jetski.getNumTimesDead(), 2);
        game.reset();
    }
}

}
