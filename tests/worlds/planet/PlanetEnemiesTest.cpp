// Enemies of the Planet. Most of them fly no path: they know their own way.

#include "../../core/EnemyTest.h"
#include "Enemy_ElectricBolt.h"
#include "Enemy_ElectricSphere.h"
#include "Enemy_Floater.h"
#include "Enemy_LightningBolt.h"
#include "Enemy_PairedRocks.h"
#include "Enemy_ParticleGroup.h"
#include "Enemy_PlanetGeyser.h"
#include "Enemy_SparkThrower.h"
#include "Enemy_SplittingArrow.h"

namespace {

using enum collidableareatypes;

class PlanetEnemiesTest : public EnemyTest {
protected:
    void SetUp() override {
        EnemyTest::SetUp();
        ship->setPosition({300, -200});
        batch->setPosition(0, 320); // like the sections' layers, which count from the top of the screen
    }

    // Enemies harm each other as in the game.
    void liveOn(Enemy& enemy, float seconds) {
        for (float time = 0; time < seconds - 0.01f; time += tickSeconds)
            play(tickSeconds, [&](float dt) {
                enemy.tick(dt);
                collisions.checkImpacts(collidableareatypes::enemy, harmfulToEnemies);
                collisions.checkImpacts(collidableareatypes::enemy, harmlessToEnemies);
            });
    }

