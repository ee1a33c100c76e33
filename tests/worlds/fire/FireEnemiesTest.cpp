// Enemies of the Fire world that do more than fly a path.

#include "../../core/EnemyTest.h"
#include "Enemy_FragmentingRock.h"
#include "Enemy_Kamikaze.h"

namespace {

using enum collidableareatypes;

class FireEnemiesTest : public EnemyTest {};

TEST_F(FireEnemiesTest, ARockBurstsUnlessItIsShotInItsFall) {
    Enemy_FragmentingRock rock(*batch, 0, 3);
    const auto erupt = [&] {
        rock.resetEntity();
        rock.insertLeg(Enemy_FragmentingRock::erupt(90, 60, 320, 100));
        rock.setPosition({100, -300});
        rock.spawn();
    };
    erupt();
    live(rock, 3.35f);
    EXPECT_EQ(areas(enemy), 0); // too far away to be hit
    live(rock, 0.25f);
    EXPECT_EQ(areas(enemy), 1);
    expectNear(rock.position(), {100 + 160 + 40, -300 + 277 - 69}, 15);
    live(rock, 0.35f);
    EXPECT_EQ(areas(enemy), 0);
    EXPECT_EQ(areas(enemyShot), 3);
    EXPECT_NEAR(live(rock), 2.9, 0.15);
    EXPECT_EQ(rock.getNumTimesDead(), 1);

    erupt();
    live(rock, 3.6f);
    const int score = game.getScore();
    rock.isHit(1);
    EXPECT_EQ(rock.getState(), entitystates::active);
    rock.isHit(1);
    EXPECT_GT(game.getScore(), score);
    EXPECT_NEAR(live(rock), 0.5, 0.1);
    EXPECT_EQ(areas(enemyShot), 0);
}

TEST_F(FireEnemiesTest, AKamikazeLinesUpAndRushes) {
    struct Ship : BasicEntity {
        explicit Ship(SpriteBatch& batch) { sprite = batch.addSprite({}); }
    } ship(*batch);
    const struct {
        Vec2 from, ship, above, rush;
    } cases[] = {
        {{300, -130}, {100, -230}, {100, -130}, {0, -1}},
        {{100, -130}, {470, -30}, {455, -130}, {0.148f, 0.989f}}, // it stays on the screen
        {{200, -130}, {200, -130}, {200, -130}, {0, -1}},
    };
    for (const auto& each : cases) {
        SCOPED_TRACE(each.ship.x);
        Enemy_Kamikaze craft(*batch, 0);
        craft.setEntTarget(&ship);
        ship.setPosition(each.ship);
        send(craft, each.from, {Enemy_Kamikaze::followAndAttack(2)});
        live(craft, 2);
        expectNear(craft.position(), each.above, 1);
        ship.setPosition({0, 0}); // too late
        live(craft, 1);
        expectNear(craft.position(), each.above + each.rush * 200, 2);
        EXPECT_NEAR(live(craft), 2.7, 0.15);
    }
}

}
