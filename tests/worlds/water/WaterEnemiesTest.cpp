// Enemies of the Water world that do more than fly a path.

#include "../../core/EnemyTest.h"
#include "Enemy_BackgroundBomber.h"
#include "Enemy_Meiosis.h"
#include "Enemy_WaterHunter.h"
#include "Enemy_WaterShip.h"
#include "Enemy_WavingWasp.h"

namespace {

using enum collidableareatypes;

constexpr auto& drift = Enemy_Meiosis::drift;
constexpr auto& divide = Enemy_Meiosis::divide;

class WaterEnemiesTest : public EnemyTest {
protected:
    // The middles of all that is registered, in the batch's coordinates.
    std::vector<Vec2> places(collidableareatypes type) const {
        std::vector<Vec2> middles;
        for (const ImpactAreaEntry& entry : collisions.impactAreas())
            if (entry.type == type)
                middles.push_back(entry.rect.origin() + Vec2{entry.rect.width / 2, entry.rect.height / 2 - 280});
        return middles;
    }

    // Where the next shot stands in the tick in which it leaves.
    Vec2 nextShot(Enemy& enemy) {
        live(enemy, tickSeconds);
        const int before = areas(enemyShot);
        for (int i = 0; i < 40 && areas(enemyShot) <= before; i++)
            live(enemy, tickSeconds);
        return areas(enemyShot) > before ? places(enemyShot).back() : Vec2{};
    }
};

TEST_F(WaterEnemiesTest, HunterAndShipShootAhead) {
    for (const float x : {400.0f, 80.0f}) {
        const float ahead = x < 240 ? 1 : -1;
        Enemy_WaterHunter hunter(*batch, 0);
        send(hunter, {x, -100}, {pause(5).fire()});
        expectNear(nextShot(hunter), {x + ahead * 30.5f, -90}, 1);

        Enemy_WaterShip craft(*batch, 9);
        send(craft, {x, -100}, {pause(5).fire()});
        std::vector<float> sides;
        for (int i = 0; i < 3; i++) {
            const Vec2 shot = nextShot(craft);
            EXPECT_NEAR(shot.x, x + ahead * 18, 1);
            sides.push_back(shot.y > -100 ? 1 : -1);
        }
        EXPECT_EQ(sides[0], sides[2]);
        EXPECT_EQ(sides[0], -sides[1]);
    }
}

TEST_F(WaterEnemiesTest, AHunterOutOfAHatchLetsTheShipGetAway) {
    Enemy_WaterHunter hunter(*batch, 0);
    send(hunter, {200, -100}, {move(-200, 0)});
    live(hunter, 0.45f);
    EXPECT_EQ(areas(enemy), 0);
    live(hunter, 0.15f);
    EXPECT_EQ(areas(enemy), 1);

    Enemy_WaterHunter seenComing(*batch, 9);
    send(seenComing, {-20, -100}, {move(540, 0)});
    live(seenComing, 0.1f);
    EXPECT_EQ(areas(enemy), 1);
}

TEST_F(WaterEnemiesTest, AWaspBobsAcrossAndFallsWhenItIsShot) {
    for (const float x : {500.0f, -20.0f}) {
        const float ahead = x < 240 ? 1 : -1;
        Enemy_WavingWasp wasp(*batch, 0);
        send(wasp, {x, -200}, {Enemy_WavingWasp::height(80)});
        expectNear(wasp.position(), {x, -240});
        live(wasp, 0.55f);
        EXPECT_NEAR(wasp.position().y, -160, 5); // it rises first
        live(wasp, 0.55f);
        EXPECT_NEAR(wasp.position().y, -240, 5);
        EXPECT_EQ(areas(enemyShot), 1);
        EXPECT_GT(ahead * (wasp.position().x - x), 70);

        const Vec2 place = wasp.position();
        wasp.isHit(10);
        live(wasp, 0.55f);
        EXPECT_LT(wasp.position().y, place.y - 70);
        EXPECT_GT(ahead * (wasp.position().x - place.x), 30); // still on its way
        live(wasp);
        EXPECT_EQ(wasp.getNumTimesDead(), 1);
    }
}

TEST_F(WaterEnemiesTest, ACellLeavesOthersThatDivideAgain) {
    Enemy_Meiosis first(*batch, 0), second(*batch, 2, &first), third(*batch, 4, &second);
    const auto liveTogether = [&](float seconds) {
        for (float time = 0; time < seconds - 0.01f; time += tickSeconds)
            play(tickSeconds, [&](float dt) {
                for (Enemy* cell : {&first, &second, &third})
                    if (cell->getState() != entitystates::idle)
                        cell->tick(dt);
            });
    };
    for (int wave = 0; wave < 2; wave++) {
        send(first, {400, -20}, {drift(-0.6f, 0), divide(0.5f, 0, -1), divide(0.6f, -1, 0)});
        liveTogether(0.45f);
        EXPECT_EQ(areas(enemy), 1);
        liveTogether(0.25f);
        EXPECT_EQ(areas(enemy), 2);
        liveTogether(0.6f);
        EXPECT_EQ(areas(enemy), 3);
        expectNear({second.position().x, third.position().y}, {308, -120}, 20);
        EXPECT_LT(third.position().x, second.position().x);
        first.isHit(10);
        liveTogether(10);
        EXPECT_EQ(areas(enemy), 0);
    }
    for (const Enemy* cell : {&first, &second, &third})
        EXPECT_EQ(cell->getNumTimesDead(), 2);
    EXPECT_EQ(game.getEnemiesDown(), 2);
}

// One whose next cell still flies waits for it, and one that is shot leaves none.
TEST_F(WaterEnemiesTest, ACellDividesOnlyWhenItCan) {
    Enemy_Meiosis first(*batch, 0), second(*batch, 2, &first);
    send(second, {100, -100}, {drift(0, 0.1f)});
    send(first, {400, -200}, {drift(-0.5f, 0), divide(0.2f, 0, -1)});
    live(first, 0.5f);
    EXPECT_EQ(second.position().x, 100);
    second.isHit(10);
    live(second);
    first.isHit(10);
    live(first);
    EXPECT_EQ(second.getState(), entitystates::idle);
}

// Its cross follows the ship, stays where it has caught it, and bursts there a moment later.
TEST_F(WaterEnemiesTest, ABomberHitsWhereItsCrossCaughtTheShip) {
    Enemy_BackgroundBomber bomber(*batch, 0);
    Ship ship(*batch);
    bomber.setEntTarget(&ship);
    bomber.setStartPosition({600, -100});
    bomber.spawn();
    int bursts = 0;
    const auto isBomb = [](const auto& sprite) { return sprite->visible() && sprite->scaleY() > 1; };
    while (bomber.getState() != entitystates::idle && clock < 60) {
        ship.setPosition({240, -140 - 10 * clock / 4});
        live(bomber, tickSeconds);
        if (areas(harmfulToEnemies) == 0)
            continue;
        bursts++;
        EXPECT_EQ(areas(enemy), 0); // nobody reaches it
        expectNear(places(harmfulToEnemies).front(), ship.position(), 25);
        EXPECT_TRUE(std::ranges::any_of(batch->children(), isBomb)) << clock; // it is seen what hits
    }
    EXPECT_GT(bursts, 30);
    EXPECT_EQ(bomber.getNumTimesDead(), 1);
    EXPECT_NEAR(clock, 42, 3);
}

}