    bool liveUntilItShoots(Enemy& enemy) {
        for (float time = 0; time < 30 && areas(enemyShot) == 0; time += tickSeconds)
            liveOn(enemy, tickSeconds);
        return areas(enemyShot) > 0;
    }
};

TEST_F(PlanetEnemiesTest, RocksRushAtEachOtherPairByPair) {
    Enemy_PairedRocks rocks(*batch, 0);
    for (int wave = 0; wave < 2; wave++) {
        send(rocks, {}, Enemy_PairedRocks::launch(21, 1, 1.5f, 0, 180)); // from below: 4, 3, 1, 2
        liveOn(rocks, 1);
        auto waiting = all(enemy);
        ASSERT_EQ(waiting.size(), 8u);
        // Shot down in the last moment, a rock stays down, and the other one of its pair flies on alone.
        const auto lowest = std::ranges::min_element(waiting, {}, [](const auto& entry) { return entry.rect.y; });
        const float row = lowest->rect.y;
        lowest->owner->isHit(5);
        liveOn(rocks, 1);
        const auto crossing = all(enemy);
        ASSERT_EQ(crossing.size(), 7u);
        EXPECT_EQ(std::ranges::count(crossing, row, [](const auto& entry) { return entry.rect.y; }), 1);
        EXPECT_EQ(areas(enemyShot), 0);
        liveOn(rocks, 1.5f);
        EXPECT_EQ(areas(enemy), 4);
        EXPECT_EQ(areas(enemyShot), 6); // two fans of fragments
        live(rocks);
    }
    EXPECT_EQ(rocks.getNumTimesDead(), 2);
}

// Wherever the ship goes meanwhile.
TEST_F(PlanetEnemiesTest, ASwarmMeetsWhereTheShipWas) {
    Enemy_ParticleGroup swarm(*batch, 0);
    for (const int survivors : {6, 2, 0, 1}) {
        SCOPED_TRACE(survivors);
        ship->setPosition({300, -200});
        send(swarm, {}, {});
        ship->setPosition({100, -100});
        liveOn(swarm, 3);
        const auto coming = all(destructibleShot);
        ASSERT_EQ(coming.size(), 6u);
        for (std::size_t i = 0; i < 6; i++) {
            EXPECT_NEAR((Vec2{coming[i].rect.x + 15, coming[i].rect.y - 15} - Vec2{300, 120}).length(), 50, 10);
            if (int(i) >= survivors)
                coming[i].owner->isHit(5);
        }
        liveOn(swarm, 1);
        EXPECT_EQ(areas(destructibleShot), 0);
        ASSERT_EQ(areas(enemyShot), survivors > 0 ? 1 : 0);
        if (survivors > 0) {
            const Rect core = all(enemyShot).front().rect;
            expectNear({core.x + core.width / 2, core.y + core.height / 2}, {300, 120});
            liveOn(swarm, 1);
            EXPECT_EQ(areas(enemyShot), 0);
            EXPECT_EQ(areas(destructibleShot), survivors);
        }
        EXPECT_LT(live(swarm), 6);
    }
    EXPECT_EQ(swarm.getNumTimesDead(), 4);
}

TEST_F(PlanetEnemiesTest, TheWindOnlyCatchesAnOpenFloater) {
    Enemy_Floater floater(*batch, 0);
    send(floater, {}, Enemy_Floater::rise(350, -100, 210));
    liveOn(floater, 1.7f);
    floater.applyWind(directions::right); // still a pod
    liveOn(floater, 0.15f);
    expectNear(floater.position(), {250, -90.5f}, 5);
    liveOn(floater, 1);
    const Vec2 sinking = floater.position();
    EXPECT_LT(sinking.y, -95);
    floater.applyWind(directions::left);
    liveOn(floater, 1);
    expectNear(floater.position(), sinking + Vec2{-250, 73}, 15);
    floater.applyWind(directions::right);
    EXPECT_NEAR(live(floater), 1, 0.2);

    send(floater, {}, Enemy_Floater::drop(240));
    liveOn(floater, 1.5f);
    floater.applyWind(directions::right);
    EXPECT_NEAR(live(floater), 2, 0.2);
    EXPECT_GT(floater.position().x, 700);
}

TEST_F(PlanetEnemiesTest, ABallOfLightningSplitsAlongItsAxes) {
    Enemy_LightningBolt ball(*batch, 0);
    const struct {
        directions corner;
        Vec2 across, upright; // where its halves fly
    } cases[] = {
        {directions::upRight, {-1, 0}, {0, -1}},
        {directions::downRight, {-1, 0}, {0, 1}},
        {directions::downLeft, {1, 0}, {0, 1}},
        {directions::upLeft, {1, 0}, {0, -1}},
    };
    for (const auto& expected : cases) {
        SCOPED_TRACE(int(expected.corner));
        send(ball, {}, Enemy_LightningBolt::strike(expected.corner, 240, -180));
        ASSERT_TRUE(liveUntilItShoots(ball));
        EXPECT_EQ(areas(enemy), 0);
        liveOn(ball, 0.4f);
        auto halves = all(enemyShot);
        ASSERT_EQ(halves.size(), 2u);
        std::ranges::sort(halves, {}, [](const auto& half) { return half.rect.width; });
        const auto check = [](const Rect& half, Size size, Vec2 direction) {
            EXPECT_EQ(half.size(), (Size{size.width, -size.height}));
            const Vec2 way = Vec2{half.x + half.width / 2, half.y + half.height / 2} - Vec2{240, 140};
            expectNear(way / way.length(), direction);
        };
        check(halves[0].rect, {10, 50}, expected.upright);
        check(halves[1].rect, {50, 10}, expected.across);
        live(ball);
    }

    send(ball, {}, Enemy_LightningBolt::strike(directions::upLeft, 240, -180));
    liveOn(ball, 1);
    ball.isHit(5);
    EXPECT_LT(live(ball), 0.7f);
    EXPECT_EQ(areas(enemyShot), 0);
    EXPECT_EQ(ball.getNumTimesDead(), 5);
}

TEST_F(PlanetEnemiesTest, AnArrowSpreadsItsDartsAndFliesOnEmpty) {
    Enemy_SplittingArrow arrow(*batch, 0);
    const struct {
        directions edge;
        Vec2 way;
        Size body;
    } cases[] = {
        {directions::up, {0, -1}, {21, 31}},
        {directions::right, {-1, 0}, {31, 21}},
        {directions::down, {0, 1}, {21, 31}},
        {directions::left, {1, 0}, {31, 21}},
    };
    for (const auto& expected : cases) {
        SCOPED_TRACE(int(expected.edge));
        send(arrow, {}, Enemy_SplittingArrow::from(expected.edge, 240, -180));
        EXPECT_FALSE(arrow.isOnscreen());
        ASSERT_TRUE(liveUntilItShoots(arrow));
        EXPECT_EQ(arrow.isHit(5), hitstyle::ineffective);
        const Rect body = all(enemy).front().rect;
        EXPECT_EQ(body.size(), (Size{expected.body.width, -expected.body.height}));
        expectNear(arrow.position(), {240, -180}, 6);
        liveOn(arrow, 0.5f);
        Vec2 ahead;
        for (const auto& dart : all(enemyShot))
            ahead += Vec2{dart.rect.x + dart.rect.width / 2, dart.rect.y + dart.rect.height / 2} - Vec2{240, 140};
        expectNear(ahead / ahead.length(), expected.way, 0.05f);
        live(arrow);
    }

    send(arrow, {}, Enemy_SplittingArrow::from(directions::left, 240, -180));
    liveOn(arrow, 1);
    arrow.isHit(5);
    EXPECT_LT(live(arrow), 0.6f);
    EXPECT_EQ(arrow.getNumTimesDead(), 5);
}

TEST_F(PlanetEnemiesTest, AColumnOfLightningHarmsWhoeverIsBelow) {
    Enemy_ElectricBolt emitter(*batch, 0);
    Enemy_ElectricSphere sphere(*batch, 100);
    send(emitter, {600, -40}, {});
    liveOn(emitter, 5);
    EXPECT_EQ(collisions.impactAreas().size(), 0u); // nothing can touch it
    send(sphere, {emitter.position().x, -200}, pause(3));
    for (float time = 0; time < 2; time += tickSeconds)
        play(tickSeconds, [&](float dt) {
            sphere.tick(dt);
            emitter.tick(dt);
            collisions.checkImpacts(enemy, harmfulToEnemies);
        });
    EXPECT_EQ(sphere.getNumTimesDead(), 1);
    EXPECT_EQ(emitter.getNumTimesDead(), 1);
    EXPECT_EQ(game.getScore(), 0);
}

TEST_F(PlanetEnemiesTest, ASparkHoversThenDartsAtTheShip) {
    Enemy_SparkThrower thrower(*batch, 0, directions::downLeft);
    send(thrower, {200, -100}, {});
    const auto middle = [&] {
        const Rect body = all(destructibleShot).front().rect;
        return Vec2{body.x + body.width / 2, body.y + body.height / 2};
    };
    liveOn(thrower, 1);
    const Vec2 hovering = middle();
    expectNear(hovering, Vec2{200, 220} + Vec2{-71, -71}, 1);
    liveOn(thrower, 0.3f);
    expectNear(middle(), hovering);
    liveOn(thrower, 0.5f);
    const Vec2 flown = middle() - hovering, way = ship->getCollisionPosition() - hovering;
    EXPECT_GT(flown.length(), 50);
    expectNear(flown / flown.length(), way / way.length(), 0.02f);

    all(destructibleShot).front().owner->isHit(1);
    liveOn(thrower, 0.1f);
    EXPECT_EQ(areas(destructibleShot), 0);
    EXPECT_GT(game.getScore(), 0);
}

// On the floor or under the ceiling.
TEST_F(PlanetEnemiesTest, AGeyserSpitsFansThenBlowsAJet) {
    for (const bool hangs : {false, true}) {
        SCOPED_TRACE(hangs);
        const float up = hangs ? -1 : 1;
        Enemy_PlanetGeyser geyser(*batch, 0);
        geyser.turnUpsideDown(hangs);
        send(geyser, {240, -180}, {});
        liveOn(geyser, 0.5f);
        EXPECT_EQ(areas(enemyShot), 0);
        liveOn(geyser, 0.6f);
        EXPECT_EQ(areas(enemyShot), 4);
        for (const auto& shot : all(enemyShot))
            EXPECT_GT((shot.rect.y + shot.rect.height / 2 - 140) * up, 42);
        float reach = 0;
        for (int i = 0; i < 30; i++) {
            liveOn(geyser, 0.1f);
            for (const auto& light : all(enemyShot))
                reach = std::max(reach, std::abs(light.rect.height));
        }
        EXPECT_EQ(reach, 100);
        EXPECT_EQ(geyser.isHit(100), hitstyle::ineffective);

        geyser.setPosition({240, -1000});
        EXPECT_GT(live(geyser), 3);
        EXPECT_EQ(geyser.getNumTimesDead(), 1);
    }
}

}
