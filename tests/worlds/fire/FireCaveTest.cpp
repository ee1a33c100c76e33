// The fire caves, what lives there, and their guard.

#include "../../core/EnemyTest.h"
#include "../SectionTest.h"
#include "FireBC2D2_FireCave.h"
#include "FireB_Beginner_FireCave.h"
#include "FireCaveDrill.h"
#include "FireCaveGeyser.h"
#include "FireMiniboss.h"
#include "FirePillar.h"

namespace {

using enum collidableareatypes;

class FireCaveTest : public SectionTest {};

// Everybody on the way that the player chooses is met once, and nobody on the other one.
TEST_F(FireCaveTest, TheWayForksBehindTheGuard) {
    const struct {
        _typeDifficulty difficulty;
        int path, lives;
        float tunnelHeat;
    } cases[] = {
        {_typeDifficulty::easy, 1, 19, 0},   {_typeDifficulty::easy, 2, 50, 0.6f},
        {_typeDifficulty::normal, 1, 19, 0}, {_typeDifficulty::normal, 2, 54, 0.6f},
        {_typeDifficulty::hard, 1, 22, 0},   {_typeDifficulty::hard, 2, 61, 0.75f},
    };
    for (const auto& [difficulty, path, lives, tunnelHeat] : cases) {
        SCOPED_TRACE(testing::Message() << "difficulty " << int(difficulty) << ", path " << path);
        game.setDifficultyLevel(difficulty);
        ship.setPosition({400, path == 1 ? -100.0f : -280.0f});
        auto cave = enter<FireBC2D2_FireCave>();
        auto& guard = dynamic_cast<FireMiniboss&>(*cave->getEnemy(cave->getNumEnemies() - 1));
        float heat = 0;
        for (float seconds = 0; seconds < 250 && cave->getState() != sectionstates::done; seconds += tickSeconds) {
            const float frozenAt = cave->getSectionTime();
            play(tickSeconds, [&](float dt) { cave->tick(dt); });
            if (guard.getState() == entitystates::active) {
                EXPECT_EQ(cave->getPath(), 0);
                EXPECT_EQ(cave->getSectionTime(), frozenAt);
                guard.weakPointIsHit(1000);
            }
            heat = std::max(heat, game.getStageTemperature());
        }
        EXPECT_EQ(cave->getState(), sectionstates::done);
        EXPECT_EQ(cave->getPath(), path);
        EXPECT_EQ(livesLived(*cave), lives);
        EXPECT_FLOAT_EQ(heat, path == 2 ? tunnelHeat : 0.4f);
        EXPECT_FALSE(foreground->visible());
        EXPECT_TRUE(foreground->children().empty());
    }
}

TEST_F(FireCaveTest, ALostShipComesBackAboveTheFlood) {
    ship.setPosition({400, -280});
    ship.setVisible(true);
    auto cave = enter<FireBC2D2_FireCave>();
    auto& guard = dynamic_cast<FireMiniboss&>(*cave->getEnemy(cave->getNumEnemies() - 1));
    const auto flooded = [&] { // up to the middle of the screen
        return std::ranges::any_of(collisions.impactAreas(), [](const ImpactAreaEntry& entry) {
            return entry.type == enemyShot && entry.rect.width > 480 && entry.rect.y > 135;
        });
    };
    for (int seconds = 0; seconds < 200 && !flooded(); seconds++) {
        play(1, [&](float dt) { cave->tick(dt); });
        if (guard.getState() == entitystates::active)
            guard.weakPointIsHit(1000);
    }
    ASSERT_TRUE(flooded());
    const int lives = game.getLives();
    ship.dieWithStyle(_typeDeath::destroyed);
    play(5, [&](float dt) {
        cave->tick(dt);
        ship.tick(dt);
        collisions.checkImpacts(playerShip, enemyShot);
    });
    EXPECT_EQ(game.getLives(), lives - 1);
    EXPECT_NEAR(ship.getCollisionPosition().y, 166, 1);
}

// It fills the cave up to the ceiling: were it still there at the left edge, a ship behind it had nowhere to go.
TEST_F(FireCaveTest, AShipCanWaitForTheFirstPillarToSink) {
    for (const auto difficulty : {_typeDifficulty::easy, _typeDifficulty::normal}) {
        game.setDifficultyLevel(difficulty);
        auto cave = enter<FireBC2D2_FireCave>();
        const FirePillar* pillar = nullptr;
        for (int i = 0; !pillar; i++)
            pillar = dynamic_cast<const FirePillar*>(cave->getEnemy(i));
        float nearest = 480;
        for (float seconds = 0; seconds < 40 && pillar->getNumTimesDead() == 0; seconds += tickSeconds) {
            play(tickSeconds, [&](float dt) { cave->tick(dt); });
            if (pillar->getState() == entitystates::active && pillar->entSize().height > 20)
                nearest = std::min(nearest, pillar->getCollisionPosition().x - pillar->entSize().width / 2);
        }
        EXPECT_GT(nearest, 60) << int(difficulty);
        EXPECT_LT(nearest, 200) << int(difficulty);
    }
}

TEST_F(FireCaveTest, BeginnersFlyStraightThrough) {
    game.setDifficultyLevel(_typeDifficulty::beginner);
    auto cave = enter<FireB_Beginner_FireCave>();
    const Rect shipInTheMiddle{80, 150, 54, -22};
    float seconds = 0, left = 0;
    for (; seconds < 40 && cave->getState() != sectionstates::done; seconds += tickSeconds) {
        play(tickSeconds, [&](float dt) { cave->tick(dt); });
        EXPECT_FALSE(collisions.impactBackground(shipInTheMiddle));
        if (seconds > 6 && seconds < 20) {
            EXPECT_TRUE(collisions.impactBackground({80, 280 - 20, 54, -22}));
            EXPECT_TRUE(collisions.impactBackground({80, 30, 54, -22}));
        }
        if (left == 0 && cave->getState() == sectionstates::exiting)
            left = seconds;
    }
    EXPECT_NEAR(left, (479 + 2496) / 125.0f, 0.2);
    EXPECT_NEAR(seconds, 3690 / 125.0f + 1, 0.2);
    EXPECT_EQ(livesLived(*cave), 9);
}

class FireHazardsTest : public EnemyTest {
protected:
    // What kills the ship in this tick, as one box: left, bottom, width and height in the play field.
    Rect danger() const {
        Vec2 low{1000, 1000}, high{-1000, -1000};
        for (const ImpactAreaEntry& entry : collisions.impactAreas())
            for (const Vec2 corner :
                 {entry.rect.origin(), entry.rect.origin() + Vec2{entry.rect.width, entry.rect.height}}) {
                low = {std::min(low.x, corner.x), std::min(low.y, corner.y)};
                high = {std::max(high.x, corner.x), std::max(high.y, corner.y)};
            }
        return high.x < low.x ? Rect{} : Rect{low.x, low.y, high.x - low.x, high.y - low.y};
    }
};

TEST_F(FireHazardsTest, AGeyserBurnsOnlyWhereItSpouts) {
    FireCaveGeyser geyser(*batch, 0);
    geyser.setPosition({200, -280 + 50});
    geyser.config(90, 1, 0.5f);
    geyser.spawn();
    live(geyser, 0.5f);
    EXPECT_TRUE(danger().empty());
    live(geyser, 0.5f);
    EXPECT_EQ(geyser.isHit(100), hitstyle::nothing);
    EXPECT_NEAR(danger().x, 192, 1);
    EXPECT_NEAR(danger().width, 16, 1);
    EXPECT_NEAR(danger().y, 50, 1);
    EXPECT_NEAR(danger().height, 102, 5);
    live(geyser, 1.2f);
    EXPECT_TRUE(danger().empty());
    live(geyser, 0.8f);
    EXPECT_FALSE(danger().empty()); // again
}

TEST_F(FireHazardsTest, APillarRisesWithinItsInterval) {
    FirePillar pillar(*batch, 0);
    pillar.setMaxHeight(200);
    pillar.insertAttackInterval({FirePillar::AttackInterval::Axis::x, 100, 100});
    const auto standAt = [&](float x) { pillar.entSprite()->setPosition(x, pillar.position().y); };
    pillar.setPosition({300, -260});
    pillar.spawn();
    const struct { float x, height; } steps[] = {{300, 0}, {150, 200}, {60, 0}, {150, 200}};
    for (const auto& [x, height] : steps) {
        standAt(x);
        live(pillar, 1);
        if (x == 300)
            continue; // it has not risen yet
        EXPECT_NEAR(danger().height, height, 1) << x;
        EXPECT_NEAR(danger().y, 20, 1) << x;
        EXPECT_EQ(pillar.entSprite()->visible(), height > 0) << x;
    }
    EXPECT_EQ(pillar.isHit(100), hitstyle::ineffective);
}

TEST_F(FireHazardsTest, ADrillCrossesUnlessItIsShotDown) {
    const struct {
        _typeDifficulty difficulty;
        int hits;
        float seconds;
    } cases[] = {
        {_typeDifficulty::beginner, 2, 2.9f}, {_typeDifficulty::easy, 3, 3.5f}, {_typeDifficulty::hard, 2, 2.9f}};
    for (const auto& [difficulty, hits, seconds] : cases) {
        SCOPED_TRACE(int(difficulty));
        game.setDifficultyLevel(difficulty);
        for (const bool shot : {false, true}) {
            FireCaveDrill drill(*batch, 0);
            drill.config({200, -250}, {200, -50});
            drill.insertAttackInterval(FireCaveDrill::acrossTheScreen);
            drill.spawn();
            if (shot) {
                live(drill, 1);
                for (int i = 1; i <= hits; i++) {
                    EXPECT_EQ(drill.getState(), entitystates::active);
                    drill.isHit(1);
                }
                EXPECT_EQ(drill.getState(), entitystates::dying);
            } else {
                EXPECT_NEAR(live(drill), seconds, 0.3);
            }
        }
    }
}

class FireMinibossTest : public FireHazardsTest {};

TEST_F(FireMinibossTest, OnlyItsCoreCanBeHurtAndOnlyWhileItIsOut) {
    FireMiniboss guard(*batch, 0);
    guard.setStartPosition({600, -140});
    guard.insertLeg(move(0, 10));
    guard.insertLeg(move(0, -10));
    guard.spawn();
    const struct {
        const char* what;
        float time;
        bool coreOut;
        int shots;
        Vec2 heights; // between which they fly
    } moments[] = {
        {"gliding in", 1.5f, false, 0, {}},
        {"charging", 3.5f, true, 0, {}},
        {"the lower gun has fired", 4.6f, true, 1, {80, 130}},
        {"then the upper one", 5.8f, true, 1, {150, 200}},
        {"the nozzle comes out", 6.85f, false, 0, {}},
        {"the flame burns", 10, false, 8, {60, 220}},
        {"the nozzle goes in", 12.6f, false, 0, {}},
        {"and all over again", 13.5f, true, 0, {}},
    };
    float time = 0;
    for (const auto& [what, at, coreOut, shots, heights] : moments) {
        SCOPED_TRACE(what);
        live(guard, at - time);
        time = at;
        EXPECT_EQ(guard.isHit(1), hitstyle::ineffective);
        EXPECT_EQ(areas(weakPointPart), coreOut ? 1 : 0);
        EXPECT_EQ(guard.isLockable(), coreOut);
        EXPECT_EQ(areas(enemyShot), shots);
        for (const ImpactAreaEntry& entry : collisions.impactAreas())
            if (entry.type == enemyShot) {
                EXPECT_GT(entry.rect.y + entry.rect.height, heights.x);
                EXPECT_LT(entry.rect.y, heights.y);
            }
    }
}

TEST_F(FireMinibossTest, ItTakesSomeBeatingAndSinks) {
    const struct {
        _typeDifficulty difficulty;
        int health;
    } cases[] = {{_typeDifficulty::beginner, 25},
                 {_typeDifficulty::easy, 25},
                 {_typeDifficulty::normal, 35},
                 {_typeDifficulty::hard, 45}};
    for (const auto& [difficulty, health] : cases) {
        SCOPED_TRACE(int(difficulty));
        game.setDifficultyLevel(difficulty);
        FireMiniboss guard(*batch, 0);
        guard.setStartPosition({600, -140});
        guard.insertLeg(move(0, 10));
        guard.spawn();
        live(guard, 4);
        const int score = game.getScore(), down = game.getEnemiesDown();
        for (int hit = 1; hit < health; hit++)
            guard.weakPointIsHit(1);
        ASSERT_EQ(guard.getState(), entitystates::active);
        guard.weakPointIsHit(1);
        EXPECT_GT(game.getScore(), score);
        EXPECT_EQ(game.getEnemiesDown(), down + 1);
        const float height = guard.position().y;
        EXPECT_NEAR(live(guard), 2.1, 0.15);
        EXPECT_NEAR(height - guard.position().y, 340, 20);
    }
}

}
